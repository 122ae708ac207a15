const TIMEOUT_MS = 20000;

const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

type JsonRequest = { method?: 'GET' | 'POST'; headers?: Record<string, string>; body?: string };

/**
 * Sends a request with its cookies and reads the JSON reply. Rejects when the connection is lost,
 * when the whole reply is not there after 20 seconds, and when it is no JSON.
 */
export async function requestJson(
  url: string,
  { method = 'POST', headers, body }: JsonRequest,
): Promise<unknown> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(new Error('The server took too long.'));
      controller.abort();
    }, TIMEOUT_MS);
  });
  const reply = async () => {
    const response = await fetch(url, {
      method,
      headers: { ...headers, ...JSON_HEADERS },
      credentials: 'include',
      body,
      signal: controller.signal,
    });
    return response.json();
  };
  try {
    return await Promise.race([reply(), timeout]);
  } finally {
    clearTimeout(timer);
  }
}

/** Gets the reply of a server that wraps nothing around it, or the error. */
export type PlainCallback = (reply: any, error: unknown) => void;

export function callBack(reply: Promise<unknown>, callback?: PlainCallback): Promise<void> {
  return reply.then(
    (value) => callback?.(value, null),
    (error: unknown) => callback?.(null, error),
  );
}

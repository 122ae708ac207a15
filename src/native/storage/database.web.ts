import { openSqliteFile, type SqlDatabase, type SqlRow, type SqlValue } from './sqliteFile';

export type { SqlDatabase, SqlRow, SqlValue } from './sqliteFile';

type Statement = { id: string; statement: string; values: readonly SqlValue[] };
type Answer = { answerTo: string; rows?: SqlRow[]; error?: string };
type Message = Statement | Answer | 'ready';

/** Some phones put a tab that is out of sight to sleep. */
const PATIENCE_MS = 5000;

const databases = new Map<string, SqlDatabase>();

/**
 * A browser lets only one page at a time open the database. That page runs the statements of the
 * other tabs, too; when it closes, another one takes its place.
 */
export async function openDatabase(name: string): Promise<SqlDatabase> {
  // Pages that come over plain HTTP have no database.
  if (!navigator.locks) throw new Error('This page may not use a database.');
  const database = databases.get(name) ?? share(name);
  databases.set(name, database);
  return database;
}

function share(name: string): SqlDatabase {
  const channel = new BroadcastChannel(`database ${name}`);
  const send = (message: Message) => channel.postMessage(message);
  const asked = new Map<string, { request: Statement; settle(answer: Answer | Promise<Answer>): void }>();
  let isAlone = false;
  let file: Promise<SqlDatabase> | undefined;

  const runHere: SqlDatabase['run'] = async (statement, values) => {
    file ??= openSqliteFile(name);
    file.catch(() => (file = undefined));
    return (await file).run(statement, values);
  };
  const answer = ({ id: answerTo, statement, values }: Statement): Promise<Answer> =>
    runHere(statement, values).then(
      (rows) => ({ answerTo, rows }),
      (error: unknown) => ({ answerTo, error: String(error) }),
    );

  channel.onmessage = ({ data }: MessageEvent<Message>) => {
    // Nobody may have been there to hear what was asked before.
    if (data === 'ready') for (const { request } of asked.values()) send(request);
    else if ('answerTo' in data) asked.get(data.answerTo)?.settle(data);
    else if (isAlone) void answer(data).then(send);
  };
  whenAlone(name, () => {
    isAlone = true;
    for (const { request, settle } of asked.values()) settle(answer(request));
    send('ready');
  });

  const askOwner: SqlDatabase['run'] = async (statement, values) => {
    const request = { id: crypto.randomUUID(), statement, values };
    const { rows, error } = await new Promise<Answer>((settle, reject) => {
      asked.set(request.id, { request, settle });
      setTimeout(() => !isAlone && reject(new Error('The tab with the database is asleep.')), PATIENCE_MS);
      send(request);
    }).finally(() => asked.delete(request.id));
    if (!rows) throw new Error(error);
    return rows;
  };
  return { run: (statement, values) => (isAlone ? runHere : askOwner)(statement, values) };
}

/** Calls back once no other page has the database; this one then keeps it until it closes. */
function whenAlone(name: string, begin: () => void): void {
  const keep = () => {
    begin();
    return new Promise<void>(() => undefined);
  };
  void navigator.locks.request(name, keep);
}

import { useEffect, useRef, useState } from 'react';

import type { PdfDocumentProps } from './PdfDocument';

/**
 * The browser's own viewer shows the document. It gets a copy that can be nothing but a document,
 * since the viewer doesn't work in a frame without rights.
 */
export function PdfDocument({ url, onLoaded }: PdfDocumentProps) {
  const [copy, setCopy] = useState<string | null>(null);
  const loaded = useRef(onLoaded);

  useEffect(() => {
    let address: string | null = null;
    const stop = new AbortController();
    fetch(url, { signal: stop.signal })
      .then(async (response) => {
        if (!response.ok) return;
        const document = new Blob([await response.arrayBuffer()], { type: 'application/pdf' });
        if (stop.signal.aborted) return;
        address = URL.createObjectURL(document);
        setCopy(address);
        loaded.current(address);
      })
      .catch(() => undefined);
    return () => {
      stop.abort();
      if (address) URL.revokeObjectURL(address);
    };
  }, [url]);

  if (!copy) return null;
  return (
    <iframe
      title="PDF"
      src={`${copy}#toolbar=0&navpanes=0&view=FitH`}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}

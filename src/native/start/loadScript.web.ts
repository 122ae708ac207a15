type Settings = Partial<Pick<HTMLScriptElement, 'async' | 'fetchPriority'>>;

/** Resolves once the script has run. */
export function loadScript(address: string, settings: Settings): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), settings);
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} could not be loaded.`));
    document.head.append(script);
  });
}

/** Passes what a page posts on to the app; with a target, the page speaks to itself as always. */
const MESSAGES = `
  var toSelf = window.postMessage;
  window.postMessage = function (text) {
    if (arguments.length > 1) return toSelf.apply(window, arguments);
    window.ReactNativeWebView.postMessage(String(text));
  };`;

/** Hands each tapped link to the app, written as in the page where it has no address of its own. */
const links = (asWritten: boolean) => `
  window.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link || event.defaultPrevented) return;
    var written = link.getAttribute('href').trim();
    if (/^javascript:/i.test(written)) return;
    event.preventDefault();
    if (written.charAt(0) === '#') {
      var target = document.getElementById(written.slice(1));
      if (target) target.scrollIntoView();
    } else {
      report('openLink', ${asWritten ? 'written' : 'link.href'});
    }
  });`;

/** On a covered screen a browser gives the page no size at all; what lies below it would move up, and the reader lose his place. */
const HEIGHT = `
  var height = 0;
  function measure() {
    var box = document.documentElement.getBoundingClientRect();
    var now = Math.ceil(box.height);
    if (box.width && now !== height) report('setHeight', height = now);
  }
  if (window.ResizeObserver) new ResizeObserver(measure).observe(document.documentElement);
  window.addEventListener('load', measure);`;

type Wanted = {
  /** How to report tapped links, if at all. */
  links: 'as written' | 'in full' | null;
  height: boolean;
  /** More script, run once the page's content is there. */
  then?: string;
};

/** The script that lets a page talk to the app. A page runs it once, however often it is given. */
export function frameScript(wanted: Wanted): string {
  return `(function () {
  if (window.appFrame) return;
  window.appFrame = true;
  function report(type, data) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, data: data }));
  }${MESSAGES}${wanted.links ? links(wanted.links === 'as written') : ''}${wanted.height ? HEIGHT : ''}
  function ready() { ${wanted.then ?? ''} }
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', ready);
  else ready();
})();`;
}

type FrameReport = { type: 'openLink'; data: string } | { type: 'setHeight'; data: number };

/** A message of the script above; null for one of the page itself. */
export function frameReport(text: string): FrameReport | null {
  if (!/^\{"type":"(openLink|setHeight)",/.test(text)) return null;
  try {
    const report = JSON.parse(text) as FrameReport;
    return typeof report.data === (report.type === 'openLink' ? 'string' : 'number') ? report : null;
  } catch {
    return null;
  }
}

/** How the texts begin that users write in the app. */
export const COMPOSED = '</br><p>';

/** Shows the lines of what users typed. In other texts a line feed only parts the tags. */
export const composedBody = (html: string): string =>
  html.startsWith(COMPOSED) ? html.replaceAll('\n', ' </br> ') : html;

import { changeBody } from './articleLinks';

import { cleanHtml } from './cleanHtml';

/** The text of the server's editors, with its addresses and phone numbers as links and nothing that could run. */
export function preparedBody(content?: string | null): string {
  return cleanHtml(changeBody(content));
}

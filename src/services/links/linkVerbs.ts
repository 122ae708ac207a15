import { toWxMiniProgram } from '@/services/sharing/handOffs';

import { takeSecondTap } from './secondTap';

/** What links of articles can ask of the app, in place of the host of an address. */
const VERBS = [
  'articlepayment',
  'articleyearpayment',
  'collection',
  'follow',
  'goadpage',
  'goshare',
  'mini_program',
  'newsdetail',
  'praise',
  'replay',
  'tel',
  'tocomment',
  'topay',
  'topraise',
  'toshare',
  'tospeak',
  'tosteeldetail',
  'tozelvonumber',
  'zelvo_number',
  'zv_mobilepay',
  'zv_news',
  'zv_policydata',
  'zv_policydata2',
  'zv_rnewsdata',
] as const;

type LinkVerb = (typeof VERBS)[number];

type Request = {
  verb: LinkVerb;
  /** What follows the verb, without slashes. */
  argument: string;
  /** The same, cut at its bars. */
  parts: string[];
};

export type VerbHandlers = Partial<Record<LinkVerb, (argument: string, parts: string[]) => void>>;

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Reads an address such as "http://toPay", "http://goshare/WEIXIN" or "http://replay:1|name|2", as it
 * is written or as a web view changes it; null for one that leads to a real host.
 */
export function readVerb(address: string): Request | null {
  const [, host, rest = ''] = /^http:\/\/(\w+)(?:[:/](.*))?$/is.exec(address.trim()) ?? [];
  const verb = VERBS.find((name) => name === host?.toLowerCase());
  if (!verb) return null;
  const argument = rest.replaceAll('/', '');
  const bar = argument.includes('|') ? '|' : /%7c/i;
  return { verb, argument, parts: argument.split(bar).map(decoded) };
}

/** What every text can ask for, wherever it stands. */
const COMMON: VerbHandlers = { mini_program: (id) => void toWxMiniProgram(id) };

/** Does what a link asks for, once for two quick taps. Answers whether it was a verb, also where the screen has no use for it. */
export function answerVerb(address: string, handlers: VerbHandlers = {}): boolean {
  const request = readVerb(address);
  if (!request) return false;
  if (!takeSecondTap(address)) (handlers[request.verb] ?? COMMON[request.verb])?.(request.argument, request.parts);
  return true;
}

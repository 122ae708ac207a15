import { listOf } from '@/services/http/paging';
import { type ChannelNavigation, type QuoteChannel, soundColumns } from '@/services/quotes/markets';
import { SCRAP_STEEL } from '@/services/quotes/sections';

const AREAS = 1;

/** The ids chosen, by the names of their columns. */
export type MarketFilter = Record<string, number | string | undefined>;

/** The channels of an answer, each with the filters that can be drawn. */
export function soundNavigation(reply?: ChannelNavigation | null) {
  const sound = (channels: unknown) =>
    listOf<QuoteChannel>(channels)
      .filter(({ id }) => id)
      .map((channel) => ({ ...channel, quoteList: soundColumns(channel.quoteList) }));
  return { show: sound(reply?.show), more: sound(reply?.more), roleName: reply?.roleName };
}

/** The filter for an area by its name; none where the channel does not have it. */
export function areaFilter({ quoteList }: QuoteChannel, area?: string) {
  const column = quoteList?.[AREAS];
  const entry = column?.values.find(({ text }) => text === area);
  return column && entry && { [column.name]: entry.id };
}

/** What the older quotes page is opened with. */
export type OldSpotParams = {
  pid?: number;
  /** The title; without it the page lets the user change between channels. */
  pName?: string;
  id?: number;
  variety?: number;
  area?: number;
};

/** The channels whose menu entries stand for one variety, by its id. */
const VARIETY_CHANNELS = [19, 38, 37, 22];
const PROJECT_QUOTES = 461;

const isOneVariety = ({ pName, pid, id }: OldSpotParams): boolean =>
  Boolean(pName) && (id === SCRAP_STEEL || VARIETY_CHANNELS.includes(pid as number));

/** What the markets are filtered by at first; cards of a channel open the page for one of its varieties. */
export function presetFilter(params: OldSpotParams, { quoteList }: QuoteChannel): MarketFilter {
  const { id, variety, area } = params;
  if (variety || area) return { ...(variety && { variety }), ...(area && { area }) };
  if (isOneVariety(params)) return { variety: id === SCRAP_STEEL ? PROJECT_QUOTES : id };
  const varieties = quoteList?.[0];
  const known = Boolean(id) && varieties?.values.some((entry) => String(entry.id) === String(id));
  return known ? { [varieties!.name]: id } : {};
}

/** The channel that the older page shows; one opened for a single variety offers no other. */
export function openedChannel(params: OldSpotParams, { show, more }: ChannelNavigation): QuoteChannel {
  const [first] = show!;
  const { pName, pid } = params;
  if (!pName || !pid) return first;
  const known = [...show!, ...(more ?? [])].find((channel) => channel.id === pid);
  const columns = (known ?? first).quoteList ?? [];
  const quoteList = isOneVariety(params)
    ? columns.map((column, index) => (index ? column : { ...column, values: column.values.slice(0, 1) }))
    : columns;
  return { id: pid, text: pName, quoteList };
}

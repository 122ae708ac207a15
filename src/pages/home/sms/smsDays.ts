export type SmsMessage = {
  /** The message as it was sent, in several lines. */
  text: string;
  time: string;
  /** Whether it is being read aloud. */
  isPlay?: boolean;
};

/** The messages of one day. */
export type SmsDayGroup = {
  date: string;
  week: string;
  count: number;
  collapsed?: boolean;
  /** None until they were fetched. */
  listData?: SmsMessage[] | null;
};

/** The days as the list first shows them: the latest is open. */
export const openFirst = (days: readonly SmsDayGroup[], messages: SmsMessage[]): SmsDayGroup[] =>
  days.map((day, index) => (index ? { ...day, collapsed: true } : { ...day, collapsed: false, listData: messages }));

/** Opens the day, or closes it if it was open when tapped; all others close. */
export const toggleDay = (
  days: readonly SmsDayGroup[],
  { date, collapsed, listData }: SmsDayGroup,
): SmsDayGroup[] =>
  days.map((day) => (day.date === date ? { ...day, listData, collapsed: !collapsed } : { ...day, collapsed: true }));

/** Marks a message as being read, or no longer so; no other one stays marked. */
export const togglePlay = (days: readonly SmsDayGroup[], message: SmsMessage): SmsDayGroup[] =>
  days.map((day) => ({
    ...day,
    listData: day.listData?.map((other) => ({ ...other, isPlay: other === message && !message.isPlay })),
  }));

import { isMobileNumber } from '@/services/values/checks';

/** A company that takes bookings from the users of a market. */
export type BookingCompany = {
  id: number | string;
  company: string;
  introduction?: string | null;
  iconUrl?: string | null;
  /** Its page on the web. */
  webUrl?: string | null;
};

/** Who books: a phone number and the name of a company. */
export type Booking = { sms: string; name: string };

/** What the user has to correct first; null when the booking can be sent. */
export function bookingFault({ sms, name }: Booking): string | null {
  if (!sms) return '手机号码不能为空';
  if (!isMobileNumber(sms)) return '请输入正确的手机号码';
  return name ? null : '请输入开户名称';
}

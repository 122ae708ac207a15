import { listOf } from '@/services/http/paging';
import type { QuanCircle, QuanCircleLists } from '@/services/market/quanCircle';

/** The lists of a reply, which can lack either. */
export const circleListsOf = (reply?: Partial<QuanCircleLists> | null): QuanCircleLists => ({
  myQuan: listOf<QuanCircle>(reply?.myQuan),
  otherQuan: listOf<QuanCircle>(reply?.otherQuan),
});

export const allCircles = ({ myQuan, otherQuan }: QuanCircleLists): QuanCircle[] => [...myQuan, ...otherQuan];

/** Whether a reply holds any circle to show or to follow. */
export const hasCircles = (reply?: Partial<QuanCircleLists> | null): boolean => allCircles(circleListsOf(reply)).length > 0;

const without = (circles: readonly QuanCircle[], { quanID }: QuanCircle) =>
  circles.filter((circle) => circle.quanID !== quanID);

/** Puts a circle behind those that are followed. */
export const follow = ({ myQuan, otherQuan }: QuanCircleLists, circle: QuanCircle): QuanCircleLists => ({
  myQuan: [...myQuan, circle],
  otherQuan: without(otherQuan, circle),
});

export const unfollow = ({ myQuan, otherQuan }: QuanCircleLists, circle: QuanCircle): QuanCircleLists => ({
  myQuan: without(myQuan, circle),
  otherQuan: [circle, ...otherQuan],
});

/** The followed circles as they are saved: their ids in the user's order. */
export const idsOf = ({ myQuan }: QuanCircleLists): string => myQuan.map(({ quanID }) => quanID).join();

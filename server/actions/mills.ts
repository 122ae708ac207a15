import type {
  FactoryPriceRow,
  MillNews,
  MillReply,
  ProvinceChoice,
} from '../../src/pages/steel/mills/mill';
import type { FactoryRecord } from '../../src/services/market/mill';
import { type Action, type Actions, Failure, loggedIn } from '../action';
import { monthAndDay } from '../data/calendar';
import { findIronMill, ironMills, pricesOfIronMill } from '../data/ironMills';
import { millNotices } from '../data/millNotices';
import { pricesOfMill } from '../data/millPrices';
import { findMill, type Mill, mills } from '../data/mills';
import { kilometres } from '../data/places';
import { CLOSED, historyOf, quotedAt, quoteOf } from '../data/prices';
import { initialsOf } from '../data/initials';
import { followedMills } from '../users/marks';
import { pageOf } from '../requests/paging';
import { maySeeMill } from '../memberships/prices';
import type { Session } from '../http/session';

const FOLLOWED = '我的关注';

/** Finds mills by a part of their name or by its first letters. */
function isNamed({ name }: Mill, keyword: unknown): boolean {
  const wanted = String(keyword ?? '').trim();
  return name.includes(wanted) || (/^[a-z]+$/i.test(wanted) && initialsOf(name).includes(wanted.toUpperCase()));
}

const directory =
  (all: readonly Mill[]): Action =>
  ({ keyword, province }, session): FactoryRecord[] => {
    const isFollowed = ({ id }: Mill) => followedMills.has(id, session.accountId);
    return all
      .filter((mill) => (province === FOLLOWED ? isFollowed(mill) : !province || mill.province === province))
      .filter((mill) => isNamed(mill, keyword))
      .map((mill) => ({
        id: mill.id,
        name: mill.name,
        province: mill.province,
        city: mill.city,
        logo: mill.logo,
        isFollow: isFollowed(mill),
        role: maySeeMill(mill, session),
      }));
  };

function scrapRows(mill: Mill, isOpen: boolean): FactoryPriceRow[] {
  if (mill.isClosed) return [];
  return pricesOfMill(mill.id).map(({ factoryID, name, thickness, size, describe, images, ...price }, index) => {
    const { priceStr, uad } = quoteOf({ ...price });
    return {
      factoryID,
      name,
      priceStr: isOpen ? priceStr : CLOSED,
      uad,
      thickness,
      size,
      describe,
      images: mill.id % 7 && index % 3 !== 2 ? images : '',
    };
  });
}

const ironRows = (mill: Mill, isOpen: boolean): FactoryPriceRow[] =>
  pricesOfIronMill(mill.id).map((price) => {
    const { priceStr, uad } = quoteOf(price);
    const shown = isOpen ? priceStr : CLOSED;
    return { factoryID: mill.id, name: price.name, priceStr: shown, uad, material: price.material, steelMill: price.grade, diameter: '含税出厂', describe: price.grade };
  });

function distanceTo(mill: Mill, lng: unknown, lat: unknown): string | undefined {
  if (!Number(lng) || !Number(lat)) return undefined;
  return kilometres(mill, { lng: Number(lng), lat: Number(lat) }).toFixed(1);
}

const REMARKS = [
  '一、严禁夹带密封容器、易燃易爆品和放射性物质。',
  '二、扣杂按到厂实际判定，含油、锈蚀严重的降级处理。',
  '三、每日8:00至20:00卸货，进厂前请通过接货人预约车号。',
].join('\n');

function remarkOf(mill: Mill): string {
  if (mill.isClosed) return '因设备检修，本厂暂停收购废钢，恢复时间另行通知。';
  return mill.id % 5 === 4 ? '' : REMARKS;
}

function millPage(mill: Mill, { lng, lat }: { lng?: unknown; lat?: unknown }, session: Session): MillReply {
  const isIron = ironMills.includes(mill);
  const isOpen = maySeeMill(mill, session);
  const [first] = isIron ? pricesOfIronMill(mill.id) : pricesOfMill(mill.id);
  return {
    data: isIron ? ironRows(mill, isOpen) : scrapRows(mill, isOpen),
    topText: {
      name: mill.name,
      logo: mill.logo,
      province: mill.province,
      city: mill.city,
      address: mill.address,
      lAL: `${mill.lat},${mill.lng}`,
      distance: distanceTo(mill, lng, lat),
      isFollow: followedMills.has(mill.id, session.accountId),
      // Since when its prices hold.
      dateTime: quotedAt(first, historyOf(first).find(({ change }) => change)!),
      text: isIron ? '现款现货，自提装车' : `${monthAndDay(0)}正常收货`,
      sms: mill.contacts[0].tel,
    },
    listFactoryName: mill.contacts.map(({ name, tel }) => ({ name: `${mill.name}有限公司`, linkName: name, corpSms: tel })),
    weixin: {
      title: `${mill.name}最新价格`,
      description: `${mill.name}各料型采购价格与调价记录`,
      uri: `@origin/data2/factory/share.do?id=${mill.id}`,
      thumbImage: mill.logo,
    },
    remark: remarkOf(mill),
  };
}

export const findAnyMill = (id: unknown) => findMill(id) ?? findIronMill(id);

export const millActions: Actions = {
  'index/queryPriceByDuvavavNavigation.do': (): ProvinceChoice[] => [
    { city: FOLLOWED, province: FOLLOWED, type: 0 },
    { city: '全国', province: '', type: 1 },
    ...[...new Set(mills.map(({ province }) => province))].map((province) => ({ city: province, province, type: 2 })),
  ],
  'index/queryPriceFactory.do': directory(mills),
  'index/queryFactory.do': directory(ironMills),

  'index/saveOrdeleteFactory.do': loggedIn(({ id }, { accountId }) => {
    const mill = findAnyMill(id);
    if (!mill) throw new Failure('没有找到该钢厂');
    followedMills.toggle(mill.id, accountId!);
    return true;
  }),

  'index/queryFactoryLastData.do': ({ id, ...position }, session): MillReply => {
    const mill = findAnyMill(id);
    if (!mill) throw new Failure('没有找到该钢厂');
    return millPage(mill, position, session);
  },

  'news/queryNewsBySteelMill.do': ({ id, ...page }): MillNews[] =>
    pageOf(millNotices.filter(({ mill }) => String(mill.id) === String(id)), page).map((notice) => ({
      id: notice.id,
      text: `${notice.mill.shortName}废钢采购价${notice.uad}`,
      time: notice.time,
    })),
};

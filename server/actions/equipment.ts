/*
 * Answers the equipment market's requests: machines by kind and size, makers with their machines,
 * a comparison table, and purchase requests with their quotes. Ids from the request body are
 * looked up in the machine, maker and request data. An unknown one ends in a Failure where a
 * single thing is asked for, while lists merely leave it out. Small helpers then shape the records
 * into page rows, so that the same price range, hotline and property rules hold across the
 * actions. The one change made here is a new quote, put at the front of the list that the
 * request's detail returns.
 */
import type { PKListItem, PKTable } from '../../src/pages/market/equipment/comparison/pkTable';
import type {
  EquipmentCommodity,
  EquipmentCommodityDetail,
  EquipmentDemandDetail,
  EquipmentDemandRow,
  EquipmentIndex,
  EquipmentMaker,
  EquipmentMakerDetail,
  EquipmentProduct,
  EquipmentSellGroupDetail,
} from '../../src/pages/market/equipment/equipment';
import { accountOf } from '../users/accounts';
import { type Actions, Failure, loggedIn } from '../action';
import type { Company } from '../data/companies';
import { findKind, kinds } from '../data/equipment/kinds';
import { findMachine, type Machine, machines, makers, priceRangeOf } from '../data/equipment/machines';
import { findPurchaseRequest, type PurchaseRequest, purchaseRequests } from '../data/equipment/requests';
import { pageOf } from '../requests/paging';
import { photoOf } from '../pictures';
import { found } from '../requests/search';

/** Makers advertise the number of their sales office; lists have that of a person there, for members. */
const hotlineOf = ({ contacts }: Company) => contacts[1].tel;

const productRows: EquipmentProduct[] = kinds.map(({ id, name }, index) => ({
  id,
  name,
  pic: photoOf(name, index),
}));

/**
 * The city is blank where it repeats the province, so 上海 in 上海 gives the province 上海 and the city
 * ''. The request's detail takes its place from here too, which keeps both views alike.
 */
const demandRow = ({ id, buyer, note, status }: PurchaseRequest): EquipmentDemandRow => ({
  id,
  province: buyer.province,
  city: buyer.city === buyer.province ? '' : buyer.city,
  note,
  status,
});

/** The machines whose ids stand in a text, parted by commas, in that order. */
const chosen = (ids: unknown): Machine[] =>
  String(ids ?? '')
    .split(',')
    .flatMap((id) => findMachine(id) ?? []);

/** Only what can be read counts. */
function readable({ properties, propertyText }: Machine): Record<string, string> {
  // The properties count only if the text is exactly their JSON. A text that differs even by a
  // space or by the order of keys yields {}, and callers then treat the machine as having no
  // properties.
  return propertyText === JSON.stringify(properties) ? properties : {};
}

const MAIN_PROPERTIES = 3;

/** Lists show only what machines are first asked for. */
function mainProperties(machine: Machine): string | null {
  // Entries come in the order the properties were written, so of five the first three stay. If
  // none can be read, the raw text goes out instead, and that may be null.
  const main = Object.entries(readable(machine)).slice(0, MAIN_PROPERTIES);
  return main.length ? JSON.stringify(Object.fromEntries(main)) : machine.propertyText;
}

/**
 * For actions about one machine: it throws, so callers need no check of their own. Lists of ids go
 * through chosen, which skips unknown ones.
 */
function machineOrFailure(id: unknown): Machine {
  const machine = findMachine(id);
  if (!machine) throw new Failure('该设备已下架');
  return machine;
}

function requestOrFailure(id: unknown): PurchaseRequest {
  const request = findPurchaseRequest(id);
  if (!request) throw new Failure('该采购需求已关闭');
  return request;
}

/**
 * The highest price still accepted; one unit more is refused.
 */
const HIGHEST_QUOTE = 1_000_000_000;

export const equipmentActions: Actions = {
  'index/querySellGroupIndex.do': ({ vid, productValue }): EquipmentIndex => {
    // An unknown or absent kind falls back to the first one, and an unknown size to that kind's
    // first, so the page opens with something. This needs at least one kind, and at least one size
    // in each.
    const kind = findKind(vid) ?? kinds[0];
    const size = kind.sizes.find((one) => one.size === productValue) ?? kind.sizes[0];
    // Kinds, and sizes below, are compared as objects, not by id. Machines and requests must
    // therefore refer to the very objects that stand in kinds.
    const wanted = purchaseRequests.filter((request) => request.kind === kind);
    return {
      equipment: wanted.filter(({ isSecondHand }) => !isSecondHand).map(demandRow),
      secondEquipment: wanted.filter(({ isSecondHand }) => isSecondHand).map(demandRow),
      products: productRows,
      productValues: kind.sizes.map(({ size: productValue, use: description }) => ({ productValue, description })),
      sellGroups: machines
        .filter((machine) => machine.kind === kind && machine.size === size)
        .map((machine) => ({
          groupID: machine.id,
          corpName: machine.maker.name,
          firstPic: machine.photos[0],
          priceRange: priceRangeOf(machine),
        })),
    };
  },

  'business/querySellGroupDetail.do': ({ groupID }): EquipmentSellGroupDetail => {
    const machine = machineOrFailure(groupID);
    const { maker, kind, size, price, highest, photos, properties, output } = machine;
    // The lowest price goes with the machine's own warranty and delivery time, the highest with a
    // fixed description of the fully automatic version.
    const fittings = [
      { price, propValues: { 配置: '标准配置', 质保期: properties.质保期, 交货期: properties.交货期 } },
      { price: highest, propValues: { 配置: '全自动配置，含送料机和集尘罩', 质保期: '24个月', 交货期: '45天' } },
    ];
    return {
      groupID: machine.id,
      corpName: maker.name,
      productValue: size.size,
      productName: kind.name,
      priceRange: priceRangeOf(machine),
      yield: output,
      description: size.use,
      pics: photos.join(','),
      sms: hotlineOf(maker),
      salesNotes: fittings,
    };
  },

  'equipment/products.do': (): EquipmentProduct[] => productRows,

  'equipment/querySellGroup.do': loggedIn(({ vid, corpName }): EquipmentMaker[] => {
    return found(makers, ({ name }) => [name], corpName).flatMap(({ id, name, logo }) => {
      // The products name all kinds of the maker, the specifications only sizes of the kind asked
      // for. Without a vid no model matches, yet the maker stays in the list with empty
      // specifications; with a vid, a maker that has no such machine drops out through the empty
      // array.
      const own = machines.filter(({ maker }) => maker.id === id);
      const models = own.filter(({ kind }) => String(kind.id) === String(vid));
      if (vid && !models.length) return [];
      return {
        corpID: id,
        corpName: name,
        logo,
        products: [...new Set(own.map(({ kind }) => kind.name))].join('、'),
        specifications: [...new Set(models.map(({ size }) => size.size))].join('、'),
      };
    });
  }),

  'equipment/brandDetail.do': ({ corpID }): EquipmentMakerDetail => {
    // Ids are compared as text, because the body may carry a number or a string.
    const maker = makers.find(({ id }) => String(id) === String(corpID));
    if (!maker) throw new Failure('该厂家已下架');
    const own = machines.filter((machine) => machine.maker === maker);
    return {
      corpName: maker.name,
      firstPic: maker.photos[0],
      address: maker.address,
      coordinate: `${maker.lat},${maker.lng}`,
      sms: hotlineOf(maker),
      varietyNews: [...new Set(own.map(({ kind }) => kind))].map(({ id, name }) => ({ id, name })),
    };
  },

  'equipment/querySellGroupDetail.do': ({ corpID, vid, ...body }): EquipmentCommodity[] => {
    // Without a vid all machines of the maker qualify. What is left of the body after taking out
    // the two ids is handed on for paging.
    const own = machines.filter(
      ({ maker, kind }) => String(maker.id) === String(corpID) && (!vid || String(kind.id) === String(vid)),
    );
    return pageOf(own, body).map((machine) => ({
      id: machine.id,
      pics: machine.photos.join(','),
      note: machine.title,
      propertyStrValues: mainProperties(machine),
      price: priceRangeOf(machine),
    }));
  },

  'equipment/brandCommodityDetail.do': ({ noteId }): EquipmentCommodityDetail => {
    const machine = machineOrFailure(noteId);
    return {
      note: machine.title,
      price: priceRangeOf(machine),
      amount: machine.output,
      pics: machine.photos.join(','),
      videos: machine.video,
      propertyStrValues: machine.propertyText,
      corpBasic: { sms: hotlineOf(machine.maker) },
    };
  },

  'equipment/pkIndex.do': ({ noteIDs }): PKListItem[] => chosen(noteIDs).map(({ id, title, price }) => ({ id, title, price })),

  'equipment/pkDetail.do': ({ noteIDs }): PKTable => {
    const columns = chosen(noteIDs);
    const properties = columns.map(readable);
    // Rows are the union of all property names in order of first appearance. Machines with {A, B}
    // and {B, C} give the types A, B, C, and the row for A is [a, ''], since every row needs one
    // cell per column.
    const types = [...new Set(properties.flatMap(Object.keys))];
    return {
      titles: columns.map(({ title }) => title),
      prices: columns.map(({ price }) => price),
      types,
      data: types.map((type) => properties.map((own) => own[type] ?? '')),
    };
  },

  'index/getSalesNoteDetail.do': ({ id }): EquipmentDemandDetail => {
    const request = requestOrFailure(id);
    const { province, city } = demandRow(request);
    return {
      salesNote: {
        corpName: request.buyer.name,
        note: request.note,
        status: request.status,
        transport: request.transport,
        province,
        city,
        propertyStrValues: request.propertyText,
      },
      list: request.quotes,
    };
  },

  'index/saveSalesNoteUnauditedLink.do': loggedIn(({ id, price }, session): true => {
    const request = requestOrFailure(id);
    // An absent price becomes NaN and an empty one 0, so both are refused, as are fractions such
    // as 12.5. Whole numbers from 1 to the highest quote pass.
    const asked = Number(price);
    if (!Number.isInteger(asked) || asked < 1 || asked > HIGHEST_QUOTE) throw new Failure('请填写正确的报价');
    const { company, sms } = accountOf(session)!;
    // Newest first: the detail action returns this list as it stands.
    request.quotes.unshift({ corpName: company, price: asked, sms });
    return true;
  }),
};

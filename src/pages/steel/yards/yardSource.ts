type Source = {
  action: string;
  /** The kind of yards that the server tells apart by an attribute. */
  attrID?: number;
};

const YARDS = 'index/queryNearYard.do';
const SCRAP_YARDS: Source = { action: 'index/queryNearYardFys.do' };
const SCRAP_FACTORIES: Source = { action: 'index/queryNearFactoryFys.do' };

const SOURCES: Record<number, Source> = {
  37: SCRAP_YARDS,
  131: SCRAP_YARDS,
  38: SCRAP_FACTORIES,
  132: SCRAP_FACTORIES,
  9: { action: YARDS },
  192: { action: YARDS, attrID: 466 },
  268: { action: YARDS, attrID: 467 },
  269: { action: YARDS, attrID: 468 },
};

/** Where the yards of a menu's entry come from. */
export const yardSource = (id: number): Source => SOURCES[id] ?? { action: 'index/queryNearYardByJiancai2.do' };

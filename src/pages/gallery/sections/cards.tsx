/*
 * Draws quote, category, company, yard, goods and figure cards from fixed data, part of it built
 * at load and the rest inside the component that uses it. Where variants share a base object, it
 * is spread first and the props after it set what differs. The callbacks passed to the cards only
 * show a short toast and change no state here. The exported list at the end pairs each component
 * with its title.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import home from '@imgs/tab/home.png';
import my from '@imgs/tab/my.png';
import spot from '@imgs/tab/spot.png';
import { CorpItemView } from '@/components/company/CorpItemView';
import { ScrapBaseRowView } from '@/components/company/ScrapBaseRowView';
import { CategoryGridView } from '@/components/grid/CategoryGridView';
import { ResourceItemView } from '@/components/market/ResourceItemView';
import { DataCardView } from '@/components/quote/DataCardView';
import { PriceCardSwiper, type QuoteItem, renderItem } from '@/components/quote/PriceCardSwiper';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

import { Case } from './Case';

/**
 * avg and pid are the same for each quote. uad may be a number or ready text such as 涨30, and a
 * dataTime left out stays undefined on the item.
 */
const quote = (name: string, uad: number | string, uadRange: number, dataTime?: string): QuoteItem => ({
  name,
  avg: 2680,
  uad,
  uadRange,
  dataTime,
  pid: 1,
});
/**
 * Covers the three signs of a change: a rise of 12, a fall of -30 and none at 0.
 */
const FIRST_PAGE = [quote('重废指数', 12, 0.45), quote('钢坯', -30, -0.9), quote('铁矿石', 0, 0)];
const tell = ({ name }: QuoteItem, index: number) => ToastUtils.show(`${index}：${name}`, 0, 1500);

/**
 * data is a list of pages, each a list of quotes. The first swiper gets one full page, the second
 * a full page and then a page of one, the third no page at all. The grid below goes without the
 * swiper and calls renderItem as a plain function with its own sizes.
 */
function Quotes() {
  const itemWidth = Math.floor((globals.__ScreenWidth__ - 30) / 2);
  // The height follows from the floored width. On a screen 390 wide the card is floor(360 / 2) =
  // 180 wide and floor(180 * 237 / 336) = 126 high, as 126.96 is cut down.
  const options = { itemWidth, itemHeight: Math.floor((itemWidth * 237) / 336), marginWidth: 10 };
  return (
    <ScrollView>
      <View testID="满页">
        <PriceCardSwiper data={[FIRST_PAGE]} tail loop={false} showBottomLine itemClick={tell} />
      </View>
      <PriceCardSwiper data={[FIRST_PAGE, FIRST_PAGE.slice(0, 1)]} tail itemClick={tell} />
      <PriceCardSwiper data={[]} tail />
      <View style={styles.grid}>
        {[quote('华东重废', '涨30', 1.1, '10:30'), quote('华北重废', '-20', -0.7, '10:30')].map(
          (item, index) =>
            renderItem(item, index, { ...options, itemClick: tell, containerStyle: styles.gridCard }),
        )}
      </View>
    </ScrollView>
  );
}

/**
 * Names are looked up by position, so both lists must keep the same length: a ninth picture would
 * get an undefined pName. The three pictures repeat, so index 3 pairs home with 我的收藏.
 */
const entries = [home, spot, my, home, spot, my, home, spot].map((pLogo, index) => ({
  pLogo,
  pName: ['首页', '行情', '好友列表', '我的收藏', '报告', '处置', '浏览记录', '意见反馈'][index],
}));

function Categories() {
  const press = ({ pName }: { pName: string }) => ToastUtils.show(pName, 0, 1500);
  return (
    <View style={styles.menus}>
      <CategoryGridView data={entries} cateItemClick={press} />
      <CategoryGridView data={entries} column={4} cateItemClick={press} />
    </View>
  );
}

/**
 * Most cards spread company and then add their own props. One gets a name but no logo, region or
 * address, which shows the row with those props absent.
 */
function Companies() {
  const company = {
    name: '江苏江岭集团',
    logo: `${settings.imageHost}/pictures/logo/3.jpg`,
    province: '江苏省',
    city: '张家港市',
    followAction: () => ToastUtils.show('关注', 0, 1500),
  };
  const address = { address: '江苏省江阴市临港街道滨江路江岭科技大楼', lAL: '31.96,120.62', showNaviBtn: true };
  return (
    <ScrollView style={styles.grey}>
      <View style={styles.pair}>
        <CorpItemView {...company} showFollow />
        <CorpItemView {...company} showFollow isFollow bgColor="#333333" />
      </View>
      <CorpItemView {...company} {...address} columnNum={1} showNameFollow distance="12.5" />
      <CorpItemView {...company} {...address} columnNum={1} showNameFollow isFollow logoSize={80} isNews />
      <CorpItemView name="没有地址的公司" columnNum={1} borderRadius={0} />
      <Case name="窄">
        <CorpItemView {...company} columnNum={2.5} logoSize={40} />
      </Case>
    </ScrollView>
  );
}

/**
 * Here period 0 and distance 0 are real values, while the last row leaves both out. A plain
 * truthiness test on them would treat the two cases alike.
 */
function Bases() {
  const base = {
    corpID: 1,
    corpName: '江阴恒顺再生资源有限公司',
    address: '江苏省江阴市港口路118号',
    firstAvatar: `${settings.imageHost}/pictures/yard/3.jpg`,
    productivity: 12500,
  };
  return (
    <ScrollView>
      <ScrapBaseRowView {...base} period={7} distance={12.5} />
      <ScrapBaseRowView {...base} period={2} distance={0} isRead />
      <ScrapBaseRowView {...base} period={0} showPrice={false} />
      <ScrapBaseRowView corpID={2} corpName="只有名称的基地" />
    </ScrollView>
  );
}

function Goods() {
  // The four addresses become one comma-separated string, the form in which photo is passed. The
  // second item has neither photo nor tradeAddress.
  const photo = [1, 2, 3, 4].map((number) => `${settings.imageHost}/pictures/lot/${number}.jpg`).join(',');
  const goods = { content: '重型废钢现货，厚度6mm以上', quantity: 800, unit: '吨', hits: 126, updateTime: '2025-05-28 16:05' };
  const callPhone = (id: number | string) => ToastUtils.show(`拨打${id}`, 0, 1500);
  return (
    <ScrollView style={styles.grey}>
      <ResourceItemView id={1} {...goods} tradeAddress="江苏省江阴市临港街道滨江路18号" photo={photo} callPhone={callPhone} />
      <ResourceItemView id={2} {...goods} callPhone={callPhone} />
    </ScrollView>
  );
}

function Figures() {
  // more is spread last, so its fields win over the defaults: the second card's 10:30 replaces the
  // day given here, and the other two keep it.
  const card = (shortName: string, more: Partial<DataSeries>): DataSeries => ({ pid: 1, shortName, dateTime: '2025-05-28', ...more });
  // shortName is the React key in both lists below, so it must be unique among these cards.
  const cards = [
    card('螺纹钢社会库存', { priceStr: '382.65', uad: -12.3, unit: '万吨', barChart: `${settings.imageHost}/pictures/barChart/1716000.jpg` }),
    card('钢厂废钢日耗', { priceStr: '51.2', uad: 0.4, unit: '万吨', dateTime: '10:30' }),
    card('到货量', { priceStr: '***', unit: '吨' }),
  ];
  const press = () => ToastUtils.show('历史', 0, 1500);
  // On a screen 390 wide, two cards of 390 / 2 - 23 = 172 plus the gap of 15 and 30 of padding
  // take 389, so a pair fits in one row. The inner row holds three of 390 / 3 - 10 = 120, exactly
  // the 360 between the paddings. A larger gap or padding in styles.figures needs smaller widths
  // here, or the cards wrap.
  return (
    <ScrollView style={styles.grey} contentContainerStyle={styles.figures}>
      {cards.map((item) => (
        <DataCardView key={item.shortName} card={item} width={globals.__ScreenWidth__ / 2 - 23} onPress={press} />
      ))}
      <View style={styles.pair}>
        {cards.map((item) => (
          <DataCardView key={item.shortName} look="home" card={item} width={globals.__ScreenWidth__ / 3 - 10} onPress={press} />
        ))}
      </View>
    </ScrollView>
  );
}

export const cardSections = [
  { title: '数据卡片', View: Figures },
  { title: '行情卡片', View: Quotes },
  { title: '分类图标', View: Categories },
  { title: '公司卡片', View: Companies },
  { title: '基地列表行', View: Bases },
  { title: '货源卡片', View: Goods },
];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#F6F5F5', paddingTop: 10 },
  gridCard: { marginBottom: 10, borderRadius: 6, overflow: 'hidden', backgroundColor: 'white' },
  menus: { marginHorizontal: 15 },
  grey: { backgroundColor: '#F6F5F5' },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, padding: 15 },
  pair: { flexDirection: 'row' },
});

/*
 * Configures the notice page for a section given by pid and a category given by id. Both decide
 * whether a row is drawn as an adjustment card or as flash news; either way a tap opens the notice
 * and the row can switch its subject's notifications.
 */
import { AdjustPriceRowView } from '@/components/feed/AdjustPriceRowView';
import { FlashNewsItemView } from '@/components/feed/FlashNewsItemView';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { openNotice } from './NoticeList';
import { isScrapSteel, noticePage, searchHint } from './noticePage';
import { cardOf, type NoticeRow } from './notices';

const NON_FERROUS_SCRAP = 20;
/** Its notices are flash news. */
const FLASH_CATEGORY = 273;

/** The price adjustments of one section. */
export default noticePage<NoticeRow>(({ id, pid }) => {
  // Number() lets params that arrive as text match as well. Section 20 with category 273 gets
  // flash news, section 20 with any other category gets cards, and a section that is neither 20
  // nor scrap steel gets flash news.
  const hasCards = isScrapSteel(pid) || (Number(pid) === NON_FERROUS_SCRAP && Number(id) !== FLASH_CATEGORY);
  return {
    action: 'index/priceByDuvavav.do',
    fields: { pid, id },
    placeholder: searchHint(pid),
    background: isScrapSteel(pid) ? undefined : '#F6F5F5',
    // The card reports its own taps through onClick, while the flash news item needs a touchable
    // around it.
    renderRow: (row, { index }, toggle) =>
      hasCards ? (
        <AdjustPriceRowView
          data={cardOf(row)}
          index={index}
          ppid={Number(pid)}
          showPush
          showShare={false}
          pushAndConfig={toggle}
          onClick={openNotice}
        />
      ) : (
        <ZVTouchableOpacity activeOpacity={1} onPress={() => openNotice(row)}>
          <FlashNewsItemView
            title={row.text}
            time={row.time}
            img={row.defaultPicUrl}
            pId={row.pId}
            push={Boolean(row.push)}
            logo={row.logo}
            pushAndConfig={toggle}
          />
        </ZVTouchableOpacity>
      ),
  };
});

import { ImageBackground, ScrollView, StyleSheet } from 'react-native';

import background from '@imgs/user/interests.png';
import { Icon } from '@/components/icons/Icon';
import { BasePage } from '@/components/screen/BasePage';
import { ScreenFrame } from '@/components/screen/ScreenFrame';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ToastUtils } from '@/services/alerts/ToastUtils';
import { globals } from '@/base/globals';
import type { ScreenProps } from '@/base/navigationTypes';

/** A commodity that users can be told about. */
export type Interest = { id: number; name: string };

const canBeChosen = ({ id, name }: Interest): boolean => Boolean(id) && typeof name === 'string';

/** The chosen ones stand in the order in which they were tapped. */
type State = { theDatas: Interest[]; selectedDatas: Interest['id'][] };

/** Asks new users which commodities interest them. */
export default class InterestedPage extends BasePage<ScreenProps, State> {
  state: State = { theDatas: [], selectedDatas: [] };

  protected screenDidMount(): void {
    this.requests.loadList<Interest>('mobile/getMobileChoice.do', {}, (rows) =>
      this.setState({ theDatas: rows.filter(canBeChosen) }),
    );
  }

  private toggle(id: Interest['id']): void {
    this.setState(({ selectedDatas: chosen }) => ({
      selectedDatas: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id],
    }));
  }

  private readonly submit = (): void => {
    const choice = { mobileVarietyNewIds: this.state.selectedDatas.join(',') };
    this.requests.send('mobile/mobileVarietyChoice.do', choice, () => {
      ToastUtils.show('提交成功!');
      this.goBack();
    });
  };

  render() {
    const { theDatas, selectedDatas } = this.state;
    return (
      <ScreenFrame screen={this} bar={<Header onSkip={() => this.goBack()} />}>
        <Text style={styles.heading}>选择您感兴趣的品种</Text>
        <Text style={styles.hint}>为您精准推送行业内容（可多选）</Text>
        <ScrollView style={styles.fill} contentContainerStyle={styles.grid}>
          {theDatas.map(({ id, name }) => (
            <Tile key={id} name={name} chosen={selectedDatas.includes(id)} onPress={() => this.toggle(id)} />
          ))}
        </ScrollView>
        <ZVTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          style={[styles.submit, { backgroundColor: globals.__NAV_BAR_BG_COLOR__ }]}
          onPress={this.submit}
        >
          <Text style={styles.submitText}>提交</Text>
        </ZVTouchableOpacity>
      </ScreenFrame>
    );
  }
}

function Header({ onSkip }: { onSkip(): void }) {
  return (
    <ImageBackground source={background} resizeMode="stretch" imageStyle={styles.picture} style={styles.header}>
      <Text style={styles.title}>品种添加</Text>
      <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.skip} onPress={onSkip}>
        <Text style={styles.skipText}>跳过</Text>
      </ZVTouchableOpacity>
    </ImageBackground>
  );
}

type TileProps = { name: string; chosen: boolean; onPress(): void };

function Tile({ name, chosen, onPress }: TileProps) {
  const color = globals.__NAV_BAR_BG_COLOR__;
  return (
    <ZVTouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={chosen}
      activeOpacity={0.8}
      style={[styles.tile, chosen && { borderColor: color, backgroundColor: '#e0e9fe' }]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Icon name="check" size={18} color={chosen ? color : '#C3C8D1'} strokeWidth={2.5} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { height: 120, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%' },
  title: { fontSize: 20, fontWeight: '600', color: 'white' },
  skip: { position: 'absolute', right: 18 },
  skipText: { fontSize: 15, color: 'white' },
  heading: { marginTop: 20, marginHorizontal: 17, fontSize: 18, fontWeight: '600', color: '#202020' },
  hint: { marginTop: 6, marginBottom: 8, marginHorizontal: 17, fontSize: 14, color: '#8A8F99' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingHorizontal: 17 },
  tile: {
    width: '48%',
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#F4F6FA',
    borderRadius: 8,
    backgroundColor: '#F4F6FA',
  },
  name: { flex: 1, fontSize: 16, color: '#333333' },
  submit: { minHeight: 48, margin: 17, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  submitText: { fontSize: 17, fontWeight: '600', color: 'white' },
});

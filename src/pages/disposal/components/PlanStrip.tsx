import { StyleSheet } from 'react-native';

import { PriceChoice } from '@/components/payment/PriceChoice';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { isDiscounted, type PayPriceOption } from '@/services/payment/prices';

import { VipGround } from './VipHead';

type Props = { plans: readonly PayPriceOption[]; index: number; onChoose(index: number): void };

/** What the chosen level costs, one card for each number of years. */
export function PlanStrip({ plans, index, onChoose }: Props) {
  return (
    <VipGround>
      <PriceChoice
        options={plans}
        index={index}
        onChoose={onChoose}
        style={styles.strip}
        cardStyle={(on) => [styles.card, on && styles.chosen]}
      >
        {(plan, on) => (
          <>
            <Text fixedSize style={styles.time}>{`${plan.longTime}年`}</Text>
            {isDiscounted(plan) && <PriceText fixedSize style={styles.cost}>{`￥${plan.costPrice}`}</PriceText>}
            <PriceText fixedSize style={[styles.price, on && styles.chosenPrice]}>
              {`￥${plan.specialPrice}`}
            </PriceText>
          </>
        )}
      </PriceChoice>
    </VipGround>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 150,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 8,
    paddingHorizontal: 10,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  card: {
    flex: 1,
    maxWidth: 110,
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  chosen: { backgroundColor: '#CBD4FA' },
  time: { fontSize: 15, color: '#535353' },
  cost: { fontSize: 12, color: '#999999', textDecorationLine: 'line-through' },
  price: { fontSize: 20, fontWeight: 'bold', color: '#535353' },
  chosenPrice: { color: '#647efe' },
});

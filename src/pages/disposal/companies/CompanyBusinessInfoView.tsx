import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RequestCover } from '@/components/screen/RequestCover';
import { Text } from '@/components/text/Text';
import { ScreenRequests } from '@/services/http/ScreenRequests';

import type { CompanyInfo, CompanyRegistration } from './company';

type Registration = Partial<CompanyRegistration>;

const LINES: readonly [label: string, ...fields: (keyof CompanyRegistration)[]][] = [
  ['曾用名：', 'formerName'],
  ['统一社会信用代码：', 'unifiedCode'],
  ['法定代表人：', 'legalPerson'],
  ['经营状态：', 'openStatus'],
  ['成立时间：', 'startDate'],
  ['行政区划：', 'province', 'city'],
  ['注册资本：', 'regCapital'],
  ['实缴资本：', 'paidInCapital'],
  ['企业类型：', 'entType'],
  ['所属行业：', 'industry'],
  ['工商注册号：', 'regCode'],
  ['组织机构代码：', 'orgNo'],
  ['纳税人资质：', 'qualification'],
  ['营业期限：', 'openTime'],
  ['核准日期：', 'annualDate'],
  ['登记机关：', 'authority'],
  ['注册地址：', 'regAddr'],
  ['经营范围：', 'scope'],
];

/** How a company stands in the trade register. */
export function CompanyBusinessInfoView({ id }: { id: string | number }) {
  const [requests] = useState(() => new ScreenRequests());
  const [info, setInfo] = useState<Registration>({});

  useEffect(() => {
    requests.load<CompanyInfo>('disposalNew/getCompanyInfo.do', { id, page: 1, pageSize: 1 }, (reply) =>
      setInfo(reply?.info ?? {}),
    );
  }, [id, requests]);
  useEffect(() => () => requests.close(), [requests]);

  return (
    <RequestCover requests={requests}>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} overScrollMode="never">
        <View style={styles.block}>
          {LINES.map(([label, ...fields]) => (
            <Text key={label} selectable style={styles.line}>
              {label + fields.map((field) => info[field] ?? '').join('')}
            </Text>
          ))}
        </View>
      </ScrollView>
    </RequestCover>
  );
}

const styles = StyleSheet.create({
  block: { padding: 20, gap: 5, backgroundColor: 'white' },
  line: { fontSize: 14, lineHeight: 21, color: 'black' },
});

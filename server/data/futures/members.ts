/** The brokers that trade on the exchanges. */
export const members: readonly string[] = [
  '江海', '北辰', '恒泽', '瑞桥', '东岭', '长汀', '青禾', '远帆', '南屏', '中衡',
  '沧浪', '泰岳', '华杉', '沅江', '明川', '鼎原', '新港', '汇流', '安澜', '云岫',
].map((name) => `${name}期货`);

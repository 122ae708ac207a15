import { type ListingDraft, listingRequest, regionOfPlace } from './listing';

const draft: ListingDraft = {
  title: '旧轧机',
  industryValue: '钢铁冶金',
  tradeAddress: '江苏 无锡 江阴市',
  quantity: '2',
  condition: '9',
  brand: '',
  price: '',
  storage: null,
  content: '停产闲置',
  messageItem: null,
  noticeItem: null,
  images: ['a.jpg', 'c.jpg'],
  coverImage: null,
};

test.each([
  ['江苏 无锡 江阴市', ['江苏', '无锡']],
  ['上海 上海 浦东新区', ['上海', '浦东新']],
  ['吉林 吉林 船营区', ['吉林', '吉林']],
])('%s lies in %j', (place, region) => expect(regionOfPlace(place)).toEqual(region));

test('goods go out with what the user has filled in alone', () => {
  const [action, body] = listingRequest(draft, 'sell');
  expect(action).toBe('disposalNew/pubSalesNote.do');
  expect(JSON.parse(JSON.stringify(body))).toEqual({
    salesType: 'sell',
    title: '旧轧机',
    content: '停产闲置',
    quantity: '2',
    condition: '9成新',
    province: '江苏',
    city: '无锡',
    region: '["江苏","无锡"]',
    industryType: '钢铁冶金',
    photo: 'a.jpg,c.jpg',
  });
});

test('a notice sends its video without pictures, too, and only the kinds that were chosen', () => {
  const [action, body] = listingRequest({ ...draft, images: [], coverImage: 'v.mp4', noticeItem: '拍卖公告' }, 'auction');
  expect(action).toBe('disposalNew/pubArticle.do');
  expect(JSON.parse(JSON.stringify(body))).toEqual({
    lable: 'pubArticle',
    title: '旧轧机',
    content: '停产闲置',
    region: '["江苏","无锡"]',
    industryType: '钢铁冶金',
    noticeType: '拍卖公告',
    videoUrl: 'v.mp4',
  });
});

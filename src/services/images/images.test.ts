import { settings } from '@/settings';

import { contentAddress, contentPath } from './images';

const ownHost = settings.contentHost;
beforeEach(() => (settings.contentHost = 'https://content.example'));
afterEach(() => (settings.contentHost = ownHost));

test.each([
  ['/upfiles/a.mp4', 'https://content.example/upfiles/a.mp4'],
  ['upfiles/a.mp4', 'https://content.example/upfiles/a.mp4'],
  ['http://other.example/a.mp4', 'http://other.example/a.mp4'],
  ['https://other.example/a.mp4', 'https://other.example/a.mp4'],
  ['', ''],
  [null, ''],
])('the film %s is at %s', (path, address) => expect(contentAddress(path)).toBe(address));

test.each([
  ['https://content.example/upfiles/a.mp4', 'upfiles/a.mp4'],
  ['http://content.example/upfiles/a.mp4', 'upfiles/a.mp4'],
  ['http://other.example/a.mp4', 'https://other.example/a.mp4'],
  ['https://content.example.org/a.mp4', 'https://content.example.org/a.mp4'],
])('the film at %s is stored as %s', (address, path) => expect(contentPath(address)).toBe(path));

/** Draws the sample server's films anew, all or some, for which it needs ffmpeg: `npm run clips [-- copper yard]`. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';

import sharp from 'sharp';

import { chance } from '../server/data/chance';
import { CLIPS } from '../server/data/videos/clips';
import type { Photo } from '../server/pictures/photos';
import { render } from './photos/render';
import type { Scene } from './photos/scene';
import { SHOTS } from './photos/shots';

const FOLDER = 'server/data/files/videos';
const FRAMES_A_SECOND = 12;
/** The machines of a yard, from afar. */
const SOUND = 'anoisesrc=color=brown:amplitude=0.12:sample_rate=22050:seed=1';

type Format = { width: number; height: number; seconds: number };
/** As most people hold their phones. */
const TALL: Format = { width: 360, height: 640, seconds: 4 };
const WIDE: Format = { width: 640, height: 480, seconds: 11 };

const films: [photo: Photo, format: Format][] = [...CLIPS.map((clip): [Photo, Format] => [clip, TALL]), ['yard', WIDE]];

/** Somebody with a phone walks past the things and back again; `time` runs from 0 to 1. */
function passing(scene: Scene, time: number): Scene {
  const aside = Math.sin(time * 2 * Math.PI);
  const { eye, target } = scene;
  return {
    ...scene,
    eye: [eye[0] + aside * 0.5, eye[1], eye[2] + 0.3 + 0.2 * Math.cos(time * 2 * Math.PI)],
    target: [target[0] + aside * 0.25, target[1], target[2]],
  };
}

async function film(photo: Photo, { width, height, seconds }: Format): Promise<void> {
  const file = `${FOLDER}/${photo}.mp4`;
  const input = `-f rawvideo -pix_fmt rgb24 -s ${width}x${height} -r ${FRAMES_A_SECOND} -i - -f lavfi -i ${SOUND}`;
  const coding = `-c:v libx264 -preset veryslow -crf 34 -pix_fmt yuv420p -c:a aac -b:a 16k -ac 1 -t ${seconds}`;
  const options = `-y -loglevel error ${input} ${coding} -movflags +faststart -bitexact ${file}`;
  const encoder = spawn('ffmpeg', options.split(' '), { stdio: ['pipe', 'inherit', 'inherit'] });
  const ended = once(encoder, 'close');
  const scene = SHOTS[photo](chance(films.findIndex(([name]) => name === photo) + 5));
  const count = seconds * FRAMES_A_SECOND;
  for (let frame = 0; frame < count; frame++) {
    const pixels = render(passing(scene, frame / count), width, height);
    if (!frame) await sharp(pixels, { raw: { width, height, channels: 3 } }).jpeg({ quality: 80 }).toFile(`${FOLDER}/${photo}.jpg`);
    encoder.stdin.write(pixels);
  }
  encoder.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg could not make ${file}.`);
}

async function main(): Promise<void> {
  const wanted = process.argv.slice(2);
  for (const [photo, format] of films) if (!wanted.length || wanted.includes(photo)) await film(photo, format);
}

void main();

/** Draws the sample server's short films and encodes them, for which it needs ffmpeg: `npm run clips`. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import sharp from 'sharp';

import { type Scene, scenes } from './clips/scenes';

const FOLDER = 'server/data/files/videos';
const SECONDS = 4;
const FRAMES_A_SECOND = 12;
/** The machines of a yard, from afar. */
const SOUND = 'anoisesrc=color=brown:amplitude=0.12:sample_rate=22050:seed=1';

const pictureAt = ({ width, height, draw }: Scene, time: number) =>
  sharp(Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${draw(time)}</svg>`));

async function film(scene: Scene, file: string): Promise<void> {
  const input = `-f rawvideo -pix_fmt rgb24 -s ${scene.width}x${scene.height} -r ${FRAMES_A_SECOND} -i - -f lavfi -i ${SOUND}`;
  const coding = `-c:v libx264 -preset veryslow -crf 30 -pix_fmt yuv420p -c:a aac -b:a 16k -ac 1 -t ${SECONDS}`;
  const options = `-y -loglevel error ${input} ${coding} -movflags +faststart -bitexact ${file}`;
  const encoder = spawn('ffmpeg', options.split(' '), { stdio: ['pipe', 'inherit', 'inherit'] });
  const ended = once(encoder, 'close');
  const count = SECONDS * FRAMES_A_SECOND;
  for (let frame = 0; frame < count; frame++) {
    encoder.stdin.write(await pictureAt(scene, frame / count).removeAlpha().raw().toBuffer());
  }
  encoder.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg could not make ${file}.`);
}

async function main(): Promise<void> {
  mkdirSync(FOLDER, { recursive: true });
  for (const [name, scene] of Object.entries(scenes)) {
    const file = `${FOLDER}/${name}.mp4`;
    await film(scene, file);
    await pictureAt(scene, 0.55).jpeg({ quality: 80 }).toFile(`${FOLDER}/${name}.jpg`);
  }
  // Every feed has to live with a film that was cut off on its way.
  writeFileSync(`${FOLDER}/damaged.mp4`, readFileSync(`${FOLDER}/crane.mp4`).subarray(0, 600));
}

void main();

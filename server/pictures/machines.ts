/*
 * Draws machines as SVG fragments, either one of four looks standing on a floor or a converter on
 * a bench. machineNumber packs a look and a variant into one number, and machine gets the look
 * back from the remainder, so both depend on the order of the same list. The looks measure from
 * the ground line, and as y grows downwards in SVG, what stands higher has a smaller y. Colours
 * come from next, so the caller's sequence decides them.
 */
import { floor, type Shapes } from './shapes';

/** A press or a shear, with its control box. */
const press: Shapes = (width, height, ground, next, hue) => `
  <rect x="${width * 0.18}" y="${ground - height * 0.36}" width="${width * 0.5}" height="${height * 0.36}" rx="10" fill="hsl(${next() * 360},50%,46%)"/>
  <rect x="${width * 0.62}" y="${ground - height * 0.22}" width="${width * 0.24}" height="${height * 0.22}" rx="6" fill="hsl(${hue},15%,35%)"/>
  <circle cx="${width * 0.33}" cy="${ground - height * 0.16}" r="${height * 0.1}" fill="#eee" stroke="#444" stroke-width="9"/>
  <path d="M${width * 0.46} ${ground - height * 0.28}h${width * 0.16}M${width * 0.46} ${ground - height * 0.21}h${width * 0.12}" stroke="white" stroke-width="9"/>`;

/** A crane on tracks that holds scrap in its grab. */
const crane: Shapes = (width, height, ground, next) => `
  <rect x="${width * 0.1}" y="${ground - 34}" width="${width * 0.4}" height="46" rx="23" fill="#2f3236"/>
  <path d="M${width * 0.14} ${ground - 36}v-92h${width * 0.2}l${width * 0.1} 46v46z" fill="hsl(${20 + next() * 30},85%,52%)"/>
  <path d="M${width * 0.33} ${ground - 122}l${width * 0.09} 40h-${width * 0.09}z" fill="#cfe3f2"/>
  <path d="M${width * 0.25} ${ground - 120}L${width * 0.52} ${height * 0.14}L${width * 0.78} ${height * 0.34}v${height * 0.1}" fill="none" stroke="#e0a21b" stroke-width="17" stroke-linejoin="round"/>
  <path d="M${width * 0.78} ${height * 0.42}q-62 26 -32 84M${width * 0.78} ${height * 0.42}q62 26 32 84M${width * 0.78} ${height * 0.42}v84" fill="none" stroke="#3c4046" stroke-width="11"/>`;

/**
 * Later parts cover earlier ones, so the wheels come last. With a radius of 31 around ground - 22
 * they overlap the body, whose underside is at ground - 40, and stand 9 below the ground line.
 */
const truck: Shapes = (width, _height, ground, next) => `
  <path d="M${width * 0.08} ${ground - 40}v-112h${width * 0.55}v112z" fill="hsl(${next() * 360},38%,44%)"/>
  <path d="M${width * 0.1} ${ground - 152}q${width * 0.26} -74 ${width * 0.51} 0z" fill="#8a5a44"/>
  <path d="M${width * 0.65} ${ground - 40}v-128h${width * 0.13}l${width * 0.1} 66v62z" fill="#e9edf1"/>
  <path d="M${width * 0.69} ${ground - 152}h${width * 0.08}l${width * 0.06} 46h-${width * 0.14}z" fill="#45627a"/>
  ${[0.18, 0.3, 0.52, 0.78].map((x) => `<circle cx="${width * x}" cy="${ground - 22}" r="31" fill="#24272a"/><circle cx="${width * x}" cy="${ground - 22}" r="12" fill="#b9c0c6"/>`).join('')}`;

/** A shredder with its conveyor and what falls from it. */
const shredder: Shapes = (width, height, ground, next) => `
  <path d="M${width * 0.08} ${height * 0.2}h${width * 0.26}l-${width * 0.05} ${height * 0.16}h-${width * 0.16}z" fill="#59636d"/>
  <rect x="${width * 0.1}" y="${height * 0.36}" width="${width * 0.24}" height="${ground - height * 0.36}" rx="8" fill="hsl(${next() * 360},42%,42%)"/>
  <path d="M${width * 0.3} ${ground - 22}L${width * 0.78} ${height * 0.3}" stroke="#2e3338" stroke-width="26" stroke-linecap="round"/>
  <path d="M${width * 0.46} ${ground - 66}V${ground}M${width * 0.66} ${height * 0.46}V${ground}" stroke="#7b858e" stroke-width="10"/>
  <path d="M${width * 0.66} ${ground + 8}q${width * 0.15} -${height * 0.34} ${width * 0.3} 0z" fill="#7a5a4c"/>`;

/**
 * With satisfies each entry is checked as a Shapes while the names stay known, which MachineLook
 * needs.
 */
const MACHINES = { press, crane, truck, shredder } satisfies Record<string, Shapes>;

export type MachineLook = keyof typeof MACHINES;

/**
 * The order of the keys is part of every number given out: machineNumber('truck', 2) is 2 * 4 + 2
 * = 10, and 10 % 4 leads back to the truck. A fifth look would turn 10 into a press.
 */
const looks = Object.keys(MACHINES) as MachineLook[];

/** The number of the picture that shows a machine of this look, one of many. */
export const machineNumber = (look: MachineLook, variant: number) => variant * looks.length + looks.indexOf(look);

/**
 * The floor comes first so that the machine stands in front of it.
 */
export const machine: Shapes = (width, height, ground, next, hue, number) =>
  floor(width, height, ground) + MACHINES[looks[number % looks.length]](width, height, ground, next, hue, number);

/** A catalytic converter on the bench: a can between two pipes. */
export const converter: Shapes = (width, height, _ground, next) => {
  // The colour is drawn before the length; swapping these two lines would change the look of every
  // converter.
  const tint = 18 + next() * 40;
  const long = width * (0.26 + next() * 0.16);
  // Centres the can: on a width of 640 a draw of 0.5 makes it 217.6 long, starting at 211.2.
  const [x, y] = [(width - long) / 2, height / 2];
  // Fills the whole picture itself, so neither floor nor ground is used. The can follows the pipes
  // and reaches 6 beyond their ends, which hides the joints.
  return `<rect width="${width}" height="${height}" fill="#e6e9ec"/>
    <ellipse cx="${width / 2}" cy="${y + 112}" rx="${width * 0.36}" ry="20" fill="#c3c8cd"/>
    <path d="M${width * 0.08} ${y - 22}H${x}l34 -52M${width * 0.92} ${y - 22}H${x + long}l-34 -52M${width * 0.08} ${y + 22}H${x}l34 52M${width * 0.92} ${y + 22}H${x + long}l-34 52" stroke="#75706a" stroke-width="8" fill="none"/>
    <path d="M${width * 0.08} ${y - 22}H${x}v44H${width * 0.08}zM${width * 0.92} ${y - 22}H${x + long}v44H${width * 0.92}z" fill="#a19a92"/>
    <rect x="${x - 6}" y="${y - 88}" width="${long + 12}" height="176" rx="44" fill="hsl(${tint},16%,56%)" stroke="#6d675f" stroke-width="6"/>
    <path d="M${x + 34} ${y - 84}v168M${x + long - 34} ${y - 84}v168" stroke="#6d675f" stroke-width="6"/>
    <rect x="${x + long / 2 - 46}" y="${y - 20}" width="92" height="36" fill="#d9d4cc"/>`;
};

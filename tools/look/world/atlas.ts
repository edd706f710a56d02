import { type Clip, moments } from "./motion.js";
import { draw, type Picture } from "./paint.js";
import { render, roleCamera, type Sprite } from "./solid.js";

/** Where a role looks, as on a number pad, and how far it is turned from looking at the viewer. The west side is the east side mirrored. */
export const directions = { 2: 0, 3: 45, 6: 90, 9: 135, 8: 180 } as const;
export type Direction = keyof typeof directions;

/** The frame's place in the picture, and where its top left corner lies, seen from the point that it is put on. */
export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly offsetX: number;
  readonly offsetY: number;
  readonly seat?: readonly [x: number, y: number];
}
export interface Sheet {
  readonly width: number;
  readonly height: number;
  readonly perSecond: number;
  readonly loop: boolean;
  readonly stride?: number;
  readonly frames: readonly Frame[];
}
export interface Atlas {
  readonly picture: Picture;
  readonly sheet: Sheet;
}

const gap = 2;

/** Sets the frames in rows, as near to a square as they go. */
export function pack(sprites: readonly Sprite[], { perSecond, loop, stride }: Pick<Sheet, "perSecond" | "loop" | "stride">): Atlas {
  const area = sprites.reduce((sum, { picture }) => sum + (picture.width + gap) * (picture.height + gap), 0);
  const limit = Math.max(Math.sqrt(area) * 1.1, ...sprites.map(({ picture }) => picture.width + gap));
  let [x, y, row, width] = [0, 0, 0, 0];
  const frames = sprites.map(({ picture, x: offsetX, y: offsetY }): Frame => {
    if (x + picture.width > limit) [x, y, row] = [0, y + row, 0];
    const frame = { x, y, width: picture.width, height: picture.height, offsetX, offsetY };
    x += picture.width + gap;
    row = Math.max(row, picture.height + gap);
    width = Math.max(width, x);
    return frame;
  });
  const picture = draw(width, y + row, (pen) => sprites.forEach((sprite, i) => pen.drawImage(sprite.picture, frames[i]!.x, frames[i]!.y)));
  return { picture, sheet: { width: picture.width, height: picture.height, perSecond, loop, ...(stride && { stride }), frames } };
}

export const framesOf = (clip: Clip, direction: Direction, layer?: string): Sprite[] =>
  moments(clip).map((t) => render(clip.solids(t), directions[direction], roleCamera, layer));

/** Where the rider's saddle point lies on the screen. */
export function seatOf({ seat }: Clip, t: number, direction: Direction): readonly [number, number] | undefined {
  if (!seat) return undefined;
  const [x, y, z] = seat(t);
  const yaw = (directions[direction] * Math.PI) / 180;
  const ahead = z * Math.cos(yaw) - x * Math.sin(yaw);
  return [Math.round(x * Math.cos(yaw) + z * Math.sin(yaw)), Math.round(ahead * roleCamera.ground - y * roleCamera.up)];
}

/** One action in one direction; with `layer`, only a weapon, the wings or a mount's front. */
export function packClip(clip: Clip, direction: Direction, layer?: string): Atlas {
  const { picture, sheet } = pack(framesOf(clip, direction, layer), clip);
  const times = moments(clip);
  const frames = sheet.frames.map((frame, i): Frame => {
    const seat = seatOf(clip, times[i]!, direction);
    return seat ? { ...frame, seat } : frame;
  });
  return { picture, sheet: { ...sheet, frames } };
}

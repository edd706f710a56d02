import { effects } from "../world/effects";
import { icon } from "./icons";
import { at, type Pen } from "./paint";

const LAST_FRAME = 11;

/** Equipment that bursts in the furnace. */
export function boom(pen: Pen, w: number, h: number, frame: number): void {
  at(pen, w / 2, h / 2, () => effects.critical?.paint(pen, frame / LAST_FRAME));
}

/** The coins that come of it fly up and fall. */
export function coins(pen: Pen, w: number, h: number, frame: number): void {
  const t = frame / LAST_FRAME;
  pen.globalAlpha = Math.min(1, (1 - t) * 3);
  for (let i = 0; i < 7; i++) {
    const side = (i - 3) / 3;
    const size = 34 + (i % 3) * 6;
    const height = Math.sin(Math.PI * Math.min(1, t * 0.9 + 0.1)) * (130 + (i % 4) * 40);
    at(pen, w / 2 + side * t * w * 0.4 - size / 2, h - 60 - height, () => icon(pen, size, size, "coin"));
  }
}

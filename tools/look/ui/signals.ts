import { icon } from "./icons";
import { apart, at, box, disc, fade, glow, mix, ovalGlow, type Pen, paint, rhomb, trace } from "./paint";
import { bronze, cinnabar, gold, ink, wood } from "./palette";

/** Effects of the screen itself. Each paints the moment t, from 0 to 1. */

const easeOut = (t: number): number => 1 - (1 - t) ** 3;

/** Where a finger has tapped: a ring that opens and fades. */
export function tapRing(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 8];
  const [open, rest] = [easeOut(t), 1 - t];
  glow(pen, x, y, r * 0.7 * rest, gold.light, 0.8 * rest);
  for (const [share, width, colour] of [[1, 6, gold.base], [0.96, 2.4, "#ffffff"], [0.62, 2, gold.light]] as const) {
    trace(pen, disc(x, y, r * open * share), fade(colour, 0.85 * rest), width * rest + 0.6);
  }
  for (let i = 0; i < 6; i++) {
    const angle = (i * Math.PI) / 3 + 0.4;
    const away = r * (0.35 + 0.6 * open);
    pen.fillStyle = fade(gold.light, rest);
    pen.fill(rhomb(x + Math.cos(angle) * away, y + Math.sin(angle) * away, 5 * rest + 1, 8 * rest + 1));
  }
}

/** What the tutorial wants tapped: rings that run together on it, again and again. */
export function beckon(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 8];
  glow(pen, x, y, r * 0.8, gold.base, 0.35);
  for (const shift of [0, 0.5]) {
    const part = (t + shift) % 1;
    const near = 1 - easeOut(part);
    const alpha = Math.min(1, part * 4) * Math.min(1, (1 - part) * 3);
    trace(pen, disc(x, y, r * (0.35 + 0.65 * near)), fade(gold.dark, 0.5 * alpha), 9);
    trace(pen, disc(x, y, r * (0.35 + 0.65 * near)), fade(gold.light, alpha), 5);
  }
}

/**
 * Light that runs over what lies in the middle of the picture, a strip with sparks above and below it. The noblest have a
 * glow around them too.
 */
export function sheen(pen: Pen, w: number, h: number, t: number, isNoble = false): void {
  const strip = isNoble ? 46 : Math.min(h - 20, 56);
  const y = h / 2;
  if (isNoble) ovalGlow(pen, w / 2, y, w * 0.42, h * 0.42, gold.base, 0.35 + 0.15 * Math.sin(t * Math.PI * 2));
  const way = t * 1.5 - 0.25;
  ovalGlow(pen, way * w, y, strip * 0.9, strip * 0.5, gold.light, 0.7);
  for (let i = 0; i < 7; i++) {
    const part = (t + i / 7) % 1;
    const size = 5 * Math.sin(part * Math.PI) * (isNoble ? 1.3 : 1);
    pen.fillStyle = fade(i % 2 ? "#ffffff" : gold.light, Math.sin(part * Math.PI));
    pen.fill(rhomb(w * (0.08 + (0.84 * ((i * 3) % 7)) / 6), y + (i % 2 ? 1 : -1) * strip * (0.3 + 0.25 * part), size * 0.6, size));
  }
}

/** A task is done: its words stand in a golden frame, and light runs along it. */
export function fulfilled(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, width, height] = [17, 5, w - 24, h - 10];
  const frame = box(x, y, width, height, 8);
  const beat = 0.5 + 0.5 * Math.sin(t * Math.PI * 2);
  trace(pen, frame, fade(gold.base, 0.35 + 0.25 * beat), 7);
  trace(pen, frame, fade(gold.light, 0.75 + 0.25 * beat), 2);
  const way = (shift: number): number => x + width * ((t + shift) % 1);
  for (const [at, edge] of [[way(0), y], [x + x + width - way(0.5), y + height]] as const) {
    ovalGlow(pen, at, edge, 46, 9, "#ffffff", 0.95);
    pen.fillStyle = "#ffffff";
    pen.fill(rhomb(at, edge, 9, 4));
  }
}

/** What is worth a look: sparks that run around a round button. */
export function lure(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h * 0.47, Math.min(w, h) * 0.4];
  glow(pen, x, y, r * 1.25, gold.base, 0.35 + 0.1 * Math.sin(t * Math.PI * 2));
  for (let i = 0; i < 10; i++) {
    const angle = t * Math.PI - i * 0.12;
    for (const turn of [0, Math.PI]) {
      const size = 6 * (1 - i / 10);
      pen.fillStyle = fade(i === 0 ? "#ffffff" : gold.light, 1 - i / 10);
      pen.fill(rhomb(x + Math.cos(angle + turn) * r, y + Math.sin(angle + turn) * r, size * 0.7, size));
    }
  }
}

/** What is charged: tongues of fire that run around a large round button. */
export function fireRing(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) * 0.29];
  const tongues = 22;
  trace(pen, disc(x, y, r), fade(cinnabar.base, 0.55), 12);
  for (let i = 0; i < tongues; i++) {
    const angle = (i / tongues + t / 11) * Math.PI * 2;
    const height = 0.55 + 0.45 * Math.sin(i * 2.4 + t * Math.PI * 2);
    at(pen, x + Math.cos(angle) * r, y + Math.sin(angle) * r, () => {
      pen.rotate(angle + Math.PI / 2);
      ovalGlow(pen, 0, -r * 0.12, r * 0.16, r * 0.34 * height, "#ff7a1e", 0.9);
      ovalGlow(pen, 0, -r * 0.06, r * 0.1, r * 0.22 * height, "#ffe38a", 0.9);
    });
  }
  trace(pen, disc(x, y, r), fade(gold.light, 0.8), 3);
}

/** A grave robber's shovel at work; earth flies when it goes in. */
export function digging(pen: Pen, w: number, h: number, t: number): void {
  const swing = Math.sin(t * Math.PI * 2);
  at(pen, w / 2, h / 2, () => {
    pen.rotate(swing * 0.28);
    at(pen, -w * 0.46, -h * 0.46 + swing * h * 0.06, () => icon(pen, w * 0.9, h * 0.9, "shovel"));
  });
  for (let i = 0; i < 3; i++) {
    const way = (t + i / 9) % 1;
    pen.fillStyle = fade(wood.light, Math.sin(way * Math.PI));
    pen.fill(disc(w * (0.26 - 0.2 * way + i * 0.12), h * (0.92 - 0.5 * Math.sin(way * Math.PI)), 2.2));
  }
}

/** Something is under way: the needle of a compass sweeps around its ring. */
export function spinner(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 4];
  trace(pen, disc(x, y, r), fade(ink, 0.7), 6);
  trace(pen, disc(x, y, r), bronze.dark, 3.6);
  for (let i = 0; i < 12; i++) {
    const angle = t * Math.PI * 2 - i * 0.16;
    apart(pen, () => {
      pen.strokeStyle = fade(mix(gold.light, gold.base, i / 12), (1 - i / 12) ** 1.5);
      pen.lineWidth = 3.6;
      pen.lineCap = "round";
      pen.beginPath();
      pen.arc(x, y, r, angle - 0.17, angle);
      pen.stroke();
    });
  }
  at(pen, x, y, () => {
    pen.rotate(t * Math.PI * 2);
    for (const [turn, colour] of [[0, gold.light], [Math.PI, bronze.dark]] as const) {
      pen.rotate(turn);
      pen.fillStyle = colour;
      pen.beginPath();
      pen.moveTo(r * 0.62, 0);
      pen.lineTo(0, r * 0.17);
      pen.lineTo(0, -r * 0.17);
      pen.fill();
    }
  });
}

/** Something has succeeded: a band of lamplight opens for the words that follow. */
export function triumph(pen: Pen, w: number, h: number, t: number): void {
  const [x, y] = [w / 2, h / 2];
  const open = easeOut(Math.min(1, t * 2.4));
  const rest = Math.min(1, (1 - t) * 4 + 0.15);
  const reach = (w / 2 - 10) * open;
  const half = h * 0.24;
  apart(pen, () => {
    pen.globalAlpha = rest;
    const band = pen.createLinearGradient(x - reach, 0, x + reach, 0);
    for (const [place, alpha] of [[0, 0], [0.25, 0.85], [0.75, 0.85], [1, 0]] as const) band.addColorStop(place, fade("#2a0d0a", alpha));
    pen.fillStyle = band;
    pen.fillRect(x - reach, y - half, reach * 2, half * 2);
    ovalGlow(pen, x, y, Math.max(1, reach * 0.8), half * 1.6, gold.base, 0.5);
    for (const side of [-1, 1]) {
      const line = pen.createLinearGradient(x - reach, 0, x + reach, 0);
      for (const [place, alpha] of [[0, 0], [0.5, 1], [1, 0]] as const) line.addColorStop(place, fade(gold.light, alpha));
      pen.fillStyle = line;
      pen.fillRect(x - reach, y + side * half - 1.5, reach * 2, 3);
    }
    for (let i = 0; i < 18; i++) {
      const angle = (i * Math.PI) / 9 + 0.15;
      const away = 0.35 + open * (0.45 + (i % 3) * 0.2);
      const size = (i % 4) + 3;
      pen.fillStyle = fade(i % 2 ? gold.light : "#ffffff", Math.max(0, 1 - t * 1.1));
      pen.fill(rhomb(x + Math.cos(angle) * away * w * 0.34, y + Math.sin(angle) * away * h * 0.5, size, size * 1.6));
    }
    const flash = Math.max(0, 1 - t * 3);
    glow(pen, x, y, h * 0.5 * (0.4 + open), "#fff6d8", flash);
  });
}

/** Light that wells up behind a number and fades. */
export function rising(pen: Pen, w: number, h: number, t: number): void {
  const strength = Math.sin(Math.PI * t);
  ovalGlow(pen, w / 2, h * 0.62, w * 0.44, h * 0.24, gold.base, 0.75 * strength);
  for (let i = 0; i < 14; i++) {
    const x = w * (0.16 + 0.68 * ((i * 0.37) % 1));
    const y = h * (0.8 - 0.62 * ((t + i * 0.13) % 1));
    glow(pen, x, y, 12, gold.light, 0.9 * strength);
    paint(pen, disc(x, y, 2.6), fade("#fffbe0", strength));
  }
}

/** Sparks that fly apart from the middle. */
export function burst(pen: Pen, w: number, h: number, t: number): void {
  const strength = 1 - t;
  ovalGlow(pen, w / 2, h / 2, w * (0.12 + 0.34 * t), h * (0.2 + 0.24 * t), "#fff0a8", 0.9 * strength);
  for (let i = 0; i < 18; i++) {
    const angle = (i / 18) * 2 * Math.PI;
    const far = 0.12 + 0.36 * t * (1 + 0.3 * (i % 3));
    const [x, y] = [w / 2 + w * far * Math.cos(angle), h / 2 + h * far * Math.sin(angle)];
    paint(pen, disc(x, y, 4.4 * strength + 0.4), fade("#ffe27a", strength));
  }
}

import { at, glow, type Pen, random } from "../paint";
import type { Mood, Place, Stage } from "./kit";
import { bronzeHall, nightMarket, scrollLibrary, undergroundLake } from "./lamplit";
import { bambooMonastery, desertRuins, gorge, skyPalace, snowPass } from "./outdoors";
import { moods, tombGate, tombValley } from "./tombGate";

export { moods, tombGate };

const tomb = (mood: Mood): Place => (pen, stage) => {
  if (stage.wide) return tombValley(pen, stage, mood);
  const k = Math.max(stage.w / 720, stage.h / 1280);
  at(pen, (stage.w - 720 * k) / 2, stage.h - 1280 * k, () => {
    pen.scale(k, k);
    tombGate(pen, mood);
  });
};

export const places = {
  tomb: tomb(moods.night), emberTomb: tomb(moods.ember), spiritTomb: tomb(moods.spirit), grottoTomb: tomb(moods.grotto),
  gorge, bambooMonastery, snowPass, desertRuins, skyPalace, nightMarket, bronzeHall, scrollLibrary, undergroundLake,
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof places;
export const placeNames = Object.keys(places) as readonly PlaceName[];

/** Fills a picture of any size with a place. */
export function scene(pen: Pen, w: number, h: number, name: PlaceName): void {
  const wide = w > h;
  const k = wide ? Math.max(h / 500, w / 1500) : Math.max(w / 720, h / 1500);
  const stage: Stage = { w: w / k, h: h / k, wide };
  at(pen, 0, 0, () => {
    pen.scale(k, k);
    places[name](pen, stage);
  });
}

export const cloudBank = (pen: Pen, w: number, h: number): void => {
  const next = random("cloud");
  for (let i = 0; i < 24; i++) {
    const x = 0.2 + next() * 0.6;
    glow(pen, x * w, h * (0.5 + (next() - 0.5) * 0.35), Math.min(w, h) * (0.14 + 0.2 * (1 - Math.abs(x - 0.5) * 2)), "#e4efec", 0.3);
  }
};

/*
 * Draws the backgrounds, mask and chosen frame of a trial with several levels, plus its eye icons
 * and tab. The level that stepBy hands over picks the colour, and background and mask share one
 * stepped outline.
 */
import { type Drawings, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { fade, glow, paint, rim, stepped, trace } from "../ui/paint";
import { azure, cinnabar, gold, ink, jade, type Material, violet } from "../ui/palette";

/** Harder from eye to eye. */
const lights: readonly Material[] = [jade, violet, azure, cinnabar];
/**
 * Levels count from 1, so level 2 gives violet; level 5, or 0, falls back to gold.
 */
const lightOf = (level: number): Material => lights[level - 1] ?? gold;

export default {
  "resources/icon/lilian/skyeye_bg_*": stepBy((pen, w, h, level) => {
    const { base, dark } = lightOf(level);
    const frame = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, frame, [dark, ink]);
    glow(pen, w / 2, h * 0.42, w * 0.5, base, 0.7);
    trace(pen, frame, base, 3);
  }),
  "resources/icon/lilian/skyeye_icon_*": (pen, w, h) => icon(pen, w, h, "eye"),
  "lilian/img_skyeye_mask": (pen, w, h) => paint(pen, stepped(2, 2, w - 4, h - 4, 10), fade(ink, 0.7)),
  "lilian/img_skyeye_chosen": (pen, w, h) => rim(pen, stepped(3, 3, w - 6, h - 6, 12), 5, gold),
  "resources/icon/tab/btn_tianyanshilian*": (pen, w, h) => tabIcon(pen, w, h, "eye"),
} satisfies Drawings;

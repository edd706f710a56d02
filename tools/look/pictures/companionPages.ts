/*
 * Paints the talent pages and the star pages of companions. Names that end in a number go through
 * stepBy, which hands that number to the drawing; grove and the night sky use it to choose from a
 * list, others pass it on as quality or crest. rod builds the four links between talents from two
 * switches, lit and elbow.
 */
import { type Draw, type Drawings, functionOf, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { box, disc, fade, glow, type Pen, paint, shape, trace } from "../ui/paint";
import { dusk, gold, ink, lacquer, tintedQuality } from "../ui/palette";
import { plaque, strip } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { card } from "../ui/slots";
import { cornerOf, crest, darkPlace, litStar, nightSky, starDial } from "../ui/starSigns";

/** For attack, defence and support. */
const places: readonly PlaceName[] = ["gorge", "snowPass", "bambooMonastery"];
/**
 * Sky colours, counted from 1 by the pictures that use them.
 */
const skies = ["#7a2a3a", "#2a4a8a", "#2a7a5a"];

/** Dark enough for the talents to stand out. */
const grove = (pen: Pen, w: number, h: number, position: number): void => {
  // Positions count from 1 and the list from 0. A position outside the list, such as 4, gets the
  // gorge.
  scene(pen, w, h, places[position - 1] ?? "gorge");
  paint(pen, box(0, 0, w, h), [fade(ink, 0.72), fade(ink, 0.5), fade(ink, 0.62), fade(ink, 0.9)]);
};

/** The rod of an elbow lies 32 from the upper and the right edge. */
const rod =
  (isLit: boolean, isElbow: boolean): Draw =>
  (pen, w, h) => {
    // Unlit rods have the same shape and widths in the dusk material.
    const m = isLit ? gold : dusk;
    // In a picture 100 wide the elbow comes in from the left at height 32, turns at x = 68 and
    // leaves through the bottom. It runs right to the edges, while the straight rod stops 4 short
    // of both.
    const way = isElbow ? shape(`M0 32H${w - 32}V${h}`) : shape(`M4 ${h / 2}H${w - 4}`);
    // Wider than the rod and painted under it, so it shows as a shine around the metal.
    if (isLit) trace(pen, way, fade("#ffc75a", 0.3), 20);
    // From wide to narrow: the base leaves 2 of the dark line on both sides, and the thin light
    // runs along the middle.
    trace(pen, way, m.line, 12);
    trace(pen, way, m.base, 8);
    trace(pen, way, fade(m.light, 0.85), 2.6);
  };

export default {
  "partner_talent/bg_tianfu_*": stepBy(grove),
  "partner_talent/img_tianfu_xian": rod(false, false),
  "partner_talent/img_tianfu_xian1": rod(true, false),
  "partner_talent/img_tianfu_xian01": rod(false, true),
  "partner_talent/img_tianfu_xian101": rod(true, true),
  "partner_talent/img_tianfu_dianshu": (pen, w, h) => plaque(pen, w, h, lacquer),
  "common/icon_common_detail": functionOf("manual"),
  "common/icon_common_refresh": functionOf("hourglass"),
  "partner_fortune/bg_xingwen_*": stepBy((pen, w, h, position) => nightSky(pen, w, h, skies[position - 1] ?? "#2a4a8a")),
  "partner_fortune/img_xingwen_pan": starDial,
  "partner_fortune/img_xingwen_weidi": darkPlace,
  "partner_fortune/img_xingwen_guang": (pen, w, h) => glow(pen, w / 2, h / 2, w / 2, "#ffe08a", 0.75),
  "partner_fortune/img_xingwen_xing": litStar,
  "partner_fortune/img_xingwen_dengji": (pen, w, h) => strip(pen, w, h),
  "partner_fortune/img_xingming_dengjibg0*": stepBy((pen, w, h, quality) => {
    // The quality colours just the ring; the inside stays lacquer.
    const m = tintedQuality(quality);
    paint(pen, disc(w / 2, h / 2, h / 2 - 1), [m.light, m.base, m.dark]);
    // The smaller disc covers all but a ring of 4: at h = 40 the radii are 19 and 15.
    paint(pen, disc(w / 2, h / 2, h / 2 - 5), [lacquer.base, lacquer.dark]);
  }),
  "resources/ui/head/img_xingwen_xingsu_*": stepBy(crest),
  "resources/ui/head/img_xingwen_touxiang_*": stepBy((pen, w, h, number) => {
    // A night disc as ground for the same crest that is also painted alone, so both pictures of a
    // number agree.
    paint(pen, disc(w / 2, h / 2, w / 2 - 2), ["#1c2a58", "#0a1026"]);
    crest(pen, w, h, number);
  }),
  "common/quality41": (pen, w, h) => card(pen, w, h, 4),
  "common/quality51": (pen, w, h) => card(pen, w, h, 5),
  "common/quality_common_corner*": stepBy(cornerOf),
  "resources/icon/tab/btn_shenzhuang*": (pen, w, h) => tabIcon(pen, w, h, "armour"),
  "resources/icon/tab/btn_tianfu*": (pen, w, h) => tabIcon(pen, w, h, "spirit"),
  "resources/icon/tab/btn_xingwen*": (pen, w, h) => tabIcon(pen, w, h, "pearl"),
} satisfies Drawings;

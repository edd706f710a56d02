/*
 * Paints an estate: its buildings, animals, sites to travel to, plates and skill signs. Numbered
 * keys go through stepBy, which hands the number to a painter that looks it up in one of the lists
 * below, and each lookup has a fallback for numbers outside its list. Some keys count from zero
 * and others from one, so the order of a list and the offset at its use must be changed together.
 */
import { divineArt } from "../ui/ancientGods";
import { type Draw, type Drawings, functionOf, iconOf, stepBy } from "../ui/drawing";
import { type EstateBuilding, estateBuilding, estateSky, seaTrip } from "../ui/estateBuildings";
import { animal, half } from "../ui/figures";
import type { BeastName } from "../ui/figures/beasts";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { at, body, box, disc, fade, glow, mix, type Pen, paint, rim, trace } from "../ui/paint";
import { bronze, cinnabar, gold, ink } from "../ui/palette";
import { inset, plaque, row } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

const house =
  (name: EstateBuilding): Draw =>
  (pen, w, h) =>
    estateBuilding(pen, w, h, name);

/** By the numbers of the buildings; the last stands for the animals. */
const buildings: readonly EstateBuilding[] = ["stove", "garden", "apothecary", "smithy", "souls", "kennel"];

/** With the seeds of the coats that they also wear in the world. */
const animals: readonly (readonly [kind: BeastName, seed: string])[] = [
  ["panda", "estate 2"],
  ["rabbit", "estate 2"],
  ["deer", "estate 1"],
  ["tiger", "estate 2"],
];
/**
 * Order matters, as the position is the site's index. An index outside the list, such as 3, is
 * drawn by site as the sea trip.
 */
const sites: readonly PlaceName[] = ["snowPass", "bambooMonastery", "gorge"];

/**
 * Expects an index from zero. The large pictures subtract one from their number while the tabs
 * pass theirs unchanged, so picture 1 and tab 0 both show the snow pass.
 */
function site(pen: Pen, w: number, h: number, index: number): void {
  const place = sites[index];
  if (place) scene(pen, w, h, place);
  else seaTrip(pen, w, h);
}

/** A round plate for the level. */
function levelPlate(pen: Pen, w: number, h: number): void {
  // Taken from the width alone, so the plate stays round in a picture that is not square. At a
  // width of 100 the radius is 46 and the inner ring's is 34.
  const r = w / 2 - 4;
  glow(pen, w / 2, h / 2, w / 2, gold.light, 0.5);
  paint(pen, disc(w / 2, h / 2, r), [mix(cinnabar.base, ink, 0.2), mix(cinnabar.dark, ink, 0.4)]);
  rim(pen, disc(w / 2, h / 2, r), 7, gold);
  trace(pen, disc(w / 2, h / 2, r - 12), fade(gold.light, 0.5), 1.4);
}

/** A meadow at dusk where an animal waits, and a plain field for what is said of it. */
function paddock(pen: Pen, w: number, h: number): void {
  row(pen, w, h);
  at(pen, 10, 10, () => {
    // The field is 196 wide whatever the row's width, and the rest of the row stays free for
    // words. Its height leaves 10 above and 12 below.
    const field = box(0, 0, 196, h - 22, 8);
    pen.save();
    // Holds the scene and the ground inside the rounded corners. The clip lasts until restore, so
    // it needs the save before it.
    pen.clip(field);
    scene(pen, 196, h - 22, "bambooMonastery");
    paint(pen, field, [fade("#0f2a36", 0.5), fade("#0f2a36", 0.2), fade("#0f2a36", 0.55)]);
    // The mound is centred in the field, 196 / 2 = 98, and reaches from h - 50 to h - 18. The
    // field ends at h - 22, so the clip cuts off its lowest edge.
    body(pen, disc(98, h - 34, 92, 16), { light: "#b6e07a", base: "#5f9f4c", dark: "#2a5c3c", line: "#0f2a1e" }, 4);
    pen.restore();
    // Outlined after restore, because the clip would cut away the part of the line that falls
    // outside the field.
    trace(pen, field, [bronze.light, bronze.dark], 3);
  });
}

/**
 * In img_pk_build_* the number indexes buildings from zero: 0 is the stove, 5 the kennel, and a
 * number past the list gives the hall.
 */
export default {
  "pankou/bg_pankou": (pen, w, h) => estateSky(pen, w, h),
  "pankou/tab_juyitang": house("hall"),
  "pankou/tab_baicaopu": house("garden"),
  "pankou/tab_zaoshenguo": house("stove"),
  "pankou/tab_zhiyaotai": house("apothecary"),
  "pankou/tab_mengchongwu": house("kennel"),
  "pankou/icon_pk_juyitang": house("hall"),
  "pankou/icon_pk_paicaopu": house("garden"),
  "pankou/icon_pk_zaoshenguo": house("stove"),
  "pankou/icon_pk_zhiyaotai": house("apothecary"),
  "pankou/img_pk_build_*": stepBy((pen, w, h, type) => estateBuilding(pen, w, h, buildings[type] ?? "hall")),
  "pankou/icon_kp_01": iconOf("herb"),
  "pankou/icon_kp_02": iconOf("bag"),
  "pankou/img_pk_dengji": levelPlate,
  "pankou/btn_pk_shengji": functionOf("trophy"),
  "pankou/btn_pk_zonglan": functionOf("scroll"),
  "pankou/btn_pk_huifu": functionOf("house"),
  "pankou/img_pk_mingpai": (pen, w, h) => plaque(pen, w, h),
  "pankou/img_pk_jineng": (pen, w, h) => at(pen, 28, 0, () => row(pen, w - 56, h)),
  "pankou/img_pk_xiaji": inset,
  "pankou/img_pk_chanchu": inset,
  "pankou/icon_pk_shalou": iconOf("hourglass"),
  "pankou/img_pk_guang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#bfffe0", 0.9);
    trace(pen, disc(w / 2, h / 2, w * 0.33), fade("#eafff4", 0.7), 3);
  },
  "pankou/img_pk_daikailu": (pen, _w, h) => {
    glow(pen, 70, h / 2, h / 2, "#ffb04a", 0.5);
    // The flame is 112 wide and starts at 14, so its centre is at 14 + 56 = 70, right on the glow.
    at(pen, 14, h / 2 - 56, () => icon(pen, 112, 112, "flame"));
  },
  "pankou/img_pk_shouyuan": paddock,
  "pankou/img_mc_*": stepBy((pen, w, h, id) => {
    // Numbers start at one, so 1 is the panda and 4 the tiger; any other number gives a fox with
    // its own seed.
    const [kind, seed] = animals[id - 1] ?? ["fox", "estate"];
    half(pen, w, h, animal(seed, { kind }));
  }),
  "pankou/img_yl_*": stepBy((pen, w, h, id) => site(pen, w, h, id - 1)),
  "pankou/tab_yl_*": stepBy((pen, w, h, i) => {
    const frame = box(2, 2, w - 4, h - 4, 8);
    pen.save();
    pen.clip(frame);
    site(pen, w, h, i);
    // Fades in from nothing at half height, so the upper half of the site keeps its colours and
    // the lower half darkens towards the bottom.
    paint(pen, box(0, h * 0.5, w, h * 0.5), [fade(ink, 0), fade(ink, 0.7)]);
    pen.restore();
    trace(pen, frame, [bronze.light, bronze.dark], 3);
  }),
  "pankou/img_pk_zonglandi": (pen, w, h) => {
    row(pen, w, h);
    glow(pen, w / 2, h * 0.4, w * 0.4, "#ffd9a0", 0.28);
  },
  "xianfu/18_s": iconOf("bag"),
  "xianfu/19_s": iconOf("herb"),
  "xianfu/image_xf_bg": (pen, w, h) => {
    // Glow and rings are centred on the right edge, so only their left halves show.
    glow(pen, w, h / 2, w * 0.9, "#ffb04a", 0.35);
    trace(pen, disc(w, h * 0.42, h * 0.34), fade(gold.light, 0.5), 2);
    for (let i = 0; i < 6; i++) {
      // Spreads six dots over the left half circle in steps of 30 degrees, from 105 to 255. The
      // cosine is negative throughout, which keeps their centres inside the picture.
      const a = Math.PI / 2 + (i + 0.5) * (Math.PI / 6);
      trace(pen, disc(w + Math.cos(a) * h * 0.42, h * 0.42 - Math.sin(a) * h * 0.42, 5), gold.base, 2.4);
    }
  },
  "resources/icon/skill/qingeng": (pen, w, h) => divineArt(pen, w, h, "herb", "#4fae5a"),
  "resources/icon/skill/qiaolian": (pen, w, h) => divineArt(pen, w, h, "furnace", "#e0803a"),
  "resources/icon/skill/huyuan": (pen, w, h) => divineArt(pen, w, h, "gate", "#4a7fd0"),
  "resources/icon/skill/xunmai": (pen, w, h) => divineArt(pen, w, h, "compass", "#a86ae0"),
  "resources/icon/tab/btn_pankou*": (pen, w, h) => tabIcon(pen, w, h, "house"),
} satisfies Drawings;

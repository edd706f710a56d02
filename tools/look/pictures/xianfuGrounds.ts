/*
 * Draws the pictures of an estate: its decorations and their stand, a handbook of beasts and
 * journeys, pennants, and the labels of its grounds. The table at the end maps picture names to
 * drawing functions, and many of these come from small factories that take a text, an icon or a
 * shade first and the pen later. Numbers in picture names, read from found[1], select from the
 * lists above the functions, so the order of those lists is part of their meaning. Decorations
 * take a longer way: a slot becomes solids, these are rendered to a picture, and that is fitted
 * into the space.
 */
import { track } from "../ui/bars";
import { arrow, medallion } from "../ui/buttons";
import { type Draw, type Drawings, functionOf, iconOf, strips } from "../ui/drawing";
import { animal, half, someone } from "../ui/figures";
import type { BeastWish } from "../ui/figures/beasts";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { at, box, disc, fade, glow, paint, shape, stepped, trace } from "../ui/paint";
import { bronze, gold, ink, type Material, parchment, tintedQuality } from "../ui/palette";
import { bubble, flourish, halo, plaque, strip } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";
import { estateAnimals } from "../world/estateAnimals";
import type { PropName } from "../world/props";
import { builtProp } from "../world/props";
import { join, size } from "../world/shapes";
import { portrait } from "../world/skins/portrait";
import { render, roleCamera, type Solid } from "../world/solid";
import { themes } from "../world/themes";
import { treasure } from "../world/treasures";

/** What the decorations of the estate look like, by their slots: pieces of its yards, or treasures. */
const furniture: Readonly<Record<string, PropName | { readonly treasure: string }>> = {
  11: "stoneLantern",
  12: { treasure: "toad" },
  13: "cabinet",
  14: "pillFurnace",
  21: "screen",
  22: "fishBasin",
  23: { treasure: "crane" },
  24: "couch",
  31: { treasure: "moneyTree" },
  32: "lionStatue",
  33: { treasure: "scroll" },
  34: "waterWheel",
};

function solidsOf(slot: string): readonly Solid[] {
  // A string names a prop to build and an object names a treasure, which typeof tells apart. An
  // unlisted slot becomes a jar, and a treasure without a stand yields no solids at all.
  const piece = furniture[slot] ?? "jar";
  if (typeof piece === "string") return builtProp(piece, themes.estate.dress, 1);
  return treasure(`collection_${piece.treasure}`).stand?.solids(0) ?? [];
}

/** Turned a little, so that one sees its side. */
const YAW = 20;

const decoration =
  (detail: number, share: number): Draw =>
  (pen, w, h, found) => {
    // The enlargement by detail is put in front of each solid's own place, so the piece grows as a
    // whole and its parts keep their positions to each other. The solids are spread into new
    // objects, which leaves the originals unchanged.
    const solids = solidsOf(found[1] ?? "").map((solid) => ({ ...solid, place: join(size(detail), solid.place) }));
    const { picture } = render(solids, YAW, roleCamera);
    // The smaller of the two ratios makes the picture fit both ways without distortion. A picture
    // of 300 by 100 in a space of 200 by 200 with share 0.98 gets k = 196 / 300, about 0.653, and
    // is drawn 196 by 65.
    const k = Math.min((w * share) / picture.width, (h * share) / picture.height);
    const [width, height] = [picture.width * k, picture.height * k];
    // Centred across, but set on a common ground line: the bottom is at 0.5 + share / 2 of the
    // height, 0.99 h for share 0.98. Flat and tall pieces therefore stand on the same level.
    pen.drawImage(picture, (w - width) / 2, h * (0.5 + share / 2) - height, width, height);
  };

const place =
  (name: PlaceName, ...shades: readonly number[]): Draw =>
  (pen, w, h) => {
    // The scene is covered by a veil of ink with as many stops as shades were given, so each page
    // can darken the parts that its content needs quiet.
    scene(pen, w, h, name);
    paint(
      pen,
      box(0, 0, w, h),
      shades.map((alpha) => fade(ink, alpha)),
    );
  };

/** Three steps of stone, on which a decoration stands. */
const platform: Draw = (pen, w, h) => {
  // The lowest step is painted first and the others partly cover it. At h = 200 the centres lie at
  // 120, 94 and 68, while the share shrinks both radii, so every step keeps the same proportions.
  for (const [i, share] of [1, 0.84, 0.68].entries()) {
    const [x, y, rx, ry] = [w / 2, h * (0.6 - i * 0.13), (w / 2 - 4) * share, h * 0.34 * share];
    // The dark disc 13 lower is the side of the step and must come before the lighter top.
    paint(pen, disc(x, y + 13, rx, ry), "#0b1c20");
    paint(pen, disc(x, y, rx, ry), ["#3d6b6a", "#1c3f43"]);
    trace(pen, disc(x, y, rx, ry), [gold.light, gold.dark], 2.5);
  }
};

// ---- the handbook

const journeys = ["bambooMonastery", "undergroundLake", "gorge", "desertRuins"] as const;

/** The beasts in the order of the handbook, journey by journey. */
const beasts: readonly (readonly (readonly [kind: NonNullable<BeastWish["kind"]>, fierce?: boolean])[])[] = [
  [["fox"], ["rabbit"], ["deer"], ["cat"], ["tiger"], ["lionDog"]],
  [["bat"], ["pangolin"], ["snake"], ["toad"], ["owl"], ["wolf", true]],
  [["tortoise"], ["snake", true], ["crane"], ["dragon"], ["dragon", true], ["phoenix"]],
  [["lionDog", true], ["panda"], ["qilin"], ["tiger", true], ["crane", true], ["qilin", true]],
];

const beast: Draw = (pen, w, h, found) => {
  const id = Number(found[1]);
  // The hundreds choose the journey and the rest the beast, both counted from 1. Id 206 gives row
  // 1 and column 5, the wolf with fierce set. An id outside the table ends in the empty list,
  // where the defaults make it a fox that is not fierce.
  const [kind = "fox", fierce = false] = beasts[Math.floor(id / 100) - 1]?.[(id % 100) - 1] ?? [];
  half(pen, w, h, animal(`handbook ${id}`, { kind, fierce }));
};

/** A page of the handbook: a place, framed by brush strokes. */
const page =
  (dark: number): Draw =>
  (pen, w, h, found) => {
    // The clip is undone by restore before the frame is traced, otherwise the outer half of the
    // strokes would be cut away.
    pen.save();
    pen.clip(stepped(3, 3, w - 6, h - 6, 10));
    // Journeys are counted from 1 in the picture name. Whatever does not lead to one of the four,
    // including a name without a matched number, shows the gorge.
    scene(pen, w, h, journeys[Number(found[1]) - 1] ?? "gorge");
    paint(pen, box(0, 0, w, h), [fade(ink, dark * 0.3), fade(ink, dark)]);
    pen.restore();
    // Ink of width 6 lies under bronze of width 3 on the same path, so a dark edge of 1.5 remains
    // visible on both sides of the metal.
    trace(pen, stepped(3, 3, w - 6, h - 6, 10), ink, 6);
    trace(pen, stepped(3, 3, w - 6, h - 6, 10), [bronze.light, bronze.base, bronze.dark], 3);
  };

const journeyTab =
  (name: IconName, text: string): Draw =>
  (pen, w, h) => {
    // functionOf returns a drawing, which is called here directly with a square of 0.72 h; the
    // empty list and string stand in for a match it does not have. At w = 120 and h = 100 the
    // square is 72 wide and starts at 24.
    at(pen, (w - h * 0.72) / 2, 0, () => functionOf(name)(pen, h * 0.72, h * 0.72, [], ""));
    say(pen, "badge", text, w / 2, h - 13, { size: 20, align: "center" });
  };

/**
 * Fixes the material now, so that the table can list plates by tint. The tint does not simply
 * follow the plate's number: mingcheng2 and mingcheng3 both take 2.
 */
const plate = (m: Material): Draw => (pen, w, h) => plaque(pen, w, h, m);

// ---- the estate's own ground

const named =
  (text: string, name: IconName): Draw =>
  (pen, w, h) => {
    glow(pen, w / 2, h / 2, w * 0.5, gold.light, 0.35);
    strip(pen, w, h * 0.74);
    flourish(pen, w / 2, h * 0.08, w * 0.3);
    // The icon is sized by the height but the banner starts at 0.3 w, so they stay apart only
    // while 0.62 h is at most 0.17 w. At w = 400 that means a height up to about 109.
    at(pen, w * 0.13, h * 0.06, () => icon(pen, h * 0.62, h * 0.62, name));
    at(pen, w * 0.3, h * 0.06, () => banner(pen, w * 0.6, h * 0.62, text));
  };

const words =
  (text: string): Draw =>
  (pen, w, h) =>
    say(pen, "badge", text, w / 2, h / 2, { size: h * 0.74, align: "center" });

const signed =
  (name: IconName, light: string): Draw =>
  (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, light, 0.7);
    at(pen, w * 0.1, h * 0.1, () => medallion(pen, w * 0.8, h * 0.8));
    // The icon's middle is at 0.5 w but 0.48 h, a little above the centre of the medallion.
    at(pen, w * 0.24, h * 0.22, () => icon(pen, w * 0.52, h * 0.52, name));
  };

/** A pennant with the sign of yin and yang; the luckier the house, the richer its colour. */
const pennant: Draw = (pen, w, h, found) => {
  // The tint is one above the number in the picture's name, so qi_1 takes tintedQuality(2).
  const cloth = tintedQuality(Number(found[1]) + 1);
  // The lower edge is notched: its middle ends at 0.8 h and its two tips at 0.94 h.
  const flag = shape(`M${w * 0.16} ${h * 0.1}H${w * 0.84}V${h * 0.94}L${w * 0.5} ${h * 0.8}L${w * 0.16} ${h * 0.94}Z`);
  glow(pen, w / 2, h / 2, w * 0.6, cloth.light, 0.4);
  paint(pen, flag, [cloth.light, cloth.base, cloth.dark]);
  trace(pen, flag, ink, 6);
  trace(pen, flag, [gold.light, gold.base, gold.dark], 3);
  paint(pen, box(w * 0.04, h * 0.04, w * 0.92, h * 0.08, 5), [gold.light, gold.base, gold.dark]);
  const [x, y, r] = [w / 2, h * 0.44, w * 0.24];
  paint(pen, disc(x, y, r + 4), gold.base);
  paint(pen, disc(x, y, r), "#fff8e8");
  // One path makes the dark half: the large arc runs down the right side, the first small arc
  // bulges left below the centre, the second curves right above it. The last one turns the other
  // way, which makes the S line. The dots that follow take the opposite colour of the area they
  // lie on.
  paint(pen, shape(`M${x} ${y - r}A${r} ${r} 0 0 1 ${x} ${y + r}A${r / 2} ${r / 2} 0 0 1 ${x} ${y}A${r / 2} ${r / 2} 0 0 0 ${x} ${y - r}Z`), ink);
  paint(pen, disc(x, y - r / 2, r * 0.15), ink);
  paint(pen, disc(x, y + r / 2, r * 0.15), "#fff8e8");
};

const animals = [estateAnimals.panda, estateAnimals.rabbit, estateAnimals.goat, estateAnimals.cub];

export default {
  "assets/icon/skin/790*": (pen, w, h, found) => {
    // The matched number counts from 1 in the order of animals, so 7901 is the panda. A number
    // beyond the list draws nothing. The entries are functions, called only when the picture is
    // drawn.
    const figure = animals[Number(found[1]) - 1];
    if (figure) portrait(pen, w, h, figure());
  },
  "resources/ui/pankoufengshui/baijian_*": decoration(2, 0.92),
  "resources/ui/pankoufengshui/jiaju_*": decoration(3.2, 0.98),
  "resources/icon/pankou_fenshui/qi_*": pennant,
  "resources/icon/huaji/huaji_*": page(0.55),
  "resources/icon/huaji/lvtu_*": page(0.75),
  "resources/icon/huajipet/yishou_*": beast,
  "resources/icon/tab/btn_fengshui*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
  "resources/icon/tab/btn_huaji*": (pen, w, h) => tabIcon(pen, w, h, "scroll"),
  "resources/icon/tab/btn_xfrenwu*": (pen, w, h) => tabIcon(pen, w, h, "calendar"),
  "pankou/bg_fengshui": place("bambooMonastery", 0.6, 0.4, 0.5, 0.85, 0.92),
  "pankou/bg_huaji": place("scrollLibrary", 0.6, 0.55, 0.75, 0.9),
  "pankou/bg_renwu": place("skyPalace", 0.55, 0.4, 0.7, 0.9),
  "pankou/num_fengshui": strips("0123456789级"),
  "pankou/img_fengshui_tai": platform,
  "pankou/img_fengshui_ming": (pen, w, h) => plaque(pen, w, h),
  "pankou/img_fengshui_huan": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2 - 2), fade(ink, 0.7));
    trace(pen, disc(w / 2, h / 2, w / 2 - 3), [bronze.light, bronze.base, bronze.dark], 3);
  },
  "pankou/img_fengshui_xin": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2 - 1), ["#1c3f43", "#0d2126"]);
    trace(pen, disc(w / 2, h / 2, w / 2 - 2), [bronze.light, bronze.base, bronze.dark], 3);
  },
  "pankou/img_fengshui_tiao": (pen, w, h) => track(pen, w, h),
  "pankou/img_fengshui_baijia": (pen, w, h) => {
    const frame = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, frame, ["#f4ead2", "#e4d2ac", "#c8ad7c"]);
    paint(pen, box(10, 10, w - 20, h * 0.62, 8), [fade("#3a6a68", 0.9), fade("#173539", 0.95)], false);
    trace(pen, frame, ink, 4);
    trace(pen, frame, [bronze.light, bronze.base, bronze.dark], 2);
  },
  "pankou/img_pk_difang01": page(0.55),
  "pankou/img_huaji_mingcheng1": plate(tintedQuality(1)),
  "pankou/img_huaji_mingcheng2": plate(tintedQuality(2)),
  "pankou/img_huaji_mingcheng3": plate(tintedQuality(2)),
  "pankou/img_huaji_mingcheng4": plate(tintedQuality(3)),
  "pankou/img_huaji_mingcheng5": plate(tintedQuality(4)),
  "pankou/img_huaji_zhezhao": (pen, w, h) => paint(pen, stepped(3, 3, w - 6, h - 6, 10), fade(ink, 0.62), false),
  "pankou/img_renwu_zhezhao": (pen, w, h) => paint(pen, stepped(3, 3, w - 6, h - 6, 10), fade(ink, 0.45), false),
  "pankou/btn_pk_shanlinyequ": journeyTab("fox", "山林野趣"),
  "pankou/btn_pk_digoutanxian": journeyTab("shovel", "地沟探险"),
  "pankou/btn_pk_nuhaiqiansha": journeyTab("compass", "怒海牵沙"),
  "pankou/btn_pk_guchengyiji": journeyTab("gate", "古城遗迹"),
  "pankou/icon_huoyue_xiang": (pen, w, h) => {
    halo(pen, w, h);
    icon(pen, w, h, "chest");
  },
  "xianfu/image_xf_jlt1": named("聚灵台", "house"),
  "xianfu/image_xf_lzy1": named("灵植园", "herb"),
  "xianfu/image_xf_lsg1": named("灵兽谷", "fox"),
  "xianfu/image_xf_lzy": iconOf("herb"),
  "xianfu/image_xf_xdt": iconOf("fox"),
  "xianfu/txt_xf_lzy": words("灵植园"),
  "xianfu/txt_xf_xdt": words("灵兽谷"),
  "xianfu/event_2": signed("claw", "#ff7a4a"),
  "xianfu/event_3": signed("mask", "#ffb04a"),
  "xianfu/event_4": signed("herb", "#7fe38a"),
  "xianfu/event_5": signed("chest", "#ffe07a"),
  "xianfu/image_mainui_fbrk": (pen, w, h) => {
    // A band with a straight left end and a point on the right. The point is 18 pixels long
    // whatever the width, so the picture has to be wider than that.
    const band = shape(`M0 4H${w - 18}L${w} ${h / 2}L${w - 18} ${h - 4}H0Z`);
    paint(pen, band, [fade("#2c5658", 0.92), fade("#0d2126", 0.94)]);
    trace(pen, band, [bronze.light, bronze.base, bronze.dark], 2.5);
  },
  "xianfu/txtbg_mainui_jt_2": (pen, w, h) => {
    strip(pen, w, h);
    at(pen, 0, h * 0.2, () => arrow(pen, h * 0.6, h * 0.6, 180));
  },
  "xianfu/icon_xf_yl": iconOf("manual"),
  "bottom/dt_xf_dhk": (pen, w, h) => bubble(pen, w, h, parchment),
  "bottom/image_xf_ngj": (pen, w, h) => half(pen, w, h, someone("housekeeper", { woman: true, age: "young", calling: "scholar", grade: 4 })),
} satisfies Drawings;

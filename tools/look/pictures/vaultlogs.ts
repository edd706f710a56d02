/*
 * Draws the pictures of the vault stories: story and chapter pictures, rows, flags on a path and
 * the marks around them. A picture name gives the story's key, storyOf turns it into a place and a
 * sign, and place paints the framed scene on which picture and rowWith set the sign in its own
 * light. Flags and path share measures: way counts on the size at which flag is drawn. The table
 * at the end ties all this to picture names.
 */
import { flagPlaces } from "../../../src/modules/vaultlogs/flagPlaces";
import { type Draw, type Drawings, framesTo, functionOf, iconOf } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { type IconName, icon } from "../ui/icons";
import { cast, say } from "../ui/lettering";
import { check, checkBox, stamp } from "../ui/marks";
import { apart, at, body, box, disc, fade, glow, type Pen, paint, rim, shape, stepped, trace } from "../ui/paint";
import { bronze, cinnabar, dusk, gold, jade, type Material } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";
import { lure } from "../ui/signals";

/** Where each story happens, and what it turns on. */
const stories: Readonly<Record<string, readonly [place: PlaceName, sign: IconName]>> = {
  qiwen_room: ["bronzeHall", "ingots"],
  qiwen_monk: ["bambooMonastery", "bell"],
  qiwen_thief: ["nightMarket", "mask"],
  qiwen_bag: ["desertRuins", "bag"],
  qiwen_stove: ["scrollLibrary", "furnace"],
  qiwen_gate: ["emberTomb", "gate"],
  qiwen_snake: ["grottoTomb", "snake"],
  qiwen_rats: ["bronzeHall", "openChest"],
  yishi_letter: ["tomb", "scroll"],
  yishi_lamp: ["spiritTomb", "lantern"],
  yishi_smith: ["emberTomb", "anvil"],
  yishi_stairs: ["gorge", "ladder"],
  yishi_river: ["undergroundLake", "token"],
  yishi_army: ["bronzeHall", "helmet"],
  yishi_well: ["snowPass", "pearl"],
  yishi_door: ["grottoTomb", "key"],
  mystic_lamp: ["spiritTomb", "lantern"],
  mystic_crown: ["bronzeHall", "crown"],
  mystic_key: ["undergroundLake", "key"],
};
/**
 * Chapters count from 1 in picture names: chapter_1 is desertRuins and chapter_12 snowPass; a
 * number outside falls back to tomb.
 */
const chapters: readonly PlaceName[] = [
  "desertRuins", "bronzeHall", "gorge", "undergroundLake", "emberTomb", "grottoTomb",
  "spiritTomb", "skyPalace", "nightMarket", "scrollLibrary", "tomb", "snowPass",
];

/** Light comes from what the story is about. */
function place(pen: Pen, w: number, h: number, name: PlaceName, veil: readonly [string, string]): void {
  const frame = stepped(3, 3, w - 6, h - 6, 12);
  apart(pen, () => {
    pen.clip(frame);
    scene(pen, w, h, name);
    paint(pen, frame, [veil[0], veil[1]], false);
  });
  // Callers paint their light and signs after this, so the veil doesn't dim them.
  rim(pen, frame, 4);
}

/**
 * An unknown key still yields a picture, the tomb with a scroll, instead of an error.
 */
const storyOf = (found: readonly string[]) => stories[found[1] ?? ""] ?? (["tomb", "scroll"] as const);

const picture: Draw = (pen, w, h, found) => {
  const [where, sign] = storyOf(found);
  place(pen, w, h, where, ["#0a121430", "#0a121466"]);
  const size = h * 0.66;
  glow(pen, w / 2, h / 2, h * 0.62, "#ffd48a", 0.7);
  at(pen, (w - size) / 2, (h - size) / 2, () => icon(pen, size, size, sign));
};

/** What it is about lies so far from the right edge. */
const rowWith = (from: number): Draw => (pen, w, h, found) => {
  const [where, sign] = storyOf(found);
  place(pen, w, h, where, ["#0a1214f0", "#0a121470"]);
  // The icon is 100 wide, so 50 puts the light on its middle. With from at 154 the icon leaves 54
  // pixels free on the right, with 306 it leaves 206 for the buttons.
  glow(pen, w - from + 50, h * 0.4, h * 0.5, "#ffd48a", 0.5);
  at(pen, w - from, h * 0.12, () => icon(pen, 100, 100, sign));
};

const flag = (m: Material, isLit: boolean): Draw => (pen, w, h) => {
  if (isLit) glow(pen, w / 2, h * 0.45, w * 0.5, "#ffd24a", 0.9);
  // The flag is designed on 84 by 92 and keeps its proportions: 168 by 92 gives 1, not 2. The glow
  // is drawn before the scaling, since it uses the real size.
  const k = Math.min(w / 84, h / 92);
  pen.scale(k, k);
  body(pen, disc(42, 76, 20, 7), dusk, 2);
  body(pen, box(30, 8, 5, 68, 2), bronze, 1);
  body(pen, shape("M35 12C48 6 56 18 74 12V42C56 48 48 36 35 42Z"), m, 3);
};

/** A path of light from flag to flag. */
const way: Draw = (pen, w, h) => {
  scene(pen, w, h, "grottoTomb");
  paint(pen, box(0, 0, w, h), ["#071216d8", "#07121690", "#071216a0", "#071216ee", "#071216f8"]);
  // Each place is moved by 42 and 78 to the foot of its flag, whose stone is centred at 42, 76. A
  // place at 10, 20 becomes M52 98 if it is first and L52 98 later.
  const line = flagPlaces.map(([x, y], i) => `${i === 0 ? "M" : "L"}${x + 42} ${y + 78}`).join("");
  // Three strokes on one path, from wide and dark to narrow and bright; reversed, the wide one
  // would cover the others.
  for (const [width, colour] of [[26, "#00000070"], [14, fade(bronze.dark, 0.9)], [5, fade(gold.light, 0.75)]] as const) {
    pen.lineJoin = pen.lineCap = "round";
    trace(pen, shape(line), colour, width);
  }
};

const plate = (m: Material): Draw => (pen, w, h) => {
  const frame = stepped(3, 3, w - 6, h - 6, 10);
  paint(pen, frame, [fade(m.base, 0.92), fade(m.dark, 0.95)]);
  rim(pen, frame, 3);
};

/**
 * A name may fit several patterns: mystic_lamp_row fits the general one, the row one and the
 * mystic row one. In the last the star holds only lamp, so the entry puts mystic_ back before it
 * calls rowWith; without that storyOf would fall back to tomb and scroll.
 */
export default {
  "DaodouPieces/*": framesTo(11, lure),
  "resources/ui/lanyuan/*": picture,
  "resources/ui/lanyuan/*_row": rowWith(154),
  // Their buttons stand on the right.
  "resources/ui/lanyuan/mystic_*_row": (pen, w, h, found, name) => rowWith(306)(pen, w, h, ["", `mystic_${found[1]}`], name),
  "resources/ui/lanyuan/mystic_rune": iconOf("fireRune"),
  "resources/ui/lanyuan/mystic_chest": iconOf("chest"),
  "resources/ui/lanyuan/mystic_crown_icon": iconOf("crown"),
  "resources/ui/lanyuan/mystic_ingots": iconOf("ingots"),
  "resources/ui/lanyuan/mystic_key_icon": iconOf("key"),
  "lanyuan/btn_vq_qiuzhu": functionOf("friends"),
  "lanyuan/img_vq_wuren": iconOf("friends"),
  "lanyuan/img_dt_micang": (pen, w, h) => {
    place(pen, w, h, "undergroundLake", ["#0a1214d0", "#0a121450"]);
    glow(pen, w * 0.8, h / 2, h * 0.6, "#ffd48a", 0.7);
    at(pen, w * 0.8 - h * 0.4, h * 0.1, () => icon(pen, h * 0.8, h * 0.8, "openChest"));
    cast(pen, "古墓秘藏", w * 0.34, h / 2, h * 0.4);
  },
  "resources/ui/lanyuan/*_icon": (pen, w, h, found) => functionOf(storyOf(found)[1])(pen, w, h, found, ""),
  "resources/ui/lanyuan/chapter_*": (pen, w, h, found) =>
    place(pen, w, h, chapters[Number(found[1]) - 1] ?? "tomb", ["#0a121420", "#0a121450"]),
  "lanyuan/bg_vq_daodou": way,
  "lanyuan/img_vq_qizhi02": flag(gold, true),
  "lanyuan/img_vq_qizhi03": flag(dusk, false),
  "lanyuan/img_lanyuan_yitongguan": (pen, w, h) => check(pen, w, h),
  "lanyuan/img_vq_gouxuan*": (pen, w, h, found) => checkBox(pen, w, h, found[1] === "1"),
  "lanyuan/img_vq_doing": functionOf("compass"),
  "lanyuan/img_vq_kelingqu": (pen, w, h) => stamp(pen, w, h, "可领取", jade),
  "lanyuan/btn_vq_tongxingzheng": functionOf("scroll"),
  "lanyuan/btn_vq_ditu": functionOf("map"),
  "lanyuan/btn_vq_juance": functionOf("scroll"),
  "lanyuan/btn_vq_saodang": functionOf("wheel"),
  "lanyuan/btn_vq_shangdian": functionOf("shop"),
  "resources/icon/lanyuan/img_zjm_huodexinqiwen": functionOf("magnifier"),
  "lanyuan/img_dt_guanqiamcbg": plate(dusk),
  "lanyuan/img_dt_guanqiamcbgxz": plate(cinnabar),
  "lanyuan/img_dt_jianglibg": functionOf("chest"),
  "lanyuan/img_dt_baoxiang": (pen, w, h) => icon(pen, w, h, "chest"),
  "lanyuan/img_vq_shangren": (pen, w, h) => {
    place(pen, w, h, "nightMarket", ["#0a1214d0", "#0a121420"]);
    apart(pen, () => {
      // Two pixels further in than the frame of place, so the merchant, whose box is higher than
      // the picture, can't cover its outline.
      pen.clip(stepped(5, 5, w - 10, h - 10, 12));
      at(pen, w * 0.62, h * 0.02, () => half(pen, h * 1.1, h * 1.32, someone("tomb-merchant", { age: "old", woman: false })));
    });
    say(pen, "heading", "地下来的东西，只换不卖。", w * 0.05, h * 0.36);
  },
} satisfies Drawings;

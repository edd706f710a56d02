/*
 * Draws the pictures of boss pages: backgrounds, frames, stones for layers, labels, clocks and map
 * signs. The exported table maps picture names to drawings, with stars where one drawing serves a
 * numbered series. Several shapes have a plain and a chosen form, made by one function with a
 * flag, so that both keep the same outline. Labels for steps and eras share a list of Chinese
 * numerals and differ in unit and lettering.
 */
import { filling } from "../ui/bars";
import { type Draw, type Drawings, functionIcon, stepBy } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { type Alphabet, banner, say } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { disc, fade, glow, type Pen, paint, rim, shape, stepped, trace } from "../ui/paint";
import { azure, cinnabar, gold, ink, jade, lacquer, type Material } from "../ui/palette";
import { bubble, paper } from "../ui/panels";
import type { PlaceName } from "../ui/scenery";

/** Who waits there stands in the light, lower than what floats on other pages. */
const lair = (place: PlaceName, light: string): Draw => (pen, w, h) => altar(pen, w, h * 1.2, place, light);

const tool = (name: IconName, text: string): Draw => (pen, w, h) => {
  // The icon takes 0.86 of the width and is centred, so at w = 100 it is 86 wide and starts at 7.
  const size = w * 0.86;
  pen.save();
  pen.translate((w - size) / 2, 0);
  functionIcon(pen, size, size, name);
  // The shift must be undone before the label, whose position is counted from the picture's own
  // corner.
  pen.restore();
  say(pen, "badge", text, w / 2, h - 11, { align: "center", size: 19 });
};

/**
 * The index is the number itself, so 一 has to stay at position 1. The era label reads it at era +
 * 1, which makes era 0 the first.
 */
const numerals = ["凡", "一", "二", "三", "四", "五"];
/**
 * Step 0 has its own full name without the unit. Steps 1 to 5 use a numeral, as in 二转 for step 2,
 * and higher steps fall back to digits, as in 6转.
 */
const named = (unit: string, alphabet: Alphabet): Draw =>
  stepBy((pen, w, h, step) => banner(pen, w, h, step === 0 ? "凡境" : `${numerals[step] ?? step}${unit}`, alphabet));

function clock(pen: Pen, w: number, h: number, m: Material): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 3];
  paint(pen, disc(x, y, r), [m.base, m.dark]);
  trace(pen, disc(x, y, r), m.light, 2.5);
  // A single stroke makes both hands: down from 0.6 r above the centre, then 0.5 r to the right,
  // so the clock reads three.
  trace(pen, shape(`M${x} ${y - r * 0.6}V${y}H${x + r * 0.5}`), "#ffffff", 3);
}

/** The frame of a boss that waits in the dark. */
function lairFrame(pen: Pen, w: number, h: number, isChosen: boolean): void {
  // The frame is the same whether chosen or not. Choosing strengthens the light from 0.5 to 0.8
  // and replaces the thin pale line with a gold rim.
  const frame = stepped(3, 3, w - 6, h - 6, 12);
  paint(pen, frame, [cinnabar.dark, ink, lacquer.dark]);
  glow(pen, w / 2, h * 0.4, w * 0.46, cinnabar.base, isChosen ? 0.8 : 0.5);
  if (isChosen) rim(pen, frame, 6, gold);
  else trace(pen, frame, fade("#f3d79a", 0.6), 3);
}

/** A stone that names a layer. */
function stone(pen: Pen, w: number, h: number, isChosen: boolean): void {
  // The slab keeps 8 free above and below but 4 at the sides, so it is a little flatter than its
  // picture.
  const slab = stepped(4, 8, w - 8, h - 16, 12);
  paint(pen, slab, isChosen ? ["#8a3a1c", "#3c1208"] : [lacquer.light, lacquer.dark]);
  glow(pen, w / 2, h / 2, w * 0.5, isChosen ? gold.base : lacquer.light, isChosen ? 0.5 : 0.3);
  if (isChosen) rim(pen, slab, 5, gold);
  else trace(pen, slab, fade("#f3d79a", 0.55), 2.5);
}

/** Where players fight each other it is red. */
const PLAYERS_FIGHT = [2121, 2351];

/**
 * The two backgrounds that call altar directly need other measures than lair gives: one is laid
 * out 100 wider than its picture, the other at 1.72 times the height instead of 1.2.
 */
export default {
  "zongzi/bg_zongzi_yewai": lair("gorge", "#ffb45a"),
  "zongzi/bg_zongzi_kuafu": lair("undergroundLake", "#7fe3ff"),
  "zongzi/bg_zongzi_zhijia": (pen, w, h) => altar(pen, w + 100, h * 1.2, "bronzeHall", "#ffd24a"),
  "zongzi/bg_zongzi_yunmeng": lair("skyPalace", "#e0c8ff"),
  "zongzi/bg_zongzi_shengyu": (pen, w, h) => altar(pen, w, h * 1.72, "emberTomb", "#ff8a58"),
  "zongzi/bg_zongzi_shousha": lair("scrollLibrary", "#ffe08a"),
  "zongzi/frame_zongzi_shousha": (pen, w, h) => lairFrame(pen, w, h, false),
  "zongzi/frame_zongzi_shoushaxz": (pen, w, h) => rim(pen, stepped(4, 4, w - 8, h - 8, 14), 6, gold),
  "zongzi/img_zongzi_yijisha": (pen, w, h) => stamp(pen, w, h, "已击杀", cinnabar),
  "zongzi/btn_zongzi_guize": tool("book", "规则"),
  "zongzi/btn_zongzi_mishu": tool("woman", "秘书"),
  "zongzi/btn_zongzi_shezhi": tool("gear", "设置"),
  "zongzi/btn_zongzi_yulan": tool("chest", "掉落"),
  "zongzi/btn_zongzi_guanghuan": tool("spirit", "光环"),
  "zongzi/txt_zongzi_zuihou": (pen, w, h) => banner(pen, w, h, "最后", "fire"),
  "zongzi/txt_zongzi_yiji": (pen, w, h) => banner(pen, w, h, "一击", "fire"),
  "zongzi/img_zongzi_say": (pen, w, h) => bubble(pen, w, h),
  "zongzi/icon_zongzi_dengji": (pen, w, h) => stone(pen, w, h, false),
  "zongzi/icon_zongzi_dengjixz": (pen, w, h) => stone(pen, w, h, true),
  "zongzi/icon_zongzi_dengji*": named("转", "silver"),
  "zongzi/icon_zongzi_dengjixz*": named("转", "gold"),
  "zongzi/icon_cengshu*": named("层", "silver"),
  "zongzi/icon_cengshuxz*": named("层", "gold"),
  "zongzi/img_zongzi_yaowangdj*": stepBy((pen, w, h, era) => banner(pen, w, h, `${numerals[era + 1]}阶战场`, "azure")),
  "zongzi/frame_zongzi_touxiang": (pen, w, h) => {
    const frame = stepped(2, 2, w - 4, h - 4, 10);
    paint(pen, frame, [cinnabar.dark, ink]);
    glow(pen, w / 2, h * 0.46, w * 0.5, cinnabar.base, 0.5);
    trace(pen, frame, fade("#f3d79a", 0.7), 3);
  },
  "zongzi/frame_zongzi_xuanzhong": (pen, w, h) => rim(pen, stepped(4, 4, w - 8, h - 8, 12), 6, gold),
  "zongzi/icon_zongzi_guanzhu": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w / 2 - 2), fade(ink, 0.8));
    pen.save();
    // The shift of 3 matches the size reduced by 6, so the icon has the same margin on all sides
    // of the dark disc.
    pen.translate(3, 3);
    functionIcon(pen, w - 6, h - 6, "eye");
    pen.restore();
  },
  "zongzi/img_zongzi_paper": paper,
  "boss_home/btn_bosszhijia_1": (pen, w, h) => lairFrame(pen, w, h, true),
  "boss_home/btn_bosszhijia_2": (pen, w, h) => lairFrame(pen, w, h, false),
  "zongzi/frame_zongzi_liebiao": (pen, w, h) => rim(pen, stepped(4, 4, w - 8, h - 8, 14), 6),
  "zongzi/frame_zongzi_shouling": (pen, w, h) => lairFrame(pen, w, h, false),
  "zongzi/frame_zongzi_shoulingxz": (pen, w, h) => rim(pen, stepped(4, 4, w - 8, h - 8, 14), 6, gold),
  "zongzi/img_zongzi_suo": (pen, w, h) => {
    paint(pen, stepped(3, 3, w - 6, h - 6, 12), fade(ink, 0.66));
    pen.save();
    // The lock has a fixed size of 52, so 26 to the left centres it. Its middle is at h / 2 - 14,
    // slightly above the centre, and it does not grow with the picture.
    pen.translate(w / 2 - 26, h / 2 - 40);
    icon(pen, 52, 52, "lock");
    pen.restore();
  },
  "zongzi/img_zongzi_guogao": (pen, w, h) => stamp(pen, w, h, "过低", azure),
  "zongzi/img_zongzi_biaoqian": (pen, w, h) => paint(pen, stepped(1, 1, w - 2, h - 2, 5), [cinnabar.base, cinnabar.dark]),
  "zongzi/pro_zongzi_xueliang": (pen, w, h) => filling(pen, w, h, cinnabar),
  "common/icon_zongzi_shijianred": (pen, w, h) => clock(pen, w, h, cinnabar),
  "common/icon_zongzi_shijiangreen": (pen, w, h) => clock(pen, w, h, jade),
  "common/img_map_type*": (pen, w, h, found) => {
    // The map's number decides colour and word. 2121 and 2351 are red with 争; 2111 is azure and
    // any other number jade, both with 和. The red test comes first, so a number added to
    // PLAYERS_FIGHT changes colour and word together.
    const isRough = PLAYERS_FIGHT.includes(Number(found[1]));
    const m = isRough ? cinnabar : Number(found[1]) === 2111 ? azure : jade;
    paint(pen, disc(w / 2, h / 2, w / 2 - 2), [m.base, m.dark]);
    trace(pen, disc(w / 2, h / 2, w / 2 - 3), fade("#fff3d6", 0.8), 2);
    say(pen, "badge", isRough ? "争" : "和", w / 2, h / 2, { align: "center", size: 20 });
  },
  "resources/icon/tab/btn_shoulingzhijia*": (pen, w, h) => tabIcon(pen, w, h, "house"),
  "resources/icon/tab/btn_shousha*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
} satisfies Drawings;

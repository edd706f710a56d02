/*
 * Paints the pictures of a set of small games: covers, wide heads over the levels, level medals,
 * progress bars and page backgrounds. Covers and heads are built by factories from a place, a
 * light and a figure, and a cover can take a further painter that adds its own marks on top. In
 * both, the picture is painted inside a rounded clip and the bronze rim follows outside it.
 */
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { half, type Subject, someone } from "../ui/figures";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { banner, cast } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { apart, at, body, box, disc, fade, glow, type Pen, paint, rim, trace } from "../ui/paint";
import { bronze, cinnabar, gold, ink, jade, lacquer, type Material, stone } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

/**
 * Made once when the module loads and shared by a cover and a head, so both show the same figure.
 */
const explorer = someone("mini-explorer", { calling: "explorer", age: "young", woman: false });
const undead = someone("mini-undead-boss", { calling: "undead" });

/** A number on its plate, as it stands over those who wait behind the gate. */
function plate(pen: Pen, x: number, y: number, size: number, text: string, m: Material): void {
  // The box is centred on x and y: a size of 50 gives a plate 90 wide and 50 high, with letters of
  // 31.
  const ground = box(x - size * 0.9, y - size * 0.5, size * 1.8, size, size * 0.2);
  body(pen, ground, m);
  rim(pen, ground, 3);
  // The text comes last, or the body of the plate would cover it.
  cast(pen, text, x, y, size * 0.62, "plain");
}

/** The cover of a game: who plays it, and where. */
const cover = (place: PlaceName, light: string, who?: Subject, more?: (pen: Pen, w: number, h: number) => void): Draw => (pen, w, h) => {
  apart(pen, () => {
    // Cuts the scene and the figure to round corners. The figure relies on this, since it starts
    // left of the picture.
    pen.clip(box(0, 0, w, h, 16));
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.1), fade(ink, 0), fade(ink, 0.75)]);
    glow(pen, w * 0.4, h * 0.5, w * 0.7, light, 0.45);
    // Height follows the width, 1.3 to 1.08, so the figure keeps its proportions in covers of any
    // height. It spans from -0.14 w to 0.94 w. Without a figure only the scene and the marks are
    // painted.
    if (who) at(pen, -w * 0.14, h * 0.3, () => half(pen, w * 1.08, w * 1.3, who));
    // Marks come after the figure and inside the clip, so they lie over it but still end at the
    // round corners.
    more?.(pen, w, h);
  });
  rim(pen, box(3, 3, w - 6, h - 6, 14), 6, bronze);
};

const numbers = (pen: Pen, w: number, h: number): void => {
  // The places follow the picture's size, but the sizes 52, 44 and 62 are fixed units and don't
  // shrink with it.
  plate(pen, w * 0.26, h * 0.2, 52, "8", jade);
  plate(pen, w * 0.56, h * 0.29, 44, "×2", gold);
  plate(pen, w * 0.3, h * 0.88, 62, "45", cinnabar);
};

/**
 * Returns a painter in the form that cover expects for its marks. The icon's sides both come from
 * the width, so it stays square.
 */
const sign = (name: IconName) => (pen: Pen, w: number, h: number): void =>
  at(pen, w * 0.12, h * 0.42, () => icon(pen, w * 0.66, w * 0.66, name));

/** The wide picture over the levels of a game. */
const head = (place: PlaceName, light: string, text: string, who: Subject): Draw => (pen, w, h) => {
  apart(pen, () => {
    pen.clip(box(0, 0, w, h, 16));
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.15), fade(ink, 0.6)]);
    glow(pen, w * 0.26, h * 0.5, h, light, 0.5);
    // Here the height sets the figure's size, because the picture is wide. At 1.5 h from a start
    // of 0.04 h it runs past the lower edge, where the clip cuts it to a half-length portrait.
    at(pen, w * 0.02, h * 0.04, () => half(pen, h * 1.24, h * 1.5, who));
  });
  // Painted outside the clip and after the figure, to the right of it. The letter size of 34 is
  // fixed.
  cast(pen, text, w * 0.6, h * 0.56, 34);
  rim(pen, box(3, 3, w - 6, h - 6, 14), 5, bronze);
};

const ground = (place: PlaceName): Draw => (pen, w, h) => {
  scene(pen, w, h, place);
  // Even the thinnest ink is 0.55, so the place stays a dim ground for what is laid on it.
  paint(pen, box(0, 0, w, h), [fade(ink, 0.55), fade(ink, 0.72), fade(ink, 0.92)]);
};

const medal = (m: Material): Draw => (pen, w, h) => {
  body(pen, disc(w / 2, h / 2, w * 0.46), m);
  // The rim sits just inside the edge of the face, 0.44 against 0.46 of the width, and a thin
  // light ring follows at 0.33.
  rim(pen, disc(w / 2, h / 2, w * 0.44), 6, bronze);
  trace(pen, disc(w / 2, h / 2, w * 0.33), fade(m.light, 0.5), 2);
};

/**
 * The corner radius of w / 2 gives round ends to an upright bar, one that is higher than wide. The
 * ground and the filling share this painter and differ only in material.
 */
const bar = (m: Material): Draw => (pen, w, h) => paint(pen, box(0, 0, w, h, w / 2), [m.light, m.base, m.dark]);

export default {
  "mini_game/bg_youxi": ground("tomb"),
  "mini_game/bg_guanka": ground("bronzeHall"),
  "mini_game/title_youxi": (pen, w, h) => banner(pen, w, h, "小游戏"),
  "mini_game/img_youxi1": cover("bronzeHall", "#8affd8", explorer, numbers),
  "mini_game/img_youxi2": cover("spiritTomb", "#c9ff6a", undead),
  "mini_game/img_youxi3": cover("grottoTomb", "#ffd48a", undefined, sign("openChest")),
  "mini_game/img_youxi4": cover("emberTomb", "#ff9c78", undefined, sign("map")),
  "mini_game/mask_weikaifang": (pen, w, h) => paint(pen, box(0, 0, w, h, 16), fade(ink, 0.62)),
  "mini_game/img_guanka_mijing": head("bronzeHall", "#8affd8", "先弱后强  步步为营", explorer),
  "mini_game/img_guanka_kuangchao": head("spiritTomb", "#c9ff6a", "守住巷口  击退尸潮", undead),
  "mini_game/img_guanka0": medal(stone),
  "mini_game/img_guanka1": medal(gold),
  "mini_game/img_guanka2": medal(jade),
  "mini_game/img_guanka_xuanzhong": (pen, w, h) => {
    // A broad faint stroke under a narrow bright one on the same path gives the selection a soft
    // border of 2.5 units on each side.
    trace(pen, box(4, 4, w - 8, h - 8, 14), fade(gold.base, 0.4), 8);
    trace(pen, box(4, 4, w - 8, h - 8, 14), gold.light, 3);
  },
  "mini_game/img_guanka_tongguan": (pen, w, h) => stamp(pen, w, h, "通关", jade),
  "mini_game/img_jindu_di": bar(lacquer),
  "mini_game/img_jindu_tiao": bar(gold),
  "mini_game/btn_shangdian": functionOf("chest"),
  "mini_game/btn_mubiao": functionOf("letter"),
  "left_top/btn_xiaoyouxi": functionOf("bomb"),
  "resources/icon/tab/btn_xiaoyouxi*": (pen, w, h) => tabIcon(pen, w, h, "chest"),
  "resources/icon/tab/btn_daodoumijing*": (pen, w, h) => tabIcon(pen, w, h, "gate"),
  "resources/icon/tab/btn_zongzikuangchao*": (pen, w, h) => tabIcon(pen, w, h, "skull"),
  "resources/icon/tab/btn_jiangshangshenji*": (pen, w, h) => tabIcon(pen, w, h, "bomb"),
} satisfies Drawings;

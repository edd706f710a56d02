/*
 * Holds the pictures of the couple's pages: grounds, buttons, name tags, the child's pearl, chests
 * and the animated effects. The helpers at the top mostly take a material or a light and return a
 * drawing function, so the table below only has to name the variant it wants. Several pictures are
 * layers meant to fit over one another, and their sizes repeat the same fractions of the width for
 * that reason. Within a picture, veils and glows come after the ground and before the words or
 * icons that must stay clear.
 */
import { plus } from "../ui/buttons";
import { type Draw, type Drawings, framesTo, functionIcon, functionOf, iconOf, named } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { altar, standing, tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { driftingPetals, fateFlame, fateLamp, joy, loversTerrace, parting, vows, weddingScroll } from "../ui/lovers";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, type Pen, paint, picture, rim, shape, stepped, trace } from "../ui/paint";
import { azure, cinnabar, gold, ink, jade, lacquer, type Material, steel, violet } from "../ui/palette";
import { halo, plaque, row } from "../ui/panels";
import { scene } from "../ui/scenery";
import { headFrame } from "../ui/slots";
import { explorer } from "../world/role";

/**
 * It has the same four tones as the palette's materials, so it can go wherever a `Material` is
 * asked for, as in `plaque`, `tag` and `stageOf`.
 */
const rose: Material = { light: "#ffd3dc", base: "#d86a90", dark: "#6a2450", line: "#2c0f26" };
/**
 * Shared by the pearl and the stage button, so both show the same boy.
 */
const BOY = someone("kid 4", { age: "child", woman: false });
const GIRL = someone("kid b5", { age: "child", woman: true });

/** Somebody who is not there yet: a shade with the moon behind it. */
const shade =
  (sex: "male" | "female"): Draw =>
  (pen, w, h) => {
    const { picture: figure } = standing({ figure: () => explorer(sex) }, 0);
    // The smaller ratio wins, so the figure fits both ways without being stretched. A 400 by 600
    // figure in a 300 by 600 picture gets min(0.72, 0.96) and is drawn 288 by 432.
    const k = Math.min((w * 0.96) / figure.width, (h * 0.96) / figure.height);
    const [width, height] = [figure.width * k, figure.height * k];
    // The silhouette is made on a picture of its own because "source-in" keeps new paint only
    // where something is already drawn and clears the rest. Done straight on `pen`, it would wipe
    // out whatever lay around the figure.
    const dark = picture(w, h, (p) => {
      p.drawImage(figure, (w - width) / 2, h - height - 4, width, height);
      p.globalCompositeOperation = "source-in";
      paint(p, box(0, 0, w, h), ["#4a3a78", "#2a2458", "#1c1a44"]);
    });
    // A blurred shadow with no offset shows as a light round the outline. It is switched off
    // before the second copy, which thickens the half-transparent parts without doubling that
    // light.
    pen.shadowColor = "#ffd9c8";
    pen.shadowBlur = 10;
    pen.drawImage(dark, 0, 0);
    pen.shadowColor = "transparent";
    pen.drawImage(dark, 0, 0);
  };

/** A small lit stage for a way that leads on from the couple's page. */
function stageOf(pen: Pen, w: number, h: number, m: Material, words: string, draw: () => void): void {
  const frame = box(3, 3, w - 6, h - 7, 12);
  paint(pen, box(4, 8, w - 8, h - 9, 12), fade(ink, 0.7));
  paint(pen, frame, [mix(m.base, ink, 0.35), mix(m.dark, ink, 0.45)]);
  apart(pen, () => {
    // Whatever `draw` paints is held inside the rounded frame. The rim, the inner line and the
    // words follow after the block, so they lie over the scene.
    pen.clip(frame);
    glow(pen, w / 2, h * 0.4, w * 0.56, m.light, 0.75);
    draw();
    // Darkens the lower two fifths over the finished scene, so the words near the foot stand out
    // from whatever was drawn there.
    paint(pen, box(0, h * 0.6, w, h * 0.4), [fade(ink, 0), fade(ink, 0.82)]);
  });
  edgeLight(pen, frame, fade("#ffffff", 0.35), 2, 3);
  rim(pen, frame, 4, gold);
  trace(pen, stepped(10, 10, w - 20, h - 21, 6), fade(gold.light, 0.45), 1.2);
  say(pen, "button", words, w / 2, h - 26, { size: 27, align: "center" });
}

const pill =
  (m: Material): Draw =>
  (pen, w, h) => {
    // A corner radius of half the height turns both short ends into round caps.
    const path = box(2, 2, w - 4, h - 4, h / 2);
    paint(pen, path, [fade(mix(m.base, ink, 0.3), 0.92), fade(mix(m.dark, ink, 0.4), 0.92)]);
    trace(pen, path, fade(m.light, 0.7), 1.6);
  };

const tag =
  (m: Material): Draw =>
  (pen, w, h) => {
    // Both ends run to a point at half height: at 120 by 40 the tips are at x 4 and 116.
    const path = shape(`M16 4H${w - 16}L${w - 4} ${h / 2}L${w - 16} ${h - 5}H16L4 ${h / 2}Z`);
    paint(pen, path, [mix(m.base, "#ffffff", 0.1), mix(m.dark, m.base, 0.4)]);
    edgeLight(pen, path, fade("#ffffff", 0.5), 2, 3);
    trace(pen, path, [m.light, m.dark], 2.4);
  };

/** A richer chest lies in a light of its own. */
const chestOf =
  (light: string): Draw =>
  (pen, w, h) => {
    // The glow goes first, so the chest lies on it and not under it.
    glow(pen, w / 2, h / 2, w / 2, light, 0.9);
    at(pen, w * 0.08, h * 0.08, () => icon(pen, w * 0.84, h * 0.84, "chest"));
  };

/** The ground of a fighter's name; it fades towards the middle of the screen. */
const side =
  (m: Material): Draw =>
  (pen, w, h) => {
    // Dense at the left and nearly clear at the right. The fighter on the other side reuses this
    // drawing mirrored, so the fade is only ever written for one direction.
    const light = pen.createLinearGradient(0, 0, w, 0);
    light.addColorStop(0, fade(mix(m.dark, ink, 0.3), 0.92));
    light.addColorStop(1, fade(ink, 0.1));
    pen.fillStyle = light;
    pen.fill(box(20, 4, w - 22, h - 8, 10));
    trace(pen, shape(`M40 ${h - 5}H${w - 30}`), [m.light, fade(m.light, 0)], 2);
  };

/**
 * The five "marry" entries differ only in this number; the count of 13 is common to them.
 */
const wish = (kind: number): Draw => framesTo(13, (pen, w, h, t) => vows(pen, w, h, kind, t));

export default {
  "qingyuan/bg_qingyuan": loversTerrace,
  "qingyuan/img_qingyuan_mingzi": (pen, w, h) => plaque(pen, w, h, rose),
  "qingyuan/img_qingyuan_ren3": shade("male"),
  "qingyuan/img_qingyuan_ren4": shade("female"),
  "qingyuan/img_qy_zaixian": pill(jade),
  "qingyuan/img_qy_lixian": pill(steel),
  "qingyuan/btn_qingyuan_jia": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#ffd9a8", 0.8);
    // A margin of 0.12 on either side of 0.76 adds up to the whole, which keeps the sign centred.
    at(pen, w * 0.12, h * 0.12, () => plus(pen, w * 0.76, h * 0.76));
  },
  "qingyuan/btn_qingyuan_xiangwang": (pen, w, h) => {
    functionIcon(pen, w, h, "heart");
    const [x, y] = [w / 2, h * 0.28];
    // The crack is traced twice along the same path, 5 wide in ink and then 2 wide in a pale tone,
    // leaving a dark edge of 1.5 on each side. The path strings must stay equal.
    trace(pen, shape(`M${x} ${y}l-7 11l12 8l-10 10l4 10`), ink, 5);
    trace(pen, shape(`M${x} ${y}l-7 11l12 8l-10 10l4 10`), "#ffe0e0", 2);
    say(pen, "badge", "相忘", w / 2, h - 10, { size: 20, align: "center" });
  },
  "qingyuan/btn_qingyuan_lihe": named("gift", "每日喜礼"),
  // A pearl in which a child's soul gathers: its ground, what fills it, and its glass.
  "qingyuan/img_qingyuan_zhu1": (pen, w, h) => {
    body(pen, disc(w / 2, h / 2, w / 2 - 3), gold, 4);
    // This hollow has a radius of 0.43 of the width, the same as the glass in `img_qingyuan_zhu3`.
    // Change one and the other no longer covers it.
    paint(pen, disc(w / 2, h / 2, w * 0.43), ["#2a1f4a", "#120f2a"]);
  },
  "qingyuan/img_qingyuan_zhu2": (pen, w, h) => paint(pen, box(0, 0, w, h), ["#ffd9e4", "#f07aa4", "#b83a78"]),
  "qingyuan/img_qingyuan_zhu3": (pen, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w * 0.43];
    apart(pen, () => {
      // Without this clip the child, drawn 1.15 times as tall as the picture, would hang out of
      // the glass.
      pen.clip(disc(x, y, r));
      at(pen, w * 0.02, h * 0.02, () => half(pen, w * 0.96, h * 1.15, BOY));
      paint(pen, box(0, h * 0.58, w, h * 0.42), [fade(ink, 0), fade(ink, 0.7)]);
      edgeLight(pen, disc(x, y, r), fade("#ffffff", 0.75), 5, 7);
    });
    paint(pen, disc(x - r * 0.3, y - r * 0.62, r * 0.34, r * 0.14), fade("#ffffff", 0.6));
  },
  "qingyuan/img_qingyuan_touxiangdi": (pen, w, h) => {
    paint(pen, disc(w / 2, h / 2, w * 0.46), [lacquer.dark, mix(lacquer.base, rose.dark, 0.4)]);
    glow(pen, w / 2, h * 0.6, w * 0.4, rose.base, 0.35);
  },
  "qingyuan/img_qingyuan_touxiangkuang": (pen, w, h) => headFrame(pen, w, h),
  "qingyuan/img_qingyuan_touxiangsuo": (pen, w, h) => {
    // The dark disc goes under the frame, so the portrait is dimmed while its frame keeps its full
    // colour.
    paint(pen, disc(w / 2, h / 2, w * 0.45), fade(ink, 0.72));
    headFrame(pen, w, h);
  },
  "qingyuan/btn_qingyuan_fuwa": (pen, w, h) =>
    stageOf(pen, w, h, jade, "福娃", () => {
      // The boy spans 0.02 to 0.66 of the width and the girl 0.34 to 0.98, so they overlap in the
      // middle, with the girl in front because she is drawn later.
      at(pen, w * 0.02, -8, () => half(pen, w * 0.64, h * 1.3, BOY));
      at(pen, w * 0.34, -10, () => half(pen, w * 0.64, h * 1.3, GIRL));
    }),
  "qingyuan/btn_qingyuan_yuanjie": (pen, w, h) =>
    stageOf(pen, w, h, gold, "缘戒", () => at(pen, w / 2 - 48, 2, () => icon(pen, 96, 96, "ring"))),
  "qingyuan/btn_qingyuan_miyu": (pen, w, h) =>
    stageOf(pen, w, h, rose, "聊天", () => {
      // The bubble runs from 62 left of the middle to 22 right of it and the heart from 10 to 62
      // right, so the pair as a whole is centred.
      at(pen, w / 2 - 62, 8, () => icon(pen, 84, 84, "chat"));
      at(pen, w / 2 + 10, 6, () => icon(pen, 52, 52, "heart"));
    }),
  "resources/icon/tab/btn_qingyuan*": (pen, w, h) => tabIcon(pen, w, h, "heart"),
  "qingyuan/bg_qingyuan_tongxiu": (pen, w, h) => {
    // Starts from the same terrace as `bg_qingyuan` and veils it, so a change to the terrace shows
    // in both.
    loversTerrace(pen, w, h);
    paint(pen, box(0, 0, w, h), [fade("#10122e", 0.55), fade("#10122e", 0.72), fade("#0d2126", 0.9)]);
  },
  "qingyuan/img_qingyuan_dikuang": (pen, w, h) => {
    // The spread keeps lacquer's outline and swaps only the three fill tones.
    row(pen, w, h, { ...lacquer, light: "#5a4a78", base: "#2c2a52", dark: "#171a38" });
    trace(pen, stepped(5, 5, w - 10, h - 11, 6), [fade(rose.light, 0.7), fade(rose.base, 0.4)], 1.5);
  },
  "qingyuan/tab_qingyuan_biaoqian1": tag(rose),
  "qingyuan/tab_qingyuan_biaoqian2": tag(jade),
  "qingyuan/tab_qingyuan_biaoqian3": tag(azure),
  "qingyuan/tab_qingyuan_biaoqian4": tag(violet),
  "qingyuan/img_qingyuan_kong1": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#ffb0c4", 0.4);
    at(pen, w / 2 - 70, h / 2 - 76, () => icon(pen, 140, 140, "lantern"));
    at(pen, w / 2 + 18, h / 2 + 10, () => icon(pen, 64, 64, "heart"));
  },
  "qingyuan/img_qingyuan_kong2": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#ffb0c4", 0.4);
    at(pen, w / 2 - 70, h / 2 - 76, () => icon(pen, 140, 140, "letter"));
    at(pen, w / 2 + 18, h / 2 + 10, () => icon(pen, 64, 64, "heart"));
  },
  "qingyuan/banner_qingyuan_8": parting,
  "qingyuan/img_qingyuan_zi": (pen, w, h) =>
    say(pen, "title", "一别两宽，各生欢喜", w / 2, h / 2, { size: 40, align: "center" }),
  "qingyuan/img_qingyuan_xijie": weddingScroll,
  // ---- what couples fight for
  "qingyuan/bg_qingyuan_qiecuo": (pen, w, h) => {
    altar(pen, w, h, "skyPalace", "#ffb0a0");
    // One centre serves the halo and the swords, whose offsets are half their sizes: 190 of 380
    // and 110 of 220. The heart is centred across but starts 4 above the point, so it hangs below
    // the crossing.
    const [x, y] = [w / 2, h * 0.27];
    at(pen, x - 190, y - 190, () => halo(pen, 380, 380, "#ff9a8a"));
    at(pen, x - 110, y - 110, () => icon(pen, 220, 220, "swords"));
    at(pen, x - 44, y - 4, () => icon(pen, 88, 88, "heart"));
  },
  "qingyuan/bg_qingyuan_shilian": (pen, w, h) => {
    scene(pen, w, h, "undergroundLake");
    // The veil is thinnest at its second colour, 0.1, which is where the lake shows most clearly.
    paint(pen, box(0, 0, w, h), [fade("#10122e", 0.5), fade("#10122e", 0.1), fade("#10122e", 0.7), fade("#0d2126", 0.95)]);
  },
  "qingyuan/btn_qingyuan_paihang": named("trophy", "情缘榜"),
  "qingyuan/btn_qingyuan_zhizun": functionOf("crown"),
  "qingyuan/img_qingyuan_guang": (pen, w, h) => halo(pen, w, h),
  "qingyuan/img_qingyuan_jiangli": iconOf("gift"),
  "qingyuan/icon_qingyuan_head": (pen, w, h) => glow(pen, w / 2, h / 2, w / 2, "#b8bfc9", 0.5),
  "qingyuan/icon_qingyuan_baoxiang1": iconOf("chest"),
  "qingyuan/icon_qingyuan_baoxiang2": chestOf("#7fe3b0"),
  "qingyuan/icon_qingyuan_baoxiang3": chestOf("#c46bff"),
  "qingyuan/icon_qingyuan_baoxiang4": chestOf("#ffb347"),
  "qingyuan/icon_qingyuan_mingdeng": (pen, w, h) => fateLamp(pen, w, h, true),
  "qingyuan/icon_qingyuan_mingdeng1": (pen, w, h) => fateLamp(pen, w, h, false),
  "fatelight/*": framesTo(12, fateFlame),
  "qingyuan/img_qingyuan_vs": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, "#ff8a5a", 0.7);
    say(pen, "title", "VS", w / 2, h / 2, { size: h * 0.5, align: "center" });
  },
  "qingyuan/img_qingyuan_zhan1": side(jade),
  "qingyuan/img_qingyuan_zhan2": (pen, w, h) => {
    // Maps x to w - x, so the dense end of `side` lands at the right. It has to come before the
    // drawing.
    pen.transform(-1, 0, 0, 1, w, 0);
    // `side` reads just the pen and the two sizes; the last two arguments are there to satisfy the
    // `Draw` type.
    side(cinnabar)(pen, w, h, [], "");
  },
  "resources/icon/tab/btn_qiecuo*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "resources/icon/tab/btn_shilian*": (pen, w, h) => tabIcon(pen, w, h, "mask"),
  "resources/icon/tab/btn_tongxiu*": (pen, w, h) => tabIcon(pen, w, h, "friends"),
  "marriageNoticeEffect/*": framesTo(13, joy),
  "jmBackground/*": framesTo(12, driftingPetals),
  "marry1/*": wish(1),
  "marry2/*": wish(2),
  "marry3/*": wish(3),
  "marry4/*": wish(4),
  "marry5/*": wish(5),
} satisfies Drawings;

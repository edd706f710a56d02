import { plus } from "../ui/buttons";
import { type Draw, type Drawings, framesTo, functionIcon, functionOf } from "../ui/drawing";
import { half, someone } from "../ui/figures";
import { standing, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { driftingPetals, loversTerrace, vows } from "../ui/lovers";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, type Pen, paint, picture, rim, shape, stepped, trace } from "../ui/paint";
import { gold, ink, jade, lacquer, type Material, steel } from "../ui/palette";
import { plaque } from "../ui/panels";
import { headFrame } from "../ui/slots";
import { explorer } from "../world/role";

const rose: Material = { light: "#ffd3dc", base: "#d86a90", dark: "#6a2450", line: "#2c0f26" };
const BOY = someone("kid 4", { age: "child" });
const GIRL = someone("kid b5", { age: "child", woman: true });

/** Somebody who is not there yet: a shade with the moon behind it. */
const shade =
  (sex: "male" | "female"): Draw =>
  (pen, w, h) => {
    const { picture: figure } = standing({ figure: () => explorer(sex) }, 0);
    const k = Math.min((w * 0.96) / figure.width, (h * 0.96) / figure.height);
    const [width, height] = [figure.width * k, figure.height * k];
    const dark = picture(w, h, (p) => {
      p.drawImage(figure, (w - width) / 2, h - height - 4, width, height);
      p.globalCompositeOperation = "source-in";
      paint(p, box(0, 0, w, h), ["#4a3a78", "#2a2458", "#1c1a44"]);
    });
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
    pen.clip(frame);
    glow(pen, w / 2, h * 0.4, w * 0.56, m.light, 0.75);
    draw();
    paint(pen, box(0, h * 0.6, w, h * 0.4), [fade(ink, 0), fade(ink, 0.82)]);
  });
  edgeLight(pen, frame, fade("#ffffff", 0.35), 2, 3);
  rim(pen, frame, 4, gold);
  trace(pen, stepped(10, 10, w - 20, h - 21, 6), fade(gold.light, 0.45), 1.2);
  say(pen, "button", words, w / 2, h - 26, { size: 27, align: "center" });
}

/** An icon on its round ground, with its name below. */
const named =
  (name: IconName, words: string): Draw =>
  (pen, w, h) => {
    functionIcon(pen, w, w, name);
    say(pen, "badge", words, w / 2, h - 12, { size: 20, align: "center" });
  };

const pill =
  (m: Material): Draw =>
  (pen, w, h) => {
    const path = box(2, 2, w - 4, h - 4, h / 2);
    paint(pen, path, [fade(mix(m.base, ink, 0.3), 0.92), fade(mix(m.dark, ink, 0.4), 0.92)]);
    trace(pen, path, fade(m.light, 0.7), 1.6);
  };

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
    at(pen, w * 0.12, h * 0.12, () => plus(pen, w * 0.76, h * 0.76));
  },
  "qingyuan/btn_qingyuan_xiangwang": (pen, w, h) => {
    functionIcon(pen, w, h, "heart");
    const [x, y] = [w / 2, h * 0.28];
    trace(pen, shape(`M${x} ${y}l-7 11l12 8l-10 10l4 10`), ink, 5);
    trace(pen, shape(`M${x} ${y}l-7 11l12 8l-10 10l4 10`), "#ffe0e0", 2);
    say(pen, "badge", "相忘", w / 2, h - 10, { size: 20, align: "center" });
  },
  "qingyuan/btn_qingyuan_lihe": named("gift", "每日喜礼"),
  // A pearl in which a child's soul gathers: its ground, what fills it, and its glass.
  "qingyuan/img_qingyuan_zhu1": (pen, w, h) => {
    body(pen, disc(w / 2, h / 2, w / 2 - 3), gold, 4);
    paint(pen, disc(w / 2, h / 2, w * 0.43), ["#2a1f4a", "#120f2a"]);
  },
  "qingyuan/img_qingyuan_zhu2": (pen, w, h) => paint(pen, box(0, 0, w, h), ["#ffd9e4", "#f07aa4", "#b83a78"]),
  "qingyuan/img_qingyuan_zhu3": (pen, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w * 0.43];
    apart(pen, () => {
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
    paint(pen, disc(w / 2, h / 2, w * 0.45), fade(ink, 0.72));
    headFrame(pen, w, h);
  },
  "qingyuan/btn_qingyuan_fuwa": (pen, w, h) =>
    stageOf(pen, w, h, jade, "福娃", () => {
      at(pen, w * 0.02, -8, () => half(pen, w * 0.64, h * 1.3, BOY));
      at(pen, w * 0.34, -10, () => half(pen, w * 0.64, h * 1.3, GIRL));
    }),
  "qingyuan/btn_qingyuan_yuanjie": (pen, w, h) =>
    stageOf(pen, w, h, gold, "缘戒", () => at(pen, w / 2 - 48, 2, () => icon(pen, 96, 96, "ring"))),
  "qingyuan/btn_qingyuan_miyu": (pen, w, h) =>
    stageOf(pen, w, h, rose, "聊天", () => {
      at(pen, w / 2 - 62, 8, () => icon(pen, 84, 84, "chat"));
      at(pen, w / 2 + 10, 6, () => icon(pen, 52, 52, "heart"));
    }),
  "bottom/btn_qingyuan": functionOf("heart"),
  "resources/icon/tab/btn_qingyuan*": (pen, w, h) => tabIcon(pen, w, h, "heart"),
  "jmBackground/*": framesTo(12, driftingPetals),
  "marry1/*": wish(1),
  "marry2/*": wish(2),
  "marry3/*": wish(3),
  "marry4/*": wish(4),
  "marry5/*": wish(5),
} satisfies Drawings;

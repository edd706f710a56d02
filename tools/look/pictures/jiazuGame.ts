/*
 * Paints the clan league: its map, buttons, plates, streak banners and seals. Plate and entry hold
 * the layouts that recur, and the table fills in material, sign and words. States of the same
 * thing, such as the two sides of a match, share a shape and differ in colour. Backgrounds are
 * drawn before veils, and words come last.
 */
import { divineArt } from "../ui/ancientGods";
import { arrow } from "../ui/buttons";
import { type Draw, type Drawings, functionIcon, iconOf, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { seal } from "../ui/marks";
import { at, box, disc, edgeLight, fade, glow, mix, type Pen, paint, rim, shape, stepped, trace } from "../ui/paint";
import { azure, bronze, cinnabar, dusk, gold, ink, jade, lacquer, type Material } from "../ui/palette";
import { plaque } from "../ui/panels";
import { scene } from "../ui/scenery";

const entry =
  (name: IconName, words: string): Draw =>
  (pen, w, h) => {
    // The sign stays square and leaves 24 at the foot for the words. In a picture of 100 by 110 it
    // is 86 wide and starts at 7; the words are centred at 98, the middle of that strip.
    const size = Math.min(w, h - 24);
    at(pen, (w - size) / 2, 0, () => functionIcon(pen, size, size, name));
    say(pen, "badge", words, w / 2, h - 12, { size: 20, align: "center" });
  };

const plate = (pen: Pen, w: number, h: number, m: Material): void => {
  // The plate keeps 2 free above and at the sides and 3 below, so that its rim has room inside the
  // picture.
  const path = stepped(2, 2, w - 4, h - 5, 8);
  // Mixing in ink dulls the material, more at the dark end, 0.3, than at the base, 0.2, so light
  // words stand out on it.
  paint(pen, path, [mix(m.base, ink, 0.2), mix(m.dark, ink, 0.3)]);
  edgeLight(pen, path, fade("#ffffff", 0.35), 2, 3);
  rim(pen, path, 4, bronze);
};

/**
 * Ordered by streak: step 1 reads the first entry, step 6 the last. A higher step finds nothing
 * and gives a banner without words, so a new picture needs a new entry here.
 */
const streaks = ["首开纪录", "二连斩", "三连斩", "四连斩", "五连斩", "所向披靡"];

export default {
  "jiazuliansai/bg_jzls": (pen, w, h) => {
    scene(pen, w, h, "desertRuins");
    // The two middle stops share one colour and grow from 0.55 to 0.85, and the last is solid ink,
    // so the ruins fade out towards the foot.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.55), fade(lacquer.dark, 0.55), fade(lacquer.dark, 0.85), ink]);
  },
  "resources/icon/effect/pojun": (pen, w, h) => divineArt(pen, w, h, "swords", "#d8482a"),
  "resources/icon/effect/tiebi": (pen, w, h) => divineArt(pen, w, h, "shield", "#4a7fd0"),
  "resources/icon/effect/huichun": (pen, w, h) => divineArt(pen, w, h, "herb", "#4fae5a"),
  "jiazuliansai/btn_jzls_jingcai": entry("magnifier", "竞猜"),
  "jiazuliansai/btn_jzls_paihang": entry("trophy", "积分排行"),
  "jiazuliansai/btn_jzls_zhanji": entry("book", "我的战绩"),
  "jiazuliansai/btn_jzls_jiangli": entry("gift", "奖励"),
  "jiazuliansai/btn_jzls_caiji": entry("guildFlag", "占领"),
  "jiazuliansai/btn_jzls_xunluo": entry("swords", "巡逻"),
  "jiazuliansai/btn_jzls_jifen": entry("trophy", "积分"),
  "jiazuliansai/btn_jzls_bangzhu": entry("book", "说明"),
  "jiazuliansai/btn_jzls_zuo": (pen, w, h) => arrow(pen, w, h, 180),
  "jiazuliansai/btn_jzls_you": (pen, w, h) => arrow(pen, w, h),
  "jiazuliansai/btn_jzls_judian": (pen, w, h) => plate(pen, w, h, lacquer),
  "jiazuliansai/img_jzls_biaoti": (pen, w, h) => plaque(pen, w, h, cinnabar),
  "jiazuliansai/img_jzls_ditu": (pen, w, h) => {
    paint(pen, box(0, 0, w, h, 12), fade(ink, 0.6));
    // Ends of the six roads, as shares of the width and height, so they move with the size of the
    // map. On one of 600 by 400 the first road runs from 300, 200 to 102, 72. Anything placed over
    // the map at these ends has to use the same shares.
    for (const [x, y] of [
      [0.17, 0.18],
      [0.83, 0.18],
      [0.17, 0.82],
      [0.83, 0.82],
      [0.5, 0.18],
      [0.5, 0.82],
    ] as const) {
      trace(pen, shape(`M${w / 2} ${h / 2}L${w * x} ${h * y}`), fade(gold.base, 0.45), 3);
    }
    // The border comes after the roads and lies 2 inside the edge, so that its stroke is not cut
    // in half.
    trace(pen, box(2, 2, w - 4, h - 4, 12), fade(gold.base, 0.6), 2);
  },
  "jiazuliansai/img_jzls_xian": (pen, w, h) => paint(pen, box(0, 0, w, h, 3), [gold.light, gold.base]),
  "jiazuliansai/img_jzls_zhezhao": (pen, w, h) => paint(pen, box(2, 2, w - 4, h - 4, 12), fade(ink, 0.62)),
  "jiazuliansai/img_jzls_kong": (pen, w, h) => {
    // The disc and its outline share one radius, 0.42 of the width, which leaves a margin for the
    // stroke. The question mark is sized by the height, so the picture should be about square.
    paint(pen, disc(w / 2, h / 2, w * 0.42), [fade(dusk.base, 0.7), fade(dusk.dark, 0.9)]);
    trace(pen, disc(w / 2, h / 2, w * 0.42), bronze.base, 4);
    say(pen, "button", "?", w / 2, h / 2, { size: h * 0.46, align: "center" });
  },
  "jiazuliansai/img_jzls_zuiqiang": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.7);
    // iconOf returns a painter of the kind the table holds. Called by hand, it must also be given
    // the matched parts and the name, which are empty here because the sign is already fixed.
    iconOf("crown")(pen, w, h, [], "");
  },
  "jiazuliansai/img_jmls_jisha*": stepBy((pen, w, h, step) => banner(pen, w, h, streaks[step - 1] ?? "", "fire")),
  "jiazuliansai/img_jmls_zhanling1": (pen, w, h) => plate(pen, w, h, cinnabar),
  "jiazuliansai/img_jmls_zhanling2": (pen, w, h) => plate(pen, w, h, azure),
  "jiazuliansai/img_jmls_saishi1": (pen, w, h) => plate(pen, w, h, cinnabar),
  "jiazuliansai/img_jmls_saishi2": (pen, w, h) => plate(pen, w, h, lacquer),
  "jiazuliansai/img_jmls_dangqian": (pen, w, h) => {
    plate(pen, w, h, jade);
    say(pen, "badge", "进行中", w / 2, h / 2, { size: 18, align: "center" });
  },
  "jiazuliansai/title_jzls_wodejiazu": (pen, w, h) => {
    // A corner radius of half the height rounds the ends fully, so the plate looks like a pill at
    // any size.
    paint(pen, box(1, 1, w - 2, h - 2, h / 2), [jade.base, jade.dark]);
    say(pen, "badge", "我的帮会", w / 2, h / 2, { size: 16, align: "center" });
  },
  "jiazuliansai/icon_kill": iconOf("swords"),
  "jiazuliansai/icon_jzls_laba": iconOf("horn"),
  "common/img_qlds_sheng": (pen, w, h) => seal(pen, w, h, "胜", cinnabar),
  "common/img_qlds_bai": (pen, w, h) => seal(pen, w, h, "败", dusk),
  "resources/icon/tab/btn_jiazu_liansai*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
} satisfies Drawings;

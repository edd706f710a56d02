/*
 * Draws the pictures for the investment and privilege pages: slogans, page grounds, name plates,
 * buttons and tab icons. The small makers take what differs between sister pictures, such as the
 * words, the colours or the icon, and return a Draw that gets its size when it runs. The table at
 * the end pairs picture paths with those makers, and a star in a path lets several pictures share
 * one drawing. Nothing is kept from one drawing to the next.
 */
import { type Draw, type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { honour } from "../ui/marks";
import { box, fade, glow, paint, rim } from "../ui/paint";
import { gold, ink } from "../ui/palette";
import { type PlaceName, scene } from "../ui/scenery";

/** A place whose lower half leaves room for words and slots. */
const page =
  (place: PlaceName, light: string): Draw =>
  (pen, w, h) => {
    scene(pen, w, h, place);
    glow(pen, w / 2, h * 0.32, w * 0.6, light, 0.45);
    // The ink is thinnest at 0.2 of the height and climbs from 0.3 to 0.85 between 0.48 and 0.58.
    // On a page 1000 high the place shows best around 200 and is almost gone below 580.
    const dark = pen.createLinearGradient(0, 0, 0, h);
    for (const [at, depth] of [
      [0, 0.55],
      [0.2, 0.1],
      [0.48, 0.3],
      [0.58, 0.85],
      [1, 0.95],
    ] as const) {
      dark.addColorStop(at, fade(ink, depth));
    }
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
  };

const plate =
  (words: string, [light, base, dark]: readonly [string, string, string]): Draw =>
  (pen, w, h) => {
    // Body and rim use the same box, so a change to one has to be made to the other.
    paint(pen, box(3, 3, w - 6, h - 6, 10), [light, base, dark]);
    rim(pen, box(3, 3, w - 6, h - 6, 10), 4);
    say(pen, "button", words, w / 2, h / 2, { align: "center" });
  };
const [purple, red, golden] = [
  ["#a86be0", "#6b3aa0", "#331a55"],
  ["#e0665a", "#9c2f2f", "#4d1418"],
  ["#f0c860", "#b07a24", "#5a3810"],
] as const;

const tab =
  (name: IconName): Draw =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

const slogan =
  (words: string, alphabet?: "silver"): Draw =>
  (pen, w, h) =>
    banner(pen, w, h, words, alphabet);

export default {
  "shangyehua/img_shangyehua_fanliwenzi_174_1": slogan("天天登录领元宝"),
  "shangyehua/img_shangyehua_fanliwenzi_175_1": slogan("一路闯关领元宝"),
  "shangyehua/img_shangyehua_fanliwenzi_176_1": slogan("步步成长领元宝"),
  "shangyehua/img_shangyehua_fanliwenzi_*_2": slogan("一次投资，多次返还", "silver"),
  "shangyehua/bg_syh_tequan": page("skyPalace", "#8a5ad0"),
  "guanghuan/bg_guanghuan": page("bronzeHall", gold.base),
  "shangyehua/frame_syh_xuanzhong": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.25);
    rim(pen, box(3, 3, w - 6, h - 6, 10), 6);
  },
  "zhujueguanghuan/img_zjtq_zi": plate("紫霄特权", purple),
  "zhujueguanghuan/img_zjtq_hong": plate("赤霞特权", red),
  "zhujueguanghuan/img_zjtq_jin": plate("鎏金特权", golden),
  "zhujueguanghuan/img_cztq_xinrentq": plate("新人特权", purple),
  "zhujueguanghuan/img_cztq_xinxiutq": plate("新秀特权", red),
  "zhujueguanghuan/img_cztq_zhujuetq": plate("主角特权", golden),
  "left_top/btn_guanghuan": functionOf("pearl"),
  "guanghuan/btn_guanghuan_qiandao": functionOf("calendar"),
  "guanghuan/img_baoxia_man": iconOf("chest"),
  "guanghuan/img_baoxia_kong": (pen, w, h) => {
    // The empty chest is the full one at 28 percent. The alpha is put back by hand because no save
    // surrounds it, and later strokes on this pen would stay faint otherwise.
    pen.globalAlpha = 0.28;
    iconOf("chest")(pen, w, h, [], "");
    pen.globalAlpha = 1;
  },
  "resources/icon/designation/70139": (pen, w, h) => honour(pen, w, h, "真龙天子"),
  "left_top/btn_tequan": functionOf("crystal"),
  "resources/icon/tab/btn_guanghuan*": tab("pearl"),
  "resources/icon/tab/btn_guanghuanjinjie*": tab("dragonHorn"),
  "resources/icon/tab/btn_zhujuetequan*": tab("trophy"),
} satisfies Drawings;

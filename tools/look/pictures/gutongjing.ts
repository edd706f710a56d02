/*
 * Paints the mirror pages, the signs of the four winds and the ranking rows. One mirror function
 * serves the button, the page and the banner at different sizes, since its parts are measured from
 * its radius. The wind pictures look up their words, material and sign by the part of the name
 * under the star. Clips and alpha are set inside apart, so that frames and veils drawn afterwards
 * are free of them.
 */
import { filling } from "../ui/bars";
import { medallion } from "../ui/buttons";
import type { Draw, Drawings } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { honour, stamp } from "../ui/marks";
import { apart, at, box, disc, fade, glow, type Pen, paint, rim, stepped, trace } from "../ui/paint";
import { azure, bone, bronze, cinnabar, dusk, gold, ink, jade, lacquer, type Material } from "../ui/palette";
import { paper, row } from "../ui/panels";
import { scene } from "../ui/scenery";

/** A bronze mirror, in whose face something else looks back. */
function mirror(pen: Pen, x: number, y: number, r: number): void {
  // The glow reaches 1.7 times the radius and must come first, because the bronze disc then hides
  // its middle and leaves a halo outside.
  glow(pen, x, y, r * 1.7, "#8ff3ff", 0.5);
  paint(pen, disc(x, y, r), [bronze.light, bronze.base, bronze.dark]);
  trace(pen, disc(x, y, r * 0.93), bronze.dark, r * 0.03);
  // Twenty-four studs stand 15 degrees apart on the bronze border. With r = 100 they span 82.5 to
  // 89.5 from the centre, between the face that ends at 76 and the dark ring at 93.
  for (let i = 0; i < 24; i++) {
    const angle = (i / 24) * Math.PI * 2;
    paint(pen, disc(x + Math.cos(angle) * r * 0.86, y + Math.sin(angle) * r * 0.86, r * 0.035), bronze.light);
  }
  paint(pen, disc(x, y, r * 0.76), ["#d9fbff", "#4f9fae", "#0f3540"]);
  trace(pen, disc(x, y, r * 0.76), bronze.light, r * 0.03);
}

/** The beasts of the four winds, each in its colour. */
const winds: Readonly<Record<string, readonly [text: string, m: Material, sign: IconName]>> = {
  qinglong: ["青龙", jade, "dragonHorn"],
  baihu: ["白虎", bone, "claw"],
  zhuque: ["朱雀", cinnabar, "flame"],
  xuanwu: ["玄武", azure, "shield"],
};
/**
 * A name that is not in the table gets the fallback, which has the same three parts, so callers
 * can take it apart without a check. The key must be the bare wind: "qinglong" is found,
 * "qinglong_k" is not.
 */
const windOf = (found: readonly string[]) => winds[found[1] ?? ""] ?? (["战区", lacquer, "banner"] as const);

const place = (m: Material): Draw => (pen, w, h) => {
  row(pen, w, h);
  paint(pen, stepped(6, 5, w - 12, h - 10, 10), [fade(m.base, 0.5), fade(m.dark, 0.08)], false);
};

export default {
  "left_top/btn_gutongjing": (pen, w, h) => {
    medallion(pen, w, h);
    mirror(pen, w / 2, h * 0.46, w * 0.29);
  },
  "gutongjing/bg_gutongjing": (pen, w, h) => {
    altar(pen, w, h, "bronzeHall", "#8ff3ff");
    apart(pen, () => {
      pen.globalAlpha = 0.85;
      mirror(pen, w / 2, h * 0.27, w * 0.33);
    });
    // The shade starts with no strength at 0.47 of the height, so no edge shows where it begins,
    // and 0.47 + 0.53 carries it exactly to the foot.
    paint(pen, box(0, h * 0.47, w, h * 0.53), [fade(ink, 0), fade(ink, 0.75), fade(ink, 0.85)]);
  },
  "gutongjing/banner_gutongjing": (pen, w, h) => {
    // The same outline first cuts the picture and later carries the rim. The rim is drawn outside
    // the clip, which would otherwise cut away the outer part of its stroke.
    const frame = stepped(3, 3, w - 6, h - 6, 14);
    apart(pen, () => {
      pen.clip(frame);
      scene(pen, w, h, "bronzeHall");
      paint(pen, box(0, 0, w, h), [fade(ink, 0.2), fade(ink, 0.6)]);
      mirror(pen, w * 0.2, h * 0.52, h * 0.42);
      // The ribbon runs from 0.36 to 0.96 of the width, so its middle is 0.66, the point on which
      // the line of text below is centred.
      at(pen, w * 0.36, h * 0.14, () => banner(pen, w * 0.6, h * 0.46, "以镜破镜"));
      say(pen, "body", "镜中自有千重影，照见真形方为王", w * 0.66, h * 0.78, { align: "center" });
    });
    rim(pen, frame, 5);
  },
  "gutongjing/zq_*": (pen, w, h, found) => banner(pen, w, h, windOf(found)[0]),
  "gutongjing/zq_*_k": (pen, w, h, found) => {
    const [, m, sign] = windOf(found);
    const frame = stepped(8, 8, w - 16, h - 16, 22);
    paint(pen, frame, [fade(m.base, 0.85), fade(m.dark, 0.9), fade(ink, 0.9)]);
    apart(pen, () => {
      pen.globalAlpha = 0.3;
      // Both sides of the sign follow the width, which keeps it square in a tall picture. Margins
      // of 0.16 on the left and right centre it.
      at(pen, w * 0.16, h * 0.22, () => icon(pen, w * 0.68, w * 0.68, sign));
    });
    rim(pen, frame, 5);
  },
  "gutongjing/zq_*_l": (pen, w, h, found) => glow(pen, w / 2, h / 2, h * 0.56, windOf(found)[1].light, 0.9),
  "gutongjing/img_gutongjing_benfu": (pen, w, h) => honour(pen, w, h, "本服", jade),
  "gutongjing/img_gutongjing_quzhu": (pen, w, h) => honour(pen, w, h, "区主", gold),
  "gutongjing/img_gutongjing_yijihuo": (pen, w, h) => stamp(pen, w, h, "已激活", jade),
  "gutongjing/img_gutongjing_yishengji": (pen, w, h) => stamp(pen, w, h, "已升级", jade),
  "gutongjing/img_gutongjing_yimanji": (pen, w, h) => stamp(pen, w, h, "已满级"),
  "gutongjing/img_gutongjing_jibai": (pen, w, h) => stamp(pen, w, h, "击败"),
  "gutongjing/icon_gutongjing_mubiao": (pen, w, h) => icon(pen, w, h, "swords"),
  "gutongjing/pro_gutongjing_xuetiaohong": (pen, w, h) => filling(pen, w, h, cinnabar),
  "gutongjing/floor_gutongjing_hongbao": (pen, w, h) => {
    paper(pen, w, h);
    // The red strip runs from 128 to 14 short of the right edge, so the picture must be wider than
    // 142. The packet beside it ends at 18 + 0.84 h: for a height of 120 that is about 119, just
    // clear of the strip.
    paint(pen, box(128, 12, w - 142, 38, 4), [cinnabar.base, cinnabar.dark]);
    at(pen, 18, h * 0.08, () => icon(pen, h * 0.84, h * 0.84, "redPacket"));
  },
  "qilingpaihang/floor_ph_diyiming": place(gold),
  "qilingpaihang/floor_ph_dierming": place(dusk),
  "qilingpaihang/floor_ph_disanming": place(bronze),
  "qilingpaihang/floor_ph_mingci": (pen, w, h) => row(pen, w, h),
  "resources/icon/tab/btn_gutongjing*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
  "resources/icon/tab/btn_jingwuqi*": (pen, w, h) => tabIcon(pen, w, h, "swords"),
  "resources/icon/tab/btn_jingpaihang*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "resources/icon/tab/btn_jingzhanqu*": (pen, w, h) => tabIcon(pen, w, h, "banner"),
  "resources/icon/tab/btn_dengding*": (pen, w, h) => tabIcon(pen, w, h, "redPacket"),
} satisfies Drawings;

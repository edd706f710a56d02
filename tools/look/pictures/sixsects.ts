/*
 * Draws the pictures of the six sects: halls, cards, emblems, letters, plates, badges, skills and
 * the small parts of their pages. The sect isn't written in most entries but read from the path at
 * the time of drawing. Some paths carry the sect's name, which ofSect passes on to a drawing;
 * others carry a number, which numbered turns into a name first. The drawings themselves live with
 * the shared sect helpers, and just a few marks and rings are composed here.
 */
import { arrow, medallion, plus } from "../ui/buttons";
import { type Draw, type Drawings, functionOf } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { duty } from "../ui/marks";
import { apart, at, body, box, disc, fade, paint, trace } from "../ui/paint";
import { bronze, cinnabar, gold, ink, lacquer } from "../ui/palette";
import { plaque } from "../ui/panels";
import {
  dharmaForm,
  type SectName,
  sectBadge,
  sectCard,
  sectEmblem,
  sectHall,
  sectLetters,
  sectNames,
  sectPlate,
  sectSkill,
} from "../ui/sixSects";
import { chosen, slot } from "../ui/slots";

/** The name of a picture says which sect it shows. */
const ofSect =
  (draw: (pen: Parameters<Draw>[0], w: number, h: number, name: SectName) => void): Draw =>
  (pen, w, h, found) =>
    draw(pen, w, h, found[1] as SectName);

/** Sects by their numbers. */
const numbered = (found: readonly string[]): SectName => sectNames[Number(found[1]) - 1] ?? "tianluopai";

/**
 * For paths handled by ofSect, the part found has to be a SectName already, because the cast tests
 * nothing at run time. Numbered paths count from 1, and a number outside the list gives
 * tianluopai. In the skill paths the number of the sect comes first, and the ending 1 or 2 sets
 * the last argument to false or true.
 */
export default {
  "liuzhuanyangcheng/bg_lzyc_*": ofSect(sectHall),
  "liushixunbao/bg_lsxb_*": ofSect(sectHall),
  "liuzhuanyangcheng/bg_rect_lzyc_*": ofSect(sectCard),
  "liuzhuanyangcheng/bg_circle_lzyc_*": ofSect(sectEmblem),
  "liuzhuanyangcheng/font_lzyc_*": ofSect(sectLetters),
  "liuzhuanyangcheng/title_lzyc_*": ofSect(sectPlate),
  "item/img_lzyc_menpai*": (pen, w, h, found) => sectBadge(pen, w, h, numbered(found)),
  "resources/icon/skill/liupai_*_1": (pen, w, h, found) => sectSkill(pen, w, h, numbered(found), false),
  "resources/icon/skill/liupai_*_2": (pen, w, h, found) => sectSkill(pen, w, h, numbered(found), true),
  "liuzhuanyangcheng/floor_lzyc_faxiang": dharmaForm,
  "liuzhuanyangcheng/floor_lzyc_jinjie": (pen, w, h) => altar(pen, w, h, "bronzeHall", "#9fe0ff"),
  "liuzhuanyangcheng/floor_lzyc_zhuanhuan": (pen, w, h) => altar(pen, w, h, "spiritTomb", "#ffd88a"),
  "liuzhuanyangcheng/img_lzyc_tongyong": (pen, w, h) => slot(pen, w, h),
  "liuzhuanyangcheng/img_lzyc_xuanzhong": chosen,
  "liuzhuanyangcheng/img_lzyc_mingdi": (pen, w, h) => plaque(pen, w, h, lacquer),
  "liuzhuanyangcheng/img_lzyc_zhongdian": (pen, w, h) => {
    paint(pen, box(1, 1, w - 2, h - 2, 6), [cinnabar.base, cinnabar.dark]);
    // The line runs one pixel inside the edge of the red, with a corner smaller by one, so the two
    // curves stay parallel.
    trace(pen, box(2, 2, w - 4, h - 4, 5), bronze.light, 1.6);
  },
  "liuzhuanyangcheng/img_lzyc_guangquan": (pen, w, h) => {
    // The radius follows the width. The 6 pixels left at the sides hold half of the wide stroke,
    // 2.5, and part of its blur.
    const ring = disc(w / 2, h / 2, w / 2 - 6);
    // The shadow is set inside apart so that it ends there, and the second, narrower stroke comes
    // out sharp on top of the blurred one.
    apart(pen, () => {
      pen.shadowColor = gold.base;
      pen.shadowBlur = 8;
      trace(pen, ring, gold.base, 5);
    });
    trace(pen, ring, [gold.light, "#ffffff", gold.base], 3);
  },
  "liuzhuanyangcheng/img_lzyc_zhezhao": (pen, w, h) => paint(pen, box(0, 0, w, h, 10), fade(ink, 0.5)),
  "liuzhuanyangcheng/icon_lzyc_jia": (pen, w, h) => plus(pen, w, h),
  "liuzhuanyangcheng/btn_lzyc_jiantou": (pen, w, h) => arrow(pen, w, h),
  "liuzhuanyangcheng/btn_lzyc_zanting": (pen, w, h) => {
    medallion(pen, w, h);
    // At a width of 100 the bars run from 34 to 47 and from 54 to 67, which leaves a gap of 7
    // close to the middle.
    for (const x of [0.34, 0.54]) body(pen, box(w * x, h * 0.3, w * 0.13, h * 0.38, 3), gold, 2);
  },
  "immortal/icon_partner_gongji": (pen, w, h) => duty(pen, w, h, "attack"),
  "immortal/icon_partner_fangyu": (pen, w, h) => duty(pen, w, h, "defence"),
  "immortal/icon_partner_fuzhu": (pen, w, h) => duty(pen, w, h, "support"),
  "bottom/btn_liupai": (pen, w, h) => at(pen, 0, 0, () => sectEmblem(pen, w, h, "jieyinpai")),
  "left_top/btn_liupai": functionOf("swords"),
  "resources/icon/tab/btn_juebing*": (pen, w, h) => tabIcon(pen, w, h, "kingsSword"),
  "resources/icon/tab/btn_faxiang*": (pen, w, h) => tabIcon(pen, w, h, "pill"),
  "resources/icon/tab/btn_liupaijinjie*": (pen, w, h) => tabIcon(pen, w, h, "anvil"),
  "resources/icon/tab/btn_liupaizhuanhuan*": (pen, w, h) => tabIcon(pen, w, h, "moonWheel"),
} satisfies Drawings;

/*
 * Assigns the pictures of a main screen to painters, nearly all of them shared ones from the ui
 * modules. Where a painter has the right signature it is entered as it is; elsewhere a small
 * function adds a text, a metal or a state.
 */
import { arrow, medallion } from "../ui/buttons";
import { type Drawings, functionOf, lettered, stepBy } from "../ui/drawing";
import { challenge, openGate, purse, runner, sideBarStep, signboard, stickGround, stickKnob, topShade } from "../ui/mainScreen";
import { honour } from "../ui/marks";
import { at, disc, paint } from "../ui/paint";
import { bronze, cinnabar, gold, steel } from "../ui/palette";
import { dialog, strip } from "../ui/panels";
import { headFrame } from "../ui/slots";

/**
 * A star in a name stands for a part that varies, and painters read it as found[1]. The purse is
 * cinnabar when that part holds something and bronze when it is empty, and runner gets true only
 * for exactly "1". Renaming a picture can therefore change its look, not just its key.
 */
export default {
  "top/img_zjm_yinying": topShade,
  "top/floor_zjm_qiandai*": (pen, w, h, found) => purse(pen, w, h, found[1] ? cinnabar : bronze),
  // The number follows.
  "top/btn_zjm_vip": (pen, w, h) => honour(pen, w, h, "VIP", steel, 0.4),
  "top/btn_zjm_svip": (pen, w, h) => honour(pen, w, h, "SVIP", gold, 0.4),
  "left_top/btn_rili": functionOf("manual"),
  "left_top/rightbottom_icon_60": functionOf("calendar"),
  "left_top/rightbottom_icon_341": functionOf("gate"),
  "left_top/rightbottom_icon_61": functionOf("skull"),
  "left_top/rightbottom_icon_119": functionOf("guildFlag"),
  "left_top/rightbottom_icon_148": functionOf("map"),
  "left_top/rightbottom_icon_158": functionOf("swords"),
  "right_top/img_zjm_guaji": (pen, w, h) => strip(pen, w, h),
  "left_top/img_zjm_shangxiantishi": signboard,
  "left_top/img_zjm_shangxianwenzi*": lettered("上线了"),
  "left_top/icon_zjm_mengxingwenzi": lettered("限时有礼"),
  "left_top/img_cbl_*": stepBy(sideBarStep),
  "common/frame_common_gongji": (pen, w, h) => headFrame(pen, w, h),
  // Who has fallen.
  "common/img_common_weijihuo01": (pen, w, h) => paint(pen, disc(w / 2, h / 2, w * 0.4), "#0a1416cc"),
  "common/image_mainui_gjsyts": (pen, w, h) => dialog(pen, w, h),
  "zhujiemian/floor_zjm_paizi": signboard,
  "zhujiemian/btn_zjm_tiaozhan": challenge,
  "zhujiemian/img_zjm_menkai": openGate,
  "zhujiemian/img_zjm_yaogandi": stickGround,
  "zhujiemian/img_zjm_yaogan": stickKnob,
  "zhujiemian/btn_zjm_kaiguan*": (pen, w, h, found) => runner(pen, w, h, found[1] === "1"),
  "zhujiemian/btn_zjm_jiantou_*": (pen, w, h, found) => {
    // The medallion is painted first and fills the picture; the arrow lies on it.
    medallion(pen, w, h);
    // The arrow takes 0.48 of each side and is centred by the offset of 0.26. Only the ending
    // "shou" passes 180; any other ending gives 0.
    at(pen, w * 0.26, h * 0.26, () => arrow(pen, w * 0.48, h * 0.48, found[1] === "shou" ? 180 : 0));
  },
} satisfies Drawings;

/*
 * Draws titles, life bars, buff tips and badges for roles, largely by handing the size on to
 * shared drawings. Numbered titles look up their words in titleWords: the prefix is put back
 * before what the star matched, so 10 and 03 give 1003, and a number without words gives an empty
 * text. Variants of one thing, such as the two life fillings, come from one function with a flag.
 */
import { titleWords } from "../../../content/pictures/titles";
import { type Drawings, lettered, stepBy } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { duty, honour, seal } from "../ui/marks";
import { buffTip, lifeFilling, lifeTrack, payOffer, stageBadge } from "../ui/overhead";
import { box, fade, paint } from "../ui/paint";
import { ink, jade } from "../ui/palette";
import { scene } from "../ui/scenery";

/** What hangs over the heads of roles. */
export default {
  "player_title/img_chenghao_huode": lettered("获得称号"),
  "resources/icon/title/font_shengjichenggong": lettered("升级成功"),
  "player_title/bg_chenghao": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    // Three strengths of ink, 0.5 to 0.92, let the hall show through without ever hiding it fully.
    paint(pen, box(0, 0, w, h), [fade(ink, 0.5), fade(ink, 0.75), fade(ink, 0.92)]);
  },
  "resources/icon/tab/btn_chenghao*": (pen, w, h) => tabIcon(pen, w, h, "medal"),
  "zhujiemian/pro_dl_jdtduanbg": lifeTrack,
  "zhujiemian/pro_zhandou_xuetiao0": (pen, w, h) => lifeFilling(pen, w, h, true),
  "zhujiemian/pro_zhandou_xuetiaolv": (pen, w, h) => lifeFilling(pen, w, h, false),
  "zhujiemian/img_buff_jiji": (pen, w, h) => buffTip(pen, w, h, true),
  "zhujiemian/img_buff_xiaoji": (pen, w, h) => buffTip(pen, w, h, false),
  "zhujiemian/icon_partner_1": (pen, w, h) => duty(pen, w, h, "attack"),
  "zhujiemian/icon_partner_2": (pen, w, h) => duty(pen, w, h, "defence"),
  "zhujiemian/icon_partner_3": (pen, w, h) => duty(pen, w, h, "support"),
  "zhujiemian/icon_zjm_zu": (pen, w, h) => seal(pen, w, h, "族", jade),
  "resources/icon/fenghao/*01": stepBy(stageBadge),
  "resources/icon/designation/10*": (pen, w, h, found) => honour(pen, w, h, titleWords[`10${found[1]}`] ?? ""),
  "resources/icon/designation/20*": (pen, w, h, found) => honour(pen, w, h, titleWords[`20${found[1]}`] ?? ""),
  "resources/ui/vip/txtbg_ch_bg": payOffer,
  "resources/ui/vip/need_first_pay": (pen, w, h) => honour(pen, w, h, "首充"),
} satisfies Drawings;

import { filling, ring, track } from "./bars";
import { arrow, back, button, close, medallion, plus, pointer, tab } from "./buttons";
import { type Draw, functionIcon, functionOf, iconOf, lettered, stepBy, strips } from "./drawing";
import { figure } from "./figures/named";
import { type IconName, icon, itemIcons, pick, skillIcons } from "./icons";
import { type Alphabet, banner, glyphStrip } from "./lettering";
import { logo } from "./logo";
import { check, checkBox, duty, grade, honour, link, rank, redDot, ribbon, runningLight, seal, shadow, stamp, starMark } from "./marks";
import { iconFor, placeFor, wordsOf } from "./names";
import { at, box, disc, fade, hash, mix, type Pen, paint } from "./paint";
import { azure, cinnabar, cinnabarLacquer, dusk, gold, ink, jade, lacquer, type Material, steel, tintedQuality, violet } from "./palette";
import { bubble, dialog, flourish, halo, inset, line, navigation, page, paper, plaque, plinth, result, row, strip, tipHead } from "./panels";
import { cloudBank, scene } from "./scenery";
import { card, chosen, headFrame, skillFrame, slot } from "./slots";

const dyes: Record<string, Material> = { huang: gold, jin: gold, hong: cinnabar, lv: jade, lan: azure, hui: dusk, red: cinnabar, green: jade, blue: azure };
const dyeOf = (name: string): string => /((?<!c)huang|jin|(?<!c)hong|lv|lan|hui|red|green|blue)\d*$/.exec(name)?.[1] ?? "";
const colourOf = (name: string): Material => dyes[dyeOf(name)] ?? gold;

const goldGround: Material = { ...lacquer, light: "#8a6430", base: "#52391c", dark: "#2c1e10" };
const jadeGround: Material = { ...lacquer, light: "#2f7a58", base: "#1b4b3a" };
const blueGround: Material = { ...lacquer, light: "#2f5f8a", base: "#1c3c5c", dark: "#0f2236" };
const grounds: Record<string, Material> = {
  hong: cinnabarLacquer, red: cinnabarLacquer, lv: jadeGround, jin: goldGround, huang: goldGround, lan: blueGround, hui: dusk,
};
const groundOf = (name: string): Material => grounds[dyeOf(name)] ?? lacquer;

const shownIcon = (name: string): IconName => iconFor(name) ?? pick(name, itemIcons);
const iconOnly: Draw = (pen, w, h, _, name) => icon(pen, w, h, shownIcon(name));
const scenic: Draw = (pen, w, h, _, name) => scene(pen, w, h, placeFor(name));

/** A lit square with the sign of a skill. */
function skill(pen: Pen, w: number, h: number, name: string): void {
  const m = tintedQuality(2 + (hash(name) % 6));
  paint(pen, box(0, 0, w, h, w * 0.16), [m.base, mix(m.base, ink, 0.75)]);
  halo(pen, w, h, m.light);
  at(pen, w * 0.12, h * 0.12, () => icon(pen, w * 0.76, h * 0.76, pick(name, skillIcons)));
}

/** A wide picture that advertises something: a place with what it offers, or with someone who invites. */
function offer(pen: Pen, w: number, h: number, name: string): void {
  scene(pen, w, h, placeFor(name));
  const [size, sign] = [Math.min(w * 0.4, h * 0.8), /huoban|partner/.test(name) ? undefined : iconFor(name)];
  if (sign)
    at(pen, w * 0.96 - size, (h - size) / 2, () => {
      halo(pen, size, size);
      icon(pen, size, size, sign);
    });
  else at(pen, w * 0.98 - h * 1.12, h * 0.02, () => figure(pen, h * 1.12, h * 1.34, `half/${name}`));
  const text = wordsOf(name);
  if (text) at(pen, w * 0.04, h * 0.2, () => banner(pen, w * 0.5, h * 0.6, text));
}

const stampColour = (text: string): Material => (/^未|败/.test(text) ? dusk : /激活|达成|完成|开启|上阵/.test(text) ? jade : cinnabar);
const alphabetOf = (text: string): Alphabet => (/败|结束/.test(text) ? "silver" : /暴击|伤害|击/.test(text) ? "fire" : "gold");

const spelled: Record<string, string> = { liu: "6", sanshi: "30", jiushiba: "98" };
function price(pen: Pen, w: number, h: number, amount: string, open: boolean): void {
  tab(pen, w, h, open);
  at(pen, w * 0.1, h * 0.16, () => banner(pen, w * 0.8, h * 0.7, `${spelled[amount] ?? amount}元`, open ? "fire" : "silver"));
}

const buttonByShape: Draw = (pen, w, h, _, name) => (w > h * 1.7 ? button(pen, w, h, colourOf(name)) : functionIcon(pen, w, h, shownIcon(name)));
const panel: Draw = (pen, w, h, _, name) => (h > 220 ? dialog(pen, w, h, groundOf(name)) : row(pen, w, h, groundOf(name)));
const poster: Draw = (pen, w, h, _, name) => offer(pen, w, h, name);

const written: Draw = (pen, w, h, _, name) => {
  const text = wordsOf(name);
  if (/^[已未]/.test(text)) stamp(pen, w, h, text, stampColour(text));
  else if (text) banner(pen, w, h, text, alphabetOf(text));
  else plaque(pen, w, h);
};

const ground: Draw = (pen, w, h, found, name) => {
  if (w >= 600 && h >= 500) scenic(pen, w, h, found, name);
  else if (h > 180) offer(pen, w, h, name);
  else row(pen, w, h, groundOf(name.replace(/di$/, "")));
};

const image: Draw = (pen, w, h, found, name) => {
  const text = wordsOf(name);
  if (/^[已未]/.test(text)) return stamp(pen, w, h, text, stampColour(text));
  if (/di\d*$|bg\d*$|beijing\d*$/.test(name) || (w >= 400 && h >= 160)) return ground(pen, w, h, found, name);
  if (text && (w > h * 1.6 || !iconFor(name))) return written(pen, w, h, found, name);
  if (w > h * 2.6) return strip(pen, w, h);
  iconOnly(pen, w, h, found, name);
};

/** Families of pictures that many features share, for all that no feature draws itself. The first that fits decides. */
export const families = [
  [/huobakuang$/, (pen, w, h) => medallion(pen, w, h)],
  [/huobakuang2$/, (pen, w, h) => ring(pen, w, h)],

  // ranks, ticks, dots, stars
  [/icon_paihang_No(\d)$/, stepBy(rank)],
  [/zs_tongyong_([789])$/, stepBy(rank, -6)],
  [/hongdian$/, (pen, w, h) => redDot(pen, w, h)],
  [/icon_dl_gou$|checkbox_/, (pen, w, h) => checkBox(pen, w, h, true)],
  [/icon_dl_gou0\d$/, (pen, w, h) => checkBox(pen, w, h, false)],
  [/_gou$|image_common_dg$/, check],
  [/icon_zuoqi_jihuo$|_star$|dastar$|img_common_xingxing$/, (pen, w, h) => starMark(pen, w, h)],
  [/icon_zuoqi_weijihuo$/, (pen, w, h) => starMark(pen, w, h, false)],
  [/left_top\/eff_(\d+)$/, stepBy(runningLight)],
  [/icon_(?:partner|common)_gongji$/, (pen, w, h) => duty(pen, w, h, "attack")],
  [/icon_(?:partner|common)_fangyu$/, (pen, w, h) => duty(pen, w, h, "defence")],
  [/icon_(?:partner|common)_fuzhu$/, (pen, w, h) => duty(pen, w, h, "support")],
  [/icon_partner_([a-z]{1,4})$/, (pen, w, h, found) => grade(pen, w, h, found[1] ?? "r")],
  [/icon_shengli_([sabc])$/, (pen, w, h, found) => grade(pen, w, h, found[1] ?? "s")],
  [/icon_dl_yongji$/, (pen, w, h) => redDot(pen, w, h, gold)],
  [/icon_dl_liuchang$/, (pen, w, h) => redDot(pen, w, h, jade)],
  [/icon_dl_baoman$/, (pen, w, h) => redDot(pen, w, h, cinnabar)],
  [/pet\/icon_(bianyi|tiancheng|benchu|huasheng|you|liang)$/, (pen, w, h, _, name) => seal(pen, w, h, wordsOf(name))],
  [/img_ren$/, (pen, w, h) => seal(pen, w, h, "我", jade)],
  [/img_qlds_sheng$/, (pen, w, h) => seal(pen, w, h, "胜")],
  [/img_qlds_bai$/, (pen, w, h) => seal(pen, w, h, "败", dusk)],
  [/_shouqi$/, (pen, w, h) => (medallion(pen, w, h), at(pen, w * 0.25, h * 0.25, () => arrow(pen, w * 0.5, h * 0.5)))],
  [/jiahao$/, (pen, w, h) => plus(pen, w, h)],
  [/jiantougreen$|zs_tongyong_3$|buff_jiji$/, (pen, w, h) => arrow(pen, w, h, -90, jade)],
  [/jiantoured$|buff_xiaoji$/, (pen, w, h) => arrow(pen, w, h, 90, cinnabar)],
  [/fanye03$|mainui_jt_1$/, (pen, w, h) => arrow(pen, w, h, 90)],
  [/fanye04$/, (pen, w, h) => arrow(pen, w, h, -90)],
  [/guide_jiantou$/, (pen, w, h) => pointer(pen, w, h)],
  [/jiantou_shou$/, (pen, w, h) => arrow(pen, w, h, 180)],
  [/jiantou|mainui_jt_2$/, (pen, w, h) => arrow(pen, w, h)],

  // words
  [/zi_shengli_di$/, lettered("第")],
  [/zi_shengli_ceng$/, lettered("层")],
  [/Login_dl_logo2$/, (pen, w, h) => logo(pen, w, h, "霁川游侠")],
  [/Login_dl_logo$/, (pen, w, h) => logo(pen, w, h)],
  [/(?:mvp|MVP)$/, lettered("MVP")],
  [/txt_bb_gxsj$/, lettered("恭喜升级")],
  [/baoji([25])$/, (pen, w, h, found) => banner(pen, w, h, `暴击×${found[1]}`, "fire")],
  // The number follows.
  [/(hide)?(s)?vip$/i, (pen, w, h, found) => honour(pen, w, h, found[2] ? "SVIP" : "VIP", found[2] ? gold : steel)],
  [/VIP_shuzi$/, strips("0123456789", "gold")],
  [/num_common_zeng$/, strips("+0123456789", "gold")],
  [/num_common_zl$/, strips(".1234567890百千万亿古戈尔")],
  [/num_common_18$/, strips(".:%x1234567890百千万亿兆")],
  [/num_common_fh$/, strips("散人初中高终级极豪侠龙头斗魁真天师君地煞罡星帝·")],
  [/font_zuoqi_jie$/, strips("0123456789阶品")],
  [/longjing$/, (pen, w, h, _, name) => (/num_/.test(name) ? glyphStrip(pen, w, h, "+0123456789", "azure") : icon(pen, w, h, "pearl"))],
  [/(?:^|\/)(?:num|sz)_|_shuzi$/, (pen, w, h, _, name) => glyphStrip(pen, w, h, "0123456789", (["gold", "fire", "plain", "silver"] as const)[hash(name) % 4])],

  // currencies and other things that have one picture
  [/icon_tongyong_1$/, iconOf("coin")],
  [/icon_tongyong_2$|common\/2_s$/, iconOf("ingot")],
  [/shenghuyu$/, iconOf("jade")],
  [/common\/4_s$/, iconOf("tear")],
  [/icon_tongyong_\d+$/, iconOf("crystal")],
  [/designation\//, (pen, w, h, _, name) => (halo(pen, w, h), icon(pen, w, h, pick(name, ["crown", "trophy", "medal"])))],
  [/resources\/batch_image\/shadow$/, shadow],
  [/resources\/batch_image\/cloud$/, cloudBank],
  [/(?:icon\/)?skill\/|icon_xilian_jineng|img_zd_skill/, (pen, w, h, _, name) => skill(pen, w, h, name)],
  [/(?:^|\/)(?:head|half|card|body|touxiang|lihui|skin|role|npc|partner|hero|pet|mount|beast|boss|monster)s?\/(?:[\w-]+\/)*(?:\d[\w-]*|[a-z\d]+(?:-\w+)*)$/, (pen, w, h, _, name) => figure(pen, w, h, name)],
  [/touxiang$|_head$|_ren\d+$|renwu\d+$|lihui$/, (pen, w, h, _, name) => figure(pen, w, h, name)],
  [/(?:item|lingbao|collection)\/\d/, (pen, w, h, _, name) => icon(pen, w, h, pick(name, itemIcons))],
  [/h5App$|window$/, (pen, w, h) => (scene(pen, w, h, "tomb"), seal(pen, w, h, "穹"))],
  [/share$/, (pen, w, h) => (scene(pen, w, h, "tomb"), logo(pen, w, h * 0.6))],
  [/custome$/, (pen, w, h) => (paper(pen, w, h), at(pen, w * 0.2, h * 0.2, () => icon(pen, w * 0.6, h * 0.6, "letter")))],

  // frames and grounds
  [/immortal\/img_hb_([a-z]+)$/, (pen, w, h, found) => card(pen, w, h, ["", "", "r", "sr", "ssr", "sssr", "ur", "sp"].indexOf(found[1] ?? "r"))],
  [/dt_tongyong(?:_old)?_([0-5])$/, stepBy((pen, w, h, step) => card(pen, w, h, Math.min(7, step + 2)))],
  [/headquality(?:0(\d))?$/, (pen, w, h, found) => headFrame(pen, w, h, found[1] ? Number(found[1]) + 2 : 0)],
  [/icon\/tab\//, (pen, w, h, _, name) => at(pen, w * 0.1, h * 0.08, () => functionIcon(pen, w * 0.8, h * 0.8, shownIcon(name)))],
  [/tips_common_quality(\d)$/, stepBy(tipHead)],
  [/quality0?(\d)$/, stepBy(slot)],
  [/corner(\d)$/, (pen, w, h, found) => ribbon(pen, w, h, "", tintedQuality(Number(found[1])))],
  [/quality_|jiaobiao/, (pen, w, h, _, name) => ribbon(pen, w, h, wordsOf(name))],
  [/touxiangbj$|touxiangkuang$|yuanpan$/, (pen, w, h) => (paint(pen, disc(w / 2, h / 2, Math.min(w, h) * 0.42), lacquer.dark), headFrame(pen, w, h))],
  [/frame_common_fangyu$/, (pen, w, h) => (medallion(pen, w, h), headFrame(pen, w, h))],
  [/frame_common_skill$|jnxz$|_jn$/, (pen, w, h) => skillFrame(pen, w, h)],
  [/xianzhong$|(?:dhl|common_)xuanzhong$|_xzk$|_sgkxz$|_l$/, chosen],
  [/daojuk$|btn_tanchuang_01$|frame_|djkuang$|kongzhuangtai$|beikong$|_k$/, (pen, w, h) => (w > 260 ? inset(pen, w, h) : slot(pen, w, h))],
  [/daohanglandi$/, plinth],
  [/daohanglan0?(\d)$|^bottom$/, (pen, w, h, found) => navigation(pen, w, h, found[1] === "2" ? cinnabarLacquer : lacquer)],
  [/bg_common_beijing(01)?$|bj_tongyong_\d$|bj_fabao_\d$/, (pen, w, h, found) => page(pen, w, h, found[1] ? cinnabarLacquer : lacquer)],
  [/huode01$/, (pen, w, h) => result(pen, w, h)],
  [/jiesuan_dikuang$/, (pen, w, h) => result(pen, w, h, true, 190)],
  [/_dikuang$/, (pen, w, h) => (w < h * 1.3 ? medallion(pen, w, h) : row(pen, w, h))],
  [/huode02$/, (pen, w, h) => result(pen, w, h, false, 190)],
  [/tips_beijing$/, (pen, w, h) => (inset(pen, w, h), at(pen, w * 0.1, h * 0.15, () => halo(pen, w * 0.8, h * 0.75)))],
  [/tanchaung(?:hong)?$|tanchuang(?:da|xiao)$|panel_|tips02$|dt_tips|tips_common/, (pen, w, h, _, name) => dialog(pen, w, h, groundOf(name))],
  [/tongyonghd$|shurukuang$|jianglikuang$|jianglidi$|login\/img_bg$/, (pen, w, h) => inset(pen, w, h)],
  [/tipstop_(\w+)$/, (pen, w, h, found) => row(pen, w, h, groundOf(found[1] ?? ""))],
  [/floor_ph_diyiming$|dasai_shengli$/, (pen, w, h) => row(pen, w, h, goldGround)],
  [/dasai_shibai$/, (pen, w, h) => row(pen, w, h, dusk)],
  [/floor_ph_di/, (pen, w, h) => row(pen, w, h, jadeGround)],
  [/xfkhxz$/, (pen, w, h) => (row(pen, w, h), chosen(pen, w, h))],
  [/floor_ph_|img_paihang_|xfkh$|store\/bg$|hongbao\/img/, (pen, w, h, _, name) => row(pen, w, h, groundOf(name))],
  [/xfy_fwq$/, (pen, w, h) => row(pen, w, h, lacquer)],
  [/qtm_(\w+)di$/, (pen, w, h, found) => row(pen, w, h, groundOf(found[1] ?? ""))],
  [/guanqiam?cbgxz$/, (pen, w, h) => plaque(pen, w, h)],
  [/xfy_xq$|dongjineng$|mzdi$|guanqiam?cbg$|mingcheng\d?$|mingzi\w*$|chenghao$|dengji$/, (pen, w, h) => plaque(pen, w, h, lacquer)],
  [/heidi\d?$|common_xingxing$|dasai_bt$|zhulibj\d?$|dibg$|shanghai0$|djs$|_jsk$/, (pen, w, h) => strip(pen, w, h)],
  [/paomadeng$/, inset],
  [/guishu$|wenzi\d?$|zjm_tips|dt_tishi|tipsbg$/, (pen, w, h) => strip(pen, w, h)],
  [/mask|zhezhao|alpha/, (pen, w, h) => paint(pen, box(0, 0, w, h, Math.min(w, h) > 40 ? 6 : 0), fade(ink, 0.62))],
  [/tianfu_xian\d*$/, (pen, w, h, _, name) => link(pen, w, h, /01$/.test(name), /xian1/.test(name))],
  [/zongzi_dengji(?:xz)?0$/, lettered("壹")],
  [/_vs(red|blue)?$/, (pen, w, h, found) => banner(pen, w, h, "VS", found[1] === "blue" ? "azure" : "fire")],
  [/(?:guang|guan)xiao$|\/light$/, (pen, w, h) => halo(pen, w, h)],
  [/btn_syh_(\d+(?=yuan)|sanshi|jiushiba|liu)(?:yuan)?([01])$/, (pen, w, h, found) => price(pen, w, h, found[1] ?? "", found[2] === "1")],
  [/guixi_/, functionOf("beast")],
  [/banner|xuanchuan|guanggao|huodongtu$|_ditu$|image_xf_/, (pen, w, h, _, name) => offer(pen, w, h, name)],
  [/line_dz|pintuxian/, (pen, w, h) => headFrame(pen, w, h)],
  [/^line_|\/line_|fengexian$|_xian$|fgx$/, (pen, w, h) => line(pen, w, h / 2 - 1)],
  [/zhuangshi$/, (pen, w, h) => flourish(pen, w / 2, h / 2, w / 2)],
  [/qipao$|talk_|bubble|img_liaotian$/, (pen, w, h) => bubble(pen, w, h)],

  // bars
  [/pro_zuoqi_jindutiao$/, (pen, w, h) => ring(pen, w, h)],
  [/common_dian(01)?$/, (pen, w, h, found) => redDot(pen, w, h, found[1] ? dusk : gold)],
  [/\$bar$/, (pen, w, h) => redDot(pen, w, h, gold)],
  [/xuetiao([1-5])$/, (pen, w, h, found) => filling(pen, w, h, [gold, violet, azure, jade, cinnabar][Number(found[1]) - 1])],
  [/dt_guaiwu_(\d+)$/, (pen, w, h, found) => filling(pen, w, h, [gold, violet, azure, jade, cinnabar][Number(found[1]) - 6])],
  [/xuetiaohui$/, (pen, w, h) => filling(pen, w, h, steel)],
  [/xuetiao(?:0|hong)$/, (pen, w, h) => filling(pen, w, h, cinnabar)],
  [/xuetiao/, (pen, w, h) => filling(pen, w, h, jade)],
  [/(?:pro_|jindu).*(?:bg|0)$/, track],
  [/pro_|jindu/, (pen, w, h) => filling(pen, w, h, gold)],

  // buttons
  [/guanbi$|close$|btn_tongyong_15$/, close],
  [/fanhui(01)?$/, (pen, w, h, found) => back(pen, w, h, found[1] ? jade : cinnabar)],
  [/tuichu$/, (pen, w, h) => back(pen, w, h)],
  [/ydrk(?:_bg)?$/, (pen, w, h) => medallion(pen, w, h)],
  [/(?:yeqian|xingji|xuanxiang[ab]0|bossNot)(\w*)$/, (pen, w, h, found) => tab(pen, w, h, /hong|huang|1$|2$|xz/.test(found[1] ?? ""))],
  [/^\d$|^_\d$/, (pen, w, h, _, name) => tab(pen, w, h, name.endsWith("1"))],
  [/duanqianwang$|btn_denglu_[24]$/, (pen, w, h) => button(pen, w, h, jade)],
] satisfies readonly (readonly [name: RegExp, draw: Draw])[];

/** What the first word of a name promises, for all that no family knows. */
export const firstWords = {
  btn: buttonByShape,
  ibtn: buttonByShape,
  icon: iconOnly,
  zs: iconOnly,
  font: written,
  txt: written,
  msz: written,
  foot: written,
  title: written,
  tittle: written,
  title0: written,
  floor: panel,
  dt: panel,
  panel,
  tips: panel,
  banner: poster,
  bt: poster,
  bg: ground,
  bj: ground,
  img: image,
  image,
  /** Names that promise nothing: photographs and all others. */
  jpg: scenic,
  png: iconOnly,
} satisfies Readonly<Record<string, Draw>>;

/*
 * Draws tiles for shares of a pool, tab icons and one lettered rank title. A tile is built from
 * the back forwards: a cinnabar ground, a glow, the ingots, the rim and then the number. The
 * percentage decides both the text and the strength of the glow, so one maker serves the three
 * tiles.
 */
import { type Draw, type Drawings, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { icon } from "../ui/icons";
import { say } from "../ui/lettering";
import { at, box, glow, paint, rim } from "../ui/paint";
import { cinnabar, gold } from "../ui/palette";

/** A part of the pool of ingots: the larger, the brighter. */
const share = (percent: number): Draw => (pen, w, h) => {
  const rounded = box(3, 3, w - 6, h - 6, 10);
  paint(pen, rounded, [cinnabar.base, cinnabar.dark]);
  // 10 percent gives 0.4, 20 gives 0.5 and 50 gives 0.8; above 70 the strength would pass 1.
  glow(pen, w / 2, h * 0.4, w * 0.55, gold.base, 0.3 + percent / 100);
  // The icon's square ends at 0.7 of the height, which leaves the foot of the tile to the number
  // at 0.86.
  at(pen, w * 0.16, h * 0.02, () => icon(pen, w * 0.68, h * 0.68, "ingots"));
  rim(pen, rounded, 5);
  say(pen, "badge", `${percent}%`, w / 2, h * 0.86, { align: "center", size: 26 });
};

export default {
  "activitycommon/img_jiangchi10": share(10),
  "activitycommon/img_jiangchi20": share(20),
  "activitycommon/img_jiangchi50": share(50),
  "resources/icon/tab/btn_shenghuirenwu*": (pen, w, h) => tabIcon(pen, w, h, "scroll"),
  "resources/icon/tab/btn_shenghuixunbao*": (pen, w, h) => tabIcon(pen, w, h, "compass"),
  "resources/icon/tab/btn_shenghuifanli*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
  "resources/icon/tab/btn_shenghuileichong*": (pen, w, h) => tabIcon(pen, w, h, "ingots"),
  "resources/icon/tab/btn_shenghuidanchong*": (pen, w, h) => tabIcon(pen, w, h, "bag"),
  "resources/icon/tab/btn_shenghuilibao*": (pen, w, h) => tabIcon(pen, w, h, "chest"),
  "resources/icon/tab/btn_shenghuiduihuan*": (pen, w, h) => tabIcon(pen, w, h, "token"),
  "resources/icon/tab/btn_shenghuipaihang*": (pen, w, h) => tabIcon(pen, w, h, "trophy"),
  "resources/icon/tab/btn_shenghuiquanfu*": (pen, w, h) => tabIcon(pen, w, h, "friends"),
  "resources/icon/rank/rank_fair": lettered("寻宝榜"),
} satisfies Drawings;

/*
 * Maps the pictures of one lottery to shared drawings: a lucky ground set in the underground lake,
 * five lettered titles and a pearl for the tab.
 */
import { type Drawings, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { luckyGroundOf } from "../ui/lotteries";

export default {
  "qiyuanchi/bg_qiyuanchi": luckyGroundOf("undergroundLake"),
  "resources/icon/qiyuanchi/img_ad_yunjin": lettered("云锦加身"),
  "resources/icon/qiyuanchi/img_ad_miaoyin": lettered("银饰玲珑"),
  "resources/icon/qiyuanchi/img_ad_chiling": lettered("赤翎破阵"),
  "resources/icon/qiyuanchi/img_ad_liujin": lettered("鎏金耀世"),
  "resources/icon/qiyuanchi/img_ad_zhenxi": lettered("珍稀绝版"),
  "resources/icon/tab/btn_qiyuanchi*": (pen, w, h) => tabIcon(pen, w, h, "pearl"),
} satisfies Drawings;

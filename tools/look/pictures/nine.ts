/*
 * Maps a small set of keys straight to shared drawing helpers, with the three rank marks differing
 * only in the number passed to rank.
 */
import { type Drawings, functionOf, iconOf, lettered } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { rank } from "../ui/marks";
import { plaque } from "../ui/panels";

/**
 * The altar is given 1.1 times the picture's height, so its layout is stretched a tenth beyond the
 * visible area.
 */
export default {
  "common/zs_tongyong_7": (pen, w, h) => rank(pen, w, h, 1),
  "common/zs_tongyong_8": (pen, w, h) => rank(pen, w, h, 2),
  "common/zs_tongyong_9": (pen, w, h) => rank(pen, w, h, 3),
  "nine/bg_loulan": (pen, w, h) => altar(pen, w, h * 1.1, "desertRuins", "#ffd592"),
  "nine/img_loulan_baoxiang": iconOf("openChest"),
  "left_top/btn_loulan": functionOf("gate"),
  "resources/icon/tab/btn_loulan*": (pen, w, h) => tabIcon(pen, w, h, "gate"),
  "xiezhanluolan/font_loulan_chenggongjinji": lettered("成功晋级"),
  "xuezhanloulan/img_xzll_jibai": (pen, w, h) => plaque(pen, w, h),
  "shekuangzhengduo/icon_shekuang_gongjiwanjia": functionOf("swords"),
  "shekuangzhengduo/icon_shekuang_gongjiguaiwu": functionOf("zombie"),
} satisfies Drawings;

import { type Drawings, functionOf, lettered } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { plaque, row } from "../ui/panels";

export default {
  "nine/bg_loulan": (pen, w, h) => altar(pen, w + 180, h * 1.1, "desertRuins", "#ffd592"),
  "resources/icon/tab/btn_loulan*": (pen, w, h) => tabIcon(pen, w, h, "gate"),
  "xiezhanluolan/font_loulan_chenggongjinji": lettered("成功晋级"),
  "zhujiemian/pro_dl_jdtduanbg": (pen, w, h) => row(pen, w, h),
  "xuezhanloulan/img_xzll_jibai": (pen, w, h) => plaque(pen, w, h),
  "shekuangzhengduo/icon_shekuang_gongjiwanjia": functionOf("swords"),
  "shekuangzhengduo/icon_shekuang_gongjiguaiwu": functionOf("zombie"),
} satisfies Drawings;

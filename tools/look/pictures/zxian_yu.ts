import { type Drawings, functionOf, iconOf } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { luckyGroundOf } from "../ui/lotteries";

export default {
  "zxian_yu/bg_xianyu": luckyGroundOf("skyPalace"),
  "zxian_yu/bg_xianyu_ge": luckyGroundOf("nightMarket"),
  "zxian_yu/img_xianyu_yu": iconOf("jade"),
  "left_top/btn_xianyu": functionOf("jade"),
  "resources/icon/tab/btn_xianyu*": (pen, w, h) => tabIcon(pen, w, h, "jade"),
  "resources/icon/tab/btn_qifu*": (pen, w, h) => tabIcon(pen, w, h, "incense"),
  "resources/icon/tab/btn_zhenbaoge*": (pen, w, h) => tabIcon(pen, w, h, "shop"),
} satisfies Drawings;

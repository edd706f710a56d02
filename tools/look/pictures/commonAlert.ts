/*
 * Paints two reward animations, the panels of an event and two badges. The animations hand burst
 * and glint to framesTo, which drives them; the other entries pass the size straight on to a
 * shared panel or badge.
 */
import { type Drawings, framesTo } from "../ui/drawing";
import { honour } from "../ui/marks";
import { gold, steel } from "../ui/palette";
import { dialog, plaque, row } from "../ui/panels";
import { burst, glint } from "../ui/rewards";

export default {
  "commonGet1/*": framesTo(11, burst),
  "commonReward/*": framesTo(11, glint),
  "zhuanduanhuodong/img_zdhd_beijing1": (pen, w, h) => dialog(pen, w, h),
  "zhuanduanhuodong/btn_zdhd_tianshu1": (pen, w, h) => plaque(pen, w, h),
  "zhuanduanhuodong/btn_zdhd_tianshu2": (pen, w, h) => row(pen, w, h),
  "common/image_common_vip": (pen, w, h) => honour(pen, w, h, "VIP", steel, 0.4),
  "common/image_common_svip": (pen, w, h) => honour(pen, w, h, "SVIP", gold, 0.4),
} satisfies Drawings;

import { rankedLines } from "../../../src/modules/sprint_rank/types";
import { type Drawings, functionOf, lettered } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";
import { banner } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { fade, glow, mix } from "../ui/paint";
import { dusk, gold, ink, lacquer } from "../ui/palette";
import { scene } from "../ui/scenery";

const tab =
  (name: IconName): Drawings[string] =>
  (pen, w, h) =>
    tabIcon(pen, w, h, name);

export default {
  "right_top/icon_zjm_hbcb": lettered("伙伴榜"),
  "right_top/icon_zjm_zjcb": lettered("座驾榜"),
  "right_top/icon_zjm_swcb": lettered("神武榜"),
  "right_top/icon_zjm_bscb": lettered("背饰榜"),
  "right_top/icon_zjm_tycb": lettered("天眼榜"),
  "right_top/icon_zjm_wscb": lettered("纹身榜"),
  "right_top/icon_zjm_tlcb": lettered("通灵榜"),
  "right_top/icon_zjm_cwcb": lettered("宠物榜"),
  "right_top/icon_zjm_szcb": lettered("时装榜"),
  "kaifuchongbang/img_shangyehua_guanggaoci0*": (pen, w, h, found) =>
    banner(pen, w, h, `${rankedLines[Number(found[1])]?.part ?? ""}争锋`),
  "resources/icon/getexp/shangcheng": functionOf("shop"),
  "resources/icon/getexp/libao": functionOf("gift"),
  "resources/icon/getexp/chongzhi": functionOf("ingots"),
  "left_top/btn_kaifu": functionOf("trophy"),
  "resources/icon/tab/btn_kaifubang*": tab("trophy"),
  "resources/icon/tab/btn_huobanbang*": tab("friends"),
  "resources/icon/tab/btn_zuojiabang*": tab("mount"),
  "resources/icon/tab/btn_shenwubang*": tab("sword"),
  "resources/icon/tab/btn_beishibang*": tab("wing"),
  "resources/icon/tab/btn_tianyanbang*": tab("eye"),
  "resources/icon/tab/btn_wenshenbang*": tab("tattoo"),
  "resources/icon/tab/btn_tonglingbang*": tab("spirit"),
  "common/img_common_yijieshu": (pen, w, h) => stamp(pen, w, h, "已结束", dusk),
  /** The prize stands on its left, what the places bring on its right. */
  "sprint_rank/bg_chongbang": (pen, w, h) => {
    scene(pen, w, h, "bronzeHall");
    glow(pen, w * 0.26, h * 0.62, h * 0.62, gold.base, 0.45);
    const dark = pen.createLinearGradient(0, 0, w, 0);
    for (const [at, alpha] of [
      [0, 0.15],
      [0.45, 0.3],
      [0.56, 0.82],
      [1, 0.9],
    ] as const)
      dark.addColorStop(at, fade(mix(ink, lacquer.dark, 0.4), alpha));
    pen.fillStyle = dark;
    pen.fillRect(0, 0, w, h);
  },
} satisfies Drawings;

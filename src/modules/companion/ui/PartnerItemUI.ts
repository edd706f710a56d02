/*
 * Lays out a partner's list cell: head on a quality ground, battle mark, star strip, selection
 * frame and type icon. imgAdd fills the same area as imgBG and starts hidden, so the cell can also
 * serve as an add button.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { PartnerItemVO } from "../PartnerItem";

/**
 * Half scale makes a star 20 wide, so five need 100 of the group's 115. No x is given, so all five
 * start at the same place until they are spread out.
 */
const star = { type: "Image", skin: "item/icon_cp_star.png", width: 40, height: 40, scaleX: 0.5, scaleY: 0.5 } as const;

/**
 * imgSelect reaches 5 beyond the cell on every side, hence 125 by 130.
 */
export class PartnerItemUI extends layout(ItemRender<PartnerItemVO>, { width: 115, height: 120, mouseEnabled: true }, [
  { type: "Image", var: "imgAdd", skin: "partner/frame_hb_tianjia.png", width: 115, height: 120, visible: false },
  { type: "Image", var: "imgBG", skin: "common/dt_tongyong_5.png", width: 115, height: 120 },
  { type: "Image", var: "imgHead", x: 8, y: 10, width: 98, height: 98 },
  { type: "Image", var: "imgBattle", skin: "common/tittle_shangzhen.png", x: 50, y: 4, width: 62, height: 30 },
  { type: "Image", var: "starBG", skin: "common/mask_common_xingxing.png", y: 94, width: 115, height: 24 },
  {
    type: "Box",
    var: "starGroup",
    y: 96,
    width: 115,
    height: 20,
    child: [
      { ...star, var: "star1" },
      { ...star, var: "star2" },
      { ...star, var: "star3" },
      { ...star, var: "star4" },
      { ...star, var: "star5" },
    ],
  },
  {
    type: "Image",
    var: "imgSelect",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    x: -5,
    y: -5,
    width: 125,
    height: 130,
    visible: false,
  },
  { type: "Image", var: "imgType", skin: "immortal/icon_partner_fuzhu.png", x: -4, y: -4, width: 40, height: 40 },
]) {}

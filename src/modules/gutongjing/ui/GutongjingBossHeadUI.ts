/*
 * Arranges a list cell for a Role: a framed portrait with a defeat stamp and a target mark over
 * it, then the name, then a blood bar.
 */
import { layout } from "../../../engine/layout/layout";
import type { Role } from "../../../game/entity/Role";
import { ItemRender } from "../../core/ItemRender";

/**
 * Shared by the bar's ground and by imgBlood, so both cover the same 119 by 16 area. The layout
 * gives imgBlood no skin, so it has no picture until one is set.
 */
const bar = { type: "Image", x: 15, y: 134, width: 119, height: 16 } as const;

export class GutongjingBossHeadUI extends layout(ItemRender<Role>, { width: 150, height: 158 }, [
  { type: "Image", var: "headImg", x: 24, y: 4, width: 100, height: 100 },
  { type: "Image", var: "headBg", x: 20, width: 108, height: 108 },
  { type: "Image", var: "imgDead", skin: "gutongjing/img_gutongjing_jibai.png", x: 30, y: 30, width: 90, height: 48 },
  { type: "HTMLDivElement", var: "htmlName", y: 106, width: 150, height: 26 },
  { ...bar, skin: "common/pro_common_di.png", sizeGrid: "6,8,6,8" },
  { ...bar, var: "imgBlood" },
  {
    type: "Image",
    var: "imgBattle",
    skin: "gutongjing/icon_gutongjing_mubiao.png",
    x: 98,
    y: 0,
    width: 44,
    height: 44,
  },
]) {}

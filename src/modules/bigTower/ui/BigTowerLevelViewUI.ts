/*
 * Lays out the banner that shows a floor number between two pictures. The digits are anchored by
 * their middle at x 280, halfway between the pictures, so the number stays centred however many
 * digits it has.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class BigTowerLevelViewUI extends layout(BaseView, { width: 560, height: 130, centerX: 0, top: 390 }, [
  { type: "Image", skin: "big_tower/img_level_bg.png", width: 560, height: 130 },
  { type: "Image", var: "levelImg1", skin: "common/zi_shengli_di.png", x: 150, y: 35, width: 60, height: 60 },
  {
    type: "FontClip",
    var: "levelClip",
    skin: "common/zi_shengli_shuzi.png",
    sheet: "0123456789",
    x: 280,
    y: 35,
    anchorX: 0.5,
  },
  { type: "Image", var: "levelImg2", skin: "big_tower/zi_shengli_ceng.png", x: 350, y: 35, width: 60, height: 60 },
]) {}

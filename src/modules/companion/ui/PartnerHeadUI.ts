/*
 * Lays out one tappable partner head, with a ring for selection, a type icon, a status text across
 * the middle, a level plate and a red dot. The ring starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Common style of statusTxt and levelTxt; place, size and colour are added at each use.
 */
const text = {
  type: "Text",
  align: "center",
  valign: "middle",
  bold: true,
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * Ring, head and frame share the centre 68, 68: 136 wide from 0, 96 from 20 and 112 from 12.
 * Resizing one means moving it too.
 */
export class PartnerHeadUI extends layout(BaseView, { width: 136, height: 142, mouseEnabled: true }, [
  {
    type: "Image",
    var: "selectImg",
    skin: "partner/img_partner_xuanzhong.png",
    width: 136,
    height: 136,
    visible: false,
  },
  { type: "Image", skin: "partner/img_partner_touxiangdi.png", x: 20, y: 20, width: 96, height: 96 },
  { type: "Image", var: "headImg", x: 20, y: 20, width: 96, height: 96 },
  { type: "Image", var: "frameImg", skin: "common/icon_common_headquality.png", x: 12, y: 12, width: 112, height: 112 },
  { type: "Image", var: "typeImg", x: 2, y: 6, width: 42, height: 42 },
  { ...text, var: "statusTxt", y: 56, width: 136, height: 28, fontSize: 24, color: "#2be45c" },
  { type: "Image", var: "levelBg", skin: "partner/img_partner_dengji.png", x: 30, y: 106, width: 76, height: 32 },
  { ...text, var: "levelTxt", x: 30, y: 106, width: 76, height: 31, fontSize: 20, color: "#ffffff" },
  { ...redDot, var: "dotImg", x: 102, y: 8 },
]) {}

/*
 * Lays out a list cell with a head, its quality frame, a type icon and a level plate over the
 * lower edge.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { PartnerExItemVO } from "../PartnerExItem";

/**
 * The frame overhangs the head by 6 on each side: 6 + 101 + 6 = 113.
 */
export class PartnerExItemUI extends layout(ItemRender<PartnerExItemVO>, { width: 101, height: 122 }, [
  { type: "Image", var: "headImg", width: 101, height: 101 },
  { type: "Image", var: "bg", skin: "common/icon_common_headquality.png", x: -6, y: -6, width: 113, height: 113 },
  { type: "Image", var: "typeImg", x: -8, y: -6, width: 38, height: 38 },
  { type: "Image", var: "lvlBG", skin: "partner/img_partner_dengji.png", x: 12, y: 88, width: 76, height: 32 },
  {
    type: "Text",
    var: "lvlTxt",
    x: 12,
    y: 88,
    width: 76,
    height: 31,
    align: "center",
    valign: "middle",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
  },
]) {}

/*
 * Lays out a talent node for a list: framed icon, level plate, type mark and red dot. imgType1 and
 * imgType2 lie exactly on top of each other, so the code that fills the cell has to leave just one
 * visible.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { TalentNodeVO } from "../TalentTree";

/**
 * lvlBox is centred, 24 + 71 + 24 = 119, and groups plate and text so that both can be hidden
 * together. Its text is a sample, replaced through lvlTxt.
 */
export class TalentItemUI extends layout(ItemRender<TalentNodeVO>, { width: 119, height: 119 }, [
  { type: "Image", skin: "common/frame_common_skill.png", width: 119, height: 119 },
  { type: "Image", var: "iconImg", x: 8, y: 8, width: 103, height: 103 },
  {
    type: "Box",
    var: "lvlBox",
    x: 24,
    y: 90,
    child: [
      { type: "Image", skin: "common/floor_common_dengji.png", width: 71, height: 28 },
      {
        type: "Text",
        var: "lvlTxt",
        text: "10级",
        langCode: 1006001,
        width: 71,
        height: 28,
        align: "center",
        valign: "middle",
        fontSize: 20,
        bold: true,
        color: "#ffffff",
      },
    ],
  },
  {
    type: "Image",
    var: "imgType1",
    skin: "partner_talent/icon_tianfu_zengyi.png",
    x: -8,
    y: -8,
    width: 40,
    height: 40,
  },
  {
    type: "Image",
    var: "imgType2",
    skin: "partner_talent/icon_tianfu_shanghai.png",
    x: -8,
    y: -8,
    width: 40,
    height: 40,
  },
  { ...redDot, var: "dotImg", x: 98, y: -6 },
]) {}

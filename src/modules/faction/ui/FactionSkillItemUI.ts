/*
 * Lays out one skill cell, fed with a number: an icon on a round of frames, a name on a dark strip
 * and a red dot.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { body, outlined } from "./parts";

/**
 * Both frames start hidden and share one place; selFrame is listed later and so covers
 * upgradeFrame when both show. At 124 wide they reach 7 beyond the 110 wide base on each side,
 * hence y -7. Mouse input is enabled on the cell itself, so the icon needs no setting of its own.
 */
export class FactionSkillItemUI extends layout(ItemRender<number>, { width: 150, height: 150, mouseEnabled: true }, [
  { type: "Image", skin: "jiumen/img_jm_jinengdi.png", x: 20, width: 110, height: 110 },
  { type: "Image", var: "iconImg", x: 31, y: 11, width: 88, height: 88 },
  {
    type: "Image",
    var: "upgradeFrame",
    skin: "jiumen/img_jiumen_ksjy.png",
    x: 13,
    y: -7,
    width: 124,
    height: 124,
    visible: false,
  },
  {
    type: "Image",
    var: "selFrame",
    skin: "jiumen/img_jiumen_xzy.png",
    x: 13,
    y: -7,
    width: 124,
    height: 124,
    visible: false,
  },
  {
    type: "Image",
    skin: "partner_talent/mask_tianfu_skilldengji02.png",
    x: 10,
    y: 108,
    width: 130,
    height: 34,
  },
  { ...body, ...outlined, var: "nameTxt", text: "攻击", y: 108, width: 150, align: "center", color: "#ffffff" },
  { ...redDot, var: "rp", x: 112, y: -4 },
]) {}

/*
 * Lays out the body of a looks page: quality tabs, the name and state of a look, its power,
 * attributes and raising step. Some parts share a place and would cover each other if shown
 * together: noActImg with useImg, and starTxt with tipTxt.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { caption, link } from "./faceParts";

/**
 * The tabs stand 66 apart, which leaves 12 between them at a height of 54.
 */
const quality = { ...pageTab, x: 20, width: 124, height: 54, labelSize: 24 } as const;
/**
 * A tab ends at 20 + 124 = 144, so a dot at 126 sits on its right corner, 8 above its top. The
 * dots count from 4 because the screen's own tabs use 1 to 3.
 */
const qualityDot = { ...redDot, x: 126 } as const;

/** All of a page of looks but its ground, its title and the ways to other pages. */
export class LookBoxUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...quality, var: "zhenpinBtn", y: 232, label: "珍品" },
  { ...quality, var: "jipinBtn", y: 298, label: "极品" },
  { ...quality, var: "juepinBtn", y: 364, label: "绝品" },
  { ...qualityDot, var: "dotImg_4", y: 224 },
  { ...qualityDot, var: "dotImg_5", y: 290 },
  { ...qualityDot, var: "dotImg_6", y: 356 },
  { ...caption, var: "NameTxt", y: 546, fontSize: 32 },
  { ...caption, var: "starTxt", y: 586, fontSize: 26, color: "#ffd592" },
  { type: "Image", var: "noActImg", skin: "immortal/img_weijihuo.png", x: 564, y: 232, width: 130, height: 76 },
  { type: "Image", var: "useImg", skin: "immortal/img_shiyongzhong.png", x: 564, y: 232, width: 130, height: 76 },
  { ...jadeButton, var: "changeImg", label: "幻化", x: 566, y: 470, width: 130, height: 58 },
  { ...caption, var: "tipTxt", y: 588, fontSize: 22, color: "#b8bfc9" },
  { type: CompPower, var: "atkMsz", centerX: 0, y: 620 },
  { ...link, var: "sumAttrBtn", x: 596, y: 636 },
  { type: AttrLines, var: "attrLines", x: 40, y: 680 },
  { type: GrowthStep, var: "step", x: 260, y: 952 },
]) {}

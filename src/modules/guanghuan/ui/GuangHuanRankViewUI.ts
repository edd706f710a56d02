/*
 * Declares the tree of the upgrade page, from which the layout helper builds the base class of the
 * panel. The names under `var` are the fields that the panel works with, so renaming one here
 * breaks its use there. Shared presets are spread first and the properties after them override
 * them.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CommonAdWidget } from "../../ride/CommonAdWidget";
import { BlessingBar } from "../../ride/rank/BlessingBar";
import { CompZhishen } from "../../ride/rank/CompZhishen";
import { RankCost } from "../../ride/rank/RankCost";
import { StarRow } from "../../ride/rank/StarRow";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";

/**
 * Children are placed relative to their parent: the sign label starts at -16 and is 120 wide, so
 * its middle falls on 44, the middle of the 88 wide button. RankCost and goFull take up the same
 * area, and the panel shows one or the other. Later entries lie over earlier ones, which keeps the
 * background first.
 */
export class GuangHuanRankViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "guanghuan/bg_guanghuan.jpg" },
  { type: "Text", var: "titleTxt", text: "光环进阶", bold: true },
  { type: "Box", var: "modelBox", width: 720, height: 600, mouseEnabled: false },
  {
    type: "Button",
    var: "btnSign",
    skin: "guanghuan/btn_guanghuan_qiandao.png",
    stateNum: 1,
    x: 598,
    y: 150,
    width: 88,
    height: 88,
    child: [
      { ...redDot, var: "rpSign", x: 66, y: -4 },
      {
        type: "Text",
        var: "txtSign",
        x: -16,
        y: 88,
        width: 120,
        height: 28,
        align: "center",
        fontSize: 20,
        color: "#fbe6b4",
        stroke: 3,
        strokeColor: "#14100c",
      },
    ],
  },
  { type: CommonAdWidget, var: "commonAd", x: 24, y: 150 },
  { type: CompZhishen, var: "compZhishen", x: 520, y: 480, visible: false },
  { ...namePlate, x: 195, y: 560, child: [{ ...plateText, var: "txtName", width: 330 }] },
  { type: CompPower, var: "compPower", x: 320, y: 624 },
  { type: AttrLines, var: "attrLines", x: 40, y: 690 },
  { ...actionFrame, y: 796, height: 330 },
  { ...plateText, var: "txtRankLv", x: 40, y: 804, width: 220, align: "left", fontSize: 24, color: "#ffd592" },
  { type: StarRow, var: "starRow", x: 64, y: 850 },
  { type: BlessingBar, var: "blessing", x: 59, y: 914 },
  { type: RankCost, var: "conUpGrade", x: 40, y: 956 },
  { type: "Image", var: "goFull", skin: "common/img_common_yimanji.png", x: 270, y: 976, width: 180, height: 104 },
]) {}

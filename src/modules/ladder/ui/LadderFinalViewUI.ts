/*
 * Lays out the finals page: two tabs at the top, one large figure with its name in the middle, and
 * a row of four head cards below. The name starts with a placeholder text, which stands until code
 * replaces it.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { AvatarClip } from "../../widgets/AvatarClip";
import { LadderFinalHeadGroup } from "../LadderFinalHeadGroup";

/**
 * With cards 160 wide, steps of 176 leave gaps of 16, and the last ends at 544 + 160 = 704, 16
 * short of the edge.
 */
const card = { type: LadderFinalHeadGroup, y: 870 } as const;
/**
 * The pair is centred: 170 is free on the left, and 720 - (370 + 180) = 170 on the right.
 */
const tab = { type: "Image", mouseEnabled: true, y: 112, width: 180, height: 60 } as const;

export class LadderFinalViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "ladder/bg_ladder.jpg" },
  { type: "Text", var: "titleTxt", text: "霁川大赛", bold: true },
  { ...tab, var: "btnLadder", skin: "ladder/btn_qlds_changguisai.png", x: 170 },
  { ...tab, var: "btnLadderFinal", skin: "ladder/btn_qlds_juesai.png", x: 370 },
  { type: "Image", var: "imgRole", skin: "ladder/img_ladder_jianying.png", x: 210, y: 320, width: 300, height: 420 },
  { type: AvatarClip, var: "figure", x: 360, y: 700 },
  {
    type: "Text",
    var: "txtName",
    text: "虚位以待",
    y: 780,
    width: 720,
    align: "center",
    fontSize: 32,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#14100c",
  },
  { ...card, var: "group1", x: 16 },
  { ...card, var: "group2", x: 192 },
  { ...card, var: "group3", x: 368 },
  { ...card, var: "group4", x: 544 },
]) {}

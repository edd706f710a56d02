/*
 * Lays out one column of the player's own team, typed for a Member. It holds both looks of a
 * place: empty, with a silhouette and an invite button, and taken, with a figure, name, power and
 * a button below. The extending code switches between them.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { Member } from "../messages";
import { teamText } from "./teamParts";

/**
 * figureBox stands at (115, 290), the middle of the silhouette's lower edge: 45 + 140 / 2 and 60 +
 * 230. txtInvite and objName overlap, so they can't be shown together. iconDashen and imgReady
 * start hidden, while imgLeader does not and must be hidden for others.
 */
export class TeamMineItemUI extends layout(ItemRender<Member>, { width: 231, height: 430, mouseThrough: true }, [
  { type: "Image", skin: "team/img_zudui_tai.png", x: 14, y: 250, width: 203, height: 74 },
  { type: "Image", var: "imgRoleBG", skin: "team/img_zudui_renying.png", x: 45, y: 60, width: 140, height: 230 },
  { ...teamText, var: "txtInvite", text: "邀请队友加入", y: 330, width: 231, align: "center", fontSize: 20 },
  { type: "Box", var: "figureBox", x: 115, y: 290, mouseEnabled: false },
  {
    type: "Button",
    var: "btnInvite",
    skin: "team/btn_zudui_jia.png",
    stateNum: 1,
    x: 75,
    y: 140,
    width: 80,
    height: 80,
  },
  { type: "Image", var: "imgLeader", skin: "team/img_zudui_duizhang.png", x: 8, width: 64, height: 64 },
  {
    type: "Image",
    var: "iconDashen",
    skin: "team/img_zudui_dashen.png",
    x: 158,
    width: 64,
    height: 64,
    visible: false,
  },
  { type: "Image", var: "imgReady", skin: "team/img_zudui_zhunbei.png", x: 75, y: 100, visible: false },
  {
    type: "Box",
    var: "objName",
    y: 320,
    width: 231,
    height: 60,
    child: [
      { ...teamText, var: "txtName", y: 2, width: 231, align: "center", fontSize: 22, bold: true, color: "#ffffff" },
      { ...teamText, var: "txtPower", y: 32, width: 231, align: "center", fontSize: 20, color: "#ffd592" },
    ],
  },
  { ...jadeButton, var: "btnKick", label: "退出", x: 40, y: 386, width: 150, height: 56, labelSize: 22 },
]) {}

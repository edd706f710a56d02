/*
 * Lays out the ranking page from top to bottom: a picture with the leader, the prizes of the first
 * place, the list of the others, and the player's own standing beside the button. CrossRankPage
 * fills the named parts, so their names are bound to its code.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityView } from "../../common/BaseActivityView";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";
import { CompHead } from "../../widgets/CompHead";
import { CustomList } from "../../widgets/CustomList";
import { PlayerFigure } from "../../widgets/PlayerFigure";
import type { CrossPlace } from "./CrossRankItemUI";

/**
 * The grid keeps a rim of 24 on each side unstretched, so the corners hold their shape at whatever
 * size the box has.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Dark outline for texts that lie on the picture and not on a plain ground.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * Positions count from listReward, so y 14 means 558 on the page. The slots lie 84 apart, the
 * sixth at 170 + 420 = 590.
 */
const slot = { type: BaseItem, y: 14, scaleX: 0.72, scaleY: 0.72 } as const;

/**
 * The parts follow closely: picture 136 to 536, prizes 544 to 644, list 654 to 1050, own rank from
 * 1064, so a change of height moves all that comes after. With rows of 98 and the page's space of
 * 7, the list shows three rows and 81 of the fourth. imgEmpty, a text in spite of its name, is
 * shown only while nobody leads.
 */
export class CrossRankPageUI extends layout(BaseActivityView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", var: "bgImg", skin: "common/bg_paihang_cangshuge.png", x: 30, y: 136, width: 660, height: 400 },
  {
    type: "Box",
    var: "goModel",
    x: 470,
    y: 506,
    child: [{ type: PlayerFigure, var: "figure" }],
  },
  {
    type: "Text",
    ...onPicture,
    var: "imgEmpty",
    text: "虚位以待",
    x: 330,
    y: 310,
    width: 280,
    align: "center",
    fontSize: 40,
    bold: true,
    color: "#ffd592",
  },
  { ...text, ...onPicture, text: "榜首", x: 56, y: 156, fontSize: 30, bold: true, color: "#ffd592" },
  { type: CompHead, var: "compHead", x: 54, y: 204 },
  {
    ...text,
    ...onPicture,
    var: "txtTopPlayerName",
    x: 56,
    y: 332,
    width: 270,
    fontSize: 28,
    bold: true,
    color: "#ffffff",
  },
  {
    ...text,
    ...onPicture,
    var: "txtRankConditionFirstPlayer",
    x: 56,
    y: 374,
    width: 270,
    wordWrap: true,
    leading: 6,
    color: "#ffe9b8",
  },
  { ...text, ...onPicture, var: "txtCd", x: 56, y: 492, width: 330, color: "#2be45c" },
  { type: "Image", var: "btnRule", skin: "common/btn_common_wenhao.png", x: 630, y: 148, width: 48, height: 48 },
  { ...well, x: 30, y: 544, width: 660, height: 100 },
  { ...text, text: "榜首奖励", x: 50, y: 580, fontSize: 24, bold: true, color: "#ffd592" },
  {
    type: "Box",
    var: "listReward",
    x: 170,
    y: 544,
    child: [
      { ...slot, var: "reward1" },
      { ...slot, var: "reward2", x: 84 },
      { ...slot, var: "reward3", x: 168 },
      { ...slot, var: "reward4", x: 252 },
      { ...slot, var: "reward5", x: 336 },
      { ...slot, var: "reward6", x: 420 },
    ],
  },
  { type: CustomList<CrossPlace>, var: "list", x: 30, y: 654, width: 660, height: 396 },
  { ...text, var: "myRankTxt", x: 46, y: 1064, width: 420, fontSize: 24, bold: true, color: "#ffd592" },
  { ...text, var: "myDamageTxt", x: 46, y: 1098, width: 420 },
  { ...goldButton, var: "btnJump", label: "提升排名", x: 510, y: 1058, width: 180, height: 68 },
]) {}

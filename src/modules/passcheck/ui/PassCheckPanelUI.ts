/*
 * Lays out the battle pass window from top to bottom: a banner with texts on it, two column
 * headings, the list of levels and a foot with buttons. The vertical measures are chained, so
 * moving the banner shifts headings and list, and the list gives up height while the foot stays
 * put.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { PassCheckItem } from "../PassCheckItem";
import { EXTRA, NORMAL, WIDTH } from "./PassCheckItemUI";

const LEFT = 30;
const [BANNER_Y, BANNER] = [136, 170];
/**
 * With the banner at 136 and 170 high, this is 136 + 170 + 14 = 320.
 */
const HEADS_Y = BANNER_Y + BANNER + 14;
/**
 * The list begins at 320 + 44 = 364 and gets 1052 - 364 - 12 = 676 of height: five rows of 124
 * with their gaps take 652.
 */
const [LIST_Y, FOOT_Y] = [HEADS_Y + 44, 1052];
const text = { type: "Text", height: 36, valign: "middle" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * Being 160 wide, a heading starts 30 left of its 100 wide column to share its centre: 296 + 80 =
 * 326 + 50 = 376.
 */
const head = { ...text, y: HEADS_Y, width: 160, align: "center", fontSize: 24, bold: true } as const;

export class PassCheckPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "战令", bold: true },
  { type: "Image", var: "bannerImg", x: LEFT, y: BANNER_Y, width: WIDTH, height: BANNER },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: LEFT - 4,
    y: BANNER_Y - 4,
    width: WIDTH + 8,
    height: BANNER + 8,
  },
  {
    ...text,
    ...onPicture,
    var: "levelTxt",
    x: 54,
    y: BANNER_Y + 18,
    width: 420,
    fontSize: 30,
    bold: true,
    color: "#ffe9b8",
  },
  {
    ...text,
    ...onPicture,
    var: "aboutTxt",
    x: 54,
    y: BANNER_Y + 60,
    width: 420,
    height: 64,
    leading: 8,
    fontSize: 22,
    color: "#fff3d6",
  },
  { ...text, ...onPicture, var: "endTxt", x: 54, y: BANNER_Y + 126, width: 420, fontSize: 22, color: "#2be45c" },
  { ...head, text: "普通奖励", x: LEFT + NORMAL - 30, color: "#b8e8c8" },
  { ...head, text: "金令奖励", x: LEFT + EXTRA - 30, color: "#ffd592" },
  {
    type: "List",
    var: "list",
    x: LEFT,
    y: LIST_Y,
    width: WIDTH,
    height: FOOT_Y - LIST_Y - 12,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: PassCheckItem,
  },
  { ...jadeButton, var: "btnBuy", x: 90, y: FOOT_Y, width: 240, label: "解锁金令" },
  {
    type: "Image",
    var: "imgToken",
    skin: "marriageToken/img_yijihuo.png",
    x: 140,
    y: FOOT_Y - 4,
    width: 140,
    height: 80,
  },
  {
    ...goldButton,
    var: "btnClaim",
    x: 390,
    y: FOOT_Y,
    width: 240,
    label: "一键领取",
    child: [{ ...redDot, var: "claimDot", x: 222, y: -8 }],
  },
]) {}

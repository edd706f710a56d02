/*
 * Lays out the page of the ranking by points from top to bottom: a banner with the texts about the
 * current ranking, a well with the task and its rewards, the list of places, and a well with the
 * player's own standing. It holds no behaviour; a subclass fills the parts through their `var`
 * names. `sureBtn`, `receivedImg` and `overImg` lie on the same spot, so the subclass should show
 * no more than one of them at a time.
 */
import { layout } from "../../../engine/layout/layout";
import type { CrossPlace } from "../../activity_cizhou/ui/CrossRankItemUI";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";

/**
 * Has no position, unlike the slots below, because the two wells differ in place and height.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Spread first in each text, so that a size, colour or height written after it wins. Moving the
 * spread to the end would undo those settings.
 */
const text = { type: "Text", height: 30, valign: "middle", fontSize: 20, color: "#b8bfc9" } as const;
/**
 * For texts that lie on the banner, where an outline keeps them readable. Texts on the plain wells
 * go without it.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The slots share one height on the page and stand 90 apart: 50, 140, 230, 320.
 */
const slot = { type: BaseItem, y: 392, scaleX: 0.8, scaleY: 0.8 } as const;
/**
 * Spread after `jadeButton`, so these measures replace any that it brings. At 130 wide, the button
 * at 410 ends at 540, which leaves 8 before the next at 548.
 */
const button = { width: 130, height: 56, labelSize: 24 } as const;

/** The ranking by points: its places, the player's own, and what points bring. */
export class SoaringRankPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", var: "imgBanner", x: 30, y: 136, width: 660, height: 180 },
  { ...bannerFrame, height: 188 },
  { type: "Image", var: "NowRankTypeImg", x: 50, y: 146, width: 250, height: 56 },
  { ...text, ...onPicture, var: "activityText1", x: 54, y: 210, width: 250, fontSize: 22 },
  { ...text, ...onPicture, var: "activityText", x: 172, y: 210, width: 180, fontSize: 22, color: "#2be45c" },
  { ...text, ...onPicture, var: "integralDescriptionText", x: 54, y: 244, height: 30, fontSize: 22, color: "#ffe9b8" },
  { type: "Image", var: "instructionsBtn", skin: "common/btn_common_wenhao.png", y: 240, width: 38, height: 38 },
  { ...text, ...onPicture, var: "updateTimeText", x: 54, y: 278, width: 300 },
  { ...text, var: "TomorrowRankTypeText", x: 0, y: 0, visible: false },

  { ...well, x: 30, y: 330, width: 660, height: 154 },
  { type: "HTMLDivElement", var: "StatementHTML", x: 50, y: 346, width: 560, height: 34 },
  { ...slot, var: "rushReward1", x: 50 },
  { ...slot, var: "rushReward2", x: 140 },
  { ...slot, var: "rushReward3", x: 230 },
  { ...slot, var: "rushReward4", x: 320 },
  { ...goldButton, var: "sureBtn", x: 486, y: 396, width: 186, height: 68 },
  { type: "Image", var: "receivedImg", skin: "common/img_common_yilingqu.png", x: 510, y: 388, width: 136, height: 80 },
  { type: "Image", var: "overImg", skin: "common/img_common_yijieshu.png", x: 510, y: 388, width: 136, height: 80 },

  { type: CustomList<CrossPlace>, var: "list", x: 30, y: 494, width: 660, height: 530 },

  { ...well, x: 30, y: 1032, width: 660, height: 98 },
  { ...text, var: "myRankNumText", x: 50, y: 1046, width: 200, fontSize: 22, bold: true, color: "#ffd592" },
  { ...text, var: "myIntegralText", x: 50, y: 1084, width: 200, fontSize: 22, color: "#ffffff" },
  {
    type: "Box",
    var: "otherBox",
    x: 236,
    y: 1046,
    child: [
      { ...text, var: "otherRankMingCiNumText", width: 40, color: "#ffd592" },
      { ...text, var: "otherRankNumText", x: 44, width: 130, color: "#ffffff" },
      { ...text, var: "otherIntegralNameText", y: 38 },
      { ...text, var: "otherIntegralText", y: 38, color: "#2be45c" },
    ],
  },
  { ...jadeButton, ...button, var: "historyBtn", label: "昨日", x: 410, y: 1053 },
  { ...jadeButton, ...button, var: "updateBtn", label: "刷新", x: 548, y: 1053 },
]) {}

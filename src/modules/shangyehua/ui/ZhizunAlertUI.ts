/*
 * Lays out the dialog that sells the supreme privilege. Three cards tell what it brings, the last
 * of them with a real item and a text to be filled in, and below them come the time and the button
 * to buy. The first two cards are fixed texts and need no code.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

const benefit = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 40 } as const;
/**
 * 40 + 581 leaves a margin of 40 on the right of the 661 dialog as well. Cards of 116 at y 100,
 * 228 and 356 stand 12 apart; the last one is made 150 high for its item.
 */
const card = { ...benefit, width: 581, height: 116 } as const;
/**
 * 18 above and below the 80 of the icon make up the card's 116.
 */
const icon = { type: "Image", x: 22, y: 18, width: 80, height: 80 } as const;
const heading = { type: "Text", x: 126, y: 22, width: 430, height: 32, fontSize: 26, color: "#ffd592" } as const;
const line = { type: "Text", x: 126, y: 64, width: 440, height: 30, fontSize: 22, color: "#b8bfc9" } as const;

/**
 * The hint at y 712 lies below the frame, which ends at 690. In the last card the heading and the
 * line override y, after the spread, to suit its greater height.
 */
export class ZhizunAlertUI extends layout(BaseDialog, { width: 661, height: 690 }, [
  { ...dialogFrame, width: 661, height: 690 },
  { ...dialogTitle, text: "至尊特权", x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  {
    ...card,
    y: 100,
    child: [
      { ...icon, skin: "assets/icon/ui/zhizun/icon_zhandou.png" },
      { ...heading, text: "自动挑战首领" },
      { ...line, text: "关注的首领一现身，角色自行前往讨伐" },
    ],
  },
  {
    ...card,
    y: 228,
    child: [
      { ...icon, skin: "assets/icon/ui/zhizun/icon_huishou.png" },
      { ...heading, text: "自动回收装备" },
      { ...line, text: "背包将满时，不如身上的装备自行入炉" },
    ],
  },
  {
    ...card,
    y: 356,
    height: 150,
    child: [
      { type: BaseItem, var: "rewardItem", x: 14, y: 24 },
      { ...heading, text: "开通即得", y: 38 },
      { ...line, var: "rewardTxt", y: 80 },
    ],
  },
  { type: "Text", var: "timeTxt", x: 80, y: 524, width: 501, height: 32, align: "center", fontSize: 24 },
  { ...goldButton, var: "buyBtn", x: 215, y: 574, width: 231 },
  { ...dialogHint, x: 130, y: 712, width: 400 },
]) {}

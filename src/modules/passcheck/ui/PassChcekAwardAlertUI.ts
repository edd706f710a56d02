/*
 * Lays out the dialog that shows gained rewards: two item lists of one row each, a caption between
 * them that code fills in, and a button below that leads to the purchase.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { plateText } from "../../ride/ui/pageParts";

/**
 * Both lists spread this and add only a name and a y, so a change here keeps them alike.
 */
const row = {
  type: "List",
  width: 560,
  height: 104,
  repeatY: 1,
  spaceX: 10,
  hScrollBarSkin: "",
  cell: BaseItem,
} as const;

export class PassChcekAwardAlertUI extends layout(BaseDialog, { width: 720, height: 752 }, [
  { ...dialogFrame, x: 30, y: 110, width: 660, height: 600 },
  { type: "Image", skin: "passcheck/title_gongxi.png", x: 160, y: 20, width: 400, height: 110 },
  { ...plateText, text: "获得奖励", x: 60, y: 186, width: 600, color: "#ffd592" },
  { ...row, var: "list_reward1", y: 246 },
  { ...plateText, var: "lb_tishi", x: 60, y: 376, width: 600, fontSize: 24, color: "#b8bfc9" },
  { ...row, var: "list_reward2", y: 432 },
  { ...goldButton, var: "btn_buy", x: 235, y: 592, width: 250, label: "前往购买" },
  { ...dialogHint, text: "点击空白区域关闭", x: 160, y: 726, width: 400 },
]) {}

/*
 * Lays out the dialog for the first payment of a day: a picture, a line of text, the list of
 * rewards and one button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";

/**
 * Picture and text span 40 to 680 and the button 240 to 480, so all share the middle at 360. The
 * hint at 552 lies below the frame, which ends at 535.
 */
export class ActivityCizhouChargeDialogUI extends layout(BaseActivityDialog, { width: 720, height: 535 }, [
  { ...dialogFrame, width: 720, height: 535 },
  { ...dialogTitle, text: "每日首充", x: 160, width: 400 },
  { ...dialogClose, var: "btnClose", x: 660, y: -12 },
  { type: "Image", var: "adimg", skin: "cizhou/img_shouchong.png", x: 40, y: 90, width: 640, height: 170 },
  {
    type: "Text",
    var: "labDesc",
    text: "夺宝特惠，限时首充",
    x: 40,
    y: 272,
    width: 640,
    align: "center",
    fontSize: 26,
    color: "#ffd592",
  },
  { type: "List", var: "listReward", y: 312, height: 110, spaceX: 10, cell: BaseItem },
  { ...goldButton, var: "btnCharge", label: "领取奖励", x: 240, y: 432, width: 240 },
  { ...dialogHint, x: 160, y: 552, width: 400 },
]) {}

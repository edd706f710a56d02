/*
 * Lays out the purchase dialog: picture, text, reward row and pay button. The dialog class fills
 * the list and wires the buttons through the var names.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";

const WIDTH = 720;

/**
 * Title and hint are centred by hand: 160 + 400 / 2 = 360, half of 720. The hint's y of 552 puts
 * it below the 535 high frame. listReward has no x, since the dialog passes it to centreItems.
 */
export class ActivityCizhouTributeDialogUI extends layout(BaseActivityDialog, { width: WIDTH, height: 535 }, [
  { ...dialogFrame, width: WIDTH, height: 535 },
  { ...dialogTitle, text: "探险宝典", x: 160, width: 400 },
  { ...dialogClose, var: "btnClose", x: WIDTH - 60, y: -12 },
  { type: "Image", var: "adimg", skin: "cizhou/img_baodian.png", x: 40, y: 90, width: 640, height: 170 },
  {
    type: "Text",
    var: "labDesc",
    text: "98元，即可激活探险宝典完成任务领取丰厚奖励",
    x: 30,
    y: 272,
    width: WIDTH - 60,
    align: "center",
    fontSize: 24,
    color: "#ffd592",
  },
  { type: "List", var: "listReward", y: 312, height: 110, spaceX: 10, cell: BaseItem },
  { ...goldButton, var: "btnCharge", label: "98元激活", x: 260, y: 432 },
  { ...dialogHint, x: 160, y: 552, width: 400 },
]) {}

/*
 * Lays out the privilege dialog as a scrolling column of VipPowerItem rows between two arrows.
 * VipPowersDialog fills and listens to the parts by the var names given here.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { VipPowerItem } from "../VipPowerItem";

const arrow = { type: "Image", y: 330, width: 50, height: 80 } as const;

/**
 * The list is 530 wide to match its rows, and the title text only stands until show writes the
 * real one.
 */
export class VipAlertUI extends layout(BaseDialog, { width: 661, height: 720 }, [
  { ...dialogFrame, width: 661, height: 720 },
  { ...dialogTitle, text: "SVIPX特权", x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  {
    type: "List",
    var: "list",
    x: 66,
    y: 104,
    width: 530,
    height: 560,
    spaceY: 12,
    vScrollBarSkin: "",
    cell: VipPowerItem,
  },
  { ...arrow, var: "leftBtn", skin: "common/btn_common_zuo.png", x: 10 },
  { ...arrow, var: "rightBtn", skin: "common/btn_common_you.png", x: 601 },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 742, width: 400 },
]) {}

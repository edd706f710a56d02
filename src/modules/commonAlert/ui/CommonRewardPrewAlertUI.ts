/*
 * Lays out a preview of rewards as a grid of named items on a sunken panel.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * Five cells of 100 with gaps of 18 fill the width of 572 exactly. The list has no height here, so
 * the code that extends this has to set it, and `ui_bg` and `bg` have size grids that keep their
 * borders whole when they are resized.
 */
export class CommonRewardPrewAlertUI extends layout(BaseDialog, { width: 640, height: 400 }, [
  {
    type: "Image",
    var: "ui_bg",
    skin: "common/floor_common_tanchaung.png",
    sizeGrid: "85,50,53,50",
    width: 640,
    height: 400,
    mouseEnabled: true,
  },
  { ...dialogTitle, var: "txtTitle", text: "奖励", x: 120, width: 400 },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_15.png", x: 594, y: -12, width: 56, height: 56 },
  {
    type: "Image",
    var: "bg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 92,
    width: 592,
    height: 250,
  },
  {
    type: "List",
    var: "list",
    x: 34,
    y: 102,
    width: 572,
    repeatX: 5,
    spaceX: 18,
    spaceY: 28,
    vScrollBarSkin: "",
    cell: NamedItem,
  },
  { ...dialogHint, var: "emptyCloseTxt", text: "点击空白处退出", x: 120, width: 400 },
]) {}

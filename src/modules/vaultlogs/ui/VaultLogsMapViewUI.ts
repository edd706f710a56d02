import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { VaultLogsMapItem } from "../VaultLogsMapItem";

export class VaultLogsMapViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "地图", langCode: 1071001, bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: "List",
    var: "spr_lvlist",
    x: 27,
    y: 132,
    width: 666,
    height: 1090,
    repeatX: 2,
    spaceX: 14,
    spaceY: 16,
    vScrollBarSkin: "",
    cell: VaultLogsMapItem,
  },
]) {}

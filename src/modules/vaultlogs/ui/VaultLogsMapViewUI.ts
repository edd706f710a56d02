/*
 * Lays out the map page: a wide banner that takes the mouse, with its own red dot, and below it a
 * scrolling grid of level tiles.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { VaultLogsMapItem } from "../VaultLogsMapItem";

/**
 * Two tiles of 326 and a gap of 14 make 666, the list's width; a wider tile or gap would no longer
 * fit two columns.
 */
export class VaultLogsMapViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "地图", langCode: 1071001, bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: "Image",
    var: "btn_gomsy",
    skin: "lanyuan/img_dt_micang.png",
    x: 27,
    y: 126,
    width: 666,
    height: 164,
    mouseEnabled: true,
  },
  { ...redDot, var: "dotimg_mystic", x: 672, y: 118 },
  {
    type: "List",
    var: "spr_lvlist",
    x: 27,
    y: 306,
    width: 666,
    height: 916,
    repeatX: 2,
    spaceX: 14,
    spaceY: 16,
    vScrollBarSkin: "",
    cell: VaultLogsMapItem,
  },
]) {}

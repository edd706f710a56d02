/*
 * Lays out the full page for fetching back: two tabs, a help button and a list with a
 * `ResBackItem` for each entry. `noImg` lies over the list's area, and `ResBackPanel` shows it
 * when the chosen kind has no entries.
 */
import { layout } from "../../../engine/layout/layout";
import { pageClose, pageTab } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { wholeScreen } from "../../ride/ui/pageParts";
import { ResBackItem } from "../ResBackItem";

/**
 * Rows are 158 high and 10 apart, so five take 5 * 158 + 4 * 10 = 830 and fit whole into the
 * list's 860. The text under `noImg` is wider than the picture; starting at -70, its middle is at
 * 130, half of the picture's 260.
 */
export class ResBackViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "资源找回", bold: true },
  pageClose,
  { ...pageTab, var: "btnGroup_1", label: "资源找回", x: 196, y: 136 },
  { ...pageTab, var: "btnGroup_2", label: "道行找回", x: 371, y: 136 },
  {
    type: "Text",
    var: "desTxt",
    text: "SVIP4半价找回",
    x: 200,
    y: 212,
    width: 320,
    align: "center",
    fontSize: 24,
    underline: true,
    color: "#7fe3b0",
  },
  {
    type: "Button",
    var: "ruleBtn",
    skin: "common/btn_common_wenhao.png",
    stateNum: 1,
    x: 640,
    y: 138,
    width: 56,
    height: 56,
  },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 262,
    width: 660,
    height: 860,
    repeatX: 1,
    spaceY: 10,
    vScrollBarSkin: "",
    cell: ResBackItem,
  },
  {
    type: "Image",
    var: "noImg",
    skin: "shangyehua/img_zhaohui_wan.png",
    x: 230,
    y: 480,
    width: 260,
    height: 220,
    child: [
      {
        type: "Text",
        text: "奖励已经全部找回",
        x: -70,
        y: 240,
        width: 400,
        align: "center",
        fontSize: 28,
        color: "#b8bfc9",
      },
    ],
  },
]) {}

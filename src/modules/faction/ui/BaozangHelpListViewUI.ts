/*
 * Lays out the full-screen list of treasures that the player can help allies with: the count of
 * helps left today, a tab strip, the scrolling rows and a hint for an empty list.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

import { BaozangItem } from "../BaozangItem";
import { BoxTabs } from "../BoxTabs";
import { body, emptyHint, strong } from "./parts";

/**
 * With rows of 236 and a gap of 5, each takes 241, so the 864 high list shows three whole rows and
 * 141 pixels of a fourth. A taller list would run past y 1136.
 */
export class BaozangHelpListViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "协助列表", bold: true },
  { ...body, text: "今日剩余协助次数:", x: 42, y: 134, width: 210, fontSize: 24 },
  { ...strong, var: "countTxt", x: 254, y: 134, width: 80 },
  { ...body, text: "(帮助盟友开启宝藏,可在开启结束后获得同样奖励)", x: 42, y: 168, width: 636 },
  { type: BoxTabs, var: "strip", x: 42, y: 208 },
  {
    type: "List",
    var: "list",
    x: 42,
    y: 272,
    width: 636,
    height: 864,
    repeatX: 1,
    spaceY: 5,
    vScrollBarSkin: "",
    cell: BaozangItem,
  },
  { ...emptyHint("当前无可协助的宝藏"), var: "noBox", x: 160, y: 520 },
]) {}

/*
 * Lays out the full-screen list of the player's own treasures, with a rule text on top, a tab
 * strip beside a refresh button, the scrolling rows and a hint for an empty list.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

import { BaozangItem } from "../BaozangItem";
import { BoxTabs } from "../BoxTabs";
import { body, emptyHint } from "./parts";

/**
 * The refresh button ends at 508 + 170 = 678, the same right edge as the list at 42 + 636.
 * refreshTxt is right-aligned and ends at 500, so a longer text grows leftwards, away from the
 * button.
 */
export class BaozangMineViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "我的宝藏", bold: true },
  { type: "HTMLDivElement", var: "ruleTxt", x: 42, y: 132, width: 636, height: 64, mouseEnabled: false },
  { type: BoxTabs, var: "strip", x: 42, y: 208 },
  { ...jadeButton, var: "refreshBtn", label: "刷新宝藏", x: 508, y: 204, width: 170, height: 58, labelSize: 24 },
  { ...body, var: "refreshTxt", x: 370, y: 218, width: 130, align: "right" },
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
  { ...emptyHint("当前无宝藏，请前往挖掘"), var: "noBox", x: 160, y: 520 },
]) {}

/*
 * Lays out a page with a banner, a line of text across its foot, a scrolling list of
 * FactionTaskItem and a button below it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { FactionTaskItem } from "../FactionTaskItem";
import { ground, heading, outlined } from "./parts";

/**
 * The list lies 12 inside its ground on all sides: 660 - 24 gives 636, the width FactionTaskItemUI
 * declares for a row. Change these together.
 */
export class FactionTaskViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "诛仙", bold: true },
  { type: "Image", skin: "jiumen/banner_jm_zhuxian.png", x: 30, y: 130, width: 660, height: 176 },
  { ...heading, ...outlined, var: "txt", x: 54, y: 246, width: 620, height: 40 },
  { ...ground, x: 30, y: 312, width: 660, height: 728 },
  {
    type: "List",
    var: "list",
    x: 42,
    y: 324,
    width: 636,
    height: 704,
    repeatX: 1,
    spaceY: 5,
    vScrollBarSkin: "",
    cell: FactionTaskItem,
  },
  { ...goldButton, var: "goBtn", label: "前往诛仙", x: 260, y: 1054 },
]) {}

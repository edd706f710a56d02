/*
 * Lays out a row for one task: a rich text above, a line of rewards below, and on the right a
 * button or the mark of a claimed award.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Claiming and going share this place, and the mark overlaps it, so one of the three may show at
 * once.
 */
const act = { x: 494, y: 62, width: 146, height: 66, labelSize: 26 } as const;

export class MarriageTaskItemUI extends layout(ItemRender<number>, { width: 662, height: 176 }, [
  { type: "Image", skin: "qingyuan/img_qingyuan_dikuang.png", sizeGrid: "40,40,40,40", width: 662, height: 172 },
  { type: "HTMLDivElement", var: "desHTML", x: 26, y: 18, width: 600, height: 32, mouseEnabled: false },
  { type: "List", var: "rewardPane", x: 26, y: 56, width: 440, height: 104, repeatY: 1, spaceX: 5, cell: BaseItem },
  { ...goldButton, ...act, var: "okBtn", label: "领取" },
  { ...jadeButton, ...act, var: "jumpBtn", label: "前往" },
  { type: "Image", var: "stateImg", skin: "common/img_common_yilingqu.png", x: 506, y: 48, width: 124, height: 90 },
]) {}

/*
 * Builds the view from data, without logic of its own: two page tabs at the top, two rows of head
 * and text, and five buttons along the bottom. The shared constants are spread first in each
 * entry, so properties written after them win.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";

/**
 * The buttons stand 134 apart, which leaves gaps of 10; the last ends at 536 + 124 = 660, the full
 * width of the view.
 */
const button = { ...jadeButton, width: 124, height: 54, labelSize: 22 } as const;
/**
 * The two rows are 54 apart, and each text begins 3 below its head.
 */
const head = { type: CompHead, x: 26, scaleX: 0.43, scaleY: 0.43 } as const;
const text = {
  type: "Text",
  x: 84,
  width: 230,
  fontSize: 18,
  leading: 4,
  color: "#ffe9b8",
  stroke: 3,
  strokeColor: "#14100c",
} as const;

/** Beside the ranking: who has helped its leader most, and what a player can do for others. */
export class FlowerBarUI extends layout(BaseView, { width: 660, height: 1000, mouseThrough: true }, [
  { ...pageTab, var: "firstHalfBtn", label: "周一至周三", x: 246, y: 8 },
  { ...pageTab, var: "secondHalfBtn", label: "周四至周日", x: 414, y: 8 },
  { ...head, var: "head1", y: 284 },
  { ...text, var: "helper1Txt", y: 287 },
  { ...head, var: "head2", y: 338 },
  { ...text, var: "helper2Txt", y: 341 },
  { ...button, var: "sendBtn", label: "赠送玫瑰", y: 856 },
  { ...button, var: "callBtn", label: "号召赠送", x: 134, y: 856 },
  { ...button, var: "helpersBtn", label: "助力榜", x: 268, y: 856 },
  { ...button, var: "recordsBtn", label: "赠送记录", x: 402, y: 856 },
  { ...button, var: "rewardsBtn", label: "排名奖励", x: 536, y: 856 },
]) {}

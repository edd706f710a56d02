/*
 * Arranges a full 720 by 1280 page about one zone: a framed heading with three heads, three tabs
 * below it, and a list with a button for all zones underneath. The class body is empty, so the
 * page holds positions and starting texts but no behaviour. The line noneTxt lies at y 720, inside
 * the list's span of 490 to 1050, so it suits an empty list.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";
import { GutongjingBattleAreaHeadUI } from "./GutongjingBattleAreaHeadUI";
import { ground, middle, well } from "./parts";

/**
 * Spread first, so each head adds only its name and x: head1 stands in the middle at 280, head2
 * left of it at 80, head3 right of it at 480.
 */
const head = { type: GutongjingBattleAreaHeadUI, y: 196 } as const;

export class GutongjingBattleAreaUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ground,
  { type: "Text", var: "titleTxt", text: "战区", bold: true },
  { ...well, x: 20, y: 104, width: 680, height: 300 },
  { ...middle, var: "zoneTxt", x: 40, y: 122, width: 640, fontSize: 30, bold: true, color: "#ffd592" },
  { ...head, var: "head1", x: 280 },
  { ...head, var: "head2", x: 80 },
  { ...head, var: "head3", x: 480 },
  { ...pageTab, var: "btnStrong", x: 122, y: 420, label: "强者" },
  { ...pageTab, var: "btnLeaders", x: 284, y: 420, label: "各服魁首" },
  { ...pageTab, var: "btnTops", x: 446, y: 420, label: "今日登顶" },
  { type: CustomList, var: "list", x: 81, y: 490, width: 558, height: 560 },
  { ...middle, var: "noneTxt", text: "今日尚无人登顶", x: 160, y: 720, width: 400 },
  { ...jadeButton, var: "allBtn", label: "全部战区", x: 260, y: 1060 },
]) {}

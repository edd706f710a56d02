/*
 * Lays out one request to join a team, typed for a Request: a head, a rich text and the buttons to
 * accept or decline.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Request } from "../messages";
import { teamRow } from "./teamParts";

/**
 * The two buttons are stacked at y 14 and 86, each 64 high, which leaves 14 above and below in a
 * row of 164.
 */
export class TeamJoinItemUI extends layout(ItemRender<Request>, { width: 653, height: 164 }, [
  { ...teamRow, width: 653, height: 164 },
  { type: CompHead, var: "compHead", x: 24, y: 26 },
  { type: "HTMLDivElement", var: "htmlContent", x: 156, y: 44, width: 320, height: 80, mouseEnabled: false },
  { ...goldButton, var: "btn1", label: "接受", langCode: 1032001, x: 486, y: 14, width: 150, height: 64 },
  { ...cinnabarButton, var: "btn2", label: "拒绝", langCode: 1032002, x: 486, y: 86, width: 150, height: 64 },
]) {}

/*
 * Lays out a row of the team list, typed for a WaitingTeam: a rich-text title, three seats and a
 * button to apply. Each seat holds a "waiting" picture and a head at the same spot, so the
 * extending code can show whichever fits.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { WaitingTeam } from "../messages";
import { teamRow, teamText } from "./teamParts";

/**
 * Distance from one seat to the next; a seat is 112 wide, so 34 stay free between them.
 */
const STEP = 146;
/**
 * Seats count from 1. For n = 2 the picture starts at 170 and the power text at 150; being 112 and
 * 152 wide, both are centred on 226.
 */
const seat = <N extends 1 | 2 | 3>(n: N) =>
  [
    {
      type: "Image",
      var: `imgWait${n}`,
      skin: "team/img_zudui_kongwei.png",
      x: 24 + STEP * (n - 1),
      y: 50,
      width: 112,
      height: 112,
      child: [{ ...teamText, text: "等待加入", langCode: 1034002, y: 39, width: 112, align: "center", fontSize: 20 }],
    },
    { type: CompHead, var: `compHead${n}`, x: 24 + STEP * (n - 1), y: 50 },
    {
      ...teamText,
      var: `txtPower${n}`,
      x: 4 + STEP * (n - 1),
      y: 164,
      width: 152,
      align: "center",
      fontSize: 20,
      color: "#ffd592",
    },
  ] as const;

/** A team that waits for others. */
export class TeamListItemUI extends layout(ItemRender<WaitingTeam>, { width: 653, height: 202 }, [
  { ...teamRow, width: 653, height: 202 },
  { type: "HTMLDivElement", var: "htmlTitle", x: 24, y: 12, width: 600, height: 32, mouseEnabled: false },
  ...seat(1),
  ...seat(2),
  ...seat(3),
  { ...goldButton, var: "btnJoin", label: "申请", x: 478, y: 72, width: 156, height: 66 },
]) {}

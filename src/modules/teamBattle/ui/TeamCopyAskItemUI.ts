/*
 * Lays out one invitation, with the head at the left, the text in the middle and the two answers
 * at the right.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Invitation } from "../messages";
import { teamRow } from "./teamParts";

/**
 * The text ends at 480, short of the buttons at 492. These stand one above the other, from 8 to 70
 * and from 76 to 138.
 */
export class TeamCopyAskItemUI extends layout(ItemRender<Invitation>, { width: 653, height: 148 }, [
  { ...teamRow, width: 653, height: 148 },
  { type: CompHead, var: "compHead", x: 20, y: 18 },
  { type: "HTMLDivElement", var: "txt", x: 150, y: 38, width: 330, height: 80, mouseEnabled: false },
  { ...goldButton, var: "canBtn", label: "接受", langCode: 1025001, x: 492, y: 8, width: 144, height: 62 },
  { ...cinnabarButton, var: "cantBtn", label: "忽略", langCode: 1025002, x: 492, y: 76, width: 144, height: 62 },
]) {}

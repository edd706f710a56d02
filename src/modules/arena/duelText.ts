/*
 * Builds the sentence from who challenged whom, the outcome and the change of rank, with colours
 * as HTML.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import type { Duel } from "./messages";

const [NAME, BETTER, WORSE] = ["#eb9a43", "#168a17", "#ff3e3e"];

/** Tells a duel in a sentence. */
export function duelText([, other, wasChallenged, hasWon, rank, before]: Duel, isPlain = false): string {
  // The name is escaped in both forms, since the sentence is set as innerHTML; isPlain only leaves
  // out the name's colour.
  const name = isPlain ? escapeHtml(other) : formatHtmlStrByColor(NAME, escapeHtml(other));
  const who = wasChallenged ? `${name}挑战您` : `您挑战${name}`;
  // The outcome is the challenger's: if the player was challenged and won, both flags are true and
  // it reads 失败.
  const outcome = hasWon === wasChallenged ? "失败，" : "成功，";
  const change = Math.abs(before - rank);
  if (change === 0) return `${who}${outcome}排名不变。`;
  return `${who}${outcome}${hasWon ? "排名上升" : "排名下降"}${formatHtmlStrByColor(hasWon ? BETTER : WORSE, change)}。`;
}

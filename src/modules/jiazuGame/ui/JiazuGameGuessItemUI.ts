/*
 * Lays out one row of the guessing list as two facing halves around a VS. Each half has a name, a
 * score, a vote line, a result stamp, a support button and a text beside that button. Vars ending
 * in 1 belong to the left guild and those ending in 2 to the right.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { ground, heading, label } from "../../jiazu/ui/guildParts";
import type { Pairing } from "../messages";

/** A pairing, and whether one can support its guilds now. */
export interface GuessRow {
  readonly pairing: Pairing;
  readonly isOpen: boolean;
}

/**
 * Takes no mouse input, so the texts do not catch taps.
 */
const html = { type: "HTMLDivElement", width: 230, height: 28, mouseEnabled: false } as const;
/**
 * Spread after goldButton, so that these sizes and the label win over the button's own.
 */
const act = { y: 122, width: 130, height: 48, labelSize: 22, label: "支持" } as const;
const stamp = { type: "Image", y: 30, width: 60, height: 60 } as const;
const mine = { type: "Image", skin: "jiazuliansai/title_jzls_wodejiazu.png", y: 6, width: 84, height: 26 } as const;
/**
 * Left edges of the two text columns: 20 + 230 ends at 250 and 350 + 230 at 580, which leaves 250
 * to 350 free for the VS.
 */
const [LEFT, RIGHT] = [20, 350];

export class JiazuGameGuessItemUI extends layout(ItemRender<GuessRow>, { width: 600, height: 186 }, [
  { ...ground, width: 600, height: 182 },
  { ...heading, text: "VS", x: 260, y: 66, width: 80, align: "center", fontSize: 34 },
  { ...mine, var: "imgMyJiazu1", x: 166 },
  { ...mine, var: "imgMyJiazu2", x: 350 },
  { ...html, var: "name1", x: LEFT, y: 34 },
  { ...html, var: "score1", x: LEFT, y: 64 },
  { ...html, var: "piao1", x: LEFT, y: 92 },
  { ...stamp, var: "win1", x: 24 },
  { ...goldButton, ...act, var: "gueImg1", x: 120 },
  { ...label, var: "guess1", x: 14, y: 134, width: 104, fontSize: 20, color: "#2be45e" },
  { ...html, var: "name2", x: RIGHT, y: 34 },
  { ...html, var: "score2", x: RIGHT, y: 64 },
  { ...html, var: "piao2", x: RIGHT, y: 92 },
  { ...stamp, var: "win2", x: 518 },
  { ...goldButton, ...act, var: "gueImg2", x: 350 },
  { ...label, var: "guess2", x: 486, y: 134, width: 104, fontSize: 20, color: "#2be45e" },
]) {}

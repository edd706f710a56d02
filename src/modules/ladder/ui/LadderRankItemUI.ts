/*
 * Lays out a row of the ranking list, with place, name, score and server, and defines the pair
 * that such a row is given.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Ranked } from "../messages";

const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;

/** A place, and who holds it. */
export type LadderPlace = readonly [place: number, holder: Ranked | null];

/**
 * The holder may be null, so a row must cope with an empty place. rankImg and rankTxt share the
 * centre x 52 and are meant for the same spot.
 */
export class LadderRankItemUI extends layout(ItemRender<LadderPlace>, { width: 600, height: 72 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 600, height: 72 },
  { type: "Image", var: "rankImg", x: 26, y: 10, width: 52, height: 52 },
  { ...text, var: "rankTxt", x: 16, y: 22, width: 72, align: "center", fontSize: 26, bold: true, color: "#ffd592" },
  { ...text, var: "nameTxt", x: 104, y: 24, width: 170, bold: true, color: "#ffffff" },
  { ...text, var: "scoreTxt", x: 280, y: 24, width: 150, align: "center" },
  { ...text, var: "serverTxt", x: 440, y: 24, width: 150, align: "center" },
]) {}

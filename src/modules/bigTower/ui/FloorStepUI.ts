/*
 * Lays out one stair, with floor and note on the left and the prize on the right. Skins and texts
 * are left out because FloorStep sets them from its Step.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Step } from "../Climb";

const text = { type: "Text", height: 30, valign: "middle", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * Stairs start 76 apart, 72 plus the list's gap of 4, so the ground of the sixth ends at 380 + 68
 * = 448, within the list's 450.
 */
export class FloorStepUI extends layout(ItemRender<Step>, { width: 330, height: 72 }, [
  { type: "Image", var: "ground", width: 330, height: 68 },
  { ...text, var: "floorTxt", x: 22, y: 8, width: 130, fontSize: 26, bold: true },
  { ...text, var: "noteTxt", x: 22, y: 36, width: 230, height: 24, fontSize: 18 },
  { type: "Image", var: "prizeImg", x: 258, y: 6, width: 56, height: 56 },
]) {}

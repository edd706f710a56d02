/*
 * Lays out one note as a row: a picture that fills it and takes the mouse, with name, description
 * and state drawn over it and a red dot in the corner.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { Note } from "../notes";

/**
 * Is spread first in each text, so keys written after it win: nameTxt gets fontSize 30, not 22.
 */
const text = { type: "Text", fontSize: 22, color: "#b8bfc9", stroke: 3, strokeColor: "#0a1416" } as const;

/** A page of the notes: the place where it happened, and what it is about. */
export class NoteRowUI extends layout(ItemRender<Note>, { width: 660, height: 176 }, [
  { type: "Image", var: "pictureImg", width: 660, height: 176, mouseEnabled: true },
  { ...text, var: "nameTxt", x: 26, y: 20, width: 400, fontSize: 30, color: "#ffd592", bold: true },
  { ...text, var: "descTxt", x: 26, y: 66, width: 440, height: 90, wordWrap: true, leading: 6 },
  { ...text, var: "stateTxt", x: 476, y: 130, width: 160, align: "center", fontSize: 24, color: "#ffffff" },
  { ...redDot, var: "dotImg", x: 618, y: 14 },
]) {}

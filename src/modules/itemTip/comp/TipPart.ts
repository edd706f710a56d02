/*
 * Holds the measures and text styles that keep the parts of a tip alike. A part passes itself in
 * as Titled, which asks only for the three title nodes, so no common base class is needed.
 */
import type { Sprite } from "../../../engine/display/Sprite";
import type { HTMLDivElement } from "../../../engine/html/HTMLDivElement";
import type { Image } from "../../../engine/ui/Image";
import { TITLE_COLOUR } from "../ui/tipNodes";

/** The title row that parts of tips share. */

export const TITLE_HEIGHT = 60;
/** Free space below the content of a part. */
export const GAP = 20;
const LEADING = 10;

export interface Titled {
  readonly goTitle: Sprite;
  readonly imgTitleBg: Image;
  readonly txtTitle: HTMLDivElement;
}

export function styleText(text: HTMLDivElement, colour = "#ffffff", size = 28): void {
  text.style.fontFamily = "SimHei";
  text.style.fontSize = size;
  text.style.leading = LEADING;
  text.color = colour;
}

export function styleTitle({ txtTitle }: Titled): void {
  styleText(txtTitle, TITLE_COLOUR);
}

export function setTitleWidth({ imgTitleBg, txtTitle }: Titled, width: number): void {
  imgTitleBg.width = width - 15;
  txtTitle.width = width - 45;
}

/**
 * A hidden title takes no height, so content placed below this value moves up to the top.
 */
export const titleHeight = ({ goTitle }: Titled): number => (goTitle.visible ? TITLE_HEIGHT : 0);

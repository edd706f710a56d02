/*
 * Rebuilds a box of attribute lines for the dialogs, scaling each value to the level through
 * attrTexts.
 */
import { HTMLDivElement } from "../../../engine/html/HTMLDivElement";
import type { Box } from "../../../engine/ui/Box";
import type { AttrPair } from "../../../utils/attr/attributes";
import { formatHtmlStrByColor } from "../../common/htmlTexts";
import { attrTexts } from "./artefacts";

const GREEN = "#4ae667";
const COLUMNS = [67, 323];
/**
 * PsychicWeaponUpAllDialog grows by the same 41 for each line; change both together.
 */
const STEP = 41;
const WIDTH = 243;

/** Fills a box anew with the attributes of a level, two on each line. */
export function showAttrLines(box: Box, attrs: readonly AttrPair[], level: number): void {
  box.destroyChildren();
  for (const [i, [name, value]] of attrTexts(attrs, level).entries()) {
    const line = new HTMLDivElement();
    Object.assign(line.style, { fontSize: 24, color: "#ffffff", align: "left", leading: 5 });
    line.width = WIDTH;
    line.innerHTML = `${name}：${formatHtmlStrByColor(GREEN, value)}`;
    // The fourth attribute, i = 3, goes to column 323 at y 41.
    line.pos(COLUMNS[i % 2] ?? 0, Math.floor(i / 2) * STEP);
    box.addChild(line);
  }
}

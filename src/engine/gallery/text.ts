/*
 * Fills a page with text samples, from title fonts and outlines to wrapping, alignment and turned
 * lines, and with numbers set from a picture strip. The helper add assigns the properties, paints
 * a plate behind texts that were given a width, and places the text. The helper addClip does the
 * same for FontClip, whose skin is painted once by drawStrip. Both the strip and the clips rely on
 * GLYPHS for the order of the letters.
 */
import type { Sprite as Root } from "../display/Sprite";
import { FontClip } from "../text/FontClip";
import { cssFont } from "../text/fonts";
import { letteringOf } from "../text/letterings";
import { Text } from "../text/Text";
import { Component } from "../ui/Component";

/**
 * Mixes Chinese, a number with separators and English words, so one sample meets several kinds of
 * line break.
 */
const SAMPLE = "穹岚秘卷：云中拾玉在昆仑墟三层发现了《青铜古门》，门后传来 3,862.5万 年前的钟声。Tomb raiders, beware!";
/**
 * The order is that of the cells in the strip. A letter added here gets a cell by itself, as the
 * strip's width is worked out from the length.
 */
const GLYPHS = "0123456789.万";

/** Every property of texts. */
export default function text(stage: Root): void {
  const page = new Component();
  page.size(720, 1280);
  page.graphics.drawRect(0, 0, 720, 1280, "#183539");
  stage.addChild(page);

  const add = (x: number, y: number, props: Partial<Text>): Text => {
    const made = Object.assign(new Text(), props);
    // Measured after the properties are assigned, so a text with a width but no height gets a
    // plate as high as its content. Texts without a width get none.
    if (props.width) page.graphics.drawRect(x, y, made.width, made.height, "#0f2226", "#5b3b1c");
    // The position is set last, so an x or y among the properties would be overwritten.
    return page.addChild(made.pos(x, y));
  };
  const outline = { stroke: 2, strokeColor: "#1c0f08" };
  add(20, 14, { text: "决战胜利", font: "font_title", fontSize: 56 });
  add(280, 14, { text: "挑战失败", font: "font_fail", fontSize: 56 });
  // The stroke after the spread replaces the 2 from outline with 3.
  add(540, 30, { text: "标题 38", fontSize: 38, bold: true, color: "#ffd592", ...outline, stroke: 3 });
  add(20, 100, { text: "正文 24", color: "#b8bfc9" });
  add(130, 100, { text: "按钮 28", fontSize: 28, bold: true, ...outline });
  add(260, 104, { text: "角标 +12", fontSize: 18, bold: true, ...outline });
  add(360, 100, { text: "斜体 Italic 0123456789", italic: true });

  add(20, 150, { text: SAMPLE, width: 330, wordWrap: true, leading: 6 });
  add(370, 150, { text: SAMPLE, width: 330, height: 100, wordWrap: true, overflow: "hidden", color: "#2be45c" });
  add(370, 270, { text: SAMPLE, width: 330, height: 34, overflow: "hidden", color: "#3fa8ff" });
  add(370, 320, { text: SAMPLE, width: 330, wordWrap: true, align: "center", fontSize: 20, color: "#ff9b37" });

  for (const [i, align] of (["left", "center", "right"] as const).entries()) {
    for (const [j, valign] of (["top", "middle", "bottom"] as const).entries()) {
      // Boxes of 220 by 70 at steps of 230 and 80 leave gaps of 10 both ways; right and bottom
      // meet in the box at 480, 600.
      add(20 + i * 230, 440 + j * 80, { text: `${align} ${valign} 国`, width: 220, height: 70, align, valign });
    }
  }

  add(20, 690, { text: "带下划线的链接", underline: true, color: "#3fa8ff" });
  add(230, 690, { text: "另一种线", underline: true, underlineColor: "#f5424f" });
  add(370, 690, { text: "字距拉开", letterSpacing: 12, ...outline });
  add(560, 690, { text: "灰色", color: "#ffd592", gray: true });
  add(640, 690, { text: "半透明", fontSize: 20, alpha: 0.5 });
  add(20, 734, { text: "缩放 0.8", scaleX: 0.8, scaleY: 0.8 });
  add(130, 734, { text: "缩放 1.5", scaleX: 1.5, scaleY: 1.5 });
  add(340, 760, { text: "旋转", rotation: -15 });

  const strip = drawStrip();
  const addClip = (x: number, y: number, props: Partial<FontClip>): void => {
    const clip = page.addChild(new FontClip()).pos(x, y);
    // Object.assign copies in order, so sheet and skin are set before the value arrives, and an
    // entry could still override either of them.
    Object.assign(clip, { sheet: GLYPHS, skin: strip, ...props });
  };
  addClip(420, 734, { value: "3862.5万" });
  // The negative gap draws the 26 pixel cells closer together, to a step of 18.
  addClip(600, 734, { value: 1280, spaceX: -8 });
  addClip(420, 780, { value: 7, width: 290, align: "right" });

  for (let i = 0; i < 150; i++) {
    // Ten to a row makes 15 rows; number 149 stands at 632, 1232, still on the page.
    add(20 + (i % 10) * 68, 840 + Math.floor(i / 10) * 28, { text: `第${i}关`, fontSize: 18 });
  }
}

/** A strip as the content has them, with a cell for every letter. */
function drawStrip(): string {
  const canvas = document.createElement("canvas");
  // Twelve letters at 26 pixels each make a strip 312 wide.
  canvas.width = 26 * GLYPHS.length;
  canvas.height = 40;
  const pen = canvas.getContext("2d");
  if (pen) {
    pen.font = cssFont(25, true);
    pen.textAlign = "center";
    pen.fillStyle = letteringOf("font_title")?.face[1] ?? "";
    // Each letter is centred in its cell: the last one, at index 11, is drawn around x 299.
    for (const [i, glyph] of [...GLYPHS].entries()) pen.fillText(glyph, 26 * i + 13, 31);
  }
  return canvas.toDataURL();
}

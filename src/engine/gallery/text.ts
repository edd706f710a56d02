import type { Sprite as Root } from "../display/Sprite";
import { Text } from "../text/Text";
import { Component } from "../ui/Component";

const SAMPLE = "穹岚秘卷：云中拾玉在昆仑墟三层发现了青铜古门，门后传来 3862.5万 年前的钟声。Tomb raiders, beware!";

/** Every property of texts. */
export default function text(stage: Root): void {
  const page = new Component();
  page.size(720, 1280);
  page.graphics.drawRect(0, 0, 720, 1280, "#183539");
  stage.addChild(page);

  const add = (x: number, y: number, props: Partial<Text>): void => {
    const made = Object.assign(new Text(), props);
    if (!Number.isNaN(props.width ?? Number.NaN))
      page.graphics.drawRect(x, y, made.width, made.height, "#0f2226", "#5b3b1c");
    made.pos(x, y);
    page.addChild(made);
  };
  add(20, 20, { text: "标题 38 描边", fontSize: 38, bold: true, color: "#ffd592", stroke: 3, strokeColor: "#2a1608" });
  add(20, 80, { text: "正文 24", fontSize: 24, color: "#b8bfc9" });
  add(160, 80, { text: "小字 18 加粗", fontSize: 18, bold: true });
  add(320, 80, { text: "斜体 Italic 0123456789", italic: true });
  add(20, 130, { text: SAMPLE, width: 330, wordWrap: true, leading: 6 });
  add(370, 130, { text: SAMPLE, width: 330, height: 100, wordWrap: true, overflow: "hidden", color: "#2be45c" });
  for (const [i, align] of (["left", "center", "right"] as const).entries()) {
    for (const [j, valign] of (["top", "middle", "bottom"] as const).entries()) {
      add(20 + i * 230, 460 + j * 90, { text: `${align} ${valign}`, width: 220, height: 80, align, valign });
    }
  }
  add(20, 750, { text: "带下划线的链接", underline: true, color: "#3fa8ff" });
  add(300, 750, { text: "字 距 拉 开", letterSpacing: 10 });
  for (let i = 0; i < 150; i++) {
    add(20 + (i % 10) * 68, 820 + Math.floor(i / 10) * 28, { text: `第${i}关`, fontSize: 18 });
  }
}

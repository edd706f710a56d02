/*
 * Lays out blocks of HTML-like markup and a column of input fields on one page. The inner add
 * function builds a block, measures it and paints a plate of the same size on the page. Blocks and
 * fields share the said text at y 800: a tapped link, a changed field and a finished field each
 * overwrite it.
 */
import type { Sprite as Root } from "../display/Sprite";
import { escapeHtml } from "../html/escapeHtml";
import { HTMLDivElement } from "../html/HTMLDivElement";
import { Text } from "../text/Text";
import { TextInput } from "../text/TextInput";
import { Component } from "../ui/Component";

/**
 * The text goes in as markup, so words with < or & in them need escapeHtml first.
 */
const gold = (text: string): string => `<span style="color:#ffd592">${text}</span>`;
/**
 * Drawn once while the module loads, which needs a document; the function below can be called here
 * because its declaration is hoisted.
 */
const ICON = drawIcon();

/** Rich text with links and pictures, and fields to write in. */
export default function html(stage: Root): void {
  const page = new Component();
  page.size(720, 1280);
  page.graphics.drawRect(0, 0, 720, 1280, "#183539");
  stage.addChild(page);

  const said = page.addChild(new Text()).pos(40, 800);
  said.text = "点击链接，或者写点什么";
  const add = (y: number, width: number, markup: string, style: Partial<HTMLDivElement["style"]> = {}): void => {
    const block = page.addChild(new HTMLDivElement()).pos(40, y);
    block.width = width;
    Object.assign(block.style, style);
    block.innerHTML = markup;
    // Width, style and markup are set before this, since each of them can change how high the
    // content is. The plate below then takes the same height.
    block.height = block.contextHeight;
    // Painted on the page itself, so it lies behind the block, which is a child of the page.
    page.graphics.drawRect(40, y, width, block.height, "#0f2226", "#5b3b1c");
    block.on("linkTap", null, (target: string) => {
      said.text = `链接：${target}`;
    });
  };
  add(
    30,
    640,
    `<b>【系统】</b>恭喜 ${gold("云中拾玉")}，在<a href="80000#5"><span style="color:#3fa8ff;text-decoration:underline">青铜古门</span></a>` +
      `获得<img src="${ICON}" style="width: 30px; height: 30px;"/><font color="#f5424f" size="32">九尾灵狐</font>，快去看看吧！<br/>` +
      `第二行&nbsp;&lt;没有标签&gt; <blink>未知标签</blink> 1 < 2`,
    { leading: 8 },
  );
  add(190, 310, `<p>一个段落</p><div>另一个段落</div>居中，行高 40`, { align: "center", lineHeight: 40 });
  // The tags in the name are to be read as letters, so the name is escaped before it is joined to
  // the markup.
  add(190 + 140, 310, `名字写成标签：${escapeHtml("<b>霁&月</b>")}`, { fontSize: 20, color: "#b8bfc9" });
  add(410, 640, `大图撑高一行<img src="${ICON}"/>文字仍在正中`, { stroke: 2, strokeColor: "#1c0f08", bold: true });
  add(510, 640, `只有一行，无论多长：${gold("跑马灯")}从右向左滚动，直到全部离开屏幕`, {
    wordWrap: false,
    fontSize: 20,
  });

  for (const [i, props] of [
    { prompt: "输入角色名", maxChars: 6 },
    { prompt: "只能输入数字", restrict: "0-9", align: "center" as const },
    { prompt: "密码", inputType: "password" as const, text: "secret" },
    { prompt: "多行文字", multiline: true, height: 120 },
  ].entries()) {
    const input = new TextInput();
    input.name = `input${i}`;
    // The fields start at 860, 930, 1000 and 1070; the tall one is last, so its 120 pixels cover
    // no other field.
    input.pos(60, 860 + i * 70);
    input.size(400, 50);
    // Follows size, so that the multiline entry's height of 120 replaces the 50, and precedes the
    // plate, which reads the height.
    Object.assign(input, props);
    page.graphics.drawRect(50, input.y, 420, input.height, "#0a181b", "#b08446");
    page.addChild(input);
    input.on("input", null, () => {
      said.text = `写了：${input.text}`;
    });
    input.on("enter", null, () => {
      said.text = `完成：${input.text}`;
    });
  }
}

function drawIcon(): string {
  const canvas = document.createElement("canvas");
  canvas.width = canvas.height = 64;
  const pen = canvas.getContext("2d");
  if (pen) {
    pen.fillStyle = "#45b57c";
    pen.strokeStyle = "#c9ffd9";
    pen.lineWidth = 4;
    pen.beginPath();
    // Radius 28 and half of the 4 pixel line reach 30 from the centre, which leaves 2 pixels free
    // at each edge.
    pen.arc(32, 32, 28, 0, Math.PI * 2);
    pen.fill();
    pen.stroke();
  }
  return canvas.toDataURL();
}

import type { Sprite as Root } from "../display/Sprite";
import { HTMLDivElement } from "../html/HTMLDivElement";
import { Text } from "../text/Text";
import { TextInput } from "../text/TextInput";
import { Component } from "../ui/Component";

/** Rich text with links and pictures, and fields to write in. */
export default function html(stage: Root): void {
  const page = new Component();
  page.size(720, 1280);
  page.graphics.drawRect(0, 0, 720, 1280, "#183539");
  stage.addChild(page);

  const block = new HTMLDivElement();
  block.pos(40, 40);
  block.width = 640;
  block.style.leading = 8;
  block.innerHTML =
    `<b>【系统】</b>恭喜 <span style="color:#ffd592">云中拾玉</span> 在<a href="80000"><span style="color:#3fa8ff">青铜古门</span></a>` +
    `获得<font color="#f5424f" size="30">九尾灵狐</font>，快去看看吧！<br/>第二行&nbsp;&lt;没有标签&gt;<p>一个段落</p>最后一行`;
  page.addChild(block);

  const tapped = new Text();
  tapped.pos(40, 260);
  tapped.text = "点击链接试试";
  block.on("linkTap", null, (target: string) => {
    tapped.text = `链接：${target}`;
  });
  page.addChild(tapped);

  for (const [i, props] of [
    { prompt: "输入角色名", maxChars: 6 },
    { prompt: "只能输入数字", restrict: "0-9", align: "center" as const },
    { prompt: "多行文字", multiline: true, wordWrap: true, height: 120, valign: "top" as const },
  ].entries()) {
    const input = new TextInput();
    input.pos(60, 360 + i * 80);
    input.size(400, 50);
    Object.assign(input, props);
    page.graphics.drawRect(50, 360 + i * 80, 420, input.height, "#0a181b", "#b08446");
    page.addChild(input);
  }
}

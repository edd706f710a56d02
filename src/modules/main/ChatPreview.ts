import { GlobalData } from "../../base/GlobalData";
import { type ChatLine, chatFacts } from "../chat/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { ChatPreviewUI } from "./ui/ChatPreviewUI";

interface Channel {
  readonly name: string;
  readonly colour: string;
  /** Without one the channel always shows. */
  readonly funcId?: number;
}

const channels: Readonly<Record<number, Channel>> = {
  2: { name: "跨服", colour: "#c46bff", funcId: 24001 },
  3: { name: "本服", colour: "#3fa8ff", funcId: 114 },
  4: { name: "系统", colour: "#ef432c" },
  5: { name: "家族", colour: "#2be45c", funcId: 456 },
  6: { name: "情缘", colour: "#ff8fb0", funcId: 399 },
  7: { name: "世界", colour: "#ffd592", funcId: 113 },
};

const LINES = 3;
const [ROOM, LINE_HEIGHT] = [84, 28];

/** The last lines of the chat; a tap leads into the channel of the latest. */
export class ChatPreview extends ChatPreviewUI {
  private latest: readonly ChatLine[] = [];

  protected override initialize(): void {
    super.initialize();
    const { style } = this.linesHtml;
    style.fontSize = 20;
    style.lineHeight = LINE_HEIGHT;
    style.color = "#ffffff";
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["CHAT_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.chatUpdate);
    }
    this.addAutoListener(this, "click", this, this.openChat);
  }

  override onOpened(): void {
    super.onOpened();
    this.chatUpdate();
  }

  private chatUpdate(): void {
    this.latest = chatFacts.lines().filter(filterMessage).slice(-LINES);
    this.visible = this.latest.length > 0;
    this.linesHtml.innerHTML = this.latest.map(htmlOf).join("<br/>");
    // What is too long pushes older lines out at the top.
    const { contextHeight } = this.linesHtml;
    this.linesHtml.y = ROOM - contextHeight;
    this.groundImg.height = Math.min(ROOM, contextHeight) + this.height - ROOM;
  }

  private openChat(): void {
    const last = this.latest.at(-1);
    if (last) chatFacts.open(last[1]);
  }
}

function htmlOf([html, channel]: ChatLine): string {
  const { name, colour } = channels[channel] ?? {};
  return `<span style="color:${colour}">[${name}]</span>&nbsp;${html}`;
}

function filterMessage([, channel]: ChatLine): boolean {
  const known = channels[channel];
  return known !== undefined && (!known.funcId || FuncOpenModel.instance.getFuncIsOpen(known.funcId));
}

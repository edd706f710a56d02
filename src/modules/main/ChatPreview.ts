/*
 * Keeps the last three chat lines that may be previewed and renders them as HTML, anchored to the
 * bottom of a fixed space. Chat and function events rebuild the lines, while opening or closing
 * panels just decides anew whether there is room. The kept lines serve the rendering, the
 * visibility and the tap alike.
 */
import { GlobalData } from "../../base/GlobalData";
import { channels } from "../chat/channels";
import { type ChatLine, chatFacts } from "../chat/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { zhandouFacts } from "../zhandou/facts";
import { ChatPreviewUI } from "./ui/ChatPreviewUI";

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
    // Many lines may come at once.
    const later = (): void => this.callLater(this.chatUpdate);
    for (const event of ["CHAT_UPDATE", "FUNC_OPEN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, later);
    }
    for (const event of ["PANEL_OPEN", "PANEL_CLOSE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.callLater(this.makeRoom));
    }
    this.addAutoListener(this, "click", this, this.openChat);
  }

  override onOpened(): void {
    super.onOpened();
    this.chatUpdate();
  }

  private chatUpdate(): void {
    // Filtering comes before cutting, so lines of hidden channels do not use up the three places.
    this.latest = chatFacts.lines().filter(filterMessage).slice(-LINES);
    this.makeRoom();
    this.linesHtml.innerHTML = this.latest.map(htmlOf).join("<br/>");
    // What is too long pushes older lines out at the top.
    const { contextHeight } = this.linesHtml;
    // Read after the HTML is set, as the height depends on it. One line of 28 starts at 56; four
    // wrapped lines make 112 and start at -28, while the ground stops growing at 84.
    this.linesHtml.y = ROOM - contextHeight;
    this.groundImg.height = Math.min(ROOM, contextHeight) + this.height - ROOM;
  }

  private makeRoom(): void {
    this.visible = this.latest.length > 0 && !zhandouFacts.coversChat();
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

/**
 * Unknown channels are dropped; a funcId of 0 means that no function has to be open.
 */
function filterMessage([, channel]: ChatLine): boolean {
  const known = channels[channel];
  return known?.isPreviewed === true && (known.funcId === 0 || FuncOpenModel.instance.getFuncIsOpen(known.funcId));
}

import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { BlendCfg } from "../config/BlendCfg";
import { ChatModel } from "./ChatModel";
import { ChatUtil } from "./ChatUtil";
import { type ChatMessage, Kind } from "./messages";

const NAME = "#ffe9b8";

/** What was said, as rich text; an animated face is none. */
export function textOf([, content]: ChatMessage): string {
  const [, kind, id] = content;
  if (kind === Kind.phrase) return ChatModel.instance.chatFaceformatStr(BlendCfg.instance.chatMarkedWords[id] ?? "");
  return kind === Kind.face ? "" : ChatUtil.parseBroadcaset(content);
}

/** Who has said what, on one line. */
export function lineOf(message: ChatMessage): string {
  const [sender] = message;
  const text = textOf(message) || "[动画表情]";
  return sender?.[0] ? `${formatHtmlStrByColor(NAME, escapeHtml(sender[2]))}：${text}` : text;
}

/*
 * Lays out a system message as rich text on a stretched background. Neither has a height here,
 * since that depends on the text.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { ChatMessage } from "../messages";

export class SystemMessageItemUI extends layout(ItemRender<ChatMessage>, { width: 556, height: 50 }, [
  { type: "Image", var: "groundImg", skin: "chat/img_liaotian.png", sizeGrid: "8,8,8,8", x: 7, width: 541 },
  { type: "HTMLDivElement", var: "contentTxt", x: 15, y: 8, width: 525, mouseThrough: true },
]) {}

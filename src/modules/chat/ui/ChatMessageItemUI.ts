/*
 * Lays out one chat row with two forms of a message in the same place: commonBox with head, name
 * line, bubble, words and face, and specialBox for the system form. Neither is hidden here, so the
 * class that fills the row has to choose between them.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { ChatMessage } from "../messages";
import { SystemMessageItem } from "../SystemMessageItem";

/**
 * The parts of the name line have no x, and the bubble and words no width. They depend on the
 * message, so they must be placed and sized when the row is filled.
 */
export class ChatMessageItemUI extends layout(ItemRender<ChatMessage>, { width: 556, height: 130 }, [
  {
    type: "Box",
    var: "commonBox",
    width: 556,
    child: [
      { type: CompHead, var: "head", scaleX: 0.74, scaleY: 0.74, mouseEnabled: true },
      {
        type: "Box",
        var: "namebox",
        child: [
          { type: "Image", var: "sexImg", skin: "common/icon_lt_nan.png", y: 3, width: 26, height: 26 },
          { type: "Text", var: "nameTxt", y: 2, fontSize: 22, bold: true, color: "#ffe9b8" },
          { type: "Image", var: "titleImg", width: 106, height: 32 },
          {
            type: "Image",
            var: "shieldImg",
            skin: "chat/btn_liaotian_pingbi.png",
            y: 1,
            width: 30,
            height: 30,
            mouseEnabled: true,
          },
        ],
      },
      { type: "Image", var: "bgImg", skin: "chat/50001.png", sizeGrid: "34,26,22,34", y: 38 },
      { type: "HTMLDivElement", var: "wordsHtml", y: 50, mouseThrough: true },
      { type: "Box", var: "faceBox", y: 44, width: 98, height: 98 },
    ],
  },
  { type: SystemMessageItem, var: "specialBox" },
]) {}

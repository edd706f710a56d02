/*
 * Lays out the cell of a notice with its ground, icon, title and HTML text. Cell and ground have
 * no height here, because AnnouncementItem sets both once the text is measured.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Announcement } from "../messages";

export class AnnouncementItemUI extends layout(ItemRender<Announcement>, { width: 648 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 648,
  },
  { type: "Image", skin: "resources/icon/tab/btn_gonggao1.png", x: 20, y: 14, width: 44, height: 44 },
  { type: "Text", var: "nameTxt", x: 76, y: 22, width: 540, fontSize: 26, bold: true, color: "#ffd592" },
  { type: "HTMLDivElement", var: "contentTxt", x: 28, y: 70, width: 592, mouseThrough: true },
]) {}

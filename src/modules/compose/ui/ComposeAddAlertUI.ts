/*
 * Lays out the small pop-up for putting a piece in or taking it out: a one-column list with a
 * button for removal under it. It extends BaseView, not BaseDialog, and ComposeEquipAlertUI embeds
 * it as a child.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, dialogClose } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { ComposeAddItem } from "../ComposeAddItem";

/**
 * The tips box at y 130 overlaps the list, which spans 60 to 304, so both showing at once would
 * cover each other.
 */
export class ComposeAddAlertUI extends layout(BaseView, { width: 290, height: 401 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/tips_common_bg.png",
    sizeGrid: "85,50,53,50",
    width: 290,
    height: 401,
    mouseEnabled: true,
  },
  {
    type: "Text",
    text: "点击放入装备",
    langCode: 291001,
    y: 20,
    width: 290,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
  },
  { ...dialogClose, var: "awayBtn", x: 252, y: -14, width: 48, height: 48, mouseEnabled: true },
  {
    type: "List",
    var: "list",
    x: 26,
    y: 60,
    width: 240,
    height: 244,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: ComposeAddItem,
  },
  {
    type: "Box",
    var: "tips",
    x: 20,
    y: 130,
    child: [{ type: "HTMLDivElement", var: "tipsText", width: 250, height: 80 }],
  },
  { ...cinnabarButton, var: "deleteBtn", x: 65, y: 322, width: 160, height: 60, label: "卸下", langCode: 291002 },
]) {}

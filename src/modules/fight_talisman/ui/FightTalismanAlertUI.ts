/*
 * Lays out the talisman dialog: tabs, a picture, a list and the buy button at the bottom. Nodes
 * with a var are the ones that code reaches by name. The button and the owned text share the band
 * below the list, so showing both at once would draw one over the other.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPageTabList } from "../../widgets/CompPageTabList";
import { FightTalismanItem } from "../FightTalismanItem";

/**
 * Four rows of FightTalismanItemUI, 108 high with gaps of 8, take 456 of the list's 460.
 */
export class FightTalismanAlertUI extends layout(BaseDialog, { width: 680, height: 970 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: CompPageTabList, var: "tabs", x: 24, y: 84 },
  { type: "Image", var: "picture", x: 190, y: 152, width: 300, height: 220 },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 384,
    width: 601,
    height: 460,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: FightTalismanItem,
  },
  { ...goldButton, var: "buyBtn", x: 215, y: 864, width: 250 },
  {
    type: "Text",
    var: "ownedTxt",
    text: "已装配",
    y: 884,
    width: 680,
    align: "center",
    fontSize: 28,
    bold: true,
    color: "#2be45c",
  },
  { ...dialogHint, x: 140, bottom: -44, width: 400 },
]) {}

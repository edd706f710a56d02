/*
 * Lays out the settlement dialog: the floor reached, five reward slots and the list of places.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { teamText } from "../../teamBattle/ui/teamParts";
import { NineResultItem } from "../NineResultItem";

/**
 * The slots share a type and a height but get no x here, so whoever fills them has to place them
 * in the row.
 */
const slot = { type: BaseItem, y: 184 } as const;

/**
 * The floor number is anchored at its centre, so it stays centred on x 340 with one digit or two;
 * its sheet holds digits and nothing else. List cells of 68 with gaps of 2 let five rows fit into
 * 384.
 */
export class NineResultAlertUI extends layout(BaseDialog, { width: 640, height: 740 }, [
  { ...dialogFrame, width: 640, height: 740 },
  { ...dialogTitle, text: "楼兰结算", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { ...teamText, text: "到达层数", x: 170, y: 110, width: 120, fontSize: 26 },
  {
    type: "FontClip",
    var: "level_num",
    skin: "common/zi_shengli_shuzi.png",
    sheet: "0123456789",
    x: 340,
    y: 126,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  { ...teamText, text: "层", x: 390, y: 110, width: 40, fontSize: 26 },
  { ...slot, var: "item1" },
  { ...slot, var: "item2" },
  { ...slot, var: "item3" },
  { ...slot, var: "item4" },
  { ...slot, var: "item5" },
  {
    type: "List",
    var: "list",
    x: 39,
    y: 320,
    width: 562,
    height: 384,
    repeatX: 1,
    spaceY: 2,
    vScrollBarSkin: "",
    cell: NineResultItem,
  },
  { ...dialogHint, x: 120, y: 760, width: 400 },
]) {}

/*
 * Lays out the dialog in which a message is chosen, with a list between the shared dialog parts.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { HallOfFameMarkedWordsItem } from "../HallOfFameMarkedWordsItem";

/**
 * The height of 424 shows exactly six rows: 6 * 64 plus five gaps of 8.
 */
export class HallOfFameMarkedWordsViewUI extends layout(BaseDialog, { width: 600, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "选择留言", x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  {
    type: CustomList,
    var: "list",
    x: 40,
    y: 104,
    width: 520,
    height: 424,
    itemRender: HallOfFameMarkedWordsItem,
    spaceY: 8,
  },
  { ...dialogHint, x: 100, bottom: -44, width: 400 },
]) {}

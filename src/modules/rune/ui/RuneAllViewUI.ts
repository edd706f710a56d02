import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { runeBar } from "./parts";

/** All runes by the floors that unlock them. */
export class RuneAllViewUI extends layout(BaseDialog, { width: 660, height: 920 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: CustomList, var: "layerList", x: 26, y: 88, width: 608, height: 690 },
  { ...runeBar, x: 130, y: 796 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}

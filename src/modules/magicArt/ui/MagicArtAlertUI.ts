/*
 * Lays out a dialog telling the player that learned arts can be trained and that rebirth lifts
 * their cap.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Of the entries written out here, goBtn alone is given a name. Keys after a spread replace those
 * of the shared part, so they must stay behind it.
 */
export class MagicArtAlertUI extends layout(BaseDialog, { width: 640, height: 480 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "秘术传承", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: "Image", skin: "magic_art/img_xianshu_lunpan.png", x: 240, y: 92, width: 160, height: 160 },
  {
    type: "Text",
    text: "习得的绝学可用真气修炼，转生后还能突破上限。",
    x: 70,
    y: 276,
    width: 500,
    align: "center",
    fontSize: 24,
    leading: 10,
    wordWrap: true,
    color: "#b8bfc9",
  },
  { ...goldButton, var: "goBtn", label: "前往修炼", x: 220, y: 370 },
  { ...dialogHint, x: 120, bottom: -44, width: 400 },
]) {}

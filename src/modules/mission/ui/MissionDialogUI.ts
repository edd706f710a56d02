/*
 * Lays out the dialog of the next gate from top to bottom: place, name, waves, rewards and two
 * buttons. MissionDialog fills the named parts, so a changed var breaks it; autoBtn has no label
 * here because update sets it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const heading = { type: "Text", width: 620, align: "center", fontSize: 24, color: "#ffd592" } as const;

/**
 * Later parts cover earlier ones: the dark strip from y 246 to 310 lies over the lower end of the
 * picture and carries the name. The width of waveBar, 392, is also what MissionDialog hands to its
 * progress bar.
 */
export class MissionDialogUI extends layout(BaseDialog, { width: 660, height: 700 }, [
  { ...dialogFrame, width: 660, height: 700 },
  { ...dialogTitle, text: "探墓", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  {
    type: "Image",
    var: "placeImg",
    skin: "resources/batch_image/gate_tomb.jpg",
    x: 24,
    y: 100,
    width: 612,
    height: 210,
  },
  { type: "Image", skin: "common/img_tongling_heidi1.png", x: 24, y: 246, width: 612, height: 64 },
  {
    type: "Text",
    var: "nameTxt",
    x: 24,
    y: 256,
    width: 612,
    align: "center",
    fontSize: 30,
    bold: true,
    color: "#fff3d6",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...heading, var: "waveTxt", x: 20, y: 334 },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "0,12,0,12",
    x: 130,
    y: 372,
    width: 400,
    height: 26,
  },
  {
    type: "Image",
    var: "waveBar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "0,10,0,10",
    x: 134,
    y: 376,
    width: 392,
    height: 18,
  },
  { ...heading, text: "通关奖励", x: 20, y: 418 },
  { type: "Box", var: "itemBox", x: 0, y: 458, width: 660, height: 120 },
  { ...jadeButton, var: "autoBtn", x: 104, y: 600 },
  { ...goldButton, var: "goBtn", label: "挑战", x: 356, y: 600 },
  { ...dialogHint, x: 130, y: 716, width: 400 },
]) {}

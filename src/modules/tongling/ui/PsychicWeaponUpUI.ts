/*
 * Lays out a dialog with two tabs over one shared area. The first tab belongs to growBox, which
 * holds the model, attributes, cost and upgrade button; the second belongs to the list, whose
 * cells are ArtefactTrial rows. The list starts hidden, and PsychicWeaponUpDialog then shows one
 * of the two by the chosen tab. Within growBox, the cost slot and button share their place with
 * maxImg, which takes over at the full level.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";
import { CostSlot } from "../../widgets/CostSlot";
import { ArtefactTrial } from "../weapon/ArtefactTrial";

/**
 * The dialog and its frame must have the same size, so both read it here. The closing hint hangs
 * from HEIGHT too: 930 + 16 puts it at y 946, under the frame.
 */
const [WIDTH, HEIGHT] = [661, 930];
const text = { type: "Text", fontSize: 24, color: "#ffffff" } as const;
/**
 * The attribute lines differ in y alone, 36 apart; x and width are fixed here so that they stay
 * aligned.
 */
const line = { ...text, x: 90, width: 480 } as const;

/** Raises an artefact, and leads to the trials that allow it. */
export class PsychicWeaponUpUI extends layout(BaseDialog, { width: WIDTH, height: HEIGHT }, [
  { ...dialogFrame, width: WIDTH, height: HEIGHT },
  { ...dialogTitle, x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  {
    ...pageTab,
    var: "btn1",
    label: "升级",
    x: 168,
    y: 92,
    child: [{ ...redDot, var: "upDot", x: 134, y: -8 }],
  },
  {
    ...pageTab,
    var: "btn2",
    label: "切磋",
    x: 340,
    y: 92,
    child: [{ ...redDot, var: "trialDot", x: 134, y: -8 }],
  },
  {
    type: "Box",
    var: "growBox",
    child: [
      {
        type: "Image",
        skin: "cizhoutianshen/bg_tianshen_shenqibg.png",
        x: 50,
        y: 166,
        width: 561,
        height: 374,
      },
      { type: "Box", var: "bg", x: 150, y: 170, width: 360, height: 360, mouseEnabled: false },
      {
        ...text,
        var: "lvTex",
        x: 74,
        y: 184,
        width: 160,
        fontSize: 34,
        bold: true,
        color: "#fff3b4",
        stroke: 4,
        strokeColor: "#3b2410",
      },
      { ...jadeButton, var: "maxBtn", label: "满阶预览", labelSize: 22, x: 464, y: 182, width: 130, height: 50 },
      { ...jadeButton, var: "allBtn", label: "阵位属性", labelSize: 22, x: 464, y: 242, width: 130, height: 50 },
      { type: CompPower, var: "compPower", centerX: 66, y: 552 },
      { ...line, var: "attr1", y: 632 },
      { ...line, var: "attr2", y: 668 },
      { ...text, var: "limitTxt", x: 60, y: 708, width: 541, align: "center", fontSize: 20, color: "#b8bfc9" },
      { type: CostSlot, var: "item", x: 150, y: 744 },
      {
        ...goldButton,
        var: "upBtn",
        label: "升级",
        x: 320,
        y: 764,
        child: [{ ...redDot, var: "btnDot", x: 182, y: -8 }],
      },
      {
        type: "Image",
        var: "maxImg",
        skin: "common/img_common_yimanjie.png",
        x: 250,
        y: 756,
        width: 160,
        height: 90,
        visible: false,
      },
    ],
  },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 170,
    width: 581,
    height: 716,
    spaceY: 4,
    vScrollBarSkin: "",
    selectEnable: true,
    cell: ArtefactTrial,
    visible: false,
  },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: HEIGHT + 16, width: 400 },
]) {}

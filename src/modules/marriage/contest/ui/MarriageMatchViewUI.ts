/*
 * Lays out the dialog of the search for opponents: the couple on the left, two rolling windows on
 * the right, and a line for the state below. Each window holds a strip that TargetHeadForMatch can
 * move, with the first head known by its var and the second by its name.
 */
import { layout } from "../../../../engine/layout/layout";
import { dialogFrame, dialogTitle } from "../../../common/ui/dialogParts";
import { BaseDialog } from "../../../core/BaseDialog";
import { CompHead } from "../../../widgets/CompHead";

/**
 * The number places a window and names its parts: window 2 sits 184 lower, at 314.
 */
const ROLLS = [1, 2] as const;
const text = {
  type: "Text",
  width: 170,
  align: "center",
  fontSize: 22,
  color: "#ffffff",
  stroke: 2,
  strokeColor: "#1c1310",
} as const;
const power = { ...text, fontSize: 20, color: "#ffd592" } as const;
const frame = { type: "Image", skin: "common/icon_common_headquality.png", width: 93, height: 93 } as const;
/**
 * An inset of 6 centres the 81 pixel icon in the 93 pixel frame, which is drawn after it and so
 * lies on top.
 */
const icon = { type: "Image", x: 6, width: 81, height: 81 } as const;

/**
 * Take care with headIcon2 and headBg2: as vars they are the first head of window 2, as names they
 * are the second head inside either strip. The strip is 279 high, three cells of 93, because the
 * first head moves to the third cell during a roll.
 */
export class MarriageMatchViewUI extends layout(BaseDialog, { width: 700, height: 560 }, [
  { ...dialogFrame, width: 700, height: 560 },
  { ...dialogTitle, text: "情缘切磋", x: 150, width: 400 },
  { type: "Image", skin: "qingyuan/img_qingyuan_vs.png", x: 270, y: 210, width: 160, height: 160 },
  { type: CompHead, var: "head1", x: 76, y: 126, scaleX: 0.9, scaleY: 0.9 },
  { ...text, var: "name1", x: 40, y: 236 },
  { ...power, var: "fight1", x: 40, y: 264 },
  { type: CompHead, var: "head2", x: 76, y: 310, scaleX: 0.9, scaleY: 0.9 },
  { ...text, var: "name2", x: 40, y: 420 },
  { ...power, var: "fight2", x: 40, y: 448 },
  // Behind each window two heads roll by.
  ...ROLLS.map(
    (i) =>
      ({
        type: "Box",
        var: `window${i}`,
        x: 529,
        y: 130 + (i - 1) * 184,
        width: 93,
        height: 93,
        child: [
          {
            type: "Box",
            var: `roll${i}`,
            width: 93,
            height: 279,
            child: [
              { ...icon, var: `headIcon${i}`, y: 6 },
              { ...frame, var: `headBg${i}` },
              { ...icon, name: "headIcon2", skin: "resources/icon/head/2.png", y: 99 },
              { ...frame, name: "headBg2", y: 93 },
            ],
          },
        ],
      }) as const,
  ),
  { ...text, var: "foe1", x: 490, y: 236 },
  { ...power, var: "foeFight1", x: 490, y: 264 },
  { ...text, var: "foe2", x: 490, y: 420 },
  { ...power, var: "foeFight2", x: 490, y: 448 },
  { ...text, var: "stateTxt", x: 50, y: 500, width: 600, fontSize: 24, color: "#2be45c" },
]) {}

/*
 * Arranges the dialog for a new rank: a picture over a turning light, two name plaques with an
 * arrow between them, and a framed box with two columns of text. It holds layout only; the named
 * parts are there for a subclass to fill.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TurningLight } from "../../widgets/TurningLight";

/**
 * Both plaques share row and size and differ only in name and x.
 */
const plaque = { type: "Image", y: 404, width: 230, height: 64 } as const;
/**
 * Numbers the text pairs from 1, as in nameTex1 and curTex1. Lines are 48 apart, so they stand at
 * y 494, 542, 590 and 638.
 */
const LINES = [1, 2, 3, 4] as const;

export class MagicPositionAlertUI extends layout(BaseDialog, { width: 720, height: 900 }, [
  { type: TurningLight, x: 360, y: 290 },
  { type: "Image", var: "rankImg", x: 240, y: 180, width: 240, height: 190 },
  { type: "Image", skin: "job_position/font_fenghao_jinsheng.png", x: 160, y: 50, width: 400, height: 100 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 50,
    y: 386,
    width: 620,
    height: 320,
  },
  { ...plaque, var: "nameImg1", x: 76 },
  { type: "Image", skin: "common/icon_common_jiantou2.png", x: 341, y: 418, width: 38, height: 36 },
  { ...plaque, var: "nameImg2", x: 414 },
  ...LINES.map(
    (i) =>
      ({
        type: "Text",
        var: `nameTex${i}`,
        x: 190,
        y: 494 + (i - 1) * 48,
        width: 160,
        fontSize: 26,
        color: "#b8bfc9",
      }) as const,
  ),
  ...LINES.map(
    (i) =>
      ({
        type: "Text",
        var: `curTex${i}`,
        x: 390,
        y: 494 + (i - 1) * 48,
        width: 160,
        fontSize: 26,
        color: "#2be45c",
      }) as const,
  ),
  { ...dialogHint, x: 160, y: 740, width: 400 },
]) {}

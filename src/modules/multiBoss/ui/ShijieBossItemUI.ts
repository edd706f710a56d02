import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

const cell = { type: "Image", skin: "zongzi/icon_zongzi_dengji.png", width: 113, height: 100 } as const;
const numeral = { type: "Image", x: 11, y: 28, width: 91, height: 44 } as const;

/** A layer of bosses, named by a picture that its user sets: the era, or the number of the floor. */
export class ShijieBossItemUI extends layout(ItemRender<BossLayer>, { width: 113, height: 100 }, [
  {
    ...cell,
    var: "iconImg",
    child: [{ ...numeral, var: "icon_jieshu", skin: "zongzi/icon_zongzi_dengji0.png" }],
  },
  {
    ...cell,
    var: "selectedImg",
    skin: "zongzi/icon_zongzi_dengjixz.png",
    visible: false,
    child: [{ ...numeral, var: "icon_jieshu_huang", skin: "zongzi/icon_zongzi_dengjixz0.png" }],
  },
  {
    ...cell,
    var: "grayImg",
    gray: true,
    visible: false,
    child: [
      { ...numeral, var: "icon_jieshu_hui", skin: "zongzi/icon_zongzi_dengji0.png" },
      { type: "Image", skin: "common/icon_common_zjmsuo.png", x: 6, y: 64, width: 26, height: 32 },
    ],
  },
  { type: "Image", var: "imgMapType", x: 113, width: 38, height: 38, anchorX: 1, mouseEnabled: false },
]) {}

/** What the rows of all tables of bosses have that make layers. */
export interface BossLayer {
  readonly mapId: number;
}

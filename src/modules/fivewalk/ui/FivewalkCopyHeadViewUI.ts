import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Position } from "../messages";
import { outlined } from "./realmParts";

/** One of the team, with the life that he has left. */
export class FivewalkCopyHeadViewUI extends layout(ItemRender<Position>, { width: 236, height: 66 }, [
  { type: "Image", skin: "common/img_common_heidi.png", x: 40, y: 4, width: 190, height: 58 },
  { type: CompHead, var: "compHead", scaleX: 0.58, scaleY: 0.58 },
  { ...outlined, var: "nameTex", x: 74, y: 2, width: 150, fontSize: 20 },
  {
    type: "Image",
    skin: "zhujiemian/pro_zhandou_bg.png",
    sizeGrid: "10,14,10,14",
    x: 72,
    y: 36,
    width: 100,
    height: 20,
  },
  {
    type: "Image",
    var: "hpImg",
    skin: "zhujiemian/pro_zhandou_xuetiao4.png",
    sizeGrid: "8,12,8,12",
    x: 75,
    y: 39,
    width: 94,
    height: 14,
  },
]) {}

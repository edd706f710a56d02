/*
 * Lays out two search buttons side by side, one for players and one for monsters.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { teamText } from "../../teamBattle/ui/teamParts";

/**
 * The type parameters keep the name as a literal type instead of a plain string. The whole box
 * takes the taps, picture and label included.
 */
const seek = <V extends string, S extends string, T extends string, X extends number>(
  name: V,
  skin: S,
  text: T,
  x: X,
) =>
  ({
    type: "Box",
    var: name,
    x,
    width: 108,
    height: 129,
    mouseEnabled: true,
    child: [
      { type: "Image", skin, width: 108, height: 108 },
      { type: "Image", skin: "common/img_suixing_heidi2.png", y: 96, width: 108, height: 32 },
      { ...teamText, text, y: 95, width: 108, align: "center", color: "#ffffff" },
    ],
  }) as const;

/**
 * The second button starts at 158 and is 108 wide, which gives the total width of 266.
 */
export class NineRBViewUI extends layout(BaseView, { width: 266, height: 129 }, [
  seek("sousuowanjia", "shekuangzhengduo/icon_shekuang_gongjiwanjia.png", "搜索玩家", 0),
  seek("sousuozongzi", "shekuangzhengduo/icon_shekuang_gongjiguaiwu.png", "搜索粽子", 158),
]) {}

/*
 * Lays out a column of two token boxes, `item2` on top and `item1` below it, with `noTex` across
 * both. That text is 24 wide at font size 20 and wraps, so its characters stand one below the
 * other.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { outlined } from "./realmParts";

/**
 * `icon` and `name` occur in both tokens, so they carry a `name` instead of a `var` and have to be
 * looked up inside their own box.
 */
const token = <V extends "item1" | "item2", Y extends number>(name: V, y: Y) =>
  ({
    type: "Box",
    var: name,
    y,
    width: 89,
    height: 84,
    child: [
      {
        type: "Image",
        skin: "wuxinghuanjing/img_wxhj_lingdi.png",
        x: 8,
        width: 92,
        height: 92,
        scaleX: 0.8,
        scaleY: 0.8,
        child: [{ type: "Image", name: "icon", x: 9, y: 9, width: 74, height: 74 }],
      },
      { ...outlined, name: "name", text: "离火令", langCode: 1197001, y: 62, width: 89, align: "center", fontSize: 18 },
    ],
  }) as const;

/** The tokens of an altar, one below the other. */
export class FivewalkGatherItemUI extends layout(BaseView, { width: 89, height: 190 }, [
  token("item2", 0),
  token("item1", 96),
  {
    ...outlined,
    var: "noTex",
    text: "暂无五行令",
    langCode: 1197002,
    x: 34,
    y: 20,
    width: 24,
    height: 150,
    wordWrap: true,
    fontSize: 20,
    color: "#b8bfc9",
  },
]) {}

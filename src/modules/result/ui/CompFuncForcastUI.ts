/*
 * Lays out a title and below it one row of functions, each a picture over its label. The cell is
 * described in place, and its parts have names instead of vars, because every copy of the cell has
 * its own.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompTitleItem } from "../comp/CompTitleItem";

export class CompFuncForcastUI extends layout(BaseView, { width: 720, height: 184 }, [
  { type: CompTitleItem, var: "txtTitle" },
  {
    type: "List",
    var: "list",
    y: 58,
    height: 118,
    spaceX: 24,
    repeatY: 1,
    child: [
      {
        type: "Box",
        name: "render",
        width: 100,
        height: 118,
        child: [
          { type: "Image", name: "imgFunc", x: 16, width: 68, height: 68 },
          {
            type: "Text",
            name: "lblFunc",
            y: 70,
            width: 100,
            align: "center",
            fontSize: 18,
            leading: 4,
            color: "#b8bfc9",
          },
        ],
      },
    ],
  },
]) {}

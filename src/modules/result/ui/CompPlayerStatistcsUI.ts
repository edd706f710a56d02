import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { AtlasImage } from "../../widgets/AtlasImage";
import { CompHead } from "../../widgets/CompHead";
import { CompTitleItem } from "../comp/CompTitleItem";

/** One row of those who have fought. */
export class CompPlayerStatistcsUI extends layout(BaseView, { width: 720, height: 222 }, [
  { type: CompTitleItem, var: "compTitle" },
  {
    type: "List",
    var: "list",
    y: 62,
    height: 150,
    repeatY: 1,
    hScrollBarSkin: "",
    child: [
      {
        type: "Box",
        name: "render",
        width: 200,
        height: 150,
        child: [
          { type: CompHead, name: "compHead", x: 56, scaleX: 0.8, scaleY: 0.8 },
          { type: AtlasImage, name: "imgMvp", x: 128, scaleX: 0.64, scaleY: 0.64 },
          { type: "HTMLDivElement", name: "txtDesc", y: 96, width: 200, height: 42, mouseEnabled: false },
        ],
      },
    ],
  },
]) {}

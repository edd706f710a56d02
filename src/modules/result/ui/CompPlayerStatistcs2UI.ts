import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";
import { CompTitleItem } from "../comp/CompTitleItem";

/** One line for each who has fought. */
export class CompPlayerStatistcs2UI extends layout(BaseView, { width: 720, height: 162 }, [
  { type: CompTitleItem, var: "compTitle" },
  {
    type: "List",
    var: "list",
    x: 78,
    y: 62,
    width: 564,
    spaceY: 5,
    repeatX: 1,
    child: [
      {
        type: "Box",
        name: "render",
        width: 564,
        height: 100,
        child: [
          { type: CompHead, name: "compHead", x: 8, y: 4, scaleX: 0.8, scaleY: 0.8 },
          { type: "HTMLDivElement", name: "txtDesc", x: 112, y: 12, width: 409, height: 80, mouseEnabled: false },
          {
            type: "Image",
            name: "likeBtn",
            skin: "common/btn_wsj_dianzan1.png",
            x: 508,
            y: 26,
            width: 48,
            height: 48,
            visible: false,
          },
          { type: "Image", skin: "common/img_tips_fengexian.png", y: 97, width: 564, height: 3 },
        ],
      },
    ],
  },
]) {}

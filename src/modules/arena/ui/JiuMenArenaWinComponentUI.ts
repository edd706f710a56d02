/*
 * Lays out the same result as a bare 720 by 180 view without frame, rewards or button, for
 * embedding in something else. Its arrow is an `AtlasImage` that names its own atlas, so it
 * doesn't count on an arena window having loaded the picture before.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { AtlasImage } from "../../widgets/AtlasImage";

/** The result also comes to who has opened no window of the arena since his login. */
const ATLAS = "res/atlas/arena.atlas";
const text = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
const value = { ...text, bold: true, color: "#ffd592" } as const;
/**
 * Spans the full width of the view, so centred lines need no x.
 */
const middle = { ...text, width: 720, align: "center" } as const;

export class JiuMenArenaWinComponentUI extends layout(BaseView, { width: 720, height: 180 }, [
  { ...middle, var: "changeTxt", text: "您挑战的对手与您实力差距较大，已快速战斗胜利。", y: 8, fontSize: 22 },
  { ...text, text: "当前排名：", x: 150, y: 56 },
  { ...value, var: "curRankTxt", x: 270, y: 56 },
  { ...text, text: "历史最高：", x: 390, y: 56 },
  { ...value, var: "maxRankTxt", x: 510, y: 56 },
  {
    type: AtlasImage,
    var: "upImg",
    atlas: ATLAS,
    skin: "arena/icon_arena_shangsheng.png",
    x: 270,
    y: 94,
    width: 26,
    height: 30,
  },
  { ...value, var: "changeRankTxt", x: 304, y: 96, color: "#2be45c" },
  { ...middle, text: "历史最高排名提升有大量绑钻奖励哦~", y: 138, fontSize: 20 },
]) {}

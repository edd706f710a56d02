/*
 * Draws posters of activities, the stamps for open and not yet open, and a newspaper whose issues
 * come from one table. Posters and issue pictures share one painter: a scene cut to a stepped
 * frame, darkened, lit in one colour and given a sign. For the paper, found[1] picks the issue,
 * and the title, picture and text drawings each take their own fields from it.
 */
import type { Draw, Drawings } from "../ui/drawing";
import { tabIcon } from "../ui/growthLine";
import { type IconName, icon } from "../ui/icons";
import { banner, say } from "../ui/lettering";
import { stamp } from "../ui/marks";
import { apart, at, box, fade, glow, type Pen, paint, rim, shape, stepped, trace, write } from "../ui/paint";
import { cinnabar, dusk, ink } from "../ui/palette";
import { paper } from "../ui/panels";
import { type PlaceName, scene } from "../ui/scenery";

/** A place in the light of what waits there. */
function poster(pen: Pen, w: number, h: number, place: PlaceName, light: string, sign: IconName): void {
  const frame = stepped(3, 3, w - 6, h - 6, 14);
  apart(pen, () => {
    pen.clip(frame);
    scene(pen, w, h, place);
    paint(pen, box(0, 0, w, h), [fade(ink, 0.05), fade(ink, 0.55)]);
    glow(pen, w * 0.5, h * 0.42, h * 0.62, light, 0.5);
    // The sign is a square of 0.54 of the height, centred by taking off half of that, 0.27. At a
    // height of 100 it runs from 10 to 64, just above the banner of an activity, which starts at
    // 66.
    at(pen, w / 2 - h * 0.27, h * 0.1, () => icon(pen, h * 0.54, h * 0.54, sign));
  });
  // Drawn last so that the rim lies over the edge of the clipped picture.
  rim(pen, frame, 5);
}

const activity = (text: string, place: PlaceName, light: string, sign: IconName): Draw => (pen, w, h) => {
  poster(pen, w, h, place, light, sign);
  at(pen, 0, h * 0.66, () => banner(pen, w, h * 0.28, text));
};

/** What each issue of the paper tells: its headline, where it happens, what it turns on, and the news in three lines. */
const issues: Readonly<Record<string, readonly [title: string, place: PlaceName, sign: IconName, lines: readonly string[]]>> = {
  valley: ["青铜谷开山", "gorge", "gate", ["谷口石门昨夜自开，三百年无人得入。", "各路好手云集，先闯关者先得宝。", "本刊提醒：灯油与干粮，一样不能少。"]],
  partner: ["招募同道", "nightMarket", "friends", ["一人探墓，胆气再壮也有背后。", "鬼市茶棚里，正有高手待价而沽。", "带上伙伴，凶物见了也绕道走。"]],
  tower: ["通天塔争锋", "skyPalace", "trophy", ["塔高百层，层层有守关之将。", "昨日榜首只剩一口气，仍不肯下塔。", "今日留名者，明日人人识得。"]],
  bosses: ["石狮睁眼", "desertRuins", "beast", ["鸣沙之下传来吼声，商队连夜改道。", "击倒它的人，人人有份。", "独行危险，请与他人同往。"]],
  treasure: ["天降宝棺", "bronzeHall", "chest", ["金棺玉椁破云而下，半个时辰一回。", "先到先得，手慢者只剩棺材板。", "开棺须静心，旁人或许正盯着你。"]],
  dream: ["云梦秘境", "undergroundLake", "pearl", ["雾气半个时辰一散，只散一刻。", "秘境之主各据一方，夺其归属者得宝。", "雾合之前，务必离开。"]],
  estate: ["仙府落成", "bambooMonastery", "house", ["药圃、丹炉、灵兽，一应俱全。", "主人外出探墓，府中日夜不停工。", "回家看看，总有惊喜。"]],
};

/**
 * An unknown or absent name falls back to an empty title, a tomb, a scroll and no lines, so
 * callers get a whole tuple and the text drawing writes nothing.
 */
const issueOf = (found: readonly string[]) => issues[found[1] ?? ""] ?? (["", "tomb", "scroll", []] as const);

/** Old paper whose lower edge has been torn off. */
function torn(pen: Pen, w: number, h: number): void {
  // The path runs back from right to left in 28 steps. Even points lie at 0.8 of the height, odd
  // ones between 0.35 and 0.67: point 1 gives 7 % 5 = 2, so 0.51. Nothing here is random, so the
  // tear keeps its shape from one drawing to the next.
  const steps = Array.from({ length: 29 }, (_, i) => `L${w * (1 - i / 28)} ${h * (i % 2 ? 0.35 + ((i * 7) % 5) * 0.08 : 0.8)}`);
  paint(pen, shape(`M0 ${h}L${w} ${h}${steps.join("")}Z`), "#e8d6ae");
}

export default {
  "resources/icon/activity/baozang": activity("天降宝藏", "bronzeHall", "#ffd66b", "chest"),
  "resources/icon/activity/yunmeng": activity("云梦秘境", "undergroundLake", "#8ff3ff", "pearl"),
  "resources/icon/activity/zongdu": activity("九龙总督", "skyPalace", "#ffd66b", "crown"),
  "resources/icon/activity/xianfu": activity("仙府奇遇", "bambooMonastery", "#ffe9b8", "house"),
  "resources/icon/tab/btn_huodong*": (pen, w, h) => tabIcon(pen, w, h, "drum"),
  "huodongtixing/img_xshd_yikaiqi": (pen, w, h) => stamp(pen, w, h, "已开启", cinnabar),
  "huodongtixing/img_xshd_weikaiqi": (pen, w, h) => stamp(pen, w, h, "未开启", dusk),
  "lanyuanhuodong/bg_lanyuan_bg": (pen, w, h) => {
    at(pen, 30, 20, () => paper(pen, w - 60, h - 40));
    at(pen, 62, 44, () => banner(pen, w - 124, 46, "摸 金 快 报", "fire"));
    trace(pen, shape(`M70 ${h * 0.112}H${w - 70}M70 ${h * 0.268}H${w - 70}`), "#8a5a2c", 2);
  },
  "lanyuanhuodong/img_lanyuan_posun": torn,
  "lanyuanhuodong/btn_lanyuan_qianwang": (pen, w, h) => {
    const frame = stepped(3, 3, w - 6, h - 6, 12);
    paint(pen, frame, [cinnabar.light, cinnabar.base, cinnabar.dark]);
    rim(pen, frame, 4);
    say(pen, "button", "前去一探", w / 2, h / 2, { align: "center", size: 30 });
  },
  "resources/icon/greattombraider/title_*": (pen, w, h, found) => banner(pen, w, h, issueOf(found)[0], "fire"),
  "resources/icon/greattombraider/pic_*": (pen, w, h, found) => poster(pen, w, h, issueOf(found)[1], "#ffd48a", issueOf(found)[2]),
  "resources/icon/greattombraider/txt_*": (pen, w, h, found) => {
    const lines = issueOf(found)[3];
    // Each line stands in the middle of its third: at a height of 120 they lie at 20, 60 and 100.
    for (const [i, line] of lines.entries()) write(pen, line, 10, (h / 3) * (i + 0.5), { size: 27, fill: "#4a2f16", maxWidth: w - 20 });
  },
} satisfies Drawings;

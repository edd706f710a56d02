import { writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { filling, track } from "./bars";
import { back, button, plus, tab } from "./buttons";
import { functionIcon } from "./drawing";
import { figure } from "./figures/named";
import { type IconName, icon } from "./icons";
import { banner, cast, engraved, say } from "./lettering";
import { logo } from "./logo";
import { checkBox, duty, grade, honour, redDot, ribbon, starMark } from "./marks";
import { apart, at, box, type Canvas, disc, fade, glow, type Pen, paint, picture, rim, shape, trace } from "./paint";
import { bronze, cinnabar, gold, ink, jade, lacquer, type Material, quality, textColour, tintedQuality } from "./palette";
import { flourish, halo, inset, navigation, page, plaque, result, row, strip } from "./panels";
import { scene, tombGate } from "./scenery";
import { chosen, headFrame, slot } from "./slots";

type Part = (pen: Pen, w: number, h: number) => void;

const put = (pen: Pen, x: number, y: number, w: number, h: number, part: Part): void =>
  at(pen, x, y, () => part(pen, w, h));

const centre = { align: "center" } as const;

function labelled(pen: Pen, x: number, y: number, w: number, h: number, text: string, m: Material = gold): void {
  put(pen, x, y, w, h, (p) => button(p, w, h, m));
  say(pen, m === gold ? "buttonOnGold" : "button", text, x + w / 2, y + h / 2 - 3, { align: "center", maxWidth: w - 24 });
}

function dotAt(pen: Pen, x: number, y: number): void {
  put(pen, x - 13, y - 13, 26, 26, (p) => redDot(p, 26, 26));
}

// ---- login

const notices = [
  "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。",
  "适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。",
  "本网络游戏适合12周岁以上用户使用，请您确定已如实进行实名注册",
  "为了您的健康，请合理控制游戏时间",
];

export const login = (): Canvas =>
  picture(720, 1280, (pen) => {
    tombGate(pen);
    put(pen, 30, 44, 660, 284, (p, w, h) => logo(p, w, h));
    ([["horn", "公告"], ["chat", "客服"], ["gear", "修复"]] as const).forEach(([name, text], i) => {
      put(pen, 632, 336 + i * 98, 68, 68, (p, w, h) => functionIcon(p, w, h, name));
      say(pen, "badge", text, 666, 414 + i * 98, centre);
    });
    put(pen, 130, 984, 460, 58, (p, w, h) => plaque(p, w, h, lacquer));
    put(pen, 172, 1001, 22, 22, (p, w, h) => redDot(p, w, h, jade));
    say(pen, "strong", "S128  青铜古门", 206, 1013);
    say(pen, "note", "点击换区", 548, 1013, { align: "right", fill: textColour.accent });
    put(pen, 210, 1054, 300, 86, (p, w, h) => button(p, w, h));
    engraved(pen, "进入游戏", 360, 1094, 42);
    put(pen, 128, 1152, 28, 28, (p, w, h) => checkBox(p, w, h, true));
    say(pen, "note", "我已详细阅读并同意", 166, 1166, { fill: textColour.strong });
    say(pen, "note", "《用户协议》《隐私政策》", 350, 1166, { fill: textColour.accent });
    notices.forEach((text, i) => say(pen, "note", text, 360, 1200 + i * 21, { align: "center", size: 16, line: fade(ink, 0.8), lineWidth: 3 }));
  });

// ---- main screen

function purse(pen: Pen, x: number, y: number, name: IconName, amount: string): void {
  const pill = box(12, 2, 148, 30, 15);
  put(pen, x, y, 162, 34, (p) => {
    paint(p, pill, fade(ink, 0.72));
    trace(p, pill, bronze.base, 1.5);
    put(p, 130, 4, 26, 26, plus);
  });
  put(pen, x - 4, y - 4, 42, 42, (p, w, h) => icon(p, w, h, name));
  say(pen, "strong", amount, x + 84, y + 17, { size: 20, align: "center" });
}

function activity(pen: Pen, x: number, y: number, name: IconName, text: string, dot = false): void {
  put(pen, x, y, 72, 72, (p, w, h) => functionIcon(p, w, h, name));
  say(pen, "badge", text, x + 36, y + 74, centre);
  if (dot) dotAt(pen, x + 62, y + 10);
}

function head(pen: Pen): void {
  put(pen, 0, 0, 720, 118, (p, w, h) => paint(p, box(0, 0, w, h), [fade(ink, 0.88), fade(ink, 0)]));
  apart(pen, () => {
    pen.clip(disc(64, 64, 48));
    put(pen, 14, 14, 100, 100, (p, w, h) => figure(p, w, h, "head/woman-swordsman-young-q4"));
  });
  put(pen, 8, 8, 112, 112, (p, w, h) => headFrame(p, w, h, 4));
  put(pen, 34, 100, 60, 28, (p, w, h) => plaque(p, w, h));
  say(pen, "badge", "128", 64, 114, centre);
  say(pen, "strong", "云中拾玉", 130, 28, { line: textColour.outline, lineWidth: 4 });
  put(pen, 240, 10, 92, 36, (p, w, h) => honour(p, w, h, "VIP8"));
  put(pen, 126, 48, 210, 38, (p, w, h) => strip(p, w, h));
  cast(pen, "战力", 160, 67, 24);
  cast(pen, "3862.5万", 256, 67, 27, "fire", 130);
  const money = [["coin", "86.4万"], ["ingot", "12880"], ["tear", "41.2万"], ["jade", "3260"]] as const;
  money.forEach(([name, amount], i) => purse(pen, 362 + (i % 2) * 176, 14 + Math.floor(i / 2) * 44, name, amount));
}

function gateProgress(pen: Pen): void {
  put(pen, 130, 908, 460, 78, (p, w, h) => strip(p, w, h));
  say(pen, "heading", "第128关 · 青铜甬道", 360, 926, { align: "center", line: textColour.outline, lineWidth: 4 });
  put(pen, 190, 946, 340, 26, (p, w, h) => {
    track(p, w, h);
    filling(p, w * 0.72, h);
  });
  say(pen, "badge", "36/50", 360, 959, centre);
  put(pen, 552, 884, 100, 100, (p, w, h) => functionIcon(p, w, h, "beast"));
  cast(pen, "挑战", 602, 974, 28, "fire");
}

function taskLine(pen: Pen): void {
  put(pen, 14, 800, 410, 76, (p, w, h) => row(p, w, h));
  put(pen, 20, 806, 62, 62, (p, w, h) => icon(p, w, h, "scroll"));
  say(pen, "heading", "【主线】寻找失落的玉琮", 90, 824, { size: 22 });
  say(pen, "note", "击败墓道守卫", 90, 853, { fill: textColour.strong });
  say(pen, "note", "7/10", 222, 853, { fill: textColour.good, weight: 700 });
  put(pen, 352, 806, 62, 62, (p, w, h) => icon(p, w, h, "gift"));
}

function bottomBar(pen: Pen, entries: readonly (readonly [IconName, string, boolean?])[], at: number, width = 720): void {
  put(pen, 0, 1140, 720, 140, (p, w, h) => navigation(p, w, h));
  const step = width / entries.length;
  entries.forEach(([name, text, dot], i) => {
    const x = step * (i + 0.5);
    if (i === at) {
      glow(pen, x, 1212, 70, gold.base, 0.65);
      put(pen, x - 53, 1171, 106, 106, chosen);
    }
    put(pen, x - 36, 1174, 72, 72, (p, w, h) => icon(p, w, h, name));
    say(pen, "badge", text, x, 1258, { align: "center", size: 22, fill: i === at ? textColour.accent : textColour.strong });
    if (dot) dotAt(pen, x + 38, 1184);
  });
}

/** What stands for the world until it is there. */
function world(pen: Pen): void {
  paint(pen, box(0, 0, 720, 1280), ["#2c3f40", "#24383a", "#182729"]);
  for (let i = -14; i < 30; i++) trace(pen, shape(`M0 ${i * 60}L720 ${i * 60 + 360}M0 ${i * 60 + 360}L720 ${i * 60}`), fade(ink, 0.13), 1.5);
  glow(pen, 360, 620, 420, "#ffb35a", 0.2);
}

const activities: readonly (readonly [IconName, string, boolean?])[] = [
  ["openChest", "首充", true], ["wheel", "转盘"], ["calendar", "福利", true], ["redPacket", "红包"],
  ["drum", "活动"], ["trophy", "排行"], ["swords", "天梯"], ["lantern", "庙会", true],
];
const helpers: readonly (readonly [IconName, string, boolean?])[] = [["letter", "邮件", true], ["friends", "好友"], ["map", "地图"]];

function chatLines(pen: Pen): void {
  put(pen, 14, 1000, 692, 124, inset);
  const lines = [["世界", "霁月：昆仑墟三层组队，来会解阵的", gold], ["家族", "老烟斗：今晚八点开古铜镜，别迟到", jade], ["系统", "恭喜 云中拾玉 获得【九尾灵狐】", cinnabar]] as const;
  lines.forEach(([kind, text, m], i) => {
    put(pen, 28, 1014 + i * 33, 52, 27, (p, w, h) => paint(p, box(0, 0, w, h, 5), [m.base, m.dark]));
    say(pen, "badge", kind, 54, 1027 + i * 33, centre);
    say(pen, "note", text, 92, 1027 + i * 33, { fill: textColour.strong });
  });
}

export const main = (): Canvas =>
  picture(720, 1280, (pen) => {
    world(pen);
    head(pen);
    activities.forEach(([name, text, dot], i) => activity(pen, 374 + (i % 4) * 86, 108 + Math.floor(i / 4) * 98, name, text, dot));
    helpers.forEach(([name, text, dot], i) => activity(pen, 14, 150 + i * 98, name, text, dot));
    taskLine(pen);
    gateProgress(pen);
    chatLines(pen);
    bottomBar(pen, [["man", "角色"], ["anvil", "锻造", true], ["fox", "灵宠"], ["gate", "探墓", true], ["guildFlag", "家族"], ["bag", "背包"]], 3);
  });

// ---- bag

const goods: readonly (readonly [IconName, number, string?])[] = [
  ["sword", 5, "+12"], ["armour", 5, "+9"], ["mask", 7], ["jade", 6], ["ring", 4, "+6"], ["boots", 4],
  ["talisman", 4, "36"], ["potion", 3, "128"], ["elixir", 3, "64"], ["ruby", 5, "12"], ["sapphire", 3, "20"], ["emerald", 7, "8"],
  ["openChest", 6, "3"], ["scroll", 3, "45"], ["compass", 5], ["egg", 7, "1"], ["rune", 3, "17"], ["fireRune", 4, "9"],
  ["gourd", 2, "99"], ["herb", 2, "230"], ["peach", 4, "6"], ["key", 6, "2"], ["token", 4, "5"], ["ding", 7],
  ["rope", 1, "12"], ["shovel", 2], ["incense", 3, "30"], ["amethyst", 3, "77"], ["pearl", 5, "4"], ["feather", 3, "19"],
  ["pill", 4, "15"], ["seal", 5], ["manual", 5, "2"], ["letter", 1],
];

function item(pen: Pen, x: number, y: number, size: number, [name, grade, count]: readonly [IconName, number, string?]): void {
  put(pen, x, y, size, size, (p, w, h) => slot(p, w, h, grade));
  put(pen, x + size * 0.13, y + size * 0.12, size * 0.74, size * 0.74, (p, w, h) => icon(p, w, h, name));
  if (count) say(pen, "badge", count, x + size - 9, y + size - 17, { align: "right" });
}

export const bag = (): Canvas =>
  picture(720, 1280, (pen) => {
    put(pen, 0, 0, 720, 1280, page);
    flourish(pen, 360, 42, 300, 62);
    say(pen, "title", "背包", 360, 42, { align: "center", size: 38 });
    ["全部", "装备", "道具", "材料", "宝石"].forEach((text, i) => {
      put(pen, 24 + i * 135, 116, 131, 54, (p, w, h) => tab(p, w, h, i === 0));
      say(pen, i ? "button" : "buttonOnGold", text, 89 + i * 135, 146, { align: "center", size: 26 });
    });
    dotAt(pen, 24 + 135 * 2 + 122, 126);
    put(pen, 20, 168, 680, 790, inset);
    for (let i = 0; i < 42; i++) {
      const [x, y] = [38 + (i % 6) * 109, 186 + Math.floor(i / 6) * 109];
      const good = goods[i];
      if (good) item(pen, x, y, 99, good);
      else put(pen, x, y, 99, 99, (p, w, h) => slot(p, w, h));
      if (i > 38) put(pen, x + 27, y + 25, 46, 46, (p, w, h) => icon(p, w, h, "lock"));
    }
    put(pen, 33, 181, 109, 109, chosen);
    put(pen, 40 + 109 * 3, 188, 46, 46, (p, w, h) => ribbon(p, w, h, "新"));
    dotAt(pen, 38 + 109 * 2 + 92, 186 + 218 + 6);
    say(pen, "body", "容量", 40, 986);
    put(pen, 100, 974, 280, 26, (p, w, h) => {
      track(p, w, h);
      filling(p, w * 0.43, h, gold);
    });
    say(pen, "badge", "86/200", 240, 987, centre);
    put(pen, 390, 970, 34, 34, (p, w, h) => plus(p, w, h));
    say(pen, "body", "自动回收", 560, 986);
    put(pen, 664, 970, 34, 34, (p, w, h) => checkBox(p, w, h, true));
    labelled(pen, 40, 1030, 200, 74, "整理", jade);
    labelled(pen, 260, 1030, 200, 74, "批量使用");
    labelled(pen, 480, 1030, 200, 74, "一键回收", cinnabar);
    bottomBar(pen, [["bag", "背包"], ["furnace", "熔炼", true], ["anvil", "合成"], ["chest", "仓库"], ["shop", "商铺"]], 0, 604);
    put(pen, 610, 1168, 100, 100, back);
  });

// ---- reward

export const reward = (): Canvas =>
  picture(720, 1280, (pen) => {
    pen.drawImage(main(), 0, 0);
    paint(pen, box(0, 0, 720, 1280), fade("#04080a", 0.92));
    put(pen, 60, 140, 600, 600, halo);
    put(pen, 0, 290, 720, 740, result);
    put(pen, 180, 400, 360, 82, (p, w, h) => banner(p, w, h, "恭喜获得"));
    const gains: readonly (readonly [IconName, number, string, string])[] = [
      ["egg", 7, "1", "灵狐之卵"], ["mask", 6, "1", "鎏金面具"], ["ruby", 5, "6", "赤焰石"], ["talisman", 4, "20", "镇墓符"],
      ["rune", 3, "35", "寒霜符文"], ["scroll", 3, "8", "古墓残卷"], ["ingots", 4, "500", "元宝"], ["coin", 2, "12万", "铜钱"],
    ];
    gains.forEach(([name, grade, count, text], i) => {
      const [x, y] = [82 + (i % 4) * 148, 520 + Math.floor(i / 4) * 152];
      item(pen, x, y, 112, [name, grade, count]);
      say(pen, "note", text, x + 56, y + 128, { align: "center", fill: quality[grade - 1], weight: 700 });
    });
    say(pen, "body", "首次通关奖励，已放入背包", 360, 856, centre);
    labelled(pen, 130, 900, 210, 78, "分享", jade);
    labelled(pen, 380, 900, 210, 78, "继续探墓");
    say(pen, "note", "点击空白区域关闭", 360, 1064, centre);
  });

// ---- partners

const company = ["woman-general-young-q6-6", "man-scholar-grown-q4-1", "fox-q7-4", "woman-healer-young-q5-0", "man-monk-old-q3-2"] as const;

export const partner = (): Canvas =>
  picture(720, 1280, (pen) => {
    put(pen, 0, 0, 720, 1280, page);
    put(pen, 0, 0, 720, 960, (p, w, h) => scene(p, w, h, "grottoTomb"));
    put(pen, 0, 560, 720, 720, (p, w, h) => paint(p, box(0, 0, w, h), [fade(ink, 0), fade(ink, 0.92), fade(ink, 0.92)]));
    put(pen, 60, 120, 600, 720, (p, w, h) => figure(p, w, h, `half/${company[0]}`));
    put(pen, 0, 0, 720, 110, (p, w, h) => paint(p, box(0, 0, w, h), [fade(ink, 0.9), fade(ink, 0)]));
    flourish(pen, 360, 42, 300, 62);
    say(pen, "title", "伙伴", 360, 42, { align: "center", size: 38 });
    put(pen, 30, 130, 150, 74, (p, w, h) => grade(p, w, h, "ur"));
    put(pen, 52, 206, 60, 60, (p, w, h) => duty(p, w, h, "attack"));
    for (let i = 0; i < 5; i++) put(pen, 640, 140 + i * 48, 44, 44, (p, w, h) => starMark(p, w, h, i < 3));
    put(pen, 190, 716, 340, 56, (p, w, h) => plaque(p, w, h));
    say(pen, "heading", "赤翎将军 · 沈照霜", 360, 744, { align: "center", fill: textColour.title });
    cast(pen, "战力", 286, 800, 26);
    cast(pen, "1286.4万", 400, 800, 30, "fire", 160);
    put(pen, 20, 836, 680, 290, inset);
    company.forEach((name, i) => {
      put(pen, 34 + i * 132, 852, 124, 170, (p, w, h) => {
        p.clip(box(4, 4, w - 8, h - 8, 8));
        figure(p, w, h, `card/${name}`);
      });
      put(pen, 34 + i * 132, 852, 124, 170, (p, w, h) => rim(p, box(2, 2, w - 4, h - 4, 9), 5, tintedQuality([6, 4, 7, 5, 3][i] ?? 1)));
      if (!i) put(pen, 28, 846, 136, 182, chosen);
      say(pen, "badge", `${96 - i * 7}级`, 96 + i * 132, 1006, centre);
    });
    labelled(pen, 60, 1040, 180, 70, "升级");
    labelled(pen, 270, 1040, 180, 70, "觉醒", jade);
    labelled(pen, 480, 1040, 180, 70, "上阵", jade);
    bottomBar(pen, [["man", "伙伴"], ["fox", "灵宠", true], ["mount", "坐骑"], ["talisman", "法宝"], ["tattoo", "纹身"]], 0, 604);
    put(pen, 610, 1168, 100, 100, back);
  });

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  for (const [name, draw] of Object.entries({ login, main, bag, reward, partner }))
    writeFileSync(new URL(`screen-${name}.png`, import.meta.url), draw().toBuffer("image/png"));
}

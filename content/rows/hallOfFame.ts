/*
 * Defines the hall of fame's messages and the two items spent on them. A plain message is free and
 * adds 1, while a flower or an egg adds 10. The daily limit of three stands both in blend 29201
 * and in the rule text, so change them together.
 */
import { materials } from "../plan/materials";
import type { Content } from "../table";

const FLOWER = 17830101;
const EGG = 17820101;

export default {
  ...materials([
    { id: FLOWER, name: "鲜花", icon: "herb", desc: "可在名人堂为榜首献上一份敬意。" },
    { id: EGG, name: "臭鸡蛋", icon: "egg", desc: "可在名人堂向榜首表达不满。" },
  ]),
  hall_shame_message: [
    { kind: 1, addVale: 1 },
    { kind: 2, cost: [[FLOWER, 1]], addVale: 10 },
    { kind: 3, cost: [[EGG, 1]], addVale: 10 },
  ],
  blend: [
    { id: 29201, note: "名人堂每日留言次数", numbers: [3] },
    {
      id: 240001,
      note: "名人堂留言",
      texts: [
        "大佬，请收下我的膝盖！",
        "榜首之名，实至名归！",
        "下次就轮到我了！",
        "求带，古墓里太黑了！",
        "兄台留步，切磋一场？",
        "此等豪气，佩服佩服！",
      ],
    },
  ],
  rule_help: [
    {
      id: 20920,
      title: "名人堂",
      text: "1.每日选出昨日四项第一的玩家，入驻名人堂<br/>2.每日可留言三次，留言增加人气<br/>3.点赞消耗鲜花，增加人气；砸蛋消耗臭鸡蛋，增加冤气<br/>4.勾选匿名后，他人看不到你的名字",
    },
  ],
} satisfies Content;

/*
 * Describes four kinds of red packet, the item that lets a player send one, and the lines of chat
 * around them. The ids of the kinds and of the item come from the redbag module, so these rows and
 * that code cannot drift apart. The item and the wedding broadcast both lead to function 80000,
 * while the summit broadcast leads to 80020.
 */
import { OWN_PACKET, packetKinds } from "../../src/modules/redbag/packets";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const WORLD = 7;
/**
 * One array serves all four kinds, so a change to it reaches each of them.
 */
const roleRes = ["hongbao_nan", "hongbao_nv"];

/**
 * In the texts #0# is a gap to be filled; a broadcast with content as well as chat carries the
 * same sentence in both.
 */
export default {
  ...opens({ 80000: {}, 80020: {} }),
  red_envelope: [
    {
      id: packetKinds.wedding,
      type: 2,
      bagName: "喜结良缘",
      name: "喜结良缘",
      packNum: 10,
      amount: 300,
      roleRes,
      word: "沾沾喜气！",
      text: "喜结良缘，特发红包与诸位同乐！",
    },
    {
      id: packetKinds.summit,
      type: 4,
      bagName: "登顶红包",
      name: "登顶古镜",
      packNum: 20,
      amount: 800,
      roleRes,
      word: "同喜同喜！",
      text: "登临古铜镜之巅，<span style='color:#ffd592'>全服同庆</span>！",
    },
    {
      id: packetKinds.guild,
      type: 5,
      bagName: "帮会红包",
      name: "帮会同乐",
      packNum: 10,
      amount: 300,
      roleRes,
      word: "自家兄弟，莫客气！",
      text: "为帮中兄弟备下红包。",
    },
    {
      id: packetKinds.own,
      type: 0,
      bagName: "江湖红包",
      name: "江湖豪侠",
      packNum: 10,
      amount: 500,
      roleRes,
      word: "江湖路远，一起发财！",
      text: "豪掷千金，请诸位喝酒！",
    },
  ],
  ...materials([
    {
      id: OWN_PACKET,
      name: "江湖红包",
      icon: "redPacket",
      leadsTo: 80000,
      getWays: [500],
      desc: "在红包界面以自己的名义向全服派发红包。",
      ware: { price: [90140001, 600], daily: 2 },
    },
  ]),
  broadcast: [
    {
      broadcastId: 105,
      chat: "多谢#0#的红包，祝二位百年好合！",
      channel: [WORLD],
      byPlayers: 1,
      link: ["我也去领", 80000],
    },
    {
      broadcastId: 902300,
      content: "#0#登顶古铜镜，红包雨降下！",
      chat: "#0#登顶古铜镜，红包雨降下！",
      channel: [WORLD],
      link: ["去抢红包", 80020],
    },
  ],
  blend: [
    {
      id: 97000,
      note: "领取红包后的感谢",
      texts: [
        "谢谢老板！",
        "老板大气，恭喜发财！",
        "手气不错，多谢多谢！",
        "祝君下墓有宝，一路平安！",
        "江湖有你，温暖如春！",
      ],
    },
  ],
} satisfies Content;

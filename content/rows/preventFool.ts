/*
 * Makes a quiz against fraud, ten questions with two answers and the same small award each. The
 * lists always name the careful answer first, and the export mixes the places by a fixed pattern.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;

/** [question, what a careful player does, what a swindler hopes for] */
const questions = [
  ["有人自称客服，索要你的账号和密码，该怎么办？", "绝不告知，并向官方核实", "既然是客服，告诉他"],
  ["世界频道里有人低价代充元宝，该怎么办？", "只通过游戏内正规渠道充值", "便宜，先充一点试试"],
  ["陌生人发来链接，说点开就能领神武，该怎么办？", "不点击陌生链接", "点开看看又不吃亏"],
  ["有人说替你代练，只要登录你的账号，该怎么办？", "拒绝，账号只由自己使用", "省时省力，交给他"],
  ["对方让你先转账，再交易账号，该怎么办？", "拒绝私下交易，谨防被骗", "先付一半表示诚意"],
  ["收到“中奖”短信，要先交手续费，该怎么办？", "不予理会，并举报", "手续费不多，先交上"],
  ["网友让你把手机收到的验证码发给他，该怎么办？", "验证码不告诉任何人", "只是几位数字，发给他"],
  ["有人邀你加入群聊，下载“内部版”游戏，该怎么办？", "只从官方渠道下载", "内部版福利多，赶快装"],
  ["游戏好友突然借钱，说有急事，该怎么办？", "先电话或当面核实身份", "好友有难，马上转账"],
  ["发现自己可能被骗了，该怎么办？", "保留证据，立即报警", "自认倒霉，不再提起"],
] as const;

/**
 * The second answer is right for questions 2, 5 and 8, the first for the others.
 */
export default {
  ...opens({ 247: { place: 43, uiName: "btn_fangpian.png" } }),
  prevent_fool: questions.map(([question, careful, careless], i) => {
    // Not always the first answer.
    const right = i % 3 === 1 ? 2 : 1;
    // Order must follow right: swapping one without the other would mark the careless answer as
    // correct.
    const [answerA, answerB] = right === 1 ? [careful, careless] : [careless, careful];
    return { id: i + 1, question, answerA, answerB, right, award: [[BOUND_INGOT, 20]] as const };
  }),
} satisfies Content;

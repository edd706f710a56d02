import type { RedPoint } from "../../base/GameEvents";

/** A track of awards along something that the player does anyway. Its gold token is the product of the same number. */
export interface BattlePass {
  readonly id: number;
  readonly funcId: number;
  readonly window: number;
  readonly name: string;
  readonly about: string;
  /** What a level asks for. */
  readonly goal: (level: number) => string;
  readonly redPoint: RedPoint;
  /** It begins anew each month. */
  readonly isMonthly: boolean;
}

export const TOMB_PASS = 422001;

export const battlePasses: readonly BattlePass[] = [
  {
    id: TOMB_PASS,
    funcId: 422,
    window: 902317,
    name: "倒斗战令",
    redPoint: "passcheck_lanyuanRP",
    about: "倒斗越深，奖励越丰厚",
    goal: (level) => `倒斗${level}层`,
    isMonthly: false,
  },
  {
    id: 185001,
    funcId: 18500,
    window: 902318,
    name: "等级战令",
    redPoint: "passcheck_levelRP",
    about: "提升等级，步步有礼",
    goal: (level) => `达到${level}级`,
    isMonthly: false,
  },
  {
    id: 186001,
    funcId: 18600,
    window: 902319,
    name: "首领战令",
    redPoint: "passcheck_huoyueRP",
    about: "本月击败首领即可领取\n每月初重新开始，未领奖励随信补发",
    goal: (level) => `击败${level}名首领`,
    isMonthly: true,
  },
  {
    id: 423001,
    funcId: 18800,
    window: 902320,
    name: "副本战令",
    redPoint: "passcheck_ticketRP",
    about: "本月通关副本即可领取\n每月初重新开始，未领奖励随信补发",
    goal: (level) => `通关${level}次副本`,
    isMonthly: true,
  },
];

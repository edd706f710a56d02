import type { RowOf } from "../../../content/table";

/** Players sign in here and, for rewards of its own, in the app. */
export interface SignTrack {
  /** How requests name it. */
  readonly id: number;
  readonly panelId: number;
  readonly title: string;
  readonly ofDay: (row: RowOf<"sign_day">) => Rewards;
  readonly ofMilestone: (row: RowOf<"sign_milestone">) => Rewards;
}
export type Rewards = readonly (readonly [itemId: number, count: number])[];

export const daily: SignTrack = {
  id: 7,
  panelId: 902420,
  title: "每日签到",
  ofDay: ({ rewards }) => rewards,
  ofMilestone: ({ rewards }) => rewards,
};
export const app: SignTrack = {
  id: 5201,
  panelId: 902421,
  title: "登录有礼",
  ofDay: ({ appRewards }) => appRewards,
  ofMilestone: ({ appRewards }) => appRewards,
};
export const tracks = [daily, app] as const;
/** Who names none means the daily one. */
export const trackOf = (id: number): SignTrack | null =>
  id === 0 ? daily : (tracks.find((one) => one.id === id) ?? null);

/** Who has said something in the chat. */
export type ChatSender = readonly [
  id: number,
  unused1: unknown,
  name: string,
  occ: number,
  unused4: unknown,
  svip: number,
  unused6: unknown,
  unused7: unknown,
  unused8: unknown,
  unused9: unknown,
  vip: number,
  headIcon: number,
  headFrame: number,
  unused13: unknown,
  unused14: unknown,
  /** The group of servers that he plays on. */
  zone: number,
];

export interface OtherPlayerInfo {
  /** "" for none. */
  readonly guildName: string;
  readonly partnerName: string;
  readonly power: number;
  readonly isOnline: boolean;
  readonly isMarked: boolean;
}

/** What the chat knows of another player; it puts itself here and raises "OTHER_PLAYER_INFO" when details have come. */
export const otherPlayer = {
  info: null as OtherPlayerInfo | null,
  ask: (_id: number): void => {},
  confirmBlackList: (_player: ChatSender): void => {},
};

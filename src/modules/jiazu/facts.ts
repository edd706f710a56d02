/** A guild in the ranking of all guilds. */
export interface RankedGuild {
  /** From 1 on. */
  readonly place: number;
  readonly name: string;
  readonly score: number;
  readonly leaderId: number;
}

/** The player's guild, and its fights. */
export const jiazuFacts = {
  /** All guilds of the server, once "JIAZU_LIST_RES" has told that they are there; null in a game without guilds. */
  ranked: null as (() => readonly RankedGuild[]) | null,
  askRanked: (): void => {},
  /** Where the player's own guild stands; 0 without one. */
  ownPlace: (): number => 0,
  /** "" for who has none. */
  guildName: (): string => "",
  /** "" for who has none. */
  guildId: (): string => "",
  /** 0 without a guild. */
  level: (): number => 0,
  /** The pictures of its emblem, the lowest first. */
  emblem: (): Readonly<Record<"qizhi" | "huawen" | "xingshi", string>> | null => null,
  /** The sect that the guild has chosen; 0 for none. */
  sixKarma: (): number => 0,
  /** Saves the guild's sect; its other settings stay as they are. */
  chooseSect: (_sect: number): void => {},
  carriesBomb: (_roleId: number): boolean => false,
  /** The skill whose warning marks who carries the bomb. */
  bombSkill: (): number => 0,
  /** The player has left the quiz. */
  leaveQuiz: (): void => {},
};

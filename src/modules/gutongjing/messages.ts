import { int, none, reply, request, tuple } from "../../net/message";

/** A weapon skill with its level, 0 before it is active; whether it can rise: 0 now, 1 later, 2 no more. */
export type SkillEntry = readonly [
  skill: readonly [skillId: number, level: number],
  task: readonly [pureId: number, state: number],
];
export const askSkills = request(2138373, none);
export const skills = reply<readonly [skills: readonly SkillEntry[]]>(16818437);
export const raiseSkill = request(2138380, tuple(int));
export const skillRaised = reply<readonly [code: number]>(16818444);

/** Who has come to the top today, and when the red packets rain for it. */
export type TopTeam = readonly [name: string, rainTime: number];
export const askTeams = request(2138374, none);
export const teams = reply<readonly [teams: readonly TopTeam[]]>(16818438);

/** "S3.name" tells where he plays. */
export type ZonePlayer = readonly [
  name: string,
  headFrame: number,
  headIcon: number,
  occ: number,
  power: number,
  serverId: number,
  actorId: number,
  svip: number,
  vip: number,
];
type Zone = readonly [crossId: number, leader: ZonePlayer];
export type ZoneInfo = readonly [ownCrossId: number, zones: readonly Zone[]];
export const askZones = request(2138375, none);
/** With the strongest of each zone. */
export const zones =
  reply<readonly [...ZoneInfo, players: readonly (readonly [crossId: number, players: readonly ZonePlayer[]])[]]>(
    16818439,
  );

/** The best wave of this week, what it is worth, how many waves there are, the weapons' share, and the tries left. */
export type BossInfo = readonly [best: number, passScore: number, waves: number, weaponScore: number, left: number];
export const askMirror = request(2138376, none);
export const mirror = reply<BossInfo>(16818440);

/** The zone that the player backs today, whether that has been paid, and when it is. */
export type Selection = readonly [choice: number, unused: number, isPaid: number, time: number];
export const choose = request(2138377, tuple(int));
export const selection = reply<Selection>(16818441);
export const claimChoice = request(2138378, none);
export const choiceClaimed = reply<readonly [code: number]>(16818442);

export const wave = reply<readonly [wave: number, isWon: boolean, last: number, score: number]>(16818443);

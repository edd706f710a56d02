import type { Replied } from "../../net/message";
import type { humansShown } from "../scene/messages";

type At = readonly [column: number, row: number];

/** The task that the player is at. */
interface Tasks {
  /** The player is being shown how to walk. */
  readonly showJoyStick: boolean;
  /** The task asks the player to walk to a place. */
  readonly moveToCoor: boolean;
  checkClientTask(): readonly [isClientTask: boolean, type: number, param: readonly number[], talkId: number];
  finishTask(kind: number): void;
}

/** The copy that the player is in. */
interface Dungeon {
  readonly readyMoveToNextFloor: boolean;
  reqEnterNextLevel(): void;
  /** The boss itself while it lives, without an id any living boss; -1 when there is none. */
  getLiveBoss(id?: number): number;
  getBossCell(id: number): At | null;
}

/** The scenes where players meet over bosses. */
interface Bosses {
  /** Above 0 the role strikes back at players. */
  autoAtk(): number;
  /** The role leaves bosses to themselves while it looks for monsters. */
  autoAtkPlayer(): boolean;
  palyerPos(playerId: number): At | null;
  /** Where the chosen boss is. */
  selectTargetPos(): At | null;
  selectLastBoss: number;
  /** Somebody has hurt the own role, or the own role somebody. */
  setBeAttackId(roleId: number): void;
  setPlayAttackId(roleId: number): void;
  /** The own role has risen where it looked for a boss: it goes on looking. */
  setAutoFindWayFuHuo(): void;
}

/** The player's estate. */
interface Estate {
  /** The estate is shown with its animals. */
  isShown(): boolean;
  /** [exterior id, is at home] */
  animals(): readonly (readonly [exterior: number, isHome: boolean])[];
}

/** The game against zombies; this client alone knows its fights. */
interface ZombieGame {
  monster(occ: number): Zombie | null;
  /** The model of a partner. */
  avatar(id: number): { readonly res: number } | null;
  belongMap(mapId: number): boolean;
  /** The player takes the look and the life that the game gives him. */
  convertHumanShowReply(record: Humans): Humans;
  addHurt(targetId: number, attackerId: number): void;
  /** What a unit can cast; null as long as nobody knows. */
  skills(unitId: number): readonly ZombieSkill[] | null;
  isSkillInCD(skillId: number): boolean;
  setClientCD(skillId: number, ms: number): void;
}

/** The games beside the world. */
interface MiniGames {
  /** A level still gives its reward. */
  hasReward(game: number, level: number): boolean;
  gamePassLevelReq(game: number, level: number): void;
}

type Humans = Replied<typeof humansShown>;

export interface Zombie {
  /** Not 0: it has a name and a bar. */
  readonly type: number;
  readonly res: number;
  readonly speed: number;
  readonly unitScale: number;
  /** ms between two hits. */
  readonly interval: number;
  /** Folders of what shows when it is hit and when it dies. */
  readonly hitEffect: string;
  readonly dieEffect: string;
}

export interface ZombieSkill {
  readonly skillId: number;
  /** ms from one cast to the next. */
  readonly frequency: number;
}

interface Neighbours {
  tasks: Tasks;
  dungeon: Dungeon;
  bosses: Bosses;
  estate: Estate;
  zombies: ZombieGame;
  miniGames: MiniGames;
  /** Scene types that choose targets in a way of their own. */
  readonly targetChoosers: Map<number, (id: number, isBoss: boolean) => void>;
  /** The arrow at the edge of the screen. */
  guideArrow: { Enter(target: { readonly x: number; readonly y: number }): void; Over(): void };
  forbidJoystick(value: boolean): void;
  /** The player is being told how it all began: his role listens. */
  hearsStory: boolean;
  /** The role is on its way to where the player has tapped. */
  isSentByPlayer(): boolean;
  isGathering(): boolean;
  /** The role gathers one thing after the other. */
  isCollecting(): boolean;
  /** The path node of the area where a kind of monster is hunted; 0 for none. */
  huntingArea(monsterId: number): number;
  /** The path node where something goes on in the estate; -1 for none. */
  estateArea(): number;
  /** The skill whose warning marks who carries the bomb. */
  bombSkill(): number;
}

/**
 * What the minds of roles ask of other features, and tell them. Each feature puts itself here when it is set up; one
 * that isn't there has nothing to say.
 */
export const neighbours: Neighbours = {
  tasks: {
    showJoyStick: false,
    moveToCoor: false,
    checkClientTask: () => [false, 0, [], 0],
    finishTask: () => {},
  },
  dungeon: {
    readyMoveToNextFloor: false,
    reqEnterNextLevel: () => {},
    getLiveBoss: () => -1,
    getBossCell: () => null,
  },
  bosses: {
    autoAtk: () => 0,
    autoAtkPlayer: () => false,
    palyerPos: () => null,
    selectTargetPos: () => null,
    selectLastBoss: -1,
    setBeAttackId: () => {},
    setPlayAttackId: () => {},
    setAutoFindWayFuHuo: () => {},
  },
  estate: { isShown: () => false, animals: () => [] },
  zombies: {
    monster: () => null,
    avatar: () => null,
    belongMap: () => false,
    convertHumanShowReply: (record) => record,
    addHurt: () => {},
    skills: () => null,
    isSkillInCD: () => false,
    setClientCD: () => {},
  },
  miniGames: { hasReward: () => false, gamePassLevelReq: () => {} },
  targetChoosers: new Map(),
  guideArrow: { Enter: () => {}, Over: () => {} },
  forbidJoystick: () => {},
  hearsStory: false,
  isSentByPlayer: () => false,
  isGathering: () => false,
  isCollecting: () => false,
  huntingArea: () => 0,
  estateArea: () => -1,
  bombSkill: () => 0,
};

/** What the player does with his own finger. */
export interface Steering {
  isMoving(): boolean;
  forbid(value: boolean): void;
}

/** The task that the player is at. */
export interface Tasks {
  /** The player is being shown how to walk. */
  readonly showJoyStick: boolean;
  /** The task asks the player to walk to a place. */
  readonly moveToCoor: boolean;
  checkClientTask(): readonly [isClientTask: boolean, type: number, param: readonly number[], talkId: number];
  finishTask(kind: number): void;
}

/** The copy that the player is in. */
export interface Dungeon {
  readyMoveToNextFloor: boolean;
  reqEnterNextLevel(): void;
  /** The boss itself when it lives, without an id any living boss; -1 when there is none. */
  getLiveBoss(id?: number): number;
  getBossCell(id: number): readonly [x: number, y: number] | null;
}

/** The bosses of the field and of their homes. */
export interface Bosses {
  /** Above 0 the role strikes back at players. */
  autoAtk(): number;
  autoAtkPlayer(): boolean;
  palyerPos(playerId: number): readonly [x: number, y: number] | null;
  selectLastBoss: number;
  /** 1 for a monster that is met anywhere; others live in an area of their own. */
  getHomeKind(monsterId: number): number;
  /** The path node of a monster's area; 0 for none. */
  getArea(monsterId: number): number;
  /** Makes a boss or a player the target in the scenes of that type; false where the usual selection serves. */
  setSelectTarget(sceneType: number, id: number, isBoss: boolean): boolean;
}

/**
 * Features that the role's own mind asks. Each puts itself here when it is set up; a feature that isn't there has
 * nothing to say.
 */
export const neighbours: { steering: Steering; tasks: Tasks; dungeon: Dungeon; bosses: Bosses } = {
  steering: { isMoving: () => false, forbid: () => {} },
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
    selectLastBoss: -1,
    getHomeKind: () => 1,
    getArea: () => 0,
    setSelectTarget: () => false,
  },
};

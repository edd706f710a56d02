import { Dirs_Index, getDirIndexByDir8, getResDir, isFlipDir } from "../../base/animation/directions";

/** The kinds of parts that a role's model is made of; the drawing orders hold these numbers. */
export const PartType = { body: 1, weapon: 2, wing: 3, mount_front: 4, mount_back: 5, dragon: 8 } as const;
export type PartKind = (typeof PartType)[keyof typeof PartType];

export const ModelType = { player: 1, monster: 2, partner: 3, pet: 4, flyeye: 5, ride: 6 } as const;

/** What a model does. */
export const RUN = 1;
export const STAND = 3;
export const DIE = 6;
export const ATTACK = 7;
export const SKILL1 = 10;
export const JUMP_UP = 17;
export const RIDE = 20;
export const SHOW = 21;
const RIDE_MOTO = 2001;
const RIDE_HORSE = 2002;

const ACTIONS: Readonly<Record<number, string>> = {
  [RUN]: "run",
  [STAND]: "std",
  [DIE]: "die",
  [ATTACK]: "skill1",
  10: "skill1",
  11: "skill2",
  12: "skill3",
  13: "skill4",
  14: "skill5",
  15: "skill6",
  16: "skill7",
  [JUMP_UP]: "jumpup1",
  18: "pick",
  19: "rush",
  [SHOW]: "show1",
  22: "show2",
  23: "show3",
  30: "flyready",
  31: "flydown",
  32: "flyup",
  [RIDE_MOTO]: "ridemotorun",
  [RIDE_HORSE]: "riderun",
};

/** Half the width of the sector of a diagonal, towards east or west and towards north or south. */
const halfDirAngSmall = 13.5;
const halfDirAngBig = 31.5;
const ROTATION_X_MAP = 27;

/** The upper end of each sector, clockwise from east. */
const SECTORS: readonly (readonly [upTo: number, dir: number])[] = [
  [halfDirAngSmall, 6],
  [90 - halfDirAngBig, 3],
  [90 + halfDirAngBig, 2],
  [180 - halfDirAngSmall, 1],
  [180 + halfDirAngSmall, 4],
  [270 - halfDirAngBig, 7],
  [270 + halfDirAngBig, 8],
  [360 - halfDirAngSmall, 9],
  [360, 6],
];

/** On the screen: y grows to the south. */
const VECTORS: Readonly<Record<number, readonly [x: number, y: number]>> = {
  8: [0, -1],
  9: [0.5, -0.5],
  6: [1, 0],
  3: [0.5, 0.5],
  2: [0, 1],
  1: [-0.5, 0.5],
  4: [-1, 0],
  7: [-0.5, -0.5],
};
const NEIGHBOURS: Readonly<Record<number, readonly [number, number]>> = {
  8: [7, 9],
  9: [8, 6],
  6: [9, 3],
  3: [6, 2],
  2: [3, 1],
  1: [2, 4],
  4: [1, 7],
  7: [4, 8],
};

const FOLDERS: Readonly<Record<number, string>> = {
  [ModelType.partner]: "partner",
  [ModelType.pet]: "pet",
  [ModelType.monster]: "monster",
  [ModelType.flyeye]: "skyeye",
  [ModelType.ride]: "vehicle",
};
const PART_FOLDERS: Readonly<Record<number, string>> = {
  [PartType.wing]: "bag",
  [PartType.weapon]: "weapon",
  [PartType.mount_front]: "vehicle",
  [PartType.mount_back]: "vehicle_back",
  [PartType.dragon]: "dragon",
};

interface Vector {
  readonly x: number;
  readonly y: number;
  readonly z: 0;
}

interface SortRow {
  readonly mount_id: number | string;
  readonly career: number | string;
  readonly sort8: string;
  readonly sort9: string;
  readonly sort6: string;
  readonly sort3: string;
  readonly sort2: string;
}

type Places = ReadonlyMap<number, number>;

/** Which lists serve which directions. */
const SORTS = [
  ["sort8", [8]],
  ["sort9", [9, 7]],
  ["sort6", [6, 4]],
  ["sort3", [3, 1]],
  ["sort2", [2]],
] as const;

/** The words of all models: directions as on a keypad, actions and their files, and which part is drawn before which. */
export class AvatarConst {
  static readonly Path_charactor = "resources/charactor/";
  static readonly UIAvatar_Dir = 3;
  static readonly Ang_SouthEast = ROTATION_X_MAP;
  static readonly Dirs_Up = [8, 7, 9];
  static readonly Dirs_Left = [4, 7, 1];
  static readonly Dirs_Down = [2, 1, 3];
  static readonly Dirs_Right = [6, 9, 3];
  static readonly actionAry = [10, 11, 12, 13, 14];
  static readonly tonglingActionAry = [10, 11, 12];
  private static readonly skillTypeIndexAry = [0, 10, 11, 12, 13, 14];
  private static sortInfo: Map<number, ReadonlyMap<number, Places>> | null = null;

  static getDirection8ByAngle(angle: number): number {
    const valid = AvatarConst.getValidDirectionAngle(angle);
    return SECTORS.find(([upTo]) => valid <= upTo)?.[1] ?? 1;
  }

  static getValidDirectionAngle(angle: number): number {
    if (!Number.isFinite(angle)) return Number.NaN;
    let valid = angle;
    while (valid < 0) valid += 360;
    while (valid > 360) valid -= 360;
    return valid;
  }

  static getDirIndexByDir8 = getDirIndexByDir8;
  static getResDir = getResDir;
  static isFlipDir = isFlipDir;

  static getRotation(dir: number): number {
    return Dirs_Index.indexOf(dir) * 45;
  }

  /** The directions beside a direction: counter-clockwise, then clockwise. */
  static getDirVertical(dir: number): readonly [number, number] | undefined {
    return NEIGHBOURS[dir];
  }

  static getDirDirValue(dir: number): Vector {
    const [x, y] = VECTORS[dir] ?? [0, 0];
    return { x, y, z: 0 };
  }

  /** The same with y growing to the north. */
  static getDirDirValue1(dir: number): Vector {
    const { x, y } = AvatarConst.getDirDirValue(dir);
    return { x, y: y === 0 ? 0 : -y, z: 0 };
  }

  static getSkillIndex(action: number, isTongling = false): number {
    return (isTongling ? AvatarConst.tonglingActionAry : AvatarConst.actionAry).indexOf(action);
  }

  static getSkillTypeByIndex(slot: number): number {
    return AvatarConst.skillTypeIndexAry[slot] ?? SKILL1;
  }

  static getActionName(action: number): string | undefined {
    return ACTIONS[action];
  }

  static isResetAction(action: number): boolean {
    return action === ATTACK || action === SKILL1;
  }

  /** The atlas of an action, seen from the model's folder. */
  static getFileName(action: number, dir: number): string {
    const name = ACTIONS[action];
    const picture = getResDir(dir);
    if (name) return `${name}/${name}_${picture}.atlas`;
    console.log(`action id:${action} 没有定义资源名称 predir:${dir} dir:${picture}`);
    return "";
  }

  static getAvatarPath(id: number, modelType: number, partType: number = PartType.body): string {
    const folder = modelType === ModelType.player ? (PART_FOLDERS[partType] ?? "role") : FOLDERS[modelType];
    return folder ? `${AvatarConst.Path_charactor}${folder}/${id}/` : AvatarConst.Path_charactor;
  }

  static getEffectUrl(id: number | string): string {
    return `resources/effect/${id}/`;
  }

  static getSortKey(mountId: number, career: number): number {
    return mountId * 100 + career;
  }

  /** Reads once in which order the parts are drawn. */
  static parseByConfig(text: string): void {
    const { sort } = JSON.parse(text) as { readonly sort?: readonly SortRow[] };
    if (!sort || AvatarConst.sortInfo) return;
    AvatarConst.sortInfo = new Map(
      sort.map((row) => {
        const key = AvatarConst.getSortKey(Number(row.mount_id), Number(row.career));
        const lists = SORTS.flatMap(([name, dirs]) => {
          const places = new Map(row[name].split(",").map((part, place) => [Number.parseInt(part, 10), place]));
          return dirs.map((dir) => [dir, places] as const);
        });
        return [key, new Map(lists)];
      }),
    );
  }

  /** Lower is drawn first; -1 for a part without a place. Mounts without an order of their own take that of mount 1. */
  static getDirSortIndex(dir: number, part: number, mountId: number, career: number): number {
    const of = (mount: number): ReadonlyMap<number, Places> | undefined =>
      AvatarConst.sortInfo?.get(AvatarConst.getSortKey(mount, career));
    const lists = of(mountId) ?? (mountId > 0 ? of(1) : undefined);
    return lists?.get(dir)?.get(part) ?? -1;
  }
}

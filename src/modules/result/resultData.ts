import type { Sprite } from "../../engine/display/Sprite";
import type { UnitStatistics } from "../dungeon/messages";
import type { TipCompDescVO } from "../itemTip/comp/TipCompDescVO";
import type { ItemRecord } from "../player/messages";

/** What the components of results are told. */

export class CompArtFontVO {
  private constructor(
    readonly text: string,
    /** Better than ever before. */
    readonly isRecord: boolean,
  ) {}

  static create(text: string, isRecord = false): CompArtFontVO {
    return new CompArtFontVO(text, isRecord);
  }
}

export class CompSpaceVO {
  private constructor(
    readonly height: number,
    /** What a feature has drawn itself; it stands in the space. */
    readonly part: Sprite | null,
  ) {}

  static create(_lines: number, height: number, part: Sprite | null = null): CompSpaceVO {
    return new CompSpaceVO(height, part);
  }
}

export class CompNextBigRewardVO {
  private constructor(
    readonly floors: number,
    readonly picture: string,
  ) {}

  static create(floors: number, picture = ""): CompNextBigRewardVO {
    return new CompNextBigRewardVO(floors, picture);
  }
}

export class CompUnitStatistcsVO {
  readonly units: UnitStatistics[] = [];

  addUnit(unit: UnitStatistics | null): void {
    if (unit) this.units.push(unit);
  }

  addUnits(units: readonly UnitStatistics[]): void {
    this.units.push(...units);
  }
}

/** Who has fought, as rankings of damage tell it. */
export type PlayerRow = readonly [
  id: number,
  name: string,
  damage: number,
  headIcon?: number,
  occ?: number,
  headFrame?: number,
];

export class CompPlayerStatistcsVO {
  /** The names of those who are listed; null for all. */
  idFilter: readonly string[] | null = null;
  /** Only the best are shown, each with his badge. */
  isTopPlayer = false;
  like = false;
  rank = true;
  readonly units: (readonly [player: PlayerRow, html: string])[] = [];

  constructor(public title = "数据统计") {}

  addUnit(player: PlayerRow, html: string): void {
    this.units.push([player, html]);
  }
}

export class CompFuncForcastVO {
  readonly title = "功能开启";

  constructor(readonly funcList: readonly (readonly [funcId: number, label: string])[]) {}
}

/** What a leave button does beside closing the result. */
export const TypeLeave = 1;
export const TypeNext = 2;
export const TypeMvp = 3;
export const TypeLastShot = 4;

export class CompBtnLeaveVO {
  /** Whether the player leaves the copy with the result. */
  isLeave = true;

  private constructor(
    readonly type: number,
    readonly label: string,
    /** The button acts by itself after so many ms. */
    readonly countsDown: boolean,
    readonly time: number,
    readonly handler: (() => void) | null,
  ) {}

  static create(
    type: number,
    label: string,
    countsDown: boolean,
    time: number,
    handler: (() => void) | null = null,
  ): CompBtnLeaveVO {
    return new CompBtnLeaveVO(type, label, countsDown, time, handler);
  }
}

declare module "./CommonResultDlgVO" {
  interface CompData {
    CompTitleItem: string;
    CompArtFont: CompArtFontVO;
    CompItemList: readonly ItemRecord[];
    CompUnitStatistcs: CompUnitStatistcsVO;
    CompPlayerStatistcs: CompPlayerStatistcsVO;
    CompPlayerStatistcs2: CompPlayerStatistcsVO | null;
    CompDesc: TipCompDescVO;
    CompSpace: CompSpaceVO;
    CompFuncForcast: CompFuncForcastVO;
    /** Nothing: it says the same to everybody. */
    CompStrong: readonly [];
    /** The ids of ways that make stronger. */
    CompStrongNew: readonly number[];
    CompNextBigReward: CompNextBigRewardVO;
    CompBtnLeave: readonly CompBtnLeaveVO[];
  }
}

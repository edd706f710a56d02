import type { WealthName } from "../player/currencies";
import type { GrowthModel } from "./GrowthModel";

export const STARS_OF_RANK = 10;

/** The rank that belongs to a star, as rankings count it; 0 for who has none. */
export const rankAt = (star: number): number => (star < 0 ? 0 : Math.floor(star / STARS_OF_RANK) + 1);

/** How the pages of something that grows call and find it. */
export interface GrowthFace {
  readonly name: WealthName;
  /** Begins the names of its red points and of its pictures. */
  readonly prefix: string;
  readonly rankFuncID: number;
  /** The system is known by the function of its skins. */
  readonly skinFuncID: number;
  /** The discount gift whose red point its ranks show; 0 for none. */
  readonly rideAdFuncID: number;
  /** The player's setting that its ranks can switch. */
  readonly settingRpID: number;
  /** How the chat calls it when its skins are shown off. */
  readonly shareType: number;
  /** The window by which the sprint ranking of the system is known. */
  readonly sprintWindow: number;
  /** Where the list of its sets is. */
  readonly setsWindow: number;
}

/** What its pages ask for. */
export interface GrowthCtrl {
  readonly system: GrowthFace;
  readonly model: GrowthModel;
  /** One star, or with one key as far as the material reaches. */
  rankRide(isOneKey: boolean): void;
  riseRideRefine(kind: number, showId: number): void;
  /** Activates a skin, or gives it one more star. */
  addRideSkin(showId: number): void;
  changeSkin(showId: number): void;
}

const growing = new Map<number, GrowthCtrl>();

/** Everything that has the pages of growth enters itself. */
export function enterGrowth(ctrl: GrowthCtrl): void {
  growing.set(ctrl.system.skinFuncID, ctrl);
}

/** By the function of its skins. */
export const growthOf = (skinFuncID: number): GrowthCtrl | undefined => growing.get(skinFuncID);

export const allGrowth = (): readonly GrowthCtrl[] => [...growing.values()];

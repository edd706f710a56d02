import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { PlayerModel } from "../player/PlayerModel";
import type { Damage } from "./messages";

/** Who a ranking is about, as the battle display reads it. */
export type RankedPlayer = readonly [id: number, name: string, place: number, occ: number, icon: number];

const playerAt = ([id, name, , icon, occ]: Damage, index: number): RankedPlayer => [id, name, index + 1, occ, icon];

/** Who has done most damage to the boss of the scene. */
export class DamageRanking {
  /** Who has killed the boss; 0 for nobody yet. */
  lastHit = 0;
  private list: readonly Damage[] = [];

  /** The best first. */
  get ranksNew(): readonly Damage[] {
    return this.list;
  }

  set ranksNew(value: readonly Damage[]) {
    const { dispatcher } = GlobalData;
    const [before] = this.list;
    const [first] = value;
    this.list = value;
    if (first && first[0] !== before?.[0]) dispatcher.event("DUNGEON_BOSS_RANKS_TOP_CHANGED", [first]);
    dispatcher.event("DUNGEON_BOSS_RANKS_UPDATE", [this.topPlayer]);
    dispatcher.event("DUNGEON_BOSS_RANKS_UPDATENEW");
  }

  get ranks(): readonly (readonly [player: RankedPlayer, damage: number])[] {
    return this.list.map((row, i) => [playerAt(row, i), row[2]]);
  }

  get topPlayer(): RankedPlayer | null {
    const [first] = this.list;
    return first ? playerAt(first, 0) : null;
  }

  /** The id of who has done most damage (1), or of who has struck last (2); 0 for nobody. */
  getTopPlayerByType = (kind: number): number => (kind === 1 ? (this.list[0]?.[0] ?? 0) : this.lastHit);

  /** -1 and "0" for who has done nothing yet. */
  getMyHurtInfo(): readonly [place: number, damage: string] {
    const at = this.list.findIndex(([id]) => id === PlayerModel.instance.actorId);
    return [at < 0 ? -1 : at + 1, bigNumToString(this.list[at]?.[2] ?? 0)];
  }
}

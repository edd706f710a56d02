import type { RowOf } from "../../../../content/table";
import { getMonsterIconByID } from "../../common/heads";
import { DataCfg } from "../../config/DataCfg";
import { MonsterResCfg } from "../../config/MonsterResCfg";
import { SceneMarriageTraitCfg } from "../../config/SceneMarriageTraitCfg";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { Match, type Opponent, type Trial } from "../messages";
import { MarriageRing } from "../ring/MarriageRing";
import { MarriageQieCuoData } from "./MarriageQieCuoData";

export type SparringBox = RowOf<"scene_marriage_sparring_award">;

/** What the couple fights together: others like it, and the bosses of its trials. */
export abstract class MarriageContests extends MarriageRing {
  readonly _marriageSparringAward: readonly SparringBox[] = DataCfg.rows("scene_marriage_sparring_award");
  readonly _marriageSparringAwardTable: ReadonlyMap<number, SparringBox> = new Map(
    this._marriageSparringAward.map((row) => [row.Id, row]),
  );
  readonly _SceneMarriageSparringCfgCls = DataCfg.rows("scene_marriage_sparring");
  readonly _SceneMarriageSparringCfgClsMaxID = Math.max(
    0,
    ...this._SceneMarriageSparringCfgCls.map((row) => row.level),
  );
  readonly _MarriageQieCuoData = new MarriageQieCuoData(() => this._SceneMarriageSparringCfgClsMaxID);

  _CopyMarriageSparringDataReplyResult: number = Match.none;
  _CopyMarriageSparringDataReplyEnemyInfo: readonly Opponent[] | null = null;
  _CopyMarriageSparringDataReplyLevel = 0;
  /** Why no opponents are looked for; 0 when they are. */
  _MarriageSparringStartMatchReply = 0;

  /** The trial that the couple is in: its map, 0 for none, its kind and level, and what was left of the boss before. */
  _mapId = 0;
  _traitType = 0;
  _mapLevel = 0;
  _bossHp = 1;
  protected trials: readonly Trial[] = [];

  /** Opponents are looked for. */
  awaitMatch(): void {
    this._CopyMarriageSparringDataReplyResult = Match.searching;
    this._CopyMarriageSparringDataReplyEnemyInfo = null;
    this._MarriageSparringStartMatchReply = 0;
  }

  checkMarriageSparringRP(): void {
    const { ticketCount, lightCount } = this._MarriageQieCuoData;
    const isLit = this.checkHasPartner() && (ticketCount > 0 || lightCount > 0);
    RedPointCtrl.instance.setRPProperty("marriageSparring", isLit);
  }

  Trait_getByid(kind: number): Trial | undefined {
    return this.trials.find(([of]) => of === kind);
  }

  /** What the last trial has brought: the boss, the share of its life that was taken, and whether that is a record. */
  getTraitResultInfo(): [icon: string, damage: string, isRecord: boolean] {
    if (this._mapId === 0) return ["", "", false];
    const occ = SceneMarriageTraitCfg.instance.getCfgByID(this._traitType, this._mapLevel)?.occ ?? 0;
    const icon = getMonsterIconByID(MonsterResCfg.instance.getCfgById(occ)?.icon ?? 0);
    const [, life = 0, level = 0, topped = 0] = this.Trait_getByid(this._traitType) ?? [];
    const left = life || 1;
    const isWon = level > this._mapLevel || topped === 1;
    const damage = isWon ? 1 : 1 - left;
    // Shares like 0.29 fall a hair short of their hundredths.
    const hundredths = Math.floor(Math.round(damage * 1e8) / 1e4);
    return [icon, `${hundredths / 100}%`, isWon || left < this._bossHp];
  }
}

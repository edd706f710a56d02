import { ModulesUtil } from "../../modules/common/ModulesUtil";
import { GameCenter } from "../GameCenter";
import type { Cell } from "../map/cells";

/** [player id, shown, partners, pet, sky eye]; of the followers 0 is drawn, 1 hidden, 2 not made at all. */
export type WeightRecord = readonly [id: number, shown: number, partner: number, pet: number, eye: number];

const NOT_MADE = 2;

/** How much of a player and his followers this client shows. */
export class WeightFactor {
  constructor(private readonly record: WeightRecord) {}

  isShow(): boolean {
    return this.record[1] === 1;
  }

  isPartnerCreate(): boolean {
    return this.record[2] !== NOT_MADE;
  }

  isPetCreate(): boolean {
    return this.record[3] !== NOT_MADE;
  }

  get partnerShowType(): number {
    return this.record[2];
  }

  get petShowType(): number {
    return this.record[3];
  }

  get eyeShowType(): number {
    return this.record[4];
  }
}

/** The players in view, with their partners and pets. */
export class SceneRoleModel {
  static get instance(): SceneRoleModel {
    return ModulesUtil.getInstance(SceneRoleModel);
  }

  private readonly factors = new Map<number, WeightFactor>();
  private readonly partners = new Map<number, Set<number>>();
  private readonly pets = new Map<number, number>();
  /** When the own role last hurt a role, and when that role last hurt it. */
  readonly hitTimes = new Map<number, number>();
  readonly attackTimes = new Map<number, number>();

  /** All players in view who live, the own one too. */
  readonly living = new Map<number, readonly [id: number, name: string, fight: number]>();

  /** Where players were last reported, in view or not, and where kinds of bosses appear. */
  readonly playerCells = new Map<number, Cell>();
  readonly bossCells = new Map<number, Cell>();

  addUnitWeightingFactor(list: readonly WeightRecord[]): void {
    for (const record of list) this.factors.set(record[0], new WeightFactor(record));
  }

  getUnitEntityWeightFactor(playerId: number): WeightFactor | undefined {
    return this.factors.get(playerId);
  }

  addPlayerPartners(ownerId: number, partnerId: number): void {
    const list = this.partners.get(ownerId) ?? new Set();
    this.partners.set(ownerId, list.add(partnerId));
  }

  addPlayerPet(ownerId: number, petId: number): void {
    this.pets.set(ownerId, petId);
  }

  deletePlayerPartners(ownerId: number, partnerId: number): void {
    this.partners.get(ownerId)?.delete(partnerId);
  }

  deletePlayerPet(ownerId: number): void {
    this.pets.delete(ownerId);
  }

  /** A player's partners and his pet. */
  getFollowers(ownerId: number): readonly number[] {
    const pet = this.pets.get(ownerId);
    return [...(this.partners.get(ownerId) ?? []), ...(pet === undefined ? [] : [pet])];
  }

  removeUnit(id: number): void {
    GameCenter.instance.leaveRole(id);
    for (const known of [this.factors, this.partners, this.pets, this.hitTimes, this.attackTimes]) known.delete(id);
  }

  recordAttackTime(sourceId: number): void {
    this.attackTimes.set(sourceId, Date.now());
  }

  recordHitTime(targetId: number): void {
    this.hitTimes.set(targetId, Date.now());
  }

  enterScene(): void {
    this.hitTimes.clear();
    this.attackTimes.clear();
  }

  leaveScene(): void {
    for (const known of [this.living, this.playerCells, this.bossCells]) known.clear();
    for (const known of [this.factors, this.partners, this.pets, this.hitTimes, this.attackTimes]) known.clear();
  }
}

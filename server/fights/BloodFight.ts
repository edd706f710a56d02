/*
 * A soul is spawned, killed and spawned again, with step counting its risings and making each one
 * stronger and worth more. While it stands, tick sends leeches that heal it if they arrive.
 */
import { trialPays } from "../../content/plan/economy";
import { bloodSoul, leech } from "../../content/trialMonsters";
import type { Cell } from "../../src/game/map/cells";
import { life } from "../../src/game/scene/messages";
import type { Run } from "../features/copies";
import { clock } from "../game/clock";
import type { Beast } from "../scene/Beast";
import { crawlsTo } from "../scene/minds";
import { TrialFight } from "./TrialFight";

const RISES_MS = 1500;
const LAYERS = 8;
/** What each time that it rises adds to its life and to its blows. */
const [TOUGHER, FIERCER] = [0.35, 0.2];
const LEECHES = 2;
const LEECHES_MS = 7000;
const DRINKS = 0.12;
const [NEAR, FAR] = [380, 620];
const HEAPS = 5;

/** One enemy that rises again and again, stronger each time, until the player falls. Leeches carry blood back to it. */
export class BloodFight extends TrialFight {
  /**
   * Null from its death until it rises again; in that time no leeches are sent and none can heal
   * it.
   */
  private soul: Beast | null = null;
  private nextLeeches = 0;

  constructor(run: Run, currency: number) {
    super(run, currency);
    const { grid } = run.room;
    this.rise(grid.around(grid.start, NEAR / 2, NEAR));
  }

  killed(beast: Beast): void {
    // Whatever isn't the soul is a leech and earns a tenth of the soul's worth.
    if (beast !== this.soul) {
      this.earn(this.soulIsWorth / 10, beast);
      return;
    }
    this.soul = null;
    // rise has already raised the step for this soul, hence the 1 taken off: at step 3 it earns
    // 1.4 times its worth.
    this.earn(this.soulIsWorth * (1 + 0.2 * (this.step - 1)), beast, HEAPS);
    clock.after(RISES_MS, () => this.rise(beast.cell));
  }

  tick(now: number): void {
    const { soul } = this;
    if (!soul || now < this.nextLeeches) return;
    this.nextLeeches = now + LEECHES_MS;
    for (let i = 0; i < LEECHES; i++) {
      const crawler = this.run.spawn(leech(this.tier), this.run.room.grid.around(soul.cell, NEAR, FAR));
      if (crawler) crawler.mind = crawlsTo(soul, (arrived) => this.feed(arrived));
    }
  }

  private get soulIsWorth(): number {
    return trialPays.soul(this.level);
  }

  private rise(cell: Cell): void {
    const soul = this.run.spawn(bloodSoul(this.tier), cell);
    if (!soul) return;
    soul.layers = LAYERS;
    soul.rage = 1 + FIERCER * this.step;
    // The step is used before it is raised. At step 2 a maximum of 1000 becomes 1700, and the soul
    // starts with full life.
    soul.life = soul.maxLife = Math.round(soul.maxLife * (1 + TOUGHER * this.step));
    this.step++;
    this.soul = soul;
    this.nextLeeches = clock.now() + LEECHES_MS;
    this.tellLife(soul);
    this.tell();
  }

  private feed(arrived: Beast): void {
    // The leech goes in any case, even if the soul has died meanwhile.
    this.run.dismiss(arrived);
    const { soul } = this;
    if (!soul || soul.isDead) return;
    // Healing stops at the maximum: 950 of 1000 plus 120 gives 1000.
    soul.life = Math.min(soul.maxLife, Math.round(soul.life + soul.maxLife * DRINKS));
    this.tellLife(soul);
  }

  private tellLife(soul: Beast): void {
    this.run.room.tell(life, [soul.life, soul.maxLife, soul.id]);
  }
}

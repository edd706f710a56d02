import { trialPays } from "../../content/plan/economy";
import { GATES, gateGuardian } from "../../content/trialMonsters";
import type { Cell } from "../../src/game/map/cells";
import type { Run } from "../features/copies";
import { clock } from "../game/clock";
import type { Beast } from "../scene/Beast";
import { guards } from "../scene/minds";
import { TrialFight } from "./TrialFight";

/** Pixels from the middle of the court to its gates, across and along. */
const [ACROSS, ALONG] = [330, 250];
const OPEN_MS = 7000;
const ALL_OPEN_MS = 12_000;
const PAUSE_MS = 400;
const MOST_IN_A_ROW = 10;

/** One of eight gates opens, and closes again soon. Who strikes down its guardian in time, and the next, and the next, wins more with each. */
export class EssenceFight extends TrialFight {
  private readonly standing = new Set<Beast>();
  private gate = -1;
  private closesAt = 0;
  private isRound = false;

  constructor(run: Run, currency: number) {
    super(run, currency);
    this.openNext();
  }

  killed(beast: Beast): void {
    this.standing.delete(beast);
    this.step++;
    this.earn(trialPays.gate(this.level) * (1 + 0.1 * Math.min(this.step - 1, MOST_IN_A_ROW)), beast);
    if (this.standing.size === 0) clock.after(PAUSE_MS, () => this.openNext());
  }

  tick(now: number): void {
    if (this.standing.size === 0 || now < this.closesAt) return;
    for (const guardian of this.standing) this.run.dismiss(guardian);
    this.standing.clear();
    // All eight at once are a present: nobody has to strike them all.
    if (!this.isRound) this.step = 0;
    this.openNext();
  }

  /** After every eighth in a row all gates open at once. */
  private openNext(): void {
    const wasRound = this.isRound;
    this.isRound = !wasRound && this.step > 0 && this.step % GATES.length === 0;
    const all = GATES.map((_, gate) => gate);
    const others = all.filter((gate) => gate !== this.gate);
    this.gate = others[Math.floor(Math.random() * others.length)] ?? 0;
    for (const gate of this.isRound ? all : [this.gate]) {
      const guardian = this.run.spawn(gateGuardian(this.tier, gate), this.placeOf(gate));
      if (!guardian) continue;
      guardian.mind = guards;
      this.standing.add(guardian);
    }
    this.closesAt = clock.now() + (this.isRound ? ALL_OPEN_MS : OPEN_MS);
    this.tell();
  }

  private placeOf(gate: number): Cell {
    const { grid } = this.run.room;
    const angle = (gate / GATES.length) * 2 * Math.PI;
    return grid.nearestFree(grid.shifted(grid.start, Math.cos(angle) * ACROSS, Math.sin(angle) * ALONG));
  }
}

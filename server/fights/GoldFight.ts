import { trialPays } from "../../content/plan/economy";
import { goldRat, goldToad } from "../../content/trialMonsters";
import type { Run } from "../features/copies";
import { clock } from "../game/clock";
import type { Beast } from "../scene/Beast";
import { flees } from "../scene/minds";
import { TrialFight } from "./TrialFight";

const RATS = 7;
const NEXT_RAT_MS = 700;
const RATS_FOR_TOAD = 6;
/** The toad loses a heap with each of these shares of its life. */
const SHARES = 8;
const HEAPS = 6;

/** Nobody here fights back: rats run from the player with what they have stolen. Now and then a toad full of coins comes. */
export class GoldFight extends TrialFight {
  private toad: Beast | null = null;
  private sharesLeft = 0;

  constructor(run: Run, currency: number) {
    super(run, currency);
    this.step = RATS_FOR_TOAD;
    for (let i = 0; i < RATS; i++) this.sendRat();
    this.tell();
  }

  killed(beast: Beast): void {
    if (beast === this.toad) {
      this.toad = null;
      this.step = RATS_FOR_TOAD;
      this.earn(6 * this.ratIsWorth, beast, HEAPS);
      return;
    }
    if (this.step > 0) this.step--;
    this.earn(this.ratIsWorth, beast);
    clock.after(NEXT_RAT_MS, () => this.sendRat());
    if (this.step === 0 && !this.toad) this.sendToad();
  }

  tick(): void {
    const { toad } = this;
    if (!toad || toad.isDead) return;
    const shares = Math.ceil((toad.life / toad.maxLife) * SHARES);
    for (; this.sharesLeft > shares; this.sharesLeft--) this.earn(this.ratIsWorth, toad, 2);
  }

  private get ratIsWorth(): number {
    return trialPays.rat(this.level);
  }

  private sendRat(): void {
    const rat = this.run.spawn(goldRat(this.tier), this.placeNearPlayer);
    if (rat) rat.mind = flees;
  }

  private sendToad(): void {
    this.toad = this.run.spawn(goldToad(this.tier), this.placeNearPlayer);
    if (this.toad) Object.assign(this.toad, { mind: flees, layers: SHARES });
    this.sharesLeft = SHARES;
  }
}

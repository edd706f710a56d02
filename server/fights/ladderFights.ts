/*
 * Holds four fights that share one way of winning: a set of living foes that must be empty while
 * isComplete is true. Subclasses bring foes in through send, which registers them, and react to a
 * death in fell. The table at the end makes a fight by its key.
 */
import { copyMonsterId } from "../../content/copyMonster";
import { life, transmitted } from "../../src/game/scene/messages";
import { bossComes } from "../../src/modules/dungeon/messages";
import type { Copy, Course, Foe, Run } from "../features/copies";
import { clock } from "../game/clock";
import { Beast } from "../scene/Beast";
import { hunts } from "../scene/leadBeast";
import { flees } from "../scene/minds";
import { at } from "../scene/Room";

const [NEAR, FAR] = [200, 380];

/** A fight that is won when nobody is left and nobody comes any more. */
abstract class LadderFight implements Course {
  protected readonly foes = new Set<Beast>();

  /**
   * Sends nothing itself: the fields of a subclass, such as splits, exist only after super
   * returns, so each subclass sends its first foe later.
   */
  constructor(protected readonly run: Run) {}

  killed(foe: Foe): void {
    if (!(foe instanceof Beast)) return;
    this.foes.delete(foe);
    // Must come before the count: fell may add foes, as the rune does, or clear them, as the tower
    // does, and either decides whether the fight is won.
    this.fell(foe);
    if (this.foes.size === 0 && this.isComplete) this.run.settle(true);
  }

  protected get isComplete(): boolean {
    return true;
  }

  protected fell(_beast: Beast): void {}

  protected send(number: number, isBoss: boolean, cell = this.placeNearPlayer): Beast | null {
    const beast = this.run.spawn(copyMonsterId(this.run.room.sceneId, number, isBoss), cell);
    if (!beast) return null;
    this.foes.add(beast);
    if (isBoss) this.run.room.tell(bossComes, []);
    return beast;
  }

  private get placeNearPlayer() {
    const { grid, fighters } = this.run.room;
    const [player] = fighters.values();
    return grid.around(player?.cell ?? grid.start, NEAR, FAR);
  }
}

const STATUE_MS = 6000;
const MOST_STATUES = 4;

/** The lion guards its floor. The longer it lives, the more statues wake; without it they are stone again. */
class TowerFight extends LadderFight {
  private readonly lion: Beast | null;
  private nextStatue = clock.now() + STATUE_MS;

  constructor(run: Run) {
    super(run);
    this.lion = this.send(run.level, true);
  }

  tick(now: number): void {
    // The lion is in the set too, so with it and four statues the size is 5 and no more come. The
    // time isn't moved on while the floor is full, so a fallen statue can be replaced on the next
    // tick.
    if (now < this.nextStatue || this.foes.size > MOST_STATUES) return;
    this.nextStatue = now + STATUE_MS;
    this.send(this.run.level, false, this.lion?.cell);
  }

  protected override fell(beast: Beast): void {
    if (beast !== this.lion) return;
    for (const statue of this.foes) this.run.dismiss(statue);
    // Leaves the set empty, so killed settles the run in the same call.
    this.foes.clear();
  }
}

const HALVES = 2;
const TIMES_SPLIT = 2;
const SPLIT_NEAR = 90;

/** What is broken becomes two smaller ones, and these once more. */
class RuneFight extends LadderFight {
  /**
   * How often each spirit may still split: the first has 2, its two halves 1, their four 0, which
   * makes seven spirits in all.
   */
  private readonly splits = new Map<Beast, number>();

  constructor(run: Run) {
    super(run);
    this.sendSpirit(TIMES_SPLIT, true);
  }

  protected override fell(beast: Beast): void {
    const left = this.splits.get(beast) ?? 0;
    for (let i = 0; i < (left > 0 ? HALVES : 0); i++) this.sendSpirit(left - 1, false, beast);
  }

  private sendSpirit(splits: number, isFirst: boolean, parent?: Beast): void {
    const { level, room } = this.run;
    const spirit = this.send(level, isFirst, parent && room.grid.around(parent.cell, 0, SPLIT_NEAR));
    if (!spirit) return;
    this.splits.set(spirit, splits);
    // Only the last generation has its life halved, rounded up: 901 becomes 451. This happens
    // after the spawn, so the new values are told to the room.
    if (splits > 0 || isFirst) return;
    spirit.life = spirit.maxLife = Math.ceil(spirit.maxLife / HALVES);
    room.tell(life, [spirit.life, spirit.maxLife, spirit.id]);
  }
}

const BOUT_MS = 5000;
const BREAK_MS = 2000;

/** A duel: the companion strikes, steps back to see what you do, and is suddenly beside you again, a little fiercer. */
class PartnerFight extends LadderFight {
  private turns = clock.now() + BOUT_MS;
  private isBack = false;

  constructor(run: Run) {
    super(run);
    const companion = this.send(run.level, true);
    // Reads isBack at each call, so tick only has to flip the flag to change the behaviour.
    if (companion) companion.mind = (...now) => (this.isBack ? flees : hunts)(...now);
  }

  tick(now: number): void {
    if (now < this.turns) return;
    this.isBack = !this.isBack;
    this.turns = now + (this.isBack ? BREAK_MS : BOUT_MS);
    const { room } = this.run;
    const [player] = room.fighters.values();
    const [companion] = this.foes;
    // Past this point the break has just ended: 5 seconds of fighting, 2 of distance, then the
    // leap and 0.1 more rage.
    if (this.isBack || !player || !companion) return;
    companion.cell = room.grid.around(player.cell, 0, SPLIT_NEAR);
    companion.rage += 0.1;
    room.tell(transmitted, [companion.id, at(companion.cell)]);
  }
}

const DEMON_MS = 7000;
const FIERCER = 0.15;

/** As many demons as the stage counts come one after the other, and each one that is there makes all others fiercer. */
class DemonFight extends LadderFight {
  private next = 0;
  private sent = 0;

  protected override get isComplete(): boolean {
    // Keeps a gap between two demons from counting as a win.
    return this.sent >= this.run.level;
  }

  tick(now: number): void {
    // An empty field brings the next demon without waiting out the 7 seconds.
    if (!this.isComplete && (now >= this.next || this.foes.size === 0)) {
      this.next = now + DEMON_MS;
      // Stage 3 sends the numbers 60, 61 and 62.
      this.send(this.run.level * 20 + this.sent++, true);
    }
    // Worked out anew each tick, so it also sinks when one falls: three demons have 1.3 each, a
    // single one 1.
    for (const demon of this.foes) demon.rage = 1 + FIERCER * (this.foes.size - 1);
  }
}

export const ladderFights = {
  tower: (run) => new TowerFight(run),
  rune: (run) => new RuneFight(run),
  partner: (run) => new PartnerFight(run),
  demons: (run) => new DemonFight(run),
} satisfies Record<string, Copy["course"]>;

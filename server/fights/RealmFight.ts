/*
 * Leads a team through the lords of one realm, leaving floors, time limits and skips to a
 * FloorFight and adding the tokens, the messages and the damage shares. When a floor begins, its
 * lord and a fresh set of tokens are stored. A gathered token is then compared with the element of
 * that stored lord and changes how he strikes or suffers. Kills and ticks come in here first and
 * are handed on to the FloorFight.
 */
import type { Npc } from "../../src/game/scene/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { NpcCfg } from "../../src/modules/config/NpcCfg";
import * as messages from "../../src/modules/fivewalk/messages";
import { ELEMENTS, masteredBy, onSmallMap } from "../../src/modules/fivewalk/realm";
import type { TeamMember } from "../../src/modules/result/resultStatistics";
import type { Course, Foe, Run } from "../features/copies";
import type { Player } from "../game/Player";
import { Beast } from "../scene/Beast";
import { looksOf } from "../scene/showRecord";
import { FloorFight } from "./FloorFight";

const FLOOR_MS = 90_000;
const [SKIP_SECONDS, TOKEN_CELLS] = [280002, 280006];
/** How much harder a frenzied lord strikes, and how much more a weak one suffers. */
const SHIFT = 1.5;
const TOLD_EACH_MS = 1000;

const numbersOf = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];
/**
 * Shared by all realm fights of the process and raised before each use, so no two tokens get the
 * same id.
 */
let latest = 150_000_000;

interface Rules {
  /** Each of the players hears it once a lord has fallen. */
  lordFell(player: Player, element: number): void;
}

/** Lord after lord at the centre of the realm; around him lie the tokens of the elements. */
export class RealmFight implements Course {
  private readonly last: number;
  private readonly floors: FloorFight;
  private tokens: Npc[] = [];
  private floor = 1;
  private lord = 0;
  private toldAt = 0;

  constructor(
    private readonly run: Run,
    readonly realm: number,
    private readonly rules: Rules,
  ) {
    const rows = DataCfg.rows("scene_copy_five_elements_level").filter((row) => row.realm === realm);
    // The number of rows also serves as the number of the last floor, so the floors of a realm
    // must be numbered from 1 without gaps. A floor without a row gives monster 0.
    const lordOf = (floor: number): number => rows.find((row) => row.floor === floor)?.monster ?? 0;
    // The parameter is in seconds, the limit in milliseconds; a missing parameter makes it 0. The
    // 1 is the number of floors skipped.
    const skip = [(numbersOf(SKIP_SECONDS)[0] ?? 0) * 1000, 1] as const;
    this.last = rows.length;
    this.floors = new FloorFight(run, {
      last: rows.length,
      floorMs: FLOOR_MS,
      cell: run.room.grid.start,
      monsters: (floor) => [lordOf(floor)],
      skips: () => [skip],
      // The callback doesn't touch this.floors, so it also works while the FloorFight is still
      // being built.
      begins: (floor) => this.begins(floor, lordOf(floor)),
      passed: (ms, floor, skipped) => this.passed(ms, floor, floor + skipped),
    });
  }

  get passedFloors(): number {
    return this.floors.passed;
  }

  get leftMs(): number | undefined {
    return this.floors.leftMs;
  }

  killed(foe: Foe): void {
    // Read before the kill is handed on: once the next floor begins, this.lord is another one and
    // the players would hear the wrong element.
    const element = this.element;
    for (const { player } of this.run.room.fighters.values()) this.rules.lordFell(player, element);
    this.floors.killed(foe);
  }

  tick(now: number): void {
    this.floors.tick(now);
    // Only the positions are held back to one message a second; the floors get every tick.
    if (now - this.toldAt < TOLD_EACH_MS) return;
    this.toldAt = now;
    this.run.room.tell(messages.positions, [this.run.team.filter(({ isDead }) => !isDead).map(positionOf)]);
  }

  /** What a fellow has picked up moves the lord, or doesn't. */
  gathered(player: Player, npc: Npc): void {
    this.tokens = this.tokens.filter((token) => token !== npc);
    const token = NpcCfg.instance.getCfgById(npc[1])?.element ?? 0;
    const { element } = this;
    const type =
      token === element ? messages.WEAK : token === masteredBy(element) ? messages.FRENZIED : messages.NO_EFFECT;
    // The newest foe counts as the lord. Both values are set each time, so effects replace one
    // another and never add up: weak gives frailty 1.5 and rage 1, frenzied the reverse. A token
    // without effect leaves an earlier one in force.
    const lord = this.floors.foes.at(-1);
    if (type !== messages.NO_EFFECT && lord instanceof Beast) {
      lord.frailty = type === messages.WEAK ? SHIFT : 1;
      lord.rage = type === messages.FRENZIED ? SHIFT : 1;
    }
    this.run.room.tell(messages.resonance, [type, 0, player.role.name, npc[1]]);
    this.tellTokens();
  }

  /** Also to who comes back from a lost line. */
  tellTokens(): void {
    const tokens = this.tokens.map(([id, npcId, , , cell]): messages.Token => [id, npcId, cell]);
    this.run.room.tell(messages.tokens, [tokens, [this.lord, 0, 0, this.floor]]);
  }

  /** What each has done, in percent of what all have done. */
  get shares(): TeamMember[] {
    const { team } = this.run;
    // At least 1, so that nobody divides by zero before the first blow. With 300 and 100 dealt the
    // shares are 75 and 25; rounding can make the sum miss 100, as three equal shares give 33
    // each.
    const all = Math.max(
      1,
      team.reduce((sum, { dealt }) => sum + dealt, 0),
    );
    return team.map(({ person, dealt }) => {
      const { headIcon = 0, headShot = 0 } = looksOf(person);
      const { id, name, sex } = person.role;
      return [id, name, sex, Number(headIcon), Number(headShot), Math.round((100 * dealt) / all)];
    });
  }

  private get element(): number {
    return DataCfg.getCfgById("five_elements_boss", this.lord)?.bossElements ?? 0;
  }

  /** Two tokens lie at each altar. That of the lord's own element is always among them. */
  private begins(floor: number, lord: number): void {
    this.floor = floor;
    this.lord = lord;
    const { room } = this.run;
    for (const old of this.tokens) room.showNpc(old, false);
    const cells = numbersOf(TOKEN_CELLS);
    // The parameter is a flat list of x and y in turn, so 20 numbers make 10 cells. Each element
    // takes one cell, and random elements fill the rest.
    const rest = Array.from({ length: cells.length / 2 - ELEMENTS.length }, () => Math.ceil(Math.random() * 5));
    // Mixed, so that the place of a token doesn't give away its element.
    const elements = [...ELEMENTS, ...rest].sort(() => Math.random() - 0.5);
    this.tokens = elements.map((element, i): Npc => {
      const cell = [cells[2 * i] ?? 0, cells[2 * i + 1] ?? 0] as const;
      return [++latest, tokenOf(element), 1, 0, cell, 0];
    });
    for (const token of this.tokens) room.showNpc(token, true);
    this.tellTokens();
  }

  private passed(ms: number, floor: number, reached: number): void {
    // What the last floor brings is told with the end.
    if (reached < this.last) this.run.room.tell(messages.floorOver, [ms, floor, reached + 1, this.shares]);
  }
}

const tokenOf = (element: number): number => DataCfg.rows("npc").find((row) => row.element === element)?.id ?? 0;

function positionOf({ person, cell, life, maxLife }: Run["team"][number]): messages.Position {
  const { headIcon = 0, headShot = 0 } = looksOf(person);
  const { id, name, sex, serverId } = person.role;
  // Percent of life, held between 0 and 100: 45 of 120 gives 37.5 and is told as 38.
  const share = Math.max(0, Math.min(100, Math.round((100 * life) / maxLife)));
  return [id, ...onSmallMap(cell), `S${serverId}.${name}`, share, Number(headShot), Number(headIcon), sex];
}

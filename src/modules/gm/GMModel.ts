/*
 * Runs small checks by name and writes most results to the log. The run method looks the name up
 * in the tests table and hands over the value as text, which each check parses for itself, some of
 * them splitting it at an underscore. The two monster fields are merely stored here for other code
 * to read. Checks that need the player's role do nothing while there is none.
 */
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { SkillComponent } from "../../game/roles/SkillComponent";
import { Heap } from "../../utils/collections/Heap";
import { TraceUtils } from "../../utils/TraceUtils";
import { AttrUtil } from "../common/AttrUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";

const RADIUS = 100;
/** The directions that there is a vector for. */
const VECTORS: Readonly<Record<string, Vector>> = { 8: { x: 0, y: 100 } };

interface Vector {
  readonly x: number;
  readonly y: number;
}

/** What testers ask the client from the console: `game.test("posInfo", 1)`. */
export class GMModel {
  static get instance(): GMModel {
    return ModulesUtil.getInstance(GMModel);
  }

  /** Above 0: whoever enters as a monster is this one. */
  testMonsterID = 0;
  /** Above 0: all monsters enter looking that way. */
  testMonsterDir = 0;

  /**
   * Arrow functions keep this bound to the model when run calls an entry on its own. A new check
   * needs an entry here to be reachable by name.
   */
  private readonly tests: Readonly<Record<string, (value: string) => void>> = {
    posInfo: (value) => this.posInfo(value),
    skill: (value) => this.skill(value),
    showMyField: (value) => this.showMyField(value),
    onCircleP: (value) => this.onCircleP(value),
    onCacuDir: (value) => this.onCacuDir(value),
    testDestroy: () => this.testDestroy(),
    testMonsterID: (value) => {
      this.testMonsterID = Number(value);
    },
    testMonsterDir: (value) => {
      this.testMonsterDir = Number(value);
    },
  };

  run(name: string, value: string): void {
    const test = this.tests[name];
    // An unknown name lists the known ones in place of failing.
    if (test) test(value);
    else TraceUtils.log(`no test ${name}; there are ${Object.keys(this.tests).join(", ")}`);
  }

  posInfo(value: string): void {
    const place = this.place;
    if (!place) return;
    // The y is negated before the conversion. The value "1" logs the converted position, and any
    // other logs the raw one.
    const { x, y } = MapUtils.getPosition(place.x, -place.y);
    TraceUtils.log(value === "1" ? `pos:${x} y:${y}` : `pos:${place.x},${place.y}`);
  }

  /** Below 0 stands for the companion's own transformation, which takes all its energy. */
  skill(value: string): void {
    const { tonglingChangeSkillID, currentTonglingEnergy: energy, maxTonglingEnergy: full } = PlayerModel.instance;
    const id = Number(value);
    const skill = GameCenter.instance.getMyRole()?.getComponent(SkillComponent);
    // With energy 40 of 100, "-1" logs the shortage and changes nothing; an id of 0 or more skips
    // the energy test.
    if (id < 0 && energy < full) TraceUtils.log(`currentTonglingEnergy is error:${energy}/${full}`);
    else if (skill) skill.changeTonglingSkillID = id < 0 ? tonglingChangeSkillID : id;
  }

  showMyField(value: string): void {
    const id = Number(value);
    if (id <= 0) return;
    const name = AttrItemCfg.instance.getCfgById(id)?.name;
    const amount = AttrUtil.getAttrValueByType(id, PlayerModel.instance.playerTotolAttrs);
    // An id without a row is reported as not found, together with the id.
    SystemNoticeManager.instance.addNotice(name === undefined ? `未找到属性id ${id}` : `${name}：${amount} `);
  }

  onCircleP(value: string): void {
    // "3_4" gives x 3 and y 4; a part left out counts as 0.
    const [x = 0, y = 0] = value.split("_").map(Number);
    const cell = this.place && MapUtils.calculateCoordinateByXY(this.place, RADIUS, x, y);
    if (cell) TraceUtils.log(`onCircleP:${cell.x},${cell.y}`);
  }

  onCacuDir(value: string): void {
    const [direction = "", x = ""] = value.split("_");
    const vector = VECTORS[direction];
    if (!vector) return;
    // Compares the direction's vector with (x, 1). For "8_1" these become (0, 1) and about (0.707,
    // 0.707), and the angle logged is about 45 degrees.
    const [from, to] = [normalized(vector), normalized({ x: Number(x), y: 1 })];
    TraceUtils.log(from.x, from.y);
    // Both vectors have length 1, so their dot product is the cosine of the angle.
    TraceUtils.log("testDeg", (Math.acos(from.x * to.x + from.y * to.y) * 180) / Math.PI);
  }

  /** The least comes out first. */
  testDestroy(): void {
    // Pushed out of order on purpose of the check: the entry logged is the one with value -2.
    const heap = new Heap<{ readonly value: number; pointer: number }>((a, b) => a.value < b.value);
    for (const value of [1, 2, -2, -1]) heap.push({ value, pointer: -1 });
    TraceUtils.log(heap.pop());
  }

  private get place(): Vector | null {
    // Null without a role or a transform, which the callers test before use.
    return GameCenter.instance.getMyRole()?.property.get("transform") ?? null;
  }
}

function normalized({ x, y }: Vector): Vector {
  // A zero vector is divided by 1 and stays zero, where dividing by 0 would give NaN.
  const length = Math.hypot(x, y) || 1;
  return { x: x / length, y: y / length };
}

/*
 * Draws the number over a head on a coloured ground with an optional sign in front. The atlas is
 * loaded first; a value set meanwhile is kept in the fields and written once build has put the
 * label together.
 */
import { Sprite } from "../../engine/display/Sprite";
import { loader } from "../../engine/loader/LoaderManager";
import { Label } from "../../engine/text/Label";
import { Image } from "../../engine/ui/Image";
import type { PropertyBag } from "../../game/entity/PropertyBag";
import { MASTER, MONSTER, NPC } from "../../game/entity/Role";
import { QtmSceneCfg } from "../config/QtmSceneCfg";

const ATLAS = "res/atlas/qingtongmen.atlas";
const [WIDTH, HEIGHT] = [95, 40];
const [BLUE, GREEN, RED] = ["lan", "lv", "hong"].map((colour) => `qingtongmen/img_qtm_${colour}di.png`);
/** By the operator: what it does to the hero's number. */
const SIGNS: Readonly<Record<number, readonly [sign: string, ground: string | undefined]>> = {
  1: ["+", BLUE],
  2: ["-", GREEN],
  3: ["×", BLUE],
  4: ["÷", GREEN],
};

/** The number over a head. */
export class QtmBloodHp extends Sprite {
  private readonly label = new Label();
  private ground: Image | null = null;
  private isLoaded = false;
  private value = 0;
  private sign = "";

  constructor(private readonly property: PropertyBag) {
    super();
    this.size(WIDTH, HEIGHT);
    // The callback may come after the sprite is gone, which is why build asks for destroyed first.
    loader.load(ATLAS, () => this.build());
  }

  /**
   * An empty operator keeps the sign that is there. Before the atlas has arrived only the fields
   * change.
   */
  setValue(value: number, _mValue: number, operator = ""): void {
    this.value = value;
    if (operator) this.sign = operator;
    if (this.isLoaded) this.label.text = `${this.sign}${value}`;
  }

  private build(): void {
    if (this.destroyed) return;
    const type = this.property.get("type") ?? 0;
    const operator = QtmSceneCfg.instance.getMonster(this.property.get("id") ?? 0)?.operator ?? 0;
    // What counts takes sign and ground from its operator: operator 3 with value 2 shows ×2 on
    // blue. An operator outside 1 to 4 gives neither. The others carry no sign; the hero stands on
    // blue, a monster on red, and any further type has no ground.
    const [sign = "", skin] = type === NPC ? (SIGNS[operator] ?? []) : ["", { [MASTER]: BLUE, [MONSTER]: RED }[type]];
    // A sign already given through setValue wins over the configured one.
    this.sign ||= sign;
    if (skin) {
      this.ground = this.addChild(new Image());
      this.ground.skin = skin;
      this.ground.size(WIDTH, HEIGHT);
    }
    const { label } = this;
    label.font = "SimHei";
    label.fontSize = 24;
    label.bold = true;
    label.color = "#ffffff";
    label.stroke = 2;
    label.strokeColor = "#0a0f18";
    label.align = "center";
    label.valign = "middle";
    label.size(WIDTH, HEIGHT);
    // Added after the ground, so that the number lies on top of it.
    this.addChild(label);
    this.isLoaded = true;
    // Writes the latest value, now that isLoaded lets it through.
    this.setValue(this.value, 0);
  }
}

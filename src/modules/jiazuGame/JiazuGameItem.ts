/*
 * Draws one guild of the bracket, or a grey vacant place when there is none.
 */
import { JiazuGameModel } from "./JiazuGameModel";
import { Result, type Team } from "./messages";
import { emblemOf, stampOf } from "./stamps";
import { JiazuGameItemUI } from "./ui/JiazuGameItemUI";

const VACANT = "虚位以待";
const [SMALL, LARGE] = [1, 1.5];

/** A guild in the bracket, or a place that waits for one. */
export class JiazuGameItem extends JiazuGameItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.nameTex.style, { fontSize: 18, color: "#ffffff", align: "center" });
    // Gives the item its vacant look until a team is set.
    this.setData(null);
  }

  override setData(team: Team | null): void {
    super.setData(team);
    [this.icon.skin, this.surname.skin, this.patterns.skin] = emblemOf(team);
    // getName escapes the guild's name, which is needed as this is set as HTML.
    this.nameTex.innerHTML = team ? JiazuGameModel.instance.getName(team[1], team[8]) : VACANT;
    this.overImg.skin = stampOf(team);
    this.mainBox.gray = !team || team[7] === Result.lost;
  }

  /** The champion stands above all others. */
  set isChampion(value: boolean) {
    this.topImg.visible = value;
    this.mainBox.scale(value ? LARGE : SMALL);
    // Keeps the enlarged box centred: at width 100 it grows to 150, so x becomes 100 * -0.5 / 2 =
    // -25.
    this.mainBox.x = value ? (this.width * (SMALL - LARGE)) / 2 : 0;
  }
}

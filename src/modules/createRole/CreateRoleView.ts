/*
 * Lets the player pick a sex and type or draw a name, with a countdown that enters by itself. Sex
 * and drawn name live in the shared model, while the text field holds the name that is sent.
 * Opening draws a sex, which in turn draws a name, and then starts the countdown.
 */
import { CreateRoleCtrl } from "./CreateRoleCtrl";
import { CreateRoleModel, MAN, WOMAN } from "./CreateRoleModel";
import { CreateRoleViewUI } from "./ui/CreateRoleViewUI";

const TIME_S = 7;
const OTHER_ALPHA = 0.5;

/** The player names the role himself; whoever does nothing enters with the name that was drawn. */
export class CreateRoleView extends CreateRoleViewUI {
  private seconds = 0;

  private get model(): CreateRoleModel {
    return CreateRoleModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.maleBtn.on("click", this, this.choose, [MAN]);
    this.femaleBtn.on("click", this, this.choose, [WOMAN]);
    this.randomNameBtn.on("click", this, this.drawName);
    this.enterBtn.on("click", this, this.enter);
    this.nameTxt.on("focus", this, this.startWriting);
  }

  override onOpened(): void {
    super.onOpened();
    // Must come before `choose`, which draws a name and would throw without the word lists.
    this.model.init();
    this.model.setSex();
    this.choose(this.model.sex);
    this.seconds = TIME_S;
    this.countDown();
  }

  protected override removeListeners(): void {
    // A pending tick would otherwise call `enter` after the view has closed.
    this.clearTimer(this, this.countDown);
    super.removeListeners();
  }

  private choose(sex: number): void {
    // Set before `drawName`, because the model draws for the sex it holds. A name already typed is
    // replaced.
    this.model.sex = sex;
    for (const [button, own] of [
      [this.maleBtn, MAN],
      [this.femaleBtn, WOMAN],
    ] as const) {
      button.selected = own === sex;
      button.alpha = own === sex ? 1 : OTHER_ALPHA;
    }
    this.drawName();
  }

  private drawName(): void {
    this.model.setName();
    this.nameTxt.text = this.model.name;
    this.showError("");
  }

  /** Nobody is hurried while he thinks of a name. */
  private startWriting(): void {
    // Nothing starts the countdown again until the next opening.
    this.clearTimer(this, this.countDown);
    this.nameTxt.text = "";
    this.tipTxt.text = "";
    this.showError("");
  }

  private countDown(): void {
    // From 7 the ticks show 7 down to 1, and the one after that enters, seven seconds after
    // opening.
    if (this.seconds === 0) {
      this.enter();
      return;
    }
    this.tipTxt.text = `${this.seconds}秒后进入游戏`;
    this.seconds--;
    this.timerOnce(1000, this, this.countDown);
  }

  private enter(): void {
    // Stops the countdown for a click too, so that no second request follows. After an invalid
    // name the player has to press the button again.
    this.clearTimer(this, this.countDown);
    this.tipTxt.text = "";
    const name = this.nameTxt.text;
    if (this.model.isValidName(name)) CreateRoleCtrl.instance.actorLogin(name, this.model.sex);
    else this.showError("名字须为1到6个汉字、字母或数字");
  }

  private showError(text: string): void {
    this.errorTxt.text = text;
  }
}

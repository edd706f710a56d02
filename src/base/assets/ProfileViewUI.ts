import { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";

/** Lines on the stage that are always up to date. */
export class ProfileViewUI extends Text {
  constructor(private readonly read: () => readonly string[]) {
    super();
    this.zOrder = Number.MAX_SAFE_INTEGER;
    this.fontSize = 16;
    this.color = "#ffff66";
    this.stroke = 2;
    this.refresh();
    timer.eachFrame(this, this.refresh);
  }

  private refresh(): void {
    this.text = this.read().join("\n");
  }
}

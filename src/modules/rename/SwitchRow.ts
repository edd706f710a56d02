import { SwitchRowUI } from "./ui/SwitchRowUI";

/** Something that is on or off, with its name. It changes when its owner has been told to. */
export class SwitchRow extends SwitchRowUI {
  private _isOn = false;

  get isOn(): boolean {
    return this._isOn;
  }

  set isOn(value: boolean) {
    this._isOn = value;
    this.switchImg.skin = value ? "rename/btn_kaiguan_1.png" : "rename/btn_kaiguan_0.png";
    this.txtName.color = value ? "#ffffff" : "#b8bfc9";
  }

  set label(text: string) {
    this.txtName.text = text;
  }
}

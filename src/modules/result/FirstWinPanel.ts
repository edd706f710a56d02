/*
 * Shows who did most damage to a boss, with head and name, and below it the player's own rewards
 * in a grid. The fixed texts and the list are set up once; each opening measures the content anew,
 * centres it and lets the parts come in.
 */
import { BagItem } from "../bag/BagItem";
import { setHeadIcon } from "../common/heads";
import { BlendCfg } from "../config/BlendCfg";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { FirstWinViewUI } from "./ui/FirstWinViewUI";

type Settled = readonly [
  unused: unknown,
  rewards: readonly ItemRecord[],
  unused2: unknown,
  occ: number,
  name: string,
  ...rest: unknown[],
];

const COUNTDOWN = 10303;
const SLOT = 100;
const GAP = 8;
const PER_ROW = 4;
const [WIDTH, HEIGHT] = [461, 250];

/** Who has done most damage to a boss, and what the player himself has got. */
export class FirstWinPanel extends FirstWinViewUI {
  private readonly list = CustomList.create("v", 0, 0, WIDTH, HEIGHT, BagItem, GAP, PER_ROW) as CustomList<ItemRecord>;

  protected override initialize(): void {
    super.initialize();
    this.txtTitle.text = "胜利";
    this.tipTxt.text = "伤害第一: ";
    this.desTxt.text = "伤害第一可获得伤害第一宝箱";
    this.recordHtml.visible = false;
    this.rewardTitle.setData("我的奖励如下");
    this.rewardBox.addChild(this.list);
  }

  protected override setOpenParam(param: Settled | null): void {
    if (param) {
      const [, rewards, , occ, name] = param;
      const columns = Math.min(PER_ROW, rewards.length);
      // Centres the columns really used. The last one has no gap behind it, so one gap is given
      // back: 3 rewards take 3 × 108 − 8 = 316.
      this.list.x = Math.floor((this.width - columns * (SLOT + GAP) + GAP) / 2);
      this.list.datas = rewards;
      // Grows with the rows up to the list's own height: 5 rewards make 2 rows, 216 + 8 = 224,
      // while 9 would need 324 and are held at 250 + 8 = 258.
      this.rewardBox.height = Math.min(HEIGHT, Math.ceil(rewards.length / PER_ROW) * (SLOT + GAP)) + GAP;
      setHeadIcon(this.headImg, occ);
      this.nameTxt.text = name;
    }
    // Tip and name are centred as one line, so this has to follow the setting of the name, whose
    // width it uses.
    this.tipTxt.x = Math.floor((this.width - this.tipTxt.width - this.nameTxt.width) / 2);
    this.nameTxt.x = this.tipTxt.x + this.tipTxt.width;
    this.enter([this.heroBox, this.rewardTitle, this.rewardBox]);
  }

  protected override countdown(): number {
    // Takes the time from the configuration instead of the scene; a missing entry gives 0.
    return BlendCfg.instance.getIntParam(COUNTDOWN)?.[0] ?? 0;
  }
}

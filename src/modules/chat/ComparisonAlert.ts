/*
 * Lists the player's own figures against those of the card that ChatModel holds. The opening
 * parameter picks the rows: 0 for power and attributes, anything else for the levels. Each row
 * carries raw numbers and a function that writes them, so ComparisonRow can compare the numbers
 * and still show formatted text.
 */
import { BornModel } from "../born/BornModel";
import { AttrUtil } from "../common/AttrUtil";
import { pownerNumToString } from "../common/numbers";
import { MOST_SHOWN } from "../common/vip";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { CustomList } from "../widgets/CustomList";
import { ChatModel, type OtherPlayer } from "./ChatModel";
import { ComparisonRow } from "./ComparisonRow";
import { ComparisonAlertUI } from "./ui/ComparisonAlertUI";
import type { Compared } from "./ui/ComparisonRowUI";

const POWER = 0;

/** The player beside the one whose card is open; the parameter says by what. */
export class ComparisonAlert extends ComparisonAlertUI {
  private readonly list = CustomList.create<CustomList<Compared>>("v", 0, 0, 580, 450, ComparisonRow, 0);

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
  }

  protected override setOpenParam(by: number | null): void {
    const card = ChatModel.instance.otherPlayerInfo;
    // With no card there is nobody to compare with, and title, names and list stay as they are.
    if (!card) return;
    this.txtTitle.text = by === POWER ? "战力对比" : "等级对比";
    this.ownTxt.text = PlayerModel.instance.roleName;
    this.otherTxt.text = card[1][1];
    this.list.datas = by === POWER ? powers(card) : levels(card);
  }
}

function powers(card: OtherPlayer): Compared[] {
  const { fight, playerTotolAttrs } = PlayerModel.instance;
  // The other player's attributes decide the rows. One that the player lacks counts as 0 for him,
  // and one that only he has gets no row.
  const attrs = (card[17] ?? []).map(([id, other]): Compared => {
    const own = playerTotolAttrs?.find(([ownId]) => ownId === id)?.[1] ?? 0;
    const [name] = AttrUtil.getResultByAttr([id, other]);
    return { name, own, other, write: (value) => AttrUtil.getResultByAttr([id, value])[1] };
  });
  return [{ name: "战力", own: fight, other: card[1][8], write: pownerNumToString }, ...attrs];
}

function levels(card: OtherPlayer): Compared[] {
  // bornLev isn't comparable as it stands; the first part of what formatLv makes of it is set
  // against the other's rebirth.
  const { level, bornLev } = PlayerModel.instance;
  const [, , , otherLevel, rebirth, , , , , svip] = card[1];
  const write = (value: number): string => `${value}`;
  return [
    { name: "等级", own: level, other: otherLevel, write },
    { name: "转生", own: BornModel.instance.formatLv(bornLev)[0], other: rebirth, write },
    {
      name: "SVIP",
      own: vipFacts.vipLevel(),
      other: svip,
      // A level equal to MOST_SHOWN is still written out; from one above it the text hides the
      // number.
      write: (level) => (level > MOST_SHOWN ? "已隐藏" : write(level)),
    },
  ];
}

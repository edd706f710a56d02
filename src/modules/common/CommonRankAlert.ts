/*
 * Shows a ranking list below one or two figures of its leaders. A caller packs its values with
 * GetItemVO and opens the dialog with the result; setOpenParam then fills the list, the texts and
 * the column titles and hands each figure to showModel. Both figures and the list are made once
 * and reused, so each opening has to set whatever the last one may have changed.
 */
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { CommonRankAlertItem } from "./CommonRankAlertItem";
import { CommonRankAlertUI, type RankRow } from "./ui/CommonRankAlertUI";

/** A ranking with those who lead it, one or a pair. Clothes of 0 show nobody. */
export interface RankAlertData {
  readonly clothsL: number;
  readonly weaponL: number;
  readonly occL: number;
  readonly myRankTxt: string;
  readonly rankList: readonly RankRow[];
  readonly clothsR: number;
  readonly weaponR: number;
  readonly occR: number;
  readonly myScoreTxt: string;
  readonly titleTxt1: string;
  readonly titleTxt2: string;
  readonly titleTxt3: string;
  readonly titleTxt4: string;
}

const FEMALE = 2;
const FLOOR_Y = 600;
const MODEL_Y = -100;
/**
 * A single leader stands at 360; a pair stands at 250 and 510.
 */
const [ALONE_X, LEFT_X, RIGHT_X] = [360, 250, 510];

export class CommonRankAlert extends CommonRankAlertUI {
  private readonly list = CustomList.create("v", 38, 590, 644, 436, CommonRankAlertItem, 4) as CustomList<RankRow>;
  readonly leftModel = AvatarClip.create(1024, 1024, 850);
  readonly rightModel = AvatarClip.create(1024, 1024, 850);

  /**
   * The arguments go by position: the left figure, own rank and rows, then the right figure. The
   * texts after that may be left out, which gives an empty own score and the usual four column
   * titles.
   */
  static GetItemVO(
    clothsL: number,
    weaponL: number,
    occL: number,
    myRankTxt: string,
    rankList: readonly RankRow[],
    clothsR: number,
    weaponR: number,
    occR: number,
    myScoreTxt = "",
    titleTxt1 = "排名",
    titleTxt2 = "玩家",
    titleTxt3 = "积分",
    titleTxt4 = "奖励",
  ): RankAlertData {
    const models = { clothsL, weaponL, occL, clothsR, weaponR, occR };
    return { ...models, myRankTxt, rankList, myScoreTxt, titleTxt1, titleTxt2, titleTxt3, titleTxt4 };
  }

  protected override initialize(): void {
    super.initialize();
    for (const model of [this.leftModel, this.rightModel]) {
      model.useSelfSex = false;
      model.avatarScale = 1;
      model.avatarY = MODEL_Y;
      model.mouseEnabled = false;
      this.addChild(model);
    }
    // The list is added after the figures, so it is drawn over them where they overlap.
    this.addChild(this.list);
  }

  protected override setOpenParam(data: RankAlertData | null): void {
    // Without data the dialog keeps what it showed before.
    if (!data) return;
    this.list.datas = data.rankList;
    this.txtMyRank.text = data.myRankTxt;
    this.txtMyScore.text = data.myScoreTxt;
    this.txtRank.text = data.titleTxt1;
    this.txtName.text = data.titleTxt2;
    this.txtScore.text = data.titleTxt3;
    this.txtReward.text = data.titleTxt4;
    // The right clothes alone decide this. With left 1 and right 0 the left figure moves to 360;
    // with 1 and 2 they stand at 250 and 510.
    const isPair = data.clothsR > 0;
    showModel(this.leftModel, isPair ? LEFT_X : ALONE_X, data.clothsL, data.weaponL, data.occL);
    showModel(this.rightModel, RIGHT_X, data.clothsR, data.weaponR, data.occR);
  }
}

function showModel(model: AvatarClip, x: number, clothes: number, weapon: number, occ: number): void {
  model.visible = clothes > 0;
  // A hidden figure keeps its old place and look, which are set anew before it is next shown.
  if (!model.visible) return;
  model.isFemale = occ === FEMALE;
  model.pos(x, FLOOR_Y);
  model.reset(clothes, weapon);
}

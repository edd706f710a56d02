import { GlobalData } from "../../base/GlobalData";
import { AttrUtil } from "../common/AttrUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { pownerNumToString } from "../common/numbers";
import type { SetLevel } from "../config/ElevenWarehouseCfg";
import { WindowManager } from "../core/WindowManager";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CustomList } from "../widgets/CustomList";
import { ElevenWarehouseCardItem, type MemberTap } from "./ElevenWarehouseCardItem";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { memberStars } from "./memberStars";
import { FINISHED, READY, REWARD_WAITS } from "./messages";
import { levelOf, type Member, membersOf } from "./setMembers";
import { ElevenWarehouseSuitItemUI } from "./ui/ElevenWarehouseSuitItemUI";

const REWARDS = 441;
const GAP = 3;

/** A set with a card for each of its members. */
export class ElevenWarehouseSuitItem extends ElevenWarehouseSuitItemUI {
  private readonly cards = CustomList.create<CustomList<CardVO<MemberTap>>>(
    "h",
    0,
    0,
    474,
    226,
    ElevenWarehouseCardItem,
    GAP,
  );

  protected override initialize(): void {
    super.initialize();
    this.cards.selectEnable = true;
    this.cards.fadeInTween = false;
    this.itemPanel.addChild(this.cards);
    Object.assign(this.nameTxt.style, { color: "#ffd592", fontSize: 24, bold: true });
    Object.assign(this.attrTxt.style, { color: "#b8bfc9", fontSize: 20 });
  }

  protected override addListeners(): void {
    super.addListeners();
    const model = ElevenWarehouseModel.instance;
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.refresh);
    this.addAutoListener(this.prewBtn, "click", this, () => WindowManager.instance.openDialog(REWARDS, this.data));
    this.addAutoListener(this.rewardBtn, "click", this, () => model.net_RewaredByGroup(this.data ?? 0));
    this.addAutoListener(this.activeBtn, "click", this, () => model.net_Active(model.getkeyidbyid(this.data ?? 0)));
  }

  override setData(setId: number | null): void {
    super.setData(setId);
    this.refresh();
  }

  protected override onDestroy(): void {
    this.cards.destroy();
    super.onDestroy();
  }

  private refresh(): void {
    const model = ElevenWarehouseModel.instance;
    const row = model.getCurrentRow(this.data ?? 0);
    if (!row) return;
    const { groupname, keyId, attr, targetNum } = row;
    const state = model.getRewardState(keyId);
    const members = membersOf(row);
    const lit = model.getActiveprogress(keyId);
    const colour = lit >= targetNum ? COLOR_GREEN : COLOR_RED;
    this.nameTxt.innerHTML =
      `${groupname}·${levelOf(keyId)}阶` +
      `　<span style="color:#ffffff;font-size:20px">需${members[0]?.star ?? 0}星</span>` +
      ` <span style="color:${colour};font-size:20px">(${lit}/${targetNum})</span>`;
    this.scoreTxt.value = pownerNumToString(model.getFight(row.Id));
    const gains = attr.map((pair) => AttrUtil.getResultByAttr(pair).join("+")).join("　");
    this.attrTxt.innerHTML = `${levelOf(keyId)}阶属性：<span style="color:${COLOR_GREEN}">${gains}</span>`;
    this.cards.datas = members.flatMap((member) => cardOf(row, member) ?? []);
    this.complete.visible = state === FINISHED;
    this.rewardBtn.visible = state === REWARD_WAITS;
    this.activeBtn.visible = !this.complete.visible && !this.rewardBtn.visible;
    this.activeBtn.disabled = state !== READY;
    this.activeRP.visible = state === READY;
  }
}

/** Nothing where the rows of the member are missing. */
function cardOf(row: SetLevel, member: Member): CardVO<MemberTap> | null {
  const model = ElevenWarehouseModel.instance;
  const source = memberStars.get(row.conType);
  const star = source?.starOf(member.id) ?? 0;
  const face = source?.faceOf?.(member.id, star);
  if (!face) return null;
  const isVeiled = star === 0 && model.getActiveprogressById3(row.keyId, member.id);
  const canLight = model.canLight(row, member);
  const tap = { keyid: row.keyId, paramid: member.id, canLight, itemId: face.itemId };
  return CardItem.GetItemVO(face.quality, star, face.picture, isVeiled, isVeiled, tap, canLight);
}

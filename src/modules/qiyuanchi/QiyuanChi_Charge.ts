import { getIconById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { FirstPayModel } from "../firstPay/FirstPayModel";
import { PlayerModel } from "../player/PlayerModel";
import { getPrizeStr } from "../recharge/prices";
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { type Prize, shownPrizes } from "./prizes";
import { QiYuanChiChargeViewUI, QiyuanTierUI } from "./ui/QiyuanChiViewUI";

const RECHARGE = 111;

class Tier extends QiyuanTierUI {
  override setData(tier: Prize | null): void {
    super.setData(tier);
    if (!tier) return;
    this._pic.skin = getIconById(tier.award[0]?.[0] ?? 0);
    this._recharge_num.text = `充值${tier.price}元`;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this._selest.skin = `shangyehua/btn_shangyehua_xfkh${value ? "xz" : ""}.png`;
  }
}

/** What the pool promises for payments, tier by tier. */
export class QiyuanChi_Charge extends QiYuanChiChargeViewUI {
  private readonly tiers = CustomList.create("h", 0, 0, 648, 160, Tier, 8) as CustomList<Prize>;
  private readonly model = AvatarClip.create(1024, 1024, 1024);

  protected override initialize(): void {
    super.initialize();
    this.model.mouseEnabled = false;
    this._modelbox.addChild(this.model);
    this.tiers.selectEnable = true;
    this.tiers.fadeInTween = false;
    this._list.addChild(this.tiers);
    this._charge.on("click", this, () => WindowManager.instance.open(RECHARGE));
    this.tiers.on("select", this, this.showTier);
    this.tiers.datas = shownPrizes().filter(({ showType }) => showType === 1);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.m_price.text = `当前进度值：${getPrizeStr(FirstPayModel.instance.getAllMoney())}`;
    this.tiers.selectedIndex = 0;
    this.showTier();
  }

  private showTier(): void {
    const tier = this.tiers.selectedData;
    if (!tier) return;
    // Clothes are cut for men and for women.
    this.model.reset(tier.showRes + (PlayerModel.instance.isFemale() ? 2 : 1));
    this.titleTxt.text = tier.name;
    this._gg_img_1.skin = `resources/icon/qiyuanchi/${tier.adRes1}.png`;
    this._gg_img_2.skin = `resources/icon/qiyuanchi/${tier.adRes2}.png`;
    this._price.text = getPrizeStr(tier.price);
    this.reward.dataSource = [tier.award[0]?.[0] ?? 0, 1, 0, null];
  }
}

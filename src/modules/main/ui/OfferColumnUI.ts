/*
 * Declares the offer buttons of the main screen in a view without a size of its own. Eight of them
 * start hidden and without a position, so code has to show and place those that apply; the first
 * payment entry is not hidden here.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { FirstPayEntry } from "../FirstPayEntry";
import { RoundButton } from "../RoundButton";

/**
 * Without x and y all buttons would lie on one point, so showing one is not enough: it needs a
 * place too.
 */
const offer = { type: RoundButton, width: 80, height: 80, visible: false } as const;

export class OfferColumnUI extends layout(BaseView, { width: 0, height: 0, mouseThrough: true }, [
  { ...offer, var: "dayPayBox", skin: "zhujiemian/btn_zjm_baoxiang.png", label: "每日充值" },
  { ...offer, var: "onlineBtn", skin: "zhujiemian/btn_zjm_shijian.png", label: "在线奖励" },
  { ...offer, var: "moneyCatBtn", skin: "zhujiemian/btn_zjm_zhaocai.png", label: "招财猫" },
  { ...offer, var: "fightTalismanBtn", skin: "zhujiemian/btn_zjm_fabao.png", label: "战神符" },
  { ...offer, var: "glovesBtn", skin: "zhujiemian/btn_zjm_jiezhi.png", label: "鬼玺" },
  { ...offer, var: "oneBuyBtn", skin: "zhujiemian/btn_zjm_libao.png", label: "一元购" },
  { ...offer, var: "singlePayPrintBox", skin: "zhujiemian/btn_zjm_shenjia.png", label: "单笔豪礼" },
  { ...offer, var: "payRankBox", skin: "zhujiemian/btn_zjm_paihang.png", label: "消费排行" },
  { type: FirstPayEntry, var: "firstPayBox" },
]) {}

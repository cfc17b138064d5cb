/*
 * Reads the gift packs by VIP level, the diamonds left after a purchase, and the state of the VIP
 * level itself.
 */
#include "Model/Home/Vip/NewVipModel.h"

#include "Model/Readers/Balances.h"

void NewVipModel::onVipGiftInfoCb(const Json::Value& data) {
  constexpr FieldOf<VipListVo> kPack[] = {FIELDS(VipListVo, Id, VipLevel, BuyStatus)};
  if (member(data, "vipList").isNull()) return;
  // Packs are cleared once the list is known to be there, so a response without it keeps them.
  vipDic.clear();
  for (const Json::Value& entry : list(data, "vipList")) {
    auto pack = make<VipListVo>();
    read(*pack, entry, kPack);
    parseCommonAward(list(entry, "propList"), pack->propDic);
    vipDic.set(pack->getVipLevel(), pack);
  }
}

void NewVipModel::onBuyVipGiftCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void VipModel::onGetVipInfoCb(const Json::Value& data) {
  constexpr FieldOf<VipModel> kState[] = {FIELDS(VipModel, Vip, Diamond, Privilege, PrivilegeDay)};
  read(*this, data, kState);
}

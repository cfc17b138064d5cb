#pragma once
#include "Net/BaseModel.h"

// The gift pack of a VIP level.
struct VipListVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, VipLevel)
  FIELD(int, BuyStatus)
  Dictionary<GoodsExVo> propDic;
};

class NewVipModel : public BaseModel {
 public:
  Dictionary<VipListVo> vipDic;  // by VIP level

  bool vipGiftInfo(Call<> done) { return post(1572, &NewVipModel::onVipGiftInfoCb, done); }
  bool buyVipGift(int goodsId, Call<> done) {
    return post(1034, {{"goodsId", goodsId}}, &NewVipModel::onBuyVipGiftCb, done);
  }

 private:
  void onVipGiftInfoCb(const Json::Value& data);
  void onBuyVipGiftCb(const Json::Value& data);
};

// Requests the VIP level and the privilege.
class VipModel : public BaseModel {
 public:
  FIELD(int, Vip)
  FIELD(int, Privilege)
  FIELD(int, PrivilegeDay)
  bool getVipInfo(Call<> done) { return post(1123, &VipModel::onGetVipInfoCb, done, Quiet); }

 private:
  void onGetVipInfoCb(const Json::Value& data);
};

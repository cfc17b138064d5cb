#pragma once
#include "Data/Records/GoodsExVo.h"

// An entry of a shop.
struct MallGoodsVo : BaseObject {
  enum { kDaily = 1, kPerAccount = 2 };  // kinds of limit
  enum { kDiscount = 1, kTimedDiscount = 2 };
  static constexpr int kPrivileged = 100;  // as a VIP level: for privileged clubs only

  FIELD(int, Id)  // of the entry: this is what is bought
  FIELD(int, MallType)
  FIELD(int, Type)  // what one purchase delivers
  FIELD(int, GoodsId)
  FIELD(int, Num)
  FIELD(std::string, Name)
  FIELD(std::string, CardName)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, Icon2)
  FIELD(std::string, Icon3)
  Dictionary<GoodsExVo> packageList;

  FIELD(int, Price)
  FIELD(int, DiscountPrice)
  FIELD(int, ActivityType)  // the kind of discount; 0: none
  FIELD(int, HotStatus)
  FIELD(int, NeedNum)    // an exchange takes so many shards,
  FIELD(int, DebrisNum)  // and the player has so many

  FIELD(int, BuyCount)  // the limit; 0: none
  FIELD(int, BoughtCount)
  FIELD(int, BuyType)
  FIELD(int, NextVipNum)  // the limit at the next VIP level
  FIELD(int, VipLevel)
  FIELD(int, ResetDiamond)  // what it costs to begin the count anew

  FIELD(long long, RemainingTime)  // seconds, of the discount
  FIELD(int, TimeStatus)           // 1: on sale for
  FIELD(int, TimeRemainingTime)    // so many seconds
  FIELD(long long, FinishTime)     // the end of either, on the server's clock

  bool isSoldOut() const { return getBuyCount() != 0 && getBoughtCount() >= getBuyCount(); }
};

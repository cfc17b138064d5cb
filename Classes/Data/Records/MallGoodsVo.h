#pragma once
#include "Data/Records/GoodsExVo.h"

// An entry of a shop.
struct MallGoodsVo : BaseObject {
  enum { kDaily = 1, kPerAccount = 2 };  // kinds of limit
  enum { kDiscount = 1, kTimedDiscount = 2 };
  static constexpr int kPrivileged = 100;  // value of VipLevel: only for privileged clubs

  FIELD(int, Id)  // id of the entry, by which it is bought
  FIELD(int, MallType)
  FIELD(int, Type)  // kind of goods that one purchase delivers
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
  FIELD(int, NeedNum)    // number of shards needed for an exchange
  FIELD(int, DebrisNum)  // number of shards that the player has

  FIELD(int, BuyCount)  // limit of purchases; 0: none
  FIELD(int, BoughtCount)
  FIELD(int, BuyType)
  FIELD(int, NextVipNum)  // the limit at the next VIP level
  FIELD(int, VipLevel)
  FIELD(int, ResetDiamond)  // price for resetting the number bought

  FIELD(long long, RemainingTime)  // seconds until the discount ends
  FIELD(int, TimeStatus)           // 1: on sale for a limited time
  FIELD(int, TimeRemainingTime)    // seconds until the sale ends
  FIELD(long long, FinishTime)     // server time at which the discount or the sale ends

  bool isSoldOut() const { return getBuyCount() != 0 && getBoughtCount() >= getBuyCount(); }
};

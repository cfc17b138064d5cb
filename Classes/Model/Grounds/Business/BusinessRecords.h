#pragma once
#include "Data/Records/GoodsExVo.h"

// A cell of an area's map.
struct BusinessInfoVo : BaseObject {
  enum GridStatus { kNowhere = -1, kHidden, kReachable, kOpened, kResolved };
  enum GridType { kEmpty, kAdministration, kCommerce, kCommunity, kRest, kAdventure };
  enum BossStatus { kNothing, kEarned, kClaimed };

  FIELD(int, GridId)
  FIELD(int, GridType)
  FIELD(int, GridStatus)
  FIELD(int, BossStatus)   // its award
  FIELD(int, ClickStatus)  // 1: the club stands here
  FIELD(int, AdvType)      // the picture of an adventure, 1 to 3; 0: a plain one

  bool isCalm() const { return mGridType == kRest || mGridType == kAdventure; }  // settled without a fight or an award
  bool isEvent() const { return mGridType >= kAdministration && mGridType <= kCommunity; }
};

// A box for a share of the map.
struct BusinessAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GridNum)      // percent of the cells
  FIELD(int, AwardStatus)  // 0 not earned, 1 to be claimed, 2 claimed
  Dictionary<GoodsExVo> propDic;
};

// An adventure that waits to be settled.
struct AdventureVo : BaseObject {
  FIELD(int, AdventureId)
  FIELD(int, AdventureType)  // its picture, and what can be done
  FIELD(std::string, AdventureDesc)
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, Diamond)  // the price of buying or doubling it
};

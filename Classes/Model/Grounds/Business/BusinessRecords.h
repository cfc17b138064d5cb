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
  FIELD(int, BossStatus)   // state of the cell's award
  FIELD(int, ClickStatus)  // 1: the club is at this cell
  FIELD(int, AdvType)      // number of an adventure's picture, 1 to 3; 0: a plain adventure

  // Returns whether the cell is settled without a match, and has no award to claim.
  bool isCalm() const { return mGridType == kRest || mGridType == kAdventure; }
  bool isEvent() const { return mGridType >= kAdministration && mGridType <= kCommunity; }
};

// A box of goods for settling a share of the map.
struct BusinessAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GridNum)      // percent of the cells that have to be settled
  FIELD(int, AwardStatus)  // 0 not earned, 1 to be claimed, 2 claimed
  Dictionary<GoodsExVo> propDic;
};

// An adventure that waits to be settled.
struct AdventureVo : BaseObject {
  FIELD(int, AdventureId)
  FIELD(int, AdventureType)  // decides the picture and the possible choices
  FIELD(std::string, AdventureDesc)
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, Diamond)  // the price of buying or doubling it
};

#pragma once
#include "Data/Records/GoodsExVo.h"

// The cup that the club builds up during the season.
struct WorldCupMainVo : BaseObject {
  static constexpr int kFull = 6;  // the highest TrophyLevel

  FIELD(std::string, StartTime)
  FIELD(int, TrophyLevel)  // 0: no cup yet
  FIELD(int, LastLevel)
  FIELD(int, LastProp)     // number of items needed for the next level
  FIELD(int, PropNum)      // number of items that the club has
  FIELD(int, AwardStatus)  // 1: the next level can be claimed
  FIELD(int, TaskAward)    // 1: the reward of a task can be claimed
};

struct WorldCupTaskVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, NeedNum)
  FIELD(int, TaskCoun)
  FIELD(int, AwardStatus)  // 0 not reached, 1 can be claimed, 2 claimed
  Dictionary<GoodsExVo> propDic;
};

// A level of the cup. The first three kinds of goods have to be collected; the fourth is the reward.
struct WorldCupPhaseVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, PropId1)
  FIELD(int, PropNum1)
  FIELD(int, PropType1, 2)
  FIELD(int, UserNum1)  // number that the club has
  FIELD(int, PropId2)
  FIELD(int, PropNum2)
  FIELD(int, PropType2, 3)
  FIELD(int, UserNum2)
  FIELD(int, PropId3)
  FIELD(int, PropNum3)
  FIELD(int, PropType3, 3)
  FIELD(int, UserNum3)
  FIELD(int, PropId4)
  FIELD(int, PropNum4)
  FIELD(int, PropType4, 2)
  FIELD(int, AwardStatus)  // 0 to 2: shown as the text "wp_awardStatus1", 2 or 3
};

// A player card in the shop, which costs one or two kinds of items.
struct WorldCupGiftVo : BaseObject {
  FIELD(int, Idx)
  FIELD(int, MallId)
  FIELD(int, BuyPlayerId)       // the card for sale; if AdvancedStatus is 1, the card that the club must own
  FIELD(int, AdvancedPlayerId)  // the card that it becomes
  FIELD(int, PropId1)
  FIELD(int, PropNum1)
  FIELD(int, PropId2)  // 0: only one kind of item is needed
  FIELD(int, PropNum2)
  FIELD(int, MaxBuyCount)
  FIELD(int, BuyCount)
  FIELD(int, AdvancedStatus)  // 0: sells a card; 1: turns a card of the club into another one
  FIELD(int, UserNum1)
  FIELD(int, UserNum2)
  bool isSoldOut() const { return mBuyCount >= mMaxBuyCount; }
};

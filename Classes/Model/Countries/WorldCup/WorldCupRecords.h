#pragma once
#include "Data/Records/GoodsExVo.h"

// The cup that the club builds up in the season.
struct WorldCupMainVo : BaseObject {
  static constexpr int kFull = 6;  // the highest TrophyLevel

  FIELD(std::string, StartTime)
  FIELD(int, TrophyLevel)  // 0: no cup yet
  FIELD(int, LastLevel)
  FIELD(int, LastProp)     // what the next level needs
  FIELD(int, PropNum)      // and what is there
  FIELD(int, AwardStatus)  // 1: the next level can be claimed
  FIELD(int, TaskAward)    // 1: a task's reward waits
};

struct WorldCupTaskVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, NeedNum)
  FIELD(int, TaskCoun)
  FIELD(int, AwardStatus)  // 0 not yet, 1 ready, 2 taken
  Dictionary<GoodsExVo> propDic;
};

// A level of the cup: three kinds of goods give the fourth.
struct WorldCupPhaseVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, PropId1)
  FIELD(int, PropNum1)
  FIELD(int, PropType1, 2)
  FIELD(int, UserNum1)  // what the club has of them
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
  FIELD(int, AwardStatus)  // 0 to 2
};

// A player card for one or two kinds of items.
struct WorldCupGiftVo : BaseObject {
  FIELD(int, Idx)
  FIELD(int, MallId)
  FIELD(int, BuyPlayerId)       // the card; with AdvancedStatus 1 the one that the club must own
  FIELD(int, AdvancedPlayerId)  // and what it becomes
  FIELD(int, PropId1)
  FIELD(int, PropNum1)
  FIELD(int, PropId2)  // 0: none
  FIELD(int, PropNum2)
  FIELD(int, MaxBuyCount)
  FIELD(int, BuyCount)
  FIELD(int, AdvancedStatus)
  FIELD(int, UserNum1)
  FIELD(int, UserNum2)
  bool isSoldOut() const { return mBuyCount >= mMaxBuyCount; }
};

#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Data/Records/GoodsExVo.h"

// What the assistant can be told to do with one order; these are the "type" of its requests.
enum Chore { kNoChore = 0, kNormalSweep = 1, kEliteSweep = 2, kQuickSweep = 3, kTrainingChore = 4, kRelationChore = 5 };
enum ChoreStatus { kChoreRunning = 2, kChoreFinished = 3 };

struct HelpTrainCareerVo : BaseObject {
  FIELD(int, QuickOpenStatus)  // 0: locked
  FIELD(int, MaxTiliBuyNum)    // purchases of stamina for one order
  FIELD(int, AwardStatus)      // not 0: the last order's awards wait
  FIELD(int, SweepStatus)
  FIELD(int, SweepTime)  // seconds left
  FIELD(int, NormalDiamond)
  FIELD(int, CreamDiamond)  // elite
  FIELD(int, QuickDiamond)
  FIELD(int, MaxCatergoryId)
  FIELD(int, MaxEliteCatergoryId)  // 0: none
  FIELD(int, TiliDiamond)          // for one purchase
  FIELD(int, StopType)             // why the last order ended; 0: nothing to say

  Dictionary<GoodsExVo> sweepAwardDic;
  Dictionary<HelpCareerLevelVo> matchDic;  // today's counts of the chosen level, by chore
};

// The last order, as the server remembers it.
struct HelpTrainLevelVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, CategoryId)
  FIELD(int, MatchId)
  FIELD(int, SweepNum)
  FIELD(int, BuyNum)
  FIELD(int, MinType)
  FIELD(int, Specify)
  FIELD(int, MainProperty)
  FIELD(int, SecondProperty)
};

// The order that the player is putting together.
struct HelpUserVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, NorCateId)
  FIELD(int, NorMatchId)
  FIELD(int, NorLevel)  // its number within the category
  FIELD(int, NorCount)
  FIELD(int, EliCateId)
  FIELD(int, EliMatchId)
  FIELD(int, EliLevel)
  FIELD(int, EliCount)
  FIELD(int, SweepNum)
  FIELD(int, BuyNum)   // purchases of stamina
  FIELD(int, MinType)  // a bit for each option
  FIELD(int, Specify)  // what is trained: an attribute's number, or the potential's
  FIELD(int, MainProperty)
  FIELD(int, SecondProperty)
  FIELD(int, MaxNorCount)
  FIELD(int, MaxEliCount)
  FIELD(int, MaxNorNoTiliCount)  // with stamina enough
  FIELD(int, MaxEliNoTiliCount)
  FIELD(int, MaxBuyCount)
  FIELD(long long, PlayerId1)  // the card to train
  FIELD(long long, PlayerId2)  // the card whose relation is drawn anew
  FIELD(int, Relation)         // its stage
  FIELD(int, CostNum1)         // items to spend on either
  FIELD(int, CostNum2)
  FIELD(int, Qianli)  // potential of the card to train

  bool hasOption(int option) const { return mMinType & option; }
  void setOption(int option, bool on) { mMinType = on ? mMinType | option : mMinType & ~option; }
};

struct HelpTrainTeamVo : BaseObject {
  FIELD(int, PlayerDiamond)
  FIELD(int, RelationDiamond)
  FIELD(int, TrainPro)  // items that the club has for either chore
  FIELD(int, RelationPro)
  FIELD(int, OpenStatus)  // 0: locked
  FIELD(int, SweepStatus)
  FIELD(int, SweepTime)
  FIELD(int, AwardStatus)
  FIELD(int, CostPro)  // items that the present chore spends

  IntDictionary attrDic;  // of a training: the additions and the potential after it, by their numbers
  // Of a relation: its two new bonuses, each with its attribute's code and tenths of a percent. Both can be of one.
  std::vector<std::pair<int, int>> bonuses;
};

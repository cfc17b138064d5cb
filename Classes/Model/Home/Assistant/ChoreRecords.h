#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Data/Records/GoodsExVo.h"

// The chores that one order can give to the assistant. The values are the "type" of the requests.
enum Chore { kNoChore = 0, kNormalSweep = 1, kEliteSweep = 2, kQuickSweep = 3, kTrainingChore = 4, kRelationChore = 5 };
enum ChoreStatus { kChoreRunning = 2, kChoreFinished = 3 };

struct HelpTrainCareerVo : BaseObject {
  FIELD(int, QuickOpenStatus)  // 0: locked
  FIELD(int, MaxTiliBuyNum)    // the most stamina purchases in one order
  FIELD(int, AwardStatus)      // not 0: the awards of the last order can be claimed
  FIELD(int, SweepStatus)
  FIELD(int, SweepTime)  // seconds left
  FIELD(int, NormalDiamond)
  FIELD(int, CreamDiamond)  // price of elite sweeps
  FIELD(int, QuickDiamond)
  FIELD(int, MaxCatergoryId)
  FIELD(int, MaxEliteCatergoryId)  // 0: no elite category is open
  FIELD(int, TiliDiamond)          // price of one stamina purchase
  FIELD(int, StopType)             // number of the text that says why the last order ended; 0: none

  Dictionary<GoodsExVo> sweepAwardDic;
  Dictionary<HelpCareerLevelVo> matchDic;  // today's counts of the chosen levels, by chore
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
  FIELD(int, NorLevel)  // number of the level in its category
  FIELD(int, NorCount)
  FIELD(int, EliCateId)
  FIELD(int, EliMatchId)
  FIELD(int, EliLevel)
  FIELD(int, EliCount)
  FIELD(int, SweepNum)
  FIELD(int, BuyNum)   // number of stamina purchases
  FIELD(int, MinType)  // one bit for each option
  FIELD(int, Specify)  // number of the attribute to train, or of the potential
  FIELD(int, MainProperty)
  FIELD(int, SecondProperty)
  FIELD(int, MaxNorCount)
  FIELD(int, MaxEliCount)
  FIELD(int, MaxNorNoTiliCount)  // the most sweeps if there is enough stamina
  FIELD(int, MaxEliNoTiliCount)
  FIELD(int, MaxBuyCount)
  FIELD(long long, PlayerId1)  // id of the card to train
  FIELD(long long, PlayerId2)  // id of the card whose relation gets new bonuses
  FIELD(int, Relation)         // stage of this relation
  FIELD(int, CostNum1)         // number of items for the training; CostNum2: for the relation
  FIELD(int, CostNum2)
  FIELD(int, Qianli)  // potential of the card to train

  bool hasOption(int option) const { return mMinType & option; }
  void setOption(int option, bool on) { mMinType = on ? mMinType | option : mMinType & ~option; }
};

struct HelpTrainTeamVo : BaseObject {
  FIELD(int, PlayerDiamond)
  FIELD(int, RelationDiamond)
  FIELD(int, TrainPro)  // number of the club's items for the training; RelationPro: for the relation
  FIELD(int, RelationPro)
  FIELD(int, OpenStatus)  // 0: locked
  FIELD(int, SweepStatus)
  FIELD(int, SweepTime)
  FIELD(int, AwardStatus)
  FIELD(int, CostPro)  // number of items that the current chore spends

  IntDictionary attrDic;  // result of a training, by number of the attribute: the additions, and the potential
  // Result for a relation: its two new bonuses, each with the code of its attribute and its value in tenths of a
  // percent. Both can be for the same attribute.
  std::vector<std::pair<int, int>> bonuses;
};

#pragma once
#include <vector>

#include "Net/BaseModel.h"

// A club in the ranking of the achievements, of the player collection or of the equipment collection.
struct AchieveRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Channel)  // 1 Android, 101 iOS
  FIELD(int, Sid)
  FIELD(int, Collect)
  // The next two fields are only set in the ranking of the achievements.
  FIELD(int, Level)
  FIELD(int, Score)
  FIELD(int, Icon)                // not for equipment
  FIELD(std::string, CollectRat)  // equipment only: the percentage, without "%"
  Dictionary<GoodsExVo> propDic;  // the reward for this rank
};
using PlayerAchieveRankVo = AchieveRankVo;
using EquipAchieveRankVo = AchieveRankVo;

// Base of the models of the two collections: reads their rankings.
class AchieveRanksModel : public BaseModel {
 public:
  FIELD(int, BattleSever)                 // not 0: there is a ranking across the servers
  std::vector<Ref<AchieveRankVo>> ranks;  // by rank; if two clubs have the same rank, only the later one

 protected:
  void onGetRankInfoCb(const Json::Value& data);
};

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
  FIELD(int, Level)  // these two: achievements only
  FIELD(int, Score)
  FIELD(int, Icon)                // not for equipment
  FIELD(std::string, CollectRat)  // equipment only: percent, without the sign
  Dictionary<GoodsExVo> propDic;  // what the rank wins
};
using PlayerAchieveRankVo = AchieveRankVo;
using EquipAchieveRankVo = AchieveRankVo;

// What the models of the two collections share.
class AchieveRanksModel : public BaseModel {
 public:
  FIELD(int, BattleSever)                 // not 0: there is a ranking across the servers
  std::vector<Ref<AchieveRankVo>> ranks;  // by rank; of two of one rank the later

 protected:
  void onGetRankInfoCb(const Json::Value& data);
};

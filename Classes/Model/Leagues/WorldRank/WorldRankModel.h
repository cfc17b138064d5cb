#pragma once
#include "Data/Records/TeamRecords.h"
#include "Model/Matches/Show/MatchModel.h"

// A club of the world ranking.
struct WorldRankVo : BaseObject {
  enum Offer { kWorship = 1, kChallenge, kOwn, kSpar };  // Type: what the player can do with it

  FIELD(int, Icon)
  FIELD(int, Level)
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(std::string, UidString)  // "server-user"
  FIELD(int, Type)
  FIELD(int, Uid)  // the user alone
  FIELD(int, Zhanli)
  FIELD(int, Score)
  FIELD(int, Front)
  FIELD(int, Middle)
  FIELD(int, Back)
  Dictionary<HonourInfoVo> honours;
};

// The player's own standing.
struct WorldRankSelfVo : BaseObject {
  FIELD(int, Season)
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, Rank)
  FIELD(int, Settlement)
  FIELD(int, WorshipCount)  // made today
  FIELD(std::string, WorshipTime)
  FIELD(int, HDScore)
};

// The ranking, and all that is done with a club of it. The points that the player has go into team state. A spar is a
// match that is not shown: it fills both scores, the opponent's name and the gains.
class WorldRankModel : public MatchModel {
  using Self = WorldRankModel;

 public:
  Dictionary<WorldRankVo> clubs;  // by place in the list
  WorldRankSelfVo standing;
  bool getRankList(Call<> done) { return post(1027, &Self::onGetRankListCb, done, Asking); }

  bool worship(const std::string& uid, Call<> done) {
    return post(1029, {{"worshipUid", uid}}, &Self::onWorshipCb, done);
  }
  bool worldRankQieCuo(const std::string& uid, Call<> done) {
    return post(1567, {{"oppUid", uid}}, &Self::onWorldRankQieCuoCb, done);
  }
  bool worldRankQieCuoTen(const std::string& uid, int count, Call<> done) {
    return post(2061, {{"oppUid", uid}, {"matchCount", count}}, &Self::onWorldRankQieCuoCb, done);
  }
  bool worldRankMatch(const std::string& uid, Call<> done) {
    return post(1028, {{"oppUid", uid}}, &Self::onWorldRankMatchCb, done);
  }

 private:
  void onGetRankListCb(const Json::Value& data);
  void onWorshipCb(const Json::Value& data);
  void onWorldRankQieCuoCb(const Json::Value& data);
  void onWorldRankMatchCb(const Json::Value& data);
  void readGains(const Json::Value& data);
};

// What the places from TopRank to LastRank win; LastRank 0: and all below.
struct WorldRankAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, LastRank)
  FIELD(int, TopRank)
  Dictionary<GoodsExVo> goods;
};

class WorldRankRewardModel : public BaseModel {
 public:
  Dictionary<WorldRankAwardVo> awards;  // by id
  bool getRewardkList(Call<> done) { return post(1033, &WorldRankRewardModel::onGetRewardListCb, done); }

 private:
  void onGetRewardListCb(const Json::Value& data);
};

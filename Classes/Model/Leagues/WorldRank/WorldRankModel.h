#pragma once
#include "Data/Records/TeamRecords.h"
#include "Model/Matches/Show/MatchModel.h"

// A club of the world ranking.
struct WorldRankVo : BaseObject {
  enum Offer { kWorship = 1, kChallenge, kOwn, kSpar };  // values of Type: what the player can do with the club

  FIELD(int, Icon)
  FIELD(int, Level)
  FIELD(int, Rank)
  FIELD(std::string, Name)
  FIELD(std::string, UidString)  // "server-user"
  FIELD(int, Type)
  FIELD(int, Uid)  // only the user's part of UidString
  FIELD(int, Zhanli)
  FIELD(int, Score)
  FIELD(int, Front)
  FIELD(int, Middle)
  FIELD(int, Back)
  Dictionary<HonourInfoVo> honours;
};

// The player's own place in the ranking.
struct WorldRankSelfVo : BaseObject {
  FIELD(int, Season)
  FIELD(int, RemainingTime)  // seconds left of the season
  FIELD(int, Rank)
  FIELD(int, Settlement)
  FIELD(int, WorshipCount)  // number of today's worships
  FIELD(std::string, WorshipTime)
  FIELD(int, HDScore)
};

// The world ranking, and the requests for its clubs. The player's points go into UserData. A spar is a match that isn't
// shown: its response has only both scores, the opponent's name and the gains.
class WorldRankModel : public MatchModel {
  using Self = WorldRankModel;

 public:
  Dictionary<WorldRankVo> clubs;  // in the server's order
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

// The award for the ranks from TopRank to LastRank. LastRank 0: from TopRank to the end.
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

/*
 * Asks the server for one of its rankings and keeps the rows together with the club's own rank.
 * getRankInfo notes the requested ranking and posts; the response handler then fills the own rank
 * and rankDic.
 */
#pragma once
#include "Net/BaseModel.h"

struct MainRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Uid)
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(long long, RankScore)
  FIELD(int, Sid)
  FIELD(int, Channel)
};

// The server's rankings: 1 worth, 2 level, 3 career, 4 power, 5 fans, 6 worth on all servers.
class MainRankModel : public BaseModel {
 public:
  FIELD(int, MyRank)
  Dictionary<MainRankVo> rankDic;
  int type = 0;  // the requested ranking

  bool getRankInfo(int ranking, Call<> done) {
    // The response handler doesn't read the kind of ranking, so this is the only note of what
    // rankDic holds. Until the response is in, it can already name the new ranking.
    type = ranking;
    return post(1684, {{"type", type}}, &MainRankModel::onGetRankInfoCb, done, Asking);
  }

 private:
  void onGetRankInfoCb(const Json::Value& data) {
    constexpr FieldOf<MainRankVo> kRow[] = {FIELDS(MainRankVo, Rank, Uid, Icon, TeamName, RankScore, Sid, Channel)};
    setMyRank(integer(data, "myRank"));
    readList(rankDic, list(data, "rankList"), kRow);
  }
};

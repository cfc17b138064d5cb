#pragma once
#include "Net/BaseModel.h"

// One of the top scorers of the euro cup, with his club.
struct CseuBootRankVo : BaseObject {
  FIELD(int, Rank)  // below 1: no rank
  FIELD(int, PlayerId)
  FIELD(std::string, PlayerName)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, ChannelId)
  FIELD(int, ServerId)
  FIELD(int, CountryId)
  FIELD(int, CountryIcon)
  FIELD(int, Score)  // goals
};

// Requests for the phases of the euro cup, its top scorers, and the link to its fixtures.
class CseuMainModel : public BaseModel {
 public:
  FIELD(int, LadderStatus)
  FIELD(int, MatchStatus)
  FIELD(int, LadderTeamStatus)
  FIELD(int, CheerStatus)
  FIELD(int, FinalStatus)
  FIELD(std::string, LadderTime)
  FIELD(std::string, PlayerMatchTime)
  FIELD(std::string, FinalMatchTime)
  FIELD(std::string, CheerTime)
  FIELD(std::string, BigMatchTime)
  FIELD(std::string, RaceLink)
  Dictionary<CseuBootRankVo> rankDic;  // by index
  CseuBootRankVo ownRank;

  bool info(Call<> done) { return post(1400, &CseuMainModel::onInfoCb, done); }
  bool getRankInfo(Call<> done) { return post(1409, &CseuMainModel::onRankInfoCb, done); }
  bool getRaceLink(Call<> done) { return post(1433, &CseuMainModel::onRaceLinkCb, done, Asking); }

 private:
  void onInfoCb(const Json::Value& data);
  void onRankInfoCb(const Json::Value& data);
  void onRaceLinkCb(const Json::Value& data) { setRaceLink(text(data, "link")); }
};

#pragma once
#include "Model/Countries/CupCheer/CheerRecords.h"
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Net/BaseModel.h"

// The commands of a cup's cheering. The euro cup and the stars league have the same requests under different numbers.
struct CheerCommands {
  int info, day, choose, match, levels, buy, whoop, awards;
  bool nullIsMissing;  // whether a list that is null counts as missing; otherwise it counts as empty
};

inline constexpr CheerCommands kEuroCheerCommands{.info = 1384,
                                                  .day = 1391,
                                                  .choose = 1385,
                                                  .match = 1386,
                                                  .levels = 1388,
                                                  .buy = 1389,
                                                  .whoop = 1387,
                                                  .awards = 1390,
                                                  .nullIsMissing = false};
inline constexpr CheerCommands kStarsCheerCommands{.info = 1552,
                                                   .day = 1553,
                                                   .choose = 1554,
                                                   .match = 1555,
                                                   .levels = 1556,
                                                   .buy = 1557,
                                                   .whoop = 1558,
                                                   .awards = 1559,
                                                   .nullIsMissing = true};

// Requests for the cheering for the countries of a cup.
class CsCheerModel : public BaseModel {
  using Self = CsCheerModel;

 public:
  FIELD(int, IsMatchTeam)         // 1: the player's own team plays, so he cannot cheer for others
  FIELD(int, MatchTeamCountryId)  // country of the player's own team
  FIELD(int, TopStatus)           // 1: there is an earlier match day
  FIELD(int, LastStatus)          // 1: there is a later match day
  FIELD(int, MatchDay)
  FIELD(int, RemainTime)  // seconds left of the phase, or of the match's stage
  FIELD(int, CheerStatus)
  FIELD(int, CheerCountryId)  // the country for which the player cheers; 0: none
  // The state of one match. "Whoops" are shouts of support that the player pays for.
  FIELD(std::string, MatchTeamName)
  FIELD(std::string, CheerCountryName)
  FIELD(int, CurCheerLevel)
  FIELD(int, CurCheerAddValue)
  FIELD(int, WhoopCount)
  FIELD(int, WhoopAddValue)
  FIELD(int, CheerCount1)
  FIELD(int, CheerCount2)
  FIELD(int, CheerLevel1)
  FIELD(int, CheerLevel2)
  FIELD(int, CheerValue1)
  FIELD(int, CheerValue2)
  FIELD(std::string, CountryName1)
  FIELD(std::string, CountryName2)
  FIELD(int, MatchStage)
  FIELD(int, WhoopDiamond)  // price of the next whoop
  FIELD(int, WhoopMaxCount)
  // The next two dictionaries have the indexes of the response as keys.
  Dictionary<CsCheerPreMatchVo> preMatchDic;
  Dictionary<CsCheerMatchVo> mineMatchDic;
  Dictionary<CsCheerMatchVo> eightMatchDic;  // by position in the bracket
  Dictionary<CsCheerLevelVo> cheerLevelDic;
  Dictionary<CseuAwardVo> awardDic;

  bool getCheerInfo(const CheerCommands& cup, Call<> done) {
    return of(cup).post(cup.info, &Self::onGetCheerInfoCb, done);
  }
  bool getCheerInfoByDay(const CheerCommands& cup, int matchDay, Call<> done) {
    return of(cup).post(cup.day, {{"matchDay", matchDay}}, &Self::onGetCheerInfoCb, done, Asking);
  }
  bool chooseCountry(const CheerCommands& cup, int type, int countryId, int matchDay, Call<> done) {
    return post(cup.choose, {{"type", type}, {"countryId", countryId}, {"matchDay", matchDay}}, done);
  }
  bool enterMatch(const CheerCommands& cup, int type, int matchDay, bool showLoading, Call<> done) {
    return of(cup).post(cup.match, {{"type", type}, {"matchDay", matchDay}}, &Self::onEnterMatchCb, done,
                        showLoading ? Loading : Quiet);
  }
  bool whoopMatch(const CheerCommands& cup, int matchDay, Call<> done) {
    return post(cup.whoop, {{"matchDay", matchDay}}, &Self::onWhoopMatchCb, done);
  }
  bool getCheerLevelList(const CheerCommands& cup, int type, Call<> done) {
    return of(cup).post(cup.levels, {{"type", type}}, &Self::onGetCheerLevelListCb, done, Asking);
  }
  bool upgradeCheerLevel(const CheerCommands& cup, int type, int countryId, Call<> done) {
    return post(cup.buy, {{"type", type}, {"countryId", countryId}}, &Self::takeDiamonds, done);
  }
  bool getCheerAwardList(const CheerCommands& cup, Call<> done) {
    return post(cup.awards, &Self::onGetCheerAwardList, done, Asking);
  }

 private:
  Self& of(const CheerCommands& cup) {
    nullIsMissing_ = cup.nullIsMissing;
    return *this;
  }
  // Returns whether the response has the list. Null counts as an empty list unless nullIsMissing_ is true.
  bool has(const Json::Value& data, const char* name) const;
  void onGetCheerInfoCb(const Json::Value& data);
  void onEnterMatchCb(const Json::Value& data);
  void onWhoopMatchCb(const Json::Value& data);
  void onGetCheerLevelListCb(const Json::Value& data);
  void onGetCheerAwardList(const Json::Value& data);
  void takeDiamonds(const Json::Value& data);

  bool nullIsMissing_ = false;
};

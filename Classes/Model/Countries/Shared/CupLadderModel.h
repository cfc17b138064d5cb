#pragma once
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Net/BaseModel.h"

// A country for which clubs play.
struct CseuCountryVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, CountryId)  // the number for requests; differs from Id
  FIELD(int, Icon)
  FIELD(int, Count)  // number of clubs that have chosen the country
};

struct CseuRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, ServerId)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Score)
  FIELD(int, Icon)
  FIELD(int, Channel)
  FIELD(int, MyStatus)  // 1: the player's own club
};

// The state of a ladder, and of the club on it.
struct CupLadderVo : BaseObject {
  enum Status { NotOpen = 0, Running = 1, Ended = 2, Closed = 3 };
  FIELD(int, MatchStatus)
  FIELD(int, RemainingTime)  // seconds left of the phase
  FIELD(int, Rank)
  FIELD(int, Score)
  FIELD(int, ShoppingStatus)  // 0: the purchase that a ladder offers once ("xuepin") can still be made
  FIELD(int, ShoppingDiamond)
  FIELD(int, CountryDiamond)  // price of changing the country
  FIELD(int, CountryId)       // below 1: no country is chosen yet
  FIELD(std::string, CountryName)
  FIELD(int, CountryIcon)
  FIELD(int, MatchCount)  // matches played; this field and those below are only set in the stars league
  FIELD(int, MaxCount)
  FIELD(int, MatchDiamond)  // price of a match when no free one is left
  FIELD(int, FreeCount)
  FIELD(int, PropNum)
  FIELD(std::string, MatchTime)
  Dictionary<CseuCountryVo> countryDic;  // by id
  Dictionary<CseuRankVo> rankDic;        // by rank

  int matchesLeft() const { return std::max(getMaxCount() - getMatchCount(), 0); }
  int freeMatchesLeft() const { return std::max(getFreeCount() - getMatchCount(), 0); }
};

// The requests that the ladder of the euro cup and the preparation of the stars league have in common. Each cup has its
// own commands:
//   bool info(Call<> done) { return post(1377, &CseuLadderModel::onInfoCb, done); }
class CupLadderModel : public BaseModel {
 public:
  CupLadderVo ladder;
  Dictionary<CseuAwardVo> awardDic;  // by index

 protected:
  void onInfoCb(const Json::Value& data);  // also handles the response to the choice of a country
  void onRankAwardCb(const Json::Value& data);
};

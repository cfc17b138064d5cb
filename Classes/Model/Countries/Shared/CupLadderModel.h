#pragma once
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Net/BaseModel.h"

// A country that clubs play for.
struct CseuCountryVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, CountryId)  // what is sent; not the id
  FIELD(int, Icon)
  FIELD(int, Count)  // of the clubs that have chosen it
};

struct CseuRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, ServerId)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Score)
  FIELD(int, Icon)
  FIELD(int, Channel)
  FIELD(int, MyStatus)  // 1: the club itself
};

// How a ladder stands, and the club on it.
struct CupLadderVo : BaseObject {
  enum Status { NotOpen = 0, Running = 1, Ended = 2, Closed = 3 };
  FIELD(int, MatchStatus)
  FIELD(int, RemainingTime)  // seconds of the phase
  FIELD(int, Rank)
  FIELD(int, Score)
  FIELD(int, ShoppingStatus)  // 0: the strengthening can be bought
  FIELD(int, ShoppingDiamond)
  FIELD(int, CountryDiamond)  // for another country
  FIELD(int, CountryId)       // below 1: none is chosen yet
  FIELD(std::string, CountryName)
  FIELD(int, CountryIcon)
  FIELD(int, MatchCount)  // from here on the stars league only: matches played
  FIELD(int, MaxCount)
  FIELD(int, MatchDiamond)  // for a match that is not free
  FIELD(int, FreeCount)
  FIELD(int, PropNum)
  FIELD(std::string, MatchTime)
  Dictionary<CseuCountryVo> countryDic;  // by id
  Dictionary<CseuRankVo> rankDic;        // by rank

  int matchesLeft() const { return std::max(getMaxCount() - getMatchCount(), 0); }
  int freeMatchesLeft() const { return std::max(getFreeCount() - getMatchCount(), 0); }
};

// What the ladder of the euro cup and the preparation of the stars league ask alike, each with its own commands:
//   bool info(Call<> done) { return post(1377, &CseuLadderModel::onInfoCb, done); }
class CupLadderModel : public BaseModel {
 public:
  CupLadderVo ladder;
  Dictionary<CseuAwardVo> awardDic;  // by place in the list

 protected:
  void onInfoCb(const Json::Value& data);  // also after a country was chosen
  void onRankAwardCb(const Json::Value& data);
};

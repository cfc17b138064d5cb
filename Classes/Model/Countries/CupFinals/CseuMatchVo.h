#pragma once
#include "Data/Record.h"

// A match of the euro cup, its fuzion or the stars league. MatchId is 0 until the match has been played.
struct CseuMatchVo : BaseObject {
  FIELD(std::string, Time)
  FIELD(int, TimeWeek)
  FIELD(int, MatchId)
  FIELD(std::string, MatchDate)
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(std::string, HomeUid)
  FIELD(int, HomeSid)
  FIELD(int, HomeChannel)
  FIELD(int, HomeCountryIcon)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
  FIELD(std::string, VisitingUid)
  FIELD(int, VisitingSid)
  FIELD(int, VisitingChannel)
  FIELD(int, VisitingCountryIcon)
  FIELD(int, CheerStatus)  // 2 and 3: the cheering is over; 3: the values below are known
  FIELD(std::string, HomeCheerValue, "0")
  FIELD(std::string, VisitingCheerValue, "0")
  FIELD(int, HomeInspireCount)  // in the stars league 1 if the player's club is the home side
  FIELD(int, VisitingInspireCount)
  FIELD(int, Group)
  FIELD(int, Level)
};

// A row in the table of a group, for a club or a team.
struct CseuMatchRankVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(int, TeamSid)
  FIELD(int, Channel)
  FIELD(int, Rank)
  FIELD(std::string, TeamName)  // without the name of the server
  FIELD(int, Win)
  FIELD(int, Draw)
  FIELD(int, Fail)
  FIELD(int, Goal)
  FIELD(int, Fumble)
  FIELD(int, Clean)
  FIELD(int, Score)
  FIELD(int, CountryIcon)
  FIELD(int, Mine)
};

// The responses have different names for some members of a match. The names of both sides get their server's name:
//   const Json::Value& matches = data["elMatch"];
//   competition::readPlaces(matches, elMatchDic, &readCseuMatch<CseuAnswer::EuroFinals>, matches.size());
enum class CseuAnswer { EuroFinals, Fuzion, StarsFinals };
Ref<CseuMatchVo> readCseuMatch(const Json::Value& entry, CseuAnswer form);
template <CseuAnswer form>
Ref<CseuMatchVo> readCseuMatch(const Json::Value& entry) {
  return readCseuMatch(entry, form);
}

/*
 * Turns one entry of a response into a CseuMatchVo. The members that all forms share are read
 * first, then the table for the given form adds those whose names differ, so callers get one
 * record type. Cheer values and club names are completed last because they build on what was read.
 */
#include "Model/Countries/CupFinals/CseuMatchVo.h"

#include "Util/Helpers/ServerMark.h"

namespace {

constexpr FieldOf<CseuMatchVo> kCseuMatch[] = {FIELDS(
    CseuMatchVo, Time, TimeWeek, MatchId, MatchDate, HomeName, HomeScore, HomeUid, HomeSid, HomeChannel, VisitingName,
    VisitingScore, VisitingUid, VisitingSid, VisitingChannel, CheerStatus, HomeCheerValue, VisitingCheerValue)};
constexpr FieldOf<CseuMatchVo> kEuroFinals[] = {FIELDS(CseuMatchVo, HomeCountryIcon, VisitingCountryIcon),
                                                {"europeGroup", &CseuMatchVo::mGroup},
                                                {"europeLevel", &CseuMatchVo::mLevel}};
constexpr FieldOf<CseuMatchVo> kFuzion[] = {FIELDS(CseuMatchVo, HomeInspireCount, VisitingInspireCount),
                                            {"homeIcon", &CseuMatchVo::mHomeCountryIcon},
                                            {"visitingIcon", &CseuMatchVo::mVisitingCountryIcon},
                                            {"europeGroup", &CseuMatchVo::mGroup},
                                            {"europeLevel", &CseuMatchVo::mLevel}};
// HomeInspireCount is filled from "homeMyStatus" here but is a count in the fuzion, so code that
// uses it must know the form.
constexpr FieldOf<CseuMatchVo> kStarsFinals[] = {{"homeIcon", &CseuMatchVo::mHomeCountryIcon},
                                                 {"visitingIcon", &CseuMatchVo::mVisitingCountryIcon},
                                                 {"homeMyStatus", &CseuMatchVo::mHomeInspireCount},
                                                 {"visitingMyStatus", &CseuMatchVo::mVisitingInspireCount},
                                                 {"matchGroup", &CseuMatchVo::mGroup},
                                                 {"matchLevel", &CseuMatchVo::mLevel}};

// An empty text in the response can replace the field's default, so it is turned back into "0";
// "35" stays "35".
std::string valueOf(const std::string& cheers) { return cheers.empty() ? "0" : cheers; }

}  // namespace

Ref<CseuMatchVo> readCseuMatch(const Json::Value& entry, CseuAnswer form) {
  const auto match = make<CseuMatchVo>();
  read(*match, entry, kCseuMatch);
  if (form == CseuAnswer::EuroFinals) read(*match, entry, kEuroFinals);
  if (form == CseuAnswer::Fuzion) read(*match, entry, kFuzion);
  if (form == CseuAnswer::StarsFinals) read(*match, entry, kStarsFinals);
  match->setHomeCheerValue(valueOf(match->getHomeCheerValue()));
  match->setVisitingCheerValue(valueOf(match->getVisitingCheerValue()));
  // Matches of the fuzion leave here with their names as sent, without a server mark.
  if (form == CseuAnswer::Fuzion) return match;
  match->setHomeName(match->getHomeName() + serverMark(match->getHomeChannel(), match->getHomeSid()));
  match->setVisitingName(match->getVisitingName() + serverMark(match->getVisitingChannel(), match->getVisitingSid()));
  return match;
}

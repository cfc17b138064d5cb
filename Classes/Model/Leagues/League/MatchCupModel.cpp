/*
 * Reads the club's season and today's fixtures into one record, and the past winners into another.
 * The season's plain fields come through a table. Each fixture goes through readFixture(), which
 * files it in season.cupMatchDic and hands it back so that the caller can add a field that is read
 * for that competition alone.
 */
#include "Model/Leagues/League/MatchCupModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"

namespace {

// The alliance cup's fields are read from "uefaCup" names, so they need pairs of their own.
constexpr FieldOf<SeasonVo> kSeason[] = {
    FIELDS(SeasonVo, Fall, Day, InitStatus, LeagueLevel, LeagueGroup, LeagueRank, FaCupLevel, FaCupGroup, FaCupStatus,
           ChampionCupLevel, ChampionCupGroup, ChampionCupStatus),
    {"championCupFinalGroup", &SeasonVo::mChampionCupFinGroup},
    {"uefaCupLevel", &SeasonVo::mLmCupLevel},
    {"uefaCupGroup", &SeasonVo::mLmCupGroup},
    {"uefaCupStatus", &SeasonVo::mLmCupStatus},
    FIELDS(SeasonVo, RankStatus)};

}  // namespace

void MatchCupModel::onGetMatchListCb(const Json::Value& data) {
  // Between seasons the response is ignored, and season keeps what it had.
  if (integer(data, "fall") == 0) return;
  read(season, data, kSeason);
  readFixture(data, "faCup", SeasonVo::kAssociationCup);
  if (MatchCupZuxieVo* league = readFixture(data, "league", SeasonVo::kLeague))
    league->setMatches(integer(data["league"], "type"));
  // A club plays in only one of the next two cups.
  if (MatchCupZuxieVo* champions = readFixture(data, "championCup", SeasonVo::kChampionsCup))
    champions->setMatchLevel(integer(data["championCup"], "matchLevel"));
  else
    readFixture(data, "uefaCup", SeasonVo::kAllianceCup);
}

// Returns null if the competition has no fixture. Otherwise the pointer is borrowed: the
// dictionary keeps the record alive after match goes out of scope.
MatchCupZuxieVo* MatchCupModel::readFixture(const Json::Value& data, const char* name, SeasonVo::Competition key) {
  if (!competition::has(data, name)) return nullptr;
  const Json::Value& entry = data[name];
  const Ref<MatchCupZuxieVo> match = competition::readSides(entry);
  match->setMatchTime(text(entry, "time"));
  if (key != SeasonVo::kAssociationCup) match->setHomeStatus(integer(entry, "homeStatus"));
  season.cupMatchDic.set(key, match);
  return match.get();
}

void MatchCupModel::onGetMatchHistoryListCb(const Json::Value& data) {
  // The first pair sets the type of the list's elements, so the targets must all be of one type.
  for (const auto& [name, rows] : {std::pair("rankList", &history.leagueHistory),
                                   {"faCupList", &history.zuxieHistory},
                                   {"chamCupList", &history.championHistory}}) {
    if (!competition::has(data, name)) return void(fail());
    readList(*rows, list(data, name), kHistoryRank);
  }
}

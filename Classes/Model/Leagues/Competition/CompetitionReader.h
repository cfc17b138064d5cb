#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "engine/base/text.h"

// Reads the records of leagues and cups. A dictionary loses its old content when it is filled.
//   if (!competition::has(data, "chamCupRank")) return void(fail());
//   competition::readTable(list(data, "chamCupRank"), rankDic);
namespace competition {

// Returns whether the response has a member. 0 counts as missing; null counts as an empty list or object.
bool has(const Json::Value& object, const char* name);

// Which members the fixtures have besides sides, score and time.
enum class Entries { Bare, WithId, WithIdAndDate };
void readSchedule(const Json::Value& weeks, Dictionary<LeagueSchedulerVo>& byWeek, Entries entries);

enum class Rows { Numbers, WithClubs };
void readTable(const Json::Value& rows, Dictionary<LeagueRankVo>& byRank, Rows kind = Rows::WithClubs);
void readTableRow(const Json::Value& entry, LeagueRankVo& row, Rows kind = Rows::WithClubs);

// Reads sides, score and both ids. A missing uid becomes "0".
Ref<MatchCupZuxieVo> readSides(const Json::Value& entry);
Ref<MatchCupZuxieVo> readCupMatch(const Json::Value& entry);  // also reads "matchName", "matchDate" and "matchTime"
Ref<MatchCupGuanjunVo> readCupTie(const Json::Value& entry);

// Reads the members "matchvo1", "matchvo2" ..., with their numbers as keys. Missing members have no entry.
template <class R>
void readPlaces(const Json::Value& stage, Dictionary<R>& byPlace, Ref<R> (*readEntry)(const Json::Value&),
                int places = 8, bool nullIsEntry = true) {
  byPlace.clear();
  for (int place = 1; place <= places; ++place)
    if (const std::string name = formatted("matchvo%d", place);
        has(stage, name.c_str()) && (nullIsEntry || !stage[name].isNull()))
      byPlace.set(place, readEntry(stage[name]));
}

void readAwards(const Json::Value& bands, Dictionary<MatchCupZuxieAwardVo>& byLevel, const char* level = "level");

}  // namespace competition

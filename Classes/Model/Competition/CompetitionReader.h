#pragma once
#include "Model/Competition/CompetitionRecords.h"

// Reads the records of leagues and cups. A dictionary is filled in place of what it held.
//   if (!competition::has(data, "chamCupRank")) return void(fail());
//   competition::readTable(list(data, "chamCupRank"), rankDic);
namespace competition {

// The server leaves a member out, or sends 0 for it; null is an empty list or object.
bool has(const Json::Value& object, const char* name);

// What the fixtures carry beside their sides, score and time.
enum class Entries { Bare, WithId, WithIdAndDate };
void readSchedule(const Json::Value& weeks, Dictionary<LeagueSchedulerVo>& byWeek, Entries entries);

enum class Rows { Numbers, WithClubs };
void readTable(const Json::Value& rows, Dictionary<LeagueRankVo>& byRank, Rows kind = Rows::WithClubs);

// Sides, score and both ids; a uid that is left out is "0".
Ref<MatchCupZuxieVo> readSides(const Json::Value& entry);
Ref<MatchCupZuxieVo> readCupMatch(const Json::Value& entry);  // with "matchName", "matchDate" and "matchTime"
Ref<MatchCupGuanjunVo> readCupTie(const Json::Value& entry);

void readAwards(const Json::Value& bands, Dictionary<MatchCupZuxieAwardVo>& byLevel, const char* level = "level");

}  // namespace competition

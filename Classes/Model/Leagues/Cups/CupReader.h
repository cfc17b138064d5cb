#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"

// Read the stages of the three cups. A dictionary loses its old content when it is filled.
namespace cupReader {

// Read the members "matchvo1" to "matchvo8", with their numbers as keys. Missing members have no entry.
void readBracket(const Json::Value& stage, Dictionary<MatchCupZuxieVo>& byPlace);
void readBracket(const Json::Value& stage, Dictionary<MatchCupGuanjunVo>& byPlace);

inline constexpr int kFinalKey = 1;
void readFinal(const Json::Value& entry, Dictionary<MatchCupZuxieVo>& byPlace);

}  // namespace cupReader

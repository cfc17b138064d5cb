#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"

// The stages of the three cups. A dictionary is filled in place of what it held.
namespace cupReader {

// The members "matchvo1" to "matchvo8", by their numbers; one that is left out leaves its place empty.
void readBracket(const Json::Value& stage, Dictionary<MatchCupZuxieVo>& byPlace);
void readBracket(const Json::Value& stage, Dictionary<MatchCupGuanjunVo>& byPlace);

inline constexpr int kFinalKey = 1;
void readFinal(const Json::Value& entry, Dictionary<MatchCupZuxieVo>& byPlace);

}  // namespace cupReader

#include "Model/Leagues/Cups/CupReader.h"

#include "Model/Leagues/Competition/CompetitionReader.h"

namespace cupReader {

void readBracket(const Json::Value& stage, Dictionary<MatchCupZuxieVo>& byPlace) {
  competition::readPlaces(stage, byPlace, competition::readCupMatch);
  for (auto [place, match] : byPlace) match.setMatches(static_cast<int>(place));
}

void readBracket(const Json::Value& stage, Dictionary<MatchCupGuanjunVo>& byPlace) {
  competition::readPlaces(stage, byPlace, competition::readCupTie);
}

void readFinal(const Json::Value& entry, Dictionary<MatchCupZuxieVo>& byPlace) {
  const Ref<MatchCupZuxieVo> match = competition::readCupMatch(entry);
  match->setMatches(kFinalKey);
  byPlace.clear();
  byPlace.set(kFinalKey, match);
}

}  // namespace cupReader

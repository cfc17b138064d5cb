/*
 * Reads the association cup's response into four dictionaries, the qualifying matches by slot and
 * the three later stages as brackets.
 */
#include "Model/Leagues/Cups/MatchCupZuxieModel.h"

#include "Model/Leagues/Cups/CupReader.h"

void MatchCupZuxieModel::onGetZuxieInfoCb(const Json::Value& data) {
  // Entries are set by slot, so without this a slot absent from the new response would keep its
  // old match.
  zigeDic.clear();
  for (const Json::Value& entry : list(data, "quaMatch")) {
    const Ref<MatchCupZuxieVo> match = competition::readCupMatch(entry);
    match->setMatches(integer(entry, "matches"));
    zigeDic.set(match->getMatches(), match);
  }
  for (const auto& [name, stage] : {std::pair("preMatch", &yusaiDic), {"pfMatch", &fusaiDic}, {"fMatch", &juesaiDic}}) {
    if (!competition::has(data, name)) return void(fail(formatted("%s data error", name)));
    cupReader::readBracket(data[name], *stage);
  }
}

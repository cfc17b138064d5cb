#include "Model/Leagues/Cups/MatchCupGuanjunModel.h"

#include "Model/Leagues/Cups/CupReader.h"

void MatchCupGuanjunModel::onGetXiaozuInfoCb(const Json::Value& data) {
  using competition::has;
  for (const auto& [name, matches] : {std::pair("oneQuaList", &zigeDic1), {"twoQuaList", &zigeDic2}}) {
    if (!has(data, name)) return void(fail());
    matches->clear();
    for (const Json::Value& entry : list(data, name)) matches->set(matches->count(), competition::readCupMatch(entry));
  }
  if (!has(data, "chamCupMatch")) return void(fail());
  competition::readSchedule(list(data, "chamCupMatch"), schedulerDic, competition::Entries::WithIdAndDate);
  if (!has(data, "chamCupRank")) return void(fail());
  competition::readTable(list(data, "chamCupRank"), rankDic);
  for (const auto& [name, half] : {std::pair("chamCupFinalMatch", &fusaiDic1), {"chamCupFinalMatch2", &fusaiDic2}}) {
    if (!has(data, name)) return void(fail(formatted("%s data error", name)));
    cupReader::readBracket(data[name], *half);
  }
  if (!has(data, "finalMatch")) return void(fail("pfMatch data error"));
  cupReader::readFinal(data["finalMatch"], juesaiDic);
}

void MatchCupGuanjunModel::onGetJuesaiInfoCb(const Json::Value& data) { cupReader::readBracket(data, juesaiDic); }

/*
 * Fills the alliance cup's three stage dictionaries from one response, one after the other, and
 * fails at the first stage the response lacks.
 */
#include "Model/Leagues/Cups/MatchCupLianmengModel.h"

#include "Model/Leagues/Cups/CupReader.h"

void MatchCupLianmengModel::onGetLianmengInfoCb(const Json::Value& data) {
  if (!competition::has(data, "pfMatch")) return void(fail());
  cupReader::readBracket(data["pfMatch"], lianmengTaotaiDic);
  // A failure here leaves lianmengTaotaiDic already filled.
  if (!competition::has(data, "finalMatch")) return void(fail("finalMatch data error"));
  cupReader::readBracket(data["finalMatch"], lianmengFusaiDic);
  if (!competition::has(data, "matchvo")) return void(fail("pfMatch data error"));
  cupReader::readFinal(data["matchvo"], lianmengJuesaiDic);
}

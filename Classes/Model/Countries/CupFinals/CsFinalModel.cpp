/*
 * Reads a group with its table and a section of the knock-out for the euro cup, leaving the shared
 * parts to FinalsModel.
 */
#include "Model/Countries/CupFinals/CsFinalModel.h"

namespace {

constexpr FieldOf<CseuMatchRankVo> kEuroRow[] = {
    FIELDS(CseuMatchRankVo, Uid, TeamSid, Channel, Rank, TeamName, Win, Draw, Fail, Goal),
    FIELDS(CseuMatchRankVo, Fumble, Clean, Score, CountryIcon)};

}  // namespace

// The true makes has() treat a null list as missing.
CsFinalModel::CsFinalModel() : FinalsModel({&readCseuMatch<CseuAnswer::EuroFinals>, kEuroRow, true}) {}

void CsFinalModel::onXiaozuInfoCb(const Json::Value& data) {
  if (!readTable(data)) return;
  levelDic.clear();
  // A level whose matchList is not an array is skipped and gets no key in levelDic.
  for (const Json::Value& level : list(data, "finalMatchList"))
    if (member(level, "matchList").isArray())
      readMatches(member(level, "matchList"), levelDic.need(integer(level, "matchLevel")));
}

void CsFinalModel::onTaotaiInfoCb(const Json::Value& data) {
  if (!has(data, "elMatch")) return void(fail());
  readStage(member(data, "elMatch"), elMatchDic);
  readLastStages(data);
}

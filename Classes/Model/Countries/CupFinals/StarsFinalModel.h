#pragma once
#include "Model/Countries/CupFinals/FinalsModel.h"
#include "Model/Countries/CupFinals/StarsScheduleVo.h"
#include "Model/Countries/CupFinals/TeamMatchVo.h"

// Requests for the finals of the stars league: four groups, then two halves of the knock-out. Three single matches
// decide each match between two clubs.
class StarsFinalModel : public FinalsModel {
  using Self = StarsFinalModel;

 public:
  TeamsMatchVo teamsMatch;                         // result of againstInfo()
  Dictionary<Dictionary<CseuMatchVo>> elMatchDic;  // by half, then by position in the bracket
  Ref<StarsScheduleVo> scheduleVo = make<StarsScheduleVo>();

  StarsFinalModel();
  bool recentInfo(Call<> done) { return post(1543, &Self::onRecentInfoCb, done); }
  bool pageInfo(int matchDay, Call<> done) {
    return post(1544, {{"matchDay", matchDay}}, &Self::onRecentInfoCb, done, Asking);
  }
  bool xiaozuInfo(int group, Call<> done) {  // stores the group's matches in matchDic
    return post(1545, {{"group", group}}, &Self::onXiaozuInfoCb, done);
  }
  bool taotaiInfo(Call<> done) { return post(1546, &Self::onTaotaiInfoCb, done); }
  bool againstInfo(int matchId, Call<> done) {
    return post(1547, {{"matchId", matchId}}, &Self::onAgainstInfoCb, done);
  }
  bool award(Call<> done) { return post(1549, &Self::onAwardCb, done); }
  bool scheduleInfo(Call<> done) { return post(1551, &Self::onScheduleInfoCb, done, Asking); }

 private:
  void onXiaozuInfoCb(const Json::Value& data);
  void onTaotaiInfoCb(const Json::Value& data);
  void onAgainstInfoCb(const Json::Value& data) { readTeamsMatch(teamsMatch, data, "clubId"); }
  void onScheduleInfoCb(const Json::Value& data);
};

/*
 * Loads the clubs that a society fields and exchanges two of them. exchange() passes no handler,
 * so the dictionaries here still show the old lineup after it, until lineupList() is called again
 * or the caller changes them.
 */
#pragma once
#include "Model/Clans/GuildBattle/GuildBattleRecords.h"
#include "Net/BaseModel.h"

// The five clubs that a society fields, and its reserves.
class SocietyGuildBattleLineupModel : public BaseModel {
 public:
  enum Status { kClosed = 0, kWithReserves = 1, kSlotsOnly = 2 };

  FIELD(int, MatchStatus)
  Dictionary<SocietyLineupVo> clubDic;      // by slot
  TextDictionary<SocietyLineupVo> teamDic;  // by uid

  bool lineupList(Call<> done) { return post(1281, &SocietyGuildBattleLineupModel::onLineupListCb, done, Asking); }
  bool exchange(int type1, int type2, const std::string& teamUid1, const std::string& teamUid2, Call<> done) {
    return post(1283, {{"type1", type1}, {"type2", type2}, {"teamUid1", teamUid1}, {"teamUid2", teamUid2}}, done);
  }

 private:
  void onLineupListCb(const Json::Value& data);
};

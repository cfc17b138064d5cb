#pragma once
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

// Base of the models that fetch and save the lineup with which the club plays a competition.
//   bool getKuafuLineup(Call<> done) { return post(1338, &CrossServerMatchModel::onLineupCb, done); }
//   void onLineupCb(const Json::Value& data) { readSavedLineup(data, {.noNumber = 0}); }
class SavedLineupModel : public BaseModel {
 public:
  FIELD(int, LeagueStatus)  // not 0: the lineup can't be saved now
  FIELD(int, Zhanli)
  FIELD(int, AtkTactics)
  FIELD(int, DefTactics)
  FIELD(int, FormatId)
  FIELD(int, FwZonghe)
  FIELD(int, MfZonghe)
  FIELD(int, DfZonghe)
  FIELD(int, JerseysId)
  FIELD(int, CoachId)                      // 0 if the competition has no coach
  Dictionary<PlayerInstanceVo> lineupDic;  // by position

  // The lineup wears its saved kit, or the club's plain one if the competition has no kits.
  enum class Kit { Saved, Plain };
  ShownLineup shown(Kit kit = Kit::Saved) const;

 protected:
  bool readSavedLineup(const Json::Value& data, const LineupForm& form = {});  // returns false after calling fail()
  // Reads the lineup with the cards' condition and all bonuses. In these responses a list that is null counts as empty.
  // The honour stars come from the player table.
  void readOwnLineup(const Json::Value& data, int noNumber = -1);
};

#pragma once
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

// Base of the models that fetch and save the lineup with which the club plays a competition.
//   bool getKuafuLineup(Call<> done) { return post(1338, &CrossServerMatchModel::onLineupCb, done); }
//   void onLineupCb(const Json::Value& data) { readSavedLineup(data, {.noNumber = 0}); }
class SavedLineupModel : public BaseModel {
 public:
  FIELD(int, LeagueStatus)  // not 0: saving looks closed
  FIELD(int, Zhanli)
  FIELD(int, AtkTactics)
  FIELD(int, DefTactics)
  FIELD(int, FormatId)
  FIELD(int, FwZonghe)
  FIELD(int, MfZonghe)
  FIELD(int, DfZonghe)
  FIELD(int, JerseysId)
  FIELD(int, CoachId)                      // 0 where the competition names none
  Dictionary<PlayerInstanceVo> lineupDic;  // by position

  // In the saved kit of the user's club, or in its plain one where a competition knows no kits.
  enum class Kit { Saved, Plain };
  ShownLineup shown(Kit kit = Kit::Saved) const;

 protected:
  bool readSavedLineup(const Json::Value& data, const LineupForm& form = {});  // false: it has called fail()
  // With the cards' condition and all bonuses. Here null is an empty list, the honour star is the table's, and a
  // breakthrough counts whole.
  void readOwnLineup(const Json::Value& data, int noNumber = -1);
};

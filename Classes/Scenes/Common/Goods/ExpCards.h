#pragma once
#include "Model/Squads/Lineup/LineupListModel.h"
#include "Net/Pending.h"

// Uses the club's experience cards: each of them brings a day of additional experience. After that, "teaminfo" is
// posted.
//   ExpCards cards_;
//   cards_.add();
class ExpCards : public Object {
 public:
  static int days();           // remaining days of additional experience
  void add(Call<> used = {});  // asks for the number of cards to use, or shows why none can be used

 private:
  void addExpCallback(int count);
  void onUseExpCardCb(LineupListModel& model);
  int count_ = 0;
  Call<> used_;
  Pending<LineupListModel> model_;
};

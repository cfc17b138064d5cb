#pragma once
#include "Model/Squads/Lineup/LineupListModel.h"
#include "Net/Pending.h"

// The team's experience cards: each gives it a day of more experience. "teaminfo" tells that some were used.
//   ExpCards cards_;
//   cards_.add();
class ExpCards : public Object {
 public:
  static int days();           // that are still to come
  void add(Call<> used = {});  // asks how many are to be used, or says why none can be

 private:
  void addExpCallback(int count);
  void onUseExpCardCb(LineupListModel& model);
  int count_ = 0;
  Call<> used_;
  Pending<LineupListModel> model_;
};

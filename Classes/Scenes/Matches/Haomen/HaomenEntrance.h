#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"

// What the doors of the day's four screens take.
struct HaomenDay {
  Ref<NewHaomenEnterCbVo> enterCbVo;
  int zhanjiEnable = 0;  // the assistant's sweep status; for the result
};

// Asks how far the day's challenge has come, and opens the screen that fits.
class HaomenEntrance : public Object {
 public:
  void enter() { day_.ask(this, &HaomenEntrance::onHaomenInfoCb, &MatchesNewHaomenModel::haomenEnter); }
  static const char* screenOf(const NewHaomenEnterCbVo& day);

 private:
  void onHaomenInfoCb(MatchesNewHaomenModel& model);

  Pending<MatchesNewHaomenModel> day_;
};

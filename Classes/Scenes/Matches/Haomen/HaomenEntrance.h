#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"

// The argument of the doors to the four screens of a day.
struct HaomenDay {
  Ref<NewHaomenEnterCbVo> enterCbVo;
  int zhanjiEnable = 0;  // the assistant's sweep status, for the result screen
};

// Requests the state of the day's challenge, and opens the screen that fits.
class HaomenEntrance : public Object {
 public:
  void enter() { day_.ask(this, &HaomenEntrance::onHaomenInfoCb, &MatchesNewHaomenModel::haomenEnter); }
  static const char* screenOf(const NewHaomenEnterCbVo& day);

 private:
  void onHaomenInfoCb(MatchesNewHaomenModel& model);

  Pending<MatchesNewHaomenModel> day_;
};

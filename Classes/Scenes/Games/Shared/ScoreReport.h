#pragma once
#include "Model/Games/LegendGame/ActivityLegendGameModel.h"
#include "Net/Pending.h"

// Brings what a small game has scored to the server, also when its screen has been left. A score that got no answer can
// be sent again, and counts once.
class ScoreReport : public Object {
 public:
  using Model = ActivityLegendGameModel;
  // "today" is what the club had scored before; "done" gets the scores, or the failure when it ends with one.
  static void send(int activityId, int score, int today, const Call<Model&>& done);
  void purgeSelf() { *this = ScoreReport(); }

 private:
  void report();
  void answered(Model& model);
  void compare();
  void compared(Model& model);
  void giveUp();

  int activityId_ = 0, score_ = 0, today_ = 0;
  Call<Model&> done_;
  Ref<Model> lost_;
  Pending<Model> model_;
};

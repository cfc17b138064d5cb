#pragma once
#include "Model/Games/LegendGame/ActivityLegendGameModel.h"
#include "Net/Pending.h"

// Sends the score of a small game to the server, even after its screen was left. If no response comes, the player can
// send the score again, and it still counts only once.
class ScoreReport : public Object {
 public:
  using Model = ActivityLegendGameModel;
  // "today" is what the club had already scored today, without this game. "done" gets the new scores, or the failure.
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

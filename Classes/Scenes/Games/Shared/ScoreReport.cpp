/*
 * Keeps the report in one shared object, which outlives the screen that sent it. A code below 1
 * counts as a lost response; before the score is sent again, compare() asks for the day's total.
 */
#include "Scenes/Games/Shared/ScoreReport.h"

#include "Scenes/Common/Events/SendAgain.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/single.h"

void ScoreReport::send(int activityId, int score, int today, const Call<Model&>& done) {
  ScoreReport& own = *single<ScoreReport>();
  if (own.model_.waiting()) return;
  own.activityId_ = activityId;
  own.score_ = score;
  own.today_ = today;
  own.done_ = done;
  own.report();
}

void ScoreReport::report() { model_.send(this, &ScoreReport::answered, &Model::gameGainScore, activityId_, score_); }

void ScoreReport::answered(Model& model) {
  if (model.getCode() < 1) {
    lost_ = Ref<Model>(&model);
    return offerToSendAgain({this, &ScoreReport::compare}, {this, &ScoreReport::giveUp});
  }
  CommonTip::showFailure(model);
  done_(model);
}

void ScoreReport::compare() { model_.send(this, &ScoreReport::compared, &Model::getGamesInfo, activityId_); }

void ScoreReport::compared(Model& model) {
  // With 10 points before and a score of 5, a total of 15 means that the lost report has counted;
  // with another total it is sent again.
  if (model.getCode() == code::kSuccess && model.getDayScore() != today_ + score_) return report();
  answered(model);
}

void ScoreReport::giveUp() { done_(*lost_); }

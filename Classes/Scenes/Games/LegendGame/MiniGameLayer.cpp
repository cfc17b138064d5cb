/*
 * Leads from the start screen through a running game to its result and back. Entering the layer
 * asks for the scores; start() makes a new game and ties its callbacks to this layer, which copies
 * points and seconds to the bar. At the end the score goes to ScoreReport, whose answer renews the
 * scores and opens the result. A subclass must call addFrame() before addBar(), because addBar()
 * calls showBar(), which needs info_.
 */
#include "Scenes/Games/LegendGame/MiniGameLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Games/LegendGame/LegendGamePop.h"
#include "Scenes/Games/Shared/ScoreReport.h"

void MiniGameLayer::addFrame(Tap rules) {
  const float line = LayoutHelp::getInstance()->getMidLayoutBottom() + 14;
  addBackBar(*this, 2);
  info_ = add(make<Node>(), Vec{}, 3);
  info_->add(make<Sprite>("cx_bottom.png"), 320, line);
  const auto* caption = addText<TextView>(*info_, texts::activity("scoretip"), {20, line});
  today_ = addText<TextView>(*info_, "0", behind(*caption), {.color = colors::orange});
  today_->setName("today");
  info_->add(GmControl::createTextButton("kaishi", {this, &MiniGameLayer::start}), 320, barButtonY())->setName("start");
  info_->add(GmControl::createImageButton("btn_text_yxsm.png", rules), 560, barButtonY())->setName("rules");
}

void MiniGameLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName(kind_.background);
  requestInfo();
}

void MiniGameLayer::onExit() {
  constexpr int kHomeBackground = 1;
  // This must come before backToMain(), which drops the game: a game whose time is up but whose
  // last move is still running reports its score here.
  if (game_) game_->settle();
  if (Node* result = result_.get()) result->remove();
  backToMain();
  // backToMain() has just set the background of the start screen, so the home background has to
  // follow it.
  BackfroundController::getInstance()->switchByTag(kHomeBackground);
  SubLayer::onExit();
}

void MiniGameLayer::requestInfo() {
  model_.ask(this, &MiniGameLayer::onInfoCb, &ActivityLegendGameModel::getGamesInfo, activityId_);
}

void MiniGameLayer::onInfoCb(ActivityLegendGameModel& model) {
  showScores(model.getMaxScore(), model.getMinScore());
  dayScore_ = model.getDayScore();
  today_->setText(dayScore_);
}

void MiniGameLayer::start() {
  removeGame();
  game_ = add(makeGame(), kind_.gamePlace, 1);
  game_->setName("game");
  game_->onScore = {this, &MiniGameLayer::scoreChanged};
  game_->onTime = {this, &MiniGameLayer::timeChanged};
  game_->onOver = {this, &MiniGameLayer::gameOver};
  showBar(true);
  BackfroundController::getInstance()->setBackgroundImageWithName(kind_.playing);
}

void MiniGameLayer::scoreChanged() { score_->setText(std::to_string(game_->score())); }
void MiniGameLayer::timeChanged() { seconds_->setText(formatted(kind_.secondsText, game_->timeLeft())); }

void MiniGameLayer::gameOver() {
  // The score is copied because the game may be gone when the answer arrives. dayScore_ is still
  // the total without this game, as ScoreReport expects.
  reported_ = game_->score();
  ScoreReport::send(activityId_, reported_, dayScore_, {this, &MiniGameLayer::onScoreCb});
}

void MiniGameLayer::onScoreCb(ActivityLegendGameModel& model) {
  if (model.getCode() != code::kSuccess) return backToMain();
  onInfoCb(model);
  // The answer can come after the player has left. The scores are renewed even then, but no result
  // is opened.
  if (isOnStage()) result_ = LegendGamePop::show(reported_, {this, &MiniGameLayer::backToMain});
}

void MiniGameLayer::backToMain() {
  removeGame();
  showBar(false);
  BackfroundController::getInstance()->setBackgroundImageWithName(kind_.background);
}

void MiniGameLayer::removeGame() {
  if (game_) game_->remove();
  game_ = nullptr;
}

void MiniGameLayer::showBar(bool shown) {
  info_->setVisible(!shown);
  bar_->setVisible(shown);
  score_->setText("0");
  seconds_->setText(kind_.firstSeconds);
}

/*
 * Shows an animated board and, for the opponent search, counts seconds on it until the search
 * ends. Entering starts the timer and sends the request once; randomCb() only decides at which
 * second to stop, and updateTimer() closes the pop and reports the outcome. Both therefore meet in
 * last_ and found_.
 */
#include "Scenes/Countries/Shared/PipeiPop.h"

#include <utility>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/clock.h"
#include "engine/scene/taps.h"

PipeiPop::~PipeiPop() { Armature::removeFile("pipei/pipei.ExportJson"); }

bool PipeiPop::setUpBoard(int movement) {
  if (!setUp({.board = "pipei/cseu_eft_1.png"})) return false;
  board()->add(freshArmature("pipei"), board()->size().middle())->play(movement);
  return true;
}

AtlasLabel* PipeiPop::addNumber() {
  auto* number = board()->add(make<AtlasLabel>("1", "cseu_24_num.png", 58.0f, 73.0f, '/'), board()->size().middle());
  number->setAnchor(0.5f, 0.5f);
  number->setName("seconds");
  return number;
}

bool OpponentSearchPop::init() {
  if (!setUpBoard(0)) return false;
  addText(texts::cseurocup("ladder13"), 24, 575, 50)->setColor({166, 166, 166});
  addText(texts::cseurocup("ladder14"), 20, 320, 255);
  addText(texts::cseurocup("ladder15"), 20, 320, 41);
  number_ = addNumber();
  return true;
}

void OpponentSearchPop::onEnter() {
  PipeiPop::onEnter();
  scheduleUntilExit(1, &OpponentSearchPop::updateTimer);
  // The flag is set in the same step as it is read, so entering the pop again restarts the timer
  // but sends no second request.
  if (!std::exchange(searches_, true)) requestRandom();
}

void OpponentSearchPop::randomCb(BaseModel& model) {
  constexpr int kShortest = 2, kChoices = 4, kInVain = 9;
  found_ = model.getCode() == code::kSuccess;
  // A failed search still counts up to 9 before it ends. If the counter is already past the new
  // limit, the next tick ends the search. Without a response the initial limit of 15 applies, and
  // it ends as not found.
  last_ = found_ ? kShortest + randomNumber(kChoices) : kInVain;
}

void OpponentSearchPop::updateTimer() {
  if (++second_ <= last_) return number_->setText(std::to_string(second_));
  // close() may drop the last other reference to the pop, but found_ and notification_ are read
  // after it.
  const Ref<OpponentSearchPop> held(this);
  number_->setText("");
  close();
  if (found_)
    notifications::post(notification_);
  else
    CommonTip::show(texts::cseurocup("ladder16"));
}

bool OpponentSearchPop::isOnWayOut(const Touch& touch) const {
  constexpr Size kCorner{320, 100};
  return Rect{320, board()->box().y, kCorner.width, kCorner.height}.contains(toOwn(touch.now));
}

bool OpponentSearchPop::touchBegan(const Touch& touch) {
  if (isOnWayOut(touch)) taps::beganOn(*this);
  return PipeiPop::touchBegan(touch);
}

void OpponentSearchPop::touchEnded(const Touch& touch) {
  if (isOnWayOut(touch)) close();
}

/*
 * Keeps an animation and a request for an opponent in step. The movement "mid" repeats until
 * accepts() has set state_, and then "end" leads either to closing or to the panel with both sides
 * and a countdown. The countdown and a tap both finish in startMatch().
 */
#include "Scenes/Common/Pops/MatchUpPop.h"

#include <utility>

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/draw/armature.h"
#include "engine/scene/taps.h"

bool MatchUpPop::init() {
  setUp({.board = ""});
  Armature::addFile("pipeieffect/pipeieffect.ExportJson");
  auto* search = add(make<Armature>("pipeieffect"), size().middle());
  search->onMovement({this, &MatchUpPop::showEnd});
  search->play("start");
  panel_ = addLayout(layout_);
  panel_->setVisible(false);
  return true;
}

void MatchUpPop::onEnter() {
  Pop::onEnter();
  const taps::CausedByTap byTap(true);  // a tap has opened this pop, so its request counts as an order
  // onEnter() may run again if the pop is put back into a scene; the flag keeps it from sending a
  // second request.
  if (!std::exchange(searches_, true)) search();
}

bool MatchUpPop::accepts(const BaseModel& answer) {
  // Only notes the result. showEnd() acts on it later, so the pop stays open for now even after a
  // failure.
  state_ = CommonTip::showFailure(answer) ? Failed : Matched;
  return state_ == Matched;
}

void MatchUpPop::showSides(const Side& own, const Side& other) {
  for (const Side* side : {&own, &other}) {
    const std::string number = side == &own ? "1" : "2";
    panel_->get<ImageView>("icon" + number)->load(side->icon);
    putName(*panel_->get<TextView>("name" + number), side->name);
    panel_->get("score" + number)->get<TextView>("num")->setText(side->score);
    if (!side->rank.empty()) panel_->get<ImageView>("rank" + number)->load(side->rank);
  }
}

void MatchUpPop::showEnd(const MovementEvent& event) {
  const bool complete = event.kind == MovementEvent::Complete;
  if (event.movement == "start" && complete) {
    event.armature->play("mid");
  } else if (event.movement == "mid" && event.kind == MovementEvent::LoopComplete) {
    // An answer that comes in the middle of a loop waits for the end of that loop.
    if (state_ != Searching) event.armature->play("end");
  } else if (event.movement == "end" && complete) {
    if (state_ == Failed) return close();
    panel_->setVisible(true);
    schedule(&MatchUpPop::updateTime, 1);
  }
}

void MatchUpPop::updateTime() {
  // The ticks show 4, 3, 2, 1 and 0, and the match starts with the 0. Layouts may lack a timer.
  if (auto* timer = dynamic_cast<TextTarget*>(panel_->get("timer"))) timer->setText(std::to_string(seconds_ - 1));
  if (--seconds_ <= 0) startMatch();
}

bool MatchUpPop::touchBegan(const Touch& touch) {
  if (panel_->isVisible()) taps::beganOn(*this);
  return Pop::touchBegan(touch);
}

void MatchUpPop::touchEnded(const Touch&) {
  if (panel_->isVisible()) startMatch();
}

void MatchUpPop::startMatch() {
  // close() may drop the last other reference, but notification_ and object_ are still read after
  // it.
  const Ref<MatchUpPop> held(this);
  unschedule(&MatchUpPop::updateTime);
  close();
  notifications::post(notification_, object_);
}

/*
 * Runs a page that shows the day's opponent, offers three tricks for the match and starts it. The
 * trick buttons are built from one table, and the state behind them is day_, the page's own copy
 * of the day: a trick's response is first written there, and updatePage() then redraws from it. A
 * tap goes from askTrick() through a confirming pop to playTrick(), and a successful response ends
 * in onTrick(). addOpponent() has to run before updatePage(), which uses the nodes made there.
 */
#include "Scenes/Matches/Haomen/HaomenChallenge.h"

#include <utility>

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Matches/Haomen/HaomenMatches.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Phone/AuditUtil.h"

namespace {

struct HaomenTrick {
  const char* name;
  float x;
  int NewHaomenEnterCbVo::*state;
  bool (MatchesNewHaomenModel::*request)(Call<>);
};
// The order must match the first three values of HaomenJicePop::Type, because one number serves as
// button tag, index in this table and type of pop. Tag 1, for example, stands for "xiayao",
// mLaxative, haomenXiayao() and kXiayao.
constexpr HaomenTrick kHaomenTricks[] = {
    {"huanren", 128, &NewHaomenEnterCbVo::mOpponent, &MatchesNewHaomenModel::haomenHuanren},
    {"xiayao", 320, &NewHaomenEnterCbVo::mLaxative, &MatchesNewHaomenModel::haomenXiayao},
    {"dongyuan", 512, &NewHaomenEnterCbVo::mMobilize, &MatchesNewHaomenModel::haomenDongyuan}};
enum HaomenTrickState { kTrickReady, kTrickBarred, kTrickSpent };

std::string trickPicture(const HaomenTrick& trick, int look) { return formatted("hm_%s_%dt.png", trick.name, look); }

}  // namespace

void HaomenChallenge::addOpponent(float lineupBelowMiddle) {
  const float middle = height() / 2;
  addGround("hm_bkg3.jpg");
  addRecordButton();
  bigIcon_ = add(make<Sprite>(AuditUtil::getInstance()->getHomemenClubBigIcon(1)), 320, middle + 220);
  chakan_ = add(make<HaomenChakan>(24.0f, Tap{this, &HaomenChallenge::openView}), 320, middle - 40);
  for (int type = 0; const HaomenTrick& trick : kHaomenTricks) {
    tricks_[type] = add(GmControl::createButton(trickPicture(trick, 1), trickPicture(trick, 2), trickPicture(trick, 4),
                                                {this, &HaomenChallenge::askTrick}),
                        Vec{trick.x, middle - 110}, 1, type);
    tricks_[type++]->setName(trick.name);
  }
  add(GmControl::createButton("hm_tiaozheng_1t.png", "hm_tiaozheng_2t.png", {this, &HaomenChallenge::openLineup}),
      Vec{320, middle - lineupBelowMiddle}, 1)
      ->setName("lineup");
}

void HaomenChallenge::addFoot() {
  add(GmControl::createTextButton("kaishibisai", {this, &HaomenChallenge::startMatch}), Vec{320, footY()}, 1);
  addStoreButton();
  addBackBar(*this, 0);
}

void HaomenChallenge::onEnter() {
  HaomenScreen::onEnter();
  // The flag is read and cleared in one step, so it holds back arrive() for a single return.
  // startMatch() doesn't set it.
  if (!std::exchange(hasPushed_, false)) arrive();
  followDay();
}

bool HaomenChallenge::leavesForResult() {
  if (day_.getDayStatus() != NewHaomenEnterCbVo::kOver) return false;
  // The jump is only scheduled, so the page is still in place when this returns true. resultPage()
  // is built when the delay has passed.
  scheduleOnce(&HaomenChallenge::jump, kMoveOnDelay);
  return true;
}

std::string HaomenChallenge::bigIcon() const {
  return AuditUtil::getInstance()->getHomemenClubBigIcon(day_.getMatchClub());
}

void HaomenChallenge::updatePage() {
  bigIcon_->load(bigIcon());
  chakan_->setColor(clubNameColor(day_.getMatchUid()));
  chakan_->setOpponent(day_.getMatchName(), day_.honorListDic);
  for (ControlButton* button : tricks_) {
    const HaomenTrick& trick = kHaomenTricks[button->tag()];
    const int state = day_.*trick.state;
    // A state outside 0 to 2 leaves the button as it was. Otherwise only 0 enables it; a spent
    // trick (2) gets the picture "3t" and a barred one (1) "4t".
    if (state < kTrickReady || state > kTrickSpent) continue;
    button->setPicture(trickPicture(trick, state == kTrickSpent ? 3 : 4), ControlState::Disabled);
    button->setEnabled(state == kTrickReady);
  }
}

// As push() is virtual, openRecord() of the base class comes through here too, and a return from
// the records doesn't call arrive() either.
void HaomenChallenge::push(const Ref<Layer>& screen) {
  hasPushed_ = true;
  HaomenScreen::push(screen);
}

void HaomenChallenge::openView() { push(make<HaomenViewLayer>(ViewedClub{ViewedClub::kEliteOpponent})); }
void HaomenChallenge::openLineup() { push(make<NewLineupLayer>()); }

void HaomenChallenge::askTrick(Control* button) {
  if (day_.*kHaomenTricks[button->tag()].state != kTrickReady)
    Pop::show<HaomenJicePop>(HaomenJicePop::kUsed);
  else
    Pop::show<HaomenJicePop>(static_cast<HaomenJicePop::Type>(button->tag()),
                             HaomenJicePop::Agreed(this, &HaomenChallenge::playTrick));
}

void HaomenChallenge::playTrick(HaomenJicePop::Type type) {
  // Changing the opponent needs a callback of its own, since its response also brings the new
  // name.
  trick_.send(this, type == HaomenJicePop::kHuanren ? &HaomenChallenge::onHuanrenCb : &HaomenChallenge::onTrick,
              kHaomenTricks[type].request);
}

void HaomenChallenge::onHuanrenCb(MatchesNewHaomenModel& model) {
  if (showFailure(model)) return;
  // This has to come before onTrick(), whose updatePage() draws the name from day_.
  changeOpponent(model);
  onTrick(model);
}

void HaomenChallenge::onTrick(MatchesNewHaomenModel& model) {
  if (showFailure(model)) return;
  day_.setOpponent(model.getOpponent());
  day_.setLaxative(model.getLaxative());
  day_.setMobilize(model.getMobilize());
  updatePage();
  Pop::show<HaomenJicePop>(HaomenJicePop::kSuccess);
}

void HaomenChallenge::startMatch() { startNewHaomenPveMatch(this, {this, &HaomenChallenge::tiaozhanCb}); }

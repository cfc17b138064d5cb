/*
 * Runs the arena's screen as a loop of request, answer and page. onInfo() copies the answer to
 * arena_, showPhase() picks the page for the status, and the page's timer or the poll asks again
 * through refresh(). Joining a side goes through info_ and so ends in onInfo() as well, while
 * inspiring, buying and the awards share action_ and have handlers of their own. onEnter() begins
 * the loop whenever the screen is entered, and onExit() stops the poll.
 */
#include "Scenes/Leagues/Peak/PeakLayer.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Leagues/Peak/PeakAwardPop.h"
#include "Scenes/Leagues/Peak/PeakCrest.h"
#include "Scenes/Leagues/Peak/PeakDefenderLayer.h"
#include "Scenes/Leagues/Peak/PeakRankLayer.h"
#include "Scenes/Leagues/Peak/PeakResultPage.h"
#include "Scenes/Leagues/Peak/PeakRunningPage.h"
#include "Scenes/Leagues/Peak/PeakSelectPage.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kArenaRule = 33;
constexpr int kRetrySeconds = 30, kTieSeconds = 5;
constexpr int kPollSeconds = 5;
constexpr float kFeedSeconds = 0.2f;

const Door peakDoor{"PeakLayer", [](int) { return make<PeakLayer>(); }};

}  // namespace

bool PeakLayer::init() {
  const float head = LayoutHelp::getInstance()->getMidLayoutTop() - 55;
  add(make<Sprite>("peak_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  add(make<Sprite>("peak_title.png"), width() / 2, height() / 2 + 412);
  addButton(GmControl::createButton("jl000_1t.png", "jl000_2t.png", {this, &PeakLayer::requestAwards}), "awards",
            {58, head});
  addButton(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &PeakLayer::openRules}), "rules",
            {width() - 58, head});
  addBarButton(*this, GmControl::createTextButton("paihang", {this, &PeakLayer::openRanks}), "paihang", 320);
  addBarButton(*this, GmControl::createImageButton("btn_text_dfsc.png", {this, &PeakLayer::openStore}), "store", 560);
  return true;
}

void PeakLayer::addButton(const Ref<ControlButton>& button, const char* name, Vec place) {
  button->setName(name);
  add(button, place, 1);
}

void PeakLayer::onEnter() {
  SubLayer::onEnter();
  info_.drop();  // an open refresh would block the new request
  // The last argument is 1 on the first entry of this object and 0 on later ones, as exchange()
  // clears the flag in the same step.
  info_.ask(this, &PeakLayer::onInfo, &PeakModel::info, true, std::exchange(firstEnter_, false) ? 1 : 0);
}

void PeakLayer::onExit() {
  unschedule(&PeakLayer::refresh);
  SubLayer::onExit();
}

// ---- phases

void PeakLayer::refresh() { info_.ask(this, &PeakLayer::onInfo, &PeakModel::info, false, 0); }

void PeakLayer::onInfo(PeakModel& model) {
  arena_ = model.arena;
  // From here on, freeLeft() of the new data decides again whether a challenge has to be paid.
  bought_ = false;
  // Without a positive time the page's countdown would have nothing to run, so it gets 30 seconds
  // before it asks again.
  if (arena_.getRemaingTime() <= 0) arena_.setRemaingTime(kRetrySeconds);
  TipUtil::getInstance()->setPeakTeamId(arena_.getPeakId());
  // Has to come before the comparison below, because it may change the status in arena_ from
  // Result to Running.
  showPhase();
  // After a tie the matches go on, at least until the next response.
  const bool isTied = arena_.getOpenStatus() != model.arena.getOpenStatus();
  // A tie leaves 5 seconds in arena_ and adds 5 for the poll, so this gets 10. A running arena
  // with 40 seconds left gives 40, the other phases 0.
  matchesEnd_ =
      arena_.getOpenStatus() == PeakArenaVo::Running ? arena_.getRemaingTime() + (isTied ? kPollSeconds : 0) : 0;
  limitOffer();
  // The question was asked about the earlier state, so new data takes it away.
  if (question_) question_->remove();
  forgetQuestion();
}

void PeakLayer::showPhase() {
  // Both schedules belong to the running page. They stop here for each phase, and showRunning()
  // starts them again.
  unschedule(&PeakLayer::refresh);
  unschedule(&PeakLayer::feed);
  const bool joined = arena_.getPeakId() > PeakArenaVo::NoSide;
  // With a status other than these three, the present page stays, without poll and feed.
  switch (arena_.getOpenStatus()) {
    case PeakArenaVo::SignUp:
      return showSelect();
    case PeakArenaVo::Running:
      return joined ? showRunning() : showSelect();
    case PeakArenaVo::Result:
      if (arena_.getAtkScore() != arena_.getDefScore()) return turnTo<PeakResultPage>().update(arena_);
      if (!joined) return showSelect();
      // After a tie the contest continues.
      arena_.setOpenStatus(PeakArenaVo::Running);
      arena_.setRemaingTime(kTieSeconds);
      return showRunning();
  }
}

template <class Page>
Page& PeakLayer::turnTo() {
  // A page of the wanted type is kept, so the matches that still wait in its queue survive a
  // refresh. A page of another type is removed before the new one is made.
  if (Page* shown = as<Page>(page_)) return *shown;
  if (page_) page_->remove();
  Page* page = add(make<Page>());
  // The callers run update() afterwards, so the callback is in place before the countdown starts.
  page->onTimeUp = {this, &PeakLayer::refresh};
  page_ = page;
  return *page;
}

void PeakLayer::showSelect() {
  auto& page = turnTo<PeakSelectPage>();
  page.onSide = {this, &PeakLayer::askSide};
  page.update(arena_);
}

void PeakLayer::showRunning() {
  auto& page = turnTo<PeakRunningPage>();
  page.onInspire = {this, &PeakLayer::askInspire};
  page.onChallenge = {this, &PeakLayer::challenge};
  page.update(arena_);
  schedule(&PeakLayer::refresh, kPollSeconds);
  // The feed releases one match every 0.2 seconds, which is about 25 between two polls.
  schedule(&PeakLayer::feed, kFeedSeconds);
}

void PeakLayer::feed() {
  if (auto* page = as<PeakRunningPage>(page_)) page->feedNext();
}

// ---- joining and inspiring

void PeakLayer::askSide(int side) {
  // The first check that applies shows its tip and ends the attempt. A tap on the other side
  // during the sign-up passes all three, so changing sides goes through the same question as
  // joining.
  if (arena_.getCoachSweepStatus() == 1) return void(CommonTip::show(texts::newhelp("tip11")));
  if (arena_.getOpenStatus() != PeakArenaVo::SignUp) return void(CommonTip::show(texts::match("peakstr5")));
  if (arena_.getPeakId() == side) return void(CommonTip::show(texts::match("peak_select_tip2")));
  question_ = CsCommonPop::show("", texts::match(side == PeakArenaVo::Attack ? "peakstr1" : "peakstr2"),
                                {this, &PeakLayer::join, side}, {this, &PeakLayer::forgetQuestion});
}

void PeakLayer::askInspire() {
  offer_ = CsCommonPop::show({}, texts::match("peakstr15", arena_.getInspireDiamond()), {this, &PeakLayer::inspire});
  limitOffer();
}

// Passes the end of the matches to an offer that is open. It runs when an offer is made and again
// after each answer to info_, because the end may have moved by then.
void PeakLayer::limitOffer() {
  if (offer_) offer_->endsIn(matchesEnd_);
}

void PeakLayer::join(int side) {
  forgetQuestion();
  info_.ask(this, &PeakLayer::onInfo, &PeakModel::select, side);
}

void PeakLayer::inspire() { action_.ask(this, &PeakLayer::onInspired, &PeakModel::getInspir); }

void PeakLayer::onInspired(PeakModel& model) {
  if (info_.waiting()) {  // the open refresh may be older than this inspiration
    info_.drop();
    refresh();
  }
  // Takes over just the three values about inspiration. Scores, time and matches in arena_ stay as
  // the last onInfo() left them.
  arena_.setInspire(model.arena.getInspire());
  arena_.setInspireAdd(model.arena.getInspireAdd());
  arena_.setInspireDiamond(model.arena.getInspireDiamond());
  if (auto* page = as<PeakRunningPage>(page_)) page->updateInspire(arena_);
}

// ---- challenges

void PeakLayer::challenge() {
  // A challenge that is paid but not yet replaced by new data, or a free one, leads straight to
  // the opponent. Otherwise the count has to be below its maximum and the diamonds have to
  // suffice: 5 of 5 ends with the tip.
  if (bought_ || arena_.freeLeft() > 0) return openDefender();
  if (arena_.getDiamondCount() >= arena_.getMaxDiamondCount()) return void(CommonTip::show(texts::match("peakstr27")));
  if (!affordsDiamonds(arena_.getMatchDiamond(), OutOfMoneyPop::Matches)) return;
  TipUtil& tips = *TipUtil::getInstance();
  if (tips.getPeakBuyTip() != 1) return buyChallenge();
  offer_ = CsCommonPop::show("", texts::match("peakstr28"), {this, &PeakLayer::buyChallenge});
  limitOffer();
  tips.setPeakBuyTip(1);
}

void PeakLayer::buyChallenge() { action_.ask(this, &PeakLayer::onBought, &PeakModel::cleanCD); }

void PeakLayer::onBought(PeakModel& model) {
  arena_.setMatchTime(model.arena.getMatchTime());
  // Lets challenge() through without a second payment until the next onInfo() resets it. An older
  // answer would reset it too early, which is one more reason to drop the open request.
  bought_ = true;
  info_.drop();  // its response may be older than the purchase
  openDefender();
}

void PeakLayer::openDefender() { LayerController::getInstance()->pushSubLayer(make<PeakDefenderLayer>()); }

// ---- the frame's buttons

void PeakLayer::requestAwards() { action_.ask(this, &PeakLayer::onAwards, &PeakModel::rankAward); }

void PeakLayer::onAwards(PeakModel& model) { PeakAwardPop::show(model.succAwardDic, model.failAwardDic, this); }

void PeakLayer::openRules() { CommonRulePop::show(kArenaRule); }
void PeakLayer::openRanks() { PeakRankLayer::show(arena_.getPeakId()); }
void PeakLayer::openStore() { openScreen("PeakStoreLayer"); }

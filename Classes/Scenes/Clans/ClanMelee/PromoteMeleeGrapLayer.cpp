/*
 * Runs the live map of the melee: it draws the state it was given, keeps that state fresh and
 * carries out the player's orders on a point. Each state that arrives goes through take(), which
 * replaces state_, works out the end of the countdown and redraws the map. A tap leads through
 * openPoint() to a pop, whose choice comes back in btnTouchCb() and becomes a request or a match.
 * Results of a match are kept in fields until tellOutcome() shows them. Once the status is kEnded,
 * leaveIfEnded() puts the result in place of this layer.
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeGrapLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Clans/ClanMelee/MeleeMap.h"
#include "Scenes/Clans/ClanMelee/MeleeMatch.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeResultLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeRulePop.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeSYPop.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeTGPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

namespace {

// onEnter() and take() both use this interval, so polling keeps its pace after a new state.
constexpr float kPollSeconds = 15;

int ownClanId() { return ClanUserData::getInstance()->getCorpsId(); }

}  // namespace

bool PromoteMeleeGrapLayer::init() {
  add(make<Sprite>("pm_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  addTitle();
  addMiddleButton("tgxx", {this, &PromoteMeleeGrapLayer::showStandings});
  addRightButton("btn_text_gz.png", {this, &PromoteMeleeGrapLayer::showRules});

  Widget* layout = addLayout("PromoteMeleeGrapLayer.json", {width() / 2, top()}, {0.5f, 1});
  layout->get<ImageView>("img_time_bg")->load("cr_time_bg.png");
  phase_ = layout->get<TextView>("lab_time_desc");
  timer_ = layout->addNode(make<CommonTimer>(), 0, phase_->position().y);
  timer_->setColor({234, 255, 0});
  timer_->setLabAnchorPoint({0, 0.5f});
  timer_->setTimeFontSize(20);
  timer_->setCustomFormat(texts::activity("timerFormat2"), CommonTimer::HoursMinutesSeconds);
  timer_->thenAsk({this, &PromoteMeleeGrapLayer::timerCb});
  map_ = add(make<MeleeMap>(*layout, *state_));
  map_->onPoint = {this, &PromoteMeleeGrapLayer::openPoint};
  // take() draws through map_, so the map has to exist by now. While the layer isn't on the stage,
  // take() stops before the timer, and onEnter() starts it.
  take(state_);
  map_->scrollToFocus();
  return true;
}

void PromoteMeleeGrapLayer::addTitle() {
  Node* holder = add(make<Sprite>("title_bg_1.png"), Vec{320, LayoutHelp::getInstance()->getMidLayoutTop() + 31}, -1);
  if (state_->getLevel() < 1) return;  // the response had no level
  const std::string key = formatted("pm_title_%d", state_->getLevel());
  holder->add(make<PictureTextView>(texts::title(key), "title_font.fnt"), holder->width() / 2, 34);
}

// Runs on each return to the stage, such as after a match. If endTime_ is 1000 and the server time
// is 1030, endTime_ becomes 1031 and the timer runs out again; an endTime_ of 1100 stays as it is.
void PromoteMeleeGrapLayer::onEnter() {
  ClanPage::onEnter();
  // An expired countdown runs out once more, and so requests the next status.
  endTime_ = std::max(endTime_, SchedulerUtil::getInstance()->serverTime + 1);
  updateTimeLab();
  scheduleUntilExit(kPollSeconds, &PromoteMeleeGrapLayer::poll);
  scheduleOnce(&PromoteMeleeGrapLayer::tellOutcome, 0);  // waits until the change of screens is complete
  if (loadedState_.isOld())
    refresh_.ask(this, &PromoteMeleeGrapLayer::onLoadedAgain, &PromoteMeleeModel::getMainInfo, 0);
}

// The countdown arrives as a remaining time and is turned into a fixed end: at server time 1000, a
// countdown of 90 gives an endTime_ of 1090. So the timer can be set correctly later, even if the
// layer was off the stage meanwhile.
void PromoteMeleeGrapLayer::take(const Ref<PromoteMeleeMainVo>& state) {
  state_ = state;
  endTime_ = SchedulerUtil::getInstance()->serverTime + state->getCountDown();
  map_->show(*state);
  poll_.drop();  // its response would be older than this state
  // Off the stage, the poll and the labels are left to onEnter(), which sets them up from state_
  // and endTime_.
  if (!isOnStage()) return;
  schedule(&PromoteMeleeGrapLayer::poll, kPollSeconds);
  updateTimeLab();
}

void PromoteMeleeGrapLayer::updateTimeLab() {
  phase_->setText(texts::clanNew(formatted("pm_time_%d", state_->getStatus())));
  if (state_->getStatus() == PromoteMeleeMainVo::kEnded)
    timer_->reset();
  else
    timer_->setFinishTime(endTime_);
  // Centres the phase and the timer as one line, so both texts have to be set before. With a width
  // of 640, a phase of 200 and a timer of 100, the phase starts at 170 and the timer at 372.
  phase_->setX((width() - phase_->width() - timer_->textWidth()) / 2);
  timer_->setX(phase_->position().x + phase_->width() + 2);
}

// Uses refresh_ and not request_, so a refresh under way doesn't keep openPoint() from opening a
// point.
void PromoteMeleeGrapLayer::timerCb() {
  refresh_.ask(this, &PromoteMeleeGrapLayer::onStateCb, &PromoteMeleeModel::getMainInfo, 1);
}

// Answers both the refresh from timerCb() and the giving up of a point. Either way the view moves
// back to the focus.
void PromoteMeleeGrapLayer::onStateCb(PromoteMeleeModel& model) {
  if (!model.mainVo) return;  // the response has no map
  take(model.mainVo);
  map_->scrollToFocus();
  leaveIfEnded();
}

// Loads the map in the background, because the other clans change it too.
void PromoteMeleeGrapLayer::poll() {
  const SilentRequests silent(true);
  poll_.ask(this, &PromoteMeleeGrapLayer::onPolled, &PromoteMeleeModel::pollMainInfo);
}

// If the melee has ended, timerCb() requests the final standings, which are missing here.
void PromoteMeleeGrapLayer::onPolled(PromoteMeleeModel& model) {
  if (!model.mainVo) return;
  take(model.mainVo);
  if (state_->getStatus() == PromoteMeleeMainVo::kEnded) timerCb();
}

// Unlike onStateCb(), keeps the part of the map that the player has scrolled to.
void PromoteMeleeGrapLayer::onLoadedAgain(PromoteMeleeModel& model) {
  loadedState_.note();
  onPolled(model);
}

// Answers the reload after a refused attack. onPolled() takes nothing if the response has no map,
// so the view moves only if there is one.
void PromoteMeleeGrapLayer::onReloadCb(PromoteMeleeModel& model) {
  onPolled(model);
  if (model.mainVo) map_->scrollToFocus();
}

// std::exchange() reads and clears a result in one step. Each result is therefore told once,
// although this runs on every entry and also straight after an attack without a match to watch.
void PromoteMeleeGrapLayer::tellOutcome() {
  if (std::exchange(pointTaken_, false)) CommonTip::show(texts::clanNew("pm_fight_succeed"));
  if (const int score = std::exchange(matchScore_, 0); score > 0)
    CommonTip::show(texts::clanNew("pm_lost_score", score));
  leaveIfEnded();
}

// A response may arrive while another screen covers the map. Nothing is replaced then; onEnter()
// leads here again through tellOutcome().
void PromoteMeleeGrapLayer::leaveIfEnded() {
  if (isOnStage() && state_->getStatus() == PromoteMeleeMainVo::kEnded)
    LayerController::getInstance()->replaceSubLayer(make<PromoteMeleeResultLayer>(state_));
}

// ---- a point

void PromoteMeleeGrapLayer::openPoint(int number) {
  if (state_->getStatus() != PromoteMeleeMainVo::kFighting)
    return void(CommonTip::show(texts::clanNew("pm_not_match_time")));
  PromoteMeleeGrapVo* point = state_->pointDic.at(number);
  // No second order may start while an attack, a purchase, a surrender of a point or a reload is
  // still under way.
  if (!point || attacking_ || request_.waiting()) return;
  // take() may replace state_ while the pop is open. This reference keeps the tapped point
  // available for the choice.
  selected_ = Ref<PromoteMeleeGrapVo>(point);
  PromoteMeleeSYPop::show(*point, state_->getLeaderStatus() == 1, state_->borders(*point, ownClanId()),
                          {this, &PromoteMeleeGrapLayer::btnTouchCb});
}

void PromoteMeleeGrapLayer::btnTouchCb(int action) {
  if (!selected_) return;
  switch (action) {
    case PromoteMeleeSYPop::kView:
      HaomenViewLayer::open({.battleType = ViewedClub::kClanBusiness, .businesId = selected_->getId()});
      break;
    case PromoteMeleeSYPop::kChallenge:
      challenge();
      break;
    case PromoteMeleeSYPop::kGiveUp:
      request_.ask(this, &PromoteMeleeGrapLayer::onStateCb, &PromoteMeleeModel::getGiveup, selected_->getId());
      break;
    case PromoteMeleeSYPop::kLeadersChallenge:
      requestTiaozhan(MatchesPromoteMeleeModel::kLeadersChallenge);
      break;
  }
}

// A vacant point of the player's own clan costs no challenge.
void PromoteMeleeGrapLayer::challenge() {
  // With no challenges left, a vacant point of the own clan is still attacked at once, while a
  // point of another clan leads to the offer to buy one.
  const bool free = selected_->getOccupyCorpsId() == ownClanId() && selected_->getOccupyUid().empty();
  if (free || state_->userInfo.getNum() > 0)
    requestTiaozhan(MatchesPromoteMeleeModel::kChallenge);
  else
    CsCommonPop::show("", texts::clanNew("pm_buy_count", state_->userInfo.getBuyDiamond()),
                      {this, &PromoteMeleeGrapLayer::buyCountCb});
}

void PromoteMeleeGrapLayer::buyCountCb() {
  if (affordsDiamonds(state_->userInfo.getBuyDiamond(), OutOfMoneyPop::Clan))
    request_.ask(this, &PromoteMeleeGrapLayer::onBuyCountCb, &PromoteMeleeModel::getBuyCount);
}

// Carries on with the attack for which the challenge was bought; selected_ still holds its point.
void PromoteMeleeGrapLayer::onBuyCountCb() {
  poll_.drop();  // its response may be older than the purchase
  // The offer is made only when no challenge is left, so the count is set here and shown without
  // loading the map again.
  state_->userInfo.setNum(1);
  map_->showPlayer(state_->userInfo);
  requestTiaozhan(MatchesPromoteMeleeModel::kChallenge);
}

// attacking_ bars further attacks until tiaozhanCb() clears it, which also happens after a
// refusal.
void PromoteMeleeGrapLayer::requestTiaozhan(MatchesPromoteMeleeModel::Attack attack) {
  if (selected_ && !attacking_)
    attacking_ = startClanPMPvpMatch(this, *selected_, attack, {this, &PromoteMeleeGrapLayer::tiaozhanCb});
}

void PromoteMeleeGrapLayer::tiaozhanCb(MatchesPromoteMeleeModel& model) {
  attacking_ = false;
  if (model.getCode() != code::kSuccess) return onAttackRefused(model);
  // The outcome is stored first, because a match may be about to cover the map. Without a match
  // the score is set to 0, so no tip about it appears.
  pointTaken_ = model.getWinStatus() == 1;
  matchScore_ = model.getMatchStatus() != 0 ? model.getScore() : 0;
  // Comes before the return below, so the map is already up to date when the player is back from
  // the match.
  if (model.mainVo) take(model.mainVo);
  if (model.getLuaMatchStatus() == 1) return;  // the player sees the outcome when he returns from the match
  map_->scrollToFocus();
  tellOutcome();
}

void PromoteMeleeGrapLayer::onAttackRefused(const BaseModel& model) {
  // Only these codes load the map again. The failure itself is shown for every code.
  constexpr int kMapIsOutOfDate[] = {8482, 8485, 8488, 8498};
  OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Clan);
  if (std::ranges::count(kMapIsOutOfDate, model.getCode()) > 0)
    request_.ask(this, &PromoteMeleeGrapLayer::onReloadCb, &PromoteMeleeModel::getMainInfo, 0);
}

void PromoteMeleeGrapLayer::showStandings() { PromoteMeleeTGPop::show(); }
void PromoteMeleeGrapLayer::showRules() { PromoteMeleeRulePop::show(); }

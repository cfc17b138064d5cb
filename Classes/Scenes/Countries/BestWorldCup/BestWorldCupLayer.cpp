/*
 * Runs the cup's screen: it requests the main info and shows the page for the current phase.
 * Answers pass through takeInfo to show, which stores them in info_ and then updates page,
 * buttons, countdown and award mark. The pages call back into this layer, whose checks use the
 * info_ received last. Refreshes and the player's actions have separate Pending members. A new
 * choice of country leads to a fresh request, whereas a bought match only changes the count in
 * info_. A page must call remember before watch, or nothing is shown.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupAwardPop.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupMatchPop.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupPreviewPop.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupPvpMatch.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupRankLayer.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupStartPop.h"
#include "Scenes/Countries/BestWorldCup/BwcBracketPage.h"
#include "Scenes/Countries/BestWorldCup/BwcCountryPage.h"
#include "Scenes/Countries/BestWorldCup/BwcFinalPage.h"
#include "Scenes/Countries/BestWorldCup/BwcGroupPage.h"
#include "Scenes/Countries/BestWorldCup/BwcSelectPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/BwcUserData.h"

namespace {

constexpr int kCupRule = 111, kChosenTip = 2, kGivenUpTip = 4;

const Door bestWorldCupDoor{"BestWorldCupLayer", [](int) { return make<BestWorldCupLayer>(); }};

void say(const char* key) { CommonTip::show(texts::bestWorldCup(key)); }

// Returns the phase that decides which page is shown. Several phases share a page.
int phaseOf(const BWCMainInfoVo& info) {
  // Relies on the ascending order of the constants. A status after kGroups and up to kGroupsOver
  // keeps the group page, although areGroupsOver is already true for it; what fits no earlier case
  // gets the final.
  const int phase = info.getCompeteStatus();
  return phase <= BWCMainInfoVo::kChoice       ? BWCMainInfoVo::kChoice
         : phase <= BWCMainInfoVo::kGroupsOver ? BWCMainInfoVo::kGroups
         : phase == BWCMainInfoVo::kKnockOut   ? BWCMainInfoVo::kKnockOut
                                               : BWCMainInfoVo::kFinal;
}

// Expects a value from phaseOf, not a raw status: kGroupsOver itself would end up at the final
// page.
Ref<BwcPhasePage> pageFor(int phase, BestWorldCupLayer& cup) {
  if (phase == BWCMainInfoVo::kChoice) return make<BwcCountryPage>(cup);
  if (phase == BWCMainInfoVo::kGroups) return make<BwcGroupPage>(cup);
  if (phase == BWCMainInfoVo::kKnockOut) return make<BwcBracketPage>(cup);
  return make<BwcFinalPage>(cup);
}

}  // namespace

bool BestWorldCupLayer::init() {
  add(make<Sprite>("bwc_bg.jpg"), size().middle(), -1);
  addBackBar(*this);
  addHeader();
  addFoot();
  return true;
}

void BestWorldCupLayer::addHeader() {
  header_ = addLayout("BestWorldCupTop.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  header_->get("btn_rank")->onTap(this, &BestWorldCupLayer::rankCallback);
  auto* award = header_->get("btn_award");
  award->onTap(this, &BestWorldCupLayer::awardCallback);
  awardMark_ = award->addNode(make<TipItem>(3), award->width() / 2 - 4, award->height() / 2 - 4);
  timer_ = header_->addNode(make<CommonTimer>(), 0, header_->get("lab_desc")->position().y, 2);
  timer_->setColor({255, 165, 0});
  timer_->setLabAnchorPoint({0, 0.5f});
  timer_->setTimeFontSize(20);
  // timerCb decides whether the whole event is over, and timeEndRefesh asks for new info only if
  // it is not. Swapping their roles would make a finished event ask again.
  timer_->onEnd({this, &BestWorldCupLayer::timerCb});
  timer_->thenAsk({this, &BestWorldCupLayer::timeEndRefesh});
}

void BestWorldCupLayer::addFoot() {
  const auto addButton = [this](const Ref<ControlButton>& button, float x) {
    return add(button, Vec{x, barButtonY()}, 2);
  };
  // Both buttons stand at 320, because updateUI shows just one of them: this one during the choice
  // of a country, the other afterwards. They stay hidden until the first info arrives.
  select_ = addButton(GmControl::createTextButton("xuanze", {this, &BestWorldCupLayer::selectBtnCallback}), 320);
  lineup_ = addButton(GmControl::createTextButton("zrgl", {this, &BestWorldCupLayer::zhenRongBtnCallback}), 320);
  add(CommonRulePop::button(kCupRule), Vec{560, barButtonY()}, 2);
  select_->setVisible(false);
  lineup_->setVisible(false);
  count_ = addText<TextView>(*this, "", {5, barLineY()});
  count_->setName("matches left");
  diamonds_ =
      add(make<BalanceLabel>(texts::bestWorldCup("diamond"), 20.0f, Currency::Diamond, false), width() - 5, barLineY());
  diamonds_->setName("diamonds");
  diamonds_->setColor(colors::white);
  count_->setVisible(false);
  diamonds_->setVisible(false);
}

void BestWorldCupLayer::onEnter() {
  SubLayer::onEnter();
  observe(BestWorldCupStartPop::kStarts, &BestWorldCupLayer::enterMatch);
  observe(BestWorldCupMatchPop::kWatch, &BestWorldCupLayer::watch);
  observe(BestWorldCupAwardPop::kUpdated, &BestWorldCupLayer::updateAward);
  // The exchange clears the flag as it reads it, so one return from a card skips the refresh and
  // the next entry asks again.
  if (!std::exchange(cardReturn_, false) && !over_) requestEnter();
}

bool BestWorldCupLayer::isOver() const {
  if (over_) say("time_end");
  return over_;
}

// ---- the cup's state

void BestWorldCupLayer::requestEnter() {
  refresh_.send(this, &BestWorldCupLayer::enterCb, &BestWorldCupModel::getMainInfo);
}

void BestWorldCupLayer::timeEndRefesh() {
  if (!over_) refresh_.send(this, &BestWorldCupLayer::timeEndRefeshCb, &BestWorldCupModel::getMainInfo);
}

void BestWorldCupLayer::enterCb(BestWorldCupModel& model) {
  if (!takeInfo(model)) return;
  // The message waits until the new state is on screen. If the refresh fails, it stays for the
  // next success; the exchange keeps it from appearing twice. A tip of 2 reads "select_tip2".
  if (const int tip = std::exchange(pendingTip_, 0))
    CommonTip::show(texts::bestWorldCup(formatted("select_tip%d", tip)));
}

// Leaves pendingTip_ alone, so a refresh by the countdown does not use up a message meant for
// enterCb.
void BestWorldCupLayer::timeEndRefeshCb(BestWorldCupModel& model) { takeInfo(model); }

bool BestWorldCupLayer::takeInfo(const BestWorldCupModel& model) {
  // On failure the old info_ and page stay in place.
  if (CommonTip::showFailure(model)) return false;
  show(model.mainInfoVo);
  return true;
}

void BestWorldCupLayer::show(const BWCMainInfoVo& info) {
  // Stored first, because the updates below read info_. The country is then taken from the info,
  // which replaces a selection that was not sent.
  info_ = info;
  country_ = info_.getCountryId();
  updateUI();
  updateTimeLab();
  updateAward(info_.getAwardStatus());
}

void BestWorldCupLayer::updateUI() {
  const int phase = phaseOf(info_);
  // A page is replaced only when its phase changes; otherwise the same page gets the new info.
  // Going from kGroups to kGroupsOver therefore keeps the page.
  if (phase != shownPhase_) {
    if (page_) page_->remove();
    page_ = add(pageFor(phase, *this));
    shownPhase_ = phase;
  }
  page_->show(info_);
  const bool choosing = phase == BWCMainInfoVo::kChoice;
  select_->setVisible(choosing);
  lineup_->setVisible(!choosing);
  count_->setVisible(!choosing);
  diamonds_->setVisible(!choosing);
  showMatchesLeft();
}

void BestWorldCupLayer::updateTimeLab() {
  auto* caption = header_->get<TextView>("lab_desc");
  caption->setText(texts::bestWorldCup(formatted("timeStatus%d", info_.getTimeStatus())));
  showCountdown(*caption, *timer_, info_.getCountDown(), {.format = {texts::bestWorldCup, "timerFormat1"}});
}

// The countdown also ends between stages of the event. Only the end of kEventOver closes the
// screen's functions; after the others, a refresh brings the next stage.
void BestWorldCupLayer::timerCb() { over_ = info_.getTimeStatus() == BWCMainInfoVo::kEventOver; }

void BestWorldCupLayer::showMatchesLeft() { count_->setText(texts::bestWorldCup("left_count", info_.getRemainNum())); }

// 1 means that an award can be claimed, both in the main info and in the notification from the
// award pop.
void BestWorldCupLayer::updateAward(int status) { awardMark_->setShown(status == 1); }

// ---- other screens

void BestWorldCupLayer::rankCallback() {
  if (!isOver()) LayerController::getInstance()->pushSubLayer(make<BestWorldCupRankLayer>(info_.getCountryId()));
}

void BestWorldCupLayer::awardCallback() {
  if (!isOver()) BestWorldCupAwardPop::show();
}

void BestWorldCupLayer::zhenRongBtnCallback() {
  if (!isOver()) LayerController::getInstance()->pushSubLayer(make<BwcLineupLayer>());
}

void BestWorldCupLayer::showPlayer(const PlayerInstanceVo& lent) {
  const auto card = make<ShownCard>(lent);
  // A reference, so the values calculated below land in the card that is opened.
  PlayerInstanceVo& player = card->playerVo;
  // A strength below 1 counts as not yet calculated; a player who already has one is shown
  // unchanged.
  if (player.getZhanLi() < 1) {
    PlayerUtil::getInstance()->calcPlayerDataItem(player);
    BwcUserData::getInstance()->calcPlayerZhanli(player, true);
    PlayerUtil::calcLineRatings(player);
  }
  card->equipSelectEnable = false;
  // Set only if the screen opened. Otherwise the next onEnter would skip a refresh that is needed.
  cardReturn_ = openScreen("BwcCardInfoLayer", card);
}

// Returns whether the group phase is over, and tells the player so. It can end while a question is open; then the
// question's button does nothing else.
bool BestWorldCupLayer::areGroupsOver() const {
  const bool are = info_.getCompeteStatus() > BWCMainInfoVo::kGroups;
  if (are) say("match_end");
  return are;
}

// ---- the country

void BestWorldCupLayer::selectBtnCallback() {
  if (isOver()) return;
  if (areGroupsOver()) return;
  // 0 means that no country is selected. An id that is not in the dictionary opens nothing.
  if (country_ == 0) return say("select_tip1");
  if (const BWCCountryVo* country = info_.countryDic.at(country_))
    BwcSelectPop::show(country->countryPlayerDic, {this, &BestWorldCupLayer::selectCountry});
}

void BestWorldCupLayer::changeCallback() {
  if (isOver()) return;
  if (areGroupsOver()) return;
  // With a score status of 1 the player must confirm first; otherwise the change goes ahead at
  // once.
  if (info_.getScoreStatus() == 1)
    CsCommonPop::show("", texts::bestWorldCup("change_tip"), {this, &BestWorldCupLayer::changeCountryCallback},
                      Align::Left);
  else
    changeCountryCallback();
}

void BestWorldCupLayer::changeCountryCallback() {
  // Giving up a country is sent as the choice of country 0 without players, which also makes
  // selectCountry pick kGivenUpTip.
  country_ = 0;
  selectCountry("");
}

void BestWorldCupLayer::selectCountry(const std::string& playerStr) {
  if (areGroupsOver()) return;
  // The tip is noted only if the request was sent, and it is shown by enterCb after the refresh
  // that follows.
  if (action_.send(this, &BestWorldCupLayer::onSelectCountryCb, &BestWorldCupModel::selectCountry, country_, playerStr))
    pendingTip_ = country_ < 1 ? kGivenUpTip : kChosenTip;
}

void BestWorldCupLayer::onSelectCountryCb(BestWorldCupModel& model) {
  if (!CommonTip::showFailure(model)) return requestEnter();
  // Without this, a later refresh would announce a choice that failed.
  pendingTip_ = 0;
}

// ---- matches

void BestWorldCupLayer::matchCallback() {
  if (isOver()) return;
  if (info_.getTimeStatus() < BWCMainInfoVo::kRunning) return say("not_start");
  if (areGroupsOver()) return;
  // Matches that are left come first. With none left, a buy status of 1 rules out a purchase, and
  // any other offers one at the price in info_.
  if (info_.getRemainNum() > 0)
    BestWorldCupStartPop::show();
  else if (info_.getBuyStatus() == 1)
    say("no_match_count");
  else
    CsCommonPop::show("", texts::bestWorldCup("buy_count", info_.getBuyDiamond()),
                      {this, &BestWorldCupLayer::buyMatchCountCallback});
}

void BestWorldCupLayer::enterMatch() { startBestWorldCupPvpMatch(this, {}); }

void BestWorldCupLayer::buyMatchCountCallback() {
  // Checked again because the phase may have changed while the question was open.
  if (areGroupsOver()) return;
  if (affordsDiamonds(info_.getBuyDiamond(), OutOfMoneyPop::Matches))
    action_.send(this, &BestWorldCupLayer::buyMatchCountCb, &BestWorldCupModel::buyMatchCount);
}

void BestWorldCupLayer::buyMatchCountCb(BestWorldCupModel& model) {
  if (CommonTip::showFailure(model)) return;
  // The answer carries just the new count, so it is written into info_ and shown without a
  // refresh. The start pop then opens directly, and the player can use the match.
  info_.setRemainNum(model.getMatchCount());
  showMatchesLeft();
  BestWorldCupStartPop::show();
}

void BestWorldCupLayer::watch() {
  // Nothing happens without a remembered match or if its id is not positive.
  if (!watched_ || watched_->watchedId() <= 0) return;
  if (watched_->isPlayed())
    startClanPvpMatch(this, watched_->watchedId());
  else
    action_.send(this, &BestWorldCupLayer::preViewMatchCb, &BestWorldCupModel::getYulanMatch, watched_->watchedId());
}

void BestWorldCupLayer::preViewMatchCb(BestWorldCupModel& model) {
  // watched_ is tested again, since this runs later than watch. A failure is reported first and
  // shows no preview.
  if (!CommonTip::showFailure(model) && watched_)
    BestWorldCupPreviewPop::show(model.matchPreViewVo, *watched_, info_.getCompeteStatus());
}

/*
 * Runs the ladder screen. Each entry asks for the main info, and the answer builds either the
 * match page or the result page in place of the one before. The layer works on its own copy,
 * info_: a clock adds regained matches each second, a purchase raises the count and a match lowers
 * it, and showCount() puts the number on the page. The match button opens a search pop, whose
 * "EnterLadderMatch" message leads back here to start the match.
 */
#include "Scenes/Leagues/Ladder/MatchesLadderLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Leagues/Ladder/LadderBoard.h"
#include "Scenes/Leagues/Ladder/LadderMatch.h"
#include "Scenes/Leagues/Ladder/LadderRankPop.h"
#include "Scenes/Leagues/Ladder/LadderStartPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kLadderRules = 55;

// Heights are measured from the top of the middle layout and from the bottom offset, so the parts
// keep their distance from the edges.
float belowTop(float distance) { return LayoutHelp::getInstance()->getMidLayoutTop() - distance; }
float aboveFoot(float distance) { return LayoutHelp::getInstance()->getOffsetBottom() + distance; }

// The screen is registered under this name, so that it can be opened without its class.
const Door ladderDoor{"MatchesLadderLayer", [](int) { return make<MatchesLadderLayer>(); }};

}  // namespace

bool MatchesLadderLayer::init() {
  add(make<Sprite>("ladder_bg.jpg"), size().middle(), -1);
  add(make<Sprite>("ladder_top.png"), Vec{width() / 2, belowTop(105)}, -1);
  addBackBar(*this);
  add(GmControl::createImageButton("btn_text_ttsc.png", {this, &MatchesLadderLayer::openStore}), 560, aboveFoot(32));
  timer_ = make<CommonTimer>();
  timer_->setColor({255, 200, 0});
  // The timer's callback asks for the main info again, so a season that has ended can give way to
  // the result page.
  timer_->thenAsk({this, &MatchesLadderLayer::requestMainInfo});
  return true;
}

void MatchesLadderLayer::onEnter() {
  SubLayer::onEnter();
  observe("EnterLadderMatch", &MatchesLadderLayer::startMatch);
  requestMainInfo();
}

void MatchesLadderLayer::requestMainInfo() {
  request_.ask(this, &MatchesLadderLayer::onMainInfoCb, &MatchedLadderModel::getMainInfo);
}

// ---- the pages

void MatchesLadderLayer::onMainInfoCb(MatchedLadderModel& model) {
  info_ = model.mainInfo;
  // regain() counts from this moment, so it has to be set together with the new info_. A stale
  // value would credit the same time twice.
  countedAt_ = serverNow();
  seasonLeft_ = info_.getRemainingTime();
  // Any other status leaves the current page in place.
  if (model.getActivityStatus() == MatchedLadderModel::kRunning) createMatchPage(model);
  if (model.getActivityStatus() == MatchedLadderModel::kOver) createResultPage(model.result);
}

void MatchesLadderLayer::newPage() {
  // regain() writes to recovery_ without a test, so it has to stop before the page that holds the
  // text is removed. Only the match page schedules it again.
  unschedule(&MatchesLadderLayer::regain);
  if (page_) page_->remove();
  page_ = add(make<Panel>(width(), height()));
}

void MatchesLadderLayer::createMatchPage(const MatchedLadderModel& season) {
  newPage();
  auto* ranks = page_->add(make<Button>("ladder_rank_1t.png", "ladder_rank_2t.png"), 60, belowTop(65));
  ranks->setName("ranks");
  ranks->onTap(this, &MatchesLadderLayer::openRanks);
  auto* rules = page_->add(make<Button>("gz000_1t.png", "gz000_2t.png"), 580, belowTop(65));
  rules->setName("rules");
  rules->onTap(this, &MatchesLadderLayer::openRules);
  // chartPage_ is passed by reference, so a new board opens at the page the player last turned to.
  page_->add(make<LadderBoard>(season, chartPage_, timer_));

  const float y = aboveFoot(95);
  page_->add(make<ImageView>("ladder_bottom_di.png"), 320, y);
  const int full = LadderMainInfo::kFullCount;
  // The label is first made with the full count, so that its width gives the add button a fixed
  // place. showCount() below then puts in the real number.
  count_ = page_->add(make<TextView>(texts::ladder("left", full, full)), 5, y);
  count_->setAnchor(0, 0.5f);
  count_->setName("count");
  auto* more = page_->addNode(
      GmControl::createButton("ladder_add_btn.png", "ladder_add_btn.png", {this, &MatchesLadderLayer::addBtnCallback}),
      count_->width() + 30, y);
  more->setName("add");
  // With a single score history no matches can be added, so the button is hidden.
  more->setVisible(season.logDic.count() != 1);
  recovery_ = page_->add(make<TextView>(), more->position().x + 25, y);
  recovery_->setAnchor(0, 0.5f);
  addAction("pp", {this, &MatchesLadderLayer::pipeiBtnCallback});

  showCount();
  schedule(&MatchesLadderLayer::regain, 1);
}

void MatchesLadderLayer::createResultPage(const LadderResultVo& result) {
  newPage();
  Widget* panel = page_->add(loadLayout("ladderResultPanel.json"), width() / 2, belowTop(165));
  panel->setAnchor(0.5f, 1);
  panel->get("timeBg")->addNode(timer_);
  timer_->setCustomFormat(texts::ladder("store_time"), CommonTimer::Days);
  // The same timer now counts down on the result page, with another text. newPage() has already
  // removed the page that held it.
  timer_->setLeftTime(info_.getRemainingTime());

  putName(*panel->get<TextView>("name"), nameWithServer(result.getTeamName(), result.getChannel(), result.getSid()));
  panel->get<PictureTextView>("rank")->setText(texts::ladder("result", result.getMyRank()));
  // Rank 0 means no rank, so the line with the rank and its caption are hidden.
  for (const char* ranked : {"rank", "zi1"}) panel->get(ranked)->setVisible(result.getMyRank() != 0);
  showGoods(*panel, result.propDic, {.first = {320, 200}, .step = 90, .centred = true, .origin = "4"});
  addAction("phb", {this, &MatchesLadderLayer::openRanks});
}

void MatchesLadderLayer::addAction(const char* key, const Tap& tap) {
  page_->addNode(GmControl::createTextButton(key, tap), 320, aboveFoot(32));
}

void MatchesLadderLayer::showCount() {
  // count_ is weak and is empty while the result page is shown, but a purchase or a finished match
  // can still call this.
  if (count_) count_->setText(texts::ladder("left", info_.getMatchCount(), LadderMainInfo::kFullCount));
}

void MatchesLadderLayer::regain() {
  // Passes on the seconds since the last call and moves countedAt_ forward. If the last call was
  // at 1000 and it is now 1060, all 60 seconds are credited, so a late call loses nothing.
  const long long left = info_.regain(serverNow() - std::exchange(countedAt_, serverNow()));
  // A negative result means there is no wait to show. Otherwise 3725 seconds become 1, 2 and 5.
  recovery_->setText(left < 0 ? "" : texts::ladder("time", left / 3600, left % 3600 / 60, left % 60));
  showCount();
}

// ---- the buttons

void MatchesLadderLayer::openStore() { openScreen("MatchesLadderStoreLayer"); }
void MatchesLadderLayer::openRanks() { LadderRankPop::show(this); }
void MatchesLadderLayer::openRules() { CommonRulePop::show(kLadderRules); }

void MatchesLadderLayer::addBtnCallback() {
  // Only a count above the full one refuses a purchase here. At exactly the full count the player
  // may still buy.
  if (info_.getMatchCount() > LadderMainInfo::kFullCount)
    CommonTip::show(texts::ladder("buy_tip1"));
  else if (info_.mayBuy())
    offerMatch("", texts::ladder("buy_tip2"));
  else
    CommonTip::show(texts::ladder("no_tip3"));
}

void MatchesLadderLayer::pipeiBtnCallback() {
  // With no match left the button offers one for sale, if info_ still allows it, and otherwise
  // only shows a tip.
  if (info_.getMatchCount() >= 1)
    Pop::show<LadderStartPop>();
  else if (info_.mayBuy())
    offerMatch(texts::ladder("no_title"), texts::ladder("no_tip1"));
  else
    CommonTip::show(texts::ladder("no_tip2"));
}

void MatchesLadderLayer::offerMatch(const std::string& title, const std::string& text) {
  auto* question = CsCommonPop::show(title, text, {this, &MatchesLadderLayer::requestBuyCount});
  // show() may return null. The question is given the time left in the season, as it makes no
  // sense after the end.
  if (question) question->endsIn(seasonLeft_);
}

void MatchesLadderLayer::requestBuyCount() {
  request_.ask(this, &MatchesLadderLayer::onBuyCountCb, &MatchedLadderModel::buyCount);
}

void MatchesLadderLayer::onBuyCountCb(MatchedLadderModel& model) {
  // A negative number from the model stands for no value, and the old one is raised by 1: -1 with
  // 2 before gives 3, while 5 gives 5.
  const auto now = [](int loaded, int before) { return loaded < 0 ? before + 1 : loaded; };
  info_.setMatchCount(now(model.getMatchCount(), info_.getMatchCount()));
  info_.setBuyCount(now(model.getBuyCount(), info_.getBuyCount()));
  showCount();
  CommonTip::show(texts::ladder("buy_tip3"));
}

void MatchesLadderLayer::startMatch() { startLadderMatch(this, {this, &MatchesLadderLayer::matchCb}); }

void MatchesLadderLayer::matchCb() {
  // The count is lowered here without asking for the main info again.
  info_.setMatchCount(info_.getMatchCount() - 1);
  showCount();
}

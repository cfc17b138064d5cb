/*
 * Pages through up to four contests with their leading three candidates, rolls the latest votes
 * below, and opens the pops for votes, seals and awards. requestEnter asks for one contest, and
 * enterCb files the answer under requested_, because the player may have turned to another page
 * (current_) meanwhile. The stage, the seals and the list of contests are shared by the pages. A
 * page whose loaded flag is down is requested when it is shown; the flag drops after an update
 * from a pop, at the regular refresh, at the end of the claims and when the contests change.
 */
#include "Scenes/Games/AllWayAlong/AllWayAlongLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/PageArrows.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Games/AllWayAlong/AWAAwardPop.h"
#include "Scenes/Games/AllWayAlong/AWAGetSealPop.h"
#include "Scenes/Games/AllWayAlong/AWAMyVotePop.h"
#include "Scenes/Games/AllWayAlong/AWAVotePop.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

constexpr Vec kTimePlace{320, 888};
constexpr Color kAmber{255, 165, 0};
constexpr int kLines = 5;  // number of visible votes

// Makes the layer when it is asked for by name; the number passed in is not used.
const Door wayAlongDoor{"AllWayAlongLayer", [](int) { return make<AllWayAlongLayer>(); }};

}  // namespace

bool AllWayAlongLayer::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -1);
  addForm();
  const float arrowY = LayoutHelp::getInstance()->getMidLayoutTop() - 300;
  arrows_ = add(make<PageArrows>(*pages_, Vec{35, arrowY}, Vec{width() - 35, arrowY}));
  // The arrows and the pages stay hidden until the first successful response.
  arrows_->setVisible(false);
  addButtons();
  addBarStrip(*this);
  seals_ = addText(*this, "", {2, barLineY()}, {.color = kAmber});
  seals_->setName("seals");
  addBackBar(*this, 1);
  return true;
}

void AllWayAlongLayer::addForm() {
  form_ = addLayout("AllWayAlong.json", {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop()}, {0.5f, 1});
  form_->get<ImageView>("img_light")->load("ad_sign_light2.png");
  form_->add(make<ImageView>("cr_time_bg.png"), kTimePlace)->setScale(1.7f, 0.8f);
  time_ = addText<TextView>(*form_, "", kTimePlace, {.color = kAmber, .anchor = 0.5f});
  time_->setName("time");
  timer_ = form_->addNode(make<CommonTimer>(), kTimePlace.x, kTimePlace.y);
  timer_->setName("countdown");
  timer_->setColor(kAmber);
  timer_->setTimeFontSize(20);
  timer_->setCustomFormat(texts::allWayAlong("lingqu_time"), CommonTimer::Days);
  timer_->thenAsk({this, &AllWayAlongLayer::timerCb});
  pages_ = form_->get<PageView>("pageView");
  for (int i = 0; i < kPages; ++i) pages_->addPage(loadLayout("AWATopItem.json"));
  pages_->onTurn(this, &AllWayAlongLayer::pageScrollCallback);
  pages_->setVisible(false);
  dots_ = form_->addNode(make<CommonTabItem>(), 320, pages_->position().y - 4, 5);
  empty_ = form_->get<TextView>("lab_empty");

  // The layout's list only marks the place for the ticker.
  Widget& place = *form_->get("listView");
  place.setVisible(false);
  ticker_ = form_->add(make<Ticker>(Size{400, 160}, TickerKind{.lines = kLines, .wait = 2, .rollSeconds = 1},
                                    Ticker::Fill(this, &AllWayAlongLayer::showMessage)),
                       Vec{place.box().x, place.box().y});
  // The place for a full set of lines, from which updateMessages works out the shift.
  tickerY_ = ticker_->position().y;
}

void AllWayAlongLayer::addButtons() {
  constexpr int kOverForm = 5;
  form_->get("btn_vote")->onTap(this, &AllWayAlongLayer::vote);
  form_->get("btn_my_vote")->onTap(this, &AllWayAlongLayer::showMyVotes);
  Widget* seals = form_->get("btn_seal");
  seals->onTap(this, &AllWayAlongLayer::earnSeals);
  sealTip_ = seals->addNode(make<TipItem>(3), 120, 48, 2);
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), 580,
                    LayoutHelp::getInstance()->getMidLayoutTop() - 40);
  rules->setName("rules");
  rules->onTap(this, &AllWayAlongLayer::ruleCallback);
  add(GmControl::createTextButton("footballContest", {this, &AllWayAlongLayer::footballContestClick}),
      Vec{320, barButtonY()}, kOverForm);
  auto* awards = add(GmControl::createImageButton("btn_text_jl.png", {this, &AllWayAlongLayer::awardClick}),
                     Vec{560, barButtonY()}, kOverForm);
  awards->setName("awards");
  awardTip_ = awards->add(make<TipItem>(3), Vec{140, 65}, 2);
}

void AllWayAlongLayer::onEnter() {
  constexpr float kRefresh = 120;
  SubLayer::onEnter();
  // The pops post kUpdate after a vote or a claim.
  observe(kUpdate, &AllWayAlongLayer::refresh);
  // Drops the data of all pages, but requests only the visible one; the others follow when they
  // are turned to.
  scheduleUntilExit(kRefresh, &AllWayAlongLayer::refreshAll);
  // On the first entry the id is still 0, which asks for the first contest.
  requestEnter(contests_[current_].contest);
}

// ---- data from the server

void AllWayAlongLayer::requestEnter(int contest) {
  // requested_ changes only if the request was sent, so that the answer to an earlier one is still
  // filed under its own page.
  if (request_.send(this, &AllWayAlongLayer::enterCb, &AllWayAlongModel::getMainInfo, contest))
    requested_ = contest == 0 ? 0 : current_;  // 0 stands for the first contest
}

// Called when the time for claims is over. The server may have other contests then.
void AllWayAlongLayer::timerCb() {
  for (Page& page : contests_) page.loaded = false;
  requestEnter(0);
}

void AllWayAlongLayer::refresh() {
  contests_[current_].loaded = false;
  // An id of 0 would bring the first contest instead of this page, so a page without a contest
  // requests nothing.
  if (const int contest = contests_[current_].contest; contest != 0) requestEnter(contest);
}

void AllWayAlongLayer::refreshAll() {
  for (Page& page : contests_) page.loaded = false;
  refresh();
}

void AllWayAlongLayer::enterCb(AllWayAlongModel& model) {
  constexpr int kEventsClosed = 4259;
  // Has to come before the failure check, which returns: from here on isClosed() is true.
  if (model.getCode() == kEventsClosed) user().setAllWayAlongStatus(0);
  if (CommonTip::showFailure(model)) return;
  sealNum_ = model.getSealNum();
  stage_ = model.getStage();
  activityTime_ = model.getActivityTime();
  // Has to come before the loaded flag is set below, since takeContests may clear the flags of all
  // pages.
  takeContests(model.openDic);
  contests_[requested_].messages = model.infoDic;
  contests_[requested_].loaded = true;
  // The ranks are drawn at once and not stored, unlike the messages.
  updatePage(requested_, model.rankDic);
  pages_->setVisible(true);
  arrows_->setVisible(true);
  showPosition();
  updateMessages();
  updateSealAndTime();
  sealTip_->setShown(model.getSealStatus() == 1);
  awardTip_->setShown(model.getAwardStatus() == 1);
  // The player has turned the page since the request.
  if (requested_ != current_ && !contests_[current_].loaded) refresh();
}

void AllWayAlongLayer::takeContests(const Dictionary<OpenVo>& contests) {
  openDic_ = contests;
  bool changed = false;
  for (int place = 0; place < kPages; ++place) {
    const OpenVo* contest = openDic_.at(place);
    const int id = contest ? contest->getId() : 0;
    // Going from 0 to an id is the first fill and doesn't count as a change. If 3 becomes 4, or 0,
    // the messages and ranks may belong to another contest, so all pages have to be loaded again.
    changed |= contests_[place].contest != 0 && contests_[place].contest != id;
    contests_[place].contest = id;
    if (!contest) continue;
    ImageView& top = *pages_->page(place)->get<ImageView>("imgBg");
    top.load(formatted("awa_topBg%d.png", contest->getIcon()));
    top.get<ImageView>("img_title")->load(formatted("awa_title%d.png", contest->getIcon()));
  }
  if (!changed) return;
  for (Page& page : contests_) page.loaded = false;
}

void AllWayAlongLayer::updatePage(int place, const Dictionary<RankVo>& ranks) {
  const OpenVo* contest = openDic_.at(place);
  // A missing contest is shown like one that has not started.
  const bool open = contest && contest->getStartStatus() == OpenVo::kStarted;
  Widget& top = *pages_->page(place)->get("imgBg");
  for (const char* part : {"img_line1", "img_line2", "rank1", "rank2", "rank3"}) top.get(part)->setVisible(open);
  top.get("lab_not_open")->setVisible(!open);
  for (int i = 0; open && i < 3; ++i)
    if (const RankVo* rank = ranks.at(i)) updateRank(*top.get(formatted("rank%d", i + 1)), *rank, i + 1);
}

void AllWayAlongLayer::updateRank(Widget& place, const RankVo& rank, int number) {
  auto* light = place.get<ImageView>("img_headBg");
  light->load("headlight7.png");
  // Only the head of a player gets the light, a flag goes without.
  light->setVisible(isPlayerIcon(rank.getFlagIcon()));
  showCandidate(*place.get<ImageView>("img_head"), rank.getFlagIcon(), 0.9f, 0.8f);
  place.get<ImageView>("img_rank")->load(formatted("ad_num%d.png", number));
  place.get<TextView>("lab_name")->setText(rank.getFlagName());
  place.get<TextView>("lab_num")->setText(texts::allWayAlong("ticket", rank.getVote()));
}

void AllWayAlongLayer::updateMessages() {
  const bool voting = stage_ == AllWayAlongModel::kVoting;
  // Outside the voting the count is 0, so the ticker stays empty even if messages are stored.
  const int count = voting ? contests_[current_].messages.count() : 0;
  ticker_->setCount(static_cast<size_t>(count));
  // A line is 160 / 5 = 32 high, and each missing one shifts the ticker by half of that: 2
  // messages give 3 * 16 = 48, and 5 or more give 0.
  ticker_->setY(tickerY_ - 16 * static_cast<float>(std::max(0, kLines - count)));  // fewer lines are centred
  empty_->setVisible(count == 0);
  empty_->setText(texts::allWayAlong(voting ? "vote_des1" : "vote_des2"));
}

void AllWayAlongLayer::showMessage(Widget& line, size_t index) {
  const InfoVo* message = contests_[current_].messages.at(static_cast<int>(index));
  if (!message) return;
  const std::string who =
      nameOnPhones(message->getTeamName(), message->getChannel(), message->getServerNo(), texts::allWayAlong);
  constexpr float kNameRoom = 220;
  // Only the club's name is fitted to the room; the words with the candidate's name are added
  // after that.
  const auto* text = addText<TextView>(
      line, oneLine(who, 20, kNameRoom) + texts::allWayAlong("touPiaoDes", message->getDesName()), {2, 18});
  addText<TextView>(line, texts::allWayAlong("ticket", message->getVote()), behind(*text, 2),
                    {.color = colors::yellow});
}

void AllWayAlongLayer::updateSealAndTime() {
  seals_->setText(texts::allWayAlong("yingzhanCount", sealNum_));
  // From 0 up, the stage is itself the time left for claims.
  const bool claiming = stage_ >= 0;
  timer_->setVisible(claiming);
  if (claiming) {
    timer_->setLeftTime(stage_);
    // The countdown stands in the same place, so the text has to go.
    time_->setText("");
  } else {
    timer_->reset();
  }
  if (stage_ == AllWayAlongModel::kVoting) time_->setText(activityTime_);
  if (stage_ == AllWayAlongModel::kSettling) time_->setText(texts::allWayAlong("wait_for_settlement"));
}

// ---- the pages

void AllWayAlongLayer::showPosition() {
  arrows_->refresh();
  dots_->refreshTab(kPages, current_);
}

void AllWayAlongLayer::pageScrollCallback() {
  if (isClosed()) return;
  current_ = pages_->current();
  showPosition();
  updateMessages();
  // A page that is already loaded is shown from contests_ without a request.
  if (!contests_[current_].loaded) refresh();
}

// ---- buttons

bool AllWayAlongLayer::isClosed() const { return user().getAllWayAlongStatus() == 0; }

// True means that a tip with the reason has been shown, so the caller just returns. The closed
// event comes first, since stage_ may still hold the value of an earlier response.
bool AllWayAlongLayer::isVotingOver() const {
  if (isClosed()) return CommonTip::show(texts::allWayAlong("vote_not_open")), true;
  if (stage_ != AllWayAlongModel::kVoting) return CommonTip::show(texts::allWayAlong("vote_finish")), true;
  return false;
}

void AllWayAlongLayer::vote() {
  if (isVotingOver()) return;
  const OpenVo* contest = openDic_.at(current_);
  // The event can be open while this contest has not started; its page can be turned to, but takes
  // no votes.
  if (!contest || contest->getStartStatus() != OpenVo::kStarted)
    return void(CommonTip::show(texts::allWayAlong("vote_not_open")));
  Pop::show<AWAVotePop>(contest->getId());
}

void AllWayAlongLayer::showMyVotes() {
  // Unlike vote and earnSeals, this doesn't check the stage: a club can look at its votes after
  // the voting.
  if (isClosed()) return void(CommonTip::show(texts::allWayAlong("vote_not_open")));
  Pop::show<AWAMyVotePop>();
}

void AllWayAlongLayer::earnSeals() {
  if (!isVotingOver()) Pop::show<AWAGetSealPop>();
}

void AllWayAlongLayer::awardClick() {
  // The stage is not checked, as awards are also claimed once the voting is over.
  if (isClosed()) return void(CommonTip::show(texts::allWayAlong("vote_not_open")));
  Pop::show<AWAAwardPop>();
}

void AllWayAlongLayer::ruleCallback() {
  constexpr int kWayRule = 75;
  CommonRulePop::show(kWayRule);
}

void AllWayAlongLayer::footballContestClick() { openScreen("ActivityLotteryLayer", 0, true); }

/*
 * Shows one room of the fuzion and keeps it in step with the server. Entering the screen requests
 * the room, and a repeating poll follows. Both answers go through take(), which stores the room in
 * house_, opens or refreshes the waiting page or the match page, and then lets timerLogic() choose
 * the caption, countdown, button and pops for the stage. Events named after the two pops lead to
 * matchPopCb() and entryPopCb(), and willExit_ decides whether the first of them leaves the screen
 * or requests the room again.
 */
#include "Scenes/Countries/Fuzion/CsFuzionMatchLayer.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Countries/Fuzion/CsFuRankPop.h"
#include "Scenes/Countries/Fuzion/CsFuzionInfo.h"
#include "Scenes/Countries/Fuzion/CsFuzionMatchView.h"
#include "Scenes/Countries/Fuzion/CsFuzionPops.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kMatchRules = 122, kTopRoom = 4;
constexpr Color kStageColor{255, 255, 0};

// Relies on the stages from First to Final being numbered without another house type between them.
bool isPlaying(const FuzionHouseVo& house) {
  return house.getHouseType() >= FuzionHouseVo::First && house.getHouseType() <= FuzionHouseVo::Final;
}

// Returns a text such as "until the semi-final".
std::string comingStage(const FuzionHouseVo& house) {
  const int next = house.getNextMatchGroup();
  switch (house.getHouseType()) {
    case FuzionHouseVo::First:
      return texts::cseurocup("fuzionMatch16", next);
    case FuzionHouseVo::Second:
      // The group number selects the text: group 5 gives "fuzionMatch26". Groups outside 4 to 6
      // have no text here, so the countdown then ends without a stage.
      return next >= 4 && next <= 6 ? texts::cseurocup(formatted("fuzionMatch%d", 21 + next)) : "";
    default:
      return texts::cseurocup("fuzionMatch28");
  }
}

}  // namespace

// The pops are held by weak references that may be empty by now, so each is tested before it is
// closed.
CsFuzionMatchLayer::~CsFuzionMatchLayer() {
  if (entryPop_) entryPop_->close();
  if (matchPop_) matchPop_->close();
}

// Builds the parts that outlast a change of page. They get a higher z than the pages, which
// openPage() adds and removes later.
bool CsFuzionMatchLayer::init() {
  constexpr int kOverPages = 2;
  constexpr Vec kStage{320, 105}, kBelowInspire{0, -15};
  add(make<Sprite>("cseu_bkg2.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &CsFuzionMatchLayer::gzBtnCallback}),
      Vec{width() / 2 + 259, height() - 79}, kOverPages)
      ->setName("rules");
  add(make<ImageView>("cseu_fuz_img3.png"), kStage, kOverPages);
  countdown_ = add(make<CommonTimer>(), kStage, kOverPages + 1);
  countdown_->setColor(kStageColor);
  countdown_->onRunOut({this, &CsFuzionMatchLayer::timerCb});
  countdown_->setVisible(false);
  caption_ = add(make<TextView>("", 20.0f, kStageColor), kStage, kOverPages + 1);
  caption_->setName("stage");

  inspire_ =
      add(make<Button>("cseu_fuz_btn2_1t.png", "cseu_fuz_btn2_2t.png", "cseu_fuz_btn2_3t.png"), 320, barButtonY());
  inspire_->setName("inspire");
  inspire_->onTap(this, &CsFuzionMatchLayer::guwuBtnCallback);
  price_ = inspire_->addNode(make<LabelCoin>("", 20.0f, Currency::Diamond), kBelowInspire.x, kBelowInspire.y);
  price_->setColor(colors::white);
  free_ = inspire_->add(make<TextView>(texts::cseurocup("fuzionMatch32"), 20.0f), kBelowInspire);
  // Needs free_ and price_ as well as the button, so it has to come after all three have been
  // created.
  offerInspire(false);
  inspires_ = addText<TextView>(*this, "", {5, 105});
  inspires_->setZ(kOverPages + 1);
  inspires_->setName("free inspires");
  // Stays hidden until updateMatchPage() runs for the first time.
  inspires_->setVisible(false);
  return true;
}

void CsFuzionMatchLayer::onEnter() {
  SubLayer::onEnter();
  observe("CsFuzionMatchPop", &CsFuzionMatchLayer::matchPopCb);
  observe("CsFuzionEntryPop", &CsFuzionMatchLayer::entryPopCb);
  active_ = true;
  requestInfo();
}

void CsFuzionMatchLayer::onExit() {
  endWaitPolling();
  unschedule(&CsFuzionMatchLayer::updateTimer);
  active_ = false;
  SubLayer::onExit();
}

// ---- the state of the room

void CsFuzionMatchLayer::requestInfo() {
  request_.send(this, &CsFuzionMatchLayer::infoCb, &CsFuzionModel::enterRoom, houseId_, true);
}

// A failed answer also starts the polling, so the room is simply tried again. Only a room that is
// over gets no polling.
void CsFuzionMatchLayer::infoCb(CsFuzionModel& model) {
  take(model);
  if (model.getCode() != CsFuzionModel::kRoomIsOver) startWaitPolling();
}

void CsFuzionMatchLayer::requestWaitPolling() {
  polling_.send(this, &CsFuzionMatchLayer::waitPollingCb, &CsFuzionModel::enterRoom, houseId_, false);
}

void CsFuzionMatchLayer::startWaitPolling() {
  constexpr float kPollingTime = 7.7f;
  endWaitPolling();
  polling_.drop();  // its response would be older than the data on the screen
  schedule(&CsFuzionMatchLayer::requestWaitPolling, kPollingTime);
}

// Takes over an answer about the room, whether requested or polled. After a failure house_ and the
// page stay as they were.
void CsFuzionMatchLayer::take(CsFuzionModel& model) {
  if (model.getCode() == CsFuzionModel::kRoomIsOver) return end();
  if (CommonTip::showFailure(model)) return;
  // Compares the old clubs with the new ones, so it must run before house_ is replaced. There is
  // no news_ on the match page.
  if (news_) news_->updateInfo(house_.waitDic, model.house.waitDic);
  house_ = model.house;
  // The page comes before timerLogic(), which uses news_ or bracket_ of the page that fits the
  // house type.
  openPage(house_.getHouseType() == House::Waiting ? WaitPage : MatchPage);
  timerLogic();
  updateGuwuCount();
}

void CsFuzionMatchLayer::end() {
  constexpr int kSeconds = 10;
  // One pop at a time: a repeated answer that the room is over must not open a second one.
  if (matchPop_) return;
  endWaitPolling();
  willExit_ = true;
  matchPop_ = Weak<CsFuzionMatchPop>(Pop::show<CsFuzionMatchPop>(kSeconds, CsFuzionMatchPop::Final));
}

void CsFuzionMatchLayer::matchPopCb() {
  matchPop_ = {};
  // Reads the flag and resets it in one step, so that it counts for this pop only. Without
  // leaving, requestInfo() brings the next stage and infoCb() starts the polling that closeStage()
  // has ended.
  if (std::exchange(willExit_, false))
    LayerController::getInstance()->popSubLayer();
  else
    requestInfo();
}

// Serves as the callback of the pop's event and is also called directly to close the pop. Without
// an open pop it does nothing.
void CsFuzionMatchLayer::entryPopCb() {
  if (entryPop_) entryPop_->close();
  entryPop_ = {};
}

// ---- the pages

void CsFuzionMatchLayer::openPage(Page page) {
  if (page != shown_) {
    if (page_) page_->remove();
    page_ = add(make<Panel>(width(), height()));
    shown_ = page;
    // These pointers lead into the removed page. They are cleared before the new page is built,
    // which sets only its own ones, so a null news_ also tells take() that the waiting page is
    // gone.
    places_.clear();
    startTime_ = nullptr;
    news_ = nullptr;
    bracket_ = nullptr;
    inspired_ = nullptr;
    addPageParts();
    page == WaitPage ? createWaitPage() : createMatchPage();
  }
  page == WaitPage ? updateWaitPage() : updateMatchPage();
}

void CsFuzionMatchLayer::addPageParts() {
  // The title depends on the type of the room, and its height on shown_, which openPage()
  // therefore sets before this call.
  page_->add(make<PictureTextView>(texts::cseurocup(formatted("fuzionMatch%d", type_)), "cseu_font2.fnt"), 320,
             height() - (shown_ == WaitPage ? 70 : 75));
  auto* ranks = page_->add(make<Button>("csfu_rank_1t.png", "csfu_rank_2t.png"), width() / 2 - 259, height() - 79);
  ranks->setName("ranks");
  ranks->onTap(this, &CsFuzionMatchLayer::bangBtnCallback);
}

void CsFuzionMatchLayer::createWaitPage() {
  constexpr int kPlaces = 8;
  startTime_ = page_->add(make<TextView>("", 20.0f, Color{255, 210, 0}), 320, height() - 120);
  for (int place = 0; place < kPlaces; ++place) {
    // Two columns, filled row by row. The division is done in integers before the cast: index 5 is
    // in the right column and in row 2, at height() - 476.
    places_.push_back(page_->add(loadLayout("fuzionPlace.json"), place % 2 ? 464 : 176,
                                 height() - 204 - 136 * static_cast<float>(place / 2)));
    places_.back()->setName(formatted("place %d", place + 1));
  }
  news_ = page_->add(make<CsFuzionWaitInfo>(), 320, 198);
}

void CsFuzionMatchLayer::updateWaitPage() {
  startTime_->setText(house_.getStartTime());
  // Places are numbered from 1, and numbers without a widget are skipped. A place that is missing
  // from waitDic keeps what it shows.
  for (auto [place, club] : house_.waitDic)
    if (place >= 1 && place <= static_cast<long long>(places_.size()))
      updateWaitItem(*places_[static_cast<size_t>(place - 1)], club);
}

void CsFuzionMatchLayer::updateWaitItem(Widget& place, const CseuWaitVo& club) const {
  as<ImageView>(&place)->load("cseu_fuz_img1.png");
  place.get<ImageView>("flag")->load(AuditUtil::getInstance()->getCountryImage(club.getIcon(), "zx_un.png"));
  auto *server = place.get<TextView>("server"), *name = place.get<TextView>("club");
  // The first character of the mark is cut off. A club without a valid server id gets "S0"
  // instead.
  server->setText(club.getSid() < 1 ? "S0" : serverMark(club.getChannel(), club.getSid()).substr(1));
  putName(*name, club.getTeamName());
  if (club.getUid() == user().getUid())
    for (TextView* text : {server, name}) text->setColor({0, 255, 255});
  for (const char* part : {"flag", "server", "club"}) place.get(part)->setVisible(true);
  place.get("waiting")->setVisible(false);
}

void CsFuzionMatchLayer::createMatchPage() {
  bracket_ = page_->add(make<CsFuzionMatchView>(), size().middle() + Vec{0, -10});
  inspired_ = page_->add(make<CsFuzionInspireInfo>(), width() / 2, height() - 120);
}

void CsFuzionMatchLayer::updateMatchPage() {
  bracket_->updateData(house_.matchOneDic, house_.matchTwoDic, house_.finalMatchDic);
  inspires_->setVisible(true);
  inspired_->addInfo(house_.nameDic);
}

// ---- what happens in each stage

void CsFuzionMatchLayer::timerLogic() {
  startMatch();
  const int status = house_.getMatchGroupStatus();
  if (house_.getHouseType() == House::Waiting) {
    offerInspire(false);
    showCaption(texts::cseurocup(status == House::Running ? "fuzionMatch20" : "fuzionMatch21"));
    if (status == House::Running) news_->updateTime(house_.getRemainTime());
  } else if (isPlaying(house_)) {
    if (status == House::Running)
      showRunning();
    else if (status == House::Over)
      showOver();
    else
      showBefore();
  }
}

// Starts the club's match once, since the server may send its id again after it was played.
void CsFuzionMatchLayer::startMatch() {
  const int id = house_.getMatchId();
  if (house_.getIsHouse() < 1 || id < 1 || id == startedMatch_) return;
  // Remembered before the start, so that a further answer with the same id returns above.
  // startMatchCb() sets it back to 0 after a failure, which lets the same id pass again.
  startedMatch_ = id;
  entryPopCb();
  endWaitPolling();
  active_ = false;
  startCSEUFinalPvpMatch(this, id, {this, &CsFuzionMatchLayer::startMatchCb});
}

// If the match could not begin, the next response about the room starts it again.
void CsFuzionMatchLayer::startMatchCb(MatchViewModel& match) {
  // Asks once for the room after a good start. active_ stays false, and onEnter() sets it again.
  if (match.getCode() == code::kSuccess) return requestWaitPolling();
  startedMatch_ = 0;
  active_ = true;
  startWaitPolling();
}

// Called for each answer while the matches run, and by timerCb() when the countdown ends first.
// The entry pop opens only for a club of this room and while no other entry pop is open.
void CsFuzionMatchLayer::showRunning() {
  offerInspire(false);
  dots_ = 0;
  updateTimer();
  // Removes the timer of an earlier call, so that the dots start afresh at a steady pace.
  unschedule(&CsFuzionMatchLayer::updateTimer);
  schedule(&CsFuzionMatchLayer::updateTimer, 0.5f);
  if (!entryPop_ && active_ && house_.getIsHouse() >= 1)
    entryPop_ = Weak<CsFuzionEntryPop>(Pop::show<CsFuzionEntryPop>());
}

// Stops itself as soon as the stage is no longer running, so the other stages need not end it.
void CsFuzionMatchLayer::updateTimer() {
  constexpr int kMostDots = 4;
  if (!isPlaying(house_) || house_.getMatchGroupStatus() != House::Running)
    return unschedule(&CsFuzionMatchLayer::updateTimer);
  // The dots go from one to four and start over: dots_ at 0 gives one, at 3 four, and at 4 one
  // again.
  showCaption(texts::cseurocup("fuzionMatch22") + std::string(static_cast<size_t>(dots_++ % kMostDots + 1), '.'));
}

void CsFuzionMatchLayer::showBefore() {
  offerInspire(house_.getIsHouse() >= 1);
  showCountdown(texts::cseurocup("fuzionMatch13") + comingStage(house_));
}

void CsFuzionMatchLayer::showOver() {
  // Polls are 7.7 seconds apart, so with prompt answers at least one falls into these nine
  // seconds: after one at 10 seconds the next comes at about 2.
  constexpr int kFarewell = 9;  // the farewell appears this many seconds before the end
  offerInspire(false);
  const int seconds = house_.getRemainTime();
  if (house_.getHouseType() != House::Final) {
    const bool first = house_.getHouseType() == House::First;
    showCaption(texts::cseurocup(first ? "fuzionMatch23" : "fuzionMatch24"));
    if (seconds > 0) closeStage(false);
  } else if (type_ == kTopRoom) {
    showCaption("");
  } else {
    showCountdown(texts::cseurocup("fuzionMatch15"));
    if (seconds > 0) entryPopCb();
    if (seconds > 0 && seconds <= kFarewell) closeStage(true);
  }
}

// Opens the pop that ends a stage, unless one is open or pops are not allowed. The entry pop is
// closed in either case.
void CsFuzionMatchLayer::closeStage(bool leaves) {
  if (!matchPop_ && active_) {
    endWaitPolling();
    // The update of the page has just called enableWinPanel() for the final, so turning the panel
    // off has to come after it. bracket_ exists here because a stage is only closed on the match
    // page.
    if (leaves) bracket_->enableWinPanel(false);
    willExit_ = leaves;
    matchPop_ = Weak<CsFuzionMatchPop>(Pop::show<CsFuzionMatchPop>(
        house_.getRemainTime(), static_cast<CsFuzionMatchPop::Stage>(house_.getHouseType())));
  }
  entryPopCb();
}

void CsFuzionMatchLayer::showCaption(const std::string& text) {
  countdown_->setVisible(false);
  caption_->setVisible(true);
  caption_->setText(text);
}

void CsFuzionMatchLayer::showCountdown(const std::string& format) {
  caption_->setVisible(false);
  countdown_->setVisible(true);
  // Without time left the countdown is shown with the format and time it had before.
  if (house_.getRemainTime() < 1) return;
  countdown_->setCustomFormat(format, CommonTimer::MinutesSeconds);
  countdown_->setLeftTime(house_.getRemainTime());
}

// When the countdown ends, the matches begin even before the next response.
void CsFuzionMatchLayer::timerCb() {
  if (!isPlaying(house_) || house_.getMatchGroupStatus() != House::Before) return;
  house_.setMatchGroupStatus(House::Running);
  showRunning();
}

// ---- inspiring the team

void CsFuzionMatchLayer::offerInspire(bool offered) {
  inspire_->setVisible(offered);
  inspire_->setEnabled(offered);
  const bool free = house_.getInspireCount() >= 1;
  free_->setVisible(free);
  price_->setVisible(!free);
  if (free) return;
  price_->setText(texts::cseurocup("fuzionMatch33", house_.getInspireDiamond()));
  // Depends on the width of the new text, so it follows setText(): a width of 60 gives x = -25.
  price_->setX(5 - price_->width() / 2);
}

void CsFuzionMatchLayer::guwuBtnCallback() {
  // A free inspiration is used without asking. Otherwise the question names the price and is given
  // the time left on the countdown, if there is any.
  if (house_.getInspireCount() > 0) return requestGuwu();
  auto* question = CsCommonPop::show({}, texts::cseurocup("fuzionMatch18", house_.getInspireDiamond()),
                                     {this, &CsFuzionMatchLayer::requestGuwu});
  if (const long long left = countdown_->leftTime(); question && left > 0) question->endsIn(left);
}

void CsFuzionMatchLayer::requestGuwu() {
  request_.send(this, &CsFuzionMatchLayer::guwuCb, &CsFuzionModel::guwu, house_.getNextMatchGroup());
}

void CsFuzionMatchLayer::guwuCb(CsFuzionModel& model) {
  if (model.getCode() == CsFuzionModel::kRoomIsOver) return end();
  if (CommonTip::showFailure(model)) return;
  if (polling_.waiting()) {  // its response may lack this inspiration
    // Otherwise take() could put the old count back into house_. A fresh poll replaces the dropped
    // one.
    polling_.drop();
    requestWaitPolling();
  }
  house_.setInspireCount(model.getCount());
  // Keeps the button as visible as it was and only switches between free and price for the new
  // count.
  offerInspire(inspire_->isVisible());
  updateGuwuCount();
  CommonTip::show(texts::cseurocup("waitinfo5"));
}

void CsFuzionMatchLayer::updateGuwuCount() {
  inspires_->setText(texts::cseurocup("waitinfo4", std::max(house_.getInspireCount(), 0)));
}

void CsFuzionMatchLayer::gzBtnCallback() { ActivityPop::show(kMatchRules); }
void CsFuzionMatchLayer::bangBtnCallback() { Pop::show<CsFuRankPop>(); }

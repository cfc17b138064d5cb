/*
 * Runs the pick as a view of the server's state, with a local timer between the responses.
 * onEnter() starts requestEnter(), which repeats until enterCb() has the pool. From then on
 * takeStep() copies each polled match into match_, where the display methods find turn and side.
 * updateTime() ticks each second and decides when to poll. A choice is sent to the server, and
 * choosePlayerCb() then polls for the new state. When pickIsOver() returns true, its callers
 * return at once, because the screen has been closed or replaced.
 */
#include "Scenes/Leagues/Qualifying/QualifyingPlayerLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Leagues/Qualifying/QualifyingLineupLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Util/Team/UserData.h"

namespace {

constexpr qualifying::SideWidgets kOwnWidgets{"icon1", "name1", "dan1", "star1", "star_num1"},
    kOtherWidgets{"icon2", "name2", "dan2", "star2", "star_num2"};
// These parts of the tip are visible during the opponent's turn; in the player's own turn
// setTimeLab() writes to the pick panel instead.
constexpr const char* kOpponentsClock[] = {"clock_0", "lab_time1_0", "lab_time2_0", "lab_time3_0"};

// Shows a number between two labels. The layouts have either a text or a row of digits for it.
void putNumber(Widget& before, Widget& number, Widget& after, int value) {
  // The value goes in before the labels are chained, because the last label's place depends on the
  // number's width.
  if (auto* text = dynamic_cast<TextTarget*>(&number)) text->setText(std::to_string(value));
  qualifying::chain(before, number, after);
}

}  // namespace

bool QualifyingPlayerLayer::init() {
  add(make<Sprite>("rl_bkg.jpg"), size().middle(), -2);
  add(GmControl::createTitle("dyxz"), width() / 2, top() + 34);
  auto* bar = addBackBar(*this);
  qualifying::relabel(*bar, "btn_text_tp.png");

  root_ = addSheetWith(*this, "QualifyPlayerLayer.json", {width() / 2, top()}, {.foot = 80});
  tip_ = root_->get("tipPanel");
  pickPanel_ = root_->get("bg1");
  squadPanel_ = root_->get("bg3");
  pickPanel_->setX(320);
  squadPanel_->setX(320);
  for (Widget* unknownYet : {tip_, pickPanel_, squadPanel_, root_->get("bg2")}) unknownYet->setVisible(false);
  squadCards_ = squadPanel_->get("panel2")->addNode(make<Node>());
  board_ = make<PickBoard>(*root_->get("panel1"), *pickPanel_);
  board_->onConfirm = {this, &QualifyingPlayerLayer::requestChoosePlayer};
  return true;
}

void QualifyingPlayerLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void QualifyingPlayerLayer::onExit() {
  // This ends both the repeated requestEnter() and updateTime(), whichever is running.
  unscheduleAll();
  request_.drop();
  poll_.drop();
  // The question calls back into this screen, so it must not outlast it.
  if (escapePop_) escapePop_->close();
  SubLayer::onExit();
}

// ---- the display

int QualifyingPlayerLayer::picksNow() const {
  // The second argument tells whether the side on turn is the one that began. If the opponent
  // began and is on turn, both comparisons are false, and their equality gives true.
  return PickBoard::picksInTurn(match_.getTurn(), (match_.getMyFirst() == 1) == isMyTurn());
}

void QualifyingPlayerLayer::updateVsInfo() {
  Widget& clubs = *root_->get("bg2");
  QualifyingInfoVo own = qualifying::ownSide(match_);
  // The icon replaces the club set by ownSide(), and showSide() loads the picture from it.
  own.setClub(user().teamInfo.getIcon());
  qualifying::showSide(clubs, kOwnWidgets, own);
  qualifying::showSide(clubs, kOtherWidgets, qualifying::otherSide(match_));
  clubs.setVisible(true);
}

void QualifyingPlayerLayer::takeStep(const QualifyingPollingVo& match) {
  // This comparison needs the old match_, so it comes before the assignment. A poll within the
  // same turn leaves the tip's progress alone.
  if (match.getTurn() != match_.getTurn()) {
    tipSeconds_ = 0;
    tipDone_ = false;
  }
  // The assignment comes before the display calls, since isMyTurn() and picksNow() read match_.
  match_ = match;
  countdown_ = match.getRemainTime();
  sincePoll_ = 0;
  const std::vector<int> picked = qualifying::picks(match.getMyPlayerIds());
  board_->markPicked(picked, qualifying::picks(match.getOppositionsPlayersIds()));
  // A full squad counts as chosen, so no further pick is offered and polling goes on even in the
  // player's own turn. With fewer players the flag falls back to false, and the board offers the
  // turn again.
  chosen_ = picked.size() == QualifyingSquad::kSize;
  pickPanel_->setVisible(isMyTurn());
  squadPanel_->setVisible(!isMyTurn());
  if (!isMyTurn())
    showMyPlayerPanel(picked);
  else if (!chosen_)
    board_->beginTurn(picksNow());
  showTipPanel();
  setTimeLab();
  // Restarting the timer gives the new remaining time a full second before the next tick.
  unschedule(&QualifyingPlayerLayer::updateTime);
  schedule(&QualifyingPlayerLayer::updateTime, 1);
}

void QualifyingPlayerLayer::showMyPlayerPanel(const std::vector<int>& picked) {
  constexpr int kCardsAcross = 4;
  constexpr float kCardWidth = 75;
  // Equal counts are taken to mean equal picks, so repeated polls don't rebuild the cards and the
  // list.
  if (std::ssize(picked) == squad_.players.count()) return;
  squad_ = QualifyingSquad(picked);
  squadCards_->removeAll();
  for (auto [position, player] : squad_.players) {
    // Positions count from 1, cells from 0. Position 6 has index 5, so it stands in the second
    // column of the second row, at x = 1 * 100 + 48 = 148 and y = 220 - 90 = 130.
    const auto index = position - 1;
    auto* card = squadCards_->add(make<CardSmallItem>(), static_cast<float>(index % kCardsAcross * 100 + 48),
                                  static_cast<float>(220 - index / kCardsAcross * 90));
    card->setConfigData(make<ConfigCardItem>(player), false);
    card->setPositionEnabled(true);
    // The scale brings each card to a width of 75, for instance 0.5 for one that is 150 wide.
    card->setScale(kCardWidth / card->width());
    card->add(squad_.bonusBadge(player.getPlayerId()), 10, 16);
  }
  auto* list = squadPanel_->get<ListView>("listView");
  list->removeAll();
  for (const auto& relation : squad_.relations) {
    Widget* row = list->append(loadLayout("QualifyRelationTip.json"));
    row->get<TextView>("name")->setText(relation->getName());
    // The row carries its relation, from which showRelationTipPop() reads the text.
    row->setUserObject(relation);
    row->onTap(this, &QualifyingPlayerLayer::showRelationTipPop);
  }
}

void QualifyingPlayerLayer::showRelationTipPop(Widget* row) {
  CommonTip::show(as<QualifyingeRelationVo>(row->userObject())->getTips());
}

// The tip is shown during the opponent's turn, and for the first seconds of the player's own turn.
void QualifyingPlayerLayer::showTipPanel() {
  constexpr int kTipSeconds = 2, kLateForTip = 5;
  const int turnSeconds = toInt(texts::match("q_select_time"));
  // The second condition skips the tip when the player arrives late: with turns of 30 seconds, it
  // ends once fewer than 25 are left. tipDone_ then holds until takeStep() sees another turn.
  if (isMyTurn() && (tipSeconds_ >= kTipSeconds || countdown_ < turnSeconds - kLateForTip)) tipDone_ = true;
  const bool picks = isMyTurn() && tipDone_;
  // Board and tip exclude each other: the board opens just when the tip is hidden.
  board_->setOpen(picks);
  tip_->setVisible(!picks);
  tip_->setTouchable(!picks);
  tip_->get("tip1")->setVisible(isMyTurn());
  tip_->get("tip2")->setVisible(!isMyTurn());
  for (const char* name : kOpponentsClock) tip_->get(name)->setVisible(!isMyTurn());
  putNumber(*tip_->get("desc1"), *tip_->get("num"), *tip_->get("desc2"), picksNow());
}

void QualifyingPlayerLayer::setTimeLab() {
  const auto label = [this](int number) -> Widget& {
    return isMyTurn() ? *pickPanel_->get(formatted("lab_time%d", number))
                      : *tip_->get(formatted("lab_time%d_0", number));
  };
  // The remaining time can be below zero when a response arrives, and is then shown as 0.
  putNumber(label(1), label(2), label(3), std::max<int>(countdown_, 0));
}

void QualifyingPlayerLayer::updateTime() {
  // Once the time is up, the board is locked and the server decides what follows. Polls go out at
  // each tick as long as they succeed; after a failure they wait for kPollSeconds, so the failure
  // message isn't repeated every second.
  if (countdown_ < 0) {
    board_->lock();
    if (!hasFailed_ || ++sincePoll_ >= qualifying::kPollSeconds) requestPolling();
    return;
  }
  if (isMyTurn()) ++tipSeconds_;
  showTipPanel();
  setTimeLab();
  // During the player's own turn nothing is polled before the choice, because takeStep() would
  // begin the turn on the board again. The seconds are counted all the same, so a poll may follow
  // soon after chosen_ is set.
  if (++sincePoll_ >= qualifying::kPollSeconds && (!isMyTurn() || chosen_)) requestPolling();
}

// ---- requests

bool QualifyingPlayerLayer::failed(const QualifyingModel& model) {
  if (!CommonTip::showFailure(model)) return false;
  if (model.getCode() == QualifyingModel::kMatchGone) LayerController::getInstance()->popSubLayer();
  return true;
}

// Returns whether the pick has ended, and opens the screen for the present stage. The match may have gone on while the
// game was in the background.
bool QualifyingPlayerLayer::pickIsOver(const QualifyingModel& model) {
  constexpr int kOpponentLeft = 2;
  const QualifyingPollingVo& match = *model.pollingVo;
  LayerController& layers = *LayerController::getInstance();
  // The opponent's leaving is tested before the status, so that the player learns why the screen
  // closes.
  if (match.getEscape() == kOpponentLeft) {
    CommonTip::show(texts::match("q_opp_escape"));
    layers.popSubLayer();
  } else if (match.getMatchSatus() == QualifyingPollingVo::LiningUp) {
    layers.replaceSubLayer(make<QualifyingLineupLayer>(model.pollingVo));
  } else if (match.getMatchSatus() == QualifyingPollingVo::NoMatch) {
    layers.popSubLayer();
  } else {
    // Other statuses are left to the caller; onPollingCb() takes a step just for Picking.
    return false;
  }
  return true;
}

void QualifyingPlayerLayer::requestEnter() {
  schedule(&QualifyingPlayerLayer::requestEnter, qualifying::kPollSeconds);  // repeated until the pool is loaded
  request_.send(this, &QualifyingPlayerLayer::enterCb, &QualifyingModel::getPollingInfo, true);
}

void QualifyingPlayerLayer::enterCb(QualifyingModel& model) {
  // After a failure the timer of requestEnter() keeps running and asks again; if the screen was
  // closed, onExit() stops it.
  if (failed(model) || pickIsOver(model)) return;
  unschedule(&QualifyingPlayerLayer::requestEnter);
  // The board needs its pool before takeStep() marks picks in it. updateVsInfo() comes last,
  // because it reads the match_ that takeStep() stores.
  board_->setPool(qualifying::playerIds(model.pollingVo->getPlayerList()));
  takeStep(*model.pollingVo);
  updateVsInfo();
}

void QualifyingPlayerLayer::requestPolling() {
  poll_.send(this, &QualifyingPlayerLayer::onPollingCb, &QualifyingModel::getPollingInfo, false);
}

void QualifyingPlayerLayer::onPollingCb(QualifyingModel& model) {
  // The count restarts after failures too, which gives updateTime() its pause before the next
  // attempt.
  sincePoll_ = 0;
  hasFailed_ = failed(model);
  if (hasFailed_ || pickIsOver(model)) return;
  const QualifyingPollingVo& match = *model.pollingVo;
  if (match.getMatchSatus() == QualifyingPollingVo::Picking) {
    takeStep(match);
  } else if (!model.getMsg().empty()) {
    CommonTip::show(model.getMsg());
  }
}

void QualifyingPlayerLayer::requestChoosePlayer(int playerA, int playerB) {
  request_.send(this, &QualifyingPlayerLayer::choosePlayerCb, &QualifyingModel::choosePlayer, playerA, playerB);
}

void QualifyingPlayerLayer::choosePlayerCb(QualifyingModel& model) {
  const bool refused = failed(model);
  // In this case failed() has already closed the screen, so no poll may follow.
  if (refused && model.getCode() == QualifyingModel::kMatchGone) return;
  // An accepted choice allows regular polling in the player's own turn; a refused one leaves it
  // suspended, apart from the poll below.
  chosen_ = !refused;
  poll_.drop();  // its response may be older than the choice; after a refusal, the new poll offers the pick again
  requestPolling();
}

void QualifyingPlayerLayer::leftItemCb(Object*) {
  // A second tap while the question is open doesn't stack another one.
  if (escapePop_) return;
  escapePop_ = CsCommonPop::show("", texts::match("q_escape"), {this, &QualifyingPlayerLayer::requestEscape});
}

void QualifyingPlayerLayer::requestEscape() {
  request_.send(this, &QualifyingPlayerLayer::onEscapeCb, &QualifyingModel::getEscape);
}

void QualifyingPlayerLayer::onEscapeCb(QualifyingModel& model) {
  // If the match is gone, failed() closes the screen itself, so this branch must not close it
  // again.
  if (!failed(model)) LayerController::getInstance()->popSubLayer();
}

/*
 * Runs one training slot as a small state machine, in which setState makes every change of state
 * and matches the button, the countdown and the price to it. A training already under way comes in
 * through setTrainInfo, and a coach picked by the user through selectCoachCb. The action button
 * sends a train, speed or finish request according to the state, and the callback of that request
 * moves the slot on. While the slot is on stage, a timer works out the time left once a second.
 */
#include "Scenes/Staff/Coach/CoachUpgreadeItem.h"

#include "Base/Texts.h"
#include "Model/Staff/Coach/CoachUpgreadeModel.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Scenes/Staff/Coach/CoachTrainPop.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

CoachUpgreadeItem::CoachUpgreadeItem(int trainId, int tipIndex, int hallLevel, int openLevel)
    : trainId_(trainId), tipIndex_(tipIndex), opened_(hallLevel >= openLevel) {
  add(loadLayout("coachTrainingSlot.json"));
  get(opened_ ? "locked" : "open")->remove();
  // A locked slot ends here with head_ and cost_ still null. seat turns every coach away while
  // opened_ is false, which keeps later calls off those pointers.
  if (!opened_) {
    get<TextView>("opens")->setText(texts::stadium("coachrecruitopen", openLevel));
    return;
  }
  get("add")->onTap(this, &CoachUpgreadeItem::addImgClicked);
  get("action")->onTap(this, &CoachUpgreadeItem::btnClicked);
  head_ = get("head")->addNode(make<CoachSmallItem>(), -215, 10);
  cost_ = addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond), 210, -55);
  cost_->setName("cost");
  cost_->setColor(colors::white);
  // Id 0 makes seat draw the empty slot, so that the widgets agree with state_ from the start.
  setTrainInfoById(0);
}

CoachUpgreadeItem::~CoachUpgreadeItem() = default;

void CoachUpgreadeItem::onEnter() {
  Panel::onEnter();
  // This timer lasts only until the node exits, so each entry starts it again. The direct call
  // after it corrects the countdown without waiting for the first second.
  scheduleUntilExit(1, &CoachUpgreadeItem::updateTimer);
  updateTimer();
}

// trainCb and collect have to use the same name, or the event set at the start would not be found
// when the coach is collected.
std::string CoachUpgreadeItem::tipName() const { return formatted("coachtime%d", tipIndex_); }

// Puts a coach into the slot, or empties it for id 0. Returns whether the coach is in the slot now.
bool CoachUpgreadeItem::seat(int coachId) {
  if (!opened_) return false;
  if (coachId < 1) {
    coachId_ = 0;
    showCoach(nullptr);
    setState(State::Empty);
    return false;
  }
  // For a coach missing from coachDic the function returns before it has changed anything, so the
  // slot keeps its former coach and state.
  CoachInstanceVo* coach = user().coachDic.at(coachId);
  if (!coach) return false;
  coachId_ = coachId;
  coach->setStatus(kCoachInTraining);
  showCoach(coach);
  return true;
}

// The second lookup cannot give null, because seat returns true only for a coach found in
// coachDic. In the Ready state the time shown stands still: a coach of level 3 needs 2 * 1620 + 60
// = 3300 seconds.
void CoachUpgreadeItem::setTrainInfoById(int coachId) {
  if (seat(coachId)) setState(State::Ready, trainingSeconds(user().coachDic.at(coachId)->getLevel()));
}

void CoachUpgreadeItem::setTrainInfo(const CoachTrainVo& train) {
  if (!seat(train.getCoachId())) return;
  // Has to follow seat, which has just shown the level from the club's copy. The level in the
  // training record replaces it.
  showLevel(train.getCoachLevel());
  setState(train.getLevelTime() < 1 ? State::Ended : State::Training, train.getLevelTime());
}

void CoachUpgreadeItem::showCoach(const CoachInstanceVo* coach) {
  for (const char* part : {"head", "level", "arrow", "nextLevel", "name", "tactic"}) get(part)->setVisible(coach);
  // Without a coach the quality text serves as the prompt to choose one, which is why it is not
  // among the parts hidden above.
  if (!coach) return get<TextView>("quality")->setText(texts::stadium("coachtrainselect"));
  head_->setConfigData(coachItemOf(*coach), true);
  showLevel(coach->getLevel());
  get<TextView>("name")->setText(texts::stadium("coachmingzi") + coach->getName());
  get<TextView>("quality")->setText(texts::stadium("coachzizhi") +
                                    texts::stadium(formatted("coachrecruitquality%d", coach->getQuality())));
  get<TextView>("tactic")->setText(texts::stadium("coachzhanshu") + coachTacticName(*coach));
}

void CoachUpgreadeItem::showLevel(int level) {
  get<TextView>("level")->setText(formatted("Lv%d", level));
  get<TextView>("nextLevel")->setText(formatted("Lv%d", level + 1));
}

void CoachUpgreadeItem::setState(State state, long long seconds) {
  state_ = state;
  levelTime_ = std::max(0LL, seconds);
  // The end is kept as a point in server time, so ticks missed while the slot is off stage do not
  // lengthen the training.
  finishTime_ = SchedulerUtil::getInstance()->serverTime + levelTime_;
  auto* button = get<Button>("action");
  if (state == State::Training)
    button->load("cu_speed_1t.png", "cu_speed_2t.png");
  else if (state == State::Ended)
    button->load("cu_finish_1t.png", "cu_finish_1t.png");
  else
    button->load("cu_start_1t.png", "cu_start_2t.png", "cu_start_3t.png");
  button->setEnabled(state != State::Empty);
  get("success")->setVisible(state == State::Ended);
  get("countdown")->setVisible(state == State::Ready || state == State::Training);
  cost_->setVisible(state == State::Training);
  showTime();
}

void CoachUpgreadeItem::showTime() {
  get<PictureTextView>("countdown")->setText(clockText(levelTime_));
  // The price counts each minute begun: 60 seconds cost 1 and 61 cost 2.
  cost_->setText(std::to_string(speedCost(levelTime_)));
  cost_->setX(210 - cost_->width() / 2);
}

void CoachUpgreadeItem::updateTimer() {
  if (state_ != State::Training) return;
  levelTime_ = finishTime_ - SchedulerUtil::getInstance()->serverTime;
  if (levelTime_ < 0)
    setState(State::Ended);
  else
    showTime();
}

void CoachUpgreadeItem::addImgClicked() {
  // The callbacks work on coachId_, so the coach must not be exchanged while a request is under
  // way or once his training has begun.
  if (request_.waiting() || (state_ != State::Empty && state_ != State::Ready)) return;
  StadiumCoachSelectLayer::open(
      {.purpose = CoachChoice::Training, .chosen = {this, &CoachUpgreadeItem::selectCoachCb}});
}

void CoachUpgreadeItem::selectCoachCb(int coachId) {
  // Frees the former coach before the new one is seated. If the same coach is chosen again, seat
  // puts him back in training.
  if (CoachInstanceVo* before = user().coachDic.at(coachId_)) before->setStatus(kCoachOwned);
  setTrainInfoById(coachId);
}

void CoachUpgreadeItem::btnClicked() {
  // Speeding up costs at most this much without a question. 12000 seconds cost 200 and are paid at
  // once, while 12001 cost 201 and open the pop first.
  constexpr int kMostUnasked = 200;
  if (state_ == State::Ready)
    request_.ask(this, &CoachUpgreadeItem::trainCb, &CoachUpgreadeModel::train, trainId_, coachId_);
  else if (state_ == State::Ended)
    request_.ask(this, &CoachUpgreadeItem::finishCb, &CoachUpgreadeModel::finish, trainId_);
  else if (speedCost(levelTime_) <= kMostUnasked)
    speedUp();
  else
    CsCommonPop::show({}, texts::stadium("coachspeedupgrade"), {this, &CoachUpgreadeItem::speedUp});
}

void CoachUpgreadeItem::speedUp() {
  request_.ask(this, &CoachUpgreadeItem::speedCb, &CoachUpgreadeModel::speed, trainId_);
}

void CoachUpgreadeItem::trainCb(CoachUpgreadeModel& model) {
  setState(State::Training, model.getLevelTime());
  // Uses levelTime_ because setState has already kept it from falling below zero.
  TipUtil::getInstance()->createTimeEvent(tipName(), levelTime_);
}

// Speeding up skips the Ended state: the answer collects the coach at once.
void CoachUpgreadeItem::speedCb() { collect(); }

void CoachUpgreadeItem::finishCb() { collect(); }

// Raises the coach's level. He stays in the slot, ready for the next training.
void CoachUpgreadeItem::collect() {
  TipUtil::getInstance()->removeTimeEvent(tipName());
  CoachInstanceVo* coach = user().coachDic.at(coachId_);
  if (!coach) return setState(State::Ready);
  // A real copy is needed, since the lines below change the coach in place and the pop has to show
  // his old values.
  const CoachInstanceVo before = *coach;
  coach->setLevel(before.getLevel() + 1);
  CoachUtil::getInstance()->calcCoachDataItem(*coach);
  coachesChanged();
  // Seats the same coach again with the time for his new level: going from level 2 to 3 raises it
  // from 1680 to 3300 seconds.
  setTrainInfoById(coachId_);
  CoachTrainPop::show(before, *coach);
}

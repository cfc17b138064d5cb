/*
 * Keeps the list of daily tasks in step with the server. Entering the screen, refreshing and an
 * ended countdown each send a request, and all the replies go to enterCb, which copies the model
 * into tasks_ and refills the list. Rows, taps and the countdown then work from tasks_ alone, with
 * the row number as index. The one-second ticker runs from a reply until it has to ask the server
 * again or the screen is left.
 */
#include "Scenes/Staff/Appointment/PlayerAppoint.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Staff/Appointment/AppointTask.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// showCounters has the same number written into its text, so the two have to change together.
constexpr int kDailyTasks = 5;
constexpr int kBetweenQuestions = 10;  // seconds between two requests

// The door's argument is ignored, since the screen asks for its data itself.
const Door appointDoor{"PlayerAppoint", [](int) { return make<PlayerAppoint>(); }};

}  // namespace

bool PlayerAppoint::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop(), foot = layout.getOffsetBottom();
  add(make<Sprite>("bkg003.jpg"), size().middle(), -1);
  completed_ = addLayout("playerAppoint.json", {width() / 2, head}, {0.5f, 1})->get<TextView>("taskcount");
  completed_->setColor(colors::yellow);
  list_ = add(make<RowList>("listCell.json", RowList::Fill(this, &PlayerAppoint::updateItemInfo)), 0, foot + 234);
  // Of the 408 points taken off, 234 lie below the list; the other 174 stay free under the head
  // for the task count.
  list_->setSize(640, head - foot - 408);
  list_->setMargin(-30);
  list_->onButton("cellbg", this, &PlayerAppoint::openTask);
  addFoot();
  return true;
}

void PlayerAppoint::addFoot() {
  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  Button* refresh = add(make<Button>("updatetask_1t.png", "updatetask_2t.png"), width() / 2, foot + 195);
  refresh->setName("refresh");
  refresh->onTap(this, &PlayerAppoint::requestRefestList);
  // The free count and the price share this place, and showCounters shows one of them at a time.
  const Vec below = refresh->position() + Vec{-20, -52};
  free_ = add(make<TextView>("", 24.0f), below);
  free_->setName("free refreshes");
  price_ = add(make<LabelCoin>("0", 24.0f, Currency::Diamond), below);
  price_->setName("refresh price");
  price_->setColor(colors::white);
  price_->setVisible(false);
  add(CommonRulePop::button(appoint::kRule), 560, foot + 32);
  add(make<Sprite>("pc_mask.png"), width() / 2, bottom() + 17);
  add(make<BalanceLabel>(texts::stadium("zuanshi"), 20.0f, Currency::Diamond, false), Vec{width() - 2, foot + 95}, 2)
      ->setColor(colors::yellow);
  add(make<BalanceLabel>(texts::stadium("huoli"), 20.0f, Currency::Stamina), 2, foot + 95)->setColor(colors::yellow);
  addBackBar(*this);
}

// Asks on entry and not in init, so that each entry starts from a fresh reply.
void PlayerAppoint::onEnter() {
  SubLayer::onEnter();
  enter_.ask(this, &PlayerAppoint::enterCb, &PlayerAppointModel::getPlayerAppoint);
}

// Stops what could still call this screen after it is left: the ticker and both requests.
void PlayerAppoint::onExit() {
  unschedule(&PlayerAppoint::autoUpdateTime);
  enter_.drop();
  timeUp_.drop();
  SubLayer::onExit();
}

// Does nothing before the tasks are loaded, since the price of a refresh comes with them.
void PlayerAppoint::requestRefestList() {
  if (loadedAt_ > 0) enter_.ask(this, &PlayerAppoint::enterCb, &PlayerAppointModel::getRefresh);
}

// takeTasks has to come before setCount, because updateItemInfo reads tasks_[index] without a
// check of the range.
void PlayerAppoint::enterCb(PlayerAppointModel& model) {
  showCounters(model);
  takeTasks(model);
  list_->setCount(tasks_.size());
  // After a refresh the ticker may still be running, while autoUpdateTime has stopped it before
  // its own request. Stopping it here first leaves one ticker in both cases.
  unschedule(&PlayerAppoint::autoUpdateTime);
  schedule(&PlayerAppoint::autoUpdateTime, 1);
}

void PlayerAppoint::showCounters(const PlayerAppointModel& model) {
  completed_->setText(formatted("%d/5", model.getCompleteTaskNum()));
  const bool free = model.getFreeFreshNum() > 0;
  free_->setText(texts::stadium("mfcs", model.getFreeFreshNum()));
  free_->setVisible(free);
  price_->setText(std::to_string(model.getReDiamond()));
  price_->setVisible(!free);
}

// Rebuilds the away marks from nothing: all players are reset first, then those of the current
// tasks are marked, so that the players of a task that has gone are available again.
void PlayerAppoint::takeTasks(const PlayerAppointModel& model) {
  for (auto [id, player] : user().playerDic) player.setOutStatus(0);
  // The countdowns in this reply count from now, so the time has to be stored together with them.
  loadedAt_ = SchedulerUtil::getInstance()->serverTime;
  tasks_.clear();
  bool awardsWait = false;
  for (auto [place, task] : model.taskDic) {
    // Leaving the loop here counts on places that come in ascending order; 0 to 4 are taken.
    if (place >= kDailyTasks) break;
    PlayerAppointData::getInstance()->getTaskDetailById(task.getTaskId(), task);
    // Comes before the check of the icon, so that players on a task that the table lacks are still
    // marked as away.
    appoint::markAway(appoint::playersOf(task.getPlayerId()), true);
    if (task.getIcon() == 0) continue;  // the table has no such task
    awardsWait |= task.getTaskStatus() == appoint::kCompleted;
    tasks_.push_back(task);
  }
  // A completed task in the list sets the tip, unless the count of completed tasks has reached
  // five: with a count of 2 it is on, with 5 it is off.
  TipUtil::getInstance()->setPlayerAppoint(awardsWait && model.getCompleteTaskNum() != kDailyTasks);
}

// Sets each part to shown or hidden explicitly, so that a cell that is filled again keeps nothing
// from its previous task.
void PlayerAppoint::updateItemInfo(Widget& cell, size_t index) {
  const PlayerAppointVo& task = tasks_[index];
  cell.get<Button>("cellbg")->load(formatted("%d.png", task.getIcon()), formatted("%db.png", task.getIcon()));
  cell.get<ImageView>("title")->load(task.getTitle() + "_1t.png");
  appoint::showStars(cell, task.getStar());

  Widget *offer = cell.get("display"), *state = cell.get("display2");
  // Without an energy cost, part 1 is hidden and part 2 moves from 344 to 434.
  const bool costs = task.getCostEnergy() != 0;
  offer->get(1)->setVisible(costs);
  offer->get(2)->setX(costs ? 344 : 434);
  offer->get("playericon")->get<TextView>("playercount")->setText(task.getPlayerNum());
  // Whole division drops the remainder: 150 shows as 2.
  offer->get("playericon")->get<TextView>("time")->setText(task.getCostTime() / 60);
  offer->get("huoliicon")->get<TextView>("huolicount")->setText(task.getCostEnergy());

  const bool running = task.getTaskStatus() == appoint::kUnderWay;
  const bool completed = task.getTaskStatus() == appoint::kCompleted;
  // Any status other than these two counts as an offer.
  offer->setVisible(!running && !completed);
  state->setVisible(running || completed);
  state->get("ongoing")->setVisible(running);
  state->get("timebg")->setVisible(running);
  state->get("finish")->setVisible(completed);
  showTime(cell, task);
}

// With tasks loaded at 1000 and a countdown of 90, this gives 60 at 1030 and -1 at 1091. The
// negative result is what tells autoUpdateTime that the time is over.
long long PlayerAppoint::secondsLeft(const PlayerAppointVo& task) const {
  return loadedAt_ + task.getCountDown() - SchedulerUtil::getInstance()->serverTime;
}

void PlayerAppoint::showTime(Widget& cell, const PlayerAppointVo& task) const {
  const long long left = secondsLeft(task);
  const bool counts = task.getTaskStatus() == appoint::kUnderWay && left >= 0;
  auto* label = cell.get("display2")->get<TextView>("time");
  label->setColor(appoint::kOrange);
  // 3725 seconds are split into 1, 2 and 5. The text is emptied for tasks that are not under way
  // or whose time is over.
  label->setText(counts ? texts::stadium("advertisetime", left / 3600, left / 60 % 60, left % 60) : "");
}

// Only the server knows whether a task is completed. The request is sent a second after the countdown's end, so that it
// is not too early. If the task is still under way then, the next request has to wait for some seconds.
void PlayerAppoint::autoUpdateTime() {
  bool over = false;
  for (size_t i = 0; i < tasks_.size(); ++i) {
    if (tasks_[i].getTaskStatus() != appoint::kUnderWay) continue;
    // A row may have no cell at the moment; its countdown is still checked below.
    if (Widget* cell = list_->row(i)) showTime(*cell, tasks_[i]);
    over |= secondsLeft(tasks_[i]) < 0;
  }
  const long long now = SchedulerUtil::getInstance()->serverTime;
  if (!over || now < nextQuestion_) return;
  // A request at 2000 sets this to 2010. If the reply still has an ended countdown, the restarted
  // ticker keeps quiet until then.
  nextQuestion_ = now + kBetweenQuestions;
  unschedule(&PlayerAppoint::autoUpdateTime);
  timeUp_.ask(this, &PlayerAppoint::enterCb, &PlayerAppointModel::getPlayerAppoint);
}

void PlayerAppoint::openTask(size_t index) {
  // Ignores an index beyond the current tasks, and tasks whose position is 0.
  if (index < tasks_.size() && tasks_[index].getPosition() != 0)
    LayerController::getInstance()->pushSubLayer(make<AppointTask>(tasks_[index]));
}

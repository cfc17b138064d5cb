/*
 * Shows the points of the day, the chests for them, and a list with the fixed tasks and one panel
 * of random tasks as its last row. The reply with the task list is kept in state_, and the update
 * methods draw from it. A refresh replaces only the random tasks in state_, and a claimed chest
 * changes only its own status there. The list must be built in the order of fixed tasks, then
 * random ones, because the random panel is always replaced as the last row.
 */
#include "Scenes/Home/Daily/DailyTaskLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Boards/ChestBar.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Home/Daily/DailyTaskPop.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "engine/scene/taps.h"
#include "engine/ui/scroll.h"

namespace {

// The chests stand 108 apart, from 45 to 585.
const ChestKind kTaskChests{.places = {45, 153, 261, 369, 477, 585},
                            .track = "dt_progress1.png",
                            .fill = "dt_progress2.png",
                            .bar = {-49, 0},
                            .foot = {0, -48},
                            .label = {5, -50},
                            .invite = ChestKind::Rocks,
                            .shine = "boxAnim1"};
// The values of getRefresh(): the next refresh is free, costs diamonds, or is not possible.
enum Refresh { Free = 0, ForDiamonds = 1, NoMore = 2 };

const Door dailyTasksDoor{"DailyTaskLayer", [](int) { return make<DailyTaskLayer>(); }};

}  // namespace

bool DailyTaskLayer::init() {
  // The distances from the hub's icons down to the list, and to the middle of the chests.
  constexpr float kHead = 149, kLine = 82;
  auto* icon = add(make<ImageView>("dt_huoyue.png"));
  icon->setPosition(60, top() - icon->height() / 2 - 5);
  points_ = add(make<TextView>("", 20.0f), 113, icon->position().y);
  points_->setAnchor(0, 0.5f);
  national_ = add(make<TextView>(texts::home("national"), 20.0f, colors::red), 620, icon->position().y);
  national_->setAnchor(1, 0.5f);
  // Hidden until onTaskListCb() knows whether it applies.
  national_->setVisible(false);
  chests_ = add(make<ChestBar>(kTaskChests), 0, top() - kLine);
  chests_->onChest = {this, &DailyTaskLayer::giftTouchEvent};
  list_ = addList();
  list_->setName("tasks");
  list_->setSize(width(), top() - kHead - bottom());
  return true;
}

void DailyTaskLayer::onEnter() {
  ActivityPanel::onEnter();
  // DailyTaskPop has this posted after a claim, with the number of the chest.
  observe("DailyTaskUpdateInfo", &DailyTaskLayer::notificationCallback);
}

void DailyTaskLayer::requestInfo() { model_.ask(this, &DailyTaskLayer::onTaskListCb, &DailyTaskModel::getTaskList); }
void DailyTaskLayer::requestTaskRefresh() {
  model_.send(this, &DailyTaskLayer::onTaskRefresh, &DailyTaskModel::getTaskRefresh);
}

void DailyTaskLayer::onTaskListCb(DailyTaskModel& model) {
  // The reference keeps the model for later, since refreshes, taps on chests and notifications
  // read it long after this reply.
  state_ = Ref<DailyTaskModel>(&model);
  points_->setText(texts::home("dian", state_->getScore()));
  national_->setVisible(ActivityUtil::getInstance()->isOpen(213) && state_->getActivityStatus() >= 1);
  updatePackageList();
  // This empties the whole list, so it has to run before updateRandTask() adds the last row.
  updateTaskList();
  updateRandTask();
}

void DailyTaskLayer::onTaskRefresh(DailyTaskModel& model) {
  if (model.getCode() != code::kSuccess) return void(OutOfMoneyPop::show(model.getCode(), model.getMsg()));
  // The free refresh is used up now. This has to be set before updateRandTask(), which draws the
  // price from it.
  if (state_->getRefresh() == Free) state_->setRefresh(ForDiamonds);
  state_->randomTaskDic = model.randomTaskDic;
  updateRandTask();
  // One finished task is enough to load the whole page again, which also updates the points and
  // the chests.
  for (auto [place, task] : model.randomTaskDic)
    if (task.getTaskStatus() == 1) return requestInfo();  // the task was done before, and brings its points now
}

void DailyTaskLayer::updatePackageList() {
  std::vector<Chest> chests;
  for (auto [id, package] : state_->packageDic)
    chests.push_back({package.getPackageId(), package.getNeedScore(), ClaimNumbers().stateOf(package.getAwardStatus()),
                      texts::home("dian", package.getNeedScore())});
  chests_->show(chests, state_->getScore());
}

void DailyTaskLayer::updateTaskList() {
  list_->removeAll();
  // removeAll() has taken the random panel too. If the flag stayed true, updateRandTask() would
  // remove the last fixed task.
  hasRandom_ = false;
  for (auto [place, task] : state_->fixedTaskDic) {
    auto* row = list_->append(make<Panel>(width(), 80.0f));
    addTask(*row->add(make<ImageView>("dt_panel1.png"), width() / 2, 40), task, -286, true);
  }
}

void DailyTaskLayer::updateRandTask() {
  // Takes away the old panel, if there is one, and clears the flag, so that it stays false when
  // there are no random tasks to show.
  if (std::exchange(hasRandom_, false)) list_->removeLast();
  if (state_->randomTaskDic.empty()) return;
  hasRandom_ = true;
  const bool over = state_->getRefresh() == NoMore;
  auto* row = list_->append(make<Panel>(width(), 360.0f));
  auto* panel = row->add(make<ImageView>(over ? "dt_randpanel2.png" : "dt_randpanel1.png"), width() / 2, 180);
  addRefresh(*panel);
  // The rows go down in steps of 84 from the middle of the panel: 55, -29, -113.
  float y = 55;
  for (auto [place, task] : state_->randomTaskDic) {
    addTask(*panel->add(make<ImageView>("dt_panel2.png"), 0, y), task, -278, false);
    y -= 84;
  }
}

void DailyTaskLayer::addRefresh(Widget& panel) {
  constexpr float kHeight = 135.5f;
  const int refresh = state_->getRefresh();
  auto* button = panel.add(make<Button>("dt_refresh_1t.png", "dt_refresh_2t.png", "dt_refresh_3t.png"), 230, kHeight);
  button->setName("refresh");
  button->setZooms(false);
  button->onTap(this, &DailyTaskLayer::requestTaskRefresh);
  button->setEnabled(refresh != NoMore);
  // A free refresh shows 0. When no refresh is left, the price in diamonds is still shown, but
  // with the other digits and beside a disabled button.
  auto* price = panel.add(
      make<PictureTextView>(std::to_string(refresh == Free ? 0 : state_->getRefreshDiamond()),
                            refresh == NoMore ? "dt_diamondnum2.png" : "dt_diamondnum1.png", 40.0f, 52.0f, '0'),
      54, kHeight);
  price->setName("price");
  price->setAnchor(1, 0.5f);
  price->setScale(0.5f);
  taps::markPrice(*button, refresh == ForDiamonds, price);
}

// Draws one row: text, progress, points and, on the right, one of three states. mayBeClosed is
// true for the fixed tasks only, so a random task is never shown as closed by level.
void DailyTaskLayer::addTask(Widget& panel, const DailyTaskVo& task, float left, bool mayBeClosed) {
  constexpr float kState = 230;
  auto* about = panel.add(make<TextView>(task.getTaskDesc(), 22.0f), left, 0);
  about->setAnchor(0, 0.5f);
  const std::string count = texts::home("ci", task.getCount(), task.getNeedCount());
  // The progress follows the text, whatever its length: a text 200 wide that starts at -286 puts
  // it at -81.
  panel.add(make<TextView>(count, 22.0f), left + about->width() + 5, 0)->setAnchor(0, 0.5f);
  panel.add(make<ImageView>("dt_add.png"), 52, 0);
  auto* score =
      panel.add(make<PictureTextView>(std::to_string(task.getAddScore()), "dt_addnum.png", 51.0f, 59.0f, '0'), 75, 0);
  score->setAnchor(0, 0.5f);
  score->setScale(0.5f);
  // The level is checked first, so a task above the player's level shows the level it needs and
  // gets no button.
  if (mayBeClosed && user().teamInfo.getLevel() < task.getLevel()) {
    panel.add(make<TextView>(texts::home("oplevel", task.getLevel()), 20.0f, colors::yellow), kState, 0);
  } else if (task.getTaskStatus() == 1) {
    panel.add(make<ImageView>("dt_wancheng.png"), kState, 0);
  } else {
    auto* go = panel.add(make<Button>("dt_jump_1t.png", "dt_jump_2t.png"), kState, 0);
    go->setName("go");
    go->setZooms(false);
    // The tag carries the jump's number to jumpToLayerById(), which has only the button to go by.
    go->setTag(task.getJump());
    go->onTap(this, &DailyTaskLayer::jumpToLayerById);
  }
}

void DailyTaskLayer::giftTouchEvent(int chest) {
  // The chest bar is there before the first reply, when there is no state to look in.
  if (!state_) return;
  if (const DailyTaskPackageVo* package = state_->packageDic.at(chest)) DailyTaskPop::show(*package);
}

void DailyTaskLayer::notificationCallback(int package) {
  // The number comes from a notification, so it is checked before at() is followed. The chest is
  // then marked here, without another request to the server.
  if (!state_ || !state_->packageDic.has(package)) return;
  state_->packageDic.at(package)->setAwardStatus(AwardPop::Taken);
  updatePackageList();
}

/*
 * Lists the tasks of the day under a header with six chests that open at certain scores. Entering
 * the layer requests the list, and onTaskListCb keeps the answer in state_, from which both the
 * chests and the rows are drawn. Later events, a refresh of the random tasks or a taken chest,
 * change state_ in place and redraw only their own part. state_ is empty until the first
 * successful answer, so handlers that can run earlier check it.
 */
#include "Scenes/Home/DailyTaskLayer.h"

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/CommonTip.h"
#include "Util/ActivityUtil.h"
#include "Util/UserData.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

// Both door names lead to the same layer, and the argument is ignored.
Ref<Layer> daily(int) { return make<DailyTaskLayer>(); }
const Door door{"DailyTaskLayer", &daily}, hub{"EveryDayLayer", &daily};

constexpr int kChests = 6;

template <class... A>
std::string word(const char* key, const A&... values) {
  return format(StringHelp::get("home.xml", key), values...);
}

// Where a task is done: a screen in place of this one, or a main tab.
struct Place {
  // Compared with the jump value of a task, which travels as the tag of its button.
  int jump;
  // An empty name means a main tab instead of a screen.
  const char* screen;
  // The tab number for "bottommenu", or the argument passed to makeScreen.
  int argument;
};
constexpr Place kPlaces[] = {{1, "", 2},
                             {2, "", 3},
                             {3, "NewReinforceLayer", 0},
                             {4, "EquipReinforceLayer", 0},
                             {5, "FriendLayer", 100},
                             {6, "", 29},
                             {8, "NewStoreLayer", 1001},
                             {10, "ActivityLayer", 1046},
                             {11, "NewReinforceLayer", 1},
                             {12, "NewReinforceLayer", 4},
                             {13, "StadiumSceneModify", 0}};

}  // namespace

bool DailyTaskLayer::init() {
  setUp("bkg003.jpg", "richang");
  constexpr float kHead = 210;
  head_ = addLayout("dailyHead.json", {width() / 2, top() - kHead / 2});
  // The chests carry the tags 1 to 6, which are also the package ids, so giftTouchEvent can look
  // up a package by the tag alone.
  for (int i = 1; i <= kChests; ++i) head_->get<ImageView>(i)->onTap(this, &DailyTaskLayer::giftTouchEvent);
  list_ = addList();
  list_->setSize(width(), top() - kHead - bottom());
  list_->setMargin(4);
  return true;
}

void DailyTaskLayer::onEnter() {
  SubLayer::onEnter();
  observe("DailyTaskUpdateInfo", &DailyTaskLayer::awardTaken);
  requestTaskList();
}

void DailyTaskLayer::requestTaskList() {
  model_.send(this, &DailyTaskLayer::onTaskListCb, &DailyTaskModel::getTaskList);
}
void DailyTaskLayer::requestTaskRefresh() {
  model_.send(this, &DailyTaskLayer::onTaskRefresh, &DailyTaskModel::getTaskRefresh);
}

void DailyTaskLayer::onTaskListCb(DailyTaskModel& model) {
  if (CommonTip::showFailure(model)) return;
  // The reference keeps the answer alive after the callback, since taps and notifications read and
  // change it later.
  state_ = Ref<DailyTaskModel>(&model);
  head_->get<TextView>("points")->setText(word("dian", state_->getScore()));
  head_->get("national")
      ->setVisible(ActivityUtil::getInstance()->activityDic.has(213) && state_->getActivityStatus() >= 1);
  updatePackageList();
  updateTaskList();
}

void DailyTaskLayer::onTaskRefresh(DailyTaskModel& model) {
  if (CommonTip::showFailure(model)) return;
  // The answer brings the new total of diamonds, not the difference, so it replaces the old value
  // before "teaminfo" tells the listeners.
  UserData::getInstance()->teamInfo.setDiamond(model.getDiamond());
  notifications::post("teaminfo");
  // The first refresh is shown with price 0. Moving from 0 to 1 makes updateTaskList show the real
  // price from now on.
  if (state_->getRefresh() == 0) state_->setRefresh(1);
  // Only the random tasks are replaced; the fixed ones, the score and the chests stay.
  state_->randomTaskDic = model.randomTaskDic;
  updateTaskList();
}

void DailyTaskLayer::updatePackageList() {
  // Holds the score needed for the previous chest, so the packages must come in ascending order of
  // need. With needs 20, 50 and 80 and a score of 30, the bars show 100, 50 and 0 percent.
  int before = 0;
  for (auto [id, package] : state_->packageDic) {
    // The header has widgets for ids 1 to 6 only.
    if (id < 1 || id > kChests) continue;
    const int number = static_cast<int>(id), status = package.getAwardStatus(), score = state_->getScore();
    // Tags in the header are grouped by hundreds: chest 3 has its picture at 3, its label at 103
    // and its bar at 203.
    head_->get<TextView>(100 + number)->setText(word("dian", package.getNeedScore()));
    auto* chest = head_->get<ImageView>(number);
    // This method runs again after each taken chest. Without stopping and straightening first, a
    // chest would keep rocking or stay tilted once its status has changed.
    chest->stopActions();
    chest->setRotation(0);
    // Status 0, 1 and 2 select picture 1, 2 and 3, so chest 4 with status 1 loads dt_4_2t.png.
    chest->load(format("dt_%d_%dt.png", number, status == 1 ? 2 : status == 2 ? 3 : 1));
    if (status == 1)
      chest->run(act::forEver(act::sequence({act::rotateTo(0.2f, 4), act::rotateTo(0.2f, -4), act::rotateTo(0.2f, 4),
                                             act::rotateTo(0.2f, 0), act::delay(0.4f)})));
    if (auto* bar = as<LoadingBar>(head_->widgetByTag(200 + number)))
      bar->setPercent(score >= package.getNeedScore() ? 100.0f : score >= before ? 50.0f : 0.0f);
    before = package.getNeedScore();
  }
}

void DailyTaskLayer::updateTaskList() {
  list_->removeAll();
  for (auto [place, task] : state_->fixedTaskDic) addTask(task);
  if (state_->randomTaskDic.empty()) return;
  Widget* head = list_->append(loadLayout("dailyRandom.json"));
  // At 2 no refresh is left, and the button turns grey and stops reacting.
  const bool over = state_->getRefresh() == 2;
  head->get<TextView>("price")->setText(state_->getRefresh() == 0 ? 0 : state_->getRefreshDiamond());
  auto* refresh = head->get<Button>("refresh");
  refresh->setEnabled(!over);
  refresh->setGrey(over);
  refresh->onTap(this, &DailyTaskLayer::requestTaskRefresh);
  for (auto [place, task] : state_->randomTaskDic) addTask(task);
}

void DailyTaskLayer::addTask(const DailyTaskVo& task) {
  Widget* row = list_->append(loadLayout("dailyTask.json"));
  auto* desc = row->get<TextView>("desc");
  auto* count = row->get<TextView>("count");
  desc->setText(task.getTaskDesc());
  count->setText(word("ci", task.getCount(), task.getNeedCount()));
  // The count follows the description with a gap of 8, so the description must have its text
  // before its width is read.
  count->setX(desc->position().x + desc->width() + 8);
  row->get<PictureTextView>("score")->setText(task.getAddScore());
  // A level that is too low outranks a finished task, so exactly one of "done", "level" and "go"
  // is visible in a row.
  const bool early = UserData::getInstance()->teamInfo.getLevel() < task.getLevel(), done = task.getTaskStatus() == 1;
  row->get("done")->setVisible(!early && done);
  row->get("level")->setVisible(early);
  row->get<TextView>("level")->setText(word("oplevel", task.getLevel()));
  auto* go = row->get<Button>("go");
  go->setVisible(!early && !done);
  go->setTag(task.getJump());
  go->onTap(this, &DailyTaskLayer::jumpToLayerById);
}

void DailyTaskLayer::giftTouchEvent(Widget* chest) {
  // The chests can be tapped from init on, before any list has arrived.
  if (!state_) return;
  if (const DailyTaskPackageVo* package = state_->packageDic.at(chest->tag())) DailyTaskPop::show(*package);
}

void DailyTaskLayer::awardTaken(Object* package) {
  // DailyTaskPop posts the package id in a box. Another payload or an unknown id is ignored.
  const auto* id = as<Box<int>>(package);
  if (!id || !state_ || !state_->packageDic.has(id->value)) return;
  // The status is changed locally, so the chest is redrawn as taken without another request.
  state_->packageDic.at(id->value)->setAwardStatus(2);
  updatePackageList();
}

void DailyTaskLayer::jumpToLayerById(Widget* button) {
  const int jump = button->tag();
  for (const Place& place : kPlaces) {
    if (place.jump != jump) continue;
    if (!*place.screen) return notifications::post("bottommenu", make<Box<int>>(place.argument));
    // If makeScreen returns nothing, the screen is opened by its name alone, without the argument.
    if (const Ref<Layer> screen = makeScreen(place.screen, place.argument))
      return LayerController::getInstance()->replaceSubLayer(screen);
    return void(openScreen(place.screen));
  }
  // A jump without an entry in kPlaces, such as 7, just leaves this layer.
  LayerController::getInstance()->popSubLayer();
}

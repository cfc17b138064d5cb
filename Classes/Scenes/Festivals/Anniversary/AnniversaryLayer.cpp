// The tasks of the anniversary, the awards for all of them together, and a button for the rankings.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/Jumps.h"
#include "Control/LayerController.h"
#include "Model/Festivals/Anniversary/ActivityAnniversaryModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Festivals/Anniversary/AnniversaryRankLayer.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Maps the status numbers of a task to the states of a claim button. Note that 0 is ready and 1 is
// locked, so the numbers don't follow the order of progress.
constexpr ClaimNumbers kAnniversaryTask{.locked = 1, .ready = 0, .taken = 2};
constexpr Size kTaskRow{602, 110}, kFootArea{602, 145};

// Wraps the single prize of a task as a list, which is the form that showGoods() takes.
GoodsList prizeOf(const AnniversaryVo& task) {
  const auto goods = make<GoodsExVo>(task.getPropType(), task.getPropId(), task.getPropNum());
  goods->setId(task.getId());
  return goods;
}

// Green once the goal is reached, white before.
Color progressColor(const AnniversaryVo& task) {
  return task.getCurProgress() >= task.getTotleProgress() ? Color{0, 255, 0} : colors::white;
}

// Each load goes through requestInfo() and onActivityInfoCb(), which replaces the tasks and
// redraws the list, the foot and the tip. A tap on a task's button either claims its prize or
// jumps to where the task can be done. A claim doesn't change the local tasks: it loads everything
// again, and the message appears when that answer arrives.
class AnniversaryLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kMargin = 57, kOverList = 308;
    addBackground("sr_bg.jpg");
    auto* frame = add(make<ImageView>("znq_frame.png"), width() / 2, top() - areaHeight() / 2 + 10);
    frame->setKeepsSize(true);
    frame->setNineSlice({20, 57, 567, 559});
    frame->setSize(607, areaHeight() - kMargin);
    // Read after setSize(), since the places of the list and the foot are measured from the middle
    // of the frame at its final height.
    const float half = frame->height() / 2;
    timer_ = addClock({width() / 2 + 150, areaBottom() + 17}, "active_time");
    timer_->setColor({234, 255, 0});
    // The list starts 252 above the lower edge of the frame and is 308 shorter than the frame,
    // which leaves 56 free at the top. The foot with the awards lies in the space below it.
    list_ = frame->add(make<MixedRowList>(Size{kTaskRow.width, frame->height() - kOverList},
                                          MixedRowList::Fill(this, &AnniversaryLayer::showTask)),
                       -301, 252 - half);
    list_->setName("tasks");
    foot_ = frame->add(make<Panel>(kFootArea.width, kFootArea.height), -frame->width() / 2, 20 - half);
    auto* ranking =
        add(GmControl::createImageButton("btn_text_phb.png", {this, &AnniversaryLayer::rankBtCallback}), inBar(560), 2);
    ranking->setName("ranking");
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    // Forgets a claim whose reload was never shown, so that coming back to the panel doesn't bring
    // up its message.
    hasClaimed_ = false;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &AnniversaryLayer::onActivityInfoCb, &ActivityAnniversaryModle::getActivityInfo, activityId());
  }
  void onActivityInfoCb(ActivityAnniversaryModle& model) {
    // rows_ points into the old tasks from here until it is rebuilt below, so nothing in between
    // may read it.
    tasks_ = model.taskDic;
    finish_ = model.finishTaskDic;
    timer_->setLeftTime(model.getRemainingTime());
    updateTip();
    rows_.clear();
    // Keeps only the types up to Special for the list; the awards for all tasks are drawn by
    // updateAward().
    for (auto [id, task] : tasks_)
      if (task.getType() <= AnniversaryVo::Special) rows_.push_back(&task);
    // Must come after rows_ is filled, because showTask() reads rows_ by index.
    list_->setRows(rows_.size(), kTaskRow.height);
    updateAward();
    // The exchange also clears the flag, so one claim gives one message.
    if (std::exchange(hasClaimed_, false)) CommonTip::show(texts::activity("lingqu"));
  }
  void updateTip() {
    bool waits = false;
    // Looks at both dictionaries, so an award for all tasks that is ready also turns the tip on.
    for (const auto* records : {&tasks_, &finish_})
      for (auto [id, task] : *records) waits |= stateOf(task) == ClaimState::Ready;
    TipUtil::getInstance()->setAnniversaryTaskStatus(waits);
  }
  static ClaimState stateOf(const AnniversaryVo& task) { return kAnniversaryTask.stateOf(task.getStatus()); }

  // ---- a task

  void showTask(Widget& row, size_t index) {
    constexpr Color kOrange{255, 127, 0};
    // The index is one that setRows() was given the count for, so it is within rows_.
    const AnniversaryVo& task = *rows_[index];
    const float middle = kTaskRow.height / 2;
    const bool isSpecial = task.getType() == AnniversaryVo::Special;
    row.add(make<ImageView>("model_line.png"), 311, kTaskRow.height - 40);
    showGoods(row, prizeOf(task), {.first = {kTaskRow.width - 200, middle + 5}, .origin = "2"});
    // A special task has three lines of text, at heights 90, 60 and 30; an ordinary one has two,
    // at 77 and 43.
    const Node* text = addText<TextView>(row, task.getDes(), {20, middle + (isSpecial ? 35.0f : 22.0f)});
    addText<TextView>(row, texts::activity("activity_score", task.getActivity()),
                      {20, middle + (isSpecial ? 5.0f : -12.0f)});
    if (isSpecial)
      addText<TextView>(row, texts::activity("special_task", task.getLeftCount()), {20, middle - 25},
                        {.color = kOrange});
    // Placed by the end of the description, so it moves along with the length of that text.
    addText<TextView>(row, texts::activity("progress", task.getCurProgress(), task.getTotleProgress()),
                      behind(*text, 5), {.color = progressColor(task)});
    addButton(row, task, {kTaskRow.width - 80, middle + 5}, true);
  }
  void addButton(Widget& on, const AnniversaryVo& task, Vec place, bool leads) {
    // The id of the task travels in the button's tag, and the callback reads it from there. This
    // avoids a pointer to a task that the next load would replace.
    auto* button = on.add(make<Button>(), place, 0, task.getId());
    button->setName(formatted("claim %d", task.getId()));
    button->onTap(this, &AnniversaryLayer::gofwardBtnCallback);
    showClaimButton(*button, stateOf(task), leads);
  }
  void gofwardBtnCallback(Widget* button) {
    constexpr Jump kOwnJumps[] = {Jump::back(19).upTo(20)};
    const AnniversaryVo* task = tasks_.at(button->tag());
    if (!task) return;
    // Only ready and locked tasks react; a tap on a taken one does nothing.
    if (stateOf(*task) == ClaimState::Ready)
      model_.ask(this, &AnniversaryLayer::onActivityLingquCb, &ActivityAnniversaryModle::getAward, task->getId());
    else if (stateOf(*task) == ClaimState::Locked)
      jumpByTask(task->getJump(), kOwnJumps);
  }
  void onActivityLingquCb(ActivityAnniversaryModle& model) {
    // Shows the goods before requestInfo() reuses the model for the next request.
    gainGoods(model.awardDic);
    hasClaimed_ = true;
    requestInfo();
  }

  // ---- the awards for all tasks

  void updateAward() {
    // Runs after every load, so the old titles and awards must go first.
    foot_->removeAll();
    const float middle = kFootArea.height / 2;
    addText<TextView>(*foot_, texts::activity("all_finish_award"), {45, middle + 76});
    addText<TextView>(*foot_, texts::activity("district_finsih_award"), {345, middle + 76});
    // The two awards share the foot, each in a half of 301: the one for all tasks starts at x = 0,
    // the one for the district at x = 301.
    for (const auto& [type, x] :
         {std::pair{AnniversaryVo::AllFinished, 0.0f}, {AnniversaryVo::DistrictFinished, kFootArea.width / 2}}) {
      const AnniversaryVo* task = finish_.at(type);
      // An award that the response lacks leaves its half without goods and button, while the title
      // stays.
      if (!task) continue;
      auto* half = foot_->add(make<Panel>(kFootArea.width / 2, kFootArea.height), x, 0);
      showGoods(*half, prizeOf(*task), {.first = {80, middle}, .origin = "2"});
      addText<TextView>(*half, formatted("%d/%d", task->getCurProgress(), task->getTotleProgress()), {140, middle + 26},
                        {.color = progressColor(*task)});
      addButton(*half, *task, {190, middle - 30}, false);
    }
  }

  void rankBtCallback() { LayerController::getInstance()->pushSubLayer(make<AnniversaryRankLayer>()); }

  Dictionary<AnniversaryVo> tasks_, finish_;
  // Points into tasks_; rebuild it whenever tasks_ is assigned.
  std::vector<const AnniversaryVo*> rows_;
  bool hasClaimed_ = false;  // a message confirms the claim once the tasks are loaded again
  CommonTimer* timer_ = nullptr;
  MixedRowList* list_ = nullptr;
  Panel* foot_ = nullptr;
  Pending<ActivityAnniversaryModle> model_;
};

// The class is local to this file, so other code can reach it only through this door. The id
// becomes the activityId() sent with the requests.
const Door anniversaryDoor{"AnniversaryLayer", [](int id) { return make<AnniversaryLayer>(id); }};

}  // namespace

// The tasks of the Rio games.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/Jumps.h"
#include "Model/Draws/Rio/RioModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Lists the tasks in rows that are rebuilt from each answer with tasks. A button keeps its number
// in its tag, and its tap either takes a reward through awardCb or jumps to another screen.
class RioSportLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    list_ = add(make<ListView>(), 0, areaBottom());
    list_->setSize(640, areaHeight());
    list_->setName("tasks");
    return true;
  }

 private:
  // These values are compared with getTaskStatus, so the order must stay: Closed 1, Running 2,
  // Ready 3, Taken 4.
  enum Status { Closed = 1, Running, Ready, Taken };

  void requestInfo() override { model_.ask(this, &RioSportLayer::taskCb, &RioModel::taskInfo); }
  void taskCb(RioModel& model) {
    list_->removeAll();
    // One task with a reward to take is enough to set the tip to 2 below; otherwise it is set to
    // 1.
    bool waits = false;
    for (auto [id, task] : model.taskDic) {
      addTask(task);
      waits |= task.getTaskStatus() == Ready;
    }
    list_->scrollToTop(0.2f);
    TipUtil::getInstance()->setActivityOlypics(waits ? 2 : 1);
  }

  void addTask(const GuideTaskVo& task) {
    constexpr Vec kControl{566, 56};
    Widget& row = *list_->append(make<Panel>(640.0f, 100.0f));
    row.add(make<ImageView>("so_stadium_panel6.png"), 320, 50);
    const Node* name = addText<TextView>(row, task.getName(), {30, 50}, {.size = 22});
    const bool isDone = task.getNum() >= task.getNeedNum();
    addText<TextView>(row, texts::activity("progress", task.getNum(), task.getNeedNum()), behind(*name, 5),
                      {.color = isDone ? colors::green : colors::red});
    const auto rewards = static_cast<float>(task.propDic.count());
    // The row of goods ends at 450: three rewards start at 450 - 76 * 2 = 298. The max keeps the
    // start at 450 for a task without rewards, where it would be 526.
    showGoods(row, task.propDic, {.first = {450 - 76 * std::max(rewards - 1, 0.0f), 50}, .step = 76});
    // A running task without a jump falls through to the last branch and gets a picture. A status
    // outside 1 to 4 leaves the place empty.
    const int status = task.getTaskStatus();
    if (status == Ready)
      addTaskButton(row, "lingqu001_1t.png", "lingqu001_2t.png", task.getId(), "take %d", &RioSportLayer::getBtnEvent);
    else if (status == Running && task.getJump() > 0)
      addTaskButton(row, "dt_jump_1t.png", "dt_jump_2t.png", task.getJump(), "jump %d", &RioSportLayer::jumoToWithType);
    else if (status >= Closed && status <= Taken)
      row.add(make<ImageView>(status == Closed    ? formatted("guide_level%d.png", task.getLevel())
                              : status == Running ? std::string("guide_img5.png")
                                                  : std::string("guide_img6.png")),
              kControl);
  }
  void addTaskButton(Widget& row, const char* normal, const char* pressed, int number, const char* name,
                     void (RioSportLayer::*tap)(Widget*)) {
    auto* button = row.add(make<Button>(normal, pressed), 566, 56);
    button->setZooms(false);
    // The number is a task id for getBtnEvent but a jump for jumoToWithType, so it must fit the
    // tap function given with it.
    button->setTag(number);
    button->setName(formatted(name, number));
    button->onTap(this, tap);
  }

  void getBtnEvent(Widget* button) { model_.ask(this, &RioSportLayer::awardCb, &RioModel::award, button->tag()); }
  void awardCb(RioModel& model) {
    // The answer may bring the new tasks itself. If it has none, they are requested, and the
    // rewards are shown either way.
    model.taskDic.empty() ? requestInfo() : taskCb(model);
    gain(model.awardDic);
  }
  void jumoToWithType(Widget* button) {
    constexpr Jump kOwnJumps[] = {Jump::nothing(15)};
    jumpByGuide(button->tag(), kOwnJumps);
  }

  ListView* list_ = nullptr;
  Pending<RioModel> model_;
};

const Door rioSportDoor{"RioSportLayer", [](int id) { return make<RioSportLayer>(id); }};

}  // namespace

/*
 * Two pops for the scratch cards, one listing prizes and one listing tasks. Each init() goes
 * through build(), which loads the layout and sets list_, so build() has to run before the list is
 * used. Each onEnter() asks the model for data, and the reply reaches that class's enterCb(),
 * which empties the list and fills it again row by row. In the task pop, a row's button carries
 * its jump as a tag for the tap handler.
 */
#include "Scenes/Draws/Scratch/ScratchPops.h"

#include "Control/Jumps.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Draws/Scratch/ScratchPrizes.h"

namespace {

Panel* addScratchRow(ListView& list, float height) {
  auto* row = list.append(make<Panel>(478, height));
  auto* line = row->add(make<ImageView>("awa_line2.png"), 239, 1);
  line->setScale(0.9f, 1);
  return row;
}

std::string progress(int done, int all) { return formatted("(%d/%d)", done, all); }

}  // namespace

Widget* ScratchPop::build(const char* layout) {
  setUp({.board = ""});
  Widget* root = addLayout(layout);
  root->get<ImageView>("img_bg")->load("awaed_pop1.png");
  root->get<ImageView>("img_title_bg")->load("awaed_popTitle1.png");
  root->get<ImageView>("img_list_title")->load("awaed_popTitle.png");
  // &Pop::close belongs to Pop, so the cast gives the object and the method the same class.
  root->get("btn_confirm")->onTap(static_cast<Pop*>(this), &Pop::close);
  list_ = root->get<ListView>("listView");
  return root;
}

// ---- the prizes

bool ActivityScratchAwardPop::init() {
  build("ScartchAwardPop.json")->get<ImageView>("img_list_bg")->load("awaed_pop2.png");
  return true;
}

void ActivityScratchAwardPop::onEnter() {
  ScratchPop::onEnter();
  model_.ask(this, &ActivityScratchAwardPop::enterCb, &ActivityScratchModel::getRewardInfo, activityId_);
}

void ActivityScratchAwardPop::enterCb(ActivityScratchModel& model) {
  constexpr float kMiddle = 42;
  list_->removeAll();
  for (auto [place, prize] : model.rewardDic) {
    Panel& row = *addScratchRow(*list_, 84);
    const auto* name = addText<TextView>(row, scratchPrizeName(prize.getType()), {10, kMiddle}, {.size = 18});
    // The special award shows its name without a count.
    if (prize.getType() != kSpecialScratchAward)
      addText<TextView>(row, texts::activity("scartch_count_str", prize.getCount()), behind(*name, 2),
                        {.color = colors::yellow});
    const auto* words = addText<TextView>(row, texts::activity("scartch_des"), {180, kMiddle}, {.size = 18});
    addText<TextView>(row, std::to_string(prize.getUseCount()), behind(*words), {.size = 18, .color = colors::yellow});
    showGoods(row, prize.propList, {.first = {330, kMiddle}, .width = 50, .step = 58, .origin = "2"});
  }
}

// ---- the tasks

bool ActivityScratchTaskPop::init() {
  layout_ = build("ScartchTaskPop.json");
  Widget* board = layout_->get("img_bg");
  // Raising the layout's own widgets by one lets the frames added next lie behind them, while
  // their order among themselves stays the same. Frames added before this loop would be raised
  // too.
  for (Widget* above : board->widgets()) above->setZ(above->z() + 1);
  for (const auto& [size, y] : {std::pair{Size{484, 312}, 112.0f}, {Size{484, 95}, -154.0f}})
    board->add(makeFrame(size), 0, y);
  return true;
}

void ActivityScratchTaskPop::onEnter() {
  ScratchPop::onEnter();
  model_.ask(this, &ActivityScratchTaskPop::enterCb, &ActivityScratchModel::getTaskInfo, activityId_);
}

void ActivityScratchTaskPop::enterCb(ActivityScratchModel& model) {
  list_->removeAll();
  for (auto [place, task] : model.taskDic) {
    if (task.getType() == ActiveScratchTaskVo::kTask) {
      addTask(task);
      continue;
    }
    // An entry that is not a kTask gets no row but fills two labels of the layout. Once all awards
    // are reached, the first label shows the full count: with 3 of 3 awards, a task count of 0 and
    // a need of 5, it reads (5/5).
    const bool isComplete = task.getUserCount() >= task.getAwardCount();
    layout_->get<TextView>("lab_per")->setText(
        progress(isComplete ? task.getNeedCount() : task.getTaskCount(), task.getNeedCount()));
    layout_->get<TextView>("lab_count")->setText(progress(task.getUserCount(), task.getAwardCount()));
  }
}

void ActivityScratchTaskPop::addTask(const ActiveScratchTaskVo& task) {
  constexpr float kMiddle = 39;
  Panel& row = *addScratchRow(*list_, 74);
  const auto* name = addText<TextView>(row, task.getName(), {32, kMiddle});
  addText<TextView>(row, progress(task.getTaskCount(), task.getNeedCount()), behind(*name, 2),
                    {.color = colors::yellow});
  auto* go = row.add(make<Button>("finish_btn_1t.png", "finish_btn_2t.png", "finish_btn_3t.png"), 412, kMiddle);
  go->setName(formatted("task %d", task.getJump()));
  go->setTag(task.getJump());
  go->onTap(this, &ActivityScratchTaskPop::jumpBtnCallback);
  // Enabled at (2/3), disabled from (3/3) on.
  go->setEnabled(task.getTaskCount() < task.getNeedCount());
}

// If the level is too low for the jump, the pop stays open. The tag is read before close(), so the
// jump needs nothing from the button afterwards.
void ActivityScratchTaskPop::jumpBtnCallback(Widget* button) {
  const int jump = button->tag();
  if (!hasLevelForTask(jump)) return;
  close();
  jumpByTask(jump);
}

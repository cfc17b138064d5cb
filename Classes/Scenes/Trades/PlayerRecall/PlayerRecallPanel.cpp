/*
 * Builds the frame shared by both recall panels and turns task records into rows. A subclass calls
 * setUp() once in its init(), which creates the board, the clock and the list, and later passes
 * its tasks to showTasks(). The list calls showTask() to fill a row.
 */
#include "Scenes/Trades/PlayerRecall/PlayerRecallPanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"

void PlayerRecallPanel::setUp(const char* title) {
  static constexpr ClaimKind kTasks{.row = {640, 199},
                                    .picture = "ac_img5.png",
                                    .text = {25, -25},
                                    .fontSize = 24,
                                    .textColor = colors::yellow,
                                    .goods = {.first = {130, -104}, .width = 72, .step = 102},
                                    .button = {-74, -21}};
  addGround("active_bg.jpg");
  board_ = add(make<ImageView>("pr_top.jpg"), width() / 2, top() - 148);
  board_->add(make<ImageView>(title), -62, 61);
  timer_ = addClock(board_->position() - Vec{62, 0}, "huodongtime");
  timer_->setColor(colors::yellow);
  list_ = add(make<ClaimList>(kTasks, Size{640, areaHeight() - 362}), 0, areaBottom());
  list_->setName("tasks");
  // showTask() is virtual, so a subclass's override is called through this pointer, too.
  list_->onRow = {this, &PlayerRecallPanel::showTask};
}

void PlayerRecallPanel::showTasks(const ActivityPlayerModel::Tasks& tasks) {
  constexpr ClaimNumbers kStates;
  std::vector<Claim> claims;
  for (auto [id, task] : tasks) {
    const ClaimState state = kStates.stateOf(task.getAwardStatus());
    // A status that kStates doesn't know is shown as locked. The jump is passed on only for the
    // exact locked status; other tasks get 0.
    claims.push_back({.id = task.getId(),
                      .state = state == ClaimState::Unknown ? ClaimState::Locked : state,
                      .text = task.getDesc(),
                      .goods = task.propDic,
                      .have = task.getNewNum(),
                      .need = task.getNeedNum(),
                      .jump = task.getAwardStatus() == kStates.locked ? task.getJump() : 0});
  }
  // Moves claimed tasks to the end. The partition is stable, so both groups keep the order of the
  // dictionary.
  std::stable_partition(claims.begin(), claims.end(),
                        [](const Claim& claim) { return claim.state != ClaimState::Taken; });
  list_->show(std::move(claims));
}

void PlayerRecallPanel::showTask(Widget& row, const Claim& task) {
  constexpr Vec kBar{286, 31};
  addText<TextView>(row, texts::activity("award"), {25, 94}, {.size = 22});
  addText<TextView>(row, texts::activity("finish"), {25, kBar.y}, {.size = 22});
  row.add(make<ImageView>("ac_pro2_1t.png"), kBar);
  auto* bar = row.add(make<LoadingBar>("ac_pro2_2t.png"), kBar);
  // Whole-number division rounds down and the result is capped: 3 of 8 gives 37, 12 of 8 gives
  // 100. A need below 1 gives 0 and avoids a division by zero.
  bar->setPercent(task.need < 1 ? 0 : static_cast<float>(std::min(task.have * 100 / task.need, 100LL)));
  row.add(make<TextView>(formatted("%lld/%lld", task.have, task.need), 22.0f), kBar);
}

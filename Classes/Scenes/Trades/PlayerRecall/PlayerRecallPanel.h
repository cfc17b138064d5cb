#pragma once
#include "Model/Trades/PlayerRecall/ActivityPlayerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// What the panels have in common for who calls a player back and for who comes back: a board with an invite code and
// the time left, and tasks below.
class PlayerRecallPanel : public ActivityPanel {
 protected:
  using ActivityPanel::ActivityPanel;
  void setUp(const char* title);
  float titleY() const { return top() - 318; }
  void showTasks(const ActivityPlayerModel::Tasks& tasks);  // those that are taken come last
  virtual void showTask(Widget& row, const Claim& task);

  ImageView* board_ = nullptr;  // above the tasks
  CommonTimer* timer_ = nullptr;
  ClaimList* list_ = nullptr;
  Pending<ActivityPlayerModel> request_;
};

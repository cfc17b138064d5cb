#pragma once
#include "Model/Trades/PlayerRecall/ActivityPlayerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// Base of the panels for players who invite others to come back, and for players who have come back: a board with an
// invite code and the time left, and tasks below.
class PlayerRecallPanel : public ActivityPanel {
 protected:
  using ActivityPanel::ActivityPanel;
  void setUp(const char* title);
  float titleY() const { return top() - 318; }
  void showTasks(const ActivityPlayerModel::Tasks& tasks);  // claimed tasks come last
  virtual void showTask(Widget& row, const Claim& task);

  ImageView* board_ = nullptr;  // above the tasks
  CommonTimer* timer_ = nullptr;
  ClaimList* list_ = nullptr;
  Pending<ActivityPlayerModel> request_;
};

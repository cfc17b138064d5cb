#pragma once
#include "Model/LineupListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pop.h"

// Asks how many of the team's experience cards are to be used, and uses them. Screens hear of it by "teaminfo".
class ExpCardPop : public Pop {
 public:
  static void show();  // or says why none can be used
  explicit ExpCardPop(int most) : most_(most) {}
  bool init() override;

 private:
  void change(Control* button);
  void use();
  void onUseExpCardCb(LineupListModel& model);
  int most_, count_ = 1;
  Label* number_ = nullptr;
  Pending<LineupListModel> model_;
};

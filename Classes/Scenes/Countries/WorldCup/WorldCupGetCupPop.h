#pragma once
#include "Model/Countries/WorldCup/WorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimPop.h"

// The tasks for the cup with their awards and, for a club that has the cup, its levels with the goods that they need.
class WorldCupGetCupPop : public ClaimPop {
 public:
  explicit WorldCupGetCupPop(int cupLevel) : cupLevel_(cupLevel) {}
  bool init() override;
  void onEnter() override;
  void close() override;

 private:
  void requestEnter();
  void enterCb(WorldCupModel& model);
  void updateListView1(const WorldCupModel& model);
  void claim(const Claim& task) override;
  void onLignquCb(WorldCupModel& model);
  void fillPhase(Widget& row, size_t index);

  int cupLevel_, mLingIdx_ = 0;  // mLingIdx_ is the task of the open request
  std::vector<Ref<WorldCupPhaseVo>> phases_;
  MixedRowList* phaseList_ = nullptr;
  Pending<WorldCupModel> request_;
};

/*
 * Supplies the request and the picker update that CompetitionHome leaves to its screens, here for
 * the knock-out stage.
 */
#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"

class EightToOneView;
class GroupPicker;

// The two brackets of the championship's knock-out stage.
class CrossServerTaotaiLayer : public CompetitionHome {
 public:
  explicit CrossServerTaotaiLayer(int group) : CompetitionHome(group) {}
  bool init() override;

 private:
  bool request(int group) override;
  void onTaotaiInfoCb(CrossServerModel& model);
  void feed() override;

  // Both views are null until init() has run, so neither feed() nor a response may come earlier.
  EightToOneView* bracket_ = nullptr;
  GroupPicker* picker_ = nullptr;
  Pending<CrossServerModel> model_;
};

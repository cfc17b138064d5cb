#pragma once
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Countries/Nation/NationStage.h"
#include "Scenes/Countries/Shared/CupGroupBoard.h"

class GroupPicker;

// The group stage of the nation cup. Countries are in tiers, and each tier has groups. The screen shows one group.
class NationXiaoZuLayer : public CompetitionHome {
 public:
  bool init() override;
  void onEnter() override;

 private:
  bool request(int place) override;  // "place" combines tier and group
  void onXiaozuInfoCb(NationModel& model);
  void feed() override;
  void showRound(int round);
  void showCurrMatchInfo();
  void openMatch(const Ref<NationMatchVo>& match);
  void wheelSettled();

  NationXiaoZuVo stage_;
  Widget* form_ = nullptr;
  Ref<CupGroupBoard> board_;
  GroupPicker* picker_ = nullptr;
  NationStage matches_{*this};
  Pending<NationModel> request_;
};

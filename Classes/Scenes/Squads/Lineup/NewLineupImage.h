#pragma once
#include "Model/Squads/Lineup/LineupListModel.h"
#include "Model/Squads/Lineup/SubPosModel.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"

class TipItem;

// The pitch page of the club's own lineup. It adds the head coach, the recovery of the eleven's stamina, and lessons.
class NewLineupImage : public SquadPitch {
 public:
  NewLineupImage();
  bool init() override;
  void onEnter() override;

 private:
  void load() override;
  void onSubPositionCb(SubPosModel& model);
  void onValueStatusCb(SubPosModel& model);
  void showedSaved() override;
  void saved() override;
  void showRatings(const SquadRatings& ratings) override;

  void showRecovery();
  void requestTiliAllup();
  void tiliAllupCb(LineupListModel& model);
  void onLesson(int step);

  TipItem *kitTips_[2] = {}, *coachTip_ = nullptr;
  Pending<SubPosModel> status_;
  Pending<LineupListModel> refill_;
};

#pragma once
#include "Model/Squads/Lineup/SubPosModel.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"

extern const SquadMode kTacticalMode;

// The lineup of the tactical campaign: pitch, list, and what the campaign's buffs give.
class TacticalLineupLayer : public SquadEditor {
 public:
  TacticalLineupLayer() : SquadEditor(kTacticalMode) {}
  void onEnter() override;

 private:
  std::vector<Tab> tabs() const override;
};

// The pitch page of the tactical lineup. Behind the ratings it also shows the value of the team.
class TacticalLineupImage : public SquadPitch {
 public:
  TacticalLineupImage() : SquadPitch(kTacticalMode) {}
  bool init() override;
  void onEnter() override;

 private:
  void load() override;
  void onSubPositionCb(SubPosModel& model);
  void showRatings(const SquadRatings& ratings) override;
  Pending<SubPosModel> bench_;
};

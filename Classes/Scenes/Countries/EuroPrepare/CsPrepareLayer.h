#pragma once
#include "Scenes/Squads/Lineup/SquadEditor.h"

// The pitch can be changed by the head coach, and is only shown to the members.
extern const SquadMode kEuroMode, kEuroMemberMode;

// The preparation of a country's team for the euro cup. The opener knows whom it is for.
class CsPrepareLayer : public SquadEditor {
 public:
  enum PageSet { kMember, kCoach, kMemberInFinals, kCoachInFinals };  // in the finals nobody is recruited any more
  enum PrepareTab { kCoachPitch = 1, kCoachList, kCoachTactics, kCoachRecruit, kMemberPitch, kMemberRecruit, kChat };

  explicit CsPrepareLayer(int pageSet) : SquadEditor(kEuroMode), pageSet_(pageSet) {}
  ~CsPrepareLayer() override;
  bool init() override;

 private:
  std::vector<Tab> tabs() const override;
  Ref<ControlButton> makeButton(const Tab& tab, int count) override;
  void entered(int) override {}
  bool mayLeave(int toTag) override;
  void onLoaded();

  const int pageSet_;
  int wished_ = kNoTab;  // waits until the squad is loaded
  Pending<SquadLineupModel> load_;
};

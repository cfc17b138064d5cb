#pragma once
#include "Scenes/Squads/Lineup/SquadEditor.h"

// The head coach can change the pitch; members can only look at it.
extern const SquadMode kEuroMode, kEuroMemberMode;

// The preparation of a country's team for the euro cup. "pageSet" tells whether it is for a member or for the head
// coach.
class CsPrepareLayer : public SquadEditor {
 public:
  enum PageSet { kMember, kCoach, kMemberInFinals, kCoachInFinals };  // in the finals there is no recruitment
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
  int wished_ = kNoTab;  // tab that opens when the squad is loaded
  Pending<SquadLineupModel> load_;
};

#pragma once
#include "Scenes/Squads/Cloth/ClothLayer.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"

extern const SquadMode kNationMode, kMeleeMode;
extern const KitMode kNationKits;

// The squad of the nation, or of the clan's melee. Its players are selected first, then arranged. The opener sets the
// flag in NationUserData that says which squad it is, and can choose the first tab.
class NationLineupLayer : public SquadEditor {
 public:
  enum Page { kRecruit = 100, kPitch, kTactics, kLast };  // the last one is the nation's chat, or the melee's cheers
  explicit NationLineupLayer(int firstTab = kRecruit);
  bool init() override;
  void onEnter() override;

 private:
  std::vector<Tab> tabs() const override;
  bool mayLeave(int toTag) override;
  void notifyJumpRecruitCallback() { jumpToTag(kRecruit); }

  const int firstTab_;
};

class NationLineupImage : public SquadPitch {
 public:
  using SquadPitch::SquadPitch;

 private:
  bool accepts() override;  // whether the loaded lineup has at least eleven players
};

struct NationClothLayer : ClothLayer {
  NationClothLayer() : ClothLayer(kNationKits) {}
};

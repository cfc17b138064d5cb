#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The catalogues of players and of equipment.
class GuideLayer : public TabHost {
 public:
  enum { kPlayers, kEquipment };
  explicit GuideLayer(int tab = kPlayers) : first_(tab) {}
  bool init() override;

 private:
  int first_;
};

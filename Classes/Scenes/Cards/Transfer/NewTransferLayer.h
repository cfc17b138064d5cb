#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The transfer between players, and that between pieces of equipment.
class NewTransferLayer : public TabHost {
 public:
  enum { kPlayers, kEquipment };
  bool init() override;
  void onEnter() override;
};

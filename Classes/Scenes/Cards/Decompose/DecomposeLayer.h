#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Turns spare players and equipment back into materials.
//   LayerController::getInstance()->pushSubLayer(make<DecomposeLayer>(DecomposeLayer::kPlayers, cardId));
class DecomposeLayer : public TabHost {
 public:
  enum Page { kPlayers, kEquipment };

  // "sparedId": the player for whom the materials are wanted; he is not offered.
  explicit DecomposeLayer(int tab = kPlayers, long long sparedId = 0) : firstTab_(tab), sparedId_(sparedId) {}
  bool init() override;
  void onEnter() override;

 private:
  int firstTab_;
  long long sparedId_;
};

#pragma once
#include "Scenes/Cards/PlayerSkin/SkinPage.h"

// A youth player in the academy's skins; choosing one changes only what is shown.
class TeensPlayerSkinLayer : public SkinPage {
 public:
  TeensPlayerSkinLayer(const PlayerInstanceVo& player, std::string ownedSkins)
      : player_(player), owned_(std::move(ownedSkins)) {}
  bool init() override;

 private:
  void updateSkinInfo() override;

  PlayerInstanceVo player_;
  const std::string owned_;  // 12#15
};

#pragma once
#include "Scenes/Cards/PlayerSkin/SkinPage.h"

// Shows a youth player in the academy's skins. Choosing one changes only the picture on this screen.
class TeensPlayerSkinLayer : public SkinPage {
 public:
  TeensPlayerSkinLayer(const PlayerInstanceVo& player, std::string ownedSkins)
      : player_(player), owned_(std::move(ownedSkins)) {}
  bool init() override;

 private:
  void updateSkinInfo() override;

  PlayerInstanceVo player_;
  const std::string owned_;  // ids, such as 12#15
};

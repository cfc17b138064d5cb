#pragma once
#include "Scenes/CardInfo/CardDoors.h"
#include "Scenes/Common/Pops/Pop.h"

// A player's card at full size, in the skin that he wears. It grows out of a place; any tap closes it.
class PlayerSkinPop : public Pop {
 public:
  explicit PlayerSkinPop(const SkinPopWish& wish) : wish_(wish) {}
  bool init() override;
  void onEnter() override;

 private:
  void addMarks(Node& overlay, int skinType) const;

  SkinPopWish wish_;
  Sprite* card_ = nullptr;
};

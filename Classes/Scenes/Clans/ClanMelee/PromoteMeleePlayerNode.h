#pragma once
#include "Model/Clans/ClanMelee/MeleeRecords.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "engine/ui/widgets.h"

using MeleePlayers = std::vector<Ref<PromoteMeleePlayerVo>>;

// The cards of the eleven in a row that is dragged, or moved by two arrows.
class PromoteMeleePlayerNode : public Carousel {
 public:
  PromoteMeleePlayerNode(Button* left, Button* right);
  void show(const MeleePlayers& players);

 private:
  void previous() { turn(-1); }
  void next() { turn(1); }
  void showArrows(size_t inFront);

  Button *left_, *right_;
};

// Returns the player ids of the eleven cards: the strongest player in the middle, the next ones to his left and right
// in turn.
std::vector<int> arrangeMeleeCards(MeleePlayers players);

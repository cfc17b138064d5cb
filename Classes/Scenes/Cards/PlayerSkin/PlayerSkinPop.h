#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

// A player's card at full size, in the skin that he wears. It grows from "from" to the middle of the screen; any tap
// closes it.
class PlayerSkinPop : public Pop {
 public:
  PlayerSkinPop(Vec from, const PlayerInstanceVo& player, bool clanRating = false)
      : from_(from), player_(player), clanRating_(clanRating) {}
  bool init() override;
  void onEnter() override;

 private:
  void addMarks(Node& overlay, int skinType) const;

  Vec from_;
  PlayerInstanceVo player_;
  bool clanRating_;
  Sprite* card_ = nullptr;
};

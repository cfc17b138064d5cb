#pragma once
#include "Scenes/Collections/Collection/CollectionPops.h"

// Shows what a player's activation or next star brings and needs. Afterwards the pop stays open and shows the next
// step.
class PlayerLevelUpPop : public CollectionBoardPop {
 public:
  PlayerLevelUpPop(Call<int> step, const PlayerInstanceVo& player, int props)
      : step_(step), player_(player), props_(props) {}
  bool init() override;
  void onEnter() override;

 private:
  void updateUI();
  void showColumn(int column, int star, int value, int attribute, int bonus);
  void showStep(int star, PlayerCollection::State state);
  void showFull(int star);
  void confirm();
  void finishCb(int props);

  const Call<int> step_;  // gets the player's id
  PlayerInstanceVo player_;
  int props_;
  CommonPlayerCollectData::Stars stars_;
  const char* refusal_ = nullptr;  // text key of the first condition that fails
};

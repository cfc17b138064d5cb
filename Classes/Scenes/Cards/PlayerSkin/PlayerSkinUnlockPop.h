#pragma once
#include "Scenes/Common/Pops/Pop.h"

class Armature;
class CardItem;
struct FrameEvent;

// Celebrates a skin that was composed: its card turns from grey to colour. Closing it posts "updateSkinDebriseList".
class PlayerSkinUnlockPop : public Pop {
 public:
  static void show(long long cardId, int skinId);  // shows the skin on a card of the club
  static void show(int playerId, int skinId);      // shows the skin on a player of the table

  explicit PlayerSkinUnlockPop(const Ref<CardItem>& card);  // null: only the animation is shown
  ~PlayerSkinUnlockPop() override;
  bool init() override;
  void onEnter() override;
  void close() override;

 private:
  void showUnlockAnim();
  void unlockSkinCb(const FrameEvent& event);

  Ref<CardItem> card_;
  Armature* armature_ = nullptr;
};

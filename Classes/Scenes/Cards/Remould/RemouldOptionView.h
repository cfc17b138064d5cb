#pragma once
#include "Scenes/Cards/Remould/RemouldSelectPop.h"

// Before and after of one option of the newer remould: on the left what the player has, on the right what is chosen.
class RemouldOptionView : public Widget {
 public:
  bool init() override;
  RemouldHeld show(PlayerInstanceVo& card, const RemouldOption& option);
  void preview(PlayerInstanceVo& card, const RemouldOption& option, const RemouldChoice& choice);

 private:
  enum Side { kBefore = 101, kAfter = 102 };  // also the tags of the two icons
  void clear(const RemouldOption& option);
  RemouldHeld showRelation(PlayerInstanceVo& card, const RemouldOption& option);
  RemouldHeld showSkin(const PlayerInstanceVo& card, const RemouldOption& option);
  void showEquipRelation(Side side, int equipment, const std::string& attribute, int percent);
  void showSkill(Side side, int skillId);
  void showAfter(const std::string& text);
  void addIcon(Side side, const Ref<Node>& icon);

  Widget* area_ = nullptr;
  TextView *before_ = nullptr, *after_ = nullptr, *tip_ = nullptr;
};

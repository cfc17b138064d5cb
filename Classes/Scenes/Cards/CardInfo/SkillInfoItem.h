#pragma once
#include <array>

#include "Data/Players/PlayerSkillProp.h"
#include "Data/Records/SkillVo.h"
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

// A player's skill: icon, level, name, chance and effect, and what its breakthroughs add. The node's position is about
// the middle of the icon.
class SkillInfoItem : public Node {
 public:
  static constexpr int kMaxBreakLevel = 40;

  explicit SkillInfoItem(float textWidth = 450);
  // To be called before setData(). An honour player's skill has its highest value at any star.
  void setHonourPlayer(bool honour) { honour_ = honour; }
  void setData(const SkillVo& skill, int star, int breakLevel);
  void setHonorEquipData();  // the skill of an honour player who has none of his own
  // To be called after setData(). Shows the bonuses of this level and of the next in turn.
  void previewNextBreak(int breakLevel);

 private:
  void placeDescriptionBonus();
  void showOtherBreak();
  std::array<Node*, 3> breakTexts() const { return {breakLevel_, typeBonus_, descriptionBonus_}; }

  const float textWidth_;
  bool honour_ = false;
  PlayerSkillPropVo inTurn_[2];  // the second one is shown at the moment
  Sprite *icon_, *max_;
  AtlasLabel *level_, *breakLevel_;
  Label *name_, *typeCaption_, *type_, *typeBonus_, *description_, *descriptionBonus_;
};

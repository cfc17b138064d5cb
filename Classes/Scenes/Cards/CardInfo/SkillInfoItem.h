#pragma once
#include <array>

#include "Data/Players/PlayerSkillProp.h"
#include "Data/Records/SkillVo.h"
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

// A player's skill: icon, level, name, chance and effect, and what its breakthroughs add. Its place is beside the
// middle of the icon.
class SkillInfoItem : public Node {
 public:
  static constexpr int kMaxBreakLevel = 40;

  explicit SkillInfoItem(float textWidth = 450);
  void setHonourPlayer(bool honour) { honour_ = honour; }  // before setData: he has the highest value at any star
  void setData(const SkillVo& skill, int star, int breakLevel);
  void setHonorEquipData();               // the skill of an honour player who has none of his own
  void previewNextBreak(int breakLevel);  // after setData: this level and the next are shown in turn

 private:
  void placeDescriptionBonus();
  void showOtherBreak();
  std::array<Node*, 3> breakTexts() const { return {breakLevel_, typeBonus_, descriptionBonus_}; }

  const float textWidth_;
  bool honour_ = false;
  PlayerSkillPropVo inTurn_[2];  // the second is shown
  Sprite *icon_, *max_;
  AtlasLabel *level_, *breakLevel_;
  Label *name_, *typeCaption_, *type_, *typeBonus_, *description_, *descriptionBonus_;
};

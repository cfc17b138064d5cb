#pragma once
#include "engine/ui/widgets.h"

// The holder of the title: a word, the society's name and its badge. The row begins at the label's position.
class SocietyGuildBattleLabel : public Widget {
 public:
  bool init() override;
  void setClub(int clubIcon);  // icon or number of a club; ignored below 1
  float rowWidth() const { return rowWidth_; }

 private:
  ImageView *prefix_ = nullptr, *name_ = nullptr, *badge_ = nullptr;
  float rowWidth_ = 0;
};

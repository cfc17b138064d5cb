#pragma once
#include <string>

#include "Data/Items/TeamClothData.h"
#include "Data/Records/ClothInfoVo.h"
#include "Scenes/Squads/Cloth/KitMode.h"
#include "engine/ui/widgets.h"

// What the kit screens show of a kit: its row of the kit table, and the club's level and pieces.
struct KitView {
  explicit KitView(const ClothInfoVo& kit, const KitMode& mode = kClubKits);

  bool made() const { return level >= 0; }
  std::string picture() const;
  const std::string& name() const { return made() ? row.getName() : row.getDebrisName(); }
  float bonus(int ahead = 0) const;  // percent; "ahead": levels above the present one
  std::string bonusText() const;     // "全队 +1.5%"
  static std::string percent(float bonus);

  // Shows the name and, from level 1 on, the level behind it. "behind": the part of the name to the right of its
  // position, 0.5 for a centred name.
  void showName(TextView& name, Widget& levelMark, PictureTextView& number, float behind = 0.5f) const;

  TeamClothVo row;
  int level, pieces, need;  // need: pieces for the next level, 0 at the top
};

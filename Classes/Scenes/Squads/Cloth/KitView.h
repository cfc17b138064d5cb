#pragma once
#include <string>

#include "Data/Items/TeamClothData.h"
#include "Data/Records/ClothInfoVo.h"
#include "Scenes/Squads/Cloth/KitMode.h"
#include "engine/ui/widgets.h"

// A kit as all kit screens show it: its row of the table beside what the club owns of it.
struct KitView {
  explicit KitView(const ClothInfoVo& kit, const KitMode& mode = kClubKits);

  bool made() const { return level >= 0; }
  std::string picture() const;
  const std::string& name() const { return made() ? row.getName() : row.getDebrisName(); }
  float bonus(int ahead = 0) const;  // percent, now or some levels ahead
  std::string bonusText() const;     // "全队 +1.5%"
  static std::string percent(float bonus);

  // With the mark behind the name, from level 1 on. "behind": the share of the name that lies right of its place.
  void showName(TextView& name, Widget& levelMark, PictureTextView& number, float behind = 0.5f) const;

  TeamClothVo row;
  int level, pieces, need;  // need: pieces for the next level, 0 at the top
};

#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"

class Widget;

// The look of a list's row with a player. showPlayer() fills the usual layout "playerRow.json", and others whose
// widgets have the same names: "board", "head", "stars", "name", "grade", and optionally "place", "condition" and
// "tili".
//   rows_ = addRows("playerRow.json", {this, &List::showRow});
//   rows_->onButton("head", this, &List::showCard);
//   void List::showRow(Widget& row, size_t index) {
//     showPlayer(row, items_[index]);
//     row.get<TextView>("value")->setText(ratingText(items_[index]->playerVo.getZonghe()));
//   }
struct PlayerRowLook {
  float starScale = 0.9f, starGap = 2;
  float gradeLimit = 330;  // largest x to which a long name can push the grade
  bool showsWound = true;  // shows an injury instead of the condition
  bool grey = false;
  float gradeGap = 5;
  bool honourStars = true;  // false: honour players have the same stars as others
};
inline constexpr PlayerRowLook kRoomyRow{.starScale = 1, .starGap = 5, .gradeLimit = 350};

void showPlayer(Widget& row, const Ref<ConfigCardItem>& item, const PlayerRowLook& look = {});

std::string gradeText(const PlayerInstanceVo& player);   // "+3", or "" without a grade
std::string lineupText(const PlayerInstanceVo& player);  // "starter" or "substitute" in Chinese, or ""
std::string conditionPicture(const PlayerInstanceVo& player, bool showsWound = true);  // "": no picture
std::string valueText(const char* key, int value);  // a text of "reinforce.xml", followed by the value
std::string ratingText(int rating, int most = 9999);

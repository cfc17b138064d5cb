#pragma once
#include "Data/Records/DisplayRecords.h"

class Widget;

// A player's row in a list. "playerRow.json" is the usual layout; one with other places or more buttons names its parts
// alike: "board", "head", "stars", "name", "grade", and, where it has them, "place", "condition" and "tili".
//   rows_ = addRows("playerRow.json", {this, &List::showRow});
//   rows_->onButton("head", this, &List::showCard);
//   void List::showRow(Widget& row, size_t index) {
//     showPlayer(row, items_[index]);
//     row.get<TextView>("value")->setText(ratingText(items_[index]->playerVo.getZonghe()));
//   }
struct PlayerRowLook {
  float starScale = 0.9f, starGap = 2;
  float gradeLimit = 330;  // the farthest that a long name pushes the grade
  bool showsWound = true;  // in place of the condition
  bool grey = false;
  float gradeGap = 5;
  bool honourStars = true;  // else an honour player has the stars of any other
};
inline constexpr PlayerRowLook kRoomyRow{.starScale = 1, .starGap = 5, .gradeLimit = 350};

void showPlayer(Widget& row, const Ref<ConfigCardItem>& item, const PlayerRowLook& look = {});

std::string gradeText(const PlayerInstanceVo& player);                                 // "+3", or ""
std::string lineupText(const PlayerInstanceVo& player);                                // starter, substitute, or ""
std::string conditionPicture(const PlayerInstanceVo& player, bool showsWound = true);  // "": none
std::string valueText(const char* key, int value);  // a word of "reinforce.xml" first
std::string ratingText(int rating, int most = 9999);

#pragma once
#include "Data/Items/TeensData.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Common/Goods/HeldItems.h"

class Widget;

// Controls the board "pro_bg", which the report and the page for changes have in common: the player, an old and a new
// item, and the costs.
class AssessPanel : public Object {
 public:
  void attach(Widget& board) { board_ = &board; }
  void showPlayer(const PlayerInstanceVo& player);
  void showText(const std::string& text);                          // shows a text in place of the items
  void showItems(const std::string& from, const std::string& to);  // the arrow is hidden if one of them is empty

  void showCosts(const TeensPlayerAssessVo& row);  // also loads how many of these items the club has
  void updateCounts(const IntDictionary& left);
  // Whether the club can pay; true until the numbers are loaded, since the server checks them again.
  bool isCovered() const { return covered_; }

  static std::string getShowCoinNum(long long coins);

 private:
  void updateCost();

  Widget* board_ = nullptr;
  teens::Items costs_;
  HeldItems held_;
  bool covered_ = true;
};

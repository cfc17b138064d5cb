#pragma once
#include "Data/Items/TeensData.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Common/Goods/HeldItems.h"

class Widget;

// What the board "pro_bg" of the report and that of the changes share: the player, an old and a new item, the costs.
class AssessPanel : public Object {
 public:
  void attach(Widget& board) { board_ = &board; }
  void showPlayer(const PlayerInstanceVo& player);
  void showText(const std::string& text);                          // in place of the items
  void showItems(const std::string& from, const std::string& to);  // without an arrow where one is missing

  void showCosts(const TeensPlayerAssessVo& row);  // and asks what the club holds
  void updateCounts(const IntDictionary& left);
  bool isCovered() const { return covered_; }  // until the counts have come it is: the server decides

  static std::string getShowCoinNum(long long coins);

 private:
  void updateCost();

  Widget* board_ = nullptr;
  teens::Items costs_;
  HeldItems held_;
  bool covered_ = true;
};

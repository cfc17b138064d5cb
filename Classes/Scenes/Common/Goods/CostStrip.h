#pragma once
#include <span>
#include <vector>

#include "Scenes/Common/Goods/HeldItems.h"
#include "engine/draw/label.h"

// An item that a step takes, and the number that is needed.
struct Cost {
  int item, need;
};
// Reads a text such as "713-20#1143-5": item and number, for each cost.
std::vector<Cost> costsOf(std::string_view text);

// The look of a CostStrip.
struct CostLook {
  float iconWidth = 72;  // 0: the picture's own width
  float step = 158;      // distance between icons; the middle of the row is at the strip's position
  Vec count{0, -55};     // position of "have/need", from the centre of the icon
  float fontSize = 20;   // 0: no numbers, for layouts that have labels for them (see showCount)
  Vec name{};            // position of the item's name; (0, 0): no name
  Color enough = colors::green, tooFew = colors::red;
  // The jump tag (GoodsSources.h) of the screen that shows the items, so that an item's list of sources does not open
  // the same screen again.
  const char* over = "0-0";
  std::string (*needText)(int need) = nullptr;  // for numbers that are shortened
  const char* countText = "%d/%s";
  bool waits = false;  // hides the numbers until they are loaded
};

// Shows "have/need", in a colour that says whether it is enough.
void showCount(Node& label, int have, int need, const CostLook& look = {});

// The items that a step takes, side by side, each with the number that the club has.
//   costs_ = board->add(make<CostStrip>(CostLook{.step = 274}), 310, 220);
//   costs_->onCounts({this, &Panel::updateButton});
//   costs_->setCosts(costsOf(row.getPropStr()));
//   costs_->askCounts();                                  // in onEnter or later
//   if (!costs_->enough()) return void(CommonTip::show(...));
//   costs_->setCount(1015, model.getSkillPropNum1());     // if a response has the new number
class CostStrip : public Node {
 public:
  explicit CostStrip(const CostLook& look = {}) : look_(look) {}

  void setCosts(std::vector<Cost> costs);  // keeps the numbers that are already loaded
  const std::vector<Cost>& costs() const { return costs_; }
  void askCounts();  // loads the numbers of the shown items; a failure shows the server's message and changes nothing
  // Loads the numbers of these items instead, for screens whose costs change.
  void askCounts(std::span<const int> items);
  void onCounts(const Call<>& then) { counted_ = then; }
  void setCount(int item, int count);
  int count(int item) const { return held_[item]; }  // 0 until it is loaded
  const Cost* lacking() const;                       // the first item of which the club has too few, or null
  bool enough() const { return !lacking(); }

 private:
  void onAnswer();
  void showCounts();

  CostLook look_;
  std::vector<Cost> costs_;
  std::vector<Label*> labels_;
  HeldItems held_;
  Call<> counted_;
};

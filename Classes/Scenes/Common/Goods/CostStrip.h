#pragma once
#include <span>
#include <vector>

#include "Scenes/Common/Goods/HeldItems.h"
#include "engine/draw/label.h"

struct Cost {
  int item, need;
};
// "713-20#1143-5"
std::vector<Cost> costsOf(std::string_view text);

struct CostLook {
  float iconWidth = 72;  // 0: as large as it is
  float step = 158;      // from one icon to the next; the line's middle is the strip's position
  Vec count{0, -55};     // of "have/need", from the icon's middle
  float fontSize = 20;   // 0: no count, where a layout has labels of its own; see showCount
  Vec name{};            // of the item's name; (0, 0): none
  Color enough = colors::green, tooFew = colors::red;
  const char* over = "0-0";                     // the screen that it stands on: an item's sources do not lead there
  std::string (*needText)(int need) = nullptr;  // for needs that are shortened
  const char* countText = "%d/%s";
  bool waits = false;  // no count is shown before it is known
};

// "have/need" in the colour that says whether it is enough.
void showCount(Node& label, int have, int need, const CostLook& look = {});

// The items that a step takes, side by side, each with what the club has of it.
//   costs_ = board->add(make<CostStrip>(CostLook{.step = 274}), 310, 220);
//   costs_->onCounts({this, &Panel::updateButton});
//   costs_->setCosts(costsOf(row.getPropStr()));
//   costs_->askCounts();                                  // from onEnter on
//   if (!costs_->enough()) return void(CommonTip::show(...));
//   costs_->setCount(1015, model.getSkillPropNum1());     // what an answer tells
class CostStrip : public Node {
 public:
  explicit CostStrip(const CostLook& look = {}) : look_(look) {}

  void setCosts(std::vector<Cost> costs);  // known counts stay
  const std::vector<Cost>& costs() const { return costs_; }
  void askCounts();                            // of the items shown; a failure shows its message and changes no count
  void askCounts(std::span<const int> items);  // of these instead, for a screen whose costs change
  void onCounts(const Call<>& then) { counted_ = then; }
  void setCount(int item, int count);
  int count(int item) const { return held_[item]; }  // 0 while it is not known
  const Cost* lacking() const;                       // the first of which there is too little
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

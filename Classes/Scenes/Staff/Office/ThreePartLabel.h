#pragma once
#include <array>

#include "engine/draw/label.h"

// A coloured value between two white texts. "align" tells which part of the line is at the node's position.
//   bonus_ = add(make<ThreePartLabel>(18.0f, colors::green), 160, 40);
//   bonus_->setTexts("收入提升", "2.5%", "");
class ThreePartLabel : public Node {
 public:
  ThreePartLabel(float fontSize, Color valueColor, Align align = Align::Left);
  void setTexts(const std::string& before, const std::string& value, const std::string& after = "");

 private:
  std::array<Label*, 3> parts_;
  Align align_;
};

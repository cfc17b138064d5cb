#pragma once
#include "Scenes/Common/Goods/PropertyPop.h"

// A pop with the goods won by the eight cards, or by the day's choice.
//   FlipJoyGetPop::show("", awards, {this, &FlipJoyLayer::requestEnter});
class FlipJoyGetPop : public PropertyPop {
 public:
  static FlipJoyGetPop* show(const std::string& text, const GoodsList& goods, const Call<>& done = {});
  static FlipJoyGetPop* showWithType(const GoodsList& goods, int type);  // type 9: the goods come out of an egg
  static FlipJoyGetPop* showProperty(const std::string& text, const GoodsList& goods, Node* screen = nullptr,
                                     bool tapForInfo = false);
  bool init() override;

 private:
  void setGetContent(const std::string& text, const GoodsList& goods);
};

// A picture that explains what the eight cards can win.
class FlipJoyAwardPop : public Pop {
 public:
  bool init() override;
};

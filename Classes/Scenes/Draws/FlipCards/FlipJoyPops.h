#pragma once
#include "Scenes/Common/Goods/PropertyPop.h"

// What the eight cards, or the day's choice, have brought.
//   FlipJoyGetPop::show("", awards, {this, &FlipJoyLayer::requestEnter});
class FlipJoyGetPop : public PropertyPop {
 public:
  static FlipJoyGetPop* show(const std::string& text, const GoodsList& goods, const Call<>& done = {});
  static FlipJoyGetPop* showWithType(const GoodsList& goods, int type);  // 9: it comes out of an egg
  static FlipJoyGetPop* showProperty(const std::string& text, const GoodsList& goods, Node* screen = nullptr,
                                     bool tapForInfo = false);
  bool init() override;

 private:
  void setGetContent(const std::string& text, const GoodsList& goods);
};

// A picture that tells what the eight cards can bring.
class FlipJoyAwardPop : public Pop {
 public:
  bool init() override;
};

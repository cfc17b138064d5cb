#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A bubble with the rules of one value, beside the button that opened it. "point": the button's position in the window.
// Any tap closes the bubble.
class TactiscRulesPop : public Pop {
 public:
  static TactiscRulesPop* show(const std::string& text, Vec point) { return Pop::show<TactiscRulesPop>(text, point); }
  TactiscRulesPop(const std::string& text, Vec point) : text_(text), point_(point) {}
  bool init() override;

 private:
  std::string text_;
  Vec point_;
};

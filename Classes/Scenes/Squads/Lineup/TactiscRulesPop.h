#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A bubble beside a rule button, which is at the point of the window; any tap closes it.
class TactiscRulesPop : public Pop {
 public:
  static TactiscRulesPop* show(const std::string& text, Vec point) { return Pop::show<TactiscRulesPop>(text, point); }
  TactiscRulesPop(const std::string& text, Vec point) : text_(text), point_(point) {}
  bool init() override;

 private:
  std::string text_;
  Vec point_;
};

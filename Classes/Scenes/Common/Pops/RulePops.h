#pragma once
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// The rules behind the rule buttons, from the table. A tap beside the board closes it.
class CommonRulePop : public Pop {
 public:
  static CommonRulePop* show(int ruleNumber, Node* parent = nullptr, int z = 0);
  static Ref<Node> button(int ruleNumber);  // the usual one on the back bar, which shows that rule
  bool init() override;
  void addRule(int ruleNumber);

 private:
  ListView* list_ = nullptr;
};

// One of the rule pictures, 0 to 8; it scrolls. A tap beside it closes it.
class DescriptionScrollPop : public Pop {
 public:
  static DescriptionScrollPop* show(int id);
  bool init() override { return setUp({.board = "des_bkg001.png", .closesOutside = true}); }

 private:
  void setContent(const char* picture);
};

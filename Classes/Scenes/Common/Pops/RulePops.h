#pragma once
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Shows a text from the table of rules, by its number. A tap beside the board closes the pop.
class CommonRulePop : public Pop {
 public:
  static CommonRulePop* show(int ruleNumber, Node* parent = nullptr, int z = 0);
  static Ref<Node> button(int ruleNumber);  // for the back bar: opens this pop
  bool init() override;
  void addRule(int ruleNumber);

 private:
  ListView* list_ = nullptr;
};

// Shows a long picture of rules, which scrolls; "id" is its number from 0 to 8. A tap beside the board closes the pop.
class DescriptionScrollPop : public Pop {
 public:
  static DescriptionScrollPop* show(int id);
  bool init() override { return setUp({.board = "des_bkg001.png", .closesOutside = true}); }

 private:
  void setContent(const char* picture);
};

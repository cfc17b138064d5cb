/*
 * Shows the rules of the melee as two pictures, one to a page, with the page handling left to the
 * base class.
 */
#pragma once
#include "Scenes/Common/Pops/RulePagesPop.h"

struct PromoteMeleeRulePop : RulePagesPop {
  static PromoteMeleeRulePop* show() { return Pop::show<PromoteMeleeRulePop>(); }
  PromoteMeleeRulePop()
      : RulePagesPop({.pages = {{"pm_rule1.png"}, {"pm_rule2.png"}},
                      .layout = "PromoteMeleeRulePop.json",
                      .ground = "bg",
                      .groundPicture = "clan_rulepop.png"}) {}
};

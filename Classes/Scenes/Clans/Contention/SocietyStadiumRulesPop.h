/*
 * Supplies RulePagesPop with four pages of three pictures each and tabs that start from the left;
 * it adds no behaviour of its own, and show() creates it through Pop.
 */
#pragma once
#include "Scenes/Common/Pops/RulePagesPop.h"

class SocietyStadiumRulesPop : public RulePagesPop {
 public:
  static SocietyStadiumRulesPop* show() { return Pop::show<SocietyStadiumRulesPop>(); }
  SocietyStadiumRulesPop()
      : RulePagesPop({.pages = {{"so_stadium_zb_rule.png", "so_stadium_zbrule_1bt.png", "so_stadium_zbrule_2bt.png"},
                                {"so_stadium_zd_rule.png", "so_stadium_zdrule_1bt.png", "so_stadium_zdrule_2bt.png"},
                                {"so_stadium_jl_rule.png", "so_stadium_jlrule_1bt.png", "so_stadium_jlrule_2bt.png"},
                                {"so_stadium_zd_info.png", "so_stadium_zdinfo_1bt.png", "so_stadium_zdinfo_2bt.png"}},
                      .tabsFromLeft = true}) {}
};

/*
 * Hands four pages of rule pictures to RulePagesPop and adds no behaviour of its own.
 */
#pragma once
#include "Scenes/Common/Pops/RulePagesPop.h"

// The rules of the league and of the three cups.
class CupMatchRulesPop : public RulePagesPop {
 public:
  static CupMatchRulesPop* show() { return Pop::show<CupMatchRulesPop>(); }
  // The order of the entries is the order of the pages. Just the first entry names a fourth
  // picture, the others leave it out.
  CupMatchRulesPop()
      : RulePagesPop(
            {.pages = {{"matchrule_league.png", "leaguerule_0002bt.png", "leaguerule_0001bt.png", "matchrule_bg.png"},
                       {"matchrule_zuxie.png", "footballcuprule_0002bt.png", "footballcuprule_0001bt.png"},
                       {"matchrule_champion.png", "championcuprule_0002bt.png", "championcuprule_0001bt.png"},
                       {"matchrule_lianmeng.png", "lianmengcuprule_0002bt.png", "lianmengcuprule_0001bt.png"}}}) {}
};

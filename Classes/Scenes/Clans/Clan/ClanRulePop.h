/*
 * Shows the clan's four rule pictures as pages and opens at the page asked for: over a given
 * parent node, or through Pop::show when there is none.
 */
#pragma once
#include "Scenes/Common/Pops/RulePagesPop.h"

class ClanRulePop : public RulePagesPop {
 public:
  enum Page { Members = 1, Lease = 2, Championship = 3 };

  static ClanRulePop* show(int page, Node* parent = nullptr) {
    return parent ? over(parent, make<ClanRulePop>(page), 1000) : Pop::show<ClanRulePop>(page);
  }
  explicit ClanRulePop(int page)
      : RulePagesPop({.pages = {{"clan_rule1.png"}, {"clan_rule2.png"}, {"clan_rule3.png"}, {"clan_rule4.png"}},
                      .layout = "ClanRulePop.json"},
                     page) {}
};

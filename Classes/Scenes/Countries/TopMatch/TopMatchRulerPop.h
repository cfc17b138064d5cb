/*
 * Shows the rules as three pictures in the shared pop for paged rules, opened at the page that the
 * caller passes.
 */
#pragma once
#include "Scenes/Common/Pops/RulePagesPop.h"

struct TopMatchRulerPop : RulePagesPop {
  static TopMatchRulerPop* show(int page) { return Pop::show<TopMatchRulerPop>(page); }
  explicit TopMatchRulerPop(int page)
      : RulePagesPop({.pages = {{"tm_ruler_1.png"}, {"tm_ruler_2.png"}, {"tm_ruler_3.png"}},
                      .layout = "TopMatchRulerPop.json",
                      .ground = "imgBg",
                      .groundPicture = "clan_rulepop.png"},
                     page) {}
};

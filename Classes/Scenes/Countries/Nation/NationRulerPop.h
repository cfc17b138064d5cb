/*
 * Shows the rules of the nation cup as four picture pages, with the configuration handed to the
 * shared RulePagesPop.
 */
#pragma once
#include "Scenes/Common/Pops/RulePagesPop.h"

struct NationRulerPop : RulePagesPop {
  /* The page number is passed through Pop::show to the constructor and on to the base class, and
     NationMainLayer calls this with 1. */
  static NationRulerPop* show(int page) { return Pop::show<NationRulerPop>(page); }
  explicit NationRulerPop(int page)
      : RulePagesPop({.pages = {{"nation_ruler1.png", "nation_ruler1_2t.png", "nation_ruler1_1t.png"},
                                {"nation_ruler2.png", "nation_ruler2_2t.png", "nation_ruler2_1t.png"},
                                {"nation_ruler3.png", "nation_ruler3_2t.png", "nation_ruler3_1t.png"},
                                {"nation_ruler4.png", "nation_ruler4_2t.png", "nation_ruler4_1t.png"}},
                      .layout = "NationRulerPop.json",
                      .ground = "imgBg",
                      .groundPicture = "clan_rulepop.png",
                      .centresPages = true},
                     page) {}
};

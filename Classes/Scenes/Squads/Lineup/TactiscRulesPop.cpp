/*
 * Builds a bubble that grows with its text and pops up with a short bounce.
 */
#include "Scenes/Squads/Lineup/TactiscRulesPop.h"

#include "engine/scene/actions.h"

bool TactiscRulesPop::init() {
  constexpr float kWidth = 362, kGap = 36, kMargins = 30;
  if (!setUp({.board = "", .closesAnywhere = true})) return false;
  setOpacity(0);
  auto* bubble = add(make<NineSlice>("nzs_rule_bkg.png"), point_.x + kGap + kWidth / 2, point_.y);
  const auto words = make<Label>(text_, 20.0f, Size{300, 0});
  // The words wrap at a width of 300 and have to be measured first: words 100 high need a bubble
  // of at least 130.
  bubble->setSize(kWidth, std::max(bubble->height(), words->height() + kMargins));
  bubble->add(words, 40, bubble->height() / 2)->setAnchor(0, 0.5f);
  bubble->run(act::sequence({act::scaleTo(0.3f, 1.1f), act::scaleTo(0.3f, 1)}));
  return true;
}

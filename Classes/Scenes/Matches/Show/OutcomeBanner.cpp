/*
 * Draws the outcome animation with the light behind a win, and mirrors the names and goals of both
 * clubs around the middle. The stars are set afterwards through showStars(), and eventBonusText()
 * words the extra points of an event.
 */
#include "Scenes/Matches/Show/OutcomeBanner.h"

#include "Base/Texts.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/Fit.h"
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

OutcomeBanner::OutcomeBanner(const Side& home, const Side& away) {
  Armature* light = add(freshArmature("jiesuanlight"), 0, 264);
  outcome_ = add(freshArmature("jiesuan"), 0, 264);
  outcome_->play(home.goals > away.goals ? "jiesuanwin" : home.goals == away.goals ? "jiesuanpin" : "jiesuanfail");
  if (home.goals > away.goals) light->play("jiesuanlight");
  addSide(home, -1);
  addSide(away, 1);
  add(make<Sprite>("me_vs.png"), 0, 159);
}

void OutcomeBanner::addSide(const Side& side, float direction) {
  constexpr float kRoom = 190;  // width up to the edge of the board
  auto* name = add(make<Label>(side.name, 24.0f), 107 * direction, 134);
  // The home name ends at -107 and grows to the left, and the away name starts at 107 and grows to
  // the right.
  name->setAnchor(direction < 0 ? 1 : 0, 0.5f);
  shrinkToWidth(*name, kRoom);
  add(make<AtlasLabel>(std::to_string(side.goals), "score002.png", 22.0f, 39.0f, '/'), 82 * direction, 134)
      ->setAnchor(0.5f, 0.5f);
}

void OutcomeBanner::showStars(int stars) {
  // With 2 stars, the bones star1 and star2 get the first picture and star3 the second. A missing
  // bone is skipped.
  for (int i = 1; i <= 3; ++i)
    if (Bone* star = outcome_->bone(formatted("star%d", i)))
      star->setDisplay(make<Sprite>(i <= stars ? "me_star1.png" : "me_star2.png"));
}

std::string eventBonusText(int factor) {
  constexpr int kDoubled = 2;
  if (factor <= 0) return "";
  // A factor of 2 has a text of its own, and other factors are passed into the general one.
  return factor == kDoubled ? texts::matchresult("jifen1") : texts::matchresult("jifen2", factor);
}

/*
 * Opens the training, awakening, breakthrough and skill break screens for one fixed player, and
 * the skill break also with id 0 for nobody. Super training is reached by a jump to its tab. The
 * training result is a pop-up, so a small subclass of the layer shows it on entering.
 */
#include "Scenes/Cards/Develop/AwakenLayer.h"
#include "Scenes/Cards/Develop/BreachLayer.h"
#include "Scenes/Cards/Develop/DevelopPop.h"
#include "Scenes/Cards/Develop/NewDevelopLayer.h"
#include "Scenes/Cards/Develop/SkillBreakLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kStriker = 9000000010;  // seven stars, well trained

Ref<NewDevelopLayer> superDevelop() {
  auto screen = make<NewDevelopLayer>(kStriker);
  screen->jumpToTag(NewDevelopLayer::kSuperDevelop);
  return screen;
}

Ref<Layer> trialResult() {
  struct Stand : NewDevelopLayer {
    using NewDevelopLayer::NewDevelopLayer;
    void onEnter() override {
      NewDevelopLayer::onEnter();
      DevelopTrial trial;
      // Gains, losses and zeros together let every kind of change be seen.
      trial.changes = {6, 0, 3, -2, 0, -1, 0, 2};
      // The flag is set on the first entry, so entering again shows no second pop-up. The club
      // must own the striker.
      if (!std::exchange(shown, true)) DevelopPop::show(*user().playerDic.at(kStriker), trial, {});
    }
    bool shown = false;
  };
  return make<Stand>(kStriker);
}

const Screen developScreens[] = {{"special training", +[] { return make<NewDevelopLayer>(kStriker); }},
                                 {"special training result", &trialResult},
                                 {"super training", &superDevelop},
                                 {"awakening", +[] { return make<AwakenLayer>(kStriker); }},
                                 {"breakthrough", +[] { return make<BreachLayer>(kStriker); }},
                                 {"skill break", +[] { return make<SkillBreakLayer>(kStriker); }},
                                 {"skill break without a player", +[] { return make<SkillBreakLayer>(0); }}};

}  // namespace

/*
 * Registers the screens of the lineup editor, its cheer page and its pop-ups. Editor pages are set
 * up first and then laid over a ground image, while the pop-ups are made without one. The cheer
 * page also changes the shared user data.
 */
#include "Base/Texts.h"
#include "Data/Lineup/SubPos.h"
#include "Data/Names/Features.h"
#include "Scenes/Squads/Lineup/LineupClubPop.h"
#include "Scenes/Squads/Lineup/LineupPop.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Squads/Lineup/StadiumCheer.h"
#include "Scenes/Squads/Lineup/StadiumCheerInfoLayer.h"
#include "Scenes/Squads/Lineup/TactiscRulesPop.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/world/screen.h"

namespace {

Ref<Scene> overLineupGround(const Ref<Node>& screen, const char* ground = "bkg003.jpg") {
  return overGround(ground, screen);
}

Ref<Scene> lineupPage(int tag, const char* ground = "bkg003.jpg") {
  const auto editor = make<NewLineupLayer>();
  // The tab is chosen on the finished editor, before it is laid over the ground.
  editor->jumpToTag(tag);
  return overLineupGround(editor, ground);
}

Ref<Scene> formationChoice() {
  const auto editor = make<NewLineupLayer>();
  // Sends the event that a tap on the button would send, so the formations open through the
  // button's own handler.
  editor->find<Control>("zhenxing")->send(ControlEvent::TouchUpInside);
  return overLineupGround(editor);
}

Ref<Scene> cheerPage() {
  // Puts the club at exactly the level that opens the cheer feature. The level stays in the shared
  // user data after this screen is built.
  user().teamInfo.setLevel(openingLevel(Feature::StadiumCheer));
  return lineupPage(SquadEditor::kCheer, "bkg022.jpg");
}

Ref<LineupPop> benchPlaces() {
  SubPos::getInstance()->getAllClanSubPos(user().subPositionDic);
  return make<LineupPop>(LineupPop::kBenchPlaces);
}

const Screen lineupScreens[] = {
    {"lineup players", +[] { return lineupPage(SquadEditor::kList); }},
    {"lineup tactics", +[] { return lineupPage(SquadEditor::kTactics); }},
    {"lineup formations", &formationChoice},
    {"lineup cheer", &cheerPage},
    {"cheer slot", +[] { return overLineupGround(make<StadiumCheerInfoLayer>(1), "bkg022.jpg"); }},
    {"cheer totals", +[] { return make<StadiumCheerAddPop>(); }},
    {"bench places", &benchPlaces},
    {"lineup save question", +[] { return make<LineupPop>(LineupPop::kSaveQuestion); }},
    {"club bonuses", +[] { return make<LineupClubPop>(clubSquad().bonus(), false); }},
    {"tactics rule", +[] {
       return make<TactiscRulesPop>(texts::lineup("lineuprule10"), Vec{160, 600});
     }}};

}  // namespace

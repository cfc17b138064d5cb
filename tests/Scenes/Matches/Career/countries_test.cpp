// The club career: from the world map to a country's stages.
#include "Control/LayerController.h"
#include "Scenes/Matches/Career/CareerCountryLayer.h"
#include "Scenes/Matches/Career/NewCareerWorldLayer.h"
#include "tests/driver/game_test.h"

namespace {

// Covers the way from the world map through a country to its stages. openWorld hands the map layer
// to the layer controller, while other tests show the country layer alone. The stages are compared
// as a string with one digit for each, where 2 is Current: "112333" means that stage 3 is Current.
class ClubCareer : public GameTest {
 protected:
  void openWorld() {
    LayerController& screens = *LayerController::getInstance();
    screens.setParentLayer(show(make<Layer>()));
    screens.addMainLayerWithTag(make<NewCareerWorldLayer>(), 2);
    screens.jumpToMainLayerByTag(2);
    step(1);
  }
  CareerStageItem& stageItem(int place) { return *as<CareerStageItem>(node(formatted("stage %d", place))->parent()); }
  std::string states() {
    std::string all;
    for (int place = 1; place <= 6; ++place) all += std::to_string(stageItem(place).status());
    return all;
  }
};

TEST_F(ClubCareer, ACountryIsOpenedFromTheWorldMapAndItsStagesArePlayedAndSwept) {
  openWorld();
  EXPECT_EQ(text("continent"), "Europe");
  EXPECT_EQ(text("country name"), "德国");
  EXPECT_FALSE(canTap("worldmap_Asian_1t"));
  EXPECT_LT(node("country 902")->toWorld({}).x, node("country 903")->toWorld({}).x) << "two on each side";
  tap("country 904");
  step(1);
  EXPECT_EQ(net().last("1013")["category"].asString(), "904");
  EXPECT_EQ(states(), "112333");
  EXPECT_FALSE(canTap("saodang"));

  tap("kaishibisai");
  step(1);
  EXPECT_EQ(net().last("1014")["matchId"].asString(), "90403");
  // Returning from the match scene makes stage 4 Current, so the digits change from 112333 to
  // 111233.
  stage::pop();
  step(1);
  EXPECT_EQ(states(), "111233");
  // Choosing stage 1 takes Current away from stage 4, which turns from 2 into 1.
  tap("stage 1");
  EXPECT_EQ(states(), "211133");
  tap("saodang");
  step(1);
  EXPECT_EQ(net().last("1049")["matchId"].asString(), "90401");
}

TEST_F(ClubCareer, ALockedCountryCanBeTurnedToTheFrontButNotOpened) {
  openWorld();
  // Dragging 106 to the left brings another country to the front. The tap on it must send no 1013
  // request.
  dragAt(node("countries")->toWorld({}), {-106, 0});
  step(1);
  EXPECT_EQ(text("country name"), "法国");
  tapAt(node("countries")->toWorld({}));
  step(1);
  EXPECT_EQ(net().count("1013"), 0);
}

TEST_F(ClubCareer, TheMapFollowsTheChosenContinent) {
  onServer("club.countries.furthest = 912");
  openWorld();
  EXPECT_EQ(text("continent"), "North");
  EXPECT_FLOAT_EQ(node<OffsetScroll>("map")->offset().x, -544.5f);
  drag("map", {500, 0});
  step(1);
  tap("worldmap_Asian_1t");
  step(1);
  EXPECT_EQ(node("marker")->position(), (Vec{395.5f, 344.5f}));
  EXPECT_EQ(text("country name"), "中国");
}

TEST_F(ClubCareer, TheTutorialsCountriesAreShownWithoutTheOthers) {
  onServer("club.countries.furthest = 899");
  openWorld();
  EXPECT_FALSE(has("countries"));
  tap("country 900");
  step(1);
  EXPECT_EQ(net().last("1013")["category"].asString(), "900");
  EXPECT_EQ(states(), "233333");
}

TEST_F(ClubCareer, EvenAResultWithoutStarsOpensTheNextStageAndAChosenBossIsOnFire) {
  // Stage 2 has a result without stars and still makes stage 3 Current; the 3 stars of stage 5 do
  // the same for stage 6, the boss. The tap on stage 5 then turns the last two digits from 12 into
  // 21 and puts out the fire.
  onServer("club.countries.stars = {[90402] = 0, [90405] = 3}");
  show(make<CareerCountryLayer>(904));
  step(1);
  EXPECT_EQ(states(), "332312");
  EXPECT_TRUE(stage::running()->find("fire"));
  tap("stage 5");
  EXPECT_EQ(states(), "332321");
  EXPECT_EQ(stageItem(5).starNum(), 3);
  EXPECT_FALSE(stage::running()->find("fire"));
}

TEST_F(ClubCareer, WinningAStageChoosesTheStageThatItOpens) {
  auto* country = show(make<CareerCountryLayer>(904));
  step(1);
  // Called directly, without playing the match, to show that the start button then sends the id of
  // the new stage.
  country->openNextMatch(90403);
  EXPECT_EQ(stageItem(4).status(), CareerStageItem::Current);
  tap("kaishibisai");
  step(1);
  EXPECT_EQ(net().last("1014")["matchId"].asString(), "90404");
}

TEST_F(ClubCareer, DrawingStarsAgainUpdatesThoseOnTheSameNode) {
  Node* node = show(make<Layer>())->add(make<Node>());
  // Drawing 3 and then 1 on the same node must leave three children: the second call dims stars 2
  // and 3 instead of adding more.
  for (const int count : {3, 1}) {
    CareerCountryLayer::drawStarForNum(*node, count);
    ASSERT_EQ(node->children().size(), 3u);
    for (int tag = 1; tag <= 3; ++tag) EXPECT_EQ(as<ControlButton>(node->child(tag))->isHighlighted(), tag <= count);
  }
}

}  // namespace

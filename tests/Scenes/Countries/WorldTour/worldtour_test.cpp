/*
 * Walks through the tour event: a flight is requested, the plane moves for a few seconds, and only
 * after that do the package and the buy button belong to the new city. The tests therefore let
 * game time pass between starting and buying, or leave in the middle of it. The dots that draw a
 * route are checked on their own, without a screen.
 */
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Countries/WorldTour/WorldCupTourMapPanel.h"
#include "tests/Scenes/Countries/Shared/season_fixture.h"

namespace {

struct TourWalk : SeasonWalk {
  void enter(const std::string& prepare) { enterEvent("btn7", prepare); }
};

TEST_F(TourWalk, TheClubFliesOnBuysAndReturns) {
  enter("club.tour = {city = 1, reached = 1, bought = {}}");
  EXPECT_EQ(text("tour text"), texts::worldcup2018("wp_tour_text_first"));
  press("city 2");
  EXPECT_TRUE(shows(texts::worldcup2018("wc_tour_tip2")));
  press("start");
  EXPECT_EQ(net().count("1855"), 1);
  EXPECT_FALSE(canTap("buy")) << "the plane is still flying";
  for (int second = 0; second < 3; ++second) step(1);
  EXPECT_EQ(text("package"), "雪松城纪念礼包");
  EXPECT_NE(text("tour text").find("雪松城"), std::string::npos);
  press("buy");
  EXPECT_EQ(sent("1857", "cityId"), "2");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_FALSE(canTap("buy"));
  EXPECT_TRUE(shows(texts::worldcup2018("wc_tour_buy2")));
  // Returning to a city already reached is request 1856 with the city's id, while flying on was
  // 1855.
  press("city 1");
  EXPECT_EQ(sent("1856", "cityId"), "1");
  for (int second = 0; second < 3; ++second) step(1);
  EXPECT_EQ(text("package"), "晨港纪念礼包");
  press("back");
  EXPECT_TRUE(has("btn7"));
  expectSameAfterNewLogin(*this);
}

TEST_F(TourWalk, TheSightsOfACityCanBeBrowsedInACircle) {
  enter("");
  EXPECT_FALSE(canTap("next sight"));
  press("browse");
  const std::string first = text("sight");
  EXPECT_NE(first.find("中央广场"), std::string::npos);
  // Going back from the first sight wraps round to the end, and one step forward from there
  // returns to the first.
  press("last sight");
  step(0.5f);
  EXPECT_NE(text("sight").find("观景台"), std::string::npos);
  picture("tour-sights.png");
  press("next sight");
  step(0.5f);
  EXPECT_EQ(text("sight"), first);
  for (int second = 0; second < 16; ++second) step(1);
  EXPECT_NE(text("sight"), first) << "the sights change automatically";
  press("start");
  EXPECT_FALSE(has("sights"));
}

TEST_F(TourWalk, LeavingDuringAFlightBlocksNoTouches) {
  enter("");
  press("start");
  // Closes the event with the plane still in the air; a touch block set for the flight must not
  // outlive it.
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_TRUE(canTap("btn7"));
  press("btn7");
  EXPECT_TRUE(canTap("start"));
}

TEST_F(TourWalk, ACityThatIsNotOnTheMapIsReachedWithoutAFlight) {
  enter("");
  // City 12 has no place on the map, so the package and the button must be ready at once, with no
  // steps in between.
  answerWith(1855,
             R"({"currCityId":12,"price":7,"packageName":"远方","userCityList":[{"id":12,"name":"远方","status":1}]})");
  press("start");
  EXPECT_EQ(text("package"), "远方");
  EXPECT_TRUE(canTap("buy"));
  net().answer("1857", R"({"code":9423,"msg":"旅程结束了"})");
  press("buy");
  EXPECT_TRUE(shows("旅程结束了"));
  EXPECT_FALSE(has("start"));
}

TEST_F(TourWalk, TheDotsOfARouteAreSixteenPointsApart) {
  const struct {
    float length;
    size_t dots;
  } cases[] = {{8, 1}, {16, 2}, {17, 2}, {32, 3}, {0, 1}};
  // One dot at the start and one more per full 16 points: a length of 17 gives 1 + 1 = 2, and a
  // length of 0 still gives 1.
  for (const auto& [length, dots] : cases)
    EXPECT_EQ(make<WorldCupTourLine>(Vec{}, Vec{length, 0})->widgets().size(), dots) << length;
  // The dot with index 1 is at the start, so the dots run from the end of the route backwards.
  EXPECT_EQ(make<WorldCupTourLine>(Vec{}, Vec{16, 0})->widgets()[1]->position(), (Vec{0, 0}));
}

}  // namespace

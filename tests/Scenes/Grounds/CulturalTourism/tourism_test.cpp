#include "Base/Texts.h"
#include "Data/Competitions/CulturalTourismData.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class CulturalTourism : public TrainingRoomTest {
 protected:
  void travelTo(const std::string& prepare) {
    enterHub("club.level = 75 " + prepare);
    press("tourism");
    step(0.5f);
  }
};

TEST_F(CulturalTourism, AJourneyRaisesItsAreaAndPaysForAStory) {
  travelTo("club.bag[1556] = 12 club.bag[1557] = 5");
  EXPECT_EQ(text("lab_lv"), texts::stadium("ct_lv", 6));
  press("rightBtn");
  step(1);
  EXPECT_EQ(text("lab_name"), "草原牧场");
  press("btn2");
  EXPECT_EQ(sent("2295", "type") + "/" + sent("2295", "space"), "2/10");
  EXPECT_TRUE(shows("300"));
  press("ok");
  EXPECT_EQ(texts().back(), "x10");  // in the pop, which lies on top
  press("ok");
  EXPECT_EQ(text("lab_lv"), texts::stadium("ct_lv", 6));
  EXPECT_EQ(text("tickets"), "2");
  press("btn2");
  press("cancel");
  EXPECT_EQ(net().count("2295"), 1);

  press("jw");
  pressIn("story 1-2", "holder");
  press("btn");
  EXPECT_EQ(sent("2297", "type") + "/" + sent("2297", "space"), "2/2");
  EXPECT_FALSE(has("btn"));
  for (int page = 0; page < 3; ++page) {
    back();
    step(0.5f);
  }
  EXPECT_EQ(net().count("2288"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(CulturalTourism, ANewClubBuysItsTicketsInTheStore) {
  enterHub("club.step, club.legendStep, club.level, club.diamond = 100, 100, 75, 60", Account::Newcomer);
  press("tourism");
  press("btn1");
  EXPECT_TRUE(shows("今日已购买0/5次"));
  press("ok");
  scrollTo("buy 102013", "goods list");
  press("buy 102013");
  press("btn_duihuan");
  back();
  step(1);
  EXPECT_EQ(text("tickets"), "1");
  press("btn1");
  press("ok");
  press("ok");
  press("btn1");
  EXPECT_TRUE(shows("今日已购买1/5次"));
}

TEST_F(CulturalTourism, AStoryOpensOnlyWithItsPrice) {
  travelTo("club.bag[1557] = 30");
  const auto tapStory = [this](const char* story) { pressIn(story, "holder"); };
  net().trouble("2296", TestNet::Trouble::Refused);
  press("jw");
  tapStory("story 1-2");
  EXPECT_FALSE(has("costs"));
  net().trouble("2296", TestNet::Trouble::None);
  tapStory("story 1-2");
  EXPECT_FALSE(has("costs")) << "the price is still being loaded";
  tapStory("story 1-2");
  EXPECT_TRUE(has("costs"));
  press("btn");
  net().trouble("2296", TestNet::Trouble::Refused);
  press("back");
  tapStory("story 1-3");
  EXPECT_FALSE(has("costs")) << "the number of points left is not known";
}

TEST_F(CulturalTourism, AnUnlockedStoryIsShownEvenIfItsResponseWasLost) {
  travelTo("club.bag[1557] = 25");
  press("jw");
  pressIn("story 1-2", "holder");
  net().troubleOnce("2297", TestNet::Trouble::Lost);
  press("btn");
  step(2);
  EXPECT_FALSE(has("btn") || has("costs"));
  EXPECT_TRUE(shows("15")) << "the points that are left";
  expectSameAfterNewLogin(*this);
}

TEST_F(CulturalTourism, TheAreasCanBeTurnedInACircle) {
  travelTo("club.tourism.space = 1");
  press("leftBtn");
  EXPECT_EQ(text("lab_name"), "南国雨林");
  press("rightBtn");
  EXPECT_EQ(text("lab_name"), "江南水乡");
  drag("pageView", {-300, 0});
  step(1);
  EXPECT_EQ(text("lab_name"), "草原牧场");
  for (int turn = 0; turn < 7; ++turn) {
    drag("pageView", {300, 0});
    step(1);
  }
  EXPECT_EQ(text("lab_name"), "草原牧场");
}

TEST_F(CulturalTourism, TheChosenAreaStaysAfterALookIntoTheStories) {
  travelTo("club.bag[1556] = 12 club.tourism.space = 1");
  press("rightBtn");
  step(1);
  press("rightBtn");
  step(1);
  press("jw");
  back();
  step(1);
  EXPECT_EQ(net().count("2294"), 2);
  press("btn1");
  EXPECT_EQ(sent("2295", "type"), "3");
}

TEST_F(CulturalTourism, AJourneyGoesToTheAreaThatAFlickHasChosen) {
  travelTo("club.bag[1556] = 12 club.tourism.space = 1");
  for (const auto& [way, area] : {std::pair{-200.0f, "2"}, {200, "1"}, {200, "7"}}) {
    const Node* pages = node("pageView");
    dragAt(pages->toWorld(pages->size().middle()), {way, 0}, 0.1f);
    step(0.2f);
    press("btn1");
    EXPECT_EQ(sent("2295", "type"), area);
    press("ok");
    if (has("ok")) press("ok");
    step(1);
  }
}

TEST_F(CulturalTourism, TheRedDotShowsThatAStoryIsLeft) {
  for (const bool left : {true, false}) {
    travelTo(std::string("club.bag[1557] = 99 ") + (left ? ""
                                                         : "for _, told in ipairs(club.tourism.told) do "
                                                           "for place = 1, 99 do told[place] = place end end"));
    EXPECT_EQ(as<TipItem>(node("jw")->children().back().get())->getIsVisible(), left);
  }
}

TEST_F(CulturalTourism, TheFirstAreaOpensIfTheClubsAreaIsUnknown) {
  travelTo("club.tourism.space = 9");
  EXPECT_EQ(text("lab_name"), "江南水乡");
}

}  // namespace

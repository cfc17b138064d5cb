// The turning pages of the home screen, and the stage texts on them.
#include "Data/MatchShowRecords.h"
#include "Scenes/Home/MatchInfoLayer.h"
#include "Scenes/Home/MatchStage.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

namespace {

class HomePages : public GameTest {
 protected:
  // The answer has to be set before this call. Without a page view pages_ stays null, and tags
  // then gives an empty list.
  void openHome() {
    for (const Screen* screen : Screen::all())
      if (screen->name() == "home") stage::run(screen->open());
    step(1);
    pages_ = find("pageView").empty() ? nullptr : as<PageView>(find("pageView").front());
  }
  // The members are placed behind fixed ones inside data, so they come without braces of their own
  // and without a leading comma.
  void answer(const std::string& members) {
    net().answer("1627",
                 R"({"code":200,"msg":"","data":{"resourcesStatus":1,"imBoardVo":{"showStatus":-1},)" + members + "}}");
  }
  std::vector<int> tags() {
    std::vector<int> all;
    for (int i = 0; pages_ && i < pages_->count(); ++i) all.push_back(pages_->page(i)->tag());
    return all;
  }
  PageView* pages_ = nullptr;
};

const char* const kNext = R"("matchList":[{"type":2,"matchType":1,"matchLevel":1,"homeName":"甲队"}])";

TEST_F(HomePages, OnePageStandsStill) {
  answer(kNext);
  openHome();
  EXPECT_EQ(tags(), (std::vector{2}));
  step(20);
  EXPECT_EQ(pages_->current(), 0);
}

TEST_F(HomePages, SeveralPagesGoRound) {
  answer(std::string(kNext) + R"(,"countryLeagueStatus":1)");
  openHome();
  // Two pages are laid out twice, which lets them turn on in one direction without a visible jump
  // back.
  EXPECT_EQ(tags(), (std::vector{8, 2, 8, 2}));
  EXPECT_EQ(pages_->current(), 1);
  step(9);
  EXPECT_EQ(pages_->current(), 2);
  step(9);
  // Index 1 shows the same page, tag 2, as index 3 would. The view can therefore go on from 2 to 1
  // and still seem to move forward.
  EXPECT_EQ(pages_->current(), 1) << "beyond the last page the first one follows";
}

TEST_F(HomePages, TheServersStateGivesDotsAndOffers) {
  // The first offer has no time left, the second has 300 and an award that can be seen.
  answer(R"("playerDebrisStatus":1,"posterStage":5,"globalLeagueBoardVo":{"season":2,"status":1,"weekDay":3},
            "pushPackageList":[{"remainingTime":0},{"remainingTime":300,"awardList":[{"id":1,"status":1}]}])");
  openHome();
  EXPECT_EQ(TipUtil::getInstance()->getNewDebrisStatus(), 33);
  EXPECT_EQ(TipUtil::getInstance()->getSummitStatus(), 1);
  EXPECT_TRUE(has("merchant"));
}

TEST_F(HomePages, WhatTheTeamLacksLowersItsPreparation) {
  answer(std::string(kNext) + R"(,"playerStatus":1)");
  openHome();
  EXPECT_TRUE(shows("%"));
  tap("zbBtn");
  step(0.5f);
  // The reason for the lowered percentage is listed on tapping. Choosing a plan sends 1151 once
  // and removes the reason.
  EXPECT_TRUE(shows("联赛阵容尚未保存"));
  tap("plan1");
  step(0.5f);
  EXPECT_FALSE(shows("联赛阵容尚未保存"));
  EXPECT_EQ(net().count("1151"), 1);
}

TEST_F(HomePages, ThePreviewComparesBothSides) {
  answer(kNext);
  openHome();
  tap("btn");
  step(0.5f);
  EXPECT_TRUE(shows("265"));
  tap("btn");  // closes it
  step(0.5f);
  EXPECT_FALSE(shows("265"));
}

TEST(MatchStageTexts, SeatsOfTheDraw) {
  // Groups 1 to 56 have a seat. The numbers just outside, 0 and 57, give 0 instead of a seat.
  constexpr int seats[][2] = {{1, 50}, {8, 1}, {9, 2}, {16, 51}, {56, 7}, {0, 0}, {57, 0}};
  for (const auto& [group, seat] : seats) EXPECT_EQ(matchStage::seat(group), seat) << group;
}

TEST_F(HomePages, StagesReadAsTheirCompetitionCountsThem) {
  using matchStage::For;
  // The same match can read differently for each reader: level 6, group 9 contains "I" in the
  // preview and "A" in the competition's preview. The last part is empty and matches any text, so
  // that case shows only that group 99 can be read without failing.
  const struct {
    int type, level, group;
    For reader;
    const char* part;
  } cases[] = {{2, 1, 1, For::Page, "h1"},    {2, 6, 9, For::Preview, "I"}, {2, 6, 9, For::CompetitionPreview, "A"},
               {3, 19, 1, For::Page, "2"},    {3, 2, 2, For::Page, "2"},    {3, 2, 2, For::Preview, "B"},
               {5, 2, 6, For::Preview, "b2"}, {2, 1, 99, For::Page, ""}};
  for (const auto& c : cases) {
    MatchInfoVo match;
    match.setMatchType(c.type);
    match.setMatchLevel(c.level);
    match.setMatchGroup(c.group);
    // The part may stand anywhere in the text, as the words around it are not checked.
    EXPECT_NE(matchStage::text(match, c.reader).find(c.part), std::string::npos)
        << c.type << " " << c.level << " " << c.group << ": " << matchStage::text(match, c.reader);
  }
}

}  // namespace

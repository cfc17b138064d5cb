/*
 * Plays the recruit panel against the test server and judges it by the requests it sends and by
 * the change in players and diamonds. SetUp opens a panel and notes the number of players, so each
 * gain is measured against players_. Request 1035 fetches the prices and 1036 performs a draw.
 */
#include "Scenes/Recruit/StoreRecruitPanel.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

class Recruitment : public GameTest {
 protected:
  void SetUp() override {
    show(make<StoreRecruitPanel>());
    step(0.5f);
    players_ = club().playerDic.count();
  }
  static UserData& club() { return *UserData::getInstance(); }
  void draw(int poster) { tap(node("go", poster)); }
  int players_ = 0;
};

TEST_F(Recruitment, IsFreeOnceADay) {
  const int diamonds = club().teamInfo.getDiamond();
  draw(2);
  step(2);
  // A recruitType of "0" marks the free draw, "1" the one paid with diamonds.
  EXPECT_EQ(net().last("1036")["recruitType"].asString(), "0");
  EXPECT_EQ(club().playerDic.count(), players_ + 1);
  tap("back");
  draw(2);
  step(0.5f);
  EXPECT_EQ(net().count("1036"), 1) << "it costs now: the player is asked";
  tap("ok");
  step(2);
  EXPECT_EQ(net().last("1036")["recruitType"].asString(), "1");
  EXPECT_EQ(club().teamInfo.getDiamond(), diamonds - 280);
}

TEST_F(Recruitment, TenComeAtOnceForThoseWhoCanPay) {
  draw(3);
  tap("ok");
  step(4);
  EXPECT_EQ(club().playerDic.count(), players_ + 10);
  tap("zaichou");  // once more
  step(4);
  EXPECT_EQ(club().playerDic.count(), players_ + 20);
  tap("zaichou");
  step(1);
  EXPECT_EQ(club().playerDic.count(), players_ + 20) << "the diamonds are spent";
}

TEST_F(Recruitment, TheHeadingOfTenStaysBelowTheNoticeBar) {
  // The layout is set up after the stage has its new size and before the new panel is built,
  // because the panel from SetUp was made earlier.
  stage::open(640, 960);
  LayoutHelp::getInstance()->initLayout();
  show(make<StoreRecruitPanel>());
  step(0.5f);
  dragAt({320, 300}, {0, 300});  // the last poster into view
  step(1);
  draw(3);
  tap("ok");
  step(4);
  const Node* heading = node("heading");
  ASSERT_TRUE(heading);
  EXPECT_LE(heading->toWorld({0, heading->height()}).y, LayoutHelp::getInstance()->getMidLayoutTop());
}

TEST_F(Recruitment, AsksForThePriceBeforeItDraws) {
  // The refusal covers only the loading of this panel. The first tap then finds no price and sends
  // no draw, and the second one draws.
  net().trouble("1035", TestNet::Trouble::Refused);
  show(make<StoreRecruitPanel>());
  step(0.5f);
  net().trouble("1035", TestNet::Trouble::None);
  draw(2);
  step(0.5f);
  EXPECT_EQ(net().count("1036"), 0);
  draw(2);
  step(0.5f);
  EXPECT_EQ(net().last("1036")["recruitType"].asString(), "0");
}

TEST_F(Recruitment, ALessonThatNobodyCanPayForIsOver) {
  draw(2);  // the free one
  step(2);
  tap("back");
  club().setHelpStep(3);
  NewbieHelper::getInstance()->setHelpStep(3);
  // Only the server's balance is emptied. The lesson still has to move from step 3 to 4 when the
  // confirmed draw cannot be paid.
  onServer("club.diamond = 0");
  draw(2);
  tap("ok");
  step(0.5f);
  EXPECT_EQ(club().getHelpStep(), 4);
}

}  // namespace

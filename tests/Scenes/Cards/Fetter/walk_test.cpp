/*
 * Plays the bond with a player through its screens: giving gifts, reaching the cap of a stage,
 * breaking through, and recovering from refused or lost responses. Each test logs in with a chosen
 * level and number of points, reaches the bond from the player's card, marks gifts and confirms
 * them. The screen already shows the result of marked gifts before anything is sent, so several
 * tests compare that forecast with the state after the response.
 */
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/Fetter/FetterLayer.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// Level n of a bond ends at 100 n (n + 1) points. Each level that ends in 9 needs a breakthrough.
struct BondWalk : LineupWalk {
  // Bonds and relations are keyed by this player id, while the card in playerDic has the id below.
  // The two must not be mixed up.
  static constexpr int kStriker = 10030110;
  static constexpr long long kHisCard = 9000000010;

  void openBond(int level, int exp, const std::string& prepare = "") {
    playAs(Account::Veteran, formatted("club.bonds[%d] = {level = %d, exp = %d} ", kStriker, level, exp) + prepare);
    openLineup();
    openCard(10);
    for (int drags = 0; drags < 10 && !canTap("fetter"); ++drags) dragAt({320, 300}, {0, 200}), step(0.5f);
    press("fetter");
  }
  // Only marks the gifts. Nothing is sent until confirm.
  void give(const char* gift, const char* count) {
    press(gift);
    type("count", count);
    step(0.2f);
  }
  void confirm(const char* button = "queding") {
    tap(button);
    step(4);
  }
};

TEST_F(BondWalk, GiftsRaiseABondToItsCapAndABreakthroughToTheNextStage) {
  // Level 27 ends at 75600 points and level 28 at 81200, so 81000 points show as 5400 of 5600. The
  // seven pieces of 1081 are for the breakthrough, which takes six.
  openBond(28, 81000, "club.bag[1081] = 7 club.bag[1084] = 80");
  EXPECT_EQ(net().last("1186")["propId"].asString(), "1082-1083-1084-1085-1081");
  EXPECT_EQ(text("lab_pre"), "5400/5600");
  const int power = user().playerDic.at(kHisCard)->getZhanLi();
  press("tshg");
  EXPECT_FALSE(canTap("queding"));

  // That makes 1100 points and a total of 82100, which is 900 into level 29.
  give("gift 1084", "6");  // the first five give 200 points each, the next one 100
  EXPECT_EQ(text("lab_lv"), "Lv29");
  EXPECT_EQ(text("lab_pre"), "900/5800");
  confirm();
  EXPECT_EQ(net().last("1967")["propNum"].asString(), "6");
  EXPECT_EQ(text("lab_pre"), "900/5800");
  EXPECT_EQ(text("gift 1084"), "拥有74");
  EXPECT_TRUE(shows("谢谢教练"));
  picture("bond gifts.png");

  // Level 29 ends at 87000, so 4900 points are left. At 100 points per gift that is 49, and the
  // typed 70 is cut down to it.
  type("count", "70");
  EXPECT_EQ(text("count"), "49");
  press("btn_add");
  EXPECT_TRUE(shows("好感度已到上限"));
  confirm();
  EXPECT_EQ(net().last("1967")["lastPlayerTalkId"].asString(), "1");
  EXPECT_EQ(text("lab_num"), "7/6");
  picture("bond break.png");

  confirm("tupo");
  EXPECT_TRUE(shows("解锁加成：状态稳定"));
  press("ok");
  EXPECT_EQ(text("lab_lv"), "Lv30");
  EXPECT_EQ(text("lab_cur_name"), "信赖");
  EXPECT_EQ(text("lab_1_2"), "45");
  EXPECT_EQ(text("lab_8_2"), "15");
  EXPECT_EQ(onServer("count(1081)").asInt(), 1);
  EXPECT_GT(user().playerDic.at(kHisCard)->getZhanLi(), power);
  EXPECT_TRUE(canTap("tshg"));
  expectSameAfterNewLogin(*this);
}

TEST_F(BondWalk, OneKeySendsTheMarkedGiftsAndARefusalChangesNothing) {
  // 7200 points are the very start of level 9, which needs 1800 more. A single piece of 1081 is
  // too few for the breakthrough tried at the end.
  openBond(9, 7200, "club.bag[1081] = 1 club.bag[1082] = 3 club.bag[1083] = nil club.bag[1084] = 2");
  press("tshg");
  press("btn_text_yjxz1");
  EXPECT_EQ(text("lab_pre"), "1800/1800");
  picture("bond one key.png");
  press("btn_text_qxxz");
  EXPECT_EQ(text("lab_pre"), "0/1800");
  press("btn_text_yjxz1");
  // The prepared answer claims level 10, but under either trouble the points must stay as they
  // were. The marks survive as well, since the confirm after the loop sends the gifts without
  // choosing them again.
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::EmptyData}) {
    net().trouble("1999", trouble);
    net().answer("1999", R"({"code":200,"data":{"level":10}})");
    confirm();
    EXPECT_EQ(user().playerFetterDic.at(kStriker)->getExp(), 7200);
  }
  net().trouble("1999", TestNet::Trouble::None);
  net().answer("1999", "");
  confirm();
  EXPECT_EQ(net().last("1999")["propStr"].asString(), "1082-3#1084-2#1085-2");
  press("tupo");
  EXPECT_TRUE(shows("友谊之证不足"));
  EXPECT_EQ(net().count("1967"), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(BondWalk, GiftsCountInFullAgainOnANewDay) {
  openBond(28, 81000, "club.bag[1084] = 80");
  press("tshg");
  give("gift 1084", "6");
  confirm();
  type("count", "70");
  EXPECT_EQ(text("count"), "49");
  passMidnight(*this);
  step(1);
  press("tshg");
  // On the new day five gifts count in full again: of the 4900 points left they give 1000, and 39
  // more at 100 points give the rest, 44 in all.
  give("gift 1084", "70");
  EXPECT_EQ(text("count"), "44");
}

TEST_F(BondWalk, AGiftInReturnIsShownAndCounted) {
  openBond(70, 483000);
  EXPECT_FALSE(has("btn_info"));
  press("tshg");
  EXPECT_FALSE(has("btn_text_yjxz1"));
  // Typed numbers stop at 99. This bond can gain no more points, so the server must keep all its
  // gifts.
  give("gift 1082", "500");
  EXPECT_EQ(text("count"), "99");
  confirm();
  EXPECT_EQ(onServer("count(1082)"), 9000) << "no gift is used up in vain";
  // The four remaining gifts and the two given in return must add up to the six shown below.
  net().answer("1967", R"({"code":200,"data":{"level":70,"exp":483000,"awardStatus":1,"remainPropNum":4,
      "propList":[{"type":3,"id":1082,"num":2}]}})");
  const int power = user().playerDic.at(kHisCard)->getZhanLi();
  confirm();
  press("ok");
  EXPECT_EQ(text("gift 1082"), "拥有6");
  EXPECT_EQ(user().playerDic.at(kHisCard)->getZhanLi(), power) << "the response has no power, so it stays";
}

TEST_F(BondWalk, ABondOfLevelSixtyStrengthensRelationsAndLeavingEarlyBlocksNoTouches) {
  openBond(59, 354000);
  // Cleared on the client first, so that the 5 found afterwards can only come from the
  // breakthrough.
  user().playerRelationDic.need(pairKey(kStriker, 1)).setFetterAdd(0);
  press("jbtp");
  confirm("tupo");
  press("ok");
  EXPECT_EQ(user().playerRelationDic.at(pairKey(kStriker, 1))->getFetterAdd(), 5);

  press("tshg");
  give("gift 1085", "1");
  // Pressed without the usual wait, so the screen is closed while it still holds back touches. The
  // card underneath must accept them again.
  press("queding");
  EXPECT_FALSE(canTap("gift 1082"));
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_TRUE(canTap("fetter"));
}

TEST_F(BondWalk, GiftsAreNotGivenAgainAfterALostResponse) {
  // From 81000 to the cap of 87000 it takes five gifts of 200 points and fifty of 100, hence the
  // 55 below. The server accepts them but the response is lost, and the client has to find the new
  // state by itself.
  openBond(28, 81000, "club.bag[1084] = 200");
  press("tshg");
  give("gift 1084", "55");  // to the cap
  net().troubleOnce("1967", TestNet::Trouble::Lost);
  press("queding");
  step(3);
  EXPECT_EQ(text("lab_lv"), "Lv29");
  press("jbtp");
  EXPECT_TRUE(canTap("tupo"));
}

TEST_F(BondWalk, TheOpenPanelShowsGiftCountsThatArriveLate) {
  net().troubleOnce("1186", TestNet::Trouble::Refused);
  openBond(28, 81000, "club.bag[1084] = 80");
  press("tshg");
  EXPECT_EQ(text("gift 1084"), "拥有0");
  // Long enough for the client to ask for the counts again after the refusal, with the panel still
  // open.
  step(12);
  EXPECT_EQ(text("gift 1084"), "拥有80");
}

TEST_F(BondWalk, AnotherPlayerCanBeChosenThroughTheCard) {
  openBond(28, 81000);
  press("card");
  tap(node<Widget>("player 5")->get("tick"));
  press("queding");
  // One request for the first player and one for the newly chosen one.
  EXPECT_EQ(net().count("1968"), 2);
  EXPECT_NE(net().last("1968")["playerId"].asString(), std::to_string(kHisCard));
  EXPECT_NE(text("lab_lv"), "Lv28");
}

}  // namespace

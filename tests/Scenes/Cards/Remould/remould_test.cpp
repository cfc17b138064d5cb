/*
 * Tests the two ways to remould a card: the tree of stages in PlayerRemouldLayer and the list of
 * options in NewRemouldLayer. open() logs in with a script that changes one card, then opens the
 * screen on that card, and the tests press its buttons and compare requests, texts and the card's
 * record. Several tests end with a second login, which shows whether the client's own bookkeeping
 * agrees with what the server stored.
 */
#include "Control/Doors.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Remould/RemouldOptions.h"
#include "Model/Cards/Remould/RemouldTree.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "engine/scene/reentry.h"
#include "tests/support/picks.h"

namespace {

class Remould : public PickTest {
 protected:
  static constexpr long long kLegend = 9000000040;
  // Looks the card up on every call, so that after a new login the values come from the newly
  // loaded record and not from an old one.
  static PlayerInstanceVo& card() { return user().playerDic.need(kLegend); }

  // The script in prepare can use the name card, which is bound to the legend's card just before
  // it. The login has to come first, since the screen takes the card from the loaded club.
  void open(const char* screen, const std::string& prepare = "") {
    playAs(Account::Veteran, formatted("local card = club.cards[%lld] %s", kLegend, prepare));
    PickTest::SetUp();
    openScreen(screen, PlayerWish{kLegend});
    step(1);
  }
  float pace() const override { return 0.3f; }
  // A tap switches a box over, so a box that is already ticked would be cleared. With an empty
  // list the dialog is confirmed just as it opens.
  void pick(const char* opener, std::initializer_list<int> boxes) {
    press(opener);
    for (const int box : boxes) tap(formatted("box%d", box));
    press("confirm");
  }
  void expectTheSameAfterALogin() {
    // Joins everything a remould can change into one string: attributes, position, coins,
    // relations, and a plus or minus for each option. One comparison then covers all of it, and a
    // failure prints both states. The second login runs an empty script, so nothing is prepared
    // anew in between.
    const auto look = [] {
      std::string all = formatted("%s %d %d %d %d %d %d %d", card().getReformSenior(), card().getReformCount(),
                                  card().getSheMen(), card().getSkillId1(), card().getSelfPosition(),
                                  card().getPlayerType(), card().getGrowType(), user().teamInfo.getCoin());
      for (auto [id, relation] : relationsOf(card()))
        all += formatted(" %d:%d:%d", relation.getRelation1Id(), relation.getAddType1(), relation.getAddValue1());
      for (const RemouldOption& option : remouldOptionsOf(card())) all += option.done ? "+" : "-";
      return all;
    };
    const std::string before = look();
    playAs(Account::Veteran, "");
    EXPECT_EQ(look(), before);
  }
  static constexpr const char* kSenior =
      "card.reformLevel, card.reformCount, card.reformSenior = 6, 2, '6-2-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0'";
};

TEST_F(Remould, AStepRaisesThePlayerAndTheLastOneOpensTheNextStage) {
  // Four of the five steps of the first stage are done, so a single press finishes it and has to
  // remove the lock from the second.
  open("PlayerRemouldLayer", "card.reformLevel, card.reformCount = 1, 4");
  EXPECT_EQ(net().last("1186")["propId"], "1031-1032-1033-1045-1107-1097-1126");
  EXPECT_FALSE(has("page arrow"));
  EXPECT_EQ(text("stage level"), "(4/5)");
  EXPECT_TRUE(node("stage 2")->find("lock"));
  const int shooting = card().getSheMen();
  press("jingjin");
  EXPECT_GT(card().getSheMen(), shooting);
  EXPECT_FALSE(node("stage 2")->find("lock"));
  EXPECT_FALSE(has("cost 1031"));
  EXPECT_FALSE(node<Control>("jingjin")->isEnabled());
  EXPECT_EQ(posted("updateRemouldPlayerItem"), 0) << "the player is in no lineup";
  press("stage 2");
  EXPECT_EQ(text("cost 1031"), "(8995/10)");
  expectTheSameAfterALogin();
}

TEST_F(Remould, APlayersCardOpensBothKindsOfRemould) {
  // The star decides which remould the card offers: 7 stars lead to the tree and command 1816, 8
  // stars to the options and command 2066. The level is set to ten per star to match.
  for (const auto& [id, star, way, button, command] :
       {std::tuple{9000000021, 7, "remould", "jingjin", "1816"}, {9000000027, 8, "newRemould", "gz", "2066"}}) {
    playAs(Account::Veteran, formatted("merge(club.cards[%lld], {star = %d, level = %d})", id, star, star * 10));
    PickTest::SetUp();
    openScreen("NewCardInfoLayer", ShownCard::owned(user().playerDic.need(id)));
    step(1);
    // This button is not present in both cases, so it is pressed only if it is there.
    if (has("peiyang")) pressAndWait("peiyang", 1);
    pressAndWait(way, 1);
    pressAndWait(button, 3);
    EXPECT_EQ(net().last(command)["playerId"], std::to_string(id));
    pressAndWait("back", 1);
    EXPECT_TRUE(has(way));
  }
}

TEST_F(Remould, TheRemouldOpensAtTheNextUnfinishedStage) {
  for (const auto& [level, count, stage] :
       {std::tuple{0, 0, 1}, {3, 2, 3}, {3, 5, 4}, {3, 6, 1}, {6, 1, 6}, {6, 2, 7}}) {
    card().setReformLevel(level);
    card().setReformCount(count);
    EXPECT_EQ(RemouldTree(RemouldTree::kNormal, card()).defaultStage(), stage) << level << "-" << count;
  }
}

TEST_F(Remould, TheSixthStageUnlocksTheSeniorPageAndADragAcrossAThirdTurnsToIt) {
  open("PlayerRemouldLayer", "card.reformLevel, card.reformCount = 5, 5");
  pressAndWait("jingjin", 1);
  EXPECT_EQ(text("stage name"), "第六阶段") << "the sixth stage has a step left";
  EXPECT_TRUE(canTap("page arrow"));
  // A drag over a quarter of the height springs back and one over half of it turns the page, so
  // the two values lie on either side of the third.
  for (const auto& [share, name] : {std::pair{0.25f, "第六阶段"}, {0.5f, "高阶第一重"}}) {
    dragAt({600, node("pages")->position().y + 200}, {0, node("pages")->height() * share}, 2);
    step(2);
    EXPECT_EQ(text("stage name"), name);
  }
  press("jingjin");
  EXPECT_TRUE(card().getReformSenior().starts_with("1-1-0#0-0-0"));
  // Back on the first page, the step that was left is taken. It completes the sixth stage, and the
  // screen moves on to the senior page without another tap.
  pressAndWait("page arrow", 1);
  pressAndWait("jingjin", 1);
  EXPECT_EQ(card().getReformCount(), 2);
  EXPECT_EQ(text("stage name"), "高阶第一重");
}

TEST_F(Remould, TheSeniorStageOfARelationStaysAfterAReserveHasTakenAStep) {
  open("PlayerRemouldLayer", "card.reformLevel, card.reformCount = 6, 2");
  // Position 0 means that the player is in no lineup. The test is about such a player, so it stops
  // if the sample data should change.
  ASSERT_EQ(card().getPosition(), 0);
  EXPECT_TRUE(has("senior stage 11"));
  pressAndWait("page arrow", 1);
  press("stage 7");
  press("jingjin");
  EXPECT_EQ(net().count("1816"), 1);
  pressAndWait("page arrow", 1);
  EXPECT_TRUE(has("senior stage 11"));
}

TEST_F(Remould, ASeniorChoiceCountsForItsOwnStageOnly) {
  open("PlayerRemouldLayer", kSenior);
  pick("select", {3});
  // The choice was made for the stage that was open before. Turning to another stage must drop it,
  // so the press below is refused and no request goes out.
  press("senior stage 8");
  press("jingjin");
  EXPECT_TRUE(shows("请先选择改造的内容"));
  EXPECT_EQ(net().count("2099"), 0);

  pick("select", {3});
  pressAndWait("jingjin", 3);
  // Of the six groups of numbers only the third has changed. Its middle number, 7, is the type
  // that the relation has in the next line.
  EXPECT_EQ(card().getReformSenior(), "6-2-0#0-0-0#20-7-10#0-0-0#0-0-0#0-0-0");
  EXPECT_EQ(relationOf(card(), Relation::SecondEquip)->getAddType1(), 7);
  // Nothing is ticked anew, so the dialog offers the option that the player already has. It is
  // refused and the dialog stays open.
  pick("select", {});
  EXPECT_TRUE(shows("球员已经拥有这一项"));
  EXPECT_TRUE(has("confirm"));
  expectTheSameAfterALogin();
}

TEST_F(Remould, TheSkinOfStageTenUnlocksStageTwelveWhereTwoAttributesAreChosen) {
  open("PlayerRemouldLayer", kSenior);
  EXPECT_FALSE(has("senior stage 12"));
  pressAndWait("page arrow", 1);
  press("stage 10");
  press("jingjin");
  pressAndWait("page arrow", 1);
  press("senior stage 12");
  // Two attributes are ticked when the dialog opens, so box 8 would be a third and is turned down.
  // Confirming then offers the unchanged pair, which gives the second message.
  pick("select", {8});
  EXPECT_TRUE(shows("最多选择两项属性"));
  EXPECT_TRUE(shows("球员已经拥有这一项"));
  // Only ticked boxes are tapped, since a tap on an empty one would tick it. With all of them
  // cleared, box 8 alone is too few and box 4 completes the pair.
  for (int box = 1; box <= 8; ++box)
    if (node<CheckBox>(formatted("box%d", box))->isSelected()) tap(formatted("box%d", box));
  tap("box8");
  press("confirm");
  EXPECT_TRUE(shows("请选择两项属性"));
  tap("box4");
  press("confirm");
  press("jingjin");
  EXPECT_EQ(skinChoiceOf(10007915, 79151), std::pair(15, 8));
  EXPECT_EQ(RemouldTree(RemouldTree::kSenior, card()).stage(12)->getCurLevel(), 1);
}

TEST_F(Remould, EveryRemouldOptionCanBeTakenInTurnAndIsKeptAfterANewLogin) {
  open("NewRemouldLayer");
  press("option 1");
  press("gz");
  EXPECT_TRUE(shows("请先完成基础改造"));
  press("option 0");
  pressAndWait("gz", 3);
  pressAndWait("gz", 3);
  EXPECT_EQ(card().getSelfPosition(), 3);
  press("gz");
  EXPECT_TRUE(shows("还没有选择改造的内容"));
  // No option is selected by hand from here on: after each success the screen goes to the next
  // step itself, and the same button opens the choices for it.
  for (const int box : {4, 5, 6, 2, 6, 2}) {
    pick("btn_select", {box});
    pressAndWait("gz", 3);
  }
  EXPECT_EQ(relationOf(card(), Relation::FirstEquip)->getAddValue1(), 12);
  EXPECT_EQ(relationOf(card(), Relation::SecondEquip)->getRelation1Id(), 33150);
  EXPECT_EQ(card().getSkillId1(), 8015);
  pick("btn_select", {3, 1});
  pressAndWait("gz", 3);
  EXPECT_EQ(net().last("2066")["reformValue2"], "5");
  pick("btn_select", {1, 3});  // the skin has unlocked the option for its attributes
  pressAndWait("gz", 3);
  pressAndWait("gz", 3);
  EXPECT_EQ(card().getCommentBase(), 95);
  EXPECT_EQ(text("lab_pro"), "0/0");
  press("gz");
  EXPECT_TRUE(shows("这一项只能改造一次"));
  // Refused presses send nothing. The eleven requests are 2 for the basic remould, 6 in the loop,
  // 1 for the boxes 3 and 1, and 2 at the end.
  EXPECT_EQ(net().count("2066"), 11);
  expectTheSameAfterALogin();
}

TEST_F(Remould, AChosenRemouldValueRemainsWhenTheScreenIsReloaded) {
  open("NewRemouldLayer");
  for (int option = 0; option < 2; ++option) pressAndWait("gz", 3);
  pick("btn_select", {4});
  stage::enterAgain();
  step(1);
  // No value is chosen after the reload. The third request goes out only if the earlier choice was
  // kept, since without one the press is refused.
  press("gz");
  EXPECT_EQ(net().count("2066"), 3);
}

TEST_F(Remould, ARemouldIsNotSentWithoutItsMaterialsAndCoins) {
  for (const auto& [prepare, shown] :
       {std::pair{"club.bag[1096] = 4", "基础改造的材料不足"}, {"club.coin = 499999", "cancel"}}) {
    // The case's own script comes last and overrides the 5 items. The first case thus lacks one
    // item, while the second has enough of them and can fail only because of the coins.
    open("NewRemouldLayer", std::string("club.bag[1096] = 5 ") + prepare);
    press("gz");
    EXPECT_TRUE(has(shown)) << prepare;
    EXPECT_EQ(net().count("2066"), 0);
  }
}

TEST_F(Remould, AnEmptyResponseTakesNeitherCoinsNorChoices) {
  open("NewRemouldLayer");
  pressAndWait("gz", 3);
  // Noted after the first remould has been paid for, so that any difference would come from the
  // failed one.
  const long long coin = user().teamInfo.getCoin();
  net().trouble("2066", TestNet::Trouble::EmptyData);
  press("gz");
  EXPECT_TRUE(shows("data error"));
  EXPECT_EQ(user().teamInfo.getCoin(), coin);
  EXPECT_TRUE(user().playerReformAddDic.has(kLegend));
}

}  // namespace

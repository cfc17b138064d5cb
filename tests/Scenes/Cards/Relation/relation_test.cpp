/*
 * Plays the screens for groups of related players and compares three things: the text shown, the
 * last request sent for a command, and the records under user(). A test first calls arrive(),
 * which changes the club on the server and logs in, and then reaches a tab through the menus or
 * directly with open(). The last three tests walk through no screen and call the relation
 * functions themselves with tables of cases or hand-set records.
 */
#include "Control/LayerController.h"
#include "Scenes/Cards/Relation/RelationGroups.h"
#include "Scenes/Cards/Relation/RelationLayer.h"
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Start/Login/road.h"
#include "tests/driver/holdings.h"

namespace {

constexpr long long kRelatedCard = 9000000010;  // a striker; he and the club's other one form the relation group 11
constexpr int kRelatedPlayer = 10030110;

class Relations : public Road {
 protected:
  // The script in prepare has to run before the login, so that the client loads the changed club.
  // Afterwards at most five notices are closed, and the loop ends early once no close button can
  // be tapped, so a test starts on a bare home screen.
  void arrive(const std::string& prepare = "") {
    if (!prepare.empty()) onServer(prepare);
    toLogin();
    enter();
    expectHome();
    step(2);
    for (int notices = 0; notices < 5 && canTap("close"); ++notices) press("close");
  }
  void open(int tab, long long card = kRelatedCard, int stage = 1) {
    RelationLayer::open({tab, card, stage});
    step(1);
  }
  float pace() const override { return 1; }
  void tick(int row) { tap(node(formatted("player %d", row))->find("tick")); }
  // The picker is looked up on each call, so this is valid only while it is the current layer,
  // which means before "queding" or "back" is pressed.
  RelationPlayerListLayer* picker() {
    return as<RelationPlayerListLayer>(LayerController::getInstance()->getCurLayer());
  }
  // Reads the newest request of the command, so call it after the press that sends it and before
  // another one follows.
  int sent(const char* command, const char* name) { return integer(net().last(command), name); }
};

TEST_F(Relations, AGroupIsCombinedWashedRenamedAndDissolved) {
  arrive("club.bag[744] = 5 club.bag[747] = 9");
  if (!canTap("ReinforceLayer")) press("more");
  press("ReinforceLayer");
  constexpr int kRelationEntry = 5;
  tap(LayerController::getInstance()->getCurLayer()->child(kRelationEntry));
  step(1);
  EXPECT_FALSE(canTap("combine"));
  press("place 1");
  EXPECT_FALSE(node("player 1")->find("tick")->isVisible()) << "the best player has a group already";
  for (const int row : {3, 4, 5}) tick(row);
  const auto cards = picker()->ticked();
  // Three cards are ticked, yet the ids are read up to index 5 below: the list has a fixed number
  // of places, and the request must repeat the unfilled ones as well.
  const auto ids = relation::playerIdsOf(cards);
  press("queding");
  EXPECT_EQ(text("count 744"), "5/2");
  EXPECT_TRUE(has("same club"));
  EXPECT_FALSE(has("special"));
  const PlayerInstanceVo& player = *user().playerDic.at(cards[0]);
  // The strength is calculated on the client before it is noted. Later values come from the same
  // calculation, so the comparison after the dissolving can ask for exact equality.
  user().calcPlayerZhanli(*user().playerDic.at(cards[0]), true);
  const int alone = user().playerDic.at(cards[0])->getZhanLi();
  press("combine");
  press("ok");
  for (int place = 0; place < 6; ++place)
    EXPECT_EQ(sent("1305", formatted("playerId%d", place + 1).c_str()), ids[place]);
  EXPECT_EQ(text("group"), "结成羁绊：铁三角");
  // Combining took 2 of the 5 items: 5 - 2 = 3. The number after the slash is 0 again because no
  // players are chosen now.
  EXPECT_EQ(text("count 744"), "3/0");
  EXPECT_TRUE(has("club star"));
  EXPECT_NE(text("bonus 3").find("+6.0%"), std::string::npos);
  EXPECT_GT(player.getZhanLi(), alone);
  // The tap that follows is meant for the speech. Without one it would hit whatever lies at that
  // point, so the test stops here instead.
  ASSERT_TRUE(has("speech")) << "the first group is explained";
  tapAt({320, 200});

  press("gxpy");
  press("bigCard");
  // Both groups are listed, the two players of group 11 and the three new ones. Rows count from 1
  // and the list from 0, so listed()[2] is the player whom tick(3) chooses.
  ASSERT_EQ(picker()->listed().size(), 5u);
  ASSERT_EQ(picker()->listed()[2], cards[0]);
  tick(3);
  press("queding");
  EXPECT_FALSE(canTap("gbjc 2"));
  press("gbjc 1");
  EXPECT_EQ(sent("1307", "type"), 2);
  EXPECT_TRUE(shows("+7.5%"));
  EXPECT_EQ(text("count"), "拥有洗练水晶：5");
  // Bonuses are stored in tenths of a percent: the stored 60 is shown as +6.0%, and the proposed
  // 7.5% would be 75. Cancelling drops the proposal, so the record must still say 60.
  press("cancel");
  EXPECT_EQ(relation::membershipOf(ids[0], 1)->getAddValue1(), 60);
  press("gbjc 1");
  // Only the first save is refused. The proposal has to survive that, since the second press sends
  // it again without another wash.
  net().troubleOnce("1308", TestNet::Trouble::Refused);
  press("save");
  press("save");
  EXPECT_EQ(net().count("1308"), 2);
  EXPECT_FALSE(has("save"));
  EXPECT_NE(text("stage 1").find("+7.5%"), std::string::npos);

  press("gxjc");
  // While the result is shown, a tap on a place must not open the picker or clear the names. Only
  // "finish" empties the places, after which there is nothing to combine.
  press("place 1");
  EXPECT_EQ(text("group"), "结成羁绊：铁三角") << "the result stays until it is finished with";
  press("finish");
  EXPECT_FALSE(canTap("combine"));

  press("gxcz");
  press("place 1");
  tick(3);
  press("queding");
  EXPECT_EQ(text("cost"), "x12");
  const int diamonds = user().teamInfo.getDiamond();
  press("rename");
  press("ok");
  EXPECT_EQ(text("message"), "请输入新的名称");
  // The name holds a format specifier and ends with a space. It would come out changed if it were
  // ever used as a format string or trimmed.
  type("name", "%s中场 ");
  press("ok");
  EXPECT_EQ(text("group"), "羁绊名称：%s中场 ");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);
  step(3);
  press("dissolve");
  press("ok");
  // The club starts with group 11, so the new one has the id 12. After it is dissolved, one
  // relation remains.
  EXPECT_EQ(sent("1310", "relationId"), 12);
  EXPECT_FALSE(canTap("dissolve"));
  for (const int id : ids) EXPECT_FALSE(relation::membershipOf(id, 1));
  EXPECT_EQ(user().relationDic.count(), 1);
  EXPECT_EQ(player.getZhanLi(), alone);

  press("store");
  // The balance is read from the server after the dissolving, so that the difference of 40 is the
  // price of the purchase alone.
  const int debris = onServer("count(140001)").asInt();
  press("buy 108003");
  EXPECT_EQ(text("balance"), formatted("羁绊碎片：%d", debris - 40));
  EXPECT_FALSE(canTap("buy 108003"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Relations, TheLessonOnRelationsVisitsAllTabsAndGivesItsGift) {
  // Step 19 is the one in which this lesson runs. The item starts at 0, so the "2/0" at the end is
  // the gift itself.
  arrive("club.level = 23 club.step = 19 club.bag[744] = 0");
  // Each round follows one hint, either a speech that is tapped away or a marker that is tapped in
  // its middle. The limit of 20 ends the test if the lesson never moves on to step 20.
  for (int hints = 0; hints < 20 && user().getHelpStep() == 19; ++hints) {
    ASSERT_TRUE(has("speech") || has("here")) << "at stage " << NewbieHelper::getInstance()->getSubHelpStep();
    tapAt(has("speech") ? Vec{320, 200} : NewbieHelper::middleOf(*node("here")));
    step(1);
  }
  EXPECT_EQ(user().getHelpStep(), 20);
  EXPECT_EQ(net().count("1067"), 1) << "the wash tab was visited";
  EXPECT_EQ(text("count 744"), "2/0");
  EXPECT_TRUE(shows("获得了结成羁绊的材料"));
  press("back");
  EXPECT_FALSE(has("speech")) << "the lesson does not begin again when the player goes back";
  expectSameAfterNewLogin(*this);
}

TEST_F(Relations, AGroupIsNotPaidForAgainAfterALostResponse) {
  arrive("club.bag[744] = 5");
  open(RelationLayer::Combine, 0);
  press("place 1");
  for (const int row : {3, 4, 5}) tick(row);
  press("queding");
  // The server carries out the request but its answer never arrives. The client must still end up
  // with 5 - 2 = 3 items and with empty places, or a second press would pay for the same group
  // again.
  net().troubleOnce("1305", TestNet::Trouble::Lost);
  press("combine");
  press("ok");
  step(1);
  EXPECT_EQ(text("count 744"), "3/0");
  EXPECT_FALSE(canTap("combine"));
  press("place 1");
  for (const int row : {6, 7}) tick(row);
  press("queding");
  // Only two players are chosen, so place 3 is empty and the tap opens the picker. Leaving it with
  // "back" must not clear the two.
  press("place 3");
  press("back");
  EXPECT_TRUE(canTap("combine")) << "players who are chosen after the lost response stay chosen";
}

TEST_F(Relations, RefusedOrEmptyResponsesChangeNoRelation) {
  arrive();
  const int diamonds = user().teamInfo.getDiamond();
  open(RelationLayer::Wash);
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::EmptyData}) {
    net().trouble("1307", trouble);
    press("gbsx 1");
    EXPECT_FALSE(has("save"));
    // trouble() stays in force until it is changed, unlike troubleOnce(). The wash has to work
    // again here, because the save can only be tested with a proposal on the screen.
    net().trouble("1307", TestNet::Trouble::None);
    net().trouble("1308", trouble);
    press("gbjc 1");
    press("save");
    // The record is used through a pointer in the next line, so a missing one has to stop the
    // test.
    ASSERT_TRUE(relation::membershipOf(kRelatedPlayer, 1));
    EXPECT_EQ(relation::membershipOf(kRelatedPlayer, 1)->getAddValue1(), 20);
    press("cancel");
  }
  press("back");
  open(RelationLayer::ReCombine);
  net().trouble("1310", TestNet::Trouble::Refused);
  press("dissolve");
  press("ok");
  EXPECT_EQ(relation::groupSize(kRelatedPlayer, 1), 2);
  press("rename");
  type("name", "x");
  for (const int code : {4005, 500}) {
    net().answer("1309", formatted(R"({"code":%d,"msg":"told","data":{}})", code));
    press("ok");
    EXPECT_TRUE(shows("told"));
    // Both codes show the server's text, but only 500 also writes it into the label of the dialog.
    // The search starts at the parent of the name field, so that the label of this dialog is the
    // one found.
    EXPECT_EQ(node("name")->parent()->find<Label>("message")->text(), code == 4005 ? "" : "told");
  }
  EXPECT_EQ(relation::groupOf(kRelatedPlayer, 1)->getName(), "星河双星");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);

  answerWith(1309, "{}");
  press("ok");
  EXPECT_EQ(relation::groupOf(kRelatedPlayer, 1)->getName(), "x")
      << "the chosen name is stored, even if the response lacks it";
  step(3);
  net().trouble("1310", TestNet::Trouble::None);
  // The answer gives the new balance and not a difference, so the client must hold exactly 7
  // afterwards, whatever it had before.
  answerWith(1310, R"({"diamond":7})");
  press("dissolve");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), 7);
}

TEST_F(Relations, RelationsCannotBeChangedWhileTheAssistantWorksOnThem) {
  arrive();
  for (const auto& [tab, button] : {std::pair(RelationLayer::Wash, "gbsx 1"), {RelationLayer::ReCombine, "dissolve"}}) {
    open(tab);
    // In the first round the flag is set when the tab is already open, so a check made only while
    // opening would miss it. The button itself has to ask.
    PlayerUtil::getInstance()->setHelpRelation(1);
    tap(button);
    EXPECT_TRUE(shows("助理正在"));
    step(4);
    EXPECT_FALSE(has("ok") || has("save"));
    press("back");
  }
}

TEST_F(Relations, ThePickerTakesSixAndListsEachPlayerOnce) {
  // The club gets a second card of a player, so that a list of cards without a check of player ids
  // would name him twice.
  arrive("addCard(10030101) club.level = 65");
  open(RelationLayer::Combine, 9000000001);
  press("place 2");
  const auto listed = picker()->listed();
  EXPECT_EQ(listed[0], 9000000001);
  std::set<int> players;
  for (const long long card : listed) {
    EXPECT_GE(user().playerDic.at(card)->getStar(), 4);
    EXPECT_TRUE(players.insert(user().playerDic.at(card)->getPlayerId()).second);
  }
  // Row 1 holds the card with which the screen was opened, and it is chosen already. Six more make
  // seven, so the last tick is turned down and six remain.
  for (int row = 2; row <= 7; ++row) tick(row);
  EXPECT_TRUE(shows("最多选择6名球员"));
  press("queding");
  EXPECT_TRUE(shows("羁绊人数 6"));
  // A tap on a filled place takes its player out, which leaves five. On an empty place the same
  // tap opens the picker.
  press("place 3");
  EXPECT_TRUE(shows("羁绊人数 5"));
}

TEST_F(Relations, TheRulesShowEachClubsSpecialRelations) {
  arrive();
  open(RelationLayer::Combine, 0);
  press("rules");
  EXPECT_FALSE(has("head 10030110"));
  press("tsgx_guize001bt");
  EXPECT_TRUE(canTap("head 10030110"));
  tapAt({5, 600});
  EXPECT_FALSE(has("tsgx_guize001bt"));
}

TEST_F(GameTest, ARelationIsSpecialOnlyWithExactlyThePlayersOfItsTable) {
  SelfPlayerRelationAddData::Groups specials;
  SelfPlayerRelationAddData::getInstance()->getAllSelfPlayerRelationAddDataDic(specials);
  // The cases rule out shortcuts: an equal sum of ids, a special pair with a third player, and two
  // members of a special four are all refused. The last case has no players at all.
  const std::pair<relation::Members, bool> cases[] = {{{10030111, 10030110}, true},
                                                      {{10030109, 10030112}, false},  // the same sum of ids
                                                      {{10030110, 10030111, 10030101}, false},
                                                      {{10030109, 10030101, 10030106, 10030103}, true},
                                                      {{10030101, 10030103}, false},
                                                      {{}, false}};
  for (const auto& [ids, special] : cases) EXPECT_EQ(relation::isSpecial(ids, specials), special) << ids[0];
}

TEST_F(GameTest, ANewRelationGroupWarnsIfItWouldCutAKeptBonus) {
  const relation::Cards two{kRelatedCard, 9000000001}, three{kRelatedCard, 9000000001, 9000000002};
  // The reference is taken before the group is dissolved, because membershipOf() no longer finds
  // the record afterwards, while the kept bonus is still read from it.
  relation::Membership& kept = *relation::membershipOf(kRelatedPlayer, 1);  // with bonuses of 20 and 10
  EXPECT_FALSE(relation::wouldLoseBonus(two)) << "the bonus is in use, and not a kept one";
  relation::dissolve(11);
  EXPECT_TRUE(relation::wouldLoseBonus(two));
  // A group of three can carry a first bonus of exactly 200, so nothing is lost. At 201 one point
  // would be cut, and the warning is due.
  kept.setAddValue1(200);
  EXPECT_FALSE(relation::wouldLoseBonus(three));
  kept.setAddValue1(201);
  EXPECT_TRUE(relation::wouldLoseBonus(three));
}

TEST(RelationWash, EachBonusIsMarkedAsRaisedLoweredOrAtItsMaximum) {
  using enum relation::Change;
  struct Bonus {
    int value1, type2, value2;
  };
  // An unchanged value gets no mark, even beside one at its maximum (200 and 200 for two players).
  // A second bonus of type 0 counts as none whatever its value: 50 to 50 with type 0 is lowered,
  // and 0 to 10 with type 0 is no change. Maxima depend on the size, so 250 is the top for four
  // players and 300 for five, while seven players have none here.
  const struct {
    int size;
    Bonus stored, proposed;
    std::array<relation::Change, 2> marks;
  } cases[] = {{4, {100, 6, 50}, {249, 6, 100}, {Up, Max}}, {4, {100, 6, 50}, {250, 7, 49}, {Max, Down}},
               {2, {200, 6, 1}, {200, 6, 2}, {None, Max}},  {7, {100, 6, 50}, {999, 6, 999}, {Up, Up}},
               {3, {100, 0, 0}, {99, 6, 100}, {Down, Up}},  {6, {100, 6, 50}, {349, 0, 50}, {Up, Down}},
               {5, {100, 0, 0}, {300, 0, 10}, {Max, None}}};
  const auto record = [](const Bonus& bonus) {
    relation::Membership made;
    made.setAddValue1(bonus.value1);
    made.setAddType2(bonus.type2);
    made.setAddValue2(bonus.value2);
    return made;
  };
  // The difference of the two addresses is the index of the case, which names the failing row in
  // the output.
  for (const auto& c : cases)
    EXPECT_EQ(relation::changes(record(c.stored), record(c.proposed), c.size), c.marks) << &c - cases;
}

}  // namespace

/*
 * Tests the lists from which players are picked: who is listed for which operation, in what order,
 * how many can be ticked and what the opener receives. A test fills the player dictionary by hand,
 * opens a list with the setter of one operation, ticks rows and confirms. Rows are addressed by
 * their place in the list, not by the player's id. An answer of std::nullopt from confirm means
 * that the opener was not called, which differs from Ids{0}, the answer for choosing nobody.
 */
#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Records/ConvertItemVo.h"
#include "Scenes/Cards/Reinforce/EvolveMaterialListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "tests/support/picks.h"

namespace {

struct PlayerPickTest : PickTest {
  using List = ReinforceListLayer;

  // Adds a card with the player id 100 + id.
  static PlayerInstanceVo& add(int id, int star, int level, int position = 0) {
    // Stars and initial stars start out equal; tests that need other states set them through the
    // returned reference.
    auto player = make<PlayerInstanceVo>();
    player->setId(id);
    player->setPlayerId(100 + id);
    player->setStar(star);
    player->setInitStar(star);
    player->setLevel(level);
    player->setPosition(position);
    user().playerDic.set(id, player);
    return *player;
  }
  // Replaces the whole squad with players who differ only in their ids, so that a test can single
  // out one of them by changing one property.
  static void addSpares(int count) {
    user().playerDic.clear();
    for (int id = 1; id <= count; ++id) add(id, 4, 1);
  }
  template <class Set>
  Ref<List> open(Set set, bool several = false) {
    // The setter runs before the list is told whether to choose one or several, and this choice
    // also decides which callback of the opener gets the result.
    auto list = make<List>();
    set(*list);
    several ? list->chooseSeveral({&opener, &Opener::several}) : list->chooseOne({&opener, &Opener::one});
    step();
    return list;
  }
};

TEST_F(PlayerPickTest, EachOperationListsItsPlayersInItsOrder) {
  // Most players carry one peculiarity, such as a lock, an absence or a place in the academy, so a
  // wrong result points at the rule that broke.
  user().playerDic.clear();
  add(1, 7, 70, 1).setClub(user().teamInfo.getIcon());
  add(2, 6, 10, 12);
  add(3, 4, 40).setSelfPosition(8);
  add(4, 5, 1).setLockStatus(1);
  add(5, 2, 1).setSex(1);
  add(6, 5, 1).setOutStatus(1);
  add(7, 7, 70).setGradation(20);
  add(8, 5, 1).setRecruit(1);
  add(9, 5, 1).setHonourStaus(1);
  add(10, 4, 1).setAcademyId(3);
  add(11, 4, 2).setWound(1);
  ClanUserData::getInstance()->corpsTypeDic.set("11", make<Box<int>>(1));
  user().playerDic.at(7)->setSkillBreakLv(40);
  const int top = CommonSuperTrain::getInstance()->getMaxTrainLevel();
  // Player 4 has all three of these levels at the top and drops out of "super develop". Player 7
  // has one there and stays in it.
  user().playerDic.at(4)->setDAtkLevel(top);
  user().playerDic.at(4)->setDDefLevel(top);
  user().playerDic.at(4)->setDGkLevel(top);
  user().playerDic.at(7)->setDGkLevel(top);

  // Static, because the table holds plain function pointers: their lambdas cannot capture, but may
  // use static objects. The same goes for the next helper.
  static const auto slot = [](long long id, int type) {
    ConvertItemVo item;
    item.setCardId(id);
    item.setType(type);
    return item;
  };
  static const auto stage = [](int playerId) {
    auto row = make<BreachLevelInfoVo>();
    row->setPlayerId(playerId);
    row->setStage(1);
    return row;
  };
  const struct {
    const char* name;
    void (*set)(List&);
    // The order matters as well. For "level up" more stars come first and then the higher level,
    // so 11 on level 2 stands before 10 on level 1. Players 1, 3 and 7 are missing there because
    // they have reached ten levels per star.
    Ids listed;
  } cases[] = {{"none", [](List&) {}, {}},
               {"level up", [](List& l) { l.setBigCardList(11); }, {2, 4, 11, 10, 5}},
               {"transfer", [](List& l) { l.setTransferCardList(11); }, {11, 2, 4, 10, 5}},
               {"materials", [](List& l) { l.setSmallCradList(1, {}, 1); }, {5, 3, 7}},
               {"evolve", [](List& l) { l.setEvolveCradList(3); }, {3, 2, 4, 11, 10}},
               {"decompose", [](List& l) { l.setDecomposeCradList({7}, 0); }, {7, 3, 2, 1, 11, 4}},
               {"develop", [](List& l) { l.setDevelopCradList(0); }, {1, 2, 7, 4, 3, 11, 10}},
               {"super develop", [](List& l) { l.setSuperDevelopCradList(0); }, {1, 2, 7, 3, 11, 10}},
               {"transfer material", [](List& l) { l.setTransferMaterialCardList(0, 7, 110); }, {3, 2, 1, 4, 11}},
               {"promote", [](List& l) { l.setPromoteCardList(0); }, {1, 2, 4, 11, 10, 3}},
               {"sublime", [](List& l) { l.setSublimeCardList(7); }, {7, 1}},
               {"convert", [](List& l) { l.setConvertCardId(slot(0, 1), 4, slot(3, 1)); }, {}},
               {"convert beside equipment", [](List& l) { l.setConvertCardId(slot(0, 1), 4, slot(3, 2)); }, {3}},
               {"train", [](List& l) { l.setTrainCradList({}); }, {1, 2}},
               {"rent",
                [](List& l) {
                  l.setOnRentOutList({7, 5});
                },
                {1, 2, 6, 4, 3, 11}},
               {"skill break", [](List& l) { l.setSkillBreakCradList(0); }, {1}},
               {"appointment", [](List& l) { l.setOutSideCardList({}, 2, 8); }, {3, 7, 4, 10}},
               {"favour", [](List& l) { l.setFetterCardList(0); }, {7, 1, 2, 6, 4, 11, 10, 3}},
               {"awaken", [](List& l) { l.setAwakeCardId(0); }, {1, 7}},
               {"breach",
                [](List& l) {
                  l.setBreachCardList({stage(107), stage(101), stage(102)}, 0);
                },
                {1, 7}}};
  // The note for an empty list must appear exactly when no one is listed. Each list is closed
  // before the next opens, as the rows are found by name.
  for (const auto& c : cases) {
    EXPECT_EQ(open(c.set)->listed(), c.listed) << c.name;
    EXPECT_EQ(has("empty"), c.listed.empty()) << c.name;
    back();
  }
}

TEST_F(PlayerPickTest, AConversionListsNoAwakenedAwayOrAcademyPlayers) {
  // Players 2, 3 and 4 each break one condition, which leaves 1 and 5. In the table above, a 3 in
  // the other slot hides player 3 if its type is 1, but not if it is 2, since that id then belongs
  // to equipment.
  addSpares(5);
  user().playerDic.at(2)->setStar(8);
  user().playerDic.at(3)->setOutStatus(1);
  user().playerDic.at(4)->setAcademyId(3);
  EXPECT_EQ(open([](List& l) { l.setConvertCardId({}, 4, {}); })->listed(), (Ids{1, 5}));
}

TEST_F(PlayerPickTest, OnePlayerIsChosenAndOnlySomeListsAllowNone) {
  addSpares(3);
  open([](List& l) { l.setBigCardList(2); });
  EXPECT_EQ(confirm(), Ids{2});
  open([](List& l) { l.setDevelopCradList(0); });
  EXPECT_EQ(confirm(), std::nullopt);
  open([](List& l) { l.setDevelopCradList(1); });
  // The player chosen already cannot be unticked here, only replaced. The second row holds id 3.
  EXPECT_FALSE(node<Widget>("player 1")->get("tick")->isTouchable());
  tickRow("player 2");
  EXPECT_EQ(confirm(), Ids{3});
  EXPECT_FALSE(isOpen());

  add(4, 7, 1);
  open([](List& l) { l.setSkillBreakCradList(4); });
  // This ticks the chosen player once more and so removes him, which this list allows.
  tickRow("player 1");
  EXPECT_EQ(confirm(), Ids{0});
}

TEST_F(PlayerPickTest, OnlyAsManyMaterialsAreChosenAsFitAndNeverTheTargetItself) {
  addSpares(5);
  const int each = PlayerUtil::getInstance()->getProvidedExp(*user().playerDic.at(1));
  ASSERT_GT(each, 1);
  // Player 1 comes already chosen, and two more fit beside him: one gives a point less than each +
  // 1, the second goes past it, and the third tick is refused.
  const auto list = open([&](List& l) { l.setSmallCradList(5, {1}, each + 1); }, true);
  EXPECT_FALSE(node<Widget>("player 1")->get("tick")->isTouchable());
  for (const char* row : {"player 4", "player 2", "player 3"}) tickRow(row);
  EXPECT_TRUE(shows("已足够升到满级"));
  EXPECT_EQ(list->ticked(), (Ids{1, 2, 4}));
  // The ticks are kept in the order they were made, but the opener gets them in the order of the
  // list.
  EXPECT_EQ(confirm(), (Ids{4, 2, 1}));
}

TEST_F(PlayerPickTest, AtMostSixPlayersAreDecomposedAndBusyOnesShowWhyTheyCannotBe) {
  addSpares(7);
  PlayerInstanceVo& busy = add(8, 8, 1, 3);
  busy.setLockStatus(1);
  // The value combines two flags, and each adds its own reason to the text expected below.
  ClanUserData::getInstance()->corpsTypeDic.set("8", make<Box<int>>(1 | 4));
  open([](List& l) { l.setDecomposeCradList({1, 2, 3, 4, 5, 6, 8}, 0); }, true);
  tickRow("player 7");
  EXPECT_TRUE(shows("最多选择6名"));
  EXPECT_FALSE(partOf("player 8", "tick")->isVisible());
  EXPECT_TRUE(shows("已上阵、战队阵容、战队杯赛阵容、已锁定"));
  EXPECT_EQ(partOf("player 8", "stars")->children().size(), 1u);
  // Player 8 was passed in as chosen too, but he is busy and therefore left out of the answer.
  EXPECT_EQ(confirm(), (Ids{1, 2, 3, 4, 5, 6}));
}

TEST_F(PlayerPickTest, TheListForTrainingNeedsFourPlayersAndStaysOpen) {
  user().playerDic.clear();
  for (int id = 1; id <= 4; ++id) add(id, 6, 1, id);
  open([](List& l) { l.setTrainCradList({1, 2, 3}); }, true);
  // Three are too few, so the opener is not called. With the fourth it is, and the list still does
  // not close by itself.
  EXPECT_EQ(confirm(), std::nullopt);
  EXPECT_TRUE(shows("至少要选择4名"));
  tickRow("player 4");
  EXPECT_EQ(confirm(), (Ids{1, 3, 2, 4}));
  EXPECT_TRUE(isOpen());
}

TEST_F(PlayerPickTest, AStaleSquadIsLoadedAgainAndPlayersStayTickedUnderAnotherScreen) {
  // The flag marks the squad as stale. As request 1025 is refused, it stays stale, and the list
  // asks again when the screen above it is gone.
  user().setPlayerSyncFlag(1);
  net().trouble("1025", TestNet::Trouble::Refused);
  const auto list = open([](List& l) { l.setOutSideCardList({}, 1, 0); }, true);
  step(0.5f);
  ASSERT_GE(list->listed().size(), 2u);
  tickRow("player 1");
  tickRow("player 2");
  const long long second = list->listed()[1];
  push(make<Layer>());
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_EQ(net().count("1025"), 2);
  // This list holds one player at a time, so the second tick replaced the first.
  EXPECT_EQ(confirm(), Ids{second});
}

TEST_F(PlayerPickTest, ANewStarTakesUpToTwoSpareCopiesOfThePlayer) {
  addSpares(9);
  // All nine become copies of the same player; the next lines rule out 5 to 9 for one reason each,
  // and 1 is the player who gets the star.
  for (auto [id, player] : user().playerDic) player.setPlayerId(7);
  user().playerDic.at(5)->setOutStatus(1);
  user().playerDic.at(6)->setPosition(12);
  user().playerDic.at(7)->setStar(5);
  user().playerDic.at(8)->setHonorId(1);
  user().playerDic.at(9)->setLockStatus(1);
  const auto list =
      push(make<EvolveMaterialListLayer>(*user().playerDic.at(1), Ids{4}, Call<const Ids&>(&opener, &Opener::several)));
  EXPECT_EQ(list->listed(), (Ids{2, 3, 4}));
  tickRow("player 1");
  tickRow("player 2");
  // Player 4 came chosen and 2 was added, so the tick on 3 is refused until 4 has been removed.
  EXPECT_EQ(list->ticked(), (Ids{4, 2}));
  tickRow("player 3");
  tickRow("player 2");
  EXPECT_EQ(confirm(), (Ids{2, 3}));
}

}  // namespace

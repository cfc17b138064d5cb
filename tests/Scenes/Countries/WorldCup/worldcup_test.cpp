/*
 * Walks through the World Cup hub and the screens behind it: tasks and cup levels, the shop, the
 * top match entrance and the golden eggs. State is set on the test server, and because a change
 * there does not reach an open screen, tests post the hub's update notification when they need a
 * reload. Several cases make requests fail, get lost or wait, and check that the screen recovers
 * and sends no needless requests. The rule cases at the end check percentages, shop order and the
 * reading of partial answers.
 */
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Countries/WorldCup/MatchesWorldCupInfoModel.h"
#include "Scenes/Countries/WorldCup/WorldCupGiftListLayer.h"
#include "Scenes/Countries/WorldCup/WorldCupLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/season_fixture.h"

namespace {

struct WorldCupWalk : SeasonWalk {
  std::string toast(const char* key) { return texts::worldcup2018(key); }
  Node* star(int number) { return node(formatted("img_star%d_2", number)); }
};

TEST_F(WorldCupWalk, TasksBringTheFirstCup) {
  enter("club.worldCup.level = 0 club.worldCup.points = 0");
  EXPECT_TRUE(shows(toast("wp_cupTip1")));
  EXPECT_FALSE(has("nodeProgress") || has("img_star1_1"));
  // This button changes its meaning as the cup grows: without a cup it opens the tasks, with the
  // tasks done it fetches the first cup through 1827, and with a cup it lists the levels through
  // 1826.
  press("btn_zhuli");
  EXPECT_TRUE(shows("(0/5)"));
  EXPECT_FALSE(node<Button>("claim 3")->isTouchable());
  for (const char* task : {"claim 1", "claim 2"}) press(task);
  EXPECT_EQ(sent("1831", "taskId"), "2");
  EXPECT_TRUE(shows(toast("wp_lingqu_succeed")));
  EXPECT_FALSE(node<Button>("claim 1")->isTouchable());
  press("closeBtn");
  EXPECT_EQ(net().count("1825"), 2) << "the hub is loaded again";

  // Counted before the cup is fetched, because its boots are checked as one piece more than the
  // club had.
  const int pieces = onServer("#list(club.equipment)").asInt();
  press("btn_zhuli");
  EXPECT_EQ(net().count("1827"), 1);
  EXPECT_EQ(onServer("#list(club.equipment)"), pieces + 1) << "its boots";
  EXPECT_TRUE(shows(toast("wp_cupTip2")));
  EXPECT_FALSE(canTap("btn6")) << "the stars are coming";
  // Touches stay blocked while the stars light up, and two seconds are enough for that to end.
  step(2);
  EXPECT_TRUE(canTap("btn6"));
  EXPECT_TRUE(has("img_star2_2") && !has("img_star3_2"));
  EXPECT_EQ(text("lab_progress"), "0%");
  press("btn_zhuli");
  EXPECT_EQ(net().count("1826"), 1) << "a player who has a cup sees its levels";
  press("closeBtn");
  expectSameAfterNewLogin(*this);
}

TEST_F(WorldCupWalk, LeavingTheHubWhileAStarLightsUpBlocksNoTouches) {
  enter("club.worldCup.level = 5 club.worldCup.points = 40");
  tap("btn_zhuli");
  step(0.1f);
  EXPECT_FALSE(canTap("btn6"));
  // The layer is closed in the middle of the animation. The block on touches must go with it, or
  // the reopened hub would not react. The new level was already granted, so the sixth star is lit
  // on return.
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_FALSE(has("btn6"));
  openScreen("WorldCupLayer");
  step(0.5f);
  EXPECT_TRUE(canTap("btn6"));
  EXPECT_TRUE(has("img_glow") && has("img_star6_2") && !has("num_star2"));
}

TEST_F(WorldCupWalk, TheShopShowsAPurchaseEvenIfItsResponseWasLost) {
  enter("club.bag[420001], club.bag[420002] = 500, 50");
  press("btn_text_lpz");
  // The server carries out the purchase and only its answer gets lost. The screen must therefore
  // show the offer as bought and the reduced balance of 340, not the 500 from before.
  net().troubleOnce("1829", TestNet::Trouble::Lost);
  press("buy 3");
  step(1);
  EXPECT_EQ(onServer("club.worldCup.bought[3]").asInt(), 1);
  EXPECT_FALSE(canTap("buy 3"));
  EXPECT_TRUE(shows(texts::worldcup2018("wp_score_num", 340)));
}

TEST_F(WorldCupWalk, EachStageOfTheTopMatchHasItsScreen) {
  enter("");
  const struct {
    int stage;
    const char* shown;
  } cases[] = {{0, "btn_final"}, {1, "btn_final"}, {2, "match9"},      {3, "btn_final"},
               {4, "groups"},    {5, "juesai"},    {6, "btn_zhuwei2"}, {7, nullptr}};
  for (const auto& [stage, shown] : cases) {
    onServer(formatted("club.topMatch.stage = %d", stage));
    // The stage was changed on the server alone, so the hub has to load again before its button
    // can lead anywhere new.
    notifications::post(WorldCupLayer::kUpdate);
    step(0.2f);
    press("btn1");
    // Stage 7 opens no screen, so there is nothing to leave; the check after the loop confirms
    // that the hub is still in front.
    if (!shown) continue;
    EXPECT_TRUE(has(shown)) << stage;
    EXPECT_FALSE(has("btn_zhuli"));
    while (!has("btn_zhuli")) press("back");
  }
  EXPECT_TRUE(has("btn_zhuli"));
}

TEST_F(WorldCupWalk, AnEventThatIsNotOpenShowsAMessage) {
  enter("extend(1825, function(data) data.worldClassicOpenStatus = 0 end)");
  press("btn2");
  EXPECT_TRUE(shows(toast("wp_error_tip")));
  // Lets the earlier message disappear, since otherwise it could be mistaken for the one expected
  // next. The loop below waits for the same reason.
  step(3);
  // An error answer closes the whole event: its own text is shown once, and afterwards the
  // entrances give the general hint and leave the hub in place.
  net().answer("1825", R"({"code":9413,"msg":"赛季结束了"})");
  notifications::post(WorldCupLayer::kUpdate);
  step(0.2f);
  EXPECT_TRUE(shows("赛季结束了"));
  EXPECT_EQ(TipUtil::getInstance()->getWorldHomeOpenStatus(), 0);
  for (const char* entrance : {"btn6", "btn_zhuli", "btn_text_lpz"}) {
    step(3);
    press(entrance);
    EXPECT_TRUE(shows(toast("wp_error_tip"))) << entrance;
    EXPECT_TRUE(has("btn6"));
  }
}

TEST_F(WorldCupWalk, CardsAreBoughtAndUpgradedForItems) {
  enter("club.worldCup.shop = 3 club.bag[420001] = 130 club.bag[420002] = 70");
  press("btn_text_lpz");
  press("buy 2");
  EXPECT_EQ(sent("1829", "mallId"), "2");
  step(3);
  press("back");  // closes the card
  EXPECT_TRUE(shows("90/100")) << "the other prices in these items";
  // The search returns the card and then its key, and select(2, ...) keeps the key, under which
  // the same card is found after the upgrade.
  const long long upgraded = onServer("select(2, find(club.cards, {playerId = 10030207}))").asInt64();
  // A copy, because the upgrade changes what is stored under this key. It preserves the old name,
  // stars and level for the comparisons.
  const PlayerInstanceVo before = *user().playerDic.at(upgraded);
  EXPECT_TRUE(shows("原球员：" + before.getName()));
  press("buy 6");
  EXPECT_TRUE(shows("把" + before.getName() + "进阶为"));
  press("ok");
  const PlayerInstanceVo& after = *user().playerDic.at(upgraded);
  // The upgrade replaces the player but keeps the card's key, stars and level.
  EXPECT_EQ(after.getPlayerId(), 10021498);
  EXPECT_EQ(after.getStar(), before.getStar());
  EXPECT_EQ(after.getLevel(), before.getLevel());
  step(3);
  press("back");  // closes the card
  EXPECT_FALSE(canTap("buy 6") || canTap("buy 8")) << "one is sold out, and the club has no player to upgrade";
  expectSameAfterNewLogin(*this);
}

TEST_F(WorldCupWalk, TheShopIsLoadedOnceWhenItsPhaseEndsAndThenFromTimeToTime) {
  enter("");
  SchedulerUtil::getInstance()->start();
  const auto wait = [this](int seconds) {
    while (seconds--) step(1);
  };
  answerWith(1828, R"({"mallStatus":1,"remainTime":3})");
  press("btn_text_lpz");
  // Time left of 0 is answered after the phase ends. The shop must not ask again every second
  // then, so eight seconds bring only the one reload besides the load on opening.
  answerWith(1828, R"({"mallStatus":1,"remainTime":0})");
  wait(8);
  EXPECT_EQ(net().count("1828"), 2);
  answerWith(1828, R"({"mallStatus":1,"remainTime":4,"mallList":[{"mallId":1,"buyPlayerId":10030209}]})");
  wait(7);
  EXPECT_EQ(net().count("1828"), 3);
  // The four seconds left run out while another screen covers the shop. No reload is due until the
  // player returns, which brings the count from 3 to 4.
  openScreen("WorldGoldenEgg");
  wait(5);
  answerWith(1828, R"({"mallStatus":2,"remainTime":9})");
  press("back");
  EXPECT_EQ(net().count("1828"), 4) << "the phase has ended while another screen was in front";
  press("back");
  press("btn_text_lpz");
  EXPECT_TRUE(shows(toast("wp_gift_wait")));
}

TEST_F(WorldCupWalk, TheShopKeepsItsRowsWhileTheSquadCannotBeLoaded) {
  constexpr int kOffers = 12;
  enter("");
  SchedulerUtil::getInstance()->start();
  // The first offer has no comma before it and the loop adds one ahead of each further offer,
  // which keeps the list valid JSON.
  std::string offers = R"({"mallId":1,"buyPlayerId":10030209})";
  for (int id = 2; id <= kOffers; ++id) offers += formatted(R"(,{"mallId":%d,"buyPlayerId":10030209})", id);
  answerWith(1828, R"({"mallStatus":1,"remainTime":3,"mallList":[)" + offers + "]}");
  press("btn_text_lpz");
  answerWith(1828, R"({"mallStatus":3,"remainTime":99,"mallList":[{"mallId":1,"buyPlayerId":10030209}]})");
  // After three seconds the shop reloads and gets a single offer, but the squad it also needs is
  // refused. The twelve rows drawn before must stay, so the last one can still be scrolled to.
  net().trouble("1025", TestNet::Trouble::Refused);
  user().setPlayerSyncFlag(1);
  step(5);
  EXPECT_EQ(net().count("1025"), 1);
  scrollTo("buy 12", "gift list");
}

TEST_F(WorldCupWalk, EggsAreSmashedWhileTheyLast) {
  // Egg 2 is already smashed and two tries are left. Eggs 3 and 9 use them, so the last tap on egg
  // 1 only brings the hint that no tries remain.
  enter("club.worldCup.egg = {smashed = {[2] = true}, luck = 90, left = 2}", "WorldGoldenEgg");
  pressIn("goldenEgg_2", "egg");
  EXPECT_TRUE(shows(toast("smashEgg_tip")));
  pressIn("goldenEgg_3", "egg");
  // The request goes out only after the egg has shaken, so nothing may have been sent right after
  // the tap.
  EXPECT_EQ(net().count("1859"), 0) << "the first egg is still shaking";
  step(1);
  EXPECT_EQ(sent("1859", "position"), "3");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_EQ(net().count("1858"), 2);
  EXPECT_EQ(node("goldenEgg_3")->find<ImageView>("egg")->pictureName(), "wg_img_eggd.png") << "the luck is complete";
  press("zaBtn");
  EXPECT_TRUE(shows(toast("smashEgg_luck_tip")));
  pressIn("goldenEgg_9", "egg");
  step(1);
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  pressIn("goldenEgg_1", "egg");
  EXPECT_TRUE(shows(toast("smashEgg_notimes_tip")));
  expectSameAfterNewLogin(*this);
}

TEST_F(WorldCupWalk, ATapLoadsTheEggsIfTheyCouldNotBeLoadedBefore) {
  enter("", "WorldCupLayer");
  net().trouble("1858", TestNet::Trouble::NoConnection);
  openScreen("WorldGoldenEgg");
  step(1);
  net().trouble("1858", TestNet::Trouble::None);
  // The first touch only fetches the eggs that failed to load and must not claim that the event is
  // closed. The next one smashes, which gives the single 1859.
  touch("zaBtn");
  EXPECT_FALSE(shows(toast("smashEgg_closeacv_tip")));
  press("zaBtn");
  EXPECT_EQ(net().count("1859"), 1);
}

TEST_F(WorldCupWalk, ARefusedSmashTakesNoTry) {
  enter("club.worldCup.egg = {smashed = {}, luck = 0, left = 1}", "WorldGoldenEgg");
  net().troubleOnce("1859", TestNet::Trouble::Refused);
  // With just one try left, a refused smash that used it up would keep the second tap from sending
  // anything. The count therefore has to grow with each tap.
  for (int tap = 1; tap <= 2; ++tap) {
    pressIn("goldenEgg_3", "egg");
    step(1);
    EXPECT_EQ(net().count("1859"), tap);
  }
}

using WorldCupRules = ModelTest;

TEST_F(WorldCupRules, TheProgressToTheNextLevelIsAPercentageWithinItsLimits) {
  const struct {
    int level, have, need, percent;
  } cases[] = {{1, 3, 7, 42}, {1, 3, 0, 0},      {2, 9, 7, 100}, {6, 0, 9, 100},
               {0, 1, 3, 33}, {1, 199, 200, 99}, {1, -5, 9, 0},  {1, 2147483647, 1, 100}};
  for (const auto& [level, have, need, percent] : cases) {
    WorldCupMainVo cup;
    cup.setTrophyLevel(level), cup.setPropNum(have), cup.setLastProp(need);
    EXPECT_EQ(WorldCupLayer::percentOf(cup), percent) << have << " of " << need;
  }
}

TEST_F(WorldCupRules, SoldOutOffersComeLastInTheShop) {
  WorldCupGiftListLayer::Gifts gifts;
  const struct {
    int id, bought, advanced;
    WorldCupGiftListLayer::RowState state;
  } cases[] = {{3000, 1, 0, WorldCupGiftListLayer::CardSoldOut},
               {2148, 0, 0, WorldCupGiftListLayer::CardOnSale},
               {7, 1, 1, WorldCupGiftListLayer::UpgradeSoldOut},
               {9, 0, 1, WorldCupGiftListLayer::NothingToUpgrade},
               {8, 0, 2, WorldCupGiftListLayer::Other}};
  for (const auto& [id, bought, advanced, state] : cases) {
    const auto gift = make<WorldCupGiftVo>();
    gift->setMallId(id), gift->setMaxBuyCount(1), gift->setBuyCount(bought), gift->setAdvancedStatus(advanced);
    EXPECT_EQ(WorldCupGiftListLayer::stateOf(*gift), state) << id;
    gifts.push_back(gift);
  }
  WorldCupGiftListLayer::sortList(gifts);
  std::vector<int> order;
  for (const auto& gift : gifts) order.push_back(gift->getMallId());
  // Offers still to be had come first by rising id: 8, 9, 2148. The sold out ones follow in the
  // same way, so 7 stands behind 2148. Having nobody to upgrade does not count as sold out.
  EXPECT_EQ(order, (std::vector{8, 9, 2148, 7, 3000}));
}

TEST_F(WorldCupRules, AnIncompleteResponseLeavesTheChallengesAsTheyWere) {
  // Both challenges have param 2, so the later one with id 8 replaces the first. Award 2 is
  // dropped for want of a rank list, while award 3 with an empty list is kept. Rank 2 has no
  // prizes and is left out.
  answerWith(1068, R"({"remianCount":4,"matchStatus":1,"worldPveList":[{"param":2,"pveId":7},{"param":2,"pveId":8}],
    "awardList":[{"type":1,"rankList":[{"rank":1,"propList":[{"type":3,"id":717,"num":5}]},{"rank":2}]},{"type":2},
                 {"type":3,"rankList":[]}]})");
  const auto model = carryOut(&MatchesWorldCupInfoModel::getWorldCupInfo);
  // Holds on to the object that was read, so the comparison below can tell whether the model still
  // has this very one or has built another.
  const Ref<WorldCupInfoVo> info = model->worldCupInfoVo;
  EXPECT_EQ(info->getRemainCount(), 4);
  EXPECT_EQ(info->pveDic.at(2)->getPveId(), 8);
  EXPECT_EQ(info->awardDic.keys(), (std::vector<long long>{1, 3}));
  EXPECT_EQ(info->awardDic.at(1)->rankDic.count(), 1);
  EXPECT_EQ(info->awardDic.at(1)->rankDic.at(1)->propArray[0]->getGoodsNum(), 5);

  // This answer has no challenge list. The request still ends with code 0, but the stored
  // information must not be replaced.
  answerWith(1068, R"({"matchStatus":1,"awardList":[]})");
  answerWith(1069, R"({"worldPveList":[{"param":1}]})");
  const auto calls = make<Calls>();
  model->getWorldCupInfo(calls->call());
  step(0.1f);
  EXPECT_EQ(model->getCode(), 0);
  EXPECT_EQ(model->worldCupInfoVo, info);
  model->getWorldCupTiaozhanInfo(3, calls->call());
  step(0.1f);
  EXPECT_EQ(sent("1069", "type"), "3");
  // An empty answer must leave the one challenge read before in place.
  answerWith(1069, "{}");
  model->getWorldCupTiaozhanInfo(3, calls->call());
  step(0.1f);
  EXPECT_EQ(model->pveDic.count(), 1);
  answerWith(1092, R"({"diamond":12,"matchCount":3})");
  model->getWorldCupReset(calls->call());
  step(0.1f);
  EXPECT_EQ(model->getDiamond(), 12);
  EXPECT_EQ(model->getMatchCount(), 3);
  // Four requests, four callbacks: the two incomplete answers have to report back as well, or
  // their callers would wait forever.
  EXPECT_EQ(calls->count, 4);
}

}  // namespace

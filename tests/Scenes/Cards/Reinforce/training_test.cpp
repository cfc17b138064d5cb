/*
 * Plays the training pages from the hub inwards: which entries and tabs are open, how a new star,
 * sublimation and promotion are paid for, and the lessons that lead there. Most tests log in with
 * a prepared club, choose a card, read the preview and then compare it with the card after the
 * response. Failures are staged through the test network, and a few tests replace the server's
 * answer to fix the outcome. The helpers of Training drive the screen and read which tab and
 * player it shows.
 */
#include "Base/Texts.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Scenes/Cards/Reinforce/EvolvePanel.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"
#include "tests/driver/night.h"

namespace {

struct Training : TrainingTest {
  void enterHub() {
    tap("ReinforceLayer");
    step(1);
  }
  // The drag is centred on x = 320: swipe(-200) runs from 420 to 220 and moves to the next page,
  // swipe(200) runs back. The small vertical part makes it as uneven as a real finger.
  void swipe(float across) {
    dragAt({320 - across / 2, 120}, {across, 20}, 0.1f);
    step(0.5f);
  }
  // The current sublayer must be a page with tabs, since the cast is not checked.
  int tab() { return as<TabHost>(LayerController::getInstance()->getCurSubLayer())->currentTab(); }
  long long shownId() {
    const ConfigCardItem* item = node<CardItem>("bigCard")->item();
    // Without a chosen player the card has no item, which is reported as 0.
    return item ? item->playerVo.getId() : 0;
  }
  // Plays a lesson: taps where it points until it shows no more hints.
  void playLesson(int lesson, const std::string& prepare) {
    start(Account::Manager, prepare, lesson);
    // The limit of 20 hints ends a lesson that never finishes; the check on the help step then
    // fails.
    for (int hint = 0; hint < 20 && (has("speech") || has("here")); ++hint) {
      // A speech is closed by a tap on the middle of the screen and goes first, even if a spot is
      // marked too.
      tapAt(has("speech") ? Vec{320, 200} : NewbieHelper::middleOf(*node("here")));
      step(2.5f);
    }
    EXPECT_GT(user().getHelpStep(), lesson);
    // A lesson may end on a page with a back button or on the home screen.
    EXPECT_TRUE(canTap(has("back") ? "back" : "career001")) << "nothing covers the screen";
  }
};

// ---- the hub and the ring of pages

TEST_F(Training, TheTrainingHubOpensEachEntryAtItsLevel) {
  start(Account::Manager);
  const int level = CommonOpenLevel::getInstance()->getOpenLevelByType(23);
  // One level below the opening level and exactly on it: the badge shows as long as the entry is
  // closed.
  for (const auto& [now, isOpen] : {std::pair(level - 1, false), {level, true}}) {
    user().teamInfo.setLevel(now);
    enterHub();
    EXPECT_EQ(canTap("entry 2"), isOpen);
    EXPECT_NE(node("entry 2")->child(2)->isVisible(), isOpen) << "its badge";
    tap("back");
    step(1);
  }
  // The tip is set for both rounds, but it may show only from level 100.
  TipUtil::getInstance()->setSuperDevelopTip(1);
  for (const int now : {99, 100}) {
    user().teamInfo.setLevel(now);
    enterHub();
    EXPECT_EQ(as<TipItem>(node("entry 3")->children().back().get())->getIsVisible(), now == 100);
    CoachUtil::getInstance()->setCoachBuildStatus(0);
    tap("entry 10");
    EXPECT_TRUE(shows(texts::coach("no_caoch_build")));
    tap("back");
    step(1);
  }
}

TEST_F(Training, TheChosenPlayerIsKeptOnTheNextPageIfItSuitsHim) {
  start(Account::Manager, "club.level = 68");
  open(NewReinforceLayer::kLevelUp, kBack);
  // From tab 0 the ring goes to 1, then 5, then 0 again. Tab 5 does not suit this player and shows
  // nobody, yet he is back on tab 0, so the choice survives the page between.
  for (const auto& [next, shown] : {std::pair(1, kBack), {5, 0}, {0, kBack}}) {
    swipe(-200);
    EXPECT_EQ(tab(), next);
    EXPECT_EQ(shownId(), shown) << next;
  }
  choose("bigCard", {kStriker});
  // The other way round, tab 5 takes the striker and tab 1 does not.
  for (const auto& [next, shown] : {std::pair(5, kStriker), {1, 0}}) {
    swipe(200);
    EXPECT_EQ(tab(), next);
    EXPECT_EQ(shownId(), shown) << next;
  }
}

TEST_F(Training, InPlaceOfALockedTabTheFirstOneOpensWithoutAPlayer) {
  start(Account::Manager);
  open(NewReinforceLayer::kSublime, kStriker);
  // The striker was asked for on a tab that is still locked, so the request for him is dropped
  // together with the tab.
  EXPECT_EQ(tab(), NewReinforceLayer::kLevelUp);
  EXPECT_FALSE(has("qysh"));
  EXPECT_EQ(shownId(), 0);
}

// ---- stars

TEST(EvolveRules, EachCopySavesGems) {
  const struct {
    const char* prop;
    int materials;
    std::optional<int> gems;
  } cases[] = {{"30|60", 0, 60}, {"30|60", 1, 30}, {"30|60", 2, 0}, {"30", 0, 0}, {"1|2|3", 0, {}}, {"", 1, {}}};
  for (const auto& [prop, materials, gems] : cases) EXPECT_EQ(gemsForStar(prop, materials), gems) << prop << materials;
}

TEST_F(Training, AFourStarPlayerEvolvesWithACopyOfHimself) {
  start(Account::Manager, R"(club.bag[701] = 40 club.cards[9000000002].lock = 1
                             addCard(10030102, {id = 77, star = 4, level = 37}) addCard(10030102, {id = 78, star = 4}))");
  enterHub();
  tap("entry 1");
  tap("qyjh");
  step(0.5f);
  choose("bigCard", {kBack});
  // Without copies the star costs 64 gems, with one 32 and with two none. The club owns 40, so a
  // single copy is enough.
  EXPECT_EQ(text("cost 701"), "40/64");
  tap("jinhua");
  EXPECT_TRUE(toasts("none_stargem"));
  choose("material 1", {77, 78});
  sleepFor(*this, 11);  // the chosen materials remain after a time in another app
  EXPECT_EQ(text("cost 701"), "40/0");
  // The slots may hold the copies in either order. This takes out 78 wherever it is and leaves 77,
  // whose higher level must lead to a question.
  tap(node<CardSmallItem>("material 1")->item()->playerVo.getId() == 78 ? "material 1" : "material 2");
  EXPECT_EQ(text("cost 701"), "40/32");

  const long long left = user().teamInfo.getCoin() - std::stoll(text("coin cost"));
  // Copied before the order, because the page no longer shows the player afterwards.
  const PlayerInstanceVo promised = node<CardItem>("next card")->item()->playerVo;
  tap("jinhua");
  step(0.5f);
  EXPECT_EQ(net().count("1010"), 0) << "the copy has the higher level";
  tap("ok");
  step(0.5f);
  EXPECT_EQ(card(kBack).getStar(), 5);
  EXPECT_EQ(trainedValues(card(kBack)), trainedValues(promised));
  EXPECT_EQ(card(kBack).getLockStatus(), 1);
  EXPECT_FALSE(user().playerDic.has(77));
  EXPECT_TRUE(user().playerDic.has(78));
  EXPECT_EQ(user().teamInfo.getCoin(), left);
  // 40 owned less the 32 paid.
  EXPECT_EQ(user().teamInfo.getGem(), 8);
  EXPECT_EQ(shownId(), 0);
  EXPECT_FALSE(canTap("jinhua"));
}

TEST_F(Training, ATrainedCopyIsUsedUpOnlyAfterAQuestion) {
  // The last copy is on level 36, the same as the player, and needs no question; level 37 in the
  // test above does.
  for (const auto& [copy, asks] : {std::pair("gradation = 1", true), {"ts = 3", true}, {"level = 36", false}}) {
    start(Account::Manager, formatted("club.bag[701] = 40 addCard(10030102, {id = 77, star = 4, %s})", copy));
    open(NewReinforceLayer::kEvolve, kBack);
    choose("material 1", {77});
    tap("jinhua");
    step(0.5f);
    EXPECT_EQ(shows("培养成果不会保留"), asks) << copy;
    EXPECT_EQ(net().count("1010"), asks ? 0 : 1) << copy;
  }
}

TEST_F(Training, AFailedStarUpAndRefusedItemCountsChangeNothing) {
  start(Account::Veteran);
  open(NewReinforceLayer::kEvolve, kPlaymaker);
  EXPECT_GT(gainBehind("attribute 1"), 0);
  // This answer names new amounts but no player, so it is refused as a whole and the 9,000 gems
  // must stay too.
  net().answer("1010", R"({"code":200,"data":{"propNum":1,"coin":"1"}})");
  tapTwice("jinhua", "1010");
  EXPECT_EQ(net().last("1010")["playerId2"].asString(), "0");
  EXPECT_TRUE(shows("data error"));
  EXPECT_EQ(card(kPlaymaker).getStar(), 6);
  // These requests fetch item counts when a page opens. A refusal must not turn the known count
  // into 0.
  for (const char* command : {"1650", "1508"}) net().trouble(command, TestNet::Trouble::Refused);
  for (const char* page : {"qysh", "qyjh"}) {
    tap(page);
    step(3);
    EXPECT_EQ(user().teamInfo.getGem(), 9000) << page;
  }
}

// ---- sublimation

TEST_F(Training, APlayerCanBeSublimatedUpToTheLastLevel) {
  // Defence starts one level below the last one, so a single order reaches 50.
  start(Account::Veteran, "club.cards[9000000010].riseDef = 49");
  enterHub();
  tap("entry 1");
  tap("qysh");
  step(0.5f);
  choose("bigCard", {kStriker});
  // A player alone is not enough; a type has to be chosen as well.
  EXPECT_FALSE(canTap("shenghua"));
  tap("type 3");
  EXPECT_FALSE(has("cost 992")) << "the first level takes star gems only";
  tap("type 2");
  EXPECT_EQ(text("cost 701"), "9000/105");
  EXPECT_EQ(text("coin cost"), "500000");
  EXPECT_EQ(behind("attribute 4"), "+2");
  EXPECT_EQ(behind("percent 2"), "+0.3%");
  EXPECT_EQ(behind("attribute 7"), "");

  const int power = card(kStriker).getZhanLi();
  tapTwice("shenghua", "1506");
  EXPECT_EQ(net().last("1506")["type"].asString(), "2");
  EXPECT_EQ(text("fangshou_lv"), texts::reinforce("fangshou_lvMax", 50));
  // 50 levels of 0.3% each.
  EXPECT_EQ(node("percent 2")->shownText(), "15.0%");
  EXPECT_GT(card(kStriker).getZhanLi(), power);
  // 9,000 less the 49 that this level takes.
  EXPECT_EQ(user().teamInfo.getRiseGem(), 8951);
  EXPECT_FALSE(canTap("shenghua"));

  tap("type 1");
  net().trouble("1506", TestNet::Trouble::EmptyData);
  tapTwice("shenghua", "1506");
  // The empty response leaves both the level and the gems as they were.
  EXPECT_EQ(card(kStriker).getRAtkLevel(), 5);
  EXPECT_EQ(user().teamInfo.getRiseGem(), 8951);
}

TEST_F(Training, SublimationSaysWhichGemIsShort) {
  // 16 star gems are one too few. With 17 the first check passes, and the 4 pieces of item 992 are
  // the next shortage.
  for (const auto& [stars, key] : {std::pair(16, "none_stargem"), {17, "none_risegem"}}) {
    start(Account::Veteran, formatted("club.bag[701] = %d club.bag[992] = 4", stars));
    open(NewReinforceLayer::kSublime, kStriker);
    tap("type 1");
    tap("shenghua");
    EXPECT_TRUE(toasts(key));
    EXPECT_EQ(net().count("1506"), 0);
  }
}

// ---- promotion

TEST_F(Training, APromotionBringsWhatItsPreviewSaid) {
  // Luck counts in tenths of a percent: 350 adds 35% to the chance of 65%, so this promotion
  // cannot fail and the test does not depend on chance.
  start(Account::Manager, "club.bag[734] = 40 club.promotionLuck = {[9000000007] = 350}");
  enterHub();
  tap("entry 2");
  step(0.5f);
  choose("bigCard", {kPlaymaker});
  EXPECT_EQ(text("items"), "40/29");
  EXPECT_EQ(text("chance"), texts::reinforce("promoteProbStr1", 65));
  EXPECT_EQ(text("extra chance"), "+35.0%");
  // A failure would cost one grade, from 8 to 7.
  EXPECT_EQ(text("promoteFailStr"), texts::reinforce("promoteFailStr", 7));
  const std::string promised = text("next attributes");
  EXPECT_NE(text("attributes"), promised);

  tapTwice("jinjie", "1225");
  EXPECT_EQ(net().last("1225")["addCount"].asString(), "1");
  EXPECT_FALSE(canTap("jinjie")) << "during the celebration";
  step(2);
  EXPECT_EQ(text("grade now"), "+9");
  EXPECT_EQ(text("attributes"), promised);
  // 40 less 29 leaves 11 items, too few for the next grade.
  tap("jinjie");
  EXPECT_TRUE(toasts("none_juxingzheng"));

  const EightValues values = trainedValues(card(kPlaymaker));
  playAs(Account::Manager);
  EXPECT_EQ(trainedValues(card(kPlaymaker)), values) << "after a new login";
}

TEST_F(Training, AFailedPromotionCostsAGradeAndBlocksNoTouchesAfterwards) {
  start(Account::Veteran);
  open(NewReinforceLayer::kPromote, kPlaymaker);
  // The fixed answer stands for a failure: grade 7 instead of 8, and a luck of 15, shown as 1.5%.
  net().answer("1225", R"({"code":200,"data":{"propNum":3,"gradation":7,"addProb":15,"player":{"zhanli":600}}})");
  tapTwice("btn_text_jjwc", "1225");
  EXPECT_EQ(net().last("1225")["addCount"].asString(), "5");
  EXPECT_TRUE(has("promote_fail"));
  EXPECT_EQ(card(kPlaymaker).getGradation(), 7);
  EXPECT_EQ(text("extra chance"), "+1.5%");
  // The page is closed while the failure is still on show, so whatever blocked the touches has to
  // go with it.
  LayerController::getInstance()->popSubLayer();
  step(1);
  EXPECT_TRUE(canTap("ReinforceLayer"));
}

TEST_F(Training, FivePromotionsGoAsFarAsTheItemsReach) {
  // The first grade takes 5 items and the second 8. The remaining 10 are one short of the 11 for
  // the third, so the order for five stops after two.
  start(Account::Veteran, "club.cards[9000000007].gradation = 0 club.bag[734] = 5 + 8 + 10");
  open(NewReinforceLayer::kPromote, kPlaymaker);
  tap("btn_text_jjwc");
  step(0.5f);
  EXPECT_EQ(card(kPlaymaker).getGradation(), 2);
  EXPECT_EQ(text("items"), "10/11");
}

TEST_F(Training, APromotionFailsAsOftenAsItsChanceSaysAndThenTheNextOneIsLikelier) {
  start(Account::Veteran);
  // Grade, luck and items are reset before each of the 200 tries, so they are independent. A
  // success clears the luck, a failure costs a grade and raises it.
  const int risen = onServer(R"((function()
    local card, risen = club.cards[9000000007], 0
    for _ = 1, 200 do
      card.gradation, club.promotionLuck, club.bag[734] = 9, {}, 100
      local after = ask(1225, {playerId = card.id, addCount = 1})
      assert(after.gradation == 10 and after.addProb == 0 or after.gradation == 8 and after.addProb > 0)
      risen = risen + flag(after.gradation == 10)
    end
    return risen
  end)())")
                        .asInt();
  // A chance of 60% gives 120 successes on average with a deviation of about 7, so 30 either way
  // is wide enough that chance hardly ever breaks the test.
  EXPECT_NEAR(risen, 120, 30);
}

TEST_F(Training, TheTopGradeHasNoNextOne) {
  start(Account::Veteran, "club.cards[9000000007].gradation = 20");
  open(NewReinforceLayer::kPromote, kPlaymaker);
  // With nothing above grade 20, the preview repeats the present grade and attributes and warns of
  // no loss.
  EXPECT_EQ(text("grade next"), "+20");
  EXPECT_EQ(text("chance"), texts::reinforce("promoteProbStr2"));
  EXPECT_EQ(text("attributes"), text("next attributes"));
  EXPECT_FALSE(has("promoteFailStr"));
}

// ---- lessons

TEST_F(Training, TheLessonOnPromotionPromotesAPlayerOrEndsForLackOfItems) {
  // Without items the lesson has to end by itself, without sending an order; with 99 it promotes
  // exactly once.
  for (const auto& [items, sent] : {std::pair(0, 0), {99, 1}}) {
    playLesson(23, formatted("club.level = 32 club.bag[734] = %d", items));
    EXPECT_EQ(net().count("1225"), sent);
  }
}

TEST_F(Training, TheLessonOnSublimationEndsOnItsPage) {
  // Level 68 opens the sublimation tab, which this account does not have by default.
  playLesson(26, "club.level = 68");
  EXPECT_EQ(tab(), NewReinforceLayer::kSublime);
}

}  // namespace

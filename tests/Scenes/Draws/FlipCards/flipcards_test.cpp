/*
 * Covers several card and gift activities, a prize wheel and the touch layer that reports swipes
 * and taps. The activities are opened by icon number through enter, the wheel is put on a bare
 * layer, and the touch layer is fed with drags directly. Many cases turn on timing: cards and
 * wheel need game time to turn, and a page may be removed in between and come back. Such tests
 * keep a reference to the page and then check that nothing is paid twice or lost.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Activities/Activity/ActivityLayer.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Draws/FlipCards/FlipJoyPops.h"
#include "Scenes/Draws/FlipCards/TouchLayer.h"
#include "Scenes/Draws/Shared/DealtCard.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct FlipCards : GameTest {
  void enter(int icon, const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("ActivityLayer", icon);
    step(1);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
  bool isUp(int place) { return node<DealtCard>(formatted("card %d", place))->state() == DealtCard::FaceUp; }
};

constexpr int kFlip = 1049, kEightCards = 1019, kNecessities = 1021;

TEST_F(FlipCards, AHandOfCardsIsDealtChangedOnceAndScored) {
  enter(kFlip, "club.flip.starts = 3");
  press("deal one");
  EXPECT_EQ(sent("1511", "matchType"), "1");
  EXPECT_TRUE(isUp(1) && isUp(5));
  EXPECT_FALSE(has("deal one"));
  // No card is chosen yet, so the game shows a hint and sends nothing.
  press("exchange");
  EXPECT_TRUE(shows(texts::activity("rioexchange")));
  EXPECT_EQ(net().count("1512"), 0);
  press("card 2");
  // A tap followed by a very short step leaves card 4 in the middle of its turn. The first
  // exchange is ignored for that reason, and the second one comes when the card has settled.
  tap("card 4");
  step(0.05f);
  press("exchange");
  EXPECT_EQ(net().count("1512"), 0) << "while a card turns";
  press("exchange");
  // The places of the chosen cards are joined with a dash, in the field that carried the kind of
  // deal before.
  EXPECT_EQ(sent("1512", "matchType"), "2-4");
  EXPECT_TRUE(isUp(2) && isUp(4));
  press("card 1");
  EXPECT_TRUE(isUp(1)) << "a hand is changed once";
  EXPECT_FALSE(canTap("exchange"));
  // The points depend on the cards dealt, so the test only asks that completing the hand raises
  // the score.
  const int score = onServer("club.flipScore").asInt();
  press("complete");
  EXPECT_GT(onServer("club.flipScore").asInt(), score);
  press("ok");
  EXPECT_EQ(text("score"), texts::activity("flipscore", onServer("club.flipScore").asInt()));
  EXPECT_FALSE(isUp(1));

  const long long before = diamonds();  // two tickets are left for five deals, so diamonds pay for the rest
  press("deal five");
  EXPECT_EQ(diamonds(), before - 100);
  press("complete");
  press("ok");
  expectSameAfterNewLogin(*this);
}

TEST_F(FlipCards, NoCardsAreDealtWithoutDiamonds) {
  enter(kFlip, "club.flip.starts, club.diamond = 0, 0");
  press("deal one");
  // The request is sent even with nothing to pay with; the offer to buy diamonds follows from the
  // answer.
  EXPECT_EQ(net().count("1511"), 1);
  EXPECT_TRUE(shows(texts::popup("outofpop9"))) << "the player can buy diamonds";
  EXPECT_FALSE(isUp(1));
}

TEST_F(FlipCards, TheFinalResultIsClosedWithItsPage) {
  enter(kFlip, "club.flip.over = true");
  EXPECT_TRUE(has("winner"));
  // The number of visible texts serves as a fingerprint of the page: a second prize popup after
  // the ranking would raise it.
  const size_t shown = texts().size();
  press("flip_rank");
  EXPECT_TRUE(shows(texts::activity("flip_noname"))) << "the last place is vacant";
  back();
  step(1);
  EXPECT_EQ(texts().size(), shown) << "the prizes are shown once";
  // The page still shows the final result after this change; it takes a visit to the ranking and
  // back to load the new state.
  onServer("club.flip.over = false");
  press("flip_rank");
  back();
  step(1);
  EXPECT_TRUE(has("deal one") && !has("winner"));
}

TEST_F(FlipCards, TwoChosenCardsShowThePrizeAndOnlyTheFirstTurnIsFree) {
  enter(kEightCards);
  // 1 stands for a free turn that is waiting. It must drop to 0 once the turn is used, or the hint
  // would stay on.
  EXPECT_EQ(TipUtil::getInstance()->getFlipjoyStatus(), 1);
  step(2);
  const long long before = diamonds();
  press("btn_1");
  EXPECT_EQ(sent("2013", "cardNum"), "1");
  step(2);
  press("back 3");
  press("back 6");
  step(3);
  press("ok");
  EXPECT_EQ(diamonds(), before) << "the first one is free";
  EXPECT_EQ(net().count("2012"), 2);
  EXPECT_EQ(TipUtil::getInstance()->getFlipjoyStatus(), 0);
  step(2);
  press("btn_1");
  EXPECT_EQ(diamonds(), before - 100);
  step(2);
  press("back 0");
  press("back 1");
  step(3);
  press("ok");
  step(2);
  expectSameAfterNewLogin(*this);
}

TEST_F(FlipCards, ASeriesIsPaidForOnceEvenIfThePlayerLeavesIt) {
  enter(kEightCards, "club.diamond = 1000");
  step(2);
  press("btn_2");
  // The series costs 950 of the 1000 diamonds. The 50 left are too few for a second one, so
  // another payment could not go unnoticed.
  EXPECT_EQ(diamonds(), 50);
  Node* panel = node("btn_2");
  while (!as<HubPage>(panel)) panel = panel->parent();
  // Removing the page drops its parent's reference; without this one the page would be destroyed
  // and could not be added again.
  const Ref<Node> kept(panel);
  Node* hub = panel->parent();
  panel->remove();  // as at midnight, when the activity is over
  step(1);
  EXPECT_TRUE(canTap("activityicon 1019")) << "nothing covers the hub";
  hub->add(kept);
  step(0.5f);
  // The interrupted series goes on by itself after the return: its prize is there to confirm, and
  // the diamonds stay at 50.
  press("ok");
  step(2);
  EXPECT_EQ(diamonds(), 50);
  press("btn_2");
  EXPECT_EQ(net().count("2013"), 1) << "the money is short";
  expectSameAfterNewLogin(*this);
}

TEST_F(FlipCards, ATurnThatWinsNothingLeavesTheNextOneAvailable) {
  enter(kEightCards);
  step(2);
  // An empty answer has no prize, so no popup appears and nothing is pressed between the two
  // turns. The button has to come back without the confirmation that usually ends a turn.
  answerWith(2013, "{}");
  for (int turn = 0; turn < 2; ++turn) {
    press("btn_1");
    step(2);
    press("back 2");
    press("back 5");
    step(3);
  }
  EXPECT_EQ(net().count("2013"), 2);
  EXPECT_TRUE(canTap("btn_1"));
}

TEST_F(FlipCards, OneOfNineGiftsCanBeClaimedEachDay) {
  enter(kNecessities);
  press("lingqu");
  EXPECT_TRUE(shows(texts::activity("ne_tip1")));
  // Two gifts are pressed one after the other, yet the claim that follows is a single request.
  press("img_bg", 2);
  press("img_bg", 1);
  press("lingqu");
  step(1);
  EXPECT_EQ(net().count("2011"), 1);
  press("ok");
  press("lingqu");
  EXPECT_EQ(net().count("2011"), 1);
  EXPECT_TRUE(shows(texts::activity("ne_tip3")));
  expectSameAfterNewLogin(*this);
}

TEST_F(FlipCards, AClaimCountsEvenIfItsResponseHasNoNewState) {
  enter(kNecessities);
  // The answer brings 7 diamonds but does not say that today's gift is gone. The game has to
  // remember this itself, or the second press would send another claim.
  answerWith(2011, R"({"propList":[{"type":3,"id":714,"num":7}]})");
  const long long before = diamonds();
  press("img_bg");
  press("lingqu");
  step(1);
  press("ok");
  EXPECT_EQ(diamonds(), before + 7);
  press("lingqu");
  EXPECT_EQ(net().count("2011"), 1);
}

TEST_F(FlipCards, ADownwardSwipeSpinsTheWheel) {
  user().setHelpStep(100);
  Node* page = show(make<Layer>())->add(makeScreen("ActivityDaZhuanPanLayer"));
  step(1);
  const auto swipe = [this](float down) {
    // The y axis points up, so a downward swipe has a negative y; swipe(-50) therefore moves up
    // and must not start the wheel.
    dragAt({320, 600}, {0, -down});
    step(1);
  };
  press("kaishi");
  step(1);
  swipe(-50);
  EXPECT_EQ(net().count("1082"), 0);
  // A refused spin must not use up a turn: 3 are still left, and the wheel has to be made ready
  // again before the next swipe.
  net().trouble("1082", TestNet::Trouble::Refused);
  swipe(50);
  EXPECT_EQ(text("spins left"), "3");
  net().trouble("1082", TestNet::Trouble::None);
  step(1);
  press("kaishi");
  step(1);
  swipe(50);
  EXPECT_EQ(text("spins left"), "2");
  step(8);
  EXPECT_FALSE(has("ok"));  // the wheel has stopped at "try again", which is no prize to confirm
  step(2);
  EXPECT_TRUE(canTap("kaishi"));
  page->remove();
}

TEST_F(FlipCards, AWheelThatWasLeftWhileTurningShowsItsPrizeAtTheNextVisit) {
  // The first turn ends without a prize in the test above; with one turn already counted, this one
  // ends with a prize to confirm.
  onServer("club.bigWheel.spun = 1");
  user().setHelpStep(100);
  Node* hub = show(make<Layer>());
  const Ref<Node> page(hub->add(makeScreen("ActivityDaZhuanPanLayer")));
  step(1);
  press("kaishi");
  step(1);
  dragAt({320, 600}, {0, -50});
  step(1);
  page->remove();
  // Eight seconds would be enough for the wheel to stop, but the page is off the stage, so its
  // prize has to wait until it is back.
  step(8);
  EXPECT_FALSE(has("ok"));
  hub->add(page);
  step(1);
  press("ok");
  EXPECT_EQ(text("spins left"), "2");
  EXPECT_TRUE(canTap("kaishi"));
}

// Writes each report as \"what:box \" into one string, so a comparison checks the kinds, the boxes
// and their order together. In the cases below 0 is a touch with no box registered, 1 a downward
// swipe and 2 a tapped box with its tag.
struct TouchNotes : Object {
  void note(TouchLayer::What what, int box) { calls += formatted("%d:%d ", static_cast<int>(what), box); }
  std::string calls;
};

TEST_F(FlipCards, ATouchLayerReportsSwipesAndTappedBoxes) {
  const auto notes = make<TouchNotes>();
  const auto layer = make<TouchLayer>(TouchLayer::Callback(notes.get(), &TouchNotes::note));
  const auto boxAt = [&](Vec place, int tag) {
    auto* box = layer->add(make<Node>(), place, 0, tag);
    box->setSize(100, 100);
    return box;
  };
  Node *first = boxAt({100, 300}, 7), *second = boxAt({150, 300}, 8);
  EXPECT_FALSE(layer->AddTouchingBox(first)) << "the layer is not on stage yet";
  show(layer);
  const auto after = [&](Vec from, Vec delta) {
    notes->calls.clear();
    dragAt(from, delta);
    return notes->calls;
  };
  EXPECT_EQ(after({110, 350}, {}), "0:0 ");
  // A move of 8 points still counts as a tap, and 9 is the first that is a swipe. The touch lies
  // within the first box, but that box is not registered yet, so 0 is reported.
  EXPECT_EQ(after({110, 350}, {0, -8}), "0:0 ");
  EXPECT_EQ(after({110, 350}, {0, -9}), "1:0 0:0 ");
  EXPECT_TRUE(layer->AddTouchingBox(first));
  EXPECT_FALSE(layer->AddTouchingBox(first));
  // Setting the whole list is refused once a box has been registered; the second box has to be
  // added singly.
  EXPECT_FALSE(layer->InitWithTouchingBoxArray({Ref(second)}));
  EXPECT_TRUE(layer->AddTouchingBox(second));
  EXPECT_EQ(after({110, 350}, {}), "2:7 ");
  // The boxes span x from 100 to 200 and from 150 to 250, so x = 175 hits both. The swipe is
  // reported first, then the boxes in the order they were added.
  EXPECT_EQ(after({175, 350}, {0, -20}), "1:0 2:7 2:8 ");
  // The touch starts in the first box only and ends at x = 240, in the second only. A box counts
  // just when it holds both ends, and a sideways move is no swipe.
  EXPECT_EQ(after({110, 350}, {130, 0}), "") << "the finger has left the box";
}

}  // namespace

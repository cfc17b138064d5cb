/*
 * Drives the card event through drawing, combining cards for souls and claiming awards, and
 * compares the shown numbers with the requests and the club on the server. After a draw the show
 * of its cards covers the page, so a test has to finish it with endShow before it reads the page's
 * numbers. The fill of the gift bar is a plain function and is tested without a screen.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Draws/CapriceCard/CapriceCardPops.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

constexpr int kCaprice = 1043;

struct CapriceCards : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("ActivityLayer", kCaprice);
    step(1);
  }
  // Waits for the cards to finish appearing before going back; the last short step lets the page
  // below return.
  void endShow() {
    step(8);
    back();
    step(0.5f);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(CapriceCards, CardsAreDrawnCombinedAndRewarded) {
  enter("club.caprice.tickets, club.caprice.souls, club.diamond = 3, 60, 1000");
  press("btn1");
  // Type and number are joined to compare both at once: \"0\" and \"1\" here for one card by
  // ticket, \"1\" and \"10\" below for ten cards by diamonds.
  EXPECT_EQ(sent("1918", "extractType") + sent("1918", "extractNum"), "01");
  step(3);
  press("zaichou");
  EXPECT_EQ(net().count("1918"), 2);
  endShow();
  EXPECT_EQ(text("tickets"), "1");
  press("btn2");
  EXPECT_TRUE(shows(texts::activity("cc_tip_no_ticket")));
  press("btn4");
  EXPECT_EQ(net().count("1918"), 2) << "ten cards for diamonds need a confirmation";
  press("ok");
  EXPECT_EQ(sent("1918", "extractType") + sent("1918", "extractNum"), "110");
  EXPECT_EQ(diamonds(), 460);
  step(1);
  press("skip");
  endShow();

  press("kace");
  // The souls are read from the page because the draws before may have changed the 60 from the
  // setup.
  const int souls = std::stoi(text("souls"));
  EXPECT_EQ(text("lit cards"),
            onServer("local n = 0 for _ in pairs(club.caprice.lit) do n = n + 1 end return n").asString() + "/54");
  press("card 104");
  press("ok");
  EXPECT_EQ(sent("1919", "cardId"), "104");
  EXPECT_EQ(text("souls"), std::to_string(souls - 20));
  endShow();
  press("card 104");
  EXPECT_FALSE(has("ok")) << "the card is already in the collection";
  press("chouka");
  step(1);

  press("awards");
  press("btn_gift1");
  EXPECT_EQ(sent("1921", "awardType"), "5");
  press("ok");
  EXPECT_FALSE(canTap("btn_gift1"));
  press("claim 6");
  EXPECT_TRUE(shows("(2/10)"));
  EXPECT_FALSE(node<Button>("claim 6")->isTouchable());
  press("btn_confirm");
  expectSameAfterNewLogin(*this);
}

TEST_F(CapriceCards, TheFinalRankingReplacesTheDraws) {
  enter();
  // The event ends while its page is open, so the page has to notice this on the way to the
  // collection and back.
  onServer("club.caprice.over = true");
  press("kace");
  EXPECT_FALSE(has("chouka"));
  press("card 103");
  back();
  step(1);
  EXPECT_FALSE(has("btn1") || has("ranking"));
  EXPECT_TRUE(has("panel_award"));
  EXPECT_FALSE(has("lab_out"));
}

TEST(CapriceBar, TheBarGivesEachGiftAFifthOfItsLength) {
  const Chest gifts[] = {{.need = 10}, {.need = 20}, {.need = 40}, {.need = 70}, {.need = 100}};
  const struct {
    size_t gifts;
    int collected, most;
    float percent;
  } cases[] = {{5, 0, 100, 0},   {5, 5, 100, 10},    {5, 10, 100, 20}, {5, 30, 100, 50},
               {5, 99, 100, 99}, {5, 100, 100, 100}, {3, 45, 50, 0},   {0, 3, 50, 0}};
  // Within its fifth the bar grows evenly: 30 lies halfway between the needs 20 and 40, which
  // gives 40 + 10 = 50. 99 gives 80 + 20 * 29 / 30 = 99.3, shown as 99. With fewer than five gifts
  // the bar stays at 0.
  for (const auto& [count, collected, most, percent] : cases)
    EXPECT_EQ(capricePercent(std::span(gifts).first(count), collected, most), percent) << collected;
}

TEST_F(CapriceCards, ADrawWhoseResponseHasNoTicketsKeepsTheirNumber) {
  enter("club.caprice.tickets = 3");
  // An answer without a ticket count must leave the shown 3 alone.
  answerWith(1918, "{}");
  press("btn3");
  EXPECT_EQ(net().count("1918"), 1);
  EXPECT_EQ(text("tickets"), "3");
}

}  // namespace

/*
 * Drives the recruit panel from the home screen or on its own, and compares what the player sees
 * with the requests sent and the balances of client and server. Request 1035 loads the prices,
 * 1036 draws, and item 1135 is the ticket. SetUp removes the tickets and opens a panel; tests that
 * change the club on the server open another one, so that it loads the new state. user() reads the
 * client's copy and onServer() the server's, and the two may differ on purpose.
 */
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Shops/Recruit/StoreRecruitPanel.h"
#include "Scenes/Start/Notices/NewAffichePop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/hasty.h"

namespace {

class Recruitment : public HomeTest {
 protected:
  void SetUp() override {
    onServer("club.bag[1135] = nil");  // no tickets
    SchedulerUtil::getInstance()->start();
    open();
  }
  void open() {
    show(make<StoreRecruitPanel>());
    step(0.5f);
  }
  float pace() const override { return 2; }
  // Joins the kind of draw and the way it is paid: "31" is a draw of ten that is not free, "20" a
  // free draw of the second kind.
  std::string lastDraw() {
    return net().last("1036")["type"].asString() + net().last("1036")["recruitType"].asString();
  }
  // Counts the node itself and everything below it, so a call on the running scene finds the cards
  // wherever the reveal has put them.
  static int cardsShown(const Node& below) {
    int count = as<CardItem>(&below) && below.isShown();
    for (const Ref<Node>& child : below.children()) count += cardsShown(*child);
    return count;
  }
};

TEST_F(Recruitment, TenRecruitsAreRevealedAndTheRestCanBeSkipped) {
  openHome();
  const int diamonds = user().teamInfo.getDiamond(), players = user().playerDic.count();
  press("zhaomu_icon");
  EXPECT_EQ(text("points"), "320/1000");
  press("draw 3");
  EXPECT_TRUE(shows("招募 10 名球员"));
  pressAndWait("Button_3", 1.5f);
  EXPECT_EQ(lastDraw(), "31");
  // The cards are turned up one after another, so some must still be missing here; otherwise the
  // skip below would prove nothing.
  EXPECT_LT(cardsShown(*stage::running()), 10);
  pressAndWait("skip", 0.1f);
  EXPECT_EQ(cardsShown(*stage::running()), 10);
  // Ten recruits cost 2520, which is nine times the 280 of a single draw.
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 2520);
  press("back");
  EXPECT_EQ(text("points"), "420/1000");
  EXPECT_EQ(user().getPlayerSyncFlag(), 1);
  EXPECT_EQ(onServer("#list(club.cards)").asInt(), players + 10);
}

TEST_F(Recruitment, AHastyTapOnAgainTurnsUpAllTenCardsAndPaysNothing) {
  // With no diamonds, only the tickets can pay: each draw of ten takes ten of them.
  onServer("club.bag[1135], club.diamond = 100, 0");
  open();
  pressAndWait("draw 3", 0.5f);
  EXPECT_LT(cardsShown(*stage::running()), 10);
  // The first taps end the reveal. The others follow too quickly to count as a wish for more, so
  // the number of requests stays at 1 until a pause.
  for (int taps = 0; taps < 8; ++taps) pressAndWait("zaichou", 0.5f);
  EXPECT_EQ(cardsShown(*stage::running()), 10);
  EXPECT_EQ(net().count("1036"), 1) << "the player has not stopped once to see the cards";
  step(0.3f);
  pressAndWait("zaichou", 0.5f);
  EXPECT_EQ(net().count("1036"), 2);

  // Lets the reveal run to its natural end this time. The limit of 1200 frames makes a reveal that
  // never ends fail the test instead of blocking it.
  for (int frame = 0; frame < 1200 && has("skip"); ++frame) step();
  EXPECT_EQ(cardsShown(*stage::running()), 10);
  pressAndWait("zaichou", 0.8f);
  EXPECT_EQ(net().count("1036"), 2) << "the last card has just been turned up";
  pressAndWait("zaichou", 0.5f);
  EXPECT_EQ(net().count("1036"), 3);
  // Three draws have been sent: 100 - 3 * 10 = 70.
  EXPECT_EQ(onServer("count(1135)"), 70);
}

TEST_F(Recruitment, AHastySecondTapOnALinkToTheRecruitsSpendsNoTickets) {
  playAs(Account::Manager, "club.bag[1135] = 20");
  openHome();
  Dictionary<LoginNoticeVo> notices;
  // The jump target 6 gives the link its name "go 6", which the hasty tap looks for.
  notices.need(1).setJump(6);
  // The text is so long that the notice's button is where the button for ten draws will appear.
  notices.need(1).setDesc(std::string(17, '\n'));
  Pop::show<NewAffichePop>(notices);
  step(0.5f);
  tapHastily(*this, "go 6");
  EXPECT_TRUE(has("draw 3"));
  EXPECT_EQ(net().count("1036"), 0);
  press("draw 3");
  EXPECT_EQ(lastDraw(), "31");
}

TEST_F(Recruitment, ADrawIsFreeOnceADayAndTheFirstPaidOneNeedsAConfirmation) {
  const int diamonds = user().teamInfo.getDiamond();
  // Two free draws are counted at first; the free one below leaves 1.
  TipUtil::getInstance()->setRecruitCount(2);
  press("draw 2");
  EXPECT_EQ(lastDraw(), "20");
  press("zaichou");
  EXPECT_EQ(net().count("1036"), 1) << "this draw costs diamonds, so a question comes first";
  press("Button_3");
  EXPECT_EQ(lastDraw(), "21");
  press("zaichou");
  EXPECT_EQ(TipUtil::getInstance()->getRecruitCount(), 1) << "the other kind is still free";
  // Two draws were paid: the one that was confirmed, and its repetition, which asked nothing more.
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 2 * 280);
  press("back");
  EXPECT_TRUE(shows("23:59:"));
  press("draw 2");
  // The count stays at 3, so a paid draw from the poster is not sent at once, although the
  // repetition was.
  EXPECT_EQ(net().count("1036"), 3);
}

TEST_F(Recruitment, TicketsAreUsedFirstEvenWithFewDiamonds) {
  onServer("club.bag[1135], club.diamond = 11, 5");
  open();
  // The ten take 10 of the 11 tickets. The single draw is free and leaves the last ticket, which
  // the draw after the loop uses.
  for (const char* kind : {"draw 3", "draw 2"}) {
    press(kind);
    press("back");
  }
  EXPECT_EQ(onServer("{count(1135), club.diamond}"), parseJson("[1,5]")) << "the second draw was the free one";
  press("draw 2");
  press("zaichou");
  EXPECT_EQ(onServer("{count(1135), club.diamond}"), parseJson("[0,5]"));
  EXPECT_TRUE(shows("钻石"));
}

TEST_F(Recruitment, AfterTheLastTicketDiamondsAreOnlySpentAfterAQuestion) {
  // Both ways to draw again are tried, each with prices that load and with prices that are
  // refused.
  for (const char* next : {"zaichou", "draw 3"})
    for (const auto trouble : {TestNet::Trouble::None, TestNet::Trouble::Refused}) {
      SCOPED_TRACE(formatted("%s %d", next, int(trouble)));
      // Twenty tickets pay for exactly two draws of ten, so the third needs the ten that are added
      // later.
      playAs(Account::Manager, "club.bag[1135], club.diamond = 20, 9000");
      net().forget();
      open();
      press("draw 3");
      press("zaichou");  // ends the reveal
      press("zaichou");
      EXPECT_EQ(net().count("1036"), 2) << "there are tickets";
      press("back");
      onServer("gain{[1135] = 10}");
      open();
      // Set after open(), so the panel knows its prices at first and only the loading that follows
      // the draw can fail.
      net().trouble("1035", trouble);  // this request loads the prices
      press("draw 3");
      press(std::string_view(next) == "draw 3" ? "back" : "zaichou");  // leaves or ends the reveal
      press(next);
      EXPECT_TRUE(has("Button_3"));
      EXPECT_EQ(net().count("1036"), 3);
      // The trouble must end here, or the next pass would log in and open its panel with it.
      net().trouble("1035", TestNet::Trouble::None);
    }
}

TEST_F(Recruitment, ADrawWithTicketsDoesNotWaitForThePricesAndTheListStays) {
  stage::open(640, 960);
  LayoutHelp::getInstance()->initLayout();
  onServer("club.bag[1135], club.diamond = 30, 0");
  open();
  node<ListView>("draws")->scrollTo(100);
  ASSERT_EQ(node<ListView>("draws")->percent(), 100);
  // Slowed only after the panel has loaded, so that the tickets have to pay while the new prices
  // are still on their way. The twelve seconds below outlast the delay.
  net().setSlow("1035", 600);
  press("draw 3");
  press("zaichou");  // ends the reveal
  press("zaichou");
  press("Button_3");
  EXPECT_EQ(net().count("1036"), 2);
  press("back");
  step(12);
  // The list was scrolled to its end before the draws. Prices that arrive late may not throw it
  // back to the top.
  EXPECT_EQ(node<ListView>("draws")->percent(), 100);
  press("draw 3");
  EXPECT_EQ(net().count("1036"), 3) << "the price is known again";
}

TEST_F(Recruitment, TicketsAreEnoughWithoutDiamonds) {
  playAs(Account::Manager, "club.bag[1135], club.diamond = 10, 0");
  open();
  press("draw 3");
  EXPECT_EQ(lastDraw(), "31");
  EXPECT_EQ(onServer("count(1135)"), 0);
}

// The question names the full price as an upper limit, while the server takes the price that the
// clerk has lowered. Nine tickets are too few for ten recruits, so they are kept and the whole
// price is paid in diamonds.
TEST_F(Recruitment, WithTooFewTicketsTheQuestionNamesOnlyDiamondsAndNoMoreArePaid) {
  const struct {
    const char* draw;
    int tickets;
    bool hasScout;  // whether a clerk lowers the prices
    const char* question;
    int paid;  // diamonds
  } cases[] = {{"draw 1", 0, false, "最多花费 100 钻石", 100},
               {"draw 2", 0, true, "最多花费 280 钻石", 257},
               {"draw 3", 9, false, "最多花费 2520 钻石", 2520},
               {"draw 3", 0, true, "最多花费 2520 钻石", 2306}};
  for (const auto& [draw, tickets, hasScout, question, paid] : cases) {
    SCOPED_TRACE(formatted("%s %d", draw, tickets));
    // Both free draws are moved a day ahead, or "draw 1" and "draw 2" would cost nothing. The
    // clerk lowers prices only in position 1; position 0 leaves him without effect.
    onServer(formatted(R"(club.bag[1135], club.diamond = %d, 5000
      club.recruit.freeAt = {now() + DAY, now() + DAY}
      club.clerks.list = {{managerId = 30005, star = 4, position = %d, num = 0}})",
                       tickets, int{hasScout}));
    open();
    press(draw);
    EXPECT_EQ(text("txt_cost"), question);
    press("Button_3");
    // For "draw 2" with the clerk this expects 5000 - 257 = 4743 diamonds and unchanged tickets.
    EXPECT_EQ(onServer("{club.diamond, count(1135)}"), parseJson(formatted("[%d,%d]", 5000 - paid, tickets)));
  }
}

TEST_F(Recruitment, DrawsKeepWhatTheirPostersPromise) {
  // Draws the given number of times on the server and returns two numbers: the lowest of the best
  // stars of each draw, and how many different players came. Draws whose best cards have 5, 6 and
  // 5 stars give 5, so a single poor draw is enough to break the promise.
  const auto stars = [&](int type, int times) {
    return onServer(formatted(R"((function()
      local least, players = 9, {}
      for _ = 1, %d do
        local best = 0
        for _, drawn in ipairs(ask(1036, {type = %d, recruitType = 1}).list) do
          best, players[drawn.playerId] = math.max(best, playerRow(drawn).star), true
        end
        least = math.min(least, best)
      end
      return {least, #list(players)}
    end)())",
                              times, type));
  };
  onServer("club.diamond = 100000");
  EXPECT_GE(stars(1, 1)[0].asInt(), 4) << "the first purchase";
  EXPECT_GE(stars(2, 1)[0].asInt(), 5);
  EXPECT_GE(stars(3, 20)[0].asInt(), 5);
  EXPECT_GT(stars(1, 20)[1].asInt(), 10) << "not always the same player";
  for (const int type : {1, 4, 4, 4, 4}) {  // the last is a draw of the club
    // The points are filled up before each draw, as the draw may use them up. Then even kind 1,
    // which promised 4 stars above, must bring 5.
    onServer("club.recruit.points = 1000");
    EXPECT_GE(stars(type, 1)[0].asInt(), 5) << type;
  }
}

TEST_F(Recruitment, ScoutsInTheirPositionsLowerThePriceThatIsShownAndPaid) {
  // The position matters as well as the clerk: 30006 alone as head takes 15 off the 280, but as
  // assistant to 30005 he lowers 257 by another 24. The clerks 30001 and 30004 change nothing.
  const struct {
    int head, assistant, price;  // the clerks in these positions
  } cases[] = {{0, 0, 280}, {30005, 0, 257}, {30006, 0, 265}, {30005, 30006, 233}, {30001, 30004, 280}};
  for (const auto& [head, assistant, price] : cases) {
    SCOPED_TRACE(formatted("%d %d", head, assistant));
    // All four clerks are always in the list and only their positions change, so a clerk without a
    // position is seen to have no influence.
    onServer(formatted(R"(club.diamond = 1000
      club.clerks.list = {{managerId = 30005, star = 4, position = 0, num = 0}, {managerId = 30006, star = 4, position = 0, num = 0},
                          {managerId = 30001, star = 4, position = 0, num = 0}, {managerId = 30004, star = 4, position = 0, num = 0}}
      for _, clerk in ipairs(club.clerks.list) do
        clerk.position = clerk.managerId == %d and 1 or clerk.managerId == %d and 2 or 0
      end)",
                       head, assistant));
    // The price in the list and the amount really taken are checked separately, since each comes
    // from its own request.
    EXPECT_EQ(onServer("ask(1035).list[2].diamond").asInt(), price);
    EXPECT_EQ(onServer("ask(1036, {type = 2, recruitType = 1}).diamond").asInt(), 1000 - price);
  }
}

TEST_F(Recruitment, ADrawThatCannotBePaidForIsNotSentEvenWithoutAQuestion) {
  // One diamond less than the price. Only the client's balance is changed, so the client itself
  // has to hold back the draw.
  user().teamInfo.setDiamond(2519);
  press("draw 3");
  // Switches the question off. The next draw therefore has no question to stop it and must still
  // not be sent.
  tap("check");
  press("Button_3");
  back();
  press("draw 3");
  EXPECT_FALSE(has("Button_3"));
  EXPECT_EQ(net().count("1036"), 0);
  back();
  user().teamInfo.setDiamond(2520);
  press("draw 3");
  // With exactly 2520 the draw is sent at once, without the question.
  EXPECT_EQ(lastDraw(), "31");
}

TEST_F(Recruitment, ADrawOfTheClubIsListedOnceAndTheDrawsAreLoadedAgainAfterTheDay) {
  EXPECT_FALSE(has("draw 4"));
  net().answer("1035",
               R"({"code":200,"data":{"countStatus":1,"remainingTime":3,"list":[{"id":4,"type":4,"diamond":9}]}})");
  // Clears the requests that SetUp has made, so that the 2 below counts the loading by open() and
  // the one after the three seconds of remainingTime.
  net().forget();
  open();
  step(6);
  EXPECT_EQ(net().count("1035"), 2);
  EXPECT_EQ(node<ListView>("draws")->count(), 5);
  scrollTo("draw 4", "draws");
  press("draw 4");
  EXPECT_TRUE(shows("花费 9 钻石"));
  press("Button_3");
  EXPECT_EQ(lastDraw(), "41");
}

TEST_F(Recruitment, EachPosterReactsToTouchesAtItsUpperAndLowerEdge) {
  constexpr float kBorder = 10;
  // The honour draws are at the end of the list and have to be scrolled into view before their
  // area is measured.
  for (const auto& [draw, percent] : {std::pair{"draw 1", 0}, {"draw 2", 0}, {"draw 3", 0}, {"honour draws", 100}}) {
    node<ListView>("draws")->scrollTo(static_cast<float>(percent));
    step();
    Node* touched = node(draw);
    const Rect poster = seen::area(*touched->parent());
    // A poster from y = 200 with a height of 150 is touched at 210 and at 340.
    for (const float y : {poster.y + kBorder, poster.y + poster.height - kBorder}) {
      touches::press({poster.middle().x, y});
      EXPECT_EQ(seen::holders(), std::vector{touched}) << draw << " at " << y;
      // Ends the touch without a tap, so that no draw starts and the next touch finds the panel
      // unchanged.
      touches::cancel();
    }
  }
}

TEST_F(Recruitment, HonourDrawsWaitForServerAndLevel) {
  // Both conditions fail at first, and the message names the level. Once the level is 75, the one
  // about the server's status appears.
  user().setServerStatus(0);
  user().teamInfo.setLevel(74);
  pressAndWait("honour draws", 0.3f);
  EXPECT_TRUE(shows("75级"));
  step(4);
  user().teamInfo.setLevel(75);
  user().setServerStatus(1);
  pressAndWait("honour draws", 0.3f);
  EXPECT_TRUE(shows("还没有开放"));
  // The audit flag removes the poster altogether, which is checked on a newly opened panel.
  AuditUtil::getInstance()->setAuditFlag(1);
  open();
  EXPECT_FALSE(has("honour draws"));
}

TEST_F(Recruitment, TheHeadingOfTenStaysBelowTheNoticeBar) {
  stage::open(640, 960);
  LayoutHelp::getInstance()->initLayout();
  open();
  press("draw 3");
  pressAndWait("Button_3", 4);
  const Node* heading = node("heading");
  ASSERT_TRUE(heading);
  // Converts the upper edge of the heading to world coordinates, where y grows upwards, so a
  // smaller value is lower on the screen.
  EXPECT_LE(heading->toWorld({0, heading->height()}).y, LayoutHelp::getInstance()->getMidLayoutTop());
}

TEST_F(Recruitment, NoDrawIsCalledFreeBeforeThePricesAreLoaded) {
  // The responses are held back from before the panel opens, which keeps it in the state without
  // prices until release().
  net().hold();
  open();
  EXPECT_FALSE(has("free"));
  net().release();
  step(0.5f);
  EXPECT_TRUE(has("free"));
}

TEST_F(Recruitment, ATapLoadsAnUnknownPriceBeforeAnythingIsDrawn) {
  net().trouble("1035", TestNet::Trouble::Refused);
  open();
  net().trouble("1035", TestNet::Trouble::None);
  // This tap finds no price and only has it loaded. The second one draws, and the "20" shows that
  // the draw was known to be free.
  press("draw 2");
  EXPECT_EQ(net().count("1036"), 0);
  press("draw 2");
  EXPECT_EQ(lastDraw(), "20");
}

TEST_F(Recruitment, TheDiamondsStayIfAResponseHasNoBalanceOrNoList) {
  const int diamonds = user().teamInfo.getDiamond();
  ASSERT_GT(diamonds, 0);
  // The response lacks the player's own balance: the 280 inside the list is a price. Reading the
  // missing value as 0 would empty the club's display.
  net().answer("1035", R"({"code":200,"data":{"list":[{"id":2,"type":2,"diamond":280}]}})");
  open();
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);

  net().answer("1036", R"({"code":200,"data":{"list":[{"id":"77","playerId":10030408}]}})");
  press("draw 2");
  EXPECT_TRUE(has("zaichou"));
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);

  // Here the balance is present but the list is a number. The response must be rejected as a
  // whole, so the 1 may not be taken over either.
  net().answer("1036", R"({"code":200,"data":{"list":0,"diamond":1}})");
  pressAndWait("zaichou", 0.5f);
  EXPECT_TRUE(shows("data error"));
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
}

TEST_F(Recruitment, ALessonDrawsOnlyWhatIsFree) {
  press("draw 2");  // the free one
  press("back");
  close();
  // The free draw above has been sent already and would otherwise count as one of the lesson.
  net().forget();
  const int diamonds = user().teamInfo.getDiamond();
  // The step is kept both in the user's data and in the helper, so both are put at the start of
  // the lesson.
  user().setHelpStep(3);
  NewbieHelper::getInstance()->setHelpStep(3);
  NewbieHelper::getInstance()->setSubHelpStep(2);
  show(make<StoreRecruitPanel>());
  step(1);
  EXPECT_EQ(user().getHelpStep(), 4) << "the tutorial goes on to the next lesson";
  EXPECT_FALSE(has("speech"));
  // Even when the notification is posted by hand after the lesson has ended, no draw may follow
  // and no diamonds may go.
  notifications::post("storerecruit", 304);
  step(1);
  EXPECT_EQ(net().count("1036"), 0);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
}

}  // namespace

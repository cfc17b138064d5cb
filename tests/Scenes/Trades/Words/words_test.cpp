// Words are collected, offered, traded, taken back and handed in, on both markets.
#include "Control/Doors.h"
#include "Scenes/Trades/Slogan/LegendSloganChoosePop.h"
#include "Scenes/Trades/Words/WordAwardPop.h"
#include "Scenes/Trades/Words/WordExchangeLayer.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Two markets share this fixture: the slogan is a panel of the activity centre, the bus a screen
// of its own. Their nodes have the same names and just the request numbers differ, which is why
// trade() can serve both.
struct Words : GamePanelTest {
  void enterSlogan() { enterPanel("ActivityLayer", 1051); }
  void enterBus() {
    showHome();
    openScreen("AsianCupBus", 5291);
    step(0.5f);
  }
  // Asks the server, so the numbers show what was really booked and not what the client displays.
  int held(int word) { return onServer(formatted("count(%d)", word)).asInt(); }
  static long long diamonds() { return user().teamInfo.getDiamond(); }

  // Accepts an offer on the market, publishes one, collects a traded word, and withdraws an offer.
  void trade(const char* take, const char* publish, const char* back) {
    // The word 1502 is given away, 1503 comes from the accepted offer, and 1509 waits in an offer
    // that others have already taken.
    const int given = held(1502), got = held(1503), wanted = held(1509);
    press("jiaohuan");
    press("take 1");
    EXPECT_EQ(sent(take, "changeId"), "1");
    EXPECT_EQ(held(1502), given - 1);
    EXPECT_EQ(held(1503), got + 1);
    EXPECT_FALSE(has("take 1"));

    press("fabujiaohuan");
    pressIn("left", "add");
    press("word 1502");
    press("sureBtn");
    pressIn("right", "add");
    press("word 1502");
    // The chooser stays open after the refusal, so another word can be picked right away.
    EXPECT_TRUE(shows("不能换同一个字"));
    press("word 1504");
    press("sureBtn");
    press("publishBtn");
    EXPECT_EQ(sent(publish, "inPropId"), "1504");
    EXPECT_EQ(sent(publish, "outPropId"), "1502");
    // Publishing takes the offered word at once: one went to the accepted offer, one to the club's
    // own.
    EXPECT_EQ(held(1502), given - 2);

    press("btn_text_jiaohuanhuishou");
    press("recycleBtn");
    // Collecting and withdrawing use the same request and differ in changeStatus: 1 brings the
    // wanted word, 0 returns the offered one. Together they make the two requests counted below,
    // so the test must not have sent any before.
    EXPECT_EQ(sent(back, "changeStatus"), "1");
    EXPECT_EQ(held(1509), wanted + 1);
    press("closeBtn");
    press("btn_text_jiaohuanhuishou");
    press("deleteBtn");
    EXPECT_EQ(sent(back, "changeStatus"), "0");
    EXPECT_EQ(held(1502), given - 1);
    EXPECT_EQ(net().count(back), 2);
    press("closeBtn");
    press("back");
  }
};

TEST_F(Words, WordsOfTheSloganAreDrawnTradedAndHandedIn) {
  enterSlogan();
  const long long before = diamonds();
  // The wait lets the card finish turning before its result is closed.
  pressAndWait("btn1", 1.5f);
  press("ok");
  EXPECT_EQ(diamonds(), before) << "the first is free";
  pressAndWait("btn2", 1.5f);
  press("ok");
  EXPECT_EQ(diamonds(), before - 450);
  trade("2052", "2053", "2054");

  const int words = held(1502);
  press("mission 3");
  press("word 1502");
  press("sure");
  EXPECT_TRUE(shows("三的倍数"));
  // The refused word stays chosen, so two more make the three that are sent as 1502-3.
  press("word 1502");
  press("word 1502");
  press("sure");
  EXPECT_EQ(sent("2049", "propStr"), "1502-3");
  press("ok");
  EXPECT_EQ(held(1502), words - 3);
  const long long coins = user().teamInfo.getCoin();
  press("mission 4");
  press("word 1503");
  press("sure");
  press("duihuanBtn");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 20000);
  press("ok");
  press("mission 1");
  // The draw cost 450 and this award brings 20, which leaves 430 less than at the start.
  EXPECT_EQ(diamonds(), before - 430);
  expectSameAfterNewLogin(*this);
}

TEST_F(Words, WordsOfTheBusAreTradedAndExchangedForGoods) {
  enterBus();
  const long long before = diamonds();
  press("mission 2");
  EXPECT_EQ(diamonds(), before + 60);
  EXPECT_EQ(text("diamonds"), formatted("拥有：%d", before + 60));
  press("ok");
  trade("1987", "1989", "1990");
  const int manuals = held(981), words = held(1505);
  press("mission 4");
  press("word 1505");
  press("sureBtn");
  press("duihuanBtn");
  EXPECT_EQ(sent("2000", "outPropId"), "1505");
  EXPECT_EQ(held(1505), 0);
  // Without a number being entered, all words of the kind are exchanged, one manual for each.
  EXPECT_EQ(held(981), manuals + words);
  press("ok");
  EXPECT_FALSE(has("word 1505")) << "the choice opens again";
  EXPECT_TRUE(has("word 1506"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Words, EachMorningThePlayersOffersAreTakenAndOthersAreNew) {
  // The request numbers of the two markets, the bus first, in the order of the members above.
  constexpr struct {
    int offers, take, own, publish, back;
  } kMarkets[] = {{1986, 1987, 1988, 1989, 1990}, {2048, 2052, 2051, 2053, 2054}};
  for (const auto& [offers, take, own, publish, back] : kMarkets) {
    setTime("2026-03-04 10:00:00");
    // The second market begins a day earlier than the first one ended, hence the reset before the
    // new login.
    net().answers().reset();
    playAs(
        Account::Newcomer,
        formatted("gain{[1502] = 2, [1505] = 1, [1507] = 1, [1511] = 1} for id = 1, 5 do ask(%d, {changeId = id}) end",
                  take));
    onServer(formatted("ask(%d, {outPropId = 1503, inPropId = 1517})", publish));
    // All five offers were accepted, so the list stays empty until the next day, while the club's
    // own offer is still open with status 0.
    EXPECT_EQ(onServer(formatted("#ask(%d).changeList", offers)), 0);
    EXPECT_EQ(onServer(formatted("ask(%d).publishList[1].changeStatus", own)), 0);
    setTime("2026-03-05 10:00:00");
    EXPECT_EQ(onServer(formatted("#ask(%d).changeList", offers)), 5);
    EXPECT_EQ(onServer(formatted("ask(%d).publishList[1].changeStatus", own)), 1);
    // The offer was taken overnight, so this request brings the wanted word 1517 and not the
    // offered 1503.
    onServer(formatted("ask(%d, {changeId = 101})", back));
    EXPECT_EQ(held(1517), 1);
  }
}

TEST_F(Words, ADrawThatIsLeftWhileItsCardTurnsIsPaidForAndShownAtTheNextVisit) {
  // A plain layer stands in for the hub, so the panel can be taken off and put back directly.
  Node* hub = show(make<Layer>());
  const Ref<Node> panel(hub->add(makeScreen("LegendSloganLayer", 5400)));
  step(0.5f);
  const long long before = diamonds();
  // After 0.2 seconds the card is still turning, as the other tests wait 1.5 seconds for it. The
  // price must be booked although the result was never seen.
  pressAndWait("btn2", 0.2f);
  panel->remove();
  step(1);
  EXPECT_EQ(diamonds(), before - 450);
  EXPECT_FALSE(has("ok"));
  hub->add(panel);
  step(0.5f);
  press("ok");
  EXPECT_TRUE(canTap("btn2"));
}

TEST_F(Words, TheFirstAwardShowsHowManyWordsItCosts) {
  enterSlogan();
  press("mission 3");
  press("closeButton");
  notifications::post("legendSloganDuihuan1");
  step(0.5f);
  press("ok");
  EXPECT_EQ(text("lab_cost"), "消耗 3 个文字");
}

TEST_F(Words, AnAwardWhoseResponseHasNoStateBooksItsGoodsAndKeepsTheShownState) {
  enterSlogan();
  const long long before = diamonds();
  // This answer lacks the state of the award, and the server's own club gains nothing from it.
  // Once the client loads its diamonds again, the total is the old one and not 5 more.
  answerWith(2049, R"({"remainNum":1,"propList":[{"type":3,"id":714,"num":5}]})");
  press("mission 1");
  EXPECT_TRUE(shows("还可获得1次"));
  press("ok");
  EXPECT_TRUE(has("mission 1"));
  EXPECT_NE(diamonds(), 0);
  EXPECT_EQ(diamonds(), before) << "the diamonds are loaded again";
}

// After an offer has been withdrawn, or if there was none: the form, the club's other offers, or neither is open.
TEST_F(Words, AfterAnOfferEndsEachMarketOpensItsOwnNextView) {
  // After a withdrawal the slogan opens the form if an offer is left, otherwise the club's own
  // offers. The bus opens the form even at 0, as the withdrawn offer frees a place, but not at -1.
  // If there was no offer to withdraw, the slogan opens the form at 0 too, while the bus needs at
  // least 1.
  const struct {
    bool slogan, ends;
    int left;
    bool form, own;
  } cases[] = {{true, true, 1, true, false},  {true, true, 0, false, true},    {true, false, 0, true, false},
               {false, true, 0, true, false}, {false, true, -1, false, false}, {false, false, 0, false, false},
               {false, false, 1, true, false}};
  for (const auto& [slogan, ends, left, form, own] : cases) {
    const std::string offers = slogan ? "2048" : "1986", mine = slogan ? "2051" : "1988",
                      back = slogan ? "2054" : "1990";
    // The answers have to be in place before the market opens. One without a publishList stands
    // for a club that has no offers.
    answerWith(offers, formatted(R"({"remainNum":%d})", left));
    answerWith(mine, ends ? R"({"publishList":[{"changeId":1,"getPropId":1503,"givePropId":1504}]})" : "{\"a\":1}");
    answerWith(back, "{\"a\":1}");
    slogan ? enterSlogan() : enterBus();
    press("jiaohuan");
    press("btn_text_jiaohuanhuishou");
    press(ends ? "deleteBtn" : "publishBtn");
    EXPECT_EQ(has("panel_exchange"), form) << slogan << ends << left;
    EXPECT_EQ(has("deleteBtn"), own) << slogan << ends << left;
  }
}

TEST_F(Words, OnlyOneDrawIsFreeEvenIfTheStateCannotBeLoaded) {
  enterSlogan();
  // The screen has already loaded a state with a free draw. As the next load fails, the client
  // must remember by itself that the draw is used up.
  net().trouble("2047", TestNet::Trouble::Refused);
  pressAndWait("btn1", 1.5f);
  press("ok");
  EXPECT_FALSE(has("lab_free"));
  const int requestsBefore = net().count("2047");
  step(12);
  EXPECT_EQ(net().count("2047"), requestsBefore + 1) << "for the word that was drawn";
}

TEST_F(Words, AnOfferCanBeWithdrawnOnlyOnceItIsFullyInView) {
  answerWith(2051, R"({"publishList":[{"changeId":90,"getPropId":1503,"givePropId":1504},
                      {"changeId":91,"getPropId":1503,"givePropId":1504}]})");
  enterSlogan();
  press("jiaohuan");
  press("btn_text_jiaohuanhuishou");
  tap("rightBtn");
  // After 0.05 seconds the next offer is still sliding in, so the tap must do nothing. Once it
  // stands still, the button withdraws the second offer, 91.
  step(0.05f);
  tap("deleteBtn");
  step(1);
  EXPECT_EQ(net().count("2054"), 0);
  press("deleteBtn");
  EXPECT_EQ(sent("2054", "changeId"), "91");
}

// Records what the chooser reports. The text stays empty until hear() is called, and even a report
// of no words would leave "0: " in it, so an empty text proves that no report came.
struct Listener : Object {
  void hear(int count, const std::string& words) { heard = formatted("%d: %s", count, words); }
  std::string heard;
};

TEST_F(Words, ChoosingAllWordsTakesMultiplesOfThreeAndSkipsZeros) {
  // For words the total is cut to a multiple of three and filled from the first word on: 4 and 3
  // make 7, so 6 are taken as 4 + 2. With 3 and 2 only three are taken, and the second word is
  // left out instead of being listed with 0. Two words are too few and nothing is reported. For
  // goods there is no rounding.
  const struct {
    LegendSloganChoosePop::Mode mode;
    int first, second;
    const char* chosen;
  } cases[] = {{LegendSloganChoosePop::ForWords, 4, 3, "6: 1502-4#1503-2"},
               {LegendSloganChoosePop::ForWords, 3, 2, "3: 1502-3"},
               {LegendSloganChoosePop::ForWords, 1, 1, ""},
               {LegendSloganChoosePop::ForGoods, 1, 1, "2: 1502-1#1503-1"}};
  for (const auto& [mode, first, second, chosen] : cases) {
    WordList own;
    own.change(1502, first);
    own.change(1503, second);
    const auto listener = make<Listener>();
    show(make<Layer>());
    auto* pop = Pop::show<LegendSloganChoosePop>(mode, own);
    pop->onChosen = {listener.get(), &Listener::hear};
    press("all");
    press("sure");
    EXPECT_EQ(listener->heard, chosen);
    close();
  }
}

TEST(WordAwards, AwardsOfWordsArePlacedInRows) {
  using Pop = WordAwardPop;
  // The places lie in an area of 400 by 300. A single award is centred at 400 / 2 = 200. Of five
  // goods, index 3 already stands in the lower row, at height 79 instead of 165. Cards use other
  // heights: of seven, index 0 is at 130 and index 6 at 34.
  const struct {
    int index, count;
    Pop::Style style;
    Vec place;
  } cases[] = {{0, 1, Pop::Goods, {200, 165}}, {1, 2, Pop::Goods, {250, 165}}, {2, 3, Pop::Goods, {296, 165}},
               {3, 5, Pop::Goods, {130, 79}},  {6, 7, Pop::Goods, {139, 79}},  {0, 7, Pop::Cards, {65, 130}},
               {6, 7, Pop::Cards, {139, 34}}};
  for (const auto& [index, count, style, place] : cases)
    EXPECT_EQ(Pop::placeOf(index, count, {400, 300}, 30, style), place) << index << " of " << count;
}

}  // namespace

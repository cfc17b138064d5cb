// The labels that follow what the club holds.
#include "Model/Shops/Store/StoreScoutModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

namespace {

struct Balances : GameTest {
  Balances() : GameTest(Account::Veteran) {}
  void open(const std::string& name) {
    const auto& screens = Screen::all();
    const auto found = std::ranges::find(screens, name, [](const Screen* screen) { return screen->name(); });
    // A failed ASSERT_NE returns from open(), so the end iterator is never dereferenced below.
    ASSERT_NE(found, screens.end()) << name;
    stage::run((*found)->open());
    step(2);
  }
  // Sends a purchase that does not come from the open screen.
  void buy(int diamonds, int coins) {
    // The server's record and the prepared answer get the same amounts, so a label shows the same
    // figures whichever of the two it was filled from.
    onServer(formatted("club.diamond, club.coin = %d, %d", diamonds, coins));
    answerWith(1776, formatted(R"({"diamond":%d,"coin":%d})", diamonds, coins));
    Pending<StoreScoutModel> purchase;
    purchase.ask(buyer_.get(), &Buyer::bought, &StoreScoutModel::buyItem, 1);
    // The step has to come before the function ends, because the pending request is a local and is
    // destroyed there.
    step(0.1f);
  }
  // A part is enough, since a label may show more than the bare number. As a named predicate it
  // lets EXPECT_PRED2 print both strings on failure.
  static bool holds(const std::string& text, const std::string& part) { return text.find(part) != std::string::npos; }
  struct Buyer : Object {
    void bought() {}
  };
  Ref<Buyer> buyer_ = make<Buyer>();
};

TEST_F(Balances, BalancesOnEveryScreenFollowAResponseAtOnce) {
  // A null label name means that this balance is not checked on that screen.
  constexpr struct {
    const char *screen, *diamonds, *coins;
  } kScreens[] = {{"home", "diamondNum", "coinNum"},        {"office recruitment", "diamonds", "coins"},
                  {"fitness centre", nullptr, "coins"},     {"recruit tab", "diamonds", nullptr},
                  {"store goods", "balance", nullptr},      {"legend merchant", "diamonds", nullptr},
                  {"treasure map", "diamonds", nullptr},    {"find back", "diamonds", nullptr},
                  {"smackdown", "diamonds", nullptr},       {"lottery", "diamonds", nullptr},
                  {"special training", "diamonds", nullptr}};
  int diamonds = 400, coins = 800;
  const auto expectShown = [&](const auto& place) {
    if (place.diamonds) EXPECT_PRED2(holds, text(place.diamonds), std::to_string(diamonds));
    if (place.coins) EXPECT_PRED2(holds, text(place.coins), std::to_string(coins));
  };
  for (const auto& place : kScreens) {
    SCOPED_TRACE(place.screen);
    open(place.screen);
    // Both amounts grow before each purchase, so a label left at an older value fails. The first
    // screen must show 401 and 801, then 402 and 802.
    buy(++diamonds, ++coins);
    expectShown(place);
    // An empty scene covers the screen during the second purchase. The labels must have caught up
    // one short step after the screen returns.
    stage::push(make<Scene>());
    buy(++diamonds, ++coins);
    stage::pop();
    step(0.1f);
    expectShown(place);
  }
}

TEST_F(Balances, ABalanceCanShowEachCurrencyOfTheTeamsRecord) {
  TeamInfoVo& team = user().teamInfo;
  constexpr std::pair<Currency, int TeamInfoVo::*> kHeld[] = {
      {Currency::Gem, &TeamInfoVo::mGem},          {Currency::Prestige, &TeamInfoVo::mPrestige},
      {Currency::LegendMark, &TeamInfoVo::mYinji}, {Currency::Stamina, &TeamInfoVo::mTili},
      {Currency::Energy, &TeamInfoVo::mJingli},    {Currency::Chip, &TeamInfoVo::mChips}};
  int amount = 70;
  for (const auto& [currency, member] : kHeld) {
    // The amounts run from 71 to 76, a different one for each field, so a label that reads the
    // wrong field cannot pass.
    team.*member = ++amount;
    EXPECT_EQ(make<BalanceLabel>("%d", 20.0f, currency)->text(), std::to_string(amount));
  }
  // This currency is not among the pairs above and must lead to a warning.
  make<BalanceLabel>("%d", 20.0f, Currency::AirTicket);
  expectWarning("a label cannot show the balance");
}

TEST_F(Balances, AnAmountReportsTheAreaThatItCovers) {
  for (const bool leftAligned : {true, false}) {
    SCOPED_TRACE(leftAligned);
    const auto amount = make<LabelCoin>("5000", 20.0f, Currency::Diamond, leftAligned);
    amount->setX(300);
    // Node::box is called by its qualified name, so the base version measures the text even if the
    // label's class overrides it.
    const Rect area = amount->box(), text = amount->getLabel()->Node::box();
    // The x set above is the left edge of a left-aligned amount and the right edge of the other
    // kind.
    EXPECT_FLOAT_EQ(leftAligned ? area.x : area.x + area.width, 300);
    EXPECT_FLOAT_EQ(text.x, 0);
    EXPECT_LT(text.width, area.width) << "the picture is part of the area";
  }
}

}  // namespace

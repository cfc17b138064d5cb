/*
 * Checks that a page recovers when the server has carried out an order but its response never
 * arrives. The main test runs a table of pages through the same steps: prepare the club, open the
 * page, note some labels, lose one response, then compare the labels with those of a freshly
 * opened page. The other tests press the same button again after the loss and expect that no
 * second order is sent. The helpers of LostResponses open pages with their cards already chosen,
 * so that the tables need just a function and the buttons to press.
 */
#include "Scenes/Cards/Decompose/DecomposeLayer.h"
#include "Scenes/Cards/Develop/AwakenLayer.h"
#include "Scenes/Cards/Develop/BreachLayer.h"
#include "Scenes/Cards/Develop/NewDevelopLayer.h"
#include "Scenes/Cards/Develop/SkillBreakLayer.h"
#include "Scenes/Cards/Relation/RelationLayer.h"
#include "Scenes/Cards/Transfer/NewTransferLayer.h"
#include "Scenes/Cards/Transfer/TransferPanel.h"
#include "Scenes/Cards/Transfer/TransferPlayerLayer.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Pages/SlotsPanel.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

namespace {

constexpr long long kLegend = 9000000040;  // of seven stars
constexpr long long kSocks = 9200000055;   // the striker's
// The first two get decomposed; the other two are the sides of a transfer.
constexpr long long kSpare = 9000000017, kSparePiece = 9200000065, kGiver = 9000000020, kTaker = 9000000022;

// A page shows what an order has changed even if the response was lost. Otherwise the next tap would pay another price,
// or buy the same thing again.
struct LostResponses : TrainingTest {
  float pace() const override { return 0.7f; }
  template <class Screen>
  static Screen* push(const Ref<Screen>& screen) {
    // The pointer returned below outlives the temporary Ref that callers pass in, so it is good
    // only while the controller holds the screen.
    LayerController::getInstance()->pushSubLayer(screen);
    return screen.get();
  }
  // Having no parameters, an instance such as train<AwakenLayer> fits the plain function pointer
  // in the table of pages.
  template <class Screen>
  static void train() {
    push(make<Screen>(kLegend));
  }
  static void remould(const char* screen) { openScreen(screen, PlayerWish{kLegend}); }
  static void craft(const char* screen, int tab = 0) { openScreen(screen, EquipToTrain{kSocks, tab}); }
  // Chooses through the panel directly, without the list of players. The tab is used twice: to
  // open the layer and to fetch the panel of that tab.
  static void decompose(int tab, long long id) { push(make<DecomposeLayer>(tab))->page<SlotsPanel>(tab)->choose({id}); }
  static void transfer() {
    auto* page = push(make<NewTransferLayer>())->page<TransferPlayerLayer>(NewTransferLayer::kPlayers);
    page->updateLeftCard(kGiver);
    page->updateRightCard(kTaker);
  }
  static void transferExperience() {
    auto* page = push(make<TransferPanel>());
    page->updateLeftCardCb(kGiver);
    page->updateRightCardCb(kTaker);
  }
  static void showCard() {
    auto shown = ShownCard::owned(card(kLegend));
    // Set before the card is opened, because the test taps "refill" on it.
    shown->tiliBtEnabled = true;
    openScreen("NewCardInfoLayer", shown);
  }
};

TEST_F(LostResponses, EachPageShowsWhatAnOrderChangedEvenIfTheResponseWasLost) {
  const struct {
    // Lua that ends the preparation; there, card means kLegend and piece means kSocks.
    const char* club;
    void (*open)();
    std::vector<const char*> taps;
    const char* command;
    // The labels to compare before the order, after it and on the reopened page.
    std::vector<const char*> shown;
    const char* chosen = nullptr;  // the option that the page keeps; a new page chooses the next one
  } cases[] = {
      {"card.skillBreach = 6", &train<SkillBreakLayer>, {"tupo"}, "1755", {"price", "cost 1015"}},
      {"card.level = 70", &train<AwakenLayer>, {"jx"}, "2065", {"lab1", "needed coins"}},
      {"card.level = 70", &train<BreachLayer>, {"tupo"}, "2161", {"cost 1128"}},
      {"card.reformLevel, card.reformCount = 1, 2",
       +[] { remould("PlayerRemouldLayer"); },
       {"jingjin"},
       "1816",
       {"stage level"}},
      {"", +[] { remould("NewRemouldLayer"); }, {"gz"}, "2066", {"coin cost", "lab_pro"}, "option 0"},
      {"",
       +[] { push(make<NewReinforceLayer>(NewReinforceLayer::kPromote, kPlaymaker)); },
       {"jinjie"},
       "1225",
       {"grade now", "items"}},
      {"", +[] { craft("EquipReinforceLayer"); }, {"up1ji"}, "1009", {"level", "up1ji price"}},
      {"", +[] { craft("EquipNewRemouldLayer"); }, {"gz"}, "2103", {"line 1"}},
      {"piece.star, piece.level, piece.equipmentId = 5, 42, 3115",
       +[] { craft("EquipReinforceLayer", 1); },
       {"jinhua"},
       "1149",
       {"price"}},
      {"piece.star, piece.level = 7, 70", +[] { craft("EquipTupoLayer"); }, {"break"}, "2156", {"lab1"}},
      {"card.attack = 1",
       +[] { push(make<NewDevelopLayer>(kLegend))->jumpToTag(NewDevelopLayer::kSuperDevelop); },
       {"select", "texun"},
       "2272",
       {"item1", "item2", "item3"}},
      {"", +[] { decompose(DecomposeLayer::kPlayers, kSpare); }, {"jieyue", "ok"}, "1136", {"refund 701"}},
      {"", +[] { decompose(DecomposeLayer::kEquipment, kSparePiece); }, {"fenjie"}, "1174", {"refund 713"}},
      {"", &transfer, {"transfer", "ok"}, "2095", {"source", "target", "coin cost"}},
      {"", &transferExperience, {"chuancheng"}, "1187", {"target", "material"}},
      {"",
       +[] {
         RelationLayer::open({RelationLayer::Wash, kStriker, 1});
       },
       {"gbjc 1", "save", "cancel"},
       "1308",
       {"stage 1"}},
      {"card.stamina = 40", &showCard, {"refill", "use"}, "1290", {"stamina"}},
  };
  for (const auto& page : cases) {
    SCOPED_TRACE(page.command);
    // Each case logs in anew with plenty of items and coins, so that no order fails for lack of
    // them and no purchase carries over into the next case.
    start(Account::Veteran, formatted("for item in pairs(club.bag) do club.bag[item] = 9000 end club.coin = 900000000 "
                                      "local card, piece = club.cards[%lld], club.equipment[%lld] %s",
                                      kLegend, kSocks, page.club));
    const auto look = [&] {
      std::vector<std::string> seen;
      for (const char* part : page.shown) seen.push_back(text(part));
      return seen;
    };
    page.open();
    step(1);
    const std::vector<std::string> before = look();
    // Opening the page may have sent requests too; the count below is about this order alone.
    net().forget();
    // Just one response is lost, so whatever the page asks for afterwards can still be answered.
    net().troubleOnce(page.command, TestNet::Trouble::Lost);
    for (const char* tapped : page.taps) press(tapped);
    step(2);
    const std::vector<std::string> after = look();
    EXPECT_EQ(net().count(page.command), 1);
    // Without this, an order that changed nothing would pass the comparison with the reopened
    // page.
    EXPECT_NE(after, before);
    LayerController::getInstance()->popSubLayer();
    // A newly opened page has no memory of the lost order, which makes it the measure for the one
    // that stayed open.
    page.open();
    step(1);
    if (page.chosen) press(page.chosen);
    EXPECT_EQ(after, look()) << "the page looks as it does when it is opened again";
  }
}

TEST_F(LostResponses, ARemouldStaysAtItsOptionAfterALostResponseSoThatNoOtherIsPaidFor) {
  start(Account::Veteran, "for item in pairs(club.bag) do club.bag[item] = 9000 end club.coin = 900000000");
  remould("NewRemouldLayer");
  step(1);
  // Orders once with the response lost, then presses the button again at once. A result of 1 means
  // that the second press sent nothing. The counts are dropped at the start, so each call reports
  // its own orders.
  const auto remouldTwice = [&] {
    net().forget();
    net().troubleOnce("2066", TestNet::Trouble::Lost);
    press("gz");
    step(3);
    press("gz");
    return net().count("2066");
  };
  EXPECT_EQ(remouldTwice(), 1);
  EXPECT_TRUE(shows("基础改造已经完成"));
  // Leads from the finished option to option 8, where boxes 1 and 3 are confirmed before the
  // order.
  for (const char* tapped : {"btn_right", "btn_right", "option 8", "btn_select", "box1", "box3", "confirm"})
    press(tapped);
  EXPECT_EQ(remouldTwice(), 1);
  EXPECT_TRUE(shows("这一项只能改造一次"));
  EXPECT_TRUE(has("option 8"));
  press("btn_right");
  EXPECT_TRUE(has("option 9")) << "the skin has brought it";
}

TEST_F(LostResponses, ATransferIsPaidOnceWhileTheClubCannotBeLoadedAfterALostResponse) {
  start(Account::Veteran, "for item in pairs(club.bag) do club.bag[item] = 9000 end club.coin = 900000000");
  transfer();
  step(1);
  net().troubleOnce("2095", TestNet::Trouble::Lost);
  // Request 1001 loads the club. It keeps failing here, so the page cannot find out whether the
  // transfer went through.
  net().trouble("1001", TestNet::Trouble::NoConnection);
  for (int tap = 0; tap < 2; ++tap) {
    press("transfer");
    press("ok");
    step(3);
    // Checked after both rounds: the first sends the order, and the second must not send another
    // while the outcome is unknown.
    EXPECT_EQ(net().count("2095"), 1);
  }
}

TEST_F(LostResponses, ChosenAttributesAreNotPaidForAgainAfterALostResponse) {
  start(Account::Veteran,
        formatted("for item in pairs(club.bag) do club.bag[item] = 9000 end club.coin = 900000000 "
                  "local card = club.cards[%lld] card.reformLevel, card.reformCount, card.reformSenior = "
                  "6, 2, '6-2-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0'",
                  kLegend));
  remould("PlayerRemouldLayer");
  step(1);
  for (const char* tapped : {"page arrow", "stage 10", "jingjin", "page arrow", "senior stage 12", "select"})
    press(tapped);
  // Boxes may be ticked from the start. Clearing them first makes 8 and 4 the complete choice.
  for (int box = 1; box <= 8; ++box)
    if (node<CheckBox>(formatted("box%d", box))->isSelected()) tap(formatted("box%d", box));
  for (const char* tapped : {"box8", "box4", "confirm"}) press(tapped);
  net().troubleOnce("2099", TestNet::Trouble::Lost);
  for (int tap = 0; tap < 2; ++tap) {
    press("jingjin");
    step(3);
  }
  // Two presses, one order: the attributes chosen above count as paid for although their response
  // was lost.
  EXPECT_EQ(net().count("2099"), 1);
}

}  // namespace

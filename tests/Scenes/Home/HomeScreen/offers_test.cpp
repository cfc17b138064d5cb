// What a tap costs after responses were lost.
#include <sstream>

#include "Control/Doors.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// An order with a visible price: a number of diamonds, or "free".
struct Offer {
  // openScreen() opens screen; command is the number under which net() counts the order and loses
  // its response.
  const char *screen, *command;
  // open() taps way once to reach the offer, while taps are repeated for each purchase, and the
  // last of them is the one that orders. For BallfanShop, cangku and jinhuo lead to the goods,
  // huanhuo asks the question and ok answers it.
  std::vector<const char*> way, taps;  // "a|b": whichever of them is shown; "a/b": the widget b inside a
  const char* price;                   // the name of its widget, or words of the text that contains it
  // Script that follows "club.diamond = 5000 " in the same string, so it can rely on the diamonds
  // being set already.
  const char* club = "";
  Account account = Account::Manager;
  int argument = 0;
};

// Empties what has been chosen and cheered in each cup, so that the way through "choose", "ok" and
// "enter" begins with nothing chosen.
constexpr const char* kNotCheered =
    "for _, cup in pairs(club.cheer) do merge(cup, {chosen = {}, levels = {}, whoops = 0}) end";

// Each row must start from a state in which the second purchase costs more than the first, because
// the tests compare the two prices with EXPECT_LT. The treasure has to stay in front: two tests
// take kOffers[0] and press its "btn1" directly.
const Offer kOffers[] = {
    {"TreasureLayer", "1679", {}, {"btn1"}, "btn1", "club.treasure.free = 1"},
    {"FlipJoyLayer", "2013", {}, {"btn_1"}, "本次免费|100"},
    {"ChampionComeLayer",
     "2003",
     {},
     {"free reset|paid reset", "ok"},
     "确定",
     "club.level, club.month, club.champions.beaten = 75, {mode = 'champion', stage = 1}, {11, 4, 10}"},
    {"LegendSloganLayer", "2050", {}, {"btn1"}, "lab_free|50"},
    {"SummitMatchLayer", "2224", {"adjust"}, {"buff 2/change", "sureBtn"}, "freeTip|price", "", Account::Veteran},
    {"TeensLayer", "2106", {"btn_1"}, {"shuxinBtn"}, "refresh price"},
    {"ActivityBashenLayer1", "1125", {}, {"draw one"}, "免费|20钻石"},
    {"FootballTrialsLayer", "2097", {}, {"shot"}, "shot"},
    {"PlayerAppoint",
     "1951",
     {},
     {"refresh"},
     "free refreshes|refresh price",
     "club.appointments.day, club.appointments.free = today(), 1"},
    {"CsPrepareLayer",
     "1411",
     {},
     {"friendly"},
     "friendly",
     "require('EuroSquad').own(club).friendly = 1",
     Account::Veteran,
     CsPrepareLayer::kCoach},
    {"BallfanShop", "1882", {"cangku", "jinhuo"}, {"huanhuo", "ok"}, "换一批商品吗", "club.fanShop.changes = 2"},
    {"ActivityPlutusCatLayer", "1814", {}, {"go"}, "stake"},
    {"CsCheerMainLayer", "1387", {"choose", "ok", "enter"}, {"whoop", "ok"}, "花费", kNotCheered, Account::Veteran},
    {"CsCheerMainLayer",
     "1389",
     {"choose", "ok", "enter", "awards"},
     {"upgrade", "ok"},
     "花费",
     kNotCheered,
     Account::Veteran},
    {"StarsCheerMainLayer", "1558", {"choose", "ok", "enter"}, {"whoop", "ok"}, "花费", kNotCheered, Account::Veteran},
    {"NewStaContentionLayer", "1655", {"jrzd", "field1"}, {"upgrade", "ok"}, "花费", "", Account::Veteran},
    {"PeakLayer", "1356", {}, {"inspire", "ok"}, "花费", "club.peak.phase, club.peak.side = 2, 1"}};

// "free reset|paid reset" becomes two names, and a name without a bar comes back as the single
// entry. An empty string gives an empty list, on which front() and back() must not be called, so a
// tap needs at least one name.
std::vector<std::string> choices(const std::string& all) {
  std::vector<std::string> parts;
  std::istringstream stream(all);
  for (std::string part; std::getline(stream, part, '|');) parts.push_back(part);
  return parts;
}

class Offers : public HomeTest {
 protected:
  // The tests run through the whole table with one fixture, so the counted requests and prepared
  // answers of the previous offer have to go first. Otherwise the later checks for exactly one or
  // two orders would count old ones too.
  void open(const Offer& offer) {
    net().forget();
    net().answers().reset();
    playAs(offer.account, std::string("club.diamond = 5000 ") + offer.club);
    user().setHelpStep(100);
    openHome();
    openScreen(offer.screen, offer.argument);
    // The page gets a second to load before the way is tapped, since its widgets may depend on the
    // response.
    step(1);
    for (const char* tapped : offer.way) pressOne(tapped);
  }
  // Takes the first alternative that is shown, such as "paid reset" once "free reset" has gone. If
  // none is shown, the last one is pressed all the same. A name with a slash stands alone in the
  // tables, so it is chosen whatever has() says about it.
  void pressOne(const std::string& taps) {
    const std::vector<std::string> all = choices(taps);
    const auto found = std::ranges::find_if(all, [this](const std::string& name) { return has(name); });
    const std::string name = found == all.end() ? all.back() : *found;
    // Names repeat from row to row, so "buff 2/change" looks for "change" inside the node "buff 2"
    // and not on the whole page.
    const size_t slash = name.find('/');
    if (slash == std::string::npos) return press(name);
    press(node(name.substr(0, slash))->find(name.substr(slash + 1)));
  }
  // Goes through the places in their order and returns the first price that can be read. A place
  // is tried as a widget's name first, then as words within any shown text: "20钻石" finds the text
  // that contains it and yields 20. A place without a price is passed over, so "freeTip|price"
  // falls through to "price" when the tip says nothing. If no place helps, the test fails and the
  // result is -1.
  int priceAt(const std::string& places) {
    for (const std::string& place : choices(places)) {
      std::string shown = has(place) ? text(place) : "";
      for (const std::string& one : texts())
        if (shown.empty() && one.find(place) != std::string::npos) shown = one;
      // Asked before the digits, because a text about a free attempt may also contain a number,
      // which would be taken for the price.
      if (shown.find("免费") != std::string::npos) return 0;
      if (const size_t number = shown.find_first_of("0123456789"); number != std::string::npos)
        return std::stoi(shown.substr(number));
    }
    ADD_FAILURE() << "no price at " << places;
    return -1;
  }
  // Comes from the server and not from the screen: after a lost response the server has already
  // taken the diamonds while the game does not know it yet.
  int spent() { return onServer("timesDoneToday(DIAMOND)").asInt(); }
  // Makes the taps except the last, so that the price can be read before anything is ordered. With
  // a single tap there is nothing to open. If a purchase has closed the place of the offer, the
  // last step of the way is repeated: when "whoop" is gone, "enter" is pressed again.
  void openQuestion(const Offer& offer) {
    const std::string& first = offer.taps.front();
    const bool isClosed = !offer.way.empty() && !has(choices(first.substr(0, first.find('/'))).front());
    if (isClosed) pressOne(offer.way.back());
    for (size_t i = 0; i + 1 < offer.taps.size(); ++i) pressOne(offer.taps[i]);
  }
  // Buys the offer and returns the price that was shown. Exactly this price must be paid, or nothing if the order was
  // not sent.
  int buy(const Offer& offer) {
    openQuestion(offer);
    // These three are read before the tap, because afterwards the page may already show the next
    // price.
    const int price = priceAt(offer.price), before = spent(), bought = net().count(offer.command);
    pressOne(offer.taps.back());
    // The number of requests tells whether the order went out. An order that was held back must
    // cost nothing, even though a price was on the screen.
    EXPECT_EQ(spent() - before, net().count(offer.command) > bought ? price : 0);
    // Time for the page to learn what the order changed, so that the next call reads the new
    // price.
    step(1);
    return price;
  }
};

// The server has carried out the order; only its response is missing.
TEST_F(Offers, AnOfferCostsTheShownPriceAfterALostResponse) {
  for (const Offer& offer : kOffers) {
    SCOPED_TRACE(std::string(offer.screen) + " " + offer.command);
    open(offer);
    net().troubleOnce(offer.command, TestNet::Trouble::Lost);
    const int first = buy(offer);
    // The second price must be higher, which shows that the page has learned of the purchase whose
    // response was lost. The treasure has one free attempt: first is 0, and the next price must be
    // above 0. A page that still showed "free" would fail here.
    EXPECT_LT(first, buy(offer));
    // Both orders must have reached the network; a second one that was held back would leave the
    // count at 1.
    EXPECT_EQ(net().count(offer.command), 2);
  }
}

// The player opens the question once more while the club is being loaded.
TEST_F(Offers, AnOfferOpenedWhileTheClubIsLoadedAgainCostsTheShownPrice) {
  // setSlow() counts in sixtieths of a second, so 240 are four seconds.
  constexpr int kFourSeconds = 240;
  for (const Offer& offer : kOffers) {
    // With a single tap there is no question that could stay open while the club is loading.
    if (offer.taps.size() < 2) continue;
    SCOPED_TRACE(std::string(offer.screen) + " " + offer.command);
    open(offer);
    net().setSlow("1001", kFourSeconds);
    net().troubleOnce(offer.command, TestNet::Trouble::Lost);
    buy(offer);
    openQuestion(offer);
    // The price is read while the slow response is still on its way: buy() waits one second of the
    // four. The following five seconds let the club arrive behind the open question.
    const int price = priceAt(offer.price), before = spent();
    step(5);
    // The question may have closed when the club arrived. If it is still open, it has to charge
    // the price it showed before, or send nothing.
    if (has(offer.taps.back())) pressOne(offer.taps.back());
    EXPECT_EQ(spent() - before, net().count(offer.command) > 1 ? price : 0);
    net().setSlow("1001", 0);
    // Refusing for ever would also satisfy the check above, so one more attempt at normal speed
    // must bring the second order.
    buy(offer);
    EXPECT_GE(net().count(offer.command), 2) << "the offer can be bought";
  }
}

// As in a tunnel: the requests with which the page is loaded again don't reach the server either.
TEST_F(Offers, AnOfferCostsTheShownPriceAfterALongLossOfTheNetwork) {
  for (const Offer& offer : kOffers)
    for (const auto trouble : {TestNet::Trouble::NoConnection, TestNet::Trouble::Lost}) {
      SCOPED_TRACE(std::string(offer.screen) + " " + offer.command);
      open(offer);
      net().troubleOnce(offer.command, TestNet::Trouble::Lost);
      // The question is opened while the network still works; the trouble with all requests begins
      // just before the order itself.
      for (size_t i = 0; i + 1 < offer.taps.size(); ++i) pressOne(offer.taps[i]);
      net().trouble("", trouble);
      pressOne(offer.taps.back());
      step(50);
      net().trouble("", TestNet::Trouble::None);
      // The first attempt after the tunnel may be held back and merely cause the page to load.
      // buy() accepts that as long as nothing is paid, and the second attempt must then succeed.
      for (int tap = 0; tap < 2 && net().count(offer.command) < 2; ++tap) buy(offer);
      EXPECT_EQ(net().count(offer.command), 2);
    }
}

// While "hangs" is true, requests get no response.
struct Hanging : HttpClient {
  // Puts itself in the place of the fixture's network and gives the place back when it is
  // destroyed. It therefore lives inside the loop's body, and the next offer is opened with the
  // normal network.
  explicit Hanging(TestNet& net) : net(net) { use(this); }
  ~Hanging() override { use(&net); }
  // A swallowed request never calls done, just as if the connection hung. The numbers -1, -2 and
  // so on keep such requests apart from one another and count them at the same time.
  int send(HttpRequest request, Done done) override {
    return hangs ? --lost : net.send(std::move(request), std::move(done));
  }
  void cancel(int request) override { net.cancel(request); }
  TestNet& net;
  bool hangs = true;
  int lost = 0;
};

TEST_F(Offers, AnOfferCostsTheShownPriceWhileRequestsInTheBackgroundHang) {
  for (const Offer& offer : kOffers) {
    SCOPED_TRACE(std::string(offer.screen) + " " + offer.command);
    open(offer);
    Hanging road(net());
    step(35);  // the notices, and whatever the page polls
    // Makes sure that something was really left hanging; without it the rest would prove nothing.
    EXPECT_LT(road.lost, 0);
    // New requests pass from here on, but those already swallowed stay without a response during
    // both purchases.
    road.hangs = false;
    net().troubleOnce(offer.command, TestNet::Trouble::Lost);
    const int first = buy(offer);
    EXPECT_LT(first, buy(offer));
  }
}

// Only the request that loads the page gets no response, so nobody knows the next price yet. After some minutes the
// player can buy all the same.
TEST_F(Offers, AfterALostResponseNothingIsSoldUntilThePageIsLoadedOrMinutesHavePassed) {
  const Offer& treasure = kOffers[0];
  open(treasure);
  // Lasts until the end of the test, unlike the trouble with the order, so the page can't find out
  // the next price by itself.
  net().trouble("1678", TestNet::Trouble::Lost);
  net().troubleOnce(treasure.command, TestNet::Trouble::Lost);
  pressOne("btn1");
  step(1);
  for (int minute = 0; minute < 2; ++minute) {
    touch("btn1");
    EXPECT_EQ(net().count(treasure.command), 1);
    // The minute is announced by hand, as the steps here last just a second. The touch before the
    // first and the one before the second announcement must send nothing; after two announcements
    // the button sells again.
    SchedulerUtil::getInstance()->updatePerMinute();
    step(1);
  }
  pressOne("btn1");
  EXPECT_EQ(net().count(treasure.command), 2);
}

TEST_F(Offers, AfterALostResponseAndAMatchAnOfferCanBeBoughtAtOnce) {
  const Offer& treasure = kOffers[0];
  open(treasure);
  net().troubleOnce(treasure.command, TestNet::Trouble::Lost);
  pressOne("btn1");
  net().trouble("", TestNet::Trouble::NoConnection);
  step(5);
  // An empty scene covers the page, as a match would. The network returns while the page is
  // covered, so coming back is what has to bring it up to date, without waiting for minutes to
  // pass.
  stage::push(make<Scene>());
  net().trouble("", TestNet::Trouble::None);
  step(5);
  stage::pop();
  step(1);
  pressOne("btn1");
  EXPECT_EQ(net().count(treasure.command), 2);
}

TEST_F(Offers, WhileAnOrderIsHeldBackThePlayerCanChangeTabsAndLeaveThePage) {
  openHome();
  openScreen("FriendLayer");
  step(1);
  net().troubleOnce("1646", TestNet::Trouble::Lost);
  net().trouble("", TestNet::Trouble::NoConnection);
  // The first tap loses its response, and the second must be held back, since the club can't be
  // loaded without a connection. That leaves one request and one line in the log.
  for (int tap = 0; tap < 2; ++tap) press("inspire all");
  EXPECT_EQ(net().count("1646"), 1);
  EXPECT_TRUE(logged("command 1646: not sent"));
  press("hmd");
  // Requests count even if they fail on the way, so this shows that changing the tab still asks
  // for its list without a connection.
  EXPECT_EQ(net().count("1965"), 1);
  press("back");
  EXPECT_FALSE(has("hmd"));
  net().trouble("", TestNet::Trouble::None);
  openScreen("FriendLayer");
  step(15);
  press("inspire all");
  EXPECT_EQ(net().count("1646"), 2) << "the club has been loaded again";
}

// An order that a pop sends with data of the page below it. "name=words": the words are typed into this box.
struct Sale {
  const char *screen, *command;
  std::vector<std::string> way, taps;
  const char* club = "";
  Account account = Account::Manager;
  const char* shownText = "";  // a text that the page below shows when it has been loaded again
};

TEST_F(Offers, AnOrderOfAPopIsNotPaidTwiceAfterALostResponse) {
  const Sale sales[] = {
      {"GreenShadeLayer",
       "1439",
       {"team", "modify icon", "icon 5"},
       {"ok"},
       "club.teamLeague.within = true",
       Account::Veteran},
      {"PlayerInfoPop", "1291", {"rename", "name=云海新队"}, {"ok"}, "", Account::Manager, "云海新队"},
      {"RelationLayer", "1309", {"gxcz", "place 1", "player 1/tick", "queding", "rename", "name=锋线"}, {"ok"}},
      {"TeensLayer", "2115", {"btn_3", "btn6"}, {"prop 1/btn_use"}, "club.bag[981] = 40", Account::Veteran, "260/500"},
      {"TeensLayer", "2117", {"btn_3", "btn5", "img_promote", "btn3"}, {"btn_confirm"}, "", Account::Veteran},
      {"NewStaContentionLayer", "1663", {"jrzd", "commands"}, {"attack", "ok"}, "", Account::Veteran},
      {"NewStaContentionLayer",
       "1665",
       {"jrzd", "commands", "focus", "soStadiumCell 2/btn"},
       {"guard 2/choose", "ok"},
       "",
       Account::Veteran},
      {"BallfanShop", "1887", {"cangku", "jinhuo", "offer 2/goodsshow", "buhuoBtn", "amount=5"}, {"sureBtn"}},
      {"LegendSloganLayer",
       "2053",
       {"jiaohuan", "fabujiaohuan", "left/add", "word 1502", "sureBtn", "right/add", "word 1504", "sureBtn"},
       {"publishBtn"},
       "club.bag[1502] = 5"},
      {"PackageLayer", "1612", {"goods 5/open", "box"}, {"btn1"}, "club.bag = {[735] = 2}"}};
  for (const Sale& sale : sales) {
    SCOPED_TRACE(std::string(sale.screen) + " " + sale.command);
    // The way is left out here and walked below, because open() can only tap, while a sale may
    // also need words typed.
    open({sale.screen, sale.command, {}, {}, "", sale.club, sale.account});
    for (const std::string& tapped : sale.way) {
      // "amount=5" types 5 into the box "amount"; an entry without "=" is a tap.
      const size_t typed = tapped.find('=');
      typed == std::string::npos ? pressOne(tapped) : type(tapped.substr(0, typed), tapped.substr(typed + 1));
      step(0.6f);
    }
    net().troubleOnce(sale.command, TestNet::Trouble::Lost);
    // The player tries three times, each time tapping what is still there. For "guard 2/choose"
    // the presence of "guard 2" decides. However often he tries, the order may go out once.
    for (int time = 0; time < 3; ++time) {
      for (const std::string& tapped : sale.taps)
        if (has(tapped.substr(0, tapped.find('/')))) pressOne(tapped);
      step(3);
    }
    EXPECT_EQ(net().count(sale.command), 1);
    EXPECT_TRUE(shows(sale.shownText));
  }
}

// The player types the same name once more while the club is being loaded, and sends it afterwards.
TEST_F(Offers, ANameThatTheClubHasAlreadyIsNotPaidForAgain) {
  struct Rename {
    const char *screen, *command;
    std::vector<const char*> way;
    // opens is the widget that brings up the pop, box the field in it, and name the words typed
    // there.
    const char *opens, *box, *name;
    Account account = Account::Manager;
  };
  const Rename renames[] = {
      {"PlayerInfoPop", "1291", {}, "rename", "name", "云海新队"},
      {"RelationLayer", "1309", {"gxcz", "place 1", "player 1/tick", "queding"}, "rename", "name", "锋线"},
      {"TeensLayer", "2204", {"btn_2"}, "gaiNameBtn", "name box", "叶落", Account::Veteran}};
  for (const Rename& rename : renames) {
    SCOPED_TRACE(rename.screen);
    // The previous round has left the club slow, which would disturb opening the next page.
    net().setSlow("1001", 0);
    open({rename.screen, rename.command, {}, {}, "", "", rename.account});
    for (const char* tapped : rename.way) {
      pressOne(tapped);
      step(0.6f);
    }
    // Five seconds in sixtieths, so the club is still loading when the second round opens the pop.
    net().setSlow("1001", 300);
    net().troubleOnce(rename.command, TestNet::Trouble::Lost);
    for (const bool isAgain : {false, true}) {
      if (!has(rename.opens)) openScreen(rename.screen);
      step(1);
      press(rename.opens);
      type(rename.box, rename.name);
      // Eight seconds outlast the slow response. When "ok" is pressed, the club already has the
      // name, and sending it again would cost money for nothing.
      if (isAgain) step(8);
      press("ok");
    }
    step(1);
    EXPECT_EQ(net().count(rename.command), 1);
    EXPECT_FALSE(has("ok"));
    EXPECT_TRUE(shows(rename.name));
    // A single order may still leave the game with an outdated amount, so the money is compared as
    // well.
    expectMoneyAsOnServer();
  }
}

}  // namespace

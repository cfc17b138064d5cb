// Pages that were open over midnight, while the game was in the background, or when a response was lost, show current
// data.
#include <functional>
#include <regex>
#include <set>

#include "Control/Doors.h"
#include "Data/CoreHooks.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Cards/Relation/RelationModifyNamePop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Home/Friend/FriendChatPop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/reentry.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

class Renewal : public HomeTest {
 protected:
  // The script changes the club on the server before the game logs in, so the page sees the change
  // in its first response. The second at the end lets that response arrive.
  void enter(const char* screen, const std::string& club = "") {
    playAs(Account::Manager, club);
    openHome();
    openScreen(screen);
    step(1);
  }
  int diamonds() { return onServer("club.diamond").asInt(); }
};

TEST_F(Renewal, AfterMidnightAPageShowsTheNewFreeAttempts) {
  // The green training comes twice: its new count must also appear when the club can't be loaded
  // after midnight.
  const struct {
    const char *screen, *usedUp, *count, *before, *after;
    bool isClubMissing = false;  // the club can't be loaded again
  } pages[] = {{"GreenTrainingLayer", "club.green.times = 0", "times", "0/5", "5/5"},
               {"GreenTrainingLayer", "club.green.times = 0", "times", "0/5", "5/5", true},
               {"MatchesLadderLayer", "club.ladder.over = false club.ladder.count = 0", "count", "0/10", "10/10"}};
  for (const auto& page : pages) {
    SCOPED_TRACE(page.screen);
    // The previous round has moved the clock past midnight, so each one goes back to the evening.
    setTime("2026-03-04 22:00:00");
    enter(page.screen, page.usedUp);
    EXPECT_NE(text(page.count).find(page.before), std::string::npos) << text(page.count);
    net().trouble("1001", page.isClubMissing ? TestNet::Trouble::NoConnection : TestNet::Trouble::None);
    // Makes the game doubt its data about the club and try to load it. The trouble set above lets
    // that fail, so midnight finds the club still unconfirmed.
    if (page.isClubMissing) coreHooks.answerLost();
    passMidnight(*this);
    step(1);
    EXPECT_NE(text(page.count).find(page.after), std::string::npos) << text(page.count);
    net().trouble("1001", TestNet::Trouble::None);
  }
}

TEST_F(Renewal, TheNewDayIsLoadedEvenIfTheGamesClockIsAhead) {
  setTime("2026-03-04 23:59:48");
  enter("GreenTrainingLayer", "club.green.times = 0");
  SchedulerUtil::getInstance()->start();
  // The game's clock normally runs kBehind behind the server. Here it is two seconds ahead of the
  // server's time apart from that lag, so the game may believe in the new day while the server
  // still counts the old one.
  SchedulerUtil::getInstance()->serverTime = onServer("now()").asInt64() + 2 - SchedulerUtil::kBehind;
  // Twelve seconds to the server's midnight and two and a half beyond it. A page that asked too
  // early and never again would still show 0/5.
  step(14.5f);
  EXPECT_NE(text("times").find("5/5"), std::string::npos) << text("times");
}

// Tries all screens of the features whose counts the server resets at midnight. In the evening everything is used up.
// After midnight the open page must show the same counts as one that is opened again.
TEST_F(Renewal, AfterMidnightEachPageShowsTheCountsOfTheNewDay) {
  // Turns each number of the daily records into one that differs from before: 5 attempts left
  // become 0, and 0 attempts made become 1. So it works for records that count down and for those
  // that count up.
  constexpr const char* kUseUp = R"(
    for _, entry in ipairs(require("club/registry").days) do
      for key, value in pairs(type(entry.value) == "table" and entry.value or {}) do
        if type(value) == "number" then club[entry.key][key] = value > 0 and 0 or 1 end
      end
    end)";
  const std::string places = onServer(R"((function()
    local all = ""
    for _, entry in ipairs(require("club/registry").days) do all = all .. "/" .. entry.place end
    return all
  end)())")
                                 .asString();
  // Finds counts such as "0/5" inside longer texts; "10/10" matches too, through its "0/1".
  const std::regex pattern("[0-9]/[0-9]");
  const auto counts = [&] {
    std::set<std::string> all;
    for (const std::string& text : texts())
      if (std::regex_search(text, pattern)) all.insert(text);
    return all;
  };
  int pages = 0;
  for (const Screen* screen : Screen::all()) {
    if (places.find("/" + screen->feature() + "/") == std::string::npos) continue;
    SCOPED_TRACE(screen->name());
    ++pages;
    setTime("2026-03-04 22:00:00");
    playAs(screen->account(), kUseUp);
    stage::run(screen->open());
    step(1);
    passMidnight(*this);
    // Some scenes can't be entered again without harm to what is on them; mayEnterAgain() decides,
    // and those stay as midnight has left them.
    if (mayEnterAgain(*stage::running())) stage::enterAgain();
    step(1);
    const std::set<std::string> shown = counts();
    close();
    stage::run(screen->open());
    step(1);
    // Compared in one direction: whatever a newly opened page shows must be on the old one.
    // Further counts on the old page are allowed.
    for (const std::string& count : counts()) EXPECT_TRUE(shown.contains(count)) << count;
  }
  // If the features were no longer found among the places, the loop would skip the screens and
  // pass without testing anything.
  EXPECT_GT(pages, 50);
}

TEST_F(Renewal, AnOfferThatWasOpenedBeforeMidnightIsNotPaidAfterIt) {
  enter("MatchesLadderLayer", "club.ladder.over = false club.ladder.count = 0");
  // The question with the old day's price stays open while the day changes. Confirming it must
  // cost nothing, as the new day has brought free attempts.
  press("add");
  passMidnight(*this);
  step(1);
  const int before = diamonds();  // midnight has brought prizes
  press("ok");
  EXPECT_EQ(diamonds(), before);
  step(1);
  EXPECT_NE(text("count").find("10/10"), std::string::npos) << text("count");
}

TEST_F(Renewal, APopWithAPriceClosesAtMidnight) {
  enter("EuroCupLayer", "club.euroCampaign.left = 0");
  press("reset");
  EXPECT_TRUE(has("ok"));
  // Twenty minutes in the background are enough for a page to be loaded again, but they must not
  // close the question. The change of the day is what makes its price outdated.
  sleepFor(*this, 20);
  EXPECT_TRUE(has("ok"));
  passMidnight(*this);
  EXPECT_FALSE(has("ok"));
}

TEST_F(Renewal, TextThatThePlayerIsTypingOutlastsMidnight) {
  enter("GreenTrainingLayer");
  // The pop is opened by itself, because what matters is the text in its box and not the way to
  // it.
  Pop::show<RelationModifyNamePop>(1);
  type("name", "老朋友");
  passMidnight(*this);
  EXPECT_EQ(text("name"), "老朋友");
}

// An amount that the player is setting, a sale that he is putting together, and the text of a magazine's cover.
TEST_F(Renewal, UnfinishedInputStaysWhenItsPageIsOutdated) {
  // box is null where tapping alone begins the input. stays names the widget whose text must be
  // the same afterwards.
  const struct {
    const char *screen, *club;
    std::vector<const char*> taps;
    const char *box, *stays;
  } cases[] = {
      {"WorldRankStore", "club.score = 1000", {"buy 101002", "btn_add"}, nullptr, "btn_duihuan"},
      {"CardPlayerLayer", "", {"chushou"}, nullptr, "queding"},
      {"SpecialMagazineLayer",
       "club.magazine.out, club.magazine.popularity = true, {[find(club.cards, {position = 10}).playerId] = 2210}",
       {"edit"},
       "cover text",
       "cover text"}};
  for (const auto& begun : cases) {
    SCOPED_TRACE(begun.screen);
    enter(begun.screen, begun.club);
    for (const char* tapped : begun.taps) press(tapped);
    if (begun.box) type(begun.box, "冠军之夜");
    const std::string before = text(begun.stays);
    // Announces directly that the screens are outdated, so the rule is tested without a change of
    // the day.
    notifications::post("screensOutdated");
    step(1);
    EXPECT_EQ(text(begun.stays), before);
  }
}

TEST_F(Renewal, AReloadedScreenStaysOnTheChosenPage) {
  // The pages are counted from 0, as PageView does.
  const struct {
    const char* screen;
    int page;
  } cases[] = {{"advertising centre", 1},
               {"advertising deal", 2},
               {"advertising welfare", 1},
               {"activity limited recruit", 4},
               {"new server stars", 5}};
  const auto open = [this](const char* name) {
    // The name must belong to a registered screen, since the result of the search is used without
    // a check.
    const Screen* screen = *std::ranges::find(Screen::all(), name, &Screen::name);
    playAs(screen->account());
    stage::run(screen->open());
    step(1);
  };
  const auto renew = [this] {
    stage::enterAgain();
    step(1);
  };
  for (const auto& [screen, page] : cases) {
    SCOPED_TRACE(screen);
    open(screen);
    PageView* pages = nullptr;
    for (Node* shown : seen::all())
      if (auto* found = as<PageView>(shown)) pages = found;
    ASSERT_TRUE(pages);
    // Moves one page at a time and stops where no further page exists. The assertion below then
    // reports a page that could not be reached.
    while (pages->current() < page && pages->page(pages->current() + 1)) {
      pages->scrollToPage(pages->current() + 1);
      step(0.5f);
    }
    ASSERT_EQ(pages->current(), page);
    renew();
    // The same pointer is used after the renewal, so entering the scene again has to keep its page
    // view and not build a new one.
    EXPECT_EQ(pages->current(), page);
  }
  // The ranking has no page view in this check; the title reached with the arrow shows which page
  // was chosen.
  open("campaign ranking");
  const std::string first = text("topBtn2");
  press("arrowRightBtn");
  const std::string chosen = text("topBtn2");
  EXPECT_NE(chosen, first);
  renew();
  EXPECT_EQ(text("topBtn2"), chosen);
}

TEST_F(Renewal, AShopShowsAPurchaseAndAResetWhoseResponseWasLost) {
  enter("WorldRankStore", "club.score = 1000");
  // Each row of the shop has a widget named "limit", so the search stays among the neighbours of
  // this one button. It is looked up anew on each call, because the row may have been rebuilt.
  const auto limit = [this] {
    const std::vector<Ref<Node>>& row = node("buy 101002")->parent()->children();
    return (*std::ranges::find(row, "limit", &Node::name))->shownText();
  };
  const std::string before = limit();
  press("buy 101002");
  net().troubleOnce("1034", TestNet::Trouble::Lost);
  press("btn_duihuan");
  step(1);
  EXPECT_NE(limit(), before);

  enter("MatchesLegendStoreLayer", "club.yinji = 1000");
  // A purchase has to come first, so that there is something to reset.
  press("buy 104001");
  press("reset 104001");
  net().troubleOnce("1182", TestNet::Trouble::Lost);
  press("ok");
  step(1);
  EXPECT_TRUE(canTap("buy 104001")) << "the reset is shown, so that the player does not pay for it again";
}

TEST_F(Renewal, ACampaignsResetIsNotOfferedAgainAfterItsResponseWasLost) {
  enter("EuroCupLayer", "club.euroCampaign.left = 0");
  press("reset");
  // The empty name stands for any command, so it hits the next request, which is the reset.
  net().troubleOnce("", TestNet::Trouble::Lost);
  press("ok");
  step(1);
  EXPECT_FALSE(canTap("reset"));
  EXPECT_TRUE(canTap("kaishi"));
}

TEST_F(Renewal, TheMailboxRequestsNewMailAfterTimeInTheBackground) {
  enter("EmailListLayer");
  const int requestsBefore = net().count("1039");
  // Eleven minutes, just over the ten after which a page counts as outdated.
  sleepFor(*this, 11);
  step(1);
  EXPECT_EQ(net().count("1039"), requestsBefore + 1);
}

TEST_F(Renewal, APageLoadsItsDataAgainAfterTenMinutesInTheBackground) {
  enter("GreenTrainingLayer");
  const int requestsBefore = net().count("2168");
  // Nine minutes are below the limit of ten and must cause no request; the eleven minutes after
  // them must cause exactly one.
  sleepFor(*this, 9);
  EXPECT_EQ(net().count("2168"), requestsBefore);
  sleepFor(*this, 11);
  EXPECT_EQ(net().count("2168"), requestsBefore + 1);
}

TEST_F(Renewal, APageLoadsItsDataOnceWhenTheNetworkIsBack) {
  // Stands in for a minute of waiting: the announcement is made by hand, and the second leaves
  // time for a response.
  const auto passMinute = [this] {
    SchedulerUtil::getInstance()->updatePerMinute();
    step(1);
  };
  net().trouble("", TestNet::Trouble::NoConnection);
  enter("GreenTrainingLayer");
  const int requestsBefore = net().count("2168");
  passMinute();
  EXPECT_EQ(net().count("2168"), requestsBefore);
  net().trouble("", TestNet::Trouble::None);
  // The first of these minutes may load the page; the other two show that it is not loaded again
  // once it has its data.
  for (int minute = 0; minute < 3; ++minute) passMinute();
  EXPECT_EQ(net().count("2168"), requestsBefore + 1);
  EXPECT_NE(text("times").find("/5"), std::string::npos) << text("times");
}

TEST_F(Renewal, AFailedRequestIsRepeatedAutomaticallyWithoutReloadingThePage) {
  const struct {
    TestNet::Trouble trouble;
    // The repetition must come between these two moments: after a lost response or without a
    // connection between 0.8 and 2 seconds, after a refusal between 9 and 11.
    float before, after;  // seconds
  } cases[] = {
      {TestNet::Trouble::Lost, 0.8f, 2}, {TestNet::Trouble::NoConnection, 0.8f, 2}, {TestNet::Trouble::Refused, 9, 11}};
  for (const auto& [trouble, before, after] : cases) {
    SCOPED_TRACE(before);
    net().forget();
    net().troubleOnce("2168", trouble);
    playAs(Account::Manager);
    openHome();
    // enter() would not do here, as its second of waiting already goes beyond the 0.8 seconds of
    // the first check.
    openScreen("GreenTrainingLayer");
    step(before);
    // The home screen's own request serves as a witness. If the game reloaded more than the failed
    // request, this count would rise.
    const int entered = net().count("1627");
    EXPECT_EQ(net().count("2168"), 1);
    step(after - before);
    EXPECT_EQ(net().count("2168"), 2);
    EXPECT_NE(text("times").find("/5"), std::string::npos) << text("times");
    // A further minute shows that the repetition ends after its success.
    step(60);
    EXPECT_EQ(net().count("2168"), 2);
    EXPECT_EQ(net().count("1627"), entered);
  }
}

TEST_F(Renewal, AfterAnOrdersResponseWasLostTheClubIsLoadedAgainOnAnyPage) {
  enter("GreenTrainingLayer");
  const int requestsBefore = net().count("2168");
  // Changes the coins on the server alone. The game can't know this number unless it really loads
  // the club again.
  onServer("(function() club.coin = 4321 return 0 end)()");
  // The first attempt to load the club fails too, so a repetition is needed: after half a second
  // the page has not been loaded yet, three seconds later it has.
  net().troubleOnce("1001", TestNet::Trouble::NoConnection);
  coreHooks.answerLost();
  step(0.5f);
  EXPECT_EQ(net().count("2168"), requestsBefore);
  step(3);
  EXPECT_EQ(user().teamInfo.getCoin(), 4321);
  EXPECT_EQ(net().count("2168"), requestsBefore + 1);
}

// After a payment the club is loaded again, which takes some seconds on a phone. The response may already contain the
// effect of an order that was sent before.
TEST_F(Renewal, AnOrderDuringAPaymentIsKeptAndPaidOnce) {
  // 180 sixtieths of a second, the unit that setSlow() takes.
  constexpr int kThreeSeconds = 180;
  constexpr long long kSocks = 9200000055;
  const struct {
    const char* order;
    std::function<void()> open;
    std::vector<const char*> taps;
  } cases[] = {{"1036", [this] { press("zhaomu_icon"); }, {"draw 3", "Button_3"}},
               {"1609", [] { openScreen("ClothLayer"); }, {"wdqyg", "kit 6002", "action"}},
               {"2103", [] { openScreen("EquipNewRemouldLayer", EquipToTrain{kSocks}); }, {"gz"}},
               {"1931", [] { openScreen("StadiumManagerLayer"); }, {"jltd", "clerk 30001", "jinjie"}}};
  // hear() gets the new total and not the amount paid, hence the current number plus 60.
  const auto pay = [] { RechargeManager::getInstance()->hear(user().teamInfo.getVipDiamond() + 60); };
  for (const bool isOrderedBefore : {false, true})
    for (const auto& [order, open, taps] : cases) {
      SCOPED_TRACE(order);
      TestNet::answers().reset();
      playAs(Account::Veteran, "club.bag[1135] = nil find(club.clerks.list, {managerId = 30001}).num = 17");
      openHome();
      open();
      step(1);
      net().forget();
      // Whichever request comes first is the slow one, so that the order and the loading of the
      // club overlap in both cases.
      const char* const slow = isOrderedBefore ? order : "1001";
      net().setSlow(slow, kThreeSeconds);
      if (!isOrderedBefore) pay();
      for (const char* tapped : taps) press(tapped);
      if (isOrderedBefore) pay();
      step(0.5f);
      // The payment must load the club once, even with an order on its way.
      EXPECT_EQ(net().count("1001"), 1);
      // Longer than the slow response, so whatever was waiting for it has been sent by now. The
      // order must still have gone out exactly once.
      step(8);
      EXPECT_EQ(net().count(order), 1);
      EXPECT_FALSE(user().getDoubtful());
      net().setSlow(slow, 0);
      // A new login shows what the server really holds. A difference would mean that the late
      // response has overwritten or doubled the effect of the order.
      expectSameAfterNewLogin(*this);
    }
}

TEST_F(Renewal, AWrittenMessageIsKeptIfItsResponseIsLost) {
  openHome();
  FriendVo club;
  club.setUid("1-7");
  FriendChatPop::show(club);
  press("message area");
  keyboard::type("明天一起踢球吗");
  keyboard::confirm();
  // The message is lost on its way back, so the game can't tell whether it arrived, and the words
  // must stay for the player.
  net().troubleOnce("1299", TestNet::Trouble::Lost);
  press("send message");
  step(1);
  EXPECT_TRUE(shows("明天一起踢球吗"));
}

// The positions in the euro cup's squad are in the same records, but not in the response to the login.
TEST_F(Renewal, LoadingTheClubAgainUpdatesItsRecordsAndKeepsTheEuroCupSquad) {
  openHome();
  PlayerInstanceVo& player = *user().playerDic.first();
  EquipmentInstanceVo& piece = *user().equipmentDic.first();
  const int level = player.getLevel();
  // A wrong level that the server does not know; loading the club must put it right. The two
  // values set below are missing from the response and must survive the same loading.
  player.setLevel(level + 1);
  player.setPosition2(3);
  piece.setPid2(player.getId());
  coreHooks.answerLost();
  step(1);
  // The address is compared, because references to a record are held elsewhere, as by this test.
  // Loading must fill the old record and not replace it.
  EXPECT_EQ(user().playerDic.at(player.getId()), &player);
  EXPECT_EQ(player.getLevel(), level);
  EXPECT_EQ(player.getPosition2(), 3);
  EXPECT_EQ(piece.getPid2(), player.getId());
}

// Until the club is loaded again, prices on the screen may be outdated, so orders are refused. Prizes, fixtures and
// replays cost nothing, so they can still be opened.
TEST_F(Renewal, WhileTheClubIsNotLoadedThePlayerCanLookAtPrizesButNotOrder) {
  const struct {
    const char *screen, *club;
    std::vector<const char*> taps;
    const char* asked;
    bool isAnswered;
  } cases[] = {{"PeakLayer", "club.peak.phase = 2 club.peak.side = 1", {"awards"}, "1352", true},
               {"StarsFinalLayer", "club.finals.stars = 7", {"schedule"}, "1551", true},
               {"MatchCupLayer", "", {"replay"}, "1104", true},
               {"PeakLayer", "club.peak.phase = 2 club.peak.side = 1", {"inspire", "ok"}, "1356", false}};
  for (const auto& page : cases) {
    SCOPED_TRACE(page.asked);
    setTime("2026-03-04 11:05:00");
    enter(page.screen, page.club);
    // Keeps the club from being loaded, so the doubt lasts while the player taps.
    net().trouble("1001", TestNet::Trouble::NoConnection);
    coreHooks.answerLost();
    step(1);
    for (const char* tapped : page.taps) press(tapped);
    // The flag is compared as a number: one request if the page may be opened, none if the order
    // is refused.
    EXPECT_EQ(net().count(page.asked), page.isAnswered);
    net().trouble("1001", TestNet::Trouble::None);
  }
}

TEST_F(Renewal, CardsStayTickedWhenTheirSaleCouldNotBeSent) {
  enter("CardPlayerLayer");
  press("chushou");
  press("tick", 2);
  net().troubleOnce("1051", TestNet::Trouble::NoConnection);
  // The first attempt fails without a connection but is counted. The second goes through without
  // ticking again, which works only if the two cards have stayed ticked.
  for (int attempt = 1; attempt <= 2; ++attempt) {
    press("queding");
    press("ok");
    step(1);
    EXPECT_EQ(net().count("1051"), attempt);
  }
}

TEST_F(Renewal, ATabsListIsLoadedWhenTheNetworkIsBack) {
  // Only the list of the tab fails, while the page around it is loaded normally.
  net().trouble("1113", TestNet::Trouble::Lost);
  enter("FriendLayer");
  EXPECT_FALSE(has("club 1"));
  net().trouble("1113", TestNet::Trouble::None);
  step(5);
  EXPECT_TRUE(has("club 1"));
}

TEST_F(Renewal, APageIsNotReloadedWhileAPopOrTheKeyboardIsOpen) {
  enter("GreenTrainingLayer");
  const int requestsBefore = net().count("2168");
  auto* question = CsCommonPop::show("", "?", {});
  // Long enough in the background to make the page outdated. The loading has to wait for the
  // player's answer and follow as soon as the pop has closed.
  sleepFor(*this, 11);
  step(5);
  EXPECT_EQ(net().count("2168"), requestsBefore);
  question->close();
  step(0.5f);
  EXPECT_EQ(net().count("2168"), requestsBefore + 1);

  auto* box = stage::running()->add(make<EditBox>(Size{300, 40}, ""), 320, 500);
  box->setName("box");
  tap("box");
  // If the keyboard had not opened, the count below would not show that typing holds the loading
  // back.
  ASSERT_TRUE(keyboard::openFor());
  sleepFor(*this, 11);
  EXPECT_EQ(net().count("2168"), requestsBefore + 1);
  keyboard::confirm();
  step(0.5f);
  EXPECT_EQ(net().count("2168"), requestsBefore + 2);
}

TEST_F(Renewal, AnUnsavedLineupIsKeptOverMidnight) {
  enter("NewLineupLayer");
  SquadPitch* pitch = nullptr;
  for (Node* shown : seen::all())
    if (auto* found = as<SquadPitch>(shown)) pitch = found;
  ASSERT_TRUE(pitch);
  // Marks the lineup as changed by hand, which is enough to hold back the loading at midnight.
  pitch->setLineupChanged(true);
  passMidnight(*this);
  step(5);
  EXPECT_TRUE(pitch->getLineupChanged());
  const size_t sentBefore = net().sent().size();
  // Without the mark nothing is left to lose, so the postponed loading must start within half a
  // second. Any new request counts as proof.
  pitch->setLineupChanged(false);
  step(0.5f);
  EXPECT_GT(net().sent().size(), sentBefore);
}

}  // namespace

// A page's request for data that fails and is repeated, and the orders that the player sends meanwhile.
#include "Control/LayerController.h"
#include "Data/CoreHooks.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/HomeScreen/Renewal.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "engine/base/text.h"
#include "engine/ui/widgets.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/firstsight.h"

namespace {

// A page that requests its goods when it enters, and sells some at a tap.
template <class Page>
class Stall : public Page {
 public:
  // The tests count ClothModel::bag as command 1607 and ClothModel::use as 1609. So opening a
  // stall causes a 1607, and an accepted tap on "pay" a 1609.
  void onEnter() override {
    Page::onEnter();
    goods_.ask(this, &Stall::onAnswer, &ClothModel::bag);
  }
  // Only goods_ is dropped here. A purchase_ that is still open is left as it is.
  void onExit() override {
    goods_.drop();
    Page::onExit();
  }
  bool init() override {
    auto* pay = this->add(make<Button>("updatetask_1t.png", "updatetask_2t.png"), 320, 500);
    pay->setName("pay");
    pay->onTap(this, &Stall::pay);
    return true;
  }

 private:
  void pay() { purchase_.ask(this, &Stall::onAnswer, &ClothModel::use, 6002); }
  void onAnswer() {}
  Pending<ClothModel> goods_, purchase_;
};

class StallPop : public Stall<Pop> {
 public:
  // Stall::init() does not call the init() of its base, so the pop is set up here first. If
  // setUp() fails, no button is added.
  bool init() override { return setUp({}) && Stall::init(); }
};

class RetriedQuestion : public HomeTest {
 protected:
  using Trouble = TestNet::Trouble;
  // The counts are cleared after the home screen has opened, so they start with the stall's own
  // requests. Tests set their trouble before this call to hit the first 1607.
  void openStall() {
    openHome();
    net().forget();
    LayerController::getInstance()->pushSubLayer(make<Stall<SubLayer>>());
  }
  // seconds_ lives on between calls, so the minutes run through a whole test: pass(140) updates at
  // 60 and 120, and a following pass(40) at 180. A fraction of a second is stepped as a whole one.
  void pass(float seconds) {  // also sends the requests of each minute
    for (; seconds > 0; seconds -= 1) {
      step(1);
      if (++seconds_ % 60 == 0) SchedulerUtil::getInstance()->updatePerMinute();
    }
  }
  int seconds_ = 0;
};

// An order may have been carried out only if its response was lost. Nothing else holds the next order back.
TEST_F(RetriedQuestion, ANewOrderIsHeldBackOnlyAfterAnOrdersResponseWasLost) {
  const struct {
    const char* fails;
    Trouble trouble;
    int late;
    bool waits;
  } cases[] = {{"1607", Trouble::Refused, 0, false},
               {"1607", Trouble::NoConnection, 60, false},
               {"1607", Trouble::Lost, 60, false},
               {"1609", Trouble::NoConnection, 60, false},
               {"1609", Trouble::Lost, 60, true}};
  for (const auto& [fails, trouble, late, waits] : cases) {
    SCOPED_TRACE(formatted("%s, %d frames late, waits %d", fails, late, waits));
    // Login and opening are answered without delay. Only what is sent after the stall has opened
    // comes late.
    net().setLate(0);
    playAs(Account::Manager);
    net().troubleOnce(fails, trouble);
    openStall();
    net().setLate(late);
    step(2);
    // In the rows with 1607 the trouble was used up when the stall opened. An order must be sent
    // first to meet it in the rows with 1609.
    if (std::string_view(fails) == "1609") {
      tap("pay");
      while (net().waiting() > 0) step();
      step(0.5f);
    }
    // The rows differ in what has been sent so far, so the next order is measured against this
    // count.
    const int paid = net().count("1609");
    tap("pay");
    step(1);
    EXPECT_EQ(phone().last("toast") == "请重新确认", waits);
    // The tap that was held back sends nothing and is not sent later by itself. The player has to
    // press again, here after four seconds.
    if (waits) {
      EXPECT_EQ(net().count("1609"), paid);
      step(4);
      press("pay");
    }
    EXPECT_EQ(net().count("1609"), paid + 1);
    step(2);  // its response arrives
  }
}

// Every second tap comes at the end of a frame, which may be longer than the others. Its seconds have passed before the
// touch, but are counted after it.
TEST_F(RetriedQuestion, AfterALostResponseSlowAndFastPhonesAcceptOrdersAtTheSameRhythmOfTaps) {
  // Frames at 60 and at 6 per second, and a single long one of 0.2 seconds. The result must depend
  // on the rhythm alone: 0.65 is refused and 0.9 accepted with each kind of frame.
  constexpr float kFast = 1 / 60.0f, kSlow = 1 / 6.0f, kStall = 0.2f;
  const struct {
    float frame, longFrame, rhythm;  // seconds
    bool isAccepted;
  } cases[] = {{kFast, kFast, 0.65f, false}, {kFast, kStall, 0.65f, false}, {kSlow, kSlow, 0.65f, false},
               {kFast, kFast, 0.9f, true},   {kFast, kStall, 0.9f, true},   {kSlow, kSlow, 0.9f, true}};
  for (const auto& [frame, longFrame, rhythm, isAccepted] : cases) {
    SCOPED_TRACE(formatted("frames of %.2f and %.2f seconds, a tap every %.2f", frame, longFrame, rhythm));
    playAs(Account::Manager);
    openStall();
    step(1);
    net().troubleOnce("1609", Trouble::Lost);
    const Vec pay = seen::area(*node("pay")).middle();
    float now = 0;
    for (int taps = 1; taps < 20;) {
      // The time of a tap is counted from the start, not from the tap before, so rounding to whole
      // frames does not add up: with 0.65 the second tap is due at 1.3.
      const float untilTap = static_cast<float>(taps) * rhythm - now;
      // For an even tap, the first frame that begins less than longFrame before it is stretched to
      // that length. With 0.2 and a tap due at 1.3, this is the first frame that starts after 1.1.
      const float seconds = taps % 2 == 0 && untilTap < longFrame ? longFrame : frame;
      const bool isTap = untilTap <= seconds;
      now += seconds;
      taps += isTap;
      // The frame is built by hand because its length varies. The finger goes down before the
      // clock moves and is lifted after drawing, so the page handles the touch before it hears of
      // the frame's seconds.
      if (isTap) touches::press(pay);
      wallClock::advance(seconds);
      net().deliver();
      stage::step(seconds);
      draw();
      if (isTap) touches::lift(pay);
    }
    EXPECT_EQ(net().count("1609") > 1, isAccepted);
  }
}

TEST_F(RetriedQuestion, EachTapWithoutNetworkShowsOneMessage) {
  openStall();
  step(1);
  // The order of the troubles matters. The first order leaves the phone and loses its response;
  // the two taps after it must each show the message without adding to the count of 1609.
  for (const Trouble trouble : {Trouble::Lost, Trouble::NoConnection, Trouble::NoConnection}) {
    net().trouble("", trouble);
    const int toastsBefore = phone().count("toast");
    press("pay");
    step(1);
    EXPECT_EQ(phone().count("toast"), toastsBefore + 1);
    EXPECT_EQ(phone().last("toast"), "网络连接失败，请检查网络");
  }
  EXPECT_EQ(net().count("1609"), 1);
}

TEST_F(RetriedQuestion, AfterAMatchOrALoginAnEarlierFailureBlocksNoOrder) {
  // paid sends an order that meets the trouble. pops opens a StallPop and reports a lost response
  // through coreHooks, so fails is not used in that row. after is the number of seconds until the
  // match or the login begins.
  const struct {
    const char* fails;
    Trouble trouble;
    int late;
    bool paid, pops;
    float after;
  } cases[] = {{"1607", Trouble::Refused, 0, false, false, 3},        // refused; repeated later
               {"1607", Trouble::Refused, 120, false, false, 10.5f},  // being repeated in the background
               {"1607", Trouble::NoConnection, 0, false, false, 1},   // not sent; the page is blocked
               {"1609", Trouble::Lost, 0, true, false, 0},            // the club is about to be loaded again
               {"1609", Trouble::Lost, 120, true, false, 0.3f},       // the club is being loaded again, and orders wait
               {"1609", Trouble::Lost, 120, false, true, 0.3f}};
  for (const bool isMatch : {true, false})
    for (const auto& [fails, trouble, late, paid, pops, after] : cases) {
      SCOPED_TRACE(formatted("%s %s, %d frames late, pop %d", isMatch ? "match" : "login", fails, late, pops));
      net().setLate(0);
      playAs(Account::Manager);
      if (!pops) net().troubleOnce(fails, trouble);
      openStall();
      if (pops) Pop::show<StallPop>();
      step(0.5f);
      if (pops) coreHooks.answerLost();
      if (paid) tap("pay");
      // These two frames let the tapped order fail while responses are still quick. Only the
      // requests that follow, such as the one for the club, are delayed.
      step(2 / 60.0f);
      net().setLate(late);
      step(after);
      // After a match the same page comes back, since a scene was only pushed over it. After a
      // login a new stall is opened.
      if (isMatch) {
        stage::push(make<Scene>());
        step(5);
        net().setLate(0);
        stage::pop();
        step(2);
      } else {
        FirstSight::afterLogout(*this);
        net().setLate(0);
        openStall();
        step(2);
      }
      const int before = net().count("1609"), toastsBefore = phone().count("toast");
      // A pop that is still open would lie over the page whose button is pressed next.
      if (Pop* pop = popInFront(*stage::running())) pop->close();
      press("pay");
      EXPECT_EQ(net().count("1609"), before + 1);
      EXPECT_EQ(phone().count("toast"), toastsBefore);
      const int requestsBefore = net().count("1607");
      step(60);
      EXPECT_LE(net().count("1607"), requestsBefore + 1);
    }
}

TEST_F(RetriedQuestion, ARequestThatAlwaysFailsIsRepeatedOnlyAFewTimes) {
  // With the check for more than one request below, a limit of 2 means exactly one repetition in
  // ten minutes for a refused request.
  const struct {
    Trouble trouble;
    int most;  // requests in ten minutes
  } cases[] = {{Trouble::Refused, 2}, {Trouble::NoConnection, 15}, {Trouble::Lost, 15}};
  for (const auto& [trouble, most] : cases) {
    playAs(Account::Manager);  // a login forgets what has failed
    net().trouble("1607", trouble);
    openStall();
    pass(600);
    EXPECT_GT(net().count("1607"), 1);
    EXPECT_LE(net().count("1607"), most);
  }
}

TEST_F(RetriedQuestion, ARefusedPageAndAPopOverItRepeatTheirRequestsAtMostOnce) {
  net().trouble("1607", Trouble::Refused);
  openStall();
  step(1);
  auto* pop = Pop::show<StallPop>();
  pass(60);
  const int requestsBefore = net().count("1607");
  // The page and the pop may each send their first request and one repetition: 2 + 2 = 4.
  EXPECT_LE(requestsBefore, 4);
  pop->close();
  pass(60);
  EXPECT_LE(net().count("1607"), requestsBefore + 1);
}

// The response with the club is the longest of all: a phone needs some seconds for it.
TEST_F(RetriedQuestion, TheClubIsLoadedInTimeHoweverOftenThePlayerTaps) {
  // The club takes 180 frames, which is three seconds. In the second row three taps and one more
  // second make four, just enough for a single load that no tap has restarted.
  const struct {
    bool isPaying;  // false: his orders are held back after a lost response
    int seconds, most;
  } cases[] = {{true, 60, 4}, {false, 3, 1}};
  for (const auto& [isPaying, seconds, most] : cases) {
    SCOPED_TRACE(isPaying);
    net().setSlow("1001", 0);
    playAs(Account::Manager);
    openStall();
    step(1);
    net().setSlow("1001", 180);
    if (isPaying)
      RechargeManager::getInstance()->hear(user().teamInfo.getVipDiamond() + 60);
    else
      net().troubleOnce("1609", Trouble::Lost);
    for (int second = 0; second < seconds; ++second) {
      press("pay");
      step(1);
    }
    // While the club is loaded for a payment, each of the 60 taps is an order. After a lost
    // response only the first one is.
    EXPECT_EQ(net().count("1609"), isPaying ? seconds : 1);
    step(isPaying ? 12 : 1);
    EXPECT_FALSE(user().getDoubtful());
    EXPECT_LE(net().count("1001"), most);
  }
}

// Other requests are answered. A loss of the network says nothing about the command, and another club may be on another
// server.
TEST_F(RetriedQuestion, ACommandThatKeepsFailingBlocksItsPageOnlyOnTheFirstVisits) {
  // The visits are one sequence, and each result depends on those before it. 1607 blocks its page
  // on two visits and no longer on the third. Visits without any connection do not count towards
  // this. Another club starts again with two blocked visits, and so does a success, as the last
  // two rows show.
  const struct {
    const char* fails;  // "": every command
    Trouble trouble;
    bool canPay, isAnotherClub = false;
  } visits[] = {
      {"", Trouble::NoConnection, false},   {"", Trouble::NoConnection, false}, {"", Trouble::NoConnection, false},
      {"1607", Trouble::None, true},        {"1607", Trouble::Lost, false},     {"1607", Trouble::Lost, false},
      {"1607", Trouble::Lost, true},        {"1607", Trouble::Lost, true},      {"", Trouble::NoConnection, false},
      {"1607", Trouble::Lost, false, true}, {"1607", Trouble::Lost, false},     {"1607", Trouble::Lost, true},
      {"1607", Trouble::None, true},        {"1607", Trouble::Lost, false}};
  for (const auto& visit : visits) {
    SCOPED_TRACE(&visit - visits);
    if (visit.isAnotherClub) FirstSight::afterLogout(*this);
    openHome();
    // 1607 is also set by its own name, because an earlier visit may have left a setting for it
    // that differs from the one for every command.
    for (const char* failing : {visit.fails, "1607"}) net().trouble(failing, visit.trouble);
    net().forget();
    LayerController::getInstance()->pushSubLayer(make<Stall<SubLayer>>());
    step(0.5f);
    touch("pay");
    EXPECT_EQ(net().count("1609") > 0, visit.canPay);
    net().trouble(visit.fails, Trouble::None);
  }
}

// The connection may be dead, or the server may need this long for each response.
TEST_F(RetriedQuestion, ATapRepeatsALongOpenRequestOnceAndASlowResponseStillCounts) {
  const struct {
    Trouble trouble;
    int seconds, mostSeconds;
  } cases[] = {{Trouble::Lost, 20, 6}, {Trouble::None, 6, 12}, {Trouble::None, 25, 31}};
  for (const auto& [trouble, seconds, mostSeconds] : cases) {
    SCOPED_TRACE(seconds);
    playAs(Account::Manager);
    // The first request fails at once, so the one that stays open is its automatic repetition.
    // forget() makes that one number 1.
    net().troubleOnce("1607", Trouble::NoConnection);
    openStall();
    step(0.1f);
    net().forget();
    net().setSlow("1607", seconds * 60);
    net().trouble("1607", trouble);
    step(1);  // the request is repeated automatically
    EXPECT_EQ(net().count("1607"), 1);
    // In the row with the lost response, the request repeated by a tap is answered at once. In the
    // others it is as slow as the first.
    if (trouble != Trouble::None) net().setSlow("1607", 0);
    net().trouble("1607", Trouble::None);
    // The limit is compared with the rounds of this loop, each a touch and a step of half a
    // second. However many touches there are, only one may repeat the request.
    int passed = 0;
    for (; passed < 60 && net().count("1609") == 0; ++passed) {
      touch("pay");
      step(0.5f);
    }
    EXPECT_EQ(net().count("1607"), 2);
    EXPECT_LE(passed, mostSeconds);
    net().setSlow("1607", 0);
  }
}

TEST_F(RetriedQuestion, AFailedRequestIsRepeatedSoonAfterAnyResponseArrives) {
  net().trouble("", Trouble::NoConnection);
  openStall();
  pass(140);
  net().trouble("", Trouble::None);
  const int requestsBefore = net().count("1607");
  // The last update was at 120 and pass() would make the next one at 180. Calling it here lets
  // another request get a response while the stall's request still waits.
  SchedulerUtil::getInstance()->updatePerMinute();
  step(1.5f);
  EXPECT_EQ(net().count("1607"), requestsBefore + 1);
  press("pay");
  EXPECT_EQ(net().count("1609"), 1);
}

TEST_F(RetriedQuestion, AFailingRequestIsRepeatedSeldomWhileOthersSucceed) {
  net().trouble("1607", Trouble::NoConnection);
  openStall();
  // Other requests get the chance of a response every second. If each one set off a repetition,
  // there would be about 60 instead of at most 4.
  for (int second = 0; second < 60; ++second) {
    SchedulerUtil::getInstance()->updatePerMinute();
    step(1);
  }
  EXPECT_LE(net().count("1607"), 4);
}

TEST_F(RetriedQuestion, AFailedRequestIsRepeatedWithinAMinuteAfterTheNetworkReturns) {
  net().trouble("", Trouble::NoConnection);
  openStall();
  pass(200);
  net().trouble("", Trouble::None);
  const int requestsBefore = net().count("1607");
  // step() is used instead of pass(), so no update of the minute helps: the repetition has to come
  // by itself.
  step(60);
  EXPECT_EQ(net().count("1607"), requestsBefore + 1);
}

}  // namespace

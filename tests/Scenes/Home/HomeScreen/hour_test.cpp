// Checks that nothing piles up while the home screen is open for long.
#include <malloc.h>

#include "Net/HttpManager.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"
#include "engine/draw/picture.h"
#include "engine/scene/actions.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class HomeForLong : public HomeTest {
 protected:
  // Counts of what is alive at one moment. Two of these, taken far apart, show whether something
  // piles up.
  struct Kept {
    int nodes, timers, actions, pictures, requests;
    size_t bytes;  // 0 in a build with sanitizers
  };

  void SetUp() override {
    at("2026-03-04 23:30:00");
    SchedulerUtil::getInstance()->start();
    openHome();
  }
  // Takes the server's time from the clock just set, so that both agree on when midnight and the
  // daily reset come.
  void at(const std::string& local) {
    setTime(local);
    SchedulerUtil::getInstance()->serverTime = static_cast<long long>(wallClock::seconds());
  }
  // Ten frames a second are enough, since nobody watches.
  void pass(int minutes) {
    constexpr double kFrame = 0.1;
    for (int minute = 0; minute < minutes; ++minute) {
      // 600 frames of 0.1 seconds make one minute. Every tenth frame is drawn, once a second.
      for (int frame = 0; frame < 600; ++frame) {
        wallClock::advance(kFrame);
        net().deliver();
        phone().deliver();
        stage::step(static_cast<float>(kFrame));
        if (frame % 10 == 0) stage::draw();
      }
      // The requests are counted before their record is dropped. Without dropping the records
      // every minute, they would grow and look like leaked memory.
      requestCount_ += net().sent().size();
      net().forget();
      forget();
    }
  }
  Kept kept() {
    // Delivers responses first, so that requests on their way are not taken for forgotten ones.
    net().deliver();
    return {Node::alive(),
            timers::count(),
            actions::count(),
            pictures::count(),
            HttpManager::getInstance()->openRequests(),
            static_cast<size_t>(mallinfo2().uordblks)};
  }
  size_t requestCount_ = 0;
};

TEST_F(HomeForLong, AnHourOnTheHomeScreenLeaksNoNodesTimersOrMemory) {
  // Ten minutes to warm up, so that what is loaded once is already part of the first count.
  pass(10);
  const Kept before = kept();
  pass(25);  // midnight
  program().toBackground();
  // It is 00:05 by now: 23:30 plus 10 and 25 minutes. 4.5 hours later it is 04:35, and the last 35
  // minutes lead past five to 05:10.
  wallClock::advance(4.5 * 3600);
  program().toForeground();
  pass(35);  // the daily reset at five
  const Kept after = kept();
  EXPECT_GT(requestCount_, 150) << "the home screen polls the server";
  EXPECT_LE(after.nodes, before.nodes + 10) << "a notice may be running across the screen";
  EXPECT_LE(after.timers, before.timers + 2);
  EXPECT_LE(after.actions, before.actions + 4);
  EXPECT_LE(after.pictures, before.pictures + 4);
  EXPECT_EQ(after.requests, 0);
  EXPECT_LE(after.bytes, before.bytes + 100'000);
}

}  // namespace

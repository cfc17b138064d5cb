// One club after another, without a new start of the program.
#include "Base/Texts.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Matches/Career/CareerMatches.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/notifications.h"
#include "tests/Scenes/Start/Login/road.h"
#include "tests/driver/firstsight.h"

namespace {

class Relogin : public Road {
 protected:
  void enterAs(Account account, const std::string& prepare = "") {
    TestNet::answers().choose(account);
    if (!prepare.empty()) onServer(prepare);
    setTime("2026-03-04 12:30:00");  // when free stamina is available
    net().forget();
    SchedulerUtil::getInstance()->start();  // restarts the minutes, however long the packages took
    enter();
    expectHome();
    step(62);  // includes the requests that are sent each minute
  }
  void leave() {
    net().hold();
    user().setPlayerSyncFlag(1);
    goToTab(tab::kLineup);  // requests the players
    step();
    EXPECT_GT(net().waiting(), 0u);
    notifications::post("gameLogout");
    net().release();
    waitForLogin();
  }
};

TEST_F(Relogin, ANewLoginFindsNoDataOfTheFormerClub) {
  setTime("2026-03-04 12:30:00");
  TestNet::answers().reset();
  toLogin();
  enterAs(Account::Manager, FirstSight::kBareLogin);
  const FirstSight fresh(*this);

  TestNet::answers().reset();
  toLogin();
  enterAs(Account::Veteran);
  leave();
  enterAs(Account::Manager, FirstSight::kBareLogin);
  FirstSight(*this).expectSameAs(fresh);
}

TEST_F(Relogin, TheHomeScreenOffersToChangeTheArtPackageOnce) {
  toLogin();
  TestNet::answers().choose(Account::Manager);
  change("1001", R"("resourcesStatus":0)");
  for (const bool isAsked : {true, false}) {
    enter();
    expectHome();
    step(1);
    EXPECT_EQ(shows(texts::home("changeRes")), isAsked);
    if (!isAsked) break;
    tap("ok");
    waitForLogin();
    step(5);  // the other art package is downloaded
  }
}

TEST_F(Relogin, ALogoutDropsAMatchThatIsStarting) {
  toLogin();
  enterAs(Account::Veteran);
  net().hold();
  ASSERT_TRUE(startPveMatch("", 1));
  stage::push(make<Scene>());  // another scene over the home scene
  step();
  notifications::post("gameLogout");
  net().release();
  step(1);
  EXPECT_EQ(stage::depth(), 1);
  EXPECT_EQ(user().teamInfo.getLevel(), 0) << "the response of the match belongs to no club any more";
}

}  // namespace

// From the logo to the home screen, by taps.
#include "tests/Scenes/Start/Login/road.h"
#include "Base/ConfigInfo.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/scene/backkey.h"

namespace {

TEST_F(Road, ANewPlayerGetsFromTheLogoToTheHomeScreen) {
  onServer("club.step = 0");
  launch();
  picture("login-logo.png");
  waitForLogin();
  step(0.5f);
  picture("login-servers.png");
  enter();

  waitFor("club 3");
  step(2);
  picture("login-clubs.png");
  tap("club 3");
  waitFor("choose club");
  step(1);
  picture("login-club-page.png");
  tap("choose club");

  waitFor("team name");
  picture("login-team.png");
  // The line break in the typed name must not get into the team's name, which is compared without
  // it below.
  type("team name", "云顶\n新军");
  tap("tc_5_1t");
  waitFor("quxiao001_1t");  // the tutorial can be skipped, since the user has other teams
  picture("login-skip.png");
  tap("quxiao001_1t");
  expectHome();
  step(1);
  picture("login-home.png");
  EXPECT_EQ(user().teamInfo.getTeamName(), "云顶新军");
  // Skipping the tutorial must still leave a full lineup: each of the eleven places needs a
  // player, or the total power below would say little.
  for (int place = 1; place <= 11; ++place) EXPECT_TRUE(user().playerBattleDic.has(place)) << place;
  EXPECT_GT(user().getTotalZhanli(), 0);
}

TEST_F(Road, AReturningPlayerGetsStraightToTheHomeScreen) {
  toLogin();
  EXPECT_FALSE(pressBackKey()) << "the login has no screen to go back to";
  enter();
  expectHome();
  const std::string secret = "sample-session", settings = files::writableDirectory() + "settings.json";
  EXPECT_FALSE(logged(secret));
  EXPECT_EQ(files::readPath(settings).value().find(secret), std::string::npos);
  // Marks the end of the first run, whose start may download packages. The loop at the end looks
  // only at requests after the restart, and a .zip among them would mean that an unpacked package
  // was fetched again.
  const size_t sentBefore = net().sent().size();
  restart();
  waitForLogin();
  EXPECT_TRUE(node<CheckBox>("box")->isSelected());
  // Taps the button directly instead of calling enter(), which would tick the box if it were empty
  // and so hide that the consent was lost.
  tap("enter001_1t");
  expectHome();
  for (size_t i = sentBefore; i < net().sent().size(); ++i)
    EXPECT_FALSE(net().sent()[i].name.ends_with(".zip")) << net().sent()[i].name << " is there already";
}

TEST_F(Road, TheFirstMatchOfANewPlayerLeadsToTheChoiceOfAClub) {
  startFirstMatch(show(make<Layer>()));
  waitFor("tiaoguo000");
  EXPECT_EQ(stage::depth(), 1) << "there is nothing to come back to";
  step(6);
  tap("tiaoguo000");
  waitFor("result jieshu000");
  tap("result jieshu000");
  waitFor("club 3");
}

}  // namespace

// Where the road to the game forks.
#include "Base/ConfigInfo.h"
#include "Util/FunctionUtil.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "engine/ui/editbox.h"
#include "tests/Login/road.h"

namespace {

// Leaves both data and the outer object open, so the text added to it has to end with two closing
// braces.
const std::string kGood = R"({"code":200,"msg":"","data":{)";

class Branches : public Road {
 protected:
  // The answer of a service with some members changed.
  void change(const std::string& name, const std::string& members) {
    // The sample answer is read, the given members of data are replaced or added, and the whole is
    // set again. Everything else in the answer stays as it was.
    Json::Value answer;
    net().answers().find(name, {}, answer);
    const Json::Value changes = parseJson("{" + members + "}");
    for (const std::string& member : changes.getMemberNames()) answer["data"][member] = changes[member];
    net().answer(name, compactJson(answer));
  }
  // "more" is a button of the home screen, so its absence after the wait means the player was not
  // let in.
  void expectStays(float seconds = 5) {
    step(seconds);
    EXPECT_FALSE(has("more"));
  }
  static ConfigInfo& config() { return *ConfigInfo::getInstance(); }
};

// ---- services

TEST_F(Branches, ClosedServersStopTheStart) {
  net().answer("getUpdateInfo", kGood + R"("serverStatus":0,"has":1,"noticeDesc":"维护中"}})");
  launch();
  step(3);
  EXPECT_EQ(phone().last("serverDown"), "维护中");
  // The start ends at the first answer, although that answer also announces an update.
  EXPECT_EQ(net().count("getServerList"), 0);
}

TEST_F(Branches, ANewAppIsFetchedByTheAppItself) {
  net().answer("getUpdateInfo", kGood + R"("has":1,"way":0,"url":"http://sample/app"}})");
  launch();
  waitForLogin();
}

TEST_F(Branches, WithoutANetworkTheGameEnds) {
  net().trouble("", TestNet::Trouble::NoConnection);
  launch();
  waitFor("exit");
  tap("exit");
  EXPECT_TRUE(stage::hasEnded());
}

TEST_F(Branches, AReviewServerAloneHasPackagesOfItsOwn) {
  change("getServerList", R"("serverList":[{"serverNo":999,"name":"审核服","url":"http://sample/r/"}])");
  launch();
  step(2);
  EXPECT_EQ(net().count("kq/db/audit/version"), 1);
  EXPECT_EQ(FunctionUtil::getInstance()->getIsShenHe(), 1);
}

// ---- packages

TEST_F(Branches, ABrokenPackageHarmsNothingAndCanBeFetchedAgain) {
  toLogin();
  Json::Value version;
  net().answers().find("getResourceVer", {}, version);
  // The path contains the version the services report, so it is taken from their answer and not
  // written out here.
  const std::string package = "kq/db/android/" + version["data"]["version"].asString() + "/1.zip";
  const std::string database = files::writableDirectory() + "cache.db", before = files::readPath(database).value();
  settings::setText("current-version-code", "00001");  // as if the services had a newer one
  settings::flush();
  net().trouble(package, TestNet::Trouble::Garbage);
  restart();
  waitFor("ok");
  // Neither the database nor the stored version may change before a whole package has arrived. A
  // version that ran ahead would make the next start skip the download.
  EXPECT_EQ(files::readPath(database), before);
  EXPECT_EQ(settings::getText("current-version-code"), "00001");
  net().trouble(package, TestNet::Trouble::None);
  tap("ok");
  waitForLogin();
  EXPECT_NE(settings::getText("current-version-code"), "00001");
}

TEST_F(Branches, AStartThatIsCutOffAnywhereDoesNoHarm) {
  // Fifteen points of interruption, after 1, 5, 9 and so on up to 57 frames. Each pass has to
  // reach the login from whatever the one before left behind.
  for (int frames = 1; frames < 60; frames += 4) {
    launch();
    for (int i = 0; i < frames; ++i) step();
    restart();
    waitForLogin();
  }
}

TEST_F(Branches, OnMobileDataThePlayerIsAskedFirst) {
  phone().answer("getNetWorkStatus", 1);
  launch();
  waitFor("ok");
  EXPECT_TRUE(shows("MB"));
  tap("ok");
  waitForLogin();
}

// ---- login

TEST_F(Branches, TheTermsHaveToBeAcceptedFirst) {
  toLogin();
  tap("enter001_1t");
  EXPECT_TRUE(shows("请先阅读并同意"));
  EXPECT_EQ(logins(), 0);
  tap("box");
  // Keeps the login's answer back, so the time between tap and answer can be observed: the button
  // is dead, and a second login cannot be sent.
  net().hold();
  tap("enter001_1t");
  EXPECT_FALSE(canTap("enter001_1t"));
  EXPECT_EQ(logins(), 1);
  net().release();
  expectHome();
}

TEST_F(Branches, AnInvalidSessionLeadsBackToTheStore) {
  toLogin();
  net().answer("1001", R"({"code":4000,"msg":"token","data":{}})");
  enter();
  step(0.5f);
  // The store was asked once during the start and is asked again after the refusal.
  EXPECT_EQ(net().count("ucGetUserInfo"), 2);
  // The login has to succeed from here on, so the refusal is taken back.
  net().answer("1001", "");
  waitForLogin();
  tap("enter001_1t");
  expectHome();
}

TEST_F(Branches, AStoreThatRefusesOffersItsLoginAgain) {
  launch();
  net().trouble("ucGetUserInfo", TestNet::Trouble::Refused);
  waitFor("ok");
  // No user id is set as long as the store refuses.
  EXPECT_EQ(config().getUid(), 0);
  net().trouble("ucGetUserInfo", TestNet::Trouble::None);
  tap("ok");
  waitForLogin();
}

TEST_F(Branches, AnAccountMarkedForDeletionCanBeSaved) {
  change("ucGetUserInfo", R"("logout":1)");
  toLogin();
  enter();
  waitFor("btn_undo");
  // The login waits until the player has decided about the account.
  EXPECT_EQ(logins(), 0);
  tap("btn_undo");
  step(0.2f);
  EXPECT_EQ(net().last("accountLogout")["type"], "2");
  tap("enter001_1t");
  expectHome();
}

TEST_F(Branches, AnotherServerIsChosenAndKept) {
  toLogin();
  tap("server001");
  step(0.5f);
  picture("login-server-list.png");
  tap("s2-赤岭");
  enter();
  expectHome();
  // The choice is kept in the running game and in the settings, where the next start can find it.
  EXPECT_EQ(config().getLatestServerId(), 2);
  EXPECT_EQ(settings::getInt("serverId"), 2);
}

// ---- ages and times

struct Hour {
  const char* time;
  int age;
  bool plays;
};
class StoreAges : public Branches, public testing::WithParamInterface<Hour> {};

TEST_P(StoreAges, HaveTheirHours) {
  const Hour& hour = GetParam();
  toLogin();
  // Age and clock are set once the login is on screen, so they bear on entering alone and not on
  // the road to it.
  FunctionUtil::getInstance()->setRealNameStatus(hour.age);
  setTime(hour.time);
  enter();
  if (hour.plays)
    expectHome();
  else
    expectStays();
}
// The first and second days are a Saturday and a Thursday. At 17 one may play on Saturday at
// 20:30, but not an hour later, nor on Thursday at the same time. At 18 a Thursday morning is
// fine, and -1 is kept out even in the permitted hour.
INSTANTIATE_TEST_SUITE_P(All, StoreAges,
                         testing::Values(Hour{"2026-03-07 20:30:00", 17, true}, Hour{"2026-03-07 21:30:00", 17, false},
                                         Hour{"2026-03-05 20:30:00", 17, false}, Hour{"2026-03-05 09:00:00", 18, true},
                                         Hour{"2026-03-07 20:30:00", -1, false}));

class Official : public Branches {
 protected:
  void toOfficialLogin() {
    toLogin();
    // Set after the start has finished, so the start itself runs as it does in the other tests.
    config().setOfficialStatus(1);
  }
};

TEST_F(Official, AGuestWhoHasPlayedAnHourBindsTheAccount) {
  // A play time of 120 brings up the binding. The test below has 10 and is asked for a name
  // instead.
  change("1001", R"("antiAddictionStatus":1,"totalPlayTime":120)");
  toOfficialLogin();
  config().saveTouristStatusToFile(1);
  enter();
  waitFor("btn1");
  tap("btn1");
  type("RegisterEmail", "beian_fan");
  type("RegisterPassword", "secret7");
  type("RegisterPassword2", "secret8");
  tap("confirm");
  EXPECT_TRUE(shows("两次输入的密码不一致"));
  // Only the repeated password is typed again, so the form has to keep the other entries after the
  // error.
  type("RegisterPassword2", "secret7");
  tap("confirm");
  step(0.2f);
  EXPECT_EQ(net().last("guestBind")["email"], "beian_fan");
  EXPECT_EQ(config().getTouristStatus(), 0);
  EXPECT_EQ(config().getLatestAccountInfo()->getName(), "beian_fan");
  // The password is sent to the service but must not show up in the log.
  EXPECT_FALSE(logged("secret7"));
}

TEST_F(Official, WithoutARealNameThePlayerIsAskedForIt) {
  change("1001", R"("antiAddictionStatus":1,"totalPlayTime":10,"realNameStatus":0)");
  toOfficialLogin();
  enter();
  waitFor("inputName");
  type("inputName", "张三");
  type("inputIdentitycard", "110101");
  tap("btn");
  step(0.2f);
  EXPECT_EQ(net().last("1626")["idNo"], "110101");
  // The accepted name counts at once, without another login, and the form closes.
  EXPECT_EQ(UserData::getInstance()->getRealNameStatus(), 1);
  EXPECT_FALSE(has("inputName"));
}

// ---- the opening story

TEST_F(Branches, TheStoryIsToldInRealPictures) {
  net().answers().setState("step", "0");
  net().answers().setState("legendStep", "1");
  toLogin();
  enter();
  waitFor("next step");
  // The limit ends the loop even if the story never does; the wait for "club 3" then fails.
  for (int taps = 0; taps < 20 && has("next step"); ++taps) {
    tap("next step");
    step(0.1f);
    // Every second tap is pictured, so taps 0, 2 and 4 give the files 1, 2 and 3.
    if (taps % 2 == 0) picture(format("login-story-%d.png", taps / 2 + 1));
  }
  waitFor("club 3");
  EXPECT_EQ(net().answers().state("legendStep"), "100");
}

TEST_F(Branches, WithoutThemItCountsAsSeen) {
  net().answers().setState("step", "0");
  net().answers().setState("legendStep", "1");
  change("1001", R"("resourcesStatus":2)");
  toLogin();
  enter();
  step(0.05f);
  net().answer("1001", "");
  // Looks every tenth of a second for up to two seconds, so a story that appeared only briefly
  // would be noticed too.
  for (int i = 0; i < 20 && !has("club 3"); ++i) {
    EXPECT_FALSE(has("next step"));
    step(0.1f);
  }
  // The same state as after the story was told to its end, so it is not offered again later.
  EXPECT_EQ(net().answers().state("legendStep"), "100");
}

}  // namespace

// The branches on the way from the start of the program to the home screen.
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Scenes/Start/Account/NewUserProtoPop.h"
#include "Scenes/Start/Login/LogoScene.h"
#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Scenes/Start/Login/StoreChannels.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/propertylist.h"
#include "engine/base/settings.h"
#include "engine/scene/backkey.h"
#include "engine/ui/editbox.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

// It ends inside "data" with two braces open, so each use appends the members and closes with
// "}}".
const std::string kGood = R"({"code":200,"msg":"","data":{)";

class Branches : public Road {
 protected:
  // The wait comes before the check, because a login that wrongly went through needs time to open
  // its next screen. A check at once would miss it.
  void expectStays(float seconds = 5) {
    step(seconds);
    EXPECT_FALSE(has("more"));
  }
  // The server's state is set before the login, so the login already meets a player at step 0. On
  // return the page is open but nothing has been chosen, which leaves the outcome of the choice to
  // the test.
  void toThirdClub() {  // leads a new player to the page of the third club
    onServer("club.step = 0");
    toLogin();
    enter();
    waitFor("club 3");
    step(2);
    tap("club 3");
    waitFor("choose club");
  }
  static ConfigInfo& config() { return *ConfigInfo::getInstance(); }
};

// ---- services

TEST_F(Branches, TheStartStopsWhileTheServersAreClosed) {
  // The answer offers an update as well ("has":1), but the closed servers come first: the notice
  // appears and the list of servers is not asked for.
  net().answer("getUpdateInfo", kGood + R"("serverStatus":0,"has":1,"noticeDesc":"维护中"}})");
  launch();
  waitForPackages("维护中");
  EXPECT_EQ(net().count("getServerList"), 0);
  tap("exit");
  EXPECT_TRUE(stage::hasEnded());
}

TEST_F(Branches, ANewVersionOfTheAppIsInstalledByTheAppItself) {
  // Control goes back and forth here: the game calls cdnUpdate, the app accepts with 0 and reports
  // the outcome later through checkUpdate. A report of -1 brings a message whose "ok" tries again,
  // and 0 lets the start go on.
  net().answer("getUpdateInfo", kGood + R"("has":1,"url":"http://sample/app","updateSize":"90M","threadNum":3}})");
  phone().answer("cdnUpdate", 0);  // accepted; its result comes later
  launch();
  step(1);
  // The arguments are compared as one text. The double space is the place of an empty one between
  // address and size.
  EXPECT_EQ(phone().last("cdnUpdate"), "0 http://sample/app  90M 3");
  EXPECT_EQ(net().count("getServerList"), 0);
  phone().say("checkUpdate", "-1");
  waitFor("ok");
  tap("ok");
  step(1);
  EXPECT_EQ(phone().count("cdnUpdate"), 2) << "tried again";
  net().answer("getUpdateInfo", kGood + R"("has":1,"url":"file:///sdcard/app"}})");
  phone().say("checkUpdate", "-1");
  waitFor("ok");
  tap("ok");
  step(1);
  EXPECT_TRUE(has("ok"));
  EXPECT_EQ(phone().count("cdnUpdate"), 2) << "no web address";
  // The message from the last failure is still open at this point, yet a reported success is
  // enough to reach the login.
  phone().say("checkUpdate", "0");
  waitForLogin();
}

TEST_F(Branches, AStartWithoutNetworkEndsTheGame) {
  net().trouble("", TestNet::Trouble::NoConnection);
  launch();
  waitForPackages("exit");
  tap("exit");
  EXPECT_TRUE(stage::hasEnded());
}

TEST_F(Branches, FailedRequestsOnTheWayToTheFirstLoginCanBeRepeated) {
  // Each round is a complete start in which one service fails a single time. The trouble is used
  // up by then, so the "ok" of the message repeats the request with success.
  for (const char* lost : {"getServerList", "getResourceVer", "getEngineVer", "ucGetUserInfo"}) {
    SCOPED_TRACE(lost);
    net().troubleOnce(lost, TestNet::Trouble::NoConnection);
    launch();
    waitForPackages("ok");
    tap("ok");
    waitForLogin();
  }
  user().setHelpStep(5);  // left by a newcomer who has logged out
  // The login request 1001 fails once: the first enter does not get through and the second one
  // leads home.
  net().troubleOnce("1001", TestNet::Trouble::NoConnection);
  enter();
  step(1);
  enter();
  expectHome();
}

TEST_F(Branches, AReviewServerAloneHasItsOwnPackages) {
  // With 999 as the sole entry of the list, the version is read from the audit folder and
  // getIsShenHe() becomes 1.
  change("getServerList", R"("serverList":[{"serverNo":999,"name":"审核服","url":"http://sample/r/"}])");
  launch();
  step(2);
  EXPECT_EQ(net().count("kq/db/audit/version"), 1);
  EXPECT_EQ(FunctionUtil::getInstance()->getIsShenHe(), 1);
}

// ---- login

TEST_F(Branches, TheLastServerIsRecognisedEvenAtANewAddress) {
  toLogin();
  // This is a copy, so it stays valid whatever the restart does to the list.
  const ServerListVo last = *user().serverListDic.at(1);
  EXPECT_FALSE(shows(last.getName())) << "a newer one is proposed";
  // Number and name are kept while the address differs, so a match by address would fail. The
  // check before it shows that another server is proposed by default, which means that the later
  // match comes from this saved entry.
  ConfigInfo::getInstance()->saveLatestServerInfo(last.getServerNo(), last.getName(), "http://before/");
  restart();
  waitForLogin();
  EXPECT_TRUE(shows(last.getName()));
}

TEST_F(Branches, TheTermsMustBeAcceptedBeforeTheLogin) {
  toLogin();
  tap("enter001_1t");
  EXPECT_TRUE(shows("请先阅读并同意"));
  EXPECT_EQ(logins(), 0);
  tap("box");
  // Holding the answers back makes the moment between tap and login visible: one request is on its
  // way and the button is off, so a second tap cannot send another.
  net().hold();
  tap("enter001_1t");
  EXPECT_FALSE(canTap("enter001_1t"));
  EXPECT_EQ(logins(), 1);
  net().release();
  expectHome();
}

TEST_F(Branches, AgreeingInTheTextOfTheTermsAcceptsThem) {
  toLogin();
  tap("zi2");
  step(0.5f);
  tap("btn_confirm");
  step(0.5f);
  // The restart shows that the consent was saved and not just ticked on the screen. Afterwards the
  // button works without a tap on the box.
  restart();
  waitForLogin();
  tap("enter001_1t");
  expectHome();
}

TEST_F(Branches, AnInvalidSessionLogsInAtTheStoreAgain) {
  toLogin();
  // Code 4000 sends the game back to the store for a session. ucGetUserInfo has been asked once on
  // the way to the login and is asked once more after this refusal, hence the count of 2.
  net().answer("1001", R"({"code":4000,"msg":"token","data":{}})");
  enter();
  step(0.5f);
  EXPECT_EQ(net().count("ucGetUserInfo"), 2);
  net().answer("1001", "");
  waitForLogin();
  tap("enter001_1t");
  expectHome();
}

TEST_F(Branches, AnotherAccountOfTheStoreReplacesTheOldOne) {
  toLogin();
  for (const bool isEntering : {false, true}) {
    // The bool counts as 0 or 1, so the rounds use the accounts 78 and 79. With the same number
    // twice, the second round would pass on what the first one left.
    change("ucGetUserInfo", formatted(R"("uid":%d)", 78 + isEntering));
    // With the answers held back, the switch of the second round arrives in the middle of a login.
    // The new account has to win over the answers that are still to come.
    net().hold();
    if (isEntering) enter();
    phone().say("ucAccountSwitch", "7");
    step(0.5f);
    net().release();
    waitForLogin();
    EXPECT_EQ(config().getUid(), 78 + isEntering);
  }
}

TEST_F(Branches, ALaterLoginWithoutNetworkCanBeRepeated) {
  toLogin();
  enter();
  expectHome();
  net().trouble("ucGetUserInfo", TestNet::Trouble::NoConnection);
  // This leads from the home screen back to the login, where the session is requested again and
  // fails. The trouble is lifted only after the message has appeared, so it is the tap on "ok"
  // that brings the successful request.
  notifications::post("backToLogin");
  waitFor("ok");
  net().trouble("ucGetUserInfo", TestNet::Trouble::None);
  tap("ok");
  waitForLogin();
}

TEST_F(Branches, ARefusedStoreSessionOffersTheStoreLoginAgain) {
  launch();
  net().trouble("ucGetUserInfo", TestNet::Trouble::Refused);
  waitForPackages("ok");
  EXPECT_EQ(config().getUid(), 0);
  net().trouble("ucGetUserInfo", TestNet::Trouble::None);
  // The calls are counted just before the tap, which leaves out those made during the start. The
  // uid of 0 above shows that the refused session has left no account behind.
  const int logins = phone().count("ucLogin");
  tap("ok");
  waitForLogin();
  EXPECT_EQ(phone().count("ucLogin"), logins + 1) << "for another session";
}

// The login screen is reached without a session too. The lack is noticed on enter, before a login
// is sent to the server, which is why logins() is still 0 after the first attempt.
TEST_F(Branches, ALoginWithoutASessionLogsInAtTheStoreAgain) {
  change("ucGetUserInfo", R"("token":"")");
  toLogin();
  net().answer("ucGetUserInfo", "");
  enter();
  step(0.5f);
  waitForLogin();
  EXPECT_EQ(logins(), 0);
  enter();
  expectHome();
}

TEST_F(Branches, AnAccountMarkedForDeletionCanBeRestored) {
  change("ucGetUserInfo", R"("logout":1)");
  toLogin();
  enter();
  // The question comes before the login request, so no login has been counted yet. After
  // accountLogout with type 2 the same button leads home, with no new start in between.
  waitFor("btn_undo");
  EXPECT_EQ(logins(), 0);
  tap("btn_undo");
  step(0.2f);
  EXPECT_EQ(net().last("accountLogout")["type"], "2");
  tap("enter001_1t");
  expectHome();
}

TEST_F(Branches, TheBackKeyDoesNotDeclineTheTerms) {
  show(make<Layer>());
  // The dialog opened in the first round is still there in the second, so it is not shown again.
  // At 0 the back key leaves it open; at 1 the same key closes it. In neither round may the key
  // change the setting or quit the game.
  for (const int accepted : {0, 1}) {
    settings::setInt("NewUserProtoPop", accepted);
    if (!accepted) NewUserProtoPop::show();
    back();
    EXPECT_EQ(has("btn_cancel"), !accepted);
    EXPECT_EQ(settings::getInt("NewUserProtoPop"), accepted);
  }
  EXPECT_EQ(phone().count("commonQuitGame"), 0);
}

TEST_F(Branches, AChosenServerIsRemembered) {
  toLogin();
  tap("server001");
  step(0.5f);
  picture("login-server-list.png");
  tap("s2-赤岭");
  enter();
  expectHome();
  // The choice has to arrive in two places, in ConfigInfo and in the setting "serverId".
  EXPECT_EQ(config().getLatestServerId(), 2);
  EXPECT_EQ(settings::getInt("serverId"), 2);
}

TEST_F(Branches, TheUsersClubsAreRememberedIfTheirListCannotBeLoaded) {
  net().answer("getUserCharList", R"([{"channel":4,"level":32,"serverNo":3,"teamName":"云顶新军","uid":100234}])");
  toLogin();
  tap("server001");
  step(0.2f);
  tap("lsdl");
  step(0.1f);
  picture("login-server-history.png");
  back();
  // The list has been loaded once by now. The unreadable answer forces the second opening to rely
  // on what was remembered, and a tap on the club selects its server: serverNo 3 is shown as
  // s3-云顶.
  net().trouble("getUserCharList", TestNet::Trouble::Garbage);
  tap("server001");
  step(0.2f);
  tap("云顶新军");
  EXPECT_TRUE(shows("s3-云顶"));
}

TEST_F(Branches, EveryClubOfTheUserIsListedWhateverItsName) {
  toLogin();
  // The name contains "_" and "|", which would break an entry apart if such signs separated its
  // fields. The second club has no name at all and is found by its server, s2.
  net().answer("getUserCharList", R"([{"serverNo":3,"level":9,"teamName":"北_岸|队"}, {"serverNo":2,"level":1}])");
  tap("server001");
  step(0.2f);
  tap("lsdl");
  EXPECT_TRUE(shows("北_岸|队"));
  tap("s2-赤岭");
  EXPECT_FALSE(shows("s1-星河")) << "the list is closed";
  EXPECT_TRUE(shows("s2-赤岭"));
}

TEST_F(Branches, AClubIsChosenOnceHoweverOftenTheLoginFails) {
  toThirdClub();
  // 1003 carries the choice and 1001 the login after it. The choice succeeds with the first tap,
  // so repeating the login must not send it again: three taps leave a count of 1.
  net().trouble("1001", TestNet::Trouble::Refused);
  for (int taps = 0; taps < 2; ++taps) {
    tap("choose club");
    step(0.2f);
  }
  net().trouble("1001", TestNet::Trouble::None);
  tap("choose club");
  waitFor("team name");
  EXPECT_EQ(net().count("1003"), 1);
}

TEST_F(Branches, APlayerWhoseChoiceOfAClubGotNoResponseCanContinue) {
  toThirdClub();
  // The server carries out the first choice but its answer gets lost; the second attempt is then
  // refused. The game has to go on in spite of the refusal, because the server already holds club
  // 3.
  net().troubleOnce("1003", TestNet::Trouble::Lost);
  tap("choose club");
  step(1);
  net().trouble("1003", TestNet::Trouble::Refused);
  tap("choose club");
  waitFor("team name");
  EXPECT_EQ(onServer("club.club"), 3);
}

TEST_F(Branches, ANewPlayerCanViewSeveralClubsAndNamesHisTeam) {
  toThirdClub();
  // Leaving the page of club 3 must not settle the choice: club 5 can still be opened, and it is
  // the one that the server keeps.
  EXPECT_TRUE(pressBackKey());
  step(1);
  EXPECT_FALSE(has("choose club"));
  tap("club 5");
  waitFor("choose club");
  tap("choose club");
  waitFor("team name");
  EXPECT_EQ(onServer("club.club"), 5);
  for (const auto& [name, fault] : {std::pair{" ", "请输入球队名称"}, {"云顶城", "这个名称已被使用"}}) {
    type("team name", name);
    tap("tc_5_1t");
    step(1);
    EXPECT_TRUE(shows(fault)) << name;
    EXPECT_FALSE(has("quxiao001_1t")) << name;
  }
}

TEST_F(Branches, EachTeamNameThatTheGameProposesIsAccepted) {
  playAs(Account::Newcomer, "club.club = 5");
  const Json::Value parts = readPropertyList("teamString.xml");
  // Without any first parts the loops below would pass without having tried a name.
  ASSERT_FALSE(parts["team_name_front"].empty());
  for (const Json::Value& front : parts["team_name_front"])
    for (const Json::Value& rear : parts["team_name_rear"]) {
      const std::string name = front.asString() + rear.asString();
      // The name goes straight to the server's handler for 1002, past the game's screens. pcall
      // turns an error into false, so a refused name is reported by itself and the loop continues.
      EXPECT_EQ(onServer("pcall(ask, 1002, {teamName = '" + name + "'})"), true) << name;
    }
}

TEST_F(Branches, TheGameCanStartWithAVideo) {
  launch();
  LogoScene::jumpToVideoPlay();
  step();
  EXPECT_EQ(phone().count("playVideo"), 1);
  // The app's message about the end of the video is what lets the start go on to the login.
  phone().say("video");
  waitForLogin();
}

TEST_F(Branches, ATeamIsCreatedOnceHoweverOftenTheLoginFails) {
  onServer("club.step = 2");
  toLogin();
  enter();
  waitFor("tc_5_1t");
  // With 1670 refused in the first round, the name has to be confirmed twice. 1002, which carries
  // the name, may still be sent just once over both rounds.
  net().trouble("1670", TestNet::Trouble::Refused);
  tap("tc_5_1t");
  waitFor("quding001_1t");
  tap("quding001_1t");
  step(0.2f);
  EXPECT_TRUE(has("tc_5_1t"));
  net().trouble("1670", TestNet::Trouble::None);
  tap("tc_5_1t");
  waitFor("quding001_1t");
  tap("quding001_1t");
  expectHome();
  EXPECT_EQ(net().count("1002"), 1);
}

// ---- ages and times

TEST_F(Branches, LongPlayIsFollowedByABreak) {
  change("getUpdateInfo", R"("switchList":[{"item":4,"value":"1"}])");
  toLogin();
  enter();
  expectHome();
  // The break ends a minute from now. After 30 seconds the first enter is refused, 20 seconds
  // later the second one too, and another 12 seconds bring the total to at least 62, so the third
  // succeeds. logins() remains at 1 until then because the refused attempts send no login.
  FunctionUtil::getInstance()->setLoginFinishTime(SchedulerUtil::getInstance()->serverTime + 60);
  notifications::post("gameLogout");
  waitForLogin();
  step(30);
  for (const float seconds : {20.0f, 12.0f}) {
    enter();
    EXPECT_TRUE(shows("2026"));
    tap("ok");
    step(seconds);
  }
  EXPECT_EQ(logins(), 1);
  enter();
  expectHome();
}

// A case sets the clock and the age that the store reports. An age of -1 stands for a user without
// a known real name, whose message speaks of 实名 instead of 未成年.
struct Hour {
  const char* time;
  int age;
  bool plays;
};
class StoreAges : public Branches, public testing::WithParamInterface<Hour> {};

TEST_P(StoreAges, TheAgeFromTheStoreLimitsTheHoursOfPlay) {
  const Hour& hour = GetParam();
  toLogin();
  const Ref<QihooCoverScene> cover = make<QihooCoverScene>(1);
  show(cover);
  auto message = make<IpcMsg>();  // the message of a store that knows the ages of its users
  message->param1 = message->param2 = "x";
  cover->onGetUserInfo(StoreChannel::oppo, *message);
  // The same message is used again: param1 held the user before and now holds the age.
  message->param1 = std::to_string(hour.age);
  cover->onRealNameStatusCb(message.get());
  step();
  waitForLogin();
  // The clock is set last, so the time spent on the way to the login cannot push a case over its
  // limit.
  setTime(hour.time);
  enter();
  if (hour.plays) return expectHome();
  EXPECT_TRUE(shows(hour.age < 0 ? "实名" : "未成年"));
  expectStays();
}
// The 7th is a Saturday and the 5th a Thursday. At 17 the login succeeds on Saturday at 20:30 but
// not at 21:30, nor on Thursday at 20:30, while at 18 a Thursday morning is fine.
INSTANTIATE_TEST_SUITE_P(All, StoreAges,
                         testing::Values(Hour{"2026-03-07 20:30:00", 17, true}, Hour{"2026-03-07 21:30:00", 17, false},
                                         Hour{"2026-03-05 20:30:00", 17, false}, Hour{"2026-03-05 09:00:00", 18, true},
                                         Hour{"2026-03-07 20:30:00", -1, false}));

class Official : public Branches {
 protected:
  // The status changes after the login screen has been reached, so it affects what happens from
  // enter() on.
  void toOfficialLogin() {
    toLogin();
    config().setOfficialStatus(1);
  }
};

TEST_F(Official, AGuestMustBindAnAccountAfterAnHourOfPlay) {
  change("1001", R"("antiAddictionStatus":1,"totalPlayTime":120)");
  toOfficialLogin();
  // The status of 1 makes the player a guest, and the binding has to set it back to 0. The
  // passwords differ at first to show that the form compares them before guestBind is sent; the
  // corrected one must not turn up in the log.
  config().saveTouristStatusToFile(1);
  enter();
  waitFor("btn1");
  tap("btn1");
  type("RegisterEmail", "beian_fan");
  type("RegisterPassword", "secret7");
  type("RegisterPassword2", "secret8");
  tap("confirm");
  EXPECT_TRUE(shows("两次输入的密码不一致"));
  type("RegisterPassword2", "secret7");
  tap("confirm");
  step(0.2f);
  EXPECT_EQ(net().last("guestBind")["email"], "beian_fan");
  EXPECT_EQ(config().getTouristStatus(), 0);
  EXPECT_EQ(config().getLatestAccountInfo()->getName(), "beian_fan");
  EXPECT_FALSE(logged("secret7"));
}

struct Minor {
  const char* name;
  const char* time;
  const char* members;  // members of the login's response
  const char* why;      // key of the message that refuses the login; "": it succeeds
};
class Minors : public Official, public testing::WithParamInterface<Minor> {};

TEST_P(Minors, TheGamesOwnAccountsLimitTheHoursOfMinorsToo) {
  toOfficialLogin();
  setTime(GetParam().time);
  // The case's members follow a comma, so each case must supply at least one.
  change("1001", std::string(R"("realNameStatus":2,)") + GetParam().members);
  enter();
  if (!*GetParam().why) return expectHome();
  waitFor(texts::login(GetParam().why));
  expectStays();
}
// 179 passes and 180 is refused, so the limit applies as soon as it is reached. Night and Thursday
// have played 0, which leaves the clock as the reason. NothingLeft reports no time played: its
// teenagerPlayTimeStatus is enough for a message of its own.
INSTANTIATE_TEST_SUITE_P(
    All, Minors,
    testing::Values(Minor{"Evening", "2026-03-07 20:30:00", R"("dayPlayTime":179,"antiAddictionBranchStatus":1)", ""},
                    Minor{"Night", "2026-03-07 21:30:00", R"("dayPlayTime":0)", "loginTipWarming"},
                    Minor{"Thursday", "2026-03-05 20:30:00", R"("dayPlayTime":0)", "loginTipWarming"},
                    Minor{"LongDay", "2026-03-07 20:30:00", R"("dayPlayTime":180,"antiAddictionBranchStatus":1)",
                          "realnamepop3"},
                    Minor{"NothingLeft", "2026-03-07 20:30:00",
                          R"("teenagerPlayTimeStatus":1,"antiAddictionBranchStatus":1)", "realnamepop4"}),
    [](const auto& info) { return std::string(info.param.name); });

TEST_F(Official, APlayerWithoutARealNameMustEnterIt) {
  change("1001", R"("antiAddictionStatus":1,"totalPlayTime":10,"realNameStatus":0)");
  toOfficialLogin();
  enter();
  waitFor("inputName");
  type("inputName", "张三");
  type("inputIdentitycard", "110101");
  tap("btn");
  step(0.2f);
  // The number typed in has to arrive with 1626. The answer then sets the user's status to 1 and
  // the form closes.
  EXPECT_EQ(net().last("1626")["idNo"], "110101");
  EXPECT_EQ(user().getRealNameStatus(), 1);
  EXPECT_FALSE(has("inputName"));
}

// ---- the opening story

TEST_F(Branches, TheOpeningStoryUsesTheArtPackagesPictures) {
  onServer("club.step = 0");
  onServer("club.legendStep = 1");
  toLogin();
  enter();
  waitFor("next step");
  // The limit of 20 taps turns a story that never ends into a failure at "club 3". A picture
  // follows every second tap: taps 0, 2 and 4 give the numbers 1, 2 and 3.
  for (int taps = 0; taps < 20 && has("next step"); ++taps) {
    tap("next step");
    step(0.1f);
    if (taps % 2 == 0) picture(formatted("login-story-%d.png", taps / 2 + 1));
  }
  waitFor("club 3");
  EXPECT_EQ(onServer("club.legendStep"), 100);
}

TEST_F(Branches, TheOpeningStoryCanBeSkippedWhileAStepIsBeingSaved) {
  onServer("club.step = 0");
  onServer("club.legendStep = 1");
  toLogin();
  enter();
  waitFor("next step");
  // Saving a step now takes far longer than the 5 allowed for "club 3", so the skip cannot be
  // waiting for the answer. The loop stops at the first 1518 sent, and the skip adds the second
  // one.
  net().setSlow("1518", 60);
  for (int taps = 0; taps < 20 && net().count("1518") == 0; ++taps) {
    tap("next step");
    step(0.1f);
  }
  tap("skip story");
  waitFor("club 3", 5);
  EXPECT_EQ(net().count("1518"), 2);
}

TEST_F(Branches, TheOpeningStoryCountsAsSeenWithoutItsPictures) {
  onServer("club.step = 0");
  onServer("club.legendStep = 1");
  change("1001", R"("resourcesStatus":2)");
  toLogin();
  enter();
  step(0.05f);
  net().answer("1001", "");
  // The screen is checked every tenth of a second, because a story that appeared briefly would go
  // unnoticed in a single check at the end.
  for (int i = 0; i < 20 && !has("club 3"); ++i) {
    EXPECT_FALSE(has("next step"));
    step(0.1f);
  }
  EXPECT_EQ(onServer("club.legendStep"), 100);
}

TEST_F(Branches, EachTapOnEnterReportsTheEndOfTheStoryOnce) {
  onServer("club.step = 0");
  onServer("club.legendStep = 1");
  change("1001", R"("resourcesStatus":2)");
  // The server keeps answering 7, so the story does not count as finished and the next enter
  // reports its end again. The count equals the number of taps; a higher one would mean that a
  // report was repeated without a tap.
  answerWith(1518, R"({"legendStep":7})");
  toLogin();
  for (int taps = 1; taps <= 2; ++taps) {
    enter();
    step(2);
    EXPECT_EQ(net().count("1518"), taps);
  }
}

}  // namespace

/*
 * Plays through the settings page as a user would and checks the result on screen, in the client's
 * own state and in what reaches the test server. The tests share a fixture that logs in, opens the
 * page from the home screen and scrolls to a row before pressing it. A press travels through the
 * client to a recorded request, whose fields or count are then compared. The home screen has to be
 * shown before the page can be opened.
 */
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"
#include "tests/Scenes/Start/Login/road.h"
#include "tests/driver/holdings.h"

namespace {

struct Settings : Road {
  void home(Account account = Account::Veteran) {
    playAs(account);
    showHome();
  }
  void open() {
    // The button may already be in view, so "more" is pressed just when it is missing.
    if (!has("SettingLayer")) press("more");
    press("SettingLayer");
  }
  float pace() const override { return 1; }
  void row(const std::string& name) {
    scrollTo(name, "settings");
    press(name);
  }
};

TEST_F(Settings, TheMusicStaysOffAndTheChosenSkinIsKeptAfterARestart) {
  home();
  open();
  press("onbtn");
  const bool music = AudioMrg::getInstance()->getMusicStatus();
  // One press must not switch both settings together, so the two have to differ here.
  EXPECT_NE(music, AudioMrg::getInstance()->getEffectStatus());
  press("onbtn");
  press("homeEffect");
  EXPECT_FALSE(node<Widget>("choice 1")->isTouchable());
  press("choice 2");
  EXPECT_EQ(user().getNewSkinType(), 2);
  EXPECT_TRUE(shows("冬日球场"));
  EXPECT_FALSE(has("choice 3"));
  restart();
  EXPECT_FALSE(AudioMrg::getInstance()->getMusicStatus());
  EXPECT_EQ(onServer("club.homeSkin"), 2);
}

TEST_F(Settings, ALoginWithAnotherClubFindsNothingOfTheFirst) {
  // A tuple deduced from its arguments stores copies and not references, so the result for one
  // club can still be compared after another club has logged in.
  const auto holdings = [] {
    const UserData& club = user();
    return std::tuple{club.teamInfo.getTeamName(), club.playerDic.keys(),      club.equipmentDic.keys(),
                      club.honourCardDic.keys(),   club.fightSpiritDic.keys(), club.getTotalZonghe()};
  };
  const auto logIn = [this](Account account) {
    net().answers().choose(account);
    enter();
    expectHome();
    step(2);
    // Closes what pops up after a login until "more" can be tapped. The limit of five keeps a pop
    // that will not close from hanging the test.
    for (int pops = 0; pops < 5 && !canTap("more"); ++pops) back();
  };
  toLogin();
  logIn(Account::Manager);
  const auto manager = holdings();
  toLogin();
  logIn(Account::Veteran);
  // If both clubs looked alike, the last comparison would pass even with leftovers of the second
  // club, so the test stops here in that case.
  ASSERT_NE(holdings(), manager);
  open();
  press("zhuxiao");
  press("ok");
  waitForLogin();
  logIn(Account::Manager);
  EXPECT_EQ(holdings(), manager);
}

TEST_F(Settings, AnEmailAddressIsBoundByItsCodeAndThenReceivesTheAccount) {
  home();
  SchedulerUtil::getInstance()->start();
  open();
  row("officialAccount");
  press("ok");
  press("bindcode");
  EXPECT_EQ(net().count("1227"), 0);
  // The address is typed with a full-width at sign and a trailing space; the request has to carry
  // the plain sign and no space.
  type("bindEmailHindText", "the.coach.of.the.north.star＠example.org ");
  press("bindcode");
  EXPECT_EQ(sent("1227", "email"), "the.coach.of.the.north.star@example.org");
  step(1);
  EXPECT_TRUE(shows("秒后可以重新获取"));
  EXPECT_FALSE(node<Control>("bindcode")->isEnabled());
  // With the second that has passed above, 63 seconds are over when the button has to work again.
  for (int second = 0; second < 62; ++second) step(1);
  EXPECT_TRUE(node<Control>("bindcode")->isEnabled());
  type("bindEmailcode", "12");
  press("bindok_1t");
  EXPECT_TRUE(shows("验证码不正确"));
  type("bindEmailcode", "123456");
  press("bindok_1t");
  // The address went out with the request for the code and is not repeated when the code is
  // confirmed.
  EXPECT_FALSE(net().last("1228").isMember("email"));
  step(1);
  row("officialAccount");
  EXPECT_EQ(net().count("1345"), 1);
}

TEST_F(Settings, NoticesAndReleaseNotesAreLoaded) {
  home();
  open();
  net().hold();
  row("update_info");
  back();  // the pop can be closed before they are loaded
  net().release();
  row("update_info");
  // Each try moves the game on by 0.01 seconds and sleeps for a real millisecond, so the wait
  // gives up after 20 seconds of game time.
  for (int tries = 0; tries < 2000 && !shows("本次更新"); ++tries) step(0.01f), usleep(1000);
  EXPECT_TRUE(shows("本次更新"));
  picture("release-notes.png");
  back();
  net().trouble("app/kq/update/versionInfo.zip", TestNet::Trouble::NoConnection);
  row("update_info");
  EXPECT_TRUE(shows("network error"));
  back();
  net().answer("1047", R"({"code":200,"data":[{"id":4,"title":"新的赛季","desc":"明天开始"}]})");
  row("affiche");
  EXPECT_TRUE(shows("新的赛季"));
}

TEST_F(Settings, TheRewardForARealNameIsClaimedOnceAndAChangeOfTheArtPackageLogsOut) {
  home();
  ConfigInfo& config = *ConfigInfo::getInstance();
  config.setRealNameOpen(1);
  config.setOfficialStatus(1);
  config.setRealNameAward(1);
  user().setMyResourceStatus(1);
  const int diamonds = user().teamInfo.getDiamond();
  open();
  row("realName_desc");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 100);
  EXPECT_FALSE(has("realName_desc"));
  step(2);
  press("ok");
  row("res_tip1");
  press("choice 0");
  // Read before "ok", because that press logs out and the key of the stored choice is built from
  // this id.
  const int uid = config.getUid();
  press("ok");
  // The fallback is 1, so a 0 proves that the choice has been stored.
  EXPECT_EQ(settings::getInt(formatted("%d-resType", uid), 1), 0);
  EXPECT_EQ(posted("gameLogout"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(Settings, TheCountdownForEnteringARealNameEndsAtZero) {
  home();
  SchedulerUtil::getInstance()->start();
  ConfigInfo& config = *ConfigInfo::getInstance();
  config.setRealNameOpen(1);
  config.setOfficialStatus(1);
  // The end lies five seconds in the past, where a plain subtraction would be negative; the text
  // must still show three zeros.
  config.setRealNameEndTime(SchedulerUtil::getInstance()->serverTime - 5);
  change("1226", R"("realNameStatus":0)");
  open();
  EXPECT_EQ(config.getRealNameShowPop(), 2);
  EXPECT_TRUE(shows(texts::setting("realName_time", 0, 0, 0)));
}

TEST_F(Settings, AMessageToTheSupportIsSentAndAnsweredAndTheAccountCanBeDeleted) {
  home();
  press("chat");
  press("contact");
  press("send");
  EXPECT_EQ(net().count("1570"), 0);
  press("type3");
  // Markup and a format specifier have to come through literally, both here and in the list of
  // messages further down.
  type("question", "<b>100%s</b>");
  tapAt({320, 60});
  step(0.5f);
  EXPECT_FALSE(has("send"));
  // The text is not typed again, so the draft has to survive the closing of the pop.
  press("contact");
  press("type3");
  press("send");
  EXPECT_FALSE(shows("<b>100%s</b>")) << "the message has been sent";
  EXPECT_EQ(net().last("1570")["type"].asString(), "3");
  net().trouble("1571", TestNet::Trouble::Lost);
  press("read");
  press("write");
  EXPECT_TRUE(canTap("send")) << "this page does not wait for the other page's data";
  net().trouble("1571", TestNet::Trouble::None);
  net().troubleOnce("1571", TestNet::Trouble::Lost);
  press("read");
  step(3);
  EXPECT_TRUE(shows("<b>100%s</b>")) << "the page is loaded again after a lost response";
  EXPECT_TRUE(shows("客服回复"));

  press("deletion");
  press("btn_back");
  EXPECT_EQ(posted("gameLogout"), 0);
  press("contact");
  press("deletion");
  press("btn_confirm");
  EXPECT_TRUE(shows("注销申请已经提交"));
  // The same button leaves without a logout before the deletion is confirmed and logs out after
  // it.
  press("btn_back");
  EXPECT_EQ(posted("gameLogout"), 1);
}

}  // namespace

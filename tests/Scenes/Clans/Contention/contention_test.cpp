// The stadium contention, played from the home screen.
#include "Control/LayerController.h"
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Scenes/Clans/Contention/SocietyStadiumLimitPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/scroll.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Clans/Society/walk.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// Takes the Veteran account through the society page to the contention page and from there, with
// "jrzd", to the map. The Lua given as preparation is handed over at login, so the pages load with
// it already in effect.
class Contention : public SocietyWalk {
 protected:
  void openPage(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    openSociety();
    press("contention");
  }
  void openBoard(const std::string& prepare = "") {
    openPage(prepare);
    press("jrzd");
  }
  void leave() {
    back();
    step(0.6f);
  }
  // Replaces the response to the command by the sample's own, changed by the Lua code.
  void change(int command, const std::string& lua, const char* asked = "{}") {
    // change(1652, "data.matchStatus = 2") evaluates (function(data) data.matchStatus = 2 return
    // data end)(ask(1652, {})). The response is computed at the time of the call, so it does not
    // follow later changes on the server. Commands that need parameters, such as 1656 with its
    // filedId, get them through the last argument.
    const std::string name = std::to_string(command);
    answerWith(
        name.c_str(),
        onServer(formatted("(function(data) %s return data end)(ask(%d, %s))", lua, command, asked)).toStyledString());
  }
  // Slightly longer than the 15 seconds between two polls, so that one falls due.
  void poll() { step(15.2f); }
};

TEST_F(Contention, ThePageUnlocksTheMapWhenTheContentionOpens) {
  change(1652, "data.matchStatus = 2");
  openPage();
  EXPECT_FALSE(canTap("jrzd"));
  net().answer("1652", "");
  // The page stays open while the clock leaps to shortly after 13:00, so it has to unlock the map
  // by itself.
  leapTo(*this, "2026-03-06 13:00:20");
  EXPECT_TRUE(canTap("jrzd"));
}

TEST_F(Contention, APlayerSetsATargetTakesAPositionAndWearsDownADefender) {
  openBoard();
  press("commands");
  EXPECT_EQ(textOf("target", "note"), "中央体育场");
  press("target");
  // The first row is the current target, the central stadium, and offers no button to choose it
  // again. The second row stands for field 4.
  EXPECT_FALSE(part("soStadiumCell 1", "btn")->isVisible());
  EXPECT_EQ(textOf("soStadiumCell 2", "channel"), "银杉镇_S2");
  pressIn("soStadiumCell 2", "btn");
  EXPECT_EQ(sent("1662", "filedId"), "4");
  EXPECT_FALSE(has("stadiums"));
  EXPECT_EQ(textOf("target", "note"), "银杉镇主场");
  tapAt({320, 120});
  EXPECT_FALSE(has("commandPanel"));
  EXPECT_TRUE(part("field4", "flag")->isVisible());
  EXPECT_FALSE(part("field11", "flag")->isVisible());

  press("field1");
  pressIn("position 2", "assist");
  // Position ids join the field and a two-digit position: 102 is position 2 of field 1, and 401 is
  // position 1 of field 4. This command carries the position id under the key filedId.
  EXPECT_EQ(sent("1658", "filedId"), "102");
  EXPECT_EQ(textOf("position 2", "defender"), onServer("club.teamName").asString() + "_S2");
  leave();

  const std::string rate = textOf("field4", "rate");
  press("field4");
  EXPECT_EQ(textOf("position 1", "durability"), "耐久：100/100");
  pressIn("position 1", "challenge");
  EXPECT_EQ(sent("1669", "positionId"), "401");
  watchMatch();
  ASSERT_TRUE(waitFor("positions"));
  step(1);
  // One challenge takes 20 of the 100 points of durability and one of the five free challenges.
  // The lower durability must also show in the rate of the field on the map, where stoi reads the
  // number before the percent sign.
  EXPECT_EQ(textOf("position 1", "durability"), "耐久：80/100");
  EXPECT_EQ(text("attacks"), "免费挑战次数：4");
  leave();
  EXPECT_LT(std::stoi(textOf("field4", "rate")), std::stoi(rate));

  // The free challenges are used up on the server only. Whether the client asks for a confirmation
  // depends on when it learns of this, so the question is answered only if it appears.
  onServer("club.contention.challenges = 5");
  press("field4");
  pressIn("position 1", "challenge");
  if (has("ok")) press("ok");
  EXPECT_EQ(net().count("1669"), 2);
  watchMatch();
  ASSERT_TRUE(waitFor("positions"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Contention, AChallengeIsNeverPaidWithoutConsentAfterTheResponseToTheLastFreeOneWasLost) {
  // Four of the five free challenges are used. The lost response belongs to the fifth, which the
  // server has counted, so the next press would cost diamonds and must ask first.
  openBoard("club.contention.challenges = 4");
  press("field4");
  pressIn("position 1", "lineup");
  const int diamonds = onServer("club.diamond").asInt();
  net().troubleOnce("1669", TestNet::Trouble::Lost);
  press("tiaozhan");
  step(2);
  press("tiaozhan");
  EXPECT_TRUE(shows(texts::society("zhenduojingong3")));
  EXPECT_EQ(onServer("club.diamond").asInt(), diamonds);
}

TEST_F(Contention, ThePageShowsTheSocietiesOnlyWhileTheMapIsOpen) {
  playAs(Account::Veteran);
  openSociety();
  // Opening the page resets the counter of the tip to zero.
  TipUtil::getInstance()->setStadiumContentionCount(1);
  press("contention");
  EXPECT_EQ(TipUtil::getInstance()->getStadiumContentionCount(), 0);
  EXPECT_EQ(text("label1"), "星河竞技_S2");
  EXPECT_FALSE(part("slot3", "touch")->isTouchable());
  pressIn("slot2", "touch");
  EXPECT_EQ(sent("1672", "rank"), "2");
  EXPECT_EQ(textOf("soStadiumClubPop", "label1"), "赤岭流浪者_A3");
  tapAt({320, 120});
  press("ranking");
  EXPECT_EQ(text("rank"), "3");
  EXPECT_EQ(textOf("society 3", "score"), "超级组(2675)");
  press("closeBtn");

  leave();
  // The status is changed while the page is closed, so opening it again must show the mask and the
  // tip in place of the societies and disable the way to the map.
  change(1652, "data.matchStatus = 2");
  press("contention");
  EXPECT_EQ(pictureOf("mask", "zi"), "so_sta_mask_zi2.png");
  EXPECT_TRUE(part("slot1", "tip")->isVisible());
  EXPECT_FALSE(node<Control>("jrzd")->isEnabled());
}

TEST_F(Contention, TheHomeScreenOpensTheContentionDuringItsHours) {
  playAs(Account::Veteran);
  // The status in TipUtil is set before the home screen is shown, and that screen then offers its
  // own entry to the contention.
  TipUtil::getInstance()->setStadiumContentionStatus(1);
  goHome();
  press("contention");
  EXPECT_EQ(text("label1"), "星河竞技_S2");
}

TEST_F(Contention, FieldsShowTheirHolderAndDurability) {
  openPage();
  // The picture depends on the holder as well as on the durability: at 81 and 80 percent its name
  // ends in field2, at 40 and 39 in field3. Lua counts the fields from 1, hence the i + 1 in the
  // names below.
  change(1653, "for n, percent in ipairs{81, 80, 40, 39} do data.filedList[n].percent = percent end");
  press("jrzd");
  const char* kPictures[] = {"club20101_field2.png", "m_train_field2.png", "train_field3.png", "club20317_field3.png"};
  const char* kRates[] = {"81%", "80%", "40%", "39%"};
  for (int i = 0; i < 4; ++i) {
    EXPECT_EQ(node<ImageView>(formatted("field%d", i + 1))->pictureName(), kPictures[i]);
    EXPECT_EQ(textOf(formatted("field%d", i + 1), "rate"), kRates[i]);
  }
  EXPECT_FALSE(part("field11", "icon")->isVisible());
}

TEST_F(Contention, TheMapScrollsToTheHomeGroundOnceAndIsReplacedOnlyByACompleteResponse) {
  openPage();
  // The home ground is moved from the first field to the eighteenth, which makes the map scroll to
  // its lower end on opening. After that the player's own scroll position, 50 percent, has to
  // survive a visit to a stadium.
  change(1653, "data.filedList[1].myStatus = 0 data.filedList[18].myStatus = 1");
  press("jrzd");
  auto* map = node<ScrollView>("scrollview");
  EXPECT_NEAR(map->percent(), 100, 0.1);
  map->scrollTo(50);
  press("field11");
  leave();
  EXPECT_NEAR(map->percent(), 50, 0.1);

  // The poll already carries the new type, yet the scene stays. It is exchanged only when the
  // player returns from a stadium.
  change(1653, "data.type = 1");
  poll();
  EXPECT_TRUE(has("soStadiumScene4"));
  press("field11");
  leave();
  EXPECT_TRUE(has("soStadiumScene1"));
  EXPECT_FALSE(has("soStadiumScene4"));
}

TEST_F(Contention, AnExpiredCountdownSendsNoRequests) {
  openPage();
  // The countdown runs only with the scheduler started. The ten seconds observed are shorter than
  // the polling interval, so a request counted here could come only from the expired countdown.
  SchedulerUtil::getInstance()->start();
  change(1653, "data.remainTime = 0");
  tap("jrzd");
  step(0.1f);
  net().forget();
  step(10);
  EXPECT_EQ(net().count("1653"), 0);
}

TEST_F(Contention, TheMapCountsDownAndPollsForUpdates) {
  openPage();
  SchedulerUtil::getInstance()->start();
  // 3725 seconds are one hour, two minutes and five seconds, shown as 01:02:05. Without free
  // challenges the text counts those that can be paid with diamonds.
  change(1653, "data.remainTime = 3725 data.freeCount = 0");
  tap("jrzd");
  step(0.1f);
  EXPECT_EQ(text("countdown"), "距上半场进攻结束 01:02:05");
  EXPECT_EQ(text("attacks"), "钻石挑战次数：3");

  // A refused poll must not end the polling. The three requests counted below are the opening, the
  // refused poll and the next one.
  net().trouble("1653", TestNet::Trouble::Refused);
  poll();
  net().trouble("1653", TestNet::Trouble::None);
  change(1653, "data.remainTime = 2 data.dayStatus = 3");
  poll();
  EXPECT_EQ(net().count("1653"), 3);
  EXPECT_TRUE(shows("距下一轮争夺"));

  // The responses are held back while the two remaining seconds run out. During this time the map
  // requests the new phase once, and a tap on a stadium opens nothing.
  net().hold();
  step(5);
  EXPECT_EQ(net().count("1653"), 4);  // requested once more, since the time window has ended
  press("field1");
  EXPECT_FALSE(has("positions"));
  change(1653, "data.dayStatus = 1 data.remainTimeStatus = 2 data.filedList[4].clickStatus = 0 data.titleStatus = 0");
  net().release();
  step(0.1f);
  EXPECT_FALSE(has("commands"));
  press("field4");
  EXPECT_TRUE(shows("布防期间只能查看本协会的球场"));
  press("field1");
  // Inside a stadium the polling uses 1656 for that stadium, and the map's 1653 rests.
  net().forget();
  poll();
  EXPECT_EQ(net().count("1653"), 0);
  EXPECT_EQ(net().count("1656"), 1);
}

// The halves change at 21:00 and 22:00, and each leap lands five seconds after the change. After
// 22:00 the text of the first half returns.
TEST_F(Contention, TheHalvesFollowEachOtherUntilANewContentionBeginsAtMidnight) {
  setTime("2026-03-04 20:58:00");
  openBoard();
  for (const auto& [time, half] : {std::pair("20:59:00", "距上半场进攻结束"),
                                   {"21:00:05", "距下半场进攻结束"},
                                   {"22:00:05", "距上半场进攻结束"}}) {
    leapTo(*this, formatted("2026-03-04 %s", time));
    EXPECT_TRUE(shows(half)) << time;
  }
  // The clock is set back to 22:00 exactly, so the remaining time is the full two hours until
  // midnight.
  setTime("2026-03-04 22:00:00");
  EXPECT_EQ(onServer("ask(1656, {filedId = 1}).remainTime"), 2 * 3600) << "to arrange the own stadium";
}

TEST_F(Contention, CommandsAreConfirmedPaidForAndCounted) {
  // Two of the three attack commands are already used, so the one bought here leaves 0/3 and
  // switches the button off.
  openBoard("club.contention.used[1] = 2");
  press("commands");
  press("attack");
  EXPECT_TRUE(shows("花费100钻石"));
  press("ok");
  EXPECT_EQ(textOf("attack", "note"), "0/3");
  EXPECT_FALSE(node<Widget>("attack")->isTouchable());
  expectMoneyAsOnServer();

  press("activate");
  pressIn("soStadiumCell 1", "btn");
  EXPECT_TRUE(shows("确定激活中央体育场吗"));
  press("ok");
  EXPECT_EQ(sent("1664", "filedId"), "11");
  EXPECT_EQ(textOf("activate", "note"), "1/2");

  press("focus");
  pressIn("soStadiumCell 2", "btn");
  EXPECT_FALSE(part("guard 4", "choose")->isTouchable());
  press("close");
  // Without the guards of the third stadium nothing may be offered for choosing. Otherwise an
  // order could go to a guard of the stadium opened before.
  net().trouble("1656", TestNet::Trouble::Refused);
  pressIn("soStadiumCell 3", "btn");
  EXPECT_FALSE(has("choose"));  // the guards of the stadium chosen before are gone
  press("close");
  net().trouble("1656", TestNet::Trouble::None);
  pressIn("soStadiumCell 2", "btn");
  pressIn("guard 2", "choose");
  EXPECT_TRUE(shows("花费50钻石"));
  press("ok");
  EXPECT_EQ(sent("1665", "position"), "402");
  expectMoneyAsOnServer();

  // Removing the sub-layer from outside, not through the panel's own controls, has to take the
  // panel away too.
  LayerController::getInstance()->popSubLayer();
  step();
  EXPECT_FALSE(has("commandPanel"));
}

TEST_F(Contention, EachPaidCommandHelpsInTheChallenges) {
  playAs(Account::Veteran);
  // The opponent at position 401 is as strong as the club, so that a few percent decide on the score.
  onServer("club.rivalStrength = powers().power / 33420");
  // Each call resets the matches played and the contention before it gives the command and attacks
  // position 401. The scores can be compared only because every match starts from the same state.
  const auto goals = [this](const char* command) {
    return onServer(
        formatted("(function() club.matchesPlayed, club.contention = 0, start.contention() %s "
                  "return ask(1669, {positionId = 401}).matchLog.atkScore end)()",
                  command));
  };
  EXPECT_EQ(goals(""), 2);
  EXPECT_EQ(goals("ask(1663)"), 3) << "an attack by all";
  EXPECT_EQ(goals("for _, field in ipairs{1, 2, 5} do ask(1655, {filedId = field}) end"), 3) << "rooters";
  // Revenge number 4 concerns a society other than the defender's and leaves the score at 2, while
  // number 6 concerns the defender's and raises it to 3.
  EXPECT_EQ(goals("ask(1667, {id = 4})"), 2) << "revenge on another society";
  EXPECT_EQ(goals("ask(1667, {id = 6})"), 3) << "revenge on this society";

  const char* kDurability = "ask(1656, {filedId = 4}).positionList[1].newDurable";
  onServer("club.contention = start.contention()");
  EXPECT_EQ(onServer(kDurability), 100);
  // The order to focus on a position takes 40 points off its durability at once, without a match.
  onServer("ask(1665, {position = 401})");
  EXPECT_EQ(onServer(kDurability), 60);
}

TEST_F(Contention, ABreachedStadiumCannotBeChosenAsATarget) {
  openPage();
  change(1653, "data.filedList[4].percent = 0");
  press("jrzd");
  press("commands");
  press("target");
  // The second row is field 4, whose durability was set to zero. The choice is refused on the
  // client, so 1662 is not sent.
  pressIn("soStadiumCell 2", "btn");
  EXPECT_TRUE(shows("这座球场已被攻破"));
  EXPECT_EQ(net().count("1662"), 0);
}

TEST_F(Contention, OnlyTheFirstOfTwoNoticesIsSentAndShown) {
  openBoard();
  press("commands");
  press("editNotice");
  EXPECT_EQ(text("notice area"), "先拿下中央体育场，再回防主场！");
  press("cancel");
  // Both notices are posted without a step between them, so the second arrives while the first is
  // under way and is dropped. The first contains markup and a format specifier, and both have to
  // pass unchanged into the request and onto the screen.
  for (const char* typed : {"<b>%s", "second"})
    notifications::post("SocietyStadiumContentionLayer", make<Box<std::string>>(typed));
  step(1);
  EXPECT_EQ(net().count("1654"), 1);
  EXPECT_EQ(sent("1654", "desc"), "<b>%s");
  EXPECT_EQ(text("notice"), "<b>%s");
}

TEST_F(Contention, ADefeatCanBeAvengedOnce) {
  openBoard();
  EXPECT_TRUE(shows("正在进攻"));
  press("news");
  // A refused revenge must leave its button usable. Only the accepted one switches it off, and
  // only in its own row.
  net().trouble("1667", TestNet::Trouble::Refused);
  pressIn("row 8", "revenge");
  press("ok");
  net().trouble("1667", TestNet::Trouble::None);
  pressIn("row 8", "revenge");
  press("ok");
  EXPECT_EQ(sent("1667", "id"), "8");
  EXPECT_FALSE(part("row 8", "revenge")->isTouchable());
  EXPECT_TRUE(part("row 6", "revenge")->isTouchable());
  expectMoneyAsOnServer();
  press("close");
  press("foes");
  EXPECT_EQ(node("赤岭流浪者_A3")->position().x, 276);
}

TEST_F(Contention, TheDefenceOfAPositionCanBeLimitedAndReleased) {
  openBoard();
  press("field1");
  const auto limitSent = [&] {
    return sent("1657", "type") + " " + sent("1657", "positionId") + " " + sent("1657", "level") + " " +
           sent("1657", "clubStatus");
  };
  press("xianzhi");
  // The limit starts at 1: two steps up in the tens give 21, and one down and one up in the ones
  // return to 21. The request has type 2 for the whole stadium and type 1 for a single position.
  for (const char* control : {"tensUp", "tensUp", "onesDown", "onesUp", "chairman", "ok"}) press(control);
  EXPECT_EQ(limitSent(), "2 1 21 1");
  // Position 2 starts from the stadium's limit, 21 with the chairman set. One step down in the
  // tens gives 11, and the chairman is switched off.
  pressIn("position 2", "limit");
  for (const char* control : {"tensDown", "chairman", "ok"}) press(control);
  EXPECT_EQ(limitSent(), "1 102 11 0");
  // The stadium still shows 21, so the limit of the position has not altered it. A tap outside
  // closes the panel without sending anything, which leaves the count at 2.
  press("xianzhi");
  EXPECT_EQ(text("tens") + text("ones"), "21");
  tapAt({320, 120});
  EXPECT_FALSE(has("limitPanel"));
  EXPECT_EQ(net().count("1657"), 2);

  pressIn("position 1", "view");
  EXPECT_EQ(sent("1175", "friendUid"), "1-100306");
  leave();
  pressIn("position 1", "release");
  press("ok");
  EXPECT_EQ(sent("1659", "positionId"), "101");
  EXPECT_EQ(textOf("position 1", "defender"), "");
}

TEST_F(Contention, RootersCanBeUpgradedToTheirHighestLevel) {
  // 320 diamonds are exactly the sum of the three prices 20, 100 and 200, so the balance ends at
  // zero.
  openBoard("club.diamond = 320");
  press("field1");
  for (const int price : {20, 100, 200}) {
    press("upgrade");
    EXPECT_TRUE(shows(formatted("花费%d钻石", price)));
    press("ok");
  }
  // The request names the level before the upgrade, so the last of the three sends 2 and leads to
  // level 3.
  EXPECT_EQ(sent("1655", "level"), "2");
  EXPECT_EQ(text("rooters"), "啦啦队：3级");
  EXPECT_EQ(text("bonus"), "防守加成：15%");
  EXPECT_FALSE(node<Widget>("upgrade")->isTouchable());
  EXPECT_EQ(user().teamInfo.getDiamond(), 0);
}

TEST_F(Contention, AnUpgradeOfTheRootersCostsOnlyTheConfirmedPrice) {
  openBoard();
  press("field1");
  press("upgrade");
  // The question still names 20 diamonds when the level rises, and the next upgrade now costs 100.
  // The confirmation must not send anything then but ask again with the new price.
  onServer("club.contention.rooters[1] = 1");  // another member upgrades them meanwhile
  poll();
  press("ok");
  EXPECT_EQ(net().count("1655"), 0);
  EXPECT_TRUE(shows("花费100钻石"));
  press("ok");
  EXPECT_EQ(sent("1655", "level"), "1");
  expectMoneyAsOnServer();
}

TEST_F(Contention, AnOutdatedPollDoesNotUndoAnOrder) {
  openBoard();
  // The polls become so slow that an order can be finished before an earlier poll is answered.
  // That answer still shows the old state and must not replace the result of the order.
  for (const char* command : {"1653", "1656"}) net().setSlow(command, 120);
  poll();
  notifications::post("SocietyStadiumContentionLayer", make<Box<std::string>>("new"));
  step(3);
  EXPECT_EQ(text("notice"), "new");

  press("field1");
  step(2);
  press("upgrade");
  poll();
  press("ok");
  step(2);
  press("upgrade");
  // The price of 100 shows that the first upgrade is still known. A client reset by the old poll
  // would offer 20 again.
  EXPECT_TRUE(shows("花费100钻石"));
  press("cancel");
  pressIn("position 1", "release");
  poll();
  press("ok");
  step(2);
  EXPECT_EQ(textOf("position 1", "defender"), "");
}

TEST_F(Contention, ANewPhaseIsShownSoonEvenIfAnOrderOutdatedItsRequest) {
  openBoard();
  startClock();
  change(1656, "data.remainTime = 8", "{filedId = 1}");
  press("field1");
  // The countdown of 8 seconds ends during the second wait, while the slow upgrade is still likely
  // to be under way. The request for the new phase may be discarded because of the order, so it
  // has to be repeated for the second stage to appear in time.
  for (const char* command : {"1655", "1656"}) net().setSlow(command, 240);
  step(5);
  press("upgrade");
  press("ok");
  change(1656, "data.remainTime, data.dayStatus = 3600, 2", "{filedId = 1}");
  step(10);
  EXPECT_EQ(text("stage"), texts::society("zhenduostagetext2"));
}

TEST_F(Contention, AChallengeAfterTheLastFreeOneNeedsAConfirmationEvenIfTheReloadFailed) {
  // The challenge can start from the row of a position or from the defender's lineup, and both
  // ways must count it.
  for (const bool fromHolder : {false, true}) {
    SCOPED_TRACE(fromHolder);
    openBoard("club.contention.challenges = 4");
    press("field4");
    if (fromHolder) pressIn("position 1", "lineup");
    // The reload after the match fails, so the client has to record by itself that the last free
    // challenge is gone.
    net().trouble("1656", TestNet::Trouble::Refused);
    // Requests add up over both rounds, so the count is compared with its value before the
    // challenge.
    const int challenged = net().count("1669");
    press(fromHolder ? node("tiaozhan") : part("position 1", "challenge"));
    watchMatch();
    ASSERT_TRUE(waitFor("positions"));
    step(1);
    EXPECT_EQ(text("attacks"), "钻石挑战次数：3");
    pressIn("position 1", "challenge");
    EXPECT_TRUE(has("ok"));
    EXPECT_EQ(net().count("1669"), challenged + 1);
    net().trouble("1656", TestNet::Trouble::None);
  }
}

TEST_F(Contention, ThePointsOfAnAttackCountInBothRankings) {
  playAs(Account::Veteran);
  const char* society = "ask(1661).rankList[3].score";
  // The declarators are evaluated from left to right, so the score is read before the challenge at
  // position 1101 changes it.
  const int before = onServer(society).asInt(), points = onServer("ask(1669, {positionId = 1101}).addScore").asInt();
  EXPECT_GT(points, 0);
  EXPECT_EQ(onServer(society), before + points);
  EXPECT_EQ(onServer("find(ask(1660, {filedId = 11}).rankList, {name = club.teamName}).score"), points);
}

TEST_F(Contention, APollUpdatesTheHolderAndTheRows) {
  openBoard("club.contention.challenges = 5");
  press("field4");
  EXPECT_EQ(text("holder"), "占领：银杉镇_S2");
  press("attackers");
  EXPECT_EQ(sent("1660", "filedId"), "4");
  EXPECT_EQ(text("title"), "银杉镇主场进攻榜");
  press("close");
  pressIn("position 2", "lineup");
  EXPECT_EQ(sent("1699", "positionId"), "402");
  EXPECT_TRUE(has("tiaozhan"));
  leave();
  net().trouble("1669", TestNet::Trouble::Refused);
  pressIn("position 2", "challenge");
  EXPECT_EQ(net().count("1669"), 0);
  press("ok");
  EXPECT_EQ(sent("1669", "positionId"), "402");

  // Lua assigns the values in order: the stadium becomes the society's own, held by club 20101 of
  // server 7, and only its first position remains.
  change(1656, "data.myStatus, data.club, data.serverId, data.positionList = 1, 20101, 7, {data.positionList[1]}",
         "{filedId = 4}");
  // While the poll is under way, a tap on a challenge must not open the question, since the row
  // may be gone when the response arrives.
  net().hold();
  poll();
  pressIn("position 2", "challenge");
  EXPECT_FALSE(has("ok"));
  net().release();
  step(0.1f);
  EXPECT_EQ(text("holder"), "占领：星河竞技_S7");
  EXPECT_FALSE(has("challenge"));
  EXPECT_FALSE(has("position 2"));

  // The incomplete response names another club but lacks the rest. It must be rejected as a whole,
  // so the holder from the last good response stays.
  answerWith("1656", R"({"club":20317})");
  poll();
  EXPECT_TRUE(shows("data error"));
  EXPECT_EQ(text("holder"), "占领：星河竞技_S7");
}

TEST_F(Contention, ALevelLimitHasAtMostTwoDigits) {
  show(make<Layer>());
  StadiumContentionVo limit;
  // The level 150 has three digits, but the panel has one for the tens and one for the ones. The
  // tens stop at 9 even after another step up, which gives 90. A chairman value of 2 appears as
  // unchecked.
  limit.setLimitLevel(150);
  limit.setLimitChairman(2);
  SocietyStadiumLimitPop::show(limit, {});
  press("tensUp");
  EXPECT_EQ(text("tens") + text("ones"), "90");
  EXPECT_EQ(node<ImageView>("chairman")->pictureName(), "so_stadium_unchecked.png");
}

using ContentionResponses = ModelTest;

TEST_F(ContentionResponses, TheOlderRecordReadsItsMapFromAnotherMember) {
  // The keys type and Type differ only in case. The older record has to take 4 from Type, not 3
  // from type.
  answerWith(1652, R"({"club":101,"type":3,"Type":4,"fourCount":7,"matchStatus":1,"matchDesc":"20:00",
                       "clubList":[{"rank":1,"myStatus":1},{"rank":2,"club":102,"typeName":"A"}]})");
  const auto model = carryOut(&NewStadiumMatchModel::getMainInfo);
  const StadiumMatchMainVo& older = model->mainInfo;
  EXPECT_EQ(std::tuple(older.getClub(), older.getType(), older.getFourCount(), older.getMatchStatus()),
            std::tuple(101, 4, 7, 1));
  ASSERT_EQ(older.clubListDic.count(), 2);
  // The first entry carries myStatus 1, but the older record does not take it over and keeps 0.
  EXPECT_EQ(older.clubListDic.at(0)->getMyStatus(), 0);
  EXPECT_EQ(older.clubListDic.at(1)->getTypeName(), "A");
}

}  // namespace

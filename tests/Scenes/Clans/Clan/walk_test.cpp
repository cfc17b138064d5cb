/*
 * Plays through the clan by taps, as a player would, from the search and the founding to members,
 * settings, sign-in, fragment exchange and store. Most walks start with walkIn, press named nodes,
 * and then compare three sides: what the screen shows, which request went out with which fields,
 * and what the server has stored. Refused, lost or missing responses are set up on the test net
 * just before the tap that sends the request. The clock is moved forward where something happens
 * the next morning.
 */
#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanMainLayer.h"
#include "Scenes/Clans/ClanDaily/ClanDebrisExchangeLayer.h"
#include "Scenes/Clans/ClanMembers/ClanManageLayer.h"
#include "Scenes/Clans/ClanSearch/ClanCreateLayer.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/ClanUserData.h"
#include "engine/scene/reentry.h"
#include "engine/ui/editbox.h"
#include "tests/Scenes/Clans/Clan/clan_fixture.h"

namespace {

using Trouble = TestNet::Trouble;

TEST_F(ClanWalk, TheClanStaysClosedBelowLevelSixty) {
  // One level below the limit. The count of 0 shows that the level is checked before the clan is
  // requested.
  walkIn("club.level = 59");
  EXPECT_TRUE(says("not_open"));
  EXPECT_EQ(net().count("1708"), 0);
}

TEST_F(ClanWalk, ThePlayerSearchesForClansAndThenFoundsHisOwn) {
  walkIn(kWithoutClan);
  ASSERT_TRUE(isOnTop<ClanCreateLayer>());
  EXPECT_EQ(net().count("1708"), 1);
  EXPECT_FALSE(canTap("searchBtn"));
  type("clan name", "风暴");
  press("searchBtn");
  EXPECT_TRUE(shows("蓝色风暴"));
  EXPECT_FALSE(has("clan 2"));
  type("clan name", "无此队");
  press("searchBtn");
  EXPECT_TRUE(says("search_tip"));
  press("btn_text_shuaxin");
  // Refreshing sends an empty name even though the last search was for another, so the full list
  // comes back.
  EXPECT_EQ(sent("1716", "corpsName"), "");
  EXPECT_TRUE(has("clan 2"));

  const int diamonds = user().teamInfo.getDiamond();
  press("chuangjian");
  // The name is too long and is cut to eight characters, without the last one. It also holds a
  // format specifier and a tag, which must come through the confirmation, the server and the title
  // unchanged.
  type("clan name", "%s<b>一二三四");
  EXPECT_FALSE(canTap("btn2")) << "no emblem yet";
  press("emblem 6");
  EXPECT_FALSE(canTap("addBtn"));
  press("con");
  press(texts::clanNew("con1"));
  // Choosing the level condition starts it at 60, which is also the lowest value, so the minus
  // button is off; one step up gives the 61 that the server stores below.
  EXPECT_EQ(text("input2"), "60");
  EXPECT_FALSE(canTap("subBtn"));
  press("addBtn");
  press("btn2");
  EXPECT_TRUE(shows(texts::clanNew("create_tip", 500)));
  press("ok");
  EXPECT_EQ(compactJson(onServer("{club.clan.name, club.clan.icon, club.clan.joinType, club.clan.joinLevel}")),
            R"(["%s<b>一二三",6,1,61])");
  ASSERT_TRUE(isOnTop<ClanMainLayer>());
  EXPECT_EQ(text("tname"), "%s<b>一二三");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 500);
  EXPECT_EQ(ClanUserData::getInstance()->getCorpsId(), onServer("club.clan.id").asInt());
  press("back");
  // One press on back leaves no sub-layer, so the clan has taken the place of the search and does
  // not lie on top of it.
  EXPECT_FALSE(isOnTop<Layer>()) << "the search is gone";
}

TEST_F(ClanWalk, ThePriceOfANewClanIsLoadedBeforeTheFoundingPopOpens) {
  goHome(kWithoutClan);
  // The layer's first request for the clan fails, so the price is still unknown at the first tap.
  // The pop must stay closed then, and the second tap has to lead to the confirmation with the
  // right price of 500.
  net().troubleOnce("1708", Trouble::NoConnection);
  LayerController::getInstance()->pushSubLayer(make<ClanCreateLayer>());
  step(0.3f);
  touch("chuangjian");
  EXPECT_FALSE(has("emblem 6"));
  press("chuangjian");
  type("clan name", "风暴");
  press("emblem 6");
  press("btn2");
  EXPECT_TRUE(shows(texts::clanNew("create_tip", 500)));
}

TEST_F(ClanWalk, APlayerWhoFoundedOrJoinedAClanEntersItEvenIfTheResponseWasLost) {
  for (const bool founds : {true, false}) {
    walkIn(kWithoutClan);
    if (founds) {
      press("chuangjian");
      type("clan name", "风暴");
      press("emblem 6");
    } else {
      pressIn("clan 1", "btn");
    }
    // The founding or joining goes through on the server, but the client does not hear of it. It
    // has to find out that the player now has a clan, instead of leaving him in the search.
    net().troubleOnce(founds ? "1709" : "1710", Trouble::Lost);
    press("btn2");
    // Founding costs diamonds and asks for a confirmation; joining does not.
    if (founds) press("ok");
    step(2);
    ASSERT_TRUE(isOnTop<ClanMainLayer>());
    EXPECT_EQ(text("tname"), founds ? "风暴" : "北境狼群");
    press("back");
    EXPECT_FALSE(isOnTop<Layer>());
  }
}

TEST_F(ClanWalk, ThePlayerAppliesToOneClanJoinsAnotherAndLeavesIt) {
  walkIn(kWithoutClan);
  // Clan 2 takes applications, so the player stays in the search, while clan 1 lets him in at
  // once. The open application does not keep him from joining elsewhere.
  pressIn("clan 2", "btn");
  press("btn2");
  EXPECT_TRUE(says("apply_tip"));
  EXPECT_TRUE(isOnTop<ClanCreateLayer>());
  pressIn("clan 1", "btn");
  press("btn2");
  ASSERT_TRUE(isOnTop<ClanMainLayer>());
  EXPECT_EQ(text("tname"), "北境狼群");
  for (const char* leadersOnly : {"modify", "btn_shenpi", "change"}) EXPECT_FALSE(has(leadersOnly)) << leadersOnly;
  EXPECT_FALSE(canTap("icon"));

  press("btn_sign");
  press("btn_chakan");
  EXPECT_FALSE(has("btn") || has("zdgl"));
  press("lkzd");
  // Clears the recorded requests, so that the counts below cover the leaving and not the way here.
  // The single 1708 belongs to the search that opens.
  net().forget();
  press("ok");
  EXPECT_TRUE(isOnTop<ClanCreateLayer>());
  EXPECT_EQ(net().count("1977"), 0) << "the screens that close send no request";
  EXPECT_EQ(net().count("1708"), 1);
  EXPECT_EQ(ClanUserData::getInstance()->getCorpsId(), 0);
  press("back");
  EXPECT_FALSE(isOnTop<Layer>());
}

TEST_F(ClanWalk, AClanWithAConditionAcceptsAClubTheNextMorning) {
  playAs(Account::Veteran, kWithoutClan);
  EXPECT_EQ(onServer("ask(1710, {corpsId = 250002}).joinStatus"), 1);
  EXPECT_EQ(onServer("ask(1708).corpsStatus"), 1);
  setTime("2026-03-05 09:00:00");
  EXPECT_EQ(onServer("ask(1708).name"), "蓝色风暴");
  // The club leaves the clan that accepted it. If the application were still stored, the following
  // morning would bring it back in, and corpsStatus would not be 1 again.
  onServer("ask(1745)");
  setTime("2026-03-06 09:00:00");
  EXPECT_EQ(onServer("ask(1708).corpsStatus"), 1) << "the application is used up";
}

TEST_F(ClanWalk, AnExpelledPlayerReturnsToTheClanSearch) {
  walkIn();
  press("btn_chakan");
  // The clan is removed on the server while the members are on screen. The client has not been
  // told and must notice it on the way back.
  onServer(kWithoutClan);
  press("back");
  EXPECT_TRUE(isOnTop<ClanCreateLayer>());
}

TEST_F(ClanWalk, ARefusedNoticeCanBeSentAgain) {
  walkIn("club.clan.notice = '旧'");
  EXPECT_EQ(net().count("1708"), 1);
  press("modify");
  // The first tap opens the notice for editing and the second ends it; with the text unchanged
  // nothing is sent.
  press("modify");
  EXPECT_EQ(net().count("1711"), 0) << "nothing has changed";

  net().trouble("1711", Trouble::Refused);
  press("modify");
  keyboard::type("与新");
  keyboard::confirm();
  press("modify");
  EXPECT_FALSE(says("modefy_tip"));
  net().trouble("1711", Trouble::None);
  // Four taps open and end the editing more than once, yet add just one request to the refused
  // one: the refused text is still waiting to be sent, and once it is stored there is nothing left
  // to change.
  for (int tapped = 0; tapped < 4; ++tapped) press("modify");
  EXPECT_EQ(net().count("1711"), 2);
  EXPECT_EQ(onServer("club.clan.notice").asString(), "旧与新");
}

TEST_F(ClanWalk, TheEmblemIsChangedFromAnyScreenWithTheHeader) {
  walkIn();
  press("btn_exchange");
  press("icon");
  // The button stays off until an emblem other than the current one is chosen.
  EXPECT_FALSE(canTap("btn2"));
  press("emblem 2");
  press("btn2");
  // The position in the list is not the number of the emblem: the second place holds emblem 14.
  EXPECT_EQ(sent("1744", "icon"), "14") << "the earned ones come first";
  EXPECT_EQ(node<ImageView>("icon")->pictureName(), "clan_icon14.png");
  EXPECT_TRUE(says("icon_change_tip"));
}

TEST_F(ClanWalk, TheLeaderAcceptsAndRefusesApplications) {
  walkIn();
  EXPECT_EQ(text("lab_men"), texts::clanNew("clan_man_nun", 14, 25));
  press("btn_shenpi");
  pressIn("applicant 2", "agree");
  EXPECT_EQ(sent("1783", "newId") + " " + sent("1783", "type"), "20 1");
  EXPECT_TRUE(says("clanTip3"));
  // The accepted applicant has left the list and the next one has moved up, so the same row now
  // sends 21 instead of 20.
  pressIn("applicant 2", "refuse");
  EXPECT_EQ(sent("1783", "newId") + " " + sent("1783", "type"), "21 2");
  press("btn_text_yjjj");
  EXPECT_TRUE(has("no applications"));
  press("back");
  // One applicant was accepted, so 14 members become 15; the refused ones change nothing.
  EXPECT_EQ(text("lab_men"), texts::clanNew("clan_man_nun", 15, 25));
  EXPECT_FALSE(node("btn_shenpi")->child(100)->isVisible());
}

TEST_F(ClanWalk, TheLeaderExpelsAMemberHandsOverTheLeadAndLeaves) {
  walkIn();
  press("btn_chakan");
  pressIn("member 3", "btn");
  press("action4");
  // A cancelled question must not send the request, which is why the count is checked before the
  // member is expelled for good.
  press("cancel");
  EXPECT_EQ(net().count("1715"), 0);
  pressIn("member 3", "btn");
  press("action4");
  press("ok");
  EXPECT_EQ(sent("1715", "corpsUid"), "1-100302");
  EXPECT_EQ(onServer("#club.clan.members").asInt(), 12);

  pressIn("member 2", "btn");
  press("action1");
  press("ok");
  // After the lead is handed over, the new leader stands in row 1 and the player in row 2. His own
  // row then offers the menu with which he leaves.
  EXPECT_FALSE(node("member 1")->find("btn")->isVisible()) << "the deputy does not manage the leader";
  pressIn("member 2", "btn");
  press("action3");
  press("ok");
  EXPECT_TRUE(isOnTop<ClanCreateLayer>());
}

TEST_F(ClanWalk, LeavingTheClanSettingsOffersToSaveTheChanges) {
  walkIn();
  press("btn_chakan");
  press("zdgl");
  EXPECT_FALSE(canTap("baocun"));
  // Saving depends on the difference from the stored settings, not on whether something was
  // touched: con2 with 0 differs, while con1 with 65 is the stored state again and turns the
  // button off.
  for (const auto& [type, level] : {std::pair{"con2", "0"}, {"con1", "65"}}) {
    press("con");
    press(texts::clanNew(type));
    EXPECT_EQ(text("input2"), level);
    EXPECT_EQ(canTap("baocun"), level == std::string("0"));
  }
  press("subBtn");
  press("back");
  back();
  EXPECT_TRUE(isOnTop<ClanManageLayer>() && canTap("baocun")) << "the back key only closes the question";
  // A refused save has to keep the screen open with its changes. The second attempt, with the
  // trouble gone, stores 64, one step below 65.
  net().trouble("1714", Trouble::Refused);
  press("back");
  press("ok");
  ASSERT_TRUE(isOnTop<ClanManageLayer>());
  net().trouble("1714", Trouble::None);
  press("back");
  press("ok");
  EXPECT_FALSE(isOnTop<ClanManageLayer>());
  EXPECT_EQ(onServer("club.clan.joinLevel").asInt(), 64);
}

TEST_F(ClanWalk, SettingsThatWereNotLoadedAreNotOverwritten) {
  walkIn("club.clan.joinType, club.clan.joinLevel = 1, 80");
  press("btn_chakan");
  // The settings do not arrive at first. Saving sends the notice, the join type and the level
  // together, so a save at this point would put defaults in place of 1 and 80; the button must
  // stay off even though the notice has changed.
  net().troubleOnce("1713", Trouble::Refused);
  press("zdgl");
  press("modify");
  keyboard::type("新");
  keyboard::confirm();
  press("modify");
  EXPECT_FALSE(canTap("baocun"));
  // This leaves time for the settings to be loaded again. The loaded level then appears, while the
  // notice typed in the meantime is kept.
  step(12);
  EXPECT_EQ(text("input2"), "80");
  press("baocun");
  EXPECT_EQ(sent("1714", "corpsMessage") + sent("1714", "joinType") + "/" + sent("1714", "joinLevel"), "新1/80");
}

TEST_F(ClanWalk, ThePlayerSignsInClaimsAwardsAndRemindsTheOtherMembers) {
  // With 49 diamonds the player cannot pay for the dearer way of signing in, so more are offered.
  // After the cancel he pays 20000 coins for the other way.
  walkIn("club.diamond = 49");
  press("btn_sign");
  pressIn("sign_type3", "btn");
  EXPECT_TRUE(has("cancel")) << "diamonds are offered";
  press("cancel");
  const long long coins = user().teamInfo.getCoin();
  pressIn("sign_type2", "btn");
  EXPECT_EQ(user().teamInfo.getCoin(), coins - 20000);
  EXPECT_FALSE(has("sign_type2"));
  EXPECT_EQ(text("signed count"), "10/25");
  EXPECT_EQ(node<LoadingBar>("bar")->percent(), 50);
  EXPECT_TRUE(says("clan_sign_msg2_2"));

  press("btn_lingqu");
  // The first chest holds 20000 coins, which brings the balance back to its value before the
  // sign-in.
  EXPECT_EQ(user().teamInfo.getCoin(), coins);
  press("btn_2");
  EXPECT_EQ(sent("1979", "awardId"), "2");
  EXPECT_EQ(user().teamInfo.getTili(), onServer("club.tili").asInt());
  EXPECT_EQ(text("lab_need_num"), texts::clanNew("clan_sign_needNum", 2));
  press("btn_lingqu");
  EXPECT_TRUE(says("clan_sign_tip1"));
  // The third chest is out of reach: the tip comes from the client, and the count stays at the two
  // claims that were made.
  EXPECT_EQ(net().count("1979"), 2);
  press("btn_call");
  EXPECT_FALSE(canTap("btn_call"));
}

TEST_F(ClanWalk, APlayerWhoChangesHisClanSignsInAndOpensEachChestOnceADay) {
  walkIn(kWithoutClan);
  // Asks the server, not the screen, how many chests have the claimed status 2.
  const auto openedChests = [this] {
    return onServer("#list(ask(1977).signCountList, function(one) return one.signStatus == 2 or nil end)");
  };
  const auto join = [this](const char* clan) {
    pressIn(clan, "btn");
    press("btn2");
    press("btn_sign");
  };
  join("clan 1");
  pressIn("sign_type2", "btn");
  for (int chest = 1; chest <= 5; ++chest) press("btn_lingqu");
  EXPECT_EQ(net().count("1979"), 5);
  // The player returns to the same clan first and then joins another. In both, the sign-in is gone
  // and the five chests count as opened, since the record of the day belongs to the club and not
  // to the clan.
  for (const char* next : {"clan 1", "clan 4"}) {
    press("btn_chakan");
    press("lkzd");
    press("ok");
    join(next);
    EXPECT_FALSE(has("sign_type2"));
    EXPECT_EQ(openedChests(), 5) << next;
  }
  setTime("2026-03-05 09:00:00");
  EXPECT_EQ(openedChests(), 0);
}

TEST_F(ClanWalk, AClubSavedByAnEarlierVersionKeepsWhatItHasDoneInItsClan) {
  // Builds the older form of the save: the record of the day lies inside the clan and clanDay is
  // absent. The chest in taken must read as claimed and the next as open, and the fragment asked
  // for must still arrive the next morning.
  playAs(Account::Veteran,
         "club.clanDay, club.clan.day = nil, {date = today(), taken = {true}, given = {}, kind = 2, asked = 10030210}");
  EXPECT_EQ(onServer("ask(1977).signCountList[1].signStatus"), 2);
  EXPECT_EQ(onServer("ask(1977).signCountList[2].signStatus"), 1);
  setTime("2026-03-05 09:00:00");
  EXPECT_EQ(onServer("ask(1980, {type = 0}).awardList[1].id"), 10030210);
}

TEST_F(ClanWalk, ThePlayerGivesAFragmentAndRequestsOne) {
  walkIn();
  press("btn_exchange");
  EXPECT_EQ(sent("1980", "type"), "0");
  pressIn("row 1", "give");
  EXPECT_EQ(sent("1982", "debrisUid") + " " + sent("1982", "debrisId"), "1-100301 10030203");
  EXPECT_NE(text("row 1").find("3/5"), std::string::npos);
  EXPECT_FALSE(node("row 1")->find<Control>("give")->isEnabled());

  // The client has its own text for code 8466 and loads the list again, which explains the second
  // 1980; the first came with the opening of the screen.
  net().answer("1982", R"({"code":8466,"msg":"x"})");
  pressIn("row 2", "give");
  EXPECT_TRUE(says("clan_exchange_tip"));
  EXPECT_EQ(net().count("1980"), 2);

  press("fqjh");
  pressIn("wish 1", "beg");
  press("ok");
  EXPECT_EQ(sent("1981", "debrisId"), "10030210");
  ASSERT_TRUE(isOnTop<ClanDebrisExchangeLayer>());
  EXPECT_EQ(sent("1980", "type"), "1");
  press("fqjh");
  EXPECT_TRUE(says("clan_publish_tip"));

  // Counted before the clock moves, so that the comparison shows exactly five more fragments.
  // Opening the screen books them, and asking again must report no award.
  const int fragments = onServer("count(10030210, 5)").asInt();
  setTime("2026-03-05 09:00:00");
  press("back");
  press("btn_exchange");
  EXPECT_TRUE(shows("x5"));
  EXPECT_EQ(onServer("count(10030210, 5)"), fragments + 5);
  EXPECT_EQ(onServer("ask(1980, {type = 0}).awardStatus"), 0) << "the fragments come once";
}

TEST_F(ClanWalk, OpeningTheExchangeBooksItsAwardsAndShowsClubNamesWithoutMarkUp) {
  walkIn();
  const int diamonds = user().teamInfo.getDiamond();
  // The name of the giving club looks like markup and holds a format specifier. It has to appear
  // letter by letter, not end the surrounding text or be filled in.
  net().answer("1980", R"({"code":200,"data":{"awardStatus":1,"awardList":[{"type":3,"id":714,"num":7}],
      "teamList":[{"type":1,"giveTeamName":"</t><c2>&%s","debrisName":"甲"}]}})");
  press("btn_exchange");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 7);
  EXPECT_TRUE(shows("</t><c2>&%s"));
}

TEST_F(ClanWalk, ContributionPaysForGoodsInTheClanStore) {
  walkIn();
  press("btn_store");
  EXPECT_EQ(sent("1569", "mallType"), "20");
  press("buy 120003");
  EXPECT_EQ(onServer("count(706)").asInt(), 9001);
  // The goods cost 150 of the 6400 contribution, and the balance on screen must follow without
  // reopening the store.
  EXPECT_EQ(text("balance"), texts::clanNew("gxstr", 6400 - 150));
}

TEST_F(ClanWalk, TheLessonOnClansEndsInTheClanSearch) {
  // Level 60 is the lowest at which the clan opens, and without a clan the way leads to the
  // search.
  goHome("club.level = 60 club.clan = {}", 29);
  ASSERT_TRUE(waitFor("here"));
  tapAt(NewbieHelper::middleOf(*node("here")));
  ASSERT_TRUE(waitFor("speech"));
  tapAt({320, 200});
  step(0.5f);
  EXPECT_TRUE(isOnTop<ClanCreateLayer>());
  EXPECT_FALSE(has("speech"));
  EXPECT_NE(user().getHelpStep(), 29);
}

}  // namespace

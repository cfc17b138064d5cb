/*
 * Holds the manager's talks with single players, a line of the team and the whole squad, and
 * checks their price, the number left and the players' condition. The fixture puts the striker
 * first in the list, so pickFirst() chooses him and at(10) reads the result. Refused, lost and
 * incomplete answers and a change of day are simulated to see that the client's counts stay right.
 * The last three tests use no screen: they check which texts are drawn and which positions belong
 * to a group.
 */
#include <set>

#include "Base/Texts.h"
#include "Scenes/Staff/Talk/StadiumPlayerListLayer.h"
#include "Scenes/Staff/Talk/TalkLines.h"
#include "tests/Scenes/Staff/Office/office_fixture.h"
#include "tests/driver/hasty.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

class Talk : public OfficeTest {
 protected:
  // Everyone is in a middling condition but the striker, who is in a poor one and thus listed first.
  void enter(const std::string& prepare = "") {
    // A higher form is a worse condition: 5 is poor, 3 is middling.
    arrive("for _, card in pairs(club.cards) do card.form = card.position == 10 and 5 or 3 end " + prepare);
    press("manager's room");
  }
  // The player is looked up at each call, so a check after a talk reads his current condition. If
  // nobody holds the position, the first player is returned.
  static PlayerInstanceVo& at(int position) {
    for (auto [id, player] : user().playerDic)
      if (player.getPosition() == position) return player;
    return *user().playerDic.first();
  }
  void pickFirst() {
    press("player");
    pressIn("player 1", "tick");
    press("queding");
  }
  void say(const char* button) {
    press(button);
    step(4);
  }
  int chatLines() { return node<ListView>("listView")->count(); }
};

TEST_F(Talk, APlayersConditionChangesAndTheChatGoesOn) {
  enter();
  const int diamonds = team().getDiamond();
  EXPECT_EQ(text("lab_leftCount"), "免费3次");
  press("btn1");
  press("player");
  press("queding");
  EXPECT_TRUE(shows(texts::manageOffice("select_player_tip")));
  pressIn("player 1", "tick");
  press("queding");
  EXPECT_EQ(text("lab_name"), at(10).getName());
  EXPECT_EQ(net().last("1815")["playerId"], std::to_string(at(10).getId()));
  EXPECT_TRUE(shows(texts::manageOffice("player_default_des")));
  press("btn1");
  EXPECT_EQ(net().last("1184")["wordsId"], "300");
  // Going back during the talk must not leave the chat. After 1.7 seconds "player" is still out of
  // reach; 3 seconds later the talk is over and the form has gone from 5 to 3.
  back();
  step(1.7f);
  EXPECT_FALSE(canTap("player"));
  step(3);
  EXPECT_EQ(at(10).getZhuangTai(), 3);
  EXPECT_EQ(node<ImageView>("img_status2")->pictureName(), "ztl_3.png");
  EXPECT_EQ(text("talks left"), "今日免费谈话：2次");
  EXPECT_EQ(chatLines(), 3);

  press("btn_talk_contiuns");
  EXPECT_FALSE(has("btn1")) << "no special line this time";
  say("btn3");
  EXPECT_EQ(net().last("1184")["wordsId"], "2");
  EXPECT_EQ(at(10).getZhuangTai(), 4);
  EXPECT_EQ(chatLines(), 5);
  EXPECT_EQ(team().getDiamond(), diamonds);
  press("back");
  EXPECT_EQ(text("lab_leftCount"), "免费1次");
  EXPECT_EQ(net().count("1183"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(Talk, PaidTalksAreConfirmedUntilNoneIsLeft) {
  // club.talks.free counts the free talks already used, so 3 leave none. The two paid talks cost
  // 10 and 15 diamonds: 100 - 10 - 15 = 75.
  enter("club.talks.free = 3 club.vip = 0 club.diamond = 100");
  EXPECT_EQ(text("lab_leftCount"), "10钻石 剩2次");
  press("btn1");
  pickFirst();
  say("btn2");
  EXPECT_EQ(text("diamonds"), "钻石：90");
  press("btn_talk_contiuns");
  EXPECT_TRUE(shows("花费15钻石"));
  press("ok");
  say("btn2");
  EXPECT_EQ(team().getDiamond(), 75);
  EXPECT_FALSE(node<Widget>("btn_talk_contiuns")->isTouchable());
  press("player");
  EXPECT_TRUE(shows(texts::manageOffice("no_count")));
  press("back");
  press("btn1");
  EXPECT_TRUE(shows(texts::manageOffice("get_count_tip1")));
}

TEST_F(Talk, AfterARefusalTheSameLinesAreOfferedAgain) {
  enter();
  press("btn1");
  net().trouble("1815", TestNet::Trouble::Refused);
  pickFirst();
  EXPECT_FALSE(has("btn2"));
  net().trouble("1815", TestNet::Trouble::None);
  // The tick has outlasted the refusal, so "queding" is enough here.
  press("player");
  press("queding");
  net().trouble("1184", TestNet::Trouble::Refused);
  say("btn2");
  EXPECT_EQ(at(10).getZhuangTai(), 5);
  EXPECT_EQ(text("talks left"), "今日免费谈话：3次");
  // This answer reports success and a price but no new condition. Neither the diamonds nor the
  // form may change then. The line sent is still 300, so the refusal before has not used it up.
  net().answer("1184", R"({"code":200,"data":{"consDiamond":10}})");
  net().trouble("1184", TestNet::Trouble::None);
  const int diamonds = team().getDiamond();
  say("btn1");
  EXPECT_EQ(net().last("1184")["wordsId"], "300");
  EXPECT_EQ(at(10).getZhuangTai(), 5);
  EXPECT_EQ(team().getDiamond(), diamonds);
  EXPECT_TRUE(canTap("btn_talk_contiuns"));
}

TEST_F(Talk, ThePriceOfTheNextTalkStaysAfterAFreeOne) {
  enter("club.talks.free = 2");
  press("btn1");
  pickFirst();
  // The 0 is the cost of this free talk and must not become the price of the next one, which stays
  // at 10.
  net().answer("1184", R"({"code":200,"data":{"consDiamond":0}})");
  say("btn2");
  press("btn_talk_contiuns");
  EXPECT_TRUE(shows("花费10钻石"));
}

TEST_F(Talk, AfterMidnightTheTalksAreFreeAgain) {
  enter("club.talks.free = 3");
  press("btn1");
  pickFirst();
  say("btn2");
  passMidnight(*this);
  press("btn_talk_contiuns");
  EXPECT_FALSE(has("cancel"));
  EXPECT_EQ(text("lab_leftCount"), "免费3次");
}

TEST_F(Talk, NoTalkIsCalledFreeAfterALostResponseToTheLastFreeOne) {
  enter("club.talks.free = 2");
  press("btn1");
  pickFirst();
  net().setSlow("1001", 300);  // the list of players opens before the club has been loaded again
  // The server has counted the talk, but the client never gets the answer. As it was the last free
  // one, the label must name a price once the club has been loaded again.
  net().troubleOnce("1184", TestNet::Trouble::Lost);
  press("btn2");
  press("player");
  step(6);
  pressIn("player 2", "tick");
  press("queding");
  step(1);
  EXPECT_EQ(text("lab_leftCount"), "10钻石 剩8次");
}

TEST_F(Talk, APlayerWhoIsChosenAroundMidnightIsTalkedTo) {
  enter();
  press("btn1");
  press("player");
  passMidnight(*this);
  pressIn("player 1", "tick");
  press("queding");
  step(2);
  EXPECT_TRUE(has("lab_name"));
}

TEST_F(Talk, TheManagerCanTalkToALineOfTheTeamAndToTheSquad) {
  // A stamina of 100 gives the label three digits, for the check below that it fits on its plate.
  enter("club.diamond = 120 for _, card in pairs(club.cards) do card.stamina = 100 end");
  press("btn2");
  press("btn3");
  EXPECT_TRUE(shows(texts::manageOffice("coachDes2_2")));
  press("btn1");
  EXPECT_EQ(net().last("1749")["type"], "4");
  EXPECT_TRUE(shows("您的鼓励"));
  EXPECT_EQ(team().getDiamond(), 90);
  EXPECT_EQ(std::pair(at(2).getOldZhuangTai(), at(2).getZhuangTai()), std::pair(3, 2));
  EXPECT_EQ(at(10).getZhuangTai(), 5);
  press("go on");
  EXPECT_TRUE(shows(at(2).getName()));
  EXPECT_LT(seen::area(*node("stamina")).width, node("stamina")->parent()->width()) << "on its plate";
  EXPECT_FALSE(shows(at(4).getName())) << "injured";
  EXPECT_FALSE(shows(at(10).getName()) || has("queding") || has("tick"));
  press("back");
  EXPECT_EQ(net().count("1183"), 1);

  press("btn3");
  // This answer names a balance of 10 but has no list of players. The client must not take over
  // the balance either, so 90 stay.
  net().answer("1185", R"({"code":200,"data":{"diamond":10}})");
  press("btn3");
  EXPECT_TRUE(shows("list error"));
  EXPECT_EQ(team().getDiamond(), 90);
  net().answer("1185", "");
  step(1);  // the page loads the number of talks left and starts again
  press("btn3");
  press("btn3");
  EXPECT_EQ(at(10).getZhuangTai(), 4);
  EXPECT_EQ(std::pair(at(0).getOldZhuangTai(), at(0).getZhuangTai()), std::pair(3, 3));
  press("back");
  press("btn2");
  EXPECT_FALSE(shows(texts::manageOffice("coachDes2_1"))) << "10 diamonds are too few";
}

TEST_F(Talk, AHastySecondTapPaysForNoTalkWithTheTeam) {
  enter();
  // The first tap on "btn3" opens the squad's page, where a button of the same name starts the
  // paid talk. A quick second tap must not reach it.
  tapHastily(*this, "btn3");  // the squad
  EXPECT_EQ(net().count("1185"), 0);
  press("back");
  press("btn2");
  tapHastily(*this, "btn3");  // the defence
  EXPECT_EQ(net().count("1749"), 0);
  press("btn3");
  EXPECT_EQ(net().count("1749"), 1);
}

TEST_F(Talk, AfterALookAtTheLineupOneStepBackLeavesTheRoom) {
  enter();
  press("btn3");
  press("zrgl");
  press("back");
  EXPECT_TRUE(has("lab_leftCount"));
  press("back");
  EXPECT_TRUE(has("department 1"));
}

TEST(TalkLines, LinesAreRepeatedOnlyAfterAllWereSaid) {
  TalkLines lines;
  // refill() in the loop header lets the second round start with all lines again. A topic with a
  // single line repeats it at once, while six draws from (2, 3) give six different lines.
  for (int round = 0; round < 2; ++round, lines.refill()) {
    EXPECT_EQ((std::set{lines.draw(400, 1), lines.draw(400, 2)}),
              (std::set<std::string>{"coach_des400_1", "coach_des400_2"}));
    EXPECT_EQ(lines.draw(400, 1), "coach_des400_1");
    std::set<std::string> said;
    for (int i = 0; i < 6; ++i) said.insert(lines.draw(2, 3));
    EXPECT_EQ(said.size(), 6u);
    EXPECT_EQ(*said.rbegin(), "coach_des2_3_6");
  }
  EXPECT_EQ(lines.draw(3, 9), "coach_des3_9_0");
}

TEST(TalkLines, RepliesAndResultsComeFromTheirOwnTexts) {
  std::set<std::string> replies, results;
  // The texts are picked at random, so many rounds are needed to see them all. With three equally
  // likely texts, the chance that 300 draws miss one is about 3 * (2/3)^300, practically zero.
  for (int i = 0; i < 300; ++i) {
    replies.insert({talkReplyKey(300, 1, 4, 4), talkReplyKey(200, 1, 4, 2), talkReplyKey(3, 2, 2, 3)});
    results.insert(groupTalkKey(TalkGroup::Defence, 2));
  }
  EXPECT_EQ(replies, (std::set<std::string>{"player_des_300_2_1", "player_des_200_1_1", "player_des_200_1_2",
                                            "player_des_3_2_3_1", "player_des_3_2_3_2", "player_des_3_2_3_3"}));
  EXPECT_EQ(results,
            (std::set<std::string>{"talkpos21", "talkpos22", "talkpos23", "talkpos24", "talkpos25", "talkposex32"}));
}

TEST(TalkGroups, TheGroupsOfATalkFollowTheFormation) {
  const struct {
    const char* formation;
    bool mustBeTen;
    // Each character stands for one position, counted from 0. The first three digits of a
    // formation are dealt out from position 2 on: "442" gives four 4s, four 2s and two 1s. "4231"
    // yields only 4 + 2 + 3 = 9 positions, so it has no groups if they must be ten. "44" has too
    // few digits for any group.
    std::string groups;  // of the positions 0 to 12
  } cases[] = {{"442", true, "--4444222211-"},
               {"352", true, "--4442222211-"},
               {"4231", true, "-------------"},
               {"4231", false, "--444422111--"},
               {"44", false, "-------------"}};
  for (const auto& one : cases) {
    std::string groups(13, '-');
    for (int position = 0; position <= 12; ++position)
      for (const int code : {1, 2, 4})
        if (isInTalkGroup(TalkGroup(code), position, one.formation, one.mustBeTen))
          groups[position] = static_cast<char>('0' + code);
    EXPECT_EQ(groups, one.groups) << one.formation;
  }
}

}  // namespace

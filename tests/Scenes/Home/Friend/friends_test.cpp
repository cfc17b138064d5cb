/*
 * Plays through the friends screen and its tabs: gifts of stamina, search and applications,
 * deleting and shielding, and messages; the last test checks how names are cut to a width. Some
 * tests use the friends and rivals of the test server, others fix the answer to a command before
 * pressing the button that sends it. Turning to another tab and back loads the list again, which
 * the tests use to bring in a new answer.
 */
#include "Base/Texts.h"
#include "Model/Home/Friend/FriendModel.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Util/Team/ServerState.h"
#include "tests/Scenes/Home/Friend/social_fixture.h"

namespace {

class Friends : public SocialWalk {
 protected:
  void openFriends() {
    openHome();
    press("more");
    step(1);
    press("FriendLayer");
  }
  // What a tap on a row does depends on x: at 200 it opens the club, at 340 it doesn't.
  void tapRowAt(const char* row, float x) {
    tapAt(node(row)->toWorld(Vec{x, 48}));
    step(0.5f);
  }
};

TEST_F(Friends, AFriendReceivesAGiftIsViewedAndPlaysAFriendly) {
  openFriends();
  EXPECT_EQ(text("friend count"), "6/50");
  const int before = onServer("club.tili").asInt();
  pressIn("club 2", "inspire");
  EXPECT_EQ(sent("1114", "friendUid"), "1-100302");
  EXPECT_EQ(user().teamInfo.getTili(), before + 2);
  EXPECT_EQ(text("gifts left"), "9");
  EXPECT_FALSE(node("club 2")->find<Control>("inspire")->isEnabled());
  // The count, the stamina and the disabled button follow the response to the gift, without
  // loading the list again.
  EXPECT_EQ(net().count("1113"), 1);

  press("inspire all");
  // Five of the six friends are left, and each gift brings 2 stamina, which makes 10. The gifts
  // left fall from 9 to 4.
  EXPECT_TRUE(shows(texts::friends("tili2", 10)));
  EXPECT_EQ(text("gifts left"), "4");

  tapRowAt("club 2", 340);
  EXPECT_EQ(net().count("1120"), 0);
  tapRowAt("club 2", 200);
  EXPECT_EQ(sent("1120", "friendUid"), "1-100302");
  press("youyi");
  EXPECT_EQ(sent("1121", "friendUid"), "1-100302");
  EXPECT_TRUE(MatchCommon::getInstance()->model());
}

TEST_F(Friends, AClubIsFoundAddedRemovedShieldedAndReleased) {
  openFriends();
  press("tjhy");
  press("find");
  EXPECT_TRUE(shows(texts::friends("inputname")));
  const std::string name = onServer("rival(20).teamName").asString();
  type("name box", name);
  press("find");
  pressIn("club 1", "apply");
  EXPECT_EQ(sent("1112", "friendUid"), "1-100320");
  EXPECT_FALSE(has("club 1"));

  press("hyml");
  // The test server accepts the application at once, so the club is already a friend and takes the
  // last row, "club 7". Deleting it leaves 6, and shielding another leaves 5.
  EXPECT_EQ(text("friend count"), "7/50");
  press("edit");
  EXPECT_FALSE(has("inspire all"));
  pressIn("club 7", "delete");
  EXPECT_FALSE(shows(name));
  pressIn("club 1", "shield");
  EXPECT_EQ(text("friend count"), "5/50");

  press("hmd");
  // The club shielded above, formerly "club 1" of the friends, is the third on this tab.
  pressIn("club 3", "release");
  EXPECT_EQ(sent("1966", "friendUid"), "1-100301");
  EXPECT_FALSE(has("club 3"));

  press("tjhy");
  EXPECT_TRUE(has("club 2")) << "others are offered once the one that was found is a friend";
}

TEST_F(Friends, AClubWhoseApplicationGotNoResponseIsNoLongerOffered) {
  openFriends();
  press("tjhy");
  const std::string first = text("club 1");
  net().troubleOnce("1682", TestNet::Trouble::Lost);
  press("apply all");
  step(2);
  EXPECT_NE(text("club 1"), first);
  type("name box", onServer("rival(20).teamName").asString());
  press("find");
  const std::string found = text("club 1");
  // The reload repeats the search instead of going back to recommendations: 1111 is sent a second
  // time and the found club stays.
  distrustServerState();
  notifications::post("screensOutdated");
  step(2);
  EXPECT_EQ(net().count("1111"), 2);
  EXPECT_EQ(text("club 1"), found);
}

TEST_F(Friends, ADeletionRemovesTheRowForWhichItWasSent) {
  openFriends();
  press("edit");
  net().hold();
  // The events are sent straight to the buttons while responses are held, so both deletions are
  // asked for before the first is answered. Just one request may go out, and its response must
  // remove the first row and not the one touched last.
  for (const char* row : {"club 1", "club 3"}) node(row)->find<Control>("delete")->send(ControlEvent::TouchUpInside);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1115"), 1);
  EXPECT_FALSE(shows(onServer("rival(1).teamName").asString()));
  EXPECT_TRUE(shows(onServer("rival(3).teamName").asString()));
}

TEST_F(Friends, RefusedGiftsChangeNothing) {
  openFriends();
  const int before = user().teamInfo.getTili();
  answerWith("1646", R"({"coin":"5"})");
  press("inspire all");
  // The server sent coins but no stamina. The gain is then shown as 0 and the player's stamina
  // stays as it was.
  EXPECT_TRUE(shows(texts::friends("tili2", 0))) << "the response has no stamina";
  refuse("1114", 4127);
  pressIn("club 1", "inspire");
  step(3);
  EXPECT_TRUE(shows("refused")) << "the message stays until the player closes it";
  EXPECT_EQ(user().teamInfo.getTili(), before);
  EXPECT_EQ(text("gifts left"), "10");
}

TEST_F(Friends, TheGiftsLeftFollowTheResponseAndAMissingListKeepsTheRows) {
  openFriends();
  // There are ten gifts: 9 given leave 1, and 10 leave 0. With 12 the difference would be
  // negative, but 0 is shown and the button is disabled.
  for (const auto& [given, left] : {std::pair{9, 1}, {10, 0}, {12, 0}}) {
    answerWith("1113", formatted(R"({"inspireCount":%d,"friendList":[{"uid":"a"}]})", given));
    press("hmd");
    press("hyml");
    EXPECT_EQ(text("gifts left"), std::to_string(left));
    EXPECT_EQ(node<Control>("inspire all")->isEnabled(), left > 0);
  }
  // Without a friend list in the response the screen reports an error and keeps the rows it had.
  answerWith("1113", R"({"inspireCount":1})");
  press("hmd");
  press("hyml");
  EXPECT_TRUE(shows("list error"));
  EXPECT_TRUE(has("club 1"));
}

TEST_F(Friends, ApplyingToAllSkipsClubsThatAreFriends) {
  openFriends();
  answerWith("1110", R"({"teamList":[{"uid":"r","status":1}]})");
  answerWith("1682", "{}");
  press("tjhy");
  EXPECT_TRUE(has("apply")) << "a recommendation has no status";
  type("name box", "一支名字很长很长也要整个找到的球队0123456789");
  // The three digits are the statuses of "a", "b" and "c", where 1 marks a friend. So "001"
  // applies to "a#b" and "101" to "b"; with "111" nobody is left, no request goes out and a
  // message says so.
  for (const auto& [statuses, uids] : {std::pair{"001", "a#b"}, {"101", "b"}, {"111", ""}}) {
    answerWith("1111",
               formatted(R"({"teamList":[{"uid":"a","status":%c},{"uid":"b","status":%c},{"uid":"c","status":%c}]})",
                         statuses[0], statuses[1], statuses[2]));
    net().forget();
    press("find");
    press("apply all");
    EXPECT_EQ(sent("1111", "name"), "一支名字很长很长也要整个找到的球队0123456789");
    EXPECT_EQ(sent("1682", "friendUid"), uids);
    // New recommendations are loaded after an application, but not if none was sent.
    EXPECT_EQ(net().count("1110"), *uids ? 1 : 0);
    EXPECT_EQ(shows(texts::friends("already_friend")), !*uids);
  }
}

TEST_F(Friends, AMessageStaysTypedUntilItIsSent) {
  openFriends();
  pressIn("club 1", "send");
  press("send message");
  EXPECT_TRUE(shows(texts::friends("sendMsgTip1")));
  press("message area");
  // The tag and the %s must come through as plain characters, and the spaces at both ends are sent
  // as typed.
  keyboard::type(" 今晚<b>%s ");
  EXPECT_TRUE(shows("今晚<b>%s"));
  keyboard::confirm();
  // After the refusal the text is still there: the second press sends it without typing it again.
  refuse("1299", 500);
  press("send message");
  net().answer("1299", "");
  press("send message");
  EXPECT_EQ(sent("1299", "desc"), " 今晚<b>%s ");
  EXPECT_EQ(sent("1299", "friendUid"), "1-100301");
  EXPECT_FALSE(has("send message"));
}

TEST_F(Friends, NamesAreCutToOneLine) {
  EXPECT_EQ(oneLine("a\nb", 20, 200), "a b");
  const std::string cut = oneLine(std::string(5000, 'W'), 20, 200);
  EXPECT_TRUE(cut.ends_with("W…"));
  EXPECT_LE(measureText(cut, 20).width, 200);
  // One more letter would be too wide, so the cut text is as long as the width allows.
  EXPECT_GT(measureText("W" + cut, 20).width, 200);
}

}  // namespace

/*
 * Plays the room of the anchors against the test server and checks the requests, the pictures and
 * texts on screen, and what the server keeps. Each walk enters with a Lua script that prepares the
 * club, then presses, drags or turns pages. Command 1832 loads the room of an anchor, 1833 praises
 * her, 1834 sends a line of chat and 1836 gives a gift. Several tests replace, delay or hold back
 * the answer to 1832, because the shown page and the anchor that the buttons act on must agree at
 * all times.
 */
#include "Base/Texts.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorPanel.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorRankLayer.h"
#include "engine/base/json.h"
#include "tests/Scenes/Countries/Shared/season_fixture.h"
#include "tests/driver/night.h"

namespace {

struct AnchorWalk : SeasonWalk {
  void enter(const std::string& prepare) { enterEvent("btn4", prepare); }
  // Reads the picture of the page that is current in the view, so it tells what the player sees
  // and not which anchor was last requested.
  std::string shownAnchor() {
    const int page = node<WorldCupAnchorPanel>("anchors")->find<PageView>("pages")->current();
    return node<WorldCupAnchorPanel>("anchors")
        ->find<PageView>("pages")
        ->page(page)
        ->find<ImageView>("anchor")
        ->pictureName();
  }
  // The step after the drag gives the page time to settle, and also to turn back if the switch is
  // refused.
  void turnPage() {
    dragAt({500, 500}, {-400, 0}, 0.2f);
    step(1);
  }
};

TEST_F(AnchorWalk, AnAnchorIsPraisedTalkedToAndGivenGifts) {
  // The bag lacks the first gift and holds one of the second. The diamonds pay for the fourth
  // gift, which costs 100, and then once for the third.
  enter("club.bag[1041] = nil club.bag[1042] = 1 club.diamond = 130");
  press("praise");
  EXPECT_EQ(sent("1833", "id"), "1");
  EXPECT_EQ(text("praises"), "329");
  EXPECT_TRUE(has("words"));
  step(3);
  EXPECT_FALSE(has("words"));
  type("chat text", "加油");
  // The first attempt fails and must keep the typed line, so that a second press sends the same
  // text.
  net().troubleOnce("1834", TestNet::Trouble::NoConnection);
  press("send");
  press("send");  // the line is still there
  EXPECT_EQ(sent("1834", "chatDesc"), "加油");
  EXPECT_TRUE(shows(user().teamInfo.getTeamName() + ":加油"));

  press("songliwu");
  EXPECT_FALSE(has("praise") || has("send"));
  press("gift 1");
  EXPECT_EQ(net().count("1836"), 0) << "without such a gift the player sees where to get it";
  back();
  press("gift 2");
  EXPECT_EQ(sent("1836", "giftId"), "2");
  press("gift 4");
  press("cancel");
  EXPECT_EQ(net().count("1836"), 1);
  press("gift 4");
  // This choice stops the question for the other gifts too, which is why gift 3 is sent at once
  // below.
  press("not today");
  press("ok");
  EXPECT_EQ(sent("1836", "giftId"), "4");
  EXPECT_EQ(text("diamonds"), texts::worldcup2018("wc_diamond2", 30));
  picture("anchor-gifts.png");
  press("gift 3");
  EXPECT_EQ(sent("1836", "giftId"), "3") << "without a question";
  press("gift 3");
  EXPECT_EQ(net().count("1836"), 3) << "the diamonds do not suffice";
  press("cancel");
  press("close");
  press("bag");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_FALSE(node("bag")->parent()->find<ImageView>("bag")->isTouchable());
  EXPECT_EQ(text("bags"), "0");
  press("ranks");
  step(0.5f);
  EXPECT_EQ(text("own score"), texts::worldcup2018("score1", 730));
  press("back");
  press("back");
  EXPECT_TRUE(has("btn4"));
  expectSameAfterNewLogin(*this);
}

TEST_F(AnchorWalk, TheFirstChatHasNoClubThatAPlayerCanChoose) {
  playAs(Account::Newcomer);
  EXPECT_EQ(onServer("#club.anchors.chat"), 3);
  // Counts the chat lines whose club name is found in the table of names; none of the three may
  // be.
  EXPECT_EQ(onServer("#list(club.anchors.chat, function(line) return row('common_team_club', {name = line[1]}) end)"),
            0);
}

TEST_F(AnchorWalk, EachMorningBringsANewClubSomeGifts) {
  playAs(Account::Newcomer);
  setTime("2026-03-05 10:00:00");
  EXPECT_EQ(compactJson(onServer("list(ask(1832, {id = 1}).giftList, function(gift) return gift.giftNum end)")),
            "[3,1,0,0]");
}

TEST_F(AnchorWalk, ThePageTurnsBackIfTheSwitchToAnotherAnchorIsRefused) {
  enter("");
  turnPage();
  EXPECT_EQ(sent("1832", "id"), "2");
  EXPECT_EQ(shownAnchor(), "wc_anchor_girl2_1_1.jpg");
  press("praise");
  EXPECT_EQ(sent("1833", "id"), "2");
  net().answer("1832", R"({"code":500,"msg":"她还没有上线"})");
  const int requestsBefore = net().count("1832");
  turnPage();
  EXPECT_TRUE(shows("她还没有上线"));
  EXPECT_EQ(net().count("1832"), requestsBefore + 1) << "the page that turns back sends no request";
  EXPECT_EQ(shownAnchor(), "wc_anchor_girl2_1_1.jpg");
  // This refusal of a praise makes the screen load the room again, the second request after the
  // count was taken.
  net().answer("1833", R"({"code":9404,"msg":"变了"})");
  net().answer("1832", "");
  press("praise");
  EXPECT_EQ(net().count("1832"), requestsBefore + 2) << "the room is loaded again";
}

TEST_F(AnchorWalk, AfterTwoQuickTurnsTheShownAnchorIsTheRequestedOne) {
  enter("");
  net().hold();
  // The second turn happens while the answer to the first is held back. It must not stay, or the
  // player would see one anchor and praise another.
  turnPage();
  turnPage();
  net().release();
  step(0.2f);
  EXPECT_EQ(shownAnchor(), "wc_anchor_girl2_1_1.jpg");
  press("praise");
  EXPECT_EQ(sent("1833", "id"), "2");
}

TEST_F(AnchorWalk, ASlowResponseForAnAnchorBlocksNoOtherButton) {
  enter("");
  net().setSlow("1832", 6000);
  turnPage();
  // The delay is lifted once the turn has sent its request, so it applies to that one alone.
  net().setSlow("1832", 0);
  press("praise");
  press("praise");
  EXPECT_EQ(sent("1833", "id"), "2");
  net().setSlow("1832", 6000);
  turnPage();
  press("back");
  EXPECT_TRUE(has("btn4"));
}

TEST_F(AnchorWalk, APullOfTheCordHidesTheAnchors) {
  enter("");
  drag("pictures", {0, -50});
  // A pull of 50 is too short and leaves the picture as it was; 70 is enough.
  EXPECT_EQ(shownAnchor(), "wc_anchor_girl1_1_1.jpg");
  drag("pictures", {0, -70});
  EXPECT_EQ(shownAnchor(), "wc_anchor_girl_default.jpg");
  onServer("club.anchors.status = 2");
  // Going to the ranking and back makes the screen load the changed status.
  press("ranks");
  press("back");
  EXPECT_FALSE(has("anchors"));
  EXPECT_EQ(node("settled 3")->find<Button>("anchor")->isTouchable(), true);
  drag("pictures", {0, -70});
  picture("anchors-settled.png");
  pressIn("settled 3", "anchor");
  step(0.2f);
  // The third place belongs to anchor 4, so the request must carry her id and not the place.
  EXPECT_EQ(sent("1835", "id"), "4");
}

TEST_F(AnchorWalk, ACrownStandsBeforeTheBestSupporterHoweverLongHisName) {
  net().nameAll("星河万里洛阳城南牡丹园足球俱乐部");
  enter("club.anchors.status = 2");
  Node* best = node("settled 1");
  const Rect name = seen::area(*best->find("club")), crown = seen::area(*best->find("mark"));
  EXPECT_NEAR(crown.x + crown.width, name.x, 1);
  EXPECT_GT(crown.x, seen::area(*best->find("anchor")).x);
}

TEST_F(AnchorWalk, TheStripShowsTheCrestsOfTheFirstFour) {
  Dictionary<WorldCupAnchorRankVo> ranks;
  // Places count from 0, so 4 is the fifth and has no room in the strip. Places 2 and 3 have no
  // entry and show the default crest.
  for (const int place : {0, 1, 4}) ranks.need(place).setTeamIcon(place + 1);
  auto* strip = show(make<Layer>())->add(make<WorldCupAnchorRankEnterPanel>());
  strip->updateInfo(ranks);
  std::vector<std::string> crests;
  for (Widget* icon : strip->find<Widget>("icons")->widgets()) crests.push_back(as<ImageView>(icon)->pictureName());
  ASSERT_EQ(crests.size(), 4u);
  EXPECT_NE(crests[0], crests[1]);
  EXPECT_NE(crests[1], "wc_anchor_rank_icon0.png");
  EXPECT_EQ(crests[2] + crests[3], "wc_anchor_rank_icon0.pngwc_anchor_rank_icon0.png");
}

TEST_F(AnchorWalk, TheRoomIsLoadedOnceWhenItsTimeIsOverAndThenFromTimeToTime) {
  enter("");
  startClock();
  answerWith(1832, R"({"activityStatus":1,"countDown":2,"anchorList":[{"anchorId":3,"type":1}]})");
  press("ranks");
  press("back");
  // The room was loaded with a countdown of 2; from here on the server answers 0. If a countdown
  // of zero led to a load by itself, each answer would cause the next request. Six seconds must
  // bring one request, and fourteen seconds two.
  answerWith(1832, R"({"activityStatus":1,"countDown":0,"anchorList":[{"anchorId":3,"type":1}]})");
  const int requestsBefore = net().count("1832");
  for (int second = 0; second < 6; ++second) step(1);
  EXPECT_EQ(net().count("1832"), requestsBefore + 1);
  for (int second = 0; second < 8; ++second) step(1);
  EXPECT_EQ(net().count("1832"), requestsBefore + 2);
}

}  // namespace

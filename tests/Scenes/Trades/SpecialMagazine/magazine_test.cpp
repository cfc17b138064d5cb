/*
 * Tests the magazine activity: a cover player is chosen, interviews raise his popularity, and a
 * ranked club may write a cover text. Most tests work the panel by node name. The ranking test
 * talks to the server alone and moves its clock through the stages of the activity. The last one
 * checks the path of the highlight on the interview wheel.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Trades/SpecialMagazine/InterviewWheel.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct Magazine : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("SpecialMagazineLayer");
    step(1);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Magazine, InterviewsRaiseThePopularityOfTheCoverPlayer) {
  enter("club.diamond = 800");
  press("btn1");
  EXPECT_TRUE(shows(texts::activity("sm_tip")));
  press("img_card_bg");
  press("tick");
  press("queding");
  step(1);
  EXPECT_EQ(net().count("2131"), 1);
  // Choosing the cover must not load the panel again, so 2126 was requested just once, when it
  // opened.
  EXPECT_EQ(net().count("2126"), 1) << "the panel keeps its content";
  press("btn1");
  // The diamonds are booked with the response, before the animation has ended.
  EXPECT_EQ(diamonds(), onServer("club.diamond").asInt());
  tapAt({320, 500});  // ends the animation at once
  step(0.5f);
  press("ok");
  EXPECT_EQ(net().count("2126"), 2);
  press("btn2");
  ASSERT_TRUE(waitFor("ok"));
  step(1);
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getSpecialMaganizeStatus(), 1);
  EXPECT_EQ(text("lab_zmd2"), "230");
  const long long before = diamonds();
  press("gift1");
  press("ok");
  EXPECT_EQ(diamonds(), before + 30);
  // The third interview cannot be paid for and must not reach the server, so the count stays at
  // the two before.
  press("btn2");
  EXPECT_EQ(net().count("2127"), 2) << "the money is short";
  expectSameAfterNewLogin(*this);
}

TEST_F(Magazine, AnInterviewThatWasLeftBlocksNoTouchesAndIsShownLater) {
  enter("club.magazine.cover = find(club.cards, {position = 10}).playerId");
  const long long before = diamonds();
  answerWith(2127, R"({"lastAwardId":3,"propList":[{"type":3,"id":714,"num":7}]})");
  press("btn1");
  EXPECT_EQ(diamonds(), before + 7);
  Node* panel = node("btn1");
  while (!as<HubPage>(panel)) panel = panel->parent();
  // The reference keeps the panel alive while it is off the hub. Without it, remove() could
  // destroy the node that is added again below.
  const Ref<Node> kept(panel);
  Node* hub = panel->parent();
  panel->remove();
  step(4);
  EXPECT_TRUE(canTap("activityicon 1044"));
  hub->add(kept);
  step(1);
  press("ok");
  EXPECT_TRUE(canTap("btn1"));
}

TEST_F(Magazine, ARankedClubCanWriteItsCoverTextOnce) {
  enter("club.magazine.out, club.magazine.popularity = true, {[find(club.cards, {position = 10}).playerId] = 2210}");
  press("edit");
  std::string tooLong;
  // These 51 characters take 153 bytes in UTF-8. The text is turned down before any request.
  for (int i = 0; i < 51; ++i) tooLong += "好";
  type("cover text", tooLong);
  press("ok");
  EXPECT_TRUE(shows(texts::activity("sm_edit_tip")));
  EXPECT_EQ(net().count("2130"), 0);
  // Markup and a format directive have to appear as typed, neither interpreted nor filled in.
  type("cover text", "<b>100%d");
  net().trouble("2130", TestNet::Trouble::Refused);
  // After a refusal the field stays open with its text, so the next ok sends it without typing.
  press("ok");
  EXPECT_TRUE(has("cover text"));
  net().trouble("2130", TestNet::Trouble::None);
  press("ok");
  EXPECT_EQ(sent("2130", "rank"), "2");
  EXPECT_FALSE(has("cover text"));
  EXPECT_EQ(text("text 2"), "<b>100%d");
  press("edit");
  EXPECT_FALSE(has("cover text"));
}

TEST_F(Magazine, PopularPlayersAreRankedAndTheirClubsRewardedByMail) {
  // Asks the server anew at each call, so the answers follow the clock set in between.
  const auto info = [this](const char* member) { return onServer(formatted("ask(2126).%s", member)); };
  // Chooses a cover, then pays for eleven rounds of ten interviews, 110 in all, and claims a gift.
  // This lifts the club to second place in the list.
  onServer(R"((function()
    ask(2131, {playerId = find(club.cards, {position = 10}).playerId})
    club.diamond = 9000
    for _ = 1, 11 do ask(2127, {type = 10}) end
    ask(2128, {packageId = 1})
  end)())");
  EXPECT_EQ(info("descRankList[2].name"), onServer("club.teamName"));
  setTime("2026-03-06 23:00:00");
  // From 23:00 to midnight there are 3600 seconds. The next morning the status is 2 and the cover
  // text may be written.
  EXPECT_EQ(info("countDown"), 3600);
  EXPECT_EQ(info("status"), 1);
  setTime("2026-03-07 09:00:00");
  EXPECT_EQ(info("status"), 2);
  EXPECT_EQ(info("rankList[2].uid"), onServer("club.uid"));
  EXPECT_EQ(info("editStatus"), 1);
  setTime("2026-03-10 09:00:00");
  EXPECT_EQ(compactJson(onServer("list(club.mailGoods[2129], function(one) return one.id .. '-' .. one.num end)")),
            R"(["714-800","701-7","717-20","742-5","701-2","992-1","714-200"])");
  // The number of interviews is back at 0 once the rewards have been mailed.
  EXPECT_EQ(info("interviewNum"), 0);
}

TEST(InterviewWheelRules, TheHighlightRunsAtLeastOneRound) {
  // The wheel has 12 fields and the way leaves out the starting one. The moves are 12 plus the
  // distance forward, where the same field counts as 12: 4 to 4 takes 24, 11 to 0 takes 13, and 5
  // to 4 takes 12 + 11 = 23.
  const struct {
    int from, to;
    size_t moves;
  } cases[] = {{4, 4, 24}, {0, 1, 13}, {11, 0, 13}, {0, 11, 23}, {5, 4, 23}};
  for (const auto& [from, to, moves] : cases) {
    const std::vector<int> way = InterviewWheel::wayOf(from, to);
    EXPECT_EQ(way.size(), moves) << from << " to " << to;
    EXPECT_EQ(way.front(), (from + 1) % 12);
    EXPECT_EQ(way.back(), to);
  }
}

}  // namespace

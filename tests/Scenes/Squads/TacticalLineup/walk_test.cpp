/*
 * Plays the campaign through its screens, from recruiting footballers and arranging the lineup to
 * the weekly stages and the store. enter() prepares the club on the test server with a piece of
 * script and walks from the home screen to the campaign, and openLineup() goes on to the editor.
 * The tests then press and drag as a player would, and compare what is shown, what was sent and
 * what the server holds.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class CampaignWalk : public SquadTest<> {
 protected:
  CampaignWalk() : SquadTest(Account::Veteran) {}
  // The script runs as part of the login, so the game already loads the club as changed. It begins
  // with stage 0, the one in which players can be recruited.
  void enter(const std::string& prepare = "") {
    playAs(Account::Veteran, "club.campaign.stage = 0 " + prepare);
    showHome();
    press("match001");
    scrollTo("ta001", "modes");
    press("ta001");
  }
  void openLineup() {
    press("zr");
    // A failed ASSERT leaves only this helper, not the test that called it.
    ASSERT_TRUE(as<TacticalLineupLayer>(editor()));
  }
  static HonourUserData& team() { return *HonourUserData::getInstance(); }
  // Needs a player at that position, since the result of at() is dereferenced at once.
  static PlayerInstanceVo& at(int position) { return *team().lineup().at(position); }
};

TEST_F(CampaignWalk, ThePlayerRecruitsElevenFootballersWithTheirStylesOfPlay) {
  // Ten footballers remain. Calling one back gives 9/23, and the two recruitments that follow lead
  // to 11/23.
  enter("for n = 11, 16 do club.campaign.players[n] = nil end");
  press("zr");
  EXPECT_TRUE(shows(texts::tacticalAdvance("recruit_tip1")));
  scrollTo("陈啸天", "recruits");
  press("陈啸天");
  press("call back");
  EXPECT_TRUE(shows("9/23"));
  // Goes to another player and back, so that anything left over from the first display would make
  // the text appear twice.
  press("老船长");
  press("陈啸天");
  const std::vector<std::string> shown = texts();
  EXPECT_EQ(std::ranges::count(shown, "抢点本能"), 1) << "nothing stays of the player who was shown before";
  press("select");
  press("box2");
  press("confirm");
  EXPECT_EQ(net().count("2174"), 0) << "the style of play is only sent with the recruitment";
  press("recruit");
  // The style chosen with box2 goes out together with the recruitment, as type 2.
  EXPECT_EQ(sent("2174", "playerType"), "2");
  EXPECT_TRUE(shows("10/23"));
  press("recruit");
  EXPECT_TRUE(shows("11/23"));

  openLineup();
  EXPECT_EQ(team().playerDic.count(), 11);
  // Asks the server too, since the game's own list would look right even if the style had not been
  // stored.
  EXPECT_EQ(onServer("find(club.campaign.players, {playerId = 10030110}).type").asInt(), 2);
  press("back");
  EXPECT_TRUE(shows("11/23"));
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignWalk, TheSavedLineupAndItsBuffsAreLoadedAgain) {
  enter();
  openLineup();
  // Ids and rating are noted before the drag, because afterwards at() returns other players for
  // the same positions.
  const long long keeper = at(1).getId(), forward = at(10).getId();
  const int rating = at(10).getZonghe();
  dragCard(1, 10);
  // Leaves the editor without saving. Opening it again with "zr" loads the lineup anew, which is
  // the second of the two loads counted below.
  press("zsb");
  press("cancel");
  EXPECT_TRUE(shows("高位逼抢"));
  press("zr");
  EXPECT_EQ(at(1).getId(), keeper) << "the unsaved change is gone";

  dragCard(1, 10);
  press("save lineup");
  EXPECT_TRUE(shows(texts::lineup("saveOk2")));
  EXPECT_EQ(net().count("2176"), 2) << "a save brings no second load";
  EXPECT_EQ(at(1).getId(), forward);
  EXPECT_LT(at(1).getZonghe(), rating) << "a forward is worse as a goalkeeper";
  press("back");
  // Empties the team in memory, so that the reopened editor can only show what the server has
  // saved.
  team().purgeSelf();
  openLineup();
  EXPECT_EQ(at(10).getId(), keeper);
  // Changes only the server. The power noted on the next line is still the old one, and it rises
  // once the pages have been switched.
  onServer("club.campaign.buffs[8] = 40");
  const int power = at(9).getZhanLi();
  press("md");
  press("zr");
  EXPECT_GT(at(9).getZhanLi(), power);
  expectSameAfterNewLogin(*this);
}

TEST_F(CampaignWalk, PlayersAreSwappedTakenOffAndPutBackInTheList) {
  enter();
  openLineup();
  press("md");
  const std::string substitute = at(12).getName(), starter = at(11).getName();
  const long long id = at(12).getId(), other = at(11).getId();
  tap(rowOf(substitute));
  pressIn(rowOf(starter), "swap");
  EXPECT_EQ(sent("2179", "playerA"), std::to_string(other)) << "the player whose button was tapped comes first";
  // The substitute is the second player, and his position in the request is the one he had before
  // the swap.
  EXPECT_EQ(sent("2179", "positionB"), "12");
  EXPECT_EQ(at(11).getId(), id);
  tap(rowOf(starter));
  // The starter went to position 12 with the swap, so it is 12 that becomes free. Without a place
  // in the lineup his shirt number is -1.
  pressIn(rowOf(starter), "off");
  EXPECT_FALSE(team().lineup().has(12));
  EXPECT_EQ(team().playerDic.at(other)->getNumber(), -1);

  tap(rowOf(starter));
  // The empty place has no name to press, so its point is worked out from the row of the bench's
  // heading.
  const Vec place = rowOf(texts::lineup("tibulist"))->toWorld(Vec{570, 45});
  tapAt(place);
  step(0.5f);
  // An empty place is sent as player 0.
  EXPECT_EQ(sent("2179", "playerA"), "0");
  EXPECT_EQ(at(12).getId(), other);
  EXPECT_EQ(at(12).getNumber(), 17) << "the first free shirt";
  pressIn(rowOf(starter), "view");
  EXPECT_TRUE(shows(starter));
}

TEST_F(CampaignWalk, AStyleOfPlayCanBeGivenToThreePlayersAtMost) {
  // Style 1 is already held by four players, so it is past the limit of three before the test
  // begins.
  enter("for n = 1, 4 do club.campaign.players[n].type = 1 end");
  scrollTo("罗西奥", "recruits");
  press("罗西奥");
  press("select");
  // No style is ticked yet, which brings a different message from the one for a style that is used
  // up.
  press("confirm");
  EXPECT_TRUE(shows(texts::tacticalAdvance("recruit_tip4")));
  press("box1");
  press("confirm");
  EXPECT_TRUE(shows(texts::tacticalAdvance("recruit_tip8")));
  EXPECT_EQ(net().count("2174"), 0);
}

TEST_F(CampaignWalk, TheOpenRecruitmentShowsTheStartOfTheCampaign) {
  // Takes the server's true answer to 2173 and replaces only the stage and the countdown, so the
  // rest of the data stays consistent with the club. The result is what the next requests receive.
  const auto answerStage = [this](int stage, int seconds) {
    answerWith(2173, onServer(formatted("(function(data) data.stage, data.countDown = %d, %d return data end)"
                                        "(ask(2173, {}))",
                                        stage, seconds))
                         .toStyledString());
  };
  enter();
  press("back");
  answerStage(0, 5);
  press("ta001");
  scrollTo("陈啸天", "recruits");
  press("陈啸天");
  // This answer has to be set before the five seconds run out, because the game asks again when
  // the countdown ends.
  answerStage(1, 86400);
  const int requestsBefore = net().count("2173");
  SchedulerUtil::getInstance()->start();
  step(20);
  // Twenty seconds are well past the end of the countdown, yet only one request may follow: the
  // new countdown lasts a day.
  EXPECT_EQ(net().count("2173"), requestsBefore + 1);
  EXPECT_TRUE(has("call back")) << "the player is still chosen";
  press("battle");
  EXPECT_TRUE(shows(texts::tacticalAdvance("recruit_tip6")));
}

TEST_F(CampaignWalk, EachSaturdayBringsTheNextStageAndThenANewCampaign) {
  const auto stage = [this] { return onServer("ask(1026).tacticalMatchStage").asInt(); };
  playAs(Account::Veteran,
         "club.campaign.buffs[52] = 1 club.maps.first.here, club.maps.second.here = 9, 113 "
         "club.maps.second.beaten[159] = true");
  // The 7th, 14th and 21st are Saturdays. The stage goes from 1 to 2, starts again at 0 with a new
  // campaign and moves on to 1, while on the 13th it is still 2. The current point changes only
  // with the new campaign.
  for (const auto& [day, reached] : {std::pair(6, 1), {7, 2}, {13, 2}, {14, 0}, {21, 1}}) {
    setTime(formatted("2026-03-%02d 10:00:00", day));
    EXPECT_EQ(stage(), reached) << day;
    EXPECT_EQ(onServer("ask(2194).curPointId"), day < 14 ? 113 : 128) << day;
  }
  EXPECT_TRUE(onServer("club.campaign.buffs[52] == nil").asBool()) << "tactics last until the end of their campaign";
  EXPECT_EQ(compactJson(onServer("list(club.mailGoods[2195], function(won) return won.num end)")), "[50,500]")
      << "a stronghold that was beaten";

  // Starts over with a club that has recruited nobody. The first Saturday passes without effect,
  // and the next one counts because eleven players were recruited in between.
  setTime("2026-03-04 10:00:00");
  playAs(Account::Newcomer);
  EXPECT_EQ(stage(), 0);
  setTime("2026-03-07 10:00:00");
  EXPECT_EQ(stage(), 0) << "nobody has been recruited";
  onServer("for n = 1, 11 do ask(2174, {playerId = 10030100 + n, playerType = 1}) end");
  setTime("2026-03-14 10:00:00");
  EXPECT_EQ(stage(), 1);
}

TEST_F(CampaignWalk, TheScoreOfTheCampaignPaysForGoods) {
  playAs(Account::Veteran, "club.bag[1133] = 500");
  showHome();
  openScreen("TacticalStoreLayer");
  step(1);
  press("buy 124005");
  // The purchase costs 100 of the 500 points.
  EXPECT_EQ(text("balance"), "征程积分：400");
  expectSameAfterNewLogin(*this);
}

}  // namespace

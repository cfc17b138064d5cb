/*
 * Plays both stages of building the nation's squad: members recommend players by slot, then the
 * manager selects by line. The step and role set on the server through Lua decide which of the two
 * is open, and the tests check the hints shown when one is closed. Players are ticked by name in
 * the list "picks" and confirmed with "queding", after which requests and NationUserData are
 * compared. The last test checks the suitability rule without a screen.
 */
#include "Model/Squads/NationRecruit/NationRecruitModel.h"
#include "Scenes/Squads/NationRecruit/NationPickLists.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "engine/ui/rows.h"
#include "tests/Scenes/Squads/NationLineup/nation_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class NationRecruitWalk : public NationWalk {
 protected:
  // Goes back to the top first, because the search scrolls in one direction and would miss rows
  // above the current place. Pressing toggles the tick, so the same call also removes a player.
  void tickRow(const std::string& name, Here here = Here::current()) {
    node<RowList>("picks")->scrollToTop();
    step();
    scrollTo(name, "picks", {0, 1}, here);
    press(node(name, 1, here)->parent()->find("tick"), here);
  }
  // Returns the first match or an empty name. Ask before changing the squad, as membership is part
  // of the condition.
  std::string candidate(int type, bool inSquad) {
    for (auto [place, one] : nation().playerNationDic)
      if (one.getPlayerType() == type && one.inSquad() == inSquad) return one.playerInstanceVo.getName();
    return "";
  }
  static size_t selected() { return nation().selectedPlayers().size(); }
};

TEST_F(NationRecruitWalk, AResponseWithoutTheCommittedCardsKeepsThem) {
  ClanUserData::getInstance()->corpsTypeDic.set("7", make<Box<int>>(1));
  // The answer has no list of committed cards at all, which must not be read as an empty one.
  answerWith(1906, "{}");
  const auto model = make<NationRecruitModel>();
  model->recommendPlayer(1, 7, {});
  step(0.1f);
  EXPECT_TRUE(ClanUserData::getInstance()->corpsTypeDic.has("7"));
}

TEST_F(NationRecruitWalk, TheManagerSelectsPlayersFromTheRecommendedOnes) {
  enter();
  const std::string newcomer = candidate(1, false), dropped = candidate(8, true);
  pressIn("line1", "choose");
  tickRow(newcomer);
  press("queding");
  EXPECT_EQ(sent("1907", "type"), "1");
  EXPECT_TRUE(shows(said("lineupTip6")));
  EXPECT_EQ(selected(), 19u);

  pressIn("line8", "choose");
  tickRow(dropped);
  press("queding");
  EXPECT_EQ(selected(), 18u);
  press("zr");
  std::vector<std::string> names;
  for (const Placed& placed : pitch().arrangement()) names.push_back(placed.player->getName());
  EXPECT_EQ(std::ranges::count(names, newcomer), 1);
  EXPECT_EQ(std::ranges::count(names, dropped), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(NationRecruitWalk, AMemberRecommendsAPlayerAndWithdrawsHim) {
  enter("own.role = 2 own.step = 1");
  EXPECT_FALSE(has("选择"));
  press("slot2");
  const std::string name = "沈岳川";
  tickRow(name);
  press("queding");
  EXPECT_EQ(sent("1906", "type"), "2");
  EXPECT_TRUE(shows(said("lineupTip6")));
  EXPECT_TRUE(text("slot2").ends_with(name));

  press("slot2");
  // The list opens with the current recommendation ticked, so confirming it unchanged sends
  // nothing. Taking the tick away sends playerId 0, which withdraws the player.
  press("queding");
  EXPECT_EQ(net().count("1906"), 1) << "no other player was chosen";
  press("slot2");
  tickRow(name);
  press("queding");
  EXPECT_EQ(sent("1906", "playerId"), "0");
  EXPECT_TRUE(shows(said("lineupTip7")));
  press("tongbu");
  EXPECT_EQ(net().count("1912"), 1);
}

TEST_F(NationRecruitWalk, ARecommendationIsShownEvenIfItsResponseWasLost) {
  enter("own.role = 2 own.step = 1");
  press("slot2");
  tickRow("沈岳川");
  net().troubleOnce("1906", TestNet::Trouble::Lost);
  press("queding");
  // Runs on long enough for the loss to be dealt with; the slot must then show the recommendation
  // although its answer never came.
  step(10);
  EXPECT_TRUE(text("slot2").ends_with("沈岳川"));
}

TEST_F(NationRecruitWalk, TheSelectionOpensOnAnOpenPageWhenItsTimeComes) {
  enter("own.step = 1");
  onServer(formatted("local own = %s own.step = 2", kOwn));
  // Moves the client's clock on by a day (86400 seconds) after the server has changed the step.
  // The page stays open throughout and must allow the selection without being entered again.
  SchedulerUtil::getInstance()->serverTime += 86400;
  step(4);
  pressIn("line1", "choose");
  EXPECT_TRUE(has("picks"));
}

TEST_F(NationRecruitWalk, RecommendingAndSelectingAreClosedOutsideTheirDates) {
  // In the default state selecting is open and recommending is closed; step 1 turns this round.
  // Role 3 may not recommend even then.
  enter();
  press("slot1");
  EXPECT_TRUE(shows(texts::nation("lineupTip3", "3月2日-3月5日")));
  enter("own.step = 1");
  pressIn("line1", "choose");
  EXPECT_TRUE(shows(texts::nation("lineupTip4", "3月6日-3月8日")));
  enter("own.role = 3 own.step = 1");
  press("slot1");
  EXPECT_TRUE(shows(said("lineupTip5")));
  EXPECT_FALSE(canTap("tongbu"));
}

TEST_F(NationRecruitWalk, TheSquadHoldsTwentyTwoDifferentPlayers) {
  // Puts 21 candidates of other types into the squad, which leaves a single place. Candidates 1, 2
  // and 40 are given the same playerId, so that they count as one player.
  enter(
      "local n = 0 for _, one in ipairs(own.candidates) do one.position = 0 if one.type ~= 1 and n < 21 then n = n + 1 "
      "one.position = n end end "
      "own.candidates[2].card.playerId = own.candidates[1].card.playerId "
      "own.candidates[40].card.playerId = own.candidates[1].card.playerId");
  ASSERT_EQ(selected(), 21u);
  pressIn("line1", "choose");
  const auto* list = as<NationRecruitPlayerListLayer>(LayerController::getInstance()->getCurSubLayer());
  ASSERT_TRUE(list);
  const std::string twin = nation().playerNationDic.at(0)->playerInstanceVo.getName();
  tickRow(twin);
  EXPECT_TRUE(shows(said("lineupTip8")));
  // This tick fills the last place, 21 + 1 = 22. The next one is refused with a hint and the list
  // still has one tick.
  tickRow(candidate(1, false));
  EXPECT_EQ(list->ticked().size(), 1u);
  tickRow("陈啸天");
  EXPECT_TRUE(shows(said("recruitfull")));
  EXPECT_EQ(list->ticked().size(), 1u);
}

TEST(NationRecommendation, OnlySuitablePlayersCanBeRecommendedForALine) {
  // Lines are bits, so a player can suit several: own position 3 fits 1 and 2, own position 6 fits
  // 2 and 4, and 0 fits none.
  const struct { int selfPosition, lines; } cases[] = {{1, 1}, {2, 2}, {3, 1 | 2}, {4, 4}, {6, 2 | 4}, {8, 8}, {0, 0}};
  PlayerInstanceVo player;
  for (const auto& [selfPosition, lines] : cases) {
    player.setSelfPosition(selfPosition);
    for (const int line : {1, 2, 4, 8})
      EXPECT_EQ(NationPlayerListLayer::fits(player, line, false), (lines & line) != 0) << selfPosition << " " << line;
  }
  player.setSelfPosition(8);
  player.setPlayerId(10008660);
  // The last argument changes the conditions: without it this playerId is refused, with it players
  // standing in the club's lineup are.
  EXPECT_FALSE(NationPlayerListLayer::fits(player, 8, false));
  EXPECT_TRUE(NationPlayerListLayer::fits(player, 8, true));
  player.setPlayerId(1);
  player.setPosition(1);
  EXPECT_TRUE(NationPlayerListLayer::fits(player, 8, false));
  EXPECT_FALSE(NationPlayerListLayer::fits(player, 8, true)) << "the player is in the club's lineup";
  player.setPosition(0);
  for (int PlayerInstanceVo::*bar :
       {&PlayerInstanceVo::mHonourStaus, &PlayerInstanceVo::mRecruit, &PlayerInstanceVo::mOutStatus}) {
    // One field is set at a time and cleared afterwards, so each has to exclude the player by
    // itself.
    player.*bar = 1;
    EXPECT_FALSE(NationPlayerListLayer::fits(player, 8, true));
    player.*bar = 0;
  }
}

}  // namespace

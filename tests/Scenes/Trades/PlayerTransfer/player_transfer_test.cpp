/*
 * Plays through two trades of the activity centre: icon 1033 turns a card into another player,
 * icon 1034 moves a relation between players. The tests prepare the club with Lua statements given
 * to playAs(), open the trade with choose() and then select a card with pick(). They judge the
 * outcome by the tips shown, the requests sent and the records in the client's user data.
 */
#include "Control/Doors.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class PlayerTransfers : public HomeTest {
 protected:
  // Goes from the home screen to this icon of the activity centre.
  void choose(int tag) {
    SchedulerUtil::getInstance()->start();
    openHome();
    pressAndWait("ActivityLayer", 1);
    const std::string icon = formatted("activityicon %d", tag);
    // Scrolls on until the icon can be tapped. The limit of 40 drags ends the loop if the icon
    // never turns up.
    for (int i = 0; i < 40 && !canTap(icon); ++i) drag("icons", {-250, 0});
    pressAndWait(icon, 0.5f);
  }
  // Rows are numbered from 1, and the first missing number ends the search. Every row whose text
  // contains the name is ticked, so the name should fit one card. If no row fits, the empty choice
  // is confirmed all the same.
  void pick(const std::string& name) {
    press("bigCard");
    for (int row = 1; has(formatted("player %d", row)); ++row)
      if (const std::string place = formatted("player %d", row); text(place).find(name) != std::string::npos)
        pressIn(place, "tick");
    press("queding");
  }
  // Callers keep the reference and expect to see later changes through it, so the dictionary has
  // to hand out references to its records, not copies.
  static PlayerInstanceVo& cardOf(int playerId) {
    for (auto [id, player] : user().playerDic)
      if (player.getPlayerId() == playerId) return player;
    throw std::out_of_range("no such card");
  }
};

TEST_F(PlayerTransfers, ATransferredCardBecomesAnotherPlayerAndKeepsItsTrainingAndBond) {
  constexpr int kBefore = 10030306, kNow = 10030410;
  // The two bonds get different levels, 5 and 2, so the checks at the end can tell a swap from a
  // copy or a loss.
  playAs(Account::Manager,
         "club.bonds[10030306], club.bonds[10030410] = {level = 5, exp = 3000}, {level = 2, exp = 900}");
  choose(1033);
  press("transfer");
  EXPECT_TRUE(shows("请先选择要转会的球员"));
  step(3);
  const PlayerInstanceVo& card = cardOf(kBefore);
  const int level = card.getLevel(), grade = card.getGradation();
  pick("费尔加诺");
  EXPECT_TRUE(shows("苏扬帆")) << "the preview";
  EXPECT_EQ(card.getPlayerId(), kBefore);
  // A refused request must leave both the card and the choice alone: the next attempt succeeds
  // without another pick().
  net().trouble("1306", TestNet::Trouble::Refused);
  press("transfer");
  EXPECT_EQ(card.getPlayerId(), kBefore);
  net().trouble("1306", TestNet::Trouble::None);
  step(3);
  press("transfer");
  // The request names the card by its own id, not by the player's. That id outlives the transfer,
  // while the player id changes.
  EXPECT_EQ(sent("1306", "pid"), std::to_string(card.getId()));
  EXPECT_EQ(card.getPlayerId(), kNow);
  EXPECT_EQ(card.getName(), "苏扬帆");
  EXPECT_EQ(card.getLevel(), level);
  EXPECT_EQ(card.getGradation(), grade);
  EXPECT_EQ(card.getStar(), 6) << "his own are fewer";
  EXPECT_EQ(user().playerFetterDic.at(kNow)->getLevel(), 5);
  EXPECT_EQ(user().playerFetterDic.at(kBefore)->getLevel(), 2);
  // Success clears the choice, so the same button asks for a player again.
  press("transfer");
  EXPECT_TRUE(shows("请先选择要转会的球员"));
  expectSameAfterNewLogin(*this);
}

TEST_F(PlayerTransfers, NobodyIsTransferredTwiceAfterALostResponse) {
  constexpr int kBefore = 10030203;
  playAs(Account::Manager,
         "for _, card in pairs(club.cards) do if card.playerId == 10030306 then card.playerId = 10030203 end end");
  choose(1033);
  pick(cardOf(kBefore).getName());
  // The transfer is not sent again after its response was lost. By the second press the choice is
  // gone, which leads to the tip instead of another request.
  net().troubleOnce("1306", TestNet::Trouble::Lost);
  press("transfer");
  step(10);
  press("transfer");
  EXPECT_TRUE(shows("请先选择要转会的球员"));
  EXPECT_EQ(net().count("1306"), 1);
}

TEST_F(PlayerTransfers, OnlyUnlockedPlayersOutsideTheLineupCanBeTransferred) {
  playAs(Account::Manager,
         "for _, card in pairs(club.cards) do if card.playerId == 10030306 then card.lock = 1 end end");
  choose(1033);
  press("bigCard");
  EXPECT_FALSE(shows("费尔加诺")) << "locked";
  EXPECT_FALSE(shows("奥斯塔克")) << "not in the list";
  EXPECT_TRUE(text("player 1").find("陈啸天") == std::string::npos) << "this player is locked, too";
  EXPECT_FALSE(node("player 1")->find("tick")->isVisible()) << "in the lineup";
  // Nothing could be ticked, so an empty choice is confirmed and the transfer must stop before a
  // request.
  press("queding");
  press("transfer");
  EXPECT_EQ(net().count("1306"), 0);
}

TEST_F(PlayerTransfers, TransferringARemouldedCardNeedsAConfirmation) {
  playAs(Account::Manager,
         "for _, card in pairs(club.cards) do if card.playerId == 10030306 then card.reformLevel = 1 end end");
  choose(1033);
  pick("费尔加诺");
  press("transfer");
  EXPECT_EQ(net().count("1306"), 0);
  press("ok");
  EXPECT_EQ(net().count("1306"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(PlayerTransfers, ARelationCanBeMovedToAnotherPlayer) {
  constexpr int kGiver = 10030110, kTaker = 10030409;
  choose(1034);
  pick("陈啸天");
  EXPECT_EQ(text("relation 1"), "星河双星");
  EXPECT_FALSE(canTap("move 2")) << "there is no second relation";
  press("move 1");
  press("ok");
  EXPECT_EQ(sent("1677", "relationId"), "11");
  EXPECT_TRUE(shows("羁绊转移成功"));
  // The key joins a player with one of his relation slots. The giver's slot 1 falls to 0, the
  // taker's slot 1 gets relation 11, and the relation itself lists the taker as its first player.
  EXPECT_EQ(user().playerRelationDic.at(pairKey(kGiver, 1))->getRelationId(), 0);
  EXPECT_EQ(user().playerRelationDic.at(pairKey(kTaker, 1))->getRelationId(), 11);
  EXPECT_EQ(user().relationDic.at(11)->getPlayerId1(), kTaker);
  expectSameAfterNewLogin(*this);
}

TEST_F(PlayerTransfers, ARelationIsNotMovedToAMemberOfItOrToAPlayerWithoutAFreeSlot) {
  // The first case makes the taker the third member of relation 11. The second fills both of his
  // slots. Either way the client refuses after the confirmation and sends nothing.
  const struct {
    const char *taker, *tip;
  } cases[] = {{"r.groups[11].playerId3 = 10030409", "已经在这个羁绊里"},
               {"r.members['10030409-1'], r.members['10030409-2'] = {playerId = 10030409, type = 1, relationId = 11}, "
                "{playerId = 10030409, type = 2, relationId = 11}",
                "没有空闲的羁绊"}};
  for (const auto& [taker, tip] : cases) {
    playAs(Account::Manager, formatted("local r = club.relations %s", taker));
    choose(1034);
    pick("陈啸天");
    press("move 1");
    press("ok");
    EXPECT_TRUE(shows(tip)) << tip;
    EXPECT_EQ(net().count("1677"), 0);
  }
}

}  // namespace

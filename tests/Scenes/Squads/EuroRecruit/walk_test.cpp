/*
 * Tests how a team in the Euro cup borrows players, from both sides: the head coach asks for
 * players and takes offered ones, and a member offers his own. Both walks start with enter(),
 * which picks the account and the page that fit the role, and follow the requests that the buttons
 * send. The third test skips the screens and feeds the model a written answer, to check how lent
 * players are matched with their equipment.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"
#include "Scenes/Squads/EuroRecruit/CsPrePareList.h"
#include "Scenes/Squads/EuroRecruit/LentLists.h"
#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"
#include "Util/Team/EuroCupData.h"
#include "tests/Model/model_test.h"
#include "tests/driver/holdings.h"

namespace {

class EuroRecruit : public ModelTest {
 protected:
  // The page set decides the role: the coach's pages need the Veteran account and open recruiting
  // with another button than the member's pages.
  void enter(int pageSet) {
    playAs(pageSet == CsPrepareLayer::kCoach ? Account::Veteran : Account::Manager);
    showHome();
    openScreen("CsPrepareLayer", pageSet);
    step(0.5f);
    press(pageSet == CsPrepareLayer::kCoach ? "cseu_pre_btn7" : "cseu_pre_btn2");
  }
  template <class T>
  static bool isOpen() {
    // Looks only at the topmost sub-layer; as() gives null if it is of another type.
    return as<T>(LayerController::getInstance()->getCurSubLayer()) != nullptr;
  }
};

TEST_F(EuroRecruit, TheHeadCoachRequestsAPlayerAndRecruitsAnOfferedOne) {
  enter(CsPrepareLayer::kCoach);
  pressIn("event 2", "view");
  EXPECT_TRUE(shows(texts::cseurocup("prepare8")));
  press("recruit");
  pressIn("entry 1", "head");
  press("ok");
  const std::string wanted = sent("1413", "playerId");
  // The second tap on the same player must neither ask for confirmation nor send anything, so the
  // count stays at 1.
  pressIn("entry 1", "head");
  EXPECT_EQ(net().count("1413"), 1) << "this player was already requested, so his picture is grey: " << wanted;
  EXPECT_FALSE(has("ok"));
  press("back");
  EXPECT_TRUE(has("event 4"));
  // Event 4 is the request just made; cancelling takes it off the list again.
  pressIn("event 4", "cancel");
  EXPECT_FALSE(has("event 4"));

  pressIn("event 1", "view");
  pressIn("lent 2", "head");
  ASSERT_TRUE(isOpen<CseuPreCardInfoLayer>());
  EXPECT_FALSE(has("refill"));
  press("back");
  pressIn("lent 2", "use");
  // The id is taken from the request, so the test does not depend on which player the server
  // offers second.
  const long long taken = toLong(sent("1417", "playerId"));
  press("ok");
  EXPECT_TRUE(isOpen<CsPrepareLayer>());
  press("cseu_pre_btn5");
  ASSERT_TRUE(EuroCupData::getInstance()->playerDic.has(taken));
  EXPECT_EQ(EuroCupData::getInstance()->playerDic.at(taken)->getRecruit(), 1);
  // Logs in again to compare the client's state with what the server has kept.
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroRecruit, AMemberOffersAPlayerOfHisLineupToTheTeam) {
  enter(CsPrepareLayer::kMember);
  pressIn("event 2", "provide");
  EXPECT_TRUE(shows(texts::cseurocup("prepare7")));
  pressIn("event 1", "provide");
  ASSERT_TRUE(isOpen<CsPrePareList>());
  pressIn("lent 1", "provide");
  EXPECT_EQ(sent("1414", "channelId"), "4");
  // The first player on offer is the one at position 10 of the member's own club lineup.
  EXPECT_EQ(sent("1414", "pid"), std::to_string(clubSquad().lineup().at(10)->getId()));
  EXPECT_TRUE(isOpen<CsPrepareLayer>());
  pressIn("event 1", "view");
  EXPECT_TRUE(has("lent 4"));
  // A member can look at the offered players, but using one is left to the coach.
  EXPECT_FALSE(has("use"));
  press("back");
  press("recruited");
  EXPECT_EQ(sent("1423", "coachUid"), EuroCupData::getInstance()->getUid());
  EXPECT_TRUE(has("lent 1"));
}

TEST_F(EuroRecruit, EachOfferedPlayerCountsWithHisOwnEquipment) {
  // Two teams offer players with the same id 7, so they are told apart as 7-1 and 7-2. Only the
  // first has a piece of equipment. The argument fills the %s at the end, which allows an answer
  // without equipAddList.
  const auto answer = [](const char* lines) {
    return formatted(R"({"playerList":[{"i":"7","p":10030102,"l":1,"s":4,"uid":"1-1","provideId":1,"teamName":"甲"},
                                    {"i":"7","p":10030102,"l":1,"s":4,"uid":"1-2","provideId":2,"teamName":"乙"}],
                      "equipList":[{"id":"5","equipmentId":3114,"level":10,"playerId":"7","star":4,"uid":"1-1","provideId":1}]%s})",
                     lines);
  };
  answerWith(1415, answer(R"(,"equipAddList":[{"id":"5","type":1,"addType":5,"addValue":40,"uid":"1-1"},
                                              {"id":"5","type":2,"addType":5,"addValue":900,"uid":"1-2"}])"));
  const auto model = carryOut(&CseuRecruitModel::getProvidePlayers, 3);
  const auto& players = model->lent->players();
  ASSERT_EQ(players.count(), 2);
  const int bare = players.at("7-2")->getZhanLi(), dressed = players.at("7-1")->getZhanLi();
  // Both bonuses name equipment 5. Player 7-1 must get the 40 of his own team on top of what the
  // piece gives, but not the 900 that belongs to the other team.
  EXPECT_GT(dressed, bare + 40);
  EXPECT_LT(dressed, bare + 900);
  EXPECT_EQ(players.at("7-1")->getTeamName(), "甲");
  EXPECT_TRUE(model->lent->outfitOf(*players.at("7-2"))->pieces.empty());
  PlayerInstanceVo& player = *players.at("7-1");
  player.setZhanLi(1000);
  // With false the player is rated by the power he has, here 1000. With true the power is worked
  // out again from his attributes and outfit, which replaces the 1000.
  EXPECT_EQ(model->lent->calcPlayerZhanli(player, false), 133);
  model->lent->calcPlayerZhanli(player, true);
  EXPECT_EQ(player.getZhanLi(), dressed);

  // Without equipAddList the answer counts as broken, even though the players and equipment are
  // there.
  answerWith(1415, answer(""));
  const auto broken = ask(&CseuRecruitModel::getProvidePlayers, 3);
  EXPECT_EQ(broken->getCode(), 0);
  EXPECT_EQ(broken->getMsg(), "data error");
}

}  // namespace

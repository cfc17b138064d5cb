/*
 * Checks the levels of players and equipment. One test raises a goalkeeper with two books through
 * the reinforce screen and reads the result from the request and from the player; the other
 * compares each level in the sample club with its stars.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pages/PickList.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, ABookRaisesAPlayer) {
  Layer* stand = show(make<Layer>());
  LayerController::getInstance()->setParentLayer(stand);
  UserData& club = *UserData::getInstance();
  club.setPlayerSyncFlag(0);
  for (auto [id, player] : club.playerDic)
    if (player.getPosition() == 1) {
      player.setLevel(1);
      player.setExp(0);
      // The server's card gets the same level and experience as the client's, or the two would
      // count the books from different starts.
      onServer(format("merge(club.cards[%lld], {exp = 0, level = 1})", id));
    }
  // Rebuilt after the changes, since the keeper is taken from it under position 1.
  club.updatePlayerBattleDic();
  const PlayerInstanceVo& keeper = *club.playerBattleDic.at(1);
  const int saves = keeper.getPuJiu();
  openScreen("NewReinforceLayer");
  step(0.5f);
  tapAt({320, 900});  // the empty card
  step(0.5f);
  auto* list = as<PickList>(LayerController::getInstance()->getCurSubLayer());
  ASSERT_TRUE(list);
  const PickList::Ids listed = list->listed();
  // Rows are numbered from 1: a keeper at index 4 is in "player 5".
  const std::string row = format("player %d", int(std::ranges::find(listed, keeper.getId()) - listed.begin()) + 1);
  scrollTo(row, "picks");
  tap(node<Widget>(row)->get("tick"));
  tap("queding");
  step(0.5f);
  tap("book1");
  tap("book1");
  tap("shengji");
  step(0.5f);
  // The 2 after the dash comes from the two taps on the book.
  EXPECT_TRUE(net().last("1008")["propStuffId"].asString().starts_with("981-2|"));
  EXPECT_GT(keeper.getLevel(), 1);
  EXPECT_GT(keeper.getPuJiu(), saves);
}

TEST_F(GameTest, NothingOfTheSampleClubIsAboveWhatItsStarsAllow) {
  const auto& players = UserData::getInstance()->playerDic;
  ASSERT_GT(players.count(), 0);
  // Three stars allow level 30 at most.
  for (auto [id, player] : players) EXPECT_LE(player.getLevel(), player.getStar() * 10) << id;
  const auto& pieces = UserData::getInstance()->equipmentDic;
  ASSERT_GT(pieces.count(), 0);
  for (auto [id, piece] : pieces) EXPECT_LE(piece.getLevel(), piece.getStar() * 10) << id;
}

}  // namespace

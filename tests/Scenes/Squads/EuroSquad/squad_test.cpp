/*
 * Tests the Euro cup squad as its head coach and as a member see it. load() logs in and fetches
 * the lineup into EuroCupData; the Veteran account leads the team and the Manager account does
 * not. Most tests then open a player's card, turn to its equipment page and press a slot, which
 * leads on or gives a message, depending on the role and on whose player it is. The last two
 * follow the equipment lesson across these cards.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Scenes/Squads/EuroSquad/CseuCardInfoLayer.h"
#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"
#include "Util/Team/EuroCupData.h"
#include "tests/Model/model_test.h"
#include "tests/driver/holdings.h"

namespace {

class EuroSquad : public ModelTest {
 protected:
  void load(Account account) {
    playAs(account);
    showHome();
    carryOut(&CseuPrepareModel::lineupInfo);
  }
  void open(const PlayerInstanceVo& player) {
    ShownCard card(player);
    card.tiliBtEnabled = true;
    LayerController::getInstance()->pushSubLayer(make<CseuCardInfoLayer>(card));
    step(0.5f);
  }
  // Continues the lesson on equipment after this stage.
  static void teach(int stage) {
    // The step is held both by the user and by the guide, so both are set to 7 before the stage
    // within that step.
    NewbieHelper& guide = *NewbieHelper::getInstance();
    user().setHelpStep(7);
    guide.setHelpStep(7);
    guide.setSubHelpStep(stage);
  }
  static PlayerInstanceVo& at(int position) { return *cup().lineup().at(position); }
  static EuroCupData& cup() { return *EuroCupData::getInstance(); }
  // The equipment slots are on the next page of the card, so this comes before a slot is pressed;
  // the second of waiting lets the page settle.
  void turnPage() {
    drag("cardPages", {400, 0});
    step(1);
  }
};

TEST_F(EuroSquad, TheHeadCoachsOwnPlayersBelongToHisClubAndOthersAreLent) {
  load(Account::Veteran);
  ASSERT_TRUE(cup().isLed());
  PlayerInstanceVo& own = at(10);
  // Compares addresses: the squad and the club share one object for the coach's own player, so a
  // change made through one is seen through the other.
  EXPECT_EQ(&own, user().playerDic.at(own.getId()));
  EXPECT_EQ(at(11).getRecruit(), 1);
  EXPECT_FALSE(user().playerDic.has(at(11).getId()));
  EXPECT_TRUE(user().isRecruitPlayer(at(11).getId()));
  EXPECT_GT(at(11).getZonghe2(), 50);
  EXPECT_EQ(cup().benchPlaces().count(), 12);

  // Read before the swap. As the object is shared, the swap may change only position2 and must
  // leave the club's position and power as they are.
  const int power = own.getZhanLi(), place = own.getPosition();
  cup().swap({own.getId(), 10}, {at(12).getId(), 12}, -1);
  EXPECT_EQ(own.getPosition2(), 12);
  EXPECT_EQ(own.getPosition(), place);
  EXPECT_EQ(own.getZhanLi(), power);
}

TEST_F(EuroSquad, AMemberCanViewThePlayersButNotTrainOrEquipThem) {
  load(Account::Manager);
  EXPECT_FALSE(cup().isLed());
  // None of the squad's players may appear among the member's own, not even by id.
  for (auto [id, player] : cup().playerDic) EXPECT_FALSE(user().playerDic.has(id));
  open(at(10));
  EXPECT_FALSE(has("refill") || has("release") || has("qianghua") || has("jinhua") || has("jinjie"));
  turnPage();
  press("slot 5");
  EXPECT_TRUE(shows(texts::cseurocup("iscoach")));
}

TEST_F(EuroSquad, TheHeadCoachCanEquipOnlyHisOwnPlayers) {
  load(Account::Veteran);
  open(at(11));
  turnPage();
  press("slot 6");
  EXPECT_TRUE(shows(texts::cseurocup("isrecruit")));
  press("back");

  const long long player = at(10).getId();
  open(at(10));
  turnPage();
  press("slot 1");
  ASSERT_TRUE(as<GoodsInfoLayer>(LayerController::getInstance()->getCurSubLayer()));
  EXPECT_FALSE(has("xxzb")) << "pieces are only replaced here";
  press("replace");
  pressIn("equipment 6", "tick");
  press("queding");
  const long long chosen = toLong(sent("1403", "eqId"));
  ASSERT_TRUE(cup().equipmentDic.has(chosen));
  EXPECT_EQ(cup().equipmentDic.at(chosen)->getPid2(), player);
  int worn = 0;
  // Counts the pieces of category 1 on this player. Exactly one may be left, which proves that the
  // replaced piece was taken off.
  for (auto [id, piece] : cup().equipmentDic) worn += piece.getPid2() == player && piece.getCategory() == 1;
  EXPECT_EQ(worn, 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroSquad, APieceIsShownAsWornEvenIfTheResponseWasLost) {
  load(Account::Veteran);
  open(at(10));
  turnPage();
  press("slot 1");
  press("replace");
  pressIn("equipment 6", "tick");
  // The request goes out but its response is lost once. After the wait the client must still show
  // the piece on the player.
  net().troubleOnce("1403", TestNet::Trouble::Lost);
  press("queding");
  step(2);
  EXPECT_EQ(cup().equipmentDic.at(toLong(sent("1403", "eqId")))->getPid2(), at(10).getId());
}

TEST_F(EuroSquad, TheLessonOnEquipmentContinuesOnceTheFirstPieceIsWorn) {
  load(Account::Veteran);
  // Takes off the player's pieces of category 1, so that slot 1 is empty and leads straight to the
  // choice, without the replace button.
  for (auto [id, piece] : cup().equipmentDic)
    if (piece.getPid2() == at(10).getId() && piece.getCategory() == 1) piece.setPid2(0);
  open(at(10));
  turnPage();
  press("slot 1");
  pressIn("equipment 1", "tick");
  // Set only now, just before the piece is put on, so that this step is what continues the lesson.
  teach(6);
  press("queding");
  ASSERT_TRUE(as<CseuCardInfoLayer>(LayerController::getInstance()->getCurSubLayer()));
  ASSERT_TRUE(has("here"));
  // The tap goes to the spot where the back button lies, as a finger would, and must reach it
  // while the lesson is showing.
  tapAt(NewbieHelper::middleOf(*node("back")));
  step(0.5f);
  EXPECT_FALSE(as<CseuCardInfoLayer>(LayerController::getInstance()->getCurSubLayer()));
}

TEST_F(EuroSquad, TheLessonOnEquipmentWaitsForACardWhoseSlotsCanBeTapped) {
  load(Account::Veteran);
  teach(3);
  // This card belongs to a lent player with an empty outfit. The lesson must wait here and show
  // its sign only on the club's card that is opened next.
  LayerController::getInstance()->pushSubLayer(make<CseuPreCardInfoLayer>(ConfigCardItem(at(10)), make<LentOutfit>()));
  step(1);
  EXPECT_FALSE(has("here"));
  openScreen("NewCardInfoLayer", ShownCard::owned(*user().playerBattleDic.at(10)));
  step(1);
  EXPECT_TRUE(has("here"));
}

}  // namespace

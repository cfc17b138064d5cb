/*
 * Checks the page of a single piece: which actions it offers, and whether it follows changes made
 * while it is open or covered. What is shown depends on the piece and on the wish given to the
 * page, such as training, slot or the squad it belongs to. Taking a piece off goes through the
 * server first, and the client's data may change only after its consent.
 */
#include "Control/Doors.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Team/BwcUserData.h"
#include "tests/support/picks.h"

namespace {

struct GoodsInfoTest : PickTest {
  static constexpr long long kWearer = 9000000010, kSocks = 9200000055, kSpare = 9200000071;
  static EquipmentInstanceVo& piece(long long id) { return *user().equipmentDic.at(id); }
  void open(const EquipmentInstanceVo& shown, const GoodsInfoLayer::Wish& wish) {
    push(make<GoodsInfoLayer>(*itemOfPiece(shown), wish));
  }
};

TEST_F(GoodsInfoTest, EquipmentThatTheClubDoesNotOwnOffersNoActions) {
  ConfigEquipItem item = *itemOfPiece(piece(kSocks));
  // Id 0 stands for a piece that the club does not own. Its attributes and its source can still be
  // looked at.
  item.equipVo.setId(0);
  openScreen("GoodsInfoLayer", make<ConfigEquipItem>(item));
  step();
  EXPECT_EQ(text("attribute1 bar"), "185");
  for (const char* part : {"remould1", "identify", "level up", "xxzb", "replace"}) EXPECT_FALSE(has(part)) << part;
  tap("source");
  EXPECT_TRUE(shows("装备招募"));
}

TEST_F(GoodsInfoTest, ThePageOfAPieceShowsItsNewStateAfterTraining) {
  open(piece(kSocks), {.training = true});
  EXPECT_TRUE(shows("+12"));
  EXPECT_TRUE(has("evolve"));
  // Another layer covers the page while the piece changes. The return from it has to refresh the
  // page, as nothing else tells it about the new stars and levels.
  push(make<Layer>());
  piece(kSocks).setStar(8);
  piece(kSocks).setLevel(80);
  LayerController::getInstance()->popSubLayer();
  step();
  EXPECT_GT(toInt(text("attribute1 bar")), 185);
  EXPECT_TRUE(has("soul"));
  EXPECT_EQ(node("break through")->position().x, 80);
  tap("add soul");
  EXPECT_TRUE(shows("110 级"));
}

TEST_F(GoodsInfoTest, APieceIsTakenOffOnlyIfTheServerAgrees) {
  // Brings the wearer's power up to date first, so that the drop checked at the end comes from the
  // removal alone.
  clubGear().playerChanged(kWearer);
  const int power = user().playerDic.at(kWearer)->getZhanLi();
  open(piece(kSocks), {.slot = 2});
  net().trouble("1624", TestNet::Trouble::Refused);
  tap("xxzb");
  step(3);
  // Three seconds after the refusal the wearer is unchanged, and the button can be used for a
  // second try.
  EXPECT_EQ(piece(kSocks).getPid(), kWearer);
  net().trouble("1624", TestNet::Trouble::None);
  tap("xxzb");
  step();
  EXPECT_EQ(piece(kSocks).getPid(), 0);
  EXPECT_LT(user().playerDic.at(kWearer)->getZhanLi(), power);
  EXPECT_FALSE(canTap("xxzb") || canTap("replace"));
}

TEST_F(GoodsInfoTest, ASoulOfTheWorldCupSquadIsCountedAndTakenOffThere) {
  BwcUserData& squad = *BwcUserData::getInstance();
  EquipmentInstanceVo &host = squad.equipmentDic.need(kSocks) = piece(kSocks),
                      &soul = squad.equipmentDic.need(kSpare) = piece(kSpare);
  // Set on the squad's piece; the count of souls shown below has to come from the squad that the
  // mode names.
  host.setStar(8);
  soul.setSoulEquipId(kSocks);
  soul.setSoulPosition(1);
  squad.equipSoulDic.need(kSocks).set(1, make<Box<long long>>(kSpare));
  open(host, {.mode = &kBestWorldCupGear});
  EXPECT_EQ(text("cur"), "1");
  EXPECT_TRUE(canTap("add soul"));

  // The squad's removal has its own command, 2276, where a piece of the club uses 1624.
  net().answer("2276", R"({"code":200,"msg":"","data":{}})");
  open(soul, {.mode = &kBestWorldCupGear, .slot = 2});
  tap("xxzb");
  step();
  EXPECT_EQ(net().count("2276"), 1);
  EXPECT_EQ(soul.getSoulEquipId(), 0);
}

}  // namespace

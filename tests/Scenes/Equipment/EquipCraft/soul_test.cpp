/*
 * Follows a soul, a piece set into another piece, through replacing, removal and training. The
 * link is kept on both sides: the soul names its host, and the host's wearer gains power from it.
 * The cases begin with startWithSoul and read the result from the eight condition lines of the
 * page and from the client's pieces. The last case repeats the removal for the squad of the best
 * world cup, which has its own data and its own command.
 */
#include "Base/Texts.h"
#include "Util/Team/BwcUserData.h"
#include "tests/Scenes/Equipment/EquipCraft/craft_fixture.h"

namespace {

struct EquipSoulTest : EquipCraftTest {
  static constexpr long long kSixStars = 77, kTwin = 78;

  void startWithSoul() {
    // Host, wearer and position have to agree with the socks, or the club would start with a
    // broken link. Piece 78 is of the same kind as the socks and is still free.
    startVeteran(
        "socks.star = 8 club.equipment = {[socks.id] = socks} addEquipment(socks.equipmentId, {id = 78}) "
        "addEquipment(3216, {id = 77, level = 37, secondEquipId = socks.id, secondPlayerId = socks.playerId, "
        "secondEquipSpace = 1})");
    train("EquipAddSoulLayer");
  }
  // One character for each condition line, "+" if it is green, so that a failure shows at once
  // which lines differ.
  std::string metLines() {
    std::string met;
    for (int line = 1; line <= 8; ++line) met += node(formatted("add1_%d", line))->color() == colors::green ? '+' : '-';
    return met;
  }
  static long long hostOf(long long id) { return user().equipmentDic.at(id)->getSoulEquipId(); }
};

TEST_F(EquipSoulTest, ASoulIsReplacedAndTakenOffFromItsInfo) {
  startWithSoul();
  EXPECT_EQ(text("add_self"), texts::reinforce("equip_soul_add", 12 + 3));
  EXPECT_EQ(metLines(), "+++-----");
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::None}) {
    // Stands at the top of the loop so that the second pass checks what the refused first pass
    // left behind: piece 77 is still the soul.
    EXPECT_EQ(std::pair(hostOf(kSixStars), hostOf(kTwin)), std::pair(kSocks, 0LL));
    net().trouble("2273", trouble);
    press("soul slot");
    press("replace");
    const PickList::Ids listed = as<PickList>(LayerController::getInstance()->getCurSubLayer())->listed();
    // Rows count from 1, the list from 0. If the twin were not listed, pickRow would run past the
    // end and throw.
    pickRow(static_cast<int>(std::ranges::find(listed, kTwin) - listed.begin()) + 1);
    step(3);
  }
  EXPECT_EQ(std::pair(hostOf(kSixStars), hostOf(kTwin)), std::pair(0LL, kSocks));
  EXPECT_EQ(metLines(), "++++---+");

  for (const char* button : {"soul slot", "xxzb", "back"}) press(button);
  EXPECT_EQ(text("add_self"), texts::reinforce("equip_soul_add", 0));
  EXPECT_EQ(metLines(), "--------");
}

// The soul has no wearer of its own, so its training has to find the player through the host. His
// kept power must already be right before freshPower recomputes it.
TEST_F(EquipSoulTest, ASoulThatGrowsStrengthensTheWearerOfItsHost) {
  startWithSoul();
  int power = freshPower();
  for (const char* button : {"soul slot", "level up"}) press(button);
  for (const char* button : {"up5ji", "jinhua"}) {
    press(button);
    const int before = std::exchange(power, keptPower());
    EXPECT_GT(power, before) << button;
    EXPECT_EQ(power, freshPower());
    if (canTap("zbjh")) press("zbjh");
  }
}

TEST_F(EquipSoulTest, TheBestWorldCupHasItsOwnPiecesAndCommand) {
  startWithSoul();
  press("back");
  BwcUserData& squad = *BwcUserData::getInstance();
  // The squad knows the same ids, but there the twin is the soul while the club still has piece
  // 77. The club's data would give "+++-----", so the expected "++++---+" proves that the page
  // reads the squad's.
  for (auto [id, piece] : user().equipmentDic) squad.equipmentDic.need(id) = piece;
  squad.equipSoulDic.need(kSocks).set(1, make<Box<long long>>(kTwin));
  squad.equipmentDic.at(kTwin)->setSoulEquipId(kSocks);
  openScreen("EquipAddSoulLayer", EquipToTrain{.equipId = kSocks, .bestWorldCupStatus = 1});
  step(0.5f);
  EXPECT_EQ(metLines(), "++++---+");
  net().answer("2276", R"({"code":200,"data":{}})");
  for (const char* button : {"soul slot", "xxzb"}) press(button);
  EXPECT_EQ(net().last("2276")["equipId"].asString(), "78");
}

}  // namespace

/*
 * Checks what happens in the client when goods are won or spent: balances change, lists are marked
 * as outdated and red dots appear. PropertyUtil takes a type, an item and an amount, and its
 * effects are spread over the club's data, TipUtil and CoachUtil. The last two are shared objects
 * that outlive a test, so Goods puts back what the tests change in them. The last test covers the
 * scores by which equipment is sorted, which need no club.
 */
#include "Util/Team/PropertyUtil.h"

#include "Data/Club/ManagerData.h"
#include "Data/Items/Equipment.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Readers/Gained.h"
#include "Scenes/Cards/Card/CardEquipListLayer.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/notifications.h"
#include "tests/Util/club.h"

namespace {

// Lives outside the tests because the spy is a lambda without captures and can only reach a
// variable like this.
int posts;

// A club whose destructor clears the spy, the tip flags and the coach settings, so that a test
// starts without the traces of the one before, even if that one failed.
struct Goods : Club {
  using Club::Club;
  ~Goods() {
    notifications::setSpy(nullptr);
    // Assigns fresh values only to the TipFlags part, so the shared TipUtil object itself stays in
    // place.
    static_cast<TipFlags&>(tips) = {};
    CoachUtil::getInstance()->setAwakeProNum(0);
    CoachUtil::getInstance()->setHasGetAllCoach(false);
  }
  TipUtil& tips = *TipUtil::getInstance();
};

TEST(PropertyUtil, GainedAndSpentAmountsChangeTheBalancesAtOnce) {
  Goods club;
  TeamInfoVo& team = club.data.teamInfo;
  notifications::setSpy([](std::string_view name, Object*) { posts += name == "teaminfo"; });
  struct Case {
    int item, amount, change, after;  // a negative change is spent
  };
  // Item 709 is held at 999 and 710 at 99. The limit also applies when spending: 1200 - 10 = 1190
  // becomes 999. Item 701 may fall below zero, and 714 stops at the greatest int instead of
  // wrapping. The unknown item 999 changes nothing but still posts its message.
  const Case cases[] = {{701, 5, 3, 8},
                        {701, 5, -9, -4},
                        {706, 5, 3, 8},
                        {706, 5, -3, 5},
                        {709, 995, 10, 999},
                        {709, 995, -10, 985},
                        {709, 1200, -10, 999},
                        {710, 98, 5, 99},
                        {712, 5, 3, 8},
                        {714, 5, -3, 2},
                        {714, 2147483000, 2000, 2147483647},
                        {718, 5, -3, 5},
                        {992, 5, 3, 8},
                        {1156, 5, 3, 8},
                        {1147, 5, 3, 8},
                        {1147, 5, -3, 2},
                        {999, 0, 3, 0}};
  for (const Case& c : cases) {
    int unknown = 0;
    // Binds to the field itself, so the starting amount is set without passing through a setter
    // and the result is read from the same place.
    int& amount = c.item == 701    ? team.mGem
                  : c.item == 706  ? team.mQianliProp
                  : c.item == 709  ? team.mTili
                  : c.item == 710  ? team.mJingli
                  : c.item == 712  ? team.mScore
                  : c.item == 714  ? team.mDiamond
                  : c.item == 718  ? team.mPrestige
                  : c.item == 992  ? team.mRiseGem
                  : c.item == 1156 ? team.mPlayerColPro
                  : c.item == 1147 ? club.data.mExpCardNum
                                   : unknown;
    amount = c.amount;
    // Reset for each case, since every call must post exactly one message; more would refresh the
    // listening screens needlessly.
    posts = 0;
    if (c.change > 0)
      PropertyUtil::updateProperty(3, c.item, c.change);
    else
      PropertyUtil::updatePropertyDecrease(3, c.item, -c.change);
    EXPECT_EQ(amount, c.after) << c.item << " by " << c.change;
    EXPECT_EQ(posts, 1);
  }
  // Coins are kept in 64 bits and do not fit the table's int amounts, so they are checked on their
  // own with a balance beyond the 32-bit range.
  team.setCoin(5'000'000'000);
  PropertyUtil::updateProperty(3, 713, 7);
  PropertyUtil::updatePropertyDecrease(3, 713, 2);
  EXPECT_EQ(team.getCoin(), 5'000'000'005);
}

TEST(PropertyUtil, GainsAndLossesMarkTheirListsAsOutdated) {
  Goods club;
  auto& data = club.data;
  struct Case {
    int type;
    const char* gained;  // players, equipment, kits, honour players, fight spirits, fragments, coaches
    const char* spent;
  };
  // Each digit is one flag, in the order given at the field gained. Most types mark the same lists
  // both ways, but type 11 marks fragments and coaches only when gained.
  const Case cases[] = {{1, "1000000", "1000000"},  {2, "0100000", "0100000"},  {3, "0000000", "0000000"},
                        {5, "0000010", "0000010"},  {10, "0000010", "0000010"}, {11, "0000011", "0000000"},
                        {15, "0010010", "0010010"}, {17, "0000000", "0000000"}, {19, "0001000", "0001000"},
                        {21, "0000100", "0000100"}, {12, "0000000", "0000000"}};
  for (const Case& c : cases)
    for (const bool gain : {true, false}) {
      // The flags must be cleared before each call, or one left from the call before would appear
      // in the next string.
      for (auto set : {&UserData::setPlayerSyncFlag, &UserData::setEquiptSyncFlag, &UserData::setClothSyncFlag,
                       &UserData::setHpSyncFlag, &UserData::setFsSyncFlag})
        (data.*set)(0);
      club.tips.setNeedRequestDebrisTip(0);
      CoachUtil::getInstance()->setSyncCoachListFlag(0);
      (gain ? PropertyUtil::updateProperty : PropertyUtil::updatePropertyDecrease)(c.type, 0, 1);
      std::string flags;
      for (const int flag : {data.getPlayerSyncFlag(), data.getEquiptSyncFlag(), data.getClothSyncFlag(),
                             data.getHpSyncFlag(), data.getFsSyncFlag(), club.tips.getNeedRequestDebrisTip(),
                             CoachUtil::getInstance()->getSyncCoachListFlag()})
        flags += std::to_string(flag);
      EXPECT_EQ(flags, gain ? c.gained : c.spent) << c.type;
    }
}

TEST(PropertyUtil, GainsShowTheirRedDots) {
  Goods club(R"(
insert into common_player_skin (id, need_num) values (30, 50);
insert into common_equipment_info (id, category) values (500, 1);
insert into common_equip_collect_add_position (id, type, min_type, position, equip_type, equip_value, equip_num) values
  (1, 1, 1, 1, 1, 500, 0);
)");
  auto& data = club.data;
  // Two gains of 4 and 2 add up to 6 pieces, and the need of 50 comes from the table: 6 x 100 + 50
  // = 650.
  PropertyUtil::updateProperty(17, 30, 4);
  PropertyUtil::updateProperty(17, 30, 2);
  PlayerSkinDataVo& skin = *data.playerSkinDic.at(30);
  EXPECT_EQ(skin.getSkinNum() * 100 + skin.getNeedNum(), 650);
  EXPECT_EQ(skin.getUid(), data.getUid());
  // With this status further pieces no longer count, so the 2 gained next leave the number at 6.
  skin.setDebrisStatus(1);
  PropertyUtil::updateProperty(17, 30, 2);
  EXPECT_EQ(skin.getSkinNum(), 6);

  // The tip is a set of bits. The 4 stands for a dot already shown and must survive; gaining the
  // item twice sets bit 1 only once, so the result is 5 and not 6.
  club.tips.setEquipAchieveiTip(4);
  PropertyUtil::updateProperty(2, 500, 1);
  PropertyUtil::updateProperty(2, 500, 1);
  EXPECT_EQ(club.tips.getEquipAchieveiTip(), 5);

  data.teamInfo.setPlayerColPro(1000);
  PropertyUtil::updateProperty(19, 80, 1);
  EXPECT_EQ(club.tips.getPlayerAchieveTip(), 1);

  // The coaches have not been fetched yet, so the gain also asks for a request. Below, with the
  // coaches present, it asks for none and clears the awake status instead.
  PropertyUtil::updateProperty(3, 776, 20);
  EXPECT_EQ(CoachUtil::getInstance()->getAwakeProNum(), 20);
  EXPECT_EQ(club.tips.getNeedRequestDebrisTip(), 1);
  club.tips.setNeedRequestDebrisTip(0);
  club.tips.setCoachAwakeStatus(1);
  CoachUtil::getInstance()->setHasGetAllCoach(true);
  PropertyUtil::updateProperty(3, 776, 1);
  EXPECT_EQ(club.tips.getNeedRequestDebrisTip() + club.tips.getCoachAwakeStatus(), 0);
}

// Four different routes bring the same kind of piece into the club, and each must add its bit to
// the dot without removing the other.
TEST(PropertyUtil, ANewPieceShowsTheShowroomsRedDotHoweverItWasGained) {
  Goods club(R"(
insert into common_equipment_info (id, category) values (500, 1), (600, 2);
insert into common_equip_collect_add_position (id, type, min_type, position, equip_type, equip_value, equip_num) values
  (1, 1, 1, 1, 1, 500, 0), (2, 2, 1, 1, 1, 600, 0);
)");
  constexpr long long kPiece = 77;
  constexpr int kWaits = 2;  // the red dot of the other kind is shown already
  // A piece of the second category is really owned, so the dot that waits stays justified if a
  // route works the dots out anew.
  Equipment::getInstance()->getEquipInfoById(600, club.data.equipmentDic.need(78));
  constexpr void (*kWays[])() = {[] { PropertyUtil::updateProperty(2, 500, 1); }, [] { addWonCard(2, kPiece, 500, 1); },
                                 [] {
                                   GoodsVo won(2, 500, 1);
                                   won.setId(kPiece);
                                   ownGained(won, 2);
                                 },
                                 [] {
                                   EquipmentModel list;
                                   list.setCode(200);
                                   // Uses the equipment as the routes before have left it, for the
                                   // loop empties only the collections. The order of the routes
                                   // therefore matters.
                                   list.equipmentDic = user().equipmentDic;
                                   takeEquipmentList(list);
                                 }};
  for (const auto& way : kWays) {
    club.data.equipCollectDic.clear();
    club.tips.setEquipAchieveiTip(kWaits);
    way();
    // The difference of the addresses is the index of the route, which names it when the check
    // fails.
    EXPECT_EQ(club.tips.getEquipAchieveiTip(), kWaits | 1) << &way - kWays;
  }
}

TEST(PropertyUtil, AWonClerkBelongsToTheClub) {
  Goods club("insert into common_manager_info (manager_id, name) values (30, '助理');");
  PropertyUtil::updateProperty(18, 30, 2);
  // Of the first two one becomes the clerk himself and one is left over; three more make 4. The
  // digits 114 are status 1, star 1 and number 4. Clerk 99 is not in the table and gets no entry.
  PropertyUtil::updateProperty(18, 30, 3);
  PropertyUtil::updateProperty(18, 99, 1);
  ASSERT_EQ(club.data.managerDic.count(), 1);
  const ClerkInstanceVo& clerk = *club.data.managerDic.at(30);
  EXPECT_EQ(clerk.getName(), "助理");
  EXPECT_EQ(clerk.getStatus() * 100 + clerk.getStar() * 10 + clerk.getCurNum(), 114) << "the first is himself";
}

TEST(PropertyUtil, ScoresOrderTheEquipment) {
  using P = PropertyUtil;
  EXPECT_EQ(P::getSaleEquiptScore(7, 12), 12);
  // The 5 counts 50000 and 1001 is added as it is; a first argument other than 0, here 3, puts
  // 100000 on top.
  EXPECT_EQ(P::getEquipScore(3, 5, 1001), 151001);
  EXPECT_EQ(P::getEquipScore(0, 5, 1001), 51001);
  EXPECT_EQ(P::getCategoryEquipScore(true, 5, 1001), 151001);
  EXPECT_EQ(P::getCategoryEquipScore(true, 2, 5, 1001), 12051001);
  // This score is larger than a signed 32-bit int can hold, so it must be kept and compared in a
  // wider type.
  EXPECT_EQ(P::getTrasnferEquipScore(true, 30, 5, 3, 1001), 4'005'701'001);
}

}  // namespace

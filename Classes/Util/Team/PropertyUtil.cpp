/*
 * Applies gains and losses of goods to the club's data. updateProperty() and
 * updatePropertyDecrease() first mark the lists that have to be loaded again, then change directly
 * the amounts kept locally: items, clerks and skin debris. Gains may also switch on red dots, and
 * changed items are announced with a "teaminfo" notification. The score functions at the end pack
 * several sort criteria into one number, the most important in the highest digits.
 */
#include "Util/Team/PropertyUtil.h"

#include "Data/Club/ManagerData.h"
#include "Data/Items/Equipment.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"

namespace {

// Items whose number is stored in the team record.
struct Counted {
  int item;
  // A pointer to the member lets one loop in changeItem() serve all these amounts.
  int TeamInfoVo::*amount;
  int most;      // 0: no limit
  bool isSpent;  // whether losses are subtracted here; those of other items are handled elsewhere
};
constexpr Counted kCounted[] = {{item::kGem, &TeamInfoVo::mGem, 0, true},
                                {item::kPotential, &TeamInfoVo::mQianliProp, 0, false},
                                {item::kStamina, &TeamInfoVo::mTili, 999, true},
                                {item::kEnergy, &TeamInfoVo::mJingli, 99, true},
                                {item::kScore, &TeamInfoVo::mScore, 0, true},
                                {item::kDiamond, &TeamInfoVo::mDiamond, 0, true},
                                {item::kPrestige, &TeamInfoVo::mPrestige, 0, false},
                                {item::kRiseGem, &TeamInfoVo::mRiseGem, 0, false},
                                {item::kPlayerCollection, &TeamInfoVo::mPlayerColPro, 0, false}};

constexpr int kExpCard = 1147;  // doubles the experience for a day

// Adds in long long so that the sum cannot overflow, then limits it. With a limit of 999, 990 + 20
// gives 999; without one the limit is the largest int.
int sum(int amount, long long change, int most = 0) {
  const long long limit = most ? most : std::numeric_limits<int>::max();
  return static_cast<int>(std::clamp<long long>(amount + change, std::numeric_limits<int>::min(), limit));
}

void changeItem(int item, long long change) {
  TeamInfoVo& team = user().teamInfo;
  if (item == item::kCoin) team.setCoin(team.getCoin() + change);
  // The number of cards does not fall below zero: 1 card and a change of -3 leave 0.
  if (item == kExpCard) user().setExpCardNum(std::max(sum(user().getExpCardNum(), change), 0));
  // A loss of an item with isSpent false is skipped here, since subtracting it twice would make
  // the amount too low.
  for (const Counted& one : kCounted)
    if (one.item == item && (change >= 0 || one.isSpent)) team.*one.amount = sum(team.*one.amount, change, one.most);
}

void gainItem(int item, int count) {
  changeItem(item, count);
  TipUtil& tips = *TipUtil::getInstance();
  if (item == item::kCoachAwakening) {
    CoachUtil& coaches = *CoachUtil::getInstance();
    coaches.setAwakeProNum(sum(coaches.getAwakeProNum(), count));
    // The tip can be worked out here just when all coaches are at hand; otherwise it has to be
    // requested.
    if (coaches.getHasGetAllCoach())
      tips.setCoachAwakeStatus(coaches.checkAwakeTip(0));
    else
      tips.setNeedRequestDebrisTip(1);
  }
  if (item == item::kPlayerCollection) tips.setPlayerAchieveTip(user().checkPlayerActive(0, 0, 0));
}

void gainEquipment(int eid) {
  if (eid <= 0) return;
  EquipmentInstanceVo piece;
  Equipment::getInstance()->getEquipInfoById(eid, piece);
  // The piece is a temporary built from its template and serves only the check for the red dot.
  // The club's list gets the real one when it is loaded again.
  PropertyUtil::equipmentHasCome(&piece);
}

void gainSkinDebris(int skinId, int count) {
  UserData& club = user();
  PlayerSkinDataVo* owned = club.playerSkinDic.at(skinId);
  // The first debris of a skin creates its entry, with the number needed taken from the skin's
  // template.
  if (!owned) {
    PlayerSkinVo skin;
    PlayerSkin::getInstance()->getPlayerSkinInfoById(skinId, skin);
    owned = &club.playerSkinDic.need(skinId);
    owned->setSkinId(skinId);
    owned->setUid(club.getUid());
    owned->setNeedNum(skin.getNeedNum());
  }
  // Debris is counted only while the status is 0; later gains leave the number as it is.
  if (owned->getDebrisStatus() == 0) owned->setSkinNum(sum(owned->getSkinNum(), count));
}

// The first card is the clerk himself; further cards count for his stars.
void gainClerk(int clerkId, int count) {
  Dictionary<ClerkInstanceVo>& clerks = user().managerDic;
  if (ClerkInstanceVo* held = clerks.at(clerkId)) return held->setCurNum(sum(held->getCurNum(), count));
  auto clerk = make<ClerkInstanceVo>();
  ManagerData::getInstance()->getClerkInfoById(clerkId, *clerk);
  // An id of 0 after the lookup means that no such clerk was found, and no entry is stored.
  if (clerk->getClerkId() == 0) return;
  // Three cards of a new clerk give the clerk and a number of 2; if he is held already, all three
  // are added.
  clerk->setCurNum(count - 1);
  clerk->setStatus(1);
  clerks.set(clerkId, clerk);
}

// Marks the lists that have to be loaded again after a gain or a loss.
void markLists(int goodsType) {
  UserData& club = user();
  switch (goodsType) {
    case goods::kPlayer:
      return club.setPlayerSyncFlag(1);
    case goods::kEquipment:
      return club.setEquiptSyncFlag(1);
    case goods::kKit:
      // A kit marks its own list and, by falling through, the debris tip as well.
      club.setClothSyncFlag(1);
      [[fallthrough]];
    case goods::kPlayerDebris:
    case goods::kEquipmentDebris:
      return TipUtil::getInstance()->setNeedRequestDebrisTip(1);
    case goods::kHonourPlayer:
      return club.setHpSyncFlag(1);
    case goods::kFightSpirit:
      return club.setFsSyncFlag(1);
  }
}

}  // namespace

PropertyUtil* PropertyUtil::getInstance() { return single<PropertyUtil>(); }

void PropertyUtil::updateProperty(int goodsType, int goodsId, int goodsNum) {
  // Players and some other goods need no more than this mark; the switch below has no case for
  // them.
  markLists(goodsType);
  switch (goodsType) {
    case goods::kEquipment:
      return gainEquipment(goodsId);
    case goods::kItem:
      gainItem(goodsId, goodsNum);
      return notifications::post("teaminfo");
    case goods::kCoach:
      CoachUtil::getInstance()->setSyncCoachListFlag(1);
      return TipUtil::getInstance()->setNeedRequestDebrisTip(1);
    case goods::kClerk:
      return gainClerk(goodsId, goodsNum);
    case goods::kSkinDebris:
      return gainSkinDebris(goodsId, goodsNum);
    case goods::kHonourPlayer:
      if (goodsId > 0 && user().checkPlayerActive(goodsId, 0, 1) > 0) TipUtil::getInstance()->setPlayerAchieveTip(1);
      return;
  }
}

void PropertyUtil::updatePropertyDecrease(int goodsType, int goodsId, int goodsNum) {
  markLists(goodsType);
  if (goodsType != goods::kItem) return;
  // Widened before the sign changes, because the smallest int has no positive counterpart.
  changeItem(goodsId, -static_cast<long long>(goodsNum));
  notifications::post("teaminfo");
}

void PropertyUtil::equipmentHasCome(const EquipmentInstanceVo* piece) {
  TipUtil& tips = *TipUtil::getInstance();
  // Joined with the old value, so a tip that is on stays on when the new piece is of no use.
  tips.setEquipAchieveiTip(tips.getEquipAchieveiTip() | user().checkEquipActive(piece, !piece));
}

// Stars decide before the id as long as ids stay below 10000: 5 stars and id 123 give 50123.
int PropertyUtil::getEquipScore(int star, int eid) { return star * 10000 + eid; }
int PropertyUtil::getEquipScore(int wearerPosition, int star, int eid) {
  return (wearerPosition > 0 ? 100000 : 0) + getEquipScore(star, eid);
}
// Turns the order of stars round: 1 star gives 60000 plus the id, 5 stars give 20000 plus the id.
int PropertyUtil::getSaleEquiptScore(int star, int eid) { return getEquipScore(7 - star, eid); }
int PropertyUtil::getCategoryEquipScore(bool selected, int star, int eid) {
  return selected * 100000 + getEquipScore(star, eid);
}
int PropertyUtil::getCategoryEquipScore(bool selected, int first, int star, int eid) {
  // Compares the selection first, then "first", then stars and id. Selected, first 2, 5 stars and
  // id 123 give 12050123.
  return selected * 10000000 + first * 1000000 + getEquipScore(star, eid);
}
long long PropertyUtil::getTrasnferEquipScore(bool selected, int first, int star, int last, int eid) {
  // A smaller "last" scores higher. Not selected, first 1, 3 stars, last 2 and id 50 give
  // 100000000 + 3000000 + 800000 + 50 = 103800050.
  return selected * 1000000000LL + first * 100000000LL + star * 1000000LL + (10 - last) * 100000LL + eid;
}

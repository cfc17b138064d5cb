/*
 * Fills a card from its template and computes its attributes, and answers small questions about
 * players. getPlayerInitData copies the template, sets level 1, adds growth through
 * calcPlayerDataItem, and only then derives the ratings of the lines. The growth comes from two
 * tables that the object keeps, one for the base by type, star and gradation and one for
 * percentages by player type, plus the bonuses of the ordinary and the senior remould.
 */
#include "Util/Players/PlayerUtil.h"

#include <cmath>

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Growth/PlayerDataReformAdd.h"
#include "Data/Growth/PlayerDataReformSenior.h"
#include "Data/Growth/PlayerLevelExp.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Clock/TimedRequests.h"
#include "Util/Players/HonourAttributes.h"
#include "Util/Players/SeniorText.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"
#include "engine/base/whole.h"

namespace {

using Card = PlayerInstanceVo;
using Type = PlayerGrowTypeVo;

// The values that a new card takes from its template.
constexpr int Card::*kTemplateNumbers[] = {
    &Card::mBattleId,     &Card::mClub,        &Card::mClubAdd,    &Card::mImage,      &Card::mCommentBase,
    &Card::mSelfPosition, &Card::mSex,         &Card::mLegend,     &Card::mStar,       &Card::mGrowType,
    &Card::mPlayerType,   &Card::mSheMen,      &Card::mDaiQiu,     &Card::mChuanQiu,   &Card::mJieWei,
    &Card::mDingRen,      &Card::mQiangDuan,   &Card::mLiLiang,    &Card::mJiShu,      &Card::mSuDu,
    &Card::mPuJiu,        &Card::m1VS1,        &Card::mZhiKong,    &Card::mSkillId1,   &Card::mSkillId2,
    &Card::mSkillId3,     &Card::mDisposition, &Card::mHonourStar, &Card::mHonourStaus};

// Ties an attribute of the card to its percentage in the growth table, so that one loop can handle
// them all.
struct Growth {
  int Card::*attribute;
  int Type::*percent;
  bool remould;  // whether the bonus of the remould counts as well
};
constexpr Growth kGrowth[] = {{&Card::mSheMen, &Type::mSheMen, true},     {&Card::mDaiQiu, &Type::mDaiQiu, true},
                              {&Card::mChuanQiu, &Type::mChuanQiu, true}, {&Card::mJieWei, &Type::mJieWei, true},
                              {&Card::mDingRen, &Type::mDingRen, true},   {&Card::mQiangDuan, &Type::mQiangDuan, true},
                              {&Card::mLiLiang, &Type::mLiLiang, false},  {&Card::mJiShu, &Type::mJiShu, false},
                              {&Card::mSuDu, &Type::mSuDu, false},        {&Card::mPuJiu, &Type::mPuJiu, true},
                              {&Card::m1VS1, &Type::m1VS1, true},         {&Card::mZhiKong, &Type::mZhiKong, false}};

// Type 3, star 5 and gradation 2 give 3005000002. Keys stay distinct while the star is below 1000
// and the gradation below a million.
long long growKey(int type, int star, int gradation) { return (type * 1000LL + star) * 1'000'000LL + gradation; }

}  // namespace

PlayerUtil* PlayerUtil::getInstance() { return single<PlayerUtil>(); }

void PlayerUtil::getPlayerInitData(Card& card, bool withFetter) {
  if (card.getPlayerId() == 0) return;
  Card base;
  PlayerData::getInstance()->getPlayerInfoById(card.getPlayerId(), base);
  // The attributes must be fresh here, since calcPlayerDataItem adds to what the card holds.
  for (const auto number : kTemplateNumbers) card.*number = base.*number;
  card.setName(base.getName());
  card.setDesc(base.getDesc());
  card.setRoad(base.getRoad());
  card.setLevel(1);
  calcPlayerDataItem(card);
  if (withFetter)
    user().calcPlayerZhanli(card, true);
  else
    user().calcPlayerZhanliNoFetter(card, true);
  calcLineRatings(card);
}

// The division is between whole numbers, so 70, 71 and 71 give 70. Call this again after a change
// of attributes.
void PlayerUtil::calcLineRatings(Card& card) {
  card.setAttack((card.getSheMen() + card.getDaiQiu() + card.getChuanQiu()) / 3);
  card.setDefend((card.getJieWei() + card.getDingRen() + card.getQiangDuan()) / 3);
  card.setQuality((card.getLiLiang() + card.getJiShu() + card.getSuDu()) / 3);
  card.setGk((card.getPuJiu() + card.get1VS1() + card.getZhiKong()) / 3);
}

const PlayerGrowBaseVo* PlayerUtil::growBase(int type, int star, int gradation) {
  const auto& bases = growBases_.get([](auto& all) {
    TextDictionary<PlayerGrowBaseVo> growth, honour;
    PlayerGrowBase::getInstance()->getAllPlayerGrowBase(growth);
    PlayerGrowBase::getInstance()->getAllHonourPlayerStarBase(honour);
    for (auto [key, row] : growth) {
      // Only the honour value is taken over from the honour table, and rows found there alone are
      // left out.
      if (const PlayerGrowBaseVo* other = honour.at(key)) row.setHonorVal(other->getHonorVal());
      all.set(growKey(row.getType(), row.getStar(), row.getGradation()), Ref(&row));
    }
  });
  return bases.at(growKey(type, star, gradation));
}

const Type* PlayerUtil::growType(int type) {
  return growTypes_.get([](auto& types) { PlayerGrowType::getInstance()->getAllPlayerGrowType(types); }).at(type);
}

// For an ordinary card the growth is added to the present attributes, so a second call on the same
// card would count it twice. Start from template values.
void PlayerUtil::calcPlayerDataItem(Card& card, const Dictionary<HonourPlayerVo>* honours) {
  // A card with an honour id never grows by level, not even if its record is not found.
  if (card.getHonorId() != 0) {
    if (!honours) honours = &user().honourRecordDic;
    if (const HonourPlayerVo* honour = honours->at(card.getHonorId())) takeHonourAttributes(card, *honour);
    return;
  }
  if (card.getStar() > 8 || card.getLevel() <= 0) return;
  const Type* type = growType(card.getPlayerType());
  if (!type) return;
  const PlayerGrowBaseVo* base = growBase(card.getGrowType(), card.getStar(), card.getGradation());
  // A missing row counts as 0, which drops the growth by level but keeps the remould bonus.
  const int value = base ? base->getValue() : 0;
  const int bonus = getRemouldPlayerBaseAddValue(card) + getSeniorRemouldPlayerBaseAddValue(card);
  for (const Growth& growth : kGrowth) {
    const int percent = type->*growth.percent;
    int& attribute = card.*growth.attribute;
    // At 50 percent, a base of 4 and level 11, the attribute gains 0.5 * 4 * 10 = 20; at level 1
    // it gains nothing. Growth is cut to a whole number, while the bonus is rounded up: a bonus of
    // 3 at 50 percent is 1.5 and adds 2.
    attribute = toWhole(attribute + std::trunc(percent / 100.0 * value * (card.getLevel() - 1)));
    if (growth.remould) attribute = toWhole(attribute + std::ceil(bonus * percent / 100.0));
  }
}

int PlayerUtil::getRemouldPlayerBaseAddValue(const Card& card) {
  const int level = card.getReformLevel();
  if (level < 1 || level > 6) return 0;
  Steps steps;
  PlayerDataReform::getInstance()->getPlayerReformDataByPlayerId(card.getPlayerId(), steps);
  PlayerReformAddVo* step = steps.at(level);
  if (!step) return 0;
  PlayerDataReformAdd::getInstance()->getPlayerReformAddDataById(step->getReformId(), *step);
  // Only the step of the current level counts; earlier ones are not summed. A fixed value of 10
  // and 2 for each count give 16 at count 3.
  return step->getAddValue3() + card.getReformCount() * step->getAddValue2();
}

int PlayerUtil::getSeniorRemouldPlayerBaseAddValue(const Card& card) {
  const auto [level, count] = seniorText::levelAndCount(card.getReformSenior());
  if (level < 1 || level > 6) return 0;
  Steps steps;
  const int type = PlayerDataReformSenior::getInstance()->getSeniorPlayerType(card.getPlayerId());
  // For a player without a senior type the steps stay empty, and the bonus is 0.
  if (type > 0) PlayerDataReformSenior::getInstance()->getReformSeniorDataByType(type, steps);
  const PlayerReformAddVo* step = steps.at(level);
  return step ? step->getAddValue3() + count * step->getAddValue2() : 0;
}

int PlayerUtil::getProvidedExp(const Card& card) {
  const int exp = PlayerLevelExp::getInstance()->getExpByLevelAndStar(card.getLevel(), card.getStar());
  if (card.getSex() != 1) return exp;
  // Cards of sex 1 provide an extra amount at stars 2 and 3 only.
  return exp + (card.getStar() == 2 ? 6000 : card.getStar() == 3 ? 30000 : 0);
}

void PlayerUtil::getGradationCost(int gradation, GradationCostVo& cost) {
  PlayerData::getInstance()->getPlayerGradationConst(gradation, cost);
}

int PlayerUtil::getPlayerSellGradeProp(int gradation) {
  return PlayerData::getInstance()->getPlayerSellGradePropNum(gradation);
}

bool PlayerUtil::getPlayerSkinStatus(int playerId) {
  return PlayerSkin::getInstance()->getPlayerSkinCountByPlayerId(playerId) > 0;
}

int PlayerUtil::getPlayerSkinType(int skinId) { return PlayerSkin::getInstance()->getPlayerSkinTypeById(skinId); }

// Either condition is enough: the player belongs to the user's own club, or the bound player is on
// the fixed list.
bool PlayerUtil::getIsVipPlayer(int playerId, long long boundPlayer) {
  constexpr int kBound[] = {10007915, 10007938, 10008660, 10008856};
  return PlayerData::playsForOwnClub(playerId) || std::ranges::find(kBound, boundPlayer) != std::end(kBound);
}

bool PlayerUtil::isInPlayerBattleDic(int playerId) {
  // Compares player ids and not card ids, so another card of the same player in the lineup also
  // counts.
  for (auto [position, player] : clubSquad().lineup())
    if (player.getPlayerId() == playerId) return true;
  return false;
}

void PlayerUtil::getAllPlayerZhuangtai() {
  // The hook can be unset, and then the call does nothing.
  if (timedRequests.conditions) timedRequests.conditions();
}

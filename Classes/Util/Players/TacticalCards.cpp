/*
 * Prepares cards for the tactical mode: it gathers the recruits, completes a card from its base
 * card and spreads a total power over eight attributes. Each attribute gets a per mille share set
 * by the player type, so power 2000 with a factor of 150 gives 300.
 */
#include "Util/Players/TacticalCards.h"

#include <cmath>

#include "Util/Power/TacticalBuffs.h"
#include "engine/base/whole.h"

namespace tactical {
namespace {

struct Share {
  int Card::*attribute;
  int PlayerGrowTypeVo::*factor;  // per mille
};
using Type = PlayerGrowTypeVo;
constexpr Share kShares[] = {{&Card::mSheMen, &Type::mSheMen},     {&Card::mDaiQiu, &Type::mDaiQiu},
                             {&Card::mChuanQiu, &Type::mChuanQiu}, {&Card::mJieWei, &Type::mJieWei},
                             {&Card::mDingRen, &Type::mDingRen},   {&Card::mQiangDuan, &Type::mQiangDuan},
                             {&Card::mPuJiu, &Type::mPuJiu},       {&Card::m1VS1, &Type::m1VS1}};

void share(Card& card, const Type& type, long long power) {
  for (const auto& [attribute, factor] : kShares)
    card.*attribute = toWhole(static_cast<double>(power * (type.*factor)) / 1000.0);
}

}  // namespace

// First computes the rating that belongs to the team's value, then the power that has this rating: the inverse of
// power::rating().
int powerOf(int teamValue) {
  constexpr double kCurve = 1.9417476654052734;
  // A value of 1000 gives the rating 41 and a power of about 85. Negative values count as 0, and
  // ratings up to 5 return 0, because pow() has no real result for a negative base with these
  // exponents.
  const double rating = std::trunc(std::pow(11.0 * std::max(0, teamValue), 0.4));
  return rating <= 5 ? 0 : toWhole(std::pow((rating - 5) / 3.65, kCurve));
}

Cards recruitCards(std::string_view ids) {
  TactialAdvanceData& tables = *TactialAdvanceData::getInstance();
  Cards cards;
  const std::string read = tables.getAllRecruitPlayerData(cards, ids);
  // Has to come second: without ids from the caller, it uses those that the first call returned.
  tables.getMyRecruitPlayerData(cards, ids.empty() ? std::string_view(read) : ids);
  return cards;
}

void resetPlayerDataByPlayerType(Card& card, const Card& base) {
  // With no type chosen, or the base's own, the attributes are copied exactly. Another type
  // spreads the base's total anew; an unknown one leaves the card as it is.
  if (card.getHonourPlayerType() == 0 || card.getHonourPlayerType() == base.getPlayerType()) {
    for (const Share& one : kShares) card.*one.attribute = base.*one.attribute;
    card.setHonourBuff(base.getHonourBuff());
    card.setHonourSkill(base.getHonourSkill());
  } else if (const Type* type = playerTypeOf(card.getHonourPlayerType())) {
    share(card, *type, base.getCommentBase());
    card.setHonourBuff(type->getBuff());
    card.setHonourSkill(type->getSkill());
  }
}

void calcHonourPlayerDataItem(Card& card) {
  if (card.getHonourStaus() == 0) return;
  // The shares are kept while the value stays the same; a value of 0 or less is computed each
  // time.
  if (card.getHonourValue() > 0 && card.getHonourValue() == card.getHonourOldValue()) return;
  if (const Type* type = playerTypeOf(card.getHonourPlayerType()))
    share(card, *type, toWhole(static_cast<double>(card.getHonourValue()) * card.getRentAdd() / 1000.0));
  card.setHonourOldValue(card.getHonourValue());
}

void completeFrom(const Card& base, Card& card) {
  static constexpr FieldOf<Card> kBaseFields[] = {FIELDS(Card, BattleId, Name, Desc, Image, GrowType, Club,
                                                         SelfPosition, Star, Sex, Legend, Road, ClubAdd, Disposition,
                                                         Zonghe, TypeStr, SkillId1, PlayerType)};
  // HonourPlayerType is read here and is not among the copied fields, so a chosen type has to be
  // on the card before the call.
  resetPlayerDataByPlayerType(card, base);
  copy(card, base, kBaseFields);
  card.setLevel(1);
  card.setInitStar(base.getStar());
}

}  // namespace tactical

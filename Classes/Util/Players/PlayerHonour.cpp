/*
 * Works out the growth of honour players and looks up their bindings. calcHonourPlayerPro()
 * computes one total from table rows and the card's attributes, and getHonourPlayerDeatilPro()
 * splits it by the weights of the honour type. The parts go to the card's Add fields, while the
 * attributes themselves stay as they are.
 */
#include <cmath>

#include "Data/Records/TeamRecords.h"
#include "Util/Players/HonourAttributes.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Power/Power.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

// Honour players: what their growth adds, how far it goes, and who is bound to whom.

void takeHonourAttributes(PlayerInstanceVo& card, const HonourPlayerVo& honour) {
  card.setSheMen(honour.getSheMen());
  // The record's GuoRen is the card's DaiQiu. The split below matches this: the DaiQiu weight, at
  // place 1, ends in AddGuoren.
  card.setDaiQiu(honour.getGuoRen());
  card.setChuanQiu(honour.getChuanQiu());
  card.setJieWei(honour.getJieWei());
  card.setDingRen(honour.getDingRen());
  card.setQiangDuan(honour.getQiangDuan());
  card.setPuJiu(honour.getPuJiu());
  card.set1VS1(honour.getVs());
}

int PlayerUtil::getHonourPlayerStarValue(int type, int star, int gradation) {
  // With type or star 0 no row is looked up, and the result is 0, as for a missing row.
  const PlayerGrowBaseVo* base = type > 0 && star > 0 ? growBase(type, star, gradation) : nullptr;
  return base ? base->getHonorVal() : 0;
}

int PlayerUtil::getHonourPlayerStarGrowValue(int type, int star, int gradation) {
  const PlayerGrowBaseVo* base = type > 0 && star > 0 ? growBase(type, star, gradation) : nullptr;
  return base ? base->getValue() : 0;
}

// Returns (600 + sum of the attributes) x percentage of the player's type + growth by level + points for star and
// grade. Divides this total among the eight attributes.
int PlayerUtil::calcHonourPlayerPro(PlayerInstanceVo& card) {
  int attributes = 600;
  for (const int value : power::attributesOf(card)) attributes += value;
  HorReinforceLevelVo row;
  PlayerGrowBase::getInstance()->getHonourPlayerLevelData(card.getLevel(), row);
  const int star = getHonourPlayerStarValue(card.getGrowType(), card.getStar(), card.getGradation());
  // Without a player type the percentage is 100, which leaves the sum unchanged. Otherwise it is
  // read at star 5 and gradation 0, whatever the card has.
  const int type = card.getPlayerType() > 0 ? getHonourPlayerStarValue(card.getPlayerType(), 5, 0) : 100;
  const int base = attributes * type / 100;
  const float rate = static_cast<float>(star + row.getRatio()) / 1000.0f;
  // The whole division gives 2 steps at level 45. With star 100, ratio 150 and an added value of
  // 10, rate is 0.25 and growth is floor(10 x (0.25 x 45 + 2)) = floor(132.5) = 132.
  const auto level = static_cast<float>(card.getLevel()), steps = static_cast<float>(card.getLevel() / 20);
  // std::fma rounds only once. With a separate "*" and "+", the result could be another whole number.
  const float growth = std::floor(static_cast<float>(row.getAddValue()) * std::fma(rate, level, steps));
  const int total = toWhole(static_cast<float>(base) + growth) +
                    getHonourPlayerStarGrowValue(card.getGrowType(), card.getStar(), card.getGradation());
  IntDictionary shares;
  getHonourPlayerDeatilPro(card.getHonourPlayerType(), total, shares);
  // The shares stay empty if the honour type has no row. The card then keeps its earlier Add
  // values, though the total is still returned.
  if (shares.count() == 8) {
    card.setAddShemen(shares.at(0)->value);
    card.setAddGuoren(shares.at(1)->value);
    card.setAddChuanqiu(shares.at(2)->value);
    card.setAddJiewei(shares.at(3)->value);
    card.setAddDingren(shares.at(4)->value);
    card.setAddQiangduan(shares.at(5)->value);
    card.setAddPujiu(shares.at(9)->value);
    card.setAdd1VS1(shares.at(10)->value);
  }
  return total;
}

void PlayerUtil::getHonourPlayerDeatilPro(int type, int total, IntDictionary& shares) {
  const PlayerGrowTypeVo* row = growType(type);
  if (!row) return;
  const std::pair<int, int> percents[] = {{0, row->getSheMen()}, {1, row->getDaiQiu()},  {2, row->getChuanQiu()},
                                          {3, row->getJieWei()}, {4, row->getDingRen()}, {5, row->getQiangDuan()},
                                          {9, row->getPuJiu()},  {10, row->get1VS1()}};
  int sum = 0;
  for (const auto& [place, percent] : percents) sum += percent;
  // The weights need not add up to 100, since each is divided by their sum. Fractions are dropped:
  // a total of 100 over eight equal weights gives 12 each, 96 together. 1LL widens the product so
  // that it does not overflow an int.
  for (const auto& [place, percent] : percents)
    shares.set(place, make<Box<int>>(sum ? static_cast<int>(1LL * total * percent / sum) : 0));
}

bool PlayerUtil::getIsMaxLevelHonor(int level) {
  return !PlayerGrowBase::getInstance()->getHonourPlayerByLevel(level + 1);
}
bool PlayerUtil::getIsMaxStarHonor(int star) { return !PlayerGrowBase::getInstance()->getHonourPlayerByStar(star + 1); }
bool PlayerUtil::getIsMaxAdvHonor(int gradation) {
  return !PlayerGrowBase::getInstance()->getHonourPlayerByAdv(withStep(gradation));
}

long long PlayerUtil::getBindBasePlayerId(long long honourId) {
  const HonourPlayerVo* honour = user().honourRecordDic.at(honourId);
  return honour ? honour->getBindPlayer() : 0;
}

// Searches the records, since the binding is read from the honour player's side. Pass a real card
// id: 0 stands for no binding and would match an unbound record.
long long PlayerUtil::getBindHonourPlayerId(long long cardId) {
  for (auto [id, honour] : user().honourRecordDic)
    if (honour.getBindPlayer() == cardId) return honour.getId();
  return 0;
}

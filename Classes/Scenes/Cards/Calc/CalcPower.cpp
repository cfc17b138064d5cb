/*
 * Adds up a player's power and keeps the steps for display. total() starts with ten times the
 * comment base and the values of all equipment, then adds each attribute after raising it by its
 * relations and the stadium. Each attribute also leaves a Line with its parts. valueOf() serves
 * both the sum and the lines, so they agree on what a piece is worth.
 */
#include "Scenes/Cards/Calc/CalcPower.h"

#include "Data/Grounds/StadiumData.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Records/EquipmentInstanceVo.h"

namespace {

struct Attribute {
  int PlayerInstanceVo::*base;
  int PlayerInstanceVo::*potential;  // null: the attribute takes no potential
};
// The order is fixed: place 0 is type 5 and place 11 is type 16 in relations and equipment, and
// the calculator's names and potential boxes use the same places.
constexpr Attribute kAttributes[CalcPower::kKinds] = {{&PlayerInstanceVo::mSheMen, &PlayerInstanceVo::mAddShemen},
                                                      {&PlayerInstanceVo::mDaiQiu, &PlayerInstanceVo::mAddGuoren},
                                                      {&PlayerInstanceVo::mChuanQiu, &PlayerInstanceVo::mAddChuanqiu},
                                                      {&PlayerInstanceVo::mJieWei, &PlayerInstanceVo::mAddJiewei},
                                                      {&PlayerInstanceVo::mDingRen, &PlayerInstanceVo::mAddDingren},
                                                      {&PlayerInstanceVo::mQiangDuan, &PlayerInstanceVo::mAddQiangduan},
                                                      {&PlayerInstanceVo::mLiLiang, nullptr},
                                                      {&PlayerInstanceVo::mJiShu, nullptr},
                                                      {&PlayerInstanceVo::mSuDu, nullptr},
                                                      {&PlayerInstanceVo::mPuJiu, &PlayerInstanceVo::mAddPujiu},
                                                      {&PlayerInstanceVo::m1VS1, &PlayerInstanceVo::mAdd1VS1},
                                                      {&PlayerInstanceVo::mZhiKong, nullptr}};

}  // namespace

int CalcPower::attributeOf(const PlayerInstanceVo& player, int place) {
  const Attribute& attribute = kAttributes[place];
  return player.*attribute.base + (attribute.potential ? player.*attribute.potential : 0);
}

int CalcPower::valueOf(const EquipmentInstanceVo& piece, int which) {
  constexpr int kNone = 100;
  const int type = which == 1 ? piece.getAddType1() : piece.getAddType2();
  // A negative type, type 100 or a piece without a positive eid counts as no attribute.
  if (type < 0 || type == kNone || piece.getEid() <= 0) return 0;
  return static_cast<int>(EquipmentLevel::getInstance()->getAddValue(
      piece.getInitStar(), piece.getStar(), which == 1 ? piece.getAddBase1() : piece.getAddBase2(),
      which == 1 ? piece.getAddGrow1() : piece.getAddGrow2(), piece.getLevel()));
}

int CalcPower::total(std::array<Line, kKinds>& lines) const {
  int total = player.getCommentBase() * 10;
  // Equipment enters the total here, once. Below, it goes only into the lines, or it would count
  // twice.
  for (auto [slot, piece] : equipment) total += valueOf(piece, 1) + valueOf(piece, 2);
  // Hundredths of a percent become percent: 250 gives 2.5.
  const double stadium = StadiumData::getInstance()->getStadiumAddValue(1, stadiumLevel) / 100.0;
  for (int place = 0; place < kKinds; ++place) {
    const int kind = kFirstKind + place;
    Line line;
    line.attribute = attributeOf(player, place);
    line.stadium = stadium;
    for (auto [id, relation] : player.relationDic) {
      const Box<int>* on = activeRelations.at(id);
      // A relation without an entry is treated like one that is switched off.
      if (!on || !on->value) continue;
      if (relation.getAddType1() == kind) line.relations += relation.getAddValue1();
      if (relation.getAddType2() == kind) line.relations += relation.getAddValue2();
    }
    for (auto [slot, piece] : equipment) {
      if (piece.getAddType1() == kind) line.equipment += valueOf(piece, 1);
      if (piece.getAddType2() == kind) line.equipment += valueOf(piece, 2);
    }
    // Attribute 200 with 10% from relations and 2.5% from the stadium gives 200 * 1.125 = 225.
    // With equipment of 30 the line shows 255, but the total takes 225. Fractions are cut off line
    // by line, before the sum.
    const int own = static_cast<int>(line.attribute * ((line.relations + stadium) / 100 + 1));
    line.power = own + line.equipment;
    total += own;
    lines[place] = line;
  }
  return total;
}

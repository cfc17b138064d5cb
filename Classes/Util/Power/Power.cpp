/*
 * Holds rules that depend on their arguments and the data tables, and keep no state between calls
 * except in Averages. Attributes travel as Kinds, where kind 5 has index 0. developedOf() joins a
 * card's values with sublimation and favour. Formations become Lines, whose codes 8, 4, 2 and 1
 * are single bits, so that positionRate() can test them against a sum of suitable lines.
 */
#include "Util/Power/Power.h"

#include <cmath>

#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Players/SkillData.h"
#include "Data/Records/CoachInfoVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Players/Injury.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/base/whole.h"

namespace power {
namespace {

int digit(char c) { return c >= '0' && c <= '9' ? c - '0' : 0; }

}  // namespace

// The order is that of the kinds from 5 to 16. The zeros hold the places of kinds 11 to 13 and 16;
// without them, the goalkeeper's values would land on wrong kinds. The same holds for
// additionsOf().
Kinds<int> attributesOf(const PlayerInstanceVo& card) {
  return {card.getSheMen(),
          card.getDaiQiu(),
          card.getChuanQiu(),
          card.getJieWei(),
          card.getDingRen(),
          card.getQiangDuan(),
          0,
          0,
          0,
          card.getPuJiu(),
          card.get1VS1(),
          0};
}

Kinds<int> additionsOf(const PlayerInstanceVo& card) {
  return {card.getAddShemen(),
          card.getAddGuoren(),
          card.getAddChuanqiu(),
          card.getAddJiewei(),
          card.getAddDingren(),
          card.getAddQiangduan(),
          0,
          0,
          0,
          card.getAddPujiu(),
          card.getAdd1VS1(),
          0};
}

Sublimation sublimationOf(const PlayerInstanceVo& card) {
  const auto& levels = PlayerSublimeData::getInstance()->getAllPlayerSublineData();
  Sublimation all;
  for (const int kind : kKinds) {
    // Kinds 5 to 7 follow the attack level, 8 to 10 the defence level, and 14 and 15 the
    // goalkeeper level.
    const int level = kind < 8 ? card.getRAtkLevel() : kind < 14 ? card.getRDefLevel() : card.getRGkLevel();
    const PlayerSublimeVo* row = level > 0 ? levels.at(level) : nullptr;
    if (!row) continue;
    all.points.add(kind, row->getAdd_Value());
    all.rate.add(kind, row->getAdd_Value_Pre());
  }
  return all;
}

Bond bondOf(int favourLevel, int skillId) {
  PlayerFetterVo level;
  FetterGiftData::getInstance()->getCurFetterDataByLevel(favourLevel, level);
  Bond bond{level.getPropBonusAll(), level.getPropBonusSingle(), 0};
  if (bond.single > 0 && skillId > 0) {
    const int place = PlayerUtil::getPlayerFetterIdx(SkillData::getInstance()->getSkillAddTypeById(skillId));
    // Places count from 0 and kinds from 5, so place 2 is kind 7.
    if (place >= 0) bond.kind = place + 5;
  }
  return bond;
}

Kinds<int> developedOf(const PlayerInstanceVo& card, const Sublimation& sublimation, const Bond& bond) {
  Kinds<int> row = attributesOf(card);
  const Kinds<int> additions = additionsOf(card);
  for (const int kind : kKinds) row.add(kind, additions.of(kind) + sublimation.points.of(kind) + bond.all);
  // Without a preferred attribute the kind is 0, which add() ignores, so the single bonus is lost.
  row.add(bond.kind, bond.single);
  return row;
}

// Negative powers are raised to 0 first, since pow() gives no number for a negative base with such
// an exponent. A power of 0 shows as 5, and 10000 as 424.
int rating(int power) { return static_cast<int>(std::floor(3.65 * std::pow(std::max(power, 0), 0.515) + 5.0)); }

// In "442", positions 2 to 5 are defence, 6 to 9 midfield, and 10 and 11 forwards. Position 1 is
// the goalkeeper even when all lines are 0.
int Lines::at(int position) const {
  if (position == 1) return 8;
  if (position < 1) return 0;
  if (position <= defenders + 1) return 4;
  if (position <= defenders + midfielders + 1) return 2;
  return position <= defenders + midfielders + forwards + 1 ? 1 : 0;
}

// Only the first three characters count: "4231" reads as 4, 2 and 3, which linesOf() rejects
// because the sum is 9.
Lines digitsOf(std::string_view formation) {
  if (formation.size() < 3) return {};
  return {digit(formation[0]), digit(formation[1]), digit(formation[2])};
}

Lines linesOf(std::string_view formation) {
  const Lines lines = digitsOf(formation);
  return lines.defenders + lines.midfielders + lines.forwards == 10 ? lines : Lines();
}

int woundRate(int wound, double treated) {
  const int loss = wound == 1 ? kLightInjuryLoss : wound == 2 ? kHeavyInjuryLoss : 0;
  // The treated share reduces the loss, not the result: a loss of 20 with 0.25 treated leaves 85
  // percent.
  return loss ? toWhole(100 - loss * (1 - treated)) : 100;
}

// A player with suits 6 fits defence and midfield: he shows 100 percent there, 70 in the forward
// line and 10 in goal. A goalkeeper in the field also shows 10, unless that line suits him too.
int positionRate(int suits, int position, std::string_view formation) {
  if (position < 1 || position > 11) return 100;
  if (position == 1) return suits & 8 ? 100 : 10;
  if (formation.size() < 3) return 100;
  const int line = linesOf(formation).at(position);
  if (!line) return 0;
  if (suits & line) return 100;
  return suits & 8 ? 10 : 70;
}

// defenders() divides by the number of defenders plus 3, to match the triple weight. Four
// defenders of 70 and a goalkeeper of 84 give 532 / 7 = 76.
void Averages::add(int position, int rating) {
  sum_ += rating;
  switch (lines_.at(position)) {
    case 8:
      defence_ += 3 * rating;
      break;
    case 4:
      defence_ += rating;
      break;
    case 2:
      midfield_ += rating;
      break;
    case 1:
      forward_ += rating;
      break;
  }
}

// Tactics are in thousandths: an attribute of 200 with a tactic of 50 and a rate of 50 percent
// adds 105. Ids outside 1 to 10 add nothing, and goalkeeping has no tactic.
Kinds<double> coachShares(const CoachInfoVo& coaches, int attackTactic, int defenceTactic,
                          const CoachAddValueVo& rates) {
  const auto tactic = [&](int id) { return id >= 1 && id <= 10 ? coaches.tactics[id] / 1000.0 : 0.0; };
  const double attack = tactic(attackTactic), defence = tactic(defenceTactic);
  const auto attacks = [&](int value) { return value * (1 + attack) * (rates.getAtkAddRate() / 100.0); };
  const auto defends = [&](int value) { return value * (1 + defence) * (rates.getDefAddRate() / 100.0); };
  const auto keeps = [&](int value) { return value * (rates.getGkAddRate() / 100.0); };
  return {attacks(coaches.getShemen()),
          attacks(coaches.getDaiqiu()),
          attacks(coaches.getChuanqiu()),
          defends(coaches.getJiewei()),
          defends(coaches.getDingren()),
          defends(coaches.getQiangduan()),
          0,
          0,
          0,
          keeps(coaches.getPujiu()),
          keeps(coaches.getVs1()),
          0};
}

// Cutting comes before adding, so that the stored parts add up to the total: 10.6 and 10.6 give
// 20, not 21.
int wholeCoachShares(const Kinds<double>& parts, PlayerCoachInfoVo* shares) {
  Kinds<int> whole{};
  int sum = 0;
  for (const int kind : kKinds) {
    whole.add(kind, toWhole(parts.of(kind)));
    sum += whole.of(kind);
  }
  if (!shares) return sum;
  shares->setShemen(whole.of(5));
  shares->setDaiqiu(whole.of(6));
  shares->setChuanqiu(whole.of(7));
  shares->setJiewei(whole.of(8));
  shares->setDingren(whole.of(9));
  shares->setQiangduan(whole.of(10));
  shares->setPujiu(whole.of(14));
  shares->setVs1(whole.of(15));
  shares->setZhanli(sum);
  return sum;
}

}  // namespace power

/*
 * Works out how much the equipment of a player adds to his power, in total or for one attribute
 * kind, and what the remould slots of a piece give. wornBy picks the player's pieces and turns
 * each into a Worn, which holds its attributes at the current level and its soul and slot rates.
 * setsOf then finds the identified sets among them, whose percentages apply on top. Marked
 * collects, piece by piece, the values on which those percentages are taken. The UserData methods
 * at the end run all this on the club's own dictionaries with the default rule.
 */
#include "Util/Power/EquipPower.h"

#include <cmath>
#include <optional>

#include "Base/Texts.h"
#include "Data/Items/CommonEquipmentSoul.h"
#include "Data/Items/Equipment.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Records/TeamRecords.h"
#include "engine/base/whole.h"

using power::Kinds;

namespace {

constexpr int kSlots = 5;
// A slot whose second bonus has this kind raises the first attribute of its piece, in per mille.
constexpr int kBoost = 1000;

// Negative kinds and 100 stand for "no attribute". Kind 0 passes.
bool exists(int kind) { return kind >= 0 && kind != 100; }

// Cuts downwards before the conversion: 12.9 becomes 12.
int whole(double value) { return toWhole(std::floor(value)); }

// Adds up the bonuses of the attribute kinds for which a player wears an identified set; there are three at most.
class Marked {
 public:
  // Takes over only kind and percentage. The sums start empty, which is not the same as 0:
  // identifyValues skips empty ones.
  explicit Marked(const Dictionary<IdentifySet>& sets) {
    for (auto [kind, set] : sets)
      if (count_ < 3) sets_[count_++] = {static_cast<int>(kind), set.percent, {}};
  }
  // Values of a kind without an identified set are dropped here, so callers can pass in
  // everything.
  void add(int kind, double value) {
    for (Set& set : *this)
      if (set.kind == kind) set.sum = set.sum.value_or(0) + value;
  }
  // Discards what was collected for the kind so far. ofPlayer uses it to let a later slot take the
  // place of an earlier one.
  void replace(int kind, double value) {
    for (Set& set : *this)
      if (set.kind == kind) set.sum = value;
  }
  struct Set {
    int kind;
    double percent;
    std::optional<double> sum;
  };
  // The range ends at the sets that were filled in, so loops don't see the unused places.
  Set* begin() { return sets_; }
  Set* end() { return sets_ + count_; }

 private:
  Set sets_[3] = {};
  int count_ = 0;
};

}  // namespace

// Points into the dictionaries of EquipPower and must not outlive their entries.
struct EquipPower::Worn {
  const EquipmentInstanceVo* piece;
  const Dictionary<EquipRemouldVo>* remould;
  int soul, boost;       // per mille
  double first, second;  // the two attributes at the piece's level and star; 0 where it has none

  bool hasFirst() const { return exists(piece->getAddType1()); }
  bool hasSecond() const { return exists(piece->getAddType2()); }
  // Calls take() for the slots 1 to 5 in this order, and leaves out those without a line. A piece
  // that was never remoulded has no dictionary, so nothing is called.
  template <class F>
  void eachSlot(F&& take) const {
    for (int slot = 1; remould && slot <= kSlots; ++slot)
      if (EquipRemouldVo* line = remould->at(slot)) take(*line);
  }
  // Calls take() for every bonus of the slots, with its kind, its value, and whether it is the slot's first. Leaves out
  // slots that only raise the first attribute.
  template <class F>
  void eachBonus(F&& take) const {
    eachSlot([&](const EquipRemouldVo& line) {
      take(line.getAddType(), line.getAddValue(), true);
      // kBoost is a rate, not an amount of some attribute. It is already in "boost" and would
      // otherwise be added as points.
      if (line.getAddType2() != 0 && line.getAddType2() != kBoost) take(line.getAddType2(), line.getAddValue2(), false);
    });
  }
};

EquipPower::Worn EquipPower::worn(const EquipmentInstanceVo& piece) const {
  EquipmentLevel* levels = EquipmentLevel::getInstance();
  const auto attribute = [&](int kind, int base, int grow) {
    return exists(kind) ? levels->getAddValue(piece.getInitStar(), piece.getStar(), base, grow, piece.getLevel()) : 0;
  };
  Worn worn{&piece,
            remoulds_.at(piece.getId()),
            CommonEquipmentSoul::getInstance()->getEquipAllAdd(piece, pieces_, souls_),
            0,
            attribute(piece.getAddType1(), piece.getAddBase1(), piece.getAddGrow1()),
            attribute(piece.getAddType2(), piece.getAddBase2(), piece.getAddGrow2())};
  // The boost can only be summed now, since eachSlot reads the remould pointer that was just set.
  worn.eachSlot([&](const EquipRemouldVo& line) {
    if (line.getAddType2() == kBoost) worn.boost += line.getAddValue2();
  });
  return worn;
}

std::vector<EquipPower::Worn> EquipPower::wornBy(long long playerId) const {
  std::vector<Worn> all;
  // Without this check, the id 0 would match every piece whose wearer field is 0.
  if (playerId <= 0) return all;
  for (auto [id, piece] : pieces_)
    if (piece.*rule_.wearer == playerId) all.push_back(worn(piece));
  return all;
}

// Groups the pieces by their identified kind and keeps one piece per category, so two of the same
// category don't make a pair. Returns no sets if the rule switches identification off.
Dictionary<IdentifySet> EquipPower::setsOf(const std::vector<Worn>& pieces) const {
  if (!rule_.identification) return {};
  Dictionary<Dictionary<Box<const EquipmentInstanceVo*>>> groups;  // by kind, then by category
  for (const Worn& worn : pieces)
    if (const int kind = worn.piece->getAuthType(); kind > 0)
      groups.need(kind).set(worn.piece->getCategory(), make<Box<const EquipmentInstanceVo*>>(worn.piece));
  Dictionary<IdentifySet> sets;
  const auto text = [](const char* key) { return toInt(texts::reinforce(key)); };
  for (auto [kind, group] : groups) {
    // A single piece is no set. From here on there is at least one pair, so pairs - 1 is a valid
    // index.
    if (group.count() < 2) continue;
    int stars = 0;
    // Only stars above 6 count, and only on pieces that started with more than 5. Such a piece
    // with 8 stars adds 2.
    for (auto [category, piece] : group)
      if (piece.value->getStar() > 6 && Equipment::getInstance()->getEquipInitStarById(piece.value->getEid()) > 5)
        stars += piece.value->getStar() - 6;
    constexpr const char* kPairs[] = {"ei_add_pro_1", "ei_add_pro_2", "ei_add_pro_3"};
    const int pairs = group.count() / 2;
    // The texts hold thousandths of a percent: 5000 gives 5.0, which later adds 10 to a value of
    // 200. Five pieces make two pairs and use the second text. The check keeps the index within
    // the three texts.
    const float base = pairs <= 3 ? static_cast<float>(text(kPairs[pairs - 1])) / 1000.0f : 0.0f;
    const float more = stars ? static_cast<float>(text("ei_add_pro_4") * stars) / 1000.0f : 0.0f;
    IdentifySet& set = sets.need(kind);
    set.percent = base + more;
    set.count = pairs * 2;
  }
  return sets;
}

// Returns what souls and slots add to the first attribute.
int EquipPower::boostOf(const Worn& worn) const {
  // The early cut can change the result: 9.5 at 320 per mille gives 3.04, so 3, but cut to 9 first
  // it gives 2.88, so 2.
  const double first = rule_.wholeBoost ? whole(worn.first) : worn.first;
  return whole(first * (worn.soul + worn.boost) / 1000);
}

// Adds up three numbers for each piece: the first attribute with the bonuses of the remould slots and with what souls
// and slots add to it; the second attribute, which only souls raise; and the identified value. Each identified set adds
// a percentage of all that belongs to its attribute. These percentages are cut to a whole number only once, at the end.
int EquipPower::ofPlayer(long long playerId, Kinds<double>& shares) const {
  const std::vector<Worn> pieces = wornBy(playerId);
  const Dictionary<IdentifySet> sets = setsOf(pieces);
  int sum = 0;
  double ofSets = 0;
  for (const Worn& worn : pieces) {
    const EquipmentInstanceVo& piece = *worn.piece;
    // Both start empty for each piece. The slots are kept apart from the main values, so that
    // replace() drops an earlier slot but not the piece's own attribute of the same kind.
    Marked main(sets), remould(sets);
    double total = 0;
    const auto add = [&](Marked& marked, int kind, double value) {
      shares.add(kind, value);
      marked.add(kind, value);
    };
    if (worn.hasFirst()) {
      total += worn.first;
      add(main, piece.getAddType1(), worn.first);
    }
    worn.eachBonus([&](int kind, int value, bool first) {
      total += value;
      // Two slots that give 30 and 50 of one kind count as 80 for the set if slots add up,
      // otherwise as 50. "total" and "shares" get both in either case.
      if (first && !rule_.slotsAddUp) remould.replace(kind, 0);
      add(remould, kind, value);
    });
    if (worn.hasFirst() && worn.soul + worn.boost > 0) {
      const double more = boostOf(worn);
      total += more;
      add(main, piece.getAddType1(), more);
    }
    // Cut once per piece, after everything that belongs to the first attribute: 100.5 + 20 + 10
    // gives 130.
    sum += whole(total);
    // Has to wait until all slots are through, because replace() may still discard a value before.
    for (const Marked::Set& set : remould) main.add(set.kind, set.sum.value_or(0));
    if (worn.hasSecond()) {
      // Souls raise the second attribute, slots don't: 80.5 with a soul rate of 100 gives 88.55,
      // so 88.
      const int second = whole(worn.second * (worn.soul / 1000.0 + 1));
      sum += second;
      add(main, piece.getAddType2(), second);
    }
    const int identified = rule_.identification ? piece.getAuthValue() : 0;
    sum += identified;
    // The identified value counts for the percentage of its set, too, so it has to be in before
    // the next loop.
    main.add(piece.getAuthType(), identified);
    for (const Marked::Set& set : main) {
      const double more = set.sum.value_or(0) * set.percent / 100;
      // The shares get the uncut fraction, while the returned power is cut, so the shares can add
      // up to slightly more than the result.
      shares.add(set.kind, more);
      ofSets += more;
    }
    if (identified > 0) shares.add(piece.getAuthType(), identified);
  }
  return whole(ofSets) + sum;
}

// Does for one kind what ofPlayer does for all: collects each piece's value of this kind, then
// adds the percentage of its set, if there is one. The fractions of the percentage are summed over
// all pieces and cut at the end.
int EquipPower::ofKind(long long playerId, int kind) const {
  const std::vector<Worn> pieces = wornBy(playerId);
  const Dictionary<IdentifySet> sets = setsOf(pieces);
  const IdentifySet* set = sets.at(kind);
  int sum = 0;
  double ofSet = 0;
  for (const Worn& worn : pieces) {
    const EquipmentInstanceVo& piece = *worn.piece;
    int value = 0;
    if (kind == piece.getAddType1()) value += toWhole(worn.first);
    if (kind == piece.getAddType2()) value += toWhole(worn.second);
    if (rule_.identification && kind == piece.getAuthType()) value += piece.getAuthValue();
    worn.eachBonus([&](int bonus, int points, bool) { value += bonus == kind ? points : 0; });
    if (worn.hasFirst() && kind == piece.getAddType1() && worn.soul + worn.boost > 0) value += boostOf(worn);
    // Only what the soul adds, as the attribute itself was added above.
    if (worn.hasSecond() && kind == piece.getAddType2() && worn.soul > 0)
      value += whole(worn.second * worn.soul / 1000);
    sum += value;
    if (set) ofSet += value * set->percent / 100;
  }
  return whole(ofSet) + sum;
}

Dictionary<IdentifySet> EquipPower::identifySets(long long playerId) const { return setsOf(wornBy(playerId)); }

// Looks at the given pieces whoever wears them, so a choice can be tried out before it is worn.
// The pointers must not be null.
Dictionary<IdentifySet> EquipPower::identifySets(const std::vector<const EquipmentInstanceVo*>& pieces) const {
  std::vector<Worn> all;
  for (const EquipmentInstanceVo* piece : pieces) all.push_back(worn(*piece));
  return setsOf(all);
}

IntDictionary EquipPower::identifyValues(long long playerId) const {
  const std::vector<Worn> pieces = wornBy(playerId);
  const Dictionary<IdentifySet> sets = setsOf(pieces);
  IntDictionary values;
  for (const Worn& worn : pieces) {
    Marked marked(sets);
    if (worn.hasFirst()) marked.add(worn.piece->getAddType1(), worn.first);
    worn.eachBonus([&](int kind, int value, bool) { marked.add(kind, value); });
    if (worn.hasFirst() && worn.boost > 0)
      marked.add(worn.piece->getAddType1(), std::floor(worn.first * worn.boost / 1000));
    if (worn.hasSecond()) marked.add(worn.piece->getAddType2(), std::floor(worn.second));
    marked.add(worn.piece->getAuthType(), worn.piece->getAuthValue());
    // Writes only the kinds to which this piece gave something. Otherwise, a piece without them
    // would put a 0 over an entry that is already there.
    for (const Marked::Set& set : marked)
      if (set.sum) values.set(set.kind, make<Box<int>>(whole(*set.sum * set.percent / 100)));
  }
  return values;
}

// Returns by kind what slots and souls add, without the piece's own attributes. If the piece
// itself is not found, the result holds just the plain slot bonuses.
IntDictionary EquipPower::remouldOf(long long equipmentId) const {
  IntDictionary values;
  const auto add = [&](int kind, int value) {
    if (Box<int>* sum = values.at(kind))
      sum->value += value;
    else
      values.set(kind, make<Box<int>>(value));
  };
  // Summed here and not taken from Worn, because the slots are read even if there is no piece to
  // build a Worn from.
  int boost = 0;
  const auto* slots = remoulds_.at(equipmentId);
  for (int slot = 1; slots && slot <= kSlots; ++slot) {
    const EquipRemouldVo* line = slots->at(slot);
    if (!line) continue;
    if (line->getAddValue() > 0) add(line->getAddType(), line->getAddValue());
    if (line->getAddType2() == kBoost)
      boost += line->getAddValue2();
    else if (line->getAddType2() != 0)
      add(line->getAddType2(), line->getAddValue2());
  }
  const EquipmentInstanceVo* piece = pieces_.at(equipmentId);
  if (!piece) return values;
  const Worn own = worn(*piece);
  // Whole-number arithmetic: a soul rate of 50 and a boost of 100 on a first attribute of 200 give
  // 150 * 200 / 1000 = 30.
  if (own.hasFirst() && own.soul + boost > 0) add(piece->getAddType1(), (own.soul + boost) * toWhole(own.first) / 1000);
  if (own.hasSecond() && piece->getAddType2() > 0 && own.soul > 0)
    add(piece->getAddType2(), own.soul * toWhole(own.second) / 1000);
  return values;
}

// Returns the same kind of sum for one attribute. "first" chooses which attribute the rate applies
// to; slots raise only the first one. Pieces with up to 3 stars give 0.
int EquipPower::remouldOf(long long equipmentId, int kind, bool first) const {
  const EquipmentInstanceVo* piece = pieces_.at(equipmentId);
  if (!piece || piece->getStar() <= 3) return 0;
  const Worn own = worn(*piece);
  int sum = 0, rate = own.soul;
  own.eachSlot([&](const EquipRemouldVo& line) {
    // Skips lines that hold no bonus level, such as the level 4 that shownSlots gives to open,
    // empty slots.
    if (line.getAddLevel() < 1 || line.getAddLevel() > 3) return;
    if (kind == line.getAddType()) sum += line.getAddValue();
    if (kind == line.getAddType2())
      sum += line.getAddValue2();
    else if (first && line.getAddType2() == kBoost)
      rate += line.getAddValue2();
  });
  // A negative rate counts as 0, so it can't reduce the sum of the slots.
  return sum + std::max(rate, 0) * toWhole(first ? own.first : own.second) / 1000;
}

int EquipPower::remouldScore(long long equipmentId) const {
  // Indexed by level, so the levels 3, 3 and 1 score 4 + 4 + 1 = 9. Levels outside 1 to 3 are
  // checked before the access and score 0.
  constexpr int kPoints[] = {0, 1, 2, 4};
  const auto* slots = remoulds_.at(equipmentId);
  int sum = 0;
  for (int slot = 1; slots && slot <= kSlots; ++slot)
    if (const EquipRemouldVo* line = slots->at(slot); line && line->getAddValue() > 0)
      sum += line->getAddLevel() >= 1 && line->getAddLevel() <= 3 ? kPoints[line->getAddLevel()] : 0;
  return sum;
}

// Fills all five slots for display: stored lines where there are some, new lines with an open or
// closed state elsewhere.
void EquipPower::shownSlots(Dictionary<EquipRemouldVo>& shown, long long equipmentId, int star) const {
  constexpr int kOpen = 4;  // level of a slot that is open, but empty
  // Four stars open 2 slots, five open 3, six open 4 and seven open 5.
  const int open = star >= 4 && star <= 7 ? star - 2 : 0;
  const auto* slots = remoulds_.at(equipmentId);
  for (int slot = 1; slot <= kSlots; ++slot) {
    if (EquipRemouldVo* line = slots ? slots->at(slot) : nullptr) {
      // Changes the stored line itself, although the method is const.
      if (line->getAddValue() < 1) line->setAddLevel(kOpen);
      shown.set(slot, Ref(line));
      continue;
    }
    auto line = make<EquipRemouldVo>();
    line->setId(equipmentId);
    line->setType(slot);
    line->setAddLevel(slot <= open ? kOpen : 0);
    shown.set(slot, line);
  }
}

// ---- the club's own equipment

namespace {

// Holds references to the club's dictionaries, so it is made for a single call and not kept.
EquipPower own(const UserData& club) { return {club.equipmentDic, club.equipRemouldDic, club.equipSoulDic}; }

}  // namespace

// ofPlayer only adds to singleValue. Shares from an earlier call stay in it unless it is cleared
// before.
int UserData::getEquiptZhanli(long long playerId) { return own(*this).ofPlayer(playerId, singleValue); }
int UserData::getEquiptItemZhanli(long long playerId, int kind) { return own(*this).ofKind(playerId, kind); }
Dictionary<IdentifySet> UserData::getEquipIdentifyAddPerDic(long long playerId) {
  return own(*this).identifySets(playerId);
}
IntDictionary UserData::getEquipIdentifyAddValueDic(long long playerId) { return own(*this).identifyValues(playerId); }
IntDictionary UserData::getEquipRemoAddDic(long long equipmentId) { return own(*this).remouldOf(equipmentId); }
int UserData::getEquipRemoAddValueByType(long long equipmentId, int kind, bool first) {
  return own(*this).remouldOf(equipmentId, kind, first);
}
int UserData::getEquipRemouldValue(long long equipmentId) { return own(*this).remouldScore(equipmentId); }
void UserData::getCalEquipRemoDic(Dictionary<EquipRemouldVo>& slots, long long equipmentId, int star) {
  own(*this).shownSlots(slots, equipmentId, star);
}

#include "Data/Items/FightSpiritData.h"

#include "Data/Players/PlayerDataItem.h"
#include "Data/Unknown.h"
#include "engine/base/text.h"

namespace {

constexpr FieldOf<FightSpiritVo> kFightSpiritCardFields[] = {
    {"id", &FightSpiritVo::mPropId},
    FIELDS(FightSpiritVo, Name, Type),
    {"space", &FightSpiritVo::mPosition},
    FIELDS(FightSpiritVo, Quality, Initial, Evolution, TwoStars, ThreeStars, FourStars, FiveStars, SixStars, StarsAdd),
    {"property_id", &FightSpiritVo::mBigPropId}};
constexpr FieldOf<FSSuitVo> kSuit[] = {FIELDS(FSSuitVo, Type, Count, Name, Addition)};
constexpr FieldOf<FSNpcVo> kNpc[] = {FIELDS(FSNpcVo, Id, Name, Grade, NpcId, NpcName, Icon, Param)};
const Table<FightSpiritVo> cardTable{Db::Cache, "common_toukon_heat_evolution", kFightSpiritCardFields};
const Table<FSSuitVo> suitTable{Db::Cache, "common_toukon_heat_suit", kSuit};
const Table<FSNpcVo> npcTable{Db::Cache, "common_toukon_heat_npc", kNpc};

constexpr int kFightSpiritGoods = 21;

void add(FightSpiritData::Adds& adds, int type, int valueType, int value, bool withName = false) {
  const std::string key = config::keyOf(type, valueType);
  if (FSAddVo* sum = adds.at(key)) {
    sum->setAddValue(sum->getAddValue() + value);
    return;
  }
  auto sum = make<FSAddVo>();
  sum->setAddType(type);
  sum->setAddValueType(valueType);
  sum->setAddValue(value);
  if (withName) sum->setAddName(PlayerDataItem::getInstance()->nameOf(type));
  adds.set(key, sum);
}

// The first part of the text is the first bonus, the last of the others is the second one.
void readAddition(FSSuitVo& suit) {
  const auto pieces = splitNumbers(suit.getAddition(), "|", "-");
  for (size_t at = 0; at < pieces.size(); ++at) {
    const auto& piece = pieces[at];
    if (piece.size() != 3) continue;
    (at ? suit.mAddType1 : suit.mAddType) = piece[0];
    (at ? suit.mAddValueType1 : suit.mAddValueType) = piece[1];
    (at ? suit.mAddValue1 : suit.mAddValue) = piece[2];
    (at ? suit.mAddName1 : suit.mAddName) = PlayerDataItem::getInstance()->nameOf(piece[0]);
  }
}

}  // namespace

const Dictionary<FightSpiritVo>& FightSpiritData::cards() {
  return cards_.get([](auto& into) {
    cardTable.each(
        [&](const Ref<FightSpiritVo>& card) {
          card->setPropType(kFightSpiritGoods);
          into.set(card->getPropId(), card);
        },
        "");
  });
}

void FightSpiritData::getFightSpiritInfoById(int propId, FightSpiritVo& card) {
  const FightSpiritVo* found = cards().at(propId);
  if (!found) return warnUnknown("spirit", propId);
  copy(card, *found, kFightSpiritCardFields);
  card.setPropType(kFightSpiritGoods);
}

int FightSpiritData::getFightSpiritBigIdByType(int type) {
  for (auto [id, card] : cards())
    if (card.getType() == type) return card.getBigPropId();
  return 0;
}

int FightSpiritData::getNeedExpByStar(int star) {
  return config::integer(Db::Cache, "select exper from common_toukon_heat_exper_limit where stars = ?", star);
}

int FightSpiritData::getProvideExpByStar(int quality, int star) {
  return config::integer(Db::Cache, "select exper from common_toukon_heat_expend_exper where quality = ? and stars = ?",
                         quality, star);
}

void FightSpiritData::getProDetal(std::string_view bonuses, Adds& adds, int times, bool withNames) {
  if (times == 0) return;
  for (const auto& bonus : splitNumbers(bonuses, "|", "-", 3))
    add(adds, bonus[0], bonus[1], bonus[2] * times, withNames);
}

std::array<std::string, 3> FightSpiritData::makeStarAdd(std::string_view starsAdd) {
  std::array<std::string, 3> texts;
  for (const std::string& piece : splitText(starsAdd, "|")) {
    const auto parts = splitText(piece, "-");
    const int star = toInt(parts[0]);
    if (parts.size() != 4 || star < 7 || star > 9) continue;
    std::string& text = texts[static_cast<size_t>(star - 7)];
    text += (text.empty() ? "" : "|") + parts[1] + "-" + parts[2] + "-" + parts[3];
  }
  return texts;
}

void FightSpiritData::getSuitInfo(FSSuitVo& suit, Adds* adds, int times) {
  const auto& suits = suits_.get([](auto& into) {
    suitTable.each(
        [&](const Ref<FSSuitVo>& row) {
          readAddition(*row);
          into.set(config::keyOf(row->getType(), row->getCount()), row);
        },
        "");
  });
  const FSSuitVo* found = suits.at(config::keyOf(suit.getType(), suit.getCount()));
  if (!found) return;
  suit = *found;
  if (!adds) return;
  add(*adds, suit.getAddType(), suit.getAddValueType(), suit.getAddValue() * times);
  if (suit.getAddType1() > 0) add(*adds, suit.getAddType1(), suit.getAddValueType1(), suit.getAddValue1() * times);
}

int FightSpiritData::getFightSpiritAddByType(int type, int valueType, const Adds* adds) {
  const FSAddVo* sum = adds ? adds->at(config::keyOf(type, valueType)) : nullptr;
  return sum ? sum->getAddValue() : 0;
}

const std::vector<Ref<FSNpcVo>>& FightSpiritData::getAllNpcList() {
  return npcs_.get(
      [](auto& into) { npcTable.each([&](const Ref<FSNpcVo>& npc) { into.push_back(npc); }, "order by id asc"); });
}

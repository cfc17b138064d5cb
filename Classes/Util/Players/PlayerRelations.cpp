/*
 * Builds the relations of a card, tells whether one is in force, and maps kinds of attribute to
 * names and codes. getPlayerRelation reads the rows of a player into card.relationDic, then lays
 * the changes from academy, honour, breach and reform over them in that order, so a later source
 * overrides an earlier one. buildRelations starts this only for a card without relations, which
 * keeps changes that were already made. The two checks compare a finished relation with the lineup
 * or with worn equipment.
 */
#include "Data/Items/Equipment.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerRelation.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"

// Relations of a card, and the names of attributes.

namespace {

using Card = PlayerInstanceVo;
using Relation = PlayerRelationVo;

constexpr int kPlayers = 1, kEquipment = 2;

struct Partner {
  int Relation::*id;
  std::string Relation::*name;
};
constexpr Partner kPartners[] = {{&Relation::mRelation1Id, &Relation::mRelation1Name},
                                 {&Relation::mRelation2Id, &Relation::mRelation2Name},
                                 {&Relation::mRelation3Id, &Relation::mRelation3Name},
                                 {&Relation::mRelation4Id, &Relation::mRelation4Name},
                                 {&Relation::mRelation5Id, &Relation::mRelation5Name}};

std::string itemName(int kind) { return PlayerDataItem::getInstance()->nameOf(kind); }

std::string playerName(int playerId) {
  Card card;
  PlayerData::getInstance()->getPlayerInfoById(playerId, card);
  return card.getName();
}

// Partner names are looked up only for relations between players, where an id of 0 or below marks
// an unused place. The attribute names are looked up for both types.
Ref<Relation> readRelation(int relationId) {
  auto relation = make<Relation>();
  PlayerRelation::getInstance()->getInfoByRelationId(relationId, *relation);
  if (relation->getType() == kPlayers)
    for (const Partner& partner : kPartners)
      if ((*relation).*partner.id > 0) (*relation).*partner.name = playerName((*relation).*partner.id);
  relation->setAddType1Name(itemName(relation->getAddType1()));
  relation->setAddType2Name(itemName(relation->getAddType2()));
  return relation;
}

// The pointers lead into card.relationDic, so a write through them changes the card itself.
std::vector<Relation*> withEquipment(Card& card) {
  std::vector<Relation*> found;
  for (auto [id, relation] : card.relationDic)
    if (relation.getType() == kEquipment) found.push_back(&relation);
  return found;
}

void setPartner(Relation& relation, int equipment) {
  relation.setRelation1Id(equipment);
  relation.setName(PlayerRelation::getInstance()->getNameByRelationId1(equipment));
}

void setBonus(Relation& relation, int kind, int value) {
  relation.setAddType1(kind);
  relation.setAddType1Name(itemName(kind));
  relation.setAddValue1(value);
}

void takeHonourRelations(Card& card, const HonourPlayerVo& honour) {
  // Both pieces must be set, or neither relation changes. A card with a single equipment relation
  // takes just the first piece.
  if (honour.getEquip1() <= 0 || honour.getEquip2() <= 0) return;
  const auto relations = withEquipment(card);
  if (relations.size() > 0) {
    setPartner(*relations[0], honour.getEquip1());
    setBonus(*relations[0], honour.getEquipAttr1(), honour.getEquipVal1());
  }
  if (relations.size() > 1) {
    setPartner(*relations[1], honour.getEquip2());
    setBonus(*relations[1], honour.getEquipAttr2(), honour.getEquipVal2());
  }
}

void takeChoices(Card& card, const PlayerUtil::Choices& choices) {
  constexpr int kPartnerChoice = 3, kBonusChoice = 4;
  const auto relations = withEquipment(card);
  for (size_t place = 0; place < std::min<size_t>(relations.size(), 2); ++place) {
    Relation& relation = *relations[place];
    // The partner can change only in the second relation, at place 1, while the bonus can change
    // in both.
    const ReformUserVo* partner = place ? choices.at(pairKey(kPartnerChoice, relation.getRelationId())) : nullptr;
    const ReformUserVo* bonus = choices.at(pairKey(kBonusChoice, relation.getRelationId()));
    if (partner) setPartner(relation, partner->getAddValue2());
    if (bonus) setBonus(relation, bonus->getAddValue2(), bonus->getAddValue3());
  }
}

}  // namespace

void PlayerUtil::getPlayerRelation(int playerId, Card& card, const TextDictionary<Choices>* choices) {
  const UserData& club = user();
  std::vector<int> ids;
  PlayerData::getInstance()->getPlayerRelations(playerId, ids);
  for (const int id : ids) {
    const Ref<Relation> relation = readRelation(id);
    card.relationDic.set(relation->getRelationId(), relation);
  }
  // This replaces the whole dictionary, so it has to come before the steps below, whose changes it
  // would wipe out.
  if (card.getAcademyId() != 0)
    if (const Card* base = club.teensPlayerDic.at(playerId)) card.relationDic = base->relationDic;
  if (card.getHonourStaus() == 1)
    if (const HonourPlayerVo* honour = club.honourRecordDic.at(card.getHonorId())) takeHonourRelations(card, *honour);
  if (card.getBreachLevel() > 0) applyBreach(getBreachStr(playerId, card.getBreachLevel()), card, false);
  // The two sources have different keys: a passed dictionary is read with card id and uid, such as
  // 12-3 for id 12 and uid 3, and the user's own with the card id alone.
  const Choices* own = choices ? choices->at(std::to_string(card.getId()) + "-" + card.getUid())
                               : club.playerReformAddDic.at(card.getId());
  if (own) takeChoices(card, *own);
}

void PlayerUtil::buildRelations(Card& card) {
  if (card.relationDic.empty()) getPlayerRelation(card.getPlayerId(), card);
}

bool PlayerUtil::isRelationEnabled(long long cardId, const Relation& relation) {
  // Cards with an honour status of 1 or more give 0 instead of their player id, so they do not
  // count as that player. The cardId plays no part for this type.
  if (relation.getType() == kPlayers)
    return isComplete(relation, clubSquad().lineup(),
                      [](const Card& card) { return card.getHonourStaus() >= 1 ? 0 : card.getPlayerId(); });
  return isRelationWorn(cardId, relation, user().equipmentDic, &EquipmentInstanceVo::mPid);
}

bool PlayerUtil::isRelationWorn(long long cardId, const Relation& relation,
                                const Dictionary<EquipmentInstanceVo>& equipment,
                                long long EquipmentInstanceVo::*wearer) {
  // A wearer of 0 or below is ruled out first, since a cardId of 0 would otherwise match pieces
  // whose wearer is 0.
  return relation.getType() == kEquipment && isComplete(relation, equipment, [&](const EquipmentInstanceVo& piece) {
           return piece.*wearer > 0 && piece.*wearer == cardId ? piece.getRelationId() : 0;
         });
}

bool PlayerUtil::getHasFetterAdd(int playerId) {
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(playerId);
  const int bits = favour ? FetterGiftData::getInstance()->getFetterAdd(favour->getLevel()) : 0;
  // The number -1 has all its bits set and would pass the mask, so negative results are refused
  // first.
  return bits >= 0 && (bits & 8);
}

void PlayerUtil::getTeensPlayerRelationName(Dictionary<Relation>& relations) {
  for (auto [id, relation] : relations) {
    if (relation.getRelation1Id() <= 0) continue;
    EquipmentInstanceVo equipment;
    Equipment::getInstance()->getEquipInfoByIcon(relation.getRelation1Id(), equipment);
    relation.setName(equipment.getName());
    relation.setAddType1Name(itemName(relation.getAddType1()));
  }
}

// Columns below 5 must hold a relation of players, the others one of equipment. A wrong type gives
// null, just as a missing relation does.
Relation* PlayerUtil::relationOf(Card& card, int column) {
  Relation* relation =
      card.relationDic.at(PlayerData::getInstance()->getPlayerRelationIdbyIndex(card.getPlayerId(), column));
  return relation && relation->getType() == (column < 5 ? kPlayers : kEquipment) ? relation : nullptr;
}

// Kinds 5 to 10 give 0 to 5, and kinds 14 and 15 give 9 and 10, so 6 to 8 are never returned.
int PlayerUtil::getPlayerFetterIdx(int kind) {
  return (kind >= 5 && kind <= 10) || kind == 14 || kind == 15 ? kind - 5 : -1;
}

int PlayerUtil::getPlayerFetterIdx2(int kind) {
  constexpr int kCodes[] = {100, 102, 101, 103, 105, 104, -1, -1, -1, 106, 107};
  return kind >= 5 && kind <= 15 ? kCodes[kind - 5] : -1;
}

std::string PlayerUtil::getEquipeIdentifyName(int kind) {
  return kind == 15 ? "1V1" : Util::getStrByLength(itemName(kind), 1);
}

// Without a positive value and kind, the largest value above 0 wins, and the earlier of two equal
// entries. With both, the entry that equals value and kind is passed over, and the same value
// under another kind ends the search. For value 5 and kind 7, the entries 7:5, 8:3, 9:5 give 9: 7
// is skipped, 8 leads for a moment, and 9 matches.
int PlayerUtil::getEquipRemoMaxAddType(const IntDictionary& values, int value, int kind) {
  int best = 0, most = 0;
  const bool passes = value > 0 && kind > 0;
  for (auto [key, box] : values) {
    const int each = static_cast<int>(key);
    if (!passes) {
      if (box.value > most) best = each, most = box.value;
    } else if (box.value >= most) {
      if (box.value == value && each != kind) return each;
      if (box.value != value || each != kind) best = each, most = box.value;
    }
  }
  return best;
}

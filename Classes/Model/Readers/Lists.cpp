/*
 * Fills dictionaries from the lists that come with cards. Each reader clears its dictionary first,
 * so callers who want to keep old values without a new list must ask hasList() before. The readers
 * of remould choices share addChoice() and differ in how they find the card: by its id, or by id
 * and owner. The last three write to shared state instead of a dictionary from the caller.
 */
#include "Model/Readers/Lists.h"

#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/text.h"

namespace {

constexpr int kSkinChoice = 8;

void addChoice(const Json::Value& entry, ReformChoices& choices) {
  auto choice = make<ReformUserVo>();
  read(*choice, entry, kReformUser);
  // The first value is part of the key, so a card can have several choices of one type. The same
  // pair again replaces the earlier choice.
  choices.set(pairKey(choice->getType(), choice->getAddValue1()), choice);
}

}  // namespace

bool hasList(const Json::Value& object, const char* name) {
  // isObject() comes first because members can be looked up only in an object. Null passes as an
  // empty list; a 0 does not.
  return object.isObject() && object.isMember(name) && (object[name].isArray() || object[name].isNull());
}

std::string ownerKey(long long id, const std::string& owner) { return std::to_string(id) + "-" + owner; }

void readChoices(const Json::Value& entries, ReformChoices& choices) {
  choices.clear();
  for (const Json::Value& entry : entries) addChoice(entry, choices);
}

void readReforms(const Json::Value& entries, Dictionary<ReformChoices>& byCard) {
  byCard.clear();
  // The entries of one card need not be adjacent, as need() finds the dictionary begun by an
  // earlier one.
  for (const Json::Value& entry : entries) addChoice(entry, byCard.need(number(entry, "playerId")));
}

void readReforms(const Json::Value& entries, ReformsByOwner& reforms, bool skinsById) {
  reforms.clear();
  for (const Json::Value& entry : entries) {
    const long long card = number(entry, "playerId");
    // For card 12 of owner 34 the key is "12-34". With "skinsById", a choice of type 8 goes under
    // "12" instead, while the card's other choices stay under "12-34".
    const bool byId = skinsById && integer(entry, "type") == kSkinChoice;
    addChoice(entry, reforms.need(byId ? std::to_string(card) : ownerKey(card, text(entry, "uid"))));
  }
}

void readBonds(const Json::Value& entries, Dictionary<PlayerFetterItemVo>& byPlayer) {
  byPlayer.clear();
  readList(byPlayer, entries, kPlayerFetterItem, &PlayerFetterItemVo::mPlayerId);
}

void readBonds(const Json::Value& entries, TextDictionary<PlayerFetterItemVo>& byPlayerAndOwner, const char* owner) {
  byPlayerAndOwner.clear();
  for (const Json::Value& entry : entries) {
    auto bond = make<PlayerFetterItemVo>();
    read(*bond, entry, kPlayerFetterItem);
    // Must be set before the key is made, which takes the owner from the bond.
    bond->setUid(text(entry, owner));
    byPlayerAndOwner.set(ownerKey(bond->getPlayerId(), bond->getUid()), bond);
  }
}

void readSkins(const Json::Value& entries, Dictionary<PlayerSkinDataVo>& skins) {
  skins.clear();
  readList(skins, entries, kPlayerSkinData, &PlayerSkinDataVo::mSkinId);
}

void readSkinChoices(const Json::Value& entries, TextDictionary<Box<int>>& choices) {
  choices.clear();
  // Here the owner comes first, unlike in ownerKey(): owner 34, player 12, skin 5 and type 1 give
  // "34-12-5-1", with "attr" as the value.
  for (const Json::Value& entry : entries)
    choices.set(formatted("%s-%d-%d-%d", text(entry, "uid"), integer(entry, "playerId"), integer(entry, "skinId"),
                          integer(entry, "type")),
                make<Box<int>>(integer(entry, "attr")));
}

void readRecruits(const Json::Value& entries) {
  Dictionary<RecruitPlayerVo>& recruits = user().recruitPlayerDic;
  recruits.clear();
  for (const Json::Value& entry : entries) {
    auto player = make<RecruitPlayerVo>();
    read(*player, entry, kRecruitPlayer);
    recruits.set(player->getId(), player);
  }
}

void readSupervisors(const Json::Value& ids) {
  TextDictionary<Box<int>>& supervisors = user().supervisorDic;
  supervisors.clear();
  // The entries are bare ids, not objects. The value is the same 1 for all, so only the presence
  // of a key tells something.
  for (const Json::Value& entry : ids)
    if (const std::string id = text(entry); !id.empty()) supervisors.set(id, make<Box<int>>(1));
}

void readCommittedCards(const Json::Value& entries) {
  TextDictionary<Box<int>>& committed = ClanUserData::getInstance()->corpsTypeDic;
  committed.clear();
  for (const Json::Value& entry : entries) committed.set(text(entry, "id"), make<Box<int>>(integer(entry, "type")));
}

/*
 * Turns the honour players of a response into records and complete cards. A record is read first,
 * and some fields are taken over from the record known before. makeHonourCard() then lays it over
 * the player's template, settles type, club and relations, adds the honour bonus and computes the
 * power. In the team state, lendSublimation() can later bring levels from an owned card to its
 * honour card.
 */
#include "Model/Readers/HonourReader.h"

#include "Data/Players/PlayerData.h"
#include "Model/Readers/Lists.h"
#include "Util/Players/HonourAttributes.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

using Card = PlayerInstanceVo;
using Honour = HonourPlayerVo;

constexpr FieldOf<Honour> kHonour[] = {
    FIELDS(Honour, Id, Uid, PlayerId, Star, Level, Skill1, SkillBreach, Bind, Follow, Equip1, EquipVal1, EquipAttr1,
           Equip2, EquipVal2, EquipAttr2, RelationStatus, EquipStatus, BindPlayer, PlayerType, SkinAttr, ExtraAdd,
           HallStatus),
    {"gradation", &Honour::mAdvanced},
    {"shemen", &Honour::mSheMen},
    {"chuanqiu", &Honour::mChuanQiu},
    {"guoren", &Honour::mGuoRen},
    {"jiewei", &Honour::mJieWei},
    {"qiangduan", &Honour::mQiangDuan},
    {"dingren", &Honour::mDingRen},
    {"pujiu", &Honour::mPuJiu},
    {"vs", &Honour::mVs},
    {"honorInstanceId", &Honour::mNewHonorId},
    {"bindPlayerId", &Honour::mOldPlayerId},
    {"attack", &Honour::mDAtkLevel},
    {"defend", &Honour::mDDefLevel},
    {"gatekeeper", &Honour::mDGkLevel}};

// Members that only some responses have. Without them the known values stay.
constexpr FieldOf<Honour> kHallStatus[] = {FIELDS(Honour, HallStatus)};
constexpr FieldOf<Honour> kSuperTraining[] = {FIELDS(Honour, DAtkLevel, DDefLevel, DGkLevel)};

constexpr FieldOf<Card> kSublimation[] = {FIELDS(Card, RAtkLevel, RDefLevel, RGkLevel)};
constexpr FieldOf<Card> kAdditions[] = {
    FIELDS(Card, AddShemen, AddGuoren, AddChuanqiu, AddJiewei, AddDingren, AddQiangduan, AddPujiu, Add1VS1)};

void overlay(Card& card, const Honour& honour) {
  takeHonourLevels(card, honour);
  card.setId(honour.getId());
  card.setUid(honour.getUid());
  takeHonourAttributes(card, honour);
  // Here both ids are the same. On an owned card, HonorId is the key of the honour card bound to
  // it, as lendSublimation() uses it.
  card.setHonorId(honour.getId());
  // The source is OldPlayerId, read from "bindPlayerId", and not the record's own field
  // BindPlayer.
  card.setBindPlayer(honour.getOldPlayerId());
}

}  // namespace

void takeHonourLevels(Card& card, const Honour& honour) {
  card.setStar(honour.getStar());
  card.setHonourStar(honour.getStar());
  card.setLevel(honour.getLevel());
  card.setGradation(honour.getAdvanced());
  card.setSkillId1(honour.getSkill1());
  card.setSkillBreakLv(honour.getSkillBreach());
  card.setBindStatus(honour.getBind());
  card.setFocusStatus(honour.getFollow());
  card.setSkinAttr(honour.getSkinAttr());
  card.setDAtkLevel(honour.getDAtkLevel());
  card.setDDefLevel(honour.getDDefLevel());
  card.setDGkLevel(honour.getDGkLevel());
}

// The bonus is computed on the template with the card's progress. Only the additions go back, so
// the card's other values stay.
void addHonour(Card& card, Card& base, int boundType) {
  base.setPlayerType(boundType);
  // PlayerType now holds the bound player's type, so the honour player's own type is handed over
  // in this field.
  base.setHonourPlayerType(card.getPlayerType());
  base.setStar(card.getStar());
  base.setLevel(card.getLevel());
  base.setGradation(card.getGradation());
  PlayerUtil::getInstance()->calcHonourPlayerPro(base);
  copy(card, base, kAdditions);
}

void lendSublimation(const Card& owned) {
  // Without an honour id, or if that honour card is not loaded, nothing happens. Honour cards must
  // therefore be in the team state before the owned cards are read.
  Card* honour = owned.getHonorId() > 0 ? user().honourCardDic.at(owned.getHonorId()) : nullptr;
  if (!honour) return;
  copy(*honour, owned, kSublimation);
  user().calcPlayerZhanli(*honour, true);
}

Ref<Honour> readHonourRecord(const Json::Value& entry) {
  auto honour = make<Honour>();
  read(*honour, entry, kHonour);
  return honour;
}

void readHonourRecords(const Json::Value& entries, Dictionary<Honour>& records) {
  records.clear();
  for (const Json::Value& entry : entries)
    if (const Ref<Honour> honour = readHonourRecord(entry); honour->getId() != 0) records.set(honour->getId(), honour);
}

Ref<Card> makeHonourCard(const Honour& honour, HonourSource source) {
  PlayerData& players = *PlayerData::getInstance();
  auto card = make<Card>();
  players.getPlayerInfoById(honour.getPlayerId(), *card);
  // Copied before overlay(), because addHonour() needs the plain template and changes it.
  Card base = *card;
  overlay(*card, honour);
  const int bound = honour.getOldPlayerId();
  const bool ofOwnList = source == HonourSource::OwnList;
  // The own list goes by OldPlayerId, the other sources by BindPlayer. With OldPlayerId 0 and
  // BindPlayer 5, a record of the own list keeps the table's type, while one from the login takes
  // the record's type.
  if (ofOwnList ? bound > 0 : honour.getBindPlayer() > 0) card->setPlayerType(honour.getPlayerType());
  if (const Card* owned = user().playerDic.at(honour.getNewHonorId()); owned && ofOwnList)
    copy(*card, *owned, kSublimation);
  // Needs the BindPlayer that overlay() has set.
  if (PlayerUtil::getIsVipPlayer(card->getPlayerId(), card->getBindPlayer())) {
    card->setClub(user().teamInfo.getIcon());
    card->setClubAdd(user().teamInfo.getIcon());
  }
  if (bound > 0) {
    // The template's relations are dropped, so that none of them remains beside those of the bound
    // player.
    card->relationDic.clear();
    PlayerUtil::getInstance()->getPlayerRelation(card->getPlayerId(), *card);
  }
  // Needs the final player type from above, and comes before the power so that this is computed on
  // the finished card.
  addHonour(*card, base, bound > 0 ? players.getPlayerTypeById(bound) : kUnboundType);
  user().calcPlayerZhanli(*card, true);
  return card;
}

void readHonourPlayers(const Json::Value& entries, HonourSource source, Dictionary<Honour>& records,
                       Dictionary<Card>& cards) {
  // A copy, because readUsersHonourPlayers() passes this very dictionary as "records", and the
  // next line clears it.
  const Dictionary<Honour> known = user().honourRecordDic;
  readHonourRecords(entries, records);
  cards.clear();
  for (auto [id, honour] : records) {
    const Honour* before = known.at(id);
    // The squad's list keeps the known hall status, the own list the known super training levels.
    // This must happen before the card is made from the record. A login takes nothing over, nor
    // does a player who was not known.
    if (before && source == HonourSource::Squad) copy(honour, *before, kHallStatus);
    if (before && source == HonourSource::OwnList) copy(honour, *before, kSuperTraining);
    cards.set(id, makeHonourCard(honour, source));
  }
}

void readUsersHonourPlayers(const Json::Value& data, HonourSource source) {
  readHonourPlayers(list(data, "honorPlayerList"), source, user().honourRecordDic, user().honourCardDic);
  // A null counts as a list, but with a 0 or no member at all the flag stays as it was.
  if (hasList(data, "honorPlayerList")) user().setHpSyncFlag(0);
}

/*
 * Rebuilds the user's honour records, and the cards made from them, out of the login response.
 * Each entry is stored as a record and then laid over a card filled from the player's template. A
 * second, untouched copy of that template goes to addHonour, which works out the additions on it
 * and copies only those back. calcPlayerZhanli runs last, on the finished card, and both
 * dictionaries use the honour id as their key.
 */
#include "Data/Players/PlayerData.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Login/HonourAdditions.h"
#include "Model/Login/LoginParser.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

using Card = PlayerInstanceVo;
using Honour = HonourPlayerVo;

constexpr Field kHonour[] = {
    FIELDS(Honour, Id, Uid, PlayerId, Star, Level, Skill1, SkillBreach, Bind, Follow, Equip1, EquipVal1, EquipAttr1,
           Equip2, EquipVal2, EquipAttr2, RelationStatus, EquipStatus, BindPlayer, PlayerType, SkinAttr, HallStatus),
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

constexpr Field kAdditions[] = {
    FIELDS(Card, AddShemen, AddGuoren, AddChuanqiu, AddJiewei, AddDingren, AddQiangduan, AddPujiu, Add1VS1)};

// GuoRen is kept as DaiQiu on the card, and BindPlayer takes the old player id, not the record's
// own BindPlayer.
void overlay(Card& card, const Honour& honour) {
  takeHonourLevels(card, honour);
  card.setId(honour.getId());
  card.setUid(honour.getUid());
  card.setSheMen(honour.getSheMen());
  card.setDaiQiu(honour.getGuoRen());
  card.setChuanQiu(honour.getChuanQiu());
  card.setJieWei(honour.getJieWei());
  card.setQiangDuan(honour.getQiangDuan());
  card.setDingRen(honour.getDingRen());
  card.setPuJiu(honour.getPuJiu());
  card.set1VS1(honour.getVs());
  card.setHonorId(honour.getId());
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

// "base" takes the bound player's type, and the card's type goes in as the honour type. All of
// this is set before the calculation, which gets nothing but "base".
void addHonour(Card& card, Card& base, int boundType) {
  base.setPlayerType(boundType);
  base.setHonourPlayerType(card.getPlayerType());
  base.setStar(card.getStar());
  base.setLevel(card.getLevel());
  base.setGradation(card.getGradation());
  PlayerUtil::getInstance()->calcHonourPlayerPro(base);
  copy(card, base, kAdditions);
}

// Both dictionaries are emptied before the check, so a response without the list leaves the user
// with no honour players, and HpSyncFlag as it was.
void LoginParser::readHonourPlayers() {
  user_.honourRecordDic.clear();
  user_.honourCardDic.clear();
  if (!hasList("honorPlayerList")) return;
  user_.setHpSyncFlag(0);
  for (const Json::Value& entry : data_["honorPlayerList"]) readHonourPlayer(entry);
}

void LoginParser::readHonourPlayer(const Json::Value& entry) {
  auto honour = make<Honour>();
  read(*honour, entry, kHonour);
  user_.honourRecordDic.set(honour->getId(), honour);

  PlayerData& players = *PlayerData::getInstance();
  auto card = make<Card>();
  players.getPlayerInfoById(honour->getPlayerId(), *card);
  // Taken before overlay, so that the additions are calculated from the template and not from
  // values that the record has already changed.
  Card base = *card;
  // Has to come before addHonour, which reads the card's type. Without a bound player, the
  // template's type stays.
  if (honour->getBindPlayer() > 0) card->setPlayerType(honour->getPlayerType());
  overlay(*card, *honour);
  if (PlayerUtil::getIsVipPlayer(card->getPlayerId(), card->getBindPlayer())) {
    card->setClub(user_.teamInfo.getIcon());
    card->setClubAdd(user_.teamInfo.getIcon());
  }
  const int old = honour->getOldPlayerId();
  if (old > 0) {
    card->relationDic.clear();
    PlayerUtil::getInstance()->getPlayerRelation(card->getPlayerId(), *card);
  }
  addHonour(*card, base, old > 0 ? players.getPlayerTypeById(old) : -1);
  user_.calcPlayerZhanli(*card, true);
  user_.honourCardDic.set(honour->getId(), card);
}

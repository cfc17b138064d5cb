#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerDataReform.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Login/HonourAdditions.h"
#include "Model/Login/LoginParser.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

// Cards come with short names, since a club owns hundreds of them.

namespace {

using Card = PlayerInstanceVo;

constexpr Field kPlayer[] = {
    {"i", &Card::mId},
    {"p", &Card::mPlayerId},
    {"e", &Card::mExp},
    {"l", &Card::mLevel},
    {"t", &Card::mPosition},
    {"s", &Card::mStar},
    {"g", &Card::mGradation},
    {"tq", &Card::mQianli},
    {"ts", &Card::mAddShemen},
    {"tc", &Card::mAddChuanqiu},
    {"tg", &Card::mAddGuoren},
    {"tj", &Card::mAddJiewei},
    {"tqd", &Card::mAddQiangduan},
    {"td", &Card::mAddDingren},
    {"tp", &Card::mAddPujiu},
    {"tv", &Card::mAdd1VS1},
    {"ps", &Card::mZhuangTai},
    {"w", &Card::mWound},
    {"d", &Card::mDay},
    {"pw", &Card::mTili},
    {"ir", &Card::mRecruit},
    {"riseAtk", &Card::mRAtkLevel},
    {"riseDef", &Card::mRDefLevel},
    {"riseGk", &Card::mRGkLevel},
    {"attack", &Card::mDAtkLevel},
    {"defend", &Card::mDDefLevel},
    {"gatekeeper", &Card::mDGkLevel},
    {"skillBreach", &Card::mSkillBreakLv},
    {"lock", &Card::mLockStatus},
    {"counterStage", &Card::mBreachLevel},
    {"honorPlayer", &Card::mBindPlayer},
    {"bind", &Card::mBindCount},
    FIELDS(Card, AcademyId, Uid, InjuryTime, Number, CardType, CardNum, SkinId, ReformLevel, ReformCount, ReformLevel7,
           ReformLevel8, ReformLevel9, ReformLevel10, OutStatus, HonorId)};
// Texts whose absence means the start value.
constexpr Field kSkin[] = {FIELDS(Card, SkinAttr)}, kSenior[] = {FIELDS(Card, ReformSenior)};

constexpr Field kTemplate[] = {FIELDS(Card, BattleId, Name, Club, ClubAdd, Country, Sign, Image, CommentBase, Desc,
                                      SelfPosition, Sex, Legend, Road, SkillId1, SkillId2, SkillId3, GrowType,
                                      PlayerType, SheMen, DaiQiu, ChuanQiu, JieWei, DingRen, QiangDuan, LiLiang, JiShu,
                                      SuDu, PuJiu, 1VS1, ZhiKong, HonourStaus, Disposition)};

constexpr int kAwakened = 8, kSignedUp = 3;  // an academy player from the latter sign on
constexpr int kPlayerBond = 1;

}  // namespace

void LoginParser::readPlayers() {
  const Json::Value& players = member(data_, "player");
  if (!players.isObject()) return;
  user_.playerDic.clear();
  user_.setPlayerSyncFlag(0);
  user_.setPlayerBattleSyncFlag(1);
  for (const Json::Value& entry : list(players, "playerBattleInstance"))
    if (const Ref<Card> card = player(entry)) user_.playerDic.set(card->getId(), card);
}

Ref<PlayerInstanceVo> LoginParser::player(const Json::Value& entry) {
  auto card = make<Card>();
  read(*card, entry, kPlayer);
  if (card->getId() == 0) return {};
  if (!entry["skinAttr"].isNull()) read(*card, entry, kSkin);
  if (!entry["reformSenior"].isNull()) read(*card, entry, kSenior);
  card->setJuexingStatus(card->getStar() == kAwakened);
  const int id = card->getPlayerId();
  const bool ofAcademy = card->getAcademyId() > 0;
  if (ofAcademy) {
    const Card* known = user_.teensPlayerDic.at(id);
    if (!known || known->getSign() < kSignedUp) return {};
  }

  Card base;
  PlayerData::getInstance()->getPlayerInfoById(id, base);
  copy(*card, base, kTemplate);
  if (PlayerUtil::getIsVipPlayer(id, card->getBindPlayer())) {
    card->setClub(user_.teamInfo.getIcon());
    card->setClubAdd(user_.teamInfo.getIcon());
  }
  card->setHonourStar(card->getStar());
  card->setInitStar(base.getStar());

  PlayerUtil& util = *PlayerUtil::getInstance();
  if (card->getReformLevel() > 0) {
    PlayerUtil::Steps steps;
    util.getPlayerRemouldDic(*card, steps, true);
    util.updatePlayerDataAfterRemould(*card, steps);
  }
  if (static const Card untouched; card->getReformSenior() != untouched.getReformSenior()) {
    PlayerUtil::Steps steps;
    util.getPlayerSeniorRemouldDic(*card, steps);
    util.updatePlayerSeniorDataAfterRemould(*card, steps);
  }
  applyReforms(*card);
  if (card->getBreachLevel() > 0) util.updateBreachPlayerData(util.getBreachStr(id, card->getBreachLevel()), *card);
  if (card->getHonorId() > 0) applyHonour(*card, base);
  util.calcPlayerDataItem(*card);
  card->setZhanLi(integer(entry, "z"));
  PlayerUtil::calcLineRatings(*card);
  if (ofAcademy)
    card->relationDic = base.relationDic;
  else if (card->getPosition() > 0 && card->relationDic.empty())
    util.getPlayerRelation(id, *card);
  return card;
}

// What the user has chosen in the newer remould.
void LoginParser::applyReforms(Card& card) {
  const auto* choices = user_.playerReformAddDic.at(card.getId());
  if (!choices) return;
  if (const ReformUserVo* type = choices->at(pairKey(1, 0))) card.setPlayerType(type->getAddValue2());
  if (const ReformUserVo* skill = choices->at(pairKey(2, 0))) card.setSkillId1(skill->getAddValue2());
  if (const ReformUserVo* place = choices->at(pairKey(5, 0))) card.setSelfPosition(place->getAddValue2());
  if (const ReformUserVo* growth = choices->at(pairKey(6, 0))) {
    card.setCommentBase(growth->getAddValue3());
    card.setGrowType(growth->getAddValue2());
  }

  constexpr int kBondAttribute = 7;
  Dictionary<PlayerNewReformVo> options;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(card.getPlayerId(), options);
  const PlayerNewReformVo* option = options.at(kBondAttribute);
  const ReformUserVo* chosen = option ? choices->at(pairKey(kBondAttribute, option->getAddValue1())) : nullptr;
  if (!chosen) return;
  if (card.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
  for (auto [id, bond] : card.relationDic) {
    if (bond.getType() != kPlayerBond || bond.getRelationId() <= 0) continue;
    bond.setAddType1(chosen->getAddValue2());
    bond.setAddType1Name(PlayerDataItem::getInstance()->nameOf(chosen->getAddValue2()));
  }
}

void LoginParser::applyHonour(Card& card, Card& base) {
  if (const HonourPlayerVo* honour = user_.honourRecordDic.at(card.getHonorId())) {
    takeHonourLevels(card, *honour);
    card.setPlayerType(honour->getPlayerType());
    addHonour(card, base, PlayerData::getInstance()->getPlayerTypeById(card.getBindPlayer()));
    card.relationDic.clear();
    PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
  }
  if (Card* honour = user_.honourCardDic.at(card.getHonorId())) {
    honour->setRAtkLevel(card.getRAtkLevel());
    honour->setRDefLevel(card.getRDefLevel());
    honour->setRGkLevel(card.getRGkLevel());
    user_.calcPlayerZhanli(*honour, true);
  }
}

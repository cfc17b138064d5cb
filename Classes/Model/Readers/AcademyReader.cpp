/*
 * Builds player templates for the academy from a response and keeps them in the team state,
 * together with the skins of youth players. A template is read by name, then given the values that
 * a row of the player table would have, then its equipment relations. readAcademy() swaps the
 * whole set, while the two skin functions add or remove single entries under a key made of skin
 * and player.
 */
#include "Model/Readers/AcademyReader.h"

#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/text.h"

namespace {

using Card = PlayerInstanceVo;
// The academy's own players are in no table: the response contains all their data.
constexpr FieldOf<Card> kAcademyPlayer[] = {FIELDS(Card, Name, Id, Star, Sign, Club, ClubAdd, PlayerType, CommentBase),
                                            {"fetterId", &Card::mPlayerId},  // the player's id, despite the name
                                            {"grow", &Card::mGrowType},
                                            {"text", &Card::mDesc},
                                            {"shemen", &Card::mSheMen},
                                            {"chuanqiu", &Card::mChuanQiu},
                                            {"guoren", &Card::mDaiQiu},
                                            {"jiewei", &Card::mJieWei},
                                            {"qiangduan", &Card::mQiangDuan},
                                            {"dingren", &Card::mDingRen},
                                            {"pujiu", &Card::mPuJiu},
                                            {"vs", &Card::m1VS1},
                                            {"position", &Card::mSelfPosition},
                                            {"skill", &Card::mSkillId1},
                                            {"bigIcon", &Card::mImage}};
constexpr int kEquipmentRelation = 2;

// Reads one numbered equipment place: number 2 uses "equip2", "equipAttr2" and "equipVal2". The
// number is also the relation's id and key, so the two places cannot overwrite each other. A place
// without equipment adds nothing.
void addRelation(Card& card, const Json::Value& entry, int number) {
  const std::string place = std::to_string(number);
  const int equipment = integer(entry, "equip" + place);
  if (equipment <= 0) return;
  auto relation = make<PlayerRelationVo>();
  relation->setRelationId(number);
  relation->setType(kEquipmentRelation);
  relation->setRelation1Id(equipment);
  relation->setAddType1(integer(entry, "equipAttr" + place));
  relation->setAddValue1(integer(entry, "equipVal" + place));
  card.relationDic.set(number, relation);
}

}  // namespace

Ref<PlayerInstanceVo> readAcademyPlayer(const Json::Value& entry) {
  auto card = make<Card>();
  read(*card, entry, kAcademyPlayer);
  // The description of the template stands in when the response gives no name.
  if (card->getName().empty()) card->setName(text(entry, "templateDesc"));
  card->setLevel(1);
  // The battle id, the initial star and the disposition are columns that cards copy from their
  // template, so they are filled here although the entry is not read for them.
  card->setBattleId(card->getPlayerId());
  card->setInitStar(card->getStar());
  card->setDisposition(3);
  addRelation(*card, entry, 1);
  addRelation(*card, entry, 2);
  // Called once both places are filled, so that it covers the two relations together.
  PlayerUtil::getInstance()->getTeensPlayerRelationName(card->relationDic);
  return card;
}

void readAcademy(const Json::Value& entries) {
  user().teensPlayerDic.clear();
  int retired = 0;
  for (const Json::Value& entry : entries) {
    const Ref<Card> card = readAcademyPlayer(entry);
    // Retired players are counted but keep their template, so cards made from it can still be
    // completed.
    if (card->getSign() == youthState::kRetired) ++retired;
    user().teensPlayerDic.set(card->getPlayerId(), card);
  }
  user().setTeensTuiYiNum(retired);
}

// Skins "12#15" for player 7 are stored under pairKey(12, 7) and pairKey(15, 7), so two players
// can have the same skin.
void ownAcademySkins(std::string_view skinIds, int playerId) {
  for (const std::string& id : Util::split(skinIds, "#")) {
    auto skin = make<PlayerSkinDataVo>();
    skin->setUid(user().getUid());
    skin->setSkinId(toInt(id));
    skin->setDebrisStatus(1);
    user().teensSkinDic.set(pairKey(skin->getSkinId(), playerId), skin);
  }
}

// Builds the same keys as ownAcademySkins(), so it needs the same player id to find the entries.
void disownAcademySkins(std::string_view skinIds, int playerId) {
  for (const std::string& id : Util::split(skinIds, "#")) user().teensSkinDic.remove(pairKey(toInt(id), playerId));
}

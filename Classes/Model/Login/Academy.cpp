/*
 * Builds the academy's players from the login answer and stores them, with their skins, in the
 * user's data. readAcademy goes through the rows and lets academyPlayer make each card, which in
 * turn adds up to two equipment bonds through addBond. The number of retired players is counted on
 * the way and stored at the end.
 */
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Login/LoginParser.h"
#include "Util/Helpers/Util.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/text.h"

namespace {

using Card = PlayerInstanceVo;
// The academy's own players are in no table: the answer brings them whole.
constexpr Field kAcademyPlayer[] = {FIELDS(Card, Name, Id, Star, Sign, Club, ClubAdd, PlayerType, CommentBase),
                                    {"fetterId", &Card::mPlayerId},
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
// kRetired is a value of a card's Sign, kEquipmentBond a bond's type.
constexpr int kRetired = 4, kEquipmentBond = 2;

// The number selects the keys: 2 reads "equip2", "equipAttr2" and "equipVal2". It's also the
// bond's id and its key in relationDic. Without a positive equipment id there is no bond, so a
// card can have bond 2 but no bond 1.
void addBond(Card& card, const Json::Value& entry, int number) {
  const std::string place = std::to_string(number);
  const int equipment = integer(entry, "equip" + place);
  if (equipment <= 0) return;
  auto bond = make<PlayerRelationVo>();
  bond->setRelationId(number);
  bond->setType(kEquipmentBond);
  bond->setRelation1Id(equipment);
  bond->setAddType1(integer(entry, "equipAttr" + place));
  bond->setAddValue1(integer(entry, "equipVal" + place));
  card.relationDic.set(number, bond);
}

}  // namespace

// Both dictionaries are emptied first, so players and skins of an earlier login don't remain, and
// an empty list sets the retired count to 0.
void LoginParser::readAcademy() {
  user_.teensPlayerDic.clear();
  user_.teensSkinDic.clear();
  int retired = 0;
  for (const Json::Value& entry : list(data_, "academyBaseData")) {
    const Ref<Card> card = academyPlayer(entry);
    if (card->getSign() == kRetired) ++retired;
    // The key is the player id, which comes from "fetterId", and not the card's own Id.
    user_.teensPlayerDic.set(card->getPlayerId(), card);
    // "skinStr" lists the ids with # between them: "101#102" gives two skins.
    for (const std::string& id : Util::split(text(entry, "skinStr"), "#")) {
      auto skin = make<PlayerSkinDataVo>();
      skin->setUid(user_.getUid());
      skin->setSkinId(toInt(id));
      skin->setDebrisStatus(1);
      // The key joins skin and player, so two players can each have a skin with the same id.
      user_.teensSkinDic.set(pairKey(skin->getSkinId(), card->getPlayerId()), skin);
    }
  }
  user_.setTeensTuiYiNum(retired);
}

// The order counts: the battle id and the initial star are copies of values that read has just
// set, and the relation names are looked up only when both bonds are in relationDic.
Ref<PlayerInstanceVo> LoginParser::academyPlayer(const Json::Value& entry) {
  auto card = make<Card>();
  read(*card, entry, kAcademyPlayer);
  // The template's description stands in for a missing name.
  if (card->getName().empty()) card->setName(text(entry, "templateDesc"));
  card->setLevel(1);
  card->setBattleId(card->getPlayerId());
  card->setInitStar(card->getStar());
  card->setDisposition(3);
  addBond(*card, entry, 1);
  addBond(*card, entry, 2);
  PlayerUtil::getInstance()->getTeensPlayerRelationName(card->relationDic);
  return card;
}

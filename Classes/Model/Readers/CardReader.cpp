/*
 * Builds player cards in layers, where later layers rely on or replace what earlier ones set.
 * readCard() first takes the members of the entry, then completeCard() copies columns from the
 * player's template and applies the owner's club, youth data, remould, choices, breakthrough and
 * honour player. Attributes and line ratings are computed after these, and relations are filled at
 * the end. The CardForm decides which steps run and where choices and honours are looked up. The
 * user's own choices come from the team state, so that state must be filled before such cards are
 * read.
 */
#include "Model/Readers/CardReader.h"

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Model/Readers/HonourReader.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

using Card = PlayerInstanceVo;

constexpr FieldOf<Card> kShortMembers[] = {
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
    {"z", &Card::mZhanLi},
    FIELDS(Card, AcademyId, Uid, InjuryTime, Number, CardType, CardNum, SkinId, ReformLevel, ReformCount, ReformLevel7,
           ReformLevel8, ReformLevel9, ReformLevel10, OutStatus, HonorId, SkinAttr, ReformSenior)};

constexpr FieldOf<Card> kShownMembers[] = {
    FIELDS(Card, Id, Uid, PlayerId, Level, Star, Position, Gradation, Wound, Number, SkinId, ReformLevel, ReformCount,
           ReformLevel7, ReformLevel8, ReformLevel9, ReformLevel10),
    {"status", &Card::mZhuangTai},
    {"counterStage", &Card::mBreachLevel}};
constexpr FieldOf<Card> kConditionMembers[] = {FIELDS(Card, Day, InjuryTime), {"power", &Card::mTili}};
// Read after the template has been copied, so these members replace the template's picture, name,
// position and club.
constexpr FieldOf<Card> kAcademyMembers[] = {{"icon", &Card::mImage},
                                             {"playerName", &Card::mName},
                                             {"academyPosition", &Card::mSelfPosition},
                                             FIELDS(Card, Club, ClubAdd)};

// These name fields to copy from one card to another, not members of a response.
constexpr FieldOf<Card> kLooksColumns[] = {FIELDS(Card, BattleId, Name, Club, ClubAdd, Image, CommentBase, Desc,
                                                  SelfPosition, Sex, Legend, Road, SkillId1, SkillId2, SkillId3,
                                                  HonourStaus)};
// Star is left out on purpose of the copy: the card keeps the star it was read with, while
// InitStar brings the template's.
constexpr FieldOf<Card> kTemplateColumns[] = {
    FIELDS(Card, BattleId, Name, Club, ClubAdd, Country, Sign, Image, CommentBase, Desc, SelfPosition, Sex, Legend,
           Road, SkillId1, SkillId2, SkillId3, GrowType, PlayerType, SheMen, DaiQiu, ChuanQiu, JieWei, DingRen,
           QiangDuan, LiLiang, JiShu, SuDu, PuJiu, 1VS1, ZhiKong, HonourStaus, Disposition, InitStar)};

constexpr int kAwakenedStar = 8;
constexpr int kRelationWithPlayers = 1;
// Types of the newer remould's choices.
constexpr int kTypeChoice = 1, kSkillChoice = 2, kPositionChoice = 5, kGrowthChoice = 6, kRelationChoice = 7;

// Compares the names as FIELDS writes them, with a capital, before memberName() turns them into
// the response's spelling.
bool hasStartValue(const Field& field) {
  const std::string_view name = field.name;
  return name == "Number" || name == "SkinAttr" || name == "ReformSenior";
}

// Gives a player who plays for his owner's club that owner's country or club. A country wins over
// a club. Otherwise kTablesClub keeps the template's club, kUsersClub takes the user's icon, and
// another value such as 12 is used as the club itself.
void joinOwner(Card& card, const CardForm& form) {
  if (!PlayerUtil::getIsVipPlayer(card.getPlayerId(), card.getBindPlayer())) return;
  if (form.ownersCountry != 0) return card.setCountry(form.ownersCountry);
  if (form.specialClub == CardForm::kTablesClub) return;
  const int club = form.specialClub == CardForm::kUsersClub ? user().teamInfo.getIcon() : form.specialClub;
  card.setClub(club);
  card.setClubAdd(club);
}

// Runs the two remoulds in turn, each by collecting its steps and then applying them to the card.
// Always runs one without regard to progress, IfBegun needs progress, and Never skips it.
void applyRemould(Card& card, const CardForm& form) {
  static const Card untouched;
  const auto applies = [](CardForm::When when, bool begun) {
    return when == CardForm::Always || (when == CardForm::IfBegun && begun);
  };
  PlayerUtil& util = *PlayerUtil::getInstance();
  if (applies(form.remould, card.getReformLevel() > 0)) {
    PlayerUtil::Steps steps;
    util.getPlayerRemouldDic(card, steps, form.remouldSkins);
    util.updatePlayerDataAfterRemould(card, steps);
  }
  // Progress means a difference from a new card's value, not a value above 0, because a card whose
  // entry lacks "reformSenior" keeps that initial value.
  if (applies(form.senior, card.getReformSenior() != untouched.getReformSenior())) {
    PlayerUtil::Steps steps;
    util.getPlayerSeniorRemouldDic(card, steps);
    util.updatePlayerSeniorDataAfterRemould(card, steps);
  }
}

// Changes the attribute of the card's relations with other players to the chosen one. The player's
// options supply the second half of the key under which the choice is stored; without an option or
// a choice nothing happens.
void applyRelationChoice(Card& card, const ReformChoices& choices) {
  Dictionary<PlayerNewReformVo> options;
  PlayerDataReform::getInstance()->getPlayerNewReformDataByPlayerId(card.getPlayerId(), options);
  const PlayerNewReformVo* option = options.at(kRelationChoice);
  const ReformUserVo* chosen = option ? choices.at(pairKey(kRelationChoice, option->getAddValue1())) : nullptr;
  if (!chosen) return;
  // The choice alters existing relations, so they have to be loaded first if the card has none
  // yet.
  if (card.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
  for (auto [id, relation] : card.relationDic) {
    // Equipment relations have another type and keep their attribute.
    if (relation.getType() != kRelationWithPlayers || relation.getRelationId() <= 0) continue;
    relation.setAddType1(chosen->getAddValue2());
    relation.setAddType1Name(PlayerDataItem::getInstance()->nameOf(chosen->getAddValue2()));
  }
}

void applyChoices(Card& card, const CardForm& form) {
  // The user's choices are found by card id alone. Those of other clubs need the owner as well,
  // because instance ids of different clubs may be equal. If usersReforms is set, form.reforms is
  // not consulted here.
  const ReformChoices* choices = form.usersReforms ? user().playerReformAddDic.at(card.getId())
                                 : form.reforms    ? form.reforms->at(ownerKey(card.getId(), card.getUid()))
                                                   : nullptr;
  if (!choices) return;
  if (const ReformUserVo* type = choices->at(pairKey(kTypeChoice, 0))) card.setPlayerType(type->getAddValue2());
  if (const ReformUserVo* skill = choices->at(pairKey(kSkillChoice, 0))) card.setSkillId1(skill->getAddValue2());
  if (const ReformUserVo* place = choices->at(pairKey(kPositionChoice, 0))) card.setSelfPosition(place->getAddValue2());
  // A growth choice carries two values that belong together: the third is the comment base, the
  // second the growth type.
  if (const ReformUserVo* growth = choices->at(pairKey(kGrowthChoice, 0))) {
    card.setCommentBase(growth->getAddValue3());
    card.setGrowType(growth->getAddValue2());
  }
  if (form.relationChoice) applyRelationChoice(card, *choices);
}

// Applies the changes of the breakthrough level that was reached. Without attributes only the
// position part is used, which suits cards that are just shown.
void applyBreakthrough(Card& card, const CardForm& form) {
  if (card.getBreachLevel() <= 0) return;
  PlayerUtil& util = *PlayerUtil::getInstance();
  const std::string changes = util.getBreachStr(card.getPlayerId(), card.getBreachLevel());
  if (form.attributes)
    util.updateBreachPlayerData(changes, card);
  else
    util.updateBreachPlayerPosData(changes, card);
}

// Adds the honour player that the card names. It needs the form's honours, a positive honour id
// and a record for that id; if one is missing, the card stays as it is.
void applyHonour(Card& card, Card& base, const CardForm& form) {
  const HonourPlayerVo* honour = form.honours && card.getHonorId() > 0 ? form.honours->at(card.getHonorId()) : nullptr;
  if (!honour) return;
  takeHonourLevels(card, *honour);
  card.setExtraAdd(honour->getExtraAdd());
  const int bound = form.boundInRecord ? honour->getOldPlayerId() : card.getBindPlayer();
  // Only a form with boundInRecord can yield an unbound honour player. The card then keeps its own
  // player type, and kUnboundType is passed on in place of the bound player's type.
  const bool unbound = form.boundInRecord && bound < 1;
  if (!unbound) card.setPlayerType(honour->getPlayerType());
  addHonour(card, base, unbound ? kUnboundType : PlayerData::getInstance()->getPlayerTypeById(bound, form.academy));
  if (!form.usersReforms) return;
  // Emptied before the relations are fetched again, so that none from before the honour player
  // remain.
  card.relationDic.clear();
  PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
}

}  // namespace

// With constinit the lists are set before any dynamic initialization, so a global CardForm in
// another source file can already use them.
constinit const cardFields::List cardFields::kShort = kShortMembers, cardFields::kShown = kShownMembers,
                                 cardFields::kCondition = kConditionMembers;
constinit const cardFields::List cardFields::kLooks = kLooksColumns, cardFields::kTemplate = kTemplateColumns;

// For lineups that are looked at but not computed: looks instead of the full template, the remould
// applied whatever its level, and no senior remould or attributes.
CardForm CardForm::shown(const ReformsByOwner* reforms) {
  return {.fields = cardFields::kShown,
          .fromTable = cardFields::kLooks,
          .academyInEntry = true,
          .remould = Always,
          .senior = Never,
          .remouldSkins = false,
          .reforms = reforms,
          .attributes = false};
}

// For squads whose power matters: the defaults stay in force, so the full template is copied and
// the attributes are computed.
CardForm CardForm::squad(const ReformsByOwner* reforms, const Dictionary<HonourPlayerVo>* honours) {
  return {.fields = cardFields::kShort, .academyInEntry = true, .reforms = reforms, .honours = honours};
}

// Reads field by field, so that a missing member can be skipped if its initial value has a
// meaning. The other fields are read even if the entry lacks them.
void readCardMembers(Card& card, const Json::Value& entry, cardFields::List fields) {
  for (const Field& field : fields.list())
    if (!hasStartValue(field) || !member(entry, memberName(field.name)).isNull())
      records::read(card, entry, {&field, 1});
}

void completeCard(Card& card, const CardForm& form, const Json::Value& entry) {
  // Holds the player's template. It is needed beyond the copy, for the extra bonus, the honour
  // player and the relations of youth players.
  Card base;
  PlayerData& players = *PlayerData::getInstance();
  const int id = card.getPlayerId();
  const bool isYouth = form.academyInEntry && integer(entry, "academyStatus") == 1;
  // If neither branch runs, base keeps its initial values, and the entry's own members have to
  // supply the name, picture, position and club below.
  if (form.academy)
    players.getBwcPlayerInfoById(id, base, *form.academy);
  else if (!isYouth || players.getOriginalStar(id) > 0)  // youth players of other clubs are only in the response
    players.getPlayerInfoById(id, base);
  ::copy(card, base, form.fromTable);
  card.setHonourStar(card.getStar());
  card.setJuexingStatus(card.getStar() == kAwakenedStar);
  // Has to follow the copy, which would otherwise put the template's club and country back.
  joinOwner(card, form);
  if (isYouth) {
    read(card, entry, kAcademyMembers);
    card.setAcademyId(1);
    // Not among the copied columns, so it is taken from the template separately.
    card.setExtraAdd(base.getExtraAdd());
    if (form.ownersCountry != 0) card.setCountry(form.ownersCountry);
  }

  // The order decides who wins: a chosen player type can still be replaced by the honour player's.
  applyRemould(card, form);
  applyChoices(card, form);
  applyBreakthrough(card, form);
  applyHonour(card, base, form);
  PlayerUtil& util = *PlayerUtil::getInstance();
  if (form.attributes) {
    // Comes after the steps above, so that the calculation sees the card with their changes.
    util.calcPlayerDataItem(card, form.honours);
    PlayerUtil::calcLineRatings(card);
  }

  if (!form.relations) return;
  // Youth players take over the relations of their template. Other cards get theirs only with a
  // position above 0, and relations that an earlier step has loaded are kept.
  if (card.getAcademyId() > 0)
    card.relationDic = base.relationDic;
  else if (card.getPosition() > 0 && card.relationDic.empty())
    util.getPlayerRelation(card.getPlayerId(), card, form.reforms);
}

Ref<Card> readCard(const Json::Value& entry, const CardForm& form) {
  auto card = make<Card>();
  readCardMembers(*card, entry, form.fields);
  // Read second, so that a member in both lists ends with the value from form.more.
  readCardMembers(*card, entry, form.more);
  // Has to be set before completeCard(), which looks up choices by card and owner. With the
  // default, card 40 without an owner is looked up under ownerKey(40, "0").
  if (form.reforms && card->getUid().empty()) card->setUid(form.nobody);
  completeCard(*card, form, entry);
  return card;
}

// Cards without an instance id are dropped, since they would share the key 0. The old cards go
// even if the response has no entries.
void readCards(const Json::Value& entries, const CardForm& form, Dictionary<Card>& byId) {
  byId.clear();
  for (const Json::Value& entry : entries)
    if (const Ref<Card> card = readCard(entry, form); card->getId() != 0) byId.set(card->getId(), card);
}

// Handlers of the responses that contain the club's cards as they are after a change: a level-up, a special training
// that is kept, or a transfer of the older or the newer kind.
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace {

using Card = PlayerInstanceVo;
using FieldVector = std::vector<Field>;

// The player's identity, which no training changes.
constexpr FieldOf<Card> kIdentity[] = {FIELDS(Card, Id, PlayerId, AcademyId, Number)};
// The first two are listed by hand because their response keys differ from the member names:
// "counterStage" fills mBreachLevel, for example. Unlike kIdentity, this table is also recorded in
// the list of loaded members.
constexpr FieldOf<Card> kProgress[] = {{"experience", &Card::mExp},
                                       {"counterStage", &Card::mBreachLevel},
                                       FIELDS(Card, Level, Position, Star, Wound, Day, ReformLevel, ReformCount,
                                              ReformLevel7, ReformLevel8, ReformLevel9, ReformLevel10)};
constexpr FieldOf<Card> kSenior = {"ReformSenior", &Card::mReformSenior}, kBind = {"bind", &Card::mBindCount},
                        kPotential = {"qianli", &Card::mQianli}, kGradation = {"gradation", &Card::mGradation},
                        kOwner = {"uid", &Card::mUid};
// Read from the player object on both sides of a new transfer. Number is in kIdentity too, but
// only a table that goes through readFields() gets its members into the loaded list, so it is
// repeated here.
constexpr FieldOf<Card> kTransferred[] = {
    kSenior,
    kGradation,
    kBind,
    {"playerStatus", &Card::mZhuangTai},
    {"power", &Card::mTili},
    {"isRecruit", &Card::mRecruit},
    {"riseAtk", &Card::mRAtkLevel},
    {"riseDef", &Card::mRDefLevel},
    {"riseGk", &Card::mRGkLevel},
    {"attack", &Card::mDAtkLevel},
    {"defend", &Card::mDDefLevel},
    {"gatekeeper", &Card::mDGkLevel},
    {"skillBreach", &Card::mSkillBreakLv},
    FIELDS(Card, InjuryTime, Number, CardType, CardNum, SkinId, SkinAttr, OutStatus)};
// Comes from an object of its own in the response, so it is read separately from kTransferred.
constexpr FieldOf<Card> kTrain[] = {kPotential,
                                    {"shemen", &Card::mAddShemen},
                                    {"chuanqiu", &Card::mAddChuanqiu},
                                    {"guoren", &Card::mAddGuoren},
                                    {"jiewei", &Card::mAddJiewei},
                                    {"qiangduan", &Card::mAddQiangduan},
                                    {"dingren", &Card::mAddDingren},
                                    {"pujiu", &Card::mAddPujiu},
                                    {"vs", &Card::mAdd1VS1}};

// The grade is not read after a level-up, so the owned card keeps its own.
constexpr FieldOf<Card> kOfLevelUp[] = {kSenior}, kOfDevelop[] = {kSenior, kBind, kGradation},
                        kOfOldTransfer[] = {kBind, kGradation};
const CardForm kLevelUpForm{.more = kOfLevelUp, .usersReforms = true, .relations = true};
const CardForm kDevelopForm{
    .more = kOfDevelop, .remould = CardForm::Always, .senior = CardForm::Always, .usersReforms = true};
const CardForm kOldTransferForm{
    .more = kOfOldTransfer, .remould = CardForm::Always, .senior = CardForm::Never, .usersReforms = true};

// Reads the fields and notes them in "loaded", the list that takeRebuiltCard() later gets along
// with the card. It appends, so several tables can be read for one card; a member that is set
// without being noted is missing from that list.
void readFields(Card& card, const Json::Value& from, cardFields::List fields, FieldVector& loaded) {
  readCardMembers(card, from, fields);
  loaded.insert(loaded.end(), fields.list().begin(), fields.list().end());
}

// Starts a new card together with a new list. The list has to be cleared before the first
// readFields(), or members from an earlier response would count as loaded for this card. The
// identity is read directly and so stays out of the list.
Ref<Card> readProgress(const Json::Value& player, cardFields::List more, FieldVector& loaded) {
  auto card = make<Card>();
  card->setUid(user().getUid());
  readCardMembers(*card, player, kIdentity);
  loaded.clear();
  readFields(*card, player, kProgress, loaded);
  readFields(*card, player, more, loaded);
  return card;
}

// Returns null if "player" is no object.
Ref<Card> trainedCard(const Json::Value& player, int potential, const CardForm& form, FieldVector& loaded) {
  // Returns before the list is cleared, so "loaded" may still describe an earlier card. Callers
  // have to check the result before they use the list.
  if (!player.isObject()) return {};
  const Ref<Card> card = readProgress(player, form.more, loaded);
  // The potential is passed in by the handler instead of being read from "player", so it has to be
  // set and noted by hand.
  card->setQianli(potential);
  loaded.push_back(kPotential);
  completeCard(*card, form);
  // Set after completeCard(), so that the server's number is the one that stays on the card.
  card->setZhanLi(integer(player, "zhanli"));
  card->setClubName(clubNameOf(card->getPlayerId()));
  return card;
}

// Reads one side of a new transfer. "side" is "source" or "target".
Ref<Card> transferredCard(const Json::Value& data, const std::string& side, int bondLevel, ReformsByOwner& reforms,
                          FieldVector& loaded) {
  // The side is the prefix of the response's keys: "source" leads to "sourcePlayer", "sourceId",
  // "sourceTrain" and "sourceReformList".
  const Json::Value& player = member(data, side + "Player");
  if (!player.isObject()) return {};
  const Ref<Card> card = readProgress(player, kTransferred, loaded);
  // Replaces the id that readProgress() has read from the player object. This has to come before
  // the choices are read, since their key is made from this id.
  card->setId(number(data, side + "Id"));
  // Without this object, the potential and the eight bonuses of kTrain are not noted as loaded.
  if (const Json::Value& train = member(data, side + "Train"); train.isObject())
    readFields(*card, train, kTrain, loaded);
  // The owner was set by readProgress() and not read from the response, so it is noted here
  // explicitly.
  loaded.push_back(kOwner);
  // Both sides share one collection, and the key of id and owner keeps them apart. It has to be
  // filled before completeCard(), which gets the collection.
  readChoices(list(data, side + "ReformList"), reforms.need(ownerKey(card->getId(), card->getUid())));
  completeCard(*card, {.reforms = &reforms});
  // Unlike trainedCard(), no "zhanli" is read for this card. The calculation runs last, on the
  // completed card, with the bond level of the same side.
  user().calcPlayerTransferZhanli(*card, bondLevel);
  return card;
}

// Writes the remould choices into team state. Those of a player who has had a breakthrough stay as they are.
void keepChoices(Card& card, const Json::Value& entries) {
  if (card.getBreachLevel() != 0) return;
  Dictionary<ReformChoices>& all = user().playerReformAddDic;
  if (!entries.empty()) return readChoices(entries, all.need(card.getId()));
  // An empty list means that the card has no choices left, so its entry goes. For a player of the
  // new remould, the relations are then built again from nothing, as the old ones may still carry
  // the removed choices.
  all.remove(card.getId());
  PlayerUtil& util = *PlayerUtil::getInstance();
  if (!util.isNewRemouldPlayer(card.getPlayerId())) return;
  card.relationDic.clear();
  util.getPlayerRelation(card.getPlayerId(), card);
}

}  // namespace

// The card and its field list have to come from the same response. choices() is null except after
// a real transfer, so a preview passes no remould choices on.
Card* ReinforceModel::takeSource() const {
  return sourcePlayer ? takeRebuiltCard(*sourcePlayer, cardFields::List(sourceFields_), choices()) : nullptr;
}
Card* ReinforceModel::takeTarget() const {
  return targetPlayer ? takeRebuiltCard(*targetPlayer, cardFields::List(targetFields_), choices()) : nullptr;
}

void ReinforceModel::onReinforcePlayer(const Json::Value& data) {
  // A response without "experience" counts as failed, and nothing is taken from it.
  if (member(data, "experience").isNull()) return void(fail());
  mExp = integer(data, "experience");
  mLevelUp = integer(data, "level");
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  mQianli = integer(data, "qianli");
  // Experience alone changes no more than the values above. Without a new level, "player" is not
  // read, and its absence is no failure.
  if (mLevelUp != 1) return;
  sourcePlayer = trainedCard(member(data, "player"), mQianli, kLevelUpForm, sourceFields_);
  if (!sourcePlayer) fail();
}

void ReinforceModel::onDevelopSave(const Json::Value& data) {
  mQianli = integer(data, "qianli");
  sourcePlayer = trainedCard(member(data, "player"), mQianli, kDevelopForm, sourceFields_);
  if (!sourcePlayer) fail();
}

// The two cards take different ways: "player1" waits in sourcePlayer for the caller, while the
// material is written into the owned card at once, with its potential set to 0. The material needs
// a list of its own, because sourceFields_ has to go on describing sourcePlayer. Both cards are
// checked first, so a response with only one of them does not update the owned material.
void ReinforceModel::onPlayerTransfer(const Json::Value& data) {
  sourcePlayer = trainedCard(member(data, "player1"), integer(data, "qianli"), kOldTransferForm, sourceFields_);
  FieldVector loaded;
  const Ref<Card> material = trainedCard(member(data, "player2"), 0, kOldTransferForm, loaded);
  if (!sourcePlayer || !material) return void(fail());
  takeRebuiltCard(*material, cardFields::List(loaded));
}

bool ReinforceModel::newTransferPlayer(long long sourceId, long long targetId, int percentType, int optionNum, int type,
                                       Call<> done) {
  // Has to be set before the request, because the response does not tell its type: the handler and
  // choices() rely on this member. Only kTransfer uses 2095; a check (3) goes to 2094 like a
  // preview (1), but as Loading instead of Asking.
  mTransferType = type;
  return post(type == kTransfer ? 2095 : 2094,
              {{"sourceId", sourceId}, {"targetId", targetId}, {"percentType", percentType}, {"optionNum", optionNum}},
              &ReinforceModel::onNewTransferPlayerCb, done,
              type == kTransfer  ? Ordered
              : type == kPreview ? Asking
                                 : Loading);
}

void ReinforceModel::onNewTransferPlayerCb(const Json::Value& data) {
  // The bonds come first, since their levels go into the calculation for the two cards. The
  // choices are cleared once for both sides; clearing them between the sides would lose those of
  // the source.
  read(sourceFetter, member(data, "sourceFetter"), kPlayerFetterItem);
  read(targetFetter, member(data, "targetFetter"), kPlayerFetterItem);
  reforms_.clear();
  sourcePlayer = transferredCard(data, "source", sourceFetter.getLevel(), reforms_, sourceFields_);
  targetPlayer = transferredCard(data, "target", targetFetter.getLevel(), reforms_, targetFields_);
  if (!sourcePlayer || !targetPlayer) return void(fail());
  // Only a real transfer stores choices and balances. This comes after the check for both cards,
  // so a response that lacks one stores neither.
  if (mTransferType == kTransfer) {
    keepChoices(*sourcePlayer, list(data, "sourceReformList"));
    keepChoices(*targetPlayer, list(data, "targetReformList"));
    storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  }
  mSkinId = integer(data, "skinId");
  parseCommonAward(member(data, "propList"), propListDic);
  parseCommonAward(member(data, "remainList"), remainListDic);
}

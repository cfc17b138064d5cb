/*
 * Fills the palace's dictionaries from the server's responses, through tables that pair the
 * server's names with members. Clubs, loans and offers have a handler each, while the response
 * with a club's details and the one after moving a card both end in onSlots. Wherever an entry
 * contains a card, palaceCardOf reads it. onSlots, onLoans and onOffers add to their dictionaries
 * without clearing them first.
 */
#include "Model/Collections/Palace/GuideGloryPalaceModel.h"

#include "Model/Readers/CardReader.h"

namespace {

constexpr FieldOf<GuideGloryItemVo> kPalaceClub[] = {FIELDS(GuideGloryItemVo, Id, ClubId),
                                                     {"status", &GuideGloryItemVo::mBackTips}};
constexpr FieldOf<GuideGloryRentVo> kPalaceLoan[] = {
    {"id", &GuideGloryRentVo::mRendPlayId},      {"borUserChannel", &GuideGloryRentVo::mUserChannel},
    {"borUserKid", &GuideGloryRentVo::mUserSid}, {"borUserName", &GuideGloryRentVo::mUserName},
    {"status", &GuideGloryRentVo::mRentStatus},  FIELDS(GuideGloryRentVo, PlayerId)};
constexpr FieldOf<GuideGloryFormVo> kPalaceOffer[] = {{"ownerChannel", &GuideGloryFormVo::mUserChannel},
                                                      {"ownerUid", &GuideGloryFormVo::mUserUid},
                                                      {"ownerName", &GuideGloryFormVo::mUserName},
                                                      {"ownerKid", &GuideGloryFormVo::mUserSid}};
constexpr FieldOf<PlayerInstanceVo> kPalaceCard[] = {
    FIELDS(PlayerInstanceVo, Id, PlayerId, Level, Position, Star, Wound, Day, Gradation, Number, ReformLevel,
           ReformCount, ReformLevel7, ReformLevel8, ReformLevel9, ReformLevel10, ReformSenior),
    {"experience", &PlayerInstanceVo::mExp},
    {"counterStage", &PlayerInstanceVo::mBreachLevel}};

// Returns an empty reference if the entry has no "player" object. Both callers test for that:
// onSlots then sets nothing for the slot, and onOffers keeps the owner but leaves the offer's
// player as it was made.
Ref<PlayerInstanceVo> palaceCardOf(const Json::Value& entry) {
  const Json::Value& player = member(entry, "player");
  if (!player.isObject()) return {};
  return readCard(player, {.fields = kPalaceCard, .usersReforms = true});
}

}  // namespace

bool GuideGloryPalaceModel::chooseFormPlayer(const GuideGloryFormVo& offer, Move move, int club, int slot,
                                             Call<> done) {
  // The owner's channel and uid go along with the card's id, because the card can belong to
  // somebody else. The move is sent as 0 for taking out and 1 for putting in.
  return post(2192,
              {{"id", offer.player.getId()},
               {"type", static_cast<int>(move)},
               {"ownerChannel", offer.getUserChannel()},
               {"ownerUid", offer.getUserUid()},
               {"club", club},
               {"num", slot}},
              &Model::onSlots, done);
}

void GuideGloryPalaceModel::onClubs(const Json::Value& data) {
  setMainClubId(integer(data, "mainClub"));
  readList(clubDic, member(data, "clubList"), kPalaceClub);
}

void GuideGloryPalaceModel::onClub(const Json::Value& data) {
  setFormPlayers(text(data, "icon"));
  setClubDesc(text(data, "desc"));
  setActiveStatus(integer(data, "activeStatus"));
  if (getFormPlayers().empty()) return void(fail());  // without slots every goal would count as reached
  onSlots(data);
}

void GuideGloryPalaceModel::onSlots(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "playerIndexRespList"))
    if (const auto card = palaceCardOf(entry)) playerIndexDic.set(integer(entry, "index"), card);
}

void GuideGloryPalaceModel::onLoans(const Json::Value& data) {
  setMaxRentNum(integer(data, "maxNum"));
  setCurRentNum(integer(data, "num"));
  for (const Json::Value& entry : list(data, "lendInfoList")) {
    const auto loan = make<GuideGloryRentVo>();
    read(*loan, entry, kPalaceLoan);
    // The key comes from the record itself, so the loan has to be read before it is stored.
    lendDic.set(loan->getRendPlayId(), loan);
  }
}

void GuideGloryPalaceModel::onOffers(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "playerList")) {
    // The present count is the next free index, so offers are appended in the server's order: with
    // three stored, the next one gets 3.
    GuideGloryFormVo& offer = formPlayerDic.need(formPlayerDic.count());
    read(offer, entry, kPalaceOffer);
    if (const auto card = palaceCardOf(entry)) offer.player = *card;
  }
}

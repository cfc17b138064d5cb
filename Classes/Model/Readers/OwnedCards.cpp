/*
 * Builds the club's own cards, for the whole squad or after a change to one card. Either way
 * completeCard() derives the rest from the card's progress, guided by a CardForm. For a single
 * card, takeRebuiltCard() copies the answered fields to the owned card and rebuildCard() computes
 * it again.
 */
#include "Model/Readers/OwnedCards.h"

#include "Data/Players/PlayerClub.h"
#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/HonourReader.h"
#include "Util/Team/UserData.h"

namespace {

// Returns whether a youth player has joined the club. The academy still trains the others.
bool isInClub(const PlayerInstanceVo& youth) {
  // The state comes from the academy's record of the player, not from the card. Without a record
  // he does not count as joined.
  const PlayerInstanceVo* known = user().teensPlayerDic.at(youth.getPlayerId());
  return known && known->getSign() >= youthState::kInFirstTeam;
}

}  // namespace

CardForm ownedCardForm() {
  return {.fields = cardFields::kShort,
          .usersReforms = true,
          .relationChoice = true,
          .honours = &user().honourRecordDic,
          .boundInRecord = true,
          .relations = true};
}

void readOwnedCards(const Json::Value& entries, const CardForm& form, Dictionary<PlayerInstanceVo>& byId) {
  byId.clear();
  for (const Json::Value& entry : entries) {
    auto card = make<PlayerInstanceVo>();
    readCardMembers(*card, entry, form.fields);
    if (card->getId() == 0 || (card->getAcademyId() > 0 && !isInClub(*card))) continue;
    completeCard(*card, form);
    lendSublimation(*card);
    byId.set(card->getId(), card);
  }
}

void rebuildCard(PlayerInstanceVo& card, const ReformsByOwner* reforms) {
  CardForm form = ownedCardForm();
  // Choices come from one source only: the given ones, or else the team state.
  form.usersReforms = !reforms;
  form.reforms = reforms;
  card.relationDic.clear();
  completeCard(card, form);
  user().calcPlayerZhanli(card, card.getPosition() > 0);
}

PlayerInstanceVo* takeRebuiltCard(const PlayerInstanceVo& rebuilt, cardFields::List fields,
                                  const ReformsByOwner* reforms) {
  PlayerInstanceVo* owned = user().playerDic.at(rebuilt.getId());
  // The player must match too, not just the instance id. Nothing has been changed yet at this
  // point.
  if (!owned || owned->getPlayerId() != rebuilt.getPlayerId()) return nullptr;
  ::copy(*owned, rebuilt, fields);
  // rebuildCard() computes the power only for a card with a position, so for the others this value
  // from the response remains.
  owned->setZhanLi(rebuilt.getZhanLi());
  user().setPlayerBattleSyncFlag(1);
  rebuildCard(*owned, reforms);
  return owned;
}

std::string clubNameOf(int playerId) {
  ClubInfoVo club;
  PlayerClub::getInstance()->getPlayerClubById(playerId, club);
  return club.getClubName();
}

/*
 * Builds the players of a lineup from their entries and files them by position, once the reforms
 * for their cards are read.
 */
#include "Model/Readers/ShownLineup.h"

#include "engine/base/json.h"

namespace {

void readBookings(PlayerInstanceVo& card, const Json::Value& entry) {
  constexpr int kUncounted = -1;
  card.setCardType(integer(entry, "cardType"));
  // An entry without "cardNum" gets -1, which keeps it apart from a real count of 0.
  card.setCardNum(member(entry, "cardNum").isNull() ? kUncounted : integer(entry, "cardNum"));
}

}  // namespace

bool readShownPlayers(const Json::Value& data, Dictionary<PlayerInstanceVo>& byPosition, const LineupForm& form) {
  // This test comes before the clearing, so a failed read leaves the old players.
  if (!hasList(data, "playerList")) return false;
  ReformsByOwner reforms;
  readReforms(list(data, "playerReformAdd"), reforms);
  // The form holds a pointer to the reforms, so they must outlive the loop.
  CardForm cards = CardForm::shown(&reforms);
  cards.specialClub = form.specialClub;
  cards.more = form.more;

  byPosition.clear();
  for (const Json::Value& entry : list(data, "playerList")) {
    const Ref<PlayerInstanceVo> card = readCard(entry, cards);
    if (member(entry, "number").isNull()) card->setNumber(form.noNumber);
    if (form.bookings) readBookings(*card, entry);
    if (form.extras && (card->getAcademyId() > 0 || card->getHonourStaus() > 0))
      card->setExtraAdd(integer(entry, "extraAdd"));
    byPosition.set(card->getPosition(), card);
  }
  return true;
}

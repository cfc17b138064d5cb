/*
 * Builds card records that carry the set bonus as numbers read from user() at the time of the
 * call; a later change of the bonus does not reach an existing record.
 */
#include "Scenes/Common/Cards/ShownCard.h"

#include "Util/Team/UserData.h"

Ref<ShownCard> ShownCard::withClubBonus(const PlayerInstanceVo& player) {
  auto card = make<ShownCard>(player);
  card->addClubId = user().getMaxNumClubId();
  card->addClubValue = user().getClubAddValue();
  return card;
}

Ref<ShownCard> ShownCard::owned(const PlayerInstanceVo& player) {
  auto card = withClubBonus(player);
  card->canManage = true;
  return card;
}

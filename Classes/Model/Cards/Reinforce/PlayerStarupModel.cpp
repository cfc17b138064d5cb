/*
 * Handles the response to a new star in two steps. The callback builds a complete card in
 * starupPlayer, and takePlayer later transfers the changed fields to the owned card.
 */
#include "Model/Cards/Reinforce/PlayerStarupModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Team/UserData.h"

namespace {

constexpr FieldOf<PlayerInstanceVo> kKeptByStar[] = {{"bind", &PlayerInstanceVo::mBindCount},
                                                     FIELDS(PlayerInstanceVo, Id, PlayerId, Gradation, Number)};
// Kept apart from the table above because takePlayer passes only these fields on.
constexpr FieldOf<PlayerInstanceVo> kChangedByStar[] = {
    {"experience", &PlayerInstanceVo::mExp},
    {"counterStage", &PlayerInstanceVo::mBreachLevel},
    FIELDS(PlayerInstanceVo, Level, Position, Star, Wound, Day, Qianli)};

}  // namespace

void PlayerStarupModel::onPlayerStarupCb(const Json::Value& data) {
  const Json::Value& player = member(data, "player");
  // Checked before anything is stored, so a response without a star changes neither the coins nor
  // starupPlayer.
  if (integer(player, "star") < 1) return void(fail());
  mPropNum = integer(data, "propNum");
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  mQianli = integer(data, "qianli");
  mStarNum = integer(data, "starNum");

  starupPlayer = make<PlayerInstanceVo>();
  PlayerInstanceVo& card = *starupPlayer;
  readCardMembers(card, player, kKeptByStar);
  readCardMembers(card, player, kChangedByStar);
  // Replaces the value read from the player's entry, so card and model show the same number.
  card.setQianli(mQianli);
  card.setUid(user().getUid());
  completeCard(card, {.remould = CardForm::Never, .senior = CardForm::Never});
  // Set after completeCard so that the response's power is the one that stands.
  card.setZhanLi(integer(player, "zhanli"));
  card.setClubName(clubNameOf(card.getPlayerId()));
}

PlayerInstanceVo* PlayerStarupModel::takePlayer() const {
  return starupPlayer ? takeRebuiltCard(*starupPlayer, kChangedByStar) : nullptr;
}

/*
 * Builds the card that results when one player becomes another, either as a preview or in place on
 * an owned card. carriedOver does the shared part: attributes come from the table entry of the new
 * player, training and progress from the old card. previewAs then applies the reforms and computes
 * the power on a copy, while becomeOther takes further values from the answer, moves the bond and
 * announces the cards concerned.
 */
#include "Scenes/Trades/PlayerTransfer/TransferredPlayer.h"

#include "Data/Players/PlayerData.h"
#include "Model/Readers/OwnedCards.h"
#include "Model/Trades/PlayerTransfer/ActivityTransferModel.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"

namespace {

using Card = PlayerInstanceVo;

// trainedPoints sums the same eight fields, so the two have to change together.
constexpr FieldOf<Card> kTrained[] = {
    FIELDS(Card, AddShemen, AddChuanqiu, AddGuoren, AddJiewei, AddQiangduan, AddDingren, AddPujiu, Add1VS1)};
constexpr FieldOf<Card> kProgress[] = {FIELDS(Card, Level, Gradation, Exp, Number, SkillBreakLv, RAtkLevel, RDefLevel,
                                              RGkLevel, DAtkLevel, DDefLevel, DGkLevel, ReformLevel, ReformCount,
                                              ReformLevel7, ReformLevel8, ReformLevel9, ReformSenior)};
constexpr FieldOf<Card> kPlace[] = {FIELDS(Card, Id, Uid, Position)};

int trainedPoints(const Card& card) {
  return card.getAddShemen() + card.getAddChuanqiu() + card.getAddGuoren() + card.getAddJiewei() +
         card.getAddQiangduan() + card.getAddDingren() + card.getAddPujiu() + card.getAdd1VS1();
}

// Moves a player's bond to another one. If both have a bond, the bonds are swapped.
void moveBond(int from, int to) {
  auto& bonds = user().playerFetterDic;
  PlayerFetterItemVo* moved = bonds.at(from);
  // If only the receiving player has a bond, he keeps it unchanged.
  if (!moved || from == to) return;
  PlayerFetterItemVo* other = bonds.at(to);
  if (other) {
    // Only level and experience trade places, so each item keeps the player id under which it is
    // stored.
    std::swap(moved->mLevel, other->mLevel);
    std::swap(moved->mExp, other->mExp);
    return;
  }
  const auto bond = make<PlayerFetterItemVo>();
  bond->setPlayerId(to);
  bond->setLevel(moved->getLevel());
  bond->setExp(moved->getExp());
  // Comes after the last read of moved, which the removal may free.
  bonds.remove(from);
  bonds.set(to, bond);
}

}  // namespace

Ref<Card> carriedOver(const Card& from, int toId) {
  constexpr int kRested = 100, kUsualCondition = 1;
  const auto card = make<Card>();
  PlayerData::getInstance()->getPlayerInfoById(toId, *card);
  copy(*card, from, kTrained);
  copy(*card, from, kProgress);
  card->setPlayerId(toId);
  card->setStar(std::max(card->getStar(), from.getStar()));
  card->setTili(kRested);
  card->setZhuangTai(kUsualCondition);
  return card;
}

Ref<Card> previewAs(const Card& owned, int toId) {
  const Ref<Card> card = carriedOver(owned, toId);
  PlayerUtil& util = *PlayerUtil::getInstance();
  PlayerUtil::Steps steps, seniorSteps;
  util.getPlayerRemouldDic(*card, steps, false);
  util.updatePlayerDataAfterRemould(*card, steps);
  util.getPlayerSeniorRemouldDic(*card, seniorSteps);
  util.updatePlayerSeniorDataAfterRemould(*card, seniorSteps);
  // Bonds are stored by player id and this one has not moved yet, so the power is computed under
  // the old id.
  card->setPlayerId(owned.getPlayerId());
  util.calcPlayerDataItem(*card);
  user().calcPlayerZhanli(*card, true);
  card->setPlayerId(toId);
  return card;
}

void becomeOther(Card& owned, const ActivityTransferModel& answer) {
  const int before = owned.getPlayerId(), now = answer.getPlayerId();
  const Ref<Card> card = carriedOver(owned, now);
  copy(*card, owned, kPlace);
  card->setStar(answer.getStar());
  card->setTili(answer.getPower());
  card->setZhuangTai(answer.getPlayerStatus());
  card->setWound(answer.getWound());
  card->setDay(answer.getDay());
  card->setInjuryTime(answer.getInjuryTime());
  card->setReformLevel10(answer.getReformLevel10());
  // With 60 in the answer and 8 trained points on the card, Qianli becomes 52.
  card->setQianli(answer.getQianli() - trainedPoints(owned));
  // Assigns into the existing object, so references to the card stay valid; its Id, Uid and
  // Position survive because kPlace was copied above.
  owned = *card;
  moveBond(before, now);
  static const ReformsByOwner kNone;  // the choices in the team state belong to the former player
  rebuildCard(owned, &kNone);
  PlayerUtil::getInstance()->getPlayerRelation(now, owned);

  // Copies of the card in other squads still have the former player's id.
  for (SquadData* squad : SquadData::all())
    if (Card* copy = squad->playerDic.at(owned.getId()); copy && copy->getPlayerId() == before) copy->setPlayerId(now);
  playerChanged(owned);
  // Other cards of either player are announced too, since the bond under their player id may just
  // have changed.
  for (auto [id, other] : user().playerDic)
    if (&other != &owned && (other.getPlayerId() == before || other.getPlayerId() == now)) playerChanged(other);
}

Ref<ConfigCardItem> playerOfTable(int playerId) {
  const auto item = make<ConfigCardItem>();
  PlayerData::getInstance()->getPlayerInfoById(playerId, item->playerVo);
  item->playerVo.setLevel(1);
  item->playerVo.setZonghe(item->playerVo.getCommentBase());
  return item;
}

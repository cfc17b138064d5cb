/*
 * Puts together the club's card from three pages and, if it can be managed, one row of actions.
 * For an honour player it keeps two identities: honourPlayerId_ stays as the constructor set it,
 * while standFor() names the squad player he is bound to at the moment, or 0. livePlayer() chooses
 * between them, so updateHonourData() has to run again when a binding may have changed.
 */
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/CardInfo/Actions/HonourActions.h"
#include "Scenes/Cards/CardInfo/Actions/TrainingActions.h"
#include "Scenes/Cards/CardInfo/CardValues.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Cards/CardInfo/RelationPage.h"
#include "Scenes/Cards/CardInfo/WearPage.h"
#include "Util/Team/UserData.h"

namespace {

constexpr CardMode kClubCard{.squad = clubSquad,
                             .firstBars = cardValues::firstBars,
                             .bars = cardValues::ownedBars,
                             .rating = cardValues::rating};
constexpr CardMode kHonourCard{.squad = clubSquad,
                               .firstBars = cardValues::firstHonourBars,
                               .bars = cardValues::honourBars,
                               .rating = cardValues::rating};
constexpr InfoLook kHonourLook{.honourBlock = true, .honourSkill = true, .skillBreak = false};

const Door cardDoor{"NewCardInfoLayer", [](const ConfigCardItem& card) { return make<NewCardInfoLayer>(card); }};

}  // namespace

NewCardInfoLayer::NewCardInfoLayer(const ConfigCardItem& card)
    : CardScreen(card.playerVo.getHonourStaus() == 1 ? kHonourCard : kClubCard, card) {
  if (!isHonour()) return;
  const PlayerInstanceVo& player = card.playerVo;
  // An unbound card carries the honour player himself, so his own id counts. A bound one refers to
  // him by getHonorId(); if that entry is missing, honourPlayerId_ stays 0 and honourPlayer()
  // gives null.
  if (player.getBindPlayer() < 1)
    honourPlayerId_ = player.getId();
  else if (const PlayerInstanceVo* honour = user().honourCardDic.at(player.getHonorId()))
    honourPlayerId_ = honour->getId();
  updateHonourData();
}

void NewCardInfoLayer::addPages() {
  addPage(make<WearPage>(*this, kClubGear));
  info_ = addPage(make<InfoPage>(*this, isHonour() ? kHonourLook : InfoLook{}));
  addPage(make<RelationPage>(*this, honourPlayerId_));
  if (!card().canManage) return;
  // At most one of the two rows exists, and neither on a card that can't be managed; hence the
  // null checks before each use.
  if (isHonour())
    honour_ = info_->addActions(make<HonourActions>(*this, *info_));
  else
    training_ = info_->addActions(make<TrainingActions>(*this, *info_));
}

void NewCardInfoLayer::onEnter() {
  user().setEntryInfo(true);
  updateHonourData();  // the player may have been bound by a request whose response was lost
  CardScreen::onEnter();
  observe("updateTili", &NewCardInfoLayer::notifyUpdateTili);
}

void NewCardInfoLayer::refresh() {
  // The honour player was opened as a member of the squad, and has been unbound since.
  if (honour_ && card().fromPage == 0 && cardId() == 0) return scheduleOnce(&NewCardInfoLayer::exitLayer, 0.1f);
  CardScreen::refresh();
  if (player()) relationsChanged();
  if (training_) training_->update();
  if (honour_) honour_->update();
}

void NewCardInfoLayer::updateButtons() {
  if (training_) training_->showButtons();
}

PlayerInstanceVo* NewCardInfoLayer::honourPlayer() const {
  return honourPlayerId_ > 0 ? user().honourCardDic.at(honourPlayerId_) : nullptr;
}

PlayerInstanceVo* NewCardInfoLayer::livePlayer() const { return cardId() > 0 ? player() : honourPlayer(); }

void NewCardInfoLayer::updateHonourData() {
  if (!honourPlayer()) return;
  // Takes the first player who carries the id and stops there. If nobody does, standing for 0
  // makes livePlayer() fall back on the honour player.
  for (auto [id, player] : user().playerDic)
    if (player.getHonorId() == honourPlayerId_) return standFor(player.getId(), player.getPosition());
  standFor(0, 0);
}

void NewCardInfoLayer::notifyUpdateTili(int stamina) { info_->notifyUpdateTili(stamina); }

void NewCardInfoLayer::exitLayer() { LayerController::getInstance()->popSubLayer(); }

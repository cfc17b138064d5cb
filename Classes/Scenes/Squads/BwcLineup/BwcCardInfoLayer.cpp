/*
 * Fits the general card screen to the best world cup squad. kBwcCard supplies the squad, formation
 * and value functions, and bwcLook() the switches for the information page. addPages() builds the
 * equipment and information pages and keeps the latter in info_, to which stamina updates are
 * passed on.
 */
#include "Scenes/Squads/BwcLineup/BwcCardInfoLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Cards/CardInfo/Actions/RefusedActions.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Cards/CardInfo/WearPage.h"
#include "Scenes/Squads/BwcLineup/BwcCardValues.h"
#include "Util/Team/BwcUserData.h"

namespace {

const Door bwcCardDoor{"BwcCardInfoLayer", [](const ConfigCardItem& card) { return make<BwcCardInfoLayer>(card); }};

// These entries are functions, so the squad and its formation are looked up when asked for and not
// when this constant is set up.
constexpr CardMode kBwcCard{.squad = []() -> Squad& { return *BwcUserData::getInstance(); },
                            .firstBars = bwcCard::firstBars,
                            .bars = bwcCard::bars,
                            .rating = bwcCard::rating,
                            .formation = [] { return BwcUserData::getInstance()->getFormationId(); }};

// Only the two honour parts depend on the card; the other switches are fixed for this squad. The
// favour level comes from BwcUserData too.
InfoLook bwcLook(bool honour) {
  return {.honourBlock = honour,
          .honourSkill = honour,
          .skins = false,
          .skillBreak = false,
          .allBound = true,
          .fullFavour = false,
          .flag = true,
          .clubStamina = false,
          .status = {.clubCards = false, .bookings = false, .infirmary = false},
          .favourLevel = [](const ShownCard& card) { return BwcUserData::getInstance()->favourLevel(card.playerVo); }};
}

}  // namespace

BwcCardInfoLayer::BwcCardInfoLayer(const ConfigCardItem& card) : CardScreen(kBwcCard, card) {}

void BwcCardInfoLayer::addPages() {
  addPage(make<WearPage>(*this, kBestWorldCupGear));
  // info_ has to be set before the actions are made, as they take a reference to the page. They
  // are added only to a card that can be managed.
  info_ = addPage(make<InfoPage>(*this, bwcLook(isHonour())));
  if (card().canManage)
    info_->addActions(make<RefusedActions>(*this, *info_, TextKey{texts::bestWorldCup, "reforce_tip1"}, true))
        ->showButtons();
}

void BwcCardInfoLayer::onEnter() {
  CardScreen::onEnter();
  observe("updateTili", &BwcCardInfoLayer::notifyUpdateTili);
}

void BwcCardInfoLayer::notifyUpdateTili(int stamina) { info_->notifyUpdateTili(stamina); }

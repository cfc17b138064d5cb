/*
 * Shows the card of a clan lineup player, with bars computed by clanCard and the squad taken from
 * ClanUserData. addPages builds the single page and keeps it in info_, and the stamina event
 * observed from onEnter is passed on to that page. The page must exist before the event arrives,
 * because notifyUpdateTili uses info_ without a null test.
 */
#include "Scenes/Squads/ClanLineup/ClanCardInfoLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Cards/CardInfo/Actions/RefusedActions.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Squads/ClanLineup/ClanCardValues.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

namespace {

const Door clanCardDoor{"ClanCardInfoLayer", [](const ConfigCardItem& card) { return make<ClanCardInfoLayer>(card); }};

// The rating is read from the player's record whatever the place, while both kinds of bars are
// worked out for the place.
constexpr CardMode kClanCard{
    .squad = []() -> Squad& { return *ClanUserData::getInstance(); },
    .firstBars = clanCard::firstBars,
    .bars = clanCard::bars,
    .rating = [](const PlayerInstanceVo& player, const CardPlace&) { return player.getZonghe3(); }};

InfoLook clanLook(bool honour) {
  return {.honourBlock = honour,
          .honourSkill = honour,
          .skinScreen = false,
          .clanRating = true,
          .skillBreak = false,
          .allBound = true,
          .fullFavour = false,
          .status = {.clubCards = false, .troubles = false},
          .favourLevel = [](const ShownCard& card) { return ClanUserData::getInstance()->favourLevel(card.playerVo); }};
}

}  // namespace

ClanCardInfoLayer::ClanCardInfoLayer(const ConfigCardItem& card) : CardScreen(kClanCard, card) {}

void ClanCardInfoLayer::addPages() {
  info_ = addPage(make<InfoPage>(*this, clanLook(isHonour())));
  if (card().canManage)
    info_->addActions(make<RefusedActions>(*this, *info_, TextKey{texts::clanNew, "reforce_tip1"}))->showButtons();
}

void ClanCardInfoLayer::onEnter() {
  user().setEntryInfo(true);
  CardScreen::onEnter();
  observe("updateTili", &ClanCardInfoLayer::notifyUpdateTili);
}

void ClanCardInfoLayer::notifyUpdateTili(int stamina) { info_->notifyUpdateTili(stamina); }

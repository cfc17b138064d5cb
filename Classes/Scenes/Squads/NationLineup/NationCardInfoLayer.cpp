/*
 * Sets up the shared card screen for the nation's squad: its squad, formation, bars and gear come
 * from the nation's data instead of the club's. The screen gets two pages, gear and information,
 * and the buttons on the second are tied to a text saying why they are refused.
 */
#include "Scenes/Squads/NationLineup/NationCardInfoLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Cards/CardInfo/Actions/RefusedActions.h"
#include "Scenes/Cards/CardInfo/EquipPage.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Squads/NationLineup/NationCardValues.h"
#include "Util/Team/NationUserData.h"

namespace {

// The squad modes in NationLineupLayer.cpp name this screen by the same string, so both have to
// change together.
const Door nationCardDoor{"NationCardInfoLayer",
                          [](const ConfigCardItem& card) { return make<NationCardInfoLayer>(card); }};

GearStore nationGear() { return squadGear<NationUserData>(NationUserData::kGearRule); }

constexpr CardMode kNationCard{.squad = []() -> Squad& { return *NationUserData::getInstance(); },
                               .firstBars = nationCard::firstBars,
                               .bars = nationCard::bars,
                               .formation = [] { return NationUserData::getInstance()->getFormationId(); }};

// Switches off parts of the information page for this squad. The favour level is looked up in the
// nation's data for the shown player.
constexpr InfoLook kNationLook{
    .skins = false,
    .skillBreak = false,
    .fullFavour = false,
    .status = {.clubCards = false, .bookings = false, .infirmary = false},
    .favourLevel = [](const ShownCard& card) { return NationUserData::getInstance()->favourLevel(card.playerVo); }};

}  // namespace

NationCardInfoLayer::NationCardInfoLayer(const ConfigCardItem& card) : CardScreen(kNationCard, card) {}

void NationCardInfoLayer::addPages() {
  addPage(make<EquipPage>(*this, EquipPage::Kind{.store = &nationGear, .spirits = false}));
  auto* info = addPage(make<InfoPage>(*this, kNationLook));
  // The reason differs between the melee and the regular squad. Cards without canManage get no
  // buttons at all.
  const char* reason = NationUserData::getInstance()->inMelee() ? "reforce_tip2" : "reforce_tip1";
  if (card().canManage)
    info->addActions(make<RefusedActions>(*this, *info, TextKey{texts::nation, reason}, true))->showButtons();
}

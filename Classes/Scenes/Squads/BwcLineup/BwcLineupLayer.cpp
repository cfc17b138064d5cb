/*
 * Sets up the shared lineup editor and kit screen for the best world cup squad. kBwcMode gives the
 * editor its requests, tactics accessors, screen names, sorting and badges, and kBwcKits gives the
 * kit screen its request for putting on a kit. Both reach the one BwcUserData through lambdas, so
 * the instance is fetched when a screen asks for it and not while these globals are initialized.
 */
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Players/PlayerCountry.h"
#include "Model/Squads/BwcLineup/BwcLineupModel.h"
#include "Scenes/Squads/Cloth/ClothNumberPop.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/BwcUserData.h"

namespace {

const Door bwcKitsDoor{"BwcClothLayer", [](int) { return make<BwcClothLayer>(); }};

BwcUserData& squad() { return *BwcUserData::getInstance(); }

// Sort key, highest first: the lineup by position, then players of the chosen country, then the others by rating.
long long countryScore(const PlayerInstanceVo& player, int position) {
  // Position 1 gives 98 * kPlace and position 11 gives 88 * kPlace, so lower positions come first;
  // zero adds nothing and negative positions sink below it. The steps stay apart only while
  // ratings are below kCountry: a player of the chosen country rated 500 scores 100,500 and beats
  // another rated 900.
  constexpr long long kPlace = 10'000'000'000, kCountry = 100'000;
  return (position > 0 ? 99 - position : position) * kPlace +
         (player.getCountry() == squad().getCountryId() ? kCountry : 0) + player.getZonghe();
}

std::string flagOf(const PlayerInstanceVo& player) {
  const int icon = PlayerCountry::getInstance()->getPlayerCountryIconById(player.getCountry());
  return icon > 0 ? AuditUtil::getInstance()->getBwcCounryIcon(icon, "") : "";
}

}  // namespace

const SquadMode kBwcMode{.squad = []() -> Squad& { return squad(); },
                         .requests = BwcLineupModel::kRequests,
                         .tactics = {&TacticsModel::getBwcTacticsAtt, &TacticsModel::changeBwcTacticsAtt},
                         .cardScreen = "BwcCardInfoLayer",
                         .kitScreen = "BwcClothLayer",
                         .numbers = ClothNumberPop::Bwc,
                         .gather = [] { squad().addClubPlayers(); },
                         .score = &countryScore,
                         .lists = &isStillThere,
                         .rents = true,
                         .emptyPlacesInOrder = false,
                         .badge = &flagOf,
                         .wounds = false,
                         .bookings = 2};

const KitMode kBwcKits{.squad = []() -> SquadData& { return squad(); },
                       .use = &ClothModel::bwcUse,
                       .noEvolving = {texts::clanNew, "cloth_tip1"},
                       .noMaking = {texts::clanNew, "cloth_tip2"}};

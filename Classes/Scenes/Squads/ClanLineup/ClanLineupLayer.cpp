/*
 * Sets up the shared lineup editor and kit screen for the clan squad. The lambdas fetch
 * ClanUserData when they are called, so nothing depends on it while these globals are initialized.
 */
#include "Scenes/Squads/ClanLineup/ClanLineupLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Squads/ClanLineup/ClanLineupModel.h"
#include "Scenes/Squads/Cloth/ClothNumberPop.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Util/Team/ClanUserData.h"

namespace {

// The name has to stay equal to kitScreen in kClanMode.
const Door clanKitsDoor{"ClanClothLayer", [](int) { return make<ClanClothLayer>(); }};

}  // namespace

const SquadMode kClanMode{.squad = []() -> Squad& { return *ClanUserData::getInstance(); },
                          .requests = ClanLineupModel::kRequests,
                          .tactics = {&TacticsModel::getClanTacticsAtt, &TacticsModel::changeClanTacticsAtt},
                          .cardScreen = "ClanCardInfoLayer",
                          .kitScreen = "ClanClothLayer",
                          .numbers = ClothNumberPop::Clan,
                          .statusTip = {texts::clanNew, "lineup_tip"},
                          .gather = [] { ClanUserData::getInstance()->addClubPlayers(); },
                          .score = &plainLineupScore,
                          .lists = &isStillThere,
                          .rents = true,
                          .wounds = false,
                          .bookings = 2,
                          .pitchSkins = true};

// ClothInfoLayer shows noEvolving when the player tries to evolve a kit in a mode that does not
// allow it. ClothBagLayer shows noMaking for a kit that is ready to be made but has no level yet.
const KitMode kClanKits{.squad = []() -> SquadData& { return *ClanUserData::getInstance(); },
                        .use = &ClothModel::use2,
                        .noEvolving = {texts::clanNew, "cloth_tip1"},
                        .noMaking = {texts::clanNew, "cloth_tip2"}};

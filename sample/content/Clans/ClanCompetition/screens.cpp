/*
 * Names the screens of the clan competitions, from championship and league to batting order and
 * borrowing. Several need a list of members, which someClanMembers makes afresh on every call, so
 * one screen can alter its copy without touching another's. Pops that open themselves go through
 * over, and the layers are made directly.
 */
#include "Scenes/Clans/ClanCompetition/ClanAutoUpPop.h"
#include "Scenes/Clans/ClanCompetition/ClanBatterLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanHonourRankPop.h"
#include "Scenes/Clans/ClanCompetition/ClanJBSLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanJinBiaoSaiLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchInfoLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanRankPop.h"
#include "Scenes/Clans/ClanCompetition/ClanRecordLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanSelectBatterLayer.h"
#include "Scenes/Clans/ClanLease/ClanLeaseLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Some members of the veteran's clan.
Dictionary<ClanMatchOrderVo> someClanMembers() {
  constexpr std::pair<const char*, int> kClubs[] = {{"星河王朝", 1}, {"银杉镇", 6},     {"赤岭流浪者", 2},
                                                    {"云顶城", 3},   {"北岸灯塔", 7},   {"玄岩铁骑", 8},
                                                    {"港湾联", 4},   {"绿洲巡游者", 9}, {"风车堡", 10}};
  Dictionary<ClanMatchOrderVo> members;
  for (const auto& [name, icon] : kClubs) {
    // Read before need adds the entry, so the count is the next free key: 0 for the first club, 8
    // for the ninth.
    const int place = members.count();
    ClanMatchOrderVo& club = members.need(place);
    // Places 0 to 3 get types 1 to 4, and the remaining five get 0.
    club.setType(place < 4 ? place + 1 : 0);
    club.setTeamUid("1-" + std::to_string(100301 + place));
    club.setTeamName(name);
    club.setTeamIcon(icon);
    // The first club stands out with 120. The formula then gives 94 at place 1 and falls to 87 at
    // place 8.
    club.setLevel(place == 0 ? 120 : 95 - place);
    // Gives 1, 2 and 3 to the first three places and stays at 3 from there on. openHonouredMembers
    // changes that for the later places.
    club.setCorpsType(std::min(place + 1, 3));
    // Falls by 310 a place, from 5200 to 2720 at place 8, so the list is already in descending
    // order of score.
    club.setScore(5200 - 310 * place);
    club.setFw(238 - 3 * place);
    club.setMf(226 - 3 * place);
    club.setDf(222 - 3 * place);
  }
  return members;
}

// Places 0 to 2 keep their distinct corps types 1, 2 and 3. Places 3 to 8 arrive with 3 as well
// and are reset to 0, which leaves one member for each of the three.
void openHonouredMembers() {
  const Dictionary<ClanMatchOrderVo> members = someClanMembers();
  for (auto [place, club] : members)
    if (place > 2) club.setCorpsType(0);  // the others are plain members
  ClanHonourMemberPop::show(members);
}

void openClanRanks() { ClanRankPop::show(1); }
void openClanHonours() { ClanHonourRankPop::show(); }
void openClanAutoUp() { ClanAutoUpPop::show({AutoUpCondition::kTeamLevel, 70}, {}, nullptr); }

// Borrowing and lending are the same layer: without an argument it opens for borrowing, with kLend
// for lending. The batters screen takes the member list as someClanMembers returns it, without the
// reset made for the honoured members.
const Screen clanCompetitionScreens[] = {
    {"clan championship", +[] { return make<ClanJinBiaoSaiLayer>(); }},
    {"clan bracket", +[] { return make<ClanJBSLayer>(); }},
    {"clan league", +[] { return make<ClanMatchLayer>(2); }},
    {"clan match", +[] { return make<ClanMatchInfoLayer>(ClanContest::League, 201, 2, 1); }},
    {"clan record", +[] { return make<ClanRecordLayer>(); }},
    {"clan ranking", &over<openClanRanks>},
    {"clan honours", &over<openClanHonours>},
    {"clan honoured members", &over<openHonouredMembers>},
    {"clan batting order", +[] { return make<ClanBatterLayer>(); }},
    {"clan batters", +[] { return make<ClanSelectBatterLayer>(1, someClanMembers(), AutoUpCondition{}); }},
    {"clan automatic promotion", &over<openClanAutoUp>},
    {"clan borrowing", +[] { return make<ClanLeaseLayer>(); }},
    {"clan lending", +[] { return make<ClanLeaseLayer>(ClanLeaseLayer::kLend); }}};

}  // namespace

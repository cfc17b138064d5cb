#include "Scenes/Clans/ClanCompetition/ClanHonourRankPop.h"
#include "Scenes/Clans/ClanCompetition/ClanJBSLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanJinBiaoSaiLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchInfoLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanRankPop.h"
#include "Scenes/Clans/ClanCompetition/ClanRecordLayer.h"
#include "Scenes/Clans/ClanLease/ClanLeaseLayer.h"
#include "Scenes/Squads/ClanFormations/ClanAutoUpPop.h"
#include "Scenes/Squads/ClanFormations/ClanBatterLayer.h"
#include "Scenes/Squads/ClanFormations/ClanSelectBatterLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Dictionary<ClanMatchOrderVo> someClanMembers() {
  Dictionary<ClanMatchOrderVo> members;
  for (const char* name :
       {"晨星竞技", "北港联", "红土城", "高原飞鹰", "灯塔守望者", "铁骑", "老船坞", "沙漠驼队", "风车镇"}) {
    const int place = members.count();
    ClanMatchOrderVo& club = members.need(place);
    club.setType(place < 4 ? place + 1 : 0);
    club.setTeamUid("1-" + std::to_string(100301 + place));
    club.setTeamName(name);
    club.setTeamIcon(place + 1);
    club.setLevel(94 - place);
    club.setCorpsType(std::min(place + 1, 3));
    club.setScore(5200 - 310 * place);
    club.setFw(238 - 3 * place);
    club.setMf(226 - 3 * place);
    club.setDf(222 - 3 * place);
  }
  return members;
}

void openHonouredMembers() {
  const Dictionary<ClanMatchOrderVo> members = someClanMembers();
  for (auto [place, club] : members)
    if (place > 2) club.setCorpsType(0);  // among the honours, a plain member
  ClanHonourMemberPop::show(members);
}

void openClanRanks() { ClanRankPop::show(1); }
void openClanHonours() { ClanHonourRankPop::show(); }
void openClanAutoUp() { ClanAutoUpPop::show({AutoUpCondition::kTeamLevel, 70}, nullptr); }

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

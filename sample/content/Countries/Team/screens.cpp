/*
 * Lists named screens for teams, seen from outside and from within. Screens that need membership
 * go through inTeam or joinTeam, which found a team before the layer is made. The pops get
 * ready-made values and open through over.
 */
#include "Scenes/Countries/Team/GreenShadeLayer.h"
#include "Scenes/Countries/Team/TeamIconPops.h"
#include "Scenes/Countries/Team/TeamInfoPop.h"
#include "Scenes/Countries/Team/TeamLayer.h"
#include "Scenes/Countries/Team/TeamLineupLayer.h"
#include "Scenes/Countries/Team/TeamMemberLineupLayer.h"
#include "Scenes/Countries/Team/TeamMemberList.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Countries/Team/founded.h"
#include "sample/world/screen.h"

namespace {

TeamMemberVo sampleMember() {
  TeamMemberVo member;
  member.setUid("1-100304");
  member.setTeamName("港湾联");
  member.setTeamIcon(20402);
  member.setLevel(91);
  return member;
}

// Describes a team by hand, so the pop can open without a list of teams to choose from.
void aboutTeam() {
  TeamVo team;
  team.setId(1), team.setIcon(4), team.setCorpsName("蓝色风暴"), team.setTeamName("云顶城_S2");
  team.setJoinPropId(717), team.setJoinPropNum(20), team.setNotice("欢迎热爱足球的朋友，我们每晚一起比赛。");
  Pop::show<TeamInfoPop>(team);
}
void foundTeam() { Pop::show<TeamCreatePop>(); }
void changeTeamIcon() { Pop::show<TeamIconModifyPop>(12, 50); }

// The last entry calls joinTeam itself, because inTeam passes no arguments and this layer needs a
// member. The comma operator makes sure that the team is founded before the layer is made.
const Screen teamScreens[] = {
    {"teams hub", +[] { return make<GreenShadeLayer>(); }},
    {"teams hub closed", +[] { return make<GreenShadeLayer>(); }, sample::Account::Newcomer},
    {"teams to join", +[] { return make<TeamLayer>(); }},
    {"teams own", &inTeam<TeamLayer>},
    {"teams founding", &over<&foundTeam>},
    {"teams icon", &over<&changeTeamIcon>},
    {"teams info", &over<&aboutTeam>},
    {"teams members", &inTeam<TeamMemberList>},
    {"teams lineup", &inTeam<TeamLineupLayer>},
    {"teams member lineup", +[] { return joinTeam(), make<TeamMemberLineupLayer>(sampleMember()); }}};

}  // namespace

/*
 * Names the clan screens and gives a builder for each. Full layers are made directly by small
 * lambdas, while pops that open themselves through a static show are wrapped in over, which turns
 * such a function into a builder. The store is made by class name through makeInHub. Arguments are
 * fixed samples, so these builders need no input.
 */
#include "Control/Hubs.h"
#include "Scenes/Clans/Clan/ClanIconPop.h"
#include "Scenes/Clans/Clan/ClanMainLayer.h"
#include "Scenes/Clans/Clan/ClanProspInfoPop.h"
#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Clans/ClanDaily/ClanDebChgListLayer.h"
#include "Scenes/Clans/ClanDaily/ClanDebrisExchangeLayer.h"
#include "Scenes/Clans/ClanDaily/ClanSignLayer.h"
#include "Scenes/Clans/ClanMembers/ClanApprovalLayer.h"
#include "Scenes/Clans/ClanMembers/ClanManageLayer.h"
#include "Scenes/Clans/ClanMembers/ClanMemberLayer.h"
#include "Scenes/Clans/ClanSearch/ClanCreateLayer.h"
#include "Scenes/Clans/ClanSearch/ClanCreatePop.h"
#include "Scenes/Clans/ClanSearch/ClanJoinPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// This and the other open functions return nothing, because show puts up the pop itself. That is
// why the table passes them through over rather than directly.
void openClanRulePop() { ClanRulePop::show(ClanRulePop::Lease); }
void openClanCreatePop() { ClanCreatePop::show(500); }
void openClanIconPop() { ClanIconPop::show({}, {}); }
void openClanLevelPop() { ClanProspInfoPop::show(5); }
void openClanMemberPop() { ClanMemberPop::show(ClanMemberPop::kOnDeputy, {550, 600}, {}); }

// Fills in a whole clan by hand, so the pop doesn't depend on a search result. With 31 members of
// at most 35, the clan still has four free places.
void openClanJoinPop() {
  ClanListVo clan;
  clan.setId(250002);
  clan.setCorpsName("蓝色风暴");
  clan.setTeamName("烈阳城");
  clan.setChannel(101);
  clan.setSid(3);
  clan.setIcon(6);
  clan.setLevel(5);
  clan.setCount(31);
  clan.setMaxCount(35);
  clan.setCorpsMessage("我们每天签到，每周参赛。只要你热爱足球，这里就有你的位置！");
  ClanJoinPop::show(clan);
}

// Search, founding and joining ask for the Manager account, and the other entries keep the default
// one. The leading plus turns a lambda into a plain function pointer, the same kind of value as
// the named builders.
const Screen clanScreens[] = {{"clan home", +[] { return make<ClanMainLayer>(); }},
                              {"clan search", +[] { return make<ClanCreateLayer>(); }, sample::Account::Manager},
                              {"clan founding", &over<openClanCreatePop>, sample::Account::Manager},
                              {"clan to join", &over<openClanJoinPop>, sample::Account::Manager},
                              {"clan emblems", &over<openClanIconPop>},
                              {"clan level", &over<openClanLevelPop>},
                              {"clan members", +[] { return make<ClanMemberLayer>(); }},
                              {"clan member actions", &over<openClanMemberPop>},
                              {"clan applications", +[] { return make<ClanApprovalLayer>(); }},
                              {"clan settings", +[] { return make<ClanManageLayer>(); }},
                              {"clan sign-in", +[] { return make<ClanSignLayer>(); }},
                              {"clan exchange", +[] { return make<ClanDebrisExchangeLayer>(); }},
                              {"clan fragment choice", +[] { return make<ClanDebChgListLayer>(); }},
                              {"clan store", +[] { return makeInHub("ClanStoreLayer"); }},
                              {"clan rules", &over<openClanRulePop>}};

}  // namespace

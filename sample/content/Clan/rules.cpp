/*
 * Names the clan rules screen, which opens the rules at their Lease part.
 */
#include "Scenes/Clan/ClanRulePop.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

void openClanRulePop() { ClanRulePop::show(ClanRulePop::Lease); }
const Screen rules{"clan rules", &over<openClanRulePop>};

}  // namespace

/*
 * Registers named screens for the clan's lineup, player cards and kits. The card and kit screens
 * call dressedClan() first, which copies the club's formation and kits into the ClanUserData
 * singleton, so the shared clan data is filled before the layer is made. The lineup tabs come from
 * a layer that turns to its tab after a short delay.
 */
#include "Scenes/Squads/ClanLineup/ClanCardInfoLayer.h"
#include "Scenes/Squads/ClanLineup/ClanLineupLayer.h"
#include "Scenes/Squads/Cloth/ClothBagLayer.h"
#include "Scenes/Squads/Cloth/ClothInfoLayer.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// The pitch loads the lineup. Then another tab is chosen.
template <int Tag>
struct ClanLineupAt : ClanLineupLayer {
  bool init() override {
    // The timer is set before the base init() runs but fires 0.2 seconds later, so turn() finds
    // the layer already built.
    scheduleOnce(&ClanLineupAt::turn, 0.2f);
    return ClanLineupLayer::init();
  }
  void turn() { jumpToTag(Tag); }
};

ClanUserData& dressedClan() {
  ClanUserData& clan = *ClanUserData::getInstance();
  clan.setFormationId(user().teamInfo.getformationId());
  clan.clothInfo = user().clothInfo;
  clan.clothAddDic = user().clothAddDic;
  return clan;
}

Ref<Layer> clanCardOf(const PlayerInstanceVo& player) {
  // Works on a copy, so what the calculation writes stays off the club's own player.
  const auto kept = make<PlayerInstanceVo>(player);
  dressedClan().playerDic.set(kept->getId(), kept);
  dressedClan().calcPlayerZhanli(*kept, true);
  return make<ClanCardInfoLayer>(*ShownCard::owned(*kept));
}

Ref<Layer> clanStarCard() { return clanCardOf(*clubSquad().lineup().at(10)); }

Ref<Layer> clanHonourCard() {
  // Returns at the first honour card; with none, the star card is used.
  for (auto [id, honour] : user().honourCardDic) return clanCardOf(honour);
  return clanStarCard();
}

Ref<Layer> clanKit() {
  // Also a copy: the id and status set below leave the clan's kit data alone.
  const auto kit = make<ClothInfoVo>(dressedClan().clothInfo);
  kit->setDebrisId(6002);
  kit->setLevelStatus(1);
  auto screen = make<ClothInfoLayer>(kClanKits);
  screen->setConfigData(kit);
  return screen;
}

const Screen clanLineupScreens[] = {
    {"clan lineup", +[] { return make<ClanLineupLayer>(); }},
    {"clan lineup list", +[] { return make<ClanLineupAt<SquadEditor::kList>>(); }},
    {"clan lineup tactics", +[] { return make<ClanLineupAt<SquadEditor::kTactics>>(); }},
    {"clan card", &clanStarCard},
    {"clan card of an honour player", &clanHonourCard},
    {"clan kit hub", +[] { return dressedClan(), make<ClanClothLayer>(); }},
    {"clan kit bag", +[] { return dressedClan(), make<ClothBagLayer>(kClanKits); }},
    {"clan kit detail", &clanKit}};

}  // namespace

/*
 * Opens the skin screens, most of them for one player who is dressed for the purpose: a helper
 * writes a skin and its attributes into the shared club data whenever it is called. One shop is
 * shown inside its hub and another alone over the home ground.
 */
#include "Control/Hubs.h"
#include "Scenes/Cards/Card/CardTabs.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinLayer.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinPop.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinUnlockPop.h"
#include "Scenes/Cards/PlayerSkin/SingleSkinLayer.h"
#include "Scenes/Cards/PlayerSkin/SkinChoosePop.h"
#include "Scenes/Cards/PlayerSkin/SkinStores.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kStrikersSkin = 301101;

const PlayerInstanceVo& dressedStriker() {
  constexpr long long kStriker = 9000000010;
  PlayerInstanceVo& player = *user().playerDic.at(kStriker);
  player.setSkinId(kStrikersSkin);
  // The attributes pair the same skin with 1 and with 2, and are stored as text.
  player.setSkinAttr(SkinAttr{{kStrikersSkin, 1}, {kStrikersSkin, 2}}.text());
  // This comes last, so that the power is worked out with the new skin and attributes in place.
  user().calcPlayerZhanli(player, true);
  return player;
}

Ref<Layer> skinBonuses() {
  skins::List owned = skins::of(dressedStriker());
  // The first skin is left out of the choice; erasing it needs a list that isn't empty.
  owned.erase(owned.begin());
  return make<SkinChoosePop>(owned, SkinAttr::parse(dressedStriker().getSkinAttr()), SkinChoosePop::Confirmed{});
}

void openUnlockedSkin() { PlayerSkinUnlockPop::show(dressedStriker().getId(), kStrikersSkin); }

// The skin shown alone is 301102, one above the skin the player is dressed in.
const Screen skinScreens[] = {{"skins of a player", +[] { return make<PlayerSkinLayer>(dressedStriker()); }},
                              {"skin alone", +[] { return make<SingleSkinLayer>(kStrikersSkin + 1); }},
                              {"skin bonuses", &skinBonuses},
                              {"skin preview",
                               +[] {
                                 return make<PlayerSkinPop>(Vec{135, 700}, dressedStriker());
                               }},
                              {"skin unlocked", &over<&openUnlockedSkin>},
                              {"skin fragments", +[] { return overHomeGround(make<CardSkinLayer>()); }},
                              {"skin shop", +[] { return makeInHub("SkinStoreLayer"); }},
                              {"skin shop alone", +[] { return overHomeGround(make<PlayerSkinStoreLayer>()); }}};

}  // namespace

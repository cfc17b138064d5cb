/*
 * Builds the world cup squad screens from the club's own data. readyBwc copies formation,
 * equipment and kit into the shared BwcUserData, and the card, equipment and kit screens call it
 * before they are made. The three lineup screens do not call it; two of them move to another tab
 * after a short wait.
 */
#include "Model/Readers/Lists.h"
#include "Scenes/Squads/BwcLineup/BwcCardInfoLayer.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Scenes/Squads/BwcLineup/BwcPlayerEquipListLayer.h"
#include "Scenes/Squads/Cloth/ClothBagLayer.h"
#include "Scenes/Squads/Cloth/ClothInfoLayer.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// The pitch loads the lineup. Then another tab is chosen.
template <int Tag>
struct BwcLineupAt : BwcLineupLayer {
  bool init() override {
    // The turn waits 0.2 seconds, so that the pitch has been set up by the base class before the
    // tab changes.
    scheduleOnce(&BwcLineupAt::turn, 0.2f);
    return BwcLineupLayer::init();
  }
  void turn() { jumpToTag(Tag); }
};

// The squad has the club's formation and equipment.
BwcUserData& readyBwc() {
  // This is the shared instance, so what is set here stays for screens built later.
  BwcUserData& bwc = *BwcUserData::getInstance();
  bwc.setCountryId(1);
  bwc.setFormationId(user().teamInfo.getformationId());
  bwc.equipmentDic = user().equipmentDic;
  bwc.equipRemouldDic = user().equipRemouldDic;
  bwc.fightSpiritDic = user().fightSpiritDic;
  // The club keys a bond by player id alone, but here the key joins the player id and the user id.
  for (auto [playerId, bond] : user().playerFetterDic)
    bwc.playerFetterDic.set(ownerKey(playerId, user().getUid()), Ref(&bond));
  bwc.clothInfo = user().clothInfo;
  bwc.clothAddDic = user().clothAddDic;
  return bwc;
}

Ref<Layer> bwcCardOf(const PlayerInstanceVo& player) {
  // The card works on a copy, so the calculation below leaves the club's own player as he was.
  const auto kept = make<PlayerInstanceVo>(player);
  // readyBwc comes first, so equipment and bonds are in place before the strength is calculated.
  // Calling it again below sets the same values and does not touch playerDic.
  readyBwc().playerDic.set(kept->getId(), kept);
  readyBwc().calcPlayerZhanli(*kept, true);
  return make<BwcCardInfoLayer>(*ShownCard::owned(*kept));
}

// Index 10 is the eleventh place, so the lineup must be that long and have a player there.
Ref<Layer> bwcStarCard() { return bwcCardOf(*clubSquad().lineup().at(10)); }

Ref<Layer> bwcHonourCard() {
  // The loop returns on its first turn, so it takes the first honour card; with none, the star
  // card is shown instead.
  for (auto [id, honour] : user().honourCardDic) return bwcCardOf(honour);
  return bwcStarCard();
}

Ref<Layer> bwcEquipment() {
  readyBwc();
  return make<BwcPlayerEquipListLayer>(PlayerEquipListLayer::Wish{.slot = 1});
}

Ref<Layer> bwcKit() {
  // The kit is copied before its debris id is set, so the squad's own kit keeps its value.
  const auto kit = make<ClothInfoVo>(readyBwc().clothInfo);
  kit->setDebrisId(6002);
  auto screen = make<ClothInfoLayer>(kBwcKits);
  // The layer is made first and gets its kit afterwards, so this must come before it is returned.
  screen->setConfigData(kit);
  return screen;
}

// In the kit rows the comma runs readyBwc first, drops its result and returns the layer, so the
// squad is ready when the layer is made.
const Screen bwcLineupScreens[] = {
    {"world cup lineup", +[] { return make<BwcLineupLayer>(); }},
    {"world cup lineup list", +[] { return make<BwcLineupAt<SquadEditor::kList>>(); }},
    {"world cup lineup tactics", +[] { return make<BwcLineupAt<SquadEditor::kTactics>>(); }},
    {"world cup card", &bwcStarCard},
    {"world cup card of an honour player", &bwcHonourCard},
    {"world cup equipment", &bwcEquipment},
    {"world cup kit hub", +[] { return readyBwc(), make<BwcClothLayer>(); }},
    {"world cup kit bag", +[] { return readyBwc(), make<ClothBagLayer>(kBwcKits); }},
    {"world cup kit detail", &bwcKit}};

}  // namespace

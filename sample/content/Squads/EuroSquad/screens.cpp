/*
 * Registers five euro squad cards. ledSquad() fills the shared EuroCupData from the club's data,
 * and four of the builders then pick a player from its lineup by index. The offered card instead
 * takes its player and equipment straight from the club.
 */
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Squads/EuroSquad/CseuCardInfoLayer.h"
#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"
#include "Util/Team/EuroCupData.h"
#include "sample/world/screen.h"

namespace {

// The country's team has the club's formation and players.
EuroCupData& ledSquad() {
  EuroCupData& cup = *EuroCupData::getInstance();
  cup.setHeadCoach(1);
  cup.setFormationId(user().teamInfo.getformationId());
  cup.setClubId(user().teamInfo.getClub());
  cup.setEquiptSyncFlag(0);
  // Ref(&piece) shares the club's own piece instead of copying it, so setPid2() changes the club's
  // data too. The players below are shared in the same way.
  for (auto [id, piece] : user().equipmentDic) {
    piece.setPid2(piece.getPid());
    cup.equipmentDic.set(id, Ref(&piece));
  }
  for (auto [id, player] : user().playerDic) {
    player.setPosition2(player.getPosition());
    cup.playerDic.set(id, Ref(&player));
  }
  // Comes last, so that it runs with the formation, equipment and players in place.
  cup.recompute();
  return cup;
}

Ref<Layer> euroCardOf(PlayerInstanceVo& player) {
  ShownCard card(player);
  card.tiliBtEnabled = true;
  return make<CseuCardInfoLayer>(card);
}

// A card that opens on its page of equipment.
struct EuroWearingCard : CseuCardInfoLayer {
  using CseuCardInfoLayer::CseuCardInfoLayer;
  void onEnter() override {
    CseuCardInfoLayer::onEnter();
    // onEnter() can run more than once. exchange() returns the old value, so the card scrolls on
    // the first entry only and later keeps the page the user chose.
    if (!std::exchange(scrolled_, true)) scrollToPage(0);
  }
  bool scrolled_ = false;
};

Ref<Layer> euroWearingCard() { return make<EuroWearingCard>(ConfigCardItem(*ledSquad().lineup().at(10))); }
Ref<Layer> euroStarCard() { return euroCardOf(*ledSquad().lineup().at(10)); }
Ref<Layer> euroInjuredCard() { return euroCardOf(*ledSquad().lineup().at(4)); }

// The card of a reserve whom another club lends.
Ref<Layer> euroLentCard() {
  // The copy gets an id of its own, so it joins the cup's players as a separate entry and the
  // original keeps its place.
  auto player = make<PlayerInstanceVo>(*ledSquad().lineup().at(9));
  player->setId(77);
  player->setPosition2(0);
  player->setRecruit(1);
  EuroCupData::getInstance()->playerDic.set(77, player);
  return euroCardOf(*player);
}

Ref<Layer> offeredCard() {
  const PlayerInstanceVo& player = *clubSquad().lineup().at(4);
  const auto outfit = make<LentOutfit>();
  // Only pieces whose pid equals the player's id go along; without a match the outfit stays empty.
  for (auto [id, piece] : user().equipmentDic)
    if (piece.getPid() == player.getId()) outfit->pieces.set(id, Ref(&piece));
  return make<CseuPreCardInfoLayer>(ConfigCardItem(player), outfit);
}

const Screen euroCards[] = {{"euro squad card", &euroStarCard},
                            {"euro squad card with equipment", &euroWearingCard},
                            {"euro squad card of an injured player", &euroInjuredCard},
                            {"euro squad card of a lent player", &euroLentCard},
                            {"euro squad card of an offered player", &offeredCard}};

}  // namespace

/*
 * Opens player cards from several sources: starters by their position, the first honour player,
 * and an entry of the player table. Each card is prepared in full before its layer is made. The
 * stamina pop-up takes its player from the same lookup of starters.
 */
#include "Data/Players/PlayerData.h"
#include "Scenes/Cards/CardInfo/GloryCardInfoLayer.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Cards/CardInfo/TiliPop.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

const PlayerInstanceVo& starterAt(int position) {
  // The dictionary of starters is updated before the powers, and both before the lookup. Somebody
  // must stand at the position, because the result is dereferenced.
  user().updatePlayerBattleDic();
  user().updatePlayersZhanli();  // as after a login
  return *user().playerBattleDic.at(position);
}

PlayerInstanceVo firstHonourPlayer() {
  // The loop returns on its first pass, so only an empty dictionary leads to the default player
  // below.
  for (auto [id, honour] : user().honourCardDic) return honour;
  return {};
}

Ref<ShownCard> managedCard(int position) {
  auto card = ShownCard::owned(starterAt(position));
  card->tiliBtEnabled = card->showSkinEnable = true;
  return card;
}

Ref<Layer> starCard() { return make<NewCardInfoLayer>(*managedCard(10)); }
Ref<Layer> injuredCard() { return make<NewCardInfoLayer>(*managedCard(4)); }

struct RelationsFirst : NewCardInfoLayer {
  using NewCardInfoLayer::NewCardInfoLayer;
  void onEnter() override {
    NewCardInfoLayer::onEnter();
    // A layer can be entered more than once. The exchange gives false only the first time, so
    // later entries don't scroll again.
    if (!std::exchange(scrolled_, true)) scrollToPage(2);
  }
  bool scrolled_ = false;
};
Ref<Layer> relationsOfCard() { return make<RelationsFirst>(*managedCard(10)); }

Ref<Layer> tableCard() {
  ConfigCardItem card;
  PlayerData::getInstance()->getPlayerInfoById(10030209, card.playerVo);
  // The level is set first, because the power in the next line is worked out from this same
  // player.
  card.playerVo.setLevel(1);
  card.playerVo.setZonghe(user().getNackedPlayerZhanli(card.playerVo));
  return make<NewCardInfoLayer>(card);
}

Ref<Layer> honourCard() {
  const auto card = ShownCard::owned(firstHonourPlayer());
  card->fromPage = ShownCard::kFromHonourList;
  return make<NewCardInfoLayer>(*card);
}

Ref<Layer> gloryCard() {
  ConfigCardItem card(firstHonourPlayer());
  PlayerInstanceVo& player = card.playerVo;
  player.setStar(5);
  player.setHonourSkill(player.getSkillId1());
  player.setHonourPlayerType(1);
  player.setWound(2);
  player.setCardType(1);
  player.setCardNum(3);
  return make<GloryCardInfoLayer>(card);
}

Ref<TiliPop> staminaOfCard() { return make<TiliPop>(starterAt(9).getId(), starterAt(9).getTili()); }

const Screen cardScreens[] = {{"card", &starCard},
                              {"card injured", &injuredCard, sample::Account::Manager},
                              {"card relations", &relationsOfCard},
                              {"card of the table", &tableCard},
                              {"card honour", &honourCard},
                              {"card glory", &gloryCard},
                              {"card stamina", &staminaOfCard, sample::Account::Manager}};

}  // namespace

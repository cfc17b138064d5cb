/*
 * Plays an animation in which a grey skin card gets its colour. The show functions prepare the
 * card, init hangs it on the armature's "card" bone, and onEnter starts the animation after 0.3
 * seconds. The colour comes back when the animation itself sends the frame event "unlockSkinCb",
 * so that name has to match the one in the animation's data.
 */
#include "Scenes/Cards/PlayerSkin/PlayerSkinUnlockPop.h"

#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Cards/PlayerSkin/SkinParts.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Util/Team/UserData.h"

// The type of the first argument picks the overload: long long looks for a card of the club, int
// for a player of the table. A caller that changes the type of its id silently changes the lookup.
void PlayerSkinUnlockPop::show(long long cardId, int skinId) {
  const PlayerInstanceVo* owned = user().playerDic.at(cardId);
  Pop::show<PlayerSkinUnlockPop>(owned ? skinCard(skins::dressed(*owned, skinId, owned->getZonghe()))
                                       : Ref<CardItem>());
}

void PlayerSkinUnlockPop::show(int playerId, int skinId) {
  Pop::show<PlayerSkinUnlockPop>(skinCard(skins::dressedFromTable(playerId, skinId)));
}

PlayerSkinUnlockPop::PlayerSkinUnlockPop(const Ref<CardItem>& card) : card_(card) {}

PlayerSkinUnlockPop::~PlayerSkinUnlockPop() { Armature::removeFile("cardskin/cardskin.ExportJson"); }

bool PlayerSkinUnlockPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  setName("unlocked skin");
  armature_ = add(freshArmature("cardskin"), width() / 2, height() / 2 - 30);
  armature_->onFrame({this, &PlayerSkinUnlockPop::unlockSkinCb});
  Bone* bone = armature_->bone("card");
  // Still returns true, so the pop opens and can be closed even without a bone or card.
  if (!bone || !card_) return true;
  card_->setGrayEnabled(true);
  const auto holder = make<Node>();
  holder->add(card_);
  bone->setDisplay(holder);
  bone->show(0);
  return true;
}

void PlayerSkinUnlockPop::onEnter() {
  Pop::onEnter();
  scheduleOnce(&PlayerSkinUnlockPop::showUnlockAnim, 0.3f);
}

void PlayerSkinUnlockPop::showUnlockAnim() { armature_->play("cardskinunlock"); }

void PlayerSkinUnlockPop::unlockSkinCb(const FrameEvent& event) {
  if (event.name == "unlockSkinCb" && card_) card_->setGrayEnabled(false);
}

void PlayerSkinUnlockPop::close() { closeThen("updateSkinDebriseList"); }

/*
 * Shows a friend's squad, with buttons for a friendly match, the player's own lineup and the
 * club's honours. load() requests the squad by the uid of the club given to setParam(), so that
 * call has to come first. The response is then handed to ClubSquadView::show(). The screen has a
 * background of its own, which is set on entering and replaced on leaving.
 */
#include "Scenes/Home/Friend/FriendViewLayer.h"

#include "Control/BackfroundController.h"
#include "Control/LayerController.h"
#include "Scenes/Home/Friend/FriendMatch.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"

namespace {

constexpr SquadViewKind kFriendView{.bonus = {.specials = true, .honours = SetBonusRule::Honours::Squad},
                                    .coach = SquadViewKind::Coach::Foreign,
                                    .stamina = false,
                                    .titleBar = true,
                                    .pitchDepth = 333};

}  // namespace

FriendViewLayer::FriendViewLayer() : ClubSquadView(kFriendView) {}

bool FriendViewLayer::init() {
  ClubSquadView::init();
  addTextButton("youyi", {this, &FriendViewLayer::matchCallback});
  addImageButton("btn_text_wdzr.png", {this, &FriendViewLayer::lineUpCallback})->setName("own lineup");
  ControlButton* honours = addImageButton("btn_text_ckry.png", {this, &FriendViewLayer::honourCallback});
  honours->setName("honours");
  // Puts the button inside the right end of the row: with a row 640 wide and a button 100 wide,
  // its x is 582 beyond that of the row. The higher z keeps the row from covering it.
  honours->setPosition(row().position() + Vec{row().width() - honours->width() / 2 - 8, row().height() / 2});
  honours->setZ(row().z() + 1);
  return true;
}

void FriendViewLayer::onEnter() {
  constexpr int kLineupGround = 4;
  BackfroundController::getInstance()->switchByTag(kLineupGround);
  ClubSquadView::onEnter();
}

void FriendViewLayer::onExit() {
  // Sets a fixed picture, whichever background was there before onEnter().
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
  ClubSquadView::onExit();
}

void FriendViewLayer::load() {
  view_.ask(this, &FriendViewLayer::onFriendViewCb, &FriendModel::getFriendView, club().getUid());
}

void FriendViewLayer::onFriendViewCb(FriendModel& model) {
  show({.players = model.playerDic,
        .formationId = model.getFormationId(),
        .club = club().getIcon(),
        .kit = model.getJerseysId(),
        .coachId = model.getCoachId()});
}

// The callback is empty because nothing on this screen changes after the match.
void FriendViewLayer::matchCallback() { startFriendMatch(this, club().getUid(), {}); }

void FriendViewLayer::lineUpCallback() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }

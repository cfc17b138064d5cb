/*
 * Turns the robot club of an opponent into the records that the common squad view displays: a
 * friend's row and a ShownLineup. The constructor fixes the look of the view and keeps its own
 * copy of the opponent, from which fill() takes names, players and icons. onEnter() and onExit()
 * change the shared background, and the start button closes the screen before it runs the stored
 * callback.
 */
#include "Scenes/Matches/Tactical/TacticalBossLineupViewLayer.h"

#include "Control/BackfroundController.h"
#include "Control/LayerController.h"
#include "Data/Items/TeamClothData.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

TacticalBossLineupViewLayer::TacticalBossLineupViewLayer(const tactical::Opponent& opponent, long long value,
                                                         bool canStart)
    : ClubSquadView({.ratings = SquadViewKind::Ratings::OnPitch,
                     .coach = SquadViewKind::Coach::None,
                     .stamina = false,
                     .titleBar = true,
                     .pitchDepth = 333,
                     .plate = {.picture = ""}}),
      opponent_(opponent),
      value_(value),
      canStart_(canStart) {}

bool TacticalBossLineupViewLayer::init() {
  ClubSquadView::init();
  if (canStart_) addTextButton("kaishibisai", {this, &TacticalBossLineupViewLayer::tiaozhanCallback})->setName("start");
  fill();
  return true;
}

void TacticalBossLineupViewLayer::fill() {
  const TacticalRobotVo& club = opponent_.robot;
  FriendVo row;
  row.setIcon(club.getClub());
  // The opponent's row gets the user's own level.
  row.setLevel(user().teamInfo.getLevel());
  row.setTeamName(club.getNickName());
  setParam(ConfigFriendData(row));

  ShownLineup lineup{.formationId = club.getFormatId(), .club = club.getClub(), .cardType = 1};
  // Players are keyed by position, not by the id of the loop. The entries refer to records in
  // opponent_, which lives as long as the screen.
  for (auto [id, player] : opponent_.players) lineup.players.set(player.getPosition(), Ref(&player));
  show(lineup);
  pitch().showBonus({});
  pitch().setAdvanceClothIcon(
      formatted("%d.png", TeamClothData::getInstance()->getClubClothIcon(AuditUtil::getIdByIcon(club.getClub()))));
  // The total is the value given to the constructor, not a sum over the players.
  pitch().zongHeItem().refeshWorthBack(toWhole(static_cast<double>(value_)));
}

void TacticalBossLineupViewLayer::onEnter() {
  ClubSquadView::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg008.png");
}

void TacticalBossLineupViewLayer::onExit() {
  constexpr int kMatchesBackground = 3;
  // Goes to a fixed background, not to whichever one was there before onEnter().
  BackfroundController::getInstance()->switchByTag(kMatchesBackground);
  ClubSquadView::onExit();
}

// The match belongs to the map's screen, so it only starts after the return to the map.
void TacticalBossLineupViewLayer::tiaozhanCallback() {
  // Copied because the pop can destroy this screen; after it, no member may be used.
  const Call<> challenge = challenge_;
  LayerController::getInstance()->popSubLayer();
  challenge();
}

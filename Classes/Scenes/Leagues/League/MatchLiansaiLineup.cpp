/*
 * Loads the league lineup, shows it, and lets the player save the club's present one in its place.
 * Both the loading and the saving answer pass through take, which keeps the two statuses.
 * getCanSave and leftItemCb later decide from these whether to go ahead or to ask the player
 * first.
 */
#include "Scenes/Leagues/League/MatchLiansaiLineup.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Team/Squad.h"

namespace {

constexpr SquadViewKind kLeagueView{
    .bonus = {.honours = SetBonusRule::Honours::Squad, .second = SetBonusRule::Second::EveryNamed},
    .ratings = SquadViewKind::Ratings::Rolling,
    .titleBar = true,
    .pitchDepth = 333,
    .kitsDepth = 110,
    .plate = {.label = std::nullopt}};

}  // namespace

MatchLiansaiLineup::MatchLiansaiLineup() : SquadView(kLeagueView) {}

bool MatchLiansaiLineup::init() {
  SquadView::init();
  // Must exist before an answer arrives, because take greys it.
  save_ = addTextButton("bczr", {this, &MatchLiansaiLineup::saveCallback});
  return true;
}

void MatchLiansaiLineup::load() {
  request_.ask(this, &MatchLiansaiLineup::onLineViewCb, &MatchesLianSaiModel::getLianSaiLineup);
}

void MatchLiansaiLineup::onLineViewCb(MatchesLianSaiModel& model) { show(take(model)); }

void MatchLiansaiLineup::onLineViewSaveCb(MatchesLianSaiModel& model) { showSaved(take(model)); }

// The grey button still reacts to taps, because the server's message says why the lineup can't be saved.
ShownLineup MatchLiansaiLineup::take(const MatchesLianSaiModel& model) {
  leagueStatus_ = model.getLeagueStatus();
  cardStatus_ = model.getCardStatus();
  GmControl::grayButton(save_, leagueStatus_ != 0);
  ShownLineup lineup = model.shown();
  lineup.cardType = cardStatus_;
  return lineup;
}

// With league status 1 or card status 0 the players aren't looked at. Otherwise a player with card
// type 2 at positions 1 to 11 blocks the save, while one at position 12 doesn't. The club's squad
// is searched, not the lineup on screen, since it is the one to be saved.
bool MatchLiansaiLineup::getCanSave() const {
  constexpr int kLastStarter = 11, kSentOff = 2;
  if (leagueStatus_ == 1 || cardStatus_ == 0) return true;
  for (auto [position, player] : clubSquad().lineup())
    if (player.getPosition() <= kLastStarter && player.getCardType() == kSentOff) return false;
  return true;
}

// If a starter is in the way, no request is sent; the player can go and change the lineup or give
// up.
void MatchLiansaiLineup::saveCallback() {
  if (getCanSave())
    request_.ask(this, &MatchLiansaiLineup::onLineViewSaveCb, &MatchesLianSaiModel::getLianSaiLineupSave);
  else
    CommonPop::ask(texts::lineup("lineuptip1"), {"tzzr", {this, &MatchLiansaiLineup::changeLineUp}}, {"fangqi001"});
}

// Asks only when the pitch reports no lineup state, the card status is 1 and the league status is
// 0. All other cases leave at once, and the second answer leaves too.
void MatchLiansaiLineup::leftItemCb(Object*) {
  if (pitch().getLineupState() || cardStatus_ != 1 || leagueStatus_ != 0) return backCallback();
  CommonPop::ask(texts::lineup("lineuptip2"), {"tzzr", {this, &MatchLiansaiLineup::changeLineUp}},
                 {"jxfh", {this, &MatchLiansaiLineup::backCallback}});
}

void MatchLiansaiLineup::changeLineUp() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }

void MatchLiansaiLineup::backCallback() { LayerController::getInstance()->popSubLayer(); }

#include "Scenes/Leagues/League/MatchLiansaiLineup.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Team/UserData.h"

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
  save_ = addTextButton("bczr", {this, &MatchLiansaiLineup::saveCallback});
  return true;
}

void MatchLiansaiLineup::onEnter() {
  SquadView::onEnter();
  observe("ChangeLineUp", &MatchLiansaiLineup::changeLineUp);
  observe("BackToMenu", &MatchLiansaiLineup::backCallback);
}

void MatchLiansaiLineup::load() {
  request_.ask(this, &MatchLiansaiLineup::onLineViewCb, &MatchesLianSaiModel::getLianSaiLineup);
}

void MatchLiansaiLineup::onLineViewCb(MatchesLianSaiModel& model) { show(take(model)); }

void MatchLiansaiLineup::onLineViewSaveCb(MatchesLianSaiModel& model) { showSaved(take(model)); }

// The grey button still takes taps: the server says why it refuses.
ShownLineup MatchLiansaiLineup::take(const MatchesLianSaiModel& model) {
  leagueStatus_ = model.getLeagueStatus();
  cardStatus_ = model.getCardStatus();
  GmControl::grayButton(save_, leagueStatus_ != 0);
  ShownLineup lineup = model.shown();
  lineup.cardType = cardStatus_;
  return lineup;
}

bool MatchLiansaiLineup::getCanSave() const {
  constexpr int kLastStarter = 11, kSentOff = 2;
  if (leagueStatus_ == 1 || cardStatus_ == 0) return true;
  user().updatePlayerBattleDic();
  for (auto [position, player] : user().playerBattleDic)
    if (player.getPosition() <= kLastStarter && player.getCardType() == kSentOff) return false;
  return true;
}

void MatchLiansaiLineup::saveCallback() {
  if (getCanSave())
    request_.ask(this, &MatchLiansaiLineup::onLineViewSaveCb, &MatchesLianSaiModel::getLianSaiLineupSave);
  else
    CommonPop::show("tzzr_1t.png", "tzzr_2t.png", "fangqi001_1t.png", "fangqi001_2t.png", texts::lineup("lineuptip1"),
                    "ChangeLineUp", "");
}

void MatchLiansaiLineup::leftItemCb(Object*) {
  if (pitch().getLineupState() || cardStatus_ != 1 || leagueStatus_ != 0) return backCallback();
  CommonPop::show("tzzr_1t.png", "tzzr_2t.png", "jxfh_1t.png", "jxfh_2t.png", texts::lineup("lineuptip2"),
                  "ChangeLineUp", "BackToMenu");
}

void MatchLiansaiLineup::changeLineUp() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }

void MatchLiansaiLineup::backCallback() { LayerController::getInstance()->popSubLayer(); }

/*
 * Runs one league of the elite challenge: a map of stages, the progress towards the league's
 * player, and the buttons to play and recruit. matches_ holds the fixed list of stages and states_
 * what the player has reached in them, both by match id. current_ is the selected stage, on which
 * the buttons and the next request depend. A match response replaces states_, and a win may move
 * current_ to the next stage.
 */
#include "Scenes/Matches/Haomen/MatchesCountryLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Haomen/HaomenLeaguePops.h"
#include "Scenes/Matches/Haomen/HaomenMatches.h"

bool MatchesCountryLayer::init() {
  map_ = add(make<CountryMap>(league_.getLeagueId(), Call<int>{this, &MatchesCountryLayer::mapsButtonCallback}));
  addBackBar(*this, 0);
  RichFamilyPveMatch::getInstance()->getPveMatchByLeagueId(league_.getLeagueId(), matches_);
  // A league without matches gets just its map and the back bar. The steps below need stages, and
  // showProgress() needs the labels that addPanel() makes.
  if (matches_.empty()) return true;
  for (auto [id, match] : matches_) map_->addStage(match, match.getPreMatchId());
  addPanel();
  addButtons();
  showProgress();
  showStates();
  return true;
}

void MatchesCountryLayer::addPanel() {
  const float foot = area().getMidLayoutBottom();
  Sprite* title = add(make<Sprite>(formatted("hm_%d_title.png", league_.getLeagueId())));
  title->setPosition(320, foot + CountryMap::kBelow + 5 - title->height() / 2);
  // Other screens show this picture at its full height. Here it shrinks, so that it ends above the back bar.
  const float top = title->position().y - 35;
  NineSlice* panel = add(make<NineSlice>("hm_panel.png"));
  // If 240 is free and the picture is 300 high, the panel becomes 240 high. Its centre then lies
  // 120 below the top, and its lower edge exactly on foot.
  panel->setSize(panel->width(), std::min(panel->height(), top - foot));
  const float y = top - panel->height() / 2;
  panel->setPosition(320, y);

  CardSmallItem* head = add(make<CardSmallItem>(), 117, y);
  head->setAnchor(0.5f, 0.5f);
  head->setConfigData(haomenCard(league_.getPlayerId()));
  const Vec place{403, y - 3};
  add(make<Sprite>("hm_progress2.png"), place);
  bar_ = add(make<ProgressBar>(make<Sprite>("hm_progress1.png")), place);
  percent_ = add(make<Label>("", 18.0f), place);
  percent_->setName("progress");
}

void MatchesCountryLayer::addButtons() {
  using Self = MatchesCountryLayer;
  add(GmControl::createImageButton("btn_text_zm.png", {this, &Self::askToRecruit}), 560, footY())->setName("recruit");
  start_ = add(GmControl::createTextButton("kaishibisai", {this, &Self::requestPveMatch}), 320, footY());
  // Both buttons share one place, so updateButtons() shows one and hides the other.
  again_ = add(GmControl::createTextButton("zaici", {this, &Self::askAgain}), 320, footY());
  again_->setVisible(false);
}

// ---- the map

int MatchesCountryLayer::starsAt(int matchId) const {
  const HaomenPveMatchVo* state = states_.at(matchId);
  // A match without a state counts as one without stars.
  return state ? state->getStar() : 0;
}

// With fewer than two states the first stage is selected. Otherwise a stage with stars is
// playable, and one without stars is selected if the match before it has some. If match 1 has 3
// stars and match 2 none, 1 becomes playable and 2 current. A boss or the last stage is selected
// even with stars, as nothing need follow it. If several qualify, the one visited last stays in
// current_.
void MatchesCountryLayer::showStates() {
  if (states_.count() < 2) return choose(map_->first(), 0);
  const int last = map_->last();
  for (auto [id, match] : matches_) {
    const int stars = std::max(starsAt(match.getId()), 0);
    if (stars > 0 && !match.getBoss() && id != last)
      map_->show(match.getId(), CareerStageItem::Playable, stars);
    else if (stars > 0 || starsAt(match.getPreMatchId()) > 0)
      choose(match.getId(), stars);
  }
}

void MatchesCountryLayer::showProgress() {
  bar_->setPercent(static_cast<float>(playerProp_));
  percent_->setText(formatted("%d%%", playerProp_));
}

// current_ has to be set first, because updateButtons() looks up the state by it.
void MatchesCountryLayer::choose(int matchId, int stars) {
  current_ = matchId;
  map_->show(matchId, CareerStageItem::Current, stars);
  updateButtons();
}

void MatchesCountryLayer::updateButtons() {
  if (!matches_.has(current_)) return void(CommonTip::show("data error"));
  const HaomenPveMatchVo* state = states_.at(current_);
  if (!state) return;
  againPrice_ = state->getDiamond();
  start_->setVisible(state->getMatchStatus() == HaomenPveMatchVo::kFree);
  again_->setVisible(!start_->isVisible());
}

void MatchesCountryLayer::mapsButtonCallback(int matchId) {
  // The old stage must lose its mark before choose() overwrites current_.
  map_->show(current_, CareerStageItem::Playable);
  choose(matchId);
}

// ---- matches and the recruit

void MatchesCountryLayer::askAgain() {
  Pop::show<HaomenPop>(texts::popup("haomenAgain", againPrice_), Call<>(this, &MatchesCountryLayer::requestPveMatch));
}

void MatchesCountryLayer::askToRecruit() {
  Pop::show<HaomenPop>(texts::popup("haomenZhaomu"), Call<>(this, &MatchesCountryLayer::requestZhaomu));
}

void MatchesCountryLayer::requestZhaomu() {
  recruit_.ask(this, &MatchesCountryLayer::onZhaomuCb, &MatchesHaomenModel::haomenZhaomu);
}

// Both the first attempt and a confirmed repeat end here, so the request is the same for the two.
void MatchesCountryLayer::requestPveMatch() {
  if (const RichFamilyPveMatchVo* match = matches_.at(current_))
    startHaomenPveMatch(this, match->getName(), current_, {this, &MatchesCountryLayer::onPveMatchCb});
}

void MatchesCountryLayer::onPveMatchCb(MatchesHaomenPveModel& match) {
  constexpr int kPriceStep = 10;
  // The new states must be in place first: updateButtons() and starsAt() below read them.
  states_ = match.states;
  // Without a lead, the map and the progress stay as they are.
  if (match.lead() <= 0) return updateButtons();
  // Kept apart because choose(next) changes current_, while the stars belong to the stage just
  // played.
  const int won = current_;
  const int next = map_->after(won);
  // after() gives 0 when no stage follows. A next stage that already has stars is not opened
  // again, so the selection stays on the stage just won.
  const bool opens = next != 0 && starsAt(next) < 1;
  if (opens) choose(next);
  map_->show(won, opens ? CareerStageItem::Playable : CareerStageItem::Current, match.gains.stars);
  playerProp_ = match.getPlayerProp();
  showProgress();
  if (againPrice_ > 0) againPrice_ += kPriceStep;
}

void MatchesCountryLayer::onZhaomuCb(MatchesHaomenModel& model) {
  // Leaving the card pop also leaves this screen, since leave() is passed as its last call.
  Pop::show<HaomenZhaomuPop>(model.recruits, Call<>(this, &MatchesCountryLayer::leave));
}

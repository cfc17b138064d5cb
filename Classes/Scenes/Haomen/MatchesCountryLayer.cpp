/*
 * Shows the matches of one league as a chain in which each match names the one before it, and lets
 * the player play the chosen one. init loads the matches, builds items, panel and buttons, and
 * ends with showStates, which needs all of them. From then on choose moves current_, by a tap or
 * after a win, and brings the item, the buttons and the price along. Wishes arrive as "haomen"
 * notifications and become requests; the response to a match replaces states_ before the page is
 * updated.
 */
#include "Scenes/Haomen/MatchesCountryLayer.h"

#include <algorithm>

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Haomen/HaomenLeaguePops.h"
#include "Scenes/Haomen/HaomenMatches.h"
#include "engine/draw/armature.h"

namespace {

constexpr float kBelowLeagueMap = 290;
enum LeagueDepth { kLeagueGround = 1, kLeagueMap, kLeagueControls };

}  // namespace

bool MatchesCountryLayer::init() {
  // The centre of the strip above the panel. With the layout's top at 900 and a height of 800 it
  // is 900 - (800 - 290) / 2 = 645.
  const Vec middle{width() / 2, area().getMidLayoutTop() - (area().getMidLayoutSize().height - kBelowLeagueMap) / 2};
  add(make<Sprite>("worldmap002.png"), middle, kLeagueGround);
  Sprite* map = add(make<Sprite>(format("%d_map.png", league_.getLeagueId())), middle, kLeagueMap);
  addBackBar(kLeagueControls);
  RichFamilyPveMatch::getInstance()->getPveMatchByLeagueId(league_.getLeagueId(), matches_);
  // An empty league is still a valid page, but bar_, percent_, start_ and again_ stay null, so the
  // steps below must not run.
  if (matches_.empty()) return true;
  addMatches(*map);
  addPanel();
  addButtons();
  showProgress();
  showStates();
  return true;
}

void MatchesCountryLayer::addMatches(Node& map) {
  for (auto [id, match] : matches_) {
    CareerStageItem* item = nullptr;
    // The boss has a fixed place on the page, while the clubs are children of the map and use its
    // coordinates.
    if (match.getBoss())
      item = add(make<CareerBossItem>(league_.getLeagueId(), 0), Vec{570, area().getMidLayoutTop() - 120}, kLeagueMap);
    else
      item = map.add(make<CareerClubItem>(match.getIcon(), 0, match.getName()),
                     static_cast<float>(match.getPositionX()), static_cast<float>(match.getPositionY()));
    // mapsButtonCallback reads the match id back from this tag.
    item->setTag(match.getId());
    item->onTap({this, &MatchesCountryLayer::mapsButtonCallback});
    items_.set(id, Ref<CareerStageItem>(item));
    item->button()->setName(format("stage %d", items_.count()));
  }
}

void MatchesCountryLayer::addPanel() {
  Node& on = *add(make<Node>(), Vec{}, kLeagueControls);
  const float foot = area().getMidLayoutBottom();
  Sprite* title = on.add(make<Sprite>(format("hm_%d_title.png", league_.getLeagueId())));
  title->setPosition(320, foot + kBelowLeagueMap + 5 - title->height() / 2);
  // The picture also serves as a whole page: it is kept above the back bar.
  const float top = title->position().y - 35;
  NineSlice* panel = on.add(make<NineSlice>("hm_panel.png"));
  // The panel shrinks if the room is too low. With foot at 100 and a title 60 high, the title is
  // centred at 365 and top is 330, which leaves 230.
  panel->setSize(panel->width(), std::min(panel->height(), top - foot));
  const float y = top - panel->height() / 2;
  panel->setPosition(320, y);

  CardSmallItem* head = on.add(make<CardSmallItem>(), 117, y);
  head->setAnchor(0.5f, 0.5f);
  head->setConfigData(haomenCard(league_.getPlayerId()));
  const Vec place{403, y - 3};
  on.add(make<Sprite>("hm_progress2.png"), place);
  bar_ = on.add(make<ProgressBar>(make<Sprite>("hm_progress1.png")), place);
  percent_ = on.add(make<Label>("", 18.0f), place);
  percent_->setName("progress");
}

void MatchesCountryLayer::addButtons() {
  using Self = MatchesCountryLayer;
  add(GmControl::createImageButton("btn_text_zm.png", {this, &Self::askToRecruit}), Vec{560, footY()}, kLeagueControls)
      ->setName("recruit");
  // Both buttons share one place; updateButtons shows one of them at a time.
  start_ = add(GmControl::createTextButton("kaishibisai", {this, &Self::requestPveMatch}), Vec{320, footY()}, kLeagueControls);
  again_ = add(GmControl::createTextButton("zaici", {this, &Self::askAgain}), Vec{320, footY()}, kLeagueControls);
  again_->setVisible(false);
}

void MatchesCountryLayer::onEnter() {
  HaomenScreen::onEnter();
  observe("haomen", &MatchesCountryLayer::notificationCallback);
  leavesForHelp();
}

// ---- the map

int MatchesCountryLayer::starsAt(int matchId) const {
  const HaomenPveMatchVo* state = states_.at(matchId);
  return state ? state->getStar() : 0;
}

int MatchesCountryLayer::firstMatch() const {
  // The chain begins at a match that names itself or a match outside this league as its
  // predecessor.
  for (auto [id, match] : matches_)
    if (match.getPreMatchId() == id || !matches_.has(match.getPreMatchId())) return match.getId();
  return 0;
}

int MatchesCountryLayer::lastMatch() const {
  for (auto [id, match] : matches_)
    if (!matchAfter(match.getId())) return match.getId();
  return 0;
}

const RichFamilyPveMatchVo* MatchesCountryLayer::matchAfter(int matchId) const {
  for (auto [id, match] : matches_)
    if (id != matchId && match.getPreMatchId() == matchId) return &match;
  return nullptr;
}

void MatchesCountryLayer::showStates() {
  if (states_.count() < 2) return choose(firstMatch(), 0);
  const int last = lastMatch();
  for (auto [id, match] : matches_) {
    // A negative number of stars counts as none.
    const int stars = std::max(starsAt(match.getId()), 0);
    // With stars 3, 2, 0, 0 along the chain, the first two become playable, the third is chosen
    // because its predecessor has stars, and the fourth is left as it is. A boss or last match
    // with stars is chosen, not just playable.
    if (stars > 0 && !match.getBoss() && id != last)
      setItem(match.getId(), CareerStageItem::Playable, stars);
    else if (stars > 0 || starsAt(match.getPreMatchId()) > 0)
      choose(match.getId(), stars);
  }
}

void MatchesCountryLayer::showProgress() {
  bar_->setPercent(static_cast<float>(playerProp_));
  percent_->setText(format("%d%%", playerProp_));
}

void MatchesCountryLayer::setItem(int matchId, CareerStageItem::Status status, int stars) {
  CareerStageItem* item = items_.at(matchId);
  if (!item) return;
  item->setStarNum(stars);
  item->setStatus(status);
  // Only the boss burns. The old fire is removed whatever the new status is, so there is never a
  // second one.
  if (!as<CareerBossItem>(item)) return;
  if (Node* fire = find("fire")) fire->remove();
  if (status == CareerStageItem::Current)
    add(make<Particles>("fire.plist"), item->position(), kLeagueGround)->setName("fire");
}

void MatchesCountryLayer::choose(int matchId, int stars) {
  // Has to be set before updateButtons, which looks up the state of current_.
  current_ = matchId;
  setItem(matchId, CareerStageItem::Current, stars);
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

void MatchesCountryLayer::mapsButtonCallback(Control* button) {
  // The former choice keeps its stars through the default argument. Tapping the current item again
  // is harmless, since choose marks it as current right after.
  setItem(current_, CareerStageItem::Playable);
  choose(button->parent()->tag());
}

// ---- matches and the recruit

void MatchesCountryLayer::askAgain() { Pop::show<HaomenPop>(kHaomenAgain, againPrice_); }
void MatchesCountryLayer::askToRecruit() { Pop::show<HaomenPop>(kHaomenZhaomu); }

void MatchesCountryLayer::notificationCallback(int wish) {
  if (wish == kHaomenAgain)
    requestPveMatch();
  else if (wish == kHaomenZhaomu)
    recruit_.send(this, &MatchesCountryLayer::onZhaomuCb, &MatchesHaomenModel::haomenZhaomu);
  else if (wish == kHaomenLeave)
    leftItemCb(nullptr);
  else
    CommonTip::show("data error!");
}

void MatchesCountryLayer::requestPveMatch() {
  // If current_ is no match of this league, for instance 0, nothing is requested.
  if (const RichFamilyPveMatchVo* match = matches_.at(current_))
    startHaomenPveMatch(this, match->getName(), current_, {this, &MatchesCountryLayer::onPveMatchCb});
}

void MatchesCountryLayer::onPveMatchCb(MatchesHaomenPveModel& match) {
  constexpr int kPriceStep = 10;
  // Replaced first, because starsAt and updateButtons below have to see the new result.
  states_ = match.states;
  // Without a lead, as after a draw, the choice and the progress stay and only the buttons are
  // renewed.
  if (match.lead() <= 0) return updateButtons();
  // Remembered because choose moves current_ on to the next match.
  const int won = current_;
  const RichFamilyPveMatchVo* next = matchAfter(won);
  // Only a next match without stars takes over the choice. If match 4 is won again while match 5
  // already has 2 stars, 4 remains current.
  const bool opens = next && next->getId() != 0 && starsAt(next->getId()) < 1;
  if (opens) choose(next->getId());
  setItem(won, opens ? CareerStageItem::Playable : CareerStageItem::Current, match.gains.stars);
  playerProp_ = match.getPlayerProp();
  showProgress();
  // A price of 20 becomes 30, while zero stays zero.
  if (againPrice_ > 0) againPrice_ += kPriceStep;
}

void MatchesCountryLayer::onZhaomuCb(MatchesHaomenModel& model) {
  if (!CommonTip::showFailure(model)) Pop::show<HaomenZhaomuPop>(model.recruits);
}

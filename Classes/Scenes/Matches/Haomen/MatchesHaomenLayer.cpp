/*
 * Fills a paged chooser with leagues and opens the map of the one that the player confirms. The
 * list is requested when the screen enters the stage; its answer adds the pages first and the dots
 * after them. From then on each page turn copies that page's league into shown_, and a confirmed
 * choice sends the id of that league and waits for the answer before the screen is replaced.
 */
#include "Scenes/Matches/Haomen/MatchesHaomenLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Matches/Haomen/HaomenLeaguePops.h"
#include "Scenes/Matches/Haomen/MatchesCountryLayer.h"

namespace {

constexpr Size kLeaguePage{447, 570};

}  // namespace

bool MatchesHaomenLayer::init() {
  const float top = area().getMidLayoutTop(), middle = area().getMidCenterPoint().y, half = kLeaguePage.height / 2;
  // Centres the title in the gap above the pages: with top 800, middle 480 and half 285 the gap is
  // 35 high, so the title stands at 782.5.
  add(make<Sprite>("hm_title.png"), width() / 2, top - (top - middle - half) / 2);
  pages_ = add(make<PageView>(), 97, middle - half);
  pages_->setSize(kLeaguePage);
  pages_->setName("leagues");
  pages_->onTurn(this, &MatchesHaomenLayer::pageViewEvent);
  add(GmControl::createButton("gzjs000_1t.png", "gzjs000_2t.png", {this, &MatchesHaomenLayer::showRules}), 560, footY())
      ->setName("rules");
  add(GmControl::createUIButton("jinru"), 320, footY())->onTap(this, &MatchesHaomenLayer::askToEnter);
  addBackBar(*this);
  return true;
}

void MatchesHaomenLayer::onEnter() {
  HaomenScreen::onEnter();
  // The dots exist only after the list has arrived, so a later return to the stage doesn't add the
  // pages twice.
  if (!dots_) info_.ask(this, &MatchesHaomenLayer::onInfo, &MatchesHaomenModel::haomenInfo);
}

void MatchesHaomenLayer::onInfo(MatchesHaomenModel& model) {
  for (auto [id, league] : model.leagues) addPage(league);
  dots_ = add(make<PageCountView>("pagecount_1t.png", "pagecount_2t.png", pages_->count(), 10.0f));
  dots_->setPosition(320 - dots_->width() / 2, area().getMidCenterPoint().y - 300);
  // Page turns are ignored while dots_ is null, so the first page has to be taken up here, or
  // shown_ would stay empty until a turn.
  pageViewEvent();
}

void MatchesHaomenLayer::addPage(HaomenLeagueMatchVo& league) {
  constexpr float kCardWidth = 158;
  const Vec middle = kLeaguePage.middle();
  const auto page = make<Panel>();
  page->setSize(kLeaguePage);
  page->setUserObject(Ref<Object>(&league));
  page->add(make<Sprite>(formatted("hm_%d.png", league.getLeagueId())), middle);
  CardItem* card = page->add(make<CardItem>(), middle.x, 245);
  card->setConfigData(haomenCard(league.getPlayerId()));
  card->setAnchor(0.5f, 0.5f);
  // A card 316 wide is scaled by 0.5; the lower bound of 1 avoids a division by zero.
  card->setScale(kCardWidth / std::max(card->width(), 1.0f));
  page->add(make<Sprite>("hm_benzhou.png"), Vec{middle.x, 235}, 2);
  pages_->addPage(page);
}

void MatchesHaomenLayer::pageViewEvent() {
  const Widget* page = pages_->page(pages_->current());
  if (!page || !dots_) return;
  dots_->setPageIndex(pages_->current());
  shown_ = *as<HaomenLeagueMatchVo>(page->userObject());
}

void MatchesHaomenLayer::showRules() { CommonRulePop::show(kRules); }
void MatchesHaomenLayer::askToEnter() {
  Pop::show<HaomenPop>(texts::popup("haomenEnter"), Call<>(this, &MatchesHaomenLayer::requestXuanze));
}

void MatchesHaomenLayer::requestXuanze() {
  if (choice_.waiting()) return;
  // Keeps its own copy, since the pages can still be turned before the answer comes and shown_
  // would then be another league.
  requestedLeague_ = shown_;
  choice_.ask(this, &MatchesHaomenLayer::onXuanzeCb, &MatchesHaomenModel::haomenXuanze, requestedLeague_.getLeagueId());
}

void MatchesHaomenLayer::onXuanzeCb(MatchesHaomenModel& model) {
  replaceWith(make<MatchesCountryLayer>(requestedLeague_, model.getPlayerProp(), model.states));
}

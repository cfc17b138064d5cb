/*
 * Fills the paged block on the competition's home screen with the clan's matches while the season
 * runs, or with its final rank once it is over. Each call of show rebuilds all pages. Two or more
 * matches are laid out as a ring, with a copied page at either end, and the dots count only the
 * real ones. League and result pages carry a level in their tag, which tells the shared tap
 * handler what to open.
 */
#include "Scenes/Clans/ClanCompetition/ClanMatchPages.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanJBSLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchLayer.h"
#include "Scenes/Clans/ClanCompetition/MatchLabels.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/layout.h"

namespace {

void showRecentResults(Widget& emblem, const std::string& results) {
  int tag = 0;
  // The results are matched to the marks by position: "1-3-2" loads state_1, state_3 and state_2
  // into the widgets tagged 1, 2 and 3. An empty entry still uses up its tag, and results without
  // a mark are skipped.
  for (const std::string& result : Util::split(results, "-"))
    if (auto* mark = as<ImageView>(emblem.widgetByTag(++tag)); mark && !result.empty())
      mark->load(formatted("state_%d.png", toInt(result)));
}

void showMatchPage(Widget& page, const ClanMatchInfoVo& match) {
  const bool played = match.getType() == ClanMatchInfoVo::kPlayed;
  // A match of any other type keeps the heading, score and "vs" as the layout has them.
  if (played || match.getType() == ClanMatchInfoVo::kComing) {
    page.get<ImageView>("matchType")->load(played ? "new_main_next3.png" : "new_main_next1.png");
    page.get("vs")->setVisible(!played);
    auto* score = page.get<PictureTextView>("score");
    score->setVisible(played);
    score->setText(formatted("%d/%d", match.getHomeScore(), match.getVisitingScore()));
  }
  page.get<TextView>("matchName")->setText(clanLeagueTitle(match.getMatchLevel(), match.getMatchGroup()));
  page.get<TextView>("time")->setText(match.getMatchDate() + match.getSeasonWeek());

  auto *home = page.get<ImageView>("icon1"), *visiting = page.get<ImageView>("icon2");
  home->load(clanEmblem(match.getHomeIcon()));
  visiting->load(clanEmblem(match.getVisitingIcon()));
  showFormationName(*home->get<TextView>("name"), match.getHomeId(), match.getHomeName(), match.getHomeFormation());
  showFormationName(*visiting->get<TextView>("name"), match.getVisitingId(), match.getVisitingName(),
                    match.getVisitingFormation());
  showRecentResults(*home, match.getHomeWin());
  showRecentResults(*visiting, match.getVisitingWin());
}

}  // namespace

ClanMatchPages::ClanMatchPages(Widget& block)
    : view_(block.get<PageView>("pageview")), dots_(block.addNode(make<CommonTabItem>(), 307, 12, 5)) {
  // Stays hidden until show finds more than one page.
  dots_->setVisible(false);
  block.get("touch")->setTouchable(false);
  view_->onTurn(this, &ClanMatchPages::pageScrollCallback);
}

void ClanMatchPages::show(const ClanModel& home) {
  constexpr int kSeasonRuns = 1, kSeasonOver = 2;
  // show runs again with every answer for the home screen, so the old pages must go first. In any
  // other season state the view stays empty.
  view_->removeAll();
  if (home.getMatchStatus() == kSeasonRuns) showMatches(home.matchInfoDic);
  if (home.getMatchStatus() == kSeasonOver) addResultPage(home.getMatchRank());
  const bool ring = view_->count() > 1;
  dots_->setVisible(ring);
  // In a ring page 0 is the copy of the last match, so the first real one is page 1. A lone page
  // has no copies and is page 0.
  view_->jumpToPage(ring ? 1 : 0);
}

// The pages form a ring: a copy of the last page comes before the first, and a copy of the first page after the last.
void ClanMatchPages::showMatches(const Dictionary<ClanMatchInfoVo>& entries) {
  std::vector<const ClanMatchInfoVo*> matches;
  for (auto [type, match] : entries) matches.push_back(&match);
  // Puts the highest type first. It must precede the copying, which relies on front and back:
  // types 3, 2 and 1 become the pages 1, 3, 2, 1, 3.
  std::ranges::sort(matches, std::greater(), &ClanMatchInfoVo::mType);
  if (matches.size() > 1) addMatchPage(*matches.back());
  for (const ClanMatchInfoVo* match : matches) addMatchPage(*match);
  if (matches.size() > 1) addMatchPage(*matches.front());
}

void ClanMatchPages::addMatchPage(const ClanMatchInfoVo& match) {
  const bool championship = match.getType() == ClanMatchInfoVo::kChampionship;
  const Ref<Widget> page = loadLayout(championship ? "ClanMainPage3.json" : "ClanMainPage1.json");
  if (championship) {
    // This page shows no match data and needs no tag, as it leads to the bracket as a whole.
    page->onTap(this, &ClanMatchPages::jbsTouchCallback);
  } else {
    showMatchPage(*page, match);
    // matchTouchCallback reads the level from here. Copies at the ends of the ring pass through
    // the same code, so they react to taps like the originals.
    page->setTag(match.getMatchLevel());
    page->onTap(this, &ClanMatchPages::matchTouchCallback);
  }
  view_->addPage(page);
}

void ClanMatchPages::addResultPage(int rank) {
  const Ref<Widget> page = loadLayout("ClanMainPage2.json");
  page->get<ImageView>("img")->load(formatted("clan_result_%d.png", rank));
  // The result page belongs to no single match, so a tap on it opens the league list at level 4.
  page->setTag(ClanMatchLayer::kLevels);
  page->onTap(this, &ClanMatchPages::matchTouchCallback);
  view_->addPage(page);
}

void ClanMatchPages::pageScrollCallback() {
  // Two of the pages are copies and the real ones start at 1. Five pages thus give three dots, and
  // page 1 marks dot 0. When turnedTo yields 0, the dots are left alone.
  if (const int page = turnedTo(*view_)) dots_->refreshTab(view_->count() - 2, page - 1);
}

void ClanMatchPages::matchTouchCallback(Widget* page) {
  LayerController::getInstance()->pushSubLayer(make<ClanMatchLayer>(page->tag()));
}

void ClanMatchPages::jbsTouchCallback() { LayerController::getInstance()->pushSubLayer(make<ClanJBSLayer>()); }

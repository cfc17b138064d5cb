/*
 * Shows the knock-out as a ring of bracket pages, one bracket for each area. show copies the
 * response and builds the pages, showMatch fills the two sides of a match, and turning a page
 * updates area_. A tap on an icon combines area_ with the icon's tag to find the match in the
 * copy.
 */
#include "Scenes/Countries/BestWorldCup/BwcBracketPage.h"

#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupMatchPop.h"
#include "Scenes/Countries/TopMatch/TopMatchBracket.h"
#include "Util/Team/UserData.h"

namespace {

// Eight clubs need 4 + 2 + 1 = 7 matches in an area. Only the sides of round 3 can get the
// winner's mark.
constexpr int kMatches = 7, kWinnerMark = 3;

bool playsInArea(const Dictionary<BWCMatchVo>& matches) {
  for (auto [number, match] : matches)
    if (playsIn(user().getUid(), match)) return true;
  return false;
}

}  // namespace

BwcBracketPage::BwcBracketPage(BestWorldCupLayer& cup) : BwcPhasePage(cup, "BestWorldCupMatchPage.json", 360) {
  areas_ = form().get<PageView>("pageView");
  areas_->onTurn(this, &BwcBracketPage::matchPageScrollCallback);
  for (const char* name : {"btn_left", "btn_right"}) {
    auto* arrow = form().get<Button>(name);
    arrow->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
    arrow->onTap(this, &BwcBracketPage::matchArrowBtnCallback);
  }
}

void BwcBracketPage::show(const BWCMainInfoVo& info) {
  // Copied because matchInfoCallback looks up matches long after this call.
  info_ = info;
  areas_->removeAll();
  // The pages hold the areas 2, 1, 2, 1. Pages 1 and 2 thus match the area numbers, while pages 0
  // and 3 repeat the other area so that turning can go on past either end.
  for (const auto* matches :
       {&info_.matchLevel2Dic, &info_.matchLevel1Dic, &info_.matchLevel2Dic, &info_.matchLevel1Dic})
    addArea(*matches);
  areas_->scrollToPage(playsInArea(info_.matchLevel2Dic) ? 2 : 1);
}

void BwcBracketPage::addArea(const Dictionary<BWCMatchVo>& matches) {
  const Ref<Widget> bracket = loadLayout("BestWorldCupMatch.json");
  bracket->setScale(0.9f);
  areas_->addPage(bracket);
  // A match that the dictionary lacks leaves its places as the layout has them.
  for (int number = 1; number <= kMatches; ++number)
    if (const BWCMatchVo* match = matches.at(number)) showMatch(*bracket, *match);
}

void BwcBracketPage::showMatch(Widget& bracket, const BWCMatchVo& match) {
  const bool known = match.getHomeSid() > 0 && match.getVisitingSid() > 0;
  const int home = match.getHomeScore(), visiting = match.getVisitingScore(), round = match.getMatchType();
  for (const bool isHome : {true, false}) {
    // Match n fills the places 2n - 1 and 2n: match 1 has "match1" for home and "match2" for
    // visiting, match 7 has "match13" and "match14".
    Widget* side = bracket.get(formatted("match%d", 2 * match.getMatchNumber() - isHome));
    const BwcSide club = bwcSideOf(match, isHome);
    auto* icon = side->get<ImageView>("icon");
    icon->load(club.icon());
    // matchInfoCallback reads the match number back from this tag.
    icon->setTag(match.getMatchNumber());
    icon->onTap(this, &BwcBracketPage::matchInfoCallback);
    icon->setTouchable(known);
    side->get<TextView>("name")->setText(club.isKnown() ? club.name() : texts::bestWorldCup("no_name"));

    auto* mark = side->get<ImageView>("win");
    // Both comparisons are strict, so equal scores mark neither side.
    mark->setVisible(round == kWinnerMark && match.isPlayed() && (isHome ? home > visiting : visiting > home));
    if (round == kWinnerMark) mark->load("ec_icon1.png");
    if (round != 1 && round != 2) continue;
    const bool won = match.isPlayed() && isHome == (home >= visiting);
    // A winning side gets the odd picture and any other side the even one: 1 or 2 in round 1, 3 or
    // 4 in round 2. Before the match is played both sides have the even one.
    side->get<ImageView>("line")->load(formatted("bwc_line%d.png", 2 * round - won));
  }
}

void BwcBracketPage::matchPageScrollCallback() {
  const int page = turnedTo(*areas_);
  // 0 means that there is no new area to show, so area_ keeps its value.
  if (page == 0) return;
  area_ = page;
  form().get<ImageView>("img_area")->load(area_ == 1 ? "bwc_A_area.png" : "bwc_B_area.png");
}

void BwcBracketPage::matchArrowBtnCallback(Widget* arrow) {
  heading_.turn(*areas_, arrow->name() == "btn_right" ? 1 : -1);
}

void BwcBracketPage::matchInfoCallback(Widget* icon) {
  if (cup().isOver()) return;
  // Both areas use the same match numbers, so the tag alone would not identify the match.
  const auto& matches = area_ == 1 ? info_.matchLevel1Dic : info_.matchLevel2Dic;
  const BWCMatchVo* match = matches.at(icon->tag());
  if (!match) return;
  // The pop's notification names no match, so the cup has to remember it before the pop opens.
  cup().remember(*match);
  BestWorldCupMatchPop::show(*match);
}

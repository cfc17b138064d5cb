/*
 * Builds the home screen's pages from a MatchShowModel and turns them by a timer. setConfigData()
 * goes through the table of kinds, makes a page for each kind whose condition holds, and has the
 * kind's fill method set the contents. The fill methods read hub_, so it must be set before a page
 * is made. The tag of a page is the number of its kind, and the code for taps and for the team's
 * preparation finds pages by it. Touching a page stops the timer until new data arrives.
 */
#include "Scenes/Home/HomeScreen/MatchInfoLayer.h"

#include <algorithm>

#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "engine/ui/layout.h"

namespace {

constexpr float kTurnSeconds = 8;

// The type is the key in matchInfoDic: 2 for the next match and 1 for the last one. It differs
// from the page's tag, which is 2 for the next match but 3 for the last.
bool hasMatch(const MatchShowModel& hub, int type) { return hub.matchInfoDic.has(type); }

}  // namespace

// Ties a page's condition to the method that fills it. A fill method may rely on its condition:
// fillNextMatch() uses the match of type 2 without a check, because the page is made only if that
// match exists.
struct MatchInfoLayer::Kind {
  int number;  // the page's tag
  // Empty for a page without a layout file; makePage() then creates a plain panel.
  const char* layout;
  bool (*shown)(const MatchShowModel& hub);
  void (MatchInfoLayer::*fill)(Widget& page);
};

// In the order of the pages.
const MatchInfoLayer::Kind MatchInfoLayer::kKinds[] = {
    {10, "infoPage9.json", [](const MatchShowModel& hub) { return hub.promoteMeleeInfoVo.getPmStatus() != 0; },
     &MatchInfoLayer::fillPromotion},
    {1, "infoPage3.json", [](const MatchShowModel& hub) { return hub.resultShowVo.getMatchType() != 0; },
     &MatchInfoLayer::fillResult},
    {2, "infoPage1.json", [](const MatchShowModel& hub) { return hasMatch(hub, 2); }, &MatchInfoLayer::fillNextMatch},
    {3, "infoPage1.json", [](const MatchShowModel& hub) { return hasMatch(hub, 1); }, &MatchInfoLayer::fillLastMatch},
    {4, "infoPage4.json", [](const MatchShowModel& hub) { return hub.ladderInfoVo.getLadderStatus() == 1; },
     &MatchInfoLayer::fillLadder},
    {5, "infoPage6.json", [](const MatchShowModel& hub) { return hub.annisaryInfoVo.getAnnisaryStatus() == 1; },
     &MatchInfoLayer::fillAnniversary},
    {6, "infoPage8.json", [](const MatchShowModel& hub) { return hub.fourYearInfoVo.getAnniversaryStatus4() == 1; },
     &MatchInfoLayer::fillFourYear},
    {7, "infoPage5.json", [](const MatchShowModel& hub) { return hub.treasureInfoVo.getHuntStatus() == 1; },
     &MatchInfoLayer::fillTreasure},
    {8, "infoPage7.json", [](const MatchShowModel& hub) { return hub.nationInfoVo.getCountryLeagueStatus() > 0; },
     &MatchInfoLayer::fillNation},
    {14, "infoPage11.json", [](const MatchShowModel& hub) { return hub.integralMatchVo.getOpenStatus() >= 0; },
     &MatchInfoLayer::fillPoints},
    {15, "infoPage12.json",
     [](const MatchShowModel& hub) {
       // Level and season must be set as well, since fillSummit() puts them into the picture's
       // name and the title.
       const SummitMatchVo& summit = hub.summitMatchVo;
       return summit.getCurLevel() > 0 && summit.getSeaSon() > 0 && summit.getStatus() > 0;
     },
     &MatchInfoLayer::fillSummit},
    {13, "infoPage10.json", [](const MatchShowModel& hub) { return hub.bestWorldCupVo.getBwcStatus() > 0; },
     &MatchInfoLayer::fillWorldCup},
    {9, "infoPage2.json", [](const MatchShowModel& hub) { return hub.careerShowVo.getPveMatchPlainId() != 0; },
     &MatchInfoLayer::fillCareer},
    {11, "", [](const MatchShowModel& hub) { return hub.adCenterVo.getStatus() != 0; },
     &MatchInfoLayer::fillAdvertisement},
    {12, "", [](const MatchShowModel& hub) { return hub.fansShopVo.getStatus() != 0; },
     &MatchInfoLayer::fillAdvertisement}};

bool MatchInfoLayer::init() {
  Widget* root = add(loadLayout("matchInfoPanel.json"));
  root->setAnchor(0.5f, 0.5f);
  setSize(root->size());
  pages_ = root->get<PageView>("pageView");
  pages_->onTurn(this, &MatchInfoLayer::pageScrollCallback);
  dots_ = add(make<CommonTabItem>(), Vec{0, -160}, 5);
  dots_->setVisible(false);
  return true;
}

void MatchInfoLayer::onEnter() {
  WidgetLayer::onEnter();
  observe("viewMatch", &MatchInfoLayer::viewMatch);
}

void MatchInfoLayer::onExit() {
  // onEnter() does not start the timer again; that happens in the next setConfigData().
  unschedule(&MatchInfoLayer::update);
  WidgetLayer::onExit();
}

void MatchInfoLayer::setConfigData(const Ref<MatchShowModel>& hub) {
  hub_ = hub;
  // Read before the pages are removed. The default is 1 because page 0 is the copy of the last
  // page when the pages turn.
  const int seen = pages_->count() > 0 ? pages_->current() : 1;
  pages_->removeAll();
  std::vector<const Kind*> shown;
  for (const Kind& kind : kKinds)
    if (kind.shown(*hub)) shown.push_back(&kind);
  const int count = static_cast<int>(shown.size());
  const bool turns = count >= 2;
  // Before the first page there is a copy of the last one, and after the last a copy of the first, so that the pages
  // can turn endlessly.
  if (turns) pages_->addPage(makePage(*shown.back()));
  for (const Kind* kind : shown) pages_->addPage(makePage(*kind));
  if (turns) pages_->addPage(makePage(*shown.front()));

  dots_->setVisible(turns);
  unschedule(&MatchInfoLayer::update);
  if (turns) {
    dots_->refreshTab(count, 0);
    // Three kinds give five pages, 0 to 4, so count + 1 is the last valid index. If fewer pages
    // are left than before, it starts again at the first real one.
    pages_->jumpToPage(seen <= count + 1 ? seen : 1);
    schedule(&MatchInfoLayer::update, kTurnSeconds);
  } else {
    pages_->jumpToPage(0);
  }
  // The open list of preparations was attached to an old page, so it is created again on the new
  // one. The timer started above is stopped again, so that the page with the list does not turn
  // away.
  if (!planOpen_) return;
  for (int i = turns; i < pages_->count(); ++i)  // starts after the copy at the beginning
    if (pages_->page(i)->tag() == 2) {
      unschedule(&MatchInfoLayer::update);
      return createPlanPop(pages_->page(i)->get("zbBtn"));
    }
}

Ref<Widget> MatchInfoLayer::makePage(const Kind& kind) {
  Ref<Widget> page = *kind.layout ? loadLayout(kind.layout) : Ref<Widget>(make<Panel>(640.0f, 357.0f));
  // The tag has to be set before the fill method runs, since fillAdvertisement() chooses its
  // picture by it.
  page->setTag(kind.number);
  on(page.get(), &MatchInfoLayer::openPage);
  (this->*kind.fill)(*page);
  return page;
}

void MatchInfoLayer::update() { pages_->scrollToPage(pages_->current() + 1); }

void MatchInfoLayer::pageScrollCallback() {
  // The two copies are not counted, and the dots start at 0 while the real pages start at 1: of
  // five pages, page 3 lights dot 2 of three.
  if (const int page = turnedTo(*pages_)) dots_->refreshTab(pages_->count() - 2, page - 1);
}

void MatchInfoLayer::stopTurning(Widget*, TouchEvent event) {
  if (event == TouchEvent::Began) unschedule(&MatchInfoLayer::update);
}

void MatchInfoLayer::viewMatch(int logId) { startLeaguePvpMatch(nullptr, logId); }

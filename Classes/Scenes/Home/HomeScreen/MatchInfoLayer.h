#pragma once
#include <set>

#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Model/Home/HomeScreen/MatchShowModel.h"
#include "Model/Leagues/League/MatchesLianSaiModel.h"
#include "Model/Matches/MatchHub/MatchCoverModel.h"
#include "Net/Pending.h"
#include "engine/ui/scroll.h"

class CommonTabItem;

// The pages of the home screen that turn automatically: the next and the last match, the career, and all open
// competitions and events. A tap on a page opens its screen.
class MatchInfoLayer : public WidgetLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void setConfigData(const Ref<MatchShowModel>& hub);

 private:
  struct Kind;
  static const Kind kKinds[];
  Ref<Widget> makePage(const Kind& kind);
  void update();
  void pageScrollCallback();
  void stopTurning(Widget* touched, TouchEvent event);
  void viewMatch(int logId);
  template <class M>
  void on(Widget* widget, M handler) {
    widget->onTouch(this, &MatchInfoLayer::stopTurning);
    widget->onTap(this, handler);
  }

  // ---- the pages
  void fillPromotion(Widget& page);
  void fillResult(Widget& page);
  void fillNextMatch(Widget& page);
  void fillLastMatch(Widget& page);
  void fillMatch(Widget& page, const MatchInfoVo& match);
  void fillLadder(Widget& page);
  void fillAnniversary(Widget& page);
  void fillFourYear(Widget& page);
  void fillTreasure(Widget& page);
  void fillNation(Widget& page);
  void fillPoints(Widget& page);
  void fillSummit(Widget& page);
  void fillWorldCup(Widget& page);
  void fillCareer(Widget& page);
  void fillAdvertisement(Widget& page);

  // ---- reactions to taps
  void openPage(Widget* page);
  void openMatches(Widget* page);
  void openNation();
  void openWorldCup();
  void openSummit();
  void openPromotion();
  void openStore();
  void askLadder();
  void ladderCb(MatchCoverModel& model);
  void openCareer(Widget* card);
  void eliteClosed();
  void askBuilding(Widget* page);
  void buildingCb();
  void watchReport();
  void requestPreviewInfo();
  void previewCb(MatchShowModel& model);

  // ---- the team's preparation for the next match
  int getPlanRate();  // in percent; stores the problems that it finds in issues_
  void refreshPreRate();
  void showPreRate(Widget& page, int rate);
  void createPlanPop(Widget* button);
  void closePlanPop();
  void refreshPlanPop();
  Ref<Widget> createPlanCell(int issue, bool done);
  void jumpToPage(Widget* button);
  void lineupSaved();

  Ref<MatchShowModel> hub_;
  PageView* pages_ = nullptr;
  CommonTabItem* dots_ = nullptr;
  int building_ = 0;
  std::set<int> issues_;
  Weak<Widget> plan_;
  bool planOpen_ = false;
  Pending<MatchShowModel> preview_;
  Pending<MatchCoverModel> ladder_;
  Pending<MatchesLianSaiModel> lineup_;
  Pending<StadiumModel> stadium_;
};

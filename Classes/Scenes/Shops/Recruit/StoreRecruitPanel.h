#pragma once
#include "Model/Shops/Recruit/RecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Shops/Recruit/RecruitCell.h"

class CommonTimer;
class RecruitBar;

// Draws new players, for diamonds or at intervals for free. There is a poster for each kind of draw, and one that opens
// the draws of honour players.
class StoreRecruitPanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addPoints(float y);
  void addCell(RecruitCell::Kind kind);
  void addHonourCell();
  void horRecruitEvent();

  void requestStatus();
  void onGetUserRecruitStatusCb(RecruitModel& model);
  void takeTotals(const RecruitModel& model);

  void recruitEvent(Widget* touched);
  void recruitIfAgreed();
  void recruitAgain();
  void onConfirmed();
  void recruitIfAffordable(int shortageCode);
  void onLesson(int step);
  void recruit();
  void onRecruitCb(RecruitModel& model);
  void doubtTickets();
  void showCards(const RecruitModel& model);

  ListView* list_ = nullptr;
  Dictionary<RecruitCell> cells_;  // by kind
  RecruitBar* bar_ = nullptr;
  AtlasLabel* points_ = nullptr;
  CommonTimer* reset_ = nullptr;
  int maxRp_ = 0;
  bool counts_ = false;             // whether the number of the day's draws is shown
  RecruitCell* current_ = nullptr;  // the poster tapped last
  bool paid_ = true;                // whether the present draw costs something
  int diamonds_ = 0;                // diamonds before the present draw
  bool tookDiamonds_ = false;       // whether the last draw cost diamonds
  bool ticketsMayBeGone_ = false, isLoaded_ = false;
  Pending<RecruitModel> status_, draw_;
};

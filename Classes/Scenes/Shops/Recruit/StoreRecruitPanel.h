#pragma once
#include "Model/Shops/Recruit/RecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Shops/Recruit/RecruitCell.h"

class CommonTimer;
class RecruitBar;

// Draws new players, for diamonds or from time to time for nothing: a poster for each kind of draw, and one that leads
// to the honour players.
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
  bool counts_ = false;             // the day's draws are counted
  RecruitCell* current_ = nullptr;  // touched last
  bool paid_ = true;                // the draw that is out
  int diamonds_ = 0;                // before it
  bool tookDiamonds_ = false;       // the last draw
  bool ticketsMayBeGone_ = false, isTold_ = false;
  Pending<RecruitModel> status_, draw_;
};

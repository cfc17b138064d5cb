#pragma once
#include "Model/Countries/CupFinals/FinalsModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Countries/CupFinals/FinalsKind.h"

// The matches of one day of a cup's finals, with buttons for its stages and its awards.
class FinalsLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit FinalsLayer(const FinalsKind& kind) : kind_(kind) {}
  virtual void requestRecentInfo() = 0;
  virtual void requestPageInfo(int matchDay) = 0;
  virtual void dropNews() = 0;  // cancels the request for new results, for which the player does not wait
  void onInfoCb(FinalsModel& model);
  static float middleTop();  // upper edge of the middle area

 private:
  void updateInfo(const FinalsModel& day);
  void showRow(Widget& row, const Fixture& fixture);
  void askForNews();
  void turnTo(int matchDay);
  void topBtnCallback() { turnTo(matchDay_ - 1); }
  void lastBtnCallback() { turnTo(matchDay_ + 1); }
  void viewMatchBtnCallback(const Fixture& fixture) { kind_.view(fixture.matchId); }
  void xiangqingBtnCallback();
  void jiangliBtnCallback();

  const FinalsKind& kind_;
  long long loadedDay_ = 0;  // the server's day of the last response
  int matchDay_ = 0;
  FinalsStage stage_;
  TextView* date_ = nullptr;
  ControlButton *top_ = nullptr, *last_ = nullptr;
  FixtureList* list_ = nullptr;
};

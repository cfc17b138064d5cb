#pragma once
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class CommonTimer;
class FixtureList;
struct Fixture;

// The season of the team league: first the registration, then the match days, with buttons for the later stages.
class TeamMatchLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestInfo() { request_.ask(this, &TeamMatchLayer::infoCb, &TeamMatchModel::info); }
  void requestMatchDay(int day) { request_.ask(this, &TeamMatchLayer::matchDayCb, &TeamMatchModel::pageInfo, day); }
  void askForNews();
  void infoCb(TeamMatchModel& model);
  void matchDayCb(TeamMatchModel& model);
  void pageLogic();
  Widget* addPage(const char* title);
  void gzBtnCallback();
  void jiangliBtnCallback();

  // ---- registration
  void createPreparePage();
  void updatePreparePage();
  void updateJoinButton();
  void joinBtnCallback() { request_.ask(this, &TeamMatchLayer::joinCb, &TeamMatchModel::join); }
  void joinCb() { requestInfo(); }

  // ---- the matches
  struct Stage {
    ImageView *panel, *title, *status;
    TextView* level;
  };
  void createMatchPage();
  Stage addStage(const char* name, const char* picture, const char* title, float x);
  void updateMatchPage();
  void showRow(Widget& row, const Fixture& fixture);
  void turnTo(int day);
  void topBtnCallback() { turnTo(season_.getMatchDay() - 1); }
  void lastBtnCallback() { turnTo(season_.getMatchDay() + 1); }
  void viewMatchBtnCallback(const Fixture& fixture);
  void sortBtnCallback();
  void xiaozuImgCallback();
  void taotaiImgCallback();

  TeamSeasonVo season_;
  int today_ = 0;
  bool toAward_ = false;     // whether the awards are open above this screen
  ServerStamp loadedState_;  // when the data was loaded
  Dictionary<TeamGroupVo> groupDic_;
  Dictionary<TeamMatchVo> matchDic_;
  Widget *preparePage_ = nullptr, *matchPage_ = nullptr;  // only one of them exists at a time
  ControlButton* award_ = nullptr;

  CommonTimer* countdown_ = nullptr;
  Button* join_ = nullptr;
  TextView* slots_[16] = {};

  TextView *date_ = nullptr, *todayLabel_ = nullptr;
  ControlButton *top_ = nullptr, *last_ = nullptr;
  FixtureList* list_ = nullptr;
  Stage groups_{}, knockOut_{};

  Pending<TeamMatchModel> request_;
};

#pragma once
#include "Model/Countries/Team/TeamModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "engine/ui/textarea.h"

class MixedRowList;

// Shows the player's team or, if he has none, the teams that he can join.
class TeamLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

  static std::string stageText(int matchLevel);

 private:
  void requestInfo() { info_.send(this, &TeamLayer::onInfo, &TeamModel::info); }
  void onInfo(TeamModel& model);
  void pageLogic();

  // ---- teams that the club can join
  void createListPage();
  void showTeam(Widget& row, size_t index);
  void gzBtnCallback();
  void createBtnCallback();
  void teamInfoCallback(Widget* board);
  void joinBtnCallback(Widget* button);
  void requestJoin(int id);
  void onJoin() { requestInfo(); }

  // ---- the player's own team
  void createManagerPage();
  void addTeamPanel();
  void addCup();
  void updateManagerPage();
  void updateCup();
  void iconBtnCallback();
  void modifyImgCallback();
  void mrgBtnCallback();
  void lineupBtnCallback();
  void chatBtnCallback();
  void cupImgCallback();
  void notificationCallback(Object* notice);
  void onModifyNotice();

  OwnTeamVo team_;
  std::vector<Ref<TeamVo>> teams_;
  Widget *listPage_ = nullptr, *managerPage_ = nullptr;  // only one of them exists at a time
  MixedRowList* list_ = nullptr;

  // The widgets of managerPage_.
  ImageView *icon_ = nullptr, *glow_ = nullptr;
  Button *modifyIcon_ = nullptr, *modifyNotice_ = nullptr, *members_ = nullptr;
  TextView *name_ = nullptr, *leader_ = nullptr, *count_ = nullptr, *fall_ = nullptr, *status_ = nullptr;
  TextArea* notice_ = nullptr;
  std::string sentNotice_;

  Pending<TeamModel> info_, action_;
};

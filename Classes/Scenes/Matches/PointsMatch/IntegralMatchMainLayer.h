/*
 * Declares the page that comes before the league of the points match. One object holds both views,
 * and view_ says which one is shown, loaded again and left by the back button. The buttons and the
 * countdown start requests whose answers replace info_ and matches_.
 */
#pragma once
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/PointsMatch/IntegralFixtures.h"

class CommonTimer;

// The points match before its league: a description, or the matches of the qualification.
class IntegralMatchMainLayer : public SubLayer {
 public:
  explicit IntegralMatchMainLayer(const IntegralMatchVo& known);
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  enum View { Ready, Matches };

  void addTopics();
  void jumpScene(View view);
  void load();
  void getReadyMainInfo();
  void getReadyMainInfo2();
  void getZigeMatchInfo();
  void onGetReadyMainInfoCb(IntegralMatchModel& model);
  void onGetZigeMatchInfoCb(IntegralMatchModel& model);
  void initCommonView();
  void showMatch(Widget& row, size_t index);
  void viewMatchCallback(size_t index);

  void canSaiBtnCallback();
  void onJoined(IntegralMatchModel& model);
  void zhenRongBtnCallback();
  void lookBtnCallback();
  void guizeBtnCallback();
  void previousTopic() { arrowBtnCb(-1); }
  void nextTopic() { arrowBtnCb(1); }
  void arrowBtnCb(int direction);
  void selectedStateEvent(Widget* head);
  void setTopic(int topic);
  void timerCb();

  // isAutoJump_ is used up by the first onEnter. reloads_ is cleared to skip the load of the next
  // onEnter, which sets it again.
  bool isAutoJump_, reloads_ = true;
  IntegralReadyVo info_;
  Dictionary<IntegralSaiChenVo> matches_;
  View view_ = Ready;
  // Counts from 1, as the tags of the heads do.
  int topic_ = 1;

  Widget *root_ = nullptr, *checkBg_ = nullptr, *matchBg_ = nullptr, *noMatches_ = nullptr;
  Node* prizes_ = nullptr;
  ListView* topics_ = nullptr;
  RowList* list_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ControlButton *join_ = nullptr, *lineup_ = nullptr;
  IntegralViewer viewer_;
  // refresh_ serves the requests that the countdown causes, model_ all others.
  Pending<IntegralMatchModel> model_, refresh_;
};

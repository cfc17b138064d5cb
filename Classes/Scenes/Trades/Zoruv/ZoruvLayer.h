#pragma once
#include "Model/Trades/Zoruv/ZoruvModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pops/PopCallback.h"

class LabelCoin;

// Missions bring goods and fill a box with diamonds; in the third stage a ticket takes them out.
class ZoruvLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;

 private:
  enum Stage { First = 1, Second, Third };

  void addBox();
  void addList();
  void addFoot();
  void requestInfo() override;
  void takeInfo(ZoruvModel& model);
  void onMainInfoCb(ZoruvModel& model);
  void onMainInfoCb2(ZoruvModel& model) {
    keepPop(nullptr);  // closes a question, which may show the price of the last stage
    takeInfo(model);
  }
  void askAgain();
  void takeSavings(const ZoruvModel& model);
  void updateViewByData();

  // ---- the missions
  void refreshListView();
  void addMission(ZoruvVo& mission);
  bool isDone(const ZoruvVo& mission) const;
  void touchEventLinqu(Widget* button);
  void onFinishTaskCB(ZoruvModel& model);
  void touchEventQinwang(Widget* button);

  // ---- new missions
  void refreshCallback();
  void askToRefresh(const std::string& question, const PopCallback& yes);
  void showRefreshNode();
  void refreshSureCallback();

  void tiquBtnCallback();
  void onGetPrizeCB(ZoruvModel& model);

  ImageView *board_ = nullptr, *title_ = nullptr, *box_ = nullptr;
  TextView *hint_ = nullptr, *caption_ = nullptr, *saved_ = nullptr, *listTitle_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  Button* extract_ = nullptr;
  ControlButton* refresh_ = nullptr;
  ListView* list_ = nullptr;
  LabelCoin* tickets_ = nullptr;

  int stage_ = First, savingDiamond_ = 0, extractTicket_ = 0, freshDiamond_ = 0;
  Dictionary<ZoruvVo> missionDic_;
  int claimedType_ = 0;  // type of the mission in the open request
  Pending<ZoruvModel> model_, again_;
};

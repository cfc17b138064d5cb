#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/Card/Fresh.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Staff/Appointment/PlayerAppointModel.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Staff/Appointment/AppointRules.h"
#include "Util/Clock/SecondsLeft.h"

class CardSmallItem;
class CommonTimer;
class LabelCoin;

// One task. The player chooses and sends the players for it, recalls them, or collects the awards.
class AppointTask : public SubLayer, public Choices {
 public:
  explicit AppointTask(const PlayerAppointVo& task) : task_(task) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool isUnfinished() const override { return status_ == appoint::kOpen && !chosen_.empty(); }

 private:
  static constexpr int kUnknown = -1;  // the status before the first response

  void showTask();
  void addControls();
  void addSlots();
  void TaskDetailCallBack(PlayerAppointModel& model);
  void requestTimer();
  void TimerCB(PlayerAppointModel& model);
  void updateUIByTaskStatus(int status, int countDown = 0);
  void requestStamina();
  void staminaCB(PropertyModel& model);

  void smallCardCallback();
  void selectCallback() { squad_.need(this, &AppointTask::handAutoSelectPlayer); }
  void handAutoSelectPlayer();
  void updateSmallCard(const appoint::Ids& chosen);

  void appointCallback();
  void requestAppoint();
  void appointCB(PlayerAppointModel& model);
  void cancelCallback();
  void requestCancel(int status);
  void cancelCB();
  void requestFinish();
  void finishCB(PlayerAppointModel& model);

  PlayerAppointVo task_;
  TaskaAditionVo bonus_;
  appoint::Ids chosen_;
  int status_ = kUnknown;
  SecondsLeft left_;  // time left of a task that is under way
  // Whether the list of players is open. The server's response must not replace the choice made there.
  bool picking_ = false;

  Widget *top_ = nullptr, *bottom_ = nullptr;
  Node *basicAwards_ = nullptr, *moreAwards_ = nullptr;
  std::vector<CardSmallItem*> slots_;
  LabelCoin* cost_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Pending<PlayerAppointModel> request_, timeUp_;
  Pending<PropertyModel> staminaCount_;
  FreshSquad squad_;
};

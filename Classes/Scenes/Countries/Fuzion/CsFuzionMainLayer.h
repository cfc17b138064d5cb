#pragma once
#include "Model/Countries/EuroCup/CseuLadderModel.h"
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Answer.h"

class CommonTimer;
class CsFuzionRoom;

// The rooms of the fuzion. A club that has played waits before it can sign up again, unless it pays.
class CsFuzionMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

  // What the rest of the waiting costs: for each ten minutes that have begun.
  struct SpeedUp {
    int minutes, diamonds;
  };
  static SpeedUp speedUpFor(long long seconds);

 private:
  void createRoom();
  Button* addButton(const char* pictures, Vec place, const char* name, void (CsFuzionMainLayer::*tapped)());
  void requestInfo();
  void infoCb(CsFuzionModel& model);
  void getPollingInfo();
  void onPollingCb(CsFuzionModel& model);
  void take(const CsFuzionModel& model);
  void checkTiliCb(CseuLadderModel& model) { playerStatus_ = model.getPlayerStatus(); }
  void updateInfo(int remaining);
  bool isOver() const { return status_ == 2 || status_ == 3; }  // nothing is waited for
  void showWaiting(bool waits);
  void timerCb();

  void guizeBtnCallback();
  void rankBtnCallback();
  void awardBtnCallback();
  void lineupBtnCallback();

  void speedBtnCallback();
  void askToSpeedUp(const Answer& yes);
  void requestSpeeded() { request_.send(this, &CsFuzionMainLayer::speededCb, &CsFuzionModel::fuzionSpeeded); }
  void speedAndBaomingNotifyCallback();
  void speededCb(CsFuzionModel& model);

  void signUp(const FuzionRoomVo& room);
  void solveBaoming();  // for the chosen room
  void requestBaoming(int houseId);
  void baomingCb(CsFuzionModel& model);
  void enterRoom(const FuzionRoomVo& room);

  Pending<CsFuzionModel> request_, polling_;
  Pending<CseuLadderModel> check_;
  int vitality_ = 0, status_ = 0, playerStatus_ = 0;
  FuzionRoomVo chosen_;
  bool signsUpAfterwards_ = false;  // when the waiting has been cut short
  std::vector<std::pair<const char*, CsFuzionRoom*>> rooms_;
  TextDictionary<FuzionRoomVo> roomDic_;
  TextView *startTime_ = nullptr, *caption_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  Button *speed_ = nullptr, *award_ = nullptr;
};

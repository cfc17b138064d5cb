#pragma once
#include "Model/Countries/EuroCup/CseuLadderModel.h"
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/PopCallback.h"

class CommonTimer;
class CsFuzionRoom;

// The rooms of the fuzion. After a cup a club has to wait before it can sign up again, unless it pays.
class CsFuzionMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

  // The price of ending the waiting time. Each started block of ten minutes counts in full.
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
  bool isOver() const { return status_ == 2 || status_ == 3; }  // then there is no waiting time
  void showWaiting(bool waits);
  void timerCb();

  void guizeBtnCallback();
  void rankBtnCallback();
  void awardBtnCallback();
  void lineupBtnCallback();

  void speedBtnCallback();
  void askToSpeedUp(const PopCallback& yes);
  void requestSpeeded() { request_.send(this, &CsFuzionMainLayer::speededCb, &CsFuzionModel::fuzionSpeeded); }
  void speedAndBaomingNotifyCallback();
  void speededCb(CsFuzionModel& model);

  void signUp(const FuzionRoomVo& room);
  // Asks whether to sign up for the room in chosen_, at its price. While the club has to wait, offers to end that for
  // diamonds.
  void solveBaoming();
  void requestBaoming(int houseId);
  void baomingCb(CsFuzionModel& model);
  void enterRoom(const FuzionRoomVo& room);

  Pending<CsFuzionModel> request_, polling_;
  Pending<CseuLadderModel> check_;
  int vitality_ = 0, status_ = 0, playerStatus_ = 0;
  FuzionRoomVo chosen_;
  bool signsUpAfterwards_ = false;  // signs up as soon as the waiting time has been ended
  std::vector<std::pair<const char*, CsFuzionRoom*>> rooms_;
  TextDictionary<FuzionRoomVo> roomDic_;
  TextView *startTime_ = nullptr, *caption_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  Button *speed_ = nullptr, *award_ = nullptr;
};

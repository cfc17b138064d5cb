#pragma once
#include "Model/Staff/Appointment/PlayerAppointModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LabelCoin;

// The tasks that are on offer, under way or completed.
class PlayerAppoint : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void addFoot();
  void requestRefestList();
  void enterCb(PlayerAppointModel& model);
  void showCounters(const PlayerAppointModel& model);
  void takeTasks(const PlayerAppointModel& model);
  void updateItemInfo(Widget& cell, size_t index);
  void showTime(Widget& cell, const PlayerAppointVo& task) const;
  void autoUpdateTime();
  long long secondsLeft(const PlayerAppointVo& task) const;
  void openTask(size_t index);

  std::vector<PlayerAppointVo> tasks_;
  long long loadedAt_ = 0;      // when the tasks were loaded, on the game clock; their countdowns start from here
  long long nextQuestion_ = 0;  // earliest time for the next request after a countdown has ended
  RowList* list_ = nullptr;
  TextView *completed_ = nullptr, *free_ = nullptr;
  LabelCoin* price_ = nullptr;
  Pending<PlayerAppointModel> enter_, timeUp_;
};

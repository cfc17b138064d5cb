#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"

struct MovementEvent;

// Sends a training to the server, shows an animation until the response, and then the gains. The OK button posts
// "TrainFinish" with the gains, an IntDictionary by attribute type.
class PreTrainStartPop : public Pop {
 public:
  PreTrainStartPop(int conId, pretrain::Ids players, float baseGain, std::string ranges)
      : conId_(conId), players_(std::move(players)), baseGain_(baseGain), ranges_(std::move(ranges)) {}
  bool init() override;
  void onEnter() override;

 private:
  void onBegun(PreTrainModel& model);
  void onMovement(const MovementEvent& event);
  void showResult();
  void confirm();

  int conId_;
  pretrain::Ids players_;
  float baseGain_;
  std::string ranges_;
  enum { Waiting, Trained, Failed } state_ = Waiting;
  Ref<IntDictionary> granted_;
  int staminaCost_ = 0;
  Widget* result_ = nullptr;
  Pending<PreTrainModel> request_;
};

#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Base of the pops on whose board the animation "pipei" plays: the search for an opponent, and the waiting in a fuzion.
class PipeiPop : public Pop {
 public:
  ~PipeiPop() override;

 protected:
  bool setUpBoard(int movement);
  AtlasLabel* addNumber();  // large, in the middle
};

// Asks once for a random opponent while it counts the seconds, and posts "found" a few seconds after there is one. A
// tap at its lower right corner gives up.
//   CsLadderPop() : OpponentSearchPop("CsLadderPop") {}
//   void requestRandom() override { request_.send(this, &CsLadderPop::randomCb, &CseuLadderModel::randomDefend); }
class OpponentSearchPop : public PipeiPop {
 public:
  explicit OpponentSearchPop(const char* found) : notification_(found) {}
  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

 protected:
  virtual void requestRandom() = 0;
  void randomCb(BaseModel& model);

 private:
  bool isOnWayOut(const Touch& touch) const;
  void updateTimer();

  const char* notification_;
  AtlasLabel* number_ = nullptr;
  int second_ = 1, last_ = 15;
  bool searches_ = false, found_ = false;
};

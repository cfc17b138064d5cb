#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Base of pops that play the animation "pipei" on their board: the search for an opponent, and the waiting in the
// fuzion.
class PipeiPop : public Pop {
 public:
  ~PipeiPop() override;

 protected:
  bool setUpBoard(int movement);
  AtlasLabel* addNumber();  // adds a large number in the middle
};

// Requests a random opponent once, and counts the seconds. Posts the notification "found" a few seconds after the
// response. A tap at the pop's lower right corner cancels the search.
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

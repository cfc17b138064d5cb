#pragma once
#include "Data/Records/CountAwardVo.h"
#include "Scenes/Common/Goods/AwardPop.h"

// Base of pops for the box that the player gets for a number of days or draws. A derived class claims the box in
// take().
class CountAwardPop : public AwardPop {
 protected:
  explicit CountAwardPop(const CountAwardVo& award);
  int awardId() const { return id_; }

 private:
  int id_;
};

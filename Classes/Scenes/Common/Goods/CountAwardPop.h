#pragma once
#include "Data/Records/CountAwardVo.h"
#include "Scenes/Common/Goods/AwardPop.h"

// The box for a number of days or draws. A member claims it in take().
class CountAwardPop : public AwardPop {
 protected:
  explicit CountAwardPop(const CountAwardVo& award);
  int awardId() const { return id_; }

 private:
  int id_;
};

#pragma once
#include "Model/Staff/Teens/TeensModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/ListPop.h"

// The frame that the lists of tutors and of contracts share.
class TeensListPop : public ListPop {
 protected:
  Pending<TeensModel> request_;
};

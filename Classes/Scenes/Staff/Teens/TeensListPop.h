#pragma once
#include "Model/Staff/Teens/TeensModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/ListPop.h"

// Base of the lists of tutors and of contracts.
class TeensListPop : public ListPop {
 protected:
  Pending<TeensModel> request_;
};

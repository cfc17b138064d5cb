#pragma once
#include "Model/Staff/Teens/TeensModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The frame that the lists of tutors and of contracts share.
class TeensListPop : public Pop {
 protected:
  void setUp(std::string_view rowLayout, const RowList::Fill& fill);

  Widget* root_ = nullptr;
  RowList* rows_ = nullptr;
  Pending<TeensModel> request_;
};

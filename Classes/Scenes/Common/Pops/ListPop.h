#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// A list on a board, between a title and the button that closes it: the layout "TeensTutor.json".
//   bool TutorPop::init() { setUp("tutorRow.json", {this, &TutorPop::showTutor}); ... }
class ListPop : public Pop {
 protected:
  void setUp(std::string_view rowLayout, const RowList::Fill& fill);

  Widget* root_ = nullptr;
  RowList* rows_ = nullptr;
};

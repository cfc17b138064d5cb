#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// Base of pops that show a list on a board, with a title and a closing button (the layout "TeensTutor.json").
//   bool TutorPop::init() { setUp("tutorRow.json", {this, &TutorPop::showTutor}); ... }
class ListPop : public Pop {
 protected:
  void setUp(std::string_view rowLayout, const RowList::Fill& fill);

  Widget* root_ = nullptr;
  RowList* rows_ = nullptr;
};

#pragma once
#include "Data/Competitions/FormationStudyData.h"
#include "Model/Grounds/FormationStudy/FormationStudyModel.h"

// Opens a book of lessons over the current screen: its sections, or the plot that the player has left. If the screen
// closes first, nothing opens.
//   openFormationStudy(StudyBook::Formation);
void openFormationStudy(StudyBook book);

// The differences between the pages of the two books.
struct StudyPages {
  const char* title;
  const char* board;         // picture behind the sections; "": the layout's own
  const char* sectionTitle;  // format for the picture of a section's number
  const char *cardEnding, *askerEnding;
  void (FormationStudyData::*section)(int id, FormationSectionVo& section);
  void (FormationStudyData::*plot)(int plot, int step, FormationPlotVo& dialogue);

  static const StudyPages& of(StudyBook book);
  FormationSectionVo sectionOf(int id) const;
};

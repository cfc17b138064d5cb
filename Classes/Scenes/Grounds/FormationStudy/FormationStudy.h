#pragma once
#include "Data/Competitions/FormationStudyData.h"
#include "Model/Grounds/FormationStudy/FormationStudyModel.h"

// Opens a book of lessons over the present screen: its sections, or the plot that the player has left. The request goes
// with that screen.
//   openFormationStudy(StudyBook::Formation);
void openFormationStudy(StudyBook book);

// What sets the books apart on their pages.
struct StudyPages {
  const char* title;
  const char* board;         // behind the sections; "": the layout's
  const char* sectionTitle;  // the picture of a section's number
  const char *cardEnding, *askerEnding;
  void (FormationStudyData::*section)(int id, FormationSectionVo& section);
  void (FormationStudyData::*plot)(int plot, int step, FormationPlotVo& dialogue);

  static const StudyPages& of(StudyBook book);
  FormationSectionVo sectionOf(int id) const;
};

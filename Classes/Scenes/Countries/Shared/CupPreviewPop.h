#pragma once
#include "Base/Texts.h"
#include "Model/Countries/Shared/CupRecords.h"
#include "Scenes/Common/Competition/MatchPreviewPop.h"

// The preview of a match of the nation cup or the top match, under the cup's title and the match's name.
//   CupPreviewPop::show(lines, match, {"nation_lab19.png", matchName});
struct CupPreviewLook {
  const char* title;
  std::string name;
  bool hidesUnknownFormation = false;  // else its dots stay where the layout has them
  TextTable formationTexts = texts::main;
};

class CupPreviewPop : public MatchPreviewPop {
 public:
  static CupPreviewPop* show(const MatchPreViewVo& lines, const CupMatchVo& match, const CupPreviewLook& look);
  // Of the matches for the title (1) and the third place (2), as both cups call them.
  static std::string finalName(int matchNumber);
};

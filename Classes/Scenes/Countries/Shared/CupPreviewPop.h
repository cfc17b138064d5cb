#pragma once
#include "Base/Texts.h"
#include "Model/Countries/Shared/CupRecords.h"
#include "Scenes/Common/Competition/MatchPreviewPop.h"

// The preview of a match in the nation cup or the top match, with the cup's title and the match's name.
//   CupPreviewPop::show(lines, match, {"nation_lab19.png", matchName});
struct CupPreviewLook {
  const char* title;
  std::string name;
  bool hidesUnknownFormation = false;  // otherwise the players' dots stay at their positions in the layout
  TextTable formationTexts = texts::main;
};

class CupPreviewPop : public MatchPreviewPop {
 public:
  static CupPreviewPop* show(const MatchPreViewVo& lines, const CupMatchVo& match, const CupPreviewLook& look);
  // Returns the name of the final (1) or the match for third place (2), which is the same in both cups.
  static std::string finalName(int matchNumber);
};

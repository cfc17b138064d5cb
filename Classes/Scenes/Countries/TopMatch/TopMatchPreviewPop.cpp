/*
 * Names a match by its stage and round before it opens the shared preview.
 */
#include "Scenes/Countries/TopMatch/TopMatchPreviewPop.h"

#include "Scenes/Countries/TopMatch/TopMatchTexts.h"

CupPreviewPop* TopMatchPreviewPop::show(const MatchPreViewVo& preview, const TopMatchMatchVo& match, int stage,
                                        int group) {
  constexpr const char* kRounds[] = {"", "18juesai", "14juesai", "12juesai", "zongjuesai"};
  const int round = match.getMatchType();
  // The name stays empty for a stage that matches no case, such as 0, and for a knock-out round
  // outside 1 to 4, which would overrun kRounds.
  std::string name;
  if (stage == Group) name = texts::main("top_match_xiaozu", cupLetter(group), numberInGroup(match));
  if (stage == KnockOut && round >= 1 && round <= 4) name = texts::main(kRounds[round]);
  if (stage == Final) name = CupPreviewPop::finalName(match.getMatchNumber());
  return CupPreviewPop::show(preview, match, {"tm_lab5.png", name});
}

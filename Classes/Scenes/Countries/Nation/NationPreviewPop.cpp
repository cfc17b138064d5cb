/*
 * Builds the caption for a match from its kind and passes it on to the shared preview. Tier and
 * group are used only for group matches, and an unknown kind leaves the caption empty.
 */
#include "Scenes/Countries/Nation/NationPreviewPop.h"

#include "Scenes/Countries/Nation/NationTexts.h"

CupPreviewPop* NationPreviewPop::show(const MatchPreViewVo& preview, const NationMatchVo& match, int kind, int tier,
                                      int group) {
  std::string name;
  if (kind == Group)
    name = texts::main("nation_xiaozu", cupLetter(tier), group, match.getMatchType(), match.getMatchNumber());
  if (kind == SemiFinal) name = texts::main("12juesai");
  if (kind == Final) name = CupPreviewPop::finalName(match.getMatchNumber());
  return CupPreviewPop::show(preview, match, {"nation_lab19.png", name});
}

/*
 * Fills the common match preview for a cup: the title picture and the match's name go straight
 * into the panel, the two sides are passed on to the base class, and the finished pop is put over
 * the running scene.
 */
#include "Scenes/Countries/Shared/CupPreviewPop.h"

#include "Base/Texts.h"
#include "Data/Records/MatchShowRecords.h"

CupPreviewPop* CupPreviewPop::show(const MatchPreViewVo& lines, const CupMatchVo& match, const CupPreviewLook& look) {
  const auto pop = make<CupPreviewPop>();
  if (!pop) return nullptr;
  pop->panel().get<ImageView>("title")->load(look.title);
  pop->panel().get<TextView>("matchName")->setText(look.name);
  // showSides() takes the sides as a MatchInfoVo, so the icons and names are copied out of the
  // cup's record; nothing else is set in it.
  MatchInfoVo sides;
  sides.setHomeIcon(match.getHomeIcon());
  sides.setHomeName(match.getHomeName());
  sides.setVisitingIcon(match.getVisitingIcon());
  sides.setVisitingName(match.getVisitingName());
  pop->showSides(lines, sides,
                 {.formationTexts = look.formationTexts, .hidesUnknownFormation = look.hidesUnknownFormation});
  return over(stage::running(), pop);
}

std::string CupPreviewPop::finalName(int matchNumber) {
  return matchNumber == 1   ? texts::main("3_12top_match_jeusai")
         : matchNumber == 2 ? texts::main("3_34top_match_jeusai")
                            : "";
}

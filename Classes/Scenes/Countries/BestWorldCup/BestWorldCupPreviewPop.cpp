/*
 * Opens the shared cup preview with this cup's title picture and texts. Every status other than
 * kKnockOut gets the name from "title_juesai", so there is no separate group case.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupPreviewPop.h"

#include "Base/Texts.h"

CupPreviewPop* BestWorldCupPreviewPop::show(const MatchPreViewVo& preview, const BWCMatchVo& match, int competeStatus) {
  const bool knockOut = competeStatus == BWCMainInfoVo::kKnockOut;
  return CupPreviewPop::show(preview, match,
                             {.title = "bwc_yulan_title.png",
                              .name = texts::bestWorldCup(knockOut ? "title_taotaisai" : "title_juesai"),
                              .formationTexts = texts::bestWorldCup});
}

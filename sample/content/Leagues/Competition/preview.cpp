/*
 * Fills in the strengths of two teams and the details of their match, then shows the preview on a
 * node made for it.
 */
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Competition/MatchPreviewPop.h"
#include "sample/world/screen.h"

namespace {

Ref<Node> matchPreview() {
  MatchPreViewVo lines;
  lines.setHomeFormatId(3), lines.setVisitingFormatId(9);
  // The three lines cover the possible outcomes: home leads 265 to 248, is level at 232, and
  // trails 213 to 240.
  lines.setHomeFw(265), lines.setHomeMf(232), lines.setHomeDf(213);
  lines.setVisitingFw(248), lines.setVisitingMf(232), lines.setVisitingDf(240);
  MatchInfoVo match;
  match.setMatchType(1), match.setMatchLevel(1), match.setMatchGroup(1), match.setMatchWeek(12), match.setFall(1);
  match.setHomeName("星河竞技"), match.setVisitingName("赤岭流浪者");
  match.setHomeIcon(20101), match.setVisitingIcon(20508);
  // Show gets only a plain pointer, so this reference keeps the node alive until it is returned.
  auto parent = make<Node>();
  MatchPreviewPop::show(lines, match, MatchPreviewPop::FromHomeScreen, MatchPreviewPop::WithStage, parent.get());
  return parent;
}

const Screen previews[] = {{"match preview", &matchPreview}};

}  // namespace

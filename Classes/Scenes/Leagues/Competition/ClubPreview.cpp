/*
 * Keeps a club's uid on the area that shows it, requests that club's match on a tap and opens the
 * pop with the two objects the response filled.
 */
#include "Scenes/Leagues/Competition/ClubPreview.h"

#include "Scenes/Common/Competition/MatchPreviewPop.h"

void ClubPreview::offer(Widget& area, const std::string& uid) {
  constexpr const char* kUnknownClub = "0";
  if (uid.empty() || uid == kUnknownClub) return area.noTouch();
  // The tap callback gets only the widget, so the uid has to travel on it.
  area.setUserObject(make<Box<std::string>>(uid));
  area.onTap(this, &ClubPreview::matchPreviewCallback);
}

void ClubPreview::matchPreviewCallback(Widget* area) {
  request_.ask(this, &ClubPreview::onPreviewCb, &MatchShowModel::getMatchYuLanInfo2,
               as<Box<std::string>>(area->userObject())->value);
}

void ClubPreview::onPreviewCb(MatchShowModel& model) {
  MatchPreviewPop::show(*model.previewVo, *model.previewMatchInfoVo, MatchPreviewPop::FromCompetition,
                        MatchPreviewPop::ClubsOnly);
}

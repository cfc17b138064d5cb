/*
 * Sends a played match, known by its match id, to the replay and requests the preview for one
 * without such an id.
 */
#include "Scenes/Countries/TopMatch/TopMatchViewer.h"

#include "Scenes/Countries/TopMatch/TopMatchPreviewPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"

void TopMatchViewer::open(const Ref<TopMatchMatchVo>& match, int group) {
  if (match->getMatchId() > 0) {
    startClanPvpMatch(&screen_, match->getMatchId());
  } else if (preview_.ask(this, &TopMatchViewer::onYulanCb, &WorldCupTopMatchModel::getYulanMatch, match->getId())) {
    // Kept only if the request went out, as onYulanCb() names the preview from these two.
    requestedMatch_ = match;
    group_ = group;
  }
}

void TopMatchViewer::onYulanCb(WorldCupTopMatchModel& model) {
  TopMatchPreviewPop::show(model.matchPreViewVo, *requestedMatch_, stage_, group_);
}

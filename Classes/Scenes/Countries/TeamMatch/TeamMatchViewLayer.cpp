/*
 * Shows one match of the team league on top of the common view for matches between teams. The
 * first request and the polling share one callback, so each response refreshes the match, the
 * price of inspiring and the order button alike. Inspiring runs through a question, a request and
 * the payment, and ends by loading the match again.
 */
#include "Scenes/Countries/TeamMatch/TeamMatchViewLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Countries/TeamMatch/TeamSortLayer.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr TeamsMatchKind kTeamMatch{.singles = 4,
                                    .row = []() -> Ref<MatchViewItem> { return make<TeamViewItem>(); },
                                    .icons = &AuditUtil::getTeamImage};

const Door teamMatchViewDoor{"TeamMatchViewLayer", [](int matchId) { return make<TeamMatchViewLayer>(matchId); }};

}  // namespace

TeamMatchViewLayer::TeamMatchViewLayer(int matchId) : TeamsMatchView(matchId, kTeamMatch) {}

bool TeamMatchViewLayer::init() {
  if (!TeamsMatchView::init()) return false;
  order_ = add(make<Button>("t_btn11_1t.png", "t_btn11_2t.png", "t_btn11_1t.png"), 320, barButtonY());
  order_->setName("order");
  order_->onTap(this, &TeamMatchViewLayer::sortBtnCallback);
  order_->setVisible(false);
  return true;
}

void TeamMatchViewLayer::infoCb(TeamMatchModel& model) {
  // The remaining times in a response count from this moment, so it has to be renewed with each
  // response.
  loadedAt_ = serverNow();
  inspireDiamond_ = model.getInspireDiamond();
  showMatch(model.teamsMatch);
  order_->setVisible(needPolling());
}

void TeamMatchViewLayer::replay(int singleId) { startCSEUFinalPvpMatch(nullptr, singleId); }

void TeamMatchViewLayer::matchInspireCb(const TeamMatchVo& match) {
  auto* question = CsCommonPop::show({}, texts::team("matchguwu", inspireDiamond_, match.getMyInspireAdd()),
                                     {this, &TeamMatchViewLayer::inspire, match.getType()});
  // With 300 left at loading and 40 passed since then, the question gets 260.
  if (question && match.getRemaingTime() > 0) question->endsIn(loadedAt_ + match.getRemaingTime() - serverNow());
}

void TeamMatchViewLayer::inspire(int type) {
  // The price is noted only if the request was accepted. Polling can change inspireDiamond_ before
  // the answer comes, but inspireCb has to book the price of this request.
  if (type > 0 && info_.ask(this, &TeamMatchViewLayer::inspireCb, &TeamMatchModel::inspire, matchId(), type))
    price_ = inspireDiamond_;
}

void TeamMatchViewLayer::inspireCb() {
  spendDiamonds(price_);
  requestInfo();
}

void TeamMatchViewLayer::sortBtnCallback() { LayerController::getInstance()->pushSubLayer(make<TeamSortLayer>()); }

#include "Scenes/Countries/CupFinals/StarsMatchViewLayer.h"

#include "Control/Doors.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Countries/CupFinals/MatchViewItem.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr const char* kNoTeamScore = "<;";

struct StarsViewItem : MatchViewItem {
  StarsViewItem() : MatchViewItem({.thirdPicture = 4}) {}
};

const Door starsMatchDoor{"StarsMatchViewLayer", [](int matchId) { return make<StarsMatchViewLayer>(matchId); }};

}  // namespace

bool StarsMatchViewLayer::init() {
  constexpr float kFirstRow = 314, kRow = 146;
  add(make<Sprite>("t_bg9.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  add(BottomPanel::createWithType(this), Vec{320, bottom() - 40}, -1);
  home_ = addSide(-1);
  visiting_ = addSide(1);
  score_ = add(make<PictureTextView>(kNoTeamScore, "ls_main_score.png", 65, 95, '0'), width() / 2, height() - 135);
  score_->setName("team score");
  for (int place = 0; MatchViewItem * &row : rows_) {
    row = add(make<StarsViewItem>(), 320, height() - kFirstRow - kRow * static_cast<float>(place++));
    row->setName(format("match %d", place));
    row->onView = {this, &StarsMatchViewLayer::matchViewCb};
    row->onBegin = {this, &StarsMatchViewLayer::startPolling};
  }
  return true;
}

StarsMatchViewLayer::Side StarsMatchViewLayer::addSide(float way) {
  const float x = width() / 2 + 196 * way;
  return {add(make<ImageView>(), x, height() - 135), add(make<TextView>(), x, height() - 220)};
}

void StarsMatchViewLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void StarsMatchViewLayer::infoCb(StarsFinalModel& model) {
  home_.show(model.getHomeIcon(), model.getHomeName());
  visiting_.show(model.getVisitingIcon(), model.getVisitingName());
  const int home = model.getHomeScore(), visiting = model.getVisitingScore();
  score_->setText(home > 0 || visiting > 0 ? format("%d:%d", home, visiting) : kNoTeamScore);
  needPolling_ = false;
  const MatchViewItem::Own own = model.getClubId() == model.getHomeId()       ? MatchViewItem::Own::Home
                                 : model.getClubId() == model.getVisitingId() ? MatchViewItem::Own::Visiting
                                                                              : MatchViewItem::Own::Neither;
  for (auto [type, match] : model.teamMatchDic) {
    if (match.getRemaingTime() > 0) needPolling_ = true;
    if (type >= 1 && type <= std::ssize(rows_)) rows_[type - 1]->setData(Ref<TeamMatchVo>(&match), own);
  }
}

void StarsMatchViewLayer::Side::show(int clubIcon, const std::string& clubName) const {
  icon->load(AuditUtil::getInstance()->getClubIcon(clubIcon, "zx_un.png"));
  name->setText(clubName);
}

// A single match has begun.
void StarsMatchViewLayer::startPolling() {
  unschedule(&StarsMatchViewLayer::pollingHandle);
  schedule(&StarsMatchViewLayer::pollingHandle, 10);
}

void StarsMatchViewLayer::pollingHandle() {
  if (needPolling_)
    polling_.ask(this, &StarsMatchViewLayer::infoCb, &StarsFinalModel::againstInfo, matchId_);
  else
    unschedule(&StarsMatchViewLayer::pollingHandle);
}

void StarsMatchViewLayer::matchViewCb(const TeamMatchVo& match) {
  if (match.getMatchId() > 0) startStarsPvpMatch(nullptr, match.getMatchId(), {});
}

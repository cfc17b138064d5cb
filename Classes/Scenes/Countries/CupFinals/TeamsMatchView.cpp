/*
 * Shows a team match and keeps it up to date. Entering the page requests the data, the subclass
 * passes the response to showMatch, and showSingles fills the rows and decides whether to go on
 * asking. A timer then polls until no single match is outstanding or the patience is used up.
 */
#include "Scenes/Countries/CupFinals/TeamsMatchView.h"

#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/Names.h"
#include "engine/base/text.h"

bool TeamsMatchView::init() {
  constexpr float kFirstRow = 314, kRow = 146;
  add(make<Sprite>("t_bg9.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  home_ = addSide(-1);
  visiting_ = addSide(1);
  score_ = add(make<PictureTextView>(kNoScore, "ls_main_score.png", 65, 95, '0'), width() / 2, height() - 135);
  score_->setName("team score");
  // Rows go down from the top: the first is 314 below it, the next ones 460 and 606.
  for (int place = 0; place < kind_.singles; ++place) {
    auto* row = add(kind_.row(), 320, height() - kFirstRow - kRow * static_cast<float>(place));
    row->setName(formatted("match %d", place + 1));
    row->onView = {this, &TeamsMatchView::matchViewCb};
    row->onInspire = {this, &TeamsMatchView::matchInspireCb};
    row->onBegin = {this, &TeamsMatchView::onMatchBegun};
    rows_.push_back(row);
  }
  return true;
}

// A direction of -1 puts the side 196 left of the middle, 1 puts it right.
TeamsMatchView::Side TeamsMatchView::addSide(float direction) {
  const float x = width() / 2 + 196 * direction;
  return {add(make<ImageView>(), x, height() - 135), add(make<TextView>(), x, height() - 220)};
}

void TeamsMatchView::onEnter() {
  SubLayer::onEnter();
  patience_ = kPatience;
  requestInfo();
}

void TeamsMatchView::showSide(const Side& side, int icon, const std::string& name) const {
  side.icon->load((AuditUtil::getInstance()->*kind_.icons)(icon, "zx_un.png"));
  putName(*side.name, name);
}

void TeamsMatchView::showMatch(const TeamsMatchVo& match) {
  using enum MatchViewItem::Own;
  const int home = match.getHomeScore(), visiting = match.getVisitingScore(), own = match.getOwnId();
  showSide(home_, match.getHomeIcon(), match.getHomeName());
  showSide(visiting_, match.getVisitingIcon(), match.getVisitingName());
  // A score of 0 to 0 is shown as no score; 1 to 0 is shown as "1:0".
  score_->setText(home > 0 || visiting > 0 ? formatted("%d:%d", home, visiting) : kNoScore);
  showSingles(match.singles, own == match.getHomeId() ? Home : own == match.getVisitingId() ? Visiting : Neither);
}

void TeamsMatchView::showSingles(const Dictionary<TeamMatchVo>& singles, MatchViewItem::Own own) {
  needPolling_ = awaitsResult_ = false;
  for (auto [type, match] : singles) {
    if (match.getRemaingTime() > 0)
      needPolling_ = true;
    else if (match.getMatchId() < 1)
      awaitsResult_ = true;
    // Types count from 1, so type 1 fills rows_[0]. Types without a row are skipped, but have
    // already counted for the flags above.
    if (type >= 1 && type <= std::ssize(rows_)) rows_[static_cast<size_t>(type - 1)]->setData(Ref(&match), own);
  }
  // Patience is spent only on responses in which a begun match still lacks its id. From 6, six
  // such responses keep the polling going and the seventh ends it, unless another match is still
  // to begin.
  awaitsResult_ = awaitsResult_ && patience_-- > 0;
  // A match still to begin does not start the timer here; its row does so through onMatchBegun.
  if (awaitsResult_) startPolling();
}

void TeamsMatchView::onMatchBegun() {
  patience_ = kPatience;
  startPolling();
}

// Removing the old timer first keeps a single one running and starts its 10 seconds anew.
void TeamsMatchView::startPolling() {
  unschedule(&TeamsMatchView::pollingHandle);
  schedule(&TeamsMatchView::pollingHandle, 10);
}

void TeamsMatchView::pollingHandle() {
  if (needPolling_ || awaitsResult_)
    requestPolling();
  else
    unschedule(&TeamsMatchView::pollingHandle);
}

void TeamsMatchView::matchViewCb(const TeamMatchVo& match) {
  // Without an id there is no played match to replay.
  if (match.getMatchId() > 0) replay(match.getMatchId());
}

/*
 * Shows the club's wins, losses, score and tier, and below them charts of its scores. Each
 * response rebuilds the charts: historyOf turns a dictionary of scores into a log with its range,
 * and addLadder makes a page of it. If both parts have scores, the pages form a ring and dots show
 * which part is visible.
 */
#include "Scenes/Countries/BestWorldCup/BwcGroupPage.h"

#include <algorithm>

#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Leagues/Ladder/LadderPage.h"
#include "Scenes/Leagues/Ladder/TierPicture.h"

namespace {

LadderMatchLogVo historyOf(const BWCMainInfoVo& info, const Dictionary<LadderMatchListVo>& scores) {
  LadderMatchLogVo log;
  log.setType(LadderMatchLogVo::kPresent);
  log.setWinNum(info.getWinNum());
  log.setFailNum(info.getLoseNum());
  log.matchListDic = scores;
  // Scores of 1200, 1180 and 1250 give the range 1180 to 1250. The score at place 0 replaces the
  // initial 0, which would otherwise stay the minimum. An empty dictionary gives 0 to 0.
  int least = 0, most = 0;
  for (auto [place, match] : scores) {
    least = place == 0 ? match.getScore() : std::min(least, match.getScore());
    most = std::max(most, match.getScore());
  }
  // A negative score does not pull the chart's lower end below 0.
  log.setMinScore(std::max(0, least));
  log.setMaxScore(most);
  return log;
}

int lastScoreOf(const LadderMatchLogVo& log) {
  int score = 0;
  // Each pass overwrites the score, so the last entry in the dictionary's order remains, or 0 if
  // there is none.
  for (auto [place, match] : log.matchListDic) score = match.getScore();
  return score;
}

}  // namespace

BwcGroupPage::BwcGroupPage(BestWorldCupLayer& cup) : BwcPhasePage(cup, "BestWorldCupGroup.json", 370) {
  form().get<ImageView>("img_win")->load("ladder_rank_win.png");
  form().get<ImageView>("img_lost")->load("ladder_rank_lose.png");
  form().get("btn_match")->onTap(this, &BwcGroupPage::matchTapped);
  form().get("btn_change")->onTap(this, &BwcGroupPage::changeTapped);
  ladders_ = form().get<PageView>("pageView");
  ladders_->onTurn(this, &BwcGroupPage::pageScrollCallback);
  dots_ = form().addNode(make<CommonTabItem>(), 320, 10);
}

void BwcGroupPage::show(const BWCMainInfoVo& info) {
  updateTopScore(info);
  const LadderMatchLogVo primary = historyOf(info, info.primaryScoreLogDic), normal = historyOf(info, info.scoreLogDic);
  const bool both = !info.primaryScoreLogDic.empty() && !info.scoreLogDic.empty();
  ladders_->removeAll();
  dots_->setVisible(both);
  // Unless both parts have scores, the primary chart is the only page, without dots or ring.
  if (!both) return addLadder(primary, info.rankListDic);
  // The order is normal, primary, normal, primary. Pages 1 and 2 are the real ones, and the outer
  // two repeat them so that turning can go round.
  for (int round = 0; round < 2; ++round) {
    addLadder(normal, info.normalRankListDic);
    addLadder(primary, info.rankListDic);
  }
  // Page 2 is the normal chart with a neighbour on either side.
  ladders_->jumpToPage(2);
}

void BwcGroupPage::updateTopScore(const BWCMainInfoVo& info) {
  form().get<TextView>("lab_win")->setText(info.getWinNum());
  form().get<TextView>("lab_lost")->setText(info.getLoseNum());
  form().get<TextView>("lab_score")->setText(info.getScore());
  form()
      .get<ImageView>("img_level")
      ->load(info.scoreLogDic.empty() ? "ladder_rank_dingji.png" : tierPicture(info.getRank()));
}

void BwcGroupPage::addLadder(const LadderMatchLogVo& log, const Dictionary<LadderRankListVo>& tiers) {
  const auto ladder = make<LadderPage>();
  ladder->setConfigData(log);
  ladder->setLevelData(lastScoreOf(log), tiers);
  ladder->setScale(1, 0.9f);
  ladders_->addPage(ladder);
}

void BwcGroupPage::pageScrollCallback() {
  // The two repeated pages get no dot: four pages give two dots, and page 1 or 2 becomes dot 0 or
  // 1. A page of 0 changes nothing.
  if (const int page = turnedTo(*ladders_)) dots_->refreshTab(ladders_->count() - 2, page - 1);
}

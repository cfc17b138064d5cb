/*
 * Builds the board of a running season in its constructor: timer, score, tier picture and one
 * chart page per score history. With a single history there is one page and no turning. With two,
 * the pages form a circle, and each turn stores the page number in the caller's variable, moves
 * the dots and shows the wins and losses of the history now in view.
 */
#include "Scenes/Leagues/Ladder/LadderBoard.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Leagues/Ladder/LadderPage.h"
#include "Scenes/Leagues/Ladder/TierPicture.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/layout.h"

// page_ refers to the caller's number, so that variable has to outlive the board. The season is
// read only during construction, while logs_ is a member because turning a page looks the
// histories up again.
LadderBoard::LadderBoard(const MatchedLadderModel& season, int& page, const Ref<CommonTimer>& timer)
    : logs_(season.logDic), page_(page) {
  const float top = LayoutHelp::getInstance()->getMidLayoutTop();
  panel_ = add(loadLayout("ladderMainPanel.json"), 320, top - 165);
  panel_->setAnchor(0.5f, 1);
  pages_ = panel_->get<PageView>("pageview");

  const LadderMainInfo& info = season.mainInfo;
  const LadderMatchLogVo *present = logs_.at(LadderMatchLogVo::kPresent), *other = logs_.at(LadderMatchLogVo::kOther);
  // The present history is required and one other is optional. With anything else the board stays
  // a bare panel, without the timer or pages.
  if (!present || logs_.count() != (other ? 2 : 1)) return;

  panel_->get("timeBoard")->addNode(timer);
  timer->setCustomFormat(texts::ladder("active_time"), CommonTimer::Days);
  timer->setLeftTime(info.getRemainingTime());
  // Has to come before the pages are added, since each page also has a "score".
  panel_->get("score")->get<TextView>("num")->setText(info.getNewScore());
  panel_->get<ImageView>("rank")->load(tierPicture(info.getNewRank()));

  if (!other) {
    const int phase = info.getMatchStatus();
    showLog(*present, phase == LadderMainInfo::kGrading   ? "ladder_rank_dingji.png"
                      : phase == LadderMainInfo::kRegular ? "ladder_rank_zhengsai1.png"
                                                          : nullptr);
    addPage(*present, season);
    return;
  }
  // The outer pages are copies, so that the player can turn the pages in a circle.
  for (const LadderMatchLogVo* log : {other, present, other, present}) addPage(*log, season);
  // The histories sit at 1 and 2, between the copies at 0 and 3, so page_ has to be 1 or 2.
  dots_ = addNode(make<CommonTabItem>(), 320, top - 975);
  pages_->onTurn(this, &LadderBoard::pageScrollCallback);
  pages_->jumpToPage(page_);
}

void LadderBoard::addPage(const LadderMatchLogVo& log, const MatchedLadderModel& season) {
  const auto page = make<LadderPage>();
  page->setConfigData(log);
  if (log.getType() == LadderMatchLogVo::kPresent) page->setLevelData(season.mainInfo.getNewScore(), season.tierDic);
  pages_->addPage(page);
}

void LadderBoard::pageScrollCallback() {
  const int page = turnedTo(*pages_);
  if (page == 0) return;
  page_ = page;
  // The two copies don't count: four pages give 2 dots, and page 1 or 2 gives dot 0 or 1.
  dots_->refreshTab(pages_->count() - 2, page_ - 1);
  if (page_ == 1)
    showLog(*logs_.at(LadderMatchLogVo::kPresent), "ladder_rank_zhengsai1.png");
  else
    showLog(*logs_.at(LadderMatchLogVo::kOther), "ladder_rank_zhengsai2.png");
}

void LadderBoard::showLog(const LadderMatchLogVo& log, const char* title) {
  // Without a title the picture from the layout stays.
  if (title) panel_->get<ImageView>("title")->load(title);
  panel_->get("win")->get<TextView>("num")->setText(log.getWinNum());
  panel_->get("lose")->get<TextView>("num")->setText(log.getFailNum());
}

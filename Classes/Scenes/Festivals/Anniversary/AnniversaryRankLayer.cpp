/*
 * Shows two rankings in one list that both tabs share. Opening a tab asks for the rankings, and
 * the answer fills ranks_ and ownRank_ before the rows are drawn from them. The line at the bottom
 * shows the club's own place, its points and a note for the open tab.
 */
#include "Scenes/Festivals/Anniversary/AnniversaryRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/CupAward.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kRanked = 10;

// Places outside 1 to 10, such as 0, count as not ranked.
bool isRanked(int rank) { return rank >= 1 && rank <= kRanked; }

}  // namespace

bool AnniversaryRankLayer::init() {
  constexpr float kLine = 20, kList = 46, kAround = 116;
  constexpr Color kBrown{212, 144, 73};
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float y = bottom() + kLine;
  rows_ = add(make<RowList>("anniversaryRank.json", RowList::Fill(this, &AnniversaryRankLayer::showRank)), 10,
              bottom() + kList);
  // Takes the height of the middle area less 116, which leaves room for the line below the list.
  rows_->setSize(640, area.getMidLayoutTop() - area.getMidLayoutBottom() - kAround);
  rank_ = addText<TextView>(*this, "", {25, y}, {.size = 18, .color = kBrown});
  rank_->setName("own rank");
  score_ = addText<TextView>(*this, "", {160, y}, {.size = 18, .color = kBrown});
  limit_ = addText<TextView>(*this, "", {width() - 20, y}, {.size = 18, .color = kBrown, .anchor = 1});
  // Comes after the list and the labels, which an answer for the first tab fills. The pages are
  // plain widgets, because the content belongs to the layer itself.
  setPlainTabs({{Day, "mrbd", pageOf<Widget>()}, {All, "zbd", pageOf<Widget>()}}, Day, "");
  return true;
}

// The response has both rankings. The tab that is open when it arrives decides which one is shown.
void AnniversaryRankLayer::entered(int) {
  model_.ask(this, &AnniversaryRankLayer::onGetRankInfoCb, &ActivityAnniversaryModle::getRankInfo);
}

void AnniversaryRankLayer::onGetRankInfoCb(ActivityAnniversaryModle& model) {
  const bool isDay = currentTab() != All;
  ranks_ = isDay ? model.dayRankDic : model.areaRankDic;
  ownRank_ = isDay ? model.getMyDayRank() : model.getMyAreaRank();
  // showRank() reads ranks_ and ownRank_, so both must be set by now.
  rows_->setCount(static_cast<size_t>(ranks_.count()));
  // Scrolls up only when the tab differs from the one shown last; loading the same tab again keeps
  // the position.
  if (std::exchange(shownTab_, currentTab()) != currentTab()) rows_->scrollToTop(0.2f);
  rank_->setText(isRanked(ownRank_) ? texts::activity("my_rank", ownRank_) : texts::activity("not_in_rank"));
  score_->setText(texts::activity("activity_score", isDay ? model.getMyDayActivity() : model.getMyAreaActivity()));
  limit_->setText(texts::activity(isDay ? "activity_limit1" : "activity_limit2"));
}

void AnniversaryRankLayer::showRank(Widget& row, size_t index) {
  const AnniversaryRankVo* club = ranks_.at(static_cast<int>(index));
  if (!club) return;
  const int place = club->getRank();
  // Without the isRanked() test, an unranked club with 0 could match a row whose place is 0. A row
  // with no points stands for a place that nobody holds yet.
  const bool isOwn = isRanked(place) && place == ownRank_, isFree = club->getActivity() == 0;
  auto* ground = row.get<ImageView>("ground");
  // Each property is set for both cases, so a row that is filled again keeps nothing from its
  // earlier content.
  ground->load(isOwn ? "panel017.png" : "panel007.png");
  ground->setX(isOwn ? 3 : 0);
  ground->setScale(isOwn ? 0.99f : 1, isOwn ? 0.98f : 1);
  showCupAward(row, place);
  auto* name = row.get<TextView>("name");
  putName(*name, isFree ? texts::activity("ranknone") : club->getTeamName());
  // With no score below it, the name moves down from 80 to 60.
  name->setY(isFree ? 60 : 80);
  row.get<TextView>("score")->setText(isFree ? "" : texts::activity("activity_score", club->getActivity()));
  // The goods run from right to left: 560, 480, 400.
  showGoods(row, club->propDic, {.first = {560, 60}, .width = 65, .step = -80, .origin = "2"});
}

/*
 * Runs a ranking with three tabs for subclasses, which supply the look, the request and their own
 * columns. Entering the page or changing the tab leads to requestEnter(); the subclass sends the
 * request, and enterCb() stores the clubs in ranks_ and has the board show them through showRow().
 * A subclass has to call initLayout() before the page is entered, since the requests and answers
 * use board_ and layout_.
 */
#include "Scenes/Collections/Collection/AchieveRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Team/UserData.h"

namespace {

constexpr float kAchieveRowHeight = 95;
constexpr Color kOwnClub{255, 246, 0};

// The channel picks the text, and the server's number is filled into it.
std::string serverOf(const AchieveRankVo& club) {
  const char* key = club.getChannel() == kAndroidChannel ? "name_android"
                    : club.getChannel() == kIosChannel   ? "name_ios"
                                                         : "";
  return texts::guide(key, club.getSid());
}

}  // namespace

void AchieveRankLayer::initLayout(const Look& look) {
  constexpr float kHead = 65 + 155;
  const LayoutHelp& frame = *LayoutHelp::getInstance();
  setUp("bkg000.jpg", look.title);
  layout_ = addLayout(look.layout, {width() / 2, top() + 10}, {0.5f, 1});
  // Stays hidden until updateBtnPos() has arranged the tabs for the first accepted answer.
  layout_->setVisible(false);
  const RankKind kind{.tabs = {{1, look.row, "btn1"}, {2, look.row, "btn2"}, {3, look.row, "btn3"}},
                      .rowHeight = kAchieveRowHeight,
                      .chosenScale = 1.2f,
                      .emptyWidget = "no"};
  // The list fills the space from here up to kHead below the top of the middle area; look.foot
  // keeps a strip free beneath it.
  const float low = frame.getMidLayoutBottom() + look.foot;
  board_ = add(make<RankBoard>(kind, Size{width(), frame.getMidLayoutTop() - kHead - low},
                               RankBoard::Fill(this, &AchieveRankLayer::showRow)),
               0, low);
  board_->useWidgets(*layout_);
  board_->onTab = {this, &AchieveRankLayer::requestEnter};
}

void AchieveRankLayer::onEnter() {
  SubLayer::onEnter();
  requestEnter();
}

void AchieveRankLayer::requestEnter() {
  // A tab is marked as requested only if the request was really sent.
  if (requestRanks(board_->tab())) board_->markRequested();
}

void AchieveRankLayer::enterCb(AchieveRanksModel& model) {
  // An answer that the board rejects leaves ranks_, the rows and the tabs as they were.
  if (!board_->accepts(model)) return;
  // Has to precede show(), because showRow() reads ranks_ by index.
  ranks_ = model.ranks;
  board_->show(ranks_.size());
  updateBtnPos(model.getBattleSever() != 0);
}

// With several servers the tabs stand at 173, 334 and 490. Otherwise the middle one is hidden and
// the outer two move inwards to 229 and 433.
void AchieveRankLayer::updateBtnPos(bool acrossServers) {
  layout_->setVisible(true);
  layout_->get("btn1")->setX(acrossServers ? 173 : 229);
  layout_->get("btn2")->setX(334);
  layout_->get("btn2")->setVisible(acrossServers);
  layout_->get("btn3")->setX(acrossServers ? 490 : 433);
}

void AchieveRankLayer::showRow(Widget& row, size_t index) {
  // A row can be filled more than once, so the plate is added only if the row has none yet. It
  // lies behind the other widgets, at z -1.
  if (!row.find("plate")) {
    auto* plate = row.add(make<ImageView>("esr_bg10.png"), Vec{320, 47}, -1);
    plate->setName("plate");
    plate->setNineSlice({15, 15, 50, 50});
    plate->setSize(622, 82);
  }
  const AchieveRankVo& club = *ranks_[index];
  showPlace(row, club.getRank(), {"rank_img", "rank_num", "esr_rank%d.png"});
  putName(*row.get<TextView>("name"), club.getTeamName());
  row.get<TextView>("sid")->setText(serverOf(club));
  // Both colours are set on each call, so that a reused row doesn't keep the highlight of the own
  // club.
  for (const char* text : {"name", "sid"})
    row.get(text)->setColor(club.getUid() == user().getUid() ? kOwnClub : colors::white);
  row.get<TextView>("collect")->setText(club.getCollect());
  showOwnColumns(row, club);
}

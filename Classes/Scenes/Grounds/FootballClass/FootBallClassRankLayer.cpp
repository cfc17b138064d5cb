/*
 * Shows a ranking of clubs with their level, stars and goods, and the own place in a bar at the
 * bottom. init builds the header, the board and the bar, and onEnter requests the ranking. The
 * answer is stored in myRank_ and ranks_ before the board is told to show its rows, because
 * showRow reads both.
 */
#include "Scenes/Grounds/FootballClass/FootBallClassRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/CupRankRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// The lowest rank that counts as ranked, and the number of ranks that are shown in large digits.
constexpr int kRanked = 50, kLargeDigits = 5;
constexpr size_t kRowsAboveOwn = 4;

}  // namespace

bool FootBallClassRankLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float under = area.getMidLayoutTop(), above = area.getMidLayoutBottom();
  setUp("", "phb", {.strip = true});
  add(make<Sprite>("footballclass_bg.jpg"), Vec{width() / 2, under - 120 - (under - above) / 2}, -2);
  auto* header = add(make<ImageView>("fc_rankcell_bg1.png"));
  header->setPosition(320, top() - header->height() / 2);
  const float y = header->position().y;
  add(make<ImageView>("fc_rank.png"), width() / 2 - 230, y);
  add(make<ImageView>("fc_chengji.png"), width() / 2, y);
  add(make<ImageView>("fc_jiangli.png"), width() / 2 + 230, y);
  const RankKind kind{.tabs = {{0, "fcRankRow.json"}}, .emptyPicture = "emptylist.png"};
  // The board reaches from the lower edge of the header down to 36 above the bottom area, which
  // leaves room for the bar centred at 17. With y = 800, above = 100 and a header 40 high, it is
  // 800 - 100 - 36 - 20 = 644 high.
  board_ = add(make<RankBoard>(kind, Size{640, y - above - 36 - header->height() / 2},
                               RankBoard::Fill(this, &FootBallClassRankLayer::showRow)),
               0, above + 36);
  addBottomBar();
  return true;
}

void FootBallClassRankLayer::addBottomBar() {
  const float y = LayoutHelp::getInstance()->getMidLayoutBottom() + 17;
  const auto look = [](float anchor) { return TextLook{.size = 18, .color = colors::yellow, .anchor = anchor}; };
  add(make<Sprite>("pc_mask.png"), width() / 2, y);
  caption_ = addText(*this, "", {2, y}, look(0));
  place_ = addText(*this, "", {2, y}, look(0));
  place_->setName("own place");
  addText(*this, texts::stadium("gengxin"), {width() - 2, y}, look(1));
}

void FootBallClassRankLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &FootBallClassRankLayer::onGetRankInfoCb, &FootballClassModel::getRankInfo);
}

// A rank outside 1 to the number of listed clubs is shown as not ranked. The place is positioned
// last, as it follows the width of the caption.
void FootBallClassRankLayer::updateLabel() {
  const bool listed = myRank_ >= 1 && myRank_ <= ranks_.count();
  caption_->setText(texts::worldcup2018("my_rank2"));
  place_->setText(listed ? std::to_string(myRank_) : texts::worldcup2018("no_in_rank"));
  putBehind(*place_, *caption_, 2);
}

void FootBallClassRankLayer::onGetRankInfoCb(FootballClassModel& model) {
  myRank_ = model.getMyRank();
  ranks_ = model.rankDic;
  updateLabel();
  // own is the index of the own row, and rank 0 counts as index 0. Of 50 rows, rank 3 gives row 0,
  // rank 20 has index 19 and gives 15, and rank 48 has index 47, where 47 + 4 >= 50 picks the last
  // row, 49.
  const size_t count = static_cast<size_t>(ranks_.count()), own = static_cast<size_t>(std::max(1, myRank_)) - 1;
  const bool nearEnd = own + kRowsAboveOwn >= count;
  board_->show(count, own <= kRowsAboveOwn ? 0 : nearEnd ? count - 1 : own - kRowsAboveOwn);
}

void FootBallClassRankLayer::showRow(Widget& row, size_t index) {
  const FootballClassRankVo& club = *ranks_.at(index);
  const int rank = club.getRank();
  // A row takes one of three forms: the club, "nobody" for a rank up to 50 without a club, or
  // "about" and "tookPart" instead of a place for a rank beyond 50.
  const bool ranked = rank <= kRanked, known = ranked && club.getSid() > 0;
  row.get<ImageView>("ground")->load(index % 2 == 0 ? "fc_rankcell_bg2.png" : "fc_rankcell_bg1.png");
  showCupPlace(row, rank, kLargeDigits);
  if (!ranked) row.get("place")->setVisible(false);
  row.get("tookPart")->setVisible(!ranked);
  auto* icon = row.get<ImageView>("icon");
  icon->setVisible(club.getIcon() > 0);
  if (club.getIcon() > 0) icon->load(AuditUtil::getInstance()->getClubIcon(club.getIcon()));
  row.get("about")->setVisible(!ranked);
  row.get("nobody")->setVisible(ranked && !known);

  auto *name = row.get<TextView>("name"), *dan = row.get<TextView>("dan"), *star = row.get<TextView>("star");
  auto* starPicture = row.get("starPicture");
  putName(*name, nameOnPhones(club.getTeamName(), club.getChannel(), club.getSid(), texts::worldcup2018));
  dan->setText(club.getRankId());
  star->setText(club.getStar());
  // The picture follows the width of the level text and the star count follows the picture, so the
  // texts are set first.
  putBehind(*starPicture, *dan, 20);
  putBehind(*star, *starPicture);
  for (TextView* text : {name, dan, star}) text->setColor(rank == myRank_ ? Color{212, 144, 73} : colors::white);
  for (Widget* widget :
       {static_cast<Widget*>(name), static_cast<Widget*>(dan), static_cast<Widget*>(star), starPicture})
    widget->setVisible(known);
  showGoods(row, club.propDic, {.first = {440, 46}, .width = 74, .step = 86});
}

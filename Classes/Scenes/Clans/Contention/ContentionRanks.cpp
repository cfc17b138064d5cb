/*
 * Shows two kinds of ranking pops that request their list on entering, store it in ranks_ and let
 * a RankBoard fill the rows from it by index. ranks_ has to be replaced before the board is told
 * the new count, since showRow reads from it. The ranking of all societies also scrolls once to
 * the player's own society; the other one picks its request by the rank type.
 */
#include "Scenes/Clans/Contention/ContentionRanks.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Contention/ContentionParts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"

namespace {

const RankKind kSocietyRanks{.tabs = {{0, "societyRankRow.json"}}};
const RankKind kContentionRanks{.tabs = {{0, "contentionRankRow.json"}}};

constexpr float kRankScrollSeconds = 0.1f;

// The part of a row that both rankings share. The score comes as finished text because one of them
// puts the type name before the number.
void showRanked(Widget& row, const SoStadiumContentionRankVo& ranked, const std::string& score) {
  showPlace(row, ranked.getRank(), {.picture = "ladder_img_%d.png"});
  row.get<ImageView>("emblem")->load(societyEmblem(ranked.getClub()));
  putName(*row.get<TextView>("name"), Util::getStrBySid(ranked.getName(), ranked.getChannel(), ranked.getSid()));
  row.get<TextView>("score")->setText(score);
}

}  // namespace

// Aims to put the player's row seventh of the eleven in view. For 30 rows and rank 15, 8 of the 19
// rows that can be scrolled away go off the top, about 42 percent, which leaves ranks 9 to 19 in
// view. Ranks up to 7 give 0, and here ranks from 26 on give 100.
std::optional<float> NewStaRankPop::scrollFor(int count, int myRank) {
  constexpr int kInView = 11, kAbove = 7, kBelow = kInView - kAbove;
  // Nothing to scroll if the rank lies beyond the list or all rows fit. A rank of 0 passes this
  // test in a long list and gives the top.
  if (myRank > count || count <= kInView) return {};
  if (myRank >= count - kBelow) return 100;
  if (myRank <= kAbove) return 0;
  return static_cast<float>(myRank - kAbove) / static_cast<float>(count - kInView) * 100;
}

bool NewStaRankPop::init() {
  setUp({.board = ""});
  root_ = addLayout("soStadiumRank.json");
  auto* closer = root_->get<Button>("closeBtn");
  closer->load("tx_close.png", "tx_close.png", "tx_close.png");
  closer->onTap(this, &NewStaRankPop::close);

  // The layout's list only lends its place, size and depth to the board and stays hidden.
  Widget* room = root_->get("listview");
  room->setVisible(false);
  list_ =
      room->parent()->add(make<RankBoard>(kSocietyRanks, room->size(), RankBoard::Fill(this, &NewStaRankPop::showRow)),
                          Vec{room->box().x, room->box().y}, room->z());
  return true;
}

void NewStaRankPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &NewStaRankPop::onRankCb, &SocietyStadiumModel::getRankInfo);
}

void NewStaRankPop::onRankCb(SocietyStadiumModel& model) {
  const int myRank = model.getMyRank();
  root_->get<TextView>("rank")->setText(myRank ? std::to_string(myRank) : texts::ladder("no_rank"));
  // Has to be read before ranks_ is replaced. Only the first filling scrolls, so a later response
  // doesn't move the list under the player.
  const bool again = !ranks_.empty();
  ranks_ = model.rankDic;
  list_->show(ranks_.count());
  if (const auto percent = scrollFor(ranks_.count(), myRank); percent && !again) {
    // The delayed call takes no argument, so the target waits in the field.
    scrollPercent_ = *percent;
    scheduleOnce(&NewStaRankPop::doScroll, kRankScrollSeconds);
  }
}

void NewStaRankPop::doScroll() { list_->rows(0).scrollTo(scrollPercent_, kRankScrollSeconds, false); }

void NewStaRankPop::showRow(Widget& row, size_t index) {
  const SoStadiumContentionRankVo& ranked = *ranks_.at(index);
  showRanked(row, ranked, formatted("%s(%d)", ranked.getTypeName(), ranked.getScore()));
  for (const char* label : {"name", "score"})
    row.get(label)->setColor(ranked.getMyStatus() == 1 ? kOwnSocietyColor : colors::white);
}

bool SocietyStadiumContentionRank::init() {
  setUp({.board = ""});
  Widget* root = addLayout("contentionRank.json");
  root->get("close")->onTap(this, &SocietyStadiumContentionRank::close);
  root->get<TextView>("title")->setText(rankType_ == kScores ? texts::society("zhenduorank1")
                                                             : texts::society("zhenduorank2", stadiumName_));
  list_ = root->add(
      make<RankBoard>(kContentionRanks, Size{470, 225}, RankBoard::Fill(this, &SocietyStadiumContentionRank::showRow)),
      -236, -153);
  return true;
}

void SocietyStadiumContentionRank::onEnter() {
  Pop::onEnter();
  constexpr auto then = &SocietyStadiumContentionRank::onGetRankListCb;
  // Only the ranking of attackers uses fieldId_; the scores cover the whole contention.
  if (rankType_ == kScores)
    request_.ask(this, then, &SocietyStadiumModel::getContentionRank);
  else
    request_.ask(this, then, &SocietyStadiumModel::getAttackRank, fieldId_);
}

void SocietyStadiumContentionRank::onGetRankListCb(SocietyStadiumModel& model) {
  ranks_ = model.rankDic;
  list_->show(ranks_.count());
}

void SocietyStadiumContentionRank::showRow(Widget& row, size_t index) {
  const SoStadiumContentionRankVo& ranked = *ranks_.at(index);
  // A negative rank hides the entry mark, while the rest of the row is still filled.
  row.get("entry")->setVisible(ranked.getRank() >= 0);
  showRanked(row, ranked, std::to_string(ranked.getScore()));
}

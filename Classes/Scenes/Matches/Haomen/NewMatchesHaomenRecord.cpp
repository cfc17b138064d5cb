/*
 * Lays out a board of goals at the foot of the screen with a list of matches above it, and fills
 * both from one answer. init() makes the two widgets empty, and onEnter() then sends the request.
 * The answer goes through onZhanjiListCb(), which stores the matches, sets the row count and
 * redraws the board. The list calls back into fill(), which reads matches_ by row index, so the
 * two have to stay in step.
 */
#include "Scenes/Matches/Haomen/NewMatchesHaomenRecord.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Matches/Haomen/HaomenTexts.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// The type is the key into goalListDic, and the place is a point on the board. The target is
// display text only: 3 done for type 1 reads "3/4", while the reached state comes from the award
// status.
constexpr struct {
  int type;
  Vec place;
  int target;
} kHaomenDayGoals[] = {{1, {175, 161}, 4},  {2, {500, 161}, 7}, {3, {175, 128}, 10},
                       {4, {500, 128}, 12}, {5, {175, 97}, 4},  {6, {500, 97}, 8},
                       {7, {175, 63}, 45},  {8, {500, 63}, 15}, {9, {175, 31}, 6}};

}  // namespace

bool NewMatchesHaomenRecord::init() {
  const float foot = area().getMidLayoutBottom();
  addGround("hm_bkg4.jpg");
  board_ = add(make<Sprite>("hm_goal_board.png"));
  board_->setPosition(width() / 2, foot + board_->height() / 2);
  list_ = add(make<MixedRowList>(Size{640, area().getMidLayoutTop() - foot - 245},
                                 MixedRowList::Fill{this, &NewMatchesHaomenRecord::fill}),
              0, foot + board_->height());
  addBackBar(*this, 0);
  return true;
}

void NewMatchesHaomenRecord::onEnter() {
  HaomenScreen::onEnter();
  record_.send(this, &NewMatchesHaomenRecord::onZhanjiListCb, &MatchesNewHaomenModel::haomenZhanji);
}

void NewMatchesHaomenRecord::onZhanjiListCb(MatchesNewHaomenModel& model) {
  if (showFailure(model)) return;
  matches_.clear();
  for (auto [place, match] : model.zhanjiCbVo->matchListDic) matches_.push_back(Ref<NewHaomenMatchListVo>(&match));
  // matches_ is complete by now, as fill() uses the row number as an index without a check.
  list_->setRows(matches_.size(), 116);
  updateGoal(*model.zhanjiCbVo);
}

void NewMatchesHaomenRecord::updateGoal(const NewHaomenZhanjiCbVo& record) {
  constexpr Color kUnderWayColor{225, 234, 7}, kReachedColor{22, 236, 67};
  enum { kUnderWay, kReached };
  const int wins = record.getWinNum(), losses = record.getFailNum();
  // Clears the texts of the previous answer, since onEnter() asks again at each visit and they
  // would overlap. A goal that the record lacks is skipped, and a status other than the two below
  // leaves its place blank.
  board_->removeAll();
  addText(*board_, texts::match("haomenzhanji", wins, losses, wins + losses), {46, board_->height() - 30}, {.size = 28})
      ->setName("counts");
  addText(*board_, formatted("+%d", record.getAwardNum()), {500, 31}, {.color = kUnderWayColor});
  for (const auto& [type, place, target] : kHaomenDayGoals) {
    const NewHaomenGoalListVo* goal = record.goalListDic.at(type);
    if (!goal) continue;
    if (goal->getAwardStatus() == kUnderWay)
      addText(*board_, formatted("%d/%d", goal->getNum(), target), place, {.color = kUnderWayColor});
    if (goal->getAwardStatus() == kReached)
      addText(*board_, texts::match("hm_goal_status"), place, {.color = kReachedColor});
  }
}

void NewMatchesHaomenRecord::fill(Node& row, size_t index) {
  constexpr float kIconWidth = 90;
  const NewHaomenMatchListVo& match = *matches_[index];
  row.add(make<Sprite>("hm_line.png"))->setAnchor(0, 0);
  Sprite* icon =
      row.add(make<Sprite>(AuditUtil::getInstance()->getClubIcon(match.getClub(), "icondefault.png")), 174, 58);
  // Brings each icon to a width of 90, so one of 180 is scaled by 0.5. The lower limit of 1 avoids
  // a division by zero for an icon without width.
  icon->setScale(kIconWidth / std::max(icon->width(), 1.0f));
  keepClear(addText(row, match.getTeamName(), {251, 58}, {.size = 24, .color = clubNameColor(match.getTeamUid())}));
  row.add(make<Sprite>(formatted("hm_status%d.png", match.getMatchStatus())), 515, 58);
}

/*
 * Shows the league of the points match on three tabs: two tables of ranks and the schedule of the
 * rounds. setCheckBtnState stops all motion, empties both lists and asks for the data of the tab;
 * the answers fill lines_ for the tables or matches_ and shown_ for the schedule, from which the
 * lists draw their rows. If the user's club has an unseen change of rank, its table first appears
 * with the old place, and a copy of the row flies to the new one. A change of round slides the old
 * rows out and the new ones in. Both animations are chains of scheduled steps under a cover, which
 * stopAnimations can break off at any point.
 */
#include "Scenes/Matches/PointsMatch/IntegralMatchRankLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Matches/PointsMatch/IntegralLineupLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/scene/taps.h"

namespace {

// A flying row passes 768 / 96 = 8 rows a second.
constexpr float kRowHeight = 96, kFlight = 768;  // kFlight: points a second
constexpr int kMatchesARound = 8;
constexpr Color kDimArrow{158, 158, 158};

// Moves the widget to this height on the screen, whatever the positions of its parents are.
void liftTo(Widget& widget, float height) {
  // Measures at the anchor, because that is the point which setPosition moves. The difference on
  // the screen is added to the own position, so the parents must not be scaled or turned.
  const Vec now = widget.toWorld({widget.anchor().x * widget.width(), widget.anchor().y * widget.height()});
  widget.setPosition(widget.position() + Vec{0, height - now.y});
}

std::string serverLine(int channel, int sid) {
  constexpr int kAndroid = 1, kIos = 101;
  // Server 7 becomes "S7" on channel 1 and "A7" on channel 101; for other channels the label
  // stands alone.
  const std::string tag = channel == kAndroid ? formatted("S%d", sid) : channel == kIos ? formatted("A%d", sid) : "";
  return texts::integralMatch("qufu") + tag;
}

}  // namespace

bool IntegralMatchRankLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float top = area.getMidLayoutTop(), foot = area.getMidLayoutBottom(), bar = area.getOffsetBottom();
  add(make<ImageView>("integral_bg4.jpg"), size().middle(), -1);
  add(GmControl::createImageButton("btn_text_gz.png", {this, &IntegralMatchRankLayer::guizeBtnCallback}),
      Vec{560, bar + 32}, 2)
      ->setName("rules");
  add(GmControl::createTextButton("zrgl", {this, &IntegralMatchRankLayer::zhenRongBtnCallback}), Vec{320, bar + 32});
  addBackBar(*this);
  root_ = addLayout("integralRank.json", {width() / 2, top}, {0.5f, 1});
  root_->get("bg1")->setSize(610, top - foot - 120);
  for (int number = 1; number <= 3; ++number) {
    auto* box = root_->get<CheckBox>(formatted("CheckBox_%d", number));
    // setCheckBtnState compares these tags, 101 to 103, with the values of Tab, so the two must
    // agree.
    box->setTag(100 + number);
    box->onChange(this, &IntegralMatchRankLayer::selectedStateEvent);
  }
  table_ =
      add(make<MixedRowList>(Size{610, top - foot - 170}, MixedRowList::Fill(this, &IntegralMatchRankLayer::showLine)),
          15, foot + 30);
  table_->setName("table");
  // Needs table_, whose height sets that of the schedule.
  addSchedule();
  cover_ = add(make<TouchCover>());
  add(make<NewsClock>(Call<>(this, &IntegralMatchRankLayer::askForNews)));
  return true;
}

// The schedule's list ends above the arrows, so that they cover no match in a low window.
void IntegralMatchRankLayer::addSchedule() {
  constexpr float kArrows = 80;
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom();
  Widget* board = root_->get("bg2");
  const auto dress = [board](const char* name) {
    auto* arrow = board->get<Button>(name);
    arrow->load("abus_arrow1.png", "abus_arrow2.png", "abus_arrow1.png");
    return arrow;
  };
  dress("leftBtn")->onTap(this, &IntegralMatchRankLayer::previousRound);
  dress("rightBtn")->onTap(this, &IntegralMatchRankLayer::nextRound);
  for (const auto& [name, height] :
       {std::pair("leftBtn", 68), {"rightBtn", 68}, {"diSp", 40}, {"turnsLa", 63}, {"turnsLa2", 65}})
    liftTo(*board->get(name), foot + static_cast<float>(height));
  schedule_ = add(make<RowList>("integralFixture.json", RowList::Fill(this, &IntegralMatchRankLayer::showMatch)), 15,
                  foot + 30 + kArrows);
  schedule_->setName("schedule");
  // The list starts higher than the table by the height of the arrows and is shorter by the same
  // amount, so both end at the same upper edge.
  schedule_->setSize(610, table_->height() - kArrows);
  schedule_->setBounces(false);
  schedule_->onButton("view", this, &IntegralMatchRankLayer::viewMatchCallback);
}

void IntegralMatchRankLayer::onEnter() {
  SubLayer::onEnter();
  // A return from the lineup keeps the tab as it is; any other entry builds it anew.
  if (std::exchange(reloads_, true)) setCheckBtnState(tab_);
}

void IntegralMatchRankLayer::setCheckBtnState(Tab tab) {
  tab_ = tab;
  // Must come before lines_ and shown_ are cleared, because stopRows walks through shown_ to find
  // the rows that still move.
  stopAnimations();
  for (int number = 1; number <= 3; ++number) {
    auto* box = root_->get<CheckBox>(formatted("CheckBox_%d", number));
    box->setSelected(box->tag() == tab);
    box->setTouchable(box->tag() != tab);
  }
  root_->get("bg1")->setVisible(tab != Schedule);
  root_->get("title1")->setVisible(tab == Results);
  root_->get("title2")->setVisible(tab == Youths);
  root_->get("bg2")->setVisible(tab == Schedule);
  table_->setVisible(tab != Schedule);
  schedule_->setVisible(tab == Schedule);
  // The lists read lines_ and shown_ by index, so their number of rows goes to zero together with
  // the data.
  lines_.clear();
  table_->setRows(0, kRowHeight);
  // An empty shown_ also tells onGetSaichenRankListCb to start at the present round.
  shown_.clear();
  schedule_->setCount(0);
  model_.drop();                            // the open request may be for another tab
  const taps::CausedByTap byItself(false);  // the request counts as a question of the page, not as an order of the tap
  if (tab == Results)
    model_.ask(this, &IntegralMatchRankLayer::onGetZhanjiRankListCb, &IntegralMatchModel::getZhanJiList);
  else if (tab == Youths)
    model_.ask(this, &IntegralMatchRankLayer::onGetYouthRankListCb, &IntegralMatchModel::getYouthList);
  else
    requestSchedule();
}

void IntegralMatchRankLayer::stopAnimations() {
  unschedule(&IntegralMatchRankLayer::checkUpdateSaichenView);
  unschedule(&IntegralMatchRankLayer::moveListView);
  unschedule(&IntegralMatchRankLayer::moveRank);
  unschedule(&IntegralMatchRankLayer::playItemShowAni);
  unschedule(&IntegralMatchRankLayer::endSlide);
  stopRows();
  if (flying_) std::exchange(flying_, nullptr)->remove();
  // The lines may still stand in the old order here. That does no harm, since setCheckBtnState
  // clears them next.
  move_.reset();
  // Places count from 1, so 0 hides no row.
  hidden_ = 0;
  cover_->hide();
}

void IntegralMatchRankLayer::guizeBtnCallback() {
  CommonRulePop::show(tab_ == Results ? 121 : tab_ == Youths ? 122 : 120);
}

void IntegralMatchRankLayer::zhenRongBtnCallback() {
  // The lineup changes nothing here, so the next onEnter leaves the tab, its round and its scroll
  // position alone.
  reloads_ = false;
  LayerController::getInstance()->pushSubLayer(make<IntegralLineupLayer>());
}

// ---- the tables

// "table": the bit of this table in the status that says which changes of rank the user has seen.
template <class R>
static IntegralMatchRankLayer::Line lineOf(const R& row, int table, std::vector<int> numbers) {
  // The values follow the order of the fields in Line. Table 1 tests bit 1 and table 2 tests bit
  // 2, so a status of 2 means that only the change in the youth table was seen.
  return {row.getRanking(),  row.getLastRanking(), row.getTeamUid(),  row.getTeamName(),
          row.getChannel(),  row.getSid(),         row.getTeamClub(), (row.getActStatus() & table) != 0,
          std::move(numbers)};
}

// Passes seven numbers a line; fill chooses the positions of the columns by this count.
void IntegralMatchRankLayer::onGetZhanjiRankListCb(IntegralMatchModel& model) {
  std::vector<Line> lines;
  for (auto [place, row] : model.zhanjiDic)
    lines.push_back(lineOf(row, 1,
                           {row.getWinNum(), row.getPingNum(), row.getLoseNum(), row.getGoalNum(), row.getLoseBallNum(),
                            row.getClearWinNum(), row.getJifenNum()}));
  showLines(std::move(lines));
}

void IntegralMatchRankLayer::onGetYouthRankListCb(IntegralMatchModel& model) {
  std::vector<Line> lines;
  // Three numbers a line select the wider columns in fill.
  for (auto [place, row] : model.youthDic)
    lines.push_back(lineOf(row, 2, {row.getSingleRoundJifen(), row.getWinNum(), row.getJifenNum()}));
  showLines(std::move(lines));
}

// Finds the change of rank to animate for this club, or nothing. Both ranks must lie within the
// list: with 10 lines, a climb from place 14 is not shown, as there is no row to start from.
std::optional<IntegralMatchRankLayer::Move> IntegralMatchRankLayer::moveOf(const std::vector<Line>& lines,
                                                                           const std::string& uid) {
  const int last = static_cast<int>(lines.size());
  for (const Line& line : lines) {
    if (line.uid != uid) continue;
    const auto isPlace = [last](int rank) { return rank >= 1 && rank <= last; };
    const bool moved = line.rank != line.lastRank && isPlace(line.rank) && isPlace(line.lastRank);
    // The line must also stand at the index of its rank, because swapMoved and rankAnimate use the
    // ranks as indexes. Shared or missing ranks can break this, and then no move is shown.
    if (!line.seen && moved && &line == &lines[static_cast<size_t>(line.rank - 1)])
      return Move{line.lastRank, line.rank};
  }
  return {};
}

void IntegralMatchRankLayer::showLines(std::vector<Line> lines) {
  const std::string own = user().getUid();
  lines_ = std::move(lines);
  move_ = moveOf(lines_, own);
  if (move_) swapMoved();
  table_->setRows(lines_.size(), kRowHeight);
  table_->scrollTo(0);
  for (const Line& line : lines_)
    if (line.uid == own) table_->scrollTo(percentOf(move_ ? move_->to : line.rank));
  // Without a move the table is complete. Otherwise the animation waits for the callback of the
  // pop.
  if (!move_) return;
  CsCommonPop::tell("", texts::integralMatch(move_->from < move_->to ? "rankTip2" : "rankTip1"),
                    {this, &IntegralMatchRankLayer::rankAnimate});
}

// Switches between the order that the user knows and the present one.
void IntegralMatchRankLayer::swapMoved() {
  // moveOf has checked that both ranks are valid indexes. A second call undoes the first:
  // showLines makes the old order, moveEndCallback the present one.
  std::swap(lines_[static_cast<size_t>(move_->from - 1)], lines_[static_cast<size_t>(move_->to - 1)]);
}

void IntegralMatchRankLayer::showLine(Widget& row, size_t index) {
  const Line& line = lines_[index];
  const int place = static_cast<int>(index) + 1;
  // The hidden place stays an empty row, the gap that the flying row leaves. While a move is
  // pending, the two swapped lines show their place instead of their rank: a club now third but
  // still drawn fifth shows 5.
  if (place != hidden_) fill(row, line, move_ && (place == move_->from || place == move_->to) ? place : line.rank);
}

void IntegralMatchRankLayer::fill(Widget& row, const Line& line, int rank) const {
  constexpr int kMedals = 3;
  constexpr float kSeven[] = {265, 315, 365, 415, 465, 515, 565}, kThree[] = {315, 460, 560};
  Widget& content = *row.add(loadLayout("integralRankRow.json"));
  content.get<ImageView>("ground")->load(line.uid == user().getUid() ? "integral_myItem.png"
                                                                     : "integral_otherItem.png");
  const bool medal = rank >= 1 && rank <= kMedals;
  if (medal) content.get<ImageView>("medal")->load(formatted("Integral_rank%d.png", rank));
  content.get("rank")->setVisible(!medal);
  content.get<PictureTextView>("rank")->setText(rank);
  auto* club = content.get<ImageView>("club");
  club->load(AuditUtil::getInstance()->getClubIcon(line.club));
  // Brings each club picture to a width of 45, so one of 90 gets the scale 0.5. A picture without
  // a width is left alone to avoid a division by zero.
  if (club->width() > 0) club->setScale(45 / club->width());
  putName(*content.get<TextView>("name"), line.name);
  content.get<TextView>("server")->setText(serverLine(line.channel, line.sid));
  // Lines with three numbers use the wide columns, others the seven narrow ones, so a line may
  // have seven numbers at most.
  const float* x = line.numbers.size() == std::size(kThree) ? kThree : kSeven;
  for (const int number : line.numbers)
    addText<TextView>(content, std::to_string(number), {*x++, kRowHeight / 2}, {.anchor = 0.5f});
}

float IntegralMatchRankLayer::percentOf(int rank) const {
  // The first rank is at 0 percent and the last at 100: with 11 lines, rank 3 is at 20. Fewer than
  // two lines would divide by zero and need no scrolling.
  return lines_.size() < 2 ? 0 : 100 / static_cast<float>(lines_.size() - 1) * static_cast<float>(rank - 1);
}

// Returns the lower edge of the row in the coordinates of this layer. The result depends on how
// far the table is scrolled, so it has to be read again after each scroll.
float IntegralMatchRankLayer::heightOf(int rank) const {
  const Widget& inner = *table_->inner();
  return toOwn(inner.toWorld({0, inner.height() - static_cast<float>(rank) * kRowHeight})).y;
}

void IntegralMatchRankLayer::rankAnimate() {
  // The move may have been dropped by stopAnimations before the pop calls back, and a second row
  // must not start while one is flying.
  if (!move_ || flying_) return;
  cover_->show();
  table_->scrollTo(percentOf(move_->from));
  hidden_ = move_->from;
  // Draws the rows again, now with the gap at the old place.
  table_->refresh();
  const auto row = make<Panel>(610.0f, kRowHeight);
  row->setName("flying row");
  // The club's line still stands at its old index, but the flying row already shows the new rank.
  fill(*row, lines_[static_cast<size_t>(move_->from - 1)], move_->to);
  // Anchored at its lower edge, because that is what heightOf returns.
  row->setAnchor(0.5f, 0);
  row->setScale(1.1f);
  flying_ = add(row, Vec{320, heightOf(move_->from)}, 3);
  scheduleOnce(&IntegralMatchRankLayer::moveListView, 0.1f);
}

void IntegralMatchRankLayer::moveListView() {
  // The table scrolls by 48 points for each rank, in time if not in distance: ten ranks take 480 /
  // 768 = 0.625 seconds. The flying row belongs to the layer, so it stays in place on the screen
  // meanwhile.
  const float seconds = static_cast<float>(std::abs(move_->to - move_->from)) * 48 / kFlight;
  table_->scrollTo(percentOf(move_->to), seconds, false);
  scheduleOnce(&IntegralMatchRankLayer::moveRank, seconds);
}

// Moves the flying row first to the neighbour of its new rank, then to that rank while the other rows make room.
void IntegralMatchRankLayer::moveRank() {
  // The table has come to rest at the new rank, so these heights hold until the end of the flight.
  const float now = flying_->position().y, end = heightOf(move_->to);
  // The neighbour lies on the side from which the row comes: 5 for a climb from 9 to 4, but 8 for
  // a fall from 4 to 9.
  const float neighbour = heightOf(move_->to > move_->from ? move_->to - 1 : move_->to + 1);
  flying_->run(act::sequence({act::moveTo(std::abs(neighbour - now) / kFlight, {320, neighbour}),
                              act::call(this, &IntegralMatchRankLayer::showSomeItem),
                              act::moveTo(std::abs(end - neighbour) / kFlight, {320, end}), act::delay(0.1f),
                              act::call(this, &IntegralMatchRankLayer::moveEndCallback)}));
}

void IntegralMatchRankLayer::showSomeItem() {
  const bool dropped = move_->to > move_->from;
  // After a fall from 4 to 9, rows 5 to 9 move up by one; after a climb from 9 to 4, rows 4 to 8
  // move down. This closes the gap at the old place and opens one at the new.
  const int first = dropped ? move_->from + 1 : move_->to, last = dropped ? move_->to : move_->from - 1;
  for (int rank = first; rank <= last; ++rank)
    if (Node* row = table_->inner()->find(formatted("row %d", rank)))  // only visible rows exist
      row->run(act::moveBy(kRowHeight / kFlight, {0, dropped ? kRowHeight : -kRowHeight}));
}

void IntegralMatchRankLayer::moveEndCallback() {
  // Needs move_, so it comes before the reset. The refresh then draws the present order without a
  // gap, and only after it is the flying row taken away.
  swapMoved();
  move_.reset();
  hidden_ = 0;
  table_->refresh();
  std::exchange(flying_, nullptr)->remove();
  cover_->hide();
}

// ---- the schedule

void IntegralMatchRankLayer::requestSchedule() {
  model_.ask(this, &IntegralMatchRankLayer::onGetSaichenRankListCb, &IntegralMatchModel::getSaiChenList);
}

void IntegralMatchRankLayer::askForNews() {
  // The tables are not asked for again, so news cannot disturb the animation of a rank.
  if (tab_ == Schedule) requestSchedule();
}

void IntegralMatchRankLayer::onGetSaichenRankListCb(IntegralMatchModel& model) {
  constexpr int kEvening = 20;
  matches_ = model.saiChenDic;
  // Rounds up: 17 matches make 3 rounds, no matches 0.
  lastRound_ = (matches_.count() + kMatchesARound - 1) / kMatchesARound;
  if (shown_.empty()) round_ = model.getCurRound();  // the round that the user is looking at stays
  markPlayed(matches_);
  // shown_ points into matches_, which was just replaced, so it has to be rebuilt before a row is
  // drawn again.
  showRound();
  TimeVo now;
  Util::getTime(serverNow(), now);
  // From hour 21 of the server's time on, the marks are checked once a second until stopAnimations
  // ends it.
  if (now.getHour() > kEvening) schedule(&IntegralMatchRankLayer::checkUpdateSaichenView, 1);
}

void IntegralMatchRankLayer::showRound() {
  shown_.clear();
  for (auto [place, match] : matches_)
    if (match.getMatchRound() == round_) shown_.push_back(&match);
  schedule_->setCount(shown_.size());
  for (const char* label : {"turnsLa", "turnsLa2"})
    root_->get<TextView>(label)->setText(texts::integralMatch("lunci", round_));
  const bool first = round_ <= 1, last = !first && round_ >= lastRound_;
  for (const auto& [name, ends] : {std::pair("leftBtn", first), {"rightBtn", last}}) {
    root_->get(name)->setColor(ends ? kDimArrow : colors::white);
    root_->get(name)->setTouchable(!ends);
  }
}

void IntegralMatchRankLayer::checkUpdateSaichenView() {
  // Rows are drawn again only when a mark has changed, not every second.
  if (markPlayed(matches_)) schedule_->refresh();
}

void IntegralMatchRankLayer::showMatch(Widget& row, size_t index) { showIntegralFixture(row, *shown_[index], 16); }

void IntegralMatchRankLayer::viewMatchCallback(size_t index) {
  viewer_.open(this, *shown_[index], {this, &IntegralMatchRankLayer::viewMatchCb});
}

void IntegralMatchRankLayer::arrowBtnCallback(int direction) {
  direction_ = direction;
  // The upper limit is at least 1, since clamp needs a valid range even when there are no matches.
  round_ = std::clamp(round_ + direction, 1, std::max(lastRound_, 1));
  cover_->show();
  // The old rows slide out first. shown_ still holds the old round until playItemShowAni runs,
  // although round_ is already the new one.
  scheduleOnce(&IntegralMatchRankLayer::playItemShowAni, slideRows(0));
}

void IntegralMatchRankLayer::stopRows() {
  // Must run while shown_ still belongs to the rows on the screen. Places without a row give null
  // and are skipped.
  for (size_t index = 0; index < shown_.size(); ++index)
    if (Widget* row = schedule_->row(index)) row->stopActions();
  schedule_->refresh();
}

void IntegralMatchRankLayer::playItemShowAni() {
  // Stops the rows of the old round before showRound replaces shown_.
  stopRows();
  showRound();
  schedule_->scrollToTop();
  // The new rows start 700 points to the right for the next round, to the left for the previous
  // one, and slide to their usual position.
  scheduleOnce(&IntegralMatchRankLayer::endSlide, slideRows(700 * static_cast<float>(direction_)));
}

// Slides the rows sideways, one after the other. "from": distance of their start from their usual position. Returns the
// duration.
float IntegralMatchRankLayer::slideRows(float from) {
  // Each row starts 0.08 seconds after the one before and moves for 0.06. For three rows the last
  // one stops at 0.22, within the returned 0.24, so the next step cuts none short. Without rows
  // the result is 0.
  float delay = 0;
  schedule_->inner();  // lays out the rows
  for (size_t index = 0; index < shown_.size(); ++index) {
    Widget* row = schedule_->row(index);
    // Missing rows add no delay, so the duration counts only those that move.
    if (!row) continue;
    row->setX(row->position().x + from);
    row->run(act::sequence({act::delay(delay), act::moveBy(0.06f, {-700 * static_cast<float>(direction_), 0})}));
    delay += 0.08f;
  }
  return delay;
}

void IntegralMatchRankLayer::endSlide() {
  // Ends the actions and draws the rows again before the cover lets taps through.
  stopRows();
  cover_->hide();
}

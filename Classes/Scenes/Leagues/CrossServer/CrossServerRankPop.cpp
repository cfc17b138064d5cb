/*
 * Shows the ranking of one season and pages between seasons by arrow or swipe. Paging first puts
 * the wanted season into requestedSeason_ and then loads it; shown_, the arrows and the numeral
 * follow only when the response succeeds. While a slide or a request is running, isPaging() holds
 * back further paging, so two changes of season never overlap.
 */
#include "Scenes/Leagues/CrossServer/CrossServerRankPop.h"

#include <cmath>

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"
#include "engine/scene/actions.h"

namespace {

constexpr Size kSeasonList{400, 500};
constexpr Vec kSeasonListPlace{-200, -309.5f};
constexpr float kSeasonRow = 44, kSlideSeconds = 0.1f;

}  // namespace

bool CrossServerRankPop::init() {
  constexpr const char* kBoard = "kf_wzb_bkg.png";
  if (!setUp({.board = kBoard, .closesOutside = true})) return false;
  auto* middle = addWidgets(*board())->add(make<Widget>(), board()->size().middle());
  middle->add(make<ImageView>("kf_title.png"), 0, 319);
  numeral_ = middle->add(make<PictureTextView>("", "kf_wzb_num.png", 31, 30, '0'), 0, 228);
  numeral_->setName("season");
  list_ = middle->add(make<MixedRowList>(kSeasonList, MixedRowList::Fill(this, &CrossServerRankPop::showRow)),
                      kSeasonListPlace);
  list_->setName("ranking");
  list_->setBounces(false);
  list_->onTouch(this, &CrossServerRankPop::listViewTouchCallback2);
  earlier_ = addArrow(*middle, -1);
  later_ = addArrow(*middle, 1);
  return true;
}

// The picture is mirrored for the earlier season. Both arrows start hidden, because only a
// successful response decides which neighbouring seasons can be reached.
ImageView* CrossServerRankPop::addArrow(Widget& board, int direction) {
  auto* arrow = board.add(make<ImageView>("kf_arrow.png"), Vec{230.0f * static_cast<float>(direction), -20});
  arrow->setName(direction < 0 ? "earlier" : "later");
  arrow->setFlip(direction < 0, false);
  arrow->setVisible(false);
  arrow->onTap(this, &CrossServerRankPop::arrwoTouchCallback);
  return arrow;
}

void CrossServerRankPop::onEnter() {
  Pop::onEnter();
  requestRankList();
}

// This is also the last step of the sequence in slideTo(). The slide is over here, so from now on
// isPaging() rests on the pending request alone.
void CrossServerRankPop::requestRankList() {
  sliding_ = false;
  model_.send(this, &CrossServerRankPop::onRankListCb, &CrossServerModel::getRankList, requestedSeason_);
}

// After a failure, the rows of the present season are shown again.
void CrossServerRankPop::onRankListCb(CrossServerModel& model) {
  if (!CommonTip::showFailure(model)) {
    // The exchange makes the requested season the shown one and yields the old one. A reload of
    // the same season, as on entering, therefore keeps the scroll position.
    if (std::exchange(shown_, requestedSeason_) != requestedSeason_) list_->scrollToTop();
    clubs_ = model.serverRankDic;
    earlier_->setVisible(hasSeason(shown_ - 1));
    later_->setVisible(hasSeason(shown_ + 1));
    numeral_->setText(numeral(shown_));
  }
  // After a success both are equal already. After a failure this drops the wanted season, so the
  // next request from onEnter() asks for the one still shown.
  requestedSeason_ = shown_;
  list_->setRows(clubs_.count(), kSeasonRow);
}

// Season 12 gives ";:2<", 20 gives ";2:<", 105 gives ";1=05<" and 112 gives ";1=1:2<". The digit
// before ten is left out only for 10 to 19, and the zero is written only between hundreds and
// units.
std::string CrossServerRankPop::numeral(int season) {
  const int hundreds = season / 100, tens = season % 100 / 10, units = season % 10;
  std::string signs = ";";
  if (hundreds) signs += formatted("%d=", hundreds);
  if (tens) signs += tens == 1 && !hundreds ? ":" : formatted("%d:", tens);
  if (units) signs += formatted(hundreds && !tens ? "0%d" : "%d", units);
  return signs + "<";
}

void CrossServerRankPop::showRow(Widget& row, size_t index) {
  const CrossServerRankVo& club = *clubs_.at(index);
  row.add(make<TextView>(club.getServerName()), 81, kSeasonRow / 2);
  keepClear(row.add(make<TextView>(nameWithServerId(club.getTeamName(), club.getServerId())), 299, kSeasonRow / 2));
}

void CrossServerRankPop::arrwoTouchCallback(Widget* arrow) {
  if (isPaging()) return;
  requestedSeason_ = arrow == earlier_ ? shown_ - 1 : shown_ + 1;
  requestRankList();
}

void CrossServerRankPop::listViewTouchCallback2(Widget*, TouchEvent event) {
  constexpr float kLeastWay = 150, kLeastSpeed = 0.1f;  // points; points per millisecond
  if (event == TouchEvent::Began) swipeBegan_ = Util::getSystemCurrentTime();
  // During a slide the list belongs to the running actions, so neither a drag nor a release may
  // move it.
  if (event == TouchEvent::Began || sliding_) return;
  const float deltaX = list_->touchNow().x - list_->touchStart().x;
  const int towards = deltaX > 0 ? shown_ - 1 : shown_ + 1;
  const bool pages = hasSeason(towards) && !isPaging();
  if (event == TouchEvent::Moved) {
    if (pages) list_->setX(kSeasonListPlace.x + deltaX);
    return;
  }
  // A swipe of up to 1500 ms must cover 150 points; a slower one needs 0.1 points for each
  // millisecond, so 2000 ms ask for 200.
  const auto time = static_cast<float>(Util::getSystemCurrentTime() - swipeBegan_);
  if (pages && std::abs(deltaX) >= std::max(kLeastWay, kLeastSpeed * time)) return slideTo(towards);
  list_->run(act::sequence({act::delay(kSlideSeconds), act::moveTo(kSlideSeconds, kSeasonListPlace)}));
}

// The list moves out by its own width of 400, to the right for an earlier season and to the left
// for a later one. It is emptied there and comes back without rows, and only then is the request
// sent. Stopping the actions first ends a return that a shorter swipe may have left running.
void CrossServerRankPop::slideTo(int season) {
  const bool back = season < shown_;
  const float seconds = back ? kSlideSeconds : 0.01f;
  requestedSeason_ = season;
  sliding_ = true;
  list_->stopActions();
  list_->run(
      act::sequence({act::delay(kSlideSeconds),
                     act::moveTo(seconds, kSeasonListPlace + Vec{back ? kSeasonList.width : -kSeasonList.width, 0}),
                     act::call(this, &CrossServerRankPop::removeItems), act::moveTo(seconds, kSeasonListPlace),
                     act::call(this, &CrossServerRankPop::requestRankList)}));
}

void CrossServerRankPop::removeItems() { list_->setRows(0, kSeasonRow); }

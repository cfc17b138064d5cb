/*
 * Shows club news in a ticker beside a sign, both of which open the full news page. The first
 * entry asks for the news and later entries reuse the answer; either way startShowInfos() restarts
 * the ticker, a three-second timer for the next line and, if the head news is marked as new, the
 * blinking. Both timers last until the node exits, so every entry has to start them again.
 */
#include "Scenes/Grounds/Stadium/NewsCenter.h"

#include "Base/ConfigInfo.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Grounds/Stadium/NewsCenterLayer.h"
#include "Util/Helpers/RichStringParser.h"

namespace {

constexpr Size kNewsWindow{470, 76};
constexpr const char *kSignDark = "nc_enter_bkg1.png", *kSignLit = "nc_enter_bkg2.png";
// The largest size_t cannot be the index of a listed news, so it can stand for the head news in
// showNews().
constexpr size_t kHeadNews = static_cast<size_t>(-1);
constexpr int kHeadEvery = 4;

}  // namespace

bool NewsCenter::init() {
  sign_ = add(make<ImageView>(kSignDark), Vec{-4, 6}, 1);
  sign_->setAnchor(0, 0.5f);
  sign_->setName("news");
  sign_->onTap(this, &NewsCenter::openNews);
  ticker_ =
      add(make<Ticker>(kNewsWindow, TickerKind(), Ticker::Fill(this, &NewsCenter::showNews)), sign_->width() - 10, -28);
  ticker_->setBackground("nc_center_list_bkg.png");
  ticker_->setName("news ticker");
  ticker_->onTap(this, &NewsCenter::openNews);
  arrow_ = add(make<ImageView>(), 0, 10);
  arrow_->setAnchor(0, 0.5f);
  arrow_->setName("news arrow");
  arrow_->onTap(this, &NewsCenter::toggle);
  setNewsInfoShow(ConfigInfo::getInstance()->getNewsCenterShowStatus() > 0);
  return true;
}

void NewsCenter::onEnter() {
  Widget::onEnter();
  if (news_)
    startShowInfos();
  else
    model_.ask(this, &NewsCenter::onNewsListCb, &NewsCenterModel::getStadiumNewsList);
}

void NewsCenter::onNewsListCb(NewsCenterModel& model) {
  news_ = Ref<NewsCenterModel>(&model);
  // The answer may come after the node has left the stage; the news is then kept, and the next
  // onEnter() starts the ticker.
  if (isOnStage()) startShowInfos();
}

void NewsCenter::startShowInfos() {
  ticker_->setCount(0);
  cursor_ = 0;
  addInfoToList();
  // Without listed news the head news is rolled in once and no timer is needed.
  if (!news_->newsDic.empty()) scheduleUntilExit(3, &NewsCenter::updateInfoList);
  isLit_ = false;
  sign_->load(kSignDark);
  if (news_->getHeadStatus() == 1) scheduleUntilExit(0.5f, &NewsCenter::blink);
}

// Shows the next news. When it is time for the head news, one of the others is skipped.
void NewsCenter::updateInfoList() {
  addInfoToList();
  ++cursor_;
  ++shown_;
}

void NewsCenter::addInfoToList() {
  // With ten news, the timer's calls after the first entry show 0, 1, 2, 3, head, 5, 6, 7, head,
  // 9. shown_ is not reset on entry, so this rhythm carries on across visits.
  if (news_->newsDic.empty() || (shown_ > 0 && shown_ % kHeadEvery == 0)) return ticker_->rollIn(kHeadNews);
  // The cursor also advances on a head turn, so it can be more than one past the end.
  if (cursor_ >= static_cast<size_t>(news_->newsDic.count())) cursor_ = 0;
  ticker_->rollIn(cursor_);
}

void NewsCenter::showNews(Widget& line, size_t index) {
  const NewsInfoVo& news = index == kHeadNews ? news_->headNews : *news_->newsDic.at(static_cast<long long>(index));
  auto* text = line.add(RichStringParser::parseRichString(news.getDesc(), {458, 70}, false, false), 5, 67);
  text->setAnchor(0, 1);
  line.add(make<ImageView>("nc_chakan.png"), 458, 3)->setAnchor(1, 0);
}

void NewsCenter::blink() {
  isLit_ = !isLit_;
  sign_->load(isLit_ ? kSignLit : kSignDark);
}

void NewsCenter::toggle() {
  setNewsInfoShow(!ticker_->isVisible());
  ConfigInfo::getInstance()->setNewsCenterShowStatus(ticker_->isVisible());
}

void NewsCenter::setNewsInfoShow(bool open) {
  ticker_->setVisible(open);
  arrow_->load(open ? "nc_arrow2.png" : "nc_arrow1.png");
  arrow_->setX(sign_->width() + (open ? kNewsWindow.width - 8 : -10));
}

void NewsCenter::openNews() {
  // With the status cleared, the next startShowInfos() leaves the sign dark. news_ is null if the
  // tap comes before the first answer.
  if (news_) news_->setHeadStatus(0);
  LayerController::getInstance()->pushSubLayer(make<NewsCenterLayer>());
}

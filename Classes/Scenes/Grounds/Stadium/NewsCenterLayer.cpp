/*
 * Shows the head news as a picture with a line of text below it and the other news as rows, and
 * lets the player like them. Each entry asks for the list; the first answer also builds the
 * widgets, and each answer fills them. A like goes out as a second kind of request, whose answer
 * is written into the kept list, so the page changes without loading the list again.
 */
#include "Scenes/Grounds/Stadium/NewsCenterLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/RichStringParser.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kNewsTextTag = 100;
constexpr float kHeadLineY = -117.5f;

// Fills the like button and its count for the head news as well as for a row, so both holders need
// children named praiseBt and praiseLabel. Ids 1 to 999 show neither: 500 hides them, while 0 and
// 1000 show them. A news already liked keeps its button, but disabled.
void showLikes(Widget& holder, const NewsInfoVo& news) {
  constexpr int kFirstLikeable = 1000;
  const bool likeable = news.getId() < 1 || news.getId() >= kFirstLikeable;
  Widget* button = holder.get("praiseBt");
  button->setVisible(likeable);
  button->setEnabled(likeable && news.getLikeStatus() == 0);
  auto* count = holder.get<TextView>("praiseLabel");
  count->setVisible(likeable);
  count->setText(news.getLikeCount());
}

}  // namespace

bool NewsCenterLayer::init() {
  add(make<Sprite>("nc_bkg1.png"), size().middle(), -1);
  addBackBar(*this, 1);
  add(make<Sprite>("pc_mask.png"), Vec{320, bottom() + 15}, 99);
  remain_ = add(make<Label>(), Vec{10, bottom() + 15}, 100);
  remain_->setAnchor(0, 0.5f);
  remain_->setName("likes left");
  return true;
}

void NewsCenterLayer::onEnter() {
  SubLayer::onEnter();
  model_.ask(this, &NewsCenterLayer::onNewsListCb, &NewsCenterModel::getNewsCenterList);
}

void NewsCenterLayer::onNewsListCb(NewsCenterModel& model) {
  news_ = Ref<NewsCenterModel>(&model);
  // Later entries get here again with the widgets already built; they are only refilled.
  if (!head_) createMainLayer();
  updateHeadInfo();
  rows_->setCount(news_->newsDic.count());
  showRemainCount(model.getLikeCount());
}

void NewsCenterLayer::createMainLayer() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  head_ = add(make<ImageView>("news100.jpg"));
  head_->setName("head news");
  head_->setPosition(width() / 2, layout.getMidLayoutTop() - head_->height() / 2);
  head_->add(make<ImageView>("nc_bkg4.png"), 0, kHeadLineY);
  Button* button = head_->add(make<Button>("nc_zan_1t.png", "nc_zan_2t.png", "nc_zan_3t.png"), 245, -68);
  button->setName("praiseBt");
  button->onTap(this, &NewsCenterLayer::likeHead);
  TextView* count = head_->add(make<TextView>(), 263, -64);
  count->setName("praiseLabel");
  count->setAnchor(0, 0.5f);

  rows_ = add(make<RowList>("newsRow.json", RowList::Fill(this, &NewsCenterLayer::showRow)), 0,
              layout.getMidLayoutBottom() + 28);
  rows_->setSize(width(), layout.getMidLayoutSize().height - 298);
  rows_->setName("news list");
  rows_->setBounces(false);
  rows_->onButton("praiseBt", this, &NewsCenterLayer::likeRow);
}

void NewsCenterLayer::updateHeadInfo() {
  constexpr float kWindow = 640, kPointsPerSecond = 80;
  constexpr Vec kStart{-kWindow / 2, kHeadLineY};
  const NewsInfoVo& news = news_->headNews;
  head_->load(GmControl::getImageNameOrDefault(formatted("news%d.jpg", news.getIcon()), "news100.jpg"));
  showLikes(*head_, news);

  // This runs for each answer with the list and after a like of the head news, so the old line
  // must go before a new one is added.
  head_->removeByTag(kNewsTextTag);
  RichTextView* line =
      head_->add(RichStringParser::parseRichString(news.getDesc(), {}, false, true), kStart, 0, kNewsTextTag);
  line->setAnchor(0, 0.5f);
  line->setName("head line");
  // A line wider than the window moves left until its end is visible, waits a second and jumps
  // back to the start. A width of 800 leaves 160 beyond the window, which takes 2 seconds at 80
  // points per second.
  if (const float beyond = line->widestRow() - kWindow; beyond > 0)
    line->run(act::forEver(act::sequence(
        {act::delay(1), act::moveBy(beyond / kPointsPerSecond, {-beyond, 0}), act::delay(1), act::place(kStart)})));
}

void NewsCenterLayer::showRow(Widget& row, size_t index) {
  constexpr Size kBox{353, 73};
  const NewsInfoVo& news = *news_->newsDic.at(static_cast<long long>(index));
  Widget& plate = *row.get("plate");
  plate.get<ImageView>("headImg")->load(
      GmControl::getImageNameOrDefault(formatted("news%d.png", news.getIcon()), "news99.png"));
  showLikes(plate, news);
  // A row that is filled again would otherwise keep its old text under the new one. The new text
  // hangs from the top left corner of a box centred on (127, 26), which is (-49.5, 62.5).
  plate.removeByTag(kNewsTextTag);
  plate
      .add(RichStringParser::parseRichString(news.getDesc(), kBox, false, false),
           Vec{127 - kBox.width / 2, 26 + kBox.height / 2}, 0, kNewsTextTag)
      ->setAnchor(0, 1);
}

void NewsCenterLayer::showRemainCount(int count) { remain_->setText(texts::stadium("newscount", count)); }

void NewsCenterLayer::likeRow(size_t index) {
  const NewsInfoVo* news = news_->newsDic.at(static_cast<long long>(index));
  // Only ids above 0 are sent from the list.
  if (news && news->getId() > 0) like(news->getId());
}

void NewsCenterLayer::like(int id) {
  model_.ask(this, &NewsCenterLayer::onNewsPraiseCb, &NewsCenterModel::praiseNewsInfo, id);
}

// This answer brings the id of the liked news, its new count, the likes left and the reward. The
// news itself is changed in news_, which still holds the answer with the list, because
// updateHeadInfo() and showRow() read from there.
void NewsCenterLayer::onNewsPraiseCb(NewsCenterModel& model) {
  showRemainCount(model.getRemainCount());
  const auto mark = [&](NewsInfoVo& news) {
    if (news.getId() != model.getPraseId()) return false;
    news.setLikeCount(model.getPraseLikeCount());
    news.setLikeStatus(1);
    return true;
  };
  // mark() returns true only when the ids match. The rows are searched and redrawn only if the
  // head news was not the one.
  if (mark(news_->headNews)) {
    updateHeadInfo();
  } else {
    for (auto [index, news] : news_->newsDic) mark(news);
    rows_->refresh();
  }
  PropertyPop::showProperty(texts::popup("duihuan"), model.awardDic);
  gainGoods(model.awardDic);
  // StadiumSceneModify observes this and answers with keepOnReturn().
  notifications::post(StadiumSceneModify::kMoneyChanged);
}

/*
 * Shows the next opponent of a run, lets the user choose a buff, and plays the match. The start
 * button opens ReviewStartPop, which hands the chosen buff, or null, to startMatch(). When the
 * match is done, matchCb() closes the screen and posts the outcome as notifications, by which the
 * map below updates itself. The price of the buff stays in price_ in between, since it is
 * subtracted only after the match.
 */
#include "Scenes/Matches/Review/ReviewStartLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Review/SweepAwardPop.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "engine/base/clock.h"

namespace {

namespace startPanel {
constexpr const char* kFile = "StartPanel.json";
// The tags from FirstAddition up to the one before Club, 1001 to 1010, belong to the percentages.
enum { FirstAddition = 1001, Club = 1011, Description = 1012, Title = 1013 };
}  // namespace startPanel

// Tags in "StartPop.json".
namespace buffPop {
enum { FirstSlot = 1001, NoBuff = 1004 };
enum { Name = 1, Value, Price, Description, OtherName, OtherValue };  // in a slot
}  // namespace buffPop

constexpr int kTradeOffBuff = 10;  // type of the buff that lowers one value and raises another

// Adds the review's own parts to the result screen. The award table appears only if getFall() is
// 1, the same case in which matchCb() does not post a pass.
void showReview(NewMatchResultScene& result, const MatchGains& gains) {
  result.addStars();
  if (gains.review.getIsFirst() == 1) CommonTip::show(texts::stars("lr_open_sweep_tip"));
  if (gains.review.getFall() == 1)
    result.panel().add(loadReviewAward(gains.review), 320, result.panel().height() / 2 + 30);
}

}  // namespace

// driveId is the type of the chosen buff, or 0 for a match without one.
bool startLegnedReviewMatch(Node* screen, int driveId, Call<LegendReviewPveModel&> done) {
  return MatchCommon::start(
      {.player = MatchKind::Native, .away = {{{names::Log}, names::kClub[1], names::kClub[2]}}, .result = showReview},
      {screen, done}, &LegendReviewPveModel::match, driveId);
}

bool ReviewStartLayer::init() {
  add(make<Sprite>("legendreview_bg2.jpg"), size().middle(), -2);
  addBackBar(*this);
  updateStartPanel(*addLayout(startPanel::kFile, size().middle() + Vec{0, 15}));
  add(make<RioGoldItem>("lr_star1.png"), 20, bottom() + 15)->setNum(detail_->getStarNum());
  add(GmControl::createUIButton("kaishi"), 320, bottom() - 48)->onTap(this, &ReviewStartLayer::startBtnCallback);
  return true;
}

void ReviewStartLayer::onEnter() {
  SubLayer::onEnter();
  if (loadedState_.isOld()) request_.send(this, &ReviewStartLayer::detailCb, &LegendReviewModel::sectionDetail);
}

// Closes the screen if the match was played but its response was lost.
void ReviewStartLayer::detailCb(LegendReviewModel& model) {
  // Compares with the node this screen was opened for, so a run that is already further on closes
  // it.
  if (model.hasRunMovedOnFrom(detail_->getUserIn())) return LayerController::getInstance()->popSubLayer();
  if (model.getCode() == code::kSuccess) loadedState_.note();
}

void ReviewStartLayer::updateStartPanel(Widget& panel) {
  using namespace startPanel;
  LRNodeInfo row;
  LegendReviewData::getInstance()->getLRNodeData(detail_->getUserIn(), row);
  if (row.getState() != 1) return;
  panel.get<ImageView>(Club)->load(formatted("lr_club%d.jpg", row.getImage()));
  panel.get<TextView>(Description)->setText(row.getDesc());
  panel.get<ImageView>(Title)->load(formatted("lr_sec_title%d.png", row.getNodeId()));
  int tag = FirstAddition;
  for (const int percent : detail_->additionList) {
    // An eleventh percentage would reach tag 1011, which is the club's picture.
    if (tag == Club) break;
    // The tag moves on even if no text is found there, so that the later percentages keep their
    // places.
    if (auto* line = as<TextView>(panel.widgetByTag(tag++)))
      line->setText(formatted(percent < 0 ? "%d%%" : "+%d%%", percent));
  }
  playLayoutAnimation(kFile, panel, formatted("startAnim%d", randomNumber(3) + 1));
}

void ReviewStartLayer::startBtnCallback() {
  Pop::show<ReviewStartPop>(detail_->driveList, detail_->getStarNum(),
                            ReviewStartPop::Chosen(this, &ReviewStartLayer::startMatch));
}

void ReviewStartLayer::startMatch(const LRNodeBuffInfo* buff) {
  // Must be set on each start: without a buff it goes back to 0, and matchCb() then subtracts
  // nothing.
  price_ = buff ? buff->getNeedStar() : 0;
  startLegnedReviewMatch(this, buff ? buff->getType() : 0, {this, &ReviewStartLayer::matchCb});
}

// The order counts: the price is taken off before the stars won are added. After popSubLayer()
// only the match is used and no member of this screen. If getFall() is 1, "LegendReviewPass" is
// not posted, so the map does not mark the node as passed.
void ReviewStartLayer::matchCb(LegendReviewPveModel& match) {
  notifications::post("RefreshStarNum", -price_);
  LayerController::getInstance()->popSubLayer();
  if (match.gains.review.getFall() == 1)
    notifications::post("LegendReviewMain");
  else
    notifications::post("LegendReviewPass", match.gains.stars);
}

// ---- the buffs

ReviewStartPop::ReviewStartPop(const std::vector<int>& buffIds, int stars, const Chosen& chosen)
    : stars_(stars), chosen_(chosen) {
  setUp({.board = ""});
  Widget* root = addLayout("StartPop.json");
  // This widget gets no user object here, so startBtnCallback() finds no buff and the match starts
  // without one.
  root->get(buffPop::NoBuff)->onTap(this, &ReviewStartPop::startBtnCallback);
  int tag = buffPop::FirstSlot;
  // The slots have the tags 1001 to 1003. A fourth id would reach 1004, the choice without a buff,
  // and is left out.
  for (const int id : buffIds)
    if (tag < buffPop::NoBuff) addBuff(*root->get(tag++), id);
}

void ReviewStartPop::addBuff(Widget& slot, int id) {
  using namespace buffPop;
  const auto buff = make<LRNodeBuffInfo>();
  LegendReviewData::getInstance()->getLRNodeBuffData(id, *buff);
  // An id without data leaves its slot unfilled and without a tap handler, but still uses it up.
  if (buff->getId() == 0) return;
  slot.setUserObject(buff);
  slot.onTap(this, &ReviewStartPop::startBtnCallback);
  // A trade-off shows two values in place of the description, both from the same number: an
  // advance of 20 gives "-20%" and "+20%".
  const bool tradesOff = buff->getType() == kTradeOffBuff;
  slot.get<TextView>(Name)->setText(texts::stars(formatted("lr_buff%d", buff->getType())));
  slot.get<TextView>(Value)->setText(formatted(tradesOff ? "-%d%%" : "+%d%%", buff->getAdvance()));
  slot.get<TextView>(Price)->setText(formatted("x%d", buff->getNeedStar()));
  if (!tradesOff) return slot.get<TextView>(Description)->setText(buff->getDesc());
  slot.get(Description)->setVisible(false);
  slot.get(OtherName)->setVisible(true);
  slot.get(OtherValue)->setVisible(true);
  slot.get<TextView>(OtherValue)->setText(formatted("+%d%%", buff->getAdvance()));
}

void ReviewStartPop::startBtnCallback(Widget* slot) {
  const auto* buff = as<LRNodeBuffInfo>(slot->userObject());
  // Exactly enough stars will do: with 5 stars a price of 5 is accepted, while a price of 6 shows
  // the tip and leaves the pop open for another choice.
  if (buff && stars_ < buff->getNeedStar()) return void(CommonTip::show(texts::stars("lr_none_star_tip")));
  // The slot owns the buff, so it is handed on before close(); startMatch() reads what it needs
  // during this call and keeps no pointer.
  chosen_(buff);
  close();
}

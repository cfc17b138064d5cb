/*
 * Lets the player pick a coach and how many stars or awakenings to take back, shows the refund and
 * sends the reset. updateLeftCard sets the starting counts, onCount changes one of them, and
 * updatePanel redraws both panels from stars_ and awakenings_. At most one of the two counts is
 * above 0: updatePanel enables the buttons of a panel only if its count is above 0, and onCount
 * does not lower a count below 1.
 */
#include "Scenes/Staff/CoachCard/CoachResetLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Coach/CoachListLayer.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kResetRule = 150;
constexpr Color kNoValue{166, 166, 166};
constexpr Color kStarColors[] = {{255, 255, 255}, {50, 205, 50}, {0, 0, 205},  {148, 0, 211},
                                 {210, 105, 30},  {255, 69, 0},  {255, 215, 0}};

// The defaults stand for a value that does not exist, shown as the grey "coach_none" text.
struct ResetLine {
  std::string text = texts::stadium("coach_none");
  Color color = kNoValue;
};

// Stars count from 1, the array from 0. kCoachTopStar must not exceed the 7 colours.
Color starColor(int star) { return star >= 1 && star <= kCoachTopStar ? kStarColors[star - 1] : kNoValue; }
ResetLine starLine(int star) { return {coachStarText(star), starColor(star)}; }
ResetLine awakeLine(int level, Color color) { return {texts::stadium("coach_juexing", level), color}; }

void showResetPanel(Widget& panel, const ResetLine& now, const ResetLine& after, bool counts) {
  for (const auto& [name, line] : {std::pair("lab_input_0", &now), {"lab_input_1", &after}}) {
    panel.get<TextView>(name)->setText(line->text);
    panel.get(name)->setColor(line->color);
  }
  for (const char* name : {"btn_up", "btn_down"}) panel.get<Button>(name)->setEnabled(counts);
}

}  // namespace

bool CoachResetLayer::init() {
  const LayoutHelp& metrics = *LayoutHelp::getInstance();
  const float head = metrics.getMidLayoutTop() - 62, foot = metrics.getOffsetBottom() + 32;
  root_ = addLayout("CoachResetLayer.json", {width() / 2, head}, {0.5f, 1});
  starPanel_ = root_->get("panel_jinjie");
  awakePanel_ = root_->get("panel_juexing");
  for (Widget* panel : {starPanel_, awakePanel_})
    for (const char* name : {"btn_up", "btn_down"}) panel->get(name)->onTap(this, &CoachResetLayer::onCount);
  int place = 0;
  // The order matches the counts in updatePanel: vouchers for stars, vouchers for awakenings,
  // awakening items.
  for (const char* icon : {"781.png", "781.png", "776.png"}) {
    root_->get<ImageView>(formatted("img_bg_%d", place))->load("propertybkg000.png");
    root_->get<ImageView>(formatted("img_icon_%d", place++))->load(icon);
  }
  card_ = add(make<CoachBigItem>());
  card_->setPosition(146, head - 30 - card_->height() / 2);
  card_->setName("coach");
  card_->onTap(this, &CoachResetLayer::leftCardCallback);
  add(GmControl::createTextButton("chongz", {this, &CoachResetLayer::resetBtnCallback}), 320, foot);
  add(CommonRulePop::button(kResetRule), 560, foot);
  return true;
}

void CoachResetLayer::onEnter() {
  ScreenPage::onEnter();
  // updateLeftCard overwrites the counts, so they are kept here and put back if the coach's stars
  // and awakenings are the same as before. A player who had chosen 2 stars still finds 2 after
  // coming back to the page.
  const std::pair before = shown_, counts(stars_, awakenings_);
  updateLeftCard(coachId_);
  if (shown_ != before) return;
  std::tie(stars_, awakenings_) = counts;
  updatePanel();
}

const CoachInstanceVo* CoachResetLayer::coach() const { return user().coachDic.at(coachId_); }

void CoachResetLayer::updateLeftCard(int coachId) {
  coachId_ = coachId;
  stars_ = awakenings_ = 0;
  if (const CoachInstanceVo* chosen = coach()) {
    shown_ = {chosen->getStar(), chosen->getAwakeLevel()};
    card_->setConfigData(coachItemOf(*chosen));
    root_->get<TextView>("lab_desc")->setText(texts::stadium("coach_reset", chosen->getName()));
    // Awakenings go first: a coach who has some starts with 1 of them and no stars, and stars are
    // offered once no awakenings are left. The conditions give 0 or 1 as the count.
    awakenings_ = chosen->getAwakeLevel() > 0;
    stars_ = awakenings_ == 0 && chosen->getStar() > 1;
  }
  updatePanel();
}

void CoachResetLayer::updatePanel() {
  const CoachInstanceVo* shown = coach();
  // Coaches of other qualities show their present values, but no result, no refund and no enabled
  // buttons.
  const bool offered = shown && shown->getQuality() == kCoachTopQuality;
  const bool ofAwakenings = offered && awakenings_ > 0, ofStars = offered && stars_ > 0;
  CoachRefund starRefund, awakeRefund;
  ResetLine starNow, starAfter, awakeNow, awakeAfter;
  if (shown) {
    starNow = starLine(shown->getStar());
    awakeNow = awakeLine(shown->getAwakeLevel(), ofStars ? colors::green : starNow.color);
  }
  if (ofStars) {
    starAfter = starLine(shown->getStar() - stars_);
    starRefund = refundOfStars(*shown, stars_);
  }
  if (ofAwakenings) {
    awakeAfter = awakeLine(shown->getAwakeLevel() - awakenings_, starNow.color);
    awakeRefund = refundOfAwakenings(*shown, awakenings_);
  }
  showResetPanel(*starPanel_, starNow, starAfter, ofStars);
  showResetPanel(*awakePanel_, awakeNow, awakeAfter, ofAwakenings);
  int place = 0;
  for (const int count : {starRefund.vouchers, awakeRefund.vouchers, awakeRefund.awakeningItems})
    root_->get<TextView>(formatted("lab_num_%d", place++))->setText(formatted("x%d", count));
}

void CoachResetLayer::onCount(Widget* button) {
  if (!coach()) return;
  const bool ofStars = button->isBelow(starPanel_), more = button->name() == "btn_up";
  int& count = ofStars ? stars_ : awakenings_;
  // One star has to stay, but awakenings can go down to 0: star 5 allows 4, awakening level 5
  // allows 5.
  const int most = ofStars ? coach()->getStar() - 1 : coach()->getAwakeLevel();
  if (more ? count >= most : count <= 1)
    return void(CommonTip::show(texts::stadium(more ? "coach_reset_tip4" : "coach_reset_tip3")));
  count += more ? 1 : -1;
  updatePanel();
}

void CoachResetLayer::leftCardCallback() {
  // onResetCb redraws the coach of coachId_, so the choice must stay the same until the answer
  // arrives.
  if (request_.waiting()) return;
  auto picker = make<CoachListLayer>(Call<int>(this, &CoachResetLayer::updateLeftCard));
  picker->setResetCard(coachId_);
  LayerController::getInstance()->pushSubLayer(picker);
}

void CoachResetLayer::resetBtnCallback() {
  // The missing coach is tested first, since the next condition dereferences him.
  const char* refusal = !coach()                    ? "coach_reset_tip0"
                        : coach()->getStar() < 2    ? "coach_reset_tip1"
                        : stars_ + awakenings_ == 0 ? "coach_reset_tip2"
                                                    : nullptr;
  if (refusal) return void(CommonTip::show(texts::stadium(refusal)));
  request_.send(this, &CoachResetLayer::onResetCb, &CoachModel::coachReset, coachId_, stars_, awakenings_);
}

void CoachResetLayer::onResetCb(CoachModel& model) {
  // Ends here on failure, with the chosen counts kept.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  coachesChanged();
  // Reads the coach again, and so sets new starting counts for what he has left.
  updateLeftCard(coachId_);
  for (auto [place, goods] : model.resetPropDic)
    PropertyUtil::getInstance()->updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  if (!model.resetPropDic.empty()) PropertyPop::show(model.resetPropDic);
}

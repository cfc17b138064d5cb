/*
 * Shows and carries out the raising of an honour player's gradation. Entering the page or changing
 * the player draws what is known and asks for details; the reply fills extraChance_ and held_ and
 * draws again. Both buttons lead to advanceCallback(), whose checks rely on hasEnough_ from the
 * last showPrice(). The reply to an advance updates the counts and the card before the view. One
 * number holds stage and step: the quotient by kStepsPerStage is the stage, the remainder the
 * step.
 */
#include "Scenes/Cards/HonourGrowth/HorAdvancedLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Reinforce/FailureSign.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Common/Pages/TabHost.h"
#include "engine/scene/actions.h"

using namespace honourGrowth;

namespace {

constexpr int kAdvanceRule = 142, kBreachItem = 1146;
constexpr Size kStepSize{213, 150};
constexpr Color kStepYellow{255, 255, 0};

// Two doors share this name and differ in their argument: the number is ignored here, while the
// wish below brings a player and a callback.
const Door horAdvancedDoor{"HorAdvancedLayer", [](int) { return make<HorAdvancedLayer>(); }};
const Door horAdvancedPlayerDoor{"HorAdvancedLayer",
                                 [](const PlayerWish& wish) { return make<HorAdvancedLayer>(wish); }};

std::string numberWord(int number) { return numberedText("hp_ref_advNum%d", number); }

}  // namespace

bool HorAdvancedLayer::init() {
  setUp("hp_ref_bg.jpg", "ryjj", {.strip = true});
  add(make<HorAdvancePanel>(wish_.id), Vec{})->changed = wish_.changed;
  return true;
}

bool HorAdvancePanel::init() {
  // The 305 replaces the default distance to the price heading, to leave room for the strip of
  // steps, which is placed 280 below the board's middle.
  setUp({HorReinforceList::Step::Grade, "hp_ref_jjTitle3.png", "hp_ref_adv", "hp_ref_advDesc", "hp_ref_jjTitle1.png",
         305});
  material_ = price_->add(make<Node>(), 0, 70);
  // The sheet may be scaled, so the page's width is converted to the sheet's units. A page 640
  // wide with scale 0.8 needs a strip of 800, which starts at x -80.
  const float wide = width() / sheet_->scaleX();
  steps_ = sheet_->add(make<ListView>(), (width() - wide) / 2, marks_->position().y - 280);
  steps_->setDirection(ScrollDirection::Horizontal);
  steps_->setSize(wide, 164);
  steps_->onTouch(this, &HorAdvancePanel::keepTouch);
  const auto buttons = make<Node>();
  // Both buttons share one place and one handler; showPrice() shows at most one of them.
  advance_ = buttons->add(GmControl::createTextButton("jinjie", {this, &HorAdvancePanel::advanceCallback}));
  breach_ = buttons->add(GmControl::createTextButton("tupo", {this, &HorAdvancePanel::advanceCallback}));
  addBarButtons(*this, buttons, kAdvanceRule);
  failure_ = add(make<FailureSign>());
  return true;
}

void HorAdvancePanel::keepTouch() { TabHost::keepTouch(*this); }

void HorAdvancePanel::onEnter() {
  GrowthPage::onEnter();
  // The base may leave drawing to a callback, so this shows the data at hand at once.
  updateView();
  getAdvancedInfo();
}

void HorAdvancePanel::updateViewByPlayerId(long long id) {
  // The extra chance and the open request belong to the former player. They must go before the
  // base redraws, or his chance would appear beside the new card. The counts in held_ are the
  // club's and stay.
  extraChance_ = 0;
  info_.drop();
  GrowthPage::updateViewByPlayerId(id);
  // Off stage nothing is asked; onEnter() does it later.
  if (isOnStage()) getAdvancedInfo();
}

void HorAdvancePanel::getAdvancedInfo() {
  if (card())
    info_.ask(this, &HorAdvancePanel::onGetAdvancedInfoCb, &ReinforceModel::getHorAdvancedInfo, playerId_,
              formatted("%d-%d", item::kPromotion, kBreachItem));
}

void HorAdvancePanel::onGetAdvancedInfoCb(ReinforceModel& model) {
  extraChance_ = model.getAddProb();
  // Emptied first, so that no count from an earlier reply outlasts this one.
  held_.clear();
  for (auto [key, item] : model.advanceItemDic) held_[item.getPropId()] = item.getPropNum();
  updateView();
}

// A gradation without a row has no next step, which is what marks the top.
bool HorAdvancePanel::isAtTop(const Card& card) const { return !gradeRow(card.getGradation()); }

void HorAdvancePanel::stepUp(Card& card) const {
  if (const auto row = gradeRow(card.getGradation())) card.setGradation(row->getNextGradation());
}

void HorAdvancePanel::showFacts(const Card& card) {
  // If a stage had 10 steps, grade 23 would be stage 2, step 3.
  const int grade = withStep(card.getGradation()), stage = grade / kStepsPerStage;
  const auto row = gradeRow(grade);
  board_->get<TextView>("upper")->setText(numberedText("hp_ref_advText%d", stage));
  board_->get<TextView>("lower")->setText(row ? texts::reinforce("hp_ref_advDescText", numberWord(stepsOfStage(stage)))
                                              : texts::reinforce("hp_ref_advMaxTip"));
  // Three cases: no row means the top; a breach leads to the next stage, so that is previewed; an
  // ordinary step stays in its stage and adds nothing behind the name.
  if (!row)
    addText(*marks_, "   MAX", endOf("upper"), {.color = colors::green});
  else if (!row->getBreachProp().empty())
    addNext("upper", numberedText("hp_ref_advText%d", stage + 1), true);
  showSteps(stage, grade % kStepsPerStage);
}

void HorAdvancePanel::showSteps(int stage, int step) {
  const int last = stepsOfStage(stage);
  const Vec middle = kStepSize.middle();
  steps_->removeAll();
  const float blank = (steps_->width() - kStepSize.width) / 2;  // at both ends, so that each step can be in the middle
  // Items 0 and last + 1 are the blanks, so a stage of 5 steps gives 7 items.
  for (int k = 0; k <= last + 1; ++k) {
    const bool isStep = k >= 1 && k <= last;
    const auto item = make<Widget>();
    item->setAnchor(0, 0);
    item->setSize(isStep ? kStepSize.width : blank, kStepSize.height);
    steps_->append(item);
    if (!isStep) continue;
    Node* icon = item->add(make<Sprite>(k == last ? "hp_ref_advIcon2.png" : "hp_ref_advIcon1.png"), middle);
    addText(*item, texts::reinforce("hp_ref_advStage", numberWord(k)), {middle.x, 23}, {.anchor = 0.5f});
    if (k == step) icon->run(act::forEver(act::sequence({act::scaleTo(0.8f, 1.2f), act::scaleTo(0.8f, 1)})));
    if (k == step || k == last) {
      // The last step has one text while it lies ahead and another once it is reached; the current
      // step has its own before that. With 5 steps at step 3, steps 3 and 5 are labelled, both
      // yellow; at step 5 only that one is, in green.
      const char* key = k != step ? "hp_ref_advMaxStage2" : k == last ? "hp_ref_advMaxStage" : "hp_ref_advCurStage";
      addText(*item, texts::reinforce(key), {middle.x, 0},
              {.size = 16, .color = step == last ? colors::green : kStepYellow, .anchor = 0.5f});
    }
    // Half a step's width is 106.5, so the arrow lies on the border to the next step.
    if (k < last) item->add(make<Sprite>("hp_arrow.png"), middle + Vec{107, 0});
  }
  // The blanks make the scroll range exactly last - 1 steps long, so the percentage puts the
  // current step in the middle: step 3 of 5 gives 50. A stage with a single step would divide by
  // zero.
  if (last > 1)
    steps_->scrollTo(std::min(100.0f, 100 * static_cast<float>(step - 1) / static_cast<float>(last - 1)), 0.5f, false);
}

void HorAdvancePanel::showPrice(const Card* card) {
  const auto row = card ? gradeRow(card->getGradation()) : Ref<HorAdvancedVo>();
  // Also true for a card at the top, which has no row. That hides the advance button, and the
  // breach button needs a row, so neither shows there.
  const bool breach = card && (!row || !row->getBreachProp().empty());
  priceHeading_->load(breach ? "hp_ref_jjTitle2.png" : "hp_ref_jjTitle1.png");
  advance_->setVisible(!breach);
  breach_->setVisible(breach && row);

  material_->removeAll();
  hasEnough_ = true;
  // Without a row a need of 0 still gives an item to draw, and hasEnough_ comes out true.
  const std::vector<Cost> costs =
      !row ? std::vector<Cost>{{item::kPromotion, 0}} : costsOf(breach ? row->getBreachProp() : row->getLevelProp());
  if (costs.size() == 1) {
    const auto [id, need] = costs.front();
    const int held = held_[id == item::kPromotion ? id : kBreachItem];  // the response only counts these two items
    addGoods(*material_, id, {-160, 15}, 55);
    Label* count =
        addText(*material_, card ? "MAX" : "0/0", {-160, -60}, {.size = 18, .color = colors::green, .anchor = 0.5f});
    count->setName("material");
    // Replaces the text set above with held and need; "MAX" stays for a card at the top and "0/0"
    // for no card.
    if (row) showHeld(*count, held, need);
    hasEnough_ = held >= need;
  }
  if (row) return showOutlook(*row);
  addText(*material_, texts::reinforce(card ? "hp_ref_advMaxTip2" : "hp_ref_noplayer"), {-80, 0},
          {.size = 24, .color = colors::green});
}

void HorAdvancePanel::showOutlook(const HorAdvancedVo& row) {
  const auto tip = [](int number) { return numberedText("hp_ref_advTip%d", number); };
  if (!row.getBreachProp().empty()) {
    const auto addLine = [this](const std::vector<std::string>& texts, const std::vector<std::string>& colorKeys,
                                float y) {
      material_->add(CommonRichText::parseRichText(20, {}, texts, colorKeys), -80, y)->setAnchor(0, 0.5f);
    };
    // The last piece names the stage that the breach leads to, the present one plus 1.
    addLine({tip(1), tip(2), tip(3), formatted(tip(4), row.getGradation() / kStepsPerStage + 1)},
            {"color1", "color4", "color1", "color4"}, 30);
    return addLine({tip(5), tip(6), tip(7)}, {"color1", "color4", "color1"}, -10);
  }
  const Label* chance = addText(*material_, formatted(tip(8), row.getProb() / 10), {-80, 30}, {.size = 24});
  // The extra chance is in tenths of a percent: 25 reads "+2.5%". It starts where the chance text
  // ends, since that one begins at x -80.
  addText(*material_, formatted("+%.1f%%", extraChance_ / 10.0), {chance->width() - 80, 30},
          {.size = 24, .color = colors::green});
  // A failure either keeps the gradation or drops it to the row's fail gradation, whose remainder
  // gives the step named in the text.
  const bool keeps = row.getFailGradation() == row.getGradation();
  addText(*material_, keeps ? tip(10) : formatted(tip(9), numberWord(row.getFailGradation() % kStepsPerStage)),
          {-80, -10}, {.size = 18, .color = colors::red});
}

void HorAdvancePanel::advanceCallback() {
  if (!card()) return reinforceTip("hp_ref_noplayer");
  if (isAtTop(*card())) return reinforceTip("hp_ref_advMaxTip");
  if (!hasEnough_) return reinforceTip("notEnoughProperty");
  // Until the details arrive, hasEnough_ may rest on old counts, so the tap is ignored without a
  // tip.
  if (info_.waiting()) return;
  // sentId_ changes only when the request is accepted. The reply then finds its card even if
  // another player was picked meanwhile.
  if (request_.ask(this, &HorAdvancePanel::onHorPlayerAdvanceCb, &ReinforceModel::horPlayerAdvanced, playerId_))
    sentId_ = playerId_;
}

void HorAdvancePanel::onHorPlayerAdvanceCb(ReinforceModel& model) {
  takeBalances(model);
  // The reply's numbers replace the held counts; they are not added to them.
  for (auto [key, goods] : model.awardDic) held_[goods.getGoodsId()] = goods.getGoodsNum();
  extraChance_ = model.getAddProb();
  if (Card* grown = cardOf(sentId_)) {
    // The old grade and its row are read before the card is overwritten, as they decide the
    // animation. From 23, a reply of 24 is a success, while 23 or 21 is a failure. The old row
    // tells a breach from an ordinary step.
    const int before = withStep(grown->getGradation());
    const auto row = gradeRow(before);
    grown->setGradation(model.getGradation());
    cardGrew(*grown);
    if (model.getGradation() <= before)
      failure_->play();
    else if (row && !row->getBreachProp().empty())
      playSuccess("skillBreak_tu.png", "skillBreak_po.png", true);
    else
      playSuccess("promote_jin.png", "promote_jie.png", true);
  }
  // Runs even when the card is gone, since the counts have changed anyway.
  updateView();
  changed(nullptr);
}

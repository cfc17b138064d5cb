/*
 * Shows the fitness items two in a row and raises the one whose button is tapped. Entering the
 * page asks for the number of fitness props, and the answer fills the list through updateUI. Each
 * cell is drawn from a FitnessState, worked out afresh from the item and the user's stored levels.
 * A tap checks the price and sends a request; its response updates those levels first, then
 * redraws the list and plays the animation on the touched cell.
 */
#include "Scenes/Grounds/FitnessCenter/FitnessCenterLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Items.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/FitnessCenter/FitnessCenterPops.h"
#include "Scenes/Grounds/FitnessCenter/FitnessRules.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Grounds/TrainHub/TrainingPower.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"

namespace {

// The tags let showCosts find the two price labels that addItem creates in code, as they are not
// part of the layout.
constexpr int kAcross = 2, kCoinCostTag = 101, kPropCostTag = 102;
constexpr const char* kLevelUpFrames = "fitCenterAni.xml";

void showButton(Button& button, FitnessState::Stage stage) {
  const bool active = stage == FitnessState::Active, full = stage == FitnessState::Full;
  if (active || full)
    button.load("ad_btn_4t.png", "ad_btn_5t.png", "ad_btn_3t.png");
  else
    button.load("ad_btn_1t.png", "ad_btn_2t.png", "ad_btn_3t.png");
  // A locked or full item can't be tapped, so levelUpCallback is reached only for activation or
  // the next level.
  button.setEnabled(active || stage == FitnessState::Inactive);
  button.get<TextView>("btnTxt")->setText(texts::stadium(full ? "fc_full_level" : active ? "fc_level_up" : "fc_lock"));
}

void showLock(Widget& cell, const FitnessCenterActiveVo& item, bool locked) {
  constexpr int kByLevelOfAnother = 1;
  cell.get("mask")->setVisible(locked);
  auto* tip = cell.get<TextView>("tip");
  tip->setVisible(locked);
  if (!locked) return;
  // Keeps the layout's text, which is shown for any other condition.
  if (!tip->userObject()) tip->setUserObject(make<Box<std::string>>(tip->text()));
  if (item.getActiveCond() != kByLevelOfAnother) return tip->setText(as<Box<std::string>>(tip->userObject())->value);
  // The condition names another item and the level it needs; this looks up that item for its name.
  FitnessCenterActiveVo other;
  FitnessCenterData::getInstance()->getActiveDataById(item.getActiveId(), other);
  tip->setText(texts::stadium("fc_active_condition", other.getName(), item.getActiveNum()));
}

// At level 0 or below, all labels are emptied rather than skipped, because a cell may still hold
// the texts of an earlier fill.
void showLevel(Widget& cell, const FitnessState& state) {
  const bool raised = state.level > 0;
  const auto write = [&](const char* label, const std::string& text) {
    cell.get<TextView>(label)->setText(raised ? text : "");
  };
  cell.get("bg2")->setVisible(raised);
  write("level", texts::stadium("fc_lv", state.level));
  for (const char* label : {"addName", "addName1"}) write(label, PlayerDataItem::getInstance()->nameOf(state.attType));
  for (const char* label : {"addValue", "addValue1"}) write(label, formatted("+%d", state.added));
}

// Two prices stand side by side at 66 and 190. A single one is shifted by half its width, so 40
// wide gives x 140; this needs the text to be set first. A price of 0 is hidden.
void showCosts(Widget& cell, const FitnessState& state) {
  const bool both = state.coins > 0 && state.props > 0;
  const auto show = [&](int tag, long long cost, float x) {
    auto* label = cell.child<LabelCoin>(tag);
    label->setText(std::to_string(cost));
    label->setVisible(cost > 0);
    label->setX(both ? x : 160 - label->width() / 2);
  };
  show(kCoinCostTag, state.coins, 66);
  show(kPropCostTag, state.props, 190);
}

void updateItem(Widget& cell, const FitnessCenterActiveVo& item) {
  const FitnessState state = FitnessState::of(item);
  cell.setName(formatted("item %d", item.getId()));
  cell.get<TextView>("name")->setText(item.getName());
  cell.get<ImageView>("bg")->load(formatted("fc_icon_%d.png", item.getId()));
  auto* button = cell.get<Button>("btn");
  // levelUpCallback reads the item's id back from this tag, so it must follow the cell's current
  // item.
  button->setTag(item.getId());
  showButton(*button, state.stage);
  showLock(cell, item, state.stage == FitnessState::Locked);
  showLevel(cell, state);
  showCosts(cell, state);
}

const Door fitnessDoor{"FitnessCenterLayer", [](int) { return make<FitnessCenterLayer>(); }};

}  // namespace

// Counterpart of addFile in init.
FitnessCenterLayer::~FitnessCenterLayer() { frameAnimations::removeFile(kLevelUpFrames); }

bool FitnessCenterLayer::init() {
  frameAnimations::addFile(kLevelUpFrames);
  // Copies the items, whose order here decides their places in the list.
  for (auto [id, item] : FitnessCenterData::getInstance()->getFcActiveData()) items_.push_back(item);
  setUp("fc_bg.png", "jszx");
  add(GmControl::createImageButton("btn_text_jc.png", {this, &FitnessCenterLayer::addProBtnCallback}),
      Vec{560, bottom() - 48}, 2);
  add(GmControl::createTextButton("jsph", {this, &FitnessCenterLayer::rankCallback}), 320, bottom() - 48);
  list_ = add(make<RowList>("fitnessRow.json", RowList::Fill(this, &FitnessCenterLayer::showRow)), 0, bottom() + 36);
  list_->setName("items");
  list_->setSize(640, top() - bottom() - 33);
  add(make<Sprite>("pc_mask.png"), width() / 2, bottom() + 13);
  LabelCoin* coins = add(make<BalanceLabel>("%d", 18.0f, Currency::Coin), 10, bottom() + 15);
  coins->setName("coins");
  props_ = add(make<LabelCoin>("0", 18.0f, Currency::Fitness, false), width() - 10, bottom() + 15);
  props_->setName("props");
  for (LabelCoin* label : {coins, props_}) label->setColor(colors::white);
  return true;
}

void FitnessCenterLayer::onEnter() {
  // The count is asked for on each entry, not in init. The list gets its first row count from the
  // answer.
  SubLayer::onEnter();
  count_.ask(this, &FitnessCenterLayer::enterCb, &PropertyModel::getPropertyNum, item::kFitness);
}

void FitnessCenterLayer::enterCb(PropertyModel& model) {
  proNum_ = model.getPropNum();
  updateUI();
}

void FitnessCenterLayer::updateUI() {
  props_->setText(std::to_string(proNum_));
  // Rounds up, so 5 items take (5 + 1) / 2 = 3 rows.
  list_->setCount((items_.size() + kAcross - 1) / kAcross);
}

void FitnessCenterLayer::showRow(Widget& row, size_t index) {
  for (int column = 0; column < kAcross; ++column) {
    // Cells are tagged with their column. A row without them gets them here, and a row that is
    // filled again keeps its cells.
    auto* cell = row.child<Widget>(column);
    if (!cell) cell = addItem(row, column);
    const size_t place = index * kAcross + column;
    // With an odd number of items the second cell of the last row has no item; it is hidden and
    // must not be filled, as items_ ends before it.
    cell->setVisible(place < items_.size());
    if (cell->isVisible()) updateItem(*cell, items_[place]);
  }
}

// Builds one cell with what stays the same for any item: position, price labels and tap handler.
// updateItem supplies the rest.
Widget* FitnessCenterLayer::addItem(Widget& row, int column) {
  Widget* cell = row.add(loadLayout("FitnessCenterItem.json"), Vec{column == 0 ? 163.0f : 480.0f, 145}, 0, column);
  cell->setAnchor(0.5f, 0.5f);
  cell->addNode(make<LabelCoin>("0", 18.0f, Currency::Coin), 65, 35, 0, kCoinCostTag)->setColor(colors::white);
  cell->addNode(make<LabelCoin>("0", 18.0f, Currency::Fitness), 190, 35, 0, kPropCostTag)->setColor(colors::white);
  cell->get("btn")->onTap(this, &FitnessCenterLayer::levelUpCallback);
  return cell;
}

// Works out the state anew at the tap, so the price matches the levels stored by then. Coins are
// checked before props, and a price without props skips the second check.
void FitnessCenterLayer::levelUpCallback(Widget* button) {
  const FitnessCenterActiveVo* item = FitnessCenterData::getInstance()->getFcActiveData().at(button->tag());
  if (!item) return;
  const FitnessState state = FitnessState::of(*item);
  if (!affordsCoins(state.coins, OutOfMoneyPop::Training)) return;
  if (state.props > 0 && proNum_ < state.props)
    CommonTip::show(texts::activity("not_enought_pro"));
  else if (levelUp_.ask(this, &FitnessCenterLayer::levelUpCb, &FitnessCenterModle::getFCLevelUp, item->getId()))
    touchedBtn_ = button;
}

void FitnessCenterLayer::levelUpCb(FitnessCenterModle& model) {
  // The count is optional in the response; without it the old number stays.
  proNum_ = model.proNum.value_or(proNum_);
  // Must come before updateUI, because FitnessState::of reads the levels from this dictionary.
  for (auto [id, level] : model.fcLevelDic) user().fitnessCenterDic.set(id, make<Box<int>>(level.value));
  updateUI();
  trainingRaised();
  startAnim();
}

// Removes a running animation first, so that at most one plays. Without a touched button, a holder
// "ani" or the frames, it ends quietly.
void FitnessCenterLayer::startAnim() {
  if (animation_) animation_->remove();
  Node* holder = touchedBtn_ ? touchedBtn_->parent()->find("ani") : nullptr;
  const Ref<Action> frames = frameAnimations::action("fitCenterAni");
  if (!holder || !frames) return;
  Sprite* sprite = holder->add(make<Sprite>(), 100, 100);
  sprite->setScale(3);
  // The sprite removes itself after the last frame, which is why animation_ is only a weak
  // reference.
  sprite->run(act::sequence({frames, act::call(sprite, &Node::remove)}));
  animation_ = sprite;
}

void FitnessCenterLayer::addProBtnCallback() { Pop::show<FitnessCenterAddPop>(); }

void FitnessCenterLayer::rankCallback() { Pop::over(this, make<FitnessCenterRankPop>(), 1000); }

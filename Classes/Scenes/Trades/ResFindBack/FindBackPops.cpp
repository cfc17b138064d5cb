/*
 * Offers missed goods in a pop whose base sends the request and books the answer, while the
 * subclasses add what the player sees: conditions with buttons that lead to them, or the goods and
 * their price. A subclass has to run the base init first, because that sets up the board and the
 * find button. After a success the goods and the new diamond balance are stored, the pop closes,
 * and a notification carries the entry that was found.
 */
#include "Scenes/Trades/ResFindBack/FindBackPops.h"

#include "Base/Texts.h"
#include "Control/Hubs.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

bool FindBackPop::init() {
  if (!setUp({})) return false;
  const float middle = board()->width() / 2;
  addText(texts::activity(title_), 30, middle, board()->height() - 31);
  findBack_ = board()->add(GmControl::createButton("rf_findback_1t.png", "rf_findback_2t.png", "rf_findback_3t.png",
                                                   {this, &FindBackPop::quedingBtnCalback}, buttonPriority()),
                           middle / 2, 55);
  findBack_->setName("ok");  // pops with "ok" and "cancel" are closed when their offer may be out of date
  addCancel({this, &Pop::close}, {middle * 1.5f, 55});
  return true;
}

void FindBackPop::quedingBtnCalback() {
  model_.send(this, &FindBackPop::onFound, &ResFindBackModel::requestFindBack, missed_->getTaskId(), way_);
}

void FindBackPop::onFound(ResFindBackModel& model) {
  const int code = model.getCode();
  // For these two codes nothing is booked or posted; the pop just gives way to a message, so the
  // entry stays in the list.
  if (code == ResFindBackModel::kStaminaOverflows || code == ResFindBackModel::kEnergyOverflows) {
    close();
    CsCommonPop::tell({}, texts::activity(code == ResFindBackModel::kStaminaOverflows ? "rf_tili" : "rf_jingli"));
    return;
  }
  if (CommonTip::showFailure(model)) return;
  CommonTip::show(texts::activity("rf_sucess"));
  gainGoods(model.findBackVo.propDic);
  storeDiamonds(model.findBackVo.newDiamond);
  // Held in a local reference, since close may free the pop and missed_ with it before the
  // notification goes out.
  const Ref<ResFindBackVo> found = missed_;
  close();
  notifications::post(kFound, found);
}

// ---- by conditions

bool FreeFindPop::init() {
  if (!FindBackPop::init()) return false;
  addText(texts::activity("rf_tip"), 20, board()->width() / 2, board()->height() - 73)->setColor(colors::yellow);
  int line = 0;
  for (auto [place, condition] : missed().missionDic) {
    // The board shows two conditions at most, while the button depends on isFree of the whole
    // entry.
    if (++line > 2) break;
    addCondition(condition, line);
  }
  findBack()->setEnabled(missed().isFree());
  return true;
}

void FreeFindPop::addCondition(const FreeFindVo& condition, int line) {
  auto* ground = board()->add(make<Sprite>("rf_task_bg.png"), board()->width() / 2,
                              board()->height() - 120 - 64 * static_cast<float>(line - 1));
  const float middle = ground->height() / 2;
  addText<Label>(*ground, formatted("%s %d/%d", condition.getTaskDes(), condition.getPoint1(), condition.getPoint2()),
                 {10, middle});
  const auto go = GmControl::createButton("rf_go_1t.png", "rf_go_2t.png", "rf_go_3t.png",
                                          {this, &FreeFindPop::jumpToLayerById}, buttonPriority());
  go->setTag(condition.getJumpId());
  go->setName(formatted("go %d", line));
  go->setEnabled(!condition.isMet());
  addAnchored(*ground, go, {ground->width() - 10, middle - 3}, 1);
}

void FreeFindPop::jumpToLayerById(Control* button) {
  constexpr int kMatches = 2, kDailyTasks = 21;
  // Read before close, which may free the button along with the pop.
  const int jump = button->tag();
  close();
  if (jump == kMatches) return goToTab(tab::kMatches);
  if (jump == kDailyTasks) return turnToPage("DailyTaskLayer");
  LayerController::getInstance()->popSubLayer();
}

// ---- for diamonds

bool DiamondFindPop::init() {
  if (!FindBackPop::init()) return false;
  showGoods(*board(), missed().awardDic, {.first = {79, 160}, .width = 80, .step = 100, .tappable = false});
  const float y = board()->height() - 80;
  const Node* before = addText<Label>(*board(), texts::activity("rf_pop1"), {79, y}, {.anchor = 0.5f});
  auto* price =
      board()->add(make<LabelCoin>(std::to_string(missed().getNeedDiamond()), 20.0f, Currency::Diamond), 120, y);
  price->setColor(colors::white);
  // The first text is centred on 79, so half its width leads to its right edge: with widths of 82
  // and 50 this text is placed at 79 + 41 + 50 = 170.
  addText<Label>(*board(), texts::activity("rf_pop2"), {79 + before->width() / 2 + price->width(), y});
  return true;
}

// Goods that the club has missed on former days, with the ways to get them back.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/ResFindBack/FindBackPops.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Shows one row for each entry of taskDic_, with a button for either way back. The keys travel as
// button tags: a tap looks its entry up again and opens a pop on it, and the pop's notification
// leads to onFound, which redraws the list and asks for a new one.
class ResFindBackLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr int kFindBackRule = 90;
    const float low = areaBottom();
    auto* ground = add(make<ImageView>("bkg003.jpg"), Vec{0, low}, -1);
    ground->setPart({0, 0, 640, ground->height() - 80 - LayoutHelp::getInstance()->getOffsetBottom()});
    ground->setAnchor(0, 0);
    add(make<ImageView>("rf_tip.png"), 320, top())->setAnchor(0.5f, 1);
    none_ = add(make<ImageView>("rf_none.png"), 320, top() - 189);
    // The picture's height is known only once it is made; half of it is subtracted to put the
    // upper edge 189 below the top, so a height of 200 gives top() - 289.
    none_->setY(top() - 189 - none_->height() / 2);
    none_->setName("none");
    none_->setVisible(false);
    auto* text = addText<TextView>(*none_, texts::activity("rf_none_tip"), {-73, -50.5f}, {.size = 25});
    text->setArea({335, 0});
    list_ = add(make<ListView>(), 0, low + 38);
    list_->setMargin(17);
    list_->setSize(640, areaHeight() - 170);
    list_->setName("missed");
    add(make<Sprite>("pc_mask.png"), width() / 2, low + 17);
    add(CommonRulePop::button(kFindBackRule), inBar(560));
    auto* diamonds = add(make<BalanceLabel>(texts::activity("rf_diamond"), 20.0f, Currency::Diamond), 2, barLineY());
    diamonds->setName("diamonds");
    diamonds->setColor(colors::yellow);
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    observe(FindBackPop::kFound, &ResFindBackLayer::onFound);
  }

 private:
  void requestInfo() override {
    model_.ask(this, &ResFindBackLayer::onResListCb, &ResFindBackModel::requestResTaskList);
  }

  // Also runs after goods were found back, so the same answer brings both the list and the tip
  // state up to date.
  void onResListCb(ResFindBackModel& model) {
    taskDic_ = model.taskDic;
    showMissed();
    TipUtil::getInstance()->setResFindbackStatus(model.getTip());
  }

  void onFound(Object* found) {
    // The notification carries the entry itself and not its key, so it is recognised by its
    // address.
    for (const long long key : taskDic_.keys())
      if (taskDic_.at(key) == found) taskDic_.remove(key);
    // The row disappears at once, without waiting for the answer to the request below.
    showMissed();
    requestInfo();
  }

  // The rows are rebuilt from taskDic_ as a whole, so button tags and keys agree again after a
  // removal or a new answer.
  void showMissed() {
    none_->setVisible(taskDic_.empty());
    list_->removeAll();
    for (auto [key, missed] : taskDic_) addRow(static_cast<int>(key), missed);
  }

  void addRow(int key, const ResFindBackVo& missed) {
    auto* row = list_->append(make<Panel>(640.0f, 194.0f));
    auto* board = row->add(make<ImageView>("rf_item_bg.png"), 17, 0);
    board->setAnchor(0, 0);
    addText<TextView>(*board, missed.getTitle(), {19, 171}, {.size = 22});
    Button* free = addButton(*board, key, "free %d", 131, "rf_freebtn_1t.png", "rf_freebtn_2t.png");
    free->onTap(this, &ResFindBackLayer::freeFindBackBtn);
    free->addNode(make<TipItem>(3), free->width(), free->height() / 2)->setShown(missed.isFree());
    addButton(*board, key, "pay %d", 376, "rf_diamonbtn1_t.png", "rf_diamonbtn2_t.png")
        ->onTap(this, &ResFindBackLayer::diamonFindBackBtn);
    showGoods(*board, missed.awardDic, {.first = {60, 106}, .width = 80, .step = 100});
  }

  // The key becomes the tag, which the tap handlers read, and fills the %d in the name: key 2
  // makes the first button "free 2".
  static Button* addButton(Widget& board, int key, const char* name, float x, const char* normal, const char* pressed) {
    auto* button = addFromLeft(board, make<Button>(normal, pressed), {x, 30});
    button->setTag(key);
    button->setName(formatted(name, key));
    return button;
  }

  void freeFindBackBtn(Widget* button) {
    // If the dictionary has no entry for the tag, the tap does nothing.
    if (ResFindBackVo* missed = taskDic_.at(button->tag())) Pop::show<FreeFindPop>(*missed);
  }
  void diamonFindBackBtn(Widget* button) {
    if (ResFindBackVo* missed = taskDic_.at(button->tag())) Pop::show<DiamondFindPop>(*missed);
  }

  Dictionary<ResFindBackVo> taskDic_;  // by index in the response
  ListView* list_ = nullptr;
  ImageView* none_ = nullptr;
  Pending<ResFindBackModel> model_;
};

// The class is hidden in this unnamed namespace; the door pairs its name with a function that
// makes a layer for an id.
const Door findBackDoor{"ResFindBackLayer", [](int id) { return make<ResFindBackLayer>(id); }};

}  // namespace

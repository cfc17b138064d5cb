// The surprise conversion: players and equipment are exchanged for better ones, once enough was recharged or spent.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/Conversion/ConvertCell.h"

namespace {

// Loads the offers and shows one ConvertCell for each. Cells are reused as long as the number of
// offers stays the same, and a finished conversion makes the layer load everything again.
class SurpriseConvertLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr int kConvertRule = 44;
    // For an area 800 high, the frame is 770 high with its middle 385 below the top, so 30 stay
    // free below it for the tip. Inside the frame, the list is 635 high and starts at -360, just
    // above the lower edge at -385.
    const float high = areaHeight(), head = high / 2;
    auto* frame = add(make<ImageView>("surpriseconvert_frame.png"), width() / 2, top() - head + 15);
    frame->setNineSlice({25, 80, 606, 600});
    frame->setKeepsSize(true);
    frame->setSize(626, high - 30);
    frame->add(make<ImageView>("surpriseconvert_title.png"), 0, frame->height() / 2 - 45);
    frame->add(make<ImageView>("surpriseconvert_time_board.png"), 0, frame->height() / 2 - 90);
    timer_ = frame->addNode(make<CommonTimer>(), 0, frame->height() / 2 - 90);
    timer_->setName("countdown");
    timer_->setColor(colors::yellow);
    timer_->setTimeFontSize(20);
    timer_->setCustomFormat(texts::surpriseconvert("endtime"), CommonTimer::Days);
    list_ = frame->add(make<ListView>(), -290, 40 - head);
    list_->setSize(570, high - 165);
    list_->setName("offers");
    addText<TextView>(*this, texts::surpriseconvert("tip1"), {320, areaBottom() + 20},
                      {.color = colors::yellow, .anchor = 0.5f});
    add(CommonRulePop::button(kConvertRule), inBar(560));
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    observe(ConvertCell::kConverted, &SurpriseConvertLayer::requestInfo);
  }

  // Old cells are dropped when the page is opened, and wantsInfo() is then true. If a cell still
  // waits for its reply, they stay, because the reply is handled by that cell.
  void opened() override {
    if (std::ranges::none_of(cells_, &ConvertCell::isBusy)) resetData();
  }

 private:
  bool wantsInfo() const override { return cells_.empty(); }
  void requestInfo() override {
    model_.ask(this, &SurpriseConvertLayer::onMainInfoCb, &SurpriseConvertModel::mianInfo, activityId());
  }

  void onMainInfoCb(SurpriseConvertModel& model) {
    noteLoaded();
    timer_->setLeftTime(model.getRemainTime());
    // With a different number of offers the list is built anew: 3 cells and 4 offers lead to no
    // cells, then 4 new ones. With the same number each cell gets its new offer and keeps its
    // picks.
    if (cells_.size() != model.exchangeArr.size()) resetData();
    for (size_t i = 0; i < model.exchangeArr.size(); ++i) {
      if (i == cells_.size()) cells_.push_back(list_->append(make<ConvertCell>(activityId())));
      cells_[i]->setConfigData(model.exchangeArr[i]);
    }
  }

  // Both are emptied together, because cells_ holds plain pointers to cells that live in list_.
  void resetData() {
    cells_.clear();
    list_->removeAll();
  }

  std::vector<ConvertCell*> cells_;
  ListView* list_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Pending<SurpriseConvertModel> model_;
};

const Door convertDoor{"SurpriseConvertLayer", [](int id) { return make<SurpriseConvertLayer>(id); }};

}  // namespace

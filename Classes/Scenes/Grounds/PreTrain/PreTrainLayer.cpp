/*
 * Shows the gains of the pre-season training on the main page and in a pop, and opens the
 * categories and the awards. Both screens leave the loading to a GainsKeeper, a child node of the
 * board it fills. It asks for the state on each entry and again when the countdown ends, and each
 * answer restarts that countdown.
 */
#include "Scenes/Grounds/PreTrain/PreTrainLayer.h"

#include <cmath>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Grounds/PreTrain/PreTrainAwardLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainConLayer.h"
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"

namespace {

// Widgets in the layouts are found by tag: 200 plus the category from 1 to 3, and 100 plus the
// kind of attribute.
constexpr int kCategoryTag = 200, kCategories = 3, kAttributeTag = 100;

// Shows the gains on a board, which is its parent. Loads them on each entry, and when their time is over.
class GainsKeeper : public Node {
 public:
  GainsKeeper(Widget& board, const Call<int>& showCount) : board_(board), showCount_(showCount) {
    timer_ = board.get("word")->addNode(make<CommonTimer>(), 65, -28);
    timer_->setName("countdown");
    timer_->setColor({255, 200, 0});
    timer_->thenAsk({this, &GainsKeeper::ask});
  }
  void onEnter() override {
    Node::onEnter();
    ask();
  }

 private:
  static std::string signedPercent(int tenths) { return formatted("+%.1f%%", tenths / 10.0); }

  void ask() { state_.ask(this, &GainsKeeper::onState, &PreTrainModel::getPreTrainMainInfo); }

  void onState(PreTrainModel& model) {
    const PreTrainMainVo& state = model.mainVo;
    board_.get("word")->get<TextView>("label")->setText(signedPercent(state.getAddAll()));
    // The main page shows this number; the pop passes an empty Call instead.
    showCount_(state.getCount());
    for (const int type : power::kKinds) {
      const int gain = numberIn(state.attDic.at(type));
      Widget* row = board_.get(kAttributeTag + type);
      // Gains are in tenths of a percent, and the bar is full at 20%. A gain of 51 is 5.1%, which
      // gives 25.5 and is cut to 25.
      row->get<LoadingBar>("pg")->setPercent(static_cast<float>(std::trunc(gain / 10.0 / 20 * 100)));
      row->get<TextView>("label")->setText(signedPercent(gain));
    }
    // The end of this time triggers ask(), so the gains renew themselves while the board is shown.
    timer_->setLeftTime(state.getRemainingTime());
  }

  Widget& board_;
  Call<int> showCount_;
  CommonTimer* timer_;
  Pending<PreTrainModel> state_;
};

const Door preTrainDoor{"PreTrainLayer", [](int) { return make<PreTrainLayer>(); }};

}  // namespace

bool PreTrainLayer::init() {
  setUp();
  Widget* panel = addLayout("txPanel.json", size().middle());
  for (int category = 1; category <= kCategories; ++category)
    panel->get(kCategoryTag + category)->onTap(this, &PreTrainLayer::openCategory);
  Widget* board = panel->get("board");
  board->addNode(make<GainsKeeper>(*board, Call<int>(this, &PreTrainLayer::showTrainingsLeft)));
  // Stands until the keeper's first answer arrives.
  showTrainingsLeft(0);
  addMainButton("xljl", {this, &PreTrainLayer::openAwards});
  return true;
}

void PreTrainLayer::openCategory(Widget* button) {
  // Recovers the category from the tag: 202 opens category 2.
  LayerController::getInstance()->pushSubLayer(make<PreTrainConLayer>(button->tag() - kCategoryTag));
}

void PreTrainLayer::openAwards() { LayerController::getInstance()->pushSubLayer(make<PreTrainAwardLayer>()); }

bool PreTrainStatePop::init() {
  setUp({.board = ""});
  Widget* panel = addLayout("txStatePop.json");
  panel->get("btn")->onTap(this, &PreTrainStatePop::openTraining);
  panel->get("extBtn")->onTap(this, &PreTrainStatePop::close);
  panel->addNode(make<GainsKeeper>(*panel, Call<int>()));
  return true;
}

void PreTrainStatePop::openTraining() {
  // The pop is closed before the page is pushed, so it doesn't stay open behind it.
  close();
  LayerController::getInstance()->pushSubLayer(make<PreTrainLayer>());
}

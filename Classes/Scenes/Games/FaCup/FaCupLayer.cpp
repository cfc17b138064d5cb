// The start screen of the run from the wolf, with the club's score of today.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Games/FaCup/FaCupGameLayer.h"
#include "Scenes/Games/Shared/ScoreReport.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// The game runs as a child above this screen. When it ends, its score goes out together with
// today_, and the response triggers a new request, so the label shows the score that the model
// reports and not a sum made here.
class FaCupLayer : public SubLayer {
 public:
  explicit FaCupLayer(int activityId) : activityId_(activityId) {}

  bool init() override {
    const LayoutHelp& area = *LayoutHelp::getInstance();
    const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom();
    auto* ground = add(make<Sprite>("fa_cup_bg1.jpg"), Vec{320, area.getOffsetBottom() + 80}, -1);
    ground->setPart({0, 0, 640, height() - area.getOffsetBottom()});
    ground->setAnchor(0.5f, 0);
    const Vec middle = size().middle() - Vec{0, 40};
    add(freshArmature("faroundlight"), middle.x, middle.y)->play("anim");
    effect_ = add(freshArmature("famain"), middle.x, middle.y);
    const auto banner = make<Sprite>("fa_cup_banner.png");
    add(banner, Vec{width() / 2, upper - 100 - banner->height() / 2}, 2);
    auto* start =
        add(make<Button>("fa_cup_start_1t.png", "fa_cup_start_2t.png", "fa_cup_start_3t.png"), 320, lower + 100);
    start->setName("start");
    start->onTap(this, &FaCupLayer::startBtnEvent);
    add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &FaCupLayer::guizeBtnEvent}), 580, upper - 170)
        ->setName("rules");
    add(make<ImageView>("cx_bottom.png"), 320, lower + 14);
    const auto* caption = addText<TextView>(*this, texts::activity("scoretip"), {20, lower + 14});
    dayScore_ = addText<TextView>(*this, "0", behind(*caption), {.color = colors::orange});
    dayScore_->setName("today");
    addBackBar(*this);
    return true;
  }

  // This also runs on a return to the screen: the animation starts again, the score is loaded
  // anew, and a game left over from before is removed by its tag.
  void onEnter() override {
    SubLayer::onEnter();
    effect_->play("anim");
    requestInfo();
    removeByTag(kGame);
  }

 private:
  static constexpr int kGame = 1;  // tag of the game's node

  void requestInfo() { model_.ask(this, &FaCupLayer::onInfoCb, &ActivityLegendGameModel::getGamesInfo, activityId_); }
  // today_ stays 0 until the first response, and gameOverCallback passes on the value that it
  // holds at that moment.
  void onInfoCb(ActivityLegendGameModel& model) {
    today_ = model.getDayScore();
    dayScore_->setText(today_);
  }

  void startBtnEvent() {
    // The tag is what onEnter uses to find this game and remove it.
    auto* game = add(make<FaCupGameLayer>(), Vec{}, 2, kGame);
    game->setName("game");
    game->onOver = {this, &FaCupLayer::gameOverCallback};
  }
  // ScoreReport sends the score, since the game may be closed before the response comes.
  void gameOverCallback(int score) { ScoreReport::send(activityId_, score, today_, {this, &FaCupLayer::onScoreCb}); }
  void onScoreCb(ActivityLegendGameModel&) { requestInfo(); }
  void guizeBtnEvent() {
    constexpr int kCupRules = 7;
    DescriptionScrollPop::show(kCupRules);
  }

  int activityId_;
  Armature* effect_ = nullptr;
  TextView* dayScore_ = nullptr;
  int today_ = 0;
  Pending<ActivityLegendGameModel> model_;
};

// The class is local to this file, so this entry, with the name and the function that makes the
// screen from an id, is the way to open it.
const Door faCupDoor{"FaCupLayer", [](int id) { return make<FaCupLayer>(id); }};

}  // namespace

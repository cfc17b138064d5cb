// The games of the legends in the daily hub: the club's total score, and a button for each game.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Model/Games/LegendGame/ActivityLegendGameModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Games/LegendGame/ActivityHitVolesLayer.h"
#include "Scenes/Games/LegendGame/ActivitySuyaLayer.h"
#include "Scenes/Games/LegendGame/LegendGameRankPanel.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/ActivityUtil.h"

namespace {

// One button of the hub. The type finds the running activity, whose id is then handed to the
// screen behind the door.
struct LegendGame {
  const char* picture;
  int type;          // type of the game's activity
  const char* door;  // "": the game is not available yet
};
// The index in this table is also the button's tag and its place in the grid. The grid has room
// for four: a fifth entry would land on the third.
constexpr LegendGame kLegendGames[] = {{"lg_game_jieguo.png", 205, "ActivityHitVolesLayer"},
                                       {"lg_game_suya.png", 206, "ActivitySuyaLayer"},
                                       {"lg_game_yongwang.png", 52, "FaCupLayer"},
                                       {"lg_game_qidai.png", 0, ""}};

// Shows the total score and the game buttons. requestInfo() asks the model, and onInfoCb() stores
// the finish status and replaces the 0 that init() put into the total.
class ActivityLegendGameLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    const LayoutHelp& area = *LayoutHelp::getInstance();
    const float upper = area.getMidLayoutTop(), line = area.getMidLayoutBottom() + 14;
    addStandingGround("lg_bkg.jpg");
    add(make<ImageView>("lg_title_textImg.png"), 320, upper - 206);
    add(make<ImageView>("cx_bottom.png"), 320, line);
    const auto* caption = addText<TextView>(*this, texts::activity("scoretip"), {20, line});
    // Placed from the caption's own extent, so the caption has to be added first.
    total_ = addText<TextView>(*this, "0", behind(*caption), {.color = colors::orange});
    total_->setName("total");
    auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_2t.png"), 582, upper - 172);
    rules->setScale(0.8f);
    rules->setName("rules");
    rules->onTap(this, &ActivityLegendGameLayer::showRules);
    auto* ranks = add(GmControl::createImageUIButton("btn_text_zdphb.png"), inBar(560));
    ranks->setName("ranks");
    ranks->onTap(this, &ActivityLegendGameLayer::showRanks);
    for (int game = 0; game < static_cast<int>(std::size(kLegendGames)); ++game) addGame(game);
    return true;
  }

 private:
  void addGame(int game) {
    const char* picture = kLegendGames[game].picture;
    // Even games go left and odd ones right, the first two above the others: game 1 is at +145,
    // +80 from the middle, game 2 at -145, -224. The game number goes in as the tag, from which
    // openGame() finds the entry.
    auto* button = add(make<Button>(picture, picture, picture),
                       Vec{width() / 2 + (game % 2 ? 145 : -145), height() / 2 + (game < 2 ? 80 : -224)}, 0, game);
    button->setName(formatted("game %d", game));
    button->onTap(this, &ActivityLegendGameLayer::openGame);
  }

  void showRules() {
    constexpr int kGamesRules = 125;
    ActivityPop::show(kGamesRules);
  }
  void showRanks() { LayerController::getInstance()->pushSubLayer(make<LegendGameRankPanel>()); }

  void requestInfo() override {
    model_.ask(this, &ActivityLegendGameLayer::onInfoCb, &ActivityLegendGameModel::getLegendGameInfo, activityId());
  }
  void onInfoCb(ActivityLegendGameModel& model) {
    finishStatus_ = model.getFinishStatus();
    total_->setText(model.getTotalScore());
  }

  // The checks run from the table to the server's data: a game without a door ignores the tap
  // silently, while a finished event or a game that isn't open shows a tip.
  void openGame(Widget* button) {
    const LegendGame& game = kLegendGames[button->tag()];
    if (!*game.door) return;
    // The status is 0 until the first answer arrives, so before that a tap passes this check.
    if (finishStatus_ == 1) return void(CommonTip::show(texts::newhelp("del_finish_tip")));
    const ActivitySwitchVo* open = ActivityUtil::getInstance()->activityDic.at(game.type);
    if (!open) return void(CommonTip::show(texts::activity("notOpen2")));
    // The screen gets the id of the game's own activity, not that of this hub.
    openScreen(game.door, open->getId());
  }

  TextView* total_ = nullptr;
  int finishStatus_ = 0;
  Pending<ActivityLegendGameModel> model_;
};

// The names of the two games' doors are repeated in kLegendGames, so a name has to be changed in
// both places.
const Door legendGamesDoor{"ActivityLegendGameLayer", [](int id) { return make<ActivityLegendGameLayer>(id); }};
const Door volesDoor{"ActivityHitVolesLayer", [](int id) { return make<ActivityHitVolesLayer>(id); }};
const Door tilesDoor{"ActivitySuyaLayer", [](int id) { return make<ActivitySuyaLayer>(id); }};

}  // namespace

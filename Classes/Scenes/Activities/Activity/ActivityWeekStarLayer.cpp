// Shows the team of the week.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Activities/Activity/ActivityWeekStarModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// Nothing is known of the week when init() builds the panel, so the date and the pitch stay blank
// until onWeekStarCb fills both from one reply.
class ActivityWeekStarLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kUnderStrip = 42;
    // The room reaches 42 units above the area, under the strip. The picture is centred in it and
    // cut to the same height, so picture and room end together.
    const float room = areaHeight() + kUnderStrip, dateY = height() - 174;
    add(make<Sprite>("lineupBG2.jpg"), Vec{320, areaBottom() + room / 2}, -3)->setPart({0, 98, 640, room});
    addBarButton("shuoming", {this, &ActivityWeekStarLayer::shuomingCallback});
    add(make<Sprite>("weekstar_bkg1.png"), 320, dateY);
    date_ = add(make<TextView>("", 20.0f, Color{255, 207, 17}), 320, dateY);
    lineup_ = add(make<LineupView>(LineupLook{.moves = false, .benchFits = true, .manages = false, .equipment = false}),
                  Vec{0, LayoutHelp::getInstance()->getMidCenterPoint().y - 320}, -2);
    // Only the height is squeezed: a lineup of 800 in a room of 600 is scaled to 0.75, while one
    // that fits keeps its size.
    if (lineup_->height() > room) lineup_->setScale(1, room / lineup_->height());
    lineup_->setName("lineup");
    lineup_->setTouchEnabled(true);
    return true;
  }

 private:
  // Runs from ActivityPanel::onEnter, so the team is asked for anew on each return to the stage.
  void requestInfo() override {
    model_.ask(this, &ActivityWeekStarLayer::onWeekStarCb, &ActivityWeekStarModel::getWeekStarInfo, activityId());
  }

  void onWeekStarCb(ActivityWeekStarModel& model) {
    date_->setText(texts::activity("weekstarStr1", model.getStartTime(), model.getEndTime()));
    lineup_->setDataWithArrayAndFormationId(model.players, model.getFormationId());
    lineup_->setDataTibu(LineupView::benchPlacesOf(model.players), model.players);
  }

  void shuomingCallback() {
    constexpr int kWeekStarRule = 47;
    CommonRulePop::show(kWeekStarRule);
  }

  TextView* date_ = nullptr;
  LineupView* lineup_ = nullptr;
  Pending<ActivityWeekStarModel> model_;
};

// Nothing here calls the door; the panel is found by this string, which must match the name used
// to open it.
const Door weekStarDoor{"ActivityWeekStarLayer", [](int id) { return make<ActivityWeekStarLayer>(id); }};

}  // namespace

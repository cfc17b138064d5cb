// Ten lanterns, each with a line of a poem. Lighting one brings a gift. When all ten are lit, the next batch follows.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/Lantern/ValentineDayAwardPop.h"
#include "Scenes/Festivals/Shared/CentrePair.h"

namespace {

constexpr float kGap = 2;  // points between two texts in one line
// The layout has its lanterns in two panels of kInRow each, so kLanterns must stay at twice kInRow
// unless the layout changes too.
constexpr int kLanterns = 10, kInRow = 5, kLanternRule = 67;

// The panel gets its state from the server through requestInfo and infoCb, which keep the records
// of the lanterns and redraw the page. A tap on a lantern is checked against these records in
// poemBtnCallback and then sent. After the gift, lightGiftCb asks for the state again instead of
// changing it here, so a new batch appears in the same way as the first one.
class ValentineDayLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    auto* ground = add(make<ImageView>("poen_bg.jpg"), Vec{0, bottom()}, -1);
    ground->setAnchor(0, 0);
    ground->setPart({0, 157, 640, areaHeight()});
    constexpr float kDepth = 700, kFoot = 30;
    Panel* area = addFitting(kDepth, kFoot);
    root_ = area->add(loadLayout("ValentineDay.json"), 320, kDepth);
    root_->setAnchor(0.5f, 1);
    add(CommonRulePop::button(kLanternRule), inBar(560), 2);
    auto* awards = add(make<Button>("jl000_1t.png", "jl000_2t.png", "jl000_1t.png"), Vec{590, top() - 28}, 1);
    awards->setName("awards");
    awards->setScale(0.8f);
    awards->onTap(this, &ValentineDayLayer::awardBtnCallback);
    const Label* caption = addText(*this, texts::activity("left_count1"), {10, barLineY()});
    // Placed from the caption's measures, so the caption must already have its text.
    left_ = addText(*this, "", behind(*caption, 2), {.color = {64, 224, 208}});
    left_->setName("lanterns left");
    for (int number = 1; number <= kLanterns; ++number) {
      Button* button = lantern(number);
      // The tag carries the lantern's number, from 1 to 10, to poemBtnCallback.
      button->setTag(number);
      button->onTap(this, &ValentineDayLayer::poemBtnCallback);
    }
    return true;
  }

 private:
  // Numbers start at 1, and the buttons in both panels are named from 1 to 5. Number 7 is
  // therefore "btn_poem2" in "img_panel_2", and number 5 is still "btn_poem5" in "img_panel_1".
  Button* lantern(int number) {
    return root_->get(number > kInRow ? "img_panel_2" : "img_panel_1")
        ->get<Button>(formatted("btn_poem%d", (number - 1) % kInRow + 1));
  }

  void requestInfo() override {
    model_.ask(this, &ValentineDayLayer::infoCb, &ActivityValentineDayModle::getActivityInfo, activityId());
  }
  void infoCb(ActivityValentineDayModle& model) {
    remainCount_ = model.getRemainCount();
    // A finish status other than zero stops further lighting, while the picture for the end in
    // updateLeble needs exactly 1.
    isFinished_ = model.getFinishStatus() != 0;
    // Kept after the response because poemBtnCallback needs the status and the id of the tapped
    // lantern.
    lanterns_ = model.lanternDic;
    updateBtn(model.getVerseId());
    updateLeble(model);
  }

  void updateBtn(int verse) {
    constexpr int kDim = 100, kBright = 255;
    for (int number = 1; number <= kLanterns; ++number) {
      Button* button = lantern(number);
      auto* line = button->get<ImageView>("img_poem");
      line->load(formatted("poem%d_%d.png", verse, number));
      // The records are counted from 0 and the lanterns from 1.
      const ValentineDayVo* record = lanterns_.at(number - 1);
      // Without a record, or with an unknown status, the lantern keeps its picture and opacity.
      // The line of the poem has been changed already.
      if (!record || (record->getStatus() != ValentineDayVo::Dark && record->getStatus() != ValentineDayVo::Lit))
        continue;
      const bool isLit = record->getStatus() == ValentineDayVo::Lit;
      const char* picture = isLit ? "poem_lignht_2t.png" : "poem_lignht_1t.png";
      button->load(picture, picture, picture);
      line->setOpacity(isLit ? kBright : kDim);
    }
  }

  void updateLeble(const ActivityValentineDayModle& model) {
    left_->setText(texts::activity("left_count2", remainCount_));
    Widget* board = root_->get("img_time_bg");
    board->get<TextView>("lab_time")->setText(model.getTime());
    // Must follow setText, since the width of the new time decides where the pair is centred.
    centrePair(*board->get("lab_timeDes"), *board->get("lab_time"), 0, kGap);
    root_->get<ImageView>("img_current")
        ->load(model.getFinishStatus() == 1 ? "poem_finihAll.png" : formatted("poem_batch_%d.png", model.getNumber()));
    // Without the name of a prize, one general tip takes the place of the two texts that announce
    // it.
    const bool hasPrize = !model.getPropName().empty();
    root_->get("lab_tip")->setVisible(!hasPrize);
    for (const char* part : {"lab_tip_1", "lab_tip_2"}) root_->get(part)->setVisible(hasPrize);
    root_->get<TextView>("lab_tip_2")->setText(model.getPropName());
    centrePair(*root_->get("lab_tip_1"), *root_->get("lab_tip_2"), 320, kGap);
  }

  void poemBtnCallback(Widget* button) {
    // The order of the tests decides which message the player sees: a finished activity comes
    // first, then a lantern that is already lit, and last the lack of tries.
    if (isFinished_) return void(CommonTip::show(texts::activity("finishLightTip")));
    const ValentineDayVo* record = lanterns_.at(button->tag() - 1);
    if (!record) return;
    if (record->getStatus() != ValentineDayVo::Dark) return void(CommonTip::show(texts::activity("lighted")));
    if (remainCount_ <= 0) return void(CommonTip::show(texts::activity("not_enought_count")));
    model_.ask(this, &ValentineDayLayer::lightGiftCb, &ActivityValentineDayModle::getLightAward, activityId(),
               record->getId());
  }
  // The gift is handed over first. The new request then brings the remaining count, the lit
  // lantern and, if the batch is complete, the next verse.
  void lightGiftCb(ActivityValentineDayModle& model) {
    gain(model.awardDic);
    requestInfo();
  }
  void awardBtnCallback() { keepPop(ValentineDayAwardPop::show(activityId())); }

  Dictionary<ValentineDayVo> lanterns_;
  int remainCount_ = 0;
  bool isFinished_ = false;
  Widget* root_ = nullptr;
  Label* left_ = nullptr;
  Pending<ActivityValentineDayModle> model_;
};

const Door lanternDoor{"ValentineDayLayer", [](int id) { return make<ValentineDayLayer>(id); }};

}  // namespace

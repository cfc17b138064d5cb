// The chests that the week's activity points open.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Home/Daily/ActiveAwardPop.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

// Shows up to seven chests, places 1 to 7, from the awards in the last answer. Touching one opens
// its pop; once the chest is claimed, the pop's notification marks it as taken here and plays the
// opening, without a new request. showChest() draws a place from its award and can be repeated at
// any time.
class ActivityActiveLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  ~ActivityActiveLayer() override {
    Armature::removeFile(kOpening);
    Armature::removeFile(kShine);
  }

  bool init() override {
    const float middle = width() / 2, groundHeight = areaHeight() + 6;
    // The ground is 6 higher than the area and begins 2 above its top. For an area of 800 it is
    // 806 high and ends 804 below the top, so it reaches past both edges.
    add(make<ImageView>("active_bg.jpg"), middle, top() + 2 - groundHeight / 2)->setPart({0, 157, 640, groundHeight});
    auto* head = add(make<ImageView>("active_top.png"), middle, top());
    head->setAnchor(0.5f, 1);
    timer_ = addClock({middle, top() - head->height() / 2 - 28}, "active_time");
    timer_->setColor(colors::yellow);
    // When the time has run out, the info is requested again, which brings new chests and a new
    // time.
    timer_->thenAsk({this, &ActivityActiveLayer::requestInfo});
    chests_ = addLayout("activePanel.json", {middle, top() - 123}, {0.5f, 1});
    points_ = add(make<TextView>(texts::activity("active_num", 0), 20.0f, colors::yellow), 10, bottom() + 15);
    points_->setAnchor(0, 0.5f);
    add(GmControl::createUIButton("goto"), inBar(320))->onTap(this, &ActivityActiveLayer::goBtnCallback);
    // Shown while a chest is being opened, and hidden again by endOpening().
    cover_ = add(make<TouchCover>());
    return true;
  }

  void onEnter() override {
    ActivityPanel::onEnter();
    observe("ActiveAwardGet", &ActivityActiveLayer::notificationCallback);
  }

  void onExit() override {
    // Leaving in the middle of an opening would otherwise keep the chest's picture hidden and the
    // cover shown.
    endOpening();
    ActivityPanel::onExit();
  }

 private:
  static constexpr const char *kShine = "kelingqu/kelingqu.ExportJson",
                              *kOpening = "active_boxopen/active_boxopen.ExportJson";
  static constexpr int kMostChests = 7;
  enum SlotTag { kPicture = 0, kLock = 1, kNeed = 3, kSparks = 1001, kReadyShine = 1002 };

  // Place 3 gives "active_box3_1t.png" when closed and "active_box3_2t.png" when open.
  static std::string chestPicture(int place, bool open) {
    return formatted("active_box%d_%dt.png", place, open ? 2 : 1);
  }
  // Looks only at direct children, since the content of a slot has tags in the same range.
  ImageView* slotAt(int place) const { return place <= kMostChests ? as<ImageView>(chests_->child(place)) : nullptr; }

  void requestInfo() override {
    model_.ask(this, &ActivityActiveLayer::onMainInfoCb, &ActivityActiveModel::getActivityInfo, activityId());
  }

  void onMainInfoCb(ActivityActiveModel& model) {
    awards_ = model.awards;
    // Places count from 1, so 0 can stand for no chest in touched_ and opened_.
    for (int place = 1; place <= kMostChests; ++place) showChest(place);
    timer_->setLeftTime(model.getRemainingTime());
    points_->setText(texts::activity("active_num", model.getPropNum()));
    refreshTip();
  }

  void showChest(int place) {
    ImageView* slot = slotAt(place);
    if (!slot) return;
    const ActiveAwardVo* chest = awards_.at(place);
    // A place without an award is hidden, which also clears chests left from an earlier answer.
    slot->setVisible(chest);
    if (!chest) return;
    slot->get<PictureTextView>(kNeed)->setText(chest->getSumMoney());
    slot->onTap(this, &ActivityActiveLayer::awardBtnCallback);

    const int status = chest->getAwardStatus();
    // With an unknown status the slot keeps its pictures, though its points and its touch handler
    // are already set.
    if (status < AwardPop::Closed || status > AwardPop::Taken) return;
    const bool ready = status == AwardPop::Ready;
    slot->load(ready ? "active_block2.png" : "active_block1.png");
    slot->get<ImageView>(kPicture)->load(chestPicture(place, status == AwardPop::Taken));
    slot->get<Widget>(kLock)->setVisible(status == AwardPop::Closed);
    // Looking for an existing shine first means that a ready chest drawn twice doesn't get two,
    // and that one no longer ready loses its shine.
    Node* shine = slot->child(kReadyShine);
    if (shine && !ready) shine->remove();
    if (!shine && ready) slot->add(freshArmature("kelingqu"), Vec{}, 0, kReadyShine)->play("anim");
  }

  void refreshTip() {
    bool ready = false;
    // One ready chest is enough for the tip. Places above 7 have no slot and are left out, since
    // the player couldn't claim them here.
    for (auto [place, chest] : awards_) ready |= place <= kMostChests && chest.getAwardStatus() == AwardPop::Ready;
    TipUtil::getInstance()->setWeekTaskStatus(ready);
  }

  void awardBtnCallback(Widget* slot) {
    // The notification handler takes no chest id, so the place is remembered here for it.
    touched_ = slot->tag();
    if (const ActiveAwardVo* chest = awards_.at(touched_)) ActiveAwardPop::show(*chest, activityId());
  }

  void notificationCallback() {
    ActiveAwardVo* chest = awards_.at(touched_);
    if (!chest) return;
    // The status must change before the animation, because endOpening() draws the chest from it.
    chest->setAwardStatus(AwardPop::Taken);
    awardGetAnim(*slotAt(touched_));
    refreshTip();
  }

  void awardGetAnim(ImageView& slot) {
    cover_->show();
    if (opening_) opening_->remove();
    // The still picture would show behind the animation; endOpening() brings it back.
    slot.get<Widget>(kPicture)->setVisible(false);
    opening_ = slot.add(freshArmature("active_boxopen"));
    opened_ = touched_;
    // One animation serves all chests: its two bones get the closed and the open picture of this
    // place.
    if (Bone* closed = opening_->bone("1t")) closed->setDisplay(make<Sprite>(chestPicture(opened_, false)));
    if (Bone* open = opening_->bone("2t")) open->setDisplay(make<Sprite>(chestPicture(opened_, true)));
    opening_->onMovement({this, &ActivityActiveLayer::animCallBack});
    opening_->play("anim");
    // The sparks start 0.9 seconds into the opening.
    run(act::sequence({act::delay(0.9f), act::call(this, &ActivityActiveLayer::showParticle)}));
  }

  void showParticle() {
    ImageView* slot = slotAt(touched_);
    if (Node* before = slot->child(kSparks)) before->remove();
    slot->add(make<Particles>("eliteAnim/open quest.plist"), Vec{}, 0, kSparks)->setScale(1.3f);
  }

  void animCallBack(const MovementEvent& event) {
    if (event.kind == MovementEvent::Complete) endOpening();
  }

  void endOpening() {
    // Resetting the place first makes a second call harmless, for instance when the screen is left
    // after the animation has completed.
    const int place = std::exchange(opened_, 0);
    if (place == 0) return;
    // The armature is only hidden here; the next awardGetAnim() removes it.
    opening_->setVisible(false);
    slotAt(place)->get<Widget>(kPicture)->setVisible(true);
    // The status is now Taken, so this puts the open picture in place and removes the shine.
    showChest(place);
    cover_->hide();
  }

  void goBtnCallback() { openScreen("DailyTaskLayer"); }

  CommonTimer* timer_ = nullptr;
  Widget* chests_ = nullptr;
  TextView* points_ = nullptr;
  Armature* opening_ = nullptr;
  TouchCover* cover_ = nullptr;
  Dictionary<ActiveAwardVo> awards_;
  int touched_ = 0, opened_ = 0;  // index of the touched chest, and of the chest whose opening is being shown, or 0
  Pending<ActivityActiveModel> model_;
};

const Door activePointsDoor{"ActivityActiveLayer", [](int id) { return make<ActivityActiveLayer>(id); }};

}  // namespace

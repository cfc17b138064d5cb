// For a player who has come back: he enters the code of the player who invited him, and gets tasks for some days.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/Jumps.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"
#include "Scenes/Trades/PlayerRecall/PlayerRecallPanel.h"

namespace {

// jumpBtnEvent() opens this jump number itself, so it has no entry in kBackJumps.
constexpr int kFormationStudy = 36;
// The entries for 35 and for 37 run from the highest level limit down to one without a limit. Keep
// a new entry in that order.
constexpr Jump kBackJumps[] = {Jump::nothing(15),
                               Jump::over(35, "LegendStoryLayer").fromLevel(45),
                               Jump::over(35, "SocietyLayer").fromLevel(35),
                               Jump::over(35, "StadiumSceneModify"),
                               Jump::over(37, "PreTrainLayer").fromLevel(55),
                               Jump::over(37, "TrainMainLayer").fromLevel(45),
                               Jump::over(37, "StadiumSceneModify")};

// An answer to requestInfo() fills dayDic_, newDay_ and started_, and showDay() draws the panel
// from them. The arrows change only curDay_ and draw again without a request. Starting, using a
// code and claiming each have a request and a callback of their own, which share request_.
class ActivityPlayerBackLayer : public PlayerRecallPanel {
 public:
  using PlayerRecallPanel::PlayerRecallPanel;

  bool init() override {
    setUp("pr_text2.png");
    box_ = board_->addNode(
        GmControl::createEditBox({350, 40}, "tc_4.png", texts::activity("invitecode"), EditBox::Hides::Sensitive), -72,
        -91);
    box_->setName("invite code");
    box_->setMaxLength(0);
    box_->setFont(20, colors::black);
    lingqu_ = board_->add(make<Button>("lingqu001_1t.png", "lingqu001_2t.png", "lingqu001_3t.png"), 153, -91);
    lingqu_->setName("use code");
    lingqu_->setZooms(false);
    lingqu_->onTap(this, &ActivityPlayerBackLayer::requestCode);
    // The code can't be entered or sent until infoCb() has learned whether one was used already.
    setCodeOpen(false);

    title_ = add(make<PictureTextView>("", "title_font.fnt"), width() / 2, titleY());
    title_->setName("day");
    title_->setScale(1.2f);
    left_ = addArrow("pr_left", 212, &ActivityPlayerBackLayer::leftBtnCallback);
    right_ = addArrow("pr_right", 428, &ActivityPlayerBackLayer::rightBtnCallback);
    // The start button takes the same place as the title of the day. showDay() shows one or the
    // other, depending on started_.
    open_ = add(make<Button>("pr_open_1t.png", "pr_open_2t.png"), width() / 2, titleY());
    open_->setName("start");
    open_->setZooms(false);
    open_->onTap(this, &ActivityPlayerBackLayer::openBtnCallback);
    effect_ = open_->addNode(freshArmature("pr_btn_eft"));
    // Whether the tasks have been started is known only from the first answer, so neither the
    // button nor the title with its arrows shows before it.
    for (Node* part : std::initializer_list<Node*>{title_, left_, right_, open_}) part->setVisible(false);

    list_->onClaim = {this, &ActivityPlayerBackLayer::requestAward};
    list_->onGo = {this, &ActivityPlayerBackLayer::jumpBtnEvent};
    addRuleButton({this, &ActivityPlayerBackLayer::ruleBtnCallback});
    return true;
  }

 private:
  using Tasks = ActivityPlayerModel::Tasks;

  ControlButton* addArrow(const std::string& picture, float x, void (ActivityPlayerBackLayer::*tapped)()) {
    // The three pictures share a stem: "pr_left" gives pr_left.png, pr_leftH.png and pr_leftD.png.
    auto* arrow = add(GmControl::createButton(picture + ".png", picture + "H.png", picture + "D.png", {this, tapped}),
                      x, titleY());
    arrow->setName(picture == "pr_left" ? "day before" : "next day");
    return arrow;
  }

  void requestInfo() override {
    request_.ask(this, &ActivityPlayerBackLayer::infoCb, &ActivityPlayerModel::backInfo, activityId());
  }
  void infoCb(ActivityPlayerModel& model) {
    timer_->setLeftTime(model.getRemainingTime());
    newDay_ = model.getNewDay();
    started_ = model.getOpenStatus() == ActivityPlayerModel::kStarted;
    // curDay_ starts at 0, so the first answer with a day chooses the newest one. Later answers,
    // such as the one requested by startCb(), leave the player on the day he is looking at.
    if (curDay_ < 1) curDay_ = newDay_;
    dayDic_ = model.dayDic;
    // An empty code from the server doesn't wipe out what the player may have typed.
    if (!model.getInviteCode().empty()) box_->setText(model.getInviteCode());
    setCodeOpen(model.getCodeStatus() != ActivityPlayerModel::kCodeUsed);
    showDay();
  }

  void setCodeOpen(bool open) {
    lingqu_->setEnabled(open);
    box_->setEnabled(open);
  }

  // ---- the days

  void leftBtnCallback() { updateDay(-1); }
  void rightBtnCallback() { updateDay(1); }
  // Moves only to a day that dayDic_ has. If the last one is 7, a step of 1 looks for 8 and
  // changes nothing, so curDay_ stays valid for showDay().
  void updateDay(int step) {
    if (!dayDic_.has(curDay_ + step)) return;
    curDay_ += step;
    showDay();
  }

  // Draws everything that depends on started_, curDay_ and dayDic_, so call it after changing one
  // of them. Each arrow is enabled only if updateDay() could go that way. If the day has no entry,
  // the list isn't filled anew.
  void showDay() {
    open_->setVisible(!started_);
    started_ ? effect_->stop() : effect_->play("pr_btn_eft");
    for (Node* part : std::initializer_list<Node*>{title_, left_, right_}) part->setVisible(started_);
    title_->setText(texts::title(formatted("day%d", curDay_)));
    left_->setEnabled(dayDic_.has(curDay_ - 1));
    right_->setEnabled(dayDic_.has(curDay_ + 1));
    if (const Tasks* tasks = dayDic_.at(curDay_)) showTasks(*tasks);
  }

  // The base draws the row first. Before the start, and for days after newDay_, a picture then
  // replaces the claim button: with newDay_ 3, tasks of day 3 keep the button and those of day 4
  // lose it. The button is found by its name, "claim" and the task's id.
  void showTask(Widget& row, const Claim& task) override {
    PlayerRecallPanel::showTask(row, task);
    if (started_ && curDay_ <= newDay_) return;
    row.get(formatted("claim %d", task.id))->setVisible(false);
    row.add(make<ImageView>("pr_noopen.png"), 542, 78);
  }

  // ---- start, code, awards

  void openBtnCallback() {
    CsCommonPop::show({}, texts::activity("backstart"), {this, &ActivityPlayerBackLayer::requestStart});
  }
  void requestStart() {
    request_.ask(this, &ActivityPlayerBackLayer::startCb, &ActivityPlayerModel::backStart, activityId());
  }
  void startCb(ActivityPlayerModel& model) {
    timer_->setLeftTime(model.getRemainingTime());
    // Shows the tasks as started at once, without waiting for the answer to the request below.
    started_ = true;
    showDay();
    requestInfo();  // the server may count the days from now on
  }

  void requestCode() {
    const std::string code = box_->code();
    if (code.empty()) return void(CommonTip::show(texts::activity("invitecode")));
    // The code is kept only if the request went out. codeCb() writes it back into the box, which
    // the player may have edited in the meantime.
    if (request_.ask(this, &ActivityPlayerBackLayer::codeCb, &ActivityPlayerModel::backCode, activityId(), code))
      code_ = code;
  }
  void codeCb(ActivityPlayerModel& model) {
    box_->setText(code_);
    setCodeOpen(false);
    gain(model.awardDic);
  }

  // Keeps hold of the task's record, not just its id. The player may turn to another day before
  // the answer comes, and awardCb() must still mark the task that was claimed.
  void requestAward(const Claim& task) {
    Tasks* tasks = dayDic_.at(curDay_);
    if (tasks &&
        request_.ask(this, &ActivityPlayerBackLayer::awardCb, &ActivityPlayerModel::backAward, activityId(), task.id))
      claimed_ = Ref(tasks->at(task.id));
  }
  void awardCb(ActivityPlayerModel& model) {
    constexpr int kTaken = 2;
    // The status is changed here, without asking for the tasks again. showDay() then builds the
    // list from the changed record.
    if (claimed_) claimed_->setAwardStatus(kTaken);
    showDay();
    gain(model.awardDic);
  }

  void jumpBtnEvent(const Claim& task) {
    if (task.jump == kFormationStudy) return openFormationStudy(StudyBook::Formation);
    jumpByGuide(task.jump, kBackJumps);
  }

  void ruleBtnCallback() {
    constexpr int kBackRule = 52;
    CommonRulePop::show(kBackRule);
  }

  Dictionary<Tasks> dayDic_;
  Ref<ActivityPlayerVo> claimed_;
  std::string code_;  // code that was sent
  // Both count from 1; 0 means that no answer has set them yet.
  int curDay_ = 0, newDay_ = 0;
  bool started_ = false;
  EditBox* box_ = nullptr;
  Button *lingqu_ = nullptr, *open_ = nullptr;
  PictureTextView* title_ = nullptr;
  ControlButton *left_ = nullptr, *right_ = nullptr;
  Armature* effect_ = nullptr;
};

const Door playerBackDoor{"ActivityPlayerBackLayer", [](int id) { return make<ActivityPlayerBackLayer>(id); }};

}  // namespace

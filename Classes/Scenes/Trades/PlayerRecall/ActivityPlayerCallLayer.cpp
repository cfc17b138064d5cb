// For a player who invites others to come back: his invite code, and his tasks.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/PlayerRecall/PlayerRecallPanel.h"
#include "Util/Phone/SystemUtil.h"

namespace {

// requestInfo() gets the invite code and the tasks, and infoCb() shows them. There are no days
// here: taskDic_ holds the whole list, and it is shown again after each claim.
class ActivityPlayerCallLayer : public PlayerRecallPanel {
 public:
  using PlayerRecallPanel::PlayerRecallPanel;

  bool init() override {
    setUp("pr_text1.png");
    board_->add(make<ImageView>("pr_text3.png"), -62, -39);
    // Stays empty until infoCb() fills in the player's own code. copyBtnCallback() reads the code
    // back from this label.
    code_ = addText<TextView>(*board_, "", {-237, -91}, {.size = 30});
    code_->setName("invite code");
    auto* copy = board_->add(make<Button>("btn_copy_1t.png", "btn_copy_2t.png"), 153, -91);
    copy->setName("copy");
    copy->setZooms(false);
    copy->onTap(this, &ActivityPlayerCallLayer::copyBtnCallback);
    auto* title = add(make<PictureTextView>(texts::title("zhjlrw"), "title_font.fnt"), width() / 2, titleY());
    title->setScale(1.2f);
    list_->onClaim = {this, &ActivityPlayerCallLayer::requestAward};
    addRuleButton({this, &ActivityPlayerCallLayer::ruleBtnCallback});
    return true;
  }

 private:
  void requestInfo() override {
    request_.ask(this, &ActivityPlayerCallLayer::infoCb, &ActivityPlayerModel::callInfo, activityId());
  }
  // Keeps the tasks in taskDic_, because requestAward() looks up the claimed one there and
  // awardCb() shows the list again without a new request.
  void infoCb(ActivityPlayerModel& model) {
    timer_->setLeftTime(model.getRemainingTime());
    code_->setText(model.getInviteCode());
    taskDic_ = model.taskDic;
    showTasks(taskDic_);
  }

  void requestAward(const Claim& task) {
    // awardCb() uses claimed_ without a check, so it has to be set whenever a request goes out. A
    // refused request leaves the earlier record in place.
    if (request_.ask(this, &ActivityPlayerCallLayer::awardCb, &ActivityPlayerModel::callAward, activityId(), task.id))
      claimed_ = Ref(taskDic_.at(task.id));
  }
  void awardCb(ActivityPlayerModel& model) {
    constexpr int kTaken = 2;
    // Mark the record before showing the list: showTasks() reads the status to choose the row's
    // state and its place.
    claimed_->setAwardStatus(kTaken);
    showTasks(taskDic_);
    gain(model.awardDic);
  }

  void copyBtnCallback() {
    constexpr int kCodeCopied = 5;
    // Copies the text as the label shows it, then confirms with a tip and logs the copy.
    SystemUtil::getInstance()->copyText(code_->text());
    CommonTip::show(texts::activity("copysuccess"));
    make<LogToServerModel>()->mainLogToServer(kCodeCopied, 0);
  }

  void ruleBtnCallback() {
    constexpr int kCallRule = 53;
    CommonRulePop::show(kCallRule);
  }

  ActivityPlayerModel::Tasks taskDic_;
  Ref<ActivityPlayerVo> claimed_;
  TextView* code_ = nullptr;
};

const Door playerCallDoor{"ActivityPlayerCallLayer", [](int id) { return make<ActivityPlayerCallLayer>(id); }};

}  // namespace

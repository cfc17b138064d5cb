/*
 * Shows the tasks of the Formation book with their states, the goods they earn and a button that
 * claims them. Each entry asks the model for the tasks, and onTaskCb then fills the claim button,
 * the rows and the goods. A tap on the button sends a second request, whose response marks the
 * reward as taken, shows what was gained and clears the tip.
 */
#include "Scenes/Grounds/FormationStudy/FormationTaskPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Place 0 is written to tag 4, so the third task lands on tag 6, the last one.
constexpr int kFirstRow = 4, kLastTask = 6;  // tags of rows; a completed last task has a text of its own
constexpr ClaimButtons kClaimPictures{.ready = "lottery_lingqu_001_1t.png",
                                      .pressed = "lottery_lingqu_001_2t.png",
                                      .taken = "lottery_lingqu_001_4t.png",
                                      .locked = "lottery_lingqu_001_3t.png"};

}  // namespace

bool FormationTaskPop::init() {
  setUp({.board = ""});
  layout_ = addLayout("fmTaskPop.json");
  layout_->get<ImageView>(100)->load("pop_rule.png");
  auto* close = layout_->get<Button>(1);
  close->load("signinclose.png", "signinclose.png", "signinclose.png");
  close->onTap(this, &Pop::close);
  claim_ = layout_->get<Button>(11);
  claim_->onTap(this, &FormationTaskPop::claim);
  // Draws the button for status 0 until the response brings the real one.
  showClaim(0);
  return true;
}

void FormationTaskPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &FormationTaskPop::onTaskCb, &FormationStudyModel::taskInfo);
}

void FormationTaskPop::onTaskCb(FormationStudyModel& model) {
  showClaim(model.getAwardStatus());
  int place = 0;
  for (auto [section, status] : model.taskMatchDic) showTask(place++, static_cast<int>(section), status.value);
  showGoods(*layout_, model.awardDic,
            {.first = {320, 400}, .width = 0, .step = 110, .centred = true, .tappable = false});
}

void FormationTaskPop::showTask(int place, int id, int status) {
  constexpr int kOpen = 1, kCompleted = 2;
  auto* row = as<TextView>(layout_->widgetByTag(kFirstRow + place));
  // A place without a text under its tag is skipped, so surplus tasks are dropped.
  if (!row) return;
  const FormationSectionVo section = StudyPages::of(StudyBook::Formation).sectionOf(id);
  row->setText(texts::stadium("task_title", section.getMatchNumber()));
  auto* name = row->get<TextView>(1);
  name->setText(section.getName());
  // The name starts 10 units behind the title, so the title must be set first.
  name->setX(row->width() + 10);
  auto* state = row->get<TextView>(2);
  // With a status other than these two, the text of the layout stays, in red.
  if (status == kOpen) state->setText(texts::stadium("task_state1"));
  if (status == kCompleted) state->setText(texts::stadium(row->tag() == kLastTask ? "task_state3" : "task_state2"));
  state->setColor(status == kCompleted ? colors::green : colors::red);
}

void FormationTaskPop::showClaim(int status) {
  const ClaimState state = ClaimNumbers{}.stateOf(status);
  showClaimButton(*claim_, state, false, kClaimPictures);
}

void FormationTaskPop::claim() { request_.ask(this, &FormationTaskPop::onAwardCb, &FormationStudyModel::getAward); }

void FormationTaskPop::onAwardCb(FormationStudyModel& model) {
  constexpr int kTaken = 2;
  showClaim(kTaken);
  gainAndShow(model.awardDic);
  // Cleared before the notification, so that a listener that reads the status finds the new value.
  TipUtil::getInstance()->setFormationStatus(0);
  notifications::post("UpdateTaskTip");
}

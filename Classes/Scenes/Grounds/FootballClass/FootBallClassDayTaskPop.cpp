/*
 * Turns homework tasks into a list of claimable rows and hands out their awards. Entering the pop
 * asks the model for the tasks, and enterCb converts them to Claim rows. A tap on a row reaches
 * claim through onClaim, which sends the request and remembers the task id. lignquAwardCb then
 * shows the goods and marks that row.
 */
#include "Scenes/Grounds/FootballClass/FootBallClassDayTaskPop.h"

#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Status numbers as the model gives them, used for loaded tasks and for the answer to a claim
// alike.
constexpr ClaimNumbers kHomework{.locked = 0, .ready = 1, .taken = 2};
const ClaimKind kHomeworkRows{.row = {477, 120},
                              .text = {10, -60},
                              .fontSize = 20,
                              .behind = 2,
                              .progressColor = colors::yellow,
                              .reachedColor = colors::yellow,
                              .goods = {.first = {307, -60}, .width = 72, .most = 1, .origin = "2"},
                              .button = {-77, 0},
                              .buttons = kAwardButtons,
                              .line = "awa_line2.png"};

}  // namespace

bool FootBallClassDayTaskPop::init() {
  setUp({.board = ""});
  Widget* root = addLayout("FootBallClassDayTaskPop.json");
  root->get<ImageView>("img_bg")->load("awaed_pop1.png");
  root->get<ImageView>("img_light")->load("awaed_popTitle1.png");
  root->get<ImageView>("img_top")->load("awaed_popTitle.png");
  auto* close = root->get<Button>("btn_close");
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(this, &Pop::close);
  root->add(makeFrame({477, 376}, "awaed_pop2.png"), 320, 304);
  const Widget& place = *root->get("listView");
  list_ = root->add(make<ClaimList>(kHomeworkRows, place.size()), Vec{place.box().x, place.box().y}, 1);
  list_->onClaim = {this, &FootBallClassDayTaskPop::claim};
  return true;
}

void FootBallClassDayTaskPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &FootBallClassDayTaskPop::enterCb, &FootballClassModel::getDayTaskInfo);
}

void FootBallClassDayTaskPop::enterCb(FootballClassModel& model) {
  std::vector<Claim> tasks;
  for (auto [id, task] : model.dayTaskDic)
    tasks.push_back({.id = task.getHomeworkId(),
                     .state = kHomework.stateOf(task.getHomeworkStatus()),
                     .text = task.getHomeworkDesc(),
                     .goods = task.propDic,
                     .have = task.getCompleteNum(),
                     .need = task.getAwardNum()});
  list_->show(tasks);
}

void FootBallClassDayTaskPop::claim(const Claim& task) {
  // claimed_ changes only when ask accepts the request, so that the answer marks the row it was
  // sent for.
  if (task.id > 0 &&
      request_.ask(this, &FootBallClassDayTaskPop::lignquAwardCb, &FootballClassModel::getLingquDayTask, task.id))
    claimed_ = task.id;
}

void FootBallClassDayTaskPop::lignquAwardCb(FootballClassModel& model) {
  gainAndShow(model.awardDic);
  list_->mark(claimed_, kHomework.stateOf(model.getAwardStatus()));
  // Once no row is ready, the tip is cleared before the notification is posted, because
  // FootballClassLayer reads it in updateTips to redraw its dots.
  if (list_->countReady() > 0) return;
  TipUtil::getInstance()->setFootBallClassTip(0);
  notifications::post("FootballClasTip");
}

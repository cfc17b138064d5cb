/*
 * Shows the goals of the growth guide and hands out their rewards. Entering the pop requests the
 * goals. That response and the one to a claimed reward both pass through take(), which stores the
 * goals and builds the list anew. Each row offers a claim, a jump to another screen or just a
 * picture, depending on the goal's status. Building the list also updates the guide's tip in
 * TipUtil.
 */
#include "Scenes/Home/Growth/GuidePop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/Jumps.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GoodsPicture.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/scroll.h"

namespace {

// Compared with the status in the server's records, so the order and the start at 1 matter.
enum Status { Closed = 1, Running, Ready, Taken };

}  // namespace

bool GuidePop::init() {
  if (!setUp({.board = "guide_img1.png", .closesOutside = true})) return false;
  Node& pop = *board();
  const Vec middle = pop.size().middle();
  pop.setY(pop.position().y + 53);
  auto* host = addWidgets(pop);
  list_ = host->add(make<ListView>(), middle.x - 246, middle.y - 338);
  list_->setSize(492, 620);
  auto* tip = pop.add(make<Label>(texts::helper("GuidePopTip"), 20.0f, colors::yellow), middle.x - 246, middle.y - 390);
  tip->setAnchor(0, 0.5f);
  const std::string head = AuditUtil::getInstance()->getHelperHeadImage(user().teamInfo.getClub());
  addButton(head, head, middle.x + 175, middle.y - 395, {this, &GuidePop::helpCallback})->setName("assistant");
  return true;
}

void GuidePop::onEnter() {
  Pop::onEnter();
  model_.send(this, &GuidePop::taskCb, &GuideModel::taskInfo);
}

// Needs a model with the full set of goals, since it replaces all that were there.
void GuidePop::take(const GuideModel& model) {
  tasks_ = model.taskDic;
  updateData();
}

void GuidePop::taskCb(GuideModel& model) {
  if (model.getCode() == code::kSuccess)
    take(model);
  else
    CommonTip::show(model.getMsg());
}

// Builds all rows from tasks_ and notes on the way whether a reward can be claimed. One goal that
// is Ready is enough for a tip status of 2; with none it is 1.
void GuidePop::updateData() {
  list_->removeAll();
  bool waits = false;
  for (auto [type, task] : tasks_) {
    addTask(task);
    waits |= task.getTaskStatus() == Ready;
  }
  list_->scrollToTop(0.2f);
  TipUtil::getInstance()->setMidGuideStatus(waits ? 2 : 1);
}

void GuidePop::addTask(const GuideTaskVo& task) {
  // The type of goal that shows a bar with its progress; the others show their description.
  constexpr int kCounts = 6;
  auto* row = list_->append(make<Panel>(492.0f, 112.0f));
  row->add(make<ImageView>("guide_line.png"), 246, 5);
  const auto text = [&](const std::string& shown, float size, float x, float y) {
    auto* label = row->add(make<TextView>(shown, size), x, y);
    label->setAnchor(0, 0.5f);
    return label;
  };
  text(task.getName(), 22, 20, 76);
  if (task.getType() == kCounts) {
    row->add(make<ImageView>("guide_img3.png"), 150, 36);
    auto* bar = row->add(make<LoadingBar>("guide_img4.png"), 150, 36);
    // A goal that needs nothing shows an empty bar, which avoids a division by zero. With 3 of 4
    // done the bar stands at 75.
    bar->setPercent(
        task.getNeedNum() < 1 ? 0 : 100 * static_cast<float>(task.getNum()) / static_cast<float>(task.getNeedNum()));
    row->add(make<TextView>(formatted("%d/%d", task.getNum(), task.getNeedNum()), 18.0f), 150, 36)
        ->setOutline({4, 13, 21}, 1);
  } else {
    text(task.getDesc(), 22, 20, 36);
  }
  // A goal may come without a reward, and then this place stays empty.
  if (task.award) row->addNode(goodsPicture(*task.award, 72, buttonPriority()), 330, 56);
  // The tag carries what the tap handler needs: the id of the goal for requestAward(), the kind of
  // jump for jumoToWithType().
  const auto button = [&](const char* picture, int tag, void (GuidePop::*tap)(Widget*)) {
    auto* made = row->add(make<Button>(picture), 432, 56);
    made->setTag(tag);
    made->onTap(this, tap);
    return made;
  };
  const int status = task.getTaskStatus();
  // The order of the cases matters. A running goal without a jump falls through to the last case
  // and shows guide_img5.png; a closed one of level 3 shows guide_level3.png. A status outside 1
  // to 4 shows nothing here.
  if (status == Ready)
    button("lingqu001_1t.png", task.getId(), &GuidePop::requestAward)->setName(formatted("take %d", task.getId()));
  else if (status == Running && task.getJump() > 0)
    button("dt_jump_1t.png", task.getJump(), &GuidePop::jumoToWithType)->setName(formatted("jump %d", task.getJump()));
  else if (status >= Closed && status <= Taken)
    row->add(make<ImageView>(status == Closed    ? formatted("guide_level%d.png", task.getLevel())
                             : status == Running ? std::string("guide_img5.png")
                                                 : std::string("guide_img6.png")),
             432, 56);
}

void GuidePop::requestAward(Widget* button) { model_.ask(this, &GuidePop::awardCb, &GuideModel::award, button->tag()); }

void GuidePop::awardCb(GuideModel& model) {
  // A status of 0 or less leaves the user's stored status as it is.
  if (model.getMidGuideStatus() > 0) user().setMidGuideStatus(model.getMidGuideStatus());
  take(model);
  // The goods are credited before the branches below, so they count even when the pop closes
  // without showing them.
  for (auto [place, goods] : model.awardDic)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  // Any status but 1 keeps the guide open and shows the goods received, if there are some. With 1
  // the assistant speaks instead, and the guide closes.
  if (model.getMidGuideStatus() != 1) {
    if (model.awardDic.count() > 0) PropertyPop::show(model.awardDic);
    return;
  }
  NewbieHelperPop::show(texts::helper("GuidePop"));
  close();
}

void GuidePop::jumoToWithType(Widget* button) {
  // Read before close(), because the button belongs to the pop that is being closed.
  const int type = button->tag();
  close();
  jumpByGuide(type);
}

void GuidePop::helpCallback() {
  const TipUtil& tips = *TipUtil::getInstance();
  close();
  // The help opens at the assistant if the two statuses add up to anything but 0: 0 and 1 lead
  // there, 0 and 0 to the main page.
  openScreen("NewHelpPop", HelpWish{tips.getCoachAwardStatus() + tips.getNewAssistantStatus() ? HelpWish::kAssistant
                                                                                              : HelpWish::kMain});
}

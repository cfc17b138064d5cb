/*
 * Draws a run as a map of nodes and moves it on as matches are won. The shared state is run_:
 * init() draws its nodes, and each result changes the record first and then the widgets. A tap
 * asks for the current node's details and opens the start screen on top; the result comes back as
 * a notification, which lets the stars grow and opens the next node a little later. isPassing_
 * marks the time between these two steps, when the run's number still names the node just won. A
 * sweep instead marks all nodes as passed at once and then shows the award.
 */
#include "Scenes/Matches/Review/ReviewSectionLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Campaigns/LegendReviewData.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Review/ReviewStartLayer.h"
#include "Scenes/Matches/Review/SweepAwardPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

// Tags in a node of "SectionPanel.json".
namespace runNode {
enum { Line = 1001, Picture = 1002, Name = 1006, FirstStar = 1007 };
}

constexpr int kNodes = 12;
constexpr float kNodeDistance = 210, kStarGrows = 0.3f;

}  // namespace

bool ReviewSectionLayer::init() {
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom();
  add(make<Sprite>("lr_sec_bg1.jpg"), size().middle(), -2);
  add(make<ImageView>("legendreview_title.png"), 320, height() - 65);
  view_ = add(make<ScrollView>(), 0, foot + 30);
  view_->setName("map");
  view_->setSize(640, height() - foot - 130);
  view_->setScrolls(false);
  view_->setBounces(false);
  map_ = view_->add(loadLayout("SectionPanel.json"));
  // scrollToNode() computes its range from this size, so it must be set before onEnter() scrolls.
  view_->setInnerSize(map_->size());
  addFoot();
  for (auto [place, node] : run_->barrierList) updateSecNode(node);

  observe("LegendReviewMain", &ReviewSectionLayer::leftItemCb);
  observe("LegendReviewPass", &ReviewSectionLayer::showSectionPassAnim);
  observe("RefreshStarNum", &ReviewSectionLayer::refreshStarNum);
  return true;
}

void ReviewSectionLayer::addFoot() {
  addBackBar(*this);
  stars_ = add(make<RioGoldItem>("lr_star1.png"), 20, bottom() + 15);
  stars_->setName("stars");
  stars_->setNum(run_->getStarNum());
  tickets_ = add(make<RioGoldItem>("stars_ticket2.png"), 100, bottom() + 15);
  tickets_->setName("tickets");
  tickets_->setNum(run_->getCleanNum());
  add(GmControl::createUIButton("jinru"), 320, bottom() - 48)->onTap(this, &ReviewSectionLayer::enretBtnCallback);
  sweep_ = add(GmControl::createImageUIButton("btn_text_sd.png"), 560, bottom() - 48);
  sweep_->setName("sweep");
  sweep_->onTap(this, &ReviewSectionLayer::sweepBtnCallback);
  sweep_->setBright(run_->getCanClean() == 1);
}

void ReviewSectionLayer::onEnter() {
  SubLayer::onEnter();
  // The position is set again on each entry, from the node that the run has reached by now.
  scrollToNode(run_->getUserIn());
  if (loadedState_.isOld()) check_.send(this, &ReviewSectionLayer::runCb, &LegendReviewModel::sectionDetail);
}

// Closes the screen if a match or a sweep was played whose response was lost. The user can enter the run again from the
// start screen.
void ReviewSectionLayer::runCb(LegendReviewModel& model) {
  // While a win is still being animated, getUserIn() lags one node behind. With node 4 just won it
  // still says 4, and the added 1 makes the check compare with node 5; without it, the user's own
  // win would look like a lost response.
  if (model.hasRunMovedOnFrom(run_->getUserIn() + isPassing_)) return LayerController::getInstance()->popSubLayer();
  // Only a successful reply renews the stamp. After a failure it stays as it was, and the next
  // onEnter() checks it again.
  if (model.getCode() == code::kSuccess) loadedState_.note();
}

// Brings one node's widgets in line with its record. A closed node gets only its name, a passed
// one also its line, picture and stars, and only an open one can be tapped. Nodes without a valid
// row or widget are skipped.
void ReviewSectionLayer::updateSecNode(const LRNodeVo& node, float delay) {
  LRNodeInfo row;
  LegendReviewData::getInstance()->getLRNodeData(node.getId(), row);
  Widget* widget = row.getState() == 1 ? map_->child<Widget>(row.getNodeId()) : nullptr;
  if (!widget) return;
  widget->get<ImageView>(runNode::Name)->load(formatted("lr_sec_name%d.png", node.getId()));
  if (node.getStartStatus() == LRNodeVo::Closed) return;

  // The two line pictures alternate by the node's id: 3 takes "lr_line1_2.png", 4 takes
  // "lr_line2_2.png".
  if (node.getStartStatus() == LRNodeVo::Passed)
    widget->get<ImageView>(runNode::Line)->load(node.getId() % 2 == 1 ? "lr_line1_2.png" : "lr_line2_2.png");
  auto* picture = widget->get<ImageView>(runNode::Picture);
  picture->load("lr_section1.png");
  picture->onTap(this, &ReviewSectionLayer::enretBtnCallback);
  picture->setTouchable(node.getStartStatus() == LRNodeVo::Open);
  // Each star starts when the one before has finished growing. With a delay of 0.3, three stars
  // start at 0.3, 0.6 and 0.9 s, and the last is complete at 1.2 s.
  for (int i = 0; i < std::min(node.getUserStar(), LRNodeVo::kStars); ++i) {
    Widget* star = widget->get(runNode::FirstStar + i);
    if (delay < 0)
      star->setScale(1);
    else
      star->run(act::sequence({act::delay(delay + static_cast<float>(i) * kStarGrows), act::scaleTo(kStarGrows, 1)}));
  }
}

// Turns a node's number, counted from 1, into a percentage of the scroll range. With a travel of
// 2100, node 1 gives 100, node 6 gives 100 - 1050 * 100 / 2100 = 50, and nodes from 11 on give 0.
// If the map fits into the view, travel is not positive and nothing scrolls, which also avoids a
// division by zero.
void ReviewSectionLayer::scrollToNode(int number, float seconds) {
  const float offset = (static_cast<float>(number) - 1) * kNodeDistance;
  const float travel = view_->innerSize().height - view_->height();
  if (travel > 0) view_->scrollTo(std::clamp(100 - offset * 100 / travel, 0.0f, 100.0f), seconds);
}

// ---- node by node

void ReviewSectionLayer::enretBtnCallback() {
  detail_.ask(this, &ReviewSectionLayer::sectionDetailCb, &LegendReviewModel::sectionDetail);
}

void ReviewSectionLayer::sectionDetailCb(LegendReviewModel& model) {
  // The user was quicker than the animation. Finish it now, since the next result belongs to the next node.
  if (isPassing_) {
    // Without this, the timer would call showNextSectionOpen() a second time and move the run on
    // by two nodes.
    unschedule(&ReviewSectionLayer::showNextSectionOpen);
    // Without a delay the stars get their full size at once.
    for (auto [place, node] : run_->barrierList) updateSecNode(node);
    showNextSectionOpen();
  }
  LayerController::getInstance()->pushSubLayer(make<ReviewStartLayer>(model.sectionDetailVo));
}

// Also takes negative numbers: the start screen posts the price of a buff this way. With 10 stars,
// a price of 3 and then 2 stars won, the count goes to 7 and then to 9.
void ReviewSectionLayer::refreshStarNum(int more) {
  run_->setStarNum(run_->getStarNum() + more);
  stars_->setNum(run_->getStarNum());
}

void ReviewSectionLayer::showSectionPassAnim(int stars) {
  refreshStarNum(stars);
  // The list counts from 0 and getUserIn() from 1, so the node just played is at getUserIn() - 1
  // and the next one at getUserIn().
  LRNodeVo* node = run_->barrierList.at(run_->getUserIn() - 1);
  if (!node) return;
  node->setStartStatus(LRNodeVo::Passed);
  node->setUserStar(std::clamp(stars, 0, LRNodeVo::kStars));
  updateSecNode(*node, kStarGrows);
  isPassing_ = true;
  // Leaves 0.2 s after the last star: three stars are complete at 1.2 s, and the next node opens
  // at 3 * 0.3 + 0.5 = 1.4 s.
  scheduleOnce(&ReviewSectionLayer::showNextSectionOpen, static_cast<float>(node->getUserStar()) * kStarGrows + 0.5f);
}

void ReviewSectionLayer::showNextSectionOpen() {
  isPassing_ = false;
  LRNodeVo* next = run_->barrierList.at(run_->getUserIn());
  // After the last node the number stays as it is and no further node opens.
  if (!next || run_->getUserIn() >= kNodes) return;
  run_->setUserIn(run_->getUserIn() + 1);
  // A sweep is possible only before the first node is passed; from node 2 on, sweepBtnCallback()
  // just shows a tip.
  sweep_->setBright(false);
  scrollToNode(run_->getUserIn(), 0.5f);
  next->setStartStatus(LRNodeVo::Open);
  updateSecNode(*next);
}

// ---- all at once

void ReviewSectionLayer::sweepBtnCallback() {
  if (run_->getCanClean() != 1)
    CommonTip::show(texts::stars("lr_open_sweep_tip2"));
  else if (run_->getUserIn() >= 2)
    CommonTip::show(texts::stars("lr_open_sweep_tip3"));
  else
    CsCommonPop::show({}, texts::stars(run_->getCleanNum() < 1 ? "lr_open_sweep_cost2" : "lr_open_sweep_cost1"),
                      {this, &ReviewSectionLayer::requestSweep});
}

void ReviewSectionLayer::requestSweep() {
  sweeping_.send(this, &ReviewSectionLayer::sweepCb, &LegendReviewPveModel::saodang);
}

void ReviewSectionLayer::sweepCb(LegendReviewPveModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Elsewhere)) return;
  // A sweep can also be confirmed with no sweep ticket left; the count then stays at 0.
  run_->setCleanNum(std::max(0, run_->getCleanNum() - 1));
  tickets_->setNum(run_->getCleanNum());
  // Kept in a member because the award is shown only 2 s later, by a timer.
  swept_ = model.gains.review;
  cover_ = add(make<TouchDisabled>());  // added to this screen, so that the cover is removed with it
  for (auto [place, node] : run_->barrierList) {
    node.setStartStatus(LRNodeVo::Passed);
    node.setUserStar(LRNodeVo::kStars);
    // The nodes light up in a wave: the stars at place 5 start at 0.5 s, those at place 6 at 0.6
    // s.
    updateSecNode(node, static_cast<float>(place) * 0.1f);
  }
  scrollToNode(run_->barrierList.count(), 1);
  scheduleOnce(&ReviewSectionLayer::showSweepAward, 2);
}

void ReviewSectionLayer::showSweepAward() {
  if (cover_) cover_->remove();
  Pop::show<SweepAwardPop>(swept_);
}

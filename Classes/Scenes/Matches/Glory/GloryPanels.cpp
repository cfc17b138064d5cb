/*
 * Draws the old glory road before and during a run. The main panel reports taps through its
 * callbacks and is filled from outside with the period and one road. The game panel builds its map
 * once in init and keeps a reference to the road, so later calls to showNode, showNodes and
 * showLines redraw from the current states. Its init must therefore have run before any of them.
 * Positions are relative to the middle of the window, where both panels have to stand.
 */
#include "Scenes/Matches/Glory/GloryPanels.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kOldGloryRules = 12;

// Returns the height of the buttons on the back bar, counted from the middle of the window.
float backBarLine() {
  // In a window 960 high with a bottom offset of 0, this gives 0 - 480 + 32 = -448, which is 32
  // above the lower edge.
  const LayoutHelp& area = *LayoutHelp::getInstance();
  return area.getOffsetBottom() - area.getWinHeight() / 2 + 32;
}

Vec placeOnMap(const GloryNodeVo& node) {
  return {static_cast<float>(node.getPosX()), static_cast<float>(node.getPosY())};
}

}  // namespace

// ---- before a run

bool GloryMainPanel::init() {
  add(loadLayout("gloryMain.json"));
  Widget* rules = get("rules");
  rules->setPosition(LayoutHelp::getInstance()->getWinSize().middle() - Vec{58, 90});
  rules->onTap(this, &GloryMainPanel::showRules);
  get<ImageView>("drama")->load(formatted("glr_title%d.png", dramaId_));
  for (int type = 0; type < GloryRoad::kCount; ++type) {
    auto* box = get<CheckBox>(formatted("road%d", type));
    // The tag is what chooseRoad later reports as the type of the road.
    box->setTag(type);
    box->onChange(this, &GloryMainPanel::chooseRoad);
  }
  start_ = add(GmControl::createUIButton("kaishi"), 0, backBarLine());
  start_->onTap(this, &GloryMainPanel::start);
  return true;
}

void GloryMainPanel::showRules() { CommonRulePop::show(kOldGloryRules); }

void GloryMainPanel::showPeriod(const std::string& start, const std::string& end) {
  get<TextView>("period")->setText(start + "~" + end);
}

// Shows one road as chosen and fills its awards. The other box is found as 1 - type, which works
// just for the types 0 and 1. Without a road the boxes still change, but the start button and the
// awards stay as they were.
void GloryMainPanel::showRoad(int type, const GloryInfoVo* road) {
  glory::chooseBox(*get<CheckBox>(formatted("road%d", type)), *get<CheckBox>(formatted("road%d", 1 - type)));
  if (!road) return;
  start_->setEnabled(road->isOpen());
  if (!road->isOpen()) CommonTip::show(texts::match("glorytip"));
  int place = 0;
  for (const GloryInfoVo::Award& award : road->awards) {
    Widget& row = *get(formatted("award%d", place));
    glory::showRewardGoods(*row.get("goods"), award.goods, {}, 88);
    auto* button = row.get<Button>("claim");
    // The tag is the award's number from 0, which claim passes on. It is raised here, after the
    // row was looked up with the same number.
    button->setTag(place++);
    button->onTap(this, &GloryMainPanel::claim);
    const ClaimState state = ClaimNumbers{}.stateOf(award.status);
    // A closed road locks all its awards, whatever their status says. A status that ClaimNumbers
    // does not know is treated as locked as well.
    glory::showClaim(*button, road->isOpen() && state != ClaimState::Unknown ? state : ClaimState::Locked);
  }
}

// ---- during a run

bool GloryGamePanel::init() {
  const Size window = LayoutHelp::getInstance()->getWinSize();
  const Vec half = window.middle();
  addNode(make<BalanceLabel>(texts::career("curhuoli"), 20.0f, Currency::Stamina), 20 - half.x, 320 - half.y, 1)
      ->setColor(colors::orange);
  add(make<TextView>(texts::career("costhuoli", cost_), 20.0f, colors::orange), 200, backBarLine());

  auto* board = add(make<ImageView>("glr_bkg4.png"), 0, 200 - half.y);
  title_ = board->add(make<TextView>("", 24.0f), 0, 83);
  title_->setName("title");
  story_ = board->add(make<TextView>("", 22.0f), 0, 58);
  story_->setArea({560, 0});
  story_->setAlign(Align::Left);
  story_->setAnchor(0.5f, 1);

  addMap(window);
  lineup_ = add(GmControl::createUIButton("tzzr"), 0, backBarLine());
  lineup_->onTap(this, &GloryGamePanel::openLineup);
  auto* giveUp = add(make<Button>("glr_fq_1t.png", "glr_fq_2t.png", "glr_fq_2t.png"), half - Vec{64, 68});
  giveUp->setName("give up");
  giveUp->onTap(this, &GloryGamePanel::giveUp);
  return true;
}

// Places the items and lines on the map picture, whose middle is the origin of the node positions.
// The scroll view takes its inner size from the picture, so this size has to be set before the
// picture is centred in it.
void GloryGamePanel::addMap(Size window) {
  view_ = add(make<ScrollView>(), -320, 321 - window.height / 2);
  view_->setName("map");
  view_->setSize(640, window.height - 357);
  const auto map = make<ImageView>("glr_map_bkg.png");
  view_->setInnerSize(map->size());
  map_ = view_->add(map, view_->innerSize().middle());
  for (auto [id, node] : road_.nodes()) {
    const Vec place = placeOnMap(node);
    // The node's id is the tag of its item, by which showNode finds it again.
    map_->add(make<GloryItem>(), place, 1, node.getId())->touchArea().onTap(this, &GloryGamePanel::tapNode);
    for (const GloryNodeVo* next : road_.successors(node)) {
      const Vec goal = placeOnMap(*next);
      // A line stands halfway between its two nodes: from (-62, -460) to (140, -310) its place is
      // (39, -385). The ids are kept with it, so that showLines can look up the present states.
      links_.push_back({node.getId(), next->getId(), map_->add(make<GloryLine>(place, goal), (place + goal) * 0.5f)});
    }
  }
  view_->scrollToEnd();
}

void GloryGamePanel::showNode(int id) {
  if (auto* item = map_->child<GloryItem>(id)) item->setInfo(Ref<GloryNodeVo>(road_.node(id)));
}

void GloryGamePanel::showNodes() {
  for (auto [id, node] : road_.nodes()) showNode(node.getId());
}

// Animates the lines that lead from the current node to unreached ones, and stops the others. It
// has to be called again after a change of states, as the lines don't follow the road by
// themselves.
void GloryGamePanel::showLines() {
  for (const Link& link : links_) {
    const GloryNodeVo *from = road_.node(link.from), *to = road_.node(link.to);
    if (from && to && from->getNodeStatus() == GloryNodeVo::Current && to->getNodeStatus() == GloryNodeVo::Unreached)
      link.line->playAnim();
    else
      link.line->stopPlayAnim();
  }
}

void GloryGamePanel::describe(int nodeId) {
  const GloryNodeVo* node = road_.node(nodeId);
  title_->setText(node ? node->getTitle() : "");
  story_->setText(node ? node->getDesc() : "");
}

// The lineup button depends on the node with the next id, not on the successors in the map. It is
// hidden when there is no such node, as after the last one, or when that node is no longer
// unreached.
void GloryGamePanel::setOutFrom(int nodeId) {
  const GloryNodeVo* following = road_.node(nodeId + 1);
  lineup_->setVisible(following && following->getNodeStatus() == GloryNodeVo::Unreached);
  describe(nodeId);
  scrollToNodePos(nodeId);
}

// Scrolls until the node is slightly above the lower edge of the view. The scroll position is a
// percentage with 0 at the top and 100 at the bottom, whereas heights on the map grow upwards,
// hence the subtraction from 100.
void GloryGamePanel::scrollToNodePos(int id) {
  constexpr float kAboveEdge = 55;
  const GloryNodeVo* node = road_.node(id);
  const float range = map_->height() - view_->height();
  // A map that fits into the view has nothing to scroll, and a range of 0 would be a divisor
  // below.
  if (!node || range <= 0) return;
  // Adding half the map's height turns a position counted from the middle into one from the
  // bottom. With a map of 1200, a view of 600 and y = -245, the height is 600 - 245 - 55 = 300 and
  // the target 100 - 300 * 100 / 600 = 50. Node 1 goes straight to the bottom.
  const float height = id == 1 ? 0 : map_->height() / 2 + placeOnMap(*node).y - kAboveEdge;
  view_->scrollTo(std::clamp(100 - height * 100 / range, 0.0f, 100.0f), 0.3f);
}

void GloryGamePanel::openLineup() { LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>()); }

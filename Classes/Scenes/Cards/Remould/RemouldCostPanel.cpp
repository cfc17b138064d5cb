/*
 * Shows what a step at the selected stage changes and which items it costs. The widgets are
 * created once; show empties them through clear and then fills in what applies, so nothing from
 * the previous stage remains.
 */
#include "Scenes/Cards/Remould/RemouldCostPanel.h"

#include "Scenes/Common/Goods/CostStrip.h"

namespace {

constexpr float kFirstCost = 160, kCostStep = 100;

}  // namespace

RemouldCostPanel::RemouldCostPanel(float width) {
  auto* board = add(make<ImageView>("p_remo_propBkg.png"));
  board->setNineSlice({13, 16, 413, 100});
  board->setSize(width, 120);
  name_ = add(make<TextView>("", 26.0f), 0, 40);
  name_->setName("stage name");
  level_ = add(make<TextView>("", 20.0f), 0, 15);
  level_->setName("stage level");
  lines_ = addNode(make<Node>());
  lines_->setName("change");
  items_ = addNode(make<CostStrip>(CostLook{
                       .iconWidth = 67, .step = kCostStep, .count = {0, -50}, .fontSize = 18, .countText = "(%d/%s)"}),
                   kFirstCost, 130);
  select_ = add(make<Button>("p_remo_select1.png", "p_remo_select2.png"), 250, 0);
  select_->setName("select");
}

void RemouldCostPanel::clear() {
  name_->setText("");
  level_->setText("");
  lines_->removeAll();
  items_->setCosts({});
  select_->setVisible(false);
}

void RemouldCostPanel::show(const PlayerReformAddVo& stage, const StageChange& change, bool chooses) {
  clear();
  name_->setText(chooses ? stage.getDesc() : stage.getName());
  if (!chooses) level_->setText(formatted("(%d/%d)", stage.getCurLevel(), stage.getMaxLevel()));
  // A stage with a choice shows its description and no level, and the button also needs a reform
  // status of 1.
  select_->setVisible(chooses && stage.getReformStatus() == 1);
  // A single line sits at -30, two lines at -10 and -40.
  float y = change.lines.size() > 1 ? -10 : -30;
  for (const StageChange::Line& line : change.lines) {
    addLine(line, change.pictures, y);
    y -= 30;
  }
  if (!RemouldTree::hasMore(stage)) return;
  std::vector<Cost> costs{{stage.getPropId1(), stage.getPropNum1()}, {stage.getPropId2(), stage.getPropNum2()}};
  // An item id of 0 or less marks an unused cost.
  std::erase_if(costs, [](const Cost& cost) { return cost.item <= 0; });
  items_->setCosts(costs);
  // Half a step is added for each further cost: the strip is at 160 for one and at 210 for two.
  items_->setX(kFirstCost + kCostStep * (static_cast<float>(costs.size()) - 1) / 2);
}

void RemouldCostPanel::addLine(const StageChange::Line& line, bool pictures, float y) {
  constexpr float kGap = 28, kPictureGap = 20, kPictureScale = 0.9f;
  const auto addPart = [&](const std::string& part, float anchor) -> Node* {
    Node* node = pictures ? static_cast<Node*>(lines_->add(make<Sprite>(part))) : lines_->add(make<Label>(part, 24.0f));
    node->setScale(pictures ? kPictureScale : 1);
    node->setAnchor(anchor, 0.5f);
    return node;
  };
  if (line.after.empty()) return addPart(line.before, 0.5f)->setY(y);
  Node *before = addPart(line.before, 1), *after = addPart(line.after, 0);
  // The arrow is shifted so that the whole line stays centred. With texts 100 and 40 wide it moves
  // to 30, and both outer ends are then 70 plus the gap from the centre. Pictures keep the arrow
  // at 0.
  const float middle = pictures ? 0 : (before->width() - after->width()) / 2;
  const Node* arrow = lines_->add(make<Sprite>("re_arrow.png"), middle, y);
  const float gap = pictures ? kPictureGap : kGap + arrow->width() / 2;
  before->setPosition(middle - gap, y);
  after->setPosition(middle + gap, y);
}

/*
 * Turns a list of grades into a carousel of pictures and reports the one that comes to rest. The
 * arrows and the carousel's own movement lead to the same onRest handler, which posts a
 * notification, so a listener needs no link to this node.
 */
#include "Scenes/Matches/SpiritCampaign/FightSpiritLevelNode.h"

#include "engine/base/text.h"
#include "engine/draw/sprite.h"
#include "engine/ui/controls.h"

namespace {

constexpr CarouselKind kGrades{
    .area = {500, 200}, .step = 120, .largest = 0.45f, .smallest = 0.25f, .reach = 200, .glide = 0.1f};
constexpr Color kClosedGrade{140, 140, 140};

}  // namespace

FightSpiritLevelNode::FightSpiritLevelNode() : Carousel(kGrades) {
  onRest = {this, &FightSpiritLevelNode::updateLevelInfo};
}

void FightSpiritLevelNode::setCardList(const std::vector<int>& grades, int highestOpen) {
  std::vector<Ref<Node>> cards;
  for (const int grade : grades) {
    cards.push_back(make<Sprite>(formatted("fsm_player%d.png", grade)));
    cards.back()->setTag(grade);
    cards.back()->setName(formatted("grade %d", grade));
  }
  setItems(std::move(cards));
  setCurLevel(highestOpen);
}

void FightSpiritLevelNode::setCurLevel(int highestOpen) {
  // Compares tags, not positions: with highestOpen 2, grades 3 and up turn grey.
  for (size_t index = 0; index < count(); ++index)
    item(index).setColor(item(index).tag() > highestOpen ? kClosedGrade : colors::white);
}

void FightSpiritLevelNode::setButton(Control& left, Control& right) {
  left.onTap(this, &FightSpiritLevelNode::previous);
  right.onTap(this, &FightSpiritLevelNode::next);
}

void FightSpiritLevelNode::updateLevelInfo(size_t index) {
  // Posts the position of the card, not its tag, so the two agree only if the grades are listed as
  // 1, 2, 3 and so on.
  notifications::post("FightSpiritLevelNode", static_cast<int>(index) + 1);
}

/*
 * Lays out one relation on a board picture, starting in grey with empty texts that the owner fills
 * in, and activate() later swaps the picture and the colours.
 */
#include "Scenes/Cards/CardInfo/RelationPanel.h"

#include "Scenes/Common/Labels/InLine.h"

namespace {

constexpr float kRelationLeft = -303, kRelationTitleY = 119;
constexpr Color kInactive{149, 149, 149}, kActiveBonus{0, 252, 255};

}  // namespace

RelationPanel::RelationPanel() : board_(add(make<ImageView>("info_panel3.png"))) {
  setName("relation");
  setSize(board_->size());
  board_->setPosition(size().middle());
  title_ = addText(*board_, "", {kRelationLeft, kRelationTitleY}, {.color = kInactive});
  description_ = addLine(-30);
  bonuses_[0] = addLine(-80);
  bonuses_[1] = addLine(-100);
}

Label* RelationPanel::addLine(float y) {
  // The width is fixed and the height open, so long text wraps; the top left anchor makes it grow
  // downwards from y.
  Label* line = board_->add(make<Label>("", 20.0f, Size{606, 0}), kRelationLeft, y);
  line->setAnchor(0, 1);
  line->setColor(kInactive);
  return line;
}

void RelationPanel::setTexts(const std::string& title, const std::string& description) {
  title_->setText(title);
  description_->setText(description);
}

void RelationPanel::setBonuses(const std::string& first, const std::string& second) {
  bonuses_[0]->setText(first);
  bonuses_[1]->setText(second);
}

// exchange() returns the old position and moves cardX_ on: the cards stand at -243, -143, -43 and
// so on.
void RelationPanel::addCard(const Ref<Node>& card) { board_->add(card, std::exchange(cardX_, cardX_ + 100), 36); }

void RelationPanel::addStar(const char* picture) {
  // The title's width is read only now, so setTexts() must come before addStar().
  board_->add(make<ImageView>(picture), rightOf(*title_) + 19, kRelationTitleY)->setName(picture);
}

void RelationPanel::activate() {
  board_->load("info_panel4.png");
  board_->add(make<ImageView>("info_jihuo.png"), 265, kRelationTitleY)->setName("active");
  for (Label* label : {title_, description_}) label->setColor(colors::white);
  for (Label* label : bonuses_) label->setColor(kActiveBonus);
}

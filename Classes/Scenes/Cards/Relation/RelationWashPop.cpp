/*
 * Sets a player's stored bonuses on the left beside the proposed ones on the right, with a mark
 * for each that rises, falls or reaches its maximum. show() allows one such pop at a time and
 * fills it after it is set up, since the content is placed on the board.
 */
#include "Scenes/Cards/Relation/RelationWashPop.h"

#include "Base/Texts.h"
#include "Scenes/Cards/Relation/RelationTab.h"
#include "Scenes/Common/Cards/RelationWidgets.h"

Pop* RelationWashPop::show(const Membership& stored, const Membership& proposed, const std::string& group,
                           int groupSize, const Call<>& save) {
  // Remembers the last pop between calls without keeping it alive.
  static Weak<Pop> open;
  if (open) open->close();
  RelationWashPop* pop = Pop::show<RelationWashPop>(save);
  open = pop;
  // No pop may have come up, in which case the caller gets null.
  if (pop) pop->setContent(stored, proposed, group, groupSize);
  return pop;
}

void RelationWashPop::setContent(const Membership& stored, const Membership& proposed, const std::string& group,
                                 int groupSize) {
  const float wide = board()->width();
  addText(texts::reinforce(formatted("relationwash%d", stored.getType())) + group, 20, wide / 2, 230, wide);
  addLine({72, 168}, stored.getAddType1(), stored.getAddValue1(), colors::white);
  addLine({72, 129}, stored.getAddType2(), stored.getAddValue2(), colors::white);
  board()->add(make<Sprite>("rl_arrow_right.png"), 235, 148);
  // The group's size is passed along because the marks depend on it as well as on the values.
  const auto [first, second] = relation::changes(stored, proposed, groupSize);
  addLine({290, 168}, proposed.getAddType1(), proposed.getAddValue1(), colors::yellow, first);
  addLine({290, 129}, proposed.getAddType2(), proposed.getAddValue2(), colors::yellow, second);
  addButton("rl_savebtn_1t.png", "rl_savebtn_2t.png", wide * 0.25f, 60, {this, &RelationWashPop::okBtnCallback})
      ->setName("save");
  addButton("rl_cancelbtn_1t.png", "rl_cancelbtn_2t.png", wide * 0.75f, 60, {this, &Pop::close})->setName("cancel");
}

void RelationWashPop::addLine(Vec place, int attribute, int value, Color color, relation::Change change) {
  using enum relation::Change;
  SelfRelationValue::Colors all;
  all.fill(color);
  auto* line = board()->add(make<SelfRelationValue>(20.0f, all), place);
  line->updateValue(attribute, value, 0, 0, 0);
  line->showNone();
  if (change == None) return;
  const Ref<Node> mark = change == Max
                             ? Ref<Node>(make<Label>("(Max)", 18.0f))
                             : Ref<Node>(make<Sprite>(change == Up ? "rl_arrow_up.png" : "rl_arrow_down.png"));
  // The line is filled before this point, as its width places the mark: at x 290 and 100 wide, the
  // mark starts at 394.
  board()->add(mark, place + Vec{line->width() + 4, 0})->setAnchor(0, 0.5f);
}

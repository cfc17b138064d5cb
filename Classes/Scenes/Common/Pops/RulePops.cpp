/*
 * Shows rules in two forms: texts from a table, rendered into a list, and finished pictures in a
 * scroll area. A CommonRulePop opens directly, over a given parent, or from the button that
 * button() makes, and addRule() can put further texts below the first. DescriptionScrollPop picks
 * its picture by number and fits the scroll area to it.
 */
#include "Scenes/Common/Pops/RulePops.h"

#include "Data/Club/CommonRule.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "engine/base/log.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"

// "z" counts only together with a parent.
CommonRulePop* CommonRulePop::show(int ruleNumber, Node* parent, int z) {
  auto* pop = parent ? Pop::over(parent, make<CommonRulePop>(), z) : Pop::show<CommonRulePop>();
  if (pop) pop->addRule(ruleNumber);
  return pop;
}

// The node remembers the number, since the tap passes none. The button is its child, so the target
// of the tap stays with the button.
Ref<Node> CommonRulePop::button(int ruleNumber) {
  struct Opener : Node {
    void open() { CommonRulePop::show(rule); }
    int rule = 0;
  };
  const auto opener = make<Opener>();
  opener->rule = ruleNumber;
  opener->add(GmControl::createImageButton("btn_text_gz.png", {opener.get(), &Opener::open}));
  return opener;
}

bool CommonRulePop::init() {
  if (!setUp({.board = "pop_rule.png", .closesOutside = true})) return false;
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("pop_rule_title.png"), middle + Vec{0, 249});
  list_ = addWidgets(*board())->add(make<ListView>(), middle + Vec{-243, -254});
  list_->setSize(480 + 22, 460);  // 22 more, since punctuation may stand out at the end of a line
  return true;
}

// Each call appends one more panel. A missing text is only logged, and its empty panel is added
// all the same. The panel comes after the rendering because its height is that of the finished
// text.
void CommonRulePop::addRule(int ruleNumber) {
  RuleVo rule;
  CommonRule::getInstance()->getRuleById(ruleNumber, rule);
  if (rule.getDesc().empty()) logWarn("the tables have no text for the rules with the id %d", ruleNumber);
  auto text = make<SuperRichText>();
  text->renderHtml(rule.getDesc(), 440);
  const float height = text->getRealSize().height;
  list_->append(make<Panel>(480.0f, height))->add(text, 260, height);
}

DescriptionScrollPop* DescriptionScrollPop::show(int id) {
  static constexpr const char* kPictures[] = {"coach_des_words.png", "bp_guize.png",    "slm_guize.png",
                                              "rl_guize.png",        "cseu_guize3.png", "hm_guize.png",
                                              "hv_rule.png",         "fa_cup_rule.png", "wg_img_jiangli.png"};
  // Checked before a pop is created, so a wrong number such as -1 or 9 opens nothing.
  if (id < 0 || id >= static_cast<int>(std::size(kPictures))) return nullptr;
  auto* pop = Pop::show<DescriptionScrollPop>();
  if (pop) pop->setContent(kPictures[id]);
  return pop;
}

void DescriptionScrollPop::setContent(const char* picture) {
  board()->setPosition(board()->position() - Vec{0, 16});
  auto rules = make<Sprite>(picture);
  const Size size = rules->size();
  auto* scroll = board()->add(make<OffsetScroll>(Size{size.width, board()->height() - 20}, rules));
  scroll->setPosition((board()->width() - size.width) / 2, 10);
  scroll->setTouchPriority(buttonPriority());
  scroll->setOffset(scroll->minOffset());
  // On a board 500 high the scroll area has 480. A picture of 400 fits completely and needs no
  // touches, while one of 900 has to scroll.
  if (size.height < scroll->height()) scroll->refuseTouches();
}

/*
 * Lets the player choose a kind of condition and a level for it, and hands both over on
 * confirmation. choice_ holds the state: showKinds draws its kind, and setLevel brings its level
 * into the range of that kind and updates the widgets. Buttons and typing both pass through
 * setLevel, so the level handed over is in range. Cancelling closes the pop without calling
 * chosen_.
 */
#include "Scenes/Clans/ClanCompetition/ClanAutoUpPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Club/UserLevel.h"
#include "Data/Club/UserVip.h"
#include "Scenes/Clans/Clan/ClanEntry.h"
#include "Scenes/Common/Pops/TypedCount.h"

namespace {

std::pair<int, int> levelRange(int kind) {
  if (kind == AutoUpCondition::kTeamLevel) return {ClanEntry::kOpenLevel, UserLevel::getInstance()->getMaxUserLevel()};
  // Kinds without a level get the range 0 to 0, which makes setLevel disable the box and both
  // buttons.
  return {0, kind == AutoUpCondition::kVipLevel ? UserVip::getInstance()->getMaxVip() : 0};
}

}  // namespace

ClanAutoUpPop::ClanAutoUpPop(AutoUpCondition present, const Chosen& chosen) : choice_(present), chosen_(chosen) {
  // An unknown kind would match no button in showKinds, so it becomes 0.
  if (choice_.kind < 0 || choice_.kind >= AutoUpCondition::kKinds) choice_.kind = 0;
  setUp({.board = ""});
  root_ = addLayout("ClanAutoUpPop.json");
  // Lies behind the layout, so a tap that misses the widgets folds the list of kinds.
  root_->parent()->add(make<Panel>(width(), height()), Vec{}, -1)->onTap(this, &ClanAutoUpPop::collapse);
  for (int place = 1; place <= AutoUpCondition::kKinds; ++place)
    root_->get(formatted("btn%d", place))->onTap(this, &ClanAutoUpPop::selectKind);
  auto *ok = root_->get<Button>("confirmBtn"), *cancel = root_->get<Button>("cancelBtn");
  ok->load("quding001_1t.png", "quding001_2t.png");
  ok->onTap(this, &ClanAutoUpPop::confirm);
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png");
  cancel->onTap(this, &Pop::close);
  root_->get("subBtn")->onTap(this, &ClanAutoUpPop::decrease);
  root_->get("addBtn")->onTap(this, &ClanAutoUpPop::increase);

  level_ = root_->addNode(make<EditBox>(Size{95, 37}, "clan_num_board.png"), 434, 370);
  level_->setName("level");
  level_->setFont(24, colors::white);
  level_->setMode(EditBox::Mode::Number);
  level_->setDelegate(this);
  level_->setTouchPriority(buttonPriority() - 3);
  showKinds(false);
  // Needs level_ to exist, and also corrects a given level that is out of range.
  setLevel(choice_.level);
}

// The first button has the present kind; the others follow below it.
void ClanAutoUpPop::showKinds(bool expanded) {
  expanded_ = expanded;
  int others = 1;
  for (int kind = 0; kind < AutoUpCondition::kKinds; ++kind) {
    const bool present = kind == choice_.kind;
    // With kind 1 present, "btn1" gets kind 1 and "btn2" kind 0. The tags move with the kinds, so
    // selectKind must read the tag and not the button's number.
    Widget* button = root_->get(formatted("btn%d", present ? 1 : ++others));
    button->setTag(kind);
    button->setVisible(present || expanded);
    button->get<TextView>("lab")->setText(texts::clanNew(formatted("clan_auto_up_condition%d", kind)));
  }
}

void ClanAutoUpPop::selectKind(Widget* button) {
  // A tap on the present kind only unfolds or folds the list and keeps the level.
  if (button->tag() == choice_.kind) return showKinds(!expanded_);
  choice_.kind = button->tag();
  // Relies on the new kind being set already: 0 becomes that kind's least level.
  setLevel(0);
  showKinds(false);
}

void ClanAutoUpPop::setLevel(int level) {
  const auto [least, most] = levelRange(choice_.kind);
  choice_.level = std::max(least, std::min(level, most));
  level_->setText(formatted("  %d", choice_.level));
  level_->setEnabled(most > least);
  root_->get("subBtn")->setEnabled(choice_.level > least);
  root_->get("addBtn")->setEnabled(choice_.level < most);
}

// Sets the level only after typing: the "7" of "75" would otherwise be raised to 60 at once.
void ClanAutoUpPop::editBoxEnded(EditBox* box) { setLevel(typedCount(*box).value_or(choice_.level)); }

void ClanAutoUpPop::confirm() {
  // Takes over a number that is still being typed; if there is none, the last level stays.
  editBoxEnded(level_);
  chosen_(choice_);
  close();
}

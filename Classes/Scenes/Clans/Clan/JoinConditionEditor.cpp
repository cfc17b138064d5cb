/*
 * Keeps a join condition within its limits while the player edits it. Taps on the layout change
 * value_ through conSelected or step, and both end in refresh, which redraws the widgets and calls
 * onChanged. The list of types hands its choice back to conSelected.
 */
#include "Scenes/Clans/Clan/JoinConditionEditor.h"

#include "Base/Texts.h"
#include "Data/Club/UserLevel.h"
#include "Data/Club/UserVip.h"
#include "Scenes/Clans/Clan/ClanEntry.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"

namespace {

int leastLevel(int type) { return type == JoinCondition::kTeamLevel ? ClanEntry::kOpenLevel : 0; }

// Tells whether one step stays in range. Types without a level can't be stepped, so refresh
// disables both buttons for them.
bool canStep(JoinCondition from, int by) {
  if (from.type != JoinCondition::kTeamLevel && from.type != JoinCondition::kVipLevel) return false;
  if (by < 0) return from.level > leastLevel(from.type);
  return from.level < (from.type == JoinCondition::kTeamLevel ? UserLevel::getInstance()->getMaxUserLevel()
                                                              : UserVip::getInstance()->getMaxVip());
}

std::string conditionName(int type) { return texts::clanNew(formatted("con%d", type)); }

}  // namespace

JoinConditionEditor::JoinConditionEditor(Widget& layout) : layout_(layout) {
  layout.get("con")->onTap(this, &JoinConditionEditor::openTypes);
  layout.get("subBtn")->onTap(this, &JoinConditionEditor::decrease);
  layout.get("addBtn")->onTap(this, &JoinConditionEditor::increase);
  layout.get<TextView>("input2")->setAlign(Align::Center, VAlign::Center);
  refresh();
}

void JoinConditionEditor::load(JoinCondition saved) {
  // Must come first: conSelected takes the level from saved_ when the types match.
  saved_ = saved;
  conSelected(saved.type);
}

void JoinConditionEditor::openTypes(Widget* field) {
  ClanJoinConPop::show(anchorInWindow(*field), value_.type, {this, &JoinConditionEditor::conSelected});
}

void JoinConditionEditor::conSelected(int type) {
  // With VIP level 5 saved, choosing "anyone" gives level 0, and choosing VIP again brings back 5.
  // A type other than the saved one starts at its least level.
  value_ = {type, type == saved_.type ? saved_.level : leastLevel(type)};
  refresh();
}

void JoinConditionEditor::step(int by) {
  if (canStep(value_, by)) value_.level += by;
  refresh();
}

void JoinConditionEditor::refresh() {
  // An unknown type is shown as "anyone", but value_ keeps it.
  const bool known = value_.type == JoinCondition::kTeamLevel || value_.type == JoinCondition::kVipLevel;
  layout_.get("con")->get<TextView>("label1")->setText(conditionName(known ? value_.type : JoinCondition::kAnyone));
  layout_.get("subBtn")->setEnabled(canStep(value_, -1));
  layout_.get("addBtn")->setEnabled(canStep(value_, 1));
  layout_.get<TextView>("input2")->setText(value_.level);
  onChanged();
}

ClanJoinConPop::ClanJoinConPop(Vec place, int type, Call<int> chosen) : chosen_(chosen) {
  setUp({.board = "", .closesAnywhere = true});
  setOpacity(0);
  auto* entries = add(make<WidgetLayer>(buttonPriority()));
  for (const int other : {JoinCondition::kAnyone, JoinCondition::kTeamLevel, JoinCondition::kVipLevel}) {
    if (other == type) continue;
    // The entries hang 35 and 70 below the given point, as the present type is skipped without
    // leaving a gap.
    place.y -= 35;
    // The tag is the type that choose() passes on.
    auto* entry = entries->add(make<ImageView>("clan_con2.png"), place, 0, other);
    entry->add(make<TextView>(conditionName(other), 20.0f), 12, 1);
    entry->onTap(this, &ClanJoinConPop::choose);
  }
}

void ClanJoinConPop::choose(Widget* entry) {
  chosen_(entry->tag());
  close();
}

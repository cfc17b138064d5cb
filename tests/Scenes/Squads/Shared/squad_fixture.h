#pragma once
#include "Control/LayerController.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "engine/ui/rows.h"
#include "tests/driver/game_test.h"

// Arranges players in the open squad editor, whatever squad it shows. "Walk" is the fixture that leads there.
template <class Walk = GameTest>
class SquadTest : public Walk {
 protected:
  using Walk::Walk;
  static SquadEditor* editor() { return as<SquadEditor>(LayerController::getInstance()->getCurLayer()); }
  static LineupView& pitch() {  // also while another tab is shown
    auto* shown = editor()->page<SquadPitch>(editor()->currentTab());
    return (shown ? shown : editor()->page<SquadPitch>(SquadEditor::kPitch))->view();
  }
  static Vec placeOf(int position) { return pitch().toWorld(pitch().placeOf(position)); }
  void openCard(int position) {
    this->tapAt(placeOf(position));
    this->step(1);
  }
  void turnPage(float direction) {  // turns the card's page with the finger to the right (1) or left (-1)
    this->dragAt({320 - direction * 200, 700}, {direction * 400, 0});
    this->step(1);
  }
  void dragCard(int from, int to) {
    this->dragAt(placeOf(from), placeOf(to) - placeOf(from));
    this->step(0.3f);
  }
  // Scrolls the list to the player's row and returns it.
  Node* rowOf(const std::string& name) {
    this->template node<RowList>("players")->scrollToTop();
    this->step();
    this->scrollTo(name, "players");
    return this->node(name)->parent();
  }
  Node* rowOf(const PlayerInstanceVo& player) { return rowOf(player.getName()); }
};

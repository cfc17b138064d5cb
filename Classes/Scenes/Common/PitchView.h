#pragma once
#include "Data/PlayerInstanceVo.h"
#include "engine/draw/sprite.h"

// Eleven small cards on a pitch, in the lines of their formation.
class PitchView : public Node {
 public:
  PitchView(int formationId, const Dictionary<PlayerInstanceVo>& players);  // by position, 1 to 11
  void hideBeside(bool left);                                               // the cards wait beside the window ...
  void flyIn();                                                             // ... and come line by line
  void putInPlace();                                                        // at once

 private:
  struct Card {
    Node* node;
    Vec place;
  };
  std::vector<Card> cards_;
};

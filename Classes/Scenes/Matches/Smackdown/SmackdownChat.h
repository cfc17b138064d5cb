#pragma once
#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/scene/node.h"

// Speech bubbles of the legends and of the visiting club's players: an exchange when a stage begins or the event ends,
// each only once, and a legend's remark every 15 seconds of a stage.
class SmackdownChat : public Node {
 public:
  void talkLogic(SmackdownStage stage, int clubId);
  void resetTalkPanel();

 private:
  enum Speaker { Legend = 1, Club = 2 };  // the number of its bubble's picture

  void converse();
  void remark();
  void say(Speaker speaker, const char* topic, int turn, int lines = 3);

  SmackdownStage stage_;
  int club_ = 1;
  bool isLegendTalk_ = false;
};

#pragma once
#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "engine/scene/node.h"

// Speech bubbles of the legends and of the visiting club's players. They talk when a stage begins and when the event
// ends, each time only once. During a stage, a legend makes a remark every 15 seconds.
class SmackdownChat : public Node {
 public:
  void talkLogic(SmackdownStage stage, int clubId);
  void resetTalkPanel();

 private:
  enum Speaker { Legend = 1, Club = 2 };  // number in the name of the bubble's picture

  void converse();
  void remark();
  void say(Speaker speaker, const char* topic, int turn, int lines = 3);

  SmackdownStage stage_;
  int club_ = 1;
  bool isLegendTalk_ = false;
};

#pragma once
#include <deque>
#include <string>

#include "engine/draw/label.h"

// A ball with a text beside it, centred on the node's position.
class SmackdownScore : public Node {
 public:
  SmackdownScore(const std::string& text, float fontSize);
  void setColor(Color color) override { label_->setColor(color); }

 private:
  Label* label_;
};

// Shows short texts at random positions, one each second.
class SmackScoreManager : public Node {
 public:
  void addItem(const std::string& text) { queue_.push_back(text); }
  void startShowMatchScore();
  void stopShowMatchScore();  // also removes the texts that are shown or waiting

 private:
  void update();
  void showMatchScore();

  std::deque<std::string> queue_;
  bool showing_ = false;
};

#pragma once
#include <deque>
#include <string>

#include "engine/draw/label.h"

// A ball with a text beside it, centred on its place.
class SmackdownScore : public Node {
 public:
  SmackdownScore(const std::string& text, float fontSize);
  void setColor(Color color) override { label_->setColor(color); }

 private:
  Label* label_;
};

// Texts that pop up at random places and vanish, one each second.
class SmackScoreManager : public Node {
 public:
  void addItem(const std::string& text) { queue_.push_back(text); }
  void startShowMatchScore();
  void stopShowMatchScore();  // those that show and those that wait are gone

 private:
  void update();
  void showMatchScore();

  std::deque<std::string> queue_;
  bool showing_ = false;
};

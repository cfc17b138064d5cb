#pragma once
#include "Scenes/Common/Labels/CommonTimer.h"
#include "engine/scene/actions.h"

// Counts the number that a label shows from one value to another. Nodes without a text stay unchanged.
class CountEffect : public Action {
 public:
  CountEffect(float seconds, int from, int to) : Action(seconds), from_(from), to_(to) {}
  void start(Node& target) override;
  void update(float part) override;
  Ref<Action> copy() const override { return make<CountEffect>(seconds(), from_, to_); }
  Ref<Action> reverse() const override { return make<CountEffect>(seconds(), to_, from_); }

 private:
  void show(int number);
  int from_, to_;
};

// A fixed text, followed by a countdown.
class DownCountLabel : public CommonTimer {
 public:
  enum class From { Middle = 0, Left = 1, Right = 2 };
  DownCountLabel(const std::string& head, float fontSize = 16, Color headColor = colors::white,
                 Color timeColor = colors::white, From from = From::Middle);
  void setHeadLabel(const std::string& text);
  void setColor(Color color) override;

 protected:
  void show(const std::string& text) override;

 private:
  void layOut();
  Label* head_;
  From from_;
};

// A label that fades in and out endlessly.
class FadeLabel : public Label {
 public:
  using Label::Label;
  void onEnter() override;
  void onExit() override;
};

// A label that rises and fades out when play() is called, and then removes itself.
class FadeMoveLabel : public Label {
 public:
  using Label::Label;
  void play();
  void onExit() override;
};

// A label that flies upwards as soon as it is on stage, and then disappears.
class FlyLabel : public Label {
 public:
  using Label::Label;
  void onEnter() override;
  void onExit() override;
};

#pragma once
#include "Scenes/Common/Labels/CommonTimer.h"
#include "engine/scene/actions.h"

// Counts the text of its node from one number to another. Nodes without a text are left alone.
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

// A fixed text with the time left behind it.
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

// Fades in and out for ever.
class FadeLabel : public Label {
 public:
  using Label::Label;
  void onEnter() override;
  void onExit() override;
};

// Rises and fades, once, when it is told to.
class FadeMoveLabel : public Label {
 public:
  using Label::Label;
  void play();
  void onExit() override;
};

// Flies off as soon as it is on stage.
class FlyLabel : public Label {
 public:
  using Label::Label;
  void onEnter() override;
  void onExit() override;
};

#pragma once
#include "engine/draw/label.h"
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

// A fixed text with the time left behind it. It counts on stage only: who comes back sets leftTime anew.
//   timer_->onRunOut({this, &Panel::requestInfo});
//   timer_->leftTime = info.getDownCount();
//   timer_->updateTime();
class DownCountLabel : public Node {
 public:
  enum class From { Middle = 0, Left = 1, Right = 2 };
  DownCountLabel(const std::string& head, float fontSize = 16, Color headColor = colors::white,
                 Color timeColor = colors::white, From from = From::Middle);
  long long leftTime = 0;
  void updateTime();
  void setHeadLabel(const std::string& text);
  void setColor(Color color) override;
  // At zero, also when it is set to 0; what asks the server for a new time belongs in onRunOut().
  void onEnd(const Call<DownCountLabel*>& call) { end_ = call; }
  // Only when a countdown that was running reaches zero, after onEnd().
  void onRunOut(const Call<DownCountLabel*>& call) { runOut_ = call; }
  void onEnter() override;

 private:
  void tick();
  void stop();
  void layOut();
  Label *head_, *time_;
  From from_;
  bool ticks_ = false;
  Call<DownCountLabel*> end_, runOut_;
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

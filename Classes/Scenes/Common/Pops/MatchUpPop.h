#pragma once
#include "Scenes/Common/Pops/Pop.h"

class BaseModel;
struct MovementEvent;

// Plays the search for an opponent while the member asks for one, once, then shows both sides. After five seconds, or
// at a tap, it posts the member's notification and goes. After a failed answer it goes without.
//   LadderStartPop() : MatchUpPop("ladderPiPeiPop.json", "EnterLadderMatch") {}
//   void search() override { start_.send(this, &LadderStartPop::onStart, &Model::startMatch); }
//   void onStart(Model& model) {
//     if (accepts(model)) showSides({.name = ..., .icon = "3.png", .score = 1460}, {...});
//   }
class MatchUpPop : public Pop {
 public:
  struct Side {
    std::string name, icon;
    int score = 0;
    std::string rank{};  // a picture, where the layout has one
  };

  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

 protected:
  MatchUpPop(const char* layout, const char* notification) : layout_(layout), notification_(notification) {}
  virtual void search() = 0;
  bool accepts(const BaseModel& answer);  // false after a failure, which is told
  void showSides(const Side& own, const Side& other);
  Widget& panel() const { return *panel_; }
  void postWith(const Ref<Object>& object) { object_ = object; }

 private:
  void showEnd(const MovementEvent& event);
  void updateTime();
  void startMatch();

  const char *layout_, *notification_;
  bool searches_ = false;
  enum { Searching, Matched, Failed } state_ = Searching;
  int seconds_ = 5;
  Widget* panel_ = nullptr;
  Ref<Object> object_;
};

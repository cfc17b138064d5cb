#pragma once
#include "Scenes/Common/Pops/Pop.h"

class BaseModel;
struct MovementEvent;

// Plays an animation while search() requests an opponent, then shows both sides. After five seconds, or at a tap, the
// pop posts its notification and closes. If the request fails, the pop closes without posting it.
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
    std::string rank{};  // a picture, for layouts that show a rank
  };

  bool init() override;
  void onEnter() override;
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

 protected:
  MatchUpPop(const char* layout, const char* notification) : layout_(layout), notification_(notification) {}
  virtual void search() = 0;
  bool accepts(const BaseModel& answer);  // false after a failure, which is shown as a toast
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

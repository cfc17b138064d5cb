#pragma once
#include "Net/BaseModel.h"

// A question that no tap has sent, and that was refused or got no answer. It is asked again by itself, silently and as
// long as who asked is on the stage: once more, ten seconds after a refusal; else after four seconds, and then ever
// more seldom, until the answer comes. What the player has begun there meanwhile comes first.
class Untold : public Object {
 public:
  Untold(const Ref<BaseModel>& question, Object* asker);
  ~Untold() override;

  // Of all of them.
  static void passTime(float seconds);
  static void askAtOnce();
  static bool isAny();  // of what is shown: a refusal is an answer
  static void forget();

 private:
  virtual void tell(BaseModel& question) = 0;
  bool isBusy() const;  // with something unfinished
  bool isHere() const;
  void onAnswer();
  void wait();

  Ref<BaseModel> question_;  // none: it has its last word
  Weak<Object> asker_;
  float pause_ = 2, left_ = 0;  // seconds
  const bool wasBusy_;          // when it failed: so it always is
  bool isOut_ = false, isRefused_ = false;
};

#pragma once
#include "Net/BaseModel.h"

class Node;

// A question that no tap has sent, and that was refused or got no answer. It is asked again by itself and silently, as
// long as who asked is on the stage: after a second, and then ever more seldom, until the answer comes. Who has waited
// for it under the loading sign was promised that nothing is begun before the answer, so he can't be used until then:
// a touch only asks again. What the player had begun there already goes on, and its late answer waits for it.
// A refusal is an answer and closes nothing. It is asked once more, after ten seconds, if nobody has touched the page.
// What fails again and again though others are answered closes nothing either, until that operation is answered.
class QuestionRetry : public Object {
 public:
  QuestionRetry(const Ref<BaseModel>& question, Object* asker);
  ~QuestionRetry() override;

  bool isWaiting() const { return bool(question_); }

  // A touch on something, or on nothing, in "front": a pop, or the whole scene. False: it can't be used.
  static bool mayTouch(const Node* node, const Node& front);
  // Of all of them.
  static void passTime(float seconds);
  static void askAtOnce();
  static bool isAny();  // of what is shown: a refusal is an answer
  static void forget();
  static void onAnswered(const std::string& operation);  // whoever has asked

  // While one of these is there, nobody is told: an answer would take away what runs.
  struct Pause {
    Pause() { ++count; }
    ~Pause() { --count; }
    Pause(const Pause&) = delete;
    static inline int count = 0;
  };

 private:
  struct Misses {
    int times = 0;      // that it failed though others were answered
    int responses = 0;  // the server's, when it failed last
  };
  struct Failing;

  virtual void deliver(BaseModel& question) = 0;
  bool isBusy() const;  // with something unfinished
  bool isHere() const;
  const Node* page() const;  // that can't be used; none: who asks is no node
  bool isAwaited() const;    // by who has touched the page
  static void showWaiting(bool isTouched = false);
  void ask(bool byTap);
  void onAnswer();
  void wait();
  Misses& misses();

  Ref<BaseModel> question_;  // none: it has its last word
  Weak<Object> asker_;
  float pause_ = 0.5f, left_ = 0;  // seconds; below 0 it is out for so long
  float resendAfter_ = 0;          // seconds, before a tap sends anew what is out
  const bool wasBusy_;             // when it failed: so it always is, or its answer would have ended that
  const bool hadLoadingSign_;      // under the loading sign
  Misses misses_;                  // of what shuts nothing, or never left the phone
  bool isOut_ = false;
  bool isRefused_ = false;  // or as good as
};

// Asks in the name of another, such as a page's part that is no node.
struct Requester {
  virtual ~Requester() = default;
  virtual Object* page() const = 0;
};

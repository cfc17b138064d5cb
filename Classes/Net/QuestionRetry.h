#pragma once
#include "Net/BaseModel.h"

class Node;

// Repeats a question (a request that only reads data) that a page has sent without a tap, and that failed: after one
// second, then at growing intervals of up to a minute, as long as the page is on stage.
// If the question had shown the loading sign, the page needs the data. It is then blocked until the response arrives: a
// touch on it only sends the question again. Unfinished work on the page (Base/Unfinished.h) is not blocked.
// A refusal by the server does not block the page. The question is then repeated only once, after ten seconds, or not
// at all if the player touches the page before. After that the page stays without its data until it sends the question
// again itself, as it does when it is entered. A command that has failed three times while other requests got responses
// is treated like a refused one, until it gets a response.
class QuestionRetry : public Object {
 public:
  QuestionRetry(const Ref<BaseModel>& question, Object* asker);
  ~QuestionRetry() override;

  bool isWaiting() const { return bool(question_); }

  // Returns whether a touch on "node" (null: on nothing) is allowed. If it is not, the missing data is requested again.
  // "front" is the topmost pop, or the scene.
  static bool mayTouch(const Node* node, const Node& front);
  // These functions apply to all failed questions.
  static void passTime(float seconds);
  static void askAtOnce();
  static bool isAny();  // whether a question of a page on stage is still being repeated; refused ones do not count
  static bool blocksAPage();  // whether a page on stage is blocked
  static void forget();
  static void onAnswered(const std::string& operation);  // called after each response, whoever sent the request

  // While an instance exists, an animation runs that late responses would interrupt. They are dropped, and the
  // questions are sent again afterwards.
  struct Pause {
    Pause() { ++count; }
    ~Pause() { --count; }
    Pause(const Pause&) = delete;
    static inline int count = 0;
  };

 private:
  struct Misses {
    int times = 0;      // number of failures while other requests got responses
    int responses = 0;  // BaseModel::responseCount() at the last failure
  };
  struct Failing;

  virtual void deliver(BaseModel& question) = 0;
  bool isBusy() const;  // whether the page has unfinished work that the response would undo
  bool isHere() const;
  const Node* page() const;  // the page or pop that contains asker_; null if asker_ is not a node
  bool isAwaited() const;    // whether the player has touched the page and waits for the response
  static void showWaiting(bool isTouched = false);
  void ask(bool byTap);
  void onAnswer();
  void wait();
  Misses& misses();

  Ref<BaseModel> question_;  // null: no further attempt
  // The object that has sent the question.
  Weak<Object> asker_;
  // Seconds from one attempt to the next, and how many of them are left. While an attempt is open, secondsLeft_ is
  // negative.
  float pause_ = 0.5f, secondsLeft_ = 0;
  float resendAfter_ = 0;  // seconds after which a tap sends the question although an attempt is open
  // Whether the page already had unfinished work when the question failed. If so, the response does not wait until that
  // work is finished.
  const bool wasBusy_;
  const bool hadLoadingSign_;  // the player saw the loading sign, so the page is blocked
  Misses misses_;              // failures that only this object counts: see misses() in the .cpp file
  bool isOut_ = false;         // an attempt is open
  // The server has refused the question, or it has failed so often that it counts as refused. The next time ends the
  // repetition.
  bool isLastAttempt_ = false;
};

// A helper that sends requests for a page without being a part of the scene itself. The requests count as sent by the
// page.
struct Requester {
  virtual ~Requester() = default;
  virtual Object* page() const = 0;
};

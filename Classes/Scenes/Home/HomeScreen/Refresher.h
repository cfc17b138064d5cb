#pragma once
#include <vector>

#include "engine/scene/node.h"

struct Answered;

// Lies in a scene and lets what is shown there enter again, so that it asks anew, when it may be untrue.
//
//   Told       What is shown is what the server has said.
//              -> Doubted   a question that no tap has sent was refused
//              -> CutOff    one got no answer
//              -> Due       another day has begun, the game was away for long, or what was lost may have paid
//   Doubted    It may have been refused for a moment only.
//              -> Due       after ten seconds, or at a tap that pays or changes something
//   CutOff     The server is asked for its time, every four seconds; ever more seldom where it answers all but one
//              question.
//              -> Due       when it tells it, or at such a tap
//   Due        -> Asking    as soon as nothing is disturbed by it (Renewal.h)
//   Asking     What is shown has entered again: first the pop in front (PopAsking), later what it covers.
//              -> Told      all answers are there; what was refused again is the server's last word
//              -> Doubted, CutOff   as above
//              -> Covered   the pop was told, and what it covers may be untrue
//   Covered    -> Due       the pop has gone
//
// A tap that pays or changes something is refused as long as it could go by what is untrue. It sees that the screen
// asks; otherwise that happens silently.
class Refresher : public Node {
 public:
  void onEnter() override;
  // Whether the scene leaves the stage only to come back at once.
  bool entersAgain() const { return entersAgain_; }

 private:
  enum class State { Told, Doubted, CutOff, Due, Asking, PopAsking, Covered };
  enum class Reason { Refusal, Gap, Loss };  // the gravest counts
  // It was not answered well, and is kept until it is: so it is asked once more, and not without end.
  struct Question {
    Weak<Object> asker;
    size_t number;  // of its address and parameters
    enum { New, AskedAgain, LastWord } state = New;
  };

  void onOutdated();
  void onAnswerLost(int byTap);
  void onSyncFailed();
  void onSync();
  void onAnswered(const Answered& answer);
  void onTapped(std::string& why);

  void expect(Reason reason, State next);
  void update();
  void awaitServer(Reason reason);
  void askMoreSeldom();
  void enterAgain();
  void settle();
  bool has(int state) const;  // such a question of what is shown
  bool isUntold() const { return has(Question::New) || has(Question::AskedAgain); }

  State state_ = State::Told;
  Reason reason_ = Reason::Refusal;
  std::vector<Question> questions_;
  std::vector<Weak<Object>> oldChoices_;  // made before an answer was lost, and there until the screen is told
  long long day_ = 0;                     // of what is shown
  float left_ = 0;                        // seconds of Doubted, or until the server is asked for its time
  float pause_ = 4;                       // between two such questions
  float sinceEntry_ = 0;                  // seconds since it has entered again
  bool isReached_ = false;                // the server, since then
  bool isCutOff_ = false;                 // the last question that no tap has sent got no answer
  bool isMissed_ = false;                 // an answer, since then
  bool isShown_ = false;                  // that it asks, since a tap waits for it
  bool entersAgain_ = false;
};

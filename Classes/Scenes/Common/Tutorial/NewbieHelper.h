#pragma once
#include "Data/Record.h"
#include "engine/scene/geometry.h"
#include "engine/scene/node.h"

// Leads the tutorial. Screens report where they are at fixed points ("the list has entered"); when that is what the
// lesson waits for, the next hint shows. The team state holds the lesson that the player has reached, this class the
// one that is running and its last stage.
class NewbieHelper : public Object {
 public:
  static NewbieHelper* getInstance();
  void init();
  FIELD(int, HelpStep)
  FIELD(int, SubHelpStep)  // 0: the lesson has not gone on yet
  FIELD(int, LateLevel)    // several levels came at once: the lessons up to this one are still due
  void purgeSelf() { *this = NewbieHelper(); }

  // ---- a lesson begins, where the player has reached it
  void checkHelpStep(int step, Vec point);           // with a dialog
  bool isDue(int step) const;                        // the team has come to the level that opens it
  bool checkHelpStepWithLevel(int step, Vec point);  // with a pointer, when it is due
  // ---- its next stage
  void checkHelpStep(int step, int sub, Vec point);     // a dialog
  void checkSubHelpStep(int step, int sub, Vec point);  // a pointer
  bool checkCurHelper(int step) const;                  // the player is there
  bool isLeading() const { return hand_.id != 0; }      // he was asked to tap somewhere

  void endCurHelpStep();   // and goes to the home tab
  void endCurHelpStep2();  // and closes the screen on top
  void endCurHelpStep3();
  // It can't be done: the player lacks something, or the server refuses it. He stays where he is, and the next one
  // comes.
  void giveUp();

  // ---- dialogs and pointers
  void checkEnterGuide(int feature);
  static Vec middleOf(const Node& shown);  // in the window
  static Vec backButton();                 // of the back bar

 private:
  // Where the player was asked to tap, and what he saw there.
  struct Hand {
    int id = 0;
    Vec point;
    Weak<Node> screen, pop;  // the newest of the pops
    Weak<Node> next;         // the screen that the tap has opened
  };
  bool begins(int step);
  bool goesOn(int step, int sub);
  void pointAt(int id, Vec point);
  void onAnswer(int code);
  bool triesAgain() { return ++tries_ <= kTries; }
  int following() const;

  static constexpr int kTries = 3;  // of each lesson
  int tried_ = 0, tries_ = 0;
  Hand hand_;
};

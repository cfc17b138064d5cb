#pragma once
#include "Data/Names/Lessons.h"
#include "Data/Record.h"
#include "engine/scene/geometry.h"
#include "engine/scene/node.h"

// Leads through the tutorial. Screens report at fixed points where the player is ("the list has entered"). If the
// present lesson waits for this, its next hint is shown. The team state stores the lesson that the player has reached;
// this class stores the running lesson and its last stage.
class NewbieHelper : public Object {
 public:
  static NewbieHelper* getInstance();
  void init();
  FIELD(int, HelpStep)
  FIELD(int, SubHelpStep)  // last stage that was shown; 0: the lesson has only begun
  FIELD(int, LateLevel)    // if the team has gained several levels at once: lessons up to this level are still due
  void purgeSelf() { *this = NewbieHelper(); }

  // ---- begin a lesson, if the player has reached it
  void checkHelpStep(int step, Vec point);           // with a dialog
  bool isDue(int step) const;                        // whether the team's level opens this lesson
  bool checkHelpStepWithLevel(int step, Vec point);  // with a pointer, if the lesson is due
  // ---- show the next stage of the lesson
  void checkHelpStep(int step, int sub, Vec point);     // a dialog
  void checkSubHelpStep(int step, int sub, Vec point);  // a pointer
  bool checkCurHelper(int step) const;                  // whether this is the player's present lesson
  bool isLeading() const { return hand_.id != 0; }      // whether a pointer asks the player to tap something

  void endCurHelpStep();   // ends the lesson and goes to the home tab
  void endCurHelpStep2();  // ends the lesson and closes the top screen
  void endCurHelpStep3();
  // Skips a lesson that can't be finished, because the player lacks something or the server refuses a request. The
  // player stays on the present screen, and the next lesson follows.
  void giveUp();

  // ---- dialogs and pointers
  void checkEnterGuide(int feature);
  static Vec middleOf(const Node& shown);  // in window coordinates
  static Vec backButton();                 // position of the back bar's button
  // The point for the last dialog of a lesson: no pointer follows, and the player stays on the present screen.
  static constexpr Vec kNoPointer{2, 2};

 private:
  // Where the player was asked to tap, and what was open at that time.
  struct Hand {
    int id = 0;
    Vec point;
    Weak<Node> screen, pop;  // pop: the newest one
    Weak<Node> next;         // the screen that the tap has opened
  };
  bool begins(int step);
  bool goesOn(int step, int sub);
  void pointAt(int id, Vec point);
  void onAnswer(int code);
  bool triesAgain() { return ++tries_ <= kTries; }
  int following() const;

  static constexpr int kTries = 3;  // for each lesson
  int tried_ = 0, tries_ = 0;
  Hand hand_;
};

#pragma once
#include <gtest/gtest.h>

#include <memory>
#include <mutex>
#include <set>
#include <string>
#include <vector>

#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "host/desktop/program.h"
#include "sample/tour/finger.h"
#include "tests/driver/net.h"
#include "tests/driver/phone.h"

class Widget;
using sample::Account;

// Plays the real program without a window, with the sample's world (tests/random plays it with random taps):
//
//   #include "Control/Doors.h"
//   #include "tests/driver/game_test.h"
//
//   TEST_F(GameTest, ThePlayerPutsOnAnotherKit) {
//     showHome();
//     openScreen("ClothLayer");
//     press("wdqyg");
//     press("kit 6002");
//     press("action");
//     EXPECT_EQ(sent("1609", "debrisId"), "6002");
//     EXPECT_TRUE(shows("使用中"));
//   }
//
// Things on the screen are found by their name or by the text that they show; only what a player could see counts. If
// several match, the topmost comes first; tap("use", 2) takes the next. Time only moves by step(). Each test begins on
// Wednesday, 4 March 2026, 10:00 Chinese time, with the same random numbers and without any data of earlier tests.
class GameTest : public testing::Test {
 public:
  struct Here {  // a failure names the line of the test
    const char* file;
    int line;
    static Here current(const char* file = __builtin_FILE(), int line = __builtin_LINE()) { return {file, line}; }
  };

  explicit GameTest(Account account = Account::Manager);
  ~GameTest() override;
  void TearDown() override;

  // ---- the program. It begins as after a login, with the sample's databases, and waits for show().
  void launch();   // starts a new installation without a login instead
  void restart();  // ends the program and starts it again with its saved data
  // Starts again, logged in with that account; "prepare" changes its club first.
  //   playAs(Account::Veteran, "club.coin = 0");
  void playAs(Account account, const std::string& prepare = "");
  // Reads or changes the club on the server, in Lua: onServer("club.level"), onServer("gain{[981] = 5}").
  Json::Value onServer(const std::string& lua) { return TestNet::answers().run(lua); }
  void showHome();  // the news count as read
  // Shows a screen alone in a new scene. It can open pops, but no other screen: for that the home screen must be below
  // it, as in the example.
  template <class T>
  T* show(const Ref<T>& screen) {
    showNode(screen);
    return screen.get();
  }
  void close();  // back to an empty scene
  void step(float seconds = 1 / 60.0f);
  static void awaitUnpacking();  // waits while another thread unpacks packages, which takes real time
  bool waitFor(const std::string& what, float seconds = 20, Here here = Here::current());  // waits until it is shown
  void setTime(const std::string& local);                                                  // "2026-03-04 10:00:00"
  Program& program() { return *program_; }
  TestNet& net() { return *net_; }
  TestPhone& phone() { return phone_; }

  // ---- the finger. A tap that can't reach its target fails the test and says why.
  void tap(const std::string& what, int which = 1, Here here = Here::current()) {
    check(finger_.tap(what, which), here);
  }
  void tap(Node* node, Here here = Here::current());
  // The seconds that press() waits after a tap, so that the game can react.
  virtual float pace() const { return 0.5f; }
  void press(const std::string& what, int which = 1, Here here = Here::current()) {
    tap(what, which, here);
    step(pace());
  }
  void press(const std::string& what, Here here) { press(what, 1, here); }
  void press(Node* node, Here here = Here::current()) {
    tap(node, here);
    step(pace());
  }
  // Touches the thing even if it takes no taps: on a blocked page a touch may only repeat the failed request.
  void touch(const std::string& what, Here here = Here::current()) {
    tapAt(seen::area(*need(what, 1, here)).middle());
    step(pace());
  }
  // Presses a part of something, for example a row's button: pressIn("row 2", "join"). The row can also be given as a
  // node.
  template <class Whole>
  void pressIn(const Whole& whole, const std::string& name, Here here = Here::current()) {
    press(part<Node>(whole, name, here), here);
  }
  void pressAndWait(const std::string& what, float seconds, Here here = Here::current()) {
    tap(what, 1, here);
    step(seconds);
  }
  void tapAt(Vec place) { finger_.tapAt(place); }
  bool canTap(const std::string& what, int which = 1);                          // touches it and cancels the touch
  void drag(const std::string& what, Vec delta, Here here = Here::current()) {  // slowly, so that a list stops at once
    check(finger_.drag(what, delta), here);
  }
  void dragAt(Vec from, Vec delta, float seconds = 0.5f) { finger_.dragAt(from, delta, seconds); }
  // Drags a list, table or scroll view until the thing is fully visible.
  void scrollTo(const std::string& what, const std::string& list, Vec delta = {0, 1}, Here here = Here::current()) {
    check(finger_.scrollTo(what, list, delta), here);
  }
  void type(const std::string& box, const std::string& text, Here here = Here::current()) {  // replaces the old text
    check(finger_.type(box, text), here);
  }
  void back() { finger_.back(); }  // the phone's back key

  // ---- what can be seen. text(), node() and part() end the test if there is no such thing, and never return null.
  bool shows(const std::string& text);  // anywhere on the screen, also as a part of a text
  std::string text(const std::string& what, Here here = Here::current());  // of a thing and its children
  std::vector<std::string> texts() { return seen::texts(); }               // all, in the order of drawing
  template <class T = Node>
  T* node(const std::string& what, int which = 1, Here here = Here::current()) {
    return typed<T>(need(what, which, here), what, here);
  }
  template <class T = Widget>  // the whole must be visible, the part may be hidden
  T* part(const std::string& whole, const std::string& name, Here here = Here::current()) {
    return part<T>(need(whole, 1, here), name, here);
  }
  template <class T = Widget>
  T* part(const Node* whole, const std::string& name, Here here = Here::current()) {
    return typed<T>(need(whole, name, here), name, here);
  }
  bool has(const std::string& what) { return !find(what).empty(); }
  Canvas::Counts draw();                  // of one frame
  void picture(const std::string& file);  // into the folder "pictures" of the build, for a person to look at

  // ---- the server's side
  void answerWith(const std::string& command, const std::string& data) {  // a success, with this JSON as its "data"
    net().answer(command, R"({"code":200,"msg":"","data":)" + data + "}");
  }
  void answerWith(int command, const std::string& data) { answerWith(std::to_string(command), data); }
  std::string sent(const char* command, const char* parameter) { return net().last(command)[parameter].asString(); }
  void expectMoneyAsOnServer();

  // ---- what happened
  int posted(const std::string& notification) const;  // how often, since the start or forget()
  bool logged(const std::string& part) const;
  void expectWarning(const std::string& part);  // the test fails if this warning is missing, or if there is another one
  std::vector<std::string> takeWarnings();  // returns the warnings since the last call; they no longer fail the test
  void forget();

  // All things with that name, or else with that text, the topmost first.
  std::vector<Node*> find(const std::string& what) { return seen::find(what); }
  std::vector<Node*> tappable() { return seen::tappable(); }  // everything on the screen that reacts to touches

 private:
  void showNode(const Ref<Node>& screen);
  Node* need(const std::string& what, int which, Here here);
  static Node* need(const Node* whole, const std::string& name, Here here);
  template <class T>
  static T* typed(Node* found, const std::string& what, Here here) {
    T* const typed = as<T>(found);
    if (!typed) end(what + " is of another kind", here);
    return typed;
  }
  static void check(const std::string& fault, Here here) {
    if (!fault.empty()) ADD_FAILURE_AT(here.file, here.line) << fault;
  }
  // Fails the test and leaves it by an exception. TearDown() then prints the warnings, which may name the cause.
  [[noreturn]] static void end(const std::string& fault, Here here);
  void start(bool loggedIn);

  Finger finger_{[this](float seconds) { step(seconds); }};
  Account account_;
  std::string folder_, folderBefore_;
  TestPhone phone_;
  std::unique_ptr<TestNet> net_;
  std::unique_ptr<Program> program_;
  mutable std::mutex guard_;
  std::vector<std::string> log_, warnings_;
  std::set<std::string> expected_;
};

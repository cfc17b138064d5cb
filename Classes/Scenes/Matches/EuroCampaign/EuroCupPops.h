#pragma once
#include "Scenes/Common/Pops/Pop.h"

// What the pops of the euro campaign answer, with the notification "EuroCupLayer".
namespace euroCup {

inline constexpr const char* kNotification = "EuroCupLayer";
enum Answer {
  Challenge = 100,
  Sweep = 101,
  Reset = 200,
  ThroughGroup = 301,
  OutInGroup = 302,
  OutInKnockOut = 304,
  Champion = 305,
  OutInFinals = 306,
  Lesson = 2203  // the guide presses the start button
};

}  // namespace euroCup

// A country to play as: about it, with the ways to start a campaign or to sweep one.
class EuroCupPlayerPop : public Pop {
 public:
  static void show(int difficulty, int countryId, int sweepPrice) {
    Pop::show<EuroCupPlayerPop>(difficulty, countryId, sweepPrice);
  }
  EuroCupPlayerPop(int difficulty, int countryId, int sweepPrice)
      : difficulty_(difficulty), countryId_(countryId), price_(sweepPrice) {}
  bool init() override;

 private:
  void tiaozhanBtnCallback() { answer(euroCup::Challenge); }
  void saodangBtnCallback() { answer(euroCup::Sweep); }
  void answer(int code);

  int difficulty_, countryId_, price_;
};

// Asks whether another campaign is to be bought, while there are resets left.
class EuroCupResetPop : public Pop {
 public:
  static void show(int resetsLeft, int price) { Pop::show<EuroCupResetPop>(resetsLeft, price); }
  EuroCupResetPop(int resetsLeft, int price) : left_(resetsLeft), price_(price) {}
  bool init() override;

 private:
  void okBtnCallback();
  void addLine(const std::string& text, float depth);

  int left_, price_;
};

// How far the country has come.
class EuroCupAnimation : public Pop {
 public:
  static void show(euroCup::Answer result, const std::string& country) { Pop::show<EuroCupAnimation>(result, country); }
  EuroCupAnimation(euroCup::Answer result, const std::string& country) : result_(result), country_(country) {}
  bool init() override;

 private:
  void okBtnCallback();

  euroCup::Answer result_;
  std::string country_;
};

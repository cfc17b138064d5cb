#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Describes a country to play as, with buttons to start a campaign or to sweep one.
class EuroCupPlayerPop : public Pop {
 public:
  static void show(int difficulty, int countryId, int sweepPrice, const PopCallback& challenge,
                   const PopCallback& sweep) {
    Pop::show<EuroCupPlayerPop>(difficulty, countryId, sweepPrice, challenge, sweep);
  }
  EuroCupPlayerPop(int difficulty, int countryId, int sweepPrice, const PopCallback& challenge,
                   const PopCallback& sweep)
      : difficulty_(difficulty), countryId_(countryId), price_(sweepPrice), challenge_(challenge), sweep_(sweep) {}
  bool init() override;

 private:
  void tiaozhanBtnCallback();
  void saodangBtnCallback();

  const int difficulty_, countryId_, price_;
  const PopCallback challenge_, sweep_;
};

// Asks whether another campaign is to be bought, while there are resets left.
class EuroCupResetPop : public Pop {
 public:
  static void show(int resetsLeft, int price, const PopCallback& reset) {
    Pop::show<EuroCupResetPop>(resetsLeft, price, reset);
  }
  EuroCupResetPop(int resetsLeft, int price, const PopCallback& reset)
      : resetsLeft_(resetsLeft), price_(price), reset_(reset) {}
  bool init() override;

 private:
  void okBtnCallback();
  void addLine(const std::string& text, float depth);

  const int resetsLeft_, price_;
  const PopCallback reset_;
};

// Shows how far the country has come in the campaign.
class EuroCupAnimation : public Pop {
 public:
  enum Result { ThroughGroup, OutInGroup, OutInKnockOut, Champion, OutInFinals };
  static void show(Result result, const std::string& country, const PopCallback& read) {
    Pop::show<EuroCupAnimation>(result, country, read);
  }
  EuroCupAnimation(Result result, const std::string& country, const PopCallback& read)
      : result_(result), country_(country), read_(read) {}
  bool init() override;

 private:
  void okBtnCallback();

  const Result result_;
  const std::string country_;
  const PopCallback read_;
};

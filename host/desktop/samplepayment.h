#pragma once
#include <string>
#include <vector>

#include "engine/net/httpclient.h"

// Plays the store channel for a server on this machine. As with a real store, the game hears the result at once, and
// the server hears of the payment some time later.
class SamplePayment : public Object {
 public:
  static constexpr float kNever = -1;

  // Returns false for the server of another machine, which is not told of sample payments.
  bool pay(const std::string& notifyUrl);
  // Sets the seconds until the server hears of the next payments. With kNever they are cancelled.
  void setDelay(float seconds) { delay_ = seconds; }

 private:
  struct Payment {
    std::string notifyUrl;
    long long due;  // milliseconds of the wall clock
  };
  void tellServer();
  void reported(const HttpResponse& response);

  std::vector<Payment> unreported_;  // payments that the server has not heard of
  float delay_ = 0.5f;
};

#pragma once
#include <string>

#include "engine/net/httpclient.h"

// Plays the store channel for a server on this machine: it tells the server that the order is paid, and then the game.
class SamplePayment : public Object {
 public:
  bool pay(const std::string& notifyUrl);  // false: another machine's server, which gets no such word from here

 private:
  void reported(const HttpResponse& response);
};

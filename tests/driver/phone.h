#pragma once
#include <map>
#include <string>
#include <vector>

#include "host/desktop/desktophost.h"

// The phone that the game runs on. It answers at once, and records what it was asked to do:
//   EXPECT_EQ(phone().last("toast"), "网络异常");
class TestPhone : public DesktopHost {
 public:
  TestPhone();

  struct AppCall {
    std::string method;
    std::string text;  // the arguments, separated by spaces
  };
  const std::vector<AppCall>& calls() const { return calls_; }
  int count(const std::string& method) const;
  std::string last(const std::string& method) const;                      // "" if it was never called
  void refuse(const std::string& method) { refused_.push_back(method); }  // as if the app had no such method

  // Sets the result of this method from now on.
  void answer(const std::string& method, Value value) { answers_[method] = std::move(value); }

  // Sets the seconds between a payment and the server's hearing of it; SamplePayment::kNever cancels the payments. The
  // usual delay is half a second. After answer("ucPay", {}) no payment is simulated: the test reports its end to the
  // game with say("ucPayResultResp", "0"), and to the server with onServer("ask('paid')").
  void setPaymentDelay(float seconds) { payment_->setDelay(seconds); }

  // An event of the app, for the next step: say("getAppInfo", "0", "1.2").
  void say(const std::string& name, const std::string& param1 = "", const std::string& param2 = "",
           const std::string& param3 = "");

  void deliver();  // called at each step; after launch() the game clock delivers the events, too
  bool call(const std::string& method, std::span<const Value> arguments, Value& result) override;

 private:
  std::vector<AppCall> calls_;
  std::vector<std::string> refused_;
  std::map<std::string, Value> answers_;
};

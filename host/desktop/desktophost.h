#pragma once
#include "Util/Phone/Host.h"
#include "host/desktop/samplepayment.h"

// Does on a computer what the app's Java part does on a phone. There is no app store here, so its login always
// succeeds.
class DesktopHost : public Host {
 public:
  DesktopHost() { use(this); }
  ~DesktopHost() { use(nullptr); }
  bool call(const std::string& method, std::span<const Value> arguments, Value& result) override;

 protected:
  Ref<SamplePayment> payment_ = make<SamplePayment>();

 private:
  bool answer(const std::string& method, Value& result);
  bool pay(std::span<const Value> order);
};

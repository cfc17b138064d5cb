#pragma once
#include "engine/base/settings.h"

// Stores the game's secrets in the desktop's keyring.
class Keyring : public secrets::Store {
 public:
  Keyring() { secrets::setStore(this); }
  ~Keyring() override { secrets::setStore(nullptr); }
  std::string get(const std::string& key) override;
  bool set(const std::string& key, const std::string& value) override;
  void remove(const std::string& key) override;
};

#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

// Base of pops in which red packets fly to the middle of the window and burst; then opened() shows what was in them.
// All other touches are blocked.
//   bool init() override {
//     return PacketOpening::init() && fly({"new_year_hb1.png", 0.625f, 1.6f, "newYearHb"}, {place_});
//   }
class PacketOpening : public Pop {
 public:
  bool init() override { return setUp({.board = ""}); }

 protected:
  struct Flight {
    const char* picture;
    float from, to;     // scale at the beginning and at the end
    const char* burst;  // an armature with the movement "openAnim"
  };
  bool fly(const Flight& flight, const std::vector<Vec>& places);
  virtual void opened() = 0;

 private:
  void burst();
  void onMovement(const MovementEvent& event);

  const char* burst_ = "";
};

#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

// Red packets that fly from where they lay to the middle of the window and burst; then opened() shows what was in them.
// Nothing below takes a touch meanwhile.
//   bool init() override {
//     return PacketOpening::init() && fly({"new_year_hb1.png", 0.625f, 1.6f, "newYearHb"}, {place_});
//   }
class PacketOpening : public Pop {
 public:
  bool init() override { return setUp({.board = ""}); }

 protected:
  struct Flight {
    const char* picture;
    float from, to;     // its scale
    const char* burst;  // an armature with the movement "openAnim"
  };
  bool fly(const Flight& flight, const std::vector<Vec>& places);
  virtual void opened() = 0;

 private:
  void burst();
  void onMovement(const MovementEvent& event);

  const char* burst_ = "";
};

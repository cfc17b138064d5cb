#pragma once
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "engine/ui/widgets.h"

class CommonTimer;
class LabelCoin;

// A room of the fuzion: what it costs, how far it is, and the way in.
class CsFuzionRoom : public Widget {
 public:
  static constexpr int kTop = 4;  // the kind of the last room

  explicit CsFuzionRoom(int kind);
  void updateInfo(const FuzionRoomVo& room, int vitality);
  Call<const FuzionRoomVo&> onSignUp, onEnterRoom;

  // What a player can do, and what he reads.
  struct Look {
    enum Button { Hidden, Dimmed, Active } signUp, enter;
    const char* stage;  // a key; none: the time at which it opens
    bool counts, orange;
    bool operator==(const Look&) const = default;
  };
  static Look lookOf(int kind, const FuzionRoomVo& room);
  static std::string shortNumber(int number);  // "12", "1.23W"

 private:
  void showPrice(const FuzionRoomVo& room, int vitality);
  void baomingCallback() { onSignUp(room_); }
  void enterCallback() { onEnterRoom(room_); }

  int kind_;
  FuzionRoomVo room_;
  Widget* board_;
  LabelCoin* vitality_;
  CommonTimer* seconds_;
};

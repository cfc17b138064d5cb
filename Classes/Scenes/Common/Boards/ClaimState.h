#pragma once

enum class ClaimState { Locked, Ready, Taken, Unknown };

// The numbers for the state of a reward in the server's responses. They differ from feature to feature.
//   constexpr ClaimNumbers kSignIn{.locked = 0, .ready = 2, .taken = 1};
struct ClaimNumbers {
  int locked = 0, ready = 1, taken = 2;

  constexpr ClaimState stateOf(int status) const {
    if (status == locked) return ClaimState::Locked;
    if (status == ready) return ClaimState::Ready;
    return status == taken ? ClaimState::Taken : ClaimState::Unknown;
  }
};

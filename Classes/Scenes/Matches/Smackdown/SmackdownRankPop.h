/*
 * Declares the ranking popup, which can show either of two rankings. The constructor has to store
 * everything it is given, because init takes no arguments and builds the whole board from these
 * fields.
 */
#pragma once
#include "Model/Matches/Smackdown/SmackdownRecords.h"
#include "Scenes/Common/Pops/Pop.h"

class SmackdownRankPop : public Pop {
 public:
  enum Type { Current, Last };
  using Entries = Dictionary<SmackdownRankVo>;  // by index

  // "rank" and "score": those of the user.
  static void show(const Entries& entries, int rank, int score, Type type) {
    Pop::show<SmackdownRankPop>(entries, rank, score, type);
  }
  SmackdownRankPop(const Entries& entries, int rank, int score, Type type)
      : entries_(entries), rank_(rank), score_(score), type_(type) {}
  bool init() override;

 private:
  void showClub(Widget& row, size_t index);

  Entries entries_;
  int rank_, score_;
  Type type_;
};

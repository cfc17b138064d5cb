#pragma once

// What the cup hub tells the home screens of the cups. Each opens on the stage of its tag.

struct AssociationCupWish {
  int stageTag;  // 100 qualification, 101 preliminaries, 102 intermediate stage, 103 final
  int group, fall;
};

struct ChampionsCupWish {
  enum Stage { kGroups = 1, kKnockOut, kFinal, kQualification };
  int stageTag;
  int group, level, finalGroup, fall;
};

struct AllianceCupWish {
  int stageTag;  // 1 knock-out, 2 intermediate stage, 3 final
  int group;
};

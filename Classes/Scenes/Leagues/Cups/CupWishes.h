#pragma once

// Records that the cup hub passes to the home screens of the cups. Each screen opens on the stage in "stageTag".

struct AssociationCupWish {
  enum Stage { kQualification = 1, kPreliminaries, kIntermediate, kFinal };
  int stageTag;
  int group, fall;
};

struct ChampionsCupWish {
  enum Stage { kGroups = 1, kKnockOut, kFinal, kQualification };
  int stageTag;
  int group, level, finalGroup, fall;
};

struct AllianceCupWish {
  enum Stage { kKnockOut = 1, kIntermediate, kFinal };
  int stageTag;
  int group;
};

#pragma once
#include <string>

#include "Data/Grounds/CommonCheerleadingData.h"

// One of the four cheerleaders, 1 to 4. Each cheers for a line of the lineup. Grade 0: the club has not won her yet.
struct Cheerleader {
  explicit Cheerleader(int number);

  int grade() const;
  void setGrade(int grade) const;
  CheerleaderVo row(int ofGrade) const;
  CheerleaderUnlockVo stage() const;  // the stage that her grade belongs to
  std::string lineName() const;
  int picture() const;  // the player's choice, or the picture of her stage
  void choose(int picture) const;
  std::string figure(int ofPicture) const;
  std::string photo(int ofPicture) const;

  // Photos that the player has not seen yet, with a bit for each stage.
  int newPhotos() const;
  void setNewPhotos(int bits) const;

  int number, line, place;  // "line" is the code of her line, "place" its index in the team state's sums
};

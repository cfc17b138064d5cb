#pragma once
#include <string>

#include "Data/Grounds/CommonCheerleadingData.h"

// One of the four cheerleaders, 1 to 4. Each cheers for a line of the line-up; grade 0: she has still to be won.
struct Cheerleader {
  explicit Cheerleader(int number);

  int grade() const;
  void setGrade(int grade) const;
  CheerleaderVo row(int ofGrade) const;
  CheerleaderUnlockVo stage() const;  // of her grade
  std::string lineName() const;
  int picture() const;  // the one that the user chose, else that of her grade
  void choose(int picture) const;
  std::string figure(int ofPicture) const;
  std::string photo(int ofPicture) const;

  // Photos that nobody has seen yet: a bit for each stage.
  int newPhotos() const;
  void setNewPhotos(int bits) const;

  int number, line, place;  // the line's code, and its place in the sums of the team state
};

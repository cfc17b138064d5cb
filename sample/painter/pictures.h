#pragma once
#include <string>
#include <string_view>

#include "engine/base/files.h"

// Replaces missing pictures and picture fonts. They are painted when they are first needed, and kept in a folder. A
// kept picture is painted again if its drawing has changed.
class PaintedPictures : public files::StandIns {
 public:
  // The log has a line that begins with this for each picture that no table lists, since its look is only guessed.
  static constexpr std::string_view kPlaceholder = "placeholder for an unknown picture: ";

  explicit PaintedPictures(const std::string& folder);  // the folder is created if it is missing

  bool has(std::string_view name) override;
  std::string make(std::string_view name) override;

 private:
  std::string folder_;
};

#pragma once
#include <string>
#include <string_view>

#include "engine/base/files.h"

// Pictures and bitmap fonts for a game without its own: painted when they are first asked for and kept in a folder.
// What was kept is used again only as long as its painter would draw the same.
class PaintedPictures : public files::StandIns {
 public:
  // How the line of the log begins that names a picture which no table lists, so that its look is guessed.
  static constexpr std::string_view kPlaceholder = "placeholder picture ";

  explicit PaintedPictures(const std::string& folder);  // where to keep them; made when missing

  bool has(std::string_view name) override;
  std::string make(std::string_view name) override;

 private:
  std::string folder_;
};

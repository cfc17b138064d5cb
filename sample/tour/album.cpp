#include "sample/tour/album.h"

#include <algorithm>
#include <cstdio>
#include <filesystem>

#include "engine/base/files.h"
#include "engine/base/text.h"

namespace sample {

Album::Album(Game& game, std::string folder) : game_(game), folder_(std::move(folder)) {
  if (folder_.empty()) return;
  files::makeFolder(folder_);
  std::error_code none;
  // Removes the pictures of an earlier tour.
  for (const auto& file : std::filesystem::directory_iterator(folder_, none))
    if (const std::string name = file.path().filename();
        toInt(name) > 0 && name.find('-') == name.find_first_not_of("0123456789") && name.ends_with(".png"))
      std::filesystem::remove(file.path(), none);
}

// Returns the number of the page, or -1 if it is new. The same screen with other content, such as a second match,
// counts as new until there are four such pages. Another tab has other parts, so this limit does not apply to it.
int Album::recognise(const View& view) const {
  constexpr float kKnown = 0.6f, kAlike = 0.8f;
  constexpr int kAlikeAtMost = 4;
  int best = -1, alike = 0;
  float most = 0;
  for (size_t i = 0; i < pages_.size(); ++i) {
    if (pages_[i].screen != view.screen || pages_[i].panels != view.panels) continue;
    alike += shareOf(view.parts, pages_[i].parts) >= kAlike;
    const float share = std::min(shareOf(view.content, pages_[i].content), shareOf(view.parts, pages_[i].parts));
    if (best < 0 || share > most) best = static_cast<int>(i), most = share;
  }
  return most >= kKnown || alike >= kAlikeAtMost ? best : -1;
}

int Album::meet(const View& view, const std::string& how) {
  if (const int known = recognise(view); known >= 0) return known;
  pages_.push_back(view);
  for (const std::string& part : view.parts) classes_.insert(part.substr(0, part.find(' ')));
  pages_.back().things.clear();
  add(view.screen, how);
  if (view.parts.size() < 2) addFault(formatted("%s shows nothing (%s)", view.screen, how));
  return static_cast<int>(pages_.size()) - 1;
}

void Album::add(const std::string& screen, const std::string& how) {
  classes_.insert(screen);
  const int time = ++times_[screen];
  screens_.push_back(time == 1 ? screen : formatted("%s-%d", screen, time));
  if (folder_.empty()) return;
  const std::string file = formatted("%s/%03d-%s.png", folder_, static_cast<int>(screens_.size()), screens_.back());
  game_.picture(file);
  std::printf("%s%s%s\n", file.c_str(), how.empty() ? "" : "   ", how.c_str());
  std::fflush(stdout);
}

void Album::addFault(const std::string& text) {
  if (text.empty() || std::find(faults_.begin(), faults_.end(), text) != faults_.end()) return;
  faults_.push_back(text);
  if (!folder_.empty()) std::fprintf(stderr, "%s\n", text.c_str());
}

void Album::noteWarnings(const std::string& where) {
  for (const std::string& line : game_.warnings()) addFault(where + ": " + line);
}

}  // namespace sample

#pragma once
#include <string>

#include "sample/painter/pictures.h"

namespace sample {

// Replaces the game's missing resources: first by the files of a world that makeWorld() has made, then by painted
// pictures and generated sounds.
class World : public files::StandIns {
 public:
  explicit World(const std::string& folder);

  bool has(std::string_view name) override;
  std::string make(std::string_view name) override;

 private:
  std::string path(std::string_view name) const;
  std::string files_, sounds_;
  PaintedPictures pictures_;
};

}  // namespace sample

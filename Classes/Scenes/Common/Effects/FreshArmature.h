#pragma once
#include "engine/draw/armature.h"

// The armature of "name/name.ExportJson", or of another folder, read anew: an update may have brought another.
inline Ref<Armature> freshArmature(const std::string& name, const std::string& folder = "") {
  const std::string file = (folder.empty() ? name : folder) + "/" + name + ".ExportJson";
  Armature::removeFile(file);
  Armature::addFile(file);
  return make<Armature>(name);
}

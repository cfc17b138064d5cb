#pragma once
#include "engine/draw/armature.h"

// The armature of "name/name.ExportJson", read anew: an update may have brought another.
inline Ref<Armature> freshArmature(const std::string& name) {
  const std::string file = name + "/" + name + ".ExportJson";
  Armature::removeFile(file);
  Armature::addFile(file);
  return make<Armature>(name);
}

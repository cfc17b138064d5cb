#pragma once
#include "engine/draw/armature.h"

// Loads "name/name.ExportJson" and returns its armature. "folder" is for files in another folder. The file is always
// read again, since an update may have replaced it.
inline Ref<Armature> freshArmature(const std::string& name, const std::string& folder = "") {
  const std::string file = (folder.empty() ? name : folder) + "/" + name + ".ExportJson";
  Armature::removeFile(file);
  Armature::addFile(file);
  return make<Armature>(name);
}

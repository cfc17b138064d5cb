#pragma once
#include <string>

#include "engine/net/httpclient.h"

// Checks whether the story package, which is downloaded on demand, is complete. The list of its files is loaded from
// the server and saved.
class FileIntactManager : public Object {
 public:
  static FileIntactManager* getInstance();

  // Returns whether the story package may contain this file: a picture, music or a plain text. Downloaded files replace
  // the game's own, so text tables, fonts and layouts are refused. Refused files are not unpacked, and the package
  // counts as complete without them.
  static bool isStoryFile(const std::string& name);
  bool isFileExist(const std::string& name) const;
  void getDownloadFileList();
  bool checkFileIntact(int chapter);  // 0: all chapters; true while there is no list yet
  std::string getVersion() const;     // version of the list
  std::string getPackageSize() const;

 private:
  void onDownloadFileListCb(const HttpResponse& response);
};

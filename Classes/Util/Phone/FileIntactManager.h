#pragma once
#include <string>

#include "engine/net/httpclient.h"

// Knows whether the story package, which is fetched on demand, is there as a whole. Its list of files comes from the
// server and is kept.
class FileIntactManager : public Object {
 public:
  static FileIntactManager* getInstance();

  // Pictures, music and plain texts: what was downloaded comes before the game's own files, and neither its text tables
  // nor its fonts and layouts are the story's to change. Others are neither unpacked nor missed.
  static bool isStoryFile(const std::string& name);
  bool isFileExist(const std::string& name) const;
  void getDownloadFileList();
  bool checkFileIntact(int chapter);  // 0: all of it. True while there is no list yet
  std::string getVersion() const;     // of the list
  std::string getPackageSize() const;

 private:
  void onDownloadFileListCb(const HttpResponse& response);
};

#pragma once
#include <string>

#include "engine/net/httpclient.h"

// Knows whether the story package, which is fetched on demand, is there as a whole. Its list of files comes from the
// server and is kept.
class FileIntactManager : public Object {
 public:
  static FileIntactManager* getInstance();

  bool isFileExist(const std::string& name) const;
  void getDownloadFileList();
  bool checkFileIntact(int chapter);  // 0: all of it. True while there is no list yet
  std::string getVersion() const;     // of the list
  std::string getPackageSize() const;

 private:
  void onDownloadFileListCb(const HttpResponse& response);
};

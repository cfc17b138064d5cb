#pragma once
#include <atomic>
#include <memory>
#include <string>
#include <thread>

#include "engine/net/httpclient.h"
#include "engine/net/unpack.h"

// Downloads a zip package and unpacks it into a folder. The installed version stays until the new one is complete, even
// if the program ends at any moment. If the download is interrupted, the next update() continues it. All callbacks come
// on the main thread. The updater can be cancelled or destroyed at any time.
class PackageUpdater : public Object {
 public:
  struct Plan {
    std::string package{};  // address of a .zip file
    // Address of a file with version and size in kB ("12345 2048"); "": there is none, and check() does nothing.
    std::string versionFile{};
    std::string folder{};         // becomes the first search path
    std::string temporary{};      // name of the package file until it is unpacked
    std::string replaced{};       // a subfolder that each package replaces as a whole
    std::string currentKey{};     // key of the setting that stores the installed version
    std::string downloadedKey{};  // key of the setting for a version that was downloaded, but not unpacked yet
    bool (*isSound)(const std::string& unpacked) = nullptr;  // checks the unpacked files before they are installed
    bool (*isForeign)(const std::string& name) = nullptr;    // files for which it returns true are not unpacked
    // A new https connection needs four messages to the server and back, which can take seconds each.
    double connectSeconds = 30;
  };
  enum Error { File, Network, NothingNew, Unpacking, Cancelled, NoRoom };

  explicit PackageUpdater(Plan plan) : plan_(std::move(plan)) {}
  ~PackageUpdater() override;

  Call<int> onNew;       // there is another version; gets its size in kB
  Call<int> onError;     // gets an Error
  Call<int> onProgress;  // gets whole percent of the download when they change
  Call<> onSuccess;

  void check();   // ends with onNew or onError
  void update();  // downloads and unpacks the package without checking the version again
  // Ends a running check or update with the error Cancelled: at once, or as soon as unpacking has stopped.
  void cancel();
  void uninstall();  // removes everything that the packages have installed, and forgets the version; not while busy()
  void dropAbandoned();  // deletes an archive whose download has not been continued for a week; not while busy()
  bool busy() const { return step_ != Idle; }
  static int unpacking() { return workers_; }  // number of packages that are being unpacked

 private:
  enum Step { Idle, Checking, Fetching, Unpacking_ };

  int namedSize() const;  // kB, according to the version file
  void onVersion(const HttpResponse& response);
  void onPackage(const HttpResponse& response);
  void startUnpacking();
  void endWorker();
  void onUnpacked(Unpacked result);
  void installed();  // saves the version
  void end(Error error, const std::string& why);
  void setDownloaded(const std::string& version);
  void dropArchive();
  Package package() const;

  Plan plan_;
  std::string version_;  // the whole content of the version file
  Step step_ = Idle;
  long long kept_ = 0;  // bytes of the archive that were left from an earlier attempt
  int request_ = 0;
  std::thread worker_;
  static inline int workers_ = 0;
  std::shared_ptr<std::atomic<bool>> stop_;
};

#if __has_feature(address_sanitizer)

// The font library and the graphics driver keep some memory until the program ends.
extern "C" const char* __lsan_default_suppressions() {
  return "leak:libfontconfig\nleak:libgallium\nleak:swrast_dri\nleak:libLLVM\n";
}
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }

// Why these options are set:
// - intercept_tls_get_addr: if the thread-local memory of a loaded library (graphics driver, SVG library) happens to
//   begin 16 bytes into a page, the sanitizer gets its bounds wrong, and the leak check crashes when the program ends.
//   With 0 it does not track this memory, which is searched for pointers anyway.
// - allocator_release_to_os_interval_ms: returning freed memory to the system every few seconds takes a tenth of the
//   time of a test run. With -1 it is reused.
// - quarantine_size_mb: this much freed memory is watched for late uses. The default of 256 MB would be a third of the
//   memory of a process.
extern "C" const char* __asan_default_options() {
  return "intercept_tls_get_addr=0:allocator_release_to_os_interval_ms=-1:quarantine_size_mb=16";
}

#endif

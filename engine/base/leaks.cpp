#if __has_feature(address_sanitizer)

// The font library and the GL driver keep some of what they know until the end of the program.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\nleak:libgallium\n"; }
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }

// When the thread-local block of a loaded library (the GL driver, the SVG painter) happens to begin 16 bytes into a
// page, the sanitizer's runtime takes the bytes before it for its bounds, and the leak check crashes at the end of the
// program. It need not follow these blocks: what the loader allocates is searched for pointers anyway.
// And memory that was freed serves again: to hand it back every few seconds and take it anew costs a tenth of a test
// run. Of what was freed 16 MB are watched for late uses; the usual 256 MB would be a third of what a process takes.
extern "C" const char* __asan_default_options() {
  return "intercept_tls_get_addr=0:allocator_release_to_os_interval_ms=-1:quarantine_size_mb=16";
}

#endif

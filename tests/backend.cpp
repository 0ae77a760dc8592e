#include "local_backend.h"

#include <chrono>
#include <gtest/gtest.h>

using namespace std::chrono_literals;

TEST(Backend, GivesOutContentAndNothingElse)
{
	const Local_Backend backend;
	backend.Write("content/bundles/android/2/bundlesHashMap", "a:1\n");

	EXPECT_EQ(backend.Send("GET", "/content/bundles/android/2/bundlesHashMap").body, "a:1\n");
	EXPECT_EQ(backend.Send("HEAD", "/content/bundles/android/2/bundlesHashMap").body, "");
	EXPECT_EQ(backend.Send("HEAD", "/pages/online-1").status, 200);
	for (const char* path : {"/content/missing", "/content/bundles", "/content/", "/content/../data/version.json",
			 "/content/bundles/../../data/version.json", "/content//etc/passwd", "/", "/command/version"})
		EXPECT_EQ(backend.Send("GET", path).status, 404) << path;
}

TEST(Backend, FailsAsATestAsks)
{
	const Local_Backend backend;
	const std::string text(10'000, 'x');
	backend.Write("content/file", text);
	backend.SetFaults(R"({
		"/content/": {"cutAfter": 5000},
		"/content/file": {"status": 503, "body": "later", "times": 1},
		"/pages/": {"bytesPerSecond": 1000}
	})");

	const auto unavailable = backend.Send("GET", "/content/file");
	EXPECT_EQ(unavailable.status, 503);
	EXPECT_EQ(unavailable.body, "later");
	const auto cut = backend.Send("GET", "/content/file");
	EXPECT_EQ(cut.status, 200);
	EXPECT_GT(cut.body.size(), 4000u);
	EXPECT_LT(cut.body.size(), 5000u);
	const auto begin = std::chrono::steady_clock::now();
	EXPECT_EQ(backend.Send("GET", "/pages/online-1").status, 200);
	EXPECT_GE(std::chrono::steady_clock::now() - begin, 100ms); // for more than a hundred bytes

	backend.SetFaults("{}");
	EXPECT_EQ(backend.Send("GET", "/content/file").body, text);
	EXPECT_EQ(backend.Send("PUT", "/control/faults", R"({"/": {"freeze": true}})").status, 400);
	EXPECT_EQ(backend.Send("GET", "/control/requests").body,
		R"(["GET /content/file","GET /content/file","GET /pages/online-1","GET /content/file"])");
}

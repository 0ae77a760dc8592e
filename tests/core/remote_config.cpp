/*
 * Checks how settings are read from a remote configuration service, with built-in defaults behind
 * it. The fixture registers the proxies and the mediator in a facade, and the tests change the
 * service's sandbox directly: its values, its failure and its status. Reads turn a setting's text
 * into a number, a flag or a record, and what can't be read is reported and counts as missing.
 */
#include "core/config/remote_config.h"

#include "core/config/ab_tests.h"
#include "core/notification_wait.h"
#include "engine_test.h"
#include "platform/services/analytics.h"

using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty, testing::StartsWith;

namespace
{
struct Offer
{
	int price = 3;

	static void Fields(auto&& field, auto& record) { field("price", record.price); }
	bool operator==(const Offer&) const = default;
};

struct Remote_Config : Engine_Test
{
	Facade facade;
	Mediator_Firebase_Controller* firebase = nullptr;
	// A reference into the sandbox, so an assignment changes what the next read finds, without a
	// fetch.
	remote_config::Values& remote = remote_config::GetSandbox().remoteValues;

	Remote_Config()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Environment>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
		firebase = &Get<Mediator_Firebase_Controller>(facade);
	}
};
}

TEST_F(Remote_Config, TheBuiltInDefaultsRule)
{
	remote.clear();
	// Run before and after SetDefaultsAsync: the answers have to be the same whether or not the
	// service has the defaults.
	const auto check = [&] {
		EXPECT_EQ(firebase->GetIntFromRemoteConfig("ui_time_restore_key"), 2);
		EXPECT_EQ(firebase->GetFloatFromRemoteConfig("day_pass_duration"), 24.f);
		EXPECT_EQ(firebase->GetBoolFromRemoteConfig("banner_enabled"), false);
		EXPECT_EQ(firebase->GetAbIntegrationValue(), "defaultValue");
	};
	check(); // The service does not know them yet.
	firebase->SetDefaultsAsync().Result();
	EXPECT_EQ(remote_config::GetValue("test_ab").source, remote_config::Source::DefaultValue);
	check();
	for (const char* key : {"promotional_events_priorities", "first_books_config", "special_analytics_config"})
		EXPECT_FALSE(firebase->GetObjectFromRemoteConfig<json::Value>(key).IsNull()) << key;
}

TEST_F(Remote_Config, RemoteValuesGoFirst)
{
	firebase->SetDefaultsAsync().Result();
	// Spaces and a plus sign around a number don't matter, nor does the case of a flag.
	remote = {{"ui_time_restore_key", " +5 "}, {"hour_pass_duration", "1.5"}, {"banner_enabled", "TRUE"},
		{"shop_v2", R"({"price": 7})"}, {"new", ""}};
	EXPECT_EQ(firebase->GetIntFromRemoteConfig("ui_time_restore_key"), 5);
	EXPECT_EQ(firebase->GetFloatFromRemoteConfig("hour_pass_duration"), 1.5f);
	EXPECT_EQ(firebase->GetBoolFromRemoteConfig("banner_enabled"), true);
	EXPECT_EQ(firebase->GetObjectFromRemoteConfig<Offer>("shop_v2"), Offer{7});
	EXPECT_THAT(firebase->GetRemoteConfigValuesText(), StartsWith("Current config values:\nKey = test_ab, value = "));
	EXPECT_THAT(firebase->GetRemoteConfigValuesText(), HasSubstr("\nKey = shop_v2, value = {\"price\": 7}\n"));

	// A fetch sets values aside and Activate puts them in force in place of those assigned above.
	// They hold no "5" for this key, so the built-in 2 returns.
	firebase->InitializeRemoteConfig().Result();
	EXPECT_EQ(firebase->GetIntFromRemoteConfig("ui_time_restore_key"), 5) << "fetched values wait";
	remote_config::Activate().Result();
	EXPECT_EQ(firebase->GetIntFromRemoteConfig("ui_time_restore_key"), 2);
	remote["ui_time_restore_key"] = "5";
	// This second call comes within two hours and fetches nothing, so Activate leaves the new 5
	// alone.
	firebase->InitializeRemoteConfig().Result();
	remote_config::Activate().Result();
	EXPECT_EQ(firebase->GetIntFromRemoteConfig("ui_time_restore_key"), 5) << "fetched at most every two hours";
}

TEST_F(Remote_Config, WhatCanNotBeReadIsLoggedAndCountsAsMissing)
{
	// A record cut short, a comma where a point belongs, and a number above 2147483647, the
	// largest int.
	remote = {{"shop_v2", "{\"price\":"}, {"hour_pass_duration", "1,5"}, {"ui_time_restore_key", "3000000000"}};
	EXPECT_EQ(firebase->GetObjectFromRemoteConfig<std::optional<Offer>>("piggy_bank"), std::nullopt);
	EXPECT_THAT(TakeProblems(), IsEmpty()) << "an empty text is no setting";
	EXPECT_EQ(firebase->GetObjectFromRemoteConfig("shop_v2", Offer{9}), Offer{9});
	EXPECT_EQ(firebase->GetFloatFromRemoteConfig("hour_pass_duration"), std::nullopt);
	EXPECT_EQ(firebase->GetIntFromRemoteConfig("ui_time_restore_key"), std::nullopt);
	EXPECT_EQ(firebase->GetBoolFromRemoteConfig("soft_start"), std::nullopt);
	EXPECT_EQ(firebase->GetIntFromRemoteConfig("nonsense"), std::nullopt);
	EXPECT_THAT(TakeProblems(),
		ElementsAre(
			HasSubstr("Can't parse value '{\"price\":' for key 'shop_v2' into type '(anonymous namespace)::Offer'. "
					  "Error:\njson::Syntax_Error"),
			"[Firebase] Can't extract value '1,5' for key 'hour_pass_duration' into type 'float'",
			HasSubstr("into type 'int'"), HasSubstr("Can't extract value '' for key 'soft_start' into type 'bool'"),
			"[Firebase] Key \"nonsense\" not found in FirebaseRemoteConfig"));
}

TEST_F(Remote_Config, StartsOnceTheServiceAnswers)
{
	int started = 0;
	const Observer_Notification observer(facade, {Mediator_Firebase_Controller::OnFirebaseInitializedIfSuccessful},
		[&](const Notification&) { ++started; });
	auto& service = remote_config::GetSandbox();
	service.failure = std::make_exception_ptr(remote_config::Error(7, "no answer"));
	EXPECT_THROW(firebase->SetDefaultsAsync().Result(), remote_config::Error);
	EXPECT_THROW(firebase->InitializeAsync().Result(), remote_config::Error);
	EXPECT_FALSE(firebase->isInitialized());
	EXPECT_EQ(firebase->GetID().Result(), "Error when getting InstanceID");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Getting instance id failed with:\n")));

	service.failure = nullptr;
	// An outdated service is reported but still starts. The count of 1 shows that the failed
	// attempt before sent no notification.
	service.status = remote_config::Status::Outdated;
	firebase->InitializeAsync().Result();
	EXPECT_TRUE(firebase->isInitialized());
	EXPECT_EQ(started, 1);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Firebase] Could not resolve all Firebase dependencies: Outdated"));
	EXPECT_THAT(firebase->GetID().Result(), HasSubstr(product_analytics::InstallationId()));
}

TEST_F(Remote_Config, ATestKeepsWhatItReadFirst)
{
	struct Test_Offer : ABTest
	{
		using ABTest::ABTest;
		// Read once, when the test object is made. Get hands out the same object later, so the
		// price stays 7 after the service says 8, while IsActive below follows the changed
		// setting.
		const Offer offer = firebase.GetObjectFromRemoteConfig<Offer>("shop_v2");
	};
	Proxy_AB_Tests tests(facade);
	remote["shop_v2"] = R"({"price": 7})";
	EXPECT_EQ(tests.Get<Test_Offer>().offer, Offer{7});
	remote["shop_v2"] = R"({"price": 8})";
	EXPECT_EQ(tests.Get<Test_Offer>().offer, Offer{7});

	EXPECT_FALSE(tests.Get<Test_Local_Notifications_Ab>().IsActive());
	remote["local_notifications_enabled"] = "true";
	EXPECT_TRUE(tests.Get<Test_Local_Notifications_Ab>().IsActive());
}

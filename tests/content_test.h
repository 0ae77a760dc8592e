#pragma once

#include "assets/asset_helper.h"
#include "assets/localization.h"
#include "back_end_test.h"
#include "net/config_server.h"
#include "platform/data/json.h"

// A game that has its content server, with the sample content, but has downloaded nothing yet.
struct Content_Test : Back_End_Test
{
	Facade& facade = Facade::GetInstance();
	Proxy_Runtime_Asset_Management_Helper* bundles = nullptr;
	Proxy_Runtime_Asset_Helper* assets = nullptr;

	Content_Test()
	{
		backEnd.ServeSampleContent();
		StartGame();
	}
	~Content_Test() override { facade.Clear(); }

	// Starts the game. A further call restarts it with only its files left.
	void StartGame(device::Language ofPhone = device::Language::English)
	{
		facade.Clear();
		facade.RegisterProxy(std::make_shared<Proxy_Config_Server_Data>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Runtime_Asset_Management_Helper>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Runtime_Asset_Helper>(facade));
		Proxies proxies(facade);
		RegisterLocalization(proxies, ofPhone);
		auto& texts = Get<Proxy_Resources_Localization>(facade);
		texts.RefreshLocalization(texts.GetSystemLanguageCode());
		bundles = &Get<Proxy_Runtime_Asset_Management_Helper>(facade);
		assets = &Get<Proxy_Runtime_Asset_Helper>(facade);
	}

	// The files requested from the content server since the last call, without the folder that they have in common.
	std::vector<std::string> TakeDownloads()
	{
		constexpr std::string_view folder = "GET /content/bundles/android/2/";
		const auto requests = json::Parse(backEnd.Send("GET", "/control/requests").body).To<std::vector<std::string>>();
		std::vector<std::string> names;
		for (const std::string& request : std::vector(requests.begin() + std::ptrdiff_t(seen), requests.end()))
			if (request.starts_with(folder))
				names.push_back(request.substr(folder.size()));
		seen = requests.size();
		return names;
	}

private:
	std::size_t seen = 0;
};

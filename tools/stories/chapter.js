// What a chapter names, read from its lines.
const {split} = require("./languages");

const commands = [
	/^(?:FadeToBG|PanToBG) (?<view>\w+)$/,
	/^PlayMusic (?<track>\w+)$/,
	/^EnterName (?<variable>\w+) .+$/,
	/^ShowItem (?<item>[a-z0-9_]+)$/,
	/^ShowNotice (?<notice>[a-z0-9_]+)$/,
	/^StartChooseItem \w.*$/,
	/^TimerStart \d+ \d+$/,
	/^Breadcrumb \d+$/,
	/^Change(?:Recall|Phone|InnerMonologue)Mode [01]$/,
	/^RandomReward [a-z0-9_]+ (?:Diamonds|Keys|Token) \d+$/,
	/^AudioCall Bundle (?<call>\w+) CharacterName (?<speaker>\w+) PriceTier \d+$/,
	/^OpenCloset (?<outfitsSet>[a-z0-9_]+) (?<outfits>[a-z0-9_]+)(?: (?<variable>\w+))?$/,
	/^OpenHairCloset (?<haircutsSet>[a-z0-9_]+) (?<haircuts>[a-z0-9_]+)$/,
	/^OpenDecorCloset (?<decoratesSet>[a-z0-9_]+) (?<decorates>[a-z0-9_]+)$/,
	/^OpenBagCloset (?<bagsSet>[a-z0-9_]+) (?<bags>[a-z0-9_]+)$/,
	/^ForceWearOutfit (?<outfits>[a-z0-9_]+)$/,
	/^ForceWearHaircut (?<haircuts>[a-z0-9_]+)$/,
	/^ForceWearDecor (?<decorates>[a-z0-9_]+)$/,
	/^ForceWearBag (?<bags>[a-z0-9_]+)$/,
	/^ForceWearPhenotype (?<phenotype>[a-z0-9_]+)$/,
	/^(?:OpenFaceCloset|OpenClosetAllAvailable|ForceWearFormerOutfit|ForceWearFormerHaircut|LockCloset|UnlockCloset)$/
];
const choice = /^\s*[*+ ]+\[(?:FREE (\w+)|PRICE_TIER (?:[0-7]|10[0-3]) ID (\w+)) (.+)\]$/;

// {view: [...], track: [...], speaker: [...], ...}, each name once, in the order of the story.
function namesIn(source, complain) {
	const names = {};
	const add = (kind, name) => {
		names[kind] ??= [];
		if (name && !names[kind].includes(name)) names[kind].push(name);
	};
	const choices = new Map();
	let choosesItem = false;
	for (const line of source.split("\n")) {
		const command = /^\s*CMD (.*\S)\s*$/.exec(line)?.[1];
		if (command) {
			const match = commands.map(form => form.exec(command)).find(Boolean);
			if (!match) complain(`no such command, or not in this form: ${command}`);
			Object.entries(match?.groups ?? {}).forEach(([kind, name]) => add(kind, name));
			choosesItem = command.startsWith("StartChooseItem");
		} else if (/^\s*[*+]/.test(line)) {
			const [, free, priced, answer] = choice.exec(line) ?? [];
			const id = free ?? priced;
			if (!id) complain(`no choice in the form [FREE id words] or [PRICE_TIER 2 ID id words]: ${line.trim()}`);
			else if (choices.has(id)) complain(`two choices have the id ${id}`);
			choices.set(id, answer);
			if (choosesItem) add("choosableItem", answer);
		} else if (/^-\s*$/.test(line)) {
			choosesItem = false;
		} else {
			const spoken = split(line);
			if (!spoken?.speaker) continue;
			add("speaker", spoken.speaker);
			for (const tag of spoken.after.split("#").slice(1)) add("tag", tag.trim());
		}
	}
	return names;
}

module.exports = {namesIn};

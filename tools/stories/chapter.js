// Reads from a chapter's lines what it names: views, music, speakers and more.
const {split} = require("./languages");

// Every command as it is written. Braces stand for a name or a number; what has a question mark may be missing.
const commands = [
	"FadeToBG {view}",
	"PanToBG {view}",
	"PlayMusic {track}",
	"EnterName {variable} {words}",
	"ShowItem {item}",
	"ShowNotice {notice}",
	"StartChooseItem {words}",
	"TimerStart {seconds} {choice}",
	"Breadcrumb {number}",
	"ChangeRecallMode {oneOrZero}",
	"ChangePhoneMode {oneOrZero}",
	"ChangeInnerMonologueMode {oneOrZero}",
	"RandomReward {id} {currency} {number}",
	"AudioCall Bundle {call} CharacterName {speaker} PriceTier {number}",
	"OpenFaceCloset",
	"OpenCloset {outfitsSet} {outfits} {variable?}",
	"OpenHairCloset {haircutsSet} {haircuts}",
	"OpenDecorCloset {decoratesSet} {decorates}",
	"OpenBagCloset {bagsSet} {bags}",
	"OpenClosetAllAvailable",
	"ForceWearOutfit {outfits}",
	"ForceWearHaircut {haircuts}",
	"ForceWearDecor {decorates}",
	"ForceWearBag {bags}",
	"ForceWearPhenotype {phenotype}",
	"ForceWearFormerOutfit",
	"ForceWearFormerHaircut",
	"LockCloset",
	"UnlockCloset"
];
const patterns = {words: "\\w.*", speaker: "\\w+", seconds: "\\d+", choice: "\\d+",
	number: "\\d+", oneOrZero: "[01]", currency: "Diamonds|Keys|Token"};
const asPattern = (_, kind, optional) => `(?: (?<${kind}>${patterns[kind] ?? "[a-z0-9_]+"}))${optional}`;
const formOf = command => RegExp(`^${command.replace(/ \{(\w+)(\??)\}/g, asPattern)}$`);
const choice = /^\s*[*+ ]+\[(?:FREE (\w+)|PRICE_TIER (?:[0-7]|10[0-3]) ID (\w+)) (.+)\]$/;

// {view: [...], track: [...], speaker: [...], ...}, each name once, in the order of the story.
function namesIn(source, complain) {
	const names = {speaker: []};
	const add = (kind, name) => {
		names[kind] ??= [];
		if (name && !names[kind].includes(name)) names[kind].push(name);
	};
	const choices = new Map();
	let choosesItem = false;
	for (const line of source.split("\n")) {
		const command = /^\s*CMD (.*\S)\s*$/.exec(line)?.[1];
		if (command) {
			const written = commands.find(form => form.split(" ")[0] == command.split(" ")[0]);
			const match = written && formOf(written).exec(command);
			const fault = written ? `is written ${written}` : "no such command; tools/stories/chapter.js lists them";
			if (!match) complain(`${command}: ${fault}`);
			Object.entries(match?.groups ?? {}).forEach(([kind, name]) => add(kind, name));
			choosesItem = command.startsWith("StartChooseItem");
			if (command.startsWith("RandomReward") && !choices.size)
				complain(`${command}: a reward flies out of the last answer, and there is none yet`);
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
			if (!spoken?.speaker) {
				if (/\b[A-Z]\w*: /.test(line.replace(/"[^"]*"|\/[/*].*/g, "")))
					complain(`what somebody says needs a line of its own: ${line.trim()}`);
				continue;
			}
			add("speaker", spoken.speaker);
			for (const tag of spoken.after.split("#").slice(1)) add("tag", tag.trim());
		}
	}
	return names;
}

module.exports = {namesIn};

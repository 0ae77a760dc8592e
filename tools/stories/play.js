// Plays a chapter along every path that a reader can take.
const {Story} = require("./ink");

const longestName = "Wilhelminchen";

// The answers to a command that opens a closet or asks for a name. Each is given as the variables that it sets.
function answers(command, story, chapter) {
	const [name, first, , variable] = command.split(" ");
	const inSet = kind => Object.keys(chapter.looks[kind]).filter(id => chapter.looks[kind][id].includes(first));
	const isPremium = (id, i) => i > 0;
	if (name == "OpenCloset")
		return inSet("outfits").map((id, i) => (
			{outfit: id, [variable ?? "outfit"]: id, isPremiumOutfitOn: isPremium(id, i)}));
	if (name == "OpenHairCloset")
		return inSet("haircuts").map((id, i) => ({haircut: id, isPremiumHairOn: isPremium(id, i)}));
	if (name == "OpenDecorCloset") return [...inSet("decorates"), "default"].map(id => ({decorate: id}));
	if (name == "OpenBagCloset") return [...inSet("bags"), "default"].map(id => ({bag: id}));
	if (name != "EnterName") return null;
	const compared = [...chapter.source.matchAll(/== "([A-Z]\w*)"/g)].map(match => match[1]);
	return [longestName, story.variablesState.player_name, ...compared].map(given => ({[first]: given}));
}

function set(story, values, chapter) {
	for (const [name, value] of Object.entries(values))
		if (chapter.variables.includes(name)) story.variablesState[name] = value;
}

// Calls see(line, lines) for each line, choose(choices, lines) for each choice, and end(lines), with all lines up to
// there. Returns the variables of each ending.
function play(json, starts, chapter, {see, choose, end}) {
	const endings = new Map(), seen = new Set();
	const variablesOf = story => Object.fromEntries(chapter.variables.map(name => [name, story.variablesState[name]]));

	const go = (story, lines) => {
		while (story.canContinue) {
			const line = story.Continue().trim();
			if (!line) continue;
			lines.push(line);
			if (lines.length > 2000) throw new Error(`the story goes round in a circle: ${line}`);
			see(line, lines);
			const options = line.startsWith("CMD ") && answers(line.slice(4), story, chapter);
			// A closet whose set is unknown has been reported already.
			if (options)
				return branch(story, options.length ? options : [{}], lines, option => set(story, option, chapter));
		}
		const choices = story.currentChoices.map(choice => choice.text);
		if (!choices.length) {
			end(lines);
			const variables = variablesOf(story);
			return endings.set(JSON.stringify(variables), variables);
		}
		choose(choices, lines);
		branch(story, choices.map((_, i) => i), lines, i => story.ChooseChoiceIndex(i));
	};

	// Two paths that meet in the same place with the same variables go on alike, so only the first is followed.
	const branch = (story, options, lines, take) => {
		const place = JSON.stringify([lines.at(-1), story.currentChoices.map(choice => choice.text),
			variablesOf(story)]);
		if (seen.has(place)) return;
		seen.add(place);
		const saved = story.state.toJson();
		for (const option of options) {
			story.state.LoadJson(saved);
			take(option);
			go(story, [...lines]);
		}
	};

	for (const start of starts) {
		const story = new Story(json);
		set(story, start, chapter);
		go(story, []);
	}
	return [...endings.values()];
}

// A few of the endings, in which each variable has each of its values once.
function examples(endings) {
	const met = new Set();
	return endings.filter(variables => {
		const values = Object.entries(variables).map(String).filter(value => !met.has(value));
		values.forEach(value => met.add(value));
		return values.length;
	});
}

module.exports = {play, examples, longestName};

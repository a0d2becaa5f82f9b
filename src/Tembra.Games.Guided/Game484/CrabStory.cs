/*
 * Stages one subtraction story, from counting the crabs to the finished equation. The constructor
 * places the things, offers the options and collects Parts, whose times come from sections that
 * are still empty; Write then needs the controller and fills those sections. Count and TakeAway
 * are common to the challenges, after which the host, a guided child or a free child fills the
 * boxes, and all ways end in the round's Correct section. The script and the controller share two
 * running counters, one for fade groups and one for answer boxes, so the script must use both in
 * playing order.
 */
using Tembra.Games.Sets.NumberSentences;
using Tembra.Games.Sets.SandyBoards;
using static Tembra.Games.Guided.Game484.ChallengeController_GP_Game_484;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game484;

/// <summary>
/// One challenge's things and script: the crabs are counted, some are taken away, and the equation is written by the
/// host, by the child step by step, or by the child alone.
/// </summary>
internal sealed class CrabStory
{
    private const float CardLevel = -2.5f;
    private const double Beat = 0.5;

    private static readonly Vector2 Sand = new(0, 2.9f);
    private static readonly Line HowMany = new("How many crabs are there?", "¿Cuántos cangrejos hay?");
    private static readonly Line CountThem = new("Count each crab.", "Cuenta cada cangrejo.");
    private static readonly Line WriteIt = new("Now you write it with numbers.", "Ahora escríbelo tú con números.");
    private static readonly Line ThreeBoxes = new(
        "First, how many there were. Next, how many we take away. Last, how many are left.",
        "Primero, cuántos había. Luego, cuántos quitamos. Al final, cuántos quedan."
    );

    private readonly Stage stage;
    private readonly StagedRound round;
    private readonly NumberSentence equation;
    private readonly SceneObject[] bar;
    private readonly int[] numbers;
    private readonly SceneObject cards;
    private readonly SceneObject crabs;
    private readonly SceneObject crosses;

    // By slot.
    private readonly Section[] steps;
    /// <summary>
    /// The controller picks a prompt by game mode, which is the slot plus one, since mode 0 is the
    /// question.
    /// </summary>
    private readonly Section[] prompts;
    private readonly Section[] corrections;

    private ChallengeController_GP_Game_484 game = null!;

    public CrabStory(Stage stage, StagedRound round, NumberSentence equation, SceneObject[] bar)
    {
        (this.stage, this.round, this.equation, this.bar) = (stage, round, equation, bar);
        var (all, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        // Each number is looked up as bar[number - 1], even in the first challenge, so all three
        // must lie between 1 and the length of the bar. Taking away none or all of the crabs would
        // give a zero and an index of -1.
        numbers = [all, taken, all - taken];
        (steps, prompts, corrections) = (BySlot("step"), BySlot("slot prompt"), BySlot("wrong slot"));

        // In the same rows as in the lesson's picture, which crosses some of them out.
        crabs = stage.Prop(Groups.Rows(Pictures.Crab, all, perRow: (all + 1) / 2), Sand, parent: round.Group).Unseen();
        crosses = stage.Prop(round.Lesson.Shown[0], Sand, parent: round.Group, order: 1).Unseen();
        // The sandy board follows the crabs' opacity and so needs no place in a fade group.
        stage
            .Prop(SandyBoard.Of(stage, 470, 206), Sand, parent: round.Group, order: -9)
            .HeldUp(stage, on: equation.Board)
            .Add(new FadesWith { Leader = crabs.Picture() });

        cards = new SceneObject("Cards", round.Group);
        // Mirrors the cards: the right one stands at 2.2, but at -2.2 in the free challenge.
        var side = round.Number == FreeChallenge ? -1 : 1;
        // Another number of the story would be right a moment later.
        OfferCard(all - 1, -2.2f * side);
        // Offered second, because Count takes option 0 as the wrong card and option 1 as the right
        // one.
        OfferCard(all, 2.2f * side);
        if (round.Number > 1)
            OfferBar();

        // The pulse objects alternate box and number, so slot 1 has entries 2 and 3, which the
        // controller works out from its game mode. The wiggling object is the right card, except
        // in the free challenge, where it is the first box.
        Parts = new()
        {
            fadeObjects = bar,
            wiggleObjects = round.Number == FreeChallenge ? equation.Boxes[0] : round.Right.Object,
            pulseObjects =
            [
                .. numbers.SelectMany((number, slot) => (SceneObject[])[equation.Boxes[slot], bar[number - 1]]),
            ],
            answerBoxSprite = [.. numbers.Select(number => NumberSentence.Card(number, Hue.At(number)))],
            challengePromptTime = [round.Prompt.Start, .. prompts.Select(section => section.Start)],
            skipChallengePartTime = [.. steps.Select(section => section.Start)],
            wrongPromptTime = [.. corrections.Select(section => section.Start)],
        };
    }

    public CurrentFadeInOutObjects Parts { get; }

    private SceneObject Tray => bar[0].Parent!;
    private Line Taken => Says($"We take away {English(numbers[1])}.", $"Quitamos {Spanish(numbers[1])}.");
    private Line Left => Says($"{English(numbers[2])} are left.", $"Quedan {Spanish(numbers[2])}.");

    /// <summary>
    /// The sections are written in the order in which they play, since the fade groups are used in turn.
    /// </summary>
    public void Write(ChallengeController_GP_Game_484 controller)
    {
        // Has to come first, as Count reads the controller while the script is being written, not
        // just when it plays.
        game = controller;
        var telling = TakeAway(Count());
        if (round.Number == 1)
            WriteByHost(telling);
        else
        {
            // Challenge 2 passes 1 and challenge 3 passes 2, for which the controller jumps to
            // SteppedEquationTime or FreeEquationTime. OpenEquation pins its sections at the same
            // times.
            telling.End = () => game.JumOnTimeLine(round.Number - 1);
            if (round.Number == SteppedChallenge)
                WriteStepByStep();
            else
                WriteFreely();
        }

        var result = equation.Numbers[^1];
        // Undoes the enlarging at the end, so that the round can start again at normal size.
        round.Prepare(() => result.Scale = Vector2.One);
        round
            .Correct.Speech.Clear()
            .Hide(Tray)
            .Signal(() => game.Enlarge(result))
            .Say(round.Lesson.Explanation)
            .Wait(Beat);
        // Uses the last fade group, so it must be added after those of the telling and the
        // equation.
        Fade(round.Correct.After, 0, [crabs, crosses, equation.Board, .. equation.Boxes, .. equation.Numbers]);
    }

    private Section[] BySlot(string name) =>
        [.. Enumerable.Range(0, NumberSentence.Length).Select(_ => round.Section(name, game => game.QuestionFinished))];

    private void OfferCard(int number, float x)
    {
        var look = Mounting.All([Lettering.Of(number)], _ => Holders.Shell)[0].Scaled(1.1f);
        var card = stage.Prop(look.Holder!, new Vector2(x, CardLevel), parent: cards).Unseen();
        stage
            .Prop(Marks.Star(look.Whole.Size), card.Position, parent: card, order: 2)
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        var numeral = stage
            .Prop(look.Bare, card.Position, parent: card, order: 1)
            .Named(nameof(OptionPart.Picture))
            .Unseen();
        card.AsOption(new InteractionManager_GP_Game_484 { isOptionSelection = true });
        var option = round.Offer(card, Choices.Numeral(number), number == numbers[0]);
        (option.Data.optionSprite, option.Data.overrideFadingSprites) = (look.Bare, [card, numeral]);
    }

    private void OfferBar()
    {
        // The bar comes after the two cards, since the controller treats the options from index 2
        // on as bar numbers. Its answer digits for the stepped challenge, 11, 6 and 6, thus mean
        // the numbers 10, 5 and 5, and have to change along with that story.
        foreach (var (index, piece) in bar.Index())
        {
            var option = round.Offer(piece, Choices.Numeral(index + 1), numbers.Contains(index + 1));
            option.Data.overrideFadingSprites = [];
            // A number can fit two slots: in 10 - 5 = 5, the piece 5 is right in the second and
            // the third.
            option.Record.targetObjData = equation.Targets(equation.Boxes, slot => numbers[slot] == index + 1);
            // During play the controller dims the bar and blanks a number that was dropped
            // wrongly, so the opacity is put back here.
            round.Prepare(() => piece.Picture().Alpha = 1);
            if (!option.IsRight)
                option.Feedback.Speech.Clear();
        }
    }

    /// <summary>
    /// The question and its answers. Both the right card and the skip run on into the section returned.
    /// </summary>
    private Section Count()
    {
        var (wrong, right) = (round.Options[0], round.Options[1]);
        Fade(round.Question.Before, 1, [crabs, equation.Board, .. equation.Boxes]).Show(game.poogGameObj);
        round.Question.Speech.Clear().Say(HowMany);
        round.Prompt.Speech.Clear().Say(HowMany + CountThem);
        wrong.Feedback.Speech.Clear().Say(wrong.Choice.Naming + CountThem);
        // In the free challenge the wiggle would rock the first box, which is not what the
        // question is about. It is used later, in WriteFreely.
        if (round.Number != FreeChallenge)
            Give(round.Question.After, Cue.Wiggle);
        round.Turns.Add(new Turn(Move.Tap(right.Object), round.Number == 1 ? Move.Tap(wrong.Object) : null));

        // Neither way into the taking away uses a fade group, so the counter stands the same
        // whether the card was found or the question was lost.
        var (praise, counted) = (round.Section("right card"), round.Section("taking away"));
        right.Data.interactionTimeOnTimeline = praise.Start;
        praise.Speech.Hide(game.poogGameObj).Show(right.Mark).Say(Patter.Praise(round.Number));
        // Only the skip fills the first box here, because for a right card the controller does so
        // in PlayFeedback. Doing it in both places would move the box counter on twice.
        round.Skip.Speech.Clear().Say(Patter.Together).Signal(game.CorrectAnswerFadeOut);
        praise.Then(counted);
        return round.Skip.Then(counted);
    }

    private Section TakeAway(Section section)
    {
        // This fade names its object directly and leaves the group counter alone, unlike the one
        // for the crosses below.
        section.Speech.Say(ThereAre(numbers[0], Pictures.Crab)).Fade(cards, 0).Wait(Beat).Hide(cards);
        Fade(section.Speech, 1, [crosses]).Sound(Sounds.Whoosh).Say(Taken);
        return section;
    }

    private void WriteByHost(Section section)
    {
        // The first box was filled when the question closed, so the two signals show the second
        // and the third number.
        section
            .After.Signal(game.CorrectAnswerFadeOut)
            .Sound(Sounds.Snap)
            .Wait(Beat)
            .Say(Left)
            .Signal(game.CorrectAnswerFadeOut)
            .Sound(Sounds.Snap)
            .Wait(Beat);
        section.Then(round.Correct);
    }

    /// <summary>Empties the first box again and brings out the bar.</summary>
    private Section OpenEquation(double time)
    {
        var opening = stage.Script.Pinned($"equation {round.Number}", time);
        // The question has already shown the first number, which is faded out so that the child
        // can write it herself. The switch to game mode 1 makes later prompts and pulses belong to
        // the first slot.
        Fade(opening.Speech, 0, [equation.Numbers[0]]).Enters(Tray).Signal(game.SwitchGameMode).Say(WriteIt);
        return opening;
    }

    private void WriteStepByStep()
    {
        OpenEquation(SteppedEquationTime).Then(steps[0]);
        Line[] reasons = [Says($"There were {English(numbers[0])}.", $"Había {Spanish(numbers[0])}."), Taken, Left];
        foreach (var (slot, number) in numbers.Index())
        {
            var (step, ask) = (steps[slot].Speech, NumberSentence.DragTo(number, slot));
            // A number is dimmed once its slot is done, unless the next slot needs it again. In
            // 10, 5, 5 the 10 is dimmed at slot 1, but the 5 stays bright at slot 2.
            if (slot > 0 && number != numbers[slot - 1])
                Fade(step, Dimmed, [bar[numbers[slot - 1] - 1]]);
            // The game mode has to move on before the pulses below, which find their objects by
            // it. For slot 0 the call does nothing, as SwitchGameMode has already set mode 1.
            Fade(step, 1, [bar[number - 1]]).Signal(() => game.UpdateChallengePromptTimeIndex(slot)).Say(reasons[slot]);
            // Filling a slot turns the options' colliders off, so the next number can be dragged
            // only once it has been asked for.
            Give(step, Cue.PulseOne, Cue.PulseTwo).Say(ask).Signal(() => game.ActivateBarNumber(slot));
            prompts[slot].Speech.Say(reasons[slot] + ask);
            corrections[slot].Speech.Say(Patter.TryAgain + ask);
            // The mistake goes to the first slot with another number. For 10, 5, 5 that is slot 1
            // for the 10 and slot 0 for either 5.
            round.Turns.Add(
                new Turn(Drag(number, slot), Drag(number, Array.FindIndex(numbers, other => other != number)))
                {
                    // The controller marks a slot as filled on all bar options together, so the
                    // last one can answer for them.
                    IsMade = () => round.Options[^1].Record.targetObjData[slot].isOccupied,
                }
            );
        }

        // A child who fills the last slot arrives here and is cheered. If the game fills it, the
        // timeline goes to SteppedByGameTime, 1.02 seconds later, and passes over the cheer.
        var cheer = stage.Script.Pinned("equation written", SteppedByChildTime);
        Cheer(cheer.Speech).Wait(Beat);
        cheer.Then(stage.Script.Pinned("equation full", SteppedByGameTime)).Then(round.Correct);
    }

    private void WriteFreely()
    {
        OpenEquation(FreeEquationTime).Then(steps[0]);
        Give(steps[0].Speech.Say(ThreeBoxes), Cue.Wiggle);
        // The game mode stays at 1 throughout the free equation, so this first prompt serves all
        // three slots.
        prompts[0].Speech.Say(round.Lesson.Question + ThreeBoxes);
        var next = round.Section("next slot", flow => flow.QuestionFinished);
        next.Speech.Say(Patter.WhatIsNext);
        // Once a slot is filled, the full explanation gives way to a short question about what
        // comes next.
        prompts[0]
            .Before.GoTo(
                next,
                when: () => Array.Exists(round.Options[^1].Record.targetObjData, slot => slot.isOccupied)
            );
        round.FailedPrompt.Speech.Clear().Say(Patter.TryAgain + ThreeBoxes);

        // Three mistakes fill a slot and so use up its turn, which only the last turn can afford.
        var last = numbers.Length - 1;
        // The mistake in the last slot drags the number one higher, which must still be on the
        // bar.
        round.Turns.AddRange(
            numbers.Select((number, slot) => new Turn(Drag(number, slot), slot == last ? Drag(number + 1, slot) : null))
        );

        var cheer = round.Section("equation written");
        // The controller jumps to this time when the child completes the equation. One completed
        // by the game goes to FreeByGameTime instead, without the cheer.
        round.Data.challangeData.challangeAutoCompleteTime = cheer.Start;
        Cheer(cheer.Speech).Say(Patter.Praise(0));
        cheer.Then(round.Correct);
        stage.Script.Pinned("equation given", FreeByGameTime).Then(round.Correct);
    }

    private Move Drag(int number, int slot) => Move.Drag(bar[number - 1], equation.Boxes[slot]);

    private Steps Cheer(Steps script) =>
        script.Signal(game.Celebrate).Signal(() => game.PlayRewardAt(equation.Board.Position), "reward");

    private Steps Give(Steps script, params Cue[] cues) =>
        script.Signal(() => Array.ForEach(cues, game.ChallengeScheduleMethod), string.Join(", ", cues));

    private Steps Fade(Steps script, float opacity, SceneObject[] group)
    {
        // The group is stored while the script is written, but the signal carries just the opacity
        // and takes whichever group is next at play time. A fade written out of playing order
        // would therefore reach the wrong things.
        Parts.fadeInOutGameObjectsList.Add(new(group));
        return script.Signal(() => game.FadeInOut(opacity), "fade the next group");
    }
}

/*
 * Stages a tap game with four drifting fish, two of which match and swim off together. Build hands
 * the controller a list of fish data and then fills it with one entry per round. For the rounds
 * that HasRehearsal picks, Rehearsal adds the extra sections and turns and returns their start
 * times with the pictures to dim. The controller uses those times to jump from the rehearsal to
 * the praise and on to the second opportunity.
 */
namespace Tembra.Games.Guided.Game184;

/// <summary>Under the sea, the child finds the two fish that wear one letter, and they swim off together.</summary>
public sealed class Game184Scene() : GuidedScene(184, Setting.UnderWater, new LetterPairs(level: 2))
{
    private const double MeetingTime = 0.9;

    /// <summary>Side by side, once they have found each other.</summary>
    private static readonly Vector2[] Couple = [new(-1.95f, 0.7f), new(1.95f, 0.7f)];

    private static readonly Line TapTheBright = new("Tap the two bright fish.", "Toca los dos peces que brillan.");

    public override Sprite Icon => Pictures.TropicalFish;
    protected override Line Story =>
        new("These fish are looking for their partners!", "¡Estos peces están buscando a su pareja!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Fish,
                Size = new(3.7f, 2.6f),
                Layout = Layout.At(new(-2.9f, 2.2f), new(2, 2.6f), new(-2, -1.2f), new(2.9f, -0.8f)),
                Motion = Motions.Drift(0.25f),
                Children = [OptionPart.Picture, OptionPart.Holder, OptionPart.Mark],
                // On the back fin, where it hides no letter.
                Mark = size => Marks.Star(size * new Vector2(0.1f, 1.3f)),
                Input = () => new FishInteraction(),
            }
        );
        // The controller receives this list while it is still empty, because Rehearsal needs the
        // controller to wire its signals. The loop below must add entries in round order, since
        // they are looked up by ChallengeId - 1.
        var fishData = new List<FishController.FishHandler>();
        var game = stage.Controller(
            new Game_GP_184_ChallengeController
            {
                hostCharacter = stage.Cast.Host.Owner,
                FishControllers = [new(fishData)],
            }
        );
        foreach (var round in stage.Rounds)
        {
            // In challenge 1 the controller ignores a tap on a wrong fish, so the turn must not
            // count on a recorded mistake. The with expression makes a copy, which has to be
            // stored back.
            if (round.Number == 1)
                round.Turns[0] = round.Turns[0] with { WrongIsRecorded = false };
            // A round without a rehearsal needs an entry too. Without one for round 1, round 2
            // would read the data of round 3.
            fishData.Add(
                Game_GP_184_ChallengeController.HasRehearsal(round.Number) ? Rehearsal(round, game) : new(0, 0, 0, [])
            );
            // Sorting by home position sends the left fish to the left place, so the two do not
            // cross. Matching fish at x -2 and 2.9 go to -1.95 and 1.95.
            var pair = round.Options.Where(option => option.IsRight).OrderBy(option => option.Home.X);
            foreach (var (fish, place) in pair.Zip(Couple))
            {
                round.Solved.Before.Move(fish.Object, place, MeetingTime);
                // Both places shift by the same 14 units, to x -15.95 and -12.05, so the pair
                // keeps its spacing. The wait below lasts as long as this swim.
                round.Solved.After.Effect(Fx.Bubbles, fish.Object).Move(fish.Object, place - Vector2.UnitX * 14, 1.8);
            }
            round.Solved.After.Sound(Sounds.Bubbles).Wait(1.8);
        }
        stage.ReunitesPairs(level: 0.6f, size: 3.6f, rise: 1.9f);
    }

    private static FishController.FishHandler Rehearsal(StagedRound round, Game_GP_184_ChallengeController game)
    {
        var prompt = round.Section("rehearsal prompt", game => game.PromptFinished);
        // FirstOppFinish resets the rehearsal and then jumps to the start of the second
        // opportunity, so the praise does not simply run on into it.
        var praise = round.Section("rehearsed", _ => game.FirstOppFinish);
        var alone = round.Section("second opportunity", game => game.QuestionFinished);
        round.Question.Speech.Signal(game.FadeFishes).Say(Patter.Together + TapTheBright);
        prompt.Speech.Say(TapTheBright);
        var other = round.Section("rehearsal prompt for the other", game => game.PromptFinished);
        other.Speech.Say(Patter.MoreToFind);
        // With one fish already found, asking for two bright fish would be wrong, so the prompt
        // jumps to the line about the one that is left.
        prompt.Before.GoTo(other, when: () => game.firstOppCount > 0);
        round.StillToDo = _ => Patter.MoreToFind;
        praise.Speech.Say(round.Lesson.Explanation);
        alone
            .Speech.Signal(game.FadeInFishesh)
            .Say(new Line("Now find them by yourself.", "¡Ahora te toca a ti!") + round.Lesson.Question);
        // The rehearsal turns go in front of the real ones and carry no wrong move, because a
        // wrong fish takes no tap while firstOpp is set. The copies are gathered into a new list
        // first, since inserting from a query over the same list would change it while it is being
        // read.
        round.Turns.InsertRange(0, [.. round.Turns.Select(turn => new Turn(turn.Right))]);
        // The order follows the record's parameters, not the timeline: second opportunity, prompt,
        // praise. All three are doubles, so a swap would still compile.
        return new(
            alone.Start,
            prompt.Start,
            praise.Start,
            [
                .. round
                    .Options.Where(option => !option.IsRight)
                    .SelectMany(option =>
                        (SceneObject[])[option.Object.Part(OptionPart.Picture), option.Object.Part(OptionPart.Holder)]
                    ),
            ]
        );
    }
}

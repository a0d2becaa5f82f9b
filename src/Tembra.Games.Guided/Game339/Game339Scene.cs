/*
 * Scripts rounds on a number line: cards 0 to 10 hang from it, and a bird hops from the number a
 * question starts from to the answer. Build makes the flags and the bird once and offers the same
 * flags as the options of every round, so what one round does to a flag carries over to the next.
 * StartOf derives the starting number for both Suits and Build, and PerchOn gives cards, pegs and
 * bird one common curve. The section times stored at the end of the loop are the ones the
 * controller jumps to.
 */
using Tembra.Games.Sets.Newcomers;
using static Tembra.Games.Guided.Game339.GP_Game_339_ChallengeController;

namespace Tembra.Games.Guided.Game339;

/// <summary>
/// In the field, the numbers to ten hang on a line, and a bird hops to the one that is one more or one less.
/// </summary>
public sealed class Game339Scene()
    : GuidedScene(339, Setting.Field.Without("windmill"), new OneMoreOneLess(level: 3, Pictures.Sunflower))
{
    private const int Highest = 10;
    private const float Step = 1.38f;
    private const float LineHeight = 2.6f;
    private const double HopTime = 0.6;
    private const float Margin = 0.6f;

    private static readonly Line GotItNow = new("Now you've got it!", "¡Ahora sí!");

    public override Sprite Icon => Pictures.Sunflower;
    protected override Line Story => new("The numbers are hanging out to dry!", "¡Los números están tendidos al sol!");

    /// <summary>
    /// Both sides have to agree: challenge 2 takes a round that starts from 8, and the other
    /// challenges refuse such a round. The controller shows the mark of option 8 in challenge 2
    /// without looking at the question, so a looser test here could mark a number that the question
    /// does not start from.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        (challenge == MarkedChallenge) == (StartOf(round) == MarkedOption);

    protected override void Build(Stage stage)
    {
        var (bed, beds) = stage.SharedSubjects(new() { Area = Bounds.Around(new(0, -1.6f), new(6, 4)) }).Single();
        stage.EndsWith(Kept.Answers);
        var game = stage.Controller(new GP_Game_339_ChallengeController());
        stage.Ending.Before.Signal(game.FadeInAllOptions);
        stage.Line(LineHeight);
        var flags = Enumerable.Range(0, Highest + 1).Select(number => Flag(stage, number)).ToArray();
        var bird = stage.Prop(Pictures.Chick.Sprite.WithPivot(0.5f, 0.03f), PerchOn(Highest), size: 1.1f, order: 20);
        stage.HowToPlay = Patter.TapIt;
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;

        foreach (var round in stage.Rounds)
        {
            var (start, answer) = (StartOf(round.Lesson), (int)round.Lesson.Right[0].Value);
            // Flags are offered in the order 0 to 10, so an option's index equals its number, and
            // the controller counts on that when it reads Options[MarkedOption]. The fading list
            // leaves out the mark, which follows the card through FadesWith.
            foreach (var (number, flag) in flags.Index())
                round.Offer(flag, Choices.Numeral(number), number == answer).Data.overrideFadingSprites =
                [
                    flag,
                    flag.Part(OptionPart.Picture),
                ];
            // The starting number is one away from the answer, so the second tap always lands on a
            // flag offered as wrong.
            round.Turns.Add(new Turn(Move.Tap(flags[answer]), Move.Tap(flags[start])));
            round.Question.Before.Move(bird, PerchOn(start), HopTime, hop: 0.8f);

            stage.Ending.Before.Show(flags[answer].Part(OptionPart.Mark));

            var firstPrompt = round.Section("first prompt", flow => flow.PromptFinished);
            firstPrompt.Speech.Say(round.Lesson.Question).Play(bird, Motions.Wobble).Wait(0.5);
            var secondTry = round.Section("right at last", flow => flow.CorrectAnswerFinished);
            secondTry.Speech.Say(GotItNow + round.Lesson.Explanation);
            var grown = Bed(stage, round.Lesson.GroupAfter(), beds[round.Index].Size);
            // secondTry is a section of its own, so it has to swap the picture as well. grown is
            // declared inside the loop, and the lambdas of each round therefore keep their own
            // bed.
            round.FillsGap(() => bed.Sprite = grown);
            secondTry.Before.Signal(() => bed.Sprite = grown, "fill the gap");
            // The controller prompts from the first time while no wrong answer has been given, and
            // jumps to the second for a right answer that follows an earlier answer's feedback.
            var times = round.Data.challangeData;
            (times.challengeSpecialAnimTime, times.challangeAutoCompleteTime) = (firstPrompt.Start, secondTry.Start);
            foreach (var solved in (Section[])[round.Correct, secondTry, round.Skip])
                solved.Before.Sound(Sounds.Chirp).Move(bird, PerchOn(answer), HopTime, hop: 0.6f);
        }
    }

    /// <summary>The number that the question starts from.</summary>
    private static int StartOf(Round round) =>
        (int)round.Right[0].Value + (round.Question.English.Contains("more") ? -1 : 1);

    /// <summary>On the line, which rises towards its ends.</summary>
    private static Vector2 PerchOn(int number)
    {
        var x = Step * (number - Highest / 2);
        // Numbers 3 to 7 lie within 3.75 of the middle and stay level. Number 10 is at x = 6.9,
        // which is 3.15 beyond, so it hangs about 0.25 higher.
        return new(x, LineHeight + 0.025f * MathF.Pow(Math.Max(0, Math.Abs(x) - 3.75f), 2));
    }

    /// <summary>As many sunflowers as the answer says, on a board like the one before.</summary>
    private static Sprite Bed(Stage stage, Sprite flowers, Vector2 size)
    {
        // Rounded before the casts below, since a cast to int cuts off the fraction and 299.99
        // would lose a pixel.
        var pixels = Vector2.Round(size * Screen.PixelsPerUnit);
        var room = size - new Vector2(Margin);
        return Mounting.Compose(
            stage.Furniture.Board((int)pixels.X, (int)pixels.Y),
            flowers.Fitted(room.X, room.Y),
            1,
            Vector2.Zero
        );
    }

    /// <summary>The mark is yellow itself.</summary>
    private static Hue HueOf(int number) => Hue.At(number) == Hue.Yellow ? Hue.Brown : Hue.At(number);

    /// <summary>A card with its numeral and its mark.</summary>
    private static SceneObject Flag(Stage stage, int number)
    {
        var at = PerchOn(number) - new Vector2(0, 0.7f);
        var flag = stage.Prop(Cards.Blank(HueOf(number), 102, 122), at).AsOption().Hidden();
        stage.Prop(WashingDayArt.Peg, PerchOn(number), order: 15);
        stage.Prop(Lettering.Of(number, size: 56), at, parent: flag, order: 1).Named(nameof(OptionPart.Picture));
        stage
            .Prop(Props.Frame(114, 134, Hue.Yellow), at, parent: flag, order: 2)
            .Named(nameof(OptionPart.Mark))
            .Hidden()
            .Add(new FadesWith { Leader = flag.Picture() });
        return flag;
    }
}

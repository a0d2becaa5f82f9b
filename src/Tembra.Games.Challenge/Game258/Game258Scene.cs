/*
 * Runs a word game with five clouds over six rounds, in which every solved round ties one more
 * balloon to a bear. Rounds 3 and 6 are double: the word is there twice, and both must be tapped.
 * In those, the clouds' input passes the taps to a shared Game_258_DoubleAnswerHandler, which
 * answers through a hidden sign once it has two. WritePair offers that sign and opens and closes
 * the handler by signals. In the end the found words appear in the sky and the bear flies off.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game258;

/// <summary>
/// In the hills, each word that the child finds gives a bear another balloon, until it floats. Some are there twice.
/// </summary>
public sealed class Game258Scene() : ChallengeScene(258, Setting.Hills, new SightWords(level: 2))
{
    /// <summary>
    /// RightAt numbers the clouds 0 to 4, so the sign that WritePair offers after them comes to be
    /// option 5, the one with which the handler answers. The two must stay equal, and Layout needs
    /// as many places.
    /// </summary>
    private const int Words = Game_258_DoubleAnswerHandler.ResultOption;
    private const double FlightTime = 2;
    private static readonly Vector2 Bear = new(0, -3.7f);
    private static readonly Vector2 Paw = Bear + new Vector2(0.46f, 0.62f);

    /// <summary>Where the words are in the end, to the left and right of the bear that flies.</summary>
    private static readonly Vector2[] Sky =
    [
        new(-4.9f, 3),
        new(-2.5f, 3.4f),
        new(-3, 1.6f),
        new(3.8f, 3.5f),
        new(5.3f, 2.1f),
        new(3.6f, 1),
    ];

    private static readonly Line Twice = new("There are two of them. Tap both.", "Aparece dos veces. Toca las dos.");

    public override Sprite Icon => Pictures.Balloon;

    protected override Line Story =>
        new("The teddy bear wants to fly with balloons!", "¡El osito quiere volar con globos!");

    /// <summary>
    /// Sky has one place per round; since Zip stops at the shorter list, a seventh round would get
    /// no word in the sky.
    /// </summary>
    protected override int RoundCount => 6;

    /// <summary>
    /// Listing the same choice twice makes two options right, and these are the pair that Build
    /// looks up.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        IsDouble(challenge)
            ? round with
            {
                Question = round.Question + Twice,
                Right = [round.Right[0], round.Right[0]],
            }
            : round;

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.NeedsOneAnswer();
        stage.Options(
            new()
            {
                Count = Words,
                On = Holders.Cloud,
                Layout = Layout.At(new(-3.5f, 0.3f), new(-1.8f, 2.7f), new(0, 0.6f), new(1.8f, 2.7f), new(3.5f, 0.3f)),
                Size = new(3.2f, 2),
                Motion = Motions.Bob,
                Input = () => new Game_258_InteractionManagerOverride(),
                RightAt = challenge =>
                    IsDouble(challenge) ? Game_258_DoubleAnswerHandler.FirstOption : challenge * 2 % Words,
            }
        );
        // Both double rounds share the objects found in round 3. This holds only while the pair
        // sits in the same places each time, which is why RightAt returns FirstOption for both.
        // SubmitAnswer also takes any other number for the second option.
        var pair = stage.Rounds.First(round => IsDouble(round.Number)).Options.FindAll(option => option.IsRight);
        // It has to be on the controller's own object, because each tap on a cloud looks it up
        // there, in single rounds too.
        var handler = stage.Rig.Root.Add(
            new Game_258_DoubleAnswerHandler { answerHolder = new(pair[0].Object, pair[1].Object) }
        );
        foreach (var round in stage.Rounds)
            if (IsDouble(round.Number))
                WritePair(stage, round, handler);
            else
                round.Correct.Before.Show(round.Right.Object.Part(OptionPart.Mark));

        var bear = stage.Prop(Pictures.TeddyBear.Sprite.WithPivot(0.5f, 0.03f), Bear, size: 1.7f, order: 2);
        // Balloon 0 is there from the start, so the rounds add numbers 1 to 6. As children of the
        // bear they fly with it.
        stage.Prop(Balloon(0), Paw, parent: bear, order: 1);
        stage.Earns(round => stage.Prop(Balloon(round.Number), Paw, parent: bear, order: 1), Sounds.SlideUp);
        foreach (var (round, place) in stage.Rounds.Zip(Sky))
        {
            var word = stage.Prop(round.Answer, place, size: 2).Hidden();
            stage.Ending.Before.Enters(word);
        }
        stage.Ending.Before.Sound(Sounds.Wind).Move(bear, Bear + new Vector2(0, 3.4f), FlightTime);
        // Both flights are measured from the bear's first place, so this one rises from 3.4 to
        // 9.5, not by another 9.5.
        stage.Ending.After.Sound(Sounds.Wind).Move(bear, Bear + new Vector2(2, 9.5f), FlightTime).Wait(FlightTime);
    }

    private static bool IsDouble(int challenge) => challenge % 3 == 0;

    /// <summary>
    /// The option that carries the result is a sign which says that two are wanted, and takes no touch.
    /// </summary>
    private static void WritePair(Stage stage, StagedRound round, Game_258_DoubleAnswerHandler handler)
    {
        var sign = stage
            .Standing(FrameShapes.Signpost(Hue.Orange).With(2), new Vector2(-3.9f, Bear.Y), size: 1.7f, round.Group)
            .Unseen();
        round.Offer(sign, round.Lesson.Right[0], isRight: true).Data.optionId = -1;
        // Before this signal the handler awaits no option, and a tap on one of the pair would
        // count as an ordinary answer.
        round.Question.Before.Signal(handler.StartOpportunity);
        // True only between the two taps, as the second one sets answerGiven back to 0.
        round.PromptsInstead(Patter.MoreToFind, when: () => handler.answerGiven > 0);
        round.Solved.After.Signal(handler.EndOpportunity);
    }

    private static Sprite Balloon(int index) =>
        Drawn.Sprite(
            $"teddy's balloon {index}",
            s =>
            {
                // Even and odd numbers form two rows: balloon 4 is at (90, -130), and balloon 5 at
                // (66, -170), a little to the left and higher.
                var (row, column) = (index % 2, index / 2);
                var (x, y) = (48 * column - 24 * row - 6, -130 - 40 * row);
                s.TiedBalloon(x, y, 0.34f, new Ink(Hue.At(index).Color));
            }
        );
}

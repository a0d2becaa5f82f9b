namespace Tembra.Games.Challenge.Game589;

/// <summary>On the savanna, the child counts the parts of words, and the monkey beats each one out on its drum.</summary>
public sealed class Game589Scene() : ChallengeScene(589, Setting.Savanna, new Syllables(level: 2))
{
    private const float Bandstand = -0.75f;

    /// <summary>One listener comes for each word and leaves with it, since a row of them would look like something to count.</summary>
    private static readonly (Thing Animal, float Size)[] Audience =
    [
        (Pictures.Zebra, 1.4f),
        (Pictures.Rhino, 1.6f),
        (Pictures.Elephant, 1.7f),
        (Pictures.Giraffe, 2.4f),
        (Pictures.Flamingo, 1.2f),
    ];

    private static readonly float[] Seats = [-4.4f, -2.4f, 2.1f, 3.7f, 5.1f];

    public override Sprite Icon => Pictures.Drum;
    protected override Line Story => new("The monkey is giving a drum concert!", "¡El mono da un concierto de tambor!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_589_ChallangeController());
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.RevealOptions = game.FadeInOption;
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.9f), new Vector2(4.4f, 3)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.85f, width: 9),
            }
        );

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0.3f, Bandstand), size: 2.1f);
        var drum = stage.Standing(Pictures.Drum, new Vector2(-0.08f, Bandstand - 0.2f), size: 1.15f);
        foreach (var round in stage.Rounds)
        {
            // The controller itself adds this prompt to every correction.
            round.FailedPrompt.End = game.PromptFinished;
            var word = SplitWord.Of(round.Lesson.Shown[0], stage.Language);
            round.Solved.Speech.PicksOut(
                [.. Enumerable.Repeat(drum, word.Syllables)],
                word.Slowly + Patter.Count(word.Syllables)
            );
            for (var beat = 0; beat < word.Syllables; beat++)
                round
                    .Correct.After.Play(monkey, Motions.Squash)
                    .Play(drum, Motions.Squash)
                    .Sound(Sounds.Drum)
                    .Wait(0.5);
        }
        stage.Sprouts(
            round =>
                stage.Standing(
                    Audience[round.Index].Animal,
                    new Vector2(3.6f, Bandstand),
                    Audience[round.Index].Size,
                    round.Group
                ),
            Sounds.Steps
        );

        // At the end all of them applaud.
        var audience = new SceneObject("Audience", stage.Play).Hidden();
        foreach (var (place, (animal, size)) in Audience.Index())
        {
            var listener = stage
                .Standing(animal, new Vector2(Seats[place], Bandstand), size, audience)
                .Animated(Motions.Breathe);
            // All face the monkey.
            listener.Picture().FlipX = Seats[place] < 0;
        }
        stage.Ending.Before.Show(audience).Sound(Sounds.Applause);
    }
}

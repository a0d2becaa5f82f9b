using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game589;

/// <summary>On the savanna, the child claps out words, and each right count adds an instrument to the band.</summary>
public sealed class Game589Scene() : GuidedScene(589, Setting.Savanna, new Syllables(level: 2))
{
    /// <summary>All different, so that nobody takes them for something to count.</summary>
    private static readonly (Thing Instrument, float X, float Size)[] Band =
    [
        (Pictures.Drum, 0.5f, 1.3f),
        (Pictures.Guitar, -2.3f, 1.9f),
        (Pictures.Xylophone, 2.3f, 1.2f),
        (Pictures.Trumpet, -3.9f, 1.1f),
        (Pictures.Maracas, 3.9f, 1.1f),
    ];

    public override Sprite Icon => Pictures.Drum;

    protected override Line Story => new("The monkey is starting a band!", "¡El mono va a formar una banda!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var frames = new Frames(
            stage,
            FrameShapes.Signpost,
            new() { Size = new(2.6f), Layout = Layout.Ground(-3.8f, width: 9) }
        );
        var game = stage.Controller(
            new Override_GP_Game_589_ChallengeController
            {
                GreenSprite = frames.Green,
                YellowSprite = frames.In(Hue.Yellow),
                PurpleSprite = frames.In(Hue.Purple),
                RedSprite = frames.In(Hue.Red),
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
        stage.EndsOnBigOptions(game.FadeInBigOptions);
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = FrameStaging.HighUp,
                Motion = Motions.Bob,
            }
        );

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(-0.9f, -0.3f), size: 1.8f);
        stage.Sprouts(
            round =>
                stage.Standing(
                    Band[round.Index].Instrument,
                    new Vector2(Band[round.Index].X, -0.3f),
                    Band[round.Index].Size
                ),
            Sounds.Drum
        );
        stage.Every(round => round.Correct.Before).Play(monkey, Motions.Hop);
    }
}

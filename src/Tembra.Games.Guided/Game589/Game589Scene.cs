using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game589;

/// <summary>On the savanna, the child claps out words, and each right count adds a drum to the band.</summary>
public sealed class Game589Scene() : GuidedScene(589, Setting.Savanna, new Syllables(level: 2))
{
    public override Sprite Icon => Pictures.Drum;

    protected override Line Story =>
        new("The monkey wants drums for its band!", "¡El mono quiere tambores para su banda!");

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

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(-3.8f, -0.3f), size: 1.8f);
        stage.Sprouts(
            round => stage.Standing(Pictures.Drum, new Vector2(1.4f * round.Index - 2, -0.3f), size: 1.2f),
            Sounds.Drum
        );
        stage.Every(round => round.Correct.Before).Play(monkey, Motions.Hop);
    }
}

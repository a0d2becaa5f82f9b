using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game545;

/// <summary>In the playroom, every kind deed hangs one more heart on the wall.</summary>
public sealed class Game545Scene() : GuidedScene(545, Setting.Playroom, new Helping(level: 2))
{
    private static readonly Vector2[] Hearts =
    [
        new(-3.6f, 1.1f),
        new(3.6f, 1.1f),
        new(-2.4f, 2.1f),
        new(2.4f, 2.1f),
        new(0, 3.8f),
    ];

    public override Sprite Icon => Pictures.Heart;

    protected override Line Story =>
        new("Every time we help, we win a heart!", "¡Cada vez que ayudamos, ganamos un corazón!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Card,
            new()
            {
                Count = 2,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.6f),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_545_ChallengeController
            {
                greenSprite = frames.Green,
                yellowSprite = frames.In(Hue.Yellow),
                purpleSprite = frames.In(Hue.Purple),
                pinkSprite = frames.In(Hue.Pink),
            }
        );
        stage.LeadsByHand(game);
        stage.EndsOnBigOptions(game.FadeInBigOptions);

        stage.Subjects(new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 1.9f), new Vector2(2.9f)) });
        stage.Gathers(
            round => stage.Prop(Pictures.Heart, Hearts[round.Index], size: 1.1f, order: 30).Animated(Motions.Breathe),
            Sounds.Sparkle
        );
    }
}

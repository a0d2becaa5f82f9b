using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game545;

/// <summary>In the playroom, every kind deed hangs one more heart on the wall.</summary>
public sealed class Game545Scene() : GuidedScene(545, Setting.Playroom, new Helping(level: 2))
{
    /// <summary>The ledge of the wall's panelling, on which the hearts are lined up.</summary>
    private const float Ledge = 0.45f;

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

        stage.Subjects(new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2.5f), new Vector2(2.9f)) });
        stage.Gathers(
            round =>
                stage
                    .Prop(Pictures.Heart, new Vector2(round.FromMiddle(step: 1.1f), Ledge), size: 0.85f, order: 30)
                    .Animated(Motions.Breathe),
            Sounds.Sparkle
        );
    }
}

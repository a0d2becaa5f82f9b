/*
 * Sets up a word game at the campsite with a fire that grows. The frames come first because the
 * controller takes its sprites from them, and the stage directs the game once the controller is
 * there. Wood and fire are separate props, and only the fire is handed to Grows.
 */
using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game593;

/// <summary>At the campsite, the child finds words on banners, and the campfire grows with each.</summary>
public sealed class Game593Scene() : GuidedScene(593, Setting.Campsite.Without("balloon"), new SightWords(level: 3))
{
    public override Sprite Icon => Pictures.Fire;

    protected override Line Story =>
        new("Every word we find makes the campfire brighter!", "¡Cada palabra hace brillar más la fogata!");

    protected override void Build(Stage stage)
    {
        var frames = stage.FramesDemonstrating(
            0,
            FrameProps.Banner,
            new()
            {
                Size = new(3.1f),
                Layout = Layout.WashingLine(3.1f),
                Motion = Motions.Sway,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_593_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);

        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: 1.1f, step: 2.3f, size: 2.1f);
        stage.Prop(OutdoorArt.Firewood(), new Vector2(0, -3.2f), order: 2);
        // The pivot is at the middle of the bottom edge, so the foot of the fire stays at -2.95 on
        // the wood while it grows upwards; a central pivot would make it spread downwards as well.
        stage.Grows(
            stage
                .Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0), new Vector2(0, -2.95f), size: 2.5f)
                .Animated(Motions.Breathe),
            Sounds.Whoosh,
            from: 0.45f
        );
    }
}

/*
 * Sets a story read page by page in the forest, with the answers in magic hats. The controller
 * holds the rules for hints and wrong answers, while the scene hands it the frames and puts the
 * calls to it on the timeline. The host is the dragon of the story, so each right answer makes
 * bubbles rise from the host.
 */
namespace Tembra.Games.Guided.Game628;

/// <summary>In the magic forest, the child hears of a dragon with the hiccups, and the host catches them too.</summary>
public sealed class Game628Scene() : GuidedScene(628, Setting.MagicalForest, new PageByPage(level: 3))
{
    protected override Line Story =>
        new("This book is about a dragon with the hiccups.", "Este libro trata de un dragón con hipo.");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Override_GP_Game_628_ChallengeController { tutorialId = 2, continuouslyOptionRotationId = 0 }
        );
        // HintAt(0) and continuouslyOptionRotationId above speak of the same place, so they have
        // to change together.
        game.greenFrame = new Frames(
            stage,
            FrameProps.MagicHat,
            new()
            {
                Size = new(2.2f, 2.8f),
                Layout = Layout.Ground(-3.9f, width: 9),
                RightAt = Frames.HintAt(0),
            },
            OptionPart.Picture
        ).Green;
        stage.ReadsAlong(Hue.Purple);
        stage.PointsOutAfterHint(game.WiggleOptions);
        var dragon = stage.Cast.Host.Owner;
        // The point is worked out once, while the stage is built: 2.4 above where the host stands
        // now.
        stage
            .Every(round => round.Correct.Before)
            .Sound(Sounds.Squeak)
            .Effect(Fx.Bubbles, dragon.Position + Vector2.UnitY * 2.4f);
        stage.Reunites([Actor.Dragon.Portrait, .. stage.Found()], level: -3.9f, step: 1.65f, size: 2.1f);
    }
}

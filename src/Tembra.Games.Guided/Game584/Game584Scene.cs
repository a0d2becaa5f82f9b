/*
 * Stages a letter search among four kites hung in an arc. The controller is made with its settings
 * filled in, then handed to the framed options, and its WiggleOptions is passed on to serve the
 * pointing after a hint. The whale and the reunion of the answers complete the scene.
 */
using Tembra.Games.Sets.Kites;

namespace Tembra.Games.Guided.Game584;

/// <summary>On the coast, the child finds letters on kites, and a whale comes closer to watch.</summary>
public sealed class Game584Scene() : GuidedScene(584, Setting.Coast, new LetterNames(level: 4))
{
    public override Sprite Icon => Pictures.Kite;

    protected override Line Story =>
        new("The whale loves to watch our letter kites!", "¡A la ballena le encantan nuestros papalotes de letras!");

    protected override void Build(Stage stage)
    {
        // The initializer sets these values before Controller receives the object.
        var game = stage.Controller(
            new Override_GP_Game_584_ChallengeController
            {
                tutorialId = 1,
                continuouslyOptionRotationId = 3,
                doScale = true,
            }
        );
        stage.FramedOptions(
            game,
            FrameProps.Kite,
            new()
            {
                Count = 4,
                Size = new(3.6f),
                Layout = Layout.Arc(1.6f, rise: 1.1f, width: 12.4f),
                Motion = Motions.Bob,
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);

        stage.DelightsAWhale();
        // The level of 1.6 is the one that the arc of kites uses too.
        stage.Reunites(round => round.Answer, level: 1.6f, step: 2.1f, size: 2.2f, middle: -0.4f);
    }
}

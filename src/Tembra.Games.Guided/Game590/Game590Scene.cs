/*
 * Sets up a barn game about heavy and light things. Build makes the demonstrating frames first,
 * since the controller is given their green and per-round sprites, and the stage can direct the
 * game only once the controller exists. The hay and the reunion are added after that.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.Barns;
using Tembra.Games.Sets.Weights;

namespace Tembra.Games.Guided.Game590;

/// <summary>In the barn, the child tells heavy from light, and bales of hay pile up for the donkey.</summary>
public sealed class Game590Scene() : GuidedScene(590, Setting.Barn, new HeavyAndLight(level: 3, sizeMisleads: true))
{
    public override Sprite Icon => Pictures.Hay;

    protected override Line Story => new("Let's do some heavy work in the barn!", "¡Hay mucho trabajo en el establo!");

    /// <summary>
    /// The challenge number is ignored, so a round is put through WithTrueSizes whichever challenge
    /// it belongs to.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) => round.WithTrueSizes();

    protected override void Build(Stage stage)
    {
        var frames = stage.FramesDemonstrating(
            1,
            FrameProps.Crate,
            new() { Size = new(2.5f), Layout = Layout.Ground(-3.8f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_590_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);

        stage.PilesHay();
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.8f);
    }
}

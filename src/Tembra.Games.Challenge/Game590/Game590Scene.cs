/*
 * Lays out four crates to compare by weight, with a rabbit that hops and munches after each
 * correct answer. Each round first passes through Adapted, which replaces it with the result of
 * WithTrueSizes.
 */
using Tembra.Games.Sets.Barns;
using Tembra.Games.Sets.Weights;

namespace Tembra.Games.Challenge.Game590;

/// <summary>In the barn, the child tells heavy from light, and bales of hay pile up for the rabbit.</summary>
public sealed class Game590Scene() : ChallengeScene(590, Setting.Barn, new HeavyAndLight(level: 3, sizeMisleads: true))
{
    public override Sprite Icon => Pictures.Hay;
    protected override Line Story =>
        new("Let's do some heavy work in the barn!", "¡Vamos a trabajar duro en el establo!");

    protected override Round Adapted(Round round, int challenge) => round.WithTrueSizes();

    protected override void Build(Stage stage)
    {
        // The controller is not kept, as no timeline step here signals it: it enlarges the option
        // and stops the wiggles from its own OnCorrect.
        stage.Controller(new Game_590_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Crate,
                Layout = Layout.Ground(-3.8f),
            }
        );
        var rabbit = stage.Standing(Pictures.Rabbit, new Vector2(3.9f, Haystack.Ground), size: 1.5f);
        // The wait gives the hop and the munching 0.6 seconds before the timeline moves on.
        stage.Every(round => round.Correct.After).Play(rabbit, Motions.Hop).Sound(Sounds.Munch).Wait(0.6);
        stage.PilesHay();
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.8f);
    }
}

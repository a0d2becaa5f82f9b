/*
 * Build runs the setup once, and the rest of the show plays from the steps it hangs on the rounds.
 * The delivery comes first because the controller takes its Load as birdOption; the controller's
 * DeactivateCorrectOption then goes back to the delivery with each round's place on the stage.
 * Suits turns down a round that offers the singer or a guest, so an animal of the show can't also
 * be an answer. The applause and the hops share one chain of steps that follows a right answer.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.WordShows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game269;

/// <summary>
/// In the park, the child puts the parts of a word together, and its picture goes on show before a cheering crowd.
/// </summary>
public sealed class Game269Scene() : GuidedScene(269, Setting.Park, new Blending(level: 1))
{
    /// <summary>They look at the stage from its right and its left.</summary>
    private static readonly Thing[] Crowd = [Pictures.Squirrel, Pictures.Hedgehog];

    /// <summary>On the stage, at the microphone.</summary>
    private static readonly Thing Singer = Pictures.Frog;

    private static readonly Vector2 OnStage = new(1, -0.8f);

    /// <summary>Its pivot is at its foot.</summary>
    private static readonly Sprite Microphone = Drawn.Sprite(
        "microphone on a stand",
        s =>
        {
            s.Bold(
                Box(-3, -70, 6, 68, 2) + Oval(0, -3, 22, 6) + Polygon(-9, -82, 9, -82, 5, -56, -5, -56),
                Ink.Dusk.Light(0.2f),
                3
            );
            s.Bold(Oval(0, -94, 13, 16), new Ink(Palette.Gray), 3);
            s.Flat(Box(-13, -86, 26, 5, 2), Ink.Dusk.Light(0.2f));
        }
    );

    protected override Line Story =>
        new(
            "The animals have come to see our word show!",
            "¡Los animales vinieron a ver nuestro concurso de palabras!"
        );

    /// <summary>Nobody at the show is an answer.</summary>
    protected override bool Suits(Round round, int challenge) => !Array.Exists([Singer, .. Crowd], round.Offers);

    protected override void Build(Stage stage)
    {
        // The orders stack the scene in depth: stage at -8, singer and microphone at -7, guests at
        // 5 in front. A new prop on the stage needs an order above -8 to be seen.
        stage.Prop(ShowStage.Of(330), new Vector2(0, -1.6f), order: -8);
        var singer = stage.Standing(Singer, new Vector2(-1.2f, -1.6f), size: 1.4f, order: -7).Animated(Motions.Breathe);
        stage.Prop(Microphone, new Vector2(-0.4f, -1.6f), order: -7);
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_269ChallengeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Layout = Layout.Row(y: 1.7f),
                Size = new(3, 3.4f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        foreach (var round in stage.Rounds)
            delivery.Keeps(round, game.DeactivateCorrectOption, OnStage, size: 1.5f, round.Group);
        var cheers = stage.Every(round => round.Correct.After).Sound(Sounds.Applause);
        // The squirrel takes side 1 and the hedgehog side -1, so they stand at x 3.1 and -3.1, and
        // only the hedgehog is flipped.
        foreach (var (animal, side) in Crowd.Zip([1, -1]))
        {
            var guest = stage.Standing(animal, new Vector2(3.1f * side, -3), size: 1.4f, order: 5);
            guest.Picture().FlipX = side < 0;
            cheers.Play(guest, Motions.Hop).Wait(0.15);
        }
        // It continues the chain from the loop, so the singer hops after both guests' waits, 0.15
        // + 0.15 = 0.3 seconds into the cheering.
        cheers.Play(singer, Motions.Hop).Wait(0.5);
        stage.Reunites(round => round.Answer, level: 0.6f, step: 2.3f, size: 2.6f);
    }
}

/*
 * Stages a rhyming challenge in which a magnet is dragged down to a mine cart, and the child then
 * picks from four bubbles. Build makes the lift first, because the controller takes its front and
 * back frames. That controller then goes back into lift.Script, along with the handle and keyboard
 * that work the magnet. Options, partners and the bats gathered for the rounds are set up on the
 * same stage.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Lifts;
using Tembra.Games.Sets.Partners;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game575;

/// <summary>
/// In the cave, the child lowers a magnet into a mine cart, and finds the bubble that rhymes with what comes up.
/// </summary>
public sealed class Game575Scene() : ChallengeScene(575, Setting.Cave, new Rhymes(level: 3))
{
    /// <summary>Its ends point down at the cart.</summary>
    private static readonly Sprite Magnet = Composed.Painted(
        "hanging magnet",
        Thing.Size,
        Thing.Size,
        canvas =>
        {
            // The quarter turn lasts until the sketch is disposed at the end of the lambda, so it
            // has to be opened before the picture is drawn.
            using var _ = new Sketch(canvas).At(0, 0, degrees: 90);
            canvas.DrawFitted(Pictures.Magnet, Composed.Around(0, 0, Thing.Size, Thing.Size));
        }
    );

    private static readonly Sprite Track = Drawn.Sprite("track through the mine", s => s.Track(0, 0, 1400));

    protected override Line Story =>
        new("This little cart is full of rhymes!", "¡Este carrito de la mina está lleno de rimas!");

    /// <summary>Bats fly about, so no bat is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Bat);

    protected override void Build(Stage stage)
    {
        stage.Prop(Track, Lift.Foot, order: -13);
        // The direction has to agree with the instruction passed to lift.Script, which tells the
        // child to drag down.
        var lift = new Lift(stage, Magnet, upwards: false) { Rolls = true };
        var game = stage.Controller(
            new Override_Game_575_ChallengeController
            {
                frontFrame = lift.Front,
                backFrame = lift.Back,
                introSprites = stage.Each(round => Cart(Hue.At(round.Number))),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Bubble,
                Layout = Layout.Grid(2, Lift.Beside),
                Motion = Motions.Bob,
            }
        );
        stage.ExhibitsPartners(round => round.Partners(FrameShapes.Bubble(Hue.At(round.Index))), upper: 2, lower: 0.4f);
        lift.Script(
            game,
            new Override_Game_575_Intro_InteractionManager
            {
                targetPosition = lift.Target,
                handObject = lift.Hand,
                jumpTime = lift.JumpTimes,
            },
            new Override_Game_575_KeyboardAccessibilityManager(),
            Holders.Bubble,
            new("Drag the magnet down to the cart.", "Arrastra el imán hacia abajo, hasta el carrito.")
        );
        // Bats share one height and stand 1.1 apart by round index: index 0 gives x = 1.3 and
        // index 2 gives 3.5.
        stage.Gathers(
            round =>
                stage
                    .Prop(Pictures.Bat, new Vector2(1.1f * round.Index + 1.3f, 3.7f), size: 1, order: 30)
                    .Animated(Motions.Bob),
            Sounds.Squeak
        );
    }

    /// <summary>
    /// The front and the load share the round's hue, and the hue is part of each sprite's name, so
    /// carts of different hues have different names.
    /// </summary>
    private static LiftController.IntroSprite Cart(Hue hue) =>
        new(
            Drawn.Sprite($"front of the {hue} mine cart", s => s.MineCart(0, 0, new Ink(hue.Color))),
            Drawn.Sprite(
                $"load of the {hue} mine cart",
                s =>
                {
                    // Half-lightened ink sets the load apart from the cart front, which has the
                    // full colour.
                    s.Bold(
                        Puffs(-80, -134, 32, -28, -140, 38, 30, -138, 34, 82, -132, 30),
                        new Ink(hue.Color).Light(0.5f),
                        4
                    );
                }
            )
        );
}

/*
 * Stages gems that carry pictures, and a mine cart that collects the right ones. Build sets up the
 * sparkle and hands it to the controller, which dims the options and moves the sparkle. It then
 * scripts for each round how the right gem flies to its place in the cart, where a small copy
 * waits hidden to take over.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game461;

/// <summary>
/// In the cave, the child finds the gem whose picture ends with a sound, and it flies into the mine cart.
/// </summary>
public sealed class Game461Scene() : ChallengeScene(461, Setting.Cave, new LastSounds(level: 4))
{
    private const float SparkleScale = 5;
    private const float GemRadius = 1.2f;
    private const double FlightTime = 0.8;
    private static readonly Vector2 CartPlace = new(0, -4.15f);

    /// <summary>Where each gem lies in the cart.</summary>
    private static readonly Vector2[] Heap =
    [
        new(-0.95f, 2.17f),
        new(0, 2.17f),
        new(0.95f, 2.17f),
        new(-0.48f, 2.85f),
        new(0.48f, 2.85f),
    ];

    public override Sprite Icon => Pictures.Gem;

    protected override Line Story => new("Let's fill the cart with gems!", "¡Hay que llenar el carrito de gemas!");

    private static Sprite Cart =>
        Drawn.Sprite(
            "mine cart on rails",
            s =>
            {
                s.Track(0, 2, 800);
                s.MineCart(0, 0, Paints.Timber);
            }
        );

    protected override void Build(Stage stage)
    {
        // The emitter's object is scaled by 5, so lengths meant for the stage are divided by 5:
        // particles of 0.4 to 0.7 are given as 0.08 to 0.14, and the rim of 1.2 as 0.24. ShapeSize
        // is not divided and spans 0.5 * 5 = 2.5 on the stage.
        var glints = Fx.Twinkle.CreateHidden();
        (glints.Owner.Scale, glints.Area) = (new(SparkleScale), new(Game_2A_461_ChallangeController.ShapeSize));
        (glints.Rate, glints.Speed, glints.Size) = (30, (0, 0), (0.4f / SparkleScale, 0.7f / SparkleScale));
        // Around the gem, whose picture is what was heard.
        (glints.SortingLayer, glints.Rim) = (SortingLayer.Celebration, GemRadius / SparkleScale);
        var game = stage.Controller(new Game_2A_461_ChallangeController { sparklePartical = glints.Owner });
        stage.Rules.optionHasMultipleSprites = false;
        stage.Effects.shouldWrongAnswerFade = stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        // The controller fades an option through its children and looks up the picture part by
        // name, so both parts listed here are needed.
        stage.Options(
            new()
            {
                OnHue = Holders.Gem,
                Size = new(3.1f),
                Layout = Layout.Shelf(0.2f),
                Children = [OptionPart.Holder, OptionPart.Picture],
            }
        );
        stage.Prop(Cart, CartPlace, order: 6);
        foreach (var round in stage.Rounds)
        {
            // Heap has one place per round, so more than five rounds need more places. The first
            // load is at (0, -4.15) + (-0.95, 2.17) = (-0.95, -1.98). The holder is the option's
            // parent, which takes the whole gem along.
            var (load, holder) = (CartPlace + Heap[round.Index], round.Right.Object.Parent!);
            var gem = stage.Prop(round.Answer, load, size: 0.95f, order: -round.Index).Hidden();
            round.Correct.After.Signal(game.correctAnswerPerformance);
            // Flight and shrinking run side by side, and the wait lasts as long as both. The copy
            // in the cart appears just when the flying gem has shrunk to nothing.
            round
                .Solved.After.Sound(Sounds.Whoosh)
                .Move(holder, load, FlightTime, hop: 0.6f)
                .Signal(() => holder.ScaleTo(0, FlightTime).Ease(Ease.InQuad), "shrink")
                .Wait(FlightTime)
                .Show(gem)
                .Sound(Sounds.Coin);
        }
    }
}

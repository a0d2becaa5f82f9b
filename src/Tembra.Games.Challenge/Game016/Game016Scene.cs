/*
 * Sets up a row of rounds around a single basket that all of them share. The child drags an apple
 * onto the drop zone, and Game_016_OverrideScript lights the halo while the apple is over it. Once
 * a round is solved, its apple sinks into the basket and gives way to a copy that stays there.
 * These copies add up from round to round, so each has its own place in a row.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game016;

/// <summary>
/// In the orchard, the child picks the apple with the shape that is asked for, and the basket fills up.
/// </summary>
public sealed class Game016Scene() : ChallengeScene(16, Setting.Orchard, new FlatShapes(level: 2))
{
    private const float BasketSize = 3.8f;
    private const double DropTime = 0.5;

    private static readonly Vector2 Basket = new(0, -2.2f);

    protected override Line Story =>
        new(
            "These apples have shapes on them. Let's pick them!",
            "Las manzanas con figuras están maduras. ¡A cosechar!"
        );

    protected override void Build(Stage stage)
    {
        var basket = stage.DropZone(Basket, stage.Furniture.DeepBasket, BasketSize);
        var highlight = stage.Prop(Lights.Halo(250), Basket, parent: basket, order: -6).AsHighlight();
        // The front is drawn at order 6 and the kept apples at 0 or 1, so it covers them and they
        // look as if they lay inside.
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, BasketSize, order: 6);
        stage.Controller(new ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Apple,
                Layout = Layout.Branch(),
                Motion = Motions.Sway,
                DropOn = [basket],
                Mark = _ =>
                    Drawn.Sprite(
                        "apple shine",
                        s =>
                            s.Flat(
                                Star(-52, -40, 24, points: 4, waist: 0.3f) + Star(60, 50, 16, points: 4, waist: 0.3f),
                                Paints.Lemon
                            )
                    ),
                Input = () => new Game_016_OverrideScript(),
            }
        );
        stage.HowToPlay = new Line("Drag it into the basket.", "Arrastra tu respuesta a la canasta.");
        foreach (var round in stage.Rounds)
        {
            // It stays in view until it has been explained.
            var (packed, place) = (round.Right.Record.targetObjData[0].spriteObject!, InBasket(stage, round));
            (packed.Position, packed.Scale) = (Basket + new Vector2(0, 1.05f), new(0.8f));
            var kept = stage
                .Prop(Holders.Apple.With(round.Right.Choice.Picture), place, size: 0.95f, order: round.Number % 2)
                .Hidden();
            // The apple sinks from (0, -1.15) to y -1.84 in half a second. The wait is as long as
            // the move, so the copy takes over only when the apple has arrived.
            round
                .Solved.After.Move(packed, place, DropTime)
                .Scale(packed, 0.33f, DropTime)
                .Wait(DropTime)
                .Sound(Sounds.Drop)
                .Show(kept)
                .Hide(packed);
        }
        // Game_016_OverrideScript puts the halo out only after a release over nothing. After a
        // drop on the basket it still glows, so whatever section comes next has to hide it.
        foreach (var round in stage.Rounds)
        foreach (var section in round.Options.Select(option => option.Feedback).Append(round.Skip))
            section.Before.Hide(highlight);
    }

    private static Vector2 InBasket(Stage stage, StagedRound round) =>
        Basket + new Vector2(stage.InRow(round, step: 0.64f), 0.36f);
}

/*
 * Sets five animals on a dance floor and gives their animators to the controller, which lets them
 * run or stops them as questions open and are answered. Most of Build prepares the options, which
 * are tapped except in the one challenge where they are dragged into a basket. That challenge's
 * number comes from the controller, and the input component made for each option compares it with
 * the current challenge to choose between tap and drag.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game265;

/// <summary>
/// At the lagoon, animals play freeze dance: they stand still until the child has found two of a kind.
/// </summary>
public sealed class Game265Scene() : ChallengeScene(265, Setting.Lagoon, new FindBothOfAKind(level: 3))
{
    private static readonly Vector2 BasketPlace = new(0, -0.65f);

    /// <summary>What is found shrinks to fit into it.</summary>
    private const float InBasket = 0.7f;

    /// <summary>
    /// One sway from -14 to 14 degrees and back takes 0.9 seconds, with a hop of 0.25 on each half.
    /// First and last keys are equal, so the loop has no jump.
    /// </summary>
    private static readonly AnimationClip Dance = new AnimationClip("dance", 0.9f, ClipEnd.Loop)
        .Rotate("", (0, -14), (0.45f, 14), (0.9f, -14))
        .Move("", (0, 0, 0), (0.22f, 0, 0.25f), (0.45f, 0, 0), (0.67f, 0, 0.25f), (0.9f, 0, 0));

    private static readonly Sprite DanceFloor = Drawn.Sprite(
        "dance floor",
        s =>
        {
            s.Bold(Forms.Polygon(-400, -62, 400, -62, 452, 62, -452, 62).Rounded(8), Ink.White, 5);
            // Sixteen tiles in two rows of eight, with columns from -4 to 3 so that they spread
            // evenly about the middle.
            for (var tile = 0; tile < 16; tile++)
            {
                var (column, row) = (tile % 8 - 4, tile / 8);
                // Tile widths at the lower and upper edge, which make the floor widen towards the
                // viewer. Both rows use 104.5 where they meet, so their corners join; at 110 the
                // lowest edge reaches 440, inside the floor's 452.
                var (near, far) = (row == 0 ? 104.5f : 110, row == 0 ? 98.5f : 104.5f);
                var (top, bottom) = (row == 0 ? -54 : 0, row == 0 ? 0 : 54);
                s.Flat(
                    Forms.Polygon(
                        column * far,
                        top,
                        (column + 1) * far,
                        top,
                        (column + 1) * near,
                        bottom,
                        column * near,
                        bottom
                    ),
                    Paints.Bright(column + 4 + 3 * row).Light(0.5f)
                );
            }
        }
    );

    public override Sprite Icon => Pictures.Maracas;

    protected override Line Story =>
        new(
            "It's a freeze dance! Your answers make the animals move.",
            "¡Jugamos a las estatuas! Tus respuestas hacen bailar a los animales."
        );

    protected override void Build(Stage stage)
    {
        Actor[] dancers = [Actor.Frog, Actor.Parrot, Actor.Seal, Actor.Penguin, Actor.Duck];
        // One place for each dancer, so a longer cast spreads over the same width.
        var floor = Layout.Arc(y: -3.3f, rise: -0.4f, width: 9.6f).Places(dancers.Length, 0);
        stage.Prop(DanceFloor, new Vector2(0, -3.45f), order: -12);
        var game = stage.Controller(
            new Game_265_ChallengeController
            {
                animatorsToToggle =
                [
                    .. dancers.Zip(
                        floor,
                        (dancer, feet) =>
                            stage
                                .Standing(dancer.In(Stance.Cheers), feet, size: 1.8f)
                                .Animated(Dance)
                                .Require<Animator>()
                    ),
                ],
            }
        );
        // They stand still from the start, until the controller first turns them on.
        Array.ForEach(game.animatorsToToggle, dancer => dancer.Enabled = false);
        // Challenges count from 1 and rounds from 0, so challenge 4 is at index 3.
        var dragged = stage.Rounds[Game_265_ChallengeController.DragChallenge - 1];
        // The basket belongs to this round's group, not to the whole stage.
        var basket = stage.DropZone(BasketPlace, stage.Furniture.Basket(430, 160), 5.4f, dragged.Group);
        stage.OptionsDraggedOnce(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Size = new(2.3f),
                Layout = Layout.Arc(y: 1.5f, rise: 0.7f),
                Motion = Motions.Bob,
                Input = () => new Game_265_InteractioManager(),
            },
            dragged,
            basket,
            new Line("Drag them into the basket.", "Arrastra tus respuestas a la canasta.")
        );
        // The two right answers would share one spot in the basket, so they are moved 1.15 to
        // either side. Zip stops after two: a third would stay in the middle at full size. The
        // targets exist only once the options have been made above.
        foreach (var (option, side) in dragged.Options.Where(option => option.IsRight).Zip([-1.15f, 1.15f]))
        {
            var packed = option.Record.targetObjData[0].spriteObject!;
            (packed.Position, packed.Scale) = (packed.Position + Vector2.UnitX * side, new Vector2(InBasket));
        }
        dragged.StillToDo = _ => Patter.MoreToFind;
        stage.Every(round => round.Correct.Before).Sound(Sounds.Drum);
        stage.ReunitesPairs(level: 2.1f, rise: 1.2f);
    }
}

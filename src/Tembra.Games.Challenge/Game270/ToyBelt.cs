/*
 * Assembles the conveyor and returns the DynamicObjSpawner that drives it. One row object carries
 * the boxes and a parent for the toys, so moving the row moves everything on it. The row's small
 * collider meets two invisible points: at the hopper BoxTriggerController shows the toys and
 * starts their fall, and at the far end it hides them and puts the row back at the start.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game270;

/// <summary>The belt of the toy factory, with a row of open boxes and the hopper that fills them.</summary>
internal static class ToyBelt
{
    private const float Level = 0.2f;
    private const float BoxStep = 1.6f;
    /// <summary>
    /// Serves both as the drop point and as loadedFrom. The colliders touch when the row is near
    /// -2.0, a little before -1.6, so the belt cannot stop before the toys have dropped.
    /// </summary>
    private const float HopperEdge = -1.6f;

    /// <summary>
    /// Ends at zero offset, which leaves the toys where they were placed in their boxes. The 0.35
    /// seconds shrink to 0.25 at the fast speed of 1.4.
    /// </summary>
    private static readonly AnimationClip Fall = new AnimationClip("fall", 0.35f, ClipEnd.Hold)
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 2.2f), (0.35f, 0, 0));

    private static Sprite Belt =>
        Drawn.Sprite(
            "toy belt",
            s =>
            {
                s.Belt(0, 0, 1340, 48, legs: 126);
                for (var x = -600; x <= 600; x += 120)
                    s.Cog(x, 24, 0.44f, new Ink(Palette.Gold));
            }
        );

    private static Sprite Hopper =>
        Drawn.Sprite(
            "toy hopper",
            s =>
            {
                s.Bold(Box(-40, -400, 80, 120), Paints.Steel, 6);
                s.Bold(Polygon(-220, -300, 270, -300, 246, -186, -196, -186).Rounded(10), Paints.Lilac, 10);
                // The lamps sit at -135, -55, 25, 105 and 185, centred on 25, the middle of the
                // funnel's top edge.
                for (var lamp = 0; lamp < 5; lamp++)
                    s.Bold(Disc(lamp * 80 - 135, -244, 18), Paints.Bright(lamp), 3);
            }
        );

    public static DynamicObjSpawner Build(Stage stage)
    {
        var belt = stage.Prop(Belt, new Vector2(0, Level), order: -12);
        stage.Prop(Hopper, belt.Position, order: -5);
        // Starts at -1, past the drop point, whose collider ends at -1.3. The first row is
        // therefore shown already loaded, with its animator still disabled.
        var row = new SceneObject("Row of boxes", stage.Play) { Position = new Vector2(-1, Level) };
        // One animator on the common parent drops the three toys together, and switching that
        // parent off empties the row.
        var toys = new SceneObject("Toys", row).Add(new Animator { States = new(Fall), Enabled = false });
        Thing[] cargo = [Pictures.TeddyBear, Pictures.Robot, Pictures.Doll];
        foreach (var (place, toy) in cargo.Index())
        {
            var at = row.Position + Vector2.UnitX * BoxStep * place;
            stage.Prop(OpenBox(place), at, parent: row, order: -8);
            // Order -9 puts a toy behind its box at -8 and the hopper at -5, so it falls out from
            // behind the one and into the other.
            stage.Prop(toy, at + Vector2.UnitY * 1.15f, size: 1.05f, toys.Owner, order: -9);
        }
        row.Add(new BoxCollider { Size = new(0.2f), TakesPointer = false });
        row.Add(
            new BoxTriggerController
            {
                toyAnim = toys,
                boxParentToMove = row,
                dropPoint = Point("Drop", HopperEdge),
                endOfBelt = Point("End of the belt", 9.3f),
            }
        );

        // DynamicObjSpawner requires an AudioSource on the belt itself and restarts it when the
        // belt moves in silence.
        belt.Sounding(Sounds.IdlingMotor);
        return belt.Add(
            new DynamicObjSpawner
            {
                boxParentToMove = row,
                loadedFrom = HopperEdge,
                rowWidth = BoxStep * (cargo.Length - 1) + BoxStep / 2,
                boxSpawnTransform = new SceneObject("Start of the belt") { Position = new Vector2(-12, Level) },
                toyDropsfxClip = Sounds.Drop,
            }
        );

        static SceneObject Point(string name, float x) =>
            new SceneObject(name) { Position = new Vector2(x, Level) }
                .Add(new BoxCollider { Size = new(0.6f, 0.2f), TakesPointer = false })
                .Owner;
    }

    private static Sprite OpenBox(int number) =>
        Drawn.Sprite(
            $"open toy box {number}",
            s =>
            {
                var paper = Paints.Bright(3 * number);
                s.Bold(Box(-50, -62, 100, 60, 6), paper, 6);
                s.Flat(Star(0, -32, 17), Paints.Linen);
            }
        );
}

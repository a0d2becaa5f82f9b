/*
 * Builds three piles of leaves, each with a letter on top, under an apple that shows the letter to
 * match. Each pile and its letter share a group object, and the controller relies on that: from
 * the tapped letter it goes to the parent, and from there to the leaves by name. The options must
 * exist before their fading sprites are set. After the rounds, the right letters return on leaves
 * with their partners on apples above.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.Marking;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game132;

/// <summary>
/// In the orchard, an apple shows a letter, and its partner has landed on one of three piles of leaves.
/// </summary>
public sealed class Game132Scene() : CheckUpScene(132, Setting.Orchard, new UpperAndLowerCase(level: 1))
{
    private static readonly Sprite Leaves = Drawn.Sprite(
        "leaves",
        s =>
        {
            s.Shadow(0, 92, 104);
            // The two leaves longer than 150 get the lighter-named paint and the two shorter ones
            // Evergreen. Each midrib stops 14 short of the leaf's length: for 128 it runs from 0
            // to -114.
            foreach (var (degrees, length) in ((int, int)[])[(-80, 128), (74, 130), (-44, 164), (38, 170)])
                using (s.At(0, 76, 1, degrees))
                {
                    s.Bold(Leaf(0, 0, length, 0), length > 150 ? Paints.Leaves : Paints.Evergreen, 4);
                    s.Line($"M0 0V{14 - length}", Paints.Grass, 3);
                }
            s.Bold(Tube("M0 80Q2 98 14 106", 10), Paints.Bark, 0);
            s.Bold(Leaf(0, 88, 212, 0, plumpness: 0.5f), Paints.Grass.Light(0.5f), 6);
            s.Line(
                "M0 82V-108M0 56L-46 22M0 56L46 22M0 10L-50-26M0 10L50-26M0-38L-30-66M0-38L30-66",
                Paints.Grass.Light(0.15f),
                3
            );
        }
    );

    protected override Line Story =>
        new("The wind blew letters onto the leaves!", "¡El viento dejó letras sobre las hojas!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Layout.Branch().Furniture!(Setting), new Vector2(0, 3.25f), order: -11);
        stage.Subjects(
            new()
            {
                On = Holders.Apple,
                Area = Bounds.Around(new Vector2(0, 1.75f), new Vector2(3.1f)),
                Motion = Motions.Sway,
            }
        );
        stage.OfferOwn(
            [new(-3.4f, -2.2f), new(0, -2.4f), new(3.4f, -2.2f)],
            seat =>
            {
                // Keeps letter and leaves as siblings, so that the leaves can swell while the
                // letter keeps its size.
                var group = new SceneObject("Letter on leaves", seat.Round.Group) { Position = seat.At };
                var leaves = stage.Prop(Leaves, seat.At, size: 2.75f, group);
                // The controller looks the leaves up by this name under the letter's parent, so
                // both the name and the group must stay as they are.
                leaves.Named(EE_Game_132_2A_ChallangeController.Leaves).Framed(stage).Part(OptionPart.Mark).Parent =
                    group;
                var letter = stage.Prop(seat.Choice.Picture, seat.At, size: 1.4f, group);
                // Larger than the letter's 1.4, so a tap on the leaves round it counts too.
                letter.Add(new BoxCollider { Size = new Vector2(3) });
                return letter.AsOption();
            }
        );
        // Lists the leaves along with the letter, so that the fading covers the whole group and
        // not the letter alone.
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Data.overrideFadingSprites = [.. option.Object.Parent!.Children];
        var game = stage.Controller(new EE_Game_132_2A_ChallangeController { spark = Fx.Sparkle.CreateHidden().Owner });
        // The controller switches the one shared spark on at a right answer, and nothing in it
        // switches the spark off again.
        stage.Every(round => round.Correct.After).Hide(game.spark);
        stage.Reunites(
            round => new Holder(Leaves, Composed.Around(0, -10, 90, 110)).With(round.Right.Choice.Picture),
            level: -3.7f,
            size: 2.15f
        );

        // Above each leaf hangs its capital letter.
        var capitals = Mounting.All(stage.Each(round => round.Lesson.Shown[0]), _ => Holders.Apple);
        stage.Exhibits(capitals.Select(letter => letter.Whole), middle: new Vector2(0, 2.45f), step: 1.9f);
    }
}

/*
 * Stages the harbour, where banners with story pictures are put in order in a row of three slots
 * on a washing line. SlotRow builds the play itself; the rest is scenery and the ending. The
 * ending shows a board with one row per position and one column per round, so all the solved
 * stories can be compared. Behind the line, a boat with two sailors on board travels from left to
 * right across the bay.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game323;

/// <summary>At the harbour, the child retells who came when, and a fishing boat crosses the bay.</summary>
public sealed class Game323Scene() : ChallengeScene(323, Setting.Harbour.Without("sailboat"), new StoryOrder(level: 4))
{
    /// <summary>A banner keeps to its peg.</summary>
    private static readonly AnimationClip Swing = new AnimationClip("swing from the peg", 0.8f)
        .Rotate("", (0, 0), (0.2f, 9), (0.5f, -6), (0.8f, 0))
        .Move("", (0, 0, 0), (0.2f, 0.15f, 0), (0.5f, -0.1f, 0), (0.8f, 0, 0));

    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new("The sailors have so many stories to tell!", "¡Los marineros tienen muchos cuentos que contar!");

    /// <summary>
    /// Draws a new sprite at each access, which is fine while Build asks for it once. Later shapes
    /// cover earlier ones, so the hull comes after the mast and cabin.
    /// </summary>
    private static Sprite FishingBoat =>
        Drawn.Sprite(
            "fishing boat",
            s =>
            {
                s.Line("M-62-70V-104", Paints.Bark, 4);
                s.Bold(Polygon(-60, -104, -34, -95, -60, -86), Paints.Lemon, 2);
                s.Bold(Box(-84, -64, 44, 46, 4), Paints.Linen, 3);
                s.Flat(Box(-73, -54, 22, 18, 3), Paints.Water);
                s.Bold(Box(-90, -72, 56, 10, 4), Paints.Cherry, 3);
                s.Bold(Curve("M-96-24H56Q82-26 104-38Q98 0 74 16H-78Q-94 0-96-24Z"), Paints.Cobalt, 4);
                s.Flat(Oval(-6, -4, 17, 8) + Polygon(-20, -4, -34, -14, -34, 6), Paints.Linen);
            }
        );

    private static Sprite Cap =>
        Drawn.Sprite(
            "sailor's cap",
            s =>
            {
                s.Bold(Curve("M-22 2Q-36-18 0-20Q36-18 22 2Z"), Paints.Linen, 2);
                s.Bold(Box(-22, -2, 44, 8, 3), Paints.Cobalt, 2);
            }
        );

    protected override void Build(Stage stage)
    {
        // The line hangs from the backdrop at order -8, above the slots at 2.3, so that the
        // banners seem to hang from it.
        stage.Prop(
            Layout.WashingLine().Furniture!(stage.Scene.Setting),
            new Vector2(0, 3.4f),
            parent: stage.Backdrop,
            order: -8
        );
        // Banners are smaller in a slot, 0.65, than at home, 0.8. Swing turns and shifts them
        // about the peg and ends at zero, so a banner comes to rest exactly in its slot.
        new SlotRow(FrameProps.Banner)
        {
            SlotLevel = 2.3f,
            HomeLevel = -2.6f,
            ScaleInSlot = 0.65f,
            ScaleAtHome = 0.8f,
            Joy = Swing,
        }.Build(stage);
        // At last each story has its column, and the rows say who came first.
        stage.Ending.Before.Show(stage.Prop(SlotRow.Board(650, 300, legs: 25), new Vector2(0, -2.7f)).Hidden());
        // The rows lie at -1.55, -2.7 and -3.85, which centres them on the board at -2.7. Each
        // number starts hidden and appears with the board.
        for (var place = 0; place < 3; place++)
        {
            var level = -1.55f - 1.15f * place;
            stage.Ending.Before.Show(
                stage.Prop(Lettering.Of($"{place + 1}"), new Vector2(-3.3f, level), size: 0.7f).Hidden()
            );
            // Takes the picture at this position from every round, so each lesson needs at least
            // three entries in Right.
            stage.Exhibits(
                stage.Each(round => round.Lesson.Right[place].Picture),
                new Vector2(0.4f, level),
                step: 1.25f
            );
        }
        // Order 20 draws the pegs in front of the banners that they hold. Their x values should
        // match the slots.
        foreach (var x in (float[])[-2.9f, 0, 2.9f])
            stage.Prop(WashingDayArt.Peg, new Vector2(x, 3.2f), parent: stage.Backdrop, order: 20);
        var boat = stage.Prop(FishingBoat, new Vector2(-3.8f, -0.45f), size: 3.1f, order: -12).Animated(Motions.Sway);
        // The sailors are drawn at -13, behind the boat at -12, so its side hides their lower
        // half. The caps at -12 lie over their heads. All are children of the boat and travel and
        // sway with it.
        foreach (var (sailor, x) in ((Actor, float)[])[(Actor.Woman, -0.15f), (Actor.Grandpa, 0.7f)])
        {
            var place = boat.Position + new Vector2(x, 0.7f);
            stage.Prop(sailor.Bust, place, size: 0.8f, boat, order: -13);
            stage.Prop(Cap, place + new Vector2(0, 0.33f), parent: boat, order: -12);
        }
        // The goal has the same height as the start, -0.45, so the boat stays on the water.
        stage.Travels(boat, new Vector2(3.8f, -0.45f), Sounds.Wave);
    }
}

/*
 * Seats Teddy in a basket and ties one balloon to it for each round. The bear, the basket and the
 * balloons are all props under one craft object, so the ending moves only the craft and the rest
 * goes along. Build also has the controller hide the marks of right options once a correct answer
 * has been dealt with, and Suits turns away rounds that offer a bear picture.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game358;

/// <summary>
/// In the hills, each balloon that rhymes is tied to Teddy's basket, until there are enough to lift him.
/// </summary>
public sealed class Game358Scene() : ChallengeScene(358, Setting.Hills, new Rhymes(level: 4))
{
    private static readonly Vector2 Airfield = new(2.6f, -3.7f);
    /// <summary>
    /// At (2.6, -2.6). The bear is placed just above it and each balloon hangs on it, so a change
    /// here moves both against the basket.
    /// </summary>
    private static readonly Vector2 Knot = Airfield + 1.1f * Vector2.UnitY;

    public override Sprite Icon => Pictures.Balloon;
    protected override Line Story => new("Teddy needs balloons to fly!", "¡El osito necesita globos para volar!");

    /// <summary>Teddy is a bear as well.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Bear);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_358_Override());
        stage.Subjects(new() { On = Holders.Sign(), Area = Bounds.Around(new(-2.4f, -2.1f), new(3.2f)) });
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(2.6f, 3.7f),
                Layout = Layout.Row(1.9f),
                Motion = Motions.Bob,
                Mark = Marks.Star,
                MarkGlitters = true,
            }
        );
        stage.Every(round => round.Correct.After).Signal(game.deactivateParticleeffect);
        stage.Reunites(
            round => Holders.Sign().With(Groups.Line(round.Lesson.Shown[0], round.Lesson.Right[0].Picture)),
            level: -3.8f,
            step: 1.95f,
            size: 1.85f
        );

        var craft = new SceneObject("Teddy's basket") { Position = Airfield };
        var teddy = stage.Prop(Pictures.TeddyBear, Knot + 0.1f * Vector2.UnitY, size: 1.4f, craft, order: -4);
        // Order -3 draws the basket over the bear at -4, which makes the bear sit inside. The
        // balloons at -5 stay behind both.
        var gondola = stage.Prop(Gondola, Airfield, parent: craft, order: -3).OnShadow();
        foreach (var round in stage.Rounds)
            round.AlsoPulledTo.AddRange([teddy, gondola]);
        stage.Gathers(round => Tie(stage, craft, round), Sounds.Boing);
        // The craft rises from (2.6, -3.7) to (0, 0.5), the middle of the stage.
        stage.Ending.Before.Sound(Sounds.Wind).Move(craft, Airfield + new Vector2(-2.6f, 4.2f), 2);
    }

    /// <summary>Its pivot is its foot.</summary>
    private static Sprite Gondola =>
        Drawn.Sprite(
            "teddy's gondola",
            s =>
            {
                var wicker = new Ink(Palette.Wood);
                s.Bold(Polygon(-68, -70, 68, -70, 56, 0, -56, 0).Rounded(5), wicker, 5);
                s.Line("M-62-44H62M-58-22H58M-32-66L-27-4M0-66V-4M32-66L27-4", wicker.Dark(0.3f), 3);
                // Drawn last, since the rim from -80 to -64 has to cover the basket's upper edge
                // at -70 and the ends of the uprights at -66.
                s.Bold(Box(-76, -80, 152, 16, 8), wicker.Dark(0.15f), 3);
            }
        );

    private static SceneObject Tie(Stage stage, SceneObject craft, StagedRound round)
    {
        // The pivot lies outside the picture, 0.15 of its height past the edge, so it acts as the
        // end of a string at the knot. The right answer needs a look with a holder here.
        var balloon = stage.Prop(round.Right.Look!.Holder!.WithPivot(0.5f, -0.15f), Knot, size: 2.1f, craft, order: -5);
        // Balloons share one position and differ only in their turn, which fans them out around
        // the knot.
        balloon.Rotation = stage.InRow(round, step: 22);
        return balloon;
    }
}

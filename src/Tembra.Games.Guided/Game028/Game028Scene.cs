/*
 * Builds a table with three drop zones under a cloud whose rain starts hidden. For each round it
 * makes a row of three hidden slots, one per zone, and gives that same row to all the right
 * options, so that the controller can fill the slots from left to right whichever option is
 * dropped. When a round is solved, the cloud wobbles, the rain shows and splashes appear at the
 * zones; the next question hides the rain again. The first round is also worked through as a
 * demonstration that fills its slots itself.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game028;

/// <summary>By the waterfall, the child puts three living things on the table, and a cloud gives them water.</summary>
public sealed class Game028Scene() : GuidedScene(28, Setting.Waterfall, new LivingThings(level: 2, Slots))
{
    /// <summary>
    /// One number for the lesson, the zones, the demonstrated moves and the pictures skipped at the
    /// end; these must agree, since slots are read by index.
    /// </summary>
    private const int Slots = 3;
    private const float RowHeight = 0.8f;

    /// <summary>As broad as the table, so that nobody on it stays dry.</summary>
    private static readonly Sprite Cloud = Drawn.Sprite(
        "long rain cloud",
        s =>
            s.Bold(
                Box(-252, -24, 504, 60, 30)
                    + Disc(-176, -26, 42)
                    + Disc(-84, -44, 56)
                    + Disc(24, -50, 60)
                    + Disc(126, -36, 50)
                    + Disc(196, -16, 38),
                0xDCE3EC,
                5
            )
    );

    protected override Line Story =>
        new("This cloud wants to water everything that is alive!", "¡Esta nube quiere regar todo lo que tiene vida!");

    protected override void Build(Stage stage)
    {
        stage.Prop(
            stage.Furniture.Table(640, 120).WithPivot(0.5f, 0.93f),
            new Vector2(0, RowHeight - 0.85f),
            order: -10
        );
        var cloud = stage.Prop(Cloud, new Vector2(0, 3.5f)).Animated(Motions.Drift(reach: 0.2f));
        SceneObject[] zones =
        [
            .. Layout.Row(RowHeight, width: 7).Places(Slots, 0).Select(place => stage.DropZone(place, size: 1.7f)),
        ];
        // A child of the cloud, so that hiding or showing this one object does so for all the
        // showers.
        var rain = new SceneObject("Rain", cloud).Hidden();
        foreach (var zone in zones)
            stage.Prop(Raindrops.Shower, zone.Position with { Y = 2.55f }, parent: rain);
        stage.Controller(new GP_Game_028_ChallengeController { sparkle = Fx.Sparkle.At(zones[1].Position) });
        stage.Options(
            new()
            {
                Count = 5,
                Layout = Layout.Ground(y: -3.7f),
                DropOn = zones,
                LeavesPicture = false,
            }
        );

        // The last ones are still on the table, and the others wait for the rain before it.
        stage.EndsWith(Kept.LastRound);
        // Starts from the last round, because its three right options are still on the table: they
        // come first, and skipping three leaves them out. A picture from an earlier round that is
        // also among those three is dropped as a duplicate, so it does not appear twice.
        var living = Enumerable
            .Reverse(stage.Rounds)
            .SelectMany(round => round.Options.Where(option => option.IsRight));
        stage.Reunites(
            living.DistinctBy(option => option.Choice.Picture).Skip(Slots).Select(option => option.Look!.Whole),
            level: -3.6f,
            size: 1.7f
        );
        stage.HowToPlay = new Line("Drag them onto the table.", "Arrástralos a la mesa.");
        foreach (var round in stage.Rounds)
        {
            // Else she would think that those on the table are wrong.
            round.StillToDo = _ => Patter.MoreToFind;
            TargetObjData[] row = [.. zones.Select(zone => Slot(stage, round, zone))];
            // The controller hides a dropped option and shows its picture in the slot instead, so
            // the option itself must not stay visible.
            foreach (var option in round.Options.Where(option => option.IsRight))
                (option.Record.targetObjData, option.Data.shouldStayVisible) = (row, false);
            round.Question.Before.Hide(rain);
            var watering = round.Solved.Before;
            watering.Play(cloud, Motions.Wobble).Show(rain).Sound(Sounds.Rain);
            foreach (var zone in zones)
                watering.Effect(Fx.Splash, zone.Position + Vector2.UnitY);
        }

        // The demonstration needs at least three right options in the first round, as both the
        // options and the slots are read at indexes 0 to 2.
        var first = stage.Rounds[0];
        var shown = first.Options.FindAll(option => option.IsRight);
        first.WorksThrough(
            Slots,
            (steps, move, index) =>
            {
                // The slot was made with the picture of the round's answer, so it gets the picture
                // of the option that is moved to it; then the option is hidden and the slot shown
                // in one step.
                var slot = first.Right.Record.targetObjData[index].spriteObject!;
                slot.Picture().Sprite = shown[index].Look!.Whole;
                steps.Hide(move.Thing).Show(slot).Sound(Sounds.Snap);
            }
        );
    }

    /// <summary>
    /// Belongs to the round's group and waits hidden at its zone; the picture is replaced when the
    /// slot is filled.
    /// </summary>
    private static TargetObjData Slot(Stage stage, StagedRound round, SceneObject zone) =>
        new()
        {
            targetObject = zone,
            isCorrectTarget = true,
            spriteObject = stage
                .Prop(round.Answer, zone.Position, parent: round.Group, order: 5)
                .OnShadow(order: 4)
                .Hidden(),
        };
}

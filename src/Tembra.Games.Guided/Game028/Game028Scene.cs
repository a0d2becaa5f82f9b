namespace Tembra.Games.Guided.Game028;

/// <summary>By the waterfall, the child puts three living things on the table, and a cloud gives them water.</summary>
public sealed class Game028Scene() : GuidedScene(28, Setting.Waterfall, new LivingThings(level: 2, Slots))
{
    private const int Slots = 3;
    private const float RowHeight = 1;

    protected override Line Story =>
        new("This cloud wants to water everything that is alive!", "¡Esta nube quiere regar todo lo que tiene vida!");

    protected override void Build(Stage stage)
    {
        stage.Prop(
            stage.Furniture.Table(640, 120).WithPivot(0.5f, 0.93f),
            new Vector2(0, RowHeight - 1.05f),
            order: -10
        );
        var cloud = stage.Prop(Pictures.Cloud, new Vector2(0, 3.6f), size: 2.4f).Animated(Motions.Drift(reach: 2));
        var rain = stage.Prop(Raindrops.Shower, cloud.Position - 1.3f * Vector2.UnitY, parent: cloud).Hidden();
        SceneObject[] zones =
        [
            .. Layout.Row(RowHeight, width: 7.2f).Places(Slots, 0).Select(place => stage.DropZone(place, size: 2.1f)),
        ];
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
        stage.HowToPlay = new Line("Drag them onto the table.", "Arrástralos a la mesa.");
        foreach (var round in stage.Rounds)
        {
            TargetObjData[] row = [.. zones.Select(zone => Slot(stage, round, zone))];
            foreach (var option in round.Options.Where(option => option.IsRight))
                (option.Record.targetObjData, option.Data.shouldStayVisible) = (row, false);
            round.Question.Before.Hide(rain);
            round.Correct.Before.Play(cloud, Motions.Wobble).Show(rain).Sound(Sounds.Rain);
            foreach (var zone in zones)
                round.Correct.Before.Effect(Fx.Splash, zone.Position + Vector2.UnitY);
        }

        var first = stage.Rounds[0];
        var living = first.Options.FindAll(option => option.IsRight);
        first.WorksThrough(
            Slots,
            (steps, move, index) =>
            {
                var slot = first.Right.Record.targetObjData[index].spriteObject!;
                slot.Picture().Sprite = living[index].Look!.Whole;
                steps.Hide(move.Thing).Show(slot).Sound(Sounds.Snap);
            }
        );
    }

    private static TargetObjData Slot(Stage stage, StagedRound round, SceneObject zone) =>
        new()
        {
            targetObject = zone,
            isCorrectTarget = true,
            spriteObject = stage.Prop(round.Right.Look!.Whole, zone.Position, parent: round.Group, order: 5).Hidden(),
        };
}

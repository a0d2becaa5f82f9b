using Tembra.Games.Sets.Pies;

namespace Tembra.Games.Challenge.Game248;

/// <summary>
/// In the kitchen, the child counts the slices of each pie, and as many mice come running for their share.
/// </summary>
public sealed class Game248Scene() : ChallengeScene(248, Setting.Kitchen, new EqualParts(level: 4))
{
    private const int Plates = 4;
    private const float ShelfTop = 0.5f;
    private const double RunTime = 0.9;
    private static readonly Vector2 Pie = new(0, ShelfTop + 1.75f);

    protected override Line Story => new("The mice can smell our pies!", "¡Los ratones ya olieron los pays!");

    protected override void Build(Stage stage)
    {
        stage.Shelf(860, new Vector2(0, ShelfTop), order: -12);
        stage.Ending.Before.Fade(stage.StandsPlate(new Vector2(0, ShelfTop)), 0);
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Pie, new(3.6f)) });
        stage.Options(
            new()
            {
                Count = Plates,
                On = Holders.Plate,
                Layout = Layout.Table(y: -2.7f),
            }
        );

        // It stops as long under each plate, and so gives no answer away.
        var first = stage.Rounds[0].Options[0].Home;
        var pointing = new AnimationClip(Game_248_ChallangeController.PointTrigger, Plates, ClipEnd.Loop).Move(
            "",
            [
                .. stage
                    .Rounds[0]
                    .Options.Select(plate => plate.Home.X - first.X)
                    .SelectMany((way, plate) => ((float, float, float)[])[(plate, way, 0), (plate + 0.75f, way, 0)]),
                (Plates, 0, 0),
            ]
        );
        var arm = new SceneObject("Arm", stage.Play) { Position = first - new Vector2(0, 0.7f) };
        arm.Add(
            new Animator
            {
                States = new AnimationSet().With(pointing).OnTrigger(Game_248_ChallangeController.RestTrigger, null),
                BlendTime = 1,
            }
        );
        // In the end, each pie stands over the number of its parts, and the mice may have them all.
        stage.Reunites(round => round.Lesson.Shown[0], ShelfTop, step: 1.85f, size: 1.7f);
        stage.Reunites(round => round.Answer, level: -2.7f, step: 1.85f, size: 1.75f);
        foreach (var side in (int[])[-1, 1])
        {
            var mouse = stage.Standing(Pictures.Mouse, new Vector2(side * 4.95f, ShelfTop), size: 0.85f).Hidden();
            mouse.Scale = new Vector2(side, 1);
            stage.Ending.Before.Show(mouse);
        }
        stage.Controller(
            new Game_248_ChallangeController
            {
                hand = stage.Prop(Controls.PointingHand, arm.Position, parent: arm, order: 30).Unseen(),
            }
        );
        foreach (var round in stage.Rounds)
        {
            foreach (var slice in Enumerable.Range(0, (int)round.Lesson.Right[0].Value))
            {
                var side = slice % 2 == 0 ? 1 : -1;
                var seat = new Vector2(side * (2.2f + 0.9f * (slice / 2)), ShelfTop);
                // The first two, whom every pie has a slice for, wait at the ends of the table.
                var isWaiting = slice < 2;
                var start = seat with { X = isWaiting ? side * 4.7f : seat.X + side * 0.6f };
                var mouse = stage.Standing(Pictures.Mouse, start, size: 0.9f, round.Group);
                mouse.Active = isWaiting;
                mouse.Scale = new Vector2(side, 1);
                round.Solved.Story.Show(mouse).Sound(Sounds.Squeak).Move(mouse, seat, RunTime / 2, hop: 0.5f).Wait(0.2);
            }
            round.Solved.After.Sound(Sounds.Munch).Effect(Fx.Hearts, Pie).Wait(RunTime);
        }
    }
}

namespace Tembra.Games.Guided.Game102;

/// <summary>In the kitchen, the child counts the presents and puts the star with their number on the birthday cake.</summary>
public sealed class Game102Scene() : GuidedScene(102, Setting.Kitchen, new HowMany(level: 2, Pictures.Gift))
{
    private const float TableTop = 0.1f;
    private static readonly Vector2 Topper = new(2.7f, 3.35f);

    public override Sprite Icon => Pictures.Cake;
    protected override Line Story => new("We are having a birthday party!", "¡Tenemos una fiesta de cumpleaños!");

    protected override void Build(Stage stage)
    {
        stage.Prop(stage.Furniture.Table(780, 130).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -12);
        stage.Subjects(new() { Area = new(new(-4.4f, TableTop), new(0.8f, 3.5f)) });
        var cake = stage.StandingZone(Pictures.Cake, new Vector2(Topper.X, TableTop), size: 3);
        stage.Controller(new GP_Game_102_ChallengeController());
        stage.ForgiveMistakes();
        stage.Effects.shouldCorrectObjMoveToTarget = false;
        stage.HowToPlay = new Line("Drag the number onto the cake.", "Arrastra el número al pastel.");
        stage.Options(
            new()
            {
                On = Holders.Star,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.8f, width: 8.4f),
                DropOn = [cake],
            }
        );
        foreach (var round in stage.Rounds)
        {
            round.Right.Record.targetObjData[0].spriteObject!.Position = Topper;
            round.Correct.Before.Effect(Fx.Confetti, Topper).Play(cake, Motions.Squash);
        }
    }
}

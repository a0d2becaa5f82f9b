using Tembra.Games.Guided.Keepsakes;

namespace Tembra.Games.Guided.Game375;

/// <summary>On the beach, the child counts the fruits on a stall and taps the shell that says how many.</summary>
public sealed class Game375Scene() : GuidedScene(375, Setting.Beach, new HowMany(level: 3, Pictures.Mango))
{
    private const int PerShelf = 5;
    private const float ShelfGap = 1.05f;
    private const float Ground = -1.3f;

    public override Sprite Icon => Pictures.Mango;
    protected override Line Story => new("The fruit stand is open!", "¡Ya abrió el puesto de frutas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Stall.In(Hue.Orange), new Vector2(0, Ground), order: -9);
        foreach (var shelf in (int[])[1, 2])
            stage.Prop(Props.Table(660, 18), new Vector2(0, ShelfLevel(shelf) - 0.1f), order: -8);
        var fruits = stage.Each(round =>
            Enumerable
                .Range(0, round.Lesson.Quantities[0].Count)
                .Select(fruit =>
                    stage
                        .Standing(
                            Pictures.Mango,
                            new Vector2((fruit % PerShelf - 2) * 1.45f, ShelfLevel(fruit / PerShelf)),
                            size: 0.88f,
                            round.Group
                        )
                        .Picture()
                )
                .ToArray()
        );
        var game = stage.Controller(
            new GP_Game_375ChallengeController { oppData = [.. fruits.Select(all => new OppData(all))] }
        );
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Size = new(2.6f, 2.2f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.PointsAtOptionsWith(game.WiggleOption);
        foreach (var round in stage.Rounds)
        {
            foreach (var (index, fruit) in fruits[round.Index].Index())
                round.Correct.Before.Play(fruit.Owner, Motions.Hop).Sound(Sounds.Count(index + 1)).Wait(0.12);
            round.Correct.After.Signal(game.FadeAwayCorrectOption);
        }
    }

    private static float ShelfLevel(int shelf) => Ground + Stall.Counter + shelf * ShelfGap;
}
